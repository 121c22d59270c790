/** Files and databases on the device. */
import { Buffer } from 'node:buffer';
import { own, Shared } from './modules';
import type { Device } from './outside';

export function databaseModule({ sqlite }: Device) {
  const row = 100;
  let last: Promise<unknown> = Promise.resolve();
  /** This SQLite mixes up what several ask at once; a phone's doesn't. */
  function inTurn<Value>(work: () => Promise<Value>) {
    // Work starts when all that was asked earlier has settled. The caller gets `next` with its
    // error, while `last` swallows it: otherwise one failed query would make each later one fail
    // without being run.
    const next = last.then(work);
    last = next.catch(() => undefined);
    return next;
  }

  class NativeDatabase {
    connection = 0;
    private file: string;

    constructor(file: string) {
      this.file = file;
    }
    async initAsync() {
      // Zero stands for not opened yet, so a later call keeps the connection that is there.
      this.connection ||= await inTurn<number>(() => sqlite.open_v2(this.file));
    }
    closeAsync = () => inTurn(() => sqlite.close(this.connection));
    execAsync = (source: string) => inTurn(() => sqlite.exec(this.connection, source));
    isInTransactionAsync = async () => !sqlite.get_autocommit(this.connection);
    async prepareAsync(statement: NativeStatement, source: string) {
      // Only the first statement of the source is prepared. Being unscoped, it outlives this
      // iterator and lasts until `finalizeAsync`.
      const { value } = await inTurn<{ value: number }>(() => sqlite.statements(this.connection, source, { unscoped: true }).next());
      statement.id = value;
    }
  }

  class NativeStatement {
    id = 0;

    getColumnNamesAsync = async () => own(sqlite.column_names(this.id));
    resetAsync = () => inTurn(() => sqlite.reset(this.id));
    finalizeAsync = () => inTurn(() => sqlite.finalize(this.id));
    stepAsync = async () => ((await inTurn(() => sqlite.step(this.id))) === row ? own(sqlite.row(this.id)) : null);
    async runAsync({ connection }: NativeDatabase, values: Record<string, unknown>) {
      // SQLite refuses new values for a statement that is halfway through its rows, so the reset
      // has to come before the binding.
      await this.resetAsync();
      // The names are dropped here: the values are bound by their order in the record.
      sqlite.bind_collection(this.id, Object.values(values));
      // This one step carries out an insert, or fetches the first row of a query. Of three rows,
      // `getAllAsync` then finds the other two, because it goes on from here without a reset.
      const firstRowValues = (await this.stepAsync()) ?? [];
      return { firstRowValues, changes: sqlite.changes(connection), lastInsertRowId: 0 };
    }
    async getAllAsync() {
      const rows = [];
      for (let next = await this.stepAsync(); next; next = await this.stepAsync()) rows.push(next);
      return rows;
    }
  }
  return { defaultDatabaseDirectory: '/data', bundledExtensions: {}, ensureDatabasePathExistsAsync: async () => {}, NativeDatabase, NativeStatement };
}

export const cacheFolder = 'file:///data/cache';
const documentFolder = 'file:///data/files';

export function fileModule({ files }: Device) {
  // The entry named `.` keeps an empty folder in existence; without it, `create` would find the
  // folder missing. What an earlier start left in the files stays.
  for (const folder of [cacheFolder, documentFolder]) files.set(`${folder}/.`, new Uint8Array());
  // Gives a copy, and no bytes at all for a path that isn't there, so a missing file has the size
  // 0.
  const read = (uri: string) => new Uint8Array(files.get(uri) ?? []);

  /** A file, or a folder, which is there as long as something lies in it. */
  class Entry {
    uri: string;

    constructor(uri: string) {
      this.uri = uri.replace(/\/$/, '');
    }
    /**
     * The slash keeps neighbours out: `/data/cache` holds `/data/cache/a` but not `/data/cache2`.
     * The list is a copy, so `delete` can remove entries while it goes through it.
     */
    private held = () => [...files.keys()].filter((path) => path === this.uri || path.startsWith(`${this.uri}/`));
    get exists() {
      return this.held().length > 0;
    }
    get size() {
      return read(this.uri).length;
    }
    validatePath() {}
    delete() {
      for (const path of this.held()) files.delete(path);
    }
    async bytes() {
      return read(this.uri);
    }
    write(data: string | Uint8Array, { encoding }: { encoding?: 'base64' } = {}) {
      if (typeof data !== 'string') files.set(this.uri, new Uint8Array(data));
      else files.set(this.uri, Buffer.from(data, encoding));
    }
    create({ intermediates = false } = {}) {
      if (this.exists) throw new Error(`${this.uri} is there already`);
      // For `/data/cache/a/b` the folder is `/data/cache/a`. With `intermediates` nothing is made
      // for it, as it exists once something lies below it.
      if (!intermediates && !new Entry(this.uri.replace(/\/[^/]*$/, '')).exists) throw new Error(`The folder of ${this.uri} is missing`);
      files.set(this.uri, new Uint8Array());
    }
    open() {
      let place = 0;
      return {
        // The start is read before `place` moves on. Of ten bytes, reads of four give 4, 4, 2 and
        // then none.
        readBytes: (length: number) => read(this.uri).slice(place, (place += length)),
        // Adds at the end, wherever reading has got to.
        writeBytes: (bytes: Uint8Array) => void files.set(this.uri, new Uint8Array([...read(this.uri), ...bytes])),
        close() {},
      };
    }
  }
  return {
    cacheDirectory: cacheFolder,
    documentDirectory: documentFolder,
    FileSystemDirectory: Entry,
    FileSystemFile: Entry,
    FileSystemDownloadTask: Shared,
    FileSystemUploadTask: Shared,
    FileSystemWatcher: Shared,
  };
}
