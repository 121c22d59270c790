/*
 * Builds one 720-square SVG scene as a string: a gardener waters a giant sunflower beside a pond.
 * The constants hold finished markup made once at load, and small functions stamp out the shapes
 * that repeat. The exported picture joins everything in paint order, so a later piece covers an
 * earlier one. Clip ids are shared across the whole picture, which is why each cut piece has its
 * own.
 */
import { inks, ink, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cloud, cut, face, fan, picture, sky } from './shapes';

/**
 * The palette's sky is renamed because sky is already the imported function that paints the
 * background.
 */
const { leaf, honey, peach, rose, sky: blue, earth, violet } = inks;

/**
 * The group is written by hand because at() takes one scale, while a mirrored leaf needs a
 * negative x scale. SVG applies the flip first, then the turn, so turn is not mirrored with the
 * leaf. For the left leaf the tip (150, -58) becomes (-108, -42), and after the turn and shift
 * lands near (377, 406).
 */
const blade = (id: string, x: number, y: number, scale: number, turn: number, side: 1 | -1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale * side} ${scale})">${cut(id, 'M0 0Q20 -72 150 -58Q124 30 0 0Z', leaf[2], path('M0 0Q70 -34 150 -58Q124 40 0 14Z', leaf[3], 'opacity=".55"'))}</g>`;

const ladybird = at(548, 452, 1, -22, dot(-15, 0, 9, ink), path('M-16 8A18 18 0 0 1 20 8Z', rose[2]), path('M2 -10V8', 'none', `stroke="${ink}" stroke-width="3"`), dot(-5, 1, 3, ink), dot(10, 1, 3, ink));

/**
 * A fan includes both end angles, so 15 petals stop at 336, not 360, or the last would cover the
 * first. The second row starts 12 degrees on, half of the 24 degree step, to fill the gaps. The
 * ladybird sits in picture coordinates and must be moved by hand with the right leaf.
 */
const sunflower = [
  path('M376 618Q400 580 458 580T540 618Z', earth[3]), path('M376 618Q400 580 458 580Q420 594 412 618Z', earth[2]),
  line('M462 604Q500 470 416 300', leaf[3], 28), line('M455 604Q492 470 410 300', leaf[2], 12),
  blade('right', 476, 498, 1, 2, 1), blade('left', 478, 462, 0.72, 8, -1),
  ladybird,
  at(
    398, 262, 0.95, -4,
    fan(15, 0, 336, () => path('M-30 -70Q-46 -140 0 -172Q46 -140 30 -70Z', honey[2])),
    fan(15, 12, 348, () => path('M-27 -60Q-40 -128 0 -156Q40 -128 27 -60Z', honey[1]) + path('M-27 -60Q-40 -128 0 -156Q-22 -110 -14 -60Z', '#FFD879')),
    dot(4, 5, 94, honey[3], 'opacity=".55"'), dot(0, 0, 90, earth[3]), dot(-5, -6, 78, '#8A5A36'),
    ...[0, 1, 2].map((ring) => fan(8 + ring * 6, ring * 9, 360 - 360 / (8 + ring * 6) + ring * 9, () => dot(0, -18 - ring * 23, 6, honey[2]))),
  ),
].join('');

/** She pours, it grows, and it has grown much taller than she is. */
const gardener = at(
  178, 452, 1.22, 0,
  oval(6, 146, 84, 10, ink, 'opacity=".16"'),
  line('M-16 100V136M18 100V136', skins[3], 17),
  path('M-36 146Q-36 128 -14 128H-4V146ZM4 146Q4 128 24 128H38V146Z', peach[2]),
  line('M-30 -6Q-56 20 -46 64', ink, 17), dot(-46, 60, 9, honey[1]),
  path('M-34 56Q-32 28 0 28T34 56L48 112H-46Z', violet[2]),
  path('M16 30Q34 38 34 56L48 112H22Z', violet[3], 'opacity=".5"'),
  dot(-22, 88, 5, honey[0]), dot(0, 72, 5, honey[0]), dot(16, 98, 5, honey[0]), dot(-14, 52, 5, honey[0]),
  face(skins[3]),
  path('M-32 4Q-38 -36 0 -38T32 2Q22 -20 6 -24Q-14 -10 -32 4Z', ink),
  at(
    96, 26, 0.86, 18,
    line('M-40 -8Q-76 -18 -66 14Q-60 30 -42 28', rose[3], 9),
    path('M36 18L92 -30L104 -18L44 42Z', rose[2]), path('M82 -46L122 -8L110 2L74 -34Z', rose[3]),
    path('M-40 -24H40L46 40Q46 48 36 48H-36Q-46 48 -46 40Z', rose[2]), path('M16 -24H40L46 40Q46 48 36 48H18Z', rose[3], 'opacity=".5"'),
    box(-46, -29, 92, 13, 6, rose[1]), dot(-14, 14, 12, honey[0]),
  ),
  line('M-20 52Q10 76 44 40', skins[3], 15), dot(46, 38, 9, skins[3]),
);

