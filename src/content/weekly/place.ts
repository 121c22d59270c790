import { CLASS_LEVELS, type ClassLevel } from '../../account/profileRules';
import type { Slot } from './activity';

/** No class has more weeks than these yet. */
export const lastWeek = 6;

/** What an activity’s id says: “w3-class-1-hindi”. */
export interface ActivityPlace {
  week: number;
  classId: ClassLevel;
  slot: Slot;
}

const slots: readonly Slot[] = ['numbers', 'notice', 'pattern', 'create', 'english', 'hindi'];
const form = new RegExp(`^w([1-9]\\d*)-(${CLASS_LEVELS.join('|')})-(${slots.join('|')})$`);

/** Also for an activity that nobody has written yet; undefined for a text that can’t name one. */
export function activityPlace(id: string): ActivityPlace | undefined {
  const [, week, classId, slot] = form.exec(id) ?? [];
  return slot ? { week: Number(week), classId: classId as ClassLevel, slot: slot as Slot } : undefined;
}
