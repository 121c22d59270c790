/** Chacha's samosa shop at the corner, and Chutney, who is a cat. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each } from '../../shapes';
import { arm, child, hanging, kabir, meera } from '../cast';
import { glad, moment } from '../places';
import { board, chacha, curledCat, samosa, street, written } from '../street';
import { thing } from '../thing';

const { honey, rose, cream, earth, sky, leaf, teal } = inks;

/**
 * `width` should be a multiple of 30, the width of one stripe, because a fraction of a stripe is
 * dropped: 270 gives nine, 360 gives twelve, while 285 would still give nine and leave 15 bare.
 * The rail is drawn last, over the upper edges.
 */
const awning = (x: number, y: number, width: number) =>
  Array.from({ length: width / 30 }, (_, i) => path(`M${x + i * 30} ${y}h30v26a15 13 0 0 1 -30 0Z`, i % 2 ? cream[0] : rose[2])).join('') + box(x - 3, y - 5, width + 6, 9, 4, rose[3]);
/**
 * `y` is the top of the front; the worktop straddles it by 6 and overhangs by 6 at both ends. Draw
 * the person behind it first, so that the counter hides the legs.
 */
const counter = (x: number, y: number, width: number) => box(x, y, width, 70, 4, teal[2]) + box(x, y + 10, width, 12, 0, teal[3], 'opacity=".35"') + box(x - 6, y - 6, width + 12, 12, 5, earth[1]);
/**
 * `left` and `top` mark the corner of the first cell, and the metal reaches 8 beyond the cells at
 * the sides. Samosas fill row by row, each in the middle of its cell and scaled with the pitch: at
 * 44, from 48 and 13, the first is centred on (70, 35).
 */
const tray = (left: number, top: number, columns: number, rows: number, pitch: number) =>
  box(left - 8, top - 4, columns * pitch + 16, rows * pitch + 16, 12, '#8D94A8') + box(left - 8, top - 8, columns * pitch + 16, rows * pitch + 16, 12, '#D9DEE8') +
  Array.from({ length: rows * columns }, (_, i) => samosa(left + (i % columns + 0.5) * pitch, top + (Math.floor(i / columns) + 0.5) * pitch, pitch / 46)).join('');

/**
 * Starts at `y` and rises 36. The second wisp is 16 to the right, so the pair is centred on x + 8.
 */
const steam = (x: number, y: number) => line(`M${x} ${y}q-6 -9 0 -18t0 -18M${x + 16} ${y}q-6 -9 0 -18t0 -18`, '#FFFFFF', 4, 'opacity=".9"');
/**
 * `x` is the middle and `foot` the bottom edge. The lighter face stops 16 short on the right and 6
 * below, leaving a darker side.
 */
const tin = (x: number, foot: number) => box(x - 56, foot - 58, 112, 58, 9, '#8D94A8') + box(x - 56, foot - 58, 96, 52, 9, '#D5DDE7');

/**
 * Order matters: the flags are strung from left to right and numbered from 1. Red, blue, blue
 * repeats up to the seventh, and the eighth is red again.
 */
const flags = ['red', 'blue', 'blue', 'red', 'blue', 'blue', 'red', 'red', 'blue', 'red'] as const;

/**
 * In 'shop' Chacha comes before the counter and the samosas after it, so that he stands behind and
 * they lie on top. 'missing' copies `kabir` to change his skin, which leaves the shared figure
 * untouched.
 */
