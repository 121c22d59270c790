import { API_ORIGIN } from '../../api/client';

export const playTogetherAddress = `${API_ORIGIN}/play-together/index.html`;

/** What becomes of an address that the page leads to: it opens in its place, leads home into the app, or does nothing. */
export function playTogetherVisit(address: string): 'show' | 'home' | 'refused' {
  if (address === 'about:blank') return 'show';
  if (!URL.canParse(address)) return 'refused';
  const { origin, pathname, href } = new URL(address);
  if (origin !== new URL(API_ORIGIN).origin) return 'refused';
  if (href === `${origin}/app` || href === `${origin}/app/`) return 'home';
  // A server may take an encoded slash for a real one, and so leave the folder.
  return pathname.startsWith('/play-together/') && !/%2f|%5c/i.test(pathname) ? 'show' : 'refused';
}
