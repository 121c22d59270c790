/*
 * Runs whole turns of the listener against a mock microphone, a stubbed fetch and fake timers.
 * listen() starts a turn without waiting for it, the test moves the clock or touches the turn, and
 * afterwards() awaits the outcome and checks that everything was given back. The queue of turns
 * and the audio device are shared by all tests here, so a turn left unfinished would hold up those
 * that follow.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { bindAuthorization } from '../../api/client';
import { tryAcquireAudioDevice } from '../../audio/speaker/audioDevice';
import { device, resetMicrophone } from '../../platform/__mocks__/microphone';
import { assertVoiceConsentBinding } from './consentBinding';
import { createListener } from './listener';
import type { ListeningTurn, TurnSentences } from './turn';
import { voiceLatency } from './voiceLatency';

const consent: VoiceConsentHeaders = {
  'X-Tembari-Child': 'kabir',
  'X-Tembari-Purpose': 'tavro_conversation',
  'X-Tembari-Consent-Id': '3f2504e0-4f89-41d3-9a0c-0305e82c3301',
  'X-Tembari-Consent-Version': 'v1',
};
/**
 * Each sentence is its own key, so an outcome such as “failed: silent” tells which sentence was
 * chosen.
 */
const says = Object.fromEntries(
  ['cancelled', 'slow', 'refused', 'silent', 'unavailable', 'interrupted', 'stopped', 'unreadable'].map((name) => [name, name]),
) as unknown as TurnSentences;
const send = vi.fn<typeof fetch>();

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.stubGlobal('fetch', send);
  // Makes a new Response for each call, since a body can be read only once. The spaces around the
  // text must be gone from the outcome.
  send.mockReset().mockImplementation(async () => Response.json({ text: ' Which one is it? ' }));
  bindAuthorization(async () => ({ token: 'token', owner: 'parent', epoch: 1 }), () => true);
  resetMicrophone();
});
afterEach(() => void vi.useRealTimers());

/**
 * Gives the level at a moment of the recording: -20 from `from` to `to`, both included, and -70
 * outside.
 */
const speaking = (from: number, to: number) => (ms: number) => (ms >= from && ms <= to ? -20 : -70);

function listen(change: Partial<ListeningTurn> = {}) {
  const listener = createListener();
  const abort = new AbortController();
  const stages: string[] = [];
  const authorize = vi.fn(async () => consent);
  const latency = voiceLatency(() => 0, () => {});
  // The changes come last, so a test can replace any part of the turn, such as authorize.
  const turn = { signal: abort.signal, name: 'test', language: 'en', says, latency, check() {}, authorize, onStage: (stage: string) => stages.push(stage), ...change } as const;
  // Caught at once, so a turn that fails while the clock is being moved is no unhandled rejection,
  // and failures can be compared as text.
  const end = listener.hear(turn).catch((error: Error) => `failed: ${error.message}`);
  return { listener, abort, stages, authorize, end };
}

/** After every turn the recording is gone, and the device is free for others. */
async function afterwards(end: Promise<string>) {
  const outcome = await end;
  // A microphone that was prepared is closed exactly once; one that was never prepared is not
  // closed at all.
  expect(device.log.filter((step) => step === 'close')).toHaveLength(device.log.includes('prepare') ? 1 : 0);
  // Taking the device shows that the turn let go of it; it is released again for the next test.
  const release = tryAcquireAudioDevice();
  expect(release).not.toBeNull();
  release!();
  expect(vi.getTimerCount()).toBe(0);
  return outcome;
}

test('a question is heard to its end, sent with its consent, and forgotten', async () => {
  device.level = speaking(1000, 3000);
  const { end, stages, authorize, listener } = listen();
  await vi.advanceTimersByTimeAsync(2000);
  // Polls at 0, 100 and so on up to 2000 ms make 21 meters, and the last has the number 20.
  expect(listener.current().level).toMatchObject({ dbfs: -20, sequence: 20 });
  // Speech ends at 3000 ms and the pause lasts 1500 ms, so the turn is over at about 4500 ms,
  // within these 5000.
  await vi.advanceTimersByTimeAsync(3000);
  expect(await afterwards(end)).toBe('Which one is it?');
  expect(stages).toEqual(['checking', 'listening', 'closing', 'preparing', 'recognising']);
  // Once before the microphone opens and once before the words are sent. A third call comes only
  // when the system has to ask for permission.
  expect(authorize).toHaveBeenCalledTimes(2);
  const [, request] = send.mock.lastCall!;
  expect(Object.fromEntries(request!.headers as Headers)).toMatchObject({ 'x-tembari-child': 'kabir', 'content-type': 'audio/mp4', 'x-tavro-language': 'en' });
  expect(listener.current().level).toBeNull();
});

