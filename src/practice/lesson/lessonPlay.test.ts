/*
 * Checks the rules of a lesson without drawing anything: how moves change the state, when a child
 * may go on, when it is on trial and which mood the companion takes. The steps come from a real
 * lesson, so the expected answers depend on its content.
 */
import { expect, test } from 'vitest';
import { foundationLessons } from '../../content/foundation/foundations';
import { companionMood, isTrial, lessonStart, mayGoOn, playLesson, type LessonMove } from './lessonPlay';

/**
 * Plays the moves in order from the start of a lesson. Reduce also passes an index and the array,
 * which playLesson does not take.
 */
const after = (...moves: LessonMove[]) => moves.reduce(playLesson, lessonStart);
const steps = foundationLessons('en-IN')[1]!.steps;
const step = (type: string) => steps.find((one) => one.type === type);
/**
 * The tests count on the last step being a fresh line to read, and on the one before it being no
 * trial.
 */
const fresh = steps.at(-1);

test('a new step starts clean, but a companion that spoke goes on speaking', () => {
  // The hint accounts for the narration and the one replay. The pick, the tile and the hint itself
  // are gone after next.
  expect(after({ type: 'hint' }, { type: 'pick', choice: 1 }, { type: 'add', tile: 0 }, { type: 'next' })).toEqual({
    ...lessonStart,
    place: 1,
    narrating: true,
    replays: 1,
  });
});

test('a tile is used once', () => {
  const add = (tile: number): LessonMove => ({ type: 'add', tile });
  expect(after(add(2), add(0), add(2)).built).toEqual([2, 0]);
  expect(after(add(2), { type: 'clear' }, add(1)).built).toEqual([1]);
});

test('only a question waits, for its right answer', () => {
  // The right answer of this lesson's question is choice 1, hence the single true in third place.
  expect([null, 0, 1, 2].map((selected) => mayGoOn(step('choice'), selected))).toEqual([false, false, true, false]);
  expect(steps.filter((one) => !mayGoOn(one, null)).every(({ type }) => type === 'choice')).toBe(true);
});

test('a fresh line is the child’s own until help is asked for', () => {
  expect([isTrial(fresh, false), isTrial(fresh, true), isTrial(steps.at(-2), false)]).toEqual([true, false, false]);
});

const quiet = { phase: 'idle' };
// The rows also pin down which sign wins: loading comes before a judged answer, and a right answer
// before a failed voice.
test.each([
  ['the end', undefined, null, quiet, 'reaction-celebrate'],
  ['a line on its way', step('choice'), 1, { phase: 'loading' }, 'reaction-think'],
  ['a wrong answer', step('choice'), 0, { phase: 'speaking' }, 'reaction-encourage'],
  ['the right answer', step('choice'), 1, { phase: 'error', error: 'No voice.' }, 'reaction-approve'],
  ['a voice that failed', step('model'), null, { phase: 'error', error: 'No voice.' }, 'reaction-encourage'],
  ['a spoken line', step('build'), null, { phase: 'speaking' }, 'speaking'],
  ['the child’s turn', step('build'), null, quiet, 'reaction-listen'],
  ['something to look at', step('word'), null, quiet, 'reaction-present'],
] as const)('the companion answers %s', (_, at, selected, voice, mood) => {
  expect(companionMood(at, selected, voice)).toBe(mood);
});
