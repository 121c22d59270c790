/** Where a child stopped in a practice activity. */
import { createOwnedStore } from './ownedStore';
import { assertFamily, assertScope } from './scope';

const longest = 16_000;

const store = createOwnedStore({
  databaseFile: 'tembari-discovery-drafts.db',
  prefix: 'tembari.discovery-draft.v1:',
  ownerChanged: 'Your parent account changed. Reopen the activity to continue.',
});

/** An unreadable draft counts as none: the child starts the activity again. */
function decode(text: string | null): unknown {
  if (text === null || text.length > longest) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

export async function loadDiscoveryDraft(owner: string, child: string, activity: string) {
  assertFamily(owner, child);
  assertScope(activity, 'activity');
  return decode(await store.load([owner, child, activity]));
}

/** With an updater, what it makes of the stored draft is saved in place of the value. */
export async function saveDiscoveryDraft(
  owner: string,
  child: string,
  activity: string,
  value: unknown,
  updater: (stored: unknown) => unknown = () => value,
) {
  assertFamily(owner, child);
  assertScope(activity, 'activity');
  await store.update([owner, child, activity], (stored) => {
    const text = JSON.stringify(updater(decode(stored)));
    if (text === undefined || text.length > longest) throw new Error('This practice draft could not be saved on the device.');
    return text;
  });
}

/** Drafts stay as they are when the child moves to another class. */
export async function syncDiscoveryClass(owner: string, child: string, classLevel: string) {
  assertFamily(owner, child);
  assertScope(classLevel, 'class');
}

export const clearDiscoveryDrafts = store.clear;
