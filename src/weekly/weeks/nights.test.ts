/*
 * Checks the count of nights across a month's end, at seven, beyond seven, after the opening and
 * without a date.
 */
import { expect, test } from 'vitest';
import { nightsUntil } from './nights';

test.each([
  ['2027-02-27', '2027-03-01', 2],
  ['2027-03-01', '2027-03-08', 7],
  ['2027-03-01', '2027-03-09', 0],
  ['2027-03-02', '2027-03-01', 0],
  ['2027-03-01', null, 0],
])('on %s a week that opens on %s is %s sleeps away', (today, opens, nights) => {
  expect(nightsUntil(today, opens)).toBe(nights);
});
