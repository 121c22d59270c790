/** What several pictures show: the meadow that runs through all of them, and the friends who live there. */
import { at, box, dot, line, oval, path } from '../../../pictures/shapes';

/**
 * Shared by the eyes and mouths here and by the pond's frog and ducks, so a change shows in
 * several pictures.
 */
export const ink = '#46394f';

/** Its hills meet those of the next picture. */
export const meadow =
  box(-1, -1, 422, 332, 0, '#d6edf1', 'class="sky"') + `<g class="stars">${[[30, 40], [70, 84], [128, 26], [230, 60], [336, 46], [392, 92], [378, 24]].map(([x, y], index) => dot(x!, y!, 2 + (index % 2), '#ffeeb0')).join('')}</g>` +
  path('M-1 236Q60 206 122 226T252 218Q340 192 421 236V331H-1Z', '#c9dfae', 'class="far"') +
  path('M-1 258Q110 232 214 256T421 258V331H-1Z', '#b5d292', 'class="mid"') +
  path('M-1 306Q120 288 240 306T421 306V331H-1Z', '#a3c47f', 'class="near"') +
  // The ground of the row above ends here.
  path('M-1 -3H421V7Q380 19 330 10T210 12T90 9T-1 7Z', '#a3c47f', 'class="near edge"');

/**
 * The outline is drawn around its own zero point, roughly 100 units wide, so that the scale
 * enlarges it on the spot instead of shifting it. At 1.6 it is about 160 wide.
 */
const cloud = (x: number, y: number, scale: number) => at(x, y, path('M-50 14Q-52 -8 -28 -10Q-18 -34 8 -24Q32 -32 38 -6Q58 -2 52 14Q48 22 34 22H-32Q-48 24 -50 14Z', '#fffdf6', 'opacity="0.75"'), scale);

/** Around one picture of 480 by 500: however long or wide the window is, there is land in it. */
export const wideLand = (sky: string) =>
  box(-900, -700, 2280, 1900, 0, sky) + dot(404, 60, 34, '#f8d775') + dot(396, 52, 20, '#fbe5a0') +
  cloud(112, 62, 1) + cloud(330, -96, 1.3) + cloud(80, -190, 1.6) + cloud(-230, 70, 1.5) + cloud(690, 40, 1.4) +
  path('M-900 430Q-300 320 240 384T1380 396V1200H-900Z', '#c9dfae') + path('M-900 462Q-200 404 240 432T1380 440V1200H-900Z', '#b5d292') + path('M-900 590Q-100 520 240 566T1380 560V1200H-900Z', '#a3c47f') +
  [[-260, 400], [-330, 412], [700, 404], [790, 398]].map(([x, y]) => box(x! - 7, y! - 40, 14, 50, 5, '#a9794f') + dot(x!, y! - 74, 46, '#8fc36c') + dot(x! - 10, y! - 84, 28, '#a0cf7e')).join('') +
  [[70, 560], [236, 604], [420, 548], [330, 670], [110, 690], [-160, 470], [620, 476]].map(([x, y], index) => daisy(x!, y!, index % 2 ? '#f7c5cf' : '#fffaf0') + tuft(x! + 46, y! + 26)).join('');

/**
 * The width given is a radius, and the height is a sixth of it: 48 gives an oval 96 wide and 16
 * high. It is see-through, so it has to be painted before the thing that stands on it.
 */
export const shadow = (x: number, y: number, across: number) => oval(x, y, across, across / 6, '#5d7d45', 'opacity="0.28"');

/**
 * The y is the ground: the middle blade rises 14 above it and the outer two 9. At y 296 the middle
 * one spans 282 to 296.
 */
export const tuft = (x: number, y: number) => line(`M${x - 7} ${y - 9}L${x - 2} ${y}M${x} ${y - 14}V${y}M${x + 8} ${y - 9}L${x + 3} ${y}`, '#86ad62', 3);

/**
 * Unlike a tuft, it is placed by the middle of the flower, and the stem's foot is 14 lower: y 270
 * stands on 284. One petal is drawn straight up and turned about the middle in steps of 72
 * degrees. The stem comes first and the yellow dot last, so that both joins are covered.
 */
export const daisy = (x: number, y: number, colour = '#fffaf0') =>
  line(`M${x} ${y + 14}V${y}`, '#7fa65c', 3) + [0, 72, 144, 216, 288].map((turn) => oval(x, y - 5, 3, 5, colour, `transform="rotate(${turn} ${x} ${y})"`)).join('') + dot(x, y, 3, '#f2b84b');

/**
 * The first number is the distance of each eye from the middle, not between them: 10 puts them at
 * -10 and 10. Both glints sit up and to the left of their pupils; mirroring them would make the
 * light come from two sides.
 */
