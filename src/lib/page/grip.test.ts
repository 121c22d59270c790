/*
 * Walks one grip through a handover between fingers on invented times, each step relying on the
 * carrier left before.
 */
import { expect, test, vi } from 'vitest';
import { createGrip } from './grip';

const at = (time: number, x = 0) => ({ x, y: 0, time });

test('a moving finger keeps what it carries, a resting one gives way to the next', () => {
  const grip = createGrip();
  const letGo = vi.fn();
  expect(grip.take({ finger: 1, ...at(0), letGo })).toBe(true);
  grip.move(1, at(400, 30));
  expect(grip.isFree(2, 800)).toBe(false);
  expect(grip.take({ finger: 2, ...at(800), letGo: vi.fn() })).toBe(false);
  // It only trembles.
  grip.move(1, at(850, 32));
  expect(letGo).not.toHaveBeenCalled();
  // The 2 pixel tremble renewed nothing, so the rest counts from 400: 550 milliseconds, over the
  // 500 allowed.
  expect(grip.take({ finger: 2, ...at(950), letGo: vi.fn() })).toBe(true);
  expect(letGo).toHaveBeenCalledOnce();

  // Finger 1 carries nothing now; its lifting must not free finger 2's hold.
  grip.open(1);
  expect(grip.isFree(3, 1000)).toBe(false);
  grip.open(2);
  expect(grip.isFree(3, 1000)).toBe(true);
});
