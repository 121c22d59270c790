/*
 * Both stores are one store in memory, so each sees the other's texts.
 */
import type { SecureStore } from '../secureStore';
import { openKeyValueStore } from './keyValueStore';

export const secureStore: SecureStore = openKeyValueStore('secure');
export const unlockedStore = secureStore;
export const holdsFormerInstallation = false;
