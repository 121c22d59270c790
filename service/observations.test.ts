/*
 * Runs the app's observer against the service's own routes within one process. The stubbed `fetch`
 * notes each request, hands it to a Hono app and may then drop the reply, so a test can see what
 * the service kept as well as what the observer believes. Family, settings, call list and the rule
 * for lost replies are shared by the tests and set anew before each one.
 */
import { Hono } from 'hono';
import { beforeEach, expect, test, vi } from 'vitest';
import { weeklyActivity } from '../src/content/weekly/lookups';
import { observedItems } from '../src/weekly/observations/catalog';
import { createWeeklyActivityObserver, type WeeklyObserverOptions } from '../src/weekly/observations/observer';
import { api } from './api';
import { exampleParents, type Family } from './families';
import { openObservationLogs } from './observationLog';
import type { Service } from './service';
import { createStore } from './store';
import { openSession, sessionReply } from './tokens';

// Vitest moves this mock ahead of the imports, so the client loaded below builds its addresses on
// localhost.
vi.mock('../src/platform/serviceOrigin', () => ({ serviceOrigin: 'http://localhost', allowsLocalService: true }));
const { authorizedRequest, bindAuthorization, publicRequest } = await import('../src/api/client');

const id = 'w1-class-1-numbers';
const { activity } = weeklyActivity(id)!;
const [first] = activity.questions;
/**
 * The observer sends this session, and the child's record must hold the same one, or the service
 * refuses the event.
 */
const session = crypto.randomUUID();
let family: Family;
let settings: Service['settings'];
/** Method and path of each call, and what becomes of its reply on the way back. */
let calls: string[];
let loseReply: (call: string) => boolean;
vi.spyOn(console, 'warn').mockReturnValue();

beforeEach(() => {
  const store = createStore();
  // The routes read this same object at each request, so a test can switch observations off after
  // the app is built.
  settings = { observations: true } as Service['settings'];
  const app = new Hono().route('/api', api({ store, settings, now: () => new Date() } as Service));
  calls = [];
  loseReply = () => false;
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
    const call = `${init.method} ${new URL(address).pathname.slice('/api/learning/v2/'.length)}`;
    calls.push(call);
    // The service has done its work before the reply is dropped. A lost reply therefore leaves the
    // event kept, unlike a request that never arrived.
    const reply = await app.request(address, init);
    if (loseReply(call)) throw new TypeError('network');
    return reply;
  });
  family = store.kept.families.find((one) => one.id === exampleParents['Kabir (6 years, Class 1)'])!;
  family.children[0]!.weeks = { 'class-1': { anchor: '2027-01-01', sessions: { [id]: session }, completed: {} } };
  const { access_token: token } = sessionReply(store, openSession(store, family));
  bindAuthorization(async () => ({ token, owner: family.id, epoch: 1 }), () => true);
});

const observe = (more: Partial<WeeklyObserverOptions> = {}) =>
  createWeeklyActivityObserver({
    owner: family.id,
    child_id: family.children[0]!.id,
    class_level: 'class-1',
    session_id: session,
    activity_id: id,
    adminPreview: false,
    items: observedItems(id, activity.questions),
    uuid: () => crypto.randomUUID(),
    publicRequest,
    authorizedRequest,
    isCurrent: () => true,
    // Only the first question is current, so what is reported for place 1 must not reach the
    // service.
    isItemCurrent: (place) => place === 0,
    ...more,
  });
/**
 * Reads the service's side: the trials of each class log, flattened into one list of kept events.
 */
const told = () => Object.values(family.children[0]!.observations ?? {}).flatMap((log) => log.trials().flat());
const kept = () => told().map(({ event }) => event.event_type);

