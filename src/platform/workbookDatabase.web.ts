/*
 * Keeps workbook sessions in a browser's object store, each whole row under the key owner, child,
 * session.
 */
import { below, createBrowserDatabase } from './browserDatabase';
import type { WorkbookDatabase, WorkbookRow } from './workbookDatabase';

const rows = 'rows';

export async function openWorkbookDatabase(): Promise<WorkbookDatabase> {
  const run = createBrowserDatabase('tembari-workbook', [rows]);
  return {
    save: async (row) => void (await run('readwrite', rows, (store) => store.put(row, [row.owner, row.child, row.session]))),
    // The arguments arrive in the very order of the stored key, so they serve as the key
    // unchanged.
    payload: async (...key) => (await run<WorkbookRow | undefined>('readonly', rows, (store) => store.get(key)))?.payload ?? null,
    async newest(owner, child, most) {
      // Keys sort by session, not by time, so all of the child's rows are loaded before sorting
      // and cutting.
      const found = await run<WorkbookRow[]>('readonly', rows, (store) => store.getAll(below(owner, child)));
      return found
        .sort((one, other) => other.updated - one.updated)
        .slice(0, most)
        .map(({ payload }) => payload);
    },
  };
}
