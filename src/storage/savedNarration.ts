import * as v from 'valibot';
import { singleSpaced } from '../lib/singleSpaced';

const cutTo = (length: number) => v.transform((text: string) => text.slice(0, length));
const optional = <Value>(schema: v.GenericSchema<unknown, Value>) => v.fallback(v.optional(schema), undefined);
const offset = v.pipe(v.number(), v.integer(), v.minValue(0));
const seconds = v.pipe(v.number(), v.finite(), v.minValue(0));

/** What a story's recording says, and when: each word with its offsets in the text and its seconds in the audio. */
export const savedNarration = v.object({
  text: v.pipe(v.string(), v.maxLength(500_000)),
  /** The pieces of the text, one space apart. */
  units: v.array(v.string()),
  words: v.pipe(v.array(v.object({ at: offset, endAt: offset, start: seconds, end: seconds })), v.minLength(1), v.maxLength(100_000)),
  timing: v.literal('aligned'),
  duration: optional(v.pipe(v.number(), v.finite(), v.gtValue(0))),
  narrator: optional(v.pipe(v.string(), cutTo(50))),
  voiceId: optional(v.pipe(v.string(), cutTo(120))),
});
export type SavedNarration = v.InferOutput<typeof savedNarration>;

function wordsInOrder({ text, words }: SavedNarration) {
  let last = { at: 0, start: 0 };
  return words.every((word) => {
    const follows = word.at >= last.at && word.endAt > word.at && word.endAt <= text.length && word.start >= last.start && word.end > word.start;
    last = word;
    return follows;
  });
}

/** Undefined for a narration of other words, or one whose times can't be right. */
export function normalizeSavedNarration(narration: unknown, paragraphs: readonly string[]): SavedNarration | undefined {
  const { success, output } = v.safeParse(savedNarration, narration);
  if (!success || output.units.join(' ') !== output.text || !wordsInOrder(output)) return undefined;
  return singleSpaced(output.text) === singleSpaced(paragraphs.join(' ')) ? output : undefined;
}
