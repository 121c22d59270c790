import type { NurseryActivity, NurseryWeek } from '../../content/nursery/activity';
import { nurseryActivity } from '../../content/nursery/plan';
import type { NurseryProgress } from '../progressRecord';
import { nurseryWeekCounts, nurseryWeekOpen, nurseryWeekPublished } from '../weekRules';

/** The newest of equals is the one that the record names first. */
function lastFinishedActivity({ records, activity_age }: NurseryProgress, week: NurseryWeek): NurseryActivity | undefined {
  let last: { activity: NurseryActivity; time: number } | undefined;
  for (const { activity_id, completed_at } of records) {
    const activity = nurseryActivity(activity_id);
    if (!completed_at || activity?.week !== week || (activity_age != null && activity.age !== activity_age)) continue;
    const time = Date.parse(completed_at);
    if (!last || time > last.time) last = { activity, time };
  }
  return last?.activity;
}

/** What a parent is told of one week: the weekly activities, and whatever else the child has discovered. */
export function weekReport(progress: NurseryProgress, week: NurseryWeek) {
  const core = nurseryWeekCounts(progress, week, true);
  const all = nurseryWeekCounts(progress, week);
  const published = nurseryWeekPublished(progress, week);
  return {
    core,
    optional: {
      total: all.total - core.total,
      completed: all.completed - core.completed,
      attempted: all.attempted - core.attempted,
    },
    published,
    open: nurseryWeekOpen(progress, week),
    counted: published && !progress.preview,
    lastFinished: lastFinishedActivity(progress, week),
  };
}
