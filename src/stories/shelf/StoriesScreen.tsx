/*
 * Builds the whole bookshelf as one list whose items are rows of books, not single books. The
 * stories of the chosen shelf are filtered by language and search, the one to continue is taken
 * out for the strip, and the rest is cut into rows. Choices, failures and the strip scroll along
 * in the list's header; further pages, the moon garden and the empty card are in its footer. Rows
 * wait until the facts that could move them are known or a short delay is over.
 */
import { useRouter } from 'expo-router';
import { useDeferredValue, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, useWindowDimensions, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { useReconnect } from '../../account/useReconnect';
import type { StoryRecord } from '../../content/stories/story';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { bottomPadding } from '../../ui/screenPadding';
import { useLate } from '../../ui/useLate';
import { storyStorageId } from '../library';
import { Book } from './Book';
import { BookRow } from './BookRow';
import { ContinueStrip } from './ContinueStrip';
import { FamilyShelfTop, moreFailed } from './FamilyShelfTop';
import { MoonGarden } from './MoonGarden';
import { MissingNews, NoBooks } from './ShelfNote';
import { firstOrnament } from './shelfPictures';
import { ShelfTop } from './ShelfTop';
import { chosenStories, shelfColumns, type Shelf } from './shelves';
import { StudioLink } from './StudioLink';
import { useBookshelf } from './useBookshelf';
import { useStoryLanguage } from './useStoryLanguage';
import { WaitingBooks } from './WaitingBooks';

/**
 * The owner is the React key, so signing in or out builds a new Bookshelf and the search and the
 * list's state start afresh. The chosen shelf is kept out here and survives that change.
 */
export function StoriesScreen() {
  const owner = useAccount().deviceOwner ?? 'guest';
  const [shelf, setShelf] = useState<Shelf>('all');
  return <Bookshelf key={owner} owner={owner} shelf={shelf} onShelf={setShelf} />;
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
  const learningOpen = useLearningAccess();
  const signedIn = deviceOwner !== null;
  const window = useWindowDimensions();
  const { language, ready, setLanguage } = useStoryLanguage();
  // Null while the search box is closed, as ShelfHeading expects.
  const [search, setSearch] = useState<string | null>(null);
  // Filtering follows the typing at a lower priority, so the box stays quick and the rows may lag
  // a moment behind it. A closed box counts as an empty search.
  const sought = useDeferredValue(search ?? '');
  const { stories, copies, places, community, family, refresh } = useBookshelf({ owner, signedIn, connected: !reconnecting }, shelf);
  const late = useLate(400);
  // Used by showEnd to reach the native scroll view, when a page in the moon garden opens or
  // changes its height.
  const list = useRef<FlatList<StoryRecord[]>>(null);
  // The list itself would go where it guesses its end to be, before it has measured what has just opened there.
  const showEnd = () => (list.current?.getNativeScrollRef() as ScrollView | null | undefined)?.scrollToEnd();
  // The bar below keeps the distance to the edge that a screen otherwise keeps itself.
  const { bottom } = useSafeAreaInsets();

  const visible = chosenStories(stories[shelf], { language, search: sought, signedIn });
  const byId = new Map(visible.map((story) => [storyStorageId(story), story]));
  // Takes the first place whose story is visible, so one in the other language or on another shelf
  // is passed over for the next. While something is sought there is no strip, and the begun story
  // stays among the results.
  const place = sought.trim() ? undefined : places?.find(({ storageId }) => byId.has(storageId));
  // Comes out of the visible list itself, which lets the filter below leave it out by comparing
  // objects.
  const begun = place && byId.get(place.storageId);
  // Drawn a moment later, every book stands where it will stay.
  const settled = (ready && places !== null && !(community.loading && !community.stories)) || late;
  // Empty until settled. Places arriving after the rows were drawn would pull the begun story out
  // and move each book behind it.
  const books = settled ? visible.filter((story) => story !== begun) : [];
  const columns = shelfColumns(window);
  // With 7 books and 3 columns there are 3 rows: books 0 to 2, 3 to 5, and 6 alone, which BookRow
  // fills up. No row is ever empty, so the list can take its key from the row's first book.
  const rows = Array.from({ length: Math.ceil(books.length / columns) }, (_, row) => books.slice(row * columns, (row + 1) * columns));

  // A family story opens only with a device owner; for a guest the press does nothing. The kind
  // travels with the id to the reader.
  const open = ({ id, narrationKind }: StoryRecord) => {
    if (signedIn || narrationKind !== 'family') router.navigate({ pathname: '/reader/[id]', params: { id, kind: narrationKind } });
  };
  const onFamily = shelf === 'family';
  // Neither stories nor a failure means the first answer is still to come, even if no request is
  // marked as loading yet.
  const familyComing = family.loading || (!family.stories && !family.failure);
  // Tells whether blank books may stand in for the real ones: on the family shelf while a
  // signed-in family waits, on the saved shelf until the copies are known. The common shelf never
  // counts as coming.
  const coming = onFamily ? signedIn && familyComing : shelf === 'saved' && copies === null;
  // Asks about visible, not books: if the only story is the begun one, the rows are empty but the
  // strip shows it, so the shelf is not bare. On the family shelf a missing sign-in or a failure
  // is already told by FamilyShelfTop, and a second card would contradict it.
  const bare = settled && visible.length === 0 && !coming && !(onFamily && (!signedIn || family.failure));

  return (
    <Screen scroll={false} showOrientationHint={false} surface="#FFFAF1" style={styles.screen}>
      <View style={[styles.list, { marginBottom: -bottomPadding(0, bottom) }]}>
        <FlatList
          ref={list}
          data={rows}
          // A screenful; the shelf below it is filled while the child looks.
          initialNumToRender={4}
          windowSize={9}
          keyExtractor={(row) => storyStorageId(row[0]!)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          renderItem={({ item: books, index }) => (
            <BookRow ornament={firstOrnament[shelf] + index} columns={columns}>
              {books.map((story) => (
                <Book
                  key={storyStorageId(story)}
                  story={story}
                  copy={copies?.downloads.find(({ id }) => id === storyStorageId(story))}
                  onOpen={() => open(story)}
                />
              ))}
            </BookRow>
          )}
          ListHeaderComponent={
            <View style={styles.header}>
              <ShelfTop search={search} onSearch={setSearch} language={language} onLanguage={setLanguage} shelf={shelf} onShelf={onShelf} />
              {!onFamily && community.failure && (
                <MissingNews action="Retry stories" disabled={community.loading || busy} onPress={reconnected(community.retry)}>
                  {community.failure.offset > 0 ? moreFailed : 'The latest bookshelf could not load. Your included stories are still here.'}
                </MissingNews>
              )}
              {onFamily && <FamilyShelfTop loading={familyComing} failure={family.failure} onRetry={family.retry} onRefresh={refresh} />}
              {copies?.failed && <Notice>Your saved places could not load. Every story is still ready to open.</Notice>}
              {onFamily && learningOpen && <StudioLink onOpen={() => router.navigate('/story-studio')} />}
              {settled && begun && place && <ContinueStrip story={begun} place={place} onOpen={() => open(begun)} />}
            </View>
          }
          ListEmptyComponent={coming && visible.length === 0 ? <WaitingBooks columns={columns} /> : null}
          ListFooterComponent={
            <View style={styles.footer}>
              {session && shelf === 'all' && !search && <MoonGarden key={language} session={session} language={language} onPage={showEnd} />}
              {shelf === 'all' && community.next !== undefined && (
                <Button variant="secondary" title="More stories" loading={community.loading} onPress={community.more} />
              )}
              {onFamily && family.next !== undefined && (
                <Button variant="secondary" title="More family stories" loading={family.loading} onPress={family.more} />
              )}
              {bare && <NoBooks shelf={shelf} search={search ?? ''} onClear={() => setSearch('')} onAll={() => onShelf('all')} />}
            </View>
          }
        />
      </View>
    </Screen>
  );
}

/**
 * The screen gives up its own padding so that the list scrolls from edge to edge. The header and
 * footer bring their own 12 at the sides, and the rows take theirs from BookRow.
 */
const styles = StyleSheet.create({
  screen: { maxWidth: 760, paddingTop: 0, paddingHorizontal: 0, paddingBottom: 0 },
  list: { flex: 1 },
  content: { paddingBottom: 24 },
  header: { gap: 10, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 16 },
  footer: { gap: 12, paddingHorizontal: 12 },
});
