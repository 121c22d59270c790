/*
 * Checks how a finger's place is scaled to the 300 by 250 box, and how points become path text.
 */
import { expect, test } from 'vitest';
import { strokePath, trailPoint } from './paper';

test.each([
  [[150, 125, 300, 250], { x: 150, y: 125 }],
  [[-5, 400, 300, 250], { x: 0, y: 250 }],
  [[1, 1, 3, 3], { x: 100, y: 83.3 }],
  [[10, 10, 0, 250], null],
  [[NaN, 10, 300, 250], null],
] as const)('a finger at %j is on the paper at %j', ([x, y, width, height], point) => {
  // One third of the height gives 83.33, which is kept to one decimal.
  expect(trailPoint(x, y, width, height)).toEqual(point);
});

test('a line is written as a path', () => {
  expect(strokePath([{ x: 1, y: 2 }, { x: 3.5, y: 4 }])).toBe('M1 2 L3.5 4');
});
