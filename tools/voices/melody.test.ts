/*
 * Checks how far `melody` lifts or lowers the voice once a sentence is over.
 */
import { expect, test } from 'vitest';
import { melody } from './melody';

test.each([
  ['Is it a cat?', 5, 8],
  ['Where is a cat?', 3, 6],
  ['It is a cat.', -3, 0],
  ['Look, a cat!', -3, 0],
])('the voice goes where it belongs at the end of "%s"', (sentence, lowest, highest) => {
  const words = sentence.split(' ').map((text, index) => ({ text, sounds: [{ name: 'ae', start: 0.3 * index, end: 0.3 * (index + 1) }] }));
  // At 0.1 seconds past the last word the closing falls, which run on for 0.05, are complete.
  const height = melody(words)(0.3 * words.length + 0.1);
  expect(height).toBeGreaterThanOrEqual(lowest);
  expect(height).toBeLessThanOrEqual(highest);
});
