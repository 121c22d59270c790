/** A hot night on the roof, and a visitor who is losing his light. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { darkHair, greyHair } from '../people';
import { at, cloud, each, inside, leaf, shadow, star } from '../shapes';
import { face } from './face';
import { figure, type Person } from './figure';
import { bow, button, capOpening, coat, glow, light, lightDrop, monkeyCap, moonHead, moonMan, red } from './moonMan';
import { around, lit, ribbon, through, type Point } from './pen';
import type { StoryArt } from './storyArt';

/**
 * The ink named leaf is renamed here because leaf is already the imported function that draws one.
 */
const { cream, leaf: green } = inks;
/**
 * From darkest to lightest. Scenes fill the whole picture with sky[0] and lay the lighter tones
 * over it, towards the horizon or around the moon.
 */
const sky = ['#1F2459', '#2A316E', '#384186', '#4B569E'] as const;

/** Hair that has met a pillow. */
const tousled = [
  path('M-46 -30L-66 -46L-50 -50L-58 -72L-34 -62L-22 -86L-6 -66L18 -84L24 -64L50 -70L44 -48L64 -38L46 -22Z', darkHair, `stroke="${darkHair}" stroke-width="7" stroke-linejoin="round"`),
  path('M-49 2C-60 -40 -36 -66 4 -65C42 -66 60 -38 49 2C46 -10 43 -18 37 -25C26 -18 14 -18 4 -28C-4 -20 -16 -20 -24 -31C-30 -22 -42 -16 -49 2Z', darkHair) + line('M-26 -50C-16 -56 -4 -58 8 -57', '#5C4350', 4),
] as const;

/**
 * The stripes, button line and buttons go in as the pattern of the jacket, while the collar is a
 * separate path painted afterwards, so it covers the stripes at the neck. The collar is mirrored
 * about x 1, the line the buttons are on, so the two should shift together. The buttons are 28
 * apart, at y 34, 62 and 90.
 */
const pyjamas =
  lit(around([-14, -4, 0.3], [14, -4, 0.3], [36, 7], [40, 52], [42, 112, 0.2], [-42, 112, 0.2], [-40, 52], [-36, 7]), ['#F9B872', '#E9954F'], 12, 0, line('M-30 -10V120M-14 -10V120M16 -10V120M32 -10V120', '#FFD9A3', 4) + line('M1 0V112', cream[0], 3) + dot(1, 34, 4, cream[0]) + dot(1, 62, 4, cream[0]) + dot(1, 90, 4, cream[0])) +
  path('M-16 -6L1 12L18 -6L24 5L8 20L1 12L-6 20L-22 5Z', '#FFE3BC');
/**
 * The sleeve and trousers repeat the jacket's first tone and have to follow it when it changes.
 * Scenes spread this and override what they need: shoes are 'bare' wherever legs are posed, and
 * arms go up to 15 in the two close pictures, tieIt and the cover.
 */
const neel: Person = { skin: skins[3], hair: tousled, clothes: pyjamas, sleeve: '#F9B872', sleeveLength: 0.72, trousers: '#F9B872', arms: 14, legs: 16 };

/**
 * The cap is painted through a clip with a hole in it. The path is a square of 400 units plus the
 * outline of the opening, and under the evenodd rule a point enclosed by both counts as outside,
 * so the cap is left out there and the face shows through. The square must stay larger than the
 * cap, or its edge would trim the cap as well.
 */
const nightCap: readonly [string, string] = ['', inside(`<path clip-rule="evenodd" d="M-200 -200H200V200H-200Z${capOpening}"/>`, monkeyCap())];
/**
 * Holds only what a head needs, which is enough for face() in ting; clothes are added in
 * openOrShut, where the whole figure is drawn. The "as const" keeps the values as exact literal
 * types instead of widening them.
 */
const nani = { skin: skins[2], hair: nightCap, colour: greyHair, adult: true, animal: true, bindi: true } as const;

/**
 * Plain round dots from rows of x, y and radius, cheap enough for a whole sky; starry and merry
 * draw the pointed ones.
 */
const stars = (rows: readonly (readonly [number, number, number])[]) => each(rows, ([x, y, r]) => dot(x, y, r, '#FFF1C4'));

/** Long, red and never quite still. */
const ribbonTail = (...points: readonly Point[]) => path(through(...points), 'none', `stroke="${red[1]}" stroke-width="20" stroke-linecap="round" transform="translate(3 5)"`) + path(through(...points), 'none', `stroke="${red[0]}" stroke-width="18" stroke-linecap="round"`);

