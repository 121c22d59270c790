/** No screen shows this yet. Which activity the trail stands at: rules over the week’s record. */
import type { WeeklyActivity } from '../../content/weekly/activity';
import { weeklyActivity } from '../../content/weekly/lookups';
import type { WeeklyJourneyState } from '../../weekly/journeyState';
import { activityAccess, learningJourneyWeek } from '../../weekly/weekRules';

/** What a child stepped to, for as long as child, class, language and week stay the same. */
interface TrailPick {
  scope: string;
  id: string;
}

export function weekTrail(state: WeeklyJourneyState, pick: TrailPick, scopeOf: (week: number | undefined) => string) {
  const week = state.weeks.find(({ number }) => number === learningJourneyWeek(state));
  const scope = scopeOf(week?.number);
  const activities: WeeklyActivity[] = (week?.activities ?? []).flatMap(({ id }) => weeklyActivity(id)?.activity ?? []);
  const open = activities.filter(({ id }) => !state.completed.includes(id));
  const picked = pick.scope === scope ? activities.find(({ id }) => id === pick.id) : undefined;
  const shown = picked ?? open.find(({ id }) => activityAccess(state, id).allowed) ?? open[0] ?? activities[0];
  const place = shown ? activities.indexOf(shown) : -1;
  const pickAt = (index: number): TrailPick | undefined => activities[index] && { scope, id: activities[index].id };
  return { week, activities, shown, place, previous: pickAt(place - 1), next: shown && pickAt(place + 1) };
}
