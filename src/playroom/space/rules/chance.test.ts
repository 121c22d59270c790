/*
 * Pins exact results of the seeded generator, the shuffled tables, the text hash and the noise, so
 * that changed arithmetic or another order of draws fails here.
 */
import { expect, test } from 'vitest';
import { GRAD, PERM, vn3 } from './noise';
import { rng, strSeed } from './numbers';

test('every device draws the same hills, craters and clouds', () => {
  const draw = rng(7);
  expect([draw(), draw(), draw()].map((number) => +number.toFixed(6))).toEqual([0.899006, 0.427296, 0.556049]);
  expect([...PERM.slice(0, 6)]).toEqual([80, 35, 186, 74, 26, 98]);
  expect(GRAD[0]).toBeCloseTo(-0.645742, 6);
  expect(strSeed('caloris:4:20')).toBe(1196125408);
  // The noise repeats every 256 units: 259 is 3 + 256, and -6 is 250 - 256.
  expect(vn3(3, 250, 7)).toBeCloseTo(vn3(259, -6, 7), 12);
});
