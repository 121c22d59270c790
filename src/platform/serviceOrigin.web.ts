import { isThisMachine } from '../lib/thisMachine';

/** A browser build talks to the host it came from; on this machine alone that may be plain http. */
export const serviceOrigin = window.location.origin;
export const allowsLocalService = isThisMachine(window.location.hostname);
