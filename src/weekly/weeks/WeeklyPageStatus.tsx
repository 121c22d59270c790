/*
 * Decides which single message, if any, stands above a page of weeks. The checks run from what is
 * most basic to what is least pressing: sign-in, child profile, error, kind of preview, and last
 * the progress of loading. The first that applies returns, so their order is the rule to keep.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Empty } from '../../ui/Empty';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import type { ShownJourney } from './useShownJourney';

/** Above every page of weeks: what keeps it from showing them, or what to know about them. */
export function WeeklyPageStatus({ journey: { state, loading, slow, error, refresh } }: { journey: ShownJourney }) {
  const router = useRouter();
  const { session, child } = useAccount();
  // `void` drops the promise, as the buttons don't wait for it.
  const again = () => void refresh();
  if (!session) {
    return (
      <Empty
        title="Your learning space"
        body="A grown-up can sign in to open your saved week."
        action="Parent sign in"
        onPress={() => router.push('/auth')}
      />
    );
  }
  // Only reached with a session, so a signed-out visitor is asked to sign in before choosing a
  // profile.
  if (!child) {
    return (
      <Empty
        title="Choose your child’s profile"
        body="A grown-up can finish setting up your class."
        action="Parent Settings"
        onPress={() => router.push('/parent')}
      />
    );
  }
  // Comes before the checks of `state`, because a failed refresh can leave an earlier state in
  // place. The message then adds that what is shown may be out of date.
  if (error) {
    return (
      <Notice tone="error">
        <AppText style={s.body}>{error}</AppText>
        {state && <AppText style={s.small}>Showing the last saved response. Refresh to check current availability.</AppText>}
        <Button title="Try again" icon="refresh" loading={loading} onPress={again} />
      </Notice>
    );
  }
  // Asked before the admin preview: if both are set, the note about temporary progress wins.
  // Either note also hides the one about refreshing.
  if (state?.test_preview) return <Notice>Class test · Temporary progress only. Your child’s saved learning is unchanged.</Notice>;
  if (state?.admin_preview) return <Notice>Admin preview · Your child’s progress stays unchanged.</Notice>;
  // With weeks to show, a quick refresh says nothing and a slow one gets a passing note laid over
  // the page.
  if (state) {
    return (
      slow && (
        <View style={styles.passing}>
          <Notice>Refreshing your week…</Notice>
        </View>
      )
    );
  }
  // A first load stays silent until it is slow, so the note doesn't flash up on a quick one.
  // Returning here also keeps the message below from showing too early.
  if (loading) return slow && <Notice>Opening your saved week…</Notice>;
  // Left over when there is no state, no error and nothing loading.
  return (
    <Empty
      title="Your week is not available yet"
      body="Reconnect to see your saved activities and availability."
      action="Try again"
      onPress={again}
    />
  );
}

// Takes no room, not even the gap between a page's pieces: what a child is about to press must not move away.
const styles = StyleSheet.create({ passing: { height: 0, marginBottom: -14, zIndex: 1 } });
