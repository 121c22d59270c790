/*
 * Checks when `hearClip` settles, and that it lets go of its player. `listen` starts a clip on a
 * pretend player, the test feeds it statuses by hand, and `end` turns the outcome into a word:
 * "heard" or the error's message. Time is faked, so the stall limit passes without waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { hearClip, type ClipStatus } from './clipPlayback';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const says = { interrupted: 'interrupted', stalled: 'stalled', silent: 'silent', paused: 'paused' };

function listen(options: { allowed?: () => boolean; paused?: string } = {}) {
  const abort = new AbortController();
  const released = vi.fn();
  const progress: [number, number, boolean][] = [];
  let report: (status: ClipStatus) => void = () => {};
  const end = hearClip(
    {
      play: () => {},
      listen: (next) => {
        report = next;
        return () => (report = () => {});
      },
      release: released,
    },
    {
      signal: abort.signal,
      check: () => {
        if (abort.signal.aborted) throw new Error('left');
        if (options.allowed?.() === false) throw new Error('another family');
      },
      onProgress: (...step) => progress.push(step),
      says: 'paused' in options ? { ...says, paused: options.paused } : says,
    },
  ).then(
    () => 'heard',
    (error: Error) => error.message,
  );
  // Position falls back to 0 unless given, so `{ finished: true }` reports an end at 0; `hearClip`
  // keeps the furthest position it has seen.
  const status = (change: Partial<ClipStatus>) =>
    report({ position: 0, duration: 3, playing: true, buffering: false, finished: false, interrupted: false, ...change });
  return { abort, end, progress, released, status };
}

// A stop counts as the end within 0.12 s of the duration: 2.9 is past 2.88, 1.5 is not. Before any
// step forward, or while buffering, a stop is not a pause.
test.each<[string, Partial<ClipStatus>[], string]>([
  ['ends', [{ position: 1 }, { position: 3, finished: true, playing: false }], 'heard'],
  ['stops a moment before its reported end', [{ position: 1 }, { position: 2.9, playing: false }], 'heard'],
  ['stops in the middle', [{ position: 1 }, { position: 1.5, playing: false }], 'paused'],
  ['waits for more of itself, then ends', [{ position: 1 }, { position: 1.5, playing: false, buffering: true }, { finished: true }], 'heard'],
  ['has not begun yet', [{ playing: true }, { playing: false }, { position: 1 }, { finished: true }], 'heard'],
  ['breaks', [{ position: 1 }, { interrupted: true }], 'interrupted'],
])('a clip that %s', async (_name, statuses, outcome) => {
  const clip = listen();
  for (const status of statuses) clip.status(status);
  expect(await clip.end).toBe(outcome);
  expect(clip.released).toHaveBeenCalledTimes(1);
  expect(vi.getTimerCount()).toBe(0);
});

test('a clip that stands still is given up after its limit, counted from the last step forward', async () => {
  const clip = listen({ paused: undefined });
  await vi.advanceTimersByTimeAsync(5_000);
  clip.status({ position: 1 });
  // A step of 0.01 is jitter, so the limit still counts from 5,000 ms and runs out at 17,000. The
  // pause ends nothing, as no sentence is given for it.
  clip.status({ position: 1.01, playing: false });
  // The phone's clock is put right.
  vi.setSystemTime(Date.now() + 3_600_000);
  // Stalls are measured with `performance.now()`, which the hour's jump in `Date` leaves alone.
  await vi.advanceTimersByTimeAsync(11_500);
  expect(clip.released).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(await clip.end).toBe('stalled');
});

test('leaving, or a change of family, silences the clip at once and says why', async () => {
  const left = listen();
  left.abort.abort();
  expect(left.released).toHaveBeenCalledTimes(1);
  // `check` runs before the signal is looked at, so its own error arrives, not the general
  // cancellation.
  expect(await left.end).toBe('left');

  let allowed = true;
  const changed = listen({ allowed: () => allowed });
  allowed = false;
  // Nothing announces the change of family; `hearClip` asks again at this status, before it passes
  // progress on.
  changed.status({ position: 1 });
  expect(await changed.end).toBe('another family');
  expect(changed.progress).toEqual([]);
});
