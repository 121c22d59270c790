/*
 * Builds one SVG scene, from the sky down to the deep soil, out of helpers that each return
 * markup. The leaf and mushroom helpers draw around their own origin and leave the placing to at,
 * whereas a worm is given as a path in scene coordinates. What is joined on later covers what came
 * before, so the order of the pieces is the layering. The string is put together anew at each read
 * of xml.
 */
import type { VisualPartOf } from '../content/visualPart';
import { at, box, dot, line, oval, path } from './shapes';

/** It lies flat, its point to the right; the older it is, the more of it has been eaten. */
const fallenLeaf = (x: number, y: number, turn: number, size: number, [tone, shade]: readonly [string, string], eaten = false) =>
  at(
    x,
    y,
    path('M-38 0C-22 -24 14 -24 40 0C14 24 -22 24 -38 0Z', tone) + path('M-38 0H40C14 24 -22 24 -38 0Z', shade) + line('M-52 3L34 0M-16 0L-4 -13M4 0L15 -11M-16 1L-4 13M4 0L15 11', '#00000038', 2.6) +
      (eaten ? oval(-14, -9, 6, 4.6, '#4A3122') + oval(12, 9, 7, 5, '#4A3122') + dot(24, -5, 3.4, '#4A3122') : ''),
    size,
    turn,
  );
/**
 * Pairs of a leaf's main tone and the darker one of its lower half. The litter picks them by
 * index, so reordering them recolours leaves already placed.
 */
const autumn = [['#F2B544', '#D8932F'], ['#D9813F', '#B9622C'], ['#C99A5B', '#A87B42'], ['#B5573A', '#94422C'], ['#A98254', '#86643D']] as const;

/**
 * Strokes the same path three times: 21 wide in dark, 17 wide in pink, which leaves a rim of 2 on
 * either side, then dashes of 2.4 with gaps of 8.6, which make a ring every 11 units.
 */
const worm = (way: string) =>
  line(way, '#A9524F', 21) + line(way, '#DE8F87', 17) + path(way, 'none', 'stroke="#C4726C" stroke-width="17" stroke-dasharray="2.4 8.6"');

/**
 * The stem reaches 4 units below foot and the cap 114 above it, so at size 1.14 the mushroom rises
 * about 130.
 */
const mushroom = (x: number, foot: number, size: number) =>
  at(
    x,
    foot,
    path('M-12 4C-8 -20 -10 -46 -11 -62H12C10 -46 10 -20 15 4Z', '#F6E7CD') + path('M3 4C5 -20 4 -46 3 -62H12C10 -46 10 -20 15 4Z', '#DCC6A0') +
      path('M-50 -58C-52 -96 -24 -114 2 -114C30 -114 54 -94 52 -58Q0 -46 -50 -58Z', '#A8603A') + path('M-50 -58C-52 -96 -24 -114 2 -114C12 -114 20 -112 27 -108C-4 -102 -26 -86 -30 -54Q-40 -55 -50 -58Z', '#C98052') +
      path('M-50 -58Q0 -46 52 -58Q44 -44 2 -43Q-40 -44 -50 -58Z', '#E9CFA4') + line('M-28 -51L-20 -53M-11 -48L-9 -51M12 -48L10 -51M30 -51L22 -53', '#B9935F', 2.4),
    size,
  );

/** Under a tree leaves fall and rot; worms and mushrooms make soil of them, into which its roots reach. */
export const forestFloorPicture: VisualPartOf<'svg'> = {
  type: 'svg',
  // Drawn only when it is shown.
  get xml() {
    // Each entry is x, y, turn, size and an index into autumn. Later entries overlap earlier ones,
    // so the second row, mostly lower in the picture, lies in front.
    const litter = [
      [206, 252, -8, 0.9, 2], [268, 262, 14, 1, 0], [328, 250, -16, 0.94, 3], [388, 264, 8, 1, 1], [446, 254, -10, 0.9, 4], [634, 256, 12, 1, 0], [586, 266, -6, 0.96, 3], [522, 268, 10, 0.94, 2], [646, 274, -14, 0.9, 1],
      [234, 272, 6, 0.8, 1], [306, 278, -6, 0.84, 4], [358, 282, 10, 0.8, 2], [426, 280, -12, 0.82, 0], [480, 280, 6, 0.7, 3], [52, 262, 10, 0.9, 3], [96, 274, -10, 0.86, 0], [146, 280, 8, 0.84, 4], [190, 272, -14, 0.7, 3],
    ] as const;
    // The roots come after the soil but before the trunk, which hides where the main ones begin;
    // the mushrooms come after the litter, so its leaves don't cover their stems. The buried
    // leaves shrink with depth, from 0.72 at y 318 to 0.5 at 336, and their bites are opaque brown
    // patches, not gaps.
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 690 460">${
      box(0, 0, 690, 300, 0, '#E3F0C4') + [250, 348, 470, 640].map((x, i) => box(x, 0, 26 + (i % 2) * 12, 260, 0, '#C9DFA6')).join('') + path('M0 214Q180 176 360 204T690 190V300H0Z', '#A9CF86') + path('M0 236Q200 214 400 232T690 224V300H0Z', '#86B968') +
      // The soil is darkest where the leaves become part of it.
      path('M0 262Q180 246 360 264T690 258V460H0Z', '#5C3D2A') + path('M0 366Q170 346 350 368T690 358V460H0Z', '#7A5438') + path('M0 428Q200 412 420 430T690 420V460H0Z', '#96704C') +
      line('M120 280Q190 320 236 380T330 440M112 280Q120 350 92 420M126 276Q240 300 330 316T470 372M150 300Q176 360 168 430', '#B98553', 11) + line('M330 316Q380 320 430 306M236 380Q250 410 240 440', '#B98553', 6) +
      path('M62 0H162C158 90 160 180 214 262Q150 290 112 284Q60 290 6 262C58 190 62 90 62 0Z', '#A97C52') + path('M128 0H162C158 90 160 180 214 262Q176 280 140 284Q146 150 128 0Z', '#86603D') + line('M84 30V96M104 120V196M80 150V210M128 60V120', '#86603D', 5) +
      litter.map(([x, y, turn, size, tone]) => fallenLeaf(x, y, turn, size, autumn[tone]!)).join('') +
      fallenLeaf(560, 318, 18, 0.72, autumn[4], true) + fallenLeaf(286, 326, -14, 0.62, autumn[4], true) + fallenLeaf(440, 336, 8, 0.5, ['#86643D', '#6E5030'], true) +
      mushroom(486, 262, 1.14) + mushroom(562, 268, 0.84) + mushroom(424, 266, 0.6) +
      worm('M396 412C430 372 462 428 500 396S562 366 596 398') + worm('M300 396C320 372 344 412 368 386') + worm('M640 366C620 336 668 316 654 280C650 262 636 250 622 254') +
      [[60, 330, 5], [210, 410, 6], [380, 350, 4], [530, 350, 5], [660, 400, 6], [480, 446, 7], [280, 446, 6], [40, 440, 7], [620, 440, 5], [180, 340, 4]].map(([x, y, r]) => oval(x!, y!, r! * 1.5, r!, '#D2AC82')).join('') +
      fallenLeaf(262, 70, 50, 0.9, autumn[0]) + fallenLeaf(366, 132, -28, 0.8, autumn[1]) + fallenLeaf(244, 180, 24, 0.74, autumn[3]) + fallenLeaf(640, 96, 70, 0.7, autumn[0])
    }</svg>`;
  },
  width: 690,
  height: 460,
  label: 'Fallen leaves with mushrooms, and worms in the soil below',
};
