import { useRouter } from 'expo-router';
import { useAccount } from '../account/AccountProvider';
import { nurseryLearner } from '../nursery/learner';
import { NurseryWeekReport } from '../nursery/weeks/NurseryWeekReport';
import { Button } from '../ui/Button';
import { Heading } from '../ui/Heading';
import { IconButton } from '../ui/IconButton';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';

export function ParentScreen() {
  const router = useRouter();
  const account = useAccount();
  const { child, error, busy, signOut } = account;
  const name = child?.nickname?.trim();
  const close = () => (router.canGoBack() ? router.back() : router.replace('/(tabs)'));
  return (
    <Screen>
      <Heading
        title={name ? `${name}’s family` : 'Your family'}
        right={<IconButton name="close" label="Close" onPress={close} />}
      />
      {error && <Notice tone="error">{error}</Notice>}
      {nurseryLearner(account) && <NurseryWeekReport parent />}
      <Button title="Sign out" variant="secondary" icon="log-out-outline" loading={busy} onPress={() => void signOut().catch(() => undefined)} />
    </Screen>
  );
}
