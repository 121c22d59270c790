/** What stands on each shelf, out of the stories that the app carries, the library's and the copies on the device. */
import { findStoryById, STORIES, storyLanguage, storyMatches } from '../../content/stories/stories';
import type { StoryRecord } from '../../content/stories/story';
import type { DownloadedStory } from '../../storage/storyCopy';
import { storyStorageId } from '../library';
import { savedStory } from '../readerEdition';
import type { StoryLanguage } from './useStoryLanguage';

export type Shelf = 'all' | 'family' | 'saved';

/** A story that comes twice stands where it came first. */
export function eachOnce(stories: readonly StoryRecord[]) {
  const byId = new Map<string, StoryRecord>();
  for (const story of stories) if (!byId.has(storyStorageId(story))) byId.set(storyStorageId(story), story);
  return [...byId.values()];
}

/** Once the library has answered, it says which of the shared stories are on show, and how they are called. */
export function allStories(community: readonly StoryRecord[] | undefined): readonly StoryRecord[] {
  if (!community) return STORIES;
  const shared = community.map((story) => {
    const carried = findStoryById(story.id);
    return carried ? { ...carried, title: story.title, cover_key: story.cover_key } : story;
  });
  return eachOnce([...STORIES.filter(({ narrationKind }) => narrationKind === 'builtin'), ...shared]);
}

export const savedStories = (downloads: readonly DownloadedStory[], signedIn: boolean) =>
  downloads.map((download) => savedStory(download, findStoryById(download.id))).filter((story) => signedIn || story.narrationKind !== 'family');

interface Choice {
  language: StoryLanguage;
  search: string;
  signedIn: boolean;
}

export const chosenStories = (stories: readonly StoryRecord[], { language, search, signedIn }: Choice) =>
  stories.filter(
    (story) =>
      (signedIn || story.narrationKind !== 'family') &&
      storyLanguage(story) === (language === 'hi' ? 'hindi' : 'english') &&
      storyMatches(story, search),
  );

/** How many books stand side by side: large text needs wider ones. */
export function shelfColumns({ width, fontScale }: { width: number; fontScale: number }) {
  if (Math.min(width, 760) / Math.max(1, fontScale) < 290) return 1;
  return width >= 760 ? 3 : 2;
}
