/*
 * Checks the sizes and places from modelBoard, and two of the result texts, with numbers worked
 * out for given widths.
 */
import { expect, test } from 'vitest';
import type { TeachingModelSpec } from '../content/discovery/teachingModels';
import { modelBoard, modelResult } from './modelBoard';

const model = (kind: TeachingModelSpec['kind'], a: number, b: number) => ({ kind, a, b, object: 'ball', expected: '' });

test('things shrink to fit, but never below a size that can be seen', () => {
  // The wider row has 5 things: (260 - 30) / 5 = 46. The share of 6 below gives about 28 and is
  // raised to 30.
  expect(modelBoard(model('compare', 5, 3), 260).size).toBe(46);
  expect(modelBoard(model('share', 6, 2), 200).size).toBe(30);
});

test('things end up where the words say', () => {
  const { spots: joined } = modelBoard(model('add', 2, 1), 260);
  // The one thing that is added starts 35 to the right of where it ends.
  expect(joined.map(({ from, to }) => from.x - to.x)).toEqual([0, 0, 35]);
  const { spots: planted } = modelBoard(model('take', 4, 1), 260);
  // Three of four stay in their row, and the one taken away goes down to 135.
  expect(planted.map(({ to }) => to.y)).toEqual([45, 45, 45, 135]);
  const { spots: dealt } = modelBoard(model('share', 6, 2), 260);
  expect(dealt.map(({ to }) => to.y)).toEqual([25, 110, 25, 110, 25, 110]);
  // The first two things dealt lie in the same column, one in each row.
  expect(dealt[0]!.to.x).toBe(dealt[1]!.to.x);
  expect([modelResult(model('add', 2, 1), false), modelResult(model('share', 6, 2), true)]).toEqual(['2 + 1 = 3', 'दोनों को 3']);
});
