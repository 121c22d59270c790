import { openKeyValueStore } from './keyValueStore';
import type { SecureStore } from './secureStore';

export type { SecureStore } from './secureStore';

/** A browser has no vault: what the page's own origin can reach is as private as it gets. */
export const secureStore: SecureStore = openKeyValueStore('tembari-secure.db');
export const unlockedStore = secureStore;
export const holdsFormerInstallation = false;
