/*
 * Checks gazeAt against one stage, whose eyes lie at x 72 (16 + 112 / 2) and y 122.8 (70 + 132 *
 * 0.4).
 */
import { expect, test } from 'vitest';
import { gazeAt } from './gaze';

const stage = { x: 16, y: 70, width: 112, height: 132 };

// At x 32 the distance is -40, so 0.5 - 40 / 160 / 2 gives 0.375.
test.each([
  ['its own eyes', { x: 72, y: 122.8 }, { x: 0.5, y: 0.4 }],
  ['an answer far below', { x: 72, y: 700 }, { x: 0.5, y: 1 }],
  ['a button at the right above', { x: 340, y: 0 }, { x: 1, y: 0.093 }],
  ['something close by at the left', { x: 32, y: 122.8 }, { x: 0.375, y: 0.4 }],
])('a companion looks at %s', (_, place, gaze) => {
  const seen = gazeAt(place, stage);
  expect(seen.x).toBeCloseTo(gaze.x, 2);
  expect(seen.y).toBeCloseTo(gaze.y, 2);
});
