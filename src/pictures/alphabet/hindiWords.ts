/*
 * Draws Hindi words as SVG text without an outer svg element, so whoever uses a drawing has to
 * supply the frame and the round line ends. Small functions repeat seeds, canes, wheels and sweets
 * at given places, and each larger drawing joins its layers from back to front. Many shapes carry
 * a stroke in their own fill colour, which widens them by half the stroke and, with round joins,
 * softens their corners.
 */
import { tamarind } from '../objects/tamarind';
import { inks } from '../palette';
import { box, dot, line, oval, path, solid } from '../shapes';

/**
 * Eight seeds around a middle point, each with a glint up and to the left. Around 94 97 their
 * centres run from x 77 to 109 and y 84 to 107, which keeps them inside the opening.
 */
const seeds = (x: number, y: number) =>
  [[0, 0], [11, -4], [-10, -5], [4, 10], [-7, 9], [15, 8], [1, -13], [-17, 6]].map(([dx, dy]) => oval(x + dx!, y + dy!, 4.6, 5.6, '#D92B4B') + dot(x + dx! - 1.4, y + dy! - 2, 1.3, '#FFB9C4')).join('');

/**
 * The crown goes first, so that the round skin covers its base.
 */
const pomegranate =
  path('M60 30L56 8L70 18L80 4L90 18L104 8L100 30Z', '#B02A3C', 'stroke="#B02A3C" stroke-width="5"') +
  solid('M80 24C116 24 142 50 142 86C142 122 114 148 80 148C46 148 18 122 18 86C18 50 44 24 80 24Z', [80, 86], '#DE4458', '#AC2740', 6) +
  oval(44, 58, 8, 14, '#FFFFFF', 'opacity=".45" transform="rotate(34 44 58)"') +
  // A piece is broken out, and the seeds shine.
  path('M66 78C80 62 116 64 124 84C130 106 112 132 90 130C68 126 54 98 66 78Z', '#FBE3C0') +
  path('M72 84C82 70 110 72 117 88C121 106 106 124 91 122C74 118 64 98 72 84Z', '#F3B9A0') +
  seeds(94, 97);

/**
 * Turns about a point just below the foot, so a negative turn leans the cane to the left. The
 * joints are fixed at y 142, 117, 92 and 67; a top below 67 would leave the last one beyond the
 * end of the cane. The lighter stroke is shifted by 2, leaving a rim of 1 on the left and 5 on the
 * right.
 */
const cane = (x: number, top: number, turn: number) =>
  `<g transform="rotate(${turn} ${x} 148)">` +
  line(`M${x} ${top}V142`, '#8A9A3C', 17) +
  line(`M${x - 2} ${top}V142`, '#B9C95A', 11) +
  [0, 1, 2, 3].map((joint) => line(`M${x - 8} ${142 - joint * 25}H${x + 8}`, '#6E7C2C', 4)).join('') +
  '</g>';

/**
 * The upright cane comes after the two leaning ones and stands in front. The red band goes over
 * all three at y 104, where the outer canes have leaned to about x 55 and 109.
 */
const sugarcane =
  path('M80 62C60 40 40 30 14 34C38 40 58 52 72 72ZM82 60C78 34 66 14 44 4C58 24 66 42 72 66ZM84 60C90 34 104 16 126 6C112 26 102 44 94 66ZM82 64C104 42 124 36 148 40C124 46 106 56 92 74Z', inks.leaf[2], `stroke="${inks.leaf[2]}" stroke-width="3"`) +
  path('M84 62C80 40 84 20 94 2C98 24 96 44 92 64Z', inks.leaf[1], `stroke="${inks.leaf[1]}" stroke-width="3"`) +
  cane(62, 64, -9) + cane(102, 64, 9) + cane(82, 56, 0) +
  line('M54 104C70 112 94 112 110 104', '#D9404F', 7);

/**
 * The tilted pestle is painted first and the mouth covers its lower end, so it seems to stand
 * inside. The front wall comes after the grains and closes over the near edge of the mouth.
 */
