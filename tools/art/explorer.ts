/** The companions at what they love most. Each picture is drawn once on a long ground, and framed for cards and for wide banners. */
import { pelu } from '../../src/companion/rigs/pelu';
import type { Pose } from '../../src/companion/rigs/pose';
import { drawFigure, drawPortrait, type Rig } from '../../src/companion/rigs/rig';
import { rupo } from '../../src/companion/rigs/rupo';
import { spaceFox } from '../../src/companion/rigs/spaceFox';
import { tavro } from '../../src/companion/rigs/tavro';
import { uvi } from '../../src/companion/rigs/uvi';
import { inks } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { thing } from './activities/thing';
import { birds, bush, flower, ground, hut, scatter, sun, tree, tuft } from './discovery/kit';
import type { Drawing } from './drawing';
import { cutout } from './letters';
import { at, cloud, each, inside, leaf, shadow, star } from './shapes';

/**
 * Renamed to green because leaf is also the imported function that draws one leaf.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream, night } = inks;

/**
 * Places a companion by its feet. The shift takes the point (200, 408) of the rig's own drawing as
 * the middle of the feet, scaled along with it: for x 478, foot 590 and size 0.93 the drawing
 * starts at about (292, 211). A new size therefore keeps the feet where they are.
 */
const friend = (rig: Rig, x: number, foot: number, size: number, pose: Partial<Pose> = {}) => at(x - 200 * size, foot - 408 * size, drawFigure(rig, pose), size);
/**
 * Lets an object stand on the ground as friend does for companions. The picture is raised by 0.44
 * of its size, so one of 96 on foot 612 is placed at about y 570, and the shadow shrinks and grows
 * with it.
 */
const standing = (kind: string, x: number, foot: number, size: number, flip = false) => shadow(x, foot, size * 0.36, size * 0.05) + thing(kind, x, foot - size * 0.44, size, 0, flip);

/**
 * The common ground of 1400 by 700. The nearer hill starts around 440 to 500 and fills everything
 * below, so feet at 590 to 618 stand on it.
 */
const meadow = (top: string, bottom: string, far: string, near: string) =>
  ground(1400, 700, top, bottom) + path('M0 410Q260 320 560 384T1120 366T1400 380V700H0Z', far) + path('M0 500Q340 430 720 478T1400 462V700H0Z', near);
/**
 * Tufts further down are nearer, so they are also larger: from size 0.5 at y 590 up to 0.9 at 680.
 * The pictures pass different seeds, so that their grass is not alike.
 */
const grass = (seed: number, tone: string) => scatter(16, seed, (x, y) => tuft(x * 1400, 590 + y * 90, 0.5 + y * 0.4, tone));

/**
 * The balls are painted before the bowl. Their lowest points are at -30 and -38 and the rim is at
 * -42, so the bowl hides their undersides and they seem to lie in it.
 */
const bowl = (x: number, foot: number, light: string, deep: string, ball: string) =>
  at(
    x,
    foot,
    shadow(0, 0, 46, 7) + each([[-24, -46], [0, -54], [24, -46]], ([cx, cy]) => dot(cx, cy, 16, ball) + dot(cx - 5, cy - 6, 4.5, '#FFFFFF', 'opacity=".55"')) +
      path('M-52 -42H52Q46 0 20 0H-20Q-46 0 -52 -42Z', light) + path('M22 -42H52Q46 0 20 0H4Q26 -12 22 -42Z', deep),
  );
/** A bench with an apple for every number. */
const counting =
  meadow('#FFE9CF', '#FFF7E6', '#CFE3A6', '#A9D07E') + sun(1110, 178, 44) + cloud(430, 170, 0.9) + cloud(900, 130, 0.7) + hut(1190, 420, 0.9) + bush(1010, 408, 0.8) +
  at(250, 566, tree(0, 0, 1.9) + each([[-96, -236], [-44, -318], [62, -300], [104, -226], [6, -236]], ([x, y]) => thing('🍎', x, y, 54))) +
  grass(7, '#7DB65C') +
  shadow(810, 574, 210, 15) + box(612, 508, 22, 66, 6, earth[3]) + box(986, 508, 22, 66, 6, earth[3]) + box(592, 484, 436, 30, 13, earth[2]) + box(592, 484, 436, 13, 6, '#C2925F') +
  ([[678, 1, teal[2], teal[3]], [810, 2, violet[2], violet[3]], [942, 3, rose[2], rose[3]]] as const).map(([x, digit, face, side], i) => thing('🍎', x, 432, 106) + cutout(x, 586, digit, 82, face, side, (i - 1) * 5)).join('') +
  friend(pelu, 478, 590, 0.93, { rightOut: 130, rightHigh: 268, rightPoint: 1, turn: 0.6, lookX: 0.6, lookY: 0.2, mouthOpen: 0.5, ears: 0.5 }) +
  bowl(1094, 594, sky[1], sky[2], sky[3]) + bowl(1206, 582, honey[1], honey[2], peach[2]);

