import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { exampleParents } from '../../service/families';
import { chooseFamily, signInParent } from '../../service/testSignIn';
import { deviceFiles } from '../platform/__mocks__/keyValueStore';

/**
 * Vitest lifts mock factories above the imports, so whatever they use has to be made in this
 * hoisted block. Port 0 lets the system pick a free port, and browser is an object so that the
 * mock can change its address later.
 */
const { service, browser } = await vi.hoisted(async () => {
  const { startService } = await import('../../service/start');
  return { service: await startService({ port: 0 }), browser: { address: '' } };
});

vi.mock('../platform/serviceOrigin', () => ({ serviceOrigin: service.address, allowsLocalService: true }));
// No page is opened. The address is kept in browser.address, where codeFor picks it up to play the
// parent's part.
vi.mock('../platform/signInBrowser', () => ({
  signInReturnAddress: 'tembari://google-return',
  openSignInPage: async (address: string) => void (browser.address = address),
}));
// Never opened, but the hosted client insists on having one.
vi.stubGlobal('WebSocket', class {});
vi.spyOn(console, 'warn').mockReturnValue();
// The hosted client writes its own failures there, besides giving them back.
vi.spyOn(console, 'error').mockReturnValue();

const asha = exampleParents['Asha (3 years, Nursery)'];
const kabir = exampleParents['Kabir (6 years, Class 1)'];

/**
 * Steers the service itself. These calls do not show up in its log, as the first test proves by
 * finding the log empty right after a reset.
 */
const dev = (path: string, body?: object) =>
  fetch(`${service.address}/dev/${path}`, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body ?? {}) });
/**
 * The fields in more are spread last. With times the fault is used up after that many requests;
 * tests that leave it out count on it lasting for the requests that follow.
 */
const fault = (path: string, status: number, more: object = {}) => dev('fault', { path, status, ...more });
/**
 * A request is logged as soon as it arrives, with status 0 until it has been answered. Tests can
 * therefore wait for a request that is still being held back.
 */
const calls = async (): Promise<{ path: string; body: unknown; status: number }[]> => (await fetch(`${service.address}/dev/log`)).json();

/**
 * Holds what each account.start() gave back, so that an app can be stopped by the next start or by
 * the end of the test.
 */
const stops: (() => void)[] = [];

/** Starts the app anew on the same device. */
async function startApp() {
  // The former app has to stop first, or it would go on reacting to the same device and service
  // beside the new one.
  while (stops.length) stops.pop()!();
  // Without this the import below would give back the modules already loaded, along with the state
  // of the former app. For the same reason tests import authClient or the api client after opening
  // the app they belong to.
  vi.resetModules();
  const { createAccount } = await import('./createAccount');
  const account = createAccount();
  stops.push(account.start());
  return account;
}
type App = Awaited<ReturnType<typeof startApp>>;

/**
 * Waits until the start has settled, well or badly: ready also becomes true when the family could
 * not be restored. A test that needs to act during the start uses startApp, or leaves this promise
 * waiting.
 */
async function openApp() {
  const account = await startApp();
  await vi.waitFor(() => expect(account.current().ready).toBe(true), 10_000);
  return account;
}

/**
 * Needs a startGoogle before it, because that is what fills browser.address.
 */
const codeFor = async (family: string) => (await chooseFamily(browser.address, family)).get('code')!;

/**
 * The order matters: startGoogle opens the page, codeFor chooses the family there, and
 * finishGoogle trades the code for a session. An invite is handed over at the first step, long
 * before a profile exists.
 */
async function signIn(app: App, family: string, invite?: string) {
  await app.current().startGoogle(invite);
  await app.current().finishGoogle(await codeFor(family));
}

/**
 * Spreads each file into pairs of key and value and then into single texts, so an id is found
 * whether it is part of a key or of a value. A file holding a → 1 and b → 2 gives the four lines
 * a, 1, b, 2.
 */
const textsOnDevice = () => [...deviceFiles.values()].flatMap((file) => [...file]).flat().join('\n');

