import type { NurseryActivity, NurseryCompanion, NurseryLanguage, NurseryRow, NurseryText, NurseryWeek } from './activity';
import { nurseryClips } from './clips';
import { week1 } from './week1';
import { week2 } from './week2';
import { week3 } from './week3';
import { week4 } from './week4';
import { week5 } from './week5';
import { week6 } from './week6';

/** Travels with every saved turn; the service's record must name the same plan. */
export const NURSERY_EDITION = 'nursery-3weeks-20261114-v1';

function activitiesOf(week: NurseryWeek, rows: readonly NurseryRow[]): NurseryActivity[] {
  return rows.map((row) => {
    const companion = row.id.split('-').find(isCompanion)!;
    return {
      ...row,
      week,
      companion,
      // Digests take time, and only an activity that is played needs its own.
      get audio() {
        return nurseryClips(row, companion);
      },
    };
  });
}

function isCompanion(part: string): part is NurseryCompanion {
  return part === 'pelu' || part === 'rupo' || part === 'uvi';
}

const planned = [
  ...activitiesOf(1, week1),
  ...activitiesOf(2, week2),
  ...activitiesOf(3, week3),
  ...activitiesOf(4, week4),
  ...activitiesOf(5, week5),
  ...activitiesOf(6, week6),
];

const isFirstChoice = (activity: NurseryActivity) => activity.id.startsWith('n3-');

/** Every list shows activities in this order: the twelve that open each early week come before all others. */
export const NURSERY_ACTIVITIES: readonly NurseryActivity[] = [
  ...planned.filter(isFirstChoice),
  ...planned.filter((activity) => !isFirstChoice(activity)),
];

export const NURSERY_WEEKS: readonly NurseryWeek[] = [1, 2, 3, 4, 5, 6];

export const nurseryTheme: Readonly<Record<NurseryWeek, NurseryText>> = {
  1: { en: 'Notice and name', hinglish: 'Dekho aur naam bolo' },
  2: { en: 'Sort and try', hinglish: 'Chhaanto aur try karo' },
  3: { en: 'Remember and use', hinglish: 'Yaad karo aur use karo' },
  4: { en: 'Little Market', hinglish: 'Chhota Bazaar' },
  5: { en: 'Little Picnic', hinglish: 'Chhoti Picnic' },
  6: { en: 'Little Garden', hinglish: 'Nanhi Bagiya' },
};

export function nurseryActivity(id: string): NurseryActivity | undefined {
  return NURSERY_ACTIVITIES.find((activity) => activity.id === id);
}

/** Profiles name their language "en" or "hi"; the plan speaks English or Hinglish. */
export function nurseryLanguage(language?: string | null): NurseryLanguage {
  return language === 'en' ? 'en' : 'hinglish';
}

export function nurseryBuddy(companion: string): string {
  if (companion === 'pelu') return 'Varumi';
  return companion === 'rupo' ? 'Rupo' : 'Uvi';
}
