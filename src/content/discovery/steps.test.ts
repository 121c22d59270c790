/*
 * Checks how a lesson is laid out as steps, what is spoken at each of them, and how answers, first
 * tries and the whole lesson are judged. The fixtures grow out of each other: a plain chapter,
 * then a fuller one with a guide, a worked example and a workshop. Step lists are flattened to one
 * string, so a single comparison covers order, kind and index.
 */
import { expect, test } from 'vitest';
import type { DiscoveryLesson } from './lesson';
import { discoveryAnswerCorrect, discoveryComplete, discoverySpeech, discoverySteps, recordDiscoveryAttempt } from './steps';

const question = (transfer = false) => ({ prompt: 'Who?', scene: '', choices: [], answers: [0], hint: 'Look.', explanation: 'You!', transfer, visual: [] });
const step = (text: string) => ({ title: '', text, cues: [], participation: { en: '', hi: '' }, visual: [] });
const picture = { title: 'Fish', text: 'It swims.', visual: [] };
const base: DiscoveryLesson = { id: '', title: '', grade: 'class-3', subject: '', language: 'en', version: 1, kind: 'chapter', intro: 'Hello', goal: '', away: 'Go out', teaching: [step('One'), step('Two')], questions: [question(), question(true)] };
const full: DiscoveryLesson = {
  ...base,
  guide: [picture],
  worked: { title: '', text: 'How?', revealedText: 'So!', visual: [], revealedVisual: [] },
  workshop: { kind: 'fraction', prompt: 'Build', hint: 'Count' },
};

const named = (lesson: DiscoveryLesson) => discoverySteps(lesson).map(({ kind, index }) => `${kind} ${index}`).join(', ');

test('a starter teaches before each question but the one elsewhere, a chapter teaches first', () => {
  // Question 1 is the transfer one, so the teaching step that shares its index is left out.
  expect(named({ ...base, kind: 'starter' })).toBe('intro 0, teach 0, question 0, question 1, done 0');
  expect(named({ ...full, kind: 'starter', teaching: [] })).toBe('intro 0, question 0, question 1, done 0');
  expect(named({ ...base, guide: [] })).toBe('intro 0, teach 0, teach 1, question 0, question 1, done 0');
  expect(named(full)).toBe('intro 0, teach 0, teach 1, guide 0, worked 0, workshop 0, question 0, question 1, done 0');
});

// Rows with several context fields pin down which one wins: feedback over the hint, and a correct
// outcome over a request for help. The guide has one picture, so guideIndex 1 gives empty text.
test.each([
  ['teach', {}, 'One'],
  ['guide', {}, 'Fish It swims.'],
  ['guide', { guideIndex: 1 }, ''],
  ['worked', { workedRevealed: true }, 'So!'],
  ['workshop', { help: true }, 'Count'],
  ['workshop', { help: true, workshopFeedback: 'Nearly' }, 'Nearly'],
  ['question', {}, 'Who?'],
  ['question', { outcome: 'incorrect' }, 'Look.'],
  ['question', { outcome: 'correct', help: true }, 'You!'],
  ['done', {}, 'Go out'],
] as const)('on a step “%s” with %o she says “%s”', (kind, context, line) => expect(discoverySpeech(full, { kind, index: 0 }, context)).toBe(line));

// In the second row the length fits and each choice is an answer; only the repeated 2 makes it
// wrong.
test.each([
  [[0, 2], [2, 0], true],
  [[0, 2], [2, 2], false],
  [[0, 2], [0, 1, 2], false],
  [[1], [1], true],
  [[1], [], false],
])('answers %j, chosen %j', (answers, chosen, right) => expect(discoveryAnswerCorrect({ answers }, chosen)).toBe(right));

test('only first tries are recorded, and a lesson is complete once all is solved', () => {
  // The list starts with a failed, helped try at item 2, the workshop after questions 0 and 1. The
  // later right try at 2 is dropped, as is the second one at 0.
  const attempts = [2, 0, 1, 0].reduce((so, item) => recordDiscoveryAttempt(so, item, item > 0, false), recordDiscoveryAttempt([], 2, false, true));
  expect(attempts.map((attempt) => [attempt.question, attempt.correct])).toEqual([[2, false], [0, false], [1, true]]);
  // Two of the recorded first tries are wrong, yet the lesson is complete: being solved in the end
  // is what counts.
  expect(discoveryComplete(full, attempts, [2, 1, 0])).toBe(true);
  expect(discoveryComplete(full, attempts, [2, 1])).toBe(false);
  expect(discoveryComplete({ questions: [] }, [], [])).toBe(false);
});