/** A crayon whose tip is at (0, 0). */
const crayon = (light: string, deep: string) =>
  path('M0 0L-22 -46H22Z', light) + path('M0 0L6 -46H22Z', deep) + box(-26, -196, 52, 152, 6, light) + box(6, -196, 20, 152, 6, deep) + box(-26, -176, 52, 12, 0, cream[1]) + box(-26, -76, 52, 12, 0, cream[1]);
/**
 * Six half circles around (700, 560), each 27 further in than the last; the stroke of 28 overlaps
 * its neighbour by 1, so no sky shows between them. The innermost has a radius of 275 and a length
 * of about 864, of which the dash draws 600 and the gap of 2000 swallows the rest. That is 125
 * degrees from the left end, which stops at (858, 335), exactly where letters puts the tip of the
 * crayon. Change the radius or the dash and the crayon has to move too.
 */
const rainbow = [rose[2], peach[2], honey[1], green[1], sky[2], violet[2]].map((colour, i) => `<path d="M${290 + i * 27} 560A${410 - i * 27} ${410 - i * 27} 0 0 1 ${1110 - i * 27} 560" fill="none" stroke="${colour}" stroke-width="28"${i === 5 ? ' stroke-dasharray="600 2000"' : ''}/>`).join('');
/** Letters and numbers stand about like toys, and the rainbow still wants its last colour. */
const letters =
  meadow('#DDEBFA', '#F6F2FE', '#D9CDF3', '#C3B2EA') + cloud(200, 210, 1) + cloud(1230, 190, 1) + rainbow + path('M0 560Q360 500 720 534T1400 522V700H0Z', '#B9A6E4') +
  scatter(16, 23, (x, y) => flower(x * 1400, 600 + y * 80, 0.9 + y, [cream[0], honey[0], rose[1]][Math.floor(x * 3)])) +
  shadow(512, 604, 96, 12) + cutout(512, 600, 'A', 236, peach[2], peach[3], -5) + shadow(906, 604, 104, 12) + cutout(900, 600, 'अ', 248, teal[2], teal[3], 4) +
  cutout(1068, 610, 1, 130, honey[2], honey[3], -6) + cutout(1152, 604, 2, 130, rose[2], rose[3], 4) + cutout(1240, 612, 3, 130, sky[2], sky[3], -3) +
  cutout(330, 606, 'a', 190, violet[2], violet[3], 6) + standing('🍎', 200, 612, 96) +
  friend(tavro, 704, 612, 0.86, { rightOut: 126, rightHigh: 214, leftOut: 108, leftHigh: 240, leftOpen: 1, mouthOpen: 0.6, lookX: 0.5, lookY: -0.4 }) +
  at(858, 335, crayon(violet[2], violet[3]), 0.66, 203);

const ladybird = (x: number, y: number, size: number, turn: number) =>
  at(x, y, dot(0, -24, 15, '#2E2A3B') + oval(0, 4, 29, 30, '#DE4A3F') + path('M0 -26Q29 -22 29 4T0 34Z', '#B93A3C') + line('M0 -24V33', '#2E2A3B', 4) + each([[-15, -8], [15, -8], [-13, 14], [13, 14]], ([cx, cy]) => dot(cx, cy, 5.6, '#2E2A3B')) + dot(-6, -29, 3, '#FFFFFF') + dot(6, -29, 3, '#FFFFFF'), size, turn);
/**
 * The body is given in the coordinates of the whole picture, not of the lens, and is cut to the
 * circle; the leaf and ladybird in looking are placed around (868, 446) for that reason. The
 * handle is painted first and starts about 1.05 r from the middle. With r 84 that is 88, beneath
 * the rim that reaches 95, so no gap can show. The glare comes last, over whatever is being looked
 * at.
 */
const glass = (x: number, y: number, r: number, body: string) =>
  line(`M${x - r * 0.74} ${y + r * 0.74}L${x - r * 1.36} ${y + r * 1.36}`, earth[3], r * 0.3) + dot(x, y, r + 11, violet[3]) + dot(x, y, r, '#E9F7EE') + inside(dot(x, y, r, '#fff'), body) + line(`M${x - r * 0.62} ${y - r * 0.3}A${r * 0.72} ${r * 0.72} 0 0 1 ${x - r * 0.1} ${y - r * 0.7}`, '#FFFFFF', r * 0.1);
