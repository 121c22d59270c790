/** The covers of the class activities, with Rabbit and Bird on each. A cell is 600 units wide and high. */
import { bird, type BirdPose } from '../../../src/pictures/friends/bird';
import { rabbit, type RabbitPose } from '../../../src/pictures/friends/rabbit';
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cloud, each, leaf, shadow } from '../shapes';
import { silhouette, thing } from './thing';

/**
 * The palette's `leaf` is called `green` here, because `leaf` is the function that draws one.
 */
const { leaf: green, sky, honey, peach, teal, rose, earth, cream, violet } = inks;

/**
 * The shadow comes first, so Rabbit stands on it, and both grow with the scale.
 */
export const rabbitAt = (x: number, floor: number, pose: RabbitPose, scale = 1) => at(x, floor, shadow(0, 0, 86) + rabbit(pose), scale);
/**
 * A `way` of -1 mirrors Bird without changing the height. In flight the shadow is left out, and
 * `floor` is then just the height at which Bird is placed.
 */
export const birdAt = (x: number, floor: number, way: 1 | -1, pose: BirdPose, scale = 1) => at(x, floor, (pose.flies ? '' : shadow(6, -2, 80)) + bird(pose), [way * scale, scale]);

/**
 * Fills the whole cell with light, then lays the far hill and the nearer, darker one over it, so
 * this has to come first in a picture.
 */
const meadow = (light: string) => box(0, 0, 600, 600, 0, light) + path('M0 340Q160 280 340 330T600 310V600H0Z', '#B9DB9A') + path('M0 440Q260 390 600 430V600H0Z', '#9CCB78');
/**
 * Five petals around the given point, with the yellow dot last to cover their inner ends.
 */
const daisies = (places: readonly (readonly [number, number])[]) => each(places, ([x, y]) => [0, 72, 144, 216, 288].map((turn) => at(x, y, oval(0, -10, 7, 10, '#FFFFFF'), 1, turn)).join('') + dot(x, y, 6, honey[1]));
/**
 * The floor begins at 446, and the pale strip from 438 to 450 is drawn last to cover the seam.
 */
const indoors = (wall: string, floor: string) => box(0, 0, 600, 600, 0, wall) + box(0, 446, 600, 160, 0, floor) + box(0, 438, 600, 12, 0, '#FFFFFF', 'opacity=".7"');

/**
 * The apples are 110 apart, and each number's disc sits 4 below its apple's y. The rows mix a
 * digit as text with numbers, so TypeScript sees either in each place and Number() settles it. The
 * text starts 14 below the middle of its disc, because its y is the baseline.
 */
const numbers =
  meadow('#FFE9B0') + dot(300, 250, 210, '#FFF3D2') + cloud(96, 96, 0.9) + cloud(520, 70, 0.7) +
  rabbitAt(140, 506, { mouth: 'laugh', look: [0.7, 0.4], paws: [[-64, -78], [104, -168]], ears: [6, 14] }, 1) +
  birdAt(500, 460, -1, { mouth: 'small', look: [0.4, 0.8], tilt: 8 }, 0.66) +
  thing('apple', 256, 512, 112, -6) + thing('apple', 366, 522, 112, 5) + thing('apple', 476, 530, 112, -3) +
  each([['1', 256, 516], ['2', 366, 526], ['3', 476, 534]], ([number, x, y]) => dot(Number(x), Number(y), 27, '#FFFFFF', 'opacity=".94"') + `<text x="${x}" y="${Number(y) + 14}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="40" fill="#5B4494">${number}</text>`);

/**
 * The height of the rope at x: 120 at the cell's edges and 182 in the middle. It follows the curve
 * drawn in `patterns`, whose middle is also at 182, halfway between 116 and 248. Change one
 * without the other and the things no longer hang from the rope.
 */
const rope = (x: number) => 120 + 62 * (1 - ((x - 300) / 300) ** 2);
/**
 * At x 300 the string runs from 182 to 232, and the picture is placed at 274.
 */
const hung = (kind: string, x: number) => line(`M${x} ${rope(x)}V${rope(x) + 50}`, earth[2], 6) + thing(kind, x, rope(x) + 92, 104);
/**
 * Star, flower, star, flower hang 119 apart, and the dashed ring at 538 takes the next step of the
 * same length. A star would follow, and one lies ready beside Bird. Moving one hanging thing
 * breaks the even spacing.
 */
