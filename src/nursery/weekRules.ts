/** How the plan opens week by week. Every rule reads the service's record, its age included. */
import type { NurseryActivity, NurseryWeek } from '../content/nursery/activity';
import { matchesActivityAge, nurseryActivitiesForAge, nurseryWeeksForAge, requiredNurseryActivities } from './ages';
import { isCompleted, type NurseryProgress } from './progressRecord';

/**
 * Null means that there is no record to go by: then nothing is open and the current week is 1.
 */
type Progress = NurseryProgress | null;

/** Open before their week comes. */
const earlyDiscoveryIds: ReadonlySet<string> = new Set(['n3-3-rupo-roll', 'n3-3-uvi-train']);

/**
 * Without a record, or with one that lacks the number, weeks 1 to 3 count as published.
 */
export const nurseryWeekPublished = (progress: Progress, week: number) => week <= (progress?.published_weeks ?? 3);

/** What the week still asks for before the next one opens. */
export const unfinishedActivities = (progress: NurseryProgress, week: number) =>
  requiredNurseryActivities(progress.activity_age, week).filter(({ id }) => !isCompleted(progress, id));

/**
 * Publication and the plan for the age bind a preview too; only the unfinished activities are
 * waived for it. Earlier weeks are those of the child's own plan, so for age 5 week 4 asks for
 * week 3 and never for weeks 1 and 2.
 */
export function nurseryWeekOpen(progress: Progress, week: number) {
  if (!progress || !nurseryWeekPublished(progress, week)) return false;
  const weeks = nurseryWeeksForAge(progress.activity_age);
  if (!weeks.some((planned) => planned === week)) return false;
  return progress.preview || weeks.every((earlier) => earlier >= week || unfinishedActivities(progress, earlier).length === 0);
}

/**
 * The age is tested first, so an early discovery opens only for the age it is meant for. Past that
 * it needs neither its week's turn nor its publication.
 */
export function nurseryActivityOpen(progress: Progress, activity: NurseryActivity) {
  if (!progress || !matchesActivityAge(activity, progress.activity_age)) return false;
  return earlyDiscoveryIds.has(activity.id) || nurseryWeekOpen(progress, activity.week);
}

/**
 * Relies on one record per activity, since records are counted and not distinct ids. A record
 * without completed_at counts as attempted and is still part of remaining.
 */
export function nurseryWeekCounts(progress: NurseryProgress, week: number, requiredOnly = false) {
  const activities = (requiredOnly ? requiredNurseryActivities : nurseryActivitiesForAge)(progress.activity_age, week);
  const ids = new Set<string>(activities.map(({ id }) => id));
  const records = progress.records.filter(({ activity_id }) => ids.has(activity_id));
  const total = activities.length;
  const completed = records.filter(({ completed_at }) => completed_at).length;
  return { total, completed, attempted: records.length - completed, notStarted: total - records.length, remaining: total - completed };
}

/** The week to show first: the first open one with something left to do. */
export function currentNurseryWeek(progress: Progress): NurseryWeek {
  if (!progress) return 1;
  const weeks = nurseryWeeksForAge(progress.activity_age);
  const open = weeks.filter((week) => nurseryWeekOpen(progress, week));
  // With all open weeks finished, the last open one is shown; with none open, the first of the
  // plan, even though it is locked; without a plan, week 1.
  return open.find((week) => unfinishedActivities(progress, week).length > 0) ?? open.at(-1) ?? weeks[0] ?? 1;
}
