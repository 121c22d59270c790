/*
 * Checks the timing and the pitch of the pops that follow a tap.
 */
import { expect, test } from 'vitest';
import { farewell, popRate } from './farewell';

test('the nearest bubbles pop first, and the world opens after the last pop', () => {
  // Equal distances go to the lower index first. Six pops take five gaps, so the opening comes at
  // 5 × 145 + 240 = 965.
  expect(farewell(7, 3)).toEqual({
    pops: [
      { index: 2, at: 0 },
      { index: 4, at: 145 },
      { index: 1, at: 290 },
      { index: 5, at: 435 },
      { index: 0, at: 580 },
      { index: 6, at: 725 },
    ],
    openAt: 965,
  });
  expect(farewell(1, 0)).toEqual({ pops: [], openAt: 240 });
});

test('the pops climb and fall, then begin again', () => {
  const rates = Array.from({ length: 10 }, (_, step) => Number(popRate(step).toFixed(4)));
  expect(rates).toEqual([1, 1.1225, 1.2599, 1.4983, 1.6818, 1.4983, 1.2599, 1.1225, 1, 1]);
});
