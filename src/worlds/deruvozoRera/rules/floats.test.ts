/*
 * Runs the drifting toys on trays of three shapes for 6000 frames, which is 100 seconds, and
 * checks the grid, the distances, a held toy and the speeds.
 */
import { expect, test } from 'vitest';
import { cellOf, drift, gridFor, setAfloat } from './floats';

test.each([
  ['a phone held upright', { width: 346, height: 728 }, 2],
  ['a phone held flat', { width: 768, height: 328 }, 6],
  ['a tablet', { width: 787, height: 1074 }, 3],
])('toys on %s keep moving without ever lying on each other', (_, tray, columns) => {
  const grid = gridFor(tray, 12);
  expect(grid.columns).toBe(columns);
  const floats = Array.from({ length: 12 }, (_float, slot) => ({ ...setAfloat(slot), ...cellOf(tray, 12, columns, slot) }));
  const resting = floats[4]!;
  resting.held = true;
  const { x, y } = resting;
  let closest = Infinity;
  for (let frame = 0; frame < 6000; frame += 1) {
    drift(floats, tray, grid.size, 1 / 60, () => {});
    floats.forEach((one, index) => floats.slice(index + 1).forEach((other) => (closest = Math.min(closest, Math.hypot(one.x - other.x, one.y - other.y)))));
  }
  // Pairs are pushed apart one after another, so a crowded toy may be pressed back a little; a
  // fifth of the size is allowed for that.
  expect(closest).toBeGreaterThan(grid.size * 0.8);
  expect({ x, y }).toEqual({ x: resting.x, y: resting.y });
  for (const { across, down } of floats) expect(Math.hypot(across, down)).toBeGreaterThan(23.9);
});

test('a short last row stands in the middle', () => {
  // The last row holds two of three, so it is moved by half a column: (0 + 0.5 + 0.5) / 3 * 300 =
  // 100.
  expect(cellOf({ width: 300, height: 200 }, 5, 3, 3).x).toBe(100);
});
