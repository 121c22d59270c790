import { API_ORIGIN } from '../api/client';

export const parentZoneAddress = `${API_ORIGIN}/api/parent-community/app`;

/** What becomes of an address that the parents' page leads to. */
type Visit = 'show' | 'outside' | 'failed' | 'refused';

/** The view keeps to its one page. Other families write there, so only ordinary addresses may leave the app. */
export function parentZoneVisit(address: string): Visit {
  if (address === parentZoneAddress || address === 'about:blank') return 'show';
  if (address !== API_ORIGIN && !address.startsWith(`${API_ORIGIN}/`)) return /^(https?|mailto|tel):/i.test(address) ? 'outside' : 'refused';
  return address.startsWith(`${API_ORIGIN}/login`) ? 'failed' : 'refused';
}
