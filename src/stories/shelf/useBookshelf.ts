import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { DownloadedStory } from '../../storage/storyCopy';
import { listDownloads } from '../../storage/storyDownloads';
import { listCommunityStories, listFamilyStories, storyStorageId } from '../library';
import { unfinishedPlaces, type ReadingPlace } from './readingPlaces';
import { allStories, eachOnce, savedStories, type Shelf } from './shelves';
import { createStoryPages, type StoryPagesStore } from './storyPages';

/** Outlives the screen, so that the books stand where they stood before. */
const community = createStoryPages(listCommunityStories);

const usePages = (pages: StoryPagesStore) => useSyncExternalStore(pages.subscribe, pages.current, pages.current);

interface Copies {
  downloads: readonly DownloadedStory[];
  failed: boolean;
}

interface Visitor {
  owner: string;
  signedIn: boolean;
  /** Whether the library can be asked in the owner's name. */
  connected: boolean;
}

/** Everything that the shelves hold for one owner, read again at every visit and as soon as the family is connected. */
export function useBookshelf({ owner, signedIn, connected }: Visitor, shelf: Shelf) {
  const focused = useIsFocused();
  const [refreshes, setRefreshes] = useState(0);
  const [family] = useState(() => createStoryPages(listFamilyStories));
  const [copies, setCopies] = useState<Copies | null>(null);
  const [places, setPlaces] = useState<readonly ReadingPlace[] | null>(null);

  useEffect(() => (focused ? community.open(owner) : undefined), [focused, owner, connected, refreshes]);
  useEffect(() => {
    if (focused && shelf !== 'all') community.stopMore();
  }, [focused, shelf]);
  useEffect(() => (focused && signedIn && shelf === 'family' ? family.open(owner) : undefined), [focused, owner, signedIn, shelf, family, connected, refreshes]);

  useEffect(() => {
    if (!focused) return;
    const visit = new AbortController();
    const show = (next: Copies) => {
      if (!visit.signal.aborted) setCopies(next);
    };
    listDownloads(owner, visit.signal).then(
      (downloads) => show({ downloads, failed: false }),
      () => show({ downloads: [], failed: true }),
    );
    return () => visit.abort();
  }, [focused, owner, refreshes]);

  const communityPages = usePages(community);
  const familyPages = usePages(family);
  const stories = {
    all: allStories(communityPages.owner === owner ? communityPages.stories : undefined),
    family: signedIn ? (familyPages.stories ?? []) : [],
    saved: savedStories(copies?.downloads ?? [], signedIn),
  };

  const known = eachOnce([...stories.all, ...stories.family, ...stories.saved]);
  const readPlaces = useEffectEvent(() => unfinishedPlaces(owner, known));
  const knownIds = known.map(storyStorageId).join();
  useEffect(() => {
    if (!focused) return;
    let left = false;
    void readPlaces().then((next) => {
      if (!left) setPlaces(next);
    });
    return () => void (left = true);
  }, [focused, owner, knownIds]);

  return {
    stories,
    /** These two are null until they were read for the first time; recordings are proven then, which takes a while. */
    copies,
    places,
    community: { ...communityPages, more: community.more, retry: community.retry },
    family: { ...familyPages, more: family.more, retry: family.retry },
    refresh: () => setRefreshes((count) => count + 1),
  };
}
