import { ApiError } from '../api/ApiError';

/** One spoken word: its offsets in the spoken text and its seconds in the audio. */
export interface WordTiming {
  at: number;
  endAt: number;
  start: number;
  end: number;
}

const refuse = (message: string) => new ApiError(message, 0, 'invalid_timing');
export const timingMismatch = () => refuse('The companion voice timing did not match this step.');

/** Checks the times that came with a recording: one for every word of its text, in order. */
export function lessonWordTiming(text: string, words: unknown): WordTiming[] {
  if (!Array.isArray(words)) throw refuse('The companion voice timing is not ready.');
  if (!words.length) return [];
  const written = [...text.matchAll(/\S+/g)];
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
