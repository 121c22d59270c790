/*
 * Decides what a week's address shows on the web: a redirect for a later week, else the nursery
 * shelf or the page of activities.
 */
import { useLocalSearchParams } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import { nurseryLearner } from '../../nursery/learner';
import { WebWeekShelf } from '../../nursery/web/WebWeekShelf';
import { laterWeek } from '../../shell/web/appWeeks';
import { WeekAppRedirect } from '../../shell/web/WeekAppLink';
import { WeekActivitiesPage } from '../weeks/WeekActivitiesPage';

export function WebWeekRoute() {
  const { number, week } = useLocalSearchParams();
  // Read before the early return, because hooks must run in the same order on each render.
  const account = useAccount();
  if (laterWeek(number) || laterWeek(week)) return <WeekAppRedirect />;
  return nurseryLearner(account) ? <WebWeekShelf /> : <WeekActivitiesPage />;
}
