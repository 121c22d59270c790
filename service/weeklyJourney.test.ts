/*
 * Drives a running service over HTTP through a child's weeks: thank-you moments, activity
 * sessions, the opening of weeks and a change of class. learn signs a parent in and returns a
 * function that calls the weekly routes for one child, while dev moves the service's clock or
 * changes its settings. The order of calls within a test matters, as later ones build on what the
 * service has kept from earlier ones.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { NURSERY_EDITION, NURSERY_ACTIVITIES } from '../src/content/nursery/plan';
import { weeklyActivities } from '../src/content/weekly/lookups';
import { isWeeklyJourney } from '../src/weekly/journeyShape';
import type { WeeklyJourneyState } from '../src/weekly/journeyState';
import { currentJourneyWeek } from '../src/weekly/weekRules';
import { exampleParents } from './families';
import { startService } from './start';
import { signInParent } from './testSignIn';

let service: Awaited<ReturnType<typeof startService>>;
// Tests move the clock and switch settings, so each starts a service of its own; port 0 lets the
// system choose a free port.
beforeEach(async () => {
  service = await startService({ port: 0 });
});
afterEach(() => service.close());

const dev = (path: string, body: object) => fetch(`${service.address}/dev/${path}`, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) });

/**
 * child becomes the last digit of the child's id, so it must be a single digit.
 */
async function learn(parent: keyof typeof exampleParents, child: number, class_level = 'class-1') {
  const { access_token: token } = await signInParent(service.address, exampleParents[parent]);
  // With json, even an empty {}, this is a POST that carries the class in its body; without it, a
  // GET with the class in the query. A refusal is returned like any other reply, so tests can read
  // its code.
  return async (action: string, json?: object) => {
    const reply = await fetch(`${service.address}/api/learning/weekly/children/00000000-0000-4000-9000-00000000000${child}${action}${json ? '' : `?class_level=${class_level}`}`, {
      method: json ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: json && JSON.stringify({ class_level, ...json }),
    });
    const body = (await reply.json()) as WeeklyJourneyState & { code: string; completed_count: number };
    if (reply.ok && action !== '/history') expect(isWeeklyJourney(body)).toBe(true);
    return body;
  };
}

const first = weeklyActivities('class-1', 1)[0]!;
const answers = first.questions.map(({ answer }) => answer);
const acknowledged = { manner_acknowledged: true, away_acknowledged: true };

test('after the thank-you moment an activity is saved once, however often the reply is lost', async () => {
  const call = await learn('Kabir (6 years, Class 1)', 2);
  const activity = `/activities/${first.id}`;
  expect((await call('')).prayer).toMatchObject({ required: true, started: false });
  expect((await call(`${activity}/start`, {})).code).toBe('prayer_required');
  await call('/prayer/start', {});
  expect((await call('/prayer/finish', { acknowledged: true })).prayer).toMatchObject({ required: false });

  const { session_id } = await call(`${activity}/start`, {});
  // A second start gives the session already kept, so a lost reply does not strand the child.
  expect((await call(`${activity}/start`, {})).session_id).toBe(session_id);
  // From an app whose questions were written anew since.
  const end = { session_id, answers: answers.map((answer) => (answer + 1) % 3), ...acknowledged };
  // Answers are compared in number, not with the right ones: the shifted ones, where 0 became 1
  // and 2 became 0, pass below, while one too few is refused.
  expect((await call(`${activity}/finish`, { ...end, answers: answers.slice(1) })).code).toBe('answers_incomplete');
  await dev('set', { confirmCompletions: false });
  // While completions are not confirmed nothing is recorded, and the same call can still succeed
  // later.
  expect(await call(`${activity}/finish`, end)).toMatchObject({ saved: false, completed: [] });
  await dev('set', { confirmCompletions: true });
  expect(await call(`${activity}/finish`, end)).toMatchObject({ saved: true, completed: [first.id] });
  expect(await call(`${activity}/finish`, end)).toMatchObject({ saved: true, completed: [first.id] });
  expect((await call('/history')).completed_count).toBe(1);
});

