/*
 * These tests run the service over real HTTP and play the app against it. Each test gets its own
 * service and data folder, signs in through the choice of families, and uses the session's token
 * for both the Supabase client and plain requests. What a test expects to outlast a restart must
 * be in the data file, because closing and starting again within a test keeps nothing else. Such a
 * test assigns the new service to the shared variable, so that later calls and the final cleanup
 * reach the one that runs.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createClient } from '@supabase/supabase-js';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { bindAuthoredAudioTransport } from '../src/audio/served/authoredAudio';
import { createAuthoredAudioBackendTransport } from '../src/audio/served/authoredAudioBackend';
import { getLessonNarration } from '../src/audio/served/lessonNarration';
import { addChild, createFamily, exampleParents } from './families';
import { publishableKey } from './service';
import { signInPage } from './signInPage';
import { startService } from './start';
import { chooseFamily, exchangeCode, signInAddress, signInParent } from './testSignIn';

type Running = Awaited<ReturnType<typeof startService>>;

/**
 * Set before each test and read by `start` only when it is called, so a restart within a test
 * finds the same data file.
 */
let folder: string;
let service: Running;
/**
 * Port 0 lets the system choose a free port. A restarted service may therefore have another
 * address, which is why the helpers read `service.address` at each call instead of keeping it.
 */
const start = () => startService({ port: 0, dataFile: join(folder, 'data.json') });

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'tembari-service-'));
  service = await start();
});
afterEach(async () => {
  // The service closes before its folder goes, so that nothing still has the data file in use.
  await service.close();
  await rm(folder, { recursive: true });
});

/**
 * The client keeps the address it was made with, so make a new one after a restart. The session
 * stays in memory and no timer renews it, which leaves each refresh to the test. `options` come
 * last and can replace what stands above them.
 */
const hosted = (options: object = {}) =>
  createClient(service.address, publishableKey, {
    auth: { persistSession: false, autoRefreshToken: false },
    // Never opened, but the client insists on having one.
    realtime: { transport: class {} as never },
    ...options,
  });

/**
 * Without a token no Authorization header is sent at all, which is how a test calls as somebody
 * who isn't signed in.
 */
const send = (path: string, body: unknown, token?: string, method = 'POST') =>
  fetch(service.address + path, {
    method,
    headers: { 'Content-Type': 'application/json', ...(token ? { Authorization: `Bearer ${token}` } : {}) },
    body: JSON.stringify(body),
  });

/**
 * Gives the parameters of the return address: `code` when the family was let in, `error` when it
 * was not.
 */
const choose = (family: string) => chooseFamily(signInAddress(service.address), family);
const exchange = (code: string | null, proof?: string) => exchangeCode(service.address, code, proof);

/**
 * Each call with 'new' makes another family. `database` sends the session's token by the
 * `accessToken` option, and a Supabase client made that way throws when its `auth` is used. Tests
 * that need `auth` therefore make a plain `hosted()` client and hand it the session.
 */
async function signIn(family: string) {
  const session = await signInParent(service.address, family);
  return { session, database: hosted({ accessToken: async () => session.access_token }), token: session.access_token };
}

test('a code is good for one exchange, by the device that started the sign-in', async () => {
  const asha = exampleParents['Asha (3 years, Nursery)'];
  // The 108 characters are within the 43 to 128 that the token route accepts, so the first try
  // fails because it doesn't match the challenge, not because of its form. It still uses up the
  // code, so the second try fails even without the wrong proof.
  const stolen = (await choose(asha)).get('code');
  expect((await exchange(stolen, 'x'.repeat(108))).status).toBe(400);
  expect((await exchange(stolen)).status).toBe(400);

  const code = (await choose(asha)).get('code');
  expect((await exchange(code)).status).toBe(200);
  expect((await exchange(code)).status).toBe(400);

  expect((await choose('')).get('error')).toBe('access_denied');
  // A return address on another host is answered with a page instead of a redirect, so no code
  // ever travels there.
  expect((await fetch(signInAddress(service.address, 'https://elsewhere.example/google-return'))).status).toBe(400);
});