/**
 * The walls are 500 high whatever the top, so a house runs down behind whatever is painted next.
 * Which windows are lit depends only on row, column and width, so the picture never changes
 * between builds and houses of equal width match. A window is lit when row * 5 + column * 3 + w
 * divides by 4. For w 130 there are three columns, and two windows pass: row 0, column 2 (136) and
 * row 2, column 0 (140). Keep w whole, or no sum divides evenly. `more` is painted last, over the
 * walls.
 */
const house = (x: number, top: number, w: number, colour: string, glass: string, more = '') =>
  box(x, top, w, 500, 3, colour) + Array.from({ length: 3 }, (_, row) => Array.from({ length: Math.floor(w / 34) }, (_, column) => ((row * 5 + column * 3 + w) % 4 ? '' : box(x + 13 + column * 33, top + 22 + row * 38, 14, 19, 3, glass))).join('')).join('') + more;
/**
 * Stands on top, so give it the top of its house, and an x that keeps its 46 units within the
 * walls: 1110 on the house that runs from 1040 to 1220. The lid reaches 2 units down over the
 * body, which leaves no gap between them.
 */
const tank = (x: number, top: number, colour: string) => box(x, top - 34, 46, 34, 8, colour) + box(x + 8, top - 42, 30, 10, 5, colour);

/**
 * A bedsheet for the beds in ting. x is the middle of the bed, and bump lifts the middle of the
 * upper edge for the body beneath. The pattern is written in picture coordinates, not counted from
 * x, so moving a sheet means moving its pattern too.
 */
const sheet = (x: number, top: number, tones: readonly [string, string], pattern: string, bump = 0) => {
  // Only the upper edge follows top; the hem is fixed between y 838 and 856, where it meets the
  // bed frames painted at 842. A larger top therefore gives a shorter sheet, not a lower one. The
  // middle of the edge rises by 10 plus bump: 636 with a bump of 22 puts it at 604.
  const shape = around([x - 148, top, 0.5], [x - 60, top - 10 - bump, 0.9], [x + 60, top - 10 - bump, 0.9], [x + 150, top, 0.5], [x + 178, 838, 0.4], [x + 60, 856], [x - 60, 850], [x - 178, 840, 0.4]);
  return lit(shape, tones, 22, 0, pattern);
};

/**
 * The bed frames come from one loop over x 215, 590 and 965, but what lies on them is placed by
 * hand, so a bed cannot be moved by its x alone. On each bed the order is pillow, sleeper, sheet.
 * The boy gets no legs because the sheet hides them: his hip is at 748 - 90 * 1.26, about 635, and
 * the sheet's middle reaches up to 630. The kite's tail follows its sheet, so it trails over the
 * cloth. Glow, button and the short strokes around it belong together near his open hand at about
 * (687, 526).
 */