beforeEach(async () => {
  deviceFiles.clear();
  await dev('reset');
});
// Also runs after a failed test, so a moved clock or a running app does not reach the next one.
afterEach(() => {
  vi.useRealTimers();
  while (stops.length) stops.pop()!();
});
afterAll(() => service.close());

test('a signed-in family is there again after a restart, and gone from the device after signing out', async () => {
  let app = await openApp();
  expect(app.current()).toMatchObject({ session: null, error: null, profileRestoreError: null });
  expect(await calls()).toEqual([]);
  const { saveFamilyNames } = await import('../storage/familyNames');
  // Plants something of another family, to show further down that signing out removes the things
  // of one parent and not the whole store.
  await saveFamilyNames('another-parent', 'another-child', []);
  await signIn(app, asha);
  expect(app.current()).toMatchObject({ classLevel: 'nursery', child: { nickname: 'Asha' }, parentUnlocked: true, needsGoogleProfile: false });
  await app.current().setProfileLanguage('hi');

  app = await openApp();
  // The session is kept here because current() no longer has it after signing out, and its user id
  // is needed to search the device.
  const { session, child, profileLanguage } = app.current();
  expect({ nickname: child?.nickname, profileLanguage }).toEqual({ nickname: 'Asha', profileLanguage: 'hi' });

  await app.current().signOut();
  expect(app.current()).toMatchObject({ session: null, account: null, child: null, profileLanguage: 'en' });
  expect(textsOnDevice()).not.toContain(session!.user.id);
  expect(textsOnDevice()).toContain('another-parent');
  expect((await openApp()).current().session).toBeNull();
});

test('without a network a signed-in family waits, and comes back with the app', async () => {
  const first = await openApp();
  await signIn(first, asha);
  const deviceOwner = first.current().session!.user.id;
  // Two failures cover the start and the refresh made by hand below, so the return to the app is
  // the first try that finds the service answering.
  await fault('/api/learning/web-config', 503, { times: 2 });

  const app = await openApp();
  const restMessage = expect.stringContaining('taking a little rest');
  expect(app.current()).toMatchObject({ session: null, deviceOwner, reconnecting: true, profileRestoreError: restMessage });
  const { authorizedRequest } = await import('../api/client');
  await expect(authorizedRequest('/api/stories')).rejects.toMatchObject({ code: 'network' });
  // Not awaited yet, so that the state in the middle of the attempt can be seen: busy, and still
  // reconnecting.
  const trying = app.current().refresh();
  expect(app.current()).toMatchObject({ busy: true, reconnecting: true });
  await expect(trying).rejects.toThrow();
  expect(app.current().profileRestoreError).toEqual(restMessage);

  const { setAppActive } = await import('../platform/__mocks__/appState');
  // Going away first makes the next line a real return, which is what sets off another restore.
  setAppActive(false);
  setAppActive(true);
  await vi.waitFor(() => expect(app.current()).toMatchObject({ child: { nickname: 'Asha' }, reconnecting: false, profileRestoreError: null }));
});

test('a family that could not be opened can still sign out, and leaves nothing', async () => {
  const first = await openApp();
  await signIn(first, asha);
  const owner = first.current().session!.user.id;
  await fault('/api/learning/web-config', 503);
  const app = await openApp();
  // The session is null at this point, since the start could not open the family. Signing out must
  // work from what the device still holds and clear that as well.
  await app.current().signOut();
  expect(app.current()).toMatchObject({ ready: true, session: null, profileRestoreError: null });
  expect(textsOnDevice()).not.toContain(owner);
});

