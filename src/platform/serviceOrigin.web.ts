/** A browser build talks to the host it came from; on this machine alone that may be plain http. */
export const serviceOrigin = window.location.origin;
export const allowsLocalService = /^(localhost|127\.0\.0\.1|\[::1\])$/.test(window.location.hostname);
