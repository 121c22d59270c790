/*
 * Paints the dinosaur cover: a long-necked mother, her hatchling and a smoking volcano behind
 * them. Solid animals are built in layers, with far limbs first, then a body whose markings are
 * trimmed to its outline, then near limbs and face. The mother is drawn directly in the
 * coordinates of the cover and is also exported, so a change to her shows in the welcome picture
 * too.
 */
import { inks, ink } from '../../../src/pictures/palette';
import { dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cut, dots, frond, picture, sky } from './shapes';

const { peach, honey, leaf, cream, earth, teal } = inks;

/**
 * Each lighter puff is smaller and lies up and to the left of a darker one, which leaves a shaded
 * rim below. The mountain follows the smoke, so its crater hides the lowest puff. The lava is
 * drawn wider than the peak and trimmed by the cut.
 */
const volcano = [
  dots([[520, 204, 20], [540, 172, 28], [576, 136, 38], [632, 96, 50], [700, 54, 62]], '#FFDDB0'), dots([[534, 165, 18], [567, 127, 26], [619, 84, 35], [686, 40, 44]], '#FFEBD0'),
  cut('volcano', 'M318 470L462 226Q476 204 500 212Q524 222 548 210Q568 204 580 226L742 470Z', peach[3],
    path('M318 470L462 226Q476 204 500 212L452 470Z', peach[2], 'opacity=".65"'),
    path('M452 190H594V250Q580 292 566 252Q552 244 546 300Q530 344 518 270Q506 250 494 284Q480 302 472 246Z', honey[1]),
    path('M462 190H520L500 236Q484 250 478 232Z', honey[0])),
].join('');

/**
 * The given x is the middle of the leg. All legs start at 384 and stand on 574, so they share one
 * ground line.
 */
const leg = (x: number, fill: string) =>
  path(`M${x - 42} 440Q${x - 44} 384 ${x} 384T${x + 42} 440L${x + 38} 556Q${x + 38} 574 ${x + 20} 574H${x - 20}Q${x - 38} 574 ${x - 38} 556Z`, fill);

/**
 * The shade keeps to the right half and follows the same outer edge as the leg, so the two paths
 * must change together. The nails are half ovals standing on the sole: for x = 314 the first spans
 * 285 to 301.
 */
const nearLeg = (x: number) =>
  [
    leg(x, leaf[2]),
    path(`M${x + 18} 420Q${x + 42} 400 ${x + 42} 440L${x + 38} 556Q${x + 38} 574 ${x + 20} 574H${x + 8}Q${x + 26} 500 ${x + 18} 420Z`, leaf[3], 'opacity=".45"'),
    ...[-21, -2, 17].map((dx) => path(`M${x + dx - 8} 574a8 11 0 0 1 16 0Z`, cream[1])),
  ].join('');

/**
 * The far legs come before the body, which hides their tops, and the near ones after it, in the
 * same leaf[2] as the body so that they belong to it.
 */
export const longneck = [
  leg(368, leaf[3]),
  leg(538, leaf[3]),
  cut(
    'body',
    'M160 190Q152 130 216 114Q304 98 332 158Q346 190 342 232Q342 288 402 298Q520 300 562 372Q584 424 652 428Q676 430 668 446Q640 496 556 478Q520 524 420 520Q272 520 252 400Q244 330 250 238Q172 246 160 190Z',
    leaf[2],
    path('M140 206Q206 240 262 222Q262 330 288 400Q330 476 430 480Q520 480 580 452L560 540H240L200 260Z', leaf[1]),
    path('M216 106Q304 98 340 170L352 260Q330 200 316 170Q286 118 200 128Z', leaf[3], 'opacity=".28"'),
    dots([[398, 340, 17], [446, 330, 23], [500, 352, 15],  [530, 396, 22], [306, 186, 11], [318, 226, 15], [318, 272, 11], [356, 318, 13], [582, 432, 11], [612, 448, 8]], leaf[3], 'opacity=".55"'),
  ),
  nearLeg(314),
  nearLeg(482),
  dot(234, 158, 23, '#fff'), dot(228, 163, 15, ink), dot(223, 157, 5.5, '#fff'), dot(233, 170, 2.6, '#fff'),
  oval(176, 166, 4, 5.5, leaf[3]), oval(192, 160, 4, 5.5, leaf[3]),
  line('M176 200Q206 222 244 206', leaf[3], 7),
  oval(258, 196, 15, 9, '#E9A08C'),
].join('');

