import type { KeyValueStore } from '../keyValueStore';

/** A device in memory, for tests. It outlives the app's modules, as a real one outlives the app. */
const kept = globalThis as { testDevice?: Map<string, Map<string, string>> };
export const deviceFiles = (kept.testDevice ??= new Map());

export function openKeyValueStore(databaseFile = 'tembari.db'): KeyValueStore {
  const texts = () => {
    const file = deviceFiles.get(databaseFile) ?? new Map<string, string>();
    deviceFiles.set(databaseFile, file);
    return file;
  };
  return {
    get: async (key) => texts().get(key) ?? null,
    set: async (key, value) => void texts().set(key, value),
    remove: async (key) => void texts().delete(key),
    keys: async () => [...texts().keys()],
  };
}
