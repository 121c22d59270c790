import type { WorkbookRole } from '../../content/workbook/narration';
import type { WorkbookComponentResult, WorkbookInterpretation } from '../answers/answer';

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

export const noEvidence = (stepId: string): WorkbookEvidence => ({
  stepId,
  code: 'N',
  attempts: 0,
  adultContentHelp: false,
  parentReported: false,
  responseMode: 'none',
  helpDelivered: [],
  result: 'unobserved',
  earlierTeaching: false,
  mastery: false,
});

/** The step has been shown or explained, not only hinted at. */
export const wasTaught = ({ helpDelivered }: WorkbookEvidence) => helpDelivered.includes('model') || helpDelivered.includes('feedback');

/** Whatever is heard from now on didn't help to find the answer. */
const isFound = ({ result }: WorkbookEvidence) => result === 'target' || result === 'unscored';

function codeAfterAnswer({ code, adultContentHelp }: WorkbookEvidence, result: WorkbookEvidence['result']): EvidenceCode {
  if (result === 'unscored') return 'Unscored';
  const helped = code === 'M' || code === 'H1';
  if (result === 'uncertain' && !helped) return 'U';
  if (result === 'target' && !helped) return adultContentHelp ? 'A' : 'I';
  return result !== 'target' && code === 'I' ? 'N' : code;
}

export function withAnswer(entry: WorkbookEvidence, answer: WorkbookInterpretation, earlierTeaching: boolean): WorkbookEvidence {
  const shared = answer.unscored && answer.result !== 'unobserved' && answer.result !== 'uncertain';
  const result = shared ? 'unscored' : answer.result;
  return {
    ...entry,
    code: codeAfterAnswer(entry, result),
    attempts: entry.attempts + 1,
    earlierTeaching,
    result,
    responseMode: answer.mode,
    parentReported: entry.parentReported || answer.parentReported,
    components: answer.components.map((component) => ({ ...component })),
  };
}

/** Only the first time counts. */
export function withHelpHeard(entry: WorkbookEvidence, role: WorkbookRole): WorkbookEvidence {
  if (role === 'prompt' || entry.helpDelivered.includes(role)) return entry;
  const heard = { ...entry, helpDelivered: [...entry.helpDelivered, role] };
  if (isFound(entry)) return { ...heard, postResponseTeaching: [...(entry.postResponseTeaching ?? []), role] };
  return { ...heard, code: role === 'hint' && entry.code !== 'M' ? 'H1' : 'M' };
}

export const withAdultHelp = (entry: WorkbookEvidence): WorkbookEvidence => ({
  ...entry,
  adultContentHelp: true,
  code: entry.code === 'I' ? 'A' : entry.code,
});

export const withCompanionHelp = (entry: WorkbookEvidence): WorkbookEvidence => ({
  ...entry,
  companionContentHelp: true,
  code: isFound(entry) || entry.code === 'M' ? entry.code : 'H1',
});
