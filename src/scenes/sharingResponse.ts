import { createState } from '../lib/state';
import { emptySharing, evaluateSharing, normalizeSharing, type EqualSharingSpec, type Placements } from './equalSharing';

/** The question on the screen, as it is now. */
interface SharingQuestion {
  /** Parts joined by “/”: the last one names the question, those before it the run that it belongs to. */
  key: string;
  /** Null where nothing is shared. */
  spec: EqualSharingSpec | null;
  disabled: boolean;
  /** The child has moved something. */
  onEdit: () => void;
}

interface Response {
  key: string;
  placements: Placements;
  /** Whether it was fair; null until it is judged. */
  checked: boolean | null;
}

const runOf = (key: string) => key.slice(0, Math.max(0, key.lastIndexOf('/')));

/** What of a response holds for a question: one that was made for another leaves everything on the tray. */
export function answerTo({ key, spec }: Pick<SharingQuestion, 'key' | 'spec'>, response: Response | null) {
  const own = response?.key === key ? response : null;
  const placements = spec ? ((own && normalizeSharing(spec, own.placements)) ?? emptySharing(spec)) : [];
  return { placements, checked: own?.checked ?? null };
}

/** Where the child has put the things of one question, for as long as its screen is open. */
export function createSharingResponse() {
  const state = createState<{ response: Response | null; dragging: string | null }>({ response: null, dragging: null });
  let question: SharingQuestion | null = null;
  /** A saved place that comes late must not undo what the child does now. */
  let editedRun: string | null = null;
  const open = (key: string) => (question?.key === key && question.spec && !question.disabled ? { ...question, spec: question.spec } : null);
  return {
    current: state.current,
    subscribe: state.subscribe,
    /** Null once the screen has closed: whatever still comes then changes nothing. */
    ask: (asked: SharingQuestion | null) => void (question = asked),
    change(key: string, placements: Placements) {
      const asked = open(key);
      const fitting = asked && normalizeSharing(asked.spec, placements);
      if (!fitting) return;
      editedRun = runOf(key);
      asked.onEdit();
      state.change({ response: { key, placements: fitting, checked: null } });
    },
    drag(key: string, active: boolean) {
      if (active && question?.key === key) state.change({ dragging: key });
      if (!active && state.current().dragging === key) state.change({ dragging: null });
    },
    /** Judges what lies in the baskets, once everything does. */
    check(key: string) {
      const asked = open(key);
      if (!asked) return null;
      const { placements } = answerTo(asked, state.current().response);
      const result = evaluateSharing(asked.spec, placements);
      if (!result.complete) return null;
      state.change({ response: { key, placements, checked: result.correct } });
      return result;
    },
    hydrate(key: string, spec: EqualSharingSpec, saved: unknown) {
      const run = runOf(key);
      const placements = normalizeSharing(spec, saved);
      if (!question || !placements || runOf(question.key) !== run || editedRun === run) return;
      state.change({ response: { key, placements, checked: null } });
    },
  };
}
