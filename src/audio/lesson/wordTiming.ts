import * as v from 'valibot';
import { ApiError } from '../../api/ApiError';

/** One spoken word: its offsets in the spoken text and its seconds in the audio. */
export interface WordTiming {
  at: number;
  endAt: number;
  start: number;
  end: number;
}

const writtenWords = (text: string) => [...text.matchAll(/\S+/g)];

const refuse = (message: string) => new ApiError(message, 0, 'invalid_timing');
export const timingMismatch = () => refuse('The companion voice timing did not match this step.');

/** Checks the times that came with a recording: one for every word of its text, in order. */
export function lessonWordTiming(text: string, words: unknown): WordTiming[] {
  if (!Array.isArray(words)) throw refuse('The companion voice timing is not ready.');
  if (!words.length) return [];
  const written = writtenWords(text);
  if (written.length !== words.length) throw timingMismatch();
  let before = 0;
  return written.map((word, index) => {
    const { at, endAt, start, end } = (words[index] ?? {}) as Partial<Record<keyof WordTiming, unknown>>;
    const inPlace = at === word.index && endAt === word.index + word[0].length;
    const inTime = typeof start === 'number' && typeof end === 'number' && start >= before && end >= start && end <= 600;
    if (!inPlace || !inTime) throw timingMismatch();
    before = start;
    return { at, endAt, start, end };
  });
}

const offset = v.pipe(v.number(), v.integer());
const seconds = v.pipe(v.number(), v.finite());
const timings = v.array(v.object({ at: offset, endAt: offset, start: seconds, end: seconds }));

/** The times of a whole narration: one for every word, none beginning before the last has ended. Any fault leaves none. */
export function validNarrationWords(text: string, words: unknown): WordTiming[] {
  const written = writtenWords(text);
  const { success, output } = v.safeParse(timings, words);
  if (!success || output.length !== written.length) return [];
  let before = 0;
  const fits = written.every((word, index) => {
    const { at, endAt, start, end } = output[index]!;
    const valid = at === word.index && endAt === at + word[0].length && start >= before && end > start;
    before = end;
    return valid;
  });
  return fits ? output : [];
}

/** The word that sounds at this moment, or null in a pause. */
export function spokenRange(words: readonly WordTiming[], position: number) {
  const word = words.find(({ start, end }) => start <= position && position < end);
  return word ? { at: word.at, endAt: word.endAt } : null;
}
