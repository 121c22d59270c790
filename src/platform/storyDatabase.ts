/*
 * Keeps checkpoints, downloads and story drafts in one SQLite file, with the owner as part of each
 * table's key. Opening runs the schema before the returned object exists, so no query can meet a
 * missing table. Reads give null where no row is found, and saves overwrite the row with the same
 * key. Payloads pass through as plain text that is neither parsed nor checked here.
 */
import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

export interface DownloadRow {
  payload: string;
  /** The folder that holds the copy's files. */
  folder: string;
}

/** What a device keeps of stories, parent by parent; a story is named by its storage id. */
export interface StoryDatabase {
  /**
   * Null when this owner has no checkpoint for the story.
   */
  checkpoint(owner: string, content: string): Promise<string | null>;
  saveCheckpoint(owner: string, content: string, payload: string): Promise<void>;
  draft(owner: string): Promise<string | null>;
  /** Null forgets it. */
  saveDraft(owner: string, payload: string | null): Promise<void>;
  /** In the order of their names. */
  downloads(owner: string): Promise<DownloadRow[]>;
  download(owner: string, content: string): Promise<DownloadRow | null>;
  /**
   * Replaces both payload and folder of an earlier copy; the files in the former folder are not
   * touched here.
   */
  saveDownload(owner: string, content: string, row: DownloadRow): Promise<void>;
  removeDownload(owner: string, content: string): Promise<void>;
  /** Forgets everything of one parent, or nothing when that fails. */
  clear(owner: string): Promise<void>;
}

/**
 * Runs at every opening, hence `IF NOT EXISTS`. The primary keys are also what the `ON CONFLICT`
 * clauses below name, so the two must change together.
 */
const schema = `
  PRAGMA journal_mode = WAL;
  CREATE TABLE IF NOT EXISTS checkpoints (owner TEXT NOT NULL, content TEXT NOT NULL, payload TEXT NOT NULL, PRIMARY KEY (owner, content));
  CREATE TABLE IF NOT EXISTS downloads (owner TEXT NOT NULL, content TEXT NOT NULL, payload TEXT NOT NULL, folder TEXT NOT NULL, PRIMARY KEY (owner, content));
  CREATE TABLE IF NOT EXISTS story_drafts (owner TEXT PRIMARY KEY, payload TEXT NOT NULL);
`;

/**
 * Takes the first row's payload, or null without a row; the values fill the question marks in
 * order.
 */
async function payloadOf(database: SQLiteDatabase, query: string, ...values: string[]) {
  return (await database.getFirstAsync<{ payload: string }>(query, values))?.payload ?? null;
}

export async function openStoryDatabase(): Promise<StoryDatabase> {
  const database = await openDatabaseAsync('tembari-mobile.db');
  await database.execAsync(schema);
  const run = async (query: string, ...values: string[]) => void (await database.runAsync(query, values));
  return {
    checkpoint: (owner, content) => payloadOf(database, 'SELECT payload FROM checkpoints WHERE owner = ? AND content = ?', owner, content),
    // An upsert: the first save inserts, and a second one for the same owner and content only
    // swaps the payload, so there is never more than one row per pair.
    saveCheckpoint: (owner, content, payload) =>
      run(
        'INSERT INTO checkpoints (owner, content, payload) VALUES (?, ?, ?) ON CONFLICT (owner, content) DO UPDATE SET payload = excluded.payload',
        owner,
        content,
        payload,
      ),
    draft: (owner) => payloadOf(database, 'SELECT payload FROM story_drafts WHERE owner = ?', owner),
    saveDraft: (owner, payload) =>
      payload === null
        ? run('DELETE FROM story_drafts WHERE owner = ?', owner)
        : run('INSERT INTO story_drafts (owner, payload) VALUES (?, ?) ON CONFLICT (owner) DO UPDATE SET payload = excluded.payload', owner, payload),
    downloads: (owner) => database.getAllAsync<DownloadRow>('SELECT payload, folder FROM downloads WHERE owner = ? ORDER BY content', [owner]),
    download: (owner, content) =>
      database.getFirstAsync<DownloadRow>('SELECT payload, folder FROM downloads WHERE owner = ? AND content = ?', [owner, content]),
    saveDownload: (owner, content, { payload, folder }) =>
      run(
        'INSERT INTO downloads (owner, content, payload, folder) VALUES (?, ?, ?, ?) ' +
          'ON CONFLICT (owner, content) DO UPDATE SET payload = excluded.payload, folder = excluded.folder',
        owner,
        content,
        payload,
        folder,
      ),
    removeDownload: (owner, content) => run('DELETE FROM downloads WHERE owner = ? AND content = ?', owner, content),
    // The deletes must go through `transaction`, not `database`, to belong to the same unit: if
    // the third fails, the first two are rolled back. A placeholder cannot stand for a table name,
    // so the names come from this fixed list, which a new table with an owner has to join.
    clear: (owner) =>
      database.withExclusiveTransactionAsync(async (transaction) => {
        for (const table of ['checkpoints', 'downloads', 'story_drafts']) {
          await transaction.runAsync(`DELETE FROM ${table} WHERE owner = ?`, [owner]);
        }
      }),
  };
}
