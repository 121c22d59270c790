/*
 * Keeps workbook rows in one map under owner, child and session, so saving a session again
 * replaces its row. Reading gives back payloads, not rows.
 */
import type { WorkbookDatabase, WorkbookRow } from '../workbookDatabase';

/** The rows of a device in memory, by owner, child and session. */
export const workbookRows = new Map<string, WorkbookRow>();

const nameOf = (...key: string[]) => key.join('/');

export async function openWorkbookDatabase(): Promise<WorkbookDatabase> {
  return {
    save: async (row) => void workbookRows.set(nameOf(row.owner, row.child, row.session), row),
    payload: async (...key) => workbookRows.get(nameOf(...key))?.payload ?? null,
    // Rows updated at 1, 3 and 2, with most at 2, give the payloads of 3 and 2.
    newest: async (owner, child, most) =>
      [...workbookRows]
        .filter(([name]) => name.startsWith(nameOf(owner, child, '')))
        .map(([, row]) => row)
        .sort((one, other) => other.updated - one.updated)
        .slice(0, most)
        .map(({ payload }) => payload),
  };
}
