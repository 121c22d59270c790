/*
 * Provides what grows and stands in each district, and the bunting strung between poles. Trees and
 * furniture are lists of pieces drawn through stamps keyed by kind. For a district, treesOf works
 * out kinds and sizes once and keeps them, then scenery turns what can be seen into entries with a
 * foot point and a paint function. Those entries paint nothing until the caller runs them, in
 * whatever order it chooses, whereas drawBunting paints at once.
 */
import { box, draw, oval, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { HarborDistrict } from '../land/district';
import { rand } from '../land/hash';
import { blue, cream, gold, leaf, red, stone, wood } from './colours';

/**
 * Two curves run from the top of the trunk out to the tip and back, ending 4 units lower. A
 * positive y lets the tip hang, and bend lifts the upper edge most. frond(28, 14, 16) has its tip
 * at (28, -48) and its upper control at -72.4.
 */
const frond = (x: number, y: number, bend: number) =>
  `M0 -62Q${x * 0.5} ${-62 + y * 0.4 - bend} ${x} ${-62 + y}Q${x * 0.42} ${-54 + y * 0.3 - bend * 0.4} 0 -58Z`;

const palm: readonly Piece[] = [
  ['#3f3a4a30', oval(13, 1.5, 20, 4.6)],
  [wood[2], 'M-4 1Q0 -24 -2.6 -60H2.6Q5 -26 4.6 1Z'],
  [wood[1], 'M-4 1Q0 -24 -2.6 -60H0Q2.4 -26 0.6 1Z'],
  [`${wood[3]}88`, 'M-2.5 -9H4.2M-1.8 -19H4M-1.4 -29H3.6M-1.4 -39H3.2M-1.8 -49H2.8', 1.1],
  [leaf[3], `${frond(28, 14, 16)}${frond(-27, 17, 14)}${frond(17, 23, 10)}`],
  [leaf[2], `${frond(-33, 3, 15)}${frond(33, 0, 17)}${frond(-16, 24, 8)}`],
  [leaf[1], `${frond(25, -14, 12)}${frond(-24, -14, 14)}${frond(4, -24, 4)}`],
  [leaf[0], `${frond(-20, -19, 9)}${frond(-31, -3, 13)}`],
  [gold[2], `${oval(-3, -56, 3.4)}${oval(3.6, -55, 3.4)}`],
  [gold[1], oval(0, -53, 3.2)],
];

/**
 * The greens run from light to dark and need three entries. They go on darkest first, so the light
 * patches end up on top. A blossom adds a single piece holding all eleven flowers.
 */
function crown(greens: readonly string[], blossom?: string): readonly Piece[] {
  return [
    ['#3f3a4a30', oval(14, 1.5, 30, 6.5)],
    [wood[2], 'M-5 1Q-2 -14 -9 -30L-4 -32L0 -22L6 -34L10 -31Q3 -14 6 1Z'],
    [wood[1], 'M-5 1Q-2 -14 -9 -30L-6 -31Q0 -14 0 1Z'],
    [greens[2]!, `${oval(16, -36, 19, 14)}${oval(-14, -34, 20, 13)}${oval(2, -46, 22, 17)}`],
    [greens[1]!, `${oval(12, -41, 18, 13)}${oval(-15, -39, 18, 12)}${oval(0, -51, 20, 14)}`],
    [greens[0]!, `${oval(-16, -43, 11, 7)}${oval(-5, -56, 12, 7)}${oval(11, -47, 8, 5)}`],
    ...(blossom ? ([[blossom, [[-24, -38], [-15, -47], [-5, -42], [4, -55], [13, -49], [22, -40], [9, -36], [-9, -58], [-20, -32], [19, -31], [1, -33]].map(([x, y]) => oval(x!, y!, 2.7, 2.2)).join('')]] as Piece[]) : []),
  ];
}

const banana: readonly Piece[] = [
  ['#3f3a4a2b', oval(8, 1, 15, 4)],
  [leaf[2], 'M-3 1L-1.6 -20H2L3.4 1Z'],
  [leaf[2], 'M0 -18Q14 -32 26 -22Q18 -12 0 -18ZM0 -18Q-16 -28 -26 -14Q-14 -8 0 -18Z'],
  [leaf[1], 'M0 -18Q-18 -40 -10 -50Q4 -40 0 -18ZM0 -18Q10 -44 20 -42Q20 -28 0 -18Z'],
  [leaf[0], 'M0 -18Q-7 -36 -9 -46M0 -18Q10 -34 17 -39M0 -18Q-12 -20 -22 -14M0 -18Q12 -25 22 -21', 1.6],
  [gold[0], 'M3 -12q5 1 6 5M2 -9q5 1 5 5', 2.4],
];

/** Coconut palm, rain tree, flame tree, banana, neem in blossom, jacaranda. */
const trees = [
  palm,
  crown([leaf[0], leaf[1], leaf[2]]),
  crown(['#f47b4f', '#e2573f', '#b9453c'], gold[1]),
  banana,
  crown([leaf[1], leaf[2], leaf[3]], cream[0]),
  crown(['#c9aef0', '#a486cc', '#7f63ac'], '#e6d8fb'),
] as const;
/** What grows most in each part of the town. */
const groves = [[0, 0, 2, 1, 4, 3], [4, 5, 5, 1, 0, 5], [2, 2, 1, 0, 3, 2], [3, 0, 1, 3, 0, 4], [1, 1, 4, 5, 0, 2]] as const;

/**
 * The frame is for a tree at size 1; scenery scales it afterwards.
 */
const treeStamps = stamp<number>({ left: -42, top: -90, right: 50, bottom: 9 }, (surface, kind) => draw(surface, trees[kind]!));

const bench: readonly Piece[] = [
  ['#3f3a4a30', oval(3, 1, 17, 3)],
  [stone[3], 'M-11 -1V-8M11 -1V-8', 2.4],
  [blue[2], `${box(-14, -17, 28, 3.4, 1.6)}${box(-14, -12.4, 28, 3.4, 1.6)}`],
  [blue[1], box(-15, -8.4, 30, 4.6, 2)],
];

const lamp: readonly Piece[] = [
  ['#3f3a4a30', oval(4, 0.6, 8, 2.2)],
  ['#4b5663', 'M0 0V-39', 2.8],
  ['#4b5663', `${box(-4, -3, 8, 4, 1.6)}M-6 -33H6`],
  ['#4b5663', 'M-7 -34H7', 1.8],
  [gold[0], 'M-4.6 -40L-3.4 -48H3.4L4.6 -40Z'],
  ['#fff6cf', 'M-3.4 -41L-2.6 -47H0V-41Z'],
  ['#4b5663', 'M-5.6 -48Q0 -55 5.6 -48Z'],
  // Marigolds for the festival.
  [gold[1], [-5, -2, 1.4, 4.6].map((x) => oval(x, -35 + 1.6 - 0.1 * x * x, 1.7)).join('')],
];

/**
 * The dark canopy is painted whole and the cloth covers its first and third panels, which makes
 * the stripes.
 */
const parasol = (cloth: string, dark: string): readonly Piece[] => [
  ['#3f3a4a30', oval(8, 2, 24, 6)],
  [wood[2], 'M0 0V-34', 2.4],
  [wood[1], box(-17, -9, 34, 4, 2)],
  [wood[3], 'M-13 -5V0M13 -5V0', 2.2],
  [dark, 'M-25 -29Q-20 -47 0 -48T25 -29Q18 -25 12.5 -29Q6 -25 0 -29Q-6 -25 -12.5 -29Q-18 -25 -25 -29Z'],
  [cloth, 'M-25 -29Q-20 -47 0 -48Q-9 -40 -12.5 -29Q-18 -25 -25 -29ZM0 -48Q9 -40 12.5 -29Q6 -25 0 -29Z'],
  [cream[0], oval(0, -48.6, 2)],
];

const furniture = { bench, lamp, red: parasol(cream[0], red[1]), blue: parasol(cream[0], blue[1]) } as const;
type Furniture = keyof typeof furniture;
const furnitureStamps = stamp<Furniture>({ left: -28, top: -58, right: 36, bottom: 9 }, (surface, kind) => draw(surface, furniture[kind]));

/** Where trees, benches, lamps and parasols stand in every district. */
const treeSpots = [
  [22, 122], [118, 112], [268, 100], [372, 132], [460, 124], [636, 138], [806, 128],
  [20, 486], [146, 520], [742, 532], [794, 500], [256, 712], [676, 718], [826, 700],
] as const;
const furnitureSpots: readonly (readonly [x: number, y: number, kind: Furniture])[] = [
  [120, 210, 'bench'], [566, 436, 'bench'], [262, 446, 'bench'], [655, 188, 'bench'], [430, 640, 'bench'], [140, 462, 'bench'],
  [58, 232, 'lamp'], [378, 192, 'lamp'], [452, 192, 'lamp'], [640, 414, 'lamp'], [156, 440, 'lamp'],
  [600, 650, 'red'], [665, 650, 'blue'],
];

/**
 * Offsets from a district's corner, not places in the town; add the district's x and y.
 */
export const lampSpots = furnitureSpots.filter(([, , kind]) => kind === 'lamp');

export interface Standing {
  x: number;
  y: number;
  paint: () => void;
}

interface Tree {
  x: number;
  y: number;
  kind: number;
  size: number;
}
/**
 * Keyed by the district object itself, so an equal district made anew is worked out again, and an
 * entry can go once its district is dropped.
 */
const planted = new WeakMap<HarborDistrict, readonly Tree[]>();

function treesOf(district: HarborDistrict) {
  const known = planted.get(district);
  if (known) return known;
  const { column, row, style, x, y } = district;
  // Each of the 14 spots draws one of the six entries in its style's grove, and a kind listed
  // twice has two chances. A draw of 0.2 gives index 1; a draw of 1 would fall outside the grove.
  // The offsets 600 and 620 keep the draws for kind and size apart for up to 20 spots. Sizes start
  // at 0.82 and stay below 1.16.
  const grown = treeSpots.map(([across, down], index): Tree => ({
    x: x + across,
    y: y + down,
    kind: groves[style]![Math.floor(rand(column, row, 600 + index) * 6)]!,
    size: 0.82 + 0.34 * rand(column, row, 620 + index),
  }));
  planted.set(district, grown);
  return grown;
}

/** What stands in every district, where `isSeen`. The breeze goes from west to east through all that is green. */
export function scenery(surface: Surface, district: HarborDistrict, time: number, isSeen: (x: number, y: number) => boolean): Standing[] {
  // The entries hold this call's time, so they serve one frame only.
  const standing: Standing[] = [];
  for (const { x, y, kind, size } of treesOf(district)) {
    if (!isSeen(x, y)) continue;
    standing.push({
      x,
      y,
      paint() {
        surface.save();
        // The third number leans the tree in proportion to height, so the foot stays put while a
        // point 90 up in the artwork moves by at most 2.52. Subtracting x makes trees farther east
        // lean later, which sends the breeze eastwards.
        surface.transform(size, 0, 0.028 * Math.sin(1.1 * time - x * 0.012), size, x, y);
        treeStamps(surface, 0, 0, kind);
        surface.restore();
      },
    });
  }
  for (const [across, down, kind] of furnitureSpots) {
    const [x, y] = [district.x + across, district.y + down];
    if (isSeen(x, y)) standing.push({ x, y, paint: () => furnitureStamps(surface, x, y, kind) });
  }
  return standing;
}

/** Strings of paper flags between two poles, high above the heads, in the wind. */
export function drawBunting(surface: Surface, x: number, y: number, time: number) {
  const colours = [red[1], gold[1], leaf[1], cream[0]];
  const [half, high] = [52, 112];
  surface.strokeStyle = wood[2];
  surface.lineWidth = 2.2;
  surface.beginPath();
  for (const side of [-half, half]) {
    surface.moveTo(x + side, y);
    surface.lineTo(x + side, y - high - 3);
  }
  surface.stroke();
  surface.lineWidth = 1.1;
  surface.beginPath();
  surface.moveTo(x - half, y - high);
  surface.quadraticCurveTo(x, y - high + 22, x + half, y - high);
  surface.stroke();
  // Flags of one colour share a path and a fill: turn 0 takes flags 0 and 4. The step of 4 has to
  // equal the number of colours.
  for (const [turn, colour] of colours.entries()) {
    surface.fillStyle = colour;
    surface.beginPath();
    for (let flag = turn; flag < 8; flag += 4) {
      const part = (flag + 0.5) / 8;
      const left = x - half + 2 * half * part - 5;
      // Follows the string: a curve whose control hangs 22 lower sinks by 44 * part * (1 - part),
      // which is 11 in the middle.
      const top = y - high + 44 * part * (1 - part);
      const sway = 2.4 * Math.sin(2.6 * time - flag * 0.9 + x);
      surface.moveTo(left, top - 0.4);
      surface.lineTo(left + 10, top + 0.4);
      surface.lineTo(left + 5 + sway, top + 12);
    }
    surface.fill();
  }
}
