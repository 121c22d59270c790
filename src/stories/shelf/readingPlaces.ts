/** The stories that a child has begun and not finished. */
import type { StoryRecord } from '../../content/stories/story';
import { loadCheckpoint } from '../../storage/readingPlaces';
import { storyStorageId } from '../library';

export interface ReadingPlace {
  storageId: string;
  /** Counted from 0. */
  page: number;
}

/** The place that was read last comes first. */
export async function unfinishedPlaces(owner: string, stories: readonly StoryRecord[]): Promise<ReadingPlace[]> {
  const places = await Promise.all(
    stories.map(async (story) => {
      const storageId = storyStorageId(story);
      // A damaged bookmark counts as none, and hides no other.
      const place = await loadCheckpoint(owner, storageId).catch(() => null);
      const begun = place && !place.completed && (place.page > 0 || (place.position ?? 0) > 0);
      return begun ? [{ storageId, page: place.page, updatedAt: place.updatedAt ?? '' }] : [];
    }),
  );
  return places.flat().sort((one, other) => (one.updatedAt < other.updatedAt ? 1 : one.updatedAt > other.updatedAt ? -1 : 0));
}

/** The library's lists come without pages. */
export const placeLine = ({ page }: ReadingPlace, { paragraphs }: StoryRecord) =>
  paragraphs.length > 0 ? `Page ${Math.min(page + 1, paragraphs.length)} of ${paragraphs.length}` : 'Your place is saved';
