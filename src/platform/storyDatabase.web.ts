/*
 * Keeps the same story data in a browser, in a single object store whose array keys do the work of
 * tables. A key starts with the owner, then names the kind, then the story where there is one,
 * such as `['p1', 'downloads', 's1']`.
 */
import { below, createBrowserDatabase } from './browserDatabase';
import type { DownloadRow, StoryDatabase } from './storyDatabase';

const rows = 'rows';

/** Unlike a browser's SQLite, this works in every tab. */
export async function openStoryDatabase(): Promise<StoryDatabase> {
  const run = createBrowserDatabase('tembari-mobile', [rows]);
  // A key without a row gives undefined, which becomes the null that the interface promises.
  const get = async <Row>(...key: string[]) => (await run<Row | undefined>('readonly', rows, (store) => store.get(key))) ?? null;
  const put = async (row: unknown, ...key: string[]) => void (await run('readwrite', rows, (store) => store.put(row, key)));
  const remove = (...key: string[]) => run('readwrite', rows, (store) => store.delete(key));
  return {
    checkpoint: (owner, content) => get<string>(owner, 'checkpoints', content),
    saveCheckpoint: (owner, content, payload) => put(payload, owner, 'checkpoints', content),
    draft: (owner) => get<string>(owner, 'story_drafts'),
    saveDraft: (owner, payload) => (payload === null ? remove(owner, 'story_drafts') : put(payload, owner, 'story_drafts')),
    // IndexedDB returns matches in key order, so the downloads come sorted by content.
    downloads: (owner) => run<DownloadRow[]>('readonly', rows, (store) => store.getAll(below(owner, 'downloads'))),
    download: (owner, content) => get<DownloadRow>(owner, 'downloads', content),
    saveDownload: (owner, content, row) => put(row, owner, 'downloads', content),
    removeDownload: (owner, content) => remove(owner, 'downloads', content),
    // The owner leads every key, so one range delete can replace a delete for each kind.
    clear: (owner) => run('readwrite', rows, (store) => store.delete(below(owner))),
  };
}
