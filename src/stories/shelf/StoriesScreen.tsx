import { useRouter } from 'expo-router';
import { useDeferredValue, useState } from 'react';
import { FlatList, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccount } from '../../account/AccountProvider';
import { useReconnect } from '../../account/useReconnect';
import { ApiError } from '../../api/ApiError';
import type { StoryRecord } from '../../content/stories/story';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { bottomPadding } from '../../ui/screenPadding';
import { s } from '../../ui/theme';
import { useLate } from '../../ui/useLate';
import { storyStorageId } from '../library';
import { Book } from './Book';
import { BookRow } from './BookRow';
import { ContinueStrip } from './ContinueStrip';
import { MoonGarden } from './MoonGarden';
import { LanguageChoice, ShelfChoice } from './ShelfChoices';
import { ShelfHeading } from './ShelfHeading';
import { EmptyShelf, MissingNews } from './ShelfNote';
import { shelfScenes } from './shelfPictures';
import { shelfWords } from './shelfWords';
import { chosenStories, shelfColumns, type Shelf } from './shelves';
import { useBookshelf } from './useBookshelf';
import { useStoryLanguage } from './useStoryLanguage';

export function StoriesScreen() {
  const owner = useAccount().deviceOwner ?? 'guest';
  const [shelf, setShelf] = useState<Shelf>('all');
  return <Bookshelf key={owner} owner={owner} shelf={shelf} onShelf={setShelf} />;
}

const moreFailed = 'More stories could not load. Please try again.';

function familyFailure({ offset, error }: { offset: number; error: unknown }) {
  const status = error instanceof ApiError ? error.status : 0;
  if (status === 401) return 'A parent needs to sign in again to open the private bookshelf.';
  if (status === 403) return 'This private bookshelf could not be opened for this account.';
  return offset > 0 ? moreFailed : 'Your private bookshelf could not load. Please try again.';
}

interface BookshelfProps {
  owner: string;
  shelf: Shelf;
  onShelf: (shelf: Shelf) => void;
}

