/*
 * Runs the cloud functions against a service started in this process, with a parent signed in
 * through the mocked browser and one played practice as the sample. The fault endpoint replaces a
 * chosen answer, and the log endpoint shows what was really sent. The order of setup matters: the
 * service must have an address before the mocked origin is read, and signing in comes before the
 * tests.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { exampleParents } from '../../../service/families';
import { chooseFamily } from '../../../service/testSignIn';
import { createAccount } from '../../account/createAccount';
import { exploreCapability, exploreCloud, setExploreRemoteConsent, syncExplore, transcribeExplore } from './cloud';
import { playExplore } from './play';
import type { ExploreCheckpoint, ExploreScope } from './record';

/**
 * Hoisted above the imports because the mock factories below need these values. Port 0 lets the
 * system pick a free port, and `browser` is an object so that a mock can fill in its address
 * later.
 */
const { service, browser } = await vi.hoisted(async () => {
  const { startService } = await import('../../../service/start');
  return { service: await startService({ port: 0 }), browser: { address: '' } };
});
vi.mock('../../platform/serviceOrigin', () => ({ serviceOrigin: service.address, allowsLocalService: true }));
vi.mock('../../platform/signInBrowser', () => ({
  signInReturnAddress: 'tembari://google-return',
  // Keeps the address instead of opening a browser; the setup then follows it to choose a family
  // and obtain the code.
  openSignInPage: async (address: string) => void (browser.address = address),
}));
// Never opened, but the hosted client insists on having one.
vi.stubGlobal('WebSocket', class {});
vi.spyOn(console, 'warn').mockReturnValue();

const path = '/functions/v1/rupo-explore-private';
const owner = exampleParents['Kabir (6 years, Class 1)'];
const child = '00000000-0000-4000-9000-000000000002';
const scope: ExploreScope = { owner, child, classId: 'class-1', locale: 'en', selectedCompanion: 'pelu' };
/**
 * Shared by the tests, which spread it into new objects for their variations and leave the
 * original alone.
 */
const session = playExplore(scope, [['picnic', 'park', 'apple', 2]]).getSnapshot() as ExploreCheckpoint;

/**
 * One call spoils one answer by default, so a test must ask again for each bad answer it wants.
 */
const fault = (more: object) =>
  fetch(`${service.address}/dev/fault`, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify({ path, times: 1, ...more }) });
/**
 * Picks out the 'reconcile' calls, so other actions on the same path don't upset a comparison.
 */
const sentPractices = async () =>
  ((await (await fetch(`${service.address}/dev/log`)).json()) as { path: string; body: { action?: string } }[]).filter((call) => call.path === path && call.body.action === 'reconcile');

const account = createAccount();
let stop: () => void;
beforeAll(async () => {
  stop = account.start();
  await vi.waitFor(() => expect(account.current().ready).toBe(true));
  // Has to come before the sign-in below, as it checks the refusal given to a caller without an
  // account.
  await expect(exploreCapability(child)).rejects.toMatchObject({ message: 'Sign in with a parent account.', code: 'signed_out' });
  await account.current().startGoogle();
  await account.current().finishGoogle((await chooseFamily(browser.address, owner)).get('code')!);
});
// Consent is given anew before each test, so none depends on what an earlier one left behind.
beforeEach(() => setExploreRemoteConsent(child, true));
afterAll(async () => {
  stop();
  await service.close();
});

test('an allowed practice comes back with a receipt', async () => {
  expect(await exploreCapability(child)).toMatchObject({ enabled: true, consentActive: true });
  const receipt = await syncExplore(session);
  expect(receipt).toMatchObject({ verification: 'server-replayed', sessionId: session.sessionId, eventCount: session.replayEvents.length });
  // Each change spoils one field of a good receipt, showing that the count, the digest and the
  // session id are each compared with the practice sent.
  for (const change of [{ eventCount: 1 }, { digest: 'A'.repeat(64) }, { sessionId: 'another' }]) {
    await fault({ body: { ...receipt, ...change } });
    await expect(syncExplore(session)).rejects.toThrow('Unverified practice receipt');
  }
});

test.each<[string, Partial<ExploreCheckpoint>]>([
  ['of another class', { scope: { ...scope, classId: 'class-2' } }],
  ['with ten things', { poolSize: 10 }],
  ['with a log that is not whole', { replayComplete: false }],
  ['without a log', { replayEvents: [] }],
])('a practice %s stays on the device', async (_, change) => {
  // The log keeps earlier calls, so the test compares it before and after instead of expecting it
  // to be empty.
  const before = await sentPractices();
  expect(await syncExplore({ ...session, ...change })).toEqual({ verification: 'local-unverified' });
  expect(await sentPractices()).toEqual(before);
});

test('a failure, a caller who left and an unknown offer are told apart', async () => {
  await fault({ status: 500 });
  // The service's 500 surfaces as a 503 with a code of its own, while an aborted signal gives
  // 'cancelled', so callers can tell an outage from their own departure.
  await expect(exploreCloud('read', child)).rejects.toMatchObject({ code: 'explore_cloud_unavailable', status: 503 });
  await expect(exploreCloud('read', child, {}, AbortSignal.abort())).rejects.toMatchObject({ code: 'cancelled' });
  // The answer says enabled and consented, yet it must be refused because its terms are not the
  // known ones.
  await fault({ body: { enabled: true, consentActive: true, consentVersion: 'another', contentHash: '', reason: '' } });
  await expect(exploreCapability(child)).rejects.toThrow('Explore availability could not be verified');
});

test('only a short recording is sent to be understood', async () => {
  // Puts 'RIFF' at byte 0 and `kind` at byte 8, where a WAV header has them; the remaining bytes
  // are zero.
  const recording = (length: number, kind = 'WAVE') => {
    const bytes = new Uint8Array(length);
    bytes.set(new TextEncoder().encode(`RIFF....${kind}`));
    return bytes;
  };
  // The first is one byte short of a plain 44-byte WAV header, the second is too long, and the
  // third is long enough but carries the wrong format tag.
  for (const wrong of [recording(43), recording(384_045), recording(44, 'MP3.')]) {
    await expect(transcribeExplore(child, wrong, 'en', {} as never)).rejects.toThrow('Use one short voice turn');
  }
});
