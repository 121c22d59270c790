/** What the service tells of the daily language journey: the lessons without their answers, and how far a child has come. */
import * as v from 'valibot';
import { ApiError } from '../../api/ApiError';
import type { JourneyLanguage } from '../../content/journey/lesson';

/**
 * Both bounds belong to the range, and a fraction such as 2.5 fails even between them.
 */
const whole = (least: number, most: number) => v.pipe(v.number(), v.integer(), v.minValue(least), v.maxValue(most));
const texts = v.array(v.string());

/**
 * The answer key may be missing, but any value in it, even null, fails the step and with it the
 * whole catalogue.
 */
const stepTexts = {
  id: v.string(),
  title: v.string(),
  teaching: v.string(),
  prompt: v.string(),
  hint: v.string(),
  // A lesson that carries its answers is none of ours.
  answer: v.optional(v.never()),
};
const languageStep = v.variant('type', [
  v.object({ type: v.literal('choice'), ...stepTexts, options: v.pipe(texts, v.minLength(2)) }),
  v.object({ type: v.literal('build'), ...stepTexts, tiles: v.pipe(texts, v.minLength(1), v.maxLength(8)) }),
  v.object({ type: v.literal('talk'), ...stepTexts, mission: v.string() }),
]);
export type LanguageStep = v.InferOutput<typeof languageStep>;

/**
 * Week and day have to follow from the number, five lessons to a week. Lesson 6 gives ceil(6 / 5)
 * = 2 and (5 % 5) + 1 = 1, so it must say week 2, day 1; lesson 10 must say week 2, day 5.
 */
const lessonIn = (language: JourneyLanguage) =>
  v.pipe(
    v.object({
      id: v.pipe(v.string(), v.nonEmpty()),
      language: v.literal(language),
      number: whole(1, 10),
      week: v.number(),
      day: v.number(),
      title: v.string(),
      goal: v.string(),
      icon: v.optional(v.string(), ''),
      words: texts,
      steps: v.pipe(v.array(languageStep), v.length(4)),
    }),
    v.check(({ number, week, day }) => week === Math.ceil(number / 5) && day === ((number - 1) % 5) + 1),
  );
export type LanguageLesson = v.InferOutput<ReturnType<typeof lessonIn>>;

/**
 * Ten lessons with ten different numbers from 1 to 10 mean that no number is left out. Their order
 * is not checked, so a lesson has to be found by its number and not by its place in the list.
 */
const catalogIn = (language: JourneyLanguage) =>
  v.object({
    version: v.literal('language-journey-v1'),
    published_weeks: v.literal(2),
    lessons: v.pipe(
      v.array(lessonIn(language)),
      v.length(10),
      v.check((lessons) => [lessons.map(({ number }) => number), lessons.map(({ id }) => id)].every((names) => new Set<unknown>(names).size === 10)),
    ),
  });

const realDate = v.pipe(
  v.string(),
  v.regex(/^\d{4}-\d{2}-\d{2}$/),
  v.check((date) => {
    // The pattern lets 2027-02-29 through. Date either refuses such a day or rolls it over into
    // March, and the next line catches both.
    const noon = new Date(`${date}T12:00:00Z`);
    // The NaN test has to come first, because toISOString throws on an invalid date.
    return !Number.isNaN(noon.getTime()) && noon.toISOString().startsWith(date);
  }),
);
/**
 * One spelling for each number: “01” is refused, so a lesson cannot have two records.
 */
const lessonNumber = v.pipe(v.string(), v.regex(/^([1-9]|10)$/));
const maybe = v.optional(v.boolean());

const journeyState = v.pipe(
  v.object({
    status: v.picklist(['ready', 'continue', 'locked', 'coming-soon']),
    completed: whole(0, 10),
    next_lesson: v.number(),
    /** By their numbers. */
    lessons: v.pipe(v.unknown(), v.check((lessons) => !Array.isArray(lessons)), v.record(lessonNumber, v.object({ step: whole(0, 4) }))),
    timezone: v.pipe(v.string(), v.nonEmpty(), v.maxLength(64)),
    unlock_on: v.nullable(realDate),
    /** The lesson in hand was finished before. */
    review: maybe,
    /** An administrator looks around, and nothing is kept. */
    admin_preview: maybe,
    saved: maybe,
    completed_now: maybe,
    /** The verdict on an answer. */
    correct: v.nullish(v.boolean()),
    hint: v.nullish(v.string()),
  }),
  v.check(({ status, completed, next_lesson, lessons, unlock_on }) => {
    // With completed at 2, next_lesson must be 3, lessons 1 and 2 must stand at step 4, and
    // nothing may be recorded beyond 3. Lesson 3 has a record below step 4 under “continue” and
    // none under “ready” or “locked”.
    const next = lessons[next_lesson];
    const numbers = Object.keys(lessons).map(Number);
    return (
      next_lesson === completed + 1 &&
      numbers.every((number) => number <= next_lesson) &&
      Array.from({ length: completed }, (_, index) => lessons[index + 1]?.step).every((step) => step === 4) &&
      (status === 'coming-soon') === (completed === 10) &&
      (status !== 'continue' || (next !== undefined && next.step < 4)) &&
      (!['ready', 'locked'].includes(status) || next === undefined) &&
      (status !== 'locked' || unlock_on !== null)
    );
  }),
);
export type LanguageJourneyState = v.InferOutput<typeof journeyState>;

/** The lessons of one language, in the order received. */
export function validateJourneyCatalog(catalog: unknown, language: JourneyLanguage): readonly LanguageLesson[] {
  // safeParse reports a mismatch instead of throwing, so whatever is wrong ends in the same
  // sentence for the child.
  const { success, output } = v.safeParse(catalogIn(language), catalog);
  if (!success) throw new ApiError('The language lessons could not load. Please retry.');
  return output.lessons;
}

export function validateJourneyState(state: unknown, language: JourneyLanguage): LanguageJourneyState {
  // The state schema serves both languages, so the language asked for is matched beside it; a
  // sound state of the other language is refused.
  const { success, output } = v.safeParse(v.intersect([v.object({ language: v.literal(language) }), journeyState]), state);
  if (!success) throw new ApiError('Your journey progress could not load. Please retry.');
  return output;
}
