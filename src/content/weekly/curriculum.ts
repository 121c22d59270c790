import { ALL_CLASSES } from '../classes';
import type { ClassWeek, CurriculumWeek, Slot, WeeklyActivity } from './activity';
import { class1 } from './class1';
import { class2 } from './class2';
import { lkg } from './lkg';
import { mannerOrder, manners } from './manners';
import { nursery } from './nursery';
import { ukg } from './ukg';

/** What an activity's place in the week says about it. */
const slots = {
  numbers: { section: 'classwise', language: 'en', color: 'peach', art: '🍎' },
  notice: { section: 'classwise', language: 'en', color: 'mint', art: '🌱' },
  pattern: { section: 'fun', language: 'en', color: 'blue', art: '🔵' },
  create: { section: 'fun', language: 'en', color: 'lilac', art: '🪁' },
  english: { section: 'language', language: 'en', color: 'blue', art: '📖' },
  hindi: { section: 'language', language: 'hi', color: 'lilac', art: '✏️' },
} as const satisfies Record<Slot, Pick<WeeklyActivity, 'section' | 'language' | 'color' | 'art'>>;

const slotOrder = Object.keys(slots) as readonly Slot[];

/** Each class's weeks, one after another. */
const written: Readonly<Record<string, readonly ClassWeek[]>> = { nursery, lkg, ukg, 'class-1': class1, 'class-2': class2 };

/** The habits go round, so that the classes of one home practise different ones. */
const mannerOf = (week: number, classPlace: number, slotPlace: number) => manners[mannerOrder[(classPlace + slotPlace + (week === 1 ? 0 : 6)) % 8]!];

function activitiesOf(week: number, classId: string): readonly WeeklyActivity[] {
  const lessons = written[classId]?.[week - 1];
  if (!lessons) return [];
  const classPlace = ALL_CLASSES.findIndex(({ id }) => id === classId);
  return slotOrder.map((slot, place) => {
    const manner = mannerOf(week, classPlace, place);
    return {
      id: `w${week}-${classId}-${slot}`,
      ...slots[slot],
      ...lessons[slot],
      manner,
      parent_prompt: {
        en: `Today I learned a good manner. Let me show you: ${manner.en}`,
        hi: `आज मैंने एक अच्छी आदत सीखी। देखो, ऐसे: ${manner.hi}`,
      },
    };
  });
}

const weekNumbers = [1, 2];

/** Six small activities a week for each class. */
export const weeklyManifest = {
  version: 'weekly-v1',
  totalWeeks: 48,
  weeks: weekNumbers.map((number): CurriculumWeek => ({
    number,
    classes: Object.fromEntries(ALL_CLASSES.map(({ id }) => [id, activitiesOf(number, id)])),
  })),
} as const;