test('a family comes back once it has saved something, and not through a tunnel', async () => {
  const { session: unsaved } = await signIn('new');
  const { session: saved, database } = await signIn('new');
  // Saving a phone number is the only difference between the two families when the service stops.
  await database.rpc('tembari_set_parent_phone', { p_phone: '+919876543210', p_profile: {} });
  await service.close();
  service = await start();

  const address = signInAddress(service.address);
  const page = await (await fetch(address)).text();
  // Each family's button carries its id as its value, so searching the page for the id tells
  // whether the family is offered.
  expect([saved, unsaved].map(({ user }) => page.includes(user.id))).toEqual([true, false]);
  expect((await choose(saved.user.id)).has('code')).toBe(true);
  // Leaving a family off the page is not enough: its id, posted by hand, must be refused as well.
  expect((await choose(unsaved.user.id)).get('error')).toBe('access_denied');

  // The header makes the request count as https. For such requests the service empties its list of
  // families made here, so the id is neither shown nor accepted.
  const tunnel = { 'X-Forwarded-Proto': 'https' };
  expect(await (await fetch(address, { headers: tunnel })).text()).not.toContain(saved.user.id);
  expect((await chooseFamily(address, saved.user.id, tunnel)).get('error')).toBe('access_denied');
});

test('the sign-in page tells families apart, and shows their names as text', async () => {
  // `end` becomes the last four digits of the number. Without a nickname the family has no child,
  // and without an age that fact is missing from its text.
  const family = (end: number, nickname?: string, age?: number) => {
    const made = createFamily({ metadata: { parent_phone: `+91987654${end}`, child_age: age } });
    if (nickname) addChild(made, nickname, 1, 'fox', 'nursery');
    return made;
  };
  // The first two would read alike and so show their phone endings. The third shares their name
  // but has no age, so its text is already its own. The last has no child, and then the phone
  // ending is the only fact to show.
  const page = String(await signInPage([family(3210, 'Tara', 4), family(3211, 'Tara', 4), family(3212, 'Tara'), family(3213, '<b>"Tara"', 2), family(3214)]));
  // Joins the name inside `bdi` to the facts after it. The fixed choices have labels without
  // `bdi`, so only the five families passed in match.
  expect([...page.matchAll(/<bdi>(.*?)<\/bdi>(.*?)<\/span>/g)].map(([, name, facts]) => name! + facts)).toEqual([
    'Tara (4 years, Nursery, phone ending in 3210)',
    'Tara (4 years, Nursery, phone ending in 3211)',
    'Tara (Nursery)',
    '&lt;b&gt;&quot;Tara&quot; (2 years, Nursery)',
    'Family (phone ending in 3214)',
  ]);
});

test('a parent stays signed in when the service starts again', async () => {
  const { session } = await signIn('new');
  await service.close();
  service = await start();
  const client = hosted();
  // The service finds the session by its refresh token, so this works only if the session was kept
  // in the data file.
  const { data, error } = await client.auth.refreshSession(session);
  expect(error).toBeNull();
  expect(data.user?.id).toBe(session.user.id);

  // A local sign-out removes this one session from the store. From then on both its refresh token
  // and its access token are refused.
  await client.auth.signOut({ scope: 'local' });
  expect((await client.auth.refreshSession(session)).error?.code).toBe('refresh_token_not_found');
  expect((await send('/api/account/onboarding', {}, data.session!.access_token)).status).toBe(401);
});