test('a parent who signs out while the service keeps a start waiting waits no longer', async () => {
  await signIn(await openApp(), asha);
  // A day later the stored token has run out, so the start has to renew it. Faking Date alone
  // leaves timers and requests running in real time.
  vi.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, toFake: ['Date'] });
  await dev('fault', { path: '/auth/v1/token', delayMs: 800, times: 1 });
  // openApp would wait for ready, and that is just what the held renewal delays.
  const app = await startApp();
  const renewal = async () => (await calls()).find(({ path }) => path.includes('grant_type=refresh_token'));
  await vi.waitFor(async () => expect(await renewal()).toBeDefined());
  await app.current().signOut();
  expect(app.current()).toMatchObject({ ready: true, session: null, error: null });
  // Status 0 shows that the renewal was still unanswered when signOut had finished, so signing out
  // did not wait for it.
  expect(await renewal()).toMatchObject({ status: 0 });
  // Its late answer would reach into the next test.
  await vi.waitFor(async () => expect(await renewal()).toMatchObject({ status: 200 }));
});

test('a session that the service has ended takes the family’s things with it', async () => {
  const first = await openApp();
  await signIn(first, asha);
  const { id } = first.current().session!.user;
  vi.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, toFake: ['Date'] });
  // This answer says outright that the session is gone. That sets it apart from the answers in the
  // next test, which must leave the family's things where they are.
  await fault('/auth/v1/token', 400, { body: { code: 400, error_code: 'refresh_token_not_found', msg: 'Invalid Refresh Token' } });
  const app = await openApp();
  await vi.waitFor(() => expect(textsOnDevice()).not.toContain(id));
  expect(app.current()).toMatchObject({ session: null, error: 'Your session could not be restored. Please sign in again.' });
});

// None of these answers says that the session has ended, not even the 200 with an empty body.
// Taking one for a refusal would sign a family out because of a café's Wi-Fi page.
test.each([
  ['a crowded service', { status: 429 }],
  ['a page in place of an answer', { status: 403, body: '<!doctype html><title>Welcome to our Wi-Fi</title>' }],
  ['a missing route', { status: 404 }],
  ['a request that took too long', { status: 408 }],
  ['a status that nobody knows', { status: 540 }],
  ['an empty answer', { status: 200, body: {} }],
])('%s ends no session, and trying again really asks it', async (_, answer) => {
  const first = await openApp();
  await signIn(first, asha);
  const { id } = first.current().session!.user;
  vi.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, toFake: ['Date'] });
  // The delay leaves time to move the clock while the renewal is under way. With times at 1, the
  // refresh at the end meets the real service.
  await dev('fault', { path: '/auth/v1/token', ...answer, times: 1, delayMs: 300 });
  const opening = openApp();
  await vi.waitFor(async () => expect((await calls()).at(-1)?.path).toContain('grant_type=refresh_token'));
  // The library itself tries for half a minute.
  vi.setSystemTime(Date.now() + 31_000);
  const app = await opening;
  expect(app.current().profileRestoreError).toMatch('Could not reach Tembari.');
  expect(textsOnDevice()).toContain(id);
  await app.current().refresh();
  expect(app.current()).toMatchObject({ child: { nickname: 'Asha' }, profileRestoreError: null });
});

test('a token that only the device believes in is renewed, at a start and under way', async () => {
  await signIn(await openApp(), asha);
  // Adds to the faked time, so two calls with 10 put the clock twenty minutes on.
  const later = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);
  vi.useFakeTimers({ toFake: ['Date'] });
  const refusal = { times: 1, body: { code: 'bad_jwt', msg: 'token is expired' } };
  later(10);
  // By the device's clock the token is still good after ten minutes, so nothing but this refusal
  // can prompt a renewal.
  await fault('/auth/v1/user', 401, refusal);
  const app = await openApp();
  expect(app.current()).toMatchObject({ child: { nickname: 'Asha' }, profileRestoreError: null });
  later(10);
  await fault('/api/account/profile', 401, refusal);
  const { authorizedRequest } = await import('../api/client');
  expect(await authorizedRequest('/api/account/profile')).toHaveProperty('username');
  // One renewal belongs to the start and one to the request. The sign-in itself uses another grant
  // and is not counted.
  expect((await calls()).filter(({ path }) => path.includes('grant_type=refresh_token'))).toHaveLength(2);
});

