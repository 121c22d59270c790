/** A child's stay at one journey: it goes on where it was left minutes ago, and what is done is kept on the device. */
import { LEARNING_NARRATOR, type ClassLevel } from '../../account/profileRules';
import { workbookAccess, type WorkbookScope } from '../../account/resumeCaches';
import { createVoicePlace } from '../../audio/lesson/voicePlace';
import type { WorkbookLanguage } from '../../content/workbook/narration';
import { WORKBOOK_EDITION, workbookActivity } from '../../content/workbook/steps';
import { createState } from '../../lib/state';
import { workbookSurface } from '../answers/surface';
import { createRecordKeeper } from '../records/recordKeeper';
import { leftAt, type WorkbookRecord } from '../records/workbookRecord';
import type { WorkbookAudio } from '../voice/workbookAudio';
import { wasTaught, type WorkbookSessionState } from './evidence';
import { createWorkbookSession, type WorkbookSessionController } from './workbookSession';

interface WorkbookVisitOptions {
  activityId: string;
  scope: WorkbookScope;
  classLevel: ClassLevel;
  language: WorkbookLanguage;
  /** The session that left a step for this day. */
  revisited: WorkbookRecord | null;
  createAudio: (authorized: () => boolean) => WorkbookAudio;
}

/** From coming to going. */
export interface Stay {
  sessionId: string;
  session: WorkbookSessionController;
  /** Whether the child may go on. */
  authorized: () => boolean;
  /** It goes on from an earlier stay. */
  restored: boolean;
  revisited: WorkbookRecord | null;
  /** Keeps the record as one that ends here. */
  stop: () => Promise<void>;
  leave: () => void;
}

/** Which earlier session each one takes up, for as long as its place is remembered. */
const revisits = new Map<string, WorkbookRecord>();

/** More than another place within the same sentence. */
const isNews = (state: WorkbookSessionState, before: WorkbookSessionState | null) =>
  (Object.keys(state) as (keyof WorkbookSessionState)[]).some((field) => field !== 'mediaPositionMs' && state[field] !== before?.[field]);

const newSessionId = () => `wb-${Date.now()}-${Math.random().toString(36).slice(2)}`;

export function createWorkbookVisit({ activityId, scope, classLevel, language, createAudio, ...options }: WorkbookVisitOptions) {
  const { current, change, subscribe } = createState<{ stay: Stay | null; state: WorkbookSessionState | null; unsaved: boolean }>({
    stay: null,
    state: null,
    unsaved: false,
  });
  const voice = createVoicePlace();

  function begin(): Stay {
    const { ticket, restored } = workbookAccess.claim<WorkbookSessionState>(scope, activityId);
    const { sessionId, startedAt } = restored ?? { sessionId: newSessionId(), startedAt: Date.now() };
    if (!restored && options.revisited) revisits.set(sessionId, options.revisited);
    const revisited = revisits.get(sessionId) ?? null;

    let here = true;
    let resumed = false;
    let changed = restored !== null;
    const authorized = () => here && workbookAccess.current(ticket, scope);
    const remember = (state: WorkbookSessionState) => workbookAccess.remember(ticket, scope, activityId, { state, sessionId, startedAt });

    const keeper = createRecordKeeper({
      about: {
        schema: 1,
        owner: scope.owner,
        child: scope.child,
        classLevel,
        language,
        edition: WORKBOOK_EDITION,
        activityId,
        sessionId,
        companion: LEARNING_NARRATOR,
        startedAt,
        mastery: false,
        ...(revisited && { priorSessionId: revisited.sessionId, revisitGapMs: Math.max(0, startedAt - leftAt(revisited)) }),
      },
      stillAllowed: () => workbookAccess.retains(ticket, scope),
      onKept: (kept) => here && change({ unsaved: !kept }),
    });

    const session = createWorkbookSession({
      activityId,
      language,
      companion: LEARNING_NARRATOR,
      authorized,
      surface: workbookSurface(activityId),
      audio: createAudio(authorized),
      initial: restored?.state,
      startStepIndex: revisited ? workbookActivity(activityId).stepIds.indexOf(revisited.plannedStepId!) : undefined,
      priorTeaching: revisited?.evidence.some(wasTaught),
      publish(state) {
        if (!here) return;
        changed = true;
        // Left for yet another day, the step waits in this session's record, and no longer in the earlier one.
        const takenUp = state.phase === 'deferred' || (state.phase === 'speaking' && state.role === 'prompt');
        if (revisited && !resumed && takenUp) {
          resumed = true;
          void keeper.markResumed(revisited);
        }
        remember(state);
        voice.change({ position: state.mediaPositionMs / 1000 });
        if (isNews(state, current().state)) change({ state });
        if (state.phase !== 'closed') void keeper.keepState(state);
      },
    });

    return {
      sessionId,
      session,
      authorized,
      restored: restored !== null,
      revisited,
      async stop() {
        const { state } = session;
        // Whoever only looked in has nothing to keep.
        const kept = changed && keeper.keepState(state, state.phase === 'finished' ? 'finished' : 'stopped');
        here = false;
        session.close();
        await kept;
      },
      leave() {
        remember(session.state);
        here = false;
        session.close();
      },
    };
  }

  return {
    current,
    subscribe,
    /** Where the voice is in its sentence. */
    voice,
    /** Begins, or goes on after an absence; gives what ends the stay. A journey that is over stays as it ended. */
    enter() {
      const phase = current().state?.phase;
      if (phase !== 'finished' && phase !== 'deferred') {
        const stay = begin();
        change({ stay, state: stay.session.state, unsaved: false });
      }
      return () => current().stay?.leave();
    },
    /** The next session begins with nothing remembered, once this one is kept. */
    async forget() {
      await current().stay?.stop();
      workbookAccess.forget(activityId);
    },
  };
}
