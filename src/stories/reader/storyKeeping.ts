/** What the device keeps of one story for one family: the bookmark, and a copy for journeys without a network. */
import { hasSavedVarumiAudio } from '../../account/narratorRules';
import { errorSentence } from '../../lib/errorSentence';
import { createQueue } from '../../lib/ownedQueue';
import { createState } from '../../lib/state';
import { loadCheckpoint, saveCheckpoint, type ReadingCheckpoint } from '../../storage/readingPlaces';
import type { DownloadedStory, StoryToKeep } from '../../storage/storyCopy';
import { downloadStory, getDownloadedStory, removeDownload } from '../../storage/storyDownloads';

export type ReadingPlace = Omit<ReadingCheckpoint, 'updatedAt'>;

interface Keeping {
  /** Undefined until the device has answered. */
  bookmark?: ReadingCheckpoint | null;
  copy?: DownloadedStory | null;
  /** How much of a copy has come, from 0 to 1, while one is being saved. */
  saving: number | null;
  removing: boolean;
  /** What a parent is told about it. */
  notice: string;
}

const unread = 'Your bookmark could not load. You can still enjoy the story.';

export function createStoryKeeping(owner: string, storageId: string) {
  const { current, change, subscribe } = createState<Keeping>({ saving: null, removing: false, notice: '' });
  const enqueue = createQueue();
  /** The bookmark could not be read, and may be a good one. */
  let uncertain = false;
  /** A page that such a bookmark turned out to lie on: it stays until the child gets there. */
  let ahead = 0;
  let saving: AbortController | undefined;

  async function keepPlace(place: ReadingPlace) {
    if (uncertain) {
      if (place.page === 0) return;
      uncertain = false;
      const found = await loadCheckpoint(owner, storageId).catch(() => null);
      if (found && !found.completed) ahead = found.page;
    }
    if (place.page >= ahead) await saveCheckpoint(owner, storageId, place);
  }

  return {
    current,
    subscribe,
    say: (notice: string) => change({ notice }),

    /** Each is looked up by itself, so that one that cannot be read doesn't hide the other. */
    load() {
      const missing = () => {
        change({ notice: unread });
        return null;
      };
      const bookmark = loadCheckpoint(owner, storageId).catch(() => {
        uncertain = true;
        return missing();
      });
      void bookmark.then((found) => change({ bookmark: found }));
      void getDownloadedStory(owner, storageId).catch(missing).then((copy) => change({ copy }));
    },

    keepPlace: (place: ReadingPlace) =>
      enqueue(() => keepPlace(place)).catch(() => change({ notice: 'This reading place could not be saved. You can keep reading.' })),

    /** True once the copy is whole. */
    async save(story: Omit<StoryToKeep, 'id'>) {
      if (saving || current().removing) return false;
      const { signal } = (saving = new AbortController());
      change({ saving: 0, notice: '' });
      const tell = (news: Partial<Keeping>) => {
        if (!signal.aborted) change(news);
      };
      try {
        const copy = await downloadStory(owner, { ...story, id: storageId }, (part) => tell({ saving: part }), { signal });
        const notice = hasSavedVarumiAudio(copy)
          ? 'Story words and Varumi’s voice are saved for offline play.'
          : 'The words are saved on this device. Story voice is not saved yet.';
        tell({ copy, notice });
        return !signal.aborted;
      } catch (error) {
        tell({ notice: errorSentence(error, 'The story could not be saved. Please try again.') });
        return false;
      } finally {
        if (!signal.aborted) {
          saving = undefined;
          change({ saving: null });
        }
      }
    },

    /** Ends a save under way, of which nothing stays to be seen. */
    stopSaving() {
      if (!saving) return;
      saving.abort();
      saving = undefined;
      change({ saving: null });
    },

    async remove() {
      if (saving || current().removing) return;
      change({ removing: true });
      try {
        await removeDownload(owner, storageId);
        change({ copy: null, notice: 'Saved download removed. The story is still in your library.' });
      } catch {
        change({ notice: 'The download could not be removed. Please retry.' });
      }
      change({ removing: false });
    },
  };
}
export type StoryKeeping = ReturnType<typeof createStoryKeeping>;