const ting =
  box(0, 0, 1200, 900, 0, sky[0]) + path('M0 210Q600 120 1200 230V900H0Z', sky[1]) + path('M0 320Q600 240 1200 330V900H0Z', sky[2]) +
  stars([[70, 70, 4], [330, 60, 3], [470, 130, 4], [610, 50, 3], [760, 110, 4], [890, 50, 3], [1130, 90, 4], [1040, 190, 3], [40, 240, 3], [690, 210, 3], [930, 240, 4]]) +
  // Somebody up there is looking for something.
  glow(250, 170, 150) + at(250, 200, moonHead({ look: [0.8, 1], eyes: 'wide', brows: 'worried', mouth: 'oh' }), 0.56) + cloud(190, 290, 1.6, '#5F6BB2') + cloud(330, 296, 1.2, '#7380C4') +
  house(-20, 400, 130, '#2C3371', '#F5C76B') + house(560, 420, 150, '#333B7D', '#F5C76B') + house(1040, 370, 180, '#2C3371', '#F5C76B', tank(1110, 370, '#2C3371')) + house(860, 410, 130, '#333B7D', '#F5C76B') +
  // The roof.
  box(0, 452, 1200, 60, 0, '#6F6AA8') + box(0, 440, 1200, 18, 6, '#8C87C2') + box(0, 508, 1200, 400, 0, '#57549A') + path('M0 560H1200M0 640H1200M0 750H1200', 'none', 'stroke="#4C4A8C" stroke-width="4"') + path('M440 508L400 900M780 508L820 900M120 508L0 760M1090 508L1200 760', 'none', 'stroke="#4C4A8C" stroke-width="4"') +
  at(420, 442, path('M-26 -40H26L20 0H-20Z', '#C76F52') + box(-30, -48, 60, 14, 5, '#DB8468') + each([[0, 0], [-14, -26], [14, 26], [-6, -54], [8, 54]], ([x, turn]) => leaf(x, -46, 58, green[2], green[3], turn, 0.3))) +
  each([[215], [590], [965]], ([x]) => path(`M${x - 146} 520L${x - 178} 846v40M${x + 146} 520L${x + 178} 846v40`, 'none', 'stroke="#7A5340" stroke-width="24" stroke-linecap="round" stroke-linejoin="round"') + path(around([x - 148, 514, 0.2], [x + 148, 514, 0.2], [x + 178, 850, 0.2], [x - 178, 850, 0.2]), '#C8CFE8') + box(x - 182, 842, 364, 22, 10, '#8F6450')) +
  // Nani.
  lit(around([90, 540], [110, 486], [215, 474], [320, 486], [340, 540], [316, 596], [215, 606], [114, 596]), ['#F1F3FB', '#C5CCE4'], 10, 8) +
  face(215, 546, 1.12, nani, { eyes: 'shut', mouth: 'oh', tilt: -7 }) + sheet(215, 636, ['#7FC4BD', '#5BA39F'], each([[90, 700], [170, 740], [250, 690], [330, 740], [110, 800], [210, 810], [310, 800]], ([x, y]) => each([[0], [90], [180], [270]], ([turn]) => at(x, y, oval(0, -12, 7, 12, '#CFEBE4'), 1, turn))), 22) +
  line('M300 470h20l-20 22h20M340 420h26l-26 28h26', '#C9D0F0', 6) +
  // The kite has a bed of its own.
  lit(around([840, 540], [860, 486], [965, 474], [1070, 486], [1090, 540], [1066, 596], [965, 606], [864, 596]), ['#F1F3FB', '#C5CCE4'], 10, 8) +
  path('M965 486L1066 600L965 790L864 600Z', '#5CC0D8') + path('M965 486L1066 600L965 790Z', '#F5CF5E') + path('M965 486L1066 600H965ZM864 600H965V790Z', '#EE6F8E') + line('M965 486V790M864 600H1066', '#FFF6E6', 6) +
  sheet(965, 690, ['#F2A7B5', '#DC8198'], line('M770 720H1160M770 760H1160M770 800H1160M770 840H1160', '#FBDCE2', 10)) + ribbonTail([972, 690], [1040, 712], [1050, 760], [960, 780], [890, 760], [880, 800], [960, 830], [1050, 824], [1090, 860], [1060, 930]) +
  // Neel, and what fell.
  lit(around([460, 540], [480, 482], [600, 470], [720, 482], [742, 540], [716, 600], [600, 612], [484, 600]), ['#FFFBEA', '#DCE0F0'], 10, 8) +
  glow(694, 536, 260, 1.1) +
  at(556, 748, figure(neel, { head: [6, -262], neck: [-2, -208], hip: [-8, -90], look: [0.9, 0.6], tilt: 9, eyes: 'wide', brows: 'up', mouth: 'oh', arms: [{ elbow: [66, -130], hand: [104, -176], holds: 'open' }, { elbow: [-62, -110], hand: [-72, -40] }] }), 1.26) +
  button(708, 546, 0.72, -16) + line('M708 478v-34M762 500l24 -22M776 552h34M654 500l-20 -18', light[0], 7) +
  sheet(590, 650, ['#8E9BE0', '#6D7ACB'], each([[470, 730], [560, 780], [650, 720], [720, 790], [480, 820], [610, 830]], ([x, y]) => star(x, y, 17, '#FBE09A', x)), 10);

/**
 * Takes the same rows as stars. The x goes in twice, as the place and as the last argument of
 * star, so moving a star sideways changes more than where it is.
 */
const starry = (rows: readonly (readonly [number, number, number])[]) => each(rows, ([x, y, r]) => star(x, y, r, '#FBE09A', x));
/**
 * Seen from above, toe upwards, in three layers: sole, lighter inside, then the strap over both.
 * The turn lets one drawing serve as a neat pair by the bed and as a lost one in catchIt.
 */
const slipper = (x: number, y: number, scale: number, turn: number) =>
  at(x, y, lit(around([-30, 70], [-36, 10], [-34, -50], [0, -78], [34, -52], [30, 10], [28, 70], [0, 88]), ['#58B7AE', '#3A8F88'], 6, 7, path(around([-26, 64], [-28, 8], [-26, -46], [0, -66], [26, -46], [24, 8], [22, 64], [0, 76]), '#86D3C8')) + line('M-32 -4Q-24 -30 0 -44Q22 -30 32 -4', '#F7C650', 13), scale, turn);

