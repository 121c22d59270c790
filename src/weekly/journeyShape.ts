import * as v from 'valibot';
import type { WeeklyJourneyState } from './journeyState';

const activity = v.looseObject({ id: v.pipe(v.string(), v.nonEmpty()) });

const week = v.looseObject({
  number: v.pipe(v.number(), v.integer(), v.minValue(1)),
  published: v.boolean(),
  locked: v.boolean(),
  activities: v.array(activity),
});

/** Services add fields and leave some out: only what every page counts on is tested. */
const journey = v.looseObject({ admin_preview: v.boolean(), completed: v.array(v.string()), weeks: v.array(week) });

export const isWeeklyJourney = (value: unknown): value is WeeklyJourneyState => v.is(journey, value);

export const unreadableJourney = 'Weekly details are unavailable from this service response. Please refresh or try again later.';

/** The same context, without a record that no page could show. */
export function journeyWeekly<Context extends { state: WeeklyJourneyState | null; error: string | null }>(weekly: Context): Context {
  if (weekly.state === null || isWeeklyJourney(weekly.state)) return weekly;
  return { ...weekly, state: null, error: weekly.error || unreadableJourney };
}
