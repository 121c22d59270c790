/*
 * Turns the address of the reader into an open book. A family story without a signed-in owner gets
 * an invitation to sign in. Otherwise the bookmark and the device copy come from keeping, the
 * library is asked where needed, and readerEdition chooses among copy, library and built-in story.
 * StoryBook is mounted only when there is a story and the bookmark is known; until then there is a
 * quiet waiting view, and a dead end offers a retry.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useReconnect } from '../../account/useReconnect';
import { ApiError } from '../../api/ApiError';
import { useLoad } from '../../api/useLoad';
import { errorSentence } from '../../lib/errorSentence';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Empty } from '../../ui/Empty';
import { Screen } from '../../ui/Screen';
import { C, s } from '../../ui/theme';
import { useLate } from '../../ui/useLate';
import { getLibraryStory } from '../library';
import { readerEdition } from '../readerEdition';
import { addressedStory, type AddressedStory } from './addressedStory';
import { StoryBook } from './StoryBook';
import { createStoryKeeping } from './storyKeeping';

/** One story, full screen. */
export function StoryReaderScreen() {
  const router = useRouter();
  const { deviceOwner, child } = useAccount();
  const story = addressedStory(useLocalSearchParams());
  if (!deviceOwner && story.kind === 'family') {
    return (
      <Screen>
        <Empty
          title="Sign in to your family stories"
          body="A parent needs to sign in to open their own saved family stories."
          action="Enjoy stories"
          onPress={() => router.replace('/stories')}
        />
      </Screen>
    );
  }
  const owner = deviceOwner ?? 'guest';
  // Another family or story is another book. The child may become known while it lies open; the library is asked again then.
  const scope = JSON.stringify([owner, child?.id ?? null, story.storageId]);
  // When the child goes from null to c1, the scope changes but the key does not: the library is
  // asked with the new scope while the open book and its keeping stay.
  return <StoryReader key={`${owner}/${story.storageId}`} scope={scope} owner={owner} address={story} />;
}

/**
 * Splits a failure into words for the reader and a verdict. 401, 403 and 404 deny the story; a
 * 500, or an error that is no ApiError and so counts as 0, gives a sentence but leaves an already
 * loaded library story in use.
 */
function refusalOf(failure: unknown) {
  if (failure === null) return { sentence: null, denied: false };
  const status = failure instanceof ApiError ? failure.status : 0;
  return {
    sentence:
      status === 403
        ? 'Your account does not currently have access to this family story.'
        : errorSentence(failure, 'This story could not load. Please try again.'),
    denied: status === 401 || status === 403 || status === 404,
  };
}

function StoryReader({ scope, owner, address }: { scope: string; owner: string; address: AddressedStory }) {
  const router = useRouter();
  const reconnected = useReconnect();
  const { id, kind, storageId, builtIn } = address;
  // Made once per mount, so later values of owner and storageId would be ignored. The key in
  // StoryReaderScreen covers this by mounting anew when either changes.
  const [keeping] = useState(() => createStoryKeeping(owner, storageId));
  const { bookmark, copy } = useSyncExternalStore(keeping.subscribe, keeping.current, keeping.current);
  // Whatever load returns becomes the cleanup of the effect, so it must remain a function or
  // nothing; an async load would hand React a promise.
  useEffect(() => keeping.load(), [keeping]);
  // A built-in story or an empty id gives null in place of the scope, as there is nothing to ask
  // the library for.
  const library = useLoad(id && kind !== 'builtin' ? scope : null, (signal) => getLibraryStory(kind, id, builtIn, signal));
  const [latest, setLatest] = useState(false);

  const { sentence, denied } = refusalOf(library.failure);
  const edition = readerEdition({
    scope,
    savedScope: scope,
    saved: copy ?? null,
    remote: library.value && !denied ? { scope, story: library.value } : null,
    builtIn,
    latestScope: latest ? scope : '',
    denied,
  });
  const { story } = edition;

  // The bookmark is awaited even when the story is there. Without a story, both the library and
  // the device copy must have answered before it is called missing; undefined means that the copy
  // is not known yet, null that there is none.
  if (bookmark === undefined || (!story && (library.loading || copy === undefined))) return <OpeningStory />;
  if (!story) {
    return (
      <Screen>
        <Empty
          title="Let’s open your story"
          body={sentence ?? 'This story is not in the current library.'}
          action="Open the story garden"
          onPress={() => router.replace('/stories')}
        />
        <Button variant="secondary" icon="refresh" title="Try again" onPress={reconnected(library.reload)} />
      </Screen>
    );
  }
  return (
    <StoryBook
      story={story}
      storageId={storageId}
      edition={edition}
      keeping={keeping}
      failure={sentence}
      onReload={reconnected(library.reload)}
      onSwitchEdition={() => setLatest(!latest)}
    />
  );
}

/** Mostly over before anyone would see it. */
function OpeningStory() {
  // For the first 300 ms only the plain background shows, so a quick opening does not flash a
  // spinner.
  const late = useLate(300);
  return (
    <View style={styles.opening}>
      {late && (
        <>
          <ActivityIndicator color={C.accent} />
          <AppText style={s.body} accessibilityLiveRegion="polite">
            Opening your story…
          </AppText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  opening: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, backgroundColor: C.cream },
});