const mortar =
  `<g transform="rotate(24 92 60)">${box(83, 0, 18, 76, 9, '#8A5F40')}${box(83, 0, 11, 76, 5.5, '#B58052')}</g>` +
  oval(76, 66, 52, 15, '#6F4C30') +
  oval(76, 68, 42, 10, '#4A3223') +
  [[58, 68], [70, 72], [84, 70], [94, 66], [76, 66]].map(([x, y]) => dot(x!, y!, 4, inks.honey[1])).join('') +
  path('M24 66C24 82 128 82 128 66C130 92 116 104 104 112C100 118 102 124 108 132C114 142 110 150 100 150H52C42 150 38 142 44 132C50 124 52 118 48 112C36 104 22 92 24 66Z', '#C08D58') +
  path('M128 66C130 92 116 104 104 112C100 118 102 124 108 132C114 142 110 150 100 150H78C92 140 88 122 92 110C104 100 112 90 112 75C122 73 128 70 128 66Z', '#98683F') +
  line('M30 88C44 98 108 98 122 88M48 132C60 138 92 138 104 132', '#7A5136', 4) +
  line('M36 82C38 86 40 90 43 92', '#E6BE8C', 5);

/**
 * Listed from the bottom row up, so that higher fruit overlaps lower fruit. Neighbours are 24
 * apart with a radius of 13, so they overlap by 2.
 */
const fruitPile = ([
  [40, 62, '#F9A03F', '#DE7F26'], [64, 60, '#EA4B40', '#BE2B36'], [88, 62, '#F9A03F', '#DE7F26'], [112, 60, '#8FC56B', '#5B9A4B'],
  [52, 44, '#FBC95A', '#E39B34'], [76, 42, '#EA4B40', '#BE2B36'], [100, 44, '#FBC95A', '#E39B34'], [76, 25, '#F9A03F', '#DE7F26'],
] as const).map(([x, y, light, deep]) => dot(x, y, 13, deep) + dot(x - 1.4, y - 1.6, 11.6, light) + oval(x - 5, y - 6, 3, 4, '#FFFFFF', `opacity=".5" transform="rotate(40 ${x - 5} ${y - 6})"`)).join('');
/**
 * Four full diameters, 45 degrees apart, make eight spokes. Each is 36 long, the width of the pale
 * disc, and the hub covers the crossing.
 */
const cartWheel = (x: number) =>
  dot(x, 124, 25, '#6F4C30') + dot(x, 124, 18, '#FFF1D8') + [0, 45, 90, 135].map((turn) => line(`M${x} 106V142`, '#A9703F', 4.4, `transform="rotate(${turn} ${x} 124)"`)).join('') + dot(x, 124, 6, '#6F4C30');

/**
 * The side follows the fruit and hides the lower edge of the bottom row; the wheels come last.
 */
const cart =
  line('M120 84L154 66', '#8A5F40', 8) +
  fruitPile +
  path('M12 70H140L132 98H20Z', '#46A093', 'stroke="#46A093" stroke-width="5"') +
  path('M140 70L132 98H84L96 70Z', '#2F7F74', 'stroke="#2F7F74" stroke-width="5"') +
  line('M12 70H140', '#FBC95A', 6) +
  [32, 54, 76, 98, 120].map((x) => dot(x, 85, 4, '#FFF1D8')).join('') +
  cartWheel(44) + cartWheel(108);

/**
 * The whole drum is drawn upright and tilted as one group. The cords come first and hang behind
 * it. The lacing fans out from 80 76 to the top and from 80 86 to the bottom, and the waist band,
 * from y 70 to 91, is painted later to hide both gathering points.
 */
const damru =
  '<g transform="rotate(-14 80 80)">' +
  line('M80 80C104 72 126 70 134 48M80 80C58 90 36 92 26 112', '#8A5F40', 3.4) +
  dot(134, 44, 8, '#D9404F') + dot(26, 116, 8, '#D9404F') +
  path('M38 26L74 78V84L38 136H122L86 84V78L122 26Z', '#C9623C', 'stroke="#C9623C" stroke-width="5"') +
  path('M122 26L86 78V84L122 136H92L82 84V78L96 26Z', '#9B4230', 'stroke="#9B4230" stroke-width="4"') +
  line('M46 32L80 76L62 34L80 76L80 34L80 76L98 34L80 76L114 32M46 130L80 86L62 128L80 86L80 128L80 86L98 128L80 86L114 130', '#FBC95A', 2.8) +
  oval(80, 25, 44, 13, '#A97C52') + oval(80, 23, 39, 10, '#FFF6E6') +
  path('M36 134C36 152 124 152 124 134C112 142 48 142 36 134Z', '#A97C52') +
  box(71, 70, 18, 21, 7, '#46A093') + line('M72 77H88M72 84H88', '#CFEBE4', 2.6) +
  '</g>';

