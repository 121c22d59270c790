/*
 * Speaks real lines with `speak` and measures the result: pace and loudness for each voice, then
 * where the words lie in the text and in time.
 */
import { expect, test } from 'vitest';
import { speak } from './speak';
import { speechRate } from './speech';
import { voices, type Speaker } from './voices';

/**
 * Pauses would pull the average down, so samples up to 0.004 are left out; the result is in
 * decibels.
 */
const loudness = (samples: Float32Array) => {
  const heard = samples.filter((sample) => Math.abs(sample) > 0.004);
  return 10 * Math.log10(heard.reduce((sum, sample) => sum + sample * sample, 0) / heard.length);
};

test.each(Object.keys(voices) as Speaker[])('%s speaks to small children: slowly, and a word as loud as a sentence', async (speaker) => {
  const sentence = 'The cat sat on the mat, and then it had a long nap.';
  const { samples, words } = await speak(sentence, speaker, 'en');
  // Words per minute, from the start of the first word to the end of the last: 13 words in 4
  // seconds make 195.
  const pace = (60 * words.length) / (words.at(-1)!.end - words[0]!.start);
  expect(pace).toBeGreaterThan(130);
  expect(pace).toBeLessThan(245);
  expect(Math.abs(loudness(samples) - loudness((await speak('cat', speaker, 'en')).samples))).toBeLessThan(3);
});

test.each([
  ['en', 'Look! The enormous elephant — and a bee.'],
  ['hi', 'देखो, एक बड़ा हाथी और एक मधुमक्खी।'],
  ['hi', 'Namaste, main Varumi hoon!'],
] as const)('every word of a line (%s) has its place in the text and in the recording', async (language, text) => {
  const { samples, words } = await speak(text, 'pelu', language);

  // Punctuation stays with its word and a dash standing alone counts as one, so `words` needs an
  // entry for whatever lies between two spaces.
  expect(words.map(({ at, endAt }) => text.slice(at, endAt))).toEqual(text.split(' '));
  words.forEach(({ start, end }, index) => {
    expect(start).toBeGreaterThanOrEqual(words[index - 1]?.end ?? 0);
    expect(end).toBeGreaterThanOrEqual(start);
  });
  expect(words.at(-1)!.end).toBeLessThanOrEqual(samples.length / speechRate);
  // After the first mark there is a pause, which belongs to no word.
  expect(words[1]!.start - words[0]!.end).toBeGreaterThan(0.05);
});