/** Light that finds its way out. */
const beams = (x: number, y: number, rows: readonly (readonly [number, number, number])[]) =>
  each(rows, ([turn, long, half]) => at(x, y, path(`M-12 0L${-half} ${-long}H${half}L12 0Z`, '#DFE6FF', 'opacity=".34"'), 1, turn));

/**
 * The light goes down before the pillow, so it seems to leak out from under it. Forearm, button
 * and sleeve are also painted before the pillow: the button at (906, 372) lies close to the
 * pillow's right edge, which passes (924, 380), so only what sticks out beyond it is seen. A beam
 * is a wedge 24 wide at its source; the row [62, 700, 94] gives one 700 long and 188 wide at the
 * far end, turned 62 degrees clockwise from straight up. The quilt covers the sleeve's lower end,
 * and its turned-down edge comes after it.
 */
const underPillow =
  // From above: the floor beside the bed, the bed, and a boy who is fast asleep. Or is he?
  box(0, 0, 1200, 900, 0, '#3B3C80') + path('M1060 0V900M0 300H1200M0 640H1200', 'none', 'stroke="#323374" stroke-width="5"') + slipper(1110, 660, 0.95, 12) + slipper(1150, 810, 0.95, 38) +
  lit(around([-60, -40, 0.2], [960, -40, 0.2], [1000, 300], [980, 940, 0.2], [-60, 940, 0.2]), ['#7C88D6', '#5C67BB'], 26, 0, line(Array.from({ length: 9 }, (_, i) => `M${i * 130 - 60} -40L${i * 130 - 100} 940`).join(''), '#8C97DF', 20)) +
  glow(850, 430, 420, 1.2) + beams(840, 420, [[62, 700, 94], [88, 700, 100], [112, 700, 98], [138, 700, 104], [36, 700, 100]]) +
  path(ribbon([876, 566, 34], [872, 470, 33]), skins[3]) + button(906, 372, 0.9, 20) + lit(ribbon([600, 760, 62], [790, 700, 57], [884, 576, 46]), ['#F9B872', '#E9954F'], 10, 8) +
  lit(around([130, 200, 0.7], [230, 70], [560, 40], [850, 70], [930, 200, 0.7], [924, 380], [880, 500, 0.7], [560, 560], [220, 520], [140, 400]), ['#FBFBFF', '#CDD4EC'], 18, 20, line('M200 110Q260 300 210 490M850 100Q810 280 850 480', '#E3E8F6', 10)) +
  path(around([300, 400], [380, 190], [560, 160], [720, 250], [740, 410], [600, 520], [380, 510]), '#DDE3F3') +
  face(520, 372, 3.05, neel, { eyes: 'shut', mouth: 'smile', tilt: -11, look: [0.3, 0.1] }) +
  lit(around([-60, 560, 0.3], [160, 560], [420, 580], [640, 620], [800, 700], [900, 830], [940, 960, 0.3], [-60, 960, 0.3]), ['#8E9BE0', '#6D7ACB'], 14, -16, starry([[60, 680, 44], [240, 760, 44], [430, 690, 44], [600, 820, 44], [330, 890, 40], [90, 860, 40], [770, 890, 40]])) +
  path(around([-60, 540, 0.3], [160, 540], [430, 562], [660, 604], [820, 690], [800, 724, 0.6], [640, 650], [420, 612], [160, 592], [-60, 592, 0.3]), '#E9ECFA') +
  // A moth takes it for the moon.
  at(1040, 330, path('M-4 0C-40 -50 -70 -30 -56 4C-48 26 -20 24 -4 8Z', '#F6E3B8') + path('M4 0C40 -50 70 -30 56 4C48 26 20 24 4 8Z', '#EBCF92') + dot(-36, -12, 7, '#D9A95C') + dot(36, -12, 7, '#D9A95C') + box(-6, -16, 12, 42, 6, '#8F6450') + line('M-3 -18q-6 -16 -16 -18M3 -18q6 -16 16 -18', '#8F6450', 3.4), 1.05, 24) + line('M1016 376q-14 50 30 64t74 -20t-10 -76', '#FFF1C4', 5, 'stroke-dasharray="1 14"');

