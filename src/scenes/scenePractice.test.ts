/*
 * Checks the arithmetic behind moving things by hand: which things count as moved, and where a
 * finger and the things lie on a sharing board. The expected numbers follow from the board's
 * sizes, so changing a size there means working them out again.
 */
import { expect, test } from 'vitest';
import { movePlantingSeed } from './movePlantingSeed';
import { sharingBoard } from './sharingBoard';

test.each([
  ['one more', [1], 4, [1, 4]],
  ['there are enough', [1, 2, 3], 4, [1, 2, 3]],
  ['one comes back', [1, 2, 3], 2, [1, 3]],
  ['no such thing', [], 10, []],
])('things move over: %s', (_, moved, index, then) => {
  expect(movePlantingSeed(moved, index, 10, 3)).toEqual(then);
});

test('a finger puts things where it is seen to put them', () => {
  const board = sharingBoard({ object: 'grape', total: 12, baskets: 2 }, 300);
  // Eight things of 34 fit into 300 - 12. Twelve need 2 rows, 2 * 34 + 12 = 80; thirty need 4
  // rows, 148.
  expect([board.tray.height, sharingBoard({ object: 'grape', total: 30, baskets: 2 }, 300).tray.height]).toEqual([80, 148]);
  // The baskets reach from 86 to 234, so 233 still hits and 240 misses.
  expect([{ x: 150, y: 40 }, { x: 20, y: 100 }, { x: 280, y: 233 }, { x: 150, y: 240 }, { x: 310, y: 100 }].map(board.target)).toEqual([null, 0, 1, undefined, undefined]);
  // All in one basket: none of them hides another or the friend.
  const spots = board.spots(Array.from({ length: 12 }, () => 0));
  expect(new Set(spots.map(({ x, y }) => `${x} ${y}`)).size).toBe(12);
  for (const { x, y } of spots) expect(x > 0 && x + 22 < 147 && y > 118 && y + 22 < 234).toBe(true);
});
