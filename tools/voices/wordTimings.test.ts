/*
 * Holds word times to both the text and the sound, for one English line and two Hindi ones: each
 * word keeps its characters, and the times run forward within the recording.
 */
import { expect, test } from 'vitest';
import { speak, speechRate } from './speak';
import { wordTimings } from './wordTimings';

test.each([
  ['en', 'Look! The enormous elephant — and a bee.'],
  ['hi', 'देखो, एक बड़ा हाथी और एक मधुमक्खी।'],
  ['hi', 'Namaste, main Varumi hoon!'],
] as const)('every word of a line (%s) has its place in the text and in the recording', async (language, text) => {
  const samples = await speak(text, 'pelu', language);
  const timings = await wordTimings(text, samples, 'pelu', language);

  // The dash in the English line stands between spaces, so it counts as a word and needs a time
  // too.
  expect(timings.map(({ at, endAt }) => text.slice(at, endAt))).toEqual(text.split(' '));
  timings.forEach(({ start, end }, index) => {
    // Words may touch but not overlap; the first is held against 0.
    expect(start).toBeGreaterThanOrEqual(timings[index - 1]?.end ?? 0);
    expect(end).toBeGreaterThan(start);
  });
  expect(timings.at(-1)!.end).toBeLessThanOrEqual(samples.length / speechRate);
  // After the first mark there is a pause, which belongs to no word.
  expect(timings[1]!.start - timings[0]!.end).toBeGreaterThan(0.05);
});
