import { Directory, Paths } from 'expo-file-system';
import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';
import { Platform } from 'react-native';

/** Short texts that only this device can read, from the first unlock after a start. */
export interface SecureStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/**
 * An iPhone's vault stays when a family removes the app. Every start opens a database, so without one this is a new
 * installation, perhaps on a phone that somebody else has now.
 */
export const holdsFormerInstallation = Platform.OS === 'ios' && !new Directory(Paths.document, 'SQLite').exists;

const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Deciphering takes a phone a moment for each text, and a session is a dozen of them, read before every request. */
const known = new Map<string, string | null>();

export const secureStore: SecureStore = {
  async get(key) {
    if (!known.has(key)) known.set(key, await getItemAsync(key, options));
    return known.get(key) ?? null;
  },
  async set(key, value) {
    known.delete(key);
    await setItemAsync(key, value, options);
    known.set(key, value);
  },
  async remove(key) {
    known.delete(key);
    await deleteItemAsync(key, options);
  },
};

const onlyUnlocked = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The same for what nobody may read while the device is locked: so nothing of it stays in memory either. */
export const unlockedStore: SecureStore = {
  get: (key) => getItemAsync(key, onlyUnlocked),
  set: (key, value) => setItemAsync(key, value, onlyUnlocked),
  remove: (key) => deleteItemAsync(key, onlyUnlocked),
};
