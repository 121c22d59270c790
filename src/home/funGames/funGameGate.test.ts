/*
 * Checks the rule that opens the games with one table of cases. Each case lays a change over a
 * common journey record and names the part of the result that must come out.
 */
import { expect, test } from 'vitest';
import type { WeeklyJourneyState } from '../../weekly/journeyState';
import { funGameGate } from './funGameGate';

/**
 * The week's number is added to each id, so week 2 holds a2 and b2. `more` is spread last and can
 * therefore override any field, such as locked.
 */
const week = (number: number, unlock_on: string, ids = ['a', 'b'], more = {}) => ({ number, unlock_on, published: true, locked: false, activities: ids.map((id) => ({ id: `${id}${number}` })), ...more });
/**
 * On this day weeks 1 and 2 have begun and week 3 has not. They are listed out of order, so the
 * newest has to be found by its number; in week 2, a2 is done and b2 is left.
 */
const journey = { child_id: 'kabir', class_level: 'class-1', today: '2027-01-10', completed: ['a2'], weeks: [week(2, '2027-01-08'), week(1, '2027-01-01'), week(3, '2027-01-15')] };
/**
 * The cast through unknown lets a case pass records that the type forbids, such as a null week or
 * a number among the completed ids.
 */
const gate = (change = {}) => funGameGate({ ...journey, ...change } as unknown as WeeklyJourneyState, 'kabir', 'class-1');

test.each<[string, object, object]>([
  ['the newest open week counts, whatever an earlier one has left', {}, { open: false, remaining: ['b2'], remainingCount: 1, week: 2 }],
  ['a finished week opens it', { completed: ['b2', 'a2', 'x'] }, { open: true, remainingCount: 0, week: 2 }],
  ['another child', { child_id: 'tara' }, { reason: 'Connect to check your saved week.', week: null }],
  ['a look around', { admin_preview: true }, { reason: 'Review mode does not award weekly completion.' }],
  ['a broken record', { completed: [1] }, { reason: 'Your weekly details need a refresh.' }],
  ['no week yet', { weeks: [null, week(1, '2027-02-01')] }, { reason: 'Your weekly assignments are being prepared. Reading and stories are still here.' }],
  ['a locked week', { weeks: [week(1, '2027-01-01', ['a'], { locked: true })] }, { reason: 'Your week is not open yet. Return to learning to see what is next.', week: 1 }],
  ['a week without activities', { weeks: [week(1, '2027-01-01', [])] }, { reason: 'This week has no confirmed assignment set yet. Reading and stories are still here.', week: 1 }],
  ['an activity that stands there twice', { weeks: [week(1, '2027-01-01', ['a', 'a'])] }, { reason: 'Your assignment list needs a refresh.', week: null }],
])('%s', (_, change, result) => {
  expect(gate(change)).toMatchObject(result);
  // A case that names no count stands for a closed gate, so this also checks that it is shut and
  // lists nothing, without repeating that in each row.
  if (!('remainingCount' in result)) expect(gate(change)).toMatchObject({ open: false, remaining: [] });
});
