/*
 * Draws the things in the yard and the tortoise, and supplies the motions for the pump, the
 * watering can's plant and the tortoise's head. Most of these motions depend on more than the
 * progress u: they compare from and to, the states before and after the action. When both are
 * equal nothing is under way, and a from of 1 or more means the first action is already done. That
 * is how a picture keeps its result, and how a second pumping can look different from the first.
 */
import { beats, between, round } from '../../rig/curves';
import { move, scaleAt, type Moment, type Motions } from '../../rig/motions';
import { moving, swing, wob } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { droplets, eye, flower, groundShadow, leaf } from '../../rig/pieces';
import { fallingFruit, mango, tree } from '../tree';

/**
 * The fifth mango is kept out of the tree's fruit and handed to fallingFruit instead. Its position
 * 69, 57 is given twice, once to the helper and once to the drawing, and the two must agree.
 */
export const mangoTree = () =>
  tree({ sways: 7, fruit: mango(30, 62, 0.9) + mango(50, 66, 0.95) + mango(90, 60, 0.9) + mango(74, 46, 0.8) }) + fallingFruit(69, 57, 17, 42, mango(69, 57));

const bee = (x: number, y: number) =>
  path(ovalOutline(x - 1.6, y - 4.4, 2.6, 3.6), P.sky) +
  path(ovalOutline(x + 2.2, y - 4.4, 2.6, 3.6), P.paleBlue) +
  oval(x, y, 5, 3.5, P.mango) +
  line(`M${x - 1} ${y - 3.2}L${x - 1} ${y + 3.2}M${x + 2} ${y - 2.8}L${x + 2} ${y + 2.8}`, P.ink, 1.5) +
  dot(x + 3.8, y - 0.8, 0.7, P.ink);

/**
 * The bees start in two columns, at x 67 and 79, each 7 lower than the one before. The first
 * figure for wob grows 9, 11, 13, 15, so they don't fly alike. Without join the array would put
 * commas into the drawing.
 */
export const bees = () =>
  sheet('M6 20Q40 12 76 17Q98 20 116 13L116 19Q98 27 76 24Q40 20 6 27Z', P.brown, 0.8) +
  leaf(96, 20, 0.8, P.leaf, 150) +
  leaf(18, 24, 0.7, P.mint, 200) +
  line('M46 22L46 32', P.earth, 5) +
  sheet('M46 29Q62 30 64 42Q72 50 70 62Q70 76 62 84Q56 94 46 95Q36 94 30 84Q22 76 22 62Q20 50 28 42Q30 30 46 29Z', P.mango) +
  line('M28 43Q46 49 64 43M22.6 57Q46 64 69.6 57M23 71Q46 78 69 71M30 84Q46 89 62 84', P.gold, 3) +
  sheet(ovalOutline(46, 66, 7, 6), P.brown, -0.5) +
  [0, 1, 2, 3].map((index) => wob(9 + 2 * index, -9, round(1 + 0.23 * index), bee(67 + 12 * (index % 2), 56 + 7 * index), round(0.16 * index))).join('');

/**
 * Order matters here: the column hides the inner end of the handle, the pot hides the lower end of
 * the stream, the water level lies over the pot, and the overflow runs down in front of
 * everything.
 */
export const handPump = () =>
  groundShadow(60, 107, 38) +
  sheet(rectOutline(24, 97, 44, 10, 2), P.teal) +
  swing([45, 50], 34, 2, sheet('M44 46Q28 34 10 36Q6 40 10 43Q28 44 42 54Z', P.ink, 0.8) + dot(11, 39.6, 4, P.shade)) +
  sheet(rectOutline(37, 44, 17, 54, 2), P.leaf) +
  rect(40, 48, 3.4, 46, P.mint, 1.4) +
  sheet('M34 46Q34 32 45.6 31Q57 32 57 46Z', P.leaf, 0.8) +
  dot(45.4, 50, 3.4, P.mango) +
  sheet('M52 60L78 59Q85 60 85 68L85 75L76 75L76 69L52 70Z', P.leaf, 0.8) +
  moving('pump-flow', [80, 75], path('M77.4 75Q76 86 77 99L84.6 99Q84.6 86 83.6 75Z', P.sky) + line('M80 77L80.4 96', P.paleBlue, 1.4)) +
  sheet('M64 86Q66 83 81 83Q96 83 98 86L94 91Q102 96 98 104Q94 108 81 108Q68 108 64 104Q60 96 68 91Z', P.metal) +
  path('M67 86.6Q81 90 95 86.6L92.6 89.4Q81 92 69.6 89.4Z', P.shade) +
  moving('pump-fill', [81, 107], path('M64 99Q81 95.6 98.4 99Q97 108 81 107.4Q66 107.6 64 99Z', P.sky) + line('M70 100.6Q80 98.4 90 100.6', P.paleBlue, 1.6)) +
  line('M70 93.4Q81 95.4 92 93.4', P.white, 1.5) +
  moving('overflow', [], path('M95 88Q101 93 100 103Q104 108 96 108Q97 97 92 90Z', P.sky) + oval(100, 107.6, 13, 2.4, P.sky));

/**
 * The flower is nested in the growing plant, so it is scaled with the stem while it fades in.
 */
