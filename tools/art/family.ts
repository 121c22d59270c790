/** Little games for a child and a grown-up. Every card crops its picture a little at the sides. */
import { nurseryArtAt } from '../../src/pictures/nurseryArt';
import { inks, skins } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import type { Drawing } from './drawing';
import { bubble, frame, heart, plant, rug, shelf, size, wall, window } from './family/rooms';
import { sitter } from './family/sitter';
import { greyHair } from './people';
import { at, each, picture, shadow, star } from './shapes';

/**
 * SVG paints in document order, so in the sums below a later piece covers an earlier one: wall
 * first, then furniture and rug, then the sitters, then whatever lies in front of them.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream } = inks;

/**
 * `as const` keeps this a pair; a plain array would widen to `string[]`, which `legs` in `sitter`
 * does not accept. The second tone goes to the leg painted last.
 */
const trousers = ['#2E6F8E', '#3F86A8'] as const;
const leggings = ['#7C4A86', '#935C9E'] as const;
const khadi = ['#CDB892', '#DCC9A4'] as const;
const sari = ['#A5435C', '#B9506B'] as const;

/**
 * Uses the sitter's own coordinates, with the seat at (0, 0) and up as negative. `sitter` paints
 * it after the torso but before the legs and head, so the crossed legs cover its lower end.
 */
const dupatta = (colour: string, edge: string) => path('M-64 -150Q-20 -196 26 -192Q70 -120 72 -34H20Q0 -120 -64 -150Z', colour) + line('M-60 -148Q-2 -118 22 -36', edge, 8);

/**
 * The glint follows the radius: for r = 19 it sits 5.7 left and 6.65 above the middle and measures
 * 5.7 by 3.8, so beats of different sizes keep one look.
 */
const beat = (x: number, y: number, r: number, colour: string) => dot(x, y, r, colour) + oval(x - r * 0.3, y - r * 0.35, r * 0.3, r * 0.2, '#fff', 'opacity=".6"');

/** Their hands meet in the middle, once for every beat of the name. */
const clapMyName =
  wall('#FDEBD3', '#EFC79A', cream[0]) + window(108, 108) + shelf(660, 116) + rug(rose[1], rose[2]) +
  sitter(282, 304, 0.72, {
    face: { skin: skins[2], hair: 'bun', colour: greyHair, accent: '#fff', look: [0.8, 0], tilt: 4, eyes: 'happy', mouth: 'laugh', adult: true, glasses: true, bindi: true },
    cloth: violet[2], sleeve: violet[2], legs: leggings, chest: dupatta(violet[0], violet[1]),
    arms: [[[20, -100], [142, -166]], [[110, -150], [142, -216]]],
  }) +
  sitter(490, 304, 0.62, {
    face: { skin: skins[3], hair: 'plaits', accent: honey[1], look: [-0.8, -0.1], tilt: -5, mouth: 'laugh' },
    cloth: teal[2], sleeve: '#3A8A7F', legs: trousers,
    arms: [[[-110, -170], [-160, -250]], [[-20, -110], [-160, -192]]],
  }) +
  line('M388 126V106M414 132L428 116M362 132L348 116', honey[2], 7) + beat(346, 66, 13, rose[2]) + beat(388, 50, 19, honey[1]) + beat(430, 66, 13, teal[2]);

/**
 * The pale band is a lens between two curves. A quadratic curve reaches only half way to its
 * control point, so for r = 28 the band runs from 2.8 above the middle to 7 below it. The shade's
 * arc has the ball's own radius and so hugs the rim.
 */
