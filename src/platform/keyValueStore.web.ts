import type { KeyValueStore } from './keyValueStore';

export type { KeyValueStore } from './keyValueStore';

const texts = 'texts';
let database: Promise<IDBDatabase> | undefined;

function settle<T>(request: IDBRequest<T>) {
  return new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** One browser database holds every file, since a browser opens many databases slowly. */
function openDatabase() {
  if (database) return database;
  const opening = indexedDB.open('tembari', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(texts);
  database = settle(opening);
  database.then(
    (opened) => {
      opened.onclose = () => (database = undefined);
    },
    () => (database = undefined),
  );
  return database;
}

async function run<T>(mode: IDBTransactionMode, ask: (store: IDBObjectStore) => IDBRequest<T>) {
  const transaction = (await openDatabase()).transaction(texts, mode);
  const finished = new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
  const [result] = await Promise.all([settle(ask(transaction.objectStore(texts))), finished]);
  return result;
}

export function openKeyValueStore(databaseFile = 'tembari.db'): KeyValueStore {
  return {
    get: async (key) => (await run<string | undefined>('readonly', (store) => store.get([databaseFile, key]))) ?? null,
    set: async (key, value) => void (await run('readwrite', (store) => store.put(value, [databaseFile, key]))),
    remove: (key) => run('readwrite', (store) => store.delete([databaseFile, key])),
    keys: async () => {
      const ofThisFile = IDBKeyRange.bound([databaseFile], [databaseFile, []]);
      const keys = await run('readonly', (store) => store.getAllKeys(ofThisFile));
      return keys.map((key) => (key as [string, string])[1]);
    },
  };
}