/**
 * Six diameters at steps of 30 degrees give twelve spokes, each 52 long to span the pale disc.
 */
const chariotWheel =
  dot(74, 114, 34, '#B9721F') + dot(74, 114, 26, '#FFF1D8') + [0, 30, 60, 90, 120, 150].map((turn) => line('M74 88V140', '#D99A26', 4.6, `transform="rotate(${turn} 74 114)"`)).join('') + dot(74, 114, 9, '#B9721F') + dot(72.6, 112.4, 5, '#FBC95A');

/**
 * The posts run from y 68 to 34. The body covers their feet and the gold edge of the roof their
 * tops, so both have to follow them.
 */
const chariot =
  line('M108 106C126 108 138 100 152 88', '#8A5F40', 8) +
  line('M36 68V34M104 68V34', '#B9721F', 7) +
  line('M70 22V4', '#B9721F', 4) +
  path('M71 3L96 8L71 14Z', '#FB8B3C', 'stroke="#FB8B3C" stroke-width="3"') +
  path('M24 36C22 22 40 20 70 16C100 20 118 22 116 36Z', '#D83F6C', 'stroke="#D83F6C" stroke-width="6"') +
  path('M70 16C100 20 118 22 116 36H88C90 28 84 20 70 16Z', '#A82A55', 'stroke="#A82A55" stroke-width="5"') +
  dot(70, 16, 6, '#FBC95A') +
  line('M20 38H120', '#FBC95A', 7) +
  [30, 46, 62, 78, 94, 110].map((x) => dot(x, 45, 3.6, '#FBC95A')).join('') +
  path('M24 62H100C118 62 122 84 112 106H38C26 98 20 80 24 62Z', '#F6C343', 'stroke="#F6C343" stroke-width="5"') +
  path('M100 62C118 62 122 84 112 106H84C100 96 104 78 100 62Z', '#D99A26', 'stroke="#D99A26" stroke-width="5"') +
  line('M30 74C48 82 90 82 108 74', '#D83F6C', 5) +
  chariotWheel;

/**
 * Specks are placed and sized as fractions of the radius, so they keep their pattern at any size.
 * Those at index 0, 3 and 6 are light, the others dark. In a ball of 28 at 80 56 the first lies at
 * 68.8 47.6.
 */
const ball = (x: number, y: number, radius: number) =>
  dot(x, y, radius, '#D98A22') +
  dot(x - 1.8, y - 2.2, radius * 0.9, '#F8B93C') +
  [[-0.4, -0.3], [0.1, -0.5], [0.45, -0.1], [-0.1, 0.05], [-0.5, 0.2], [0.3, 0.4], [-0.15, 0.55]].map(([dx, dy], index) => dot(x + dx! * radius, y + dy! * radius, radius * 0.11, index % 3 ? '#E09A2B' : '#FFDF8F')).join('');

/**
 * The bowl is painted after the sweets: the lower ones reach down to y 123 and 132, and its rim at
 * 112 cuts them off.
 */
const sweets =
  ball(50, 96, 27) + ball(110, 96, 27) + ball(80, 104, 28) + ball(80, 56, 28) +
  line('M72 34L77 31M84 32L89 35M78 40L83 39', '#6BA750', 4) +
  path('M10 112H150C148 132 122 142 80 142C38 142 12 132 10 112Z', '#C9D2DE') +
  path('M150 112C148 132 122 142 80 142C72 142 64 141.6 57 141C98 138 124 130 128 112Z', '#9CA9BB') +
  line('M10 112H150', '#EEF2F7', 6);

/** The Hindi words that no emoji shows well, each in a box of 160 × 160. Their lines want round ends. */
export const hindiWordDrawings: Readonly<Record<string, string>> = {
  अनार: pomegranate,
  इमली: tamarind,
  ईख: sugarcane,
  ओखली: mortar,
  ठेला: cart,
  डमरू: damru,
  रथ: chariot,
  लड्डू: sweets,
};
