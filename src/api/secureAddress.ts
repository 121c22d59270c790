import { isThisMachine } from '../lib/thisMachine';
import { allowsLocalService } from '../platform/settings';

/** Https and no credentials; a browser build on this machine may also talk to this machine plainly. */
export function isSecureAddress(text: string) {
  const { protocol, hostname, username, password } = new URL(text);
  if (username || password) return false;
  return protocol === 'https:' || (allowsLocalService && protocol === 'http:' && isThisMachine(hostname));
}

/** The same for whatever a service calls an address. */
export function isMediaAddress(text = '') {
  try {
    return isSecureAddress(text);
  } catch {
    return false;
  }
}