/**
 * The rungs are computed to follow the leaning rails. The left rail moves 60 across in 640 down,
 * nearly 7 for each step of 74, so the rungs start at x 907 plus 7 per step and span 130 to the
 * other rail; alter the lean and both numbers must change. The ladder is painted before the roof,
 * whose wall hides its foot. The large drop at (556, 560) is placed by hand just above the boy's
 * outstretched hand at about (534, 591), and it is painted after him so that it lies in front.
 */
const knock =
  box(0, 0, 1200, 900, 0, sky[0]) + path('M0 130Q600 40 1200 130V900H0Z', sky[1]) + path('M0 300Q600 200 1200 290V900H0Z', sky[2]) +
  stars([[60, 120, 4], [180, 50, 3], [300, 180, 4], [420, 70, 4], [90, 300, 3], [1150, 60, 4], [1110, 250, 3], [520, 230, 3]]) +
  house(-30, 420, 150, '#2C3371', '#F5C76B', tank(20, 420, '#2C3371')) + house(130, 460, 120, '#333B7D', '#F5C76B') + house(1090, 430, 160, '#2C3371', '#F5C76B') +
  // The way he came.
  line('M900 -20L960 620M1030 -20L1090 620', '#B9C3EA', 13) + line(Array.from({ length: 8 }, (_, i) => `M${907 + i * 7} ${50 + i * 74}h130`).join(''), '#B9C3EA', 11) +
  box(0, 560, 1200, 70, 0, '#6F6AA8') + box(0, 546, 1200, 20, 6, '#8C87C2') + box(0, 626, 1200, 300, 0, '#57549A') + path('M0 700H1200M0 800H1200M200 626L60 900M520 626L470 900M860 626L900 900', 'none', 'stroke="#4C4A8C" stroke-width="4"') +
  glow(770, 430, 560, 1.25) + oval(770, 850, 330, 44, '#B7BDFB', 'opacity=".4"') + oval(770, 850, 200, 26, '#E9E6FF', 'opacity=".5"') +
  at(770, 458, moonMan({ look: [-0.8, 0.7], tilt: -5, eyes: 'wide', brows: 'worried', mouth: 'wobble', open: 0.34, arms: [[[-164, 204], [-50, 190]], [[164, 212], [46, 226]]] }), 1.26) +
  lightDrop(600, 806, 1.2) + lightDrop(716, 838, 1) + lightDrop(816, 850, 0.8) + lightDrop(650, 862, 0.7) + glow(556, 566, 84, 1.3) +
  shadow(330, 862, 120, 14) +
  at(330, 858, figure({ ...neel, shoes: 'bare' }, { head: [26, -276], neck: [14, -222], hip: [-10, -122], look: [0.9, -0.1], tilt: 5, eyes: 'wide', brows: 'up', mouth: 'laugh', arms: [{ elbow: [92, -150], hand: [150, -196], holds: 'open' }, { elbow: [50, -130], hand: [122, -166], holds: 'open', flip: true }], legs: [{ knee: [30, -60], foot: [20, -10] }, { knee: [-26, -64], foot: [-30, -10] }] }), 1.36) +
  lightDrop(556, 560, 1.7) + line('M556 500v-18M514 520l-13 -13M598 520l13 -13', light[0], 6);

/**
 * Overrides nani's cap with a bun, since from catchIt onwards the cap is on the moon. animal is
 * switched off along with it, so keep the two changes together. "as const" stops 'bun' from
 * widening to string.
 */
const hairAgain = { ...nani, animal: false, hair: 'bun' } as const;

/**
 * The circles of light share the centre (330, 420) and must go from the largest to the smallest,
 * or a large one would cover the rest. The boy is in the air: his figure is placed at y 770 and
 * his shadow at 846. His raised hand reaches about (998, 357), well short of the button at (1046,
 * 190). Glow and button share their coordinates, and the dotted flight path ends beside them, so
 * move the three together. The blanket is painted after the grandmother's face and covers what
 * lies below it.
 */