/**
 * Height runs from the foot to the middle of the flower, and size changes only the flower, not the
 * stalk or the leaves. The petals are one oval turned about that middle 14 times by 25.7 degrees,
 * just short of a full circle. Keep their number even, or two of the same colour meet where the
 * ring closes, and change the angle along with it.
 */
const sunflower = (x: number, foot: number, height: number, size: number) =>
  line(`M${x} ${foot}Q${x - 10} ${foot - height / 2} ${x} ${foot - height}`, green[3], 11) + leaf(x - 3, foot - height * 0.3, 84, green[1], green[2], -62) + leaf(x - 4, foot - height * 0.46, 80, green[1], green[2], 58) +
  at(x, foot - height, Array.from({ length: 14 }, (_, i) => at(0, 0, oval(0, -46, 12, 24, i % 2 ? honey[1] : honey[2]), 1, i * 25.7)).join('') + dot(0, 0, 34, earth[3]) + dot(-4, -4, 27, '#8A5A36'), size);
/** Whoever looks closely finds somebody at home on every leaf. */
const looking =
  meadow('#D3EEF5', '#F2FAEF', '#CBE6AC', '#9CCB78') + sun(250, 180, 42) + cloud(620, 140, 0.9) + cloud(1150, 180, 0.8) + tree(1240, 470, 1.25) + bush(150, 470, 1.1) + birds(880, 176, 0.9) +
  sunflower(1024, 600, 300, 1.25) + sunflower(356, 604, 236, 1) + grass(31, '#6FAF55') +
  line('M760 606Q800 520 900 486', green[3], 11) + leaf(800, 532, 190, green[1], green[2], 66, 0.3) + leaf(778, 566, 120, green[1], green[2], -42, 0.3) +
  glass(868, 446, 84, leaf(760, 540, 330, green[1], green[2], 50, 0.42) + ladybird(872, 442, 1.5, 52)) +
  friend(rupo, 610, 606, 0.95, { turn: 0.7, rightOut: 138, rightHigh: 292, lookX: 0.7, lookY: 0.4, mouthOpen: 0.4, ears: 0.5 }) +
  standing('🐇', 1176, 612, 128, true) + thing('🦋', 466, 262, 78, -12) + thing('🐌', 472, 590, 74) + thing('🐝', 1108, 250, 52);

const hole = (shape: string) => `<g opacity=".24">${shape}</g>`;
const round = (fill: string) => dot(0, 0, 42, fill);
const square = (fill: string) => box(-38, -38, 76, 76, 13, fill);
/**
 * The stroke has the colour of the fill and round joins, which is what rounds the corners; it also
 * adds 6 on every side. Like the disc and the square it is drawn around (0, 0) and takes only a
 * fill, so that piece can use any of the three.
 */
const triangle = (fill: string) => path('M0 -38L42 34H-42Z', fill, `stroke="${fill}" stroke-width="12" stroke-linejoin="round"`);
/**
 * Takes the shape as a function because it is needed twice, first in the deep tone 9 lower, as the
 * edge, and then in the light one. Both lie in the same turned group, so the edge tilts along with
 * the piece.
 */
