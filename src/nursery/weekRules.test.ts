/*
 * Checks the opening rules against the real plan instead of made-up activities. Records are built
 * from lists of completed ids, and the ids come from the same age functions that the rules use, so
 * most cases hold when the plan's activities change. The exact weeks, labels and totals written
 * out here do need changing along with the plan.
 */
import { expect, test } from 'vitest';
import { nurseryActivity } from '../content/nursery/plan';
import { nurseryActivitiesForAge, nurseryWeeksForAge, requiredNurseryActivities, startingActivities } from './ages';
import type { NurseryProgress } from './progressRecord';
import { currentNurseryWeek, nurseryActivityOpen, nurseryWeekCounts, nurseryWeekOpen } from './weekRules';

const time = '2026-11-20T09:00:00Z';
/**
 * The extra fields are spread last, so an explicit undefined for published_weeks really replaces
 * the 6 and brings out the default in the rules.
 */
const record = (age: number | null, completed: readonly string[] = [], more: Partial<NurseryProgress> = {}): NurseryProgress => ({
  preview: false,
  published_weeks: 6,
  activity_age: age,
  records: completed.map((activity_id) => ({ activity_id, started_at: time, completed_at: time })),
  ...more,
});
/**
 * The ids to complete for whole weeks, in the order of the plan.
 */
const required = (age: number | null, ...weeks: number[]) => weeks.flatMap((week) => requiredNurseryActivities(age, week).map(({ id }) => id));
const openWeeks = (progress: NurseryProgress) => [1, 2, 3, 4, 5, 6].filter((week) => nurseryWeekOpen(progress, week));

test.each([
  [2, [1, 2, 3, 4]],
  [3, [1, 2, 3, 4, 5, 6]],
  [5, [3, 4, 5, 6]],
  [6, []],
  [null, [1, 2, 3, 4, 5, 6]],
])('the plan for age %s has the weeks %j', (age, weeks) => expect(nurseryWeeksForAge(age)).toEqual(weeks));

test('a new child of 2 to 4 years has two activities to start with', () => {
  expect([2, 3, 4, 5].map((age) => startingActivities(age, 'hi').map(({ label }) => label))).toEqual([
    ['Paani do', 'Phool bajao'],
    ['Rang chhaanto', 'Titli jodo'],
    ['Lakdi ya patthar?', 'Sun jaisi awaaz'],
    [],
  ]);
});

// One missing activity keeps week 2 closed, and finishing week 2 alone opens nothing while week 1
// is unfinished. Without a published number only three weeks open, however much is done. A preview
// skips the activities but still stops at the published week. The plan for age 5 begins at week 3,
// which therefore waits for nothing.
test('a week waits for the required activities of every earlier one, and for its publication', () => {
  const [last, ...others] = required(3, 1);
  expect(openWeeks(record(3, others))).toEqual([1]);
  expect(openWeeks(record(3, [...others, last!]))).toEqual([1, 2]);
  expect(openWeeks(record(3, required(3, 2)))).toEqual([1]);
  expect(openWeeks(record(3, required(3, 1, 2, 3, 4, 5)))).toEqual([1, 2, 3, 4, 5, 6]);
  expect(openWeeks(record(3, required(3, 1, 2, 3, 4, 5), { published_weeks: undefined }))).toEqual([1, 2, 3]);
  expect(openWeeks(record(3, [], { preview: true, published_weeks: 4 }))).toEqual([1, 2, 3, 4]);
  expect(openWeeks(record(5))).toEqual([3]);
  expect(nurseryWeekOpen(null, 1)).toBe(false);
});

// Both records are empty, so week 3 itself is closed: each true comes from the early list and each
// false from the age. The last check shows that another activity of that week stays shut.
test('two discoveries open before their week, each for its age', () => {
  const [roll, train] = [nurseryActivity('n3-3-rupo-roll')!, nurseryActivity('n3-3-uvi-train')!];
  const [three, four] = [record(3), record(4)];
  expect([three, four].map((progress) => [roll, train].map((activity) => nurseryActivityOpen(progress, activity)))).toEqual([
    [true, false],
    [false, true],
  ]);
  expect(nurseryActivityOpen(three, nurseryActivitiesForAge(3, 3).find(({ id }) => id !== roll.id)!)).toBe(false);
});

// With everything finished there is nothing left to find, so the last open week, 4 for age 2, is
// the answer. Age 6 has no weeks at all and gets 1.
test.each([
  ['nothing known', null, 1],
  ['a new child', record(3), 1],
  ['a finished week', record(3, required(3, 1)), 2],
  ['everything finished', record(2, required(2, 1, 2, 3, 4)), 4],
  ['a plan that begins later', record(5), 3],
  ['an age without a plan', record(6), 1],
])('the current week with %s', (_, progress, week) => expect(currentNurseryWeek(progress)).toBe(week));

// One optional activity is finished and one required is only started: of 21, 21 − 2 = 19 are not
// started and 21 − 1 = 20 remain. Counting the required ones drops the optional record, so nothing
// is completed there.
test('counts tell finished from started, and required from all', () => {
  const optional = nurseryActivitiesForAge(3, 1).find(({ core }) => !core)!;
  const progress = record(3, [optional.id]);
  progress.records.push({ activity_id: required(3, 1)[0]!, started_at: time, completed_at: null });
  const core = required(3, 1).length;
  expect(nurseryWeekCounts(progress, 1)).toEqual({ total: 21, completed: 1, attempted: 1, notStarted: 19, remaining: 20 });
  expect(nurseryWeekCounts(progress, 1, true)).toEqual({ total: core, completed: 0, attempted: 1, notStarted: core - 1, remaining: core });
});
