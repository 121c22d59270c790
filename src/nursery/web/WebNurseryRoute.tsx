/*
 * Picks the screen for a nursery id from the address: counting practice, a redirect for activities
 * of a later week, or the ordinary activity.
 */
import { useLocalSearchParams } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import { familyScope } from '../../account/family';
import { nurseryActivity } from '../../content/nursery/plan';
import { laterWeek } from '../../shell/web/appWeeks';
import { WeekAppRedirect } from '../../shell/web/WeekAppLink';
import { NurseryActivityRoute } from '../activity/NurseryActivityRoute';
import { CountingPractice } from '../counting/CountingPractice';
import { sceneFromRoute } from '../counting/scenes';

export function WebNurseryRoute() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  const account = useAccount();
  const family = familyScope(account);
  const scene = sceneFromRoute(id);
  // Counting ids are tried first, but only with a family to count for; without one the id goes on
  // to the choice below.
  if (scene && family) return <CountingPractice scene={scene} {...family} preview={account.previewClassLevel !== null} />;
  return laterWeek(nurseryActivity(id)?.week) ? <WeekAppRedirect /> : <NurseryActivityRoute />;
}
