/** Which week it is, what is done and what may open now: rules over the record as it came from the service. */
import type { JourneyWeek, WeeklyJourneyState } from './journeyState';

type State = WeeklyJourneyState | null;

/**
 * Tests the shape alone. 2023-02-29 passes here and is refused in dateOnly, since the parsed date
 * is either invalid or no longer starts with the same text.
 */
const datePattern = /^\d{4}-\d{2}-\d{2}$/;
/**
 * Read as UTC, so the device's time zone can't move the day.
 */
const noonOf = (date: string) => new Date(`${date}T12:00:00Z`);

/** A real day of the calendar, written like 2027-02-28. */
export const dateOnly = (value: unknown): value is string =>
  typeof value === 'string' && datePattern.test(value) && !Number.isNaN(noonOf(value).getTime()) && noonOf(value).toISOString().startsWith(value);

/**
 * Sorts a copy, because sort works in place and would reorder the record's own array, whose order
 * nextActivity follows.
 */
const inOrder = (weeks: readonly JourneyWeek[]) => [...weeks].sort((one, other) => one.number - other.number);

/**
 * Takes the latest published week whose day has come, then the first published one, then the
 * lowest number. The locked flag plays no part.
 */
export function currentJourneyWeek(state: State): number | null {
  if (!state?.weeks?.length) return null;
  const weeks = inOrder(state.weeks);
  const { today, anchor_on: anchor } = state;
  // Plain string comparison follows the calendar because dateOnly guarantees zero-padded year,
  // month and day. A week counts from its opening day itself.
  const released = anchor && dateOnly(today) ? weeks.filter(({ published, unlock_on: day }) => published && dateOnly(day) && day <= today) : [];
  return (released.at(-1) ?? weeks.find(({ published }) => published) ?? weeks[0]!).number;
}

/**
 * Goes by what is open and unfinished, not by date. A week without activities never matches, and
 * when nothing is left the current week is returned.
 */
export function learningJourneyWeek(state: State) {
  if (!state) return null;
  const toLearn = inOrder(state.weeks).find(
    ({ published, locked, activities }) => published && !locked && activities.some(({ id }) => !state.completed.includes(id)),
  );
  return toLearn?.number ?? currentJourneyWeek(state);
}

/** Counts of a week, or of every published one. A week is known by being the record's own, not by its number. What was only attempted nobody knows. */
export function weeklyCounts(state: State, week?: JourneyWeek) {
  // Null means that there are no counts to show, which is different from zero. A test preview has
  // counts even when admin_preview is set.
  if (!state || (state.admin_preview && !state.test_preview)) return null;
  const { completed, weeks } = state;
  // These checks look at run-time data despite the types, so a malformed record gives null and not
  // a wrong count.
  if (!Array.isArray(completed) || completed.some((id) => typeof id !== 'string') || !weeks) return null;
  if (week && !weeks.includes(week)) return null;
  const scope = week ? [week] : weeks.filter(({ published }) => published);
  if (scope.some(({ activities }) => !activities || activities.some((one) => typeof one?.id !== 'string'))) return null;
  // Distinct ids are counted, so an activity listed in two weeks adds one to the total. Completed
  // ids outside the scope are dropped.
  const ids = new Set(scope.flatMap(({ activities }) => activities.map(({ id }) => id)));
  return { total: ids.size, attempted: null, completed: new Set(completed.filter((id) => ids.has(id))).size };
}

export function weekCompletion(state: State, week: JourneyWeek | undefined) {
  const counts = week?.published ? weeklyCounts(state, week) : null;
  // A week with no activities gives null; otherwise 0 of 0 would pass as complete.
  if (!counts?.total) return null;
  return { ...counts, remaining: counts.total - counts.completed, complete: counts.completed === counts.total };
}

/**
 * Splits what is unfinished into tried and untouched. With 5 activities, 2 completed and 1 of the
 * others tried, remaining is 3 and notStarted is 2.
 */
export function weekActivityStatus(state: State, week: JourneyWeek, attempted: readonly string[] | null) {
  const counts = weeklyCounts(state, week);
  if (!counts) return null;
  const open = new Set(week.activities.map(({ id }) => id).filter((id) => !state!.completed.includes(id)));
  // Finished activities are not in open, so attempted never overlaps completed. Null stays null,
  // while an empty list gives 0.
  const tried = attempted && new Set(attempted.filter((id) => open.has(id))).size;
  const remaining = counts.total - counts.completed;
  return { ...counts, attempted: tried, remaining, notStarted: tried === null ? null : remaining - tried };
}

/**
 * The order of the tests matters: an unpublished week is described as being prepared even if it is
 * also locked.
 */
export function weekReleaseLabel({ published, locked, reason, unlock_on: day }: JourneyWeek) {
  if (!published) return 'Content is being prepared';
  if (!locked) return 'Available';
  if (reason === 'earlier_activities') return 'Finish earlier activities to open';
  if (reason === 'date') return `Opens ${dateOnly(day) ? day : 'when the schedule is confirmed'}`;
  return 'Not available yet';
}

const prepared = 'This activity is being prepared.';

function lockedReason({ reason, unlock_on: day }: JourneyWeek) {
  if (reason === 'earlier_activities') return 'Finish your earlier activities to open this week.';
  return reason === 'date' ? `This week opens on ${day || 'Monday'}.` : prepared;
}

/**
 * The first week in the record that holds the id decides. An id found nowhere gets the same answer
 * as one in an unpublished week.
 */
export function activityAccess(state: State, activityId: string) {
  const refused = (reason: string) => ({ allowed: false, reason });
  if (!state) return refused('Connect to check your week.');
  const week = state.weeks.find(({ activities }) => activities.some(({ id }) => id === activityId));
  if (!week?.published) return refused(prepared);
  return week.locked ? refused(lockedReason(week)) : { allowed: true, reason: '' };
}

/**
 * Follows the order of the record and doesn't sort by number as learningJourneyWeek does.
 */
export function nextActivity(state: State) {
  for (const { published, locked, activities } of state?.weeks ?? []) {
    const next = published && !locked ? activities.find(({ id }) => !state!.completed.includes(id)) : undefined;
    if (next && activityAccess(state, next.id).allowed) return next.id;
  }
  return null;
}

/** From the Monday on or before a day to the Sunday after it. */
export function reportingDays(date: unknown) {
  if (!dateOnly(date)) return [];
  const day = noonOf(date);
  // Sunday is 0 in getUTCDay, so adding 6 modulo 7 gives the days since Monday: Monday 1 becomes 0
  // and Sunday 0 becomes 6. From 2025-06-01, a Sunday, that leads back to 2025-05-26.
  const monday = day.getTime() - ((day.getUTCDay() + 6) % 7) * 86_400_000;
  return Array.from({ length: 7 }, (_, index) => new Date(monday + index * 86_400_000).toISOString().slice(0, 10));
}
