/** Headers of whatever is private: a phone overlooks the request's own `cache` and keeps replies on its disk, even past a sign-out. */
export const uncached: Record<string, string> = { 'Cache-Control': 'no-store' };
