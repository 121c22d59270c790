/*
 * Checks who gets to say a sentence when the service is quick, late, failing or absent, with and
 * without a device voice or a packaged recording. `narrator` builds the choice around one memory
 * of local reading and returns the outcome as a short word, with ', unasked' added when the
 * service was never called. Fake timers decide the races, so the delays in the rows matter
 * relative to the 1400 ms of patience.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiError } from '../../api/ApiError';
import type { ServiceClip } from '../served/lessonNarration';
import { chooseSentenceVoice, createLocalReading } from './sentenceVoice';

vi.mock('../../platform/deviceSpeech', () => ({}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const recording = { provider: 'elevenlabs', text: 'Sun.' } as ServiceClip;
const after = <Value>(milliseconds: number, value: Value | Error) =>
  new Promise<Value>((resolve, reject) =>
    setTimeout(() => (value instanceof Error ? reject(value) : resolve(value)), milliseconds),
  );

interface Room {
  service?: [milliseconds: number, reply: ServiceClip | Error];
  voice?: boolean;
  offline?: number;
}

function narrator() {
  // Lives outside the returned function, so sentences said by one narrator share it, while each
  // row of the table starts fresh.
  const localReading = createLocalReading();
  return async ({ service, voice = true, offline }: Room) => {
    let asked = false;
    const clip = chooseSentenceVoice({
      signal: new AbortController().signal,
      check: () => undefined,
      text: 'Sun.',
      fetchRecording: service && (() => ((asked = true), after(...service))),
      voice: Promise.resolve(voice ? { identifier: 'in', language: 'en-IN' } : undefined),
      offline,
      missing: 'Install a voice.',
      localReading,
      scope: 'family',
    }).then(
      (found) => ('provider' in found ? 'service' : (found.voiceSource ?? 'packaged')),
      (error: Error) => error.message,
    );
    // Far enough to pass the patience and the slowest reply, 3000 ms. The clock stays there for
    // the next sentence.
    await vi.advanceTimersByTimeAsync(8500);
    return `${await clip}${asked ? '' : ', unasked'}`;
  };
}

// 1300 ms is within the patience and 1500 is past it, yet the late service still wins where
// nothing local exists. A broken recording gives way when a packaged one is there; without it the
// error comes through even though the device has a voice.
test.each<[Room, string]>([
  [{ service: [1300, recording] }, 'service'],
  [{ service: [1500, recording] }, 'device'],
  [{ service: [1500, recording], voice: false }, 'service'],
  [{ service: [1500, recording], voice: false, offline: 1 }, 'offline'],
  [{ service: [10, new ApiError('Down.', 503)] }, 'device'],
  [{ service: [10, new ApiError('Down.', 503)], voice: false }, 'Install a voice.'],
  [{ service: [10, new ApiError('Not yours.', 403)] }, 'Not yours.'],
  [{ service: [10, new ApiError('Broken.', 0, 'invalid_audio')] }, 'Broken.'],
  [{ service: [10, new ApiError('Broken.', 0, 'invalid_audio')], voice: false, offline: 1 }, 'offline'],
  [{}, 'device, unasked'],
])('with %j a sentence is said by: %s', async (room, said) => {
  expect(await narrator()(room)).toBe(said);
});

// The device takes over at 1400 ms, so local reading lasts until 16,400. The second sentence
// starts at 8500 and leaves the service unasked, without prolonging that time; the third starts at
// 17,000 and asks again.
test('once the device reads, it goes on for a while before the service is asked again', async () => {
  const say = narrator();
  expect(await say({ service: [3000, recording] })).toBe('device');
  expect(await say({ service: [10, recording] })).toBe('device, unasked');
  expect(await say({ service: [10, recording] })).toBe('service');
});
