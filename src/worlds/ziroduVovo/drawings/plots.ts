/** What lies or stands on the ground of every district alike. */
import { box, draw, oval, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { JETTY } from '../land/district';
import { brick, cream, gold, leaf, pink, red, stone, violet, wood } from './colours';

/**
 * The origin is the foot of the post. The disc reaches from -38.6 to -23.4 and so hides the post's
 * upper end at -27.
 */
const busStop: readonly Piece[] = [
  ['#3f3a4a30', oval(5, 1, 8, 2.4)],
  [stone[3], 'M0 0V-27', 2.2],
  [red[1], oval(0, -31, 7.6)],
  [cream[0], box(-4.4, -33.6, 8.8, 5.2, 1.4)],
];

const long = JETTY.right - JETTY.left;
/**
 * The deck starts 8 above the jetty's own area, and with `high` below it ends 2 short of the
 * area's bottom.
 */
const top = JETTY.top - 8;
const high = JETTY.bottom - JETTY.top + 6;
/**
 * Twelve seams at thirteenths of the length make 13 equal boards, with no seam on either end.
 */
const planks = Array.from({ length: 12 }, (_, plank) => `M${JETTY.left + ((plank + 1) * long) / 13} ${top + 1}v${high - 2}`).join('');
/**
 * The piles begin at the deck's lower edge and are painted before it. The dark side of the deck
 * covers their first 5 units, so 7 of 12 remain in sight.
 */
const piles = [0.06, 0.35, 0.65, 0.94].map((part) => box(JETTY.left + long * part - 3.4, top + high, 6.8, 12, 2)).join('');
/** Planks under the crane, with bollards and a rope. */
const jetty: readonly Piece[] = [
  ['#0f4a5555', box(JETTY.left + 5, top + high, long, 11, 5)],
  [wood[3], piles],
  [wood[3], box(JETTY.left, top + 3, long, high + 2, 3)],
  [wood[1], box(JETTY.left, top, long, high, 3)],
  [wood[0], box(JETTY.left, top, long, 5, 2.5)],
  [`${wood[2]}aa`, planks, 1.2],
  ...[4, 48, 92, 144].flatMap((x): Piece[] => [
    [stone[3], box(JETTY.left + x - 3, top + high - 11, 6.5, 9, 2.4)],
    [stone[1], oval(JETTY.left + x, top + high - 11, 4.4, 2.4)],
  ]),
  [cream[1], `M${JETTY.left + 4} ${top + high - 7}q22 13 44 0`, 1.8],
];

const furrows = [-30, -10, 10, 30].map((x) => `M${x - 8} -7q8 4 16 0M${x - 8} 5q8 4 16 0`).join('');
/**
 * The darker brick is 4 units taller than the lighter one on top of it, and that strip shows as
 * the front of the rim.
 */
const garden: readonly Piece[] = [
  ['#3f3a4a30', box(-45, -12, 96, 30, 13)],
  [brick[1], box(-48, -17, 96, 32, 13)],
  [brick[0], box(-48, -17, 96, 28, 13)],
  ['#84563f', box(-43, -13, 86, 21, 9)],
  ['#6b4334', furrows, 2],
];

const crops = [-16, -8, 0, 8, 16].flatMap((x) => [-8, 0, 8].map((y) => oval(x, y - 2.4, 3, 3.4))).join('');
/**
 * Uses rows and columns of `crops`, so that every fruit lies on a plant: 6 fruits on 15 plants.
 */
const fruits = [-16, 0, 8].flatMap((x) => [-8, 8].map((y) => oval(x + 1, y - 2, 1.5))).join('');
/**
 * The vegetables differ only in two colours; beds, rows and plants are the same shapes for all.
 * The fruit comes last, on top of the green.
 */
const allotment = (green: string, fruit: string): readonly Piece[] => [
  ['#3f3a4a26', box(-22, -13, 52, 32, 6)],
  ['#a9744f', box(-26, -16, 52, 32, 6)],
  ['#8d5b40', [-8, 0, 8].map((y) => `M-19 ${y}h38`).join(''), 4.6],
  [green, crops],
  [fruit, fruits],
];

/** A steel tiffin, two cups of tea and a banana leaf. */
const picnic: readonly Piece[] = [
  ['#3f3a4a22', box(-21, -11, 50, 29, 4)],
  [red[1], box(-24, -14, 48, 28, 3)],
  [cream[1], [-18, -6, 6].flatMap((x) => [-10, 2].map((y) => box(x, y, 6, 6))).join('')],
  [cream[1], box(-21, -11, 42, 22, 2), 1.4],
  [leaf[1], 'M6 5q9 -8 15 -3q-5 8 -15 3Z'],
  ['#c6d2d6', box(-8, -10, 11, 12, 3)],
  ['#8fa1aa', 'M-8 -6h11M-8 -2h11', 1.1],
  [cream[0], `${oval(-17, 2, 3.2)}${oval(10, -6, 3.2)}`],
  [wood[2], `${oval(-17, 2, 2)}${oval(10, -6, 2)}`],
];

/**
 * Petals and hearts share these centres, which keeps each small heart in the middle of its
 * blossom.
 */
const heads = [[-5, -2], [0, -6], [5, -1], [1, 2]] as const;
const flowers = (petal: string, heart: string): readonly Piece[] => [
  [`${leaf[2]}aa`, oval(0, 1, 8, 4)],
  [petal, heads.map(([x, y]) => oval(x, y, 2.5)).join('')],
  [heart, heads.map(([x, y]) => oval(x, y, 0.9)).join('')],
];
const tuft = (green: string): readonly Piece[] => [[green, 'M-4 0q1 -5 -1 -7M0 0v-9M4 0q-1 -5 2 -7', 1.9]];

/**
 * The keys make up the `Plot` type, so a new entry here can be drawn by name at once.
 */
const plots = {
  busStop,
  jetty,
  garden,
  tomatoes: allotment(leaf[1], red[1]),
  maize: allotment(leaf[2], gold[1]),
  aubergines: allotment(leaf[1], violet[1]),
  picnic,
  daisies: flowers(cream[0], gold[1]),
  roses: flowers(pink[1], gold[0]),
  marigolds: flowers(gold[1], brick[2]),
  lilacs: flowers(violet[1], gold[0]),
  poppies: flowers(red[0], gold[0]),
  grass: tuft(leaf[1]),
  reeds: tuft(leaf[2]),
} as const;
type Plot = keyof typeof plots;

/**
 * Grass is listed twice on purpose for an even pick: it gets two chances in eight, the others one.
 */
export const wildflowers: readonly Plot[] = ['daisies', 'roses', 'marigolds', 'lilacs', 'poppies', 'grass', 'reeds', 'grass'];

/**
 * The bounds fit the largest drawings here: the garden's shadow reaches 51 to the right and 18
 * down, the bus stop's disc 38.6 up. A new plot that goes beyond them needs wider bounds.
 */
const small = stamp<Plot>({ left: -52, top: -40, right: 54, bottom: 20 }, (surface, plot) => draw(surface, plots[plot]));
const large = stamp<Plot>({ left: -76, top: -26, right: 90, bottom: 30 }, (surface, plot) => draw(surface, plots[plot]));

/**
 * The jetty alone is sent to the wider stamp; any other plot uses the small one.
 */
export const drawPlot = (surface: Surface, plot: Plot, x: number, y: number) => (plot === 'jetty' ? large : small)(surface, x, y, plot);