const patterns =
  indoors(teal[0], '#E8C79E') + line('M-10 116Q300 248 610 116', earth[2], 9) +
  hung('⭐', 62) + hung('🌸', 181) + hung('⭐', 300) + hung('🌸', 419) +
  line(`M538 ${rope(538)}V${rope(538) + 30}`, earth[2], 6) + dot(538, rope(538) + 84, 44, 'none', `stroke="${violet[2]}" stroke-width="7" stroke-dasharray="3 16" stroke-linecap="round"`) +
  rabbitAt(238, 592, { look: [0.8, -0.9], mouth: 'oh', eyes: 'wide', paws: [[-64, -78], [34, -176]], tilt: 5, ears: [2, -3] }, 0.72) +
  birdAt(462, 560, 1, { look: [0.3, -0.9], tilt: -14 }, 0.56) + thing('⭐', 560, 500, 84, 12);

/**
 * Drawn around its own middle and tilted by 18 degrees as a whole, with three bows along the tail.
 */
const kite = at(400, 140, path('M0 -104L84 0L0 112L-84 0Z', '#E5533D') + path('M0 -104L84 0H0ZM-84 0H0V112Z', honey[1]) + line('M0 -104V112M-84 0H84', '#FFF6E6', 6) + line('M0 112Q-30 150 8 176T0 230', '#8A5F40', 5) + each([[-12, 152, 30], [4, 190, -20], [2, 226, 26]], ([x, y, turn]) => at(x, y, path('M0 0L-20 -11V11ZM0 0L20 -11V11Z', rose[2]), 1, turn)), 1, 18);
/**
 * The string ends at (270, 344), exactly at Rabbit's raised paw: 190 + 80 across and 556 - 212
 * down. If Rabbit is moved or scaled, the string's end has to go along. It is drawn before the
 * kite, which covers its upper end.
 */
const together =
  meadow('#CDEBF5') + cloud(120, 80, 1) + cloud(540, 250, 0.7) + line('M408 168Q330 300 270 344', cream[0], 6) + kite +
  rabbitAt(190, 556, { mouth: 'laugh', eyes: 'happy', paws: [[-96, -176], [80, -212]], ears: [14, 20], tilt: 3 }, 1) +
  birdAt(470, 540, -1, { mouth: 'laugh', wing: 58, look: [0.4, -0.7], tilt: -8 }, 0.74) + daisies([[60, 500], [330, 560], [560, 570]]);

/**
 * The fold is at x 0, with lines of writing on the left page and the sun on the right. The violet
 * cover follows the pages' outer and lower edges, so a changed page outline needs the same change
 * there.
 */
const openBook = path('M0 -8Q-80 -50 -168 -24V96Q-80 72 0 112Z', '#FFFDF8') + path('M0 -8Q80 -50 168 -24V96Q80 72 0 112Z', cream[2]) + path('M-176 -16V110Q-80 88 0 126Q80 88 176 110V-16L168 -24V96Q80 72 0 112Q-80 72 -168 96V-24Z', violet[2]) +
  each([[-146, 6, 84], [-146, 28, 100], [-146, 50, 70]], ([x, y, length]) => line(`M${x} ${y}h${length}`, '#CDBE9F', 7)) + thing('sun', 84, 34, 92);
/**
 * The book comes after Rabbit and Bird, so it lies in front of them. The seat is one box drawn
 * twice, the lighter 8 higher, which leaves a darker rim below. As in `numbers`, the letters' rows
 * mix text and numbers, hence Number().
 */
const reading =
  indoors('#E7DCF8', '#D9B48C') + dot(300, 240, 200, '#F3ECFD') + box(40, 470, 520, 96, 46, rose[2]) + box(40, 462, 520, 92, 46, rose[1]) +
  rabbitAt(196, 524, { look: [0.6, 0.8], mouth: 'open', ears: [8, 12], paws: [[-70, -92], [60, -92]] }, 0.98) +
  birdAt(438, 506, -1, { look: [0.6, 0.8], mouth: 'small', tilt: 10 }, 0.8) + at(312, 440, openBook, 0.96) +
  each([['क', 92, 92, -12, peach[2]], ['A', 300, 62, 0, teal[2]], ['म', 512, 96, 12, violet[2]]], ([letter, x, y, turn, tone]) => at(Number(x), Number(y), dot(0, 0, 44, '#FFFFFF') + `<text y="18" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="54" fill="${tone}">${letter}</text>`, 1, Number(turn)));

