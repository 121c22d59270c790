/** What a new family sees while Varumi says hello: she and a child build with shapes, and the valley looks on. */
import { pelu } from '../../src/companion/rigs/pelu';
import { drawFigure } from '../../src/companion/rigs/rig';
import { inks, skins } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import type { Drawing } from './drawing';
import { arm, head, torso } from './people';
import { at, cloud, each, leaf, picture, shadow, star } from './shapes';
import { longneck } from './worlds/dinosaurWorld';
import { frond } from './worlds/shapes';

/**
 * The palette row is renamed to green because leaf is already the function from ./shapes that
 * draws a single leaf.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, cream } = inks;

/**
 * One long string, painted in the order it is joined, so the valley runs from far to near. The
 * mountain is drawn whole in the darker violet, then its left half again in the lighter one, and
 * the cap repeats the same top edge to fit it. The puffs of smoke grow as they drift, with radii
 * 15, 21 and 28.
 */
const morning =
  box(0, 0, 1080, 720, 0, sky[0]) +
  dot(214, 150, 116, honey[0], 'opacity=".5"') + dot(214, 150, 76, honey[1]) +
  cloud(420, 96, 0.9) + cloud(1000, 150, 0.8, '#fff', 'opacity=".85"') +
  dot(884, 196, 15, '#fff') + dot(902, 166, 21, '#fff') + dot(932, 132, 28, '#fff') +
  path('M700 430L842 226Q856 206 876 214T908 226L1060 430Z', violet[1]) + path('M700 430L842 226Q852 212 864 212L846 430Z', violet[0]) +
  path('M842 226Q856 206 876 214T908 226L922 246Q906 276 890 250Q876 242 868 272Q854 286 846 250Q838 246 828 246Z', peach[1]) +
  path('M0 360Q150 270 330 346T700 352T1080 340V720H0Z', teal[0]) +
  path('M0 436Q200 352 420 414T800 404T1080 420V720H0Z', green[0]) +
  path('M1080 452Q900 440 820 470T640 494T420 520Q640 540 800 516T1080 512Z', sky[1]) + line('M880 482h70M760 506h46M960 494h40', '#fff', 5, 'opacity=".8"');

/**
 * The dinosaur keeps the coordinates of its own cover, so its shadow is put at 574, where its feet
 * end, before both are shrunk together. At 0.56 the feet come to about 138 + 574 * 0.56 = 459,
 * above the edge of the lawn.
 */
const giant = at(430, 138, oval(420, 574, 250, 16, green[2], 'opacity=".4"') + longneck, 0.56);

/**
 * The bands of the rug are full ovals stacked from large to small, each hiding the middle of the
 * last. Peach over 372 and cream over 342 leave a peach ring 30 wide at the sides.
 */
const lawn =
  path('M0 540Q240 476 560 508T1080 500V720H0Z', green[1]) + path('M0 650Q300 610 620 640T1080 622V720H0Z', green[2], 'opacity=".45"') +
  oval(580, 640, 420, 54, rose[1]) + oval(580, 636, 420, 52, cream[1]) + oval(580, 636, 372, 43, peach[1]) + oval(580, 636, 342, 38, cream[1]) + oval(580, 636, 250, 26, teal[1]) + oval(580, 636, 222, 22, cream[1]);

/** A toy block: its face, and the side that the light doesn't reach. */
const block = (x: number, y: number, w: number, h: number, face: string, side: string) =>
  box(x, y, w, h, 12, side) + box(x, y, w - 13, h, 12, face) + box(x + 10, y + 9, w - 44, 7, 3.5, '#fff', 'opacity=".35"');
/**
 * The thick round-joined strokes soften the corners, and also make the block 8 larger all round
 * than its path. The face stops short on the right, at 0.72 of the size, which leaves the side
 * visible there.
 */
const triangle = (x: number, y: number, size: number, face: string, side: string, turn = 0) =>
  at(x, y, path(`M0 ${-size}L${size} ${size * 0.72}H${-size}Z`, side, `stroke="${side}" stroke-width="16" stroke-linejoin="round"`) + path(`M-5 ${-size + 3}L${size * 0.72} ${size * 0.72}H${-size}Z`, face, `stroke="${face}" stroke-width="12" stroke-linejoin="round"`), 1, turn);