const catchIt =
  box(0, 0, 1200, 900, 0, '#3C478F') + dot(330, 420, 760, '#4A57A6') + dot(330, 420, 570, '#5F6DBF') + dot(330, 420, 400, '#8C96DC') + dot(330, 420, 270, '#C9CDF8') +
  stars([[760, 60, 5], [930, 90, 4], [1130, 60, 5], [1160, 240, 4], [680, 190, 4], [60, 60, 4], [1090, 380, 4]]) +
  box(0, 610, 1200, 50, 0, '#7F7BBB') + box(0, 598, 1200, 18, 6, '#A29ED6') + box(0, 656, 1200, 260, 0, '#6763AB') + path('M0 730H1200M0 830H1200M200 656L60 900M560 656L520 900M900 656L960 900', 'none', 'stroke="#5C589F" stroke-width="4"') +
  oval(330, 862, 320, 40, '#C9CDF8', 'opacity=".5"') +
  at(330, 476, moonMan({ cap: true, open: 1, look: [0.6, -0.6], tilt: 6, eyes: 'wide', brows: 'up', mouth: 'laugh', arms: [[[-196, 90], [-210, -30]], [[196, 60], [232, -64]]] }), 1.2) +
  // How it flew.
  line('M440 640C560 240 840 40 1010 150', '#fff', 8, 'stroke-dasharray="1 30"') + glow(1046, 190, 130, 1.1) + button(1046, 190, 0.86, 24) +
  shadow(800, 846, 130, 14) +
  at(800, 770, figure({ ...neel, shoes: 'bare' }, { head: [44, -266], neck: [26, -214], hip: [-26, -120], look: [0.8, -0.9], tilt: 14, eyes: 'wide', brows: 'up', mouth: 'laugh', arms: [{ elbow: [118, -226], hand: [152, -318], holds: 'grip' }, { elbow: [-74, -196], hand: [-128, -238], holds: 'open' }], legs: [{ knee: [50, -80], foot: [56, -10], turn: 24 }, { knee: [-88, -92], foot: [-140, -40], turn: 60 }] }), 1.3) +
  slipper(1010, 300, 1.1, 28) + slipper(930, 852, 0.9, -66) +
  // Somebody’s head feels cool.
  lit(around([-40, 760, 0.4], [60, 716], [200, 720], [300, 770], [320, 860], [300, 960, 0.4], [-40, 960, 0.4]), ['#F6F7FD', '#CDD4EC'], 12, 10) + face(146, 826, 1.3, hairAgain, { eyes: 'shut', brows: 'worried', mouth: 'wobble', tilt: -24 }) + path(around([-60, 880, 0.3], [80, 872], [250, 900], [360, 960, 0.3], [-60, 960, 0.3]), '#7FC4BD');

/**
 * The face is drawn for a star of radius 74 and scaled by r / 74, so it fits any size: at r 30 the
 * factor is about 0.41. The two curved marks at the sides are outside that scaling; their distance
 * follows r, but their length and stroke width stay fixed, so they look bolder on small stars.
 * Both groups use the same turn, which keeps the marks level with the face.
 */
const merry = (x: number, y: number, r: number, turn: number) =>
  at(x, y, star(0, 0, r, '#FBE09A') + at(0, -r * 0.06, line('M-24 2q6 -9 12 0M12 2q6 -9 12 0', '#8A5B2E', 4.4) + path('M-12 12Q0 16 12 12Q10 26 0 26T-12 12Z', '#8C3345') + oval(-27, 12, 6, 4, '#F08A6E', 'opacity=".6"') + oval(27, 12, 6, 4, '#F08A6E', 'opacity=".6"'), r / 74), 1, turn) +
  at(x, y, line(`M${-r * 1.06} ${-r * 0.5}q-9 12 -6 26M${r * 1.06} ${-r * 0.5}q9 12 6 26`, '#FFF1C4', 5), 1, turn);

/**
 * The boy stands at y 1130, below the picture, so only his upper part shows: at scale 1.9 his hip
 * comes to y 940, and legs are not needed. He is painted after the moon, so that his hands, at
 * about (680, 682) and (710, 792), lie over the coat. If the moon is moved or scaled, those two
 * hand positions have to be set again.
 */
const tieIt =
  box(0, 0, 1200, 900, 0, '#2E3777') + dot(800, 420, 640, '#3C478F') + dot(800, 420, 480, '#5663B4') +
  merry(130, 150, 74, -14) + merry(340, 90, 52, 12) + merry(1120, 120, 56, 16) + merry(90, 420, 44, 18) + stars([[240, 250, 5], [450, 190, 4], [1160, 300, 5], [40, 290, 4], [520, 40, 5], [300, 340, 4]]) +
  at(806, 524, moonMan({ tilt: -12, look: [-0.9, 0.7], eyes: 'happy', brows: 'up', mouth: 'laugh', open: 0.06, bow: true, cap: true, arms: [[[-200, 220], [-190, 300]], [[166, 190], [196, 300]]] }), 1.64) +
  at(330, 1130, figure({ ...neel, arms: 15 }, { head: [8, -296], neck: [6, -242], hip: [-8, -100], look: [0.8, -0.2], tilt: 6, mouth: 'bite', arms: [{ elbow: [104, -190], hand: [184, -236], holds: 'pinch' }, { elbow: [96, -112], hand: [200, -178], holds: 'pinch', flip: true }] }), 1.9);

