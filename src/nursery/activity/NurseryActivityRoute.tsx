/*
 * Turns the id in the route into a playing screen, a redirect or a notice. The screen is mounted
 * only when the activity exists, a learner is known and the learner's age matches.
 */
import { Redirect, useLocalSearchParams, useRouter } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import { nurseryActivity } from '../../content/nursery/plan';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { matchesActivityAge } from '../ages';
import { sceneFromRoute } from '../counting/scenes';
import { learnerOf } from '../progressCalls';
import { NurseryActivityScreen } from './NurseryActivityScreen';

/** Opens an activity for the child that it is meant for. Whatever changes about the child begins it anew. */
export function NurseryActivityRoute() {
  const { id = '' } = useLocalSearchParams<{ id?: string }>();
  const router = useRouter();
  const account = useAccount();
  const learner = learnerOf(account);
  const activity = nurseryActivity(id);
  // Comes first, so an id that yields a scene is redirected whatever the activity lookup and the
  // age say.
  if (sceneFromRoute(id)) return <Redirect href="/little-activities" />;
  if (activity && learner && matchesActivityAge(activity, learner.age)) {
    // As the key, this remounts the screen when one of the five parts changes. The voice and the
    // turn below set themselves up once per mount and rely on it: a switch of the profile language
    // from 'en' to 'hi' gives them a fresh start.
    const instance = [learner.session.user.id, learner.childId, learner.age, activity.id, account.profileLanguage].join('/');
    return <NurseryActivityScreen key={instance} activity={activity} />;
  }
  return (
    <Screen>
      <Notice>This activity belongs to the Nursery plan.</Notice>
      <Button title="Back to My Week" icon="arrow-back" onPress={() => router.replace('/little-activities')} />
    </Screen>
  );
}
