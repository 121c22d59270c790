/*
 * Plays one practice while the module loads and sends its event log over HTTP to a service that is
 * started anew for each test. The tests share the log and send it whole or with one part changed.
 * The first follows it through consent, replay, reading and deletion; the next ones check that a
 * changed practice is refused and leaves nothing behind.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { playExplore } from '../src/parent/explore/play';
import type { ExploreScope } from '../src/parent/explore/record';
import { exampleParents } from './families';
import { startService } from './start';
import { signInParent } from './testSignIn';

const kabir = 'Kabir (6 years, Class 1)';
/**
 * The same ids that exampleId gives the children of the example families: 1 for Asha, 2 for Kabir.
 */
const [ashasChild, kabirsChild] = [1, 2].map((number) => `00000000-0000-4000-9000-00000000000${number}`);
const scope: ExploreScope = { owner: exampleParents[kabir], child: kabirsChild!, classId: 'class-1', locale: 'en', selectedCompanion: 'pelu' };

let service: Awaited<ReturnType<typeof startService>>;
let call: (action: string, body?: object) => Promise<{ status: number; body: unknown }>;
beforeEach(async () => {
  service = await startService({ port: 0 });
  const { access_token: token } = await signInParent(service.address, exampleParents[kabir]);
  // The test’s own body is spread last, so that it can put another child in the place of Kabir’s.
  call = async (action, body = {}) => {
    const reply = await fetch(`${service.address}/functions/v1/rupo-explore-private`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ action, child: kabirsChild, ...body }),
    });
    return { status: reply.status, body: await reply.json() };
  };
});
afterEach(() => service.close());

/** Everything that a practice may hold: help, a wrong set, other choices, the spoken word, a pause and an end. */
const store = playExplore(scope, [['picnic', 'park', 'apple', 2], ['play', 'build', 'block', 3, 1], ['garden', 'sunny', 'stone', 2, 2, true], ['picnic', 'garden', 'banana', 1]]);
store.pause();
store.resume();
store.dispatch({ kind: 'finish' });
const { sessionId, packHash, replayEvents: events } = store.getSnapshot();
const practice = { sessionId, packHash, events, adultAssisted: false };

test('an allowed practice is played again, read, marked and deleted', async () => {
  expect(await call('capabilities')).toMatchObject({ body: { enabled: true, consentActive: false, contentHash: packHash } });
  await call('consent', { granted: true });
  expect(await call('reconcile', practice)).toMatchObject({ body: { verification: 'server-replayed', sessionId, eventCount: events.length } });
  const [online] = (await call('read')).body as { attempts: object[] }[];
  const told = ['validity', 'correctness', 'firstValid', 'support', 'modality', 'kind'] as const;
  // Arrays must match in length too, so an attempt too many or too few fails the comparison below.
  const judged = store.getSnapshot().evidence.filter(({ validity }) => validity === 'valid');
  expect(online!.attempts).toMatchObject(judged.map((entry) => Object.fromEntries(told.map((name) => [name, entry[name]]))));

  // Sending the session again replaces it, and the later false does not undo the earlier true.
  await call('reconcile', { ...practice, adultAssisted: true });
  await call('reconcile', practice);
  expect(await call('read')).toMatchObject({ body: [{ sessionId, adultAssisted: true }] });
  await call('consent', { granted: false });
  // Without consent nothing new is taken, but what is already kept stays until it is deleted.
  expect((await call('reconcile', practice)).status).toBe(403);
  expect((await call('read')).body).toHaveLength(1);
  await call('delete');
  expect((await call('read')).body).toEqual([]);
});

const move = events.findIndex(({ kind }) => kind === 'move');
/**
 * Copies the one event at this place and leaves the shared log alone. A payload is replaced whole,
 * which is why the row with the target spreads the old one first.
 */
const changed = (place: number, change: object) => events.map((event, index) => (index === place ? { ...event, ...change } : event));
// Each row overrides part of a valid practice. The service answers 422 both for a body that the
// schema refuses and for a log that cannot be replayed.
test.each<[string, object, number]>([
  ['another parent’s child', { child: ashasChild }, 404],
  ['another pack', { packHash: '0'.repeat(64) }, 409],
  ['a gap in the numbers', { events: events.filter((_, place) => place !== 3) }, 422],
  ['a tenth object among five', { events: changed(move, { payload: { index: 9 } }) }, 422],
  ['a set that was never drawn', { events: changed(1, { kind: 'submit' }) }, 422],
  ['a quantity beyond the child', { events: changed(0, { payload: { ...events[0]!.payload, target: 5 } }) }, 422],
])('a practice with %s is refused', async (_, change, status) => {
  await call('consent', { granted: true });
  expect(await call('reconcile', { ...practice, ...change })).toMatchObject({ status });
  expect((await call('read')).body).toEqual([]);
});

test('the log of calls knows them', async () => {
  await call('read');
  // One fitting entry is enough, whatever else was logged.
  expect(await (await fetch(`${service.address}/dev/log`)).json()).toContainEqual(expect.objectContaining({ path: '/functions/v1/rupo-explore-private', status: 200 }));
});