/** Just out of the egg, the top of the shell still on its head, and the first thing it sees is its mother. */
const hatchling = at(
  180, 514, 1.08, 0,
  oval(6, 56, 74, 9, earth[3], 'opacity=".25"'),
  path('M-24 30Q-30 -14 -26 -50Q-22 -84 12 -84Q56 -84 56 -56Q54 -34 22 -34Q16 -10 26 30Z', teal[2]),
  path('M22 -34Q16 -10 26 30H6Q-2 -16 14 -36Q40 -36 56 -54Q52 -34 22 -34Z', teal[1]),
  dot(14, -60, 10.5, '#fff'), dot(17, -63, 6.8, ink), dot(15, -66, 2.4, '#fff'),
  line('M28 -44Q40 -42 48 -50', teal[3], 4),
  path('M-34 -58L-24 -70L-10 -62L4 -76L18 -70L32 -80Q26 -110 -4 -108Q-36 -102 -34 -58Z', cream[0]), dot(-8, -90, 7, peach[1]),
  cut('egg', 'M-56 8L-36 -10L-18 8L0 -12L20 8L38 -10L58 8Q62 60 0 60T-56 8Z', cream[0], dot(-30, 28, 10, peach[1]), dot(10, 24, 12, peach[1]), dot(34, 44, 8, peach[1]), dot(-8, 52, 8, peach[1]), path('M30 -20Q44 40 0 66H70V-20Z', ink, 'opacity=".09"')),
);

/**
 * The darker wing comes first and so lies behind the body, while the near wing is painted over it.
 */
const pterosaur = at(
  428, 128, 0.62, -10,
  path('M14 12Q34 42 20 80Q2 62 -4 42Q-18 34 -20 14Z', '#98452F'),
  path('M96 0L52 -16Q40 -22 8 -42Q20 -18 28 -8Q6 4 -20 8L-62 22Q-30 32 4 26Q34 20 46 6Z', peach[3]),
  path('M16 6Q-10 -44 -74 -66Q-64 -32 -40 -20Q-48 0 -26 14Z', peach[3]),
  dot(46, -8, 3, cream[0]),
);

/**
 * The ground comes in layers between the figures: the first hill covers the foot of the volcano at
 * 470, and the front strip follows the animals. The mother needs no move of her own, and her
 * shadow at 576 sits just under her feet.
 */
export const dinosaurWorld = picture(
  sky(honey[1], '#FDB387'),
  dot(186, 236, 138, cream[0], 'opacity=".38"'),
  pterosaur,
  volcano,
  path('M0 424Q120 364 260 416T520 410T720 430V720H0Z', '#E59A4C'),
  path('M-10 470Q90 452 150 474Q190 492 110 506Q40 516 -10 548Z', teal[1]),
  path('M0 520Q40 498 130 508T400 494T720 470V720H0Z', honey[1]),
  oval(424, 576, 256, 15, earth[3], 'opacity=".25"'),
  longneck,
  hatchling,
  path('M0 612Q180 584 380 606T720 594V720H0Z', '#C98746'),
  frond(704, 700, 0.92, 8, -60, leaf[3]), frond(716, 730, 0.78, -34, -50, leaf[2]), frond(640, 740, 0.6, -6, -30, leaf[3]),
  frond(10, 700, 0.86, -2, 60, leaf[3]), frond(40, 736, 0.72, 26, 60, leaf[2]),
  dot(330, 650, 16, cream[3]), dot(356, 656, 11, cream[2]), dot(524, 664, 12, cream[3]),
);
