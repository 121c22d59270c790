import { isThisMachine } from '../lib/thisMachine';
import { allowsLocalService } from '../platform/settings';

/** Https and no credentials; a browser build on this machine may also talk to this machine plainly. */
export function isSecureAddress(text: string) {
  const { protocol, hostname, username, password } = new URL(text);
  if (username || password) return false;
  return protocol === 'https:' || (allowsLocalService && protocol === 'http:' && isThisMachine(hostname));
}