test('what the service refuses because of its token is asked once more with a new one, and nothing else is', async () => {
  const app = await openApp();
  await signIn(app, asha);
  const classes = '/rest/v1/rpc/tembari_class_change';
  const renewals = async () => (await calls()).filter(({ path }) => path.includes('grant_type=refresh_token'));
  const asked = async () => (await calls()).filter(({ path }) => path === classes).length;
  const list = () => app.current().classChange('list');
  vi.useFakeTimers({ now: Date.now() + 10 * 60_000, toFake: ['Date'] });
  // Both lists are refused, and the delay keeps them under way together. With the refusal at
  // /auth/v1/user that makes three calls in need of a new token, and they have to share a single
  // renewal.
  await fault(classes, 401, { times: 2, delayMs: 300 });
  await fault('/auth/v1/user', 403, { times: 1, body: { code: 403, error_code: 'bad_jwt', msg: 'token is expired' } });
  expect(await Promise.all([list(), list(), app.current().setLearningStage('dadova-ravidivi')])).toEqual([[], [], undefined]);
  expect(app.current().learningStage).toBe('dadova-ravidivi');
  expect(await renewals()).toHaveLength(1);

  const before = await asked();
  await fault(classes, 500, { times: 1 });
  await expect(list()).rejects.toThrow('Please retry in a moment.');
  // A 500 has nothing to do with the token, so the call is made once and not repeated.
  expect(await asked()).toBe(before + 1);
  vi.setSystemTime(Date.now() + 10 * 60_000);
  await fault(classes, 401);
  await expect(list()).rejects.toThrow('Please retry in a moment.');
  // The 500 took one ask. The lasting 401 takes two, the first and one more with the renewed
  // token, which makes before + 3. A second refusal ends it instead of starting a loop.
  expect(await asked()).toBe(before + 3);
  await expect(list()).rejects.toThrow('Please retry in a moment.');
  // The call above was refused as well, yet the count stays at 2: a token that has just been
  // renewed is not renewed again. Moving the clock another ten minutes makes the third renewal
  // possible.
  expect(await renewals()).toHaveLength(2);

  vi.setSystemTime(Date.now() + 10 * 60_000);
  await dev('fault', { path: '/auth/v1/token', delayMs: 300, times: 1 });
  // The expectation is attached before anything is awaited, so the rejection during signOut does
  // not count as unhandled.
  const left = expect(list()).rejects.toMatchObject({ code: 'account_changed' });
  await vi.waitFor(async () => expect(await renewals()).toHaveLength(3));
  await app.current().signOut();
  await left;
  // The last two list() calls added just two asks between them. The one overtaken by signing out
  // was not sent again for a family that had left.
  expect(await asked()).toBe(before + 5);
});

test('with a token that ran out and no network a request says so soon, and the next one finds the network', async () => {
  await signIn(await openApp(), asha);
  const { authorizedRequest } = await import('../api/client');
  vi.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, toFake: ['Date'] });
  // The library tries at once and after 0.2, 0.6, 1.4, 3 and 6.2 seconds: too late for this request.
  await fault('/auth/v1/token', 503, { times: 5 });
  await expect(authorizedRequest('/api/account/profile')).rejects.toMatchObject({ code: 'network' });
  expect(await authorizedRequest('/api/account/profile')).toHaveProperty('username');
});

test('once the network is back the next request goes through, though the token ran out without one', async () => {
  await signIn(await openApp(), asha);
  const { authorizedRequest } = await import('../api/client');
  vi.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, toFake: ['Date'] });
  // The single failure is held for 300 ms, so that the clock can pass the library's half minute
  // before the answer comes. The next request then finds the fault used up.
  await fault('/auth/v1/token', 503, { times: 1, delayMs: 300 });
  const request = () => authorizedRequest('/api/account/profile');
  const failing = expect(request()).rejects.toMatchObject({ code: 'network' });
  await vi.waitFor(async () => expect((await calls()).at(-1)?.path).toContain('grant_type=refresh_token'));
  // The library itself tries for half a minute.
  vi.setSystemTime(Date.now() + 31_000);
  await failing;
  expect(await request()).toHaveProperty('username');
});

