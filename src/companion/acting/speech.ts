/*
 * Works out from the playing time of a line how the mouth stands and how far into the text the
 * voice has come. Both functions need timings whose places belong to the very text passed in.
 * Without timings, the mouth moves to a made-up rhythm and the text advances evenly over the
 * duration.
 */
import type { WordTiming } from '../../audio/lesson/wordTiming';

type MouthShape = readonly [open: number, wide: number];

const closed: MouthShape = [0, 0];
const shapes: readonly (readonly [letters: string, shape: MouthShape])[] = [
  ['mbpमबपभफ', closed],
  ['aआअा', [0.95, 0.15]],
  ['eएऐेै', [0.55, 0.7]],
  ['iyइईिीय', [0.32, 0.95]],
  ['oओऔोौऑॉ', [0.7, -0.8]],
  ['uwउऊुूव', [0.34, -1]],
  ['fv', [0.14, 0.3]],
  ['lrthnलरथनत', [0.34, 0.2]],
];
const consonant: MouthShape = [0.26, 0.25];

const shapeOf = (letter: string) => shapes.find(([letters]) => letters.includes(letter))?.[1] ?? consonant;

/** The mouth while a line is spoken: each word's letters share its time. */
export function mouthAt(text: string, timing: readonly WordTiming[], seconds: number): MouthShape {
  if (timing.length === 0) {
    const beat = Math.abs(Math.sin(seconds * 9)) * (0.6 + 0.4 * Math.sin(seconds * 2.3));
    return [beat * 0.8, Math.sin(seconds * 5) * 0.5];
  }
  // The end is excluded, so the share below stays under 1 and a word without length never matches.
  // Between words the mouth is closed.
  const word = timing.find(({ start, end }) => seconds >= start && seconds < end);
  if (!word) return closed;
  // Marks are kept beside letters because Devanagari vowel signs are marks and have shapes of
  // their own in the table.
  const letters = Array.from(text.slice(word.at, word.endAt).toLowerCase().replace(/[^\p{L}\p{M}]/gu, ''));
  const share = (seconds - word.start) / (word.end - word.start);
  // Four letters spoken from 1.0 to 1.4 are at share 0.625 after 1.25 seconds, which picks the
  // third. A word without letters, such as a number, leaves the list empty and opens the mouth as
  // for 'a'.
  return shapeOf(letters[Math.floor(share * letters.length)] ?? 'a');
}

/** How much of the text has been said. */
export function offsetAt(text: string, timing: readonly WordTiming[], seconds: number, duration: number): number {
  if (timing.length === 0) return duration > 0 ? text.length * Math.min(1, seconds / duration) : 0;
  let said = 0;
  for (const word of timing) {
    if (seconds < word.start) break;
    // Each word that has begun overwrites the result, so the timings must be in order of start.
    // Halfway through a word from 4 to 9 this gives 6.5; in a pause it stays at the end of the
    // last word.
    said = word.at + (word.endAt - word.at) * Math.min(1, (seconds - word.start) / (word.end - word.start));
  }
  return said;
}
