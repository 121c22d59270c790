/*
 * Checks that viewOf leaves room for the sign, reading its radius from the drawn figure.
 */
import { expect, test } from 'vitest';
import { pelu } from '../rigs/pelu';
import { drawFigure, stage } from '../rigs/rig';
import { viewOf } from './view';

test.each([
  [76, 88],
  [112, 132],
  [168, 198],
])('a stage of %i by %i shows the whole sign beside the head', (width, height) => {
  const [left, top, across, down] = viewOf(width, height).split(' ').map(Number) as [number, number, number, number];
  const sign = drawFigure(pelu, { mark: 1 }, 'tick').match(/data-part="mark".*?rx="(\d+)"/);
  const half = Number(sign?.[1]);
  // A failed match gives NaN, which stops the test here.
  expect(half).toBeGreaterThan(20);
  expect(stage.mark.x - half).toBeGreaterThan(left);
  // Radius 35 ends at 401; the two smaller stages reach 402.
  expect(stage.mark.x + half).toBeLessThanOrEqual(left + across);
  expect(stage.mark.y - half).toBeGreaterThan(top);
  expect(stage.mark.y + half).toBeLessThan(top + down);
});
