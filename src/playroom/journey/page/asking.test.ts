/*
 * Plays through createAsking with four rooms and a faked clock, noting each key it asks for. The
 * rooms and the window are the shared `chunks` and `view`, which the test changes midway to see
 * the order follow. Time moves in steps of 999 and 1 to hit the very end of a room's second.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createJourneyCell } from '../rules/cell';
import { createAsking } from './asking';
import { chunks, view } from './journey';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the room in the middle is asked for first, and each has a whole second for its answer', async () => {
  Object.assign(view, { width: 420, height: 900, scale: 1, cameraX: 150, offset: 0 });
  const asked: string[] = [];
  const asking = createAsking((key) => asked.push(key));
  const waiting = () => [...chunks.keys()].filter(asking.isWaiting);
  for (const [column, row] of [[-1, 0], [0, -1], [0, 0], [0, 1]] as const) {
    chunks.set(`${column},${row}`, createJourneyCell(column, row));
    asking.add(`${column},${row}`);
  }
  // Also lets the queued microtask run, without which nothing would have been asked yet.
  await vi.advanceTimersByTimeAsync(900);
  expect(asked).toEqual(['0,0']);

  // Meanwhile the child looks further down, and one room has closed.
  view.offset = 500;
  // It still counts as waiting inside asking, but is passed over because its room is gone.
  chunks.delete('0,-1');
  asking.end('0,0');
  expect(asked).toEqual(['0,0', '0,1']);
  await vi.advanceTimersByTimeAsync(999);
  expect(waiting()).toEqual(['-1,0', '0,1']);
  await vi.advanceTimersByTimeAsync(1);
  expect([asked, waiting()]).toEqual([['0,0', '0,1', '-1,0'], ['-1,0']]);

  // Too late for its own room, an answer shortens no other's second.
  asking.end('0,1');
  await vi.advanceTimersByTimeAsync(999);
  expect(waiting()).toEqual(['-1,0']);
  await vi.advanceTimersByTimeAsync(1);
  expect([asked.length, waiting()]).toEqual([3, []]);
});
