/*
 * Paints a tiger's head and paws over a branch in a jungle clearing, as one SVG string. The tiger
 * is drawn directly in picture coordinates around the centre line x = 360, and a mirroring helper
 * copies one half onto the other. Leaves, paws and ears are functions that place a drawing made
 * around its own origin. Depth comes from the order of layers in the exported picture, from the
 * glow at the back to the large leaves at the front.
 */
import { inks, ink } from '../../../src/pictures/palette';
import { dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cut, dots, frond, glow, picture, sky } from './shapes';

const { leaf, honey, cream, teal, rose, peach } = inks;
/**
 * Runs from deep to light, the reverse of the order Tones uses, so a higher index here is a paler
 * green.
 */
const forest = ['#0F3B33', '#17513F', '#226A49', '#2F8553'] as const;
const fur = ['#F9B055', '#F08F2E', '#CF6B1E'] as const;

/**
 * The leaf grows upward from its base at the origin, 250 long before scaling, so a scale of 1.3
 * gives 325. The clip id is made from x and y, so two leaves must not share a spot. The half-leaf
 * shade is a plain block trimmed by the clip, and the veins lie over it unclipped.
 */
const blade = (x: number, y: number, scale: number, turn: number, fill: string, vein: string) =>
  at(x, y, scale, turn, cut(`leaf${x}-${y}`, 'M0 0Q-86 -80 -50 -170Q-34 -220 0 -250Q34 -220 50 -170Q86 -80 0 0Z', fill, path('M0 10V-260H90V10Z', vein, 'opacity=".4"')), line('M0 -8V-216M0 -50L-34 -88M0 -50L34 -88M0 -98L-34 -138M0 -98L34 -138M0 -146L-24 -178M0 -146L24 -178', vein, 4, 'opacity=".65"'));

/**
 * Side is -1 or 1 and sets both place and tilt: -1 gives x = 240 turned -18 degrees, 1 gives x =
 * 480 turned 18.
 */
const ear = (side: number) =>
  at(360 + side * 120, 200, 1, side * 18, dot(0, 0, 50, fur[1]), dot(0, 3, 34, ink), oval(0, 13, 22, 20, rose[1]));

/**
 * Maps x to 720 - x, so an eye at 290 is repeated at 430. It works only for drawings in picture
 * coordinates, and the markup is written twice, so it must not contain an id.
 */
const both = (drawing: string) => `${drawing}<g transform="matrix(-1 0 0 1 720 0)">${drawing}</g>`;

/**
 * The ears go first so the head covers their lower edges. The eye glints are placed by hand, not
 * mirrored: 281 and 421 are each 9 left of their pupil, which keeps the light on one side for both
 * eyes.
 */
const tiger = [
  ear(-1), ear(1),
  cut(
    'head',
    'M360 158C452 158 508 212 520 286Q544 294 560 314Q542 318 534 326Q552 340 560 364Q540 362 526 366C504 440 440 482 360 482S216 440 194 366Q180 362 160 364Q168 340 186 326Q178 318 160 314Q176 294 200 286C212 212 268 158 360 158Z',
    fur[1],
    path('M360 158C268 158 212 212 200 286Q220 210 300 184Q400 160 460 200Q420 158 360 158Z', fur[0]),
    both(path('M150 300Q216 318 232 372Q246 424 300 440L260 500L140 400Z', cream[0])),
    path('M240 500Q270 420 360 420T480 500Z', cream[0]),
    path('M470 190Q540 280 500 400Q470 460 400 490H560V190Z', fur[2], 'opacity=".22"'),
    both(path('M346 150H360V246Q344 214 346 150ZM292 160L322 160Q320 196 340 226Q300 206 292 160Z', ink)),
    both(path('M196 250Q226 252 244 276Q216 276 190 278ZM150 318Q208 312 232 340Q200 344 176 342ZM164 372Q208 362 236 384Q212 396 184 398Z', ink)),
  ),
  both(oval(286, 262, 36, 24, cream[0], 'transform="rotate(-14 286 262)"')),
  both(dot(290, 292, 30, ink)),
  dot(281, 282, 9.5, '#fff'), dot(421, 282, 9.5, '#fff'), dot(299, 304, 4, '#fff'), dot(439, 304, 4, '#fff'),
  both(oval(318, 398, 54, 42, '#fff')),
  path('M322 350Q360 334 398 350Q402 368 360 390Q318 368 322 350Z', rose[2]),
  path('M340 350Q360 341 380 350Q372 357 360 357T340 350Z', rose[1]),
  path('M336 424Q360 458 384 424Q372 426 360 414Q348 426 336 424Z', rose[3]),
  line('M360 386V410M360 410Q338 438 308 420M360 410Q382 438 412 420', ink, 8),
  both(dots([[286, 392, 4], [302, 408, 4], [288, 412, 4]], ink, 'opacity=".5"')),
].join('');

