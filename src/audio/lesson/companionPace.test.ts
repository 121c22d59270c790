/*
 * Checks which of override, class and age sets the pace, mostly at the edges.
 */
import { expect, test } from 'vitest';
import { companionPace } from './companionPace';

// The class "constructor" must not find an inherited property.
test.each<[Parameters<typeof companionPace>, number]>([
  [['class-5'], 1],
  [['constructor'], 0.9],
  [[undefined, 4], 0.85],
  [[undefined, 12], 0.96],
  [[undefined, 13], 0.9],
  [[undefined, 1.5], 0.9],
  [['nursery', 10, 1.15], 1.15],
  [['nursery', 10, 1.16], 0.8],
])('companions speak to %j at the pace %d', (child, pace) => {
  expect(companionPace(...child)).toBe(pace);
});
