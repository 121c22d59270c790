/*
 * Keeps a child's workbook sessions in an SQLite file of their own, one row for each owner, child
 * and session. The schema runs before the methods are handed out. Saving replaces the payload and
 * time of a session, and the reads return payload text only.
 */
import { openDatabaseAsync } from 'expo-sqlite';

export interface WorkbookRow {
  owner: string;
  child: string;
  session: string;
  /** Of the workbook when the session began. */
  edition: string;
  payload: string;
  /**
   * A larger number counts as newer; `newest` sorts by nothing else.
   */
  updated: number;
}

/** What a device keeps of a child's workbook sessions, also after its parent has signed out. */
export interface WorkbookDatabase {
  /** Replaces what was kept of the same session. */
  save(row: WorkbookRow): Promise<void>;
  payload(owner: string, child: string, session: string): Promise<string | null>;
  /** The newest first. */
  newest(owner: string, child: string, most: number): Promise<string[]>;
}

const schema = `
  PRAGMA journal_mode = WAL;
  CREATE TABLE IF NOT EXISTS workbook_records (
    owner TEXT NOT NULL, child TEXT NOT NULL, session TEXT NOT NULL, edition TEXT NOT NULL, payload TEXT NOT NULL, updated INTEGER NOT NULL,
    PRIMARY KEY (owner, child, session)
  );
`;

export async function openWorkbookDatabase(): Promise<WorkbookDatabase> {
  const database = await openDatabaseAsync('tembari-workbook.db');
  await database.execAsync(schema);
  return {
    // On a conflict `edition` is left out on purpose of the update: a session first saved with
    // edition A and later with B keeps A, next to the newer payload and time.
    async save({ owner, child, session, edition, payload, updated }) {
      await database.runAsync(
        'INSERT INTO workbook_records (owner, child, session, edition, payload, updated) VALUES (?, ?, ?, ?, ?, ?) ' +
          'ON CONFLICT (owner, child, session) DO UPDATE SET payload = excluded.payload, updated = excluded.updated',
        [owner, child, session, edition, payload, updated],
      );
    },
    async payload(owner, child, session) {
      const query = 'SELECT payload FROM workbook_records WHERE owner = ? AND child = ? AND session = ?';
      return (await database.getFirstAsync<{ payload: string }>(query, [owner, child, session]))?.payload ?? null;
    },
    // Sorting and limiting happen in the query, so with `most` at 3 and ten sessions only three
    // payloads are read out.
    async newest(owner, child, most) {
      const query = 'SELECT payload FROM workbook_records WHERE owner = ? AND child = ? ORDER BY updated DESC LIMIT ?';
      return (await database.getAllAsync<{ payload: string }>(query, [owner, child, most])).map(({ payload }) => payload);
    },
  };
}
