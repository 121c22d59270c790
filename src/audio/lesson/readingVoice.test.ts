/*
 * Checks how a device voice is chosen, which failures let the device read, how the voice list is
 * cached, and how a reading ends. The platform's speech module is replaced by mocks and the clock
 * by fake timers, so the time limits pass without waiting. The list and reading tests move that
 * clock by the very limits set in the code under test, so a changed limit must be changed here
 * too.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DeviceVoice } from '../../platform/deviceSpeech';
import { chooseReadingVoice, getReadingVoice, mayReadLocally, playDeviceReading } from './readingVoice';

/**
 * Hoisted because `vi.mock` is moved above the imports and would otherwise run before `device`
 * exists.
 */
const device = vi.hoisted(() => ({ deviceVoices: vi.fn(), speakOnDevice: vi.fn(), silenceDevice: vi.fn(async () => undefined) }));
vi.mock('../../platform/deviceSpeech', () => device);

beforeEach(() => void vi.useFakeTimers());
// Clearing empties the call lists but keeps the implementations. That is why `mock.calls[0]` is
// the call of the running case, and silenceDevice still returns a promise.
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

const voice = (identifier: string, language: string, rest: Partial<DeviceVoice> = {}): DeviceVoice => ({ identifier, language, ...rest });
const american = voice('us-local', 'en-US');
const indian = voice('in', 'en-IN');
const indianLocal = voice('in-offline', 'en_IN');

// The scores behind the rows: 'in-offline' gets 12 for being local and 4 for the country, 16 in
// all. 'us-local' has 12 and 'in' has 8 + 4 = 12, so the first listed wins. 'in-network' has 0 + 4
// + 1 = 5 and loses to the 8 of 'gb'. In the last row no voice speaks Hindi, so none is chosen.
test.each<[string, DeviceVoice[], string, string | undefined]>([
  ['of the country, on the device', [american, indian, indianLocal], 'en', 'in-offline'],
  ['listed first between equals', [american, indian], 'en-IN', 'us-local'],
  ['that needs no network', [voice('in-network', 'en-IN', { quality: 'Enhanced' }), voice('gb', 'en-GB')], 'en', 'gb'],
  ['of the language', [american, voice('hindi', 'hi_IN')], 'hi-IN', 'hindi'],
  ['at all', [american], 'hi', undefined],
])('the reading voice is the one %s', (_why, voices, language, chosen) => {
  expect(chooseReadingVoice(voices, language)?.identifier).toBe(chosen);
});

// The third row pairs a refusal with a replaceable code: the status has to win.
test.each([
  [{ status: 503 }, true],
  [{ status: 0, code: 'audio_unavailable' }, true],
  [{ status: 401, code: 'network' }, false],
  [{ status: 429 }, false],
  [new Error('broken'), false],
])('after %j the device may read: %s', (error, allowed) => {
  expect(mayReadLocally(error)).toBe(allowed);
});

test('the device is asked for its voices once, and again only after an empty answer', async () => {
  // The first answer never settles, so both callers share one question and get an empty list when
  // its 2300 ms are over. The second question finds a voice, and the third call is served from the
  // remembered list.
  device.deviceVoices.mockReturnValueOnce(new Promise(() => undefined)).mockResolvedValue([indian]);
  const both = Promise.all([getReadingVoice('en'), getReadingVoice('hi')]);
  await vi.advanceTimersByTimeAsync(2300);
  expect(await both).toEqual([undefined, undefined]);
  expect(device.deviceVoices).toHaveBeenCalledTimes(1);
  expect(await getReadingVoice('en')).toBe(indian);
  expect(await getReadingVoice('en')).toBe(indian);
  expect(device.deviceVoices).toHaveBeenCalledTimes(2);
});

type Callbacks = Record<'onStart' | 'onDone' | 'onError', () => void>;

// The last column tells whether the device must be silenced: yes when a limit or the listener ends
// the reading, no when the device itself reported the end or an error.
test.each<[string, (speech: Callbacks, leave: () => void) => unknown, string, boolean]>([
  ['ends', (speech) => (speech.onStart(), speech.onDone()), 'heard', false],
  ['ends without a start', (speech) => speech.onDone(), 'The reading voice did not start. Tap Listen to try again.', false],
  ['never starts', () => vi.advanceTimersByTimeAsync(4200), 'The reading voice did not start. Tap Listen to try again.', true],
  ['never ends', (speech) => (speech.onStart(), vi.advanceTimersByTimeAsync(26_500)), 'The reading voice stopped. Tap Listen to try again.', true],
  ['breaks', (speech) => speech.onError(), 'This voice could not play. Check the device’s text-to-speech language.', false],
  ['is left', (speech, leave) => (speech.onStart(), leave()), 'Reading stopped.', true],
])('a reading that %s', async (_what, act, outcome, silenced) => {
  const screen = new AbortController();
  const reading = playDeviceReading('x'.repeat(100), indian, 0.9, screen.signal, () => undefined).then(
    () => 'heard',
    (error: Error) => error.message,
  );
  // speakOnDevice is called before playDeviceReading returns, so its callbacks are there at once.
  // The text of 100 characters gives a finish limit of 9000 + 175 × 100 = 26,500 ms.
  await act(device.speakOnDevice.mock.calls[0]![1] as Callbacks, () => screen.abort());
  expect(await reading).toBe(outcome);
  expect(device.silenceDevice).toHaveBeenCalledTimes(silenced ? 1 : 0);
  // A timer left behind would mean that a finished reading can still time out.
  expect(vi.getTimerCount()).toBe(0);
});
