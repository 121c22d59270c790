/** What a page of weeks puts first, and what stands behind it. */
import { weeklyActivity } from '../../content/weekly/lookups';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { learningJourneyWeek, weekCompletion } from '../weekRules';

const isOpen = ({ published, locked }: JourneyWeek) => published && !locked;

export function shelfWeeks(state: WeeklyJourneyState) {
  const weeks = [...state.weeks].sort((one, other) => one.number - other.number);
  const learning = learningJourneyWeek(state);
  const open = weeks.filter(isOpen);
  const hero = open.find(({ number }) => number === learning) ?? open.at(-1);
  return {
    /** The week to play now. */
    hero,
    others: weeks.filter((week) => week.published && week !== hero),
    upcoming: weeks.filter(({ published }) => !published),
  };
}

/** One week, from the activity whose turn it is to the week after it. */
export function weekChoices(state: WeeklyJourneyState, week: JourneyWeek, all: boolean) {
  const known = week.activities.filter(({ id }) => weeklyActivity(id));
  const next = known.find(({ id }) => !state.completed.includes(id)) ?? known[0];
  const complete = weekCompletion(state, week)?.complete === true;
  const later = state.weeks.filter((one) => isOpen(one) && one.number > week.number);
  return {
    complete,
    upNext: complete ? undefined : next?.id,
    shown: all ? week.activities : [next ?? week.activities[0]!],
    following: later.length > 0 ? Math.min(...later.map(({ number }) => number)) : undefined,
  };
}