test('after a start without a network a renewed token alone opens no family, but coming back to the app does', async () => {
  await signIn(await openApp(), asha);
  vi.useFakeTimers({ now: Date.now() + 24 * 60 * 60 * 1000, toFake: ['Date'] });
  await fault('/auth/v1/token', 503, { times: 1, delayMs: 300 });
  const opening = openApp();
  await vi.waitFor(async () => expect((await calls()).at(-1)?.path).toContain('grant_type=refresh_token'));
  // The library itself tries for half a minute.
  vi.setSystemTime(Date.now() + 31_000);
  const app = await opening;
  const { client } = await (await import('./authClient')).initializeAuth();
  vi.setSystemTime(Date.now() + 61_000);
  // Renews the token behind the account's back. The new token alone must not open the family, so
  // the state still shows the failed start until the app comes back to the front.
  await client.auth.refreshSession();
  expect(app.current()).toMatchObject({ ready: true, reconnecting: true, profileRestoreError: expect.stringContaining('Could not reach Tembari.') });

  const { setAppActive } = await import('../platform/__mocks__/appState');
  setAppActive(false);
  setAppActive(true);
  await vi.waitFor(() => expect(app.current()).toMatchObject({ child: { nickname: 'Asha' }, profileRestoreError: null }));
});

test('a family that signs in elsewhere in the browser is not told that the one before has to', async () => {
  const app = await openApp();
  await signIn(app, asha);
  const { client } = await (await import('./authClient')).initializeAuth();
  // Going through the client instead of app.current().signOut() plays a session that ends
  // elsewhere, so the account learns of it from the client's own events.
  await client.auth.signOut({ scope: 'local' });
  expect(app.current()).toMatchObject({ session: null, error: expect.stringContaining('Please sign in again.') });
  await client.auth.setSession(await signInParent(service.address, kabir));
  await vi.waitFor(() => expect(app.current()).toMatchObject({ child: { nickname: 'Kabir' }, error: null }));
});

test('a new family is set up step by step', async () => {
  const app = await openApp();
  await signIn(app, 'new', '0123456789AB');
  expect(app.current()).toMatchObject({ needsGoogleProfile: true, child: null, error: null });

  const form = { nickname: 'Mira Devi Rao', selectedClass: 'Nursery', age: 4, phone: '98765 43210', consent: true } as const;
  // Three words are too many for a nickname. The refusal is both thrown to the caller and kept in
  // error for the screen.
  await expect(app.current().saveGoogleProfile(form)).rejects.toThrow('Enter a nickname of one or two words');
  expect(app.current().error).toMatch('Enter a nickname');
  await app.current().saveGoogleProfile({ ...form, nickname: 'Mira' });
  expect(app.current()).toMatchObject({
    needsGoogleProfile: false,
    needsParentWelcome: true,
    childAge: 4,
    learningStage: 'school',
    child: { nickname: 'Mira' },
  });
  // The phone number is sent without its space and with +91 in front, and the invite given at
  // startGoogle arrives with the profile.
  expect((await calls()).find(({ path }) => path.endsWith('tembari_set_parent_phone'))?.body).toMatchObject({
    p_phone: '+919876543210',
    p_profile: { tembari_invited_by: '0123456789AB' },
  });

  await app.current().completeParentWelcome();
  expect(app.current().needsParentWelcome).toBe(false);
  expect((await openApp()).current()).toMatchObject({ needsParentWelcome: false, needsGoogleProfile: false });
});

test('a corrected nickname stands when only the reload after it fails', async () => {
  const app = await openApp();
  await signIn(app, asha);
  await fault('/rest/v1/rpc/tembari_mobile_startup', 500);
  await expect(app.current().saveProfile({ nickname: 'Ashu', childAge: 4, classLevel: 'nursery' })).rejects.toThrow();
  // The call rejects because of the reload, but the new name was already saved, so the state has
  // to show it and not fall back to Asha.
  expect(app.current()).toMatchObject({ child: { nickname: 'Ashu' }, childAge: 4 });
});

