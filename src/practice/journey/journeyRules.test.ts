/*
 * Checks which journey states and catalogues are let in, which lessons may be opened, and which
 * line the companion says. Each table starts from a sound record and lays a small change over it,
 * so a row shows just what makes the difference. The validators run on plain objects, while the
 * rules get their records by a cast, without validation.
 */
import { expect, test } from 'vitest';
import { validateJourneyCatalog, validateJourneyState, type LanguageJourneyState, type LanguageStep } from './journeyRecords';
import { journeyCanStart, languageJourneyLine } from './journeyRules';

/**
 * Step 4 is the record of a finished lesson, since each lesson has four steps.
 */
const done = { step: 4 };
/**
 * Sound as it stands: two lessons finished, the third ready and still without a record.
 */
const ready = { language: 'en-IN', status: 'ready', completed: 2, next_lesson: 3, lessons: { 1: done, 2: done }, timezone: 'Asia/Kolkata', unlock_on: null };
const ten = Object.fromEntries(Array.from({ length: 10 }, (_, index) => [index + 1, done]));

// The last column tells whether the changed state is accepted. A row changes several fields where
// they depend on each other, as status, completed and next_lesson do when everything is done.
test.each<[string, object, boolean]>([
  ['the next lesson is ready', {}, true],
  ['it opens on a real day', { status: 'locked', unlock_on: '2028-02-29' }, true],
  ['it opens on no day', { status: 'locked' }, false],
  ['it opens in a month that no year has', { status: 'locked', unlock_on: '2027-13-01' }, false],
  ['it opens on a day that the year lacks', { status: 'locked', unlock_on: '2027-02-29' }, false],
  ['nothing is said of its day', { unlock_on: undefined }, false],
  ['a lesson is under way', { status: 'continue', lessons: { 1: done, 2: done, 3: { step: 3 } } }, true],
  ['a lesson is under way without a record', { status: 'continue' }, false],
  ['the next lesson has a record before it began', { lessons: { 1: done, 2: done, 3: { step: 0 } } }, false],
  ['a finished lesson lacks a step', { lessons: { 1: done, 2: { step: 3 } } }, false],
  ['a lesson is numbered “01”', { lessons: { '01': done, 2: done } }, false],
  ['a later lesson has a record', { lessons: { 1: done, 2: done, 4: done } }, false],
  ['the lessons come as a list', { completed: 0, next_lesson: 1, lessons: [] }, false],
  ['everything is done', { status: 'coming-soon', completed: 10, next_lesson: 11, lessons: ten }, true],
  ['everything is done, and yet another one is ready', { completed: 10, next_lesson: 11, lessons: ten }, false],
  ['it is the other language’s', { language: 'hi-IN' }, false],
])('a journey where %s', (_, change, sound) => {
  // Kept as a function, because toThrow has to make the call itself to catch the error.
  const read = () => validateJourneyState({ ...ready, ...change }, 'en-IN');
  // Only the changed fields are compared, which shows that they come through validation unaltered.
  if (sound) expect(read()).toMatchObject(change);
  else expect(read).toThrow('Your journey progress could not load. Please retry.');
});

/**
 * All four places of a lesson share this one step. The repeated id passes, since only the ids of
 * lessons must differ.
 */
const step = { id: 'a', type: 'choice', title: '', teaching: 'teaching', prompt: '', hint: 'hint', options: ['a', 'b'] };
const lessons = Array.from({ length: 10 }, (_, index) => ({
  id: `lesson ${index + 1}`,
  language: 'en-IN',
  number: index + 1,
  week: index < 5 ? 1 : 2,
  day: (index % 5) + 1,
  title: '',
  goal: '',
  words: [],
  steps: [step, step, step, step],
}));
/**
 * The change lands on index 5, which is lesson 6. That is why week 1 is wrong there, and why the
 * id “lesson 1” makes a double.
 */
const catalogue = (change: object = {}, all: readonly object[] = lessons) => ({
  version: 'language-journey-v1',
  published_weeks: 2,
  lessons: all.map((lesson, index) => (index === 5 ? { ...lesson, ...change } : lesson)),
});

test.each<[string, object]>([
  ['one lesson is missing', catalogue({}, lessons.slice(1))],
  ['a lesson comes twice', catalogue({ id: 'lesson 1' })],
  ['a lesson stands in the wrong week', catalogue({ week: 1 })],
  ['a lesson tells its answer', catalogue({ steps: [{ ...step, answer: null }, step, step, step] })],
  ['a question leaves no choice', catalogue({ steps: [{ ...step, options: ['a'] }, step, step, step] })],
])('no lesson is shown when %s', (_, catalog) => {
  // The unchanged catalogue must pass first; otherwise a refusal would prove nothing about the
  // change.
  expect(validateJourneyCatalog(catalogue(), 'en-IN')).toHaveLength(10);
  expect(() => validateJourneyCatalog(catalog, 'en-IN')).toThrow('The language lessons could not load. Please retry.');
});

test.each<[string, object, number[]]>([
  ['ready', {}, [1, 2, 3]],
  ['locked', { status: 'locked' }, [1, 2]],
  ['looked at by an administrator', { admin_preview: true }, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]],
])('lessons that open while the journey is %s', (_, change, open) => {
  // The cast skips validation: “locked” without a day would be refused there, but journeyCanStart
  // does not look at the day.
  const state = { ...ready, ...change } as unknown as LanguageJourneyState;
  // Tries 0 to 11, so the numbers just outside the journey are covered at both ends.
  expect(Array.from({ length: 12 }, (_none, number) => number).filter((number) => journeyCanStart(state, number))).toEqual(open);
});

test.each([
  ['the task at first', {}, 'teaching'],
  ['the hint that was asked for', { help: true }, 'hint'],
  ['the service’s own hint for a mistake', { correct: false, hint: 'look again' }, 'look again'],
  ['praise, whatever was asked before', { correct: true, help: true, hint: 'look again' }, 'Lovely effort! Let’s take the next little step.'],
])('the companion says %s', (_, moment, line) => {
  // The step's own texts are “teaching” and “hint”, so the expected line tells which source was
  // chosen.
  expect(languageJourneyLine(step as LanguageStep, 'en-IN', moment)).toBe(line);
});
