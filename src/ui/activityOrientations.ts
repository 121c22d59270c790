/** How each activity would like to be held. One that is not listed is content upright. */
export type Orientation = 'portrait' | 'landscape';

const classes = ['nursery', 'lkg', 'ukg', 'class-1', 'class-2', 'class-3', 'class-4', 'class-5'];
const slots = ['numbers', 'notice', 'pattern', 'create', 'english', 'hindi'];

/**
 * Joins each week, level and slot into an id: week 1, 'nursery' and 'numbers' give
 * w1-nursery-numbers. Two weeks with eight levels and six slots make 96 ids.
 */
const ofWeeks = (weeks: readonly number[], among: readonly string[]) =>
  weeks.flatMap((week) => among.flatMap((level) => slots.map((slot) => `w${week}-${level}-${slot}`)));

/**
 * 'maths' and year 3 give maths-c3-ch01-g1 and maths-c3-ch02-g1.
 */
const firstChapters = (subject: string, years: readonly number[]) => years.flatMap((year) => [`${subject}-c${year}-ch01-g1`, `${subject}-c${year}-ch02-g1`]);

/**
 * Weeks 3 to 6 take the first five levels, nursery to class-2, so the order of `classes` matters
 * here.
 */
const upright = [
  ...ofWeeks([1, 2], classes),
  ...ofWeeks([3, 4, 5, 6], classes.slice(0, 5)),
  ...classes.flatMap((level) => ['maths', 'english', 'hindi'].map((subject) => `${level}-${subject}`)),
  ...firstChapters('maths', [1, 2, 3, 4, 5]),
  ...firstChapters('science', [1, 2]),
  ...firstChapters('gk', [1, 2, 3, 4, 5]),
  ...['c3-ch01-g01', 'c3-ch02-g06', 'c4-ch01-g01', 'c4-ch02-g01', 'c5-ch01-g10', 'c5-ch02-g01'].map((chapter) => `evs-la-${chapter}`),
];

/**
 * The landscape entry has to follow the spread: its id is also in `upright`, and a Map keeps the
 * last value given for a key.
 */
export const ACTIVITY_ORIENTATION: ReadonlyMap<string, Orientation> = new Map([
  ...upright.map((id) => [id, 'portrait'] as const),
  ['maths-c5-ch02-g1', 'landscape'] as const,
]);