test('a nickname that is saved from an old form leaves the class that was approved meanwhile', async () => {
  const app = await openApp();
  await signIn(app, asha);
  await dev('set', { classes: { Asha: 'lkg' } });
  // The form still says nursery while the service has moved the child to lkg. Saving must not
  // write the old class back, so lkg is expected.
  await app.current().saveProfile({ nickname: 'Ashu', classLevel: 'nursery' });
  expect(app.current()).toMatchObject({ child: { nickname: 'Ashu' }, classLevel: 'lkg' });
});

test('a sign-in that took more than fifteen minutes starts over', async () => {
  const app = await openApp();
  await app.current().startGoogle();
  const code = await codeFor(asha);
  // One second past the limit. Back on the real clock the same code is accepted, so the refusal
  // used up neither the code nor the sign-in that was begun.
  vi.useFakeTimers({ now: Date.now() + 15 * 60 * 1000 + 1000, toFake: ['Date'] });
  await expect(app.current().finishGoogle(code)).rejects.toThrow('Start Google sign-in again on this device.');
  vi.useRealTimers();
  await app.current().finishGoogle(code);
  expect(app.current().child?.nickname).toBe('Asha');
});

// A null sentence means that the check passes. A clear false is told apart from an answer without
// the flag, and a 503 fails even though its body says true.
test.each([
  [200, { external: { google: true } }, null],
  [200, { external: { google: false } }, 'Google sign-in is temporarily unavailable in Tembari.'],
  [200, {}, 'Tembari could not reach Google sign-in.'],
  [503, { external: { google: true } }, 'Tembari could not reach Google sign-in.'],
])('when the sign-in service answers %i with %j', async (status, body, sentence) => {
  const { checkGoogleProvider } = await import('./googleSignIn');
  const { config } = await (await import('./authClient')).initializeAuth();
  await fault('/auth/v1/settings', status, { body });
  const check = checkGoogleProvider(config);
  await (sentence ? expect(check).rejects.toThrow(sentence) : check);
});

test('one action runs at a time, and a sign-in over another is refused', async () => {
  const app = await openApp();
  await signIn(app, asha);
  const running = app.current().refresh();
  // The second action is turned away and not queued. It leaves error at null and does not disturb
  // the refresh that is running.
  await expect(app.current().signOut()).rejects.toMatchObject({ code: 'busy' });
  expect(app.current()).toMatchObject({ busy: true, error: null });
  await running;
  await expect(app.current().startGoogle()).rejects.toThrow('Sign out before choosing a Google account.');
});

test('a language chosen during a restore stands', async () => {
  const app = await openApp();
  await signIn(app, asha);
  const { account } = app.current();
  // A missing start-up function makes the restore fetch its parts by separate requests. The delay
  // on one of them leaves a gap in which the language can be changed.
  await fault('/rest/v1/rpc/tembari_mobile_startup', 404, { body: { code: 'PGRST202', message: '' } });
  await dev('fault', { path: '/api/learning/account', delayMs: 150 });
  const { client } = await (await import('./authClient')).initializeAuth();
  await client.auth.updateUser({ data: {} });
  await vi.waitFor(async () => expect((await calls()).some(({ path }) => path.startsWith('/api/companions/'))).toBe(true));
  await app.current().setProfileLanguage('hi');
  // A new account object shows that the restore has finished. Checking the language sooner would
  // prove nothing, as the restore could still overwrite it.
  await vi.waitFor(() => expect(app.current().account).not.toBe(account));
  expect(app.current()).toMatchObject({ profileLanguage: 'hi', profileLanguageReady: true, error: null });
});

