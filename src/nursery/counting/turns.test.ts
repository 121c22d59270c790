/*
 * Checks three parts of the counting scenes: the order of saves, the order in which things are
 * offered and the timing of the beats. Saves are promises that the test settles by hand and out of
 * order, while the beats run on fake timers.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { newAttempt, type CountingAttempt } from './attempt';
import { createBeats } from './garden/beats';
import { createTurns, nextInOrder, shownOrder } from './turns';

afterEach(() => vi.useRealTimers());

test('every move is saved, and only the latest save has something to tell', async () => {
  const saves: { attempt: CountingAttempt; fail: (error: Error) => void; done: () => void }[] = [];
  const turns = createTurns({ scene: 'parcels', first: newAttempt(), save: (attempt) => new Promise((done, fail) => saves.push({ attempt, done, fail })) });
  for (const target of [2, 2, 0]) turns.apply({ type: 'place', target });
  // The second 2 changes nothing, so three moves make two saves.
  expect(saves.map(({ attempt }) => attempt.placed)).toEqual([[2], [2, 0]]);

  saves[1]!.fail(new Error('full'));
  await vi.waitFor(() => expect(turns.current().unsaved).toBe(true));
  saves[0]!.done();
  await Promise.resolve();
  // The first save ends after the second has failed, yet its turn is 1 while the counter stands at
  // 2, so its success may not clear unsaved.
  expect(turns.current().unsaved).toBe(true);

  void turns.keep();
  saves[2]!.done();
  await vi.waitFor(() => expect(turns.current().unsaved).toBe(false));
});

test('things move on by one place in each round, and a hint shows the first that is left', () => {
  expect([1, 2, 3, 4].map(shownOrder)).toEqual([[0, 1, 2], [1, 2, 0], [2, 0, 1], [0, 1, 2]]);
  expect(nextInOrder({ ...newAttempt(), round: 2, placed: [1] })).toBe(2);
});

test('three beats are heard only when nothing cuts them off', () => {
  vi.useFakeTimers();
  const beats = createBeats();
  const onHeard = vi.fn();
  beats.play(onHeard);
  vi.advanceTimersByTime(700);
  expect(beats.current()).toEqual({ playing: true, beat: 2 });
  beats.stop();
  vi.advanceTimersByTime(2000);
  expect(beats.current()).toEqual({ playing: false, beat: 0 });
  expect(onHeard).not.toHaveBeenCalled();

  beats.play(onHeard);
  vi.advanceTimersByTime(1700);
  expect(onHeard).toHaveBeenCalledOnce();
});
