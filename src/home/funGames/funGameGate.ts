/** Play on the website opens once a child has done the newest week that is open. */
import type { ClassLevel } from '../../account/profileRules';
import type { WeeklyJourneyState } from '../../weekly/journeyState';

export const FUN_GAME_IDS = ['memory', 'bubbles', 'stars', 'snake-quest'] as const;
export type FunGameId = (typeof FUN_GAME_IDS)[number];
export const isFunGame = (id: string): id is FunGameId => FUN_GAME_IDS.some((game) => game === id);

export interface FunGameGateResult {
  open: boolean;
  /** A verified administrator plays at any time. */
  admin?: true;
  reason: string;
  /** What is still to do in the current week, in its order. */
  remaining: readonly string[];
  /** Left out where nobody knows. */
  remainingCount?: number;
  week: number | null;
}

const isDate = (value: unknown): value is string => typeof value === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(value);
const isText = (value: unknown): value is string => typeof value === 'string';

/** Reads the record as it came: whatever is missing in it closes the gate and breaks nothing. */
export function funGameGate(state: WeeklyJourneyState | null, childId: string | undefined, classLevel: ClassLevel): FunGameGateResult {
  const closed = (reason: string, week: number | null = null): FunGameGateResult => ({ open: false, reason, remaining: [], week });
  if (!state || !childId || state.child_id !== childId || state.class_level !== classLevel) return closed('Connect to check your saved week.');
  if (state.admin_preview) return closed('Review mode does not award weekly completion.');
  const { completed, weeks, today } = state;
  if (!Array.isArray(completed) || !completed.every(isText) || !Array.isArray(weeks) || !isDate(today)) return closed('Your weekly details need a refresh.');

  const begun = (weeks as WeeklyJourneyState['weeks']).filter(
    (week) => week?.published === true && Number.isInteger(week.number) && isDate(week.unlock_on) && week.unlock_on <= today,
  );
  const [first, ...others] = begun;
  if (!first) return closed('Your weekly assignments are being prepared. Reading and stories are still here.');
  const { number, locked, activities } = others.reduce((newest, week) => (week.number > newest.number ? week : newest), first);
  if (locked) return closed('Your week is not open yet. Return to learning to see what is next.', number);

  const ids = Array.isArray(activities) ? activities.map((activity) => activity?.id) : [];
  if (!ids.length || !ids.every((id) => isText(id) && id !== '')) return closed('This week has no confirmed assignment set yet. Reading and stories are still here.', number);
  if (new Set(ids).size < ids.length) return closed('Your assignment list needs a refresh.');

  const remaining = ids.filter((id) => !completed.includes(id));
  const open = remaining.length === 0;
  const reason = open ? 'Your assigned weekly learning is saved. Time for a little play.' : 'Finish your assigned weekly learning to open Fun Games.';
  return { open, reason, remaining, remainingCount: remaining.length, week: number };
}
