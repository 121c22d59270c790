/*
 * Checks which activity weekTrail opens at and how a pick moves it. The states are built by
 * stateWith, which lays a case’s changes over one week and casts the partial result, so a rule
 * that starts to read another field finds it undefined here. The second test feeds the next pick
 * of one call into the following call, the way a child’s steps reach the trail.
 */
import { expect, test } from 'vitest';
import { weeklyActivities } from '../../content/weekly/lookups';
import type { JourneyWeek, WeeklyJourneyState } from '../../weekly/journeyState';
import { weekTrail } from './trail';

const ids = weeklyActivities('class-1', 1).map(({ id }) => id);
/**
 * The unknown id stands first on purpose of the cases: the trail must drop it, so place 0 belongs
 * to ids[0] and not to it.
 */
const week: Partial<JourneyWeek> = { number: 1, published: true, locked: false, activities: ['from-a-newer-app', ...ids].map((id) => ({ id, title: '', completed: false })) };
const stateWith = (completed: string[], more: Partial<JourneyWeek> = {}) =>
  ({ admin_preview: false, completed, weeks: [{ ...week, ...more }] }) as Partial<WeeklyJourneyState> as WeeklyJourneyState;
const scopeOf = (number?: number) => `asha/${number}`;
/**
 * Its empty scope never equals 'asha/1', so a call with it shows the trail’s own choice.
 */
const none = { scope: '', id: '' };

test.each([
  ['the first unfinished activity', [ids[0]!], {}, ids[1]],
  ['an unfinished one, though it is locked', [ids[0]!], { locked: true }, ids[1]],
  ['the first one once all are done', [...ids, 'from-a-newer-app'], {}, ids[0]],
])('the trail opens at %s', (_, completed, more, shown) => {
  expect(weekTrail(stateWith(completed, more), none, scopeOf).shown?.id).toBe(shown);
});

test('a child steps along the trail, and another child begins anew', () => {
  const state = stateWith([]);
  const first = weekTrail(state, none, scopeOf);
  expect([first.place, first.previous]).toEqual([0, undefined]);
  const second = weekTrail(state, first.next!, scopeOf);
  expect(second.shown?.id).toBe(ids[1]);
  expect(weekTrail(state, first.next!, () => 'kabir/1').shown?.id).toBe(ids[0]);
  expect(weekTrail(state, { scope: 'asha/1', id: ids.at(-1)! }, scopeOf).next).toBeUndefined();
});
