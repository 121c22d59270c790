import { useRouter } from 'expo-router';
import { Empty } from '../ui/Empty';
import { Screen } from '../ui/Screen';

export function NotFoundScreen() {
  const router = useRouter();
  return (
    <Screen>
      <Empty
        title="Let’s find your way back."
        body="This page is not part of your current journey."
        action="Open Tembari"
        onPress={() => router.replace('/')}
      />
    </Screen>
  );
}
