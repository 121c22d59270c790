import type { WorkbookSessionState } from '../session/evidence';
import type { WorkbookRecord } from './workbookRecord';
import { saveWorkbookRecord } from './workbookRecords';

type Changing = 'updatedAt' | 'status' | 'evidence' | 'plannedStepId' | 'planStatus' | 'plannedAt';

interface RecordKeeperOptions {
  /** What stays the same for the whole session. */
  about: Omit<WorkbookRecord, Changing>;
  stillAllowed: () => boolean;
  onKept: (kept: boolean) => void;
}

function statusOf({ phase }: WorkbookSessionState) {
  if (phase === 'finished') return 'finished';
  return phase === 'deferred' ? 'stopped' : 'in_progress';
}

/** Keeps how a session stands: its step, what was done and how it ended. Where the voice is within a sentence is no news. */
export function createRecordKeeper({ about, stillAllowed, onKept }: RecordKeeperOptions) {
  let lastNews = '';

  const keep = (record: WorkbookRecord) =>
    saveWorkbookRecord(record, stillAllowed).then(
      () => onKept(true),
      () => {
        // The next change tries again.
        lastNews = '';
        onKept(false);
      },
    );

  return {
    /** Settles when it is kept or has failed. */
    async keepState(state: WorkbookSessionState, status: WorkbookRecord['status'] = statusOf(state)) {
      const { phase, stepIndex, evidence } = state;
      const news = JSON.stringify([stepIndex, phase === 'finished', evidence, status]);
      if (news === lastNews) return;
      lastNews = news;
      const updatedAt = Date.now();
      const plan = phase === 'deferred' ? ({ plannedStepId: evidence[stepIndex]!.stepId, planStatus: 'pending', plannedAt: updatedAt } as const) : {};
      await keep({ ...about, updatedAt, status, evidence, ...plan });
    },
    /** The step that waited for another day has begun. */
    markResumed: (revisited: WorkbookRecord) => keep({ ...revisited, planStatus: 'resumed', updatedAt: Date.now() }),
  };
}
