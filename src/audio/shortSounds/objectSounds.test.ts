/*
 * Checks which sound a name gets, and how such a sound shares the speaker with whoever else wants
 * it. The real coordinator runs against pretend players, which are kept in one set from being made
 * to being released and in another while they sound. Fake timers drive the 900 ms limit, since
 * these players never report an end.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createAudioDeviceCoordinator } from '../speaker/audioDevice';
import { createObjectSoundFeedback, objectSoundKind } from './objectSounds';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// Order and case matter: "birdseed" holds both "bird" and "seed" and the bird row comes first,
// while "Bird" matches no lower-case part and falls back to tap.
test.each([
  ['chicken', 'bird'],
  ['birdseed', 'bird'],
  ['seeds', 'seed'],
  ['treehouse', 'flower'],
  ['shell', 'wood'],
  ['rainbow', 'water'],
  ['🌻', 'flower'],
  ['Bird', 'tap'],
])('%s sounds like %s', (name, kind) => {
  expect(objectSoundKind(name)).toBe(kind);
});

test('a sound is short, gives way to the next tap, and leaves the speaker to whoever waits to speak', async () => {
  const device = createAudioDeviceCoordinator();
  const sounding = new Set<object>();
  const open = new Set<object>();
  const sounds = createObjectSoundFeedback({
    active: () => true,
    acquire: device.tryAcquire,
    create: () => {
      const player = {
        volume: 1,
        play: () => void sounding.add(player),
        pause: () => void sounding.delete(player),
        remove: () => undefined,
        release: () => void open.delete(player),
        addListener: () => ({ remove: () => undefined }),
      };
      open.add(player);
      return player;
    },
  });

  expect(sounds.play('bird')).toBe(true);
  await vi.advanceTimersByTimeAsync(300);
  expect(sounds.play('wood')).toBe(true);
  expect(sounding.size).toBe(1);
  await vi.advanceTimersByTimeAsync(900);
  expect(sounding.size).toBe(0);
  // Devices have few players, and run out of those that are merely dropped.
  expect(open.size).toBe(0);

  expect(sounds.play('wood')).toBe(true);
  const voice = device.acquire(new AbortController().signal);
  // The refused tap still stops the sound before it. That frees the device, which passes to the
  // waiting voice at once, so the tap finds it held.
  expect(sounds.play('wood')).toBe(false);
  const release = await voice;
  expect(sounding.size).toBe(0);
  release();
  expect(sounds.play('tap')).toBe(true);
});

test('a player that cannot be made leaves the speaker free', () => {
  const device = createAudioDeviceCoordinator();
  const create = () => {
    throw new Error('no player');
  };
  // The device is taken before `create` runs, so the throw must give it back.
  expect(createObjectSoundFeedback({ active: () => true, acquire: device.tryAcquire, create }).play('tap')).toBe(false);
  expect(device.tryAcquire()).not.toBeNull();
});
