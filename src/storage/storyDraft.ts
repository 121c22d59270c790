/** The one story that a parent is writing. */
import { assertScope } from './scope';
import { storyDatabase, writeStories } from './storyStore';

/**
 * Null when nothing is kept. The shape of the draft is not checked, so the caller has to.
 */
export async function loadStoryDraft(owner: string): Promise<unknown> {
  assertScope(owner, 'account');
  return JSON.parse((await (await storyDatabase()).draft(owner)) ?? 'null');
}

/** Null forgets it. */
export async function saveStoryDraft(owner: string, draft: object | null) {
  assertScope(owner, 'account');
  const payload = draft && JSON.stringify(draft);
  // Measures the JSON, quotes and escapes included. The earlier draft stays when this throws.
  if (payload && payload.length > 100_000) throw new Error('This draft is too large to save on the device.');
  await writeStories(owner, (database) => database.saveDraft(owner, payload));
}