const piece = (shape: (fill: string) => string, x: number, y: number, light: string, deep: string, turn = 0) => at(x, y, at(0, 9, shape(deep)) + shape(light), 1, turn);
const bunting = Array.from({ length: 13 }, (_, i) => {
  // The garland hangs along half a sine wave: y is 150 at both ends and 202 at the seventh piece,
  // close to the string, whose middle sags to 200. The 12 is the last index, so a different number
  // of pieces needs a different divisor and a different step than 107.
  const [x, y] = [60 + i * 107, 150 + Math.sin((i / 12) * Math.PI) * 52];
  return at(x, y, i % 2 ? dot(0, 26, 26, teal[2]) + dot(-7, 18, 7, '#FFFFFF', 'opacity=".4"') : path('M-30 0H30L0 54Z', peach[2], `stroke="${peach[2]}" stroke-width="8" stroke-linejoin="round"`));
}).join('');
/** One piece is still on its way to its place, and the garland wants to be read on. */
const puzzles =
  ground(1400, 700, '#FFF0E2', '#FFE3CF') + path('M0 150Q700 250 1400 150', 'none', `stroke="${earth[2]}" stroke-width="6"`) + bunting + box(0, 520, 1400, 180, 0, '#F6C9A6') + box(0, 512, 1400, 14, 0, '#FFF6EA') +
  oval(720, 606, 560, 66, violet[1]) + oval(720, 600, 560, 64, violet[0]) + oval(720, 600, 500, 50, violet[1], 'opacity=".45"') +
  at(56, 0, shadow(872, 602, 190, 16) + box(694, 312, 366, 284, 26, earth[2]) + box(694, 306, 366, 276, 26, '#E9C08F') + box(712, 324, 330, 240, 16, '#F7DCB6') +
    piece(round, 790, 392, sky[2], sky[3]) + at(878, 392, hole(square('#6F4C30'))) + piece(triangle, 968, 396, green[2], green[3]) +
    piece(square, 790, 496, rose[2], rose[3]) + piece(triangle, 878, 500, honey[2], honey[3]) + piece(round, 968, 496, violet[2], violet[3])) +
  friend(uvi, 530, 612, 0.94, { tail: 1, turn: 0.6, rightOut: 132, rightHigh: 204, rightOpen: 1, leftOut: 100, leftHigh: 262, mouthOpen: 0.5, ears: 0.5, lookX: 0.6, lookY: -0.5 }) +
  piece(square, 684, 386, teal[2], teal[3], -12) +
  piece(round, 330, 600, honey[2], honey[3]) + piece(square, 226, 606, sky[2], sky[3], 12) + piece(triangle, 1146, 608, rose[2], rose[3], -8) + piece(round, 1246, 600, teal[2], teal[3]);

/**
 * Only the right-hand page is drawn, from the spine at (0, 0) outwards; -1 mirrors it into the
 * left one. Each reaches 262 from x 700, which leaves 14 of the cover showing at either side. The
 * number is also a scale, so the type allows nothing but 1 and -1.
 */
const leafOfBook = (side: 1 | -1) => at(700, 560, path('M0 0Q90 -52 262 -26V-176Q90 -200 0 -150Z', cream[0]) + path('M0 0Q90 -52 262 -26V-44Q90 -68 0 -18Z', cream[2]) + [-58, -86, -114].map((y) => line(`M46 ${y - 18}Q120 ${y - 42} 216 ${y - 30}`, cream[3], 8)).join(''), [side, 1]);
/** Whatever is read aloud rises from the book. */
const stories =
  ground(1400, 700, night[2], '#8C7CC9') + scatter(30, 11, (x, y, i) => star(x * 1400, 60 + y * 320, 5 + (i % 4) * 3, i % 3 ? honey[0] : cream[0], i * 17)) +
  path('M990 128A64 64 0 1 0 1042 214A54 54 0 0 1 990 128Z', honey[0]) + path('M0 486Q330 400 700 446T1400 430V700H0Z', '#5B4F9E') + path('M0 556Q380 500 760 536T1400 524V700H0Z', '#4A3F87') +
  path('M520 420Q600 130 700 120T880 420Z', honey[0], 'opacity=".2"') +
  thing('⛵', 700, 262, 150, -5) + path('M590 326q28 -16 55 0t55 0t55 0t55 0v26q-110 26 -220 0Z', sky[2]) + thing('🐟', 590, 232, 54, -20) + thing('🦋', 822, 212, 58, 14) + star(640, 168, 22, honey[1], 8) + star(780, 330, 15, rose[1], -10) +
  shadow(700, 582, 290, 18) + path('M424 552Q610 520 700 572Q790 520 976 552V384Q790 356 700 404Q610 356 424 384Z', rose[3]) + leafOfBook(1) + leafOfBook(-1) +
  friend(tavro, 410, 618, 0.8, { rightOut: 116, rightHigh: 290, turn: 0.6, lookX: 0.6, lookY: -0.5, mouthOpen: 0.4 }) +
  friend(uvi, 988, 618, 0.78, { tail: 1, turn: -0.6, leftOut: 116, leftHigh: 226, leftOpen: 1, lookX: -0.6, lookY: -0.5, mouthOpen: 0.7 });

/**
 * The deep board lies 4 lower than the light one and shows as its edge, and the same tone makes
 * the side of the digit. All of it is measured from the foot of the post, so size keeps it
 * standing on the same spot.
 */
const signpost = (x: number, foot: number, digit: 1 | 2 | 3, light: string, deep: string, size = 1) =>
  at(x, foot, shadow(0, 0, 22, 4) + box(-5, -58, 10, 58, 3, earth[2]) + box(-34, -112, 68, 62, 15, deep) + box(-34, -116, 68, 60, 15, light) + cutout(0, -66, digit, 52, cream[0], deep), size);
