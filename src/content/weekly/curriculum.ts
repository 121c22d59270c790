/*
 * Builds `weeklyManifest` out of the rows in `writtenWeeks`. Reading a class of a week runs a
 * getter, which calls that week's function, joins its rows with the slot's defaults, the manner,
 * the scenes and the parent prompt, and keeps the list for later reads. No activity is built on
 * import.
 */
import { CLASS_LEVELS, type ClassLevel } from '../../account/profileRules';
import type { CurriculumWeek, Slot, WeeklyActivity, WrittenActivity } from './activity';
import { fixedScenes } from './fixedScenes';
import { mannerOf } from './manners';
import { lastWeek } from './place';
import { writtenWeeks } from './written';

/** What an activity's place in the week says about it. */
const slots = {
  numbers: { section: 'classwise', language: 'en', color: 'peach', art: '🍎' },
  notice: { section: 'classwise', language: 'en', color: 'mint', art: '🌱' },
  pattern: { section: 'fun', language: 'en', color: 'blue', art: '🔵' },
  create: { section: 'fun', language: 'en', color: 'lilac', art: '🪁' },
  english: { section: 'language', language: 'en', color: 'blue', art: '📖' },
  hindi: { section: 'language', language: 'hi', color: 'lilac', art: '✏️' },
} as const satisfies Record<Slot, Pick<WeeklyActivity, 'section' | 'language' | 'color' | 'art'>>;

/**
 * The order of the keys above is the order of a week's activities, and the position is also handed
 * to `mannerOf`; moving a key changes both.
 */
const slotOrder = Object.keys(slots) as readonly Slot[];

const showAndTell = 'Please let me show you the idea with pictures or things, and explain it in my own words.';

/** In the first three weeks the child tells of its new habit; later each activity has its own words. */
function promptOf(week: number, { parent_prompt: own }: WrittenActivity, manner: WeeklyActivity['manner']) {
  const { en, hi } = own ?? {
    en: `Today I learned a good manner. Let me show you: ${manner.en}`,
    hi: `आज मैंने एक अच्छी आदत सीखी। देखो, ऐसे: ${manner.hi}`,
  };
  // Only the English text of the third week gets the extra sentence, even where the activity has a
  // prompt of its own.
  return { en: week === 3 ? `${en} ${showAndTell}` : en, hi };
}

function scenesOf(id: string, { picture, questions, away_steps: away }: WrittenActivity) {
  // Fixed scenes win over written ones. Otherwise both a picture and steps are needed; with one of
  // them absent the result is undefined and no `scenes` member is added.
  return fixedScenes.get(id) ?? (picture && away && { teaching: picture, questions: questions.map(({ pictures }) => pictures), away });
}

function activitiesOf(week: number, classId: ClassLevel): readonly WeeklyActivity[] {
  const lessons = writtenWeeks[classId][week - 1]?.();
  if (!lessons) return [];
  return slotOrder.map((slot, place) => {
    const id = `w${week}-${classId}-${slot}`;
    const manner = mannerOf(week, CLASS_LEVELS.indexOf(classId), place);
    const written = lessons[slot];
    const scenes = scenesOf(id, written);
    // Later spreads win: a row's own `art` replaces the slot's emoji, and the steps of fixed
    // scenes become `away_steps`, which those rows don't have.
    return { id, ...slots[slot], ...written, ...(scenes && { scenes, away_steps: scenes.away }), manner, parent_prompt: promptOf(week, written, manner) };
  });
}

/** A class's list is put together when it is first asked for. */
function classesOf(week: number) {
  const lists = new Map<ClassLevel, readonly WeeklyActivity[]>();
  // `Map.set` returns the map, so the new list is stored and read back in one expression, and
  // later reads give the same array.
  const listOf = (classId: ClassLevel) => lists.get(classId) ?? lists.set(classId, activitiesOf(week, classId)).get(classId)!;
  return Object.defineProperties({}, Object.fromEntries(CLASS_LEVELS.map((id) => [id, { enumerable: true, get: () => listOf(id) }]))) as CurriculumWeek['classes'];
}

/** Six small activities a week for each class. */
export const weeklyManifest = {
  version: 'weekly-v1',
  totalWeeks: 48,
  weeks: Array.from({ length: lastWeek }, (_, index): CurriculumWeek => ({ number: index + 1, classes: classesOf(index + 1) })),
} as const;