test('a new family has its child after the sign-up form, and every answer agrees', async () => {
  const { session, database, token } = await signIn('new');
  expect((await database.rpc('tembari_mobile_startup')).data).toMatchObject({ account: { children: [], learning_child_id: null } });
  // Before the form is saved this call is a conflict; the same call succeeds further down, once a
  // phone number and profile are there.
  expect((await send('/api/account/onboarding', {}, token)).status).toBe(409);

  const profile = {
    child_age: 4,
    child_nickname: 'तारा',
    child_class: 'nursery',
    tembari_learning_stage: 'dadova-ravidivi',
    tembari_google_profile: true,
    tembari_cloud_notice: '2026-09-v1',
    tembari_onboarding_version: '2026-10-weekly-v1',
  };
  // Every try sends the whole profile, so only the phone number decides between refusal and
  // success. PostgREST reads a code of PT and three digits as the HTTP status: PT422 means 422,
  // PT409 means 409.
  const save = (phone: string) => database.rpc('tembari_set_parent_phone', { p_phone: phone, p_profile: profile });
  expect((await save('12345')).error).toMatchObject({ code: 'PT422', message: 'invalid_parent_phone' });
  expect((await save('+916000000001')).error).toMatchObject({ code: 'PT409', message: 'parent_phone_in_use' });
  expect((await save('+919876543210')).error).toBeNull();
  expect((await send('/api/account/onboarding', {}, token)).status).toBe(200);

  const { data: snapshot } = await database.rpc('tembari_mobile_startup');
  // The id is made by the service, so the test takes it from one place and checks that the child,
  // the age and the learning stage all refer to it.
  const child = snapshot.account.learning_child_id;
  expect(snapshot).toMatchObject({
    owner_id: session.user.id,
    account: { children: [{ id: child, parent_id: session.user.id, nickname: 'तारा', grade: 1 }] },
    class_selection: { class_level: 'nursery' },
    profile_metadata: { child_age_child: child, tembari_learning_stage_child: child, tembari_onboarding_complete: true },
  });

  const client = hosted();
  await client.auth.setSession(session);
  const { data } = await client.auth.updateUser({ data: { tembari_parent_welcome_done: true } });
  const { data: later } = await database.rpc('tembari_mobile_startup');
  // Full equality, unlike the looser matches above: the account record and the startup answer must
  // give the same metadata, with nothing extra on either side.
  expect(data.user?.user_metadata).toEqual(later.profile_metadata);
});

test('a parent reaches no other family’s child', async () => {
  const { database, token, session } = await signIn(exampleParents['Asha (3 years, Nursery)']);
  // Signs in as the second family only to learn the id of a child that really exists; an invented
  // id could be refused for the wrong reason.
  const { data: kabir } = await (await signIn(exampleParents['Kabir (6 years, Class 1)'])).database.rpc('tembari_mobile_startup');
  const child = kabir.account.learning_child_id;

  expect((await send(`/api/companions/children/${child}/preference`, { buddy: 'uvi' }, token, 'PUT')).status).toBe(404);
  expect((await database.rpc('tembari_save_child', { p_id: child, p_nickname: 'Mine', p_grade: 1, p_avatar: 'fox' })).error?.code).toBe('42501');
  // The parent is the caller and only the child belongs to somebody else, so checking `parent_id`
  // alone would let this row through. 42501 is PostgreSQL's code for insufficient privilege.
  const row = { child_id: child, parent_id: session.user.id, class_level: 'lkg' };
  expect((await database.from('tembari_class_selections').upsert(row, { onConflict: 'child_id' })).error?.code).toBe('42501');
  expect((await fetch(`${service.address}/api/learning/account`)).status).toBe(401);
  // With redirects followed, fetch would return the page at the end and the Location header would
  // be lost.
  const page = await fetch(`${service.address}/api/parent-community/app`, { redirect: 'manual' });
  expect(page.headers.get('Location')).toBe('/login');
});

test('voice consent is for the published text alone and can be withdrawn', async () => {
  const { database } = await signIn(exampleParents['Asha (3 years, Nursery)']);
  const { data: snapshot } = await database.rpc('tembari_mobile_startup');
  const child = snapshot.account.learning_child_id;
  const { voiceDisclosureVersion: version } = await (await fetch(`${service.address}/api/learning/web-config`)).json();
  const set = (grant: boolean, accepted: string | null) =>
    database.rpc('tembari_set_voice_consent', { p_child: child, p_grant: grant, p_purpose: 'tavro_conversation', p_ack_version: accepted });
  // A limit of two is enough to tell one active consent from a duplicate, which is what granting
  // twice must not leave behind.
  const active = async () =>
    (await database.from('tembari_child_voice_consents').select('id').eq('child_id', child).eq('disclosure_version', version).is('withdrawn_at', null).limit(2)).data;

  // An outdated version must fail and also leave no row, hence the check of the table after the
  // error.
  expect((await set(true, 'an older text')).error).not.toBeNull();
  expect(await active()).toEqual([]);
  expect((await set(true, version)).data).toMatchObject({ child_id: child, effective: true, disclosure_version: version });
  await set(true, version);
  expect(await active()).toHaveLength(1);
  await set(false, null);
  expect(await active()).toEqual([]);
});