/** The coat drawn across him: what peeps out at the side is what the sky shows. */
const wrapped = (tilt: number) =>
  at(
    0,
    0,
    moonHead({ look: [-1, 0.5], eyes: 'happy', mouth: 'grin' }) +
      inside(
        '<circle cx="0" cy="-60" r="150"/>',
        lit(around([20, -260, 0.3], [-8, -160], [-6, -40], [30, 110, 0.3], [240, 110, 0.3], [240, -260, 0.3]), [coat[0], coat[1]], 40, 26) + path(around([20, -260, 0.3], [-8, -160], [-6, -40], [30, 110, 0.3], [48, 110, 0.3], [14, -40], [12, -160], [40, -260, 0.3]), '#C9B4EE') + button(60, -110, 0.42) + button(70, 10, 0.42),
      ) +
      at(0, -58, inside('<path d="M-190 -200H190V-12Q50 -36 0 -37Q-50 -36 -190 -12Z"/>', monkeyCap()), 2.42) +
      bow(-4, 72, 0.8, 8),
    1,
    tilt,
  );

/**
 * A tiny bed from the side, meant to stand behind a roof wall painted after it. In openOrShut y is
 * 18 below the top of that wall both times, 556 against 538 and 604 against 586. At scale 0.9 the
 * head ends about 31 above y, so some 13 units of it look over the wall, while frame and legs are
 * hidden.
 */
const sleeper = (x: number, y: number, scale: number, cloth: string) => at(x, y, box(-46, -10, 92, 12, 4, '#7A5340') + box(-44, -24, 30, 16, 7, '#EDF0FB') + dot(-26, -24, 10, skins[2]) + path('M-36 -24a10 10 0 0 1 20 -2Z', darkHair) + box(-16, -24, 60, 17, 8, cloth) + line('M-40 2v8M40 2v8', '#7A5340', 5), scale);

/**
 * Painted from far to near, and each layer relies on the next to cover its lower edge: moon,
 * distant houses, nearer houses, our roof, the people, then the patterned wall. The wall must come
 * last, as it hides the boy from about his hip, at y 651, down. The grandmother gets clothes here
 * because hairAgain has none, and her blanket follows her so that it lies over her lap. The button
 * is painted after the boy, on his gripping hand. The twelve diamonds are 62 apart, from x 556 to
 * 1238.
 */
