/*
 * Checks that a place in a lesson survives being saved and read back, and that a record which
 * contradicts itself or the lesson is turned down. The two tables lay small changes over one valid
 * draft taken from a fresh run, so a row shows just what differs. The later tests drive the moves
 * of a run by hand, then a place keeper whose first read fails, with a plain variable as its
 * storage.
 */
import { expect, test } from 'vitest';
import type { DiscoveryLesson, DiscoveryQuestion } from '../content/discovery/lesson';
import { discoverySteps } from '../content/discovery/steps';
import { createPlaceKeeper } from './placeKeeper';
import { askHint, build, choose, countTries, firstRun, goOn, judge } from './run';
import { draftOf, normalizeDiscoveryDraft, resumedRun, type DiscoveryDraft } from './savedPlace';

/**
 * Place 1 is the right answer, so the tables use [1] for a right choice and [2] for a wrong one.
 */
const question: DiscoveryQuestion = { prompt: '', scene: '', choices: ['1', '2', '3'].map((label) => ({ label, visual: [] })), answers: [1], hint: '', explanation: '', transfer: false, visual: [] };
/**
 * The workshop allows 10 pieces times 1 whole, so a record may hold 10 parts at most and 11 is
 * refused. The second question shares 2 blocks between 2 friends, which gives it baskets instead
 * of a choice.
 */
const lesson: DiscoveryLesson = {
  id: 'maths', title: '', grade: 'class-2', subject: '', language: 'en', version: 4, kind: 'chapter', intro: '', goal: '', away: '',
  teaching: [{ title: '', text: '', cues: [], participation: { en: '', hi: '' }, visual: [] }],
  workshop: { kind: 'equivalent', prompt: '', hint: '', pieces: 10, max_wholes: 1, target_num: 1, target_den: 2 },
  questions: [question, { ...question, visual: [{ type: 'learning-scene', scene: { kind: 'share', object: 'block', total: 2, friends: 2 }, label: '' }] }],
};
const steps = discoverySteps(lesson);
/**
 * Places in the list of steps, which are not item numbers. The questions are items 0 and 1 and the
 * workshop is item 2, because stepOf numbers it after the questions although its step comes before
 * theirs.
 */
const at = { teach: 1, workshop: 2, question: 3, share: 4, done: 5 };
const normal = (draft: unknown) => normalizeDiscoveryDraft(draft, lesson, steps);
const start = draftOf(firstRun(lesson), lesson);
const tried = (item: number, correct = true) => ({ question: item, correct, helped: false });

test.each<[string, object]>([
  ['at its start', {}],
  ['on the last explorer picture', { modelIndex: 7 }],
  ['half-way through a choice', { index: at.question, selected: [2] }],
  ['after a wrong answer', { index: at.question, selected: [2], outcome: 'incorrect', attempts: [tried(0, false)] }],
  ['after a right answer', { index: at.question, selected: [1], outcome: 'correct', attempts: [tried(0)], solved: [0] }],
  ['after a right model', { index: at.workshop, parts: 5, outcome: 'correct', attempts: [tried(2)], solved: [2] }],
  ['while sharing', { index: at.share, sharing: [1, null] }],
  ['after a fair share', { index: at.share, sharing: [1, 0], outcome: 'correct', attempts: [tried(1)], solved: [1] }],
  ['at its end', { index: at.done, attempts: [tried(0), tried(1), tried(2)], solved: [0, 1, 2] }],
])('a lesson is resumed %s', (_, place) => {
  const draft = { ...start, ...place };
  // The extra key has to be gone afterwards, since a normalized record holds known fields alone.
  expect(normal({ ...draft, more: 1 })).toEqual(draft);
  const { sharing } = draft as DiscoveryDraft;
  // A run has no baskets in it, so they are handed to draftOf separately; without them the sharing
  // rows could not come back equal.
  expect(draftOf(resumedRun(draft, lesson), lesson, sharing)).toEqual(draft);
});

