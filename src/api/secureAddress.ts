import { allowsLocalService } from '../platform/settings';

const thisMachine = /^(localhost|127\.0\.0\.1|\[::1\])$/;

/** Https and no credentials; a browser build on this machine may also talk to this machine plainly. */
export function isSecureAddress(text: string) {
  const { protocol, hostname, username, password } = new URL(text);
  if (username || password) return false;
  return protocol === 'https:' || (allowsLocalService && protocol === 'http:' && thisMachine.test(hostname));
}
