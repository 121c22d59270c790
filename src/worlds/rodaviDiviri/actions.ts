import { clamp } from '../../lib/clamp';
import { cueScores, type Cue } from './cueScores';
import { actionLength, motionTime } from './motionTime';
import { smooth } from './rig/curves';
import { interruptible, livingIds, repeatFromResult } from './tapping';

/** One movement of a thing, from one of its states to another. */
export interface Action {
  id: string;
  start: number;
  /** Milliseconds. */
  lasts: number;
  from: number;
  to: number;
  /** Once more when this one ends. */
  replay: boolean;
  /** Which of a sound's recordings it uses. */
  take: number;
  cues: readonly Cue[];
  nextCue: number;
  silent: boolean;
  /** The thing stirs by itself. */
  ambient: boolean;
}

/** What the page does with the things while they act. */
export interface Stage {
  pose(id: string, progress: number, from: number, to: number): void;
  /** A thing begins or ends to act, and has a state of its own then. */
  acts(id: string, acting: boolean, state: number): void;
  isVisible(id: string): boolean;
  isCalm(): boolean;
  sound(action: Action, cue: Cue): void;
  /** The child turned to another thing: what still sounds of the others dies away. */
  fadeOthers(id: string): void;
  hush(id: string): void;
  warm(cues: readonly Cue[], take: number): void;
}

/** Taps run a little faster than the scores were written. */
const pace = 0.83;

export const scoreFor = (id: string, back: boolean) => (back && cueScores[`${id}:back`]) || cueScores[id]!;

/** Lets each creature stir at times of its own. */
export const creatureSeed = (id: string) => [...id].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 2 ** 32;

function nextState(id: string, old: number) {
  if (id === 'traffic') return old ? 0 : 2;
  if (id === 'dadi') return old + 1;
  if (repeatFromResult.has(id)) return old ? 2 : 1;
  return old >= 0.5 ? 0 : 1;
}

export function createActions(stage: Stage) {
  const states = new Map<string, number>();
  const running = new Map<string, Action>();
  const takes = new Map<string, number>();
  const stirsAt = new Map<string, number>();
  let frame = 0;

  const stateOf = (id: string) => states.get(id) ?? 0;
  const progressOf = ({ id, start, lasts }: Action, now: number) => motionTime(id, clamp((now - start) / lasts, 0, 1));

  function quietOthers(id: string) {
    for (const other of running.values()) {
      if (other.id === id) continue;
      other.silent = true;
      other.replay = false;
    }
    stage.fadeOthers(id);
  }

  function soundUntil(action: Action, progress: number) {
    for (let cue = action.cues[action.nextCue]; cue && cue[0] <= progress; cue = action.cues[action.nextCue]) {
      action.nextCue += 1;
      if (!action.silent) stage.sound(action, cue);
    }
  }

  function pose(action: Action, progress: number) {
    stage.pose(action.id, progress, action.from, action.to);
  }

  /** The child touched a creature that was just stirring: it goes on from where it is, aloud, and then does it all for her. */
  function takeOver(action: Action, now: number) {
    quietOthers(action.id);
    const progress = progressOf(action, now);
    const cues = scoreFor(action.id, action.to < action.from);
    const next = cues.findIndex(([at]) => at > progress);
    Object.assign(action, { ambient: false, silent: false, replay: true, cues, nextCue: next < 0 ? cues.length : next });
    stage.warm(cues, action.take);
    stage.sound(action, cues[0]!);
  }

  function begin(id: string, now: number, before?: Action) {
    quietOthers(id);
    const old = stateOf(id);
    const from = before ? before.from + (before.to - before.from) * smooth(progressOf(before, now)) : old;
    const to = nextState(id, old);
    states.set(id, repeatFromResult.has(id) ? 1 : to);
    const full = actionLength(id) * 1000;
    const take = takes.get(id) ?? 0;
    takes.set(id, take + 1);
    const action: Action = {
      id,
      start: now,
      lasts: stage.isCalm() ? Math.min(full, 820) : before ? Math.max(220, full * pace * Math.abs(to - from)) : full * pace,
      from,
      to,
      replay: false,
      take,
      cues: scoreFor(id, to < from),
      nextCue: 0,
      silent: false,
      ambient: false,
    };
    if (before) stage.hush(id);
    running.delete(id);
    running.set(id, action);
    stage.acts(id, true, to);
    stage.warm(action.cues, take);
    soundUntil(action, 0);
  }

  function end(action: Action) {
    pose(action, 1);
    running.delete(action.id);
    if (!action.ambient) stage.acts(action.id, false, action.to);
  }

  /** Creatures that are seen and have nothing to do stir quietly now and then. */
  function stir(now: number) {
    if (stage.isCalm()) return;
    for (const id of livingIds) {
      if (running.has(id) || !stage.isVisible(id)) continue;
      const seed = creatureSeed(id);
      const due = stirsAt.get(id);
      if (due === undefined) stirsAt.set(id, now + 100 + (seed % 1100));
      if (due === undefined || now < due) continue;
      const from = stateOf(id);
      const to = from >= 0.5 ? 0 : 1;
      states.set(id, to);
      const lasts = actionLength(id) * 1000 * (1.16 + (seed % 31) / 100);
      running.set(id, { id, start: now, lasts, from, to, replay: false, take: 0, cues: [], nextCue: 0, silent: true, ambient: true });
    }
  }

  function tap(id: string, now: number) {
    const current = running.get(id);
    if (current?.ambient) return takeOver(current, now);
    if (current && !interruptible.has(id)) return void (current.replay = true);
    begin(id, now, current);
  }

  return {
    tap,

    /** Moves everything that acts on to this moment, and answers whether something still does. */
    step(now: number) {
      stir(now);
      frame += 1;
      // Many idle animals take turns: one sees no difference, and a slow phone keeps up.
      const idle = [...running.values()].filter(({ ambient }) => ambient).length;
      const turns = clamp(Math.ceil(idle / 3), 1, 3);
      let turn = frame;
      for (const action of [...running.values()]) {
        const { id, ambient } = action;
        if (ambient && !stage.isVisible(id)) {
          end(action);
          stirsAt.set(id, now + 250);
          continue;
        }
        const over = now - action.start >= action.lasts;
        if (ambient && !over && (turn += 1) % turns) continue;
        const progress = progressOf(action, now);
        if (over) {
          end(action);
          soundUntil(action, 1);
          stirsAt.set(id, now + 800 + (creatureSeed(id) % 1700));
          if (action.replay) begin(id, now);
        } else {
          pose(action, progress);
          soundUntil(action, progress);
        }
      }
      return running.size > 0;
    },

    /** A finger is on a thing: these sounds come next if it taps. */
    ahead: (id: string) => stage.warm(scoreFor(id, stateOf(id) > 0), takes.get(id) ?? 0),
    /** No sound of what runs now comes any more. */
    silence() {
      for (const action of running.values()) Object.assign(action, { silent: true, replay: false });
    },
    /** Everything stands at once where it was going. */
    finish() {
      for (const action of [...running.values()]) end(action);
    },
  };
}
