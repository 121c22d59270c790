import { dateOnly } from '../weekRules';

const day = (date: string) => Date.parse(`${date}T12:00:00Z`) / 86_400_000;

/** How often to sleep until a week opens; none where more than a week of nights would be too many to count. */
export function nightsUntil(today: string, opens: string | null) {
  const nights = dateOnly(today) && dateOnly(opens) ? day(opens) - day(today) : 0;
  return nights <= 7 ? Math.max(0, nights) : 0;
}
