/*
 * Pins which week values, given as numbers, digit strings or repeated address parameters, count as
 * later than the last web week.
 */
import { expect, test } from 'vitest';
import { laterWeek } from './appWeeks';

test.each([
  [3, true],
  ['3', true],
  ['003', true],
  [['5', '1'], true],
  [['1', '5'], false],
  [2, false],
  ['2', false],
  [3.5, false],
  ['-3', false],
  [' 3', false],
  ['3a', false],
  ['', false],
  [undefined, false],
])('week %j belongs to the phone: %j', (value, later) => {
  expect(laterWeek(value)).toBe(later);
});