test('a thank-you moment that began before midnight can be finished after it', async () => {
  const call = await learn('Kabir (6 years, Class 1)', 2);
  await call('/prayer/start', {});
  // 86,400,000 ms are one day. The moment begun the day before is not done yet, so it may be
  // finished and counts for the new day.
  await dev('clock', { now: Date.now() + 86_400_000 });
  expect(await call('/prayer/finish', { acknowledged: true })).toMatchObject({ saved: true, prayer: { required: false } });
  // Counted from the real time again, so this is one day after the finish. That moment is done,
  // and a new day needs a new start.
  await dev('clock', { now: Date.now() + 2 * 86_400_000 });
  expect((await call('/prayer/finish', { acknowledged: true })).code).toBe('prayer_not_started');
});

test('the second week opens seven days after the first, and others wait for their activities', async () => {
  const call = await learn('Kabir (6 years, Class 1)', 2);
  const { weeks } = await call('');
  // The first call sets today as the anchor, so week 2 waits for its date and not for its content.
  expect(weeks.slice(0, 2)).toMatchObject([{ locked: false }, { locked: true, reason: 'date', published: true }]);
  expect(weeks.map(({ published }) => published)).toEqual(weeks.map(({ number }) => weeklyActivities('class-1', number).length > 0));
  expect((await call('/activities/w2-class-1-numbers/start', {})).code).toBe('week_locked');
  // The week opens on the seventh day itself, as its date only has to be no later than today.
  await dev('clock', { now: Date.now() + 7 * 86_400_000 });
  const later = await call('');
  expect(currentJourneyWeek(later)).toBe(2);
  expect(later.prayer.required).toBe(true);
});

test('another class is not this child’s, and an administrator sees all and leaves no trace', async () => {
  expect((await (await learn('Kabir (6 years, Class 1)', 2, 'class-2'))('')).code).toBe('class_changed');
  const call = await learn('Administrator', 3, 'lkg');
  // In a preview neither the date nor the missing thank-you moment stops a start, and no session
  // is made.
  const state = await call('/activities/w2-lkg-numbers/start', {});
  expect(state).toMatchObject({ admin_preview: true, session_id: null, saved: false, prayer: { required: false } });
  expect(state.weeks.slice(0, 2).map(({ locked }) => locked)).toEqual([false, false]);
});

test('only the administrator moves a child to another class at once, and what was learned in the old one goes', async () => {
  const ask = async (parent: keyof typeof exampleParents, path: string, json?: object) => {
    const { access_token: token } = await signInParent(service.address, exampleParents[parent]);
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
    return fetch(service.address + path, { method: json ? 'POST' : 'GET', headers, body: json && JSON.stringify(json) });
  };
  const child = '00000000-0000-4000-9000-000000000003';
  const move = { child_id: child, previous_class: 'nursery', class_level: 'ukg', confirmed: true };
  const path = '/api/learning/designated-admin';
  const begin = { p_child: child, p_edition: NURSERY_EDITION, p_activity: NURSERY_ACTIVITIES[0]!.id, p_result: null };
  // The same call without an activity serves to read the records.
  const turns = async () => (await (await ask('Administrator', '/rest/v1/rpc/tembari_nursery_progress_v8', { ...begin, p_activity: null })).json()).records;
  await ask('Administrator', '/rest/v1/rpc/tembari_nursery_progress_v8', begin);
  expect(await turns()).toHaveLength(1);
  expect((await ask('Kabir (6 years, Class 1)', `${path}/capability`)).status).toBe(403);
  expect((await ask('Kabir (6 years, Class 1)', `${path}/class-switch`, move)).status).toBe(403);
  expect((await ask('Administrator', `${path}/class-switch`, { ...move, confirmed: false })).status).toBe(422);
  expect((await ask('Administrator', `${path}/class-switch`, move)).ok).toBe(true);
  // The child is in ukg by now, so the previous_class of this move no longer fits.
  expect((await ask('Administrator', `${path}/class-switch`, move)).status).toBe(409);
  // Back in nursery, empty records show that the old progress was dropped and not just hidden
  // while the child was in ukg.
  expect((await ask('Administrator', `${path}/class-switch`, { ...move, previous_class: 'ukg', class_level: 'nursery' })).ok).toBe(true);
  expect(await turns()).toEqual([]);
});