export default {
  shop: moment(
    street('#FFE9D6') + box(96, 30, 250, 130, 4, honey[0]) + awning(90, 22, 270) + child(chacha, 262, 196, -1, { ...glad, arms: [arm([60, -176], [92, -206], 'grip'), hanging] }, 0.52) + counter(120, 122, 226) +
      [150, 184, 218].map((x) => samosa(x, 104, 0.9)).join('') + [167, 201].map((x) => samosa(x, 82, 0.9)).join('') + steam(180, 62) + curledCat(312, 98, 0.42) + child(meera, 46, 190, 1, { ...glad, look: [0.9, -0.2], arms: [arm([60, -180], [96, -204], 'open'), hanging] }, 0.42),
  ),
  // The cat covers six of the twenty-four, and no part of any other.
  tray: moment(box(0, 0, 360, 190, 0, '#FFE0CC') + tray(48, 13, 6, 4, 44) + box(224, 102, 90, 86, 10, sky[3]) + box(224, 99, 90, 86, 10, sky[2]) + line('M230 108H308M230 176H308', sky[0], 3, 'stroke-dasharray="1 8"') + curledCat(269, 144, 0.7)),
  prices: moment(street('#FFE9D6') + board(30, 18, 210, [['Samosa', '₹8'], ['Chai', '₹10'], ['Jalebi', '₹6']], 42) + samosa(296, 44, 1.3) + thing('☕', 296, 94, 46) + line('M282 146a14 14 0 1 1 26 6a20 18 0 1 1 -30 -18M290 146a6 6 0 1 1 8 4', honey[2], 6)),
  boxes: moment(box(0, 0, 360, 190, 0, sky[0]) + box(0, 150, 360, 40, 0, earth[1]) + tin(94, 158) + steam(78, 92) + samosa(68, 98, 1) + samosa(94, 94, 1) + samosa(120, 98, 1) + tin(262, 158) + box(198, 88, 128, 16, 7, '#AEB9C8') + box(198, 88, 112, 10, 5, '#E3E9F0') + at(262, 40, box(-60, -16, 120, 30, 8, '#E3E9F0') + box(-60, 6, 120, 9, 4, '#AEB9C8') + each([[-44, 20], [-22, 24], [2, 19], [24, 25], [44, 20]], ([x, y]) => path(`M${x} ${Number(y) - 6}q9 13 0 15q-9 -2 0 -15Z`, sky[2])))),
  flags: moment(box(0, 0, 360, 190, 0, sky[0]) + line('M4 44Q180 78 356 44', earth[2], 4) + flags.map((tone, i) => {
    // Ten flags, 30 wide and 34.6 apart, run from x 24 to 335.4.
    const x = 24 + i * 34.600;
    // Follows the sag of the string, which is a parabola about x 180. In the middle both are at
    // 61; towards the ends the flag hangs up to 2 lower, as at x 24, where it starts near 49.2 and
    // the string is near 47.6.
    const y = 46 + 15 * (1 - ((x - 180) / 176) ** 2);
    return path(`M${x - 15} ${y}H${x + 15}L${x} ${y + 46}Z`, tone === 'red' ? rose[2] : sky[3]) + path(`M${x - 15} ${y}H${x - 3}L${x} ${y + 46}Z`, '#FFFFFF', 'opacity=".2"') + written(x, 142, String(i + 1), 20);
  }).join('')),
  missing: moment(
    street('#FFE9D6') + awning(0, 0, 360) + box(244, 100, 120, 9, 3, earth[2]) + line('M262 109v16M346 109v16', earth[3], 5) + curledCat(304, 72, 0.66) + samosa(254, 90, 0.7, 20) + dot(246, 95, 2, honey[2]) + dot(274, 96, 2, honey[2]) +
      child(chacha, 184, 196, -1, { mouth: 'flat', brows: 'cross', look: [0.9, 0.1], arms: [arm([66, -186], [112, -196], 'point'), hanging] }, 0.54) +
      child({ ...kabir, skin: skins[1] }, 58, 190, 1, { mouth: 'oh', brows: 'worried', look: [0.8, -0.4], arms: [arm([50, -160], [70, -196], 'open'), arm([-50, -160], [-72, -192], 'open')] }, 0.48) +
      path('M52 118q8 -7 14 0q9 3 3 10q-3 8 -11 5q-12 -2 -6 -15Z', leaf[2]),
  ),
  'name-tag': moment(box(0, 0, 360, 190, 0, teal[0]) + box(0, 134, 360, 60, 0, earth[1]) + curledCat(180, 88, 1.25) + oval(128, 128, 26, 14, honey[1]) + written(128, 133, 'चटनी', 14)),
};
