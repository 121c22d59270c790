/** The device's one database of stories, and whose turn it is to write there. */
import { createGenerations } from '../lib/generations';
import { once } from '../lib/once';
import { createQueue } from '../lib/ownedQueue';
import { deleteKeptFolder } from '../platform/keptFiles';
import { openStoryDatabase, type StoryDatabase } from '../platform/storyDatabase';
import { assertScope } from './scope';

export const storyDatabase = once(openStoryDatabase);

export const initializeStorage = async () => void (await storyDatabase());

const enqueue = createQueue();
const owners = createGenerations();

/** Whether a parent's things may still be kept: no longer once they were cleared. */
export const holdOwner = owners.hold;

/** Writes run one after another. One whose parent was cleared before its turn changes nothing. */
export function writeStories(owner: string, write: (database: StoryDatabase) => Promise<void>) {
  const same = holdOwner(owner);
  return enqueue(async () => {
    const database = await storyDatabase();
    if (same()) await write(database);
  });
}

/** The folder of all that a parent has kept. */
export const ownerFolder = (owner: string) => encodeURIComponent(owner);

/** Counts at once, also for what is being written or downloaded. */
export async function clearOwnerData(owner: string) {
  assertScope(owner, 'account');
  owners.end(owner);
  await enqueue(async () => {
    await (await storyDatabase()).clear(owner);
    await deleteKeptFolder([ownerFolder(owner)]);
  });
}
