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

/** Whether a parent is told of counting to three. */
export const showsCountingThree = (age: Age) => age == null || age === 3;

const suggestions: Readonly<Record<number, readonly { id: string; en: string; hi: string }[]>> = {
  2: [
    { id: 'n3-1-pelu-plant', en: 'Water the plant', hi: 'Paani do' },
    { id: 'n3-1-rupo-music', en: 'Play a flower', hi: 'Phool bajao' },
  ],
  3: [
    { id: 'n3-1-pelu-colours', en: 'Sort the colours', hi: 'Rang chhaanto' },
    { id: 'n3-1-uvi-halves', en: 'Join the butterfly', hi: 'Titli jodo' },
  ],
  4: [
    { id: 'nx-1-rupo-wood-stone', en: 'Wood or stone?', hi: 'Lakdi ya patthar?' },
    { id: 'nx-1-pelu-sun-sound', en: 'Starts like sun', hi: 'Sun jaisi awaaz' },
  ],
};

/** Two first activities for a child who is new here. */
export const startingActivities = (age: number, language: string) =>
  (suggestions[age] ?? []).flatMap(({ id, en, hi }) => {
    const activity = NURSERY_ACTIVITIES.find((one) => one.id === id && one.age === age);
    return activity ? [{ activity, label: language === 'en' ? en : hi }] : [];
  });