const openOrShut =
  box(0, 0, 1200, 900, 0, sky[0]) + dot(470, 300, 640, sky[1]) + dot(470, 300, 470, sky[2]) + glow(470, 300, 330, 1.1) +
  stars([[60, 60, 4], [170, 190, 5], [120, 380, 4], [820, 60, 4], [930, 190, 5], [1090, 90, 4], [1150, 300, 4], [760, 400, 3], [1010, 330, 3], [240, 60, 3], [60, 500, 4], [690, 40, 5]]) + merry(880, 320, 30, 10) + merry(160, 300, 26, -12) +
  at(470, 362, wrapped(-8), 1.12) +
  // Every roof has somebody who looks up, or ought to.
  house(-30, 560, 200, '#333B7D', '#F5C76B', tank(90, 560, '#333B7D')) + sleeper(40, 556, 0.9, '#EE8C9F') + box(-30, 538, 206, 26, 4, '#414A92') + house(190, 610, 170, '#3C478F', '#F5C76B') + sleeper(290, 604, 0.9, '#F5C76B') + box(184, 586, 182, 28, 4, '#4B569E') + house(360, 580, 130, '#333B7D', '#F5C76B') + house(480, 630, 150, '#3C478F', '#F5C76B') + house(1080, 540, 160, '#333B7D', '#F5C76B', tank(1140, 540, '#333B7D')) +
  house(-30, 700, 260, '#4B569E', '#FFD98A') + house(230, 730, 250, '#434D94', '#FFD98A') + at(390, 728, path('M-34 0Q-40 -34 -18 -44L-22 -66L-6 -54H8L22 -66L20 -40Q30 -20 24 0Z', '#2A2E5E') + line('M-34 -4Q-70 -6 -66 -40', '#2A2E5E', 9)) +
  // Our roof.
  box(520, 770, 720, 200, 0, '#7773B4') + box(500, 752, 740, 26, 6, '#A29ED6') + box(560, 820, 80, 90, 8, '#FFD98A') + box(700, 820, 80, 90, 8, '#5E5A9E') + box(840, 820, 80, 90, 8, '#FFD98A') +
  at(1040, 756, path('M-140 -50H150M-130 -50V0M140 -50V0', 'none', 'stroke="#7A5340" stroke-width="14" stroke-linecap="round"') + box(-140, -76, 290, 24, 10, '#DDE3F4')) +
  at(1056, 740, figure({ ...hairAgain, clothes: lit(around([-14, -4, 0.3], [14, -4, 0.3], [40, 6], [46, 60], [46, 116, 0.2], [-46, 116, 0.2], [-46, 60], [-40, 6]), ['#F0B9C6', '#DC8CA2'], 12, 0), sleeve: '#F0B9C6', shoulders: 40, headSize: 1.04 }, { head: [0, -234], neck: [0, -182], hip: [4, -60], look: [-0.6, -0.7], tilt: -6, eyes: 'wide', brows: 'up', mouth: 'oh', arms: [{ elbow: [78, -190], hand: [46, -268], holds: 'open', flip: true }, { elbow: [-78, -190], hand: [-46, -268], holds: 'open' }] }), 0.78) +
  at(1040, 756, lit(around([-20, -92], [60, -104], [150, -84], [158, -40], [150, -14, 0.4], [-20, -14, 0.4]), ['#7FC4BD', '#5BA39F'], 10, 4)) +
  glow(778, 540, 74, 1.3) +
  at(690, 756, figure({ ...neel, shoes: 'bare' }, { head: [-6, -278], neck: [-2, -226], hip: [6, -122], look: [-0.8, -0.9], tilt: -10, mouth: 'laugh', eyes: 'open', brows: 'up', arms: [{ elbow: [66, -170], hand: [96, -232], holds: 'grip' }, { elbow: [-66, -226], hand: [-92, -304], holds: 'open' }], legs: [{ knee: [20, -62], foot: [22, -10] }, { knee: [-18, -62], foot: [-20, -10], toes: -1 }] }), 0.86) +
  button(778, 540, 0.46, 12) +
  // A wall goes around it, as high as his tummy.
  box(514, 664, 740, 100, 0, '#8A86C4') +
  Array.from({ length: 12 }, (_, i) => at(556 + i * 62, 714, path('M0 -27L21 0L0 27L-21 0Z', '#67639F', 'stroke="#67639F" stroke-width="8" stroke-linejoin="round"') + path('M0 -27L21 0L0 27Z', '#5B5793'))).join('') +
  box(498, 646, 760, 24, 8, '#B1ADE0') + box(500, 754, 760, 22, 6, '#A29ED6');

/**
 * This one is 800 high, not 900. The boy is placed at y 980 with scale 1.7, which puts his hip at
 * 810, just out of sight, so he has no legs to pose, and the moon's are switched off. The glow
 * goes behind the moon, while the button at the same (440, 392) is painted last so that nothing
 * covers it. Its two strokes are placed by hand around it and move with it.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#2E3777') + dot(740, 330, 660, '#3C478F') + dot(740, 330, 480, '#5663B4') + dot(740, 330, 340, '#8C96DC') +
  starry([[130, 130, 40], [290, 60, 22], [1130, 130, 40], [1060, 40, 20], [60, 300, 22], [1160, 420, 24]]) + stars([[210, 230, 5], [1110, 280, 5], [390, 130, 4]]) +
  glow(440, 392, 170, 1.3) +
  at(750, 420, moonMan({ look: [-1, 0.7], eyes: 'wide', brows: 'worried', mouth: 'oh', open: 0.5, legs: false, arms: [[[-168, 206], [-58, 226]], [[168, 206], [70, 236]]] }), 1.62) +
  at(236, 980, figure({ ...neel, arms: 15 }, { head: [0, -290], neck: [0, -236], hip: [-4, -100], look: [0.9, -0.6], tilt: 6, eyes: 'wide', brows: 'up', mouth: 'laugh', arms: [{ elbow: [96, -216], hand: [112, -290], holds: 'open' }, { elbow: [-64, -130], hand: [-44, -60] }] }), 1.7) +
  button(440, 392, 1.2, -12) + line('M440 298v-30M364 332l-22 -20', light[0], 9);

/**
 * The order of the array is the order of the scenes, since the strings carry no names. Sharing the
 * name cover with golu.ts does no harm, as each module has its own scope.
 */
export const moon: StoryArt = { scenes: [ting, underPillow, knock, catchIt, tieIt, openOrShut], cover };