function Bookshelf({ owner, shelf, onShelf }: BookshelfProps) {
  const router = useRouter();
  const { session, deviceOwner, reconnecting, busy } = useAccount();
  const reconnected = useReconnect();
  const signedIn = deviceOwner !== null;
  const { language: interfaceLanguage } = useAppLanguage();
  const words = shelfWords[interfaceLanguage];
  const window = useWindowDimensions();
  const { language, ready, setLanguage } = useStoryLanguage();
  const [languageNotice, setLanguageNotice] = useState('');
  const [search, setSearch] = useState<string | null>(null);
  const sought = useDeferredValue(search ?? '');
  const { stories, copies, places, community, family, refresh } = useBookshelf({ owner, signedIn, connected: !reconnecting }, shelf);
  const late = useLate(400);
  // The bar below keeps the distance to the edge that a screen otherwise keeps itself.
  const { bottom } = useSafeAreaInsets();

  const visible = chosenStories(stories[shelf], { language, search: sought, signedIn });
  const byId = new Map(visible.map((story) => [storyStorageId(story), story]));
  const place = sought.trim() ? undefined : places?.find(({ storageId }) => byId.has(storageId));
  const begun = place && byId.get(place.storageId);
  // Drawn a moment later, every book stands where it will stay.
  const settled = (ready && places !== null && !(community.loading && !community.stories)) || late;
  const books = settled ? visible.filter((story) => story !== begun) : [];
  const columns = shelfColumns(window);
  const rows = Array.from({ length: Math.ceil(books.length / columns) }, (_, row) => books.slice(row * columns, (row + 1) * columns));

  const open = ({ id, narrationKind }: StoryRecord) => {
    if (signedIn || narrationKind !== 'family') router.navigate({ pathname: '/reader/[id]', params: { id, kind: narrationKind } });
  };
  const chooseLanguage = (code: typeof language) => {
    setLanguageNotice('');
    setLanguage(code).catch(() => setLanguageNotice('The story language could not be saved. Please try again.'));
  };
  const onFamily = shelf === 'family';
  const waiting = onFamily && (!signedIn || family.loading || family.failure !== null);
  const [emptyTitle, emptyBody] = search ? words.noMatch : words.empty[shelf];

  return (
    <Screen scroll={false} showOrientationHint={false} surface="#FFFAF1" style={styles.screen}>
      <FlatList
        data={rows}
        // A screenful; the shelf below it is filled while the child looks.
        initialNumToRender={4}
        windowSize={9}
        keyExtractor={(row) => storyStorageId(row[0]!)}
        keyboardShouldPersistTaps="handled"
        style={{ marginBottom: -bottomPadding(0, bottom) }}
        contentContainerStyle={styles.content}
        renderItem={({ item: books, index }) => (
          <BookRow row={index} columns={columns}>
            {books.map((story) => (
              <Book
                key={storyStorageId(story)}
                story={story}
                copy={copies.downloads.find(({ id }) => id === storyStorageId(story))}
                onOpen={() => open(story)}
              />
            ))}
          </BookRow>
        )}
        ListHeaderComponent={
          <View style={styles.header}>
            <View style={styles.top}>
              <ShelfHeading search={search} onSearch={setSearch} />
              <LanguageChoice language={language} onChoose={chooseLanguage} />
              {languageNotice !== '' && <Notice tone="error">{languageNotice}</Notice>}
              <ShelfChoice shelf={shelf} signedIn={signedIn} onChoose={onShelf} />
            </View>
            {!onFamily && community.failure && (
              <MissingNews action="Retry stories" disabled={community.loading || busy} onPress={reconnected(community.retry)}>
                {community.failure.offset > 0 ? moreFailed : 'The latest bookshelf could not load. Your included stories are still here.'}
              </MissingNews>
            )}
            {onFamily && !signedIn && (
              <EmptyShelf
                picture={shelfScenes.family}
                title="Your private bookshelf"
                body="A parent can sign in to open your family stories."
                action="Parent sign in"
                onPress={() => router.push('/auth')}
              />
            )}
            {onFamily && family.loading && <AppText style={s.small}>Opening your family stories…</AppText>}
            {onFamily && family.failure && (
              <MissingNews action="Retry family stories" disabled={family.loading || busy} onPress={reconnected(family.retry)}>
                {familyFailure(family.failure)}
              </MissingNews>
            )}
            {onFamily && signedIn && <Button variant="ghost" icon="refresh" title="Refresh family stories" onPress={refresh} />}
            {copies.failed && <Notice>Your saved places could not load. Every story is still ready to open.</Notice>}
            {settled && begun && place && <ContinueStrip story={begun} place={place} onOpen={() => open(begun)} />}
          </View>
        }
        ListFooterComponent={
          <View style={styles.footer}>
            {session && shelf === 'all' && !search && <MoonGarden key={language} session={session} language={language} />}
            {shelf === 'all' && community.next !== undefined && (
              <Button variant="secondary" title="More stories" loading={community.loading} onPress={community.more} />
            )}
            {onFamily && family.next !== undefined && (
              <Button variant="secondary" title="More family stories" loading={family.loading} onPress={family.more} />
            )}
            {settled && visible.length === 0 && !waiting && (
              <EmptyShelf
                picture={search ? shelfScenes.notFound : shelfScenes[shelf]}
                title={emptyTitle!}
                body={emptyBody!}
                action={search ? 'Clear search' : 'Explore all stories'}
                onPress={() => {
                  if (search) setSearch('');
                  else onShelf('all');
                }}
              />
            )}
          </View>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { maxWidth: 760, paddingTop: 0, paddingHorizontal: 0, paddingBottom: 0 },
  content: { paddingBottom: 24 },
  header: { gap: 10, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 16 },
  top: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  footer: { gap: 12, paddingHorizontal: 12 },
});
