/*
 * Drives the request functions against a stubbed global fetch, so what goes out and how each
 * failure is reported can be checked without a service. The session is a fixed snapshot whose
 * validity hangs on one shared flag, which a test flips to act out a change of account. Time
 * limits run on fake timers, so the exact millisecond of a failure can be asserted. The last two
 * tables call the functions that turn a reply into a code or a sentence directly, with no request.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authorizedRequest, bindAuthorization, cancelOwnerRequests, nativeVoiceAuthorization, publicRequest } from './client';
import { failureCode, failureMessage } from './replyErrors';

const asha = { token: 'token', owner: 'asha', epoch: 1 };
/**
 * Read afresh by the bound check on each call, so setting it to false in mid-request makes the
 * snapshot stale from then on.
 */
let current = true;
const send = vi.fn<typeof fetch>();

const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });
/** A service that never answers, as the device sees it. */
const silence: typeof fetch = (_, init) =>
  new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('aborted'))));

beforeEach(() => {
  current = true;
  vi.stubGlobal('fetch', send);
  vi.spyOn(console, 'warn').mockReturnValue();
  // The binding lives in the client module and outlasts a test, so it is set again here in case
  // the last test bound a reader of its own.
  bindAuthorization(async () => asha, () => current);
});
afterEach(() => {
  // Drops a standing reply such as silence, which would otherwise answer the next test too.
  send.mockReset();
  vi.useRealTimers();
});

test('a request carries the token and its JSON, and no cookies', async () => {
  send.mockResolvedValueOnce(json({ saved: true }));
  expect(await authorizedRequest('/api/notes?name=a%20b', { method: 'PUT', json: { a: 1 }, headers: { accept: 'text/html' } })).toEqual({ saved: true });
  const [address, init] = send.mock.lastCall!;
  expect(address).toMatch(/^https:.*\/api\/notes\?name=a%20b$/);
  expect(init).toMatchObject({ method: 'PUT', body: '{"a":1}', credentials: 'omit', redirect: 'error', cache: 'no-store' });
  // Compared whole, so an extra header fails as well. The caller's text/html has to give way to
  // the client's own Accept.
  expect(Object.fromEntries(init!.headers as Headers)).toEqual({
    accept: 'application/json',
    authorization: 'Bearer token',
    'cache-control': 'no-store',
    'content-type': 'application/json',
  });
  // A 204 is the one reply where null means success; a 200 whose JSON is null fails in the table
  // below.
  send.mockResolvedValueOnce(new Response(null, { status: 204 }));
  expect(await publicRequest('/api/notes')).toBeNull();
});

// The space breaks the character pattern. The paths with two dots or a second scheme use only
// permitted characters and need the separate checks.
test.each(['/other', '/api/../secret', '/api/a b', '/api/https://elsewhere'])('the path %s is never sent', async (path) => {
  await expect(publicRequest(path)).rejects.toMatchObject({ code: 'invalid_path' });
  expect(send).not.toHaveBeenCalled();
});

test.each<[string, () => Promise<Response>, object]>([
  ['an unreadable reply', async () => new Response('<html>'), { status: 200, code: 'invalid_response' }],
  ['an empty reply', async () => json(null), { status: 200, code: 'invalid_response' }],
  ['a refusal', async () => json({ detail: 'Choose a name.' }, 422), { status: 422, code: 'request_failed', message: 'Choose a name.' }],
  ['a lost connection', async () => Promise.reject(new TypeError('Failed to fetch')), { status: 0, code: 'network' }],
])('%s', async (_, reply, error) => {
  send.mockImplementationOnce(reply);
  await expect(publicRequest('/api/notes')).rejects.toMatchObject(error);
});