const eyes = (apart: number, y: number) => dot(-apart, y, 3.4, ink) + dot(apart, y, 3.4, ink) + dot(-apart - 1, y - 1.2, 1.1, '#fff') + dot(apart - 1, y - 1.2, 1.1, '#fff');
/**
 * These are laid out around x 0, as the eyes and the smile are, so a head must be drawn around its
 * own middle and moved afterwards by a group.
 */
const cheeks = (apart: number, y: number) => oval(-apart, y, 4.5, 3, '#f09a8c', 'opacity="0.6"') + oval(apart, y, 4.5, 3, '#f09a8c', 'opacity="0.6"');
/**
 * Two small curves meet at x 0. Their control points lie 4 lower, and such a curve reaches half of
 * that, so a smile at 8.5 dips to 10.5.
 */
const smile = (y: number) => line(`M-5 ${y}Q-2.5 ${y + 4} 0 ${y}Q2.5 ${y + 4} 5 ${y}`, ink, 1.8);

/** Heads, about 50 units wide, around their middle. */
export const friends = {
  cat:
    path('M-23 -6L-21 -29L-5 -19ZM23 -6L21 -29L5 -19Z', '#e39a55') + path('M-19 -14L-18 -24L-10 -18ZM19 -14L18 -24L10 -18Z', '#f7cfae') +
    oval(0, 0, 25, 21, '#eeac68') + path('M-5 -20Q0 -10 5 -20ZM-25 -2Q-17 0 -16 4Q-20 5 -24 4ZM25 -2Q17 0 16 4Q20 5 24 4Z', '#d98843') + oval(0, 8, 10, 7, '#fbe3c8') + eyes(10, -2) + path('M-3 4H3L0 7.5Z', '#c9645b') + smile(8.5) + cheeks(17, 6),
  mouse:
    dot(-18, -16, 13, '#a59db5') + dot(18, -16, 13, '#a59db5') + dot(-18, -15, 8, '#f0b8bd') + dot(18, -15, 8, '#f0b8bd') +
    path('M-21 0Q-20 -19 0 -19T21 0Q20 12 7 18Q0 22 -7 18Q-20 12 -21 0Z', '#bdb5ca') + eyes(9, -2) + dot(0, 11, 4, '#d9737a') + cheeks(14, 7) + line('M-9 12L-22 9M-9 14L-21 16M9 12L22 9M9 14L21 16', '#8d849c', 1.3),
  owl:
    path('M-22 -24Q-12 -22 0 -21T22 -24Q26 -6 22 8Q14 23 0 23T-22 8Q-26 -6 -22 -24Z', '#79b3d3') + dot(-10, -3, 11.5, '#fdf6e6') + dot(10, -3, 11.5, '#fdf6e6') + dot(-8, -3, 5, ink) + dot(8, -3, 5, ink) + dot(-10, -5, 1.7, '#fff') + dot(6, -5, 1.7, '#fff') +
    path('M-4 4H4L0 12Z', '#f2b04b') + line('M-8 16Q-5 19 -2 16M2 16Q5 19 8 16', '#5c98ba', 2),
  rabbit:
    path('M-15 -15Q-24 -46 -12 -47Q-2 -44 -4 -17ZM15 -15Q24 -46 12 -47Q2 -44 4 -17Z', '#ecdcc9') + path('M-12 -18Q-17 -39 -11 -40Q-6 -38 -7 -18ZM12 -18Q17 -39 11 -40Q6 -38 7 -18Z', '#f3b9b1') +
    oval(0, 0, 22, 20, '#f6eadb') + eyes(9, -3) + path('M-3 3H3L0 6Z', '#d9737a') + smile(7) + cheeks(14, 6),
  hedgehog:
    path('M-27 6L-31 -4L-25 -7L-27 -17L-19 -17L-18 -27L-9 -23L-3 -31L4 -24L12 -29L16 -20L24 -20L24 -11L31 -6L26 6Z', '#8a654d') +
    path('M-20 4Q-19 -15 0 -15T20 4Q16 20 0 20T-20 4Z', '#f0d3af') + eyes(9, 0) + dot(0, 9, 4, ink) + cheeks(14, 9),
} as const;

/**
 * The scale works about the middle of the head: 0.82 makes one about 41 units wide. Pictures that
 * move a head pass 0, 0 here and wrap it in a named part, so that the part's transform alone
 * decides the place.
 */
export const friend = (kind: keyof typeof friends, x: number, y: number, scale = 1) => at(x, y, friends[kind], scale);

/** The whole of one, in a shirt of this colour. */
export const standing = (kind: keyof typeof friends, colour: string) => path('M-24 46Q-26 14 0 14T24 46Q12 54 0 54T-24 46Z', colour) + friends[kind];