test.each<[string, unknown]>([
  ['nothing', null],
  ['another form', { revision: 2 }],
  ['another version of the lesson', { lessonVersion: 3 }],
  ['a step beyond the end', { index: steps.length }],
  ['a choice on a teaching step', { index: at.teach, selected: [0] }],
  ['one choice twice', { index: at.question, selected: [1, 1] }],
  ['a wrong answer called right', { index: at.question, selected: [2], outcome: 'correct', attempts: [tried(0)], solved: [0] }],
  ['a right answer called wrong', { index: at.question, selected: [1], outcome: 'incorrect', attempts: [tried(0)] }],
  ['a right answer that was never solved', { index: at.question, selected: [1], outcome: 'correct', attempts: [tried(0)] }],
  ['an outcome without a try', { index: at.question, selected: [2], outcome: 'incorrect' }],
  ['an outcome of a teaching step', { index: at.teach, outcome: 'correct' }],
  ['a question too many', { attempts: [tried(3)] }],
  ['a solved question without a try', { solved: [0] }],
  ['an end with something unsolved', { index: at.done, attempts: [tried(0)], solved: [0] }],
  ['more pieces than there are', { parts: 11 }],
  ['a guide picture that is not there', { guideIndex: 1 }],
  ['an explorer picture that can’t be', { modelIndex: 8 }],
  ['baskets where nothing is shared', { index: at.question, sharing: [null, null] }],
  ['a choice where things are shared', { index: at.share, selected: [0] }],
  ['a verdict on things still on the tray', { index: at.share, sharing: [1, null], outcome: 'incorrect', attempts: [tried(1, false)] }],
])('a record with %s is no place in this lesson', (_, place) => expect(normal(place && { ...start, ...(place as object) })).toBeNull());

test('what was once tried with help stays so', () => {
  const wrong = judge(choose(firstRun(lesson), 0, question), 0, false);
  // The right answer adds item 0 to the solved ones, but its first, wrong attempt stays on record.
  const right = judge(choose(wrong, 1, question), 0, true);
  // toBe asks for the very same object: after a right answer a further choice makes no new state.
  expect(choose(right, 2, question)).toBe(right);
  const hinted = judge(askHint(goOn(right, steps)), 1, true);
  // Item 0 was wrong at first and item 1 had a hint, so both count as supported. goOn clears the
  // help between steps, which lets item 2 count as done alone.
  expect(countTries(judge(goOn(hinted, steps), 2, true))).toEqual({ alone: 1, supported: 2 });
  const built = build(firstRun(lesson), lesson.workshop!, 'part', 4);
  expect([built.workshop?.parts, build(judge(built, 2, true), lesson.workshop!, 'more').workshop?.parts]).toEqual([5, 5]);
});

test.each([
  ['farther on', 3, { index: 3 }, 3],
  ['behind the child', 0, null, 1],
])('a place that could not be read at first and turns up %s', async (_, stored, resumed, kept) => {
  let record: unknown = { ...start, index: stored };
  const keeper = createPlaceKeeper({
    read: () => Promise.reject(new Error('locked')),
    // Hands the updater the stored record, as the keeper expects, and falls back to the plain
    // place when there is none.
    write: async (place, updater = () => place) => void (record = updater(record)),
    valid: normal,
  });
  await expect(keeper.open()).rejects.toThrow();
  // The first place after a failed read is just remembered, so the record must still be the stored
  // one.
  await keeper.keep(start);
  expect(record).toMatchObject({ index: stored });
  // Stored place 3 is not behind 1, so it is kept and given back. Stored place 0 is behind, so 1
  // is written and null comes back.
  const found = await keeper.keep({ ...start, index: 1 });
  expect(found && { index: found.index }).toEqual(resumed);
  expect(record).toMatchObject({ index: kept });
  // The doubt is settled by now, so 2 is written even over the farther place 3.
  await keeper.keep({ ...start, index: 2 });
  expect(record).toMatchObject({ index: 2 });
});