/**
 * Both ends run past the picture's edges so no cut end shows. The lighter band repeats the top
 * edge exactly and closes about 18 lower.
 */
const branch = [
  path('M-10 504Q180 488 360 500T730 490V556Q540 566 360 560T-10 570Z', '#71492F'),
  path('M-10 504Q180 488 360 500T730 490V508Q540 516 360 518T-10 524Z', '#A0714B'),
  line('M40 546Q80 540 120 546M330 540Q380 534 420 542M600 534Q640 528 690 534M180 534H214', '#553420', 6),
].join('');

/**
 * Painted after the branch, so the toes at about y 542 hang over its top edge near 500.
 */
const paw = (x: number) =>
  at(x, 496, 1.05, 0, path('M-50 34Q-58 -34 0 -36T50 34Q48 44 30 44H-30Q-48 44 -50 34Z', fur[1]), path('M-50 -6Q-22 -4 -18 9Q-36 10 -53 8ZM50 -6Q22 -4 18 9Q36 10 53 8Z', ink), path('M-50 30Q-44 12 0 12T50 30Q48 44 30 44H-30Q-48 44 -50 30Z', cream[0]), line('M-16 22V40M16 22V40', fur[2], 5));

/**
 * The body ends near y 218, on the top of the perch line, which must be painted before the bird so
 * the tail hangs in front of it.
 */
const parakeet = at(
  588, 144, 0.95, 8,
  path('M-4 60Q4 120 26 156L6 60Z', leaf[2]),
  path('M-30 10Q-34 -40 4 -42Q40 -40 36 14Q32 74 4 78Q-26 70 -30 10Z', leaf[1]),
  path('M10 -10Q42 10 24 76Q2 60 10 -10Z', leaf[2]),
  path('M-30 -12Q-54 -14 -44 16Q-34 12 -28 6Z', rose[2]),
  line('M-27 14Q0 24 32 8', rose[2], 6),
  dot(-10, -14, 7.5, ink), dot(-12, -16, 2.6, '#fff'),
);

const butterfly = at(146, 168, 0.95, -16, path('M0 0Q-60 -60 -62 -8Q-60 24 0 8ZM0 0Q60 -60 62 -8Q60 24 0 8Z', peach[1]), path('M0 4Q-44 20 -34 44Q-14 50 0 10ZM0 4Q44 20 34 44Q14 50 0 10Z', honey[1]), line('M0 -12V32', ink, 7), line('M0 -12Q-6 -30 -18 -32M0 -12Q6 -30 18 -32', ink, 3.5), dot(-38, -12, 8, teal[0]), dot(38, -12, 8, teal[0]));

/**
 * The hanging fronds are mirrored by hand: x values add up to 720, turns to 360 or to 0, and the
 * bend changes sign. The lowest leaves are rooted at 770 to 800, below the edge, so their bases
 * stay out of view.
 */
export const jungle = picture(
  sky(forest[3], forest[1]),
  glow('clearing', 330, 240, 380, '#B9E86F', 0.85),
  path('M76 0H128Q112 300 150 720H46Q96 300 76 0ZM600 0H656Q640 320 676 720H570Q616 320 600 0Z', forest[2]),
  path('M76 0H92Q86 300 86 720H46Q96 300 76 0ZM600 0H616Q632 320 606 720H570Q616 320 600 0Z', forest[3]),
  frond(250, -70, 1.15, 164, 60, forest[3]), frond(470, -70, 1.15, 196, -60, forest[3]),
  frond(-10, -30, 1.6, 138, 120, forest[1]), frond(730, -30, 1.6, -138, -120, forest[1]),
  frond(-30, 150, 1.2, 96, 90, forest[2]), frond(750, 290, 1.2, -84, -90, forest[2]),
  line('M520 236Q610 214 740 226', '#5A3B26', 18),
  parakeet, butterfly,
  blade(150, 580, 1.3, -34, forest[2], forest[1]), blade(570, 580, 1.3, 34, forest[2], forest[1]),
  blade(210, 570, 1.15, -70, leaf[3], forest[1]), blade(510, 570, 1.15, 70, leaf[3], forest[1]),
  tiger,
  branch,
  paw(256), paw(464),
  frond(330, 800, 1, -14, -50, forest[3]), frond(420, 800, 1, 16, 50, forest[3]),
  blade(64, 770, 1.2, -10, leaf[2], leaf[3]), blade(176, 800, 0.95, 14, leaf[1], leaf[2]), blade(652, 770, 1.2, 10, leaf[2], leaf[3]), blade(540, 800, 0.95, -14, leaf[1], leaf[2]),
);
