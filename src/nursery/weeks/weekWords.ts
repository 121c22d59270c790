/** What the week's card and its screen both say where there is nothing to play. */
import type { NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import type { NurseryProgress } from '../progressRecord';
import { nurseryWeekPublished } from '../weekRules';

const words = {
  en: {
    none: 'No weekly activities are available for this age yet.',
    soon: 'Coming soon',
    first: (week: number) => `Finish Week ${week} first`,
  },
  hinglish: {
    none: 'Is umar ke liye abhi weekly activities nahin hain.',
    soon: 'Jald aayega',
    first: (week: number) => `Pehle Week ${week} poora karo`,
  },
} as const;

export const noWeeks = (language: NurseryLanguage) => words[language].none;

/** Why a locked week is locked. */
export const lockedWeek = (progress: NurseryProgress, week: NurseryWeek, language: NurseryLanguage) =>
  nurseryWeekPublished(progress, week) ? words[language].first(week - 1) : words[language].soon;
