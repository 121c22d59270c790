/*
 * Runs `nurseryProgress` end to end against a learning service started inside the test process,
 * with no faked answers. Before each test the service is reset and a parent signs in through the
 * same account client that the calls use. Posts to `/dev/set` change how the service behaves, and
 * `/dev/log` tells which function versions were really called. The tests follow one turn from
 * opening to finish, then the fallback between versions and the refusal of a wrong age.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { exampleParents } from '../../service/families';
import { signInParent } from '../../service/testSignIn';
import type { Learner } from './progressCalls';

/**
 * `vi.mock` is lifted above the imports and its factory reads `service.address`, so the service
 * must be running by then. Port 0 lets the system pick a free port, which is why the address is
 * taken from the started service.
 */
const { service } = await vi.hoisted(async () => {
  const { startService } = await import('../../service/start');
  return { service: await startService({ port: 0 }) };
});

vi.mock('../platform/serviceOrigin', () => ({ serviceOrigin: service.address, allowsLocalService: true }));
// Never opened, but the hosted client insists on having one.
vi.stubGlobal('WebSocket', class {});

/**
 * Loaded dynamically because static imports would run before the `WebSocket` stub above is in
 * place.
 */
const { initializeAuth } = await import('../account/authClient');
const { nurseryProgress } = await import('./progressCalls');

const post = (path: string, body: object) =>
  fetch(service.address + path, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) });

let asha: Learner;
beforeEach(async () => {
  await post('/dev/reset', {});
  const session = await signInParent(service.address, exampleParents['Asha (3 years, Nursery)']);
  await (await initializeAuth()).client.auth.setSession(session);
  asha = { session, childId: '00000000-0000-4000-9000-000000000001', age: 3 };
});
afterAll(() => service.close());

/**
 * Without an activity this is a plain load, with one alone it opens the turn, and with a result it
 * finishes it.
 */
const call = (learner: Learner, activity?: string, result?: unknown[]) =>
  nurseryProgress(learner, new AbortController().signal, activity ? { activity, result } : undefined);
/**
 * Paths without a version vanish, as `flatMap` flattens the empty array; the rest keep the order
 * of the log. The pattern reads a single digit.
 */
const versionsCalled = async () => {
  const calls = (await (await fetch(`${service.address}/dev/log`)).json()) as { path: string }[];
  return calls.flatMap(({ path }) => /progress_v(\d)/.exec(path)?.[1] ?? []).map(Number);
};

test('a turn is started, finished and stays finished', async () => {
  const id = 'n3-1-pelu-colours';
  expect((await call(asha)).records).toEqual([]);
  expect((await call(asha, id)).records).toMatchObject([{ activity_id: id, completed_at: null }]);
  const finished = (await call(asha, id, ['red', 'yellow'])).records;
  expect(finished).toMatchObject([{ activity_id: id, completed_at: expect.any(String) }]);
  // Opening a finished turn again must not clear or move its end.
  expect((await call(asha, id)).records).toEqual(finished);

  // From here answers come without confirmed ends. Even the turn that was finished before is
  // refused, because `isSaved` judges only the answer to this call. The load afterwards still
  // shows its old end, beside the new turn that has none.
  await post('/dev/set', { confirmCompletions: false });
  for (const activity of ['n3-1-uvi-halves', id]) {
    await expect(call(asha, activity, ['apple'])).rejects.toThrow('Your save is still unconfirmed. Please try again.');
  }
  expect((await call(asha)).records).toMatchObject([finished[0], { completed_at: null }]);
});

const ageless = { age: null };
// Columns: title, changes to the learner, activity, versions the service has, versions expected to
// be called in order, and the message. In the last row version 6 is missing and week 6 is above 5,
// so version 5 is never called although it is there.
test.each([
  ['a known age knows one version', {}, undefined, [], [8], 'Age-based activities are waiting for the learning service update.'],
  ['a load skips the third version', ageless, undefined, [3], [6, 5, 4, 2], 'Your progress could not be loaded. Please try again.'],
  ['an early week is saved by any version', ageless, 'n3-2-pelu-first', [], [6, 5, 4, 3, 2], 'Your activity could not be saved. Please try again.'],
  ['week 5 needs a version that knows it', ageless, 'n5-*', [4], [6, 5], 'Week 5 is waiting for the learning service update.'],
  ['week 6 needs the sixth', ageless, 'n6-*', [5], [6], 'Week 6 is waiting for the learning service update.'],
])('%s', async (_, learner, activity, nurseryVersions, called, message) => {
  const { NURSERY_ACTIVITIES } = await import('../content/nursery/plan');
  // A trailing star stands for the first planned activity whose id begins with the part before it,
  // so `n5-*` needs no exact id.
  const id = activity?.endsWith('*') ? NURSERY_ACTIVITIES.find((one) => one.id.startsWith(activity.slice(0, -1)))!.id : activity;
  await post('/dev/set', { nurseryVersions });
  await expect(call({ ...asha, ...learner }, id)).rejects.toThrow(message);
  expect(await versionsCalled()).toEqual(called);
});

test('an age that the service does not share is no record to play by', async () => {
  await expect(call({ ...asha, age: 4 })).rejects.toThrow('Your activity age changed. Refresh and try again.');
});