test('a question is told as it went, in order, and judged by what came before the answer', async () => {
  const observer = observe();
  expect(await observer.start()).toBe(true);
  // Picks a wrong choice among the first three: a right answer of 2 gives 0, and 0 gives 1.
  observer.responseSubmitted(0, (first.answer + 1) % 3);
  observer.presented(0, 'hint', first.hint, 'incorrect_response');
  expect(observer.presented(0, 'hint', first.hint, 'incorrect_response')).toBeNull();
  expect(observer.presented(0, 'hint', 'Another hint.', 'user_action')).toBeNull();
  // The pattern cuts the hint after its first sentence: "Look here. Then count." would give "Look
  // here."
  const said = { line: `Let’s look again. ${first.hint}`, text: first.hint.match(/^.+?[.!?](?= |$)/)![0], playing: true, utteranceKey: '1' };
  // Three positions of the same playback give one event, at 0.2: position 0 is too early, and 0.4
  // is already told.
  const heard = [0, 0.2, 0.4].map((position) => observer.hintPlayback(0, { ...said, position })?.event_type);
  expect(heard).toEqual([undefined, 'hint_audio_started', undefined]);
  observer.responseSubmitted(1, 0);
  observer.adultHelpReported(0, 'learner');
  expect(observer.adultHelpReported(0, 'learner')).toBeNull();
  observer.responseSubmitted(0, first.answer);
  await observer.flush();
  expect(kept()).toEqual(['response_submitted', 'hint_presented', 'hint_audio_started', 'adult_help_reported', 'response_submitted']);
  expect(observer.snapshot(0)).toMatchObject({ pending_event_ids: [], observation_coverage: 'partial' });
  // The last answer is event 5, and nothing before it is missing. The wrong answer makes one prior
  // response; the hint was presented but not requested.
  expect(observer.snapshot(0)!.receipts.at(-1)).toMatchObject({ ack_through_seq: 5, support: { prior_response_count: 1, adult_help_reported: true, hint_requested_before_response: false } });
});

test('an event whose answer was lost is asked about before it is sent again', async () => {
  const observer = observe();
  await observer.start();
  // The counter goes down only for calls of the given method, because `&&` stops at the first
  // mismatch. With `lose(1, 'POST')` the first POST loses its reply and the next one gets through.
  const lose = (times: number, method: string) => (loseReply = (call) => call.startsWith(method) && times-- > 0);
  const next = async () => {
    calls = [];
    await observer.flush();
    return calls.map((call) => call.split('/')[0]);
  };
  lose(1, 'POST');
  observer.responseSubmitted(0, 0);
  await vi.waitFor(() => expect(kept()).toHaveLength(1));
  // The event was kept, so asking about it settles the matter and no second POST follows.
  expect(await next()).toEqual(['GET operations']);
  expect(observer.snapshot(0)!.pending_event_ids).toEqual([]);

  // This one never arrived.
  lose(1, 'POST');
  observer.responseSubmitted(0, 1);
  await vi.waitFor(() => expect(kept()).toHaveLength(2));
  const [earlier, lost] = told();
  // Puts back a record with the first event alone, as if the second had never come. The observer's
  // question then finds nothing, and it sends the event again.
  family.children[0]!.observations = openObservationLogs([earlier]);
  expect(await next()).toEqual(['GET operations', 'POST events']);
  expect(told().at(-1)!.event).toEqual(lost!.event);
});

test.each<[string, () => Partial<WeeklyObserverOptions>, number]>([
  ['a grown-up looks around', () => ({ adminPreview: true }), 0],
  ['there is no session', () => ({ session_id: '' }), 0],
  ['the service does not want to know', () => ((settings.observations = false), {}), 1],
  ['the service means another question', () => ({ items: observedItems(id, [...activity.questions.slice(0, 2), { ...first, hint: 'New.' }]) }), 2],
])('nothing is told when %s', async (_, change, asked) => {
  // `change` runs here and not in the table, because the settings it alters are made anew before
  // each test. The table's number is how many calls go out before the observer gives up.
  const observer = observe(change());
  expect(await observer.start()).toBe(false);
  expect(observer.responseSubmitted(0, 0)).toBeNull();
  expect(calls).toHaveLength(asked);
});