test('of thirty silent seconds nothing is sent', async () => {
  const { end } = listen();
  await vi.advanceTimersByTimeAsync(30_100);
  expect(await afterwards(end)).toBe('');
  expect(send).not.toHaveBeenCalled();
});

test('a touch sends the question, but not one that came along with the first', async () => {
  const { end, listener } = listen();
  await vi.advanceTimersByTimeAsync(400);
  listener.send();
  await vi.advanceTimersByTimeAsync(200);
  expect(listener.current().level).not.toBeNull();
  // The clock is not moved after this touch, so the turn has to end without waiting for the next
  // poll.
  listener.send();
  expect(await afterwards(end)).toBe('Which one is it?');
});

test.each<[string, Partial<typeof device>, string]>([
  ['is taken away', { lost: true }, 'interrupted'],
  ['never starts', { starts: false }, 'stopped'],
  ['hangs before it starts', { hangs: 'prepare' }, 'silent'],
  ['hangs when it stops', { hangs: 'stop', level: speaking(0, 500) }, 'silent'],
  ['recorded nothing', { size: 0, level: speaking(0, 500) }, 'unreadable'],
  ['recorded far too much', { size: 1_900_000, level: speaking(0, 500) }, 'unreadable'],
  ['is refused', { allowed: false, answer: false }, 'refused'],
])('a microphone that %s leaves nothing behind', async (_, trouble, sentence) => {
  Object.assign(device, trouble);
  const { end } = listen();
  // Long enough for the slowest case: speech until 500 ms and a pause end the capture at about 2
  // s, and the recorder then has 5 s to stop.
  await vi.advanceTimersByTimeAsync(12_000);
  expect(await afterwards(end)).toBe(`failed: ${sentence}`);
  expect(send).not.toHaveBeenCalled();
});

// The number says how many times consent is still given: with 1, the first check passes and the
// one after the system's question fails.
test.each([
  ['before the recording', 0, ['checking'], false],
  ['while the system asks for the microphone', 1, ['checking'], false],
  ['before it is sent', 2, ['checking', 'listening', 'closing', 'preparing'], true],
])('consent that is withdrawn %s ends the turn', async (_, granted, seen, recorded) => {
  // Makes the system ask, which adds the consent check in the middle.
  device.allowed = false;
  device.level = speaking(0, 500);
  const authorize = vi.fn(async () => {
    // The running call is already counted, so with `granted` 2 it is the third that throws.
    if (authorize.mock.calls.length > granted) throw new Error('withdrawn');
    return consent;
  });
  const { end, stages } = listen({ authorize });
  await vi.advanceTimersByTimeAsync(5000);
  expect(await afterwards(end)).toBe('failed: withdrawn');
  expect([stages, device.log.includes('prepare')]).toEqual([seen, recorded]);
  expect(send).not.toHaveBeenCalled();
});

test('a child who leaves is not heard any further, and the next one need not wait', async () => {
  const first = listen();
  const second = listen();
  await vi.advanceTimersByTimeAsync(1000);
  // Not even 'checking' is reported, because the second turn still waits in the queue.
  expect(second.stages).toEqual([]);
  first.abort.abort();
  expect(await first.end).toBe('failed: cancelled');
  await vi.advanceTimersByTimeAsync(1000);
  expect(second.stages).toContain('listening');
  second.abort.abort();
  expect(await second.end).toBe('failed: cancelled');
  expect(device.log.filter((step) => step === 'close')).toHaveLength(2);
});

test('a turn stays on the consent it began with', () => {
  const bound = assertVoiceConsentBinding(undefined, consent);
  const id = consent['X-Tembari-Consent-Id'].toUpperCase();
  // The id is compared in lower case, so another spelling of it is no change of consent.
  expect(assertVoiceConsentBinding(bound, { ...consent, 'X-Tembari-Consent-Id': id })).toEqual(consent);
  expect(() => assertVoiceConsentBinding(bound, { ...consent, 'X-Tembari-Consent-Version': 'v2' })).toThrow('Your voice choice changed.');
  // Refused for holding one header name in two spellings, before any value is compared with the
  // bound consent.
  expect(() => assertVoiceConsentBinding(bound, { ...consent, 'x-tembari-child': 'asha' })).toThrow('could not be checked');
});