// The last column is the class shown after the failure. Without the class request Asha's nursery
// gives way to class-1, while a missing companion leaves it alone. Either way the family stays
// open with a message.
test.each([
  ['the class', '/api/learning/children/', 'class-1'],
  ['the companion', '/api/companions/children/', 'nursery'],
])('without the start-up function the family comes by requests, and %s may be missing', async (_, path, classLevel) => {
  await fault('/rest/v1/rpc/tembari_mobile_startup', 404, { body: { code: 'PGRST202', message: '' } });
  await signIn(await openApp(), asha);
  const app = await openApp();
  expect(app.current()).toMatchObject({ classLevel: 'nursery', profileRestoreError: null, child: { nickname: 'Asha' } });

  await fault(path, 500);
  await app.current().refresh();
  expect(app.current()).toMatchObject({ classLevel, profileRestoreError: expect.stringContaining('could not be verified') });
});

test('things of a former family that could not be cleared are cleared before anyone comes in', async () => {
  const app = await openApp();
  await signIn(app, asha);
  await app.current().setProfileLanguage('hi');
  const file = deviceFiles.get('tembari-profile-language.db')!;
  // The language file refuses to delete, so the sign-out ends the session but leaves a remainder
  // behind. Until that is cleared, startGoogle is refused, which keeps the next family from
  // finding it.
  const remove = vi.spyOn(file, 'delete').mockImplementation(() => {
    throw new Error('The disk is full.');
  });
  await expect(app.current().signOut()).rejects.toMatchObject({ code: 'cleanup_failed' });
  expect(app.current()).toMatchObject({ session: null, deviceCleanupPending: true, error: expect.stringContaining('could not be cleared') });
  await expect(app.current().startGoogle()).rejects.toMatchObject({ code: 'cleanup_failed' });

  remove.mockRestore();
  // Starting a sign-in tries the clearing again by itself, and goes on once the file gives way.
  await app.current().startGoogle();
  expect(app.current().deviceCleanupPending).toBe(false);
  expect(file.size).toBe(0);
});

const vault = () => deviceFiles.get('secure')!;
const refuse = () => {
  throw new Error('The disk is full.');
};

test('a device that is full lets a family log out for good', async () => {
  const app = await openApp();
  await signIn(app, asha);
  // Writing fails in every file the device has by now, but deleting still works. Logging out must
  // therefore not depend on being able to write something first.
  const writes = [...deviceFiles.values()].map((file) => vi.spyOn(file, 'set').mockImplementation(refuse));
  await app.current().signOut();
  expect(app.current()).toMatchObject({ session: null, error: null });
  for (const write of writes) write.mockRestore();
  expect((await openApp()).current().session).toBeNull();
});

test('a log-out that the device neither notes nor carries out leaves the settings open for another try', async () => {
  const app = await openApp();
  await signIn(app, asha);
  // With both writing and deleting refused, the device can neither remove the session nor note
  // that it has ended. Claiming success would bring the family back at the next start, so the
  // sign-out fails and everything stays open.
  const write = vi.spyOn(vault(), 'set').mockImplementation(refuse);
  const remove = vi.spyOn(vault(), 'delete').mockImplementation(refuse);
  await expect(app.current().signOut()).rejects.toThrow('This device could not end your session.');
  expect(app.current()).toMatchObject({ child: { nickname: 'Asha' }, parentUnlocked: true, busy: false });
  write.mockRestore();
  remove.mockRestore();
  await app.current().setLearningStage('dadova-ravidivi');
  await app.current().signOut();
  expect(app.current()).toMatchObject({ session: null, error: null });
});