/**
 * The four discs and the four pictures are listed apart but share their middles, so a pair has to
 * be moved together. The flower is part of Rabbit's pose and is placed from Rabbit's own origin,
 * so it follows when Rabbit is moved or scaled.
 */
const senses =
  meadow('#FBDCE2') + dot(300, 270, 215, '#FFF0F3') +
  rabbitAt(296, 560, { eyes: 'shut', mouth: 'smile', tilt: 4, ears: [6, 22], paws: [[-30, -118], [22, -104]], held: at(-6, -148, line('M0 60V0', green[2], 10) + thing('🌸', 0, -6, 92)) }, 1.08) +
  each([[104, 150], [496, 150], [84, 350], [516, 356]], ([x, y]) => dot(x, y, 66, '#FFFFFF')) +
  thing('👁', 104, 150, 86) + thing('👂', 496, 150, 86) + thing('👅', 84, 350, 86) + thing('✋', 516, 356, 86);

/** The same figure, laid flat on the ground and without its colours. */
const shadowOf = (figure: string) => `<g transform="matrix(1 0 -.82 -.42 0 0)" opacity=".36">${silhouette(figure, '#5A3B52')}</g>`;
/**
 * Shared by the figure and its shadow, so the two can't fall out of step.
 */
const sunny = { mouth: 'laugh', look: [0.7, 0.8], paws: [[-66, -76], [104, -196]], ears: [6, 12] } as const;
/**
 * Rabbit's shadow falls to the lower right, away from the sun at the upper left. A point 100 above
 * the feet goes 82 to the right and 42 below them, while the feet, at y 0, stay where they are and
 * join figure and shadow. The shadow is drawn first, under Rabbit.
 */
const shadows =
  box(0, 0, 600, 600, 0, '#FFE0B8') + dot(96, 104, 104, '#FFF1CF') + dot(96, 104, 64, honey[1]) + path('M0 300H600V600H0Z', '#F0C793') + path('M0 300H600V312H0Z', '#DDAE78') +
  at(196, 418, shadowOf(rabbit(sunny)) + rabbit(sunny), 0.94) + birdAt(500, 352, -1, { look: [0.6, 0.9], tilt: 8, mouth: 'small' }, 0.46);

/**
 * The handle starts at (276, 404), where Rabbit's paw is: 158 + 112 × 1.04 across and 560 - 150 ×
 * 1.04 down. Its other end lies about 91 from the middle of the lens, inside the rim's radius of
 * 104, so the discs drawn after it cover that end. The ladybird and the shine come after the
 * glass.
 */
const looking =
  meadow('#DDF0FA') + cloud(120, 80, 0.9) + path('M440 600C430 480 400 400 420 320', 'none', `stroke="${green[3]}" stroke-width="16" stroke-linecap="round"`) + leaf(428, 420, 170, green[1], green[2], 64, 0.34) + leaf(420, 340, 200, green[1], green[2], -4, 0.34) + leaf(424, 480, 150, green[1], green[2], -66, 0.34) +
  rabbitAt(158, 560, { eyes: 'wide', mouth: 'oh', look: [0.9, 0.1], tilt: 5, ears: [4, 10], paws: [[-64, -78], [112, -150]] }, 1.04) +
  line('M276 404L344 330', earth[3], 24) + line('M278 400L342 330', earth[2], 14) + dot(404, 262, 104, violet[3]) + dot(400, 258, 98, violet[2]) + dot(402, 260, 82, '#E9F7E4') + thing('🐞', 402, 262, 118, -14) + path('M342 222Q360 190 398 186', 'none', 'stroke="#FFFFFF" stroke-width="12" stroke-linecap="round" opacity=".9"') +
  birdAt(530, 196, -1, { flies: true, wing: 60, look: [0.5, 0.6] }, 0.42);

