/*
 * Checks the spoken words in both languages and the split into baskets and apples.
 */
import { expect, test } from 'vitest';
import { amountOf, thingsIn } from './amount';
import { numberLine } from './numberLine';

test.each([
  [7, 'Seven.', 'सात।'],
  [20, 'Twenty.', 'बीस।'],
  [42, 'Forty-two.', 'बयालीस।'],
  [99, 'Ninety-nine.', 'निन्यानवे।'],
  [100, 'One hundred.', 'सौ।'],
])('%d is said "%s" and "%s"', (count, english, hindi) => {
  expect([numberLine(count, false), numberLine(count, true)]).toEqual([english, hindi]);
});

// Ten still lies loose; eleven is the first count with a basket.
test.each([
  [10, 0, 10],
  [11, 1, 1],
  [20, 2, 0],
  [100, 10, 0],
])('%d is %d baskets and %d apples', (count, baskets, ones) => {
  expect(amountOf(count)).toEqual({ baskets, ones });
  // However it is split, the worths must add up to the count again.
  expect(thingsIn(count).reduce<number>((sum, worth) => sum + worth, 0)).toBe(count);
});