const drop = (x: number, y: number) => path(`M${x} ${y - 15}Q${x + 14} ${y + 2} ${x} ${y + 10}Q${x - 14} ${y + 2} ${x} ${y - 15}Z`, blue[2]);
/**
 * These are picture coordinates too. Through both nested transforms the can's spout ends near
 * (419, 515), so moving the gardener means moving the drops.
 */
const drops = [drop(414, 500), drop(430, 522), drop(408, 536), drop(438, 552), drop(418, 570)].join('');

const pond = [
  oval(632, 566, 106, 30, leaf[3], 'opacity=".5"'), oval(632, 562, 100, 26, blue[2]), oval(622, 557, 78, 17, blue[1]),
  at(618, 522, 1, -38, path('M-32 0Q-4 -24 24 0Q-4 24 -32 0Z', peach[2]), path('M18 0L42 -16Q36 0 42 16Z', peach[3]), dot(-17, -4, 3.6, ink)),
  line('M584 552q-8 -10 -2 -20M652 554q10 -6 10 -16', '#fff', 5),
].join('');

/**
 * The wings come first so the body hides their roots. The stripes overshoot the body and rely on
 * the clip to trim them.
 */
const bee = at(214, 250, 1, 12, oval(-2, -17, 10, 15, '#fff', 'opacity=".9" transform="rotate(-24)"'), oval(12, -17, 9, 14, '#fff', 'opacity=".8" transform="rotate(16)"'), cut('bee', 'M-24 0Q-22 -16 2 -16T28 0T2 16T-24 0Z', honey[1], path('M-6 -20H3V20H-6ZM12 -20H20V20H12Z', ink)), dot(-16, -3, 3, ink));

const tree = (x: number, y: number, size: number) => at(x, y, size, 0, line('M0 0V26', earth[2], 7), oval(0, -16, 19, 25, leaf[2]), oval(-6, -22, 9, 13, '#9CCF6C'));

const flower = (x: number, y: number, fill: string) =>
  at(x, y, 0.9, 0, line('M0 0V34', leaf[3], 6), fan(5, 0, 288, () => oval(0, -13, 9, 12, fill)), dot(0, 0, 7, honey[1]));

/**
 * The sky is opaque and must stay first. Each hill is closed down to the bottom edge, so a nearer
 * one hides the foot of the one behind, and the flowers come last to stand on the front strip.
 */
export const journey = picture(
  sky('#CDEDB4', '#FFF8D2'),
  dot(158, 146, 50, '#FFF0A8'),
  cloud(612, 218, 0.58, '#fff', 'opacity=".9"'), cloud(106, 262, 0.55, '#fff', 'opacity=".8"'),
  path('M0 400Q130 310 290 380T560 350T720 372V720H0Z', '#BFE08F'),
  tree(640, 340, 1), tree(678, 352, 0.8), tree(604, 354, 0.7), tree(60, 378, 0.8), tree(24, 392, 1),
  path('M0 470Q170 410 350 456T720 436V720H0Z', '#9CCF6C'),
  path('M0 556Q200 520 400 556T720 520V720H0Z', '#7DBB5A'),
  pond, bee,
  sunflower,
  gardener,
  drops,
  path('M0 656Q200 618 400 642T720 616V720H0Z', leaf[2]),
  flower(70, 636, rose[1]), flower(560, 630, peach[1]), flower(640, 650, violet[1]), flower(470, 668, rose[1]), flower(150, 684, violet[1]), flower(320, 672, peach[1]),
);
