/** What Varumi says for each step, and how one thing that she says is cut into the recordings that are played. */
import { both, type BothLanguages } from './bothLanguages';

export type WorkbookLanguage = 'en' | 'hi';
export type WorkbookRole = 'prompt' | 'hint' | 'model' | 'feedback';
/**
 * A scored step can end in target, retry or uncertain, an unscored one in unscored or uncertain;
 * narrationOf makes that split.
 */
export type FeedbackOutcome = 'target' | 'retry' | 'uncertain' | 'unscored';

export interface WorkbookNarrationEntry {
  id: string;
  prompt: BothLanguages;
  hint: BothLanguages;
  model: BothLanguages;
  /**
   * Holds a text for all four outcomes, including those that the step cannot end in, so look at
   * outcomes before treating a text as one that will be needed.
   */
  feedback: Readonly<Record<FeedbackOutcome, BothLanguages>>;
  /** What the step can end in. */
  outcomes: readonly FeedbackOutcome[];
}

export interface WorkbookSpeechSegment {
  text: string;
  /**
   * 'acknowledgement' marks the opening words of a feedback. What follows them keeps the kind
   * 'hint' or 'model', because it is word for word the text that the step has for that role.
   */
  kind: 'prompt' | 'hint' | 'model' | 'uncertain' | 'acknowledgement';
}

interface WorkbookSpeechPlan {
  /** The segments with a blank between them. */
  text: string;
  segments: readonly WorkbookSpeechSegment[];
}

/**
 * Joins with exactly one blank in each language. planOf puts the two pieces together in the same
 * way to check its cut, so another separator here would make it throw.
 */
const after = (acknowledgement: BothLanguages, { en, hi }: BothLanguages) => both(`${acknowledgement.en} ${en}`, `${acknowledgement.hi} ${hi}`);

/**
 * Derives the feedback from the step's own hint and model: a right or unscored answer leads into
 * the model, a retry into the hint. The uncertain text stands alone and repeats neither.
 */
export function narrationOf({ id, prompt, hint, model }: Pick<WorkbookNarrationEntry, 'id' | 'prompt' | 'hint' | 'model'>, unscored: boolean): WorkbookNarrationEntry {
  return {
    id,
    prompt,
    hint,
    model,
    feedback: {
      target: after(both('You got this one.', 'इस बार बात सही दिखाई।'), model),
      retry: after(both('Let’s look again.', 'आओ फिर ध्यान से देखें।'), hint),
      uncertain: both(
        'Let’s try a different way to show your idea. You can point, choose, or stop.',
        'जवाब अभी साफ नहीं है। उँगली से दिखा सकते हो, दूसरा तरीका चुन सकते हो या रुक सकते हो।',
      ),
      unscored: after(both('That is your idea. Let’s look together.', 'यह तुम्हारा विचार है। साथ देखें।'), model),
    },
    outcomes: unscored ? ['unscored', 'uncertain'] : ['target', 'retry', 'uncertain'],
  };
}

/**
 * Names the text that narrationOf put at the end of each feedback, and has to change together with
 * it. Uncertain is missing because its text has no such ending, so planOf returns before it looks
 * here.
 */
const tails = { target: 'model', retry: 'hint', unscored: 'model' } as const;

/**
 * The outcome matters just for the role 'feedback'; the other roles give one segment with their
 * own text. A retry whose hint is 'Look who is lying down.' gives two segments: 'Let’s look
 * again.' as acknowledgement, then the hint.
 */
export function planOf(entry: WorkbookNarrationEntry, role: WorkbookRole, language: WorkbookLanguage, outcome: FeedbackOutcome): WorkbookSpeechPlan {
  if (role !== 'feedback') {
    const text = entry[role][language];
    return { text, segments: [{ text, kind: role }] };
  }
  const text = entry.feedback[outcome][language];
  if (outcome === 'uncertain') return { text, segments: [{ text, kind: 'uncertain' }] };
  const kind = tails[outcome];
  const tail = entry[kind][language];
  // Cuts by length alone, without looking whether the text really ends in the tail; the next line
  // finds that out. An empty tail makes this slice(0, 0), so the head comes out empty and is
  // refused as well.
  const head = text.slice(0, -tail.length).trim();
  // Throwing here keeps the segments equal to the full text, so what is played cannot drift from
  // what is written.
  if (!head || `${head} ${tail}` !== text) throw new Error('workbook_phrase_split_mismatch');
  return {
    text,
    segments: [
      { text: head, kind: 'acknowledgement' },
      { text: tail, kind },
    ],
  };
}
