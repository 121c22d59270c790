/** The eight faces of each friend: the first four differ only where they speak and blink. */
import { bird, type BirdPose } from '../../../src/pictures/friends/bird';
import { rabbit, type RabbitPose } from '../../../src/pictures/friends/rabbit';
import { friendSheet, type FriendKind } from '../../../src/scenes/artwork/sheets';
import type { Drawing } from '../drawing';
import { at, picture } from '../shapes';

/**
 * A pose's place in the list is its cell on the sheet: 0 to 3 fill the upper row, 4 to 7 the
 * lower. Reordering moves faces to other cells.
 */
const rabbits: readonly RabbitPose[] = [
  {},
  { mouth: 'small' },
  { mouth: 'open' },
  { eyes: 'shut' },
  // Listening, with a paw behind the ear.
  { paws: [[-66, -76], [92, -226]], ears: [4, 26], tilt: 7, look: [0.5, -0.3] },
  // Wondering.
  { paws: [[-66, -76], [22, -178]], ears: [2, -4], tilt: -6, eyes: 'wide', mouth: 'oh', look: [-0.6, -0.7] },
  { paws: [[-104, -238], [104, -238]], ears: [17, 17], eyes: 'happy', mouth: 'laugh' },
  // Waving.
  { paws: [[-66, -76], [112, -216]], ears: [9, 14], tilt: 4, mouth: 'laugh' },
];

const birds: readonly BirdPose[] = [
  {},
  { mouth: 'small' },
  { mouth: 'open' },
  { eyes: 'shut' },
  { tilt: 11, look: [0.4, -0.3], wing: -10 },
  { tilt: -8, eyes: 'wide', mouth: 'oh', look: [0.5, -0.8] },
  { tilt: -6, eyes: 'happy', mouth: 'laugh', wing: 62 },
  { mouth: 'small', wing: 40, look: [0.5, 0] },
];

/**
 * Where a figure's origin goes inside its cell, and its size; the bird stands 18 units higher and
 * is drawn larger.
 */
const stands = { rabbit: { x: 212, y: 432, scale: 0.98 }, bird: { x: 212, y: 414, scale: 1.08 } } as const;

/**
 * Index 5 gives column 5 % 4 = 1 and row 1, so a rabbit lands at the second column plus 212 and
 * one row plus 432. Each kind needs four columns, or the sum becomes NaN.
 */
function sheet(kind: FriendKind, figures: readonly string[]): Drawing {
  const { columns, row, width, height } = friendSheet;
  const { x, y, scale } = stands[kind];
  const placed = figures.map((figure, index) => at(columns[kind][index % 4]! + x, Math.floor(index / 4) * row + y, figure, scale));
  return { file: `activities/${kind}-expressions.png`, width, height, svg: picture(width, height, placed.join('')) };
}

/**
 * `map` also passes the index, which a second parameter would receive.
 */
export const friendSheets: readonly Drawing[] = [sheet('rabbit', rabbits.map(rabbit)), sheet('bird', birds.map(bird))];
