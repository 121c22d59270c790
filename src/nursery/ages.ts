/** Which activities and weeks of the plan are for a child of some age. Without an age, all of them are. */
import type { NurseryActivity, NurseryWeek } from '../content/nursery/activity';
import { NURSERY_ACTIVITIES, NURSERY_WEEKS } from '../content/nursery/plan';

type Age = number | null | undefined;

export const matchesActivityAge = (activity: NurseryActivity, age: Age) => age == null || activity.age === age;

export const nurseryActivitiesForAge = (age: Age, week?: number) =>
  NURSERY_ACTIVITIES.filter((activity) => matchesActivityAge(activity, age) && (week === undefined || activity.week === week));

export const nurseryWeeksForAge = (age: Age): NurseryWeek[] =>
  NURSERY_WEEKS.filter((week) => NURSERY_ACTIVITIES.some((activity) => activity.week === week && matchesActivityAge(activity, age)));

/** What the next week waits for: the week's core, or all of a week that has none. */
export function requiredNurseryActivities(age: Age, week: number) {
  const activities = nurseryActivitiesForAge(age, week);
  const core = activities.filter((activity) => activity.core);
  return core.length ? core : activities;
}
