/*
 * Turns the id in the route into a lesson and opens it only for a child it fits. Account, lesson
 * and class are checked in that order, and each failure shows its own message with a way back to
 * Explore. The lesson's grade and language are then provided to everything drawn inside it.
 */
import { useLocalSearchParams, useRouter, type Href } from 'expo-router';
import { useAccount } from '../account/AccountProvider';
import { familyScope } from '../account/family';
import { discoveryLesson } from '../content/discovery/discoveryLesson';
import { LearningVisualProvider } from '../scenes/LearningVisual';
import { Empty } from '../ui/Empty';
import { Screen } from '../ui/Screen';
import { DiscoveryActivity } from './DiscoveryActivity';

export function DiscoveryScreen() {
  const { id = '' } = useLocalSearchParams<{ id: string }>();
  const router = useRouter();
  const account = useAccount();
  const { classLevel, companion } = account;
  const family = familyScope(account);
  const lesson = discoveryLesson(id);

  // Replaces this screen instead of adding one, so going back from Explore does not land on the
  // refusal again.
  const refused = (title: string, body: string, action = 'Back to Explore') => (
    <Screen>
      <Empty title={title} body={body} action={action} onPress={() => router.replace('/(tabs)/explore' as Href)} />
    </Screen>
  );
  // Comes first because the class can't be compared before the account is ready. The same words
  // show while it loads and when no family scope is found.
  if (!account.ready || !family) return refused('Getting your activity ready', 'Choose your child’s profile to begin.');
  if (!lesson) return refused('Choose a discovery', 'This activity could not be found.');
  // The route can name any lesson, so the class is checked here too and not left to the list the
  // child chose from.
  if (lesson.grade !== classLevel) {
    return refused('A discovery for another class', 'Choose activities for your child’s selected class, or update the class in their profile.', 'Explore my class');
  }
  return (
    <LearningVisualProvider grade={lesson.grade} language={lesson.language}>
      {/* Another child begins anew; another companion goes on from the saved place. */}
      <DiscoveryActivity key={[family.owner, family.child, companion, id].join('/')} lesson={lesson} />
    </LearningVisualProvider>
  );
}
