/**
 * Places in unfinished lessons, kept in memory for ten minutes: a child who is called away goes on where it was.
 * They belong to one child with its class and language. Of several screens only the newest may write.
 */
import type { ChildProfile } from './family';

const keptForMs = 600_000;

type ScopedChild = Pick<ChildProfile, 'id' | 'parent_id' | 'nickname' | 'grade' | 'avatar'> | null;

export interface WorkbookScope {
  owner: string;
  child: string;
  /** All that a change of begins the lessons anew. */
  key: string;
}

interface LearnerOf {
  owner: string | null;
  child: ScopedChild;
  classLevel: string;
  language: string;
}

const isOwn = (owner: string, child: NonNullable<ScopedChild>) => child.parent_id === owner;

export function workbookScope({ owner, child, classLevel, language, companion }: LearnerOf & { companion: string }): WorkbookScope | null {
  if (!owner || !child || !isOwn(owner, child)) return null;
  const { id, nickname, grade, avatar } = child;
  return { owner, child: id, key: JSON.stringify([owner, id, nickname, grade, avatar, classLevel, language, companion]) };
}

export function plantCheckpointScope({ owner, child, classLevel, language }: LearnerOf) {
  if (!owner || !child || !isOwn(owner, child)) return null;
  const { id, parent_id, nickname, grade, avatar } = child;
  return JSON.stringify(['plant-v1', owner, id, parent_id, nickname, grade, avatar, classLevel, language]);
}

/** Stands for the screen that was given it last. */
type Ticket = symbol;

interface SavedWork<State> {
  state: State;
  sessionId: string;
  startedAt: number;
}

export function createWorkbookAccess(now = Date.now) {
  let held: { scope: WorkbookScope | null; allowed: boolean; valid: boolean } = { scope: null, allowed: false, valid: false };
  let newest: Ticket | null = null;
  const saved = new Map<string, SavedWork<unknown> & { at: number }>();

  const isHeld = (scope: WorkbookScope | null) => scope !== null && held.valid && scope.key === held.scope?.key;
  /** The screen may still keep what was done, even while learning is closed. */
  const retains = (ticket: Ticket | null, scope: WorkbookScope | null) => ticket !== null && ticket === newest && isHeld(scope);

  return {
    observe(scope: WorkbookScope | null, allowed: boolean, valid: boolean) {
      if (!valid || !held.valid || scope?.key !== held.scope?.key) {
        newest = null;
        saved.clear();
      }
      held = { scope, allowed, valid };
    },
    /** The place that was left in an activity comes back as it was remembered. */
    claim<State>(scope: WorkbookScope | null, activity: string) {
      if (!isHeld(scope) || !held.allowed) return { ticket: null, restored: null };
      newest = Symbol(activity);
      const entry = saved.get(activity);
      const restored = entry && now() - entry.at < keptForMs ? (entry as SavedWork<State>) : null;
      return { ticket: newest, restored };
    },
    retains,
    current: (ticket: Ticket | null, scope: WorkbookScope | null) => retains(ticket, scope) && held.allowed,
    remember(ticket: Ticket | null, scope: WorkbookScope | null, activity: string, work: SavedWork<{ phase: string }>) {
      const { phase } = work.state;
      if (!retains(ticket, scope) || phase === 'closed') return;
      if (phase === 'finished' || phase === 'deferred') saved.delete(activity);
      else saved.set(activity, { ...work, at: now() });
    },
    /** Whoever has the activity open loses it, too. */
    forget(activity: string) {
      saved.delete(activity);
      newest = null;
    },
  };
}

/** What the cache reads of a plant lesson. */
interface PlantLesson {
  elapsed: number;
  phase: string;
  questionEpoch: number;
  paused: boolean;
}

export function createPlantCheckpoints<Lesson extends PlantLesson>(now = Date.now) {
  let held: string | null = null;
  /** Unknown until it was first observed. */
  let access: boolean | null = null;
  let newest: Ticket | null = null;
  let saved: { scope: string; at: number; lesson: Lesson } | null = null;

  function clear() {
    newest = null;
    saved = null;
  }

  return {
    observe(scope: string | null, allowed: boolean, valid: boolean) {
      if (scope === null || scope !== held || !valid) clear();
      held = scope;
      access = allowed && valid;
    },
    open(scope: string | null, lesson: string) {
      if (!scope || !lesson || (access !== null && !(access && scope === held))) return { lease: null, state: null };
      if (scope !== held) {
        clear();
        held = scope;
      }
      const rested = saved ? now() - saved.at : 0;
      if (saved?.scope !== scope || rested < 0 || rested >= keptForMs) saved = null;
      newest = Symbol(lesson);
      return { lease: newest, state: saved && { ...saved.lesson, questionEpoch: saved.lesson.questionEpoch + 1 } };
    },
    save(lease: Ticket | null, lesson: Lesson) {
      if (!lease || lease !== newest || !held) return;
      saved = lesson.elapsed === 0 || lesson.phase === 'done' ? null : { scope: held, at: now(), lesson: { ...lesson, paused: true } };
    },
    abandon(lease: Ticket | null) {
      if (lease && lease === newest) clear();
    },
  };
}

export const workbookAccess = createWorkbookAccess();
export const plantCheckpoints = createPlantCheckpoints(() => performance.now());