/**
 * The face is smaller and shifted up and left, so a crescent of the side colour stays at the lower
 * right. For r = 30 it is about 7 wide at its thickest.
 */
const ball = (x: number, y: number, r: number, face: string, side: string) =>
  shadow(x + 3, y + r, r * 1.05) + dot(x, y, r, side) + dot(x - r * 0.1, y - r * 0.08, r * 0.88, face) + oval(x - r * 0.35, y - r * 0.42, r * 0.24, r * 0.15, '#fff', 'opacity=".7"');

/**
 * The blocks rest on shared edges: the base starts at 580, where the pillars end, and the roof at
 * 504, where they begin. The arch is painted on and is no hole, so it shows nothing of what lies
 * behind.
 */
const house =
  shadow(586, 642, 116, 13) +
  block(500, 580, 172, 60, teal[2], teal[3]) +
  block(512, 504, 62, 76, honey[1], honey[2]) + block(598, 504, 62, 76, rose[1], rose[2]) +
  path('M506 504Q506 436 586 436T666 504Z', violet[3]) + path('M506 504Q506 436 582 436T652 504Z', violet[2]) + path('M556 504Q556 474 586 474T616 504Z', green[1]);

const varumi = at(104, 206, drawFigure(pelu, { turn: 0.7, nod: -0.1, lookX: 0.5, tilt: 4, mouthOpen: 0.55, rightOut: 132, rightHigh: 224, leftOut: 92, leftHigh: 300, ears: 0.6 }), 1.06);

const skin = skins[3];
/**
 * Only x is moved, so heights here are those of the picture while left and right count from the
 * child's middle. The second leg crosses over the first, and the arms come last so that a hand
 * closes over the star.
 */
const child = at(
  840,
  0,
  shadow(-4, 652, 150, 15) +
    torso(0, 452, 146, 170, honey[1], skin) +
    line('M-60 540Q0 556 64 540', peach[2], 10) + star(4, 504, 20, cream[0]) +
    line('M-44 590Q-132 606 -96 632Q-40 650 30 632', '#2E6F8E', 46) + line('M44 590Q132 604 98 632Q40 652 -30 634', '#3F86A8', 46) +
    oval(-60, 640, 28, 17, skin) + oval(58, 642, 28, 17, skin) +
    head(0, 386, 1.34, { skin, hair: 'plaits', accent: peach[2], look: [-0.9, 0.2], tilt: -7, mouth: 'laugh' }) +
    star(-154, 420, 40, '#F7B733') + star(-157, 417, 32, honey[1]) +
    arm([-56, 482], [-116, 520], [-138, 446], 36, honey[2], skin, 0.5) + arm([58, 482], [112, 546], [62, 588], 36, honey[2], skin, 0.5),
);

/**
 * Each petal reaches from the centre to 18 above it before it is turned, so five turns of 72
 * degrees close the circle. The honey dot hides where they meet.
 */
const flower = (x: number, y: number, petals: string) =>
  line(`M${x} ${y}v-24`, green[3], 5) + [0, 72, 144, 216, 288].map((turn) => at(x, y - 28, oval(0, -9, 6, 9, petals), 1, turn)).join('') + dot(x, y - 28, 5.5, honey[1]);
/**
 * The fronds are rooted below 720, outside the picture, so that only their tips rise into it.
 */
const edge =
  frond(-6, 740, 0.95, 10, 60, green[3]) + frond(54, 760, 0.75, 30, 60, green[2]) + frond(1086, 744, 0.95, -10, -60, green[3]) + frond(1030, 764, 0.72, -30, -60, green[2]) +
  each([[172, 700, cream[0]], [214, 712, rose[1]], [936, 706, cream[0]], [700, 712, rose[1]]], ([x, y, petals]) => flower(x, y, petals)) +
  each([[420, 712], [830, 710], [300, 706]], ([x, y]) => [-30, -4, 24].map((turn) => leaf(x, y, 30, green[2], green[3], turn)).join(''));

const scene =
  morning + giant + lawn + house + varumi + triangle(548, 384, 38, peach[1], peach[2], 10) + child + ball(440, 622, 30, sky[2], sky[3]) + box(692, 604, 48, 48, 10, green[3]) + box(692, 604, 38, 48, 10, green[2]) + edge;

export const drawings: Drawing[] = [{ file: 'branding/parent-welcome.jpg', width: 1080, height: 720, svg: picture(1080, 720, scene) }];
