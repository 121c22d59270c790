/*
 * Renders each opening to samples and checks how loud they are at the start, overall and at the
 * end.
 */
import { expect, test } from 'vitest';
import { openings } from '../../../tools/sounds/openings';
import { renderSound } from './soundRecipe';

const loud = (samples: Float32Array) => Math.max(...samples.map(Math.abs));

test.each(Object.entries(openings))('the opening %s sounds from its first sign to its end and never clips', (_name, recipe) => {
  const rate = 22_050;
  const samples = renderSound(recipe, rate);
  expect(samples.every(Number.isFinite)).toBe(true);
  // The gain caps the peak at 0.8; the rest is room for rounding.
  expect(loud(samples)).toBeLessThanOrEqual(0.81);
  expect(loud(samples.subarray(0.1 * rate, 0.3 * rate))).toBeGreaterThan(0.05);
  // The closing fade reaches zero on the last sample.
  expect(loud(samples.subarray(-20))).toBeLessThan(0.01);
});