test('companions speak any sentence of the app, and what they said once is kept', { timeout: 30_000 }, async () => {
  const { token, database } = await signIn(exampleParents['Asha (3 years, Nursery)']);
  const child = (await database.rpc('tembari_mobile_startup')).data.account.learning_child_id;
  // Reads the address at each call, so the transport bound once below still works after the
  // restart. The fixed headers come after those passed in and win over them.
  const call = (path: string, { headers, json, method }: { headers?: object; json?: unknown; method?: string } = {}) =>
    fetch(service.address + path, {
      method,
      headers: { ...headers, Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: json === undefined ? undefined : JSON.stringify(json),
    }).then((reply) => reply.json());
  bindAuthoredAudioTransport(createAuthoredAudioBackendTransport(call as Parameters<typeof createAuthoredAudioBackendTransport>[0]));

  // The app's own loader checks every field, the digest, the size and the word times.
  const narrate = (text: string, language: 'en' | 'hi', audioPolicy: 'saved_only' | 'saved_first_dynamic', companion = 'pelu') =>
    getLessonNarration(text, companion, language, { 'X-Tembari-Child': child }, new AbortController().signal, {
      audioPolicy,
      authoredAudio: { feature: 'foundation_practice', contentScope: 'practice', authorizationScope: `parent/${child}` },
    });

  // Kept as a tuple so that it can be spread into the first two parameters of `narrate`.
  const line = ['Shaabaash!', 'hi'] as const;
  expect(await narrate('Welcome, Mom and Dad, to Tembari!', 'en', 'saved_only')).toMatchObject({ generated: false, priorGeneration: false });
  // The same line is asked for three times: nothing is saved yet, then it is generated, then after
  // a restart the saved sound answers and says that it was generated earlier.
  await expect(narrate(...line, 'saved_only', 'uvi')).rejects.toMatchObject({ code: 'audio_unavailable' });
  expect(await narrate(...line, 'saved_first_dynamic', 'uvi')).toMatchObject({ aligned: true, generated: true });
  await service.close();
  service = await start();
  expect(await narrate(...line, 'saved_only', 'uvi')).toMatchObject({ generated: false, priorGeneration: true });
});

test('a fault answers for a route as often as asked, and the log tells what was called', async () => {
  // The fault names `/api/account` and still answers for the longer path below it. With `times: 1`
  // it is spent after one call, so the second reaches the ordinary check and gets 401.
  await send('/dev/fault', { path: '/api/account', status: 503, body: { code: 'busy' }, times: 1 });
  expect((await send('/api/account/onboarding', { a: 1 })).status).toBe(503);
  expect((await send('/api/account/onboarding', {})).status).toBe(401);
  // The list is exact: calls to `/dev` are left out, and a call answered by a fault is logged with
  // the fault's status.
  expect(await (await fetch(`${service.address}/dev/log`)).json()).toEqual([
    { method: 'POST', path: '/api/account/onboarding', body: { a: 1 }, status: 503 },
    { method: 'POST', path: '/api/account/onboarding', body: {}, status: 401 },
  ]);
});

/**
 * 5000 levels, far beyond the 20 that `sentBody` lets through.
 */
const nested = '['.repeat(5000) + ']'.repeat(5000);

// The third row shows that the declared type doesn't spare a body from the depth check, since JSON
// is tried first. The last holds 500,000 times five characters and two quotes, 2,500,002 bytes,
// which is over the limit of 2,000,000.
test.each([
  ['a nested profile', 'PUT', '/auth/v1/user', `{"data":{"child_age":${nested}}}`, 'application/json', 400],
  ['a nested result', 'POST', '/rest/v1/rpc/tembari_nursery_progress_v8', `{"p_result":${nested}}`, 'application/json', 400],
  ['a nested text that calls itself a sound', 'PUT', '/auth/v1/user', `{"data":${nested}}`, 'audio/mp4', 400],
  ['a heap of words from a stranger', 'POST', '/api/account/onboarding', `"${'word '.repeat(500_000)}"`, 'application/json', 413],
])('%s is refused, and nobody else notices', async (_, method, path, body, type, status) => {
  const { database, token } = await signIn(exampleParents['Asha (3 years, Nursery)']);
  const reply = await fetch(service.address + path, { method, headers: { 'Content-Type': type, Authorization: `Bearer ${token}` }, body });
  expect(reply.status).toBe(status);
  // An ordinary call has to save and be logged afterwards, which a kept nested body would prevent.
  expect((await database.rpc('tembari_accept_notice', { p_version: '2026-09-v1' })).error).toBeNull();
  expect(await (await fetch(`${service.address}/dev/log`)).json()).toContainEqual(expect.objectContaining({ path: '/rest/v1/rpc/tembari_accept_notice' }));
});

test('a parent gets neither another family’s phone number nor an invitation afterwards', async () => {
  const { database, session } = await signIn(exampleParents['Asha (3 years, Nursery)']);
  const before = (await database.rpc('tembari_mobile_startup')).data.profile_metadata;
  const wanted = { parent_phone: '+916000000002', tembari_invited_by: '1123456789AB' };
  const client = hosted();
  await client.auth.setSession(session);
  await client.auth.updateUser({ data: wanted });
  // The family's own number is passed as the phone, so the call succeeds, while the number and
  // invitation inside the profile must be dropped without an error.
  expect((await database.rpc('tembari_set_parent_phone', { p_phone: before.parent_phone, p_profile: wanted })).error).toBeNull();
  expect((await database.rpc('tembari_mobile_startup')).data.profile_metadata).toEqual(before);
});

/** A browser names the host by itself, and `fetch` lets nobody change it. */
async function statusUnder(headers: Record<string, string>, address: string) {
  const reply = await new Promise<IncomingMessage>((resolve, reject) => get(address, { headers }, resolve).on('error', reject));
  // The body is read and thrown away, because a reply left unread holds on to its connection.
  reply.resume();
  return reply.statusCode;
}

// Under a foreign host name only a phone's address over https passes. The third row fails although
// page and host agree, the fourth because it came over http, the fifth because its target is a web
// page.
test.each([
  ['a phone', {}, 'tembari://google-return', 200],
  ['a phone through a tunnel', { Host: 'tunnel.example', 'X-Forwarded-Proto': 'https' }, 'tembari://google-return', 200],
  ['a page whose name leads to this machine', { Host: 'elsewhere.example' }, 'http://elsewhere.example/google-return', 400],
  ['such a page that calls itself a phone', { Host: 'elsewhere.example' }, 'tembari://google-return', 400],
  ['such a page that calls itself a tunnel', { Host: 'elsewhere.example', 'X-Forwarded-Proto': 'https' }, 'https://elsewhere.example/google-return', 400],
])('the choice of families answers %s with %o and %s as %i', async (_, headers: Record<string, string>, redirect, status) => {
  expect(await statusUnder(headers, signInAddress(service.address, redirect))).toBe(status);
});

test.each([
  ['a test', {}, 200],
  ['the app’s own page', { Origin: 'own' }, 200],
  ['a page from elsewhere', { Origin: 'https://elsewhere.example' }, 403],
  ['a page whose name leads to this machine', { Host: 'elsewhere.example' }, 403],
])('the means of tests answer %s with %o as %i', async (_, headers: Record<string, string>, status) => {
  // The table is built before any service runs, so 'own' stands in until the address is known.
  const own = { ...headers, ...(headers.Origin === 'own' && { Origin: service.address }) };
  expect(await statusUnder(own, `${service.address}/dev/log`)).toBe(status);
});