const ball = (x: number, y: number, r: number) =>
  shadow(x + 2, y + r, r) + dot(x, y, r, peach[2]) + path(`M${x - r} ${y}Q${x} ${y + r * 0.5} ${x + r} ${y}Q${x} ${y - r * 0.2} ${x - r} ${y}Z`, cream[0]) +
  path(`M${x + r * 0.3} ${y - r * 0.95}A${r} ${r} 0 0 1 ${x + r * 0.2} ${y + r * 0.98}Q${x + r} ${y} ${x + r * 0.3} ${y - r * 0.95}Z`, peach[3], 'opacity=".35"') + oval(x - r * 0.4, y - r * 0.5, r * 0.25, r * 0.16, '#fff', 'opacity=".7"');

/**
 * The near hands work out at about x = 314 (206 + 138 × 0.78) and x = 475 (566 − 146 × 0.62), and
 * the ball at 400 lies between them. The white strokes trail on its left, so it seems to roll to
 * the right. Moving a sitter means moving these too.
 */
const takeTurns =
  wall('#DDEFE6', '#BBD9C2', cream[0]) + window(382, 104) + plant(64, 262, 0.95) + frame(690, 92, honey[2], heart(0, 0, 0.55, rose[2])) + rug(honey[0], honey[1]) +
  sitter(206, 304, 0.78, {
    face: { skin: skins[3], hair: 'short', look: [0.9, 0.5], tilt: 7, mouth: 'smile', adult: true, moustache: '#33262E' },
    cloth: sky[2], sleeve: sky[3], legs: khadi,
    arms: [[[-86, -90], [30, -64]], [[96, -130], [138, -64]]],
  }) +
  sitter(566, 304, 0.62, {
    face: { skin: skins[2], hair: 'curls', look: [-0.9, 0.5], tilt: -6, mouth: 'laugh' },
    cloth: honey[1], sleeve: honey[2], legs: trousers, chest: line('M-70 -96Q0 -82 70 -96', peach[2], 14),
    arms: [[[-104, -130], [-146, -78]], [[86, -90], [-30, -66]]],
  }) +
  line('M362 258h-20M356 276h-26M362 294h-20', '#fff', 7) + ball(400, 274, 28);

const surprise =
  dot(0, 0, 32, honey[1]) + path('M10 -30.4A32 32 0 0 1 6 31.4Q34 6 10 -30.4Z', honey[2], 'opacity=".4"') + oval(-11, -7, 4, 5.5, '#4A3520') + oval(11, -7, 4, 5.5, '#4A3520') + oval(0, 13, 6.5, 8, '#8C3345');

/**
 * Both sitters get the same arms, hands raised to either side of the head, so the two poses match
 * apart from scale. The −70 sends the bubble's tail to the left: its tip lands at about (335,
 * 134), towards the grown-up.
 */
const feelings =
  wall('#E7E1F7', '#C9BCE8', cream[0]) + frame(110, 84, rose[1], dot(0, 1, 12, honey[1])) + frame(652, 84, teal[1], heart(0, 0, 0.5, peach[2])) +
  rug(teal[0], teal[1]) +
  sitter(258, 302, 0.78, {
    face: { skin: skins[1], hair: 'long', look: [0.8, 0], tilt: 5, mouth: 'blow', adult: true, bindi: true },
    cloth: rose[2], sleeve: rose[2], legs: sari, chest: dupatta(honey[0], honey[1]),
    arms: [[[-128, -150], [-60, -226]], [[128, -150], [60, -226]]],
  }) +
  sitter(512, 302, 0.64, {
    face: { skin: skins[2], hair: 'bob', accent: peach[2], look: [-0.8, 0], tilt: -5, mouth: 'blow' },
    cloth: green[1], sleeve: green[2], legs: trousers,
    arms: [[[-128, -150], [-60, -226]], [[128, -150], [60, -226]]],
  }) +
  bubble(386, 66, 104, 88, -70, surprise);

const kite = at(-34, -4, path('M0 -30L24 0L0 34L-24 0Z', rose[2]) + path('M0 -30L24 0L0 34Z', rose[3], 'opacity=".45"') + line('M0 34Q-14 46 -2 56', honey[2], 4), 0.9, 18);
/**
 * One upright ray is turned in steps of 45 degrees about the disc's own middle (34, −14); the two
 * points must stay equal. Rays start at 21, clear of the disc's edge at 15.
 */
