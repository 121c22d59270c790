/*
 * Runs the journey of lessons against a service over HTTP, then checks its two pure rules, the
 * opening day and the judging of an answer, on tables of examples. The HTTP tests sign in through
 * travel, whose helpers each send one request and give back a checked state or the code of a
 * refusal. Calls within such a test build on each other, since the service keeps the journey
 * between them.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { languageManifest } from '../src/content/journey/journey';
import type { LanguageStep } from '../src/content/journey/lesson';
import { validateJourneyCatalog, validateJourneyState } from '../src/practice/journey/journeyRecords';
import { exampleParents } from './families';
import { journeyStatus, judge, type Journey } from './journeyProgress';
import { startService } from './start';
import { signInParent } from './testSignIn';

let service: Awaited<ReturnType<typeof startService>>;
beforeEach(async () => {
  service = await startService({ port: 0 });
});
afterEach(() => service.close());

const children = { 'Asha (3 years, Nursery)': 1, 'Kabir (6 years, Class 1)': 2, Administrator: 3 };

/** Travels as one of the example families; each reply passes the app's own checks. */
async function travel(parent: keyof typeof children) {
  const { access_token: token } = await signInParent(service.address, exampleParents[parent]);
  const child = `00000000-0000-4000-9000-00000000000${children[parent]}`;
  // Without a body this is a GET, which takes its zone from the query; with one it is a POST,
  // which takes it from the body. Both name the same zone.
  const call = async (json?: object) => {
    const reply = await fetch(`${service.address}/api/learning/languages/children/${child}?language=en-IN&timezone=Asia/Kolkata`, {
      method: json ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: json && JSON.stringify({ timezone: 'Asia/Kolkata', ...json }),
    });
    const body = await reply.json();
    // A refusal comes back as its bare code, so a test can compare it with a string.
    return reply.ok ? validateJourneyState(body, 'en-IN') : (body.code as string);
  };
  return {
    read: () => call(),
    start: (lesson: number) => call({ action: 'start', lesson, step: 0, answer: null }),
    answer: (lesson: number, step: number, answer: unknown) => call({ action: 'answer', lesson, step, answer }),
  };
}

test('a lesson is kept step by step, ends with the fourth, and can be practised without changing anything', async () => {
  const { read, start, answer } = await travel('Asha (3 years, Nursery)');
  expect(await answer(1, 0, 1)).toBe('step_not_reached');
  expect(await start(2)).toBe('lesson_locked');
  expect(await start(1)).toMatchObject({ status: 'continue', lessons: { 1: { step: 0 } } });

  const { hint } = languageManifest.lessons[0]!.steps[0]!;
  expect(await answer(1, 0, 0)).toMatchObject({ correct: false, hint, saved: false, lessons: { 1: { step: 0 } } });
  expect(await answer(1, 0, 1)).toMatchObject({ correct: true, saved: true, lessons: { 1: { step: 1 } } });
  // One step is done, so place 1 comes next and place 2 would skip it.
  expect(await answer(1, 2, 0)).toBe('step_not_reached');
  expect(await answer(1, 1, 2)).toMatchObject({ correct: true });
  expect(await answer(1, 2, 0)).toMatchObject({ correct: true });
  // The reply was lost, and the child answers again.
  expect(await answer(1, 1, 2)).toMatchObject({ correct: true, saved: true, lessons: { 1: { step: 3 } } });

  const end = { correct: true, saved: true, status: 'locked', completed: 1 };
  expect(await answer(1, 3, 'together')).toMatchObject({ ...end, completed_now: true });
  // One lesson is finished before and after this repeat, so it is not announced as completed a
  // second time.
  expect(await answer(1, 3, 'together')).toMatchObject({ ...end, completed_now: false });

  // Starting the finished lesson marks it for practice, but the state told to the app leaves that
  // mark out, so both readings can be equal.
  const before = await read();
  expect(await start(1)).toMatchObject({ review: true });
  expect(await answer(1, 0, 1)).toMatchObject({ correct: true, review: true, saved: false });
  expect(await read()).toEqual(before);
});