test('a family that left stays away, though its session could not be removed and the next sign-in failed', async () => {
  const app = await openApp();
  await signIn(app, asha);
  await fault('/auth/v1/logout', 503);
  // Here deleting fails but writing works, so the device can still note that the family left.
  // Whether signOut rejects is left open by the catch; what counts is that the session is gone.
  const remove = vi.spyOn(vault(), 'delete').mockImplementation(refuse);
  await app.current().signOut().catch(() => undefined);
  expect(app.current().session).toBeNull();
  remove.mockRestore();

  const later = await openApp();
  // Refuses only the keys that contain mobile.auth, so the new session cannot be stored while
  // other notes can. The rest goes through Map.prototype.set, because vault().set is now this very
  // mock and would call itself.
  const write = vi.spyOn(vault(), 'set').mockImplementation((key, value) =>
    String(key).includes('mobile.auth') ? refuse() : Map.prototype.set.call(vault(), key, value),
  );
  await expect(signIn(later, kabir)).rejects.toThrow('The disk is full.');
  write.mockRestore();
  // The failed sign-in must not wipe out the note that the first family left, or Asha's remaining
  // session would open again here.
  expect((await openApp()).current()).toMatchObject({ session: null, profileRestoreError: null });
});

test('a child’s voice needs a consent that the service confirms', async () => {
  const app = await openApp();
  await signIn(app, kabir);
  const { setVoiceConsent, voiceConsentState, voiceAuthHeaders } = app.current();
  await setVoiceConsent(false);
  await expect(voiceAuthHeaders()).rejects.toThrow('Ask a parent to enable companion voice and chat');

  // Left waiting on purpose: while the choice is on its way to the service, asking for the consent
  // fails instead of giving the old or the hoped-for answer.
  const granting = setVoiceConsent(true);
  await expect(voiceConsentState()).rejects.toMatchObject({ code: 'voice_choice_pending' });
  await granting;
  expect(await voiceAuthHeaders()).toMatchObject({ 'X-Tembari-Child': app.current().child!.id, 'X-Tembari-Purpose': 'tavro_conversation' });

  app.current().lockParent();
  await expect(setVoiceConsent(false)).rejects.toMatchObject({ code: 'parent_locked' });
  // The locked parent's attempt changed nothing, and reading the consent needs no unlocking.
  expect(await voiceConsentState()).toMatchObject({ active: true });
});

test('what the service says of a family’s invites and its garden is checked', async () => {
  const app = await openApp();
  await signIn(app, asha);
  const session = app.current().session!;
  const { checkInvite, getFamilyInvites, moonGarden, normalizeInvite } = await import('./invites');
  const own = await getFamilyInvites(session);
  const answer = (name: string, body: unknown) => fault(`/rest/v1/rpc/${name}`, 200, { body, times: 1 });
  // Each entry spoils one field of an otherwise good answer, so a missing check on that field
  // alone would fail the test. Every round queues its own fault, used up by one request.
  for (const wrong of [{ owner: 'kabir' }, { code: 'abcdef012345' }, { pending: -1 }, { qualified: 1.5 }, { garden: null }]) {
    await answer('tembari_family_referrals', { ...own, ...wrong });
    await expect(getFamilyInvites(session)).rejects.toThrow('Family invites could not be verified.');
  }
  expect(await moonGarden(session, 'en')).toEqual([]);
  await answer('tembari_moon_garden', [{ title: 'The Seed', pages: [] }]);
  await expect(moonGarden(session, 'hi')).rejects.toThrow('Stories could not reconnect.');

  const before = (await calls()).length;
  // One code is a character short, one has small letters and one holds a G. They are turned down
  // on the device, which the unchanged length of the log confirms.
  for (const code of ['0123456789a', 'abcdef012345', '0123456789AG']) expect(await checkInvite(code)).toBe(false);
  expect(await calls()).toHaveLength(before);
  // A 1 in place of true must not pass for a valid invite.
  await answer('tembari_check_invite', 1);
  expect(await checkInvite(normalizeInvite(' abcdef012345 '))).toBe(false);

  await dev('fault', { path: '/rest/v1/rpc/tembari_moon_garden', delayMs: 300, times: 1 });
  const late = moonGarden(session, 'en');
  await vi.waitFor(async () => expect((await calls()).at(-1)?.path).toContain('tembari_moon_garden'));
  await app.current().signOut();
  // The answer arrives after the family has left, so it is rejected instead of being handed to
  // whoever uses the app next.
  await expect(late).rejects.toMatchObject({ code: 'account_changed' });
});