export const wateringCan = () =>
  groundShadow(56, 107, 40) +
  path('M82 107Q86 101 95 101Q105 101 109 107Z', P.earth) +
  moving('new-growth', [95, 103], line('M95 103Q94 92 95.4 82', P.leaf, 2.4) + leaf(95, 97, 0.7, P.leaf, -56) + leaf(95, 95, 0.7, P.mint, 56) + moving('late-flower', [], flower(95.4, 78, 7, P.coral))) +
  moving(
    'lean',
    [65, 84, 29, 0],
    sheet('M62 66Q76 60 88 48L94 53Q82 70 64 80Z', P.leaf, 0.7) +
      sheet('M84 44L99 56Q102 50 97 45Q91 40 84 44Z', P.teal, 0.7) +
      line('M22 66Q8 62 9 76Q11 90 24 92', P.teal, 5) +
      line('M32 62Q34 44 48 44Q60 46 60 62', P.teal, 4.4) +
      sheet('M22 62Q44 57 66 62L64 99Q44 104 24 99Z', P.leaf) +
      path('M22 62Q44 57 66 62L65.8 68Q44 63 22.4 68Z', P.mint) +
      flower(44, 82, 11, P.cream, P.mango),
  ) +
  droplets(98, 64, P.sky);

/**
 * Legs and head come before the shell, which covers their inner ends and gives the head something
 * to draw back into.
 */
export const tortoise = () =>
  groundShadow(56, 106, 36) +
  sheet('M16 92Q8 92 6 98Q14 101 22 97Z', P.mint, 0.4) +
  swing([32, 92], 15, 2, sheet('M24 88L22 104Q30 107 37 104L38 88Z', P.mint, 0.5)) +
  moving(
    'tortoise-peek',
    [],
    sheet('M72 94Q82 90 84 80Q86 68 98 68Q110 70 110 81Q108 90 98 90Q92 100 78 102Z', P.mint) + line('M100 85Q105 85.4 108 82.6', P.teal, 1.5) + eye(101, 77, 2.4) + dot(96, 83.4, 2, P.pale),
  ) +
  swing([74, 92], -14, 2, sheet('M68 88L68 104Q76 107 83 104L82 88Z', P.mint, 0.5)) +
  sheet('M10 90Q10 52 50 49Q90 50 92 90Z', P.teal) +
  [
    'M40 60L60 60L66 74L50 84L34 74Z',
    'M34 62L36 59Q24 64 19 76L30 74Z',
    'M66 62L64 59Q76 64 82 76L70 74Z',
    'M31 78L46 87L44 88.6L18 88.6L17.6 81Z',
    'M69 78L54 87L56 88.6L83 88.6L83.4 81Z',
  ]
    .map((plate) => path(plate, P.leaf))
    .join('') +
  line('M44 64L56 64', P.mint, 2) +
  sheet('M6 89Q50 84 96 89Q98 96 92 97Q50 101 9 97Q4 95 6 89Z', P.mango, 0.7);

/** What the first action brings about stays: the pot is full, the flower open. */
const firstTime = ({ u, from, to }: Moment, start: number, end: number) => (from === to || from >= 1 ? Math.min(1, from) : between(u, start, end));

/**
 * firstTime gives 0 at rest before the first action, ramps from start to end during it, and gives
 * 1 ever after, since from is then at least 1.
 */
export const yardMotions: Motions = {
  'pump-fill': (now, [x = 0, y = 0]) => {
    const full = firstTime(now, 0.18, 0.7);
    // The pivot is the bottom of the pot, so the level rises from there. An empty pot is hidden
    // outright, as a flat shape of no height could still leave a trace.
    return { transform: scaleAt(x, y, 1, full), opacity: full ? 1 : 0 };
  },
  'pump-flow': ({ u, from, to }, [x = 0, y = 0]) => {
    // Runs on each pumping, full or not: it starts by u 0.22, holds at 1 until 0.72 and is dry
    // from 0.79.
    const flows = from === to ? 0 : between(u, 0.15, 0.22) * (1 - between(u, 0.72, 0.79));
    // Stretches downwards from the spout, widening from 0.6 to full width.
    return { transform: scaleAt(x, y, 0.6 + 0.4 * flows, flows), opacity: flows };
  },
  // Stays away during the first action, when the pot is still filling, and shows only if it was
  // full beforehand.
  overflow: ({ u, from, to }) => ({ opacity: from === to || from < 1 ? 0 : between(u, 0.19, 0.37) * (1 - between(u, 0.72, 0.87)) }),
  'new-growth': (now, [x = 0, y = 0]) => {
    const grown = firstTime(now, 0.36, 0.78);
    // Starts as a visible sprout, at 0.48 of the width and 0.24 of the height, and grows out of
    // the soil at the pivot.
    return { transform: scaleAt(x, y, 0.48 + 0.52 * grown, 0.24 + 0.76 * grown) };
  },
  'late-flower': (now) => ({ opacity: firstTime(now, 0.62, 0.78) }),
  'tortoise-peek': ({ u }) => {
    // The negative beat pulls the head back by 6 under the shell before it comes out, by 12 at u
    // 0.64.
    const out = beats(u, [0, 0, 0.19, -0.5, 0.45, 0.65, 0.64, 1, 0.83, 0.88, 1, 0]);
    return { transform: move(12 * out, -1.7 * out) };
  },
};
