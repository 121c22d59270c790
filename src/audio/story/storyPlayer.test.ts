/*
 * Runs the story player on fake time: a test starts a stretch, lets seconds go by with `pass`,
 * then compares the phase and position, the promise that `play` gave, and the log of what reached
 * the recording. `tell` changes what the recording reports, which stands for faults, other apps
 * and slow loading. Some tests also ask whether the audio device was given back, since a playback
 * that kept it would block the next one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { tryAcquireAudioDevice } from '../speaker/audioDevice';
import { recording } from './pretendRecording';
import { createStoryPlayer, narrationStatus, type Track, type TrackStatus } from './storyPlayer';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  // Timers still pending are dropped before the real clock returns, so a poll left by one test
  // can't reach into the next.
  vi.clearAllTimers();
  vi.useRealTimers();
});

/**
 * Takes the device and gives it straight back; null means that somebody holds it. Without the
 * release, the check itself would keep it.
 */
const deviceIsFree = () => {
  const release = tryAcquireAudioDevice();
  release?.();
  return release !== null;
};

test('a stretch ends where it was to end, and the whole recording at its own end', async () => {
  const { play, now, pass, close } = recording();
  const excerpt = play({ from: 10, to: 14, rate: 0.8 });
  await pass(3.9);
  expect(now()).toEqual(['playing', 14]);
  await pass(0.2);
  expect([await excerpt, ...now()]).toEqual([true, 'ended', 14]);
  expect(deviceIsFree()).toBe(true);

  // An end that lies before its start sets no boundary: 8 is not past 10, so this plays on through
  // 19 to the recording's own end at 20.
  void play({ from: 10, to: 8, rate: 1 });
  await pass(9);
  expect(now()).toEqual(['playing', 19]);
  await pass(2);
  expect(now()).toEqual(['ended', 20]);
  close();
});

test('a pause keeps the place, the end begins anew, and a new start ends the old one', async () => {
  const { play, pause, now, pass, log, close } = recording();
  const first = play({ rate: 1 });
  await pass(5);
  pause();
  expect([await first, ...now()]).toEqual([false, 'paused', 5]);
  void play({ rate: 1 });
  await pass(1);
  // Starting here aborts the playback that went on from 5, and 2 seconds are enough to get from 19
  // to the end at 20.
  const excerpt = play({ from: 19, rate: 1 });
  await pass(2);
  expect(await excerpt).toBe(true);
  // No `from` is given and the place is at the end, so the player first seeks to 0. After the
  // pause at 5 the same call went on from 5.
  void play({ rate: 1 });
  await pass(0.1);
  expect(log.map((line) => line.slice(0, 7))).toEqual(['play 0.', 'play 5.', 'play 19', 'play 0.']);
  close();
  expect(now()).toEqual(['idle', 0]);
  // Closing only aborts the playback; the device comes free once its pending promises have
  // settled.
  await pass(0);
  expect(deviceIsFree()).toBe(true);
});

test.each<[string, Partial<TrackStatus>, unknown[]]>([
  ['breaks', { interrupted: true }, ['error', 'Narration could not play. Try again or continue reading.']],
  ['is stopped by another app', { playing: false }, ['paused', null]],
  ['loses its sound with the phone’s', { reset: true }, ['paused', null]],
  ['waits for more', { playing: false, buffering: true }, ['loading', null]],
])('a recording that %s', async (_name, change, outcome) => {
  const { play, tell, pass, current, close } = recording();
  void play({ rate: 1 });
  // The change comes after the sound has begun, because a stop counts as a pause only when the
  // recording was heard playing before.
  await pass(2);
  tell(change);
  await pass(0.2);
  expect([narrationStatus(current()), current().error]).toEqual(outcome);
  close();
});

test('a recording that never comes is given up, and tried again from the same place to the same end', async () => {
  const { play, tell, retry, current, pass, log, close } = recording({ loads: false });
  void play({ from: 4, to: 6, rate: 1 });
  // Loading is given up after 11 seconds: at 10 it still waits, at 12 it has failed. `play` was
  // not yet called on the recording, so the log below holds nothing of this first try.
  await pass(10);
  expect(narrationStatus(current())).toBe('loading');
  await pass(2);
  expect(current().error).toBe('Narration could not start. Try again or continue reading.');
  expect(deviceIsFree()).toBe(true);

  tell({ loaded: true });
  void play({ from: 4, to: 6, rate: 1 });
  await pass(1.1);
  tell({ interrupted: true });
  // Lets the fault settle into the error phase before the retry, which reads its start, a little
  // past 5, and its end, 6, from the player.
  await pass(0);
  retry(1);
  await pass(2);
  expect(narrationStatus(current())).toBe('ended');
  expect(log.map((line) => line.slice(0, 6))).toEqual(['play 4', 'reload', 'play 5']);
  close();
});

test('a place is found within the recording, whether it sounds or not', async () => {
  const { play, seek, now, pass, close } = recording();
  await seek(30, 1);
  expect(now()[1]).toBe(20);
  await seek(-1, 1);
  expect(now()).toEqual(['idle', 0]);
  void play({ rate: 1 });
  await pass(8);
  void seek(2, 1);
  await pass(1);
  expect(now()).toEqual(['playing', 3]);
  close();
});

test('nothing sounds while the app is away, or without a recording', async () => {
  const away = recording({ active: () => false });
  expect(await away.play({ rate: 1 })).toBe(false);
  expect(away.log).toEqual([]);
  away.close();
  // The empty object is enough as a track, since opening null doesn't call `open`.
  const none = createStoryPlayer({ open: () => ({}) as Track, readySpeaker: async () => {}, appIsActive: () => true });
  none.open(null);
  expect(await none.play({ from: 1, to: 2, rate: 1 })).toBe(false);
  expect(none.current().error).toBe('Narration is not available for this story.');
});
