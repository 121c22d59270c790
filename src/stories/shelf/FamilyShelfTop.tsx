/*
 * Fills the space above the family books according to who is signed in. Without a device owner it
 * is a sign-in card and nothing else. With one, it is a possible failure note followed by a row
 * for loading and refreshing. Loading and failure come in as props from StoriesScreen, and both
 * buttons go through useReconnect before the caller's function runs.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useReconnect } from '../../account/useReconnect';
import { ApiError } from '../../api/ApiError';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { s } from '../../ui/theme';
import { EmptyShelf, MissingNews } from './ShelfNote';
import { shelfScenes } from './shelfPictures';

interface Failure {
  /**
   * Where the failed page would have begun: 0 for the first page, more for a later one.
   */
  offset: number;
  error: unknown;
}

/**
 * StoriesScreen shows the same sentence when a later page of the common shelf fails.
 */
export const moreFailed = 'More stories could not load. Please try again.';

/**
 * The account's state is looked at before the offset, so a 401 asks for a sign-in even on a later
 * page. A 500 at offset 0 says the bookshelf could not load, and at offset 20 it gives moreFailed.
 */
function familyFailure({ offset, error }: Failure) {
  // An error without a status, such as a lost connection, becomes 0 and falls through to the
  // general sentences.
  const status = error instanceof ApiError ? error.status : 0;
  if (status === 401) return 'A parent needs to sign in again to open the private bookshelf.';
  if (status === 403) return 'This private bookshelf could not be opened for this account.';
  return offset > 0 ? moreFailed : 'Your private bookshelf could not load. Please try again.';
}

interface FamilyShelfTopProps {
  loading: boolean;
  failure: Failure | null;
  onRetry: () => void;
  onRefresh: () => void;
}

/** What stands above a family's own stories. */
export function FamilyShelfTop({ loading, failure, onRetry, onRefresh }: FamilyShelfTopProps) {
  const router = useRouter();
  const { deviceOwner, busy } = useAccount();
  const reconnected = useReconnect();
  if (!deviceOwner) {
    return (
      <EmptyShelf
        picture={shelfScenes.family}
        title="Your private bookshelf"
        body="A parent can sign in to open your family stories."
        action="Parent sign in"
        onPress={() => router.push('/auth')}
      />
    );
  }
  return (
    <>
      {failure && (
        <MissingNews action="Retry family stories" disabled={loading || busy} onPress={reconnected(onRetry)}>
          {familyFailure(failure)}
        </MissingNews>
      )}
      {/* One row of one height: the books below must not move while a finger is on its way. */}
      <View style={styles.row}>
        <AppText accessibilityLiveRegion="polite" style={styles.hint}>
          {loading ? 'Opening your family stories…' : ''}
        </AppText>
        <Button variant="ghost" icon="refresh" title="Refresh family stories" onPress={reconnected(onRefresh)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  hint: { ...s.small, flex: 1 },
});
