import type { WorkbookRole } from '../../content/workbook/narration';
import type { WorkbookComponentResult } from '../answers/answer';

/** I: shown alone. A: with a grown-up's help. H1: after a hint. M: after the model. N: not seen yet. U: not clear. */
export type EvidenceCode = 'N' | 'I' | 'A' | 'H1' | 'M' | 'U' | 'Unscored';

/** What a child did on one step, and which help it had. It never claims that something is mastered. */
export interface WorkbookEvidence {
  stepId: string;
  code: EvidenceCode;
  attempts: number;
  adultContentHelp: boolean;
  companionContentHelp?: true;
  parentReported: boolean;
  responseMode: 'tap' | 'point' | 'draw' | 'speech-confirmed' | 'none';
  helpDelivered: readonly WorkbookRole[];
  result: 'target' | 'not_yet' | 'uncertain' | 'unscored' | 'unobserved';
  /** A model or feedback had been heard before the last answer. */
  earlierTeaching: boolean;
  mastery: false;
  /** Heard only after the answer was found. */
  postResponseTeaching?: readonly WorkbookRole[];
  components?: readonly WorkbookComponentResult[];
}

export interface WorkbookSessionState {
  activityId: string;
  stepIndex: number;
  /** Counts the answer windows: a tap meant for an older one is dropped. */
  responseEpoch: number;
  phase: 'idle' | 'loading' | 'speaking' | 'paused' | 'answer' | 'error' | 'finished' | 'deferred' | 'closed';
  /** What has been heard so far. */
  spokenText: string | null;
  role: WorkbookRole;
  promptHeard: boolean;
  responseLocked: boolean;
  mediaPositionMs: number;
  playbackSegmentIndex: number | null;
  speakingContentRole: 'prompt' | 'hint' | 'model' | 'uncertain' | 'acknowledgement' | null;
  error: string | null;
  evidence: readonly WorkbookEvidence[];
}
