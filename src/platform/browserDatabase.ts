/** Databases of a browser, for the twins of what a phone keeps in files. */
function settle<T>(request: IDBRequest<T>) {
  return new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** Everything whose key begins with these parts. */
export const below = (...parts: string[]) => IDBKeyRange.bound(parts, [...parts, []]);

export function createBrowserDatabase(name: string, stores: readonly string[]) {
  let database: Promise<IDBDatabase> | undefined;

  function open() {
    if (database) return database;
    const opening = indexedDB.open(name, 1);
    opening.onupgradeneeded = () => stores.forEach((store) => opening.result.createObjectStore(store));
    database = settle(opening);
    database.then(
      (opened) => {
        opened.onclose = () => (database = undefined);
        // A newer app in another tab waits until every older one lets go.
        opened.onversionchange = () => {
          opened.close();
          database = undefined;
        };
      },
      () => (database = undefined),
    );
    return database;
  }

  /** All that is asked for in one go happens, or none of it. */
  return async function run<T>(mode: IDBTransactionMode, store: string, ask: (store: IDBObjectStore) => IDBRequest<T>) {
    const transaction = (await open()).transaction(store, mode);
    const finished = new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
    const [result] = await Promise.all([settle(ask(transaction.objectStore(store))), finished]);
    return result;
  };
}
