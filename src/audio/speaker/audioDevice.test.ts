/*
 * Checks the queue for the one audio device: its order, giving up, the wait limit and the release
 * after a task. Each test makes its own coordinator, so no hold leaks into the next. A last
 * `tryAcquire` that is not null shows that nobody holds the device or queues for it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createAudioDeviceCoordinator } from './audioDevice';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const never = new AbortController().signal;

test('the device goes round in the order of asking, past those who left', async () => {
  const device = createAudioDeviceCoordinator();
  const first = await device.acquire(never);
  const order: string[] = [];
  const leaving = new AbortController();
  const second = device.acquire(leaving.signal).catch((error) => order.push(error.code));
  const third = device.acquire(never).then((release) => (order.push('third'), release));
  const fourth = device.acquire(never).then((release) => (order.push('fourth'), release));

  expect(device.tryAcquire()).toBeNull();
  leaving.abort();
  await second;
  first();
  // A release works once. Were this second call to free the device again, the fourth would get it
  // while the third still holds it; the 10 ms below leave time for that to show.
  first();
  const releaseThird = await third;
  await vi.advanceTimersByTimeAsync(10);
  expect(order).toEqual(['cancelled', 'third']);
  releaseThird();
  (await fourth)();
  expect(device.tryAcquire()).not.toBeNull();
});

test('one signal that frees the device and ends the next in line lets the one after have it', async () => {
  const device = createAudioDeviceCoordinator();
  const leaving = new AbortController();
  // This release is registered before the second waiter's own abort listener, so it runs first and
  // offers the device to a waiter whose signal is already aborted. That waiter must pass it on, or
  // the third would not get it.
  leaving.signal.addEventListener('abort', await device.acquire(never));
  const second = device.acquire(leaving.signal);
  const third = device.acquire(never);
  leaving.abort();
  await expect(second).rejects.toMatchObject({ code: 'cancelled' });
  (await third)();
  expect(device.tryAcquire()).not.toBeNull();
});

test('whoever waits too long is told so, counted from the asking', async () => {
  const device = createAudioDeviceCoordinator(12_000);
  device.tryAcquire();
  const busy: number[] = [];
  const start = Date.now();
  const wait = () => device.acquire(never).catch((error) => busy.push(error.code === 'audio_busy' ? Date.now() - start : -1));
  wait();
  await vi.advanceTimersByTimeAsync(5_000);
  wait();
  await vi.advanceTimersByTimeAsync(20_000);
  // The device is never released here. The first asks at 0 and gives up at 12,000; the second asks
  // at 5,000 and gives up at 17,000.
  expect(busy).toEqual([12_000, 17_000]);
});

test('a task that fails gives the device back; one that was cancelled never runs', async () => {
  const device = createAudioDeviceCoordinator();
  await expect(device.run(never, () => Promise.reject(new Error('broken')))).rejects.toThrow('broken');
  const task = vi.fn();
  await expect(device.run(AbortSignal.abort(), task)).rejects.toMatchObject({ code: 'cancelled' });
  expect(task).not.toHaveBeenCalled();
  expect(device.tryAcquire()).not.toBeNull();
});
