import type { SecureStore } from '../secureStore';
import { openKeyValueStore } from './keyValueStore';

export const secureStore: SecureStore = openKeyValueStore('secure');
export const holdsFormerInstallation = false;