test('one time limit covers the wait for the session and the request', async () => {
  vi.useFakeTimers();
  // The session takes 600 of the 1000 ms, which leaves 400 for fetch. At 999 the request is out
  // and still waiting; one more millisecond ends it.
  bindAuthorization(() => new Promise((resolve) => setTimeout(() => resolve(asha), 600)), () => true);
  send.mockImplementation(silence);
  const failed = vi.fn();
  authorizedRequest('/api/notes', { timeoutMs: 1000 }).catch(failed);
  await vi.advanceTimersByTimeAsync(999);
  expect(send).toHaveBeenCalledOnce();
  expect(failed).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(failed.mock.lastCall![0]).toMatchObject({ code: 'timeout' });
  expect(vi.getTimerCount()).toBe(0);
  // No time is advanced here, so a limit of zero has to fail by itself instead of meaning no
  // limit.
  await expect(authorizedRequest('/api/notes', { timeoutMs: 0 })).rejects.toMatchObject({ code: 'timeout' });
});

test('a reply that breaks off after its headers ends with the time limit', async () => {
  vi.useFakeTimers();
  const reply = json({});
  // The headers have arrived and the body never does, so only the deadline around the reading can
  // end this wait.
  vi.spyOn(reply, 'text').mockReturnValue(new Promise(() => {}));
  send.mockResolvedValueOnce(reply);
  const failed = vi.fn();
  publicRequest('/api/notes', { timeoutMs: 1000 }).catch(failed);
  await vi.advanceTimersByTimeAsync(1000);
  expect(failed.mock.lastCall?.[0]).toMatchObject({ code: 'timeout' });
});

test('a change of account ends requests, even those that were answered', async () => {
  send.mockImplementationOnce(async () => {
    // Flips after the checks that precede fetch, so only the check after the body can catch it.
    current = false;
    return json({ secret: true });
  });
  await expect(authorizedRequest('/api/notes')).rejects.toMatchObject({ code: 'account_changed' });
  current = true;
  await expect(authorizedRequest('/api/notes', {}, 'kabir')).rejects.toMatchObject({ code: 'account_changed' });

  send.mockImplementation(silence);
  const giveUp = new AbortController();
  const left = authorizedRequest('/api/notes');
  // A public request belongs to no owner, so cancelling asha's requests passes it by and it ends
  // only with its own caller's signal.
  const stopped = publicRequest('/api/notes', { signal: giveUp.signal });
  const voice = await nativeVoiceAuthorization(giveUp.signal);
  voice.assertCurrent();
  cancelOwnerRequests('asha');
  await expect(left).rejects.toThrow('Request cancelled after access or account changed.');
  expect(voice.signal.aborted).toBe(true);
  expect(voice.assertCurrent).toThrow('Conversation ended.');
  giveUp.abort();
  await expect(stopped).rejects.toThrow('Request cancelled.');
});

const operation = '/api/learning/v2/operations/3f2504e0-4f89-41d3-9a0c-0305e82c3301';
// Pairs that differ in one respect: busy belongs to voice and rate_limited to learning, a query is
// ignored, a lower-case method counts, and the same code under 410 instead of 404 does not.
test.each([
  ['POST', '/api/tts', 429, 'busy', true],
  ['POST', '/api/tts', 429, 'rate_limited', false],
  ['POST', '/api/learning/v2/events?x=1', 409, 'class_changed', true],
  ['POST', '/api/other', 409, 'class_changed', false],
  ['GET', '/api/learning/v2/events', 409, 'class_changed', false],
  ['get', operation, 404, 'operation_not_found', true],
  ['GET', operation, 410, 'operation_not_found', false],
])('%s %s with status %i and code %s', (method, path, status, code, passes) => {
  expect(failureCode({ method, path, status, body: { code } })).toBe(passes ? code : 'request_failed');
});

// A detail of 599 characters is shown and one of 600 is not. An empty array still counts as a
// detail, so the error beside it is ignored, while null lets it through.
test.each([
  [503, { detail: 'Stack trace' }, 'Your learning space is taking a little rest.'],
  [400, { detail: 'x'.repeat(599) }, 'xxx'],
  [400, { detail: 'x'.repeat(600) }, 'Tembari could not complete this request.'],
  [422, { detail: [], error: 'Not this one' }, 'Tembari could not complete this request.'],
  [422, { detail: null, error: 'This one' }, 'This one'],
  [401, null, 'Please sign in again to continue.'],
])('status %i with %o', (status, body, sentence) => {
  expect(failureMessage(status, body)).toContain(sentence);
});
