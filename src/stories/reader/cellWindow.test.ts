/*
 * Checks the letterbox arithmetic of `cellWindow`: the largest cell that fits the frame is
 * centred, and the whole picture is shifted behind it.
 */
import { expect, test } from 'vitest';
import { atlasGridOf, storyScenePlans } from '../../content/stories/scenes/scenePlans';
import { cellWindow } from './cellWindow';

const square = { columns: 2, rows: 2, cellAspectRatio: 1.5 };
const usual = atlasGridOf(storyScenePlans['e3ad35a6-cdb2-498e-9d38-a22414ebea0e']!);

// In the wide frame the height decides: 200 × 1.5 gives a width of 300, which leaves 250 on either
// side. Index 3 of two columns is column 1, row 1, hence -300 and -200.
test.each([
  ['a wide frame', { width: 800, height: 200 }, 3, square, [250, 0, 300, 200], [-300, -200, 600, 400]],
  ['a tall frame', { width: 300, height: 800 }, 1, square, [0, 300, 300, 200], [-300, 0, 600, 400]],
  ['a plan without a grid', { width: 400, height: 300 }, 5, usual, [0, 0, 400, 300], [-800, -300, 1200, 600]],
  ['a frame not measured yet', { width: 0, height: 0 }, 0, square, [0, 0, 0, 0], [0, 0, 0, 0]],
] as const)('in %s the window shows exactly one cell', (_name, frame, index, grid, window, picture) => {
  const shown = cellWindow(frame, index, grid);
  // Adding 0 turns -0 into 0, which `toEqual` would tell apart; column 0 and row 0 both yield -0.
  const rect = ({ left, top, width, height }: typeof shown.window) => [left, top, width, height].map((value) => value + 0);
  expect([rect(shown.window), rect(shown.picture)]).toEqual([window, picture]);
});
