/*
 * Runs typed text through parsing and speaking together, including midnight, noon, values just out
 * of range and empty fields.
 */
import { expect, test } from 'vitest';
import { clockDigits, spokenTime, typedTime } from './reminderTime';

test.each([
  ['18', '00', '6:00 PM'],
  ['0', '5', '12:05 AM'],
  ['12', '30', '12:30 PM'],
  ['07', '05', '7:05 AM'],
  ['23', '59', '11:59 PM'],
  ['24', '00', null],
  ['7', '60', null],
  ['', '30', null],
  ['7', '', null],
])('%s:%s is %s', (hour, minute, spoken) => {
  const time = typedTime(hour, minute);
  expect(time && spokenTime(time)).toBe(spoken);
});

// Letters and spaces go before the cut to two digits, so ` 0 5` keeps both.
test.each([
  ['7a', '7'],
  ['123', '12'],
  [' 0 5', '05'],
])('%j leaves %s in the field', (typed, kept) => expect(clockDigits(typed)).toBe(kept));
