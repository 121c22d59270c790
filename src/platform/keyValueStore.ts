import { SQLiteStorage } from 'expo-sqlite/kv-store';

export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<string[]>;
}

/** Opens one database file of texts; the file is made when it is first used. */
export function openKeyValueStore(databaseFile = 'tembari.db'): KeyValueStore {
  const storage = new SQLiteStorage(databaseFile);
  return {
    get: (key) => storage.getItemAsync(key),
    set: (key, value) => storage.setItemAsync(key, value),
    remove: async (key) => void (await storage.removeItemAsync(key)),
    keys: () => storage.getAllKeysAsync(),
  };
}
