/*
 * Tries the week rules and the check of a journey's shape on small records made by hand. The
 * helper week gives a published, open week with two unfinished activities, journey wraps weeks in
 * a record, and each test overrides only what it is about. Today is fixed at 2027-01-02, so
 * results don't depend on the clock.
 */
import { expect, test } from 'vitest';
import { isWeeklyJourney, journeyWeekly, unreadableJourney } from './journeyShape';
import type { JourneyWeek, WeeklyJourneyState } from './journeyState';
import { activityAccess, currentJourneyWeek, dateOnly, learningJourneyWeek, nextActivity, reportingDays, weekActivityStatus, weekCompletion, weeklyCounts, weekReleaseLabel } from './weekRules';

/**
 * Overrides are spread last and so win. The day is padded for one digit only, so numbers from 1 to
 * 9 give real dates.
 */
const week = (number: number, more: Partial<JourneyWeek> = {}): JourneyWeek => ({
  number,
  unlock_on: `2027-01-0${number}`,
  published: true,
  locked: false,
  reason: null,
  previous_complete: true,
  activities: ['a', 'b'].map((letter) => ({ id: `${letter}${number}`, title: letter, completed: false })),
  completed: [],
  ...more,
});

const journey = (weeks: readonly JourneyWeek[], more: Partial<WeeklyJourneyState> = {}) =>
  ({ admin_preview: false, completed: [], today: '2027-01-02', anchor_on: '2027-01-01', weeks, ...more }) as WeeklyJourneyState;

// In the first row the weeks stand out of order and week 3 opens on 2027-01-03, a day after today,
// which leaves week 2 as the latest.
test.each([
  ['the last one that has opened by date', journey([week(3), week(1), week(2)]), 2],
  ['the first published one without an anchor', journey([week(2), week(1, { published: false })], { anchor_on: '' }), 2],
  ['the first published one when today is no day', journey([week(1), week(2)], { today: '2027-1-2' }), 1],
  ['the smallest one when none is published', journey([week(3, { published: false }), week(2, { published: false })]), 2],
  ['none without weeks', journey([]), null],
])('this week is %s', (_, state, expected) => {
  expect(currentJourneyWeek(state)).toBe(expected);
});

test('the week to learn is the first open one with something left, whatever the date', () => {
  expect(learningJourneyWeek(journey([week(2), week(1)], { completed: ['a1', 'b1'] }))).toBe(2);
  // Week 1 is finished and week 2 is locked, so nothing is left to learn and the answer falls back
  // to the current week, which is 2 by date.
  expect(learningJourneyWeek(journey([week(1), week(2, { locked: true })], { completed: ['a1', 'b1'] }))).toBe(2);
});

test('counts know a week by identity, and none are shown to an administrator', () => {
  const state = journey([week(1), week(2)], { completed: ['a1', 'a1', 'elsewhere'] });
  // The repeated a1 counts once and 'elsewhere' belongs to no week, which gives 1 of 4.
  expect(weeklyCounts(state)).toEqual({ total: 4, attempted: null, completed: 1 });
  expect(weekCompletion(state, state.weeks[0])).toMatchObject({ total: 2, completed: 1, remaining: 1, complete: false });
  // The copy has equal fields but isn't the object in state.weeks.
  expect(weekCompletion(state, { ...state.weeks[0]! })).toBeNull();
  // Here a1 is already completed and b2 belongs to week 2, so only b1 counts as attempted. That
  // leaves 2 − 1 = 1 remaining and 1 − 1 = 0 not started.
  expect(weekActivityStatus(state, state.weeks[0]!, ['a1', 'b1', 'b2'])).toMatchObject({ attempted: 1, remaining: 1, notStarted: 0 });
  expect(weeklyCounts({ ...state, admin_preview: true })).toBeNull();
  expect(weeklyCounts({ ...state, admin_preview: true, test_preview: true })).not.toBeNull();
});

// Each row pairs a week's label with the reason for refusing its activity. An empty reason stands
// for an allowed one, which is why the expectation can use !reason.
test.each([
  [week(1, { published: false }), 'Content is being prepared', 'This activity is being prepared.'],
  [week(1), 'Available', ''],
  [week(1, { locked: true, reason: 'earlier_activities' }), 'Finish earlier activities to open', 'Finish your earlier activities to open this week.'],
  [week(1, { locked: true, reason: 'date' }), 'Opens 2027-01-01', 'This week opens on 2027-01-01.'],
  [week(1, { locked: true, reason: 'date', unlock_on: null }), 'Opens when the schedule is confirmed', 'This week opens on Monday.'],
  [week(1, { locked: true }), 'Not available yet', 'This activity is being prepared.'],
])('a week tells when it opens: %#', (shown, label, reason) => {
  expect(weekReleaseLabel(shown)).toBe(label);
  expect(activityAccess(journey([shown]), 'a1')).toEqual({ allowed: !reason, reason });
});

test('the next activity is the first open one in the order of the record', () => {
  // Week 2 comes first in the record but is locked, and a1 is done, so b1 is next.
  expect(nextActivity(journey([week(2, { locked: true }), week(1)], { completed: ['a1'] }))).toBe('b1');
  expect(nextActivity(null)).toBeNull();
  expect(activityAccess(null, 'a1').reason).toBe('Connect to check your week.');
});

test('days are days of the calendar, and weeks run from Monday', () => {
  // 2023 had no 29 February, and '2024-2-9' lacks its zeros.
  expect(['2024-02-29', '2023-02-29', '2024-2-9', 'today', null].map(dateOnly)).toEqual([true, false, false, false, false]);
  // 1 June 2025 was a Sunday and closes the week begun on 26 May; the next day starts its own
  // week.
  expect(reportingDays('2025-06-01')).toEqual(['2025-05-26', '2025-05-27', '2025-05-28', '2025-05-29', '2025-05-30', '2025-05-31', '2025-06-01']);
  expect(reportingDays('2025-06-02')[0]).toBe('2025-06-02');
});

test.each([
  [{ weeks: [{ ...week(1), number: 0 }] }],
  [{ weeks: [week(1, { activities: [{ id: '', title: '', completed: false }] })] }],
  [{ weeks: [null] }],
  [{ admin_preview: undefined }],
  [{ completed: [1] }],
])('a reply that no page could show is refused: %#', (change) => {
  // The cast lets records that break the type reach the checks.
  const state = { ...journey([week(1)]), ...change } as WeeklyJourneyState;
  expect(isWeeklyJourney(state)).toBe(false);
  expect(journeyWeekly({ state, error: null })).toEqual({ state: null, error: unreadableJourney });
  // An error that is already there is kept, not replaced by the one about an unreadable journey.
  expect(journeyWeekly({ state, error: 'Offline.' }).error).toBe('Offline.');
});