/**
 * The glass lies on its side with the wider opening to the left, over the puddle. The cloth is
 * drawn after Rabbit, so it lies over the paw, which reaches (272, 496) while the cloth is placed
 * at (290, 506). Moving Rabbit means moving the cloth too.
 */
const spill =
  indoors('#CFEBE4', '#F0DCC4') + box(380, 90, 150, 170, 12, cream[0]) + box(392, 102, 126, 146, 7, sky[1]) + line('M455 102V248M392 175H518', cream[0], 8) +
  path('M250 520C240 490 300 486 330 494C360 470 430 478 440 500C500 490 560 516 536 542C560 574 470 580 440 566C400 590 320 584 310 562C260 572 226 546 250 520Z', '#7CC0E3') + path('M290 518Q330 500 372 514M400 548q40 10 78 -6', 'none', 'stroke="#DDF0FA" stroke-width="8" stroke-linecap="round"') +
  at(470, 500, path('M-66 -34L56 -24V24L-66 38Z', sky[0]) + path('M-66 4L56 0V24L-66 38Z', sky[1]) + oval(-66, 2, 13, 36, '#F4FBFE') + oval(56, 0, 9, 24, sky[1]), 1, 6) +
  rabbitAt(150, 566, { look: [0.8, 0.7], mouth: 'smile', paws: [[-64, -78], [122, -70]], ears: [6, 12], tilt: 6 }, 1) + thing('cloth', 290, 506, 118, 8) +
  birdAt(548, 446, -1, { look: [0.6, 0.8], mouth: 'small', tilt: 10 }, 0.46);

/**
 * The order decides the place on the sheet, four to a row: `numbers` to `reading` above, `senses`
 * to `spill` below. The sheet has room for eight, so a ninth would fall outside it.
 */
export const covers: readonly string[] = [numbers, patterns, together, reading, senses, shadows, looking, spill];

/** Rabbit and Bird sow a seed: 1536 by 1024. */
export const garden =
  box(0, 0, 1536, 1024, 0, '#CDEBF5') + dot(1330, 170, 84, honey[1]) + dot(1330, 170, 122, '#FFF1CF', 'opacity=".5"') + cloud(300, 150, 2) + cloud(860, 110, 1.5) +
  path('M0 480Q300 360 700 450T1536 400V1024H0Z', '#B9DB9A') + path('M0 600Q600 500 1536 580V1024H0Z', '#9CCB78') +
  // The neighbours in the tree.
  path('M150 640C176 480 150 340 180 220H250C236 340 250 480 300 640Z', '#A6764C') + each([[70, 150, 130], [210, 70, 160], [350, 140, 130], [180, 220, 120], [300, 230, 100]], ([x, y, r]) => dot(x, y, r, green[2]) + dot(x - r * 0.16, y - r * 0.2, r * 0.78, '#7DB85C')) +
  line('M236 400Q360 380 470 420', '#A6764C', 24) + thing('🐦', 390, 350, 110) + thing('🐦', 90, 250, 90) +
  each([[1180, 600], [1262, 590], [1344, 600], [1426, 592], [1508, 600]], ([x, y]) => box(x - 22, y - 170, 44, 190, 14, '#FFF6E6') + box(x + 4, y - 170, 18, 190, 9, '#E4CFAE')) + box(1140, 470, 420, 26, 8, '#F6E7CD') + box(1140, 540, 420, 26, 8, '#F6E7CD') +
  rabbitAt(640, 900, { look: [0.7, 1], mouth: 'smile', tilt: 9, ears: [4, 14], paws: [[-64, -78], [138, -104]] }, 1.56) +
  // The bed, with the row that is sown already.
  path('M-20 860Q360 800 800 822T1556 812V1044H-20Z', '#A06F42') + path('M-20 900Q400 836 800 856T1556 850V1044H-20Z', '#875934') + each([[120, 960, 16], [420, 990, 12], [1100, 980, 15], [1400, 930, 13], [700, 1000, 11]], ([x, y, r]) => oval(x, y, r * 1.4, r, '#C2936A')) +
  thing('🌱', 130, 800, 150) + thing('🌱', 350, 790, 130) + oval(866, 872, 74, 22, '#5E3D22') + thing('seed', 860, 806, 74, 24) +
  birdAt(1170, 866, -1, { look: [0.6, 0.9], tilt: 12, mouth: 'small' }, 1.12);
