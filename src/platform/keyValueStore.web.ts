/*
 * Keeps texts in one IndexedDB store under the pair of file name and key, so that files share a
 * database and the same key can stand in several. Each call runs a transaction of its own.
 */
import { below, createBrowserDatabase } from './browserDatabase';
import type { KeyValueStore } from './keyValueStore';

export type { KeyValueStore } from './keyValueStore';

const texts = 'texts';
/** One browser database holds every file, since a browser opens many databases slowly. */
const run = createBrowserDatabase('tembari', [texts]);

export function openKeyValueStore(databaseFile = 'tembari.db'): KeyValueStore {
  return {
    get: async (key) => (await run<string | undefined>('readonly', texts, (store) => store.get([databaseFile, key]))) ?? null,
    set: async (key, value) => void (await run('readwrite', texts, (store) => store.put(value, [databaseFile, key]))),
    remove: (key) => run('readwrite', texts, (store) => store.delete([databaseFile, key])),
    keys: async () => {
      const keys = await run('readonly', texts, (store) => store.getAllKeys(below(databaseFile)));
      // A stored key such as ['tembari.db', 'name'] goes back to the caller as 'name'.
      return keys.map((key) => (key as [string, string])[1]);
    },
  };
}