/** The way that began at the computer goes on behind the glass. */
const phone =
  shadow(700, 596, 190, 18) + box(560, 74, 290, 524, 46, night[3]) + box(552, 68, 290, 524, 46, night[2]) + box(568, 84, 258, 492, 33, sky[0]) +
  inside(
    box(568, 84, 258, 492, 33, '#fff'),
    sun(770, 150, 24) + cloud(632, 168, 0.5) + path('M560 330Q640 280 720 312T840 296V600H560Z', '#CFE3A6') + path('M560 430Q660 390 840 420V600H560Z', '#A9D07E') +
      path('M640 600Q610 520 690 480T742 400Q752 360 716 330L728 324Q790 356 772 412Q752 470 712 504T720 600Z', '#F6E3BC') + tree(612, 400, 0.5) + bush(800, 392, 0.5) + signpost(640, 512, 2, sky[2], sky[3], 0.8) + signpost(772, 470, 3, rose[2], rose[3], 1.06) + thing('🦋', 676, 262, 40, -10),
  ) +
  box(656, 96, 82, 15, 7.5, night[2]);
const wave = { rightOut: 118, rightHigh: 190, rightOpen: 1, mouthOpen: 0.5 };
/**
 * Scaling by 0.82 would pull the phone towards the corner, so it is shifted by the missing 0.18 of
 * (700, 598): 126 + 0.82 * 700 is 700 again, and its foot stays at 598. Tavro and the fox come
 * before the phone, the other three after it, so only those three can overlap it.
 */
const goingOn =
  meadow('#E4F0FB', '#FFF6E8', '#D4E8B4', '#B4D88E') + cloud(250, 214, 1) + cloud(1080, 200, 0.9) + tree(70, 480, 1.3) + tree(1330, 470, 1.4) + bush(1130, 410, 0.8) + grass(17, '#86BE66') +
  friend(tavro, 190, 590, 0.74, { leftOut: 112, leftHigh: 226, leftOpen: 1, mouthOpen: 0.4 }) + friend(spaceFox, 1210, 590, 0.74, wave) + at(700 * 0.18, 598 * 0.18, phone, 0.82) +
  friend(pelu, 446, 618, 0.8, { rightOut: 136, rightHigh: 244, rightPoint: 1, turn: 0.6, lookX: 0.6, lookY: -0.2, mouthOpen: 0.5, ears: 0.5 }) + friend(uvi, 950, 618, 0.76, { tail: 1, leftOut: 112, leftHigh: 232, leftOpen: 1, turn: -0.5, mouthOpen: 0.6 }) +
  friend(rupo, 1072, 634, 0.56, { leftOut: 100, leftHigh: 230, leftOpen: 1, turn: -0.5, mouthOpen: 0.4 });

/**
 * The frame is the part of the drawing that is shown, as x, y, width and height; the other two
 * numbers are the size of the result. Their proportions have to agree, or SVG fits the frame
 * inside and leaves empty strips.
 */
const framed = (width: number, height: number, frame: string, body: string) => `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${frame}">${body}</svg>`;
/**
 * Shows x 120 to 1280 and y 72 to 652, two to one like the 1200 by 600 of the file.
 */
const card = (name: string, body: string): Drawing => ({ file: `explorer/${name}.webp`, width: 1200, height: 600, svg: framed(1200, 600, '120 72 1160 580', body) });
/**
 * The same body in a flatter cut, y 200 to 635, so the upper part of the sky is lost. In a picture
 * that serves as both card and banner, whatever matters belongs between x 120 and 1280 and between
 * y 200 and 635.
 */
const banner = (name: string, body: string): Drawing => ({ file: `explorer/wide-${name}.webp`, width: 1200, height: 384, svg: framed(1200, 384, '20 200 1360 435', body) });

/**
 * Three pictures appear twice, as a card and as a banner, from the same string, so a change to one
 * of them alters both files. The looking picture is filed under rupo. The last entry does not go
 * through framed: drawPortrait is given its own square frame, 236 by 236, to suit the square file.
 */
export const drawings: Drawing[] = [
  card('counting', counting),
  card('letters', letters),
  card('rupo', looking),
  card('puzzles', puzzles),
  card('stories', stories),
  banner('rupo', looking),
  banner('puzzles', puzzles),
  banner('stories', stories),
  { file: 'web/continue-in-app.webp', width: 1600, height: 600, svg: framed(1600, 600, '20 146 1360 510', goingOn) },
  { file: 'web/varumi.webp', width: 162, height: 162, svg: drawPortrait(pelu, { mouthOpen: 0.35 }, '82 6 236 236') },
];