test('an administrator opens every lesson and leaves no trace', async () => {
  const { read, start, answer } = await travel('Administrator');
  // Lesson 9 opens with nothing done before it. The status stays ready because an administrator's
  // journey is an empty list, made anew for each request.
  expect(await start(9)).toMatchObject({ admin_preview: true, status: 'ready' });
  expect(await answer(9, 3, 'myself')).toMatchObject({ correct: true, saved: false });
  expect(await read()).toMatchObject({ completed: 0, lessons: {} });
});

test('the lessons are told without their answers', async () => {
  const reply = await fetch(`${service.address}/api/learning/languages/catalog?language=hi-IN`);
  expect(validateJourneyCatalog(await reply.json(), 'hi-IN').map(({ id }) => id)).toContain('lj-v1-hi-10');
});

/**
 * Ten o'clock UTC on these March days is the same calendar day in Kolkata and in New York, so only
 * the moment asked about can fall on different days.
 */
const lesson = (day: string, finished = day) => ({ step: 4, begun: `${day}T10:00:00Z`, finished: `${finished}T10:00:00Z` });
const week = ['01', '02', '03', '04', '05'].map((day) => lesson(`2026-03-${day}`));
const slowWeek = [...week.slice(0, 4), lesson('2026-03-20')];

// After the name, a row gives journey, zone, moment, expected status and opening day. Kolkata is
// 5:30 ahead of UTC, so 18:29Z is 23:59 there and 18:31Z is 00:01 of the next day. In the last row
// the dates alone would say 15 March, but with no lesson left to open the day is null.
test.each<[string, Journey, string, string, string, string | null]>([
  ['at once', [], 'Asia/Kolkata', '2026-03-01T10:00:00Z', 'ready', null],
  ['tomorrow, at the child’s midnight', week.slice(0, 1), 'Asia/Kolkata', '2026-03-01T18:29:00Z', 'locked', '2026-03-02'],
  ['then', week.slice(0, 1), 'Asia/Kolkata', '2026-03-01T18:31:00Z', 'ready', null],
  ['later for a child in the west', week.slice(0, 1), 'America/New_York', '2026-03-01T18:31:00Z', 'locked', '2026-03-02'],
  ['where it was left', [{ step: 2, begun: '2026-03-01T10:00:00Z' }], 'Asia/Kolkata', '2026-04-01T10:00:00Z', 'continue', null],
  ['a week after the first', week, 'Asia/Kolkata', '2026-03-07T10:00:00Z', 'locked', '2026-03-08'],
  ['on the seventh day', week, 'Asia/Kolkata', '2026-03-08T10:00:00Z', 'ready', null],
  ['the next day after a slow week', slowWeek, 'Asia/Kolkata', '2026-03-20T12:00:00Z', 'locked', '2026-03-21'],
  ['once more lessons are there', [...week, ...week], 'Asia/Kolkata', '2026-03-09T10:00:00Z', 'coming-soon', null],
])('a journey goes on %s', (_, journey, zone, now, status, unlock_on) => {
  expect(journeyStatus(journey, zone, new Date(now))).toMatchObject({ status, unlock_on });
});

/**
 * Both pairs of tiles spell am, so [2, 3] must be right although the answer names [0, 1]. The cast
 * is needed because only the fields that judge reads are given.
 */
const build = { type: 'build', tiles: ['a', 'm', 'a', 'm'], answer: [0, 1] } as unknown as LanguageStep;
const choice = { type: 'choice', options: ['one', 'two'], answer: 1 } as unknown as LanguageStep;
const talk = { type: 'talk' } as LanguageStep;

// False is a wrong try, null an answer that the step could not have produced. Tile 0 used twice is
// null, while three different tiles spelling ama are merely wrong.
test.each<[string, LanguageStep, unknown, boolean | null]>([
  ['the right option', choice, 1, true],
  ['another option', choice, 0, false],
  ['no option of the step', choice, 2, null],
  ['the word', build, [0, 1], true],
  ['the same word of other tiles', build, [2, 3], true],
  ['the letters the wrong way round', build, [1, 0], false],
  ['one letter too many', build, [0, 1, 2], false],
  ['a tile used twice', build, [0, 0], null],
  ['a try with a grown-up', talk, 'together', true],
  ['anything else in its place', talk, 1, null],
])('%s is judged as it should be', (_, step, answer, verdict) => {
  expect(judge(step, answer)).toBe(verdict);
});
