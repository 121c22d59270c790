import { expect, test } from 'vitest';
import { isQuiet, speak, speechRate } from './speak';
import { voices, type Speaker } from './voices';

const sounding = (samples: Float32Array) => samples.subarray(samples.findIndex((sample) => !isQuiet(sample)), samples.findLastIndex((sample) => !isQuiet(sample)));
const loudness = (samples: Float32Array) => 10 * Math.log10(sounding(samples).reduce((sum, sample) => sum + sample * sample, 0) / sounding(samples).length);

test.each(Object.keys(voices) as Speaker[])('%s speaks to small children: slowly, and a word as loud as a sentence', async (speaker) => {
  const sentence = 'The cat sat on the mat, and then it had a long nap.';
  const line = await speak(sentence, speaker, 'en');
  const pace = (sentence.split(' ').length * 60 * speechRate) / sounding(line).length;
  expect(pace).toBeGreaterThan(110);
  expect(pace).toBeLessThan(170);
  expect(Math.abs(loudness(line) - loudness(await speak('cat', speaker, 'en')))).toBeLessThan(3);
});