const sun = dot(34, -14, 15, honey[1]) + each([[0], [45], [90], [135], [180], [225], [270], [315]], ([turn]) => at(34, -14, line('M0 -21V-26', honey[2], 5), 1, turn));

/**
 * The child is the one who talks: with −84 the tail's tip falls at (374, 128), level with the
 * child's head at 302 − 266 × 0.64 ≈ 132. The kite and sun are placed around the bubble's middle,
 * not the scene's.
 */
const ourDay =
  wall('#D9E3F5', '#B4C3E2', cream[0]) + window(100, 106, true) + plant(706, 258, 0.9) + rug(violet[0], violet[1]) +
  sitter(560, 302, 0.78, {
    face: { skin: skins[2], hair: 'thin', colour: greyHair, look: [-0.8, 0.1], tilt: -6, eyes: 'happy', mouth: 'smile', adult: true, moustache: '#F4F2F7', glasses: true },
    cloth: cream[1], sleeve: cream[3], legs: khadi, chest: path('M-66 -30Q-76 -150 -30 -194L0 -130L30 -194Q76 -150 66 -30H24L0 -130L-24 -30Z', teal[2]),
    arms: [[[-110, -110], [-58, -74]], [[110, -110], [52, -74]]],
  }) +
  sitter(302, 302, 0.64, {
    face: { skin: skins[3], hair: 'short', look: [0.8, -0.2], tilt: 5, mouth: 'talk' },
    cloth: peach[2], sleeve: peach[3], legs: trousers, chest: star(0, -112, 24, cream[0]),
    arms: [[[-110, -110], [-52, -74]], [[118, -160], [128, -226]]],
  }) +
  bubble(432, 58, 146, 92, -84, kite + sun);

/**
 * The toys are painted before the front and the rim, which hide whatever hangs below the basket's
 * edge.
 */
const basket = at(
  386,
  300,
  shadow(0, 2, 84, 9) + nurseryArtAt('ball', -62, -124, 62) + nurseryArtAt('block', 2, -118, 56) +
    path('M-78 -70H78L62 0Q60 6 52 6H-52Q-60 6 -62 0Z', earth[1]) + path('M30 -70H78L62 0Q60 6 52 6H20Z', earth[2], 'opacity=".5"') +
    line('M-70 -46H70M-66 -22H64', earth[2], 5) + line('M-44 -62L-36 0M-14 -62L-12 0M16 -62L14 0M46 -62L38 0', earth[2], 5) + box(-86, -80, 172, 18, 9, earth[2]),
);
/**
 * The teddy goes in as `held`, so it shares the child's scale (140 becomes about 90) and the arms
 * are painted over it. The basket comes last to stand in front of both sitters.
 */
const littleHelper =
  wall('#FFF0C9', '#EBCF8F', cream[0]) + window(694, 106) + shelf(82, 104) + rug(sky[1], sky[2]) +
  sitter(204, 302, 0.64, {
    face: { skin: skins[2], hair: 'plaits', accent: teal[2], look: [0.9, 0.2], tilt: 5, mouth: 'laugh' },
    cloth: rose[1], sleeve: rose[2], legs: leggings,
    held: nurseryArtAt('teddy', 58, -236, 140),
    arms: [[[-96, -90], [72, -140]], [[110, -110], [116, -128]]],
  }) +
  sitter(568, 302, 0.78, {
    face: { skin: skins[1], hair: 'bob', look: [-0.9, 0.2], tilt: -5, eyes: 'happy', mouth: 'smile', adult: true, bindi: true },
    cloth: teal[2], sleeve: teal[3], legs: trousers, chest: line('M-34 -196Q0 -160 34 -196', honey[1], 9),
    arms: [[[-116, -130], [-128, -92]], [[96, -96], [56, -66]]],
  }) +
  basket;

