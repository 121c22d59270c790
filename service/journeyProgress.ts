/** How far a child has come in the journey of one language, and when it goes on. */
import { languageManifest } from '../src/content/journey/journey';
import type { LanguageStep } from '../src/content/journey/lesson';

export interface JourneyLesson {
  /** How many of its steps are done. */
  step: number;
  begun: string;
  /** When its last step was done. */
  finished?: string;
  /** How the child did its last step, as the grown-up or the child said. */
  talked?: 'together' | 'myself';
  /** It was opened again since, for practice. */
  again?: true;
}

/** The lessons in their order, since none is begun before the one in front of it is finished. */
export type Journey = readonly JourneyLesson[];

const lessonsInAll = languageManifest.published_weeks * languageManifest.lessons_per_week;
export const stepsOfLesson = 4;

/** The calendar day of a moment, where the child lives. */
export const dayIn = (timeZone: string, moment: string | Date) => new Intl.DateTimeFormat('en-CA', { timeZone, dateStyle: 'short' }).format(new Date(moment));

export function daysAfter(day: string, days: number) {
  const date = new Date(`${day}T12:00:00Z`);
  date.setUTCDate(date.getUTCDate() + days);
  return date.toISOString().slice(0, 10);
}

export const finishedLessons = (journey: Journey) => journey.filter(({ finished }) => finished).length;

/** One lesson a day, and a new week no sooner than seven days after the one before it could begin. */
function opensOn(journey: Journey, timeZone: string) {
  const last = journey.at(-1);
  if (!last?.finished) return null;
  const week = Math.floor(journey.length / languageManifest.lessons_per_week);
  const dates = [daysAfter(dayIn(timeZone, last.finished), 1), daysAfter(dayIn(timeZone, journey[0]!.begun), 7 * week)];
  return dates.sort().at(-1)!;
}

/** What the child can do next, as the app is told. */
export function journeyStatus(journey: Journey, timeZone: string, now: Date) {
  const completed = finishedLessons(journey);
  const opens = opensOn(journey, timeZone);
  const locked = opens !== null && opens > dayIn(timeZone, now);
  const waiting = locked ? 'locked' : 'ready';
  return {
    status: completed === lessonsInAll ? 'coming-soon' : journey.length > completed ? 'continue' : waiting,
    completed,
    next_lesson: completed + 1,
    lessons: Object.fromEntries(journey.map(({ step }, index) => [index + 1, { step }])),
    unlock_on: locked && completed < lessonsInAll ? opens : null,
  } as const;
}

/** Whether an answer is right; null for one that the step cannot have been given. */
export function judge(step: LanguageStep, answer: unknown): boolean | null {
  switch (step.type) {
    case 'choice':
      return typeof answer === 'number' && answer in step.options ? answer === step.answer : null;
    case 'build': {
      if (!Array.isArray(answer) || !answer.length || new Set(answer).size < answer.length) return null;
      if (!answer.every((tile) => typeof tile === 'number' && tile in step.tiles)) return null;
      // Two tiles may carry the same letter: what counts is the word.
      const wordOf = (tiles: readonly number[]) => tiles.map((tile) => step.tiles[tile]).join('');
      return wordOf(answer) === wordOf(step.answer);
    }
    case 'talk':
      return answer === 'together' || answer === 'myself' ? true : null;
  }
}
