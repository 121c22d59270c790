/** The web edition begins the weekly plans; what follows is played on the phone. */
export const LAST_WEB_WEEK = 2;

/** A page of the site, beside the app. */
export const WEEK_APP_URL = '/continue-in-app?from=/app/week/2';

/** Whether a number, or an address’s parameter, names a week that only the phone has. */
export function laterWeek(value: unknown): boolean {
  const asked: unknown = Array.isArray(value) ? value[0] : value;
  const isWeek = Number.isInteger(asked) || (typeof asked === 'string' && /^[0-9]+$/.test(asked));
  return isWeek && Number(asked) > LAST_WEB_WEEK;
}