/**
 * The sheet is centred on (0, 0), so it can be scaled and turned in the hands without drifting.
 * The last stroke, from (−14, 8) to (0, 26), joins the arm ends of the two stick figures.
 */
const drawing = at(
  0,
  0,
  box(-64, -50, 128, 100, 6, '#fff') + heart(26, -18, 0.62, rose[2]) +
    dot(-30, -14, 11, 'none', `stroke="${violet[2]}" stroke-width="5"`) + line('M-30 -3V22M-46 8H-14M-30 22L-42 38M-30 22L-18 38', violet[2], 5) +
    dot(10, 12, 8, 'none', `stroke="${teal[2]}" stroke-width="5"`) + line('M10 20V34M0 26H20M10 34L2 42M10 34L18 42M-14 8L0 26', teal[2], 5),
);
const crayon = (x: number, y: number, colour: string, tip: string, turn: number) => at(x, y, box(-22, -5, 38, 10, 4, colour) + path('M15 -5L27 0L15 5Z', tip), 1, turn);

/**
 * Two scales multiply here: the sheet's 1.45 inside the sitter's 0.66 gives about 0.96, so its 128
 * units come out near 122 wide.
 */
const pictureForYou =
  wall('#E2F1FA', '#B9D8EA', cream[0]) + frame(104, 86, honey[2], heart(0, 0, 0.5, rose[2])) + plant(698, 260, 0.9) + rug(peach[0], peach[1]) +
  sitter(250, 302, 0.66, {
    face: { skin: skins[4], hair: 'curls', look: [0.9, 0], tilt: 5, mouth: 'laugh' },
    cloth: honey[1], sleeve: honey[2], legs: leggings,
    held: at(172, -190, drawing, 1.45, 4),
    arms: [[[-40, -80], [98, -122]], [[150, -90], [226, -126]]],
  }) +
  sitter(556, 302, 0.78, {
    face: { skin: skins[4], hair: 'short', look: [-0.9, 0], tilt: -6, eyes: 'happy', mouth: 'laugh', adult: true, beard: '#33262E' },
    cloth: green[2], sleeve: green[3], legs: khadi,
    arms: [[[-104, -100], [-20, -130]], [[104, -100], [20, -136]]],
  }) +
  crayon(396, 308, rose[2], rose[3], -14) + crayon(440, 316, teal[2], teal[3], 20);

/**
 * This scene has no `wall`, so it must fill the whole canvas itself. The pages meet at x = 382,
 * half of 764, and the shaded fold swells 7 units to either side of that line.
 */
const album =
  box(0, 0, size.width, size.height, 0, '#FBE6D2') + oval(382, 306, 300, 20, '#2E2A3B', 'opacity=".1"') +
  box(92, 36, 580, 268, 26, rose[3]) + box(104, 30, 278, 262, 16, cream[1]) + box(382, 30, 278, 262, 16, cream[0]) + path('M382 30Q396 160 382 292Q368 160 382 30Z', cream[3]) +
  box(140, 62, 200, 190, 14, teal[1]) + nurseryArtAt('grandma', 150, 68, 180) + box(424, 62, 200, 190, 14, honey[1]) + nurseryArtAt('brother', 434, 68, 180) +
  heart(382, 268, 0.9, rose[2]);

/**
 * The keys become the file names, so renaming one changes the picture's path; they need not match
 * the constants.
 */
const games = { 'name-rhythm': clapMyName, 'take-turns': takeTurns, feelings, 'our-day': ourDay, helper: littleHelper, message: pictureForYou, album };

/**
 * The scene keeps its 764 by 335 units while the file is one and a half times as large: 1146
 * exactly, and 502.5 taken up to 503.
 */
export const drawings: Drawing[] = Object.entries(games).map(([name, scene]) => ({
  file: `family/${name}.webp`,
  width: 1146,
  height: 503,
  svg: picture(size.width, size.height, scene),
}));
