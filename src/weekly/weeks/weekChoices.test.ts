/*
 * Runs shelfWeeks and weekChoices on small journeys made by hand. The builders fill in just the
 * fields that these two need, which is why they cast, and the expected values compare week numbers
 * and activity ids instead of whole objects.
 */
import { expect, test } from 'vitest';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { shelfWeeks, weekChoices } from './weekChoices';

/**
 * The middle activity has a slot that the app is expected not to know, so a right answer steps
 * over it. The second argument overrides the open, published default.
 */
const week = (number: number, more: Partial<JourneyWeek> = {}) =>
  ({
    number,
    published: true,
    locked: false,
    activities: ['numbers', 'unheard-of', 'create'].map((slot) => ({ id: `w${number}-class-1-${slot}` })),
    ...more,
  }) as JourneyWeek;

const journey = (weeks: readonly JourneyWeek[], ...completed: string[]) => ({ admin_preview: false, completed, weeks }) as unknown as WeeklyJourneyState;
const all = (number: number) => week(number).activities.map(({ id }) => id);
const locked = { locked: true };

// The first case lists its weeks backwards to show that the shelf sorts them. With week 1 done,
// week 2 is in front, and 1 and 3 stand behind it in order.
test.each([
  ['the first with something left', journey([week(3), week(2), week(1)], ...all(1)), 2, [1, 3], []],
  ['the last open one while the next is locked', journey([week(1), week(2, locked), week(3, { published: false })], ...all(1)), 1, [2], [3]],
  ['none while all are locked', journey([week(1, locked), week(2, locked)]), undefined, [1, 2], []],
])('the week in front is %s', (_, state, hero, others, upcoming) => {
  const shelf = shelfWeeks(state);
  expect([shelf.hero?.number, ...[shelf.others, shelf.upcoming].map((weeks) => weeks.map(({ number }) => number))]).toEqual([hero, others, upcoming]);
});

test.each([
  ['the next activity that the app knows', ['w1-class-1-numbers'], { upNext: 'w1-class-1-create', shown: ['w1-class-1-create'], complete: false }],
  ['the first one once all are done', all(1), { upNext: undefined, shown: ['w1-class-1-numbers'], complete: true }],
])('a week shows %s', (_, completed, expected) => {
  // Week 3 has to follow week 1: week 2 is nearer but locked, and week 4 is listed earlier but
  // lies further on.
  const state = journey([week(1), week(4), week(3), week(2, locked)], ...completed);
  const { shown, ...choices } = weekChoices(state, state.weeks[0]!, false);
  expect({ ...choices, shown: shown.map(({ id }) => id) }).toEqual({ ...expected, following: 3 });
});
