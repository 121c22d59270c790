/** A tall house, a balcony without an inch to spare, and a garden that finds another way. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cloud, each, inside, leaf, shadow } from '../shapes';
import { figure, type Person } from './figure';
import { around, lit, places, ribbon, through, type Point } from './pen';
import type { StoryArt } from './storyArt';

/**
 * The leaf inks are renamed to green because the name leaf is already taken by the imported
 * drawing function.
 */
const { honey, rose, leaf: green, peach, teal, earth, cream, sky, violet } = inks;
/**
 * One value serves the girl's sprouts and fringe and Papa's hair and moustache, so a change here
 * keeps the two alike.
 */
const hair = '#3A2730';

/** Two little fountains, tied with red. */
const sprouts = (side: number, wind = 0) =>
  at(side * 27, -56, path(around([-6, 2], [-22, -20], [-20, -36], [-8, -24], [0, -44], [9, -25], [21, -34], [20, -16], [6, 2]), hair) + box(-9, -4, 18, 9, 4, '#E2574C'), 1, side * 24 + wind);
/**
 * Kept apart from the sprouts, because the night scene swaps those for wind-blown ones and reuses
 * this string as it is. The light stroke comes second or the dark shape would cover it.
 */
const fringe =
  path('M-49 4C-60 -40 -36 -64 0 -64C36 -64 60 -40 49 4C46 -8 44 -16 39 -23C30 -16 22 -20 16 -28C8 -19 -6 -18 -14 -28C-20 -20 -32 -16 -39 -23C-44 -16 -46 -8 -49 4Z', hair) +
  line('M-30 -46C-22 -53 -12 -56 0 -56', '#5C4350', 4);

/**
 * The red hem runs out to 64 on both sides while the outline is widest at 58, so it counts on lit
 * keeping its last argument within the outline. The neckline is added after lit because it follows
 * the upper edge.
 */
const frock =
  lit(
    around([-12, -3, 0.3], [12, -3, 0.3], [33, 8], [33, 42], [58, 122, 0.3], [0, 131], [-58, 122, 0.3], [-33, 42], [-33, 8]),
    [honey[1], honey[2]],
    13,
    5,
    each([[-30, 60], [-8, 44], [16, 62], [-40, 94], [-14, 86], [12, 98], [38, 90], [2, 18], [-20, 22], [26, 24]], ([x, y]) => oval(x, y, 4, 5, cream[0])) + line('M-64 113Q0 128 64 113', '#E2574C', 7),
  ) + line('M-13 0Q0 11 13 0', cream[0], 6);

/**
 * Every picture draws her from this object: the night scene spreads it to change the hair, the
 * cover to change the arms. The arms here are a number and belong to the person; the arms in a
 * pose are a list of limbs and go in as a separate argument, so the two don't clash. The sleeve
 * takes the light tone of the frock and has to change with it.
 */
const girl: Person = { skin: skins[2], arms: 14.5, hair: [sprouts(-1) + sprouts(1), fringe], clothes: frock, sleeve: honey[1], sleeveLength: 0.27, trousers: teal[2], trouserLength: 0.78 };

/**
 * The collar is added outside lit because it reaches wider and higher than the neck of the shirt:
 * its corners are at (±16, -6), those of the outline at (±14, -4). Button line, buttons and pocket
 * go in as the last argument of lit.
 */
const shirt =
  lit(around([-14, -4, 0.3], [14, -4, 0.3], [40, 6], [44, 50], [42, 112, 0.2], [-42, 112, 0.2], [-44, 50], [-40, 6]), [sky[1], sky[2]], 12, 0, line('M0 0V112', '#fff', 3, 'opacity=".7"') + dot(0, 30, 3, '#fff') + dot(0, 58, 3, '#fff') + box(14, 34, 20, 20, 3, sky[2], 'opacity=".6"')) +
  path('M-16 -6L0 16L16 -6L22 4L6 24L0 16L-6 24L-22 4Z', '#fff');
/**
 * He shares head size, shoulders and arms with Mr Pinto, and the shirt and the vest are cut almost
 * alike: 40 to each side at y 6, and a hem at y 112. Change one of these and the clothes of both
 * need another look.
 */
const papa: Person = { skin: skins[2], hair: 'short', colour: hair, adult: true, moustache: hair, glasses: '#6B4A66', headSize: 1.04, shoulders: 42, arms: 15, clothes: shirt, sleeve: sky[1], sleeveLength: 0.45, trousers: earth[1], legs: 17 };

/** Bald on top, wild at the sides, and eyebrows for two. */
const tufts = each([[-50, -2, 13], [-57, 10, 10], [-46, -17, 9], [50, -2, 13], [57, 10, 10], [46, -17, 9]], ([x, y, r]) => dot(x, y, r, '#DAD6DF'));
/**
 * The stripes run to 50 on both sides, past the outline at 46, and so rely on lit to trim them.
 * The white front must come before the two cream flaps, which lie over its upper corners.
 */
const vest =
  lit(around([-14, -4, 0.3], [14, -4, 0.3], [40, 6], [46, 50], [45, 112, 0.2], [-45, 112, 0.2], [-46, 50], [-40, 6]), ['#9C4A5C', '#7C3448'], 12, 0, line('M-50 84H50M-50 100H50', honey[1], 4, 'opacity=".7"')) +
  path('M-18 -5L0 34L18 -5Q0 4 -18 -5Z', '#fff') + path('M-18 -7L-3 8L-12 20ZM18 -7L3 8L12 20Z', cream[2]);
/**
 * No trousers are given, and none of his poses has legs, since a sill or the table hides him from
 * about the hips down. In the morning scene his hip is at 866 - 106 * 1.46 = 711, below the table
 * top at 690. A picture that shows him whole would have to settle both first.
 */
const pinto: Person = {
  skin: skins[1], hair: [tufts, line('M-24 -38q8 -8 20 -9', '#fff', 5, 'opacity=".45"')], adult: true, moustache: '#F4F2F7', brow: '#F4F2F7', own: oval(0, 10, 10, 8.5, '#D98A6E') + oval(-3, 7, 3, 2.4, '#fff', 'opacity=".5"'),
  headSize: 1.04, shoulders: 42, arms: 15, clothes: vest, sleeve: '#F3EFE8', sleeveLength: 0.86,
};

/**
 * The origin is the middle of the opening, so a sock turns around the point it hangs from. The
 * first path carries no colour because it serves as the shape to cut by. Stripes below 40 drop 22
 * towards the toe to follow the foot: the one at 48 runs from (-20, 48) to (44, 70), the one at 6
 * stays level. The cuff is added after the cut, as it is slightly wider than the leg.
 */
const sock = (x: number, y: number, turn: number, colour: string = '#E2574C', scale = 1) =>
  at(
    x,
    y,
    inside(
      `<path d="${around([-13, 0, 0.2], [13, 0, 0.2], [14, 52], [34, 66], [40, 80], [30, 91], [4, 88], [-13, 70], [-14, 50])}"/>`,
      box(-20, -4, 64, 104, 0, cream[0]) + each([[6], [27], [48], [69]], ([top]) => line(`M-20 ${top}Q0 ${top + 4} 44 ${top + (top > 40 ? 22 : 0)}`, colour, 10)) + path('M26 60L50 60V100H20Q36 84 26 60Z', colour),
    ) + box(-14, -4, 28, 9, 4, cream[2]),
    scale,
    turn,
  );
/**
 * Call it after sock with the same x and y: it spans y - 9 to y + 11 and so grips the cuff, which
 * spans y - 4 to y + 5 at scale 1. It takes no scale, so the small socks on the balcony get pegs
 * of full size.
 */
const peg = (x: number, y: number) => box(x - 3, y - 9, 6, 20, 3, earth[1]);

/**
 * The keys double as the type of a jar's pickle, so a misspelt name fails to compile, and a new
 * pickle needs nothing but an entry here. Draw it around (0, 0) and small enough for the bare clay
 * under the glaze.
 */
const pickles = {
  mango: path('M-12 5C-16 -10 -2 -18 8 -13C20 -6 15 12 2 14C-6 15 -11 11 -12 5Z', honey[2]) + leaf(4, -13, 13, green[1], green[2], 60),
  lemon: path('M-17 0Q-10 -12 0 -12T17 0Q10 12 0 12T-17 0Z', honey[1]) + leaf(12, -6, 11, green[1], green[2], 30),
  chilli: path('M-14 -9Q4 -10 16 10Q-6 8 -14 -9Z', '#D9402F') + line('M-14 -8l-5 -6', green[3], 4),
};

/** Glazed above, bare clay below, its mouth tied with a cloth: a jar that ripens pickle in the sun. */
const jar = (x: number, floor: number, scale: number, cloth: readonly [string, string], pickle: keyof typeof pickles, glaze: readonly [string, string] = ['#A5653B', '#7E4728']) => {
  // The foot stands on y 0 and the mouth is at -100, so a jar is placed by the floor under it.
  // jar(70, 640, 1.25) has its mouth at 640 - 125 = 515, and its cloth reaches up to 640 - 116 *
  // 1.25 = 495.
  const body = around([-41, 0, 0.25], [-49, -34], [-47, -82, 0.8], [-33, -100, 0.4], [33, -100, 0.4], [47, -82, 0.8], [49, -34], [41, 0, 0.25]);
  // The glaze is a plain rectangle wider than the jar and relies on lit to cut it to the body. It
  // stops at -60, which leaves the clay around -28 bare for the pickle. The cloth comes after the
  // body to cover the mouth, then its darker fold, and the string last so that it ties both.
  return at(
    x,
    floor,
    shadow(8, 0, 54) +
      lit(body, [cream[1], cream[3]], 13, 0, path('M-60 -130H60V-60H-60Z', glaze[0]) + path('M36 -130H60V-60H36Z', glaze[1]) + line('M-60 -58H60', '#fff', 4, 'opacity=".5"') + line('M-35 -84v12', '#fff', 7, 'opacity=".4"')) +
      at(-4, -28, pickles[pickle], 1.05) +
      path(around([-37, -100], [-43, -82], [-28, -89], [-14, -79], [2, -88], [18, -78], [32, -87], [43, -83], [37, -100], [33, -112, 0.6], [0, -116], [-33, -112, 0.6]), cloth[0]) +
      path(around([12, -115], [33, -112, 0.6], [37, -100], [43, -83], [32, -87], [24, -82], [26, -100]), cloth[1]) +
      line('M-36 -100Q0 -94 36 -100', '#fff', 4.5),
    scale,
  );
};

/**
 * The origin is the middle of the bottom, and the handle peaks 170 above it. Ropes are drawn
 * separately and must end near that peak: bucket(706, 264, 1.02) has it at about 264 - 173 = 91,
 * and its rope comes down to 96. Move or scale a bucket and its rope has to follow.
 */
const bucket = (x: number, y: number, scale = 1, turn = 0) =>
  at(
    x,
    y,
    line('M-52 -106Q-50 -168 0 -170Q50 -168 52 -106', '#9AA0B4', 6) +
      lit(around([-58, -110, 0.2], [58, -110, 0.2], [42, 0, 0.3], [0, 5], [-42, 0, 0.3]), ['#E2574C', '#B93A3B'], 16, 2) +
      oval(0, -110, 58, 11, '#B93A3B') + oval(0, -110, 48, 7, '#7E2830') +
      path('M-52 -80Q0 -68 52 -80L50 -66Q0 -54 -50 -66Z', '#fff', 'opacity=".28"') + oval(-34, -38, 5, 18, '#fff', 'opacity=".35"'),
    scale,
    turn,
  );

/**
 * The wall is 500 high so that it runs out of the picture or behind something nearer: even the
 * highest roof, at 380, reaches down to 880. There are four rows of windows and one column for
 * each full 30 of width. A width of 130 gives 4 columns, the last ending at 12 + 3 * 29 + 13 =
 * 112, so windows never pass the wall. The tank overlaps its own short legs and sits on the right
 * half of the roof.
 */
const tower = (x: number, top: number, w: number, colour: string, windows: string, tank = false) =>
  box(x, top, w, 500, 4, colour) + (tank ? box(x + w * 0.55, top - 24, w * 0.28, 22, 5, windows) + line(`M${x + w * 0.6} ${top}v-6M${x + w * 0.78} ${top}v-6`, windows, 4) : '') +
  Array.from({ length: 4 }, (_, row) => Array.from({ length: Math.floor(w / 30) }, (_, column) => box(x + 12 + column * 29, top + 18 + row * 34, 13, 18, 3, windows)).join('')).join('');

/**
 * Order makes the depth here: the sky, the sun's discs from large to small (the reverse would hide
 * the small ones), then the pale far towers, then the warm near ones with lower roofs. Sky and
 * hills run from -20 to 820, as in the other scenes, so a picture 800 high has a margin above and
 * below.
 */
const city =
  box(0, -20, 1200, 840, 0, '#CFE9F0') + path('M0 300Q600 240 1200 320V820H0Z', '#E3F1EE') + dot(300, 250, 170, '#FBEBD6') + dot(300, 250, 118, '#FFE9BE') + dot(300, 250, 70, '#FFD37A') +
  cloud(890, 150, 1.3, '#fff', 'opacity=".9"') + cloud(520, 120, 0.7, '#fff', 'opacity=".7"') + cloud(180, 330, 0.8, '#fff', 'opacity=".7"') +
  tower(60, 420, 100, '#C9DDE8', '#B4CCDC') + tower(230, 390, 90, '#C9DDE8', '#B4CCDC', true) + tower(420, 430, 120, '#C9DDE8', '#B4CCDC') + tower(640, 400, 100, '#C9DDE8', '#B4CCDC', true) + tower(860, 420, 130, '#C9DDE8', '#B4CCDC') + tower(1060, 380, 110, '#C9DDE8', '#B4CCDC') +
  tower(-20, 480, 110, '#F4C7AE', '#E5AA8D', true) + tower(140, 500, 120, '#F7DDB0', '#E7C288') + tower(330, 470, 110, '#E7B5BD', '#D3949F', true) + tower(500, 505, 130, '#F4C7AE', '#E5AA8D') + tower(730, 480, 120, '#F7DDB0', '#E7C288', true) + tower(930, 500, 110, '#E7B5BD', '#D3949F') + tower(1080, 470, 140, '#F4C7AE', '#E5AA8D', true);

/**
 * The origin is the middle of the kite, and a string has to be placed by hand. In the first scene
 * the lower tip lies 44 from (1010, 250), turned by 18 degrees, which is about (996, 292); the
 * string starts at (1000, 290).
 */
const kite = (x: number, y: number, scale: number, colours: readonly [string, string], turn: number) =>
  at(x, y, path('M0 -34L28 0L0 40L-28 0Z', colours[0]) + path('M0 -34L28 0L0 40Z', colours[1]) + line('M0 40Q-18 60 0 76T-8 110', colours[1], 4), scale, turn);

/** Iron bars with a scroll between each two. */
const railing = (left: number, right: number, top: number, foot: number) => {
  // All sizes follow from the height, so a distant railing is the same pattern made smaller: 166
  // high in the first scene, 94 on the balcony of the second.
  const high = foot - top;
  // The scroll is drawn for a gap of 98 in a railing 166 high, and 98 / 166 is 0.59. Keep this
  // factor in step with the scroll.
  const step = high * 0.59;
  // Rounding gives a whole number of gaps, which are then stretched or squeezed a little to fit.
  // From 28 to 550 at height 94 the step is 55.5, so 522 / 55.5 = 9.4 becomes 9 gaps of 58. The
  // width must be at least half a step, or the count is 0 and the division below gives NaN.
  const bars = Math.round((right - left) / step);
  // It spans 22 to 76, so its middle is at 49, half of the 98 gap. Its y starts at the top of the
  // railing.
  const scroll = line('M22 83C22 33 76 33 76 83C76 123 49 120 49 86M22 83C22 158 76 158 76 83', teal[2], 6);
  // The rails come after the bars to cover their ends, and stick out 12 to each side.
  return (
    Array.from({ length: bars + 1 }, (_, i) => {
      // There is one more bar than gaps: the first stands exactly on left, the last exactly on
      // right.
      const x = left + ((right - left) * i) / bars;
      // Each scroll belongs to the gap on the right of its bar, so the last bar gets none.
      return line(`M${x} ${top}V${foot}`, teal[3], high * 0.054) + (i < bars ? at(x, top, scroll, high / 166) : '');
    }).join('') + box(left - 12, top - 8, right - left + 24, 20, 8, teal[3]) + box(left - 12, top - 8, right - left + 24, 9, 4, teal[2]) + box(left - 12, foot - 8, right - left + 24, 14, 4, teal[3])
  );
};

/** Cement tiles, row by row flatter towards the rail. */
const tiles = (top: number) => {
  // Depths below the far edge. The rows between them are 34, 46, 60 and 80 deep, which makes the
  // floor seem to come nearer. Five edges make four rows.
  const rows = [0, 34, 80, 140, 220];
  // Column 6 is the middle, at 600, and columns spread out with depth: 118 apart at the far edge,
  // 118 + 220 * 0.34 = 192.8 at the near one. Even at the far edge the 13 tiles reach from -167 to
  // 1367, so the sides of the picture are always covered.
  const x = (column: number, depth: number) => 600 + (column - 6) * (118 + depth * 0.34);
  // The last depth is left out because it ends a row and starts none.
  const cells = rows.slice(0, -1).flatMap((from, row) =>
    Array.from({ length: 13 }, (_, column) => {
      // Safe from undefined because of the slice above: row + 1 is at most the last index.
      const to = rows[row + 1]!;
      // Half columns give the corners. Neighbours compute their common edge from the same numbers,
      // so they meet without a gap.
      const shape = `M${x(column - 0.5, from)} ${top + from}L${x(column + 0.5, from)} ${top + from}L${x(column + 0.5, to)} ${top + to}L${x(column - 0.5, to)} ${top + to}Z`;
      // The centre is taken at middle depth, so the pattern follows the slant of its column.
      const [cx, cy] = [x(column, (from + to) / 2), top + (from + to) / 2];
      const r = (to - from) / 2;
      // Odd and even sums alternate like a chessboard. The ovals are sized by the depth of the
      // row, not the width of the tile, so they grow towards the viewer: 25.5 by 10.5 in the first
      // row, 60 by 24.8 in the last.
      return (row + column) % 2 ? path(shape, '#E9C7A4') + oval(cx, cy, r * 1.5, r * 0.62, '#DDAF88') + oval(cx, cy, r * 0.7, r * 0.3, '#E9C7A4') : path(shape, '#F3DCC0') + oval(cx, cy, r * 0.8, r * 0.34, '#E9C7A4');
    }),
  );
  // The ground has the colour of the light tiles and goes on to 260, past the last row at 220.
  return box(0, top, 1200, 260, 0, '#F3DCC0') + cells.join('');
};

/**
 * y is at the body, with the feet up to 10 below it before scaling. The hat comes last to sit over
 * the head and the roots of the feelers.
 */
const ant = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    line('M-12 -4L-18 10M-2 -4L-4 10M8 -4L12 10M-14 -4L-24 6M10 -4L20 8', '#5A2E2A', 3) + oval(-17, -9, 13, 9, '#7A3B33') + oval(2, -8, 9, 7, '#8C463C') + dot(17, -14, 10, '#8C463C') + dot(20, -16, 2.4, '#fff') + dot(20.5, -16, 1.3, '#2E2A3B') +
      line('M22 -22q6 -10 12 -8M14 -23q2 -10 8 -12', '#5A2E2A', 2.4) + path('M5 -22Q15 -27 27 -21L24 -25Q22 -36 14 -35Q7 -34 9 -25Z', honey[1]) + line('M9 -25Q16 -28 24 -24', '#E2574C', 3),
    scale,
  );

/**
 * The feet are 28 below y. On the rail of the first scene that is 280 + 28 * 1.05 = 309, against a
 * rail top at 308. A flip of -1 mirrors the bird by turning the horizontal scale negative; the
 * straw is part of the drawing and turns with it.
 */
const sparrow = (x: number, y: number, scale: number, flip = 1, straw = false) =>
  at(
    x,
    y,
    line('M-4 14v14M6 14v14', '#8A5B3A', 3.4) + path(around([-22, 2], [-54, -10, 0.3], [-50, 2, 0.3], [-18, 16]), '#7C5236') + path(around([-24, 4], [-8, -20], [16, -22], [26, -4], [12, 16], [-10, 18]), '#C79A6B') +
      path(around([-4, 18], [12, 16], [24, 0], [14, -4], [0, 6]), cream[1]) + path(around([-34, 2], [-12, -12], [8, -6], [0, 8], [-18, 10]), '#8F6040') + dot(18, -22, 15, '#A8744A') + path('M6 -32Q18 -42 30 -30Q20 -30 6 -32Z', '#7C5236') + oval(22, -16, 8, 6, cream[1]) + path('M30 -24L44 -18L30 -14Z', '#4B3A34') +
      dot(22, -24, 3, '#2E2A3B') + dot(21, -25, 1, '#fff') + (straw ? line('M34 -16Q50 -30 72 -24M36 -16Q52 -6 70 -8', honey[2], 4) : ''),
    [scale * flip, scale],
  );

/** Red chillies, left to dry on a cloth. */
const chillies = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    path(around([-170, 6, 0.2], [-120, -42, 0.2], [140, -46, 0.2], [190, 4, 0.2]), cream[0]) + path(around([-170, 6, 0.2], [190, 4, 0.2], [184, 14, 0.2], [-164, 16, 0.2]), cream[3]) +
      each([[-120, -6, 20], [-84, -22, -30], [-60, -2, 8], [-40, -30, 40], [-14, -10, -16], [10, -30, 12], [30, -4, 34], [58, -24, -24], [82, -4, 6], [104, -28, 30], [132, -8, -14], [-96, -34, 4], [-26, -26, -50], [70, -14, 60]], ([cx, cy, turn], i) =>
        at(cx, cy, path('M-18 -5Q0 -10 20 3Q4 6 -18 5Z', i % 3 ? '#D9402F' : '#B93A3B') + line('M-18 0h-8', green[3], 4), 1, turn)),
    scale,
  );

/**
 * Layers go from back to front: city, floor, bars, washing, jars, bucket, girl, and last the big
 * jars. The 25 upper bars stand 49 apart, half the gap of the railing below, so every second one
 * continues a railing bar. The pale oval and its rays are placed by hand above her raised hand, at
 * (658 + 50 * 1.25, 744 - 352 * 1.25) = (720.5, 304), and have to move with her.
 */
const noRoom =
  city + kite(1010, 250, 1.1, [violet[1], violet[2]], 18) + line('M1000 290Q976 470 1120 620', '#fff', 2.5) +
  // Higher than any child.
  tiles(600) + line(Array.from({ length: 25 }, (_, i) => `M${i * 49 + 12} 316V440`).join(''), teal[3], 7) + box(0, 308, 1200, 20, 8, teal[3]) + box(0, 308, 1200, 9, 4, teal[2]) + railing(12, 1188, 440, 606) +
  // The line of socks, from wall to wall.
  line('M-10 66Q600 150 1210 50', cream[0], 5) +
  each([[66, -4], [146, 3], [232, -3], [312, 5], [398, -2], [478, 3], [930, -3], [1014, 5], [1098, -4], [1178, 4]], ([x, turn], i) => {
    // This is the height of the curve above, from 66 through a control point at 150 to 50, with x
    // / 1200 standing in for the true position along it, plus 4 to hang just below. For x 312 that
    // is 66 + 32.3 - 1.1 + 4 = 101.2. Change the line and these numbers must change too, or the
    // socks leave it.
    const y = 66 + 84 * 2 * (x / 1200) * (1 - x / 1200) - 16 * (x / 1200) * (x / 1200) + 4;
    // Colours go two by two, so neighbours make pairs: two red, two blue, and so on. The peg
    // follows its sock to lie on top.
    return sock(x, y, turn, i % 4 < 2 ? '#E2574C' : '#3F7FB5', 1.06) + peg(x, y);
  }) +
  jar(70, 640, 1.25, [rose[1], rose[2]], 'lemon') + jar(194, 632, 1.06, [honey[1], honey[2]], 'chilli', ['#5D8C86', '#3F6A66']) + jar(312, 640, 1.2, [cream[0], cream[2]], 'mango') + jar(424, 632, 1, [teal[1], teal[2]], 'lemon') + jar(524, 634, 0.92, [rose[1], rose[2]], 'chilli') +
  jar(806, 632, 0.9, [teal[1], teal[2]], 'mango') + jar(906, 636, 1.1, [violet[1], violet[2]], 'lemon', ['#5D8C86', '#3F6A66']) + jar(1030, 640, 1.25, [honey[1], honey[2]], 'chilli') + jar(1152, 634, 1.1, [rose[1], rose[2]], 'mango') +
  sparrow(252, 280, 1.05, 1, true) +
  line('M706 -10V96', cream[3], 6) +
  bucket(706, 264, 1.02, -3) +
  shadow(664, 744, 84, 12) +
  at(658, 744, figure(girl, {
    head: [2, -258], neck: [-2, -206], hip: [-8, -114], look: [0.35, -1.1], tilt: -7, mouth: 'bite', brows: 'up',
    arms: [{ elbow: [70, -262], hand: [50, -352], holds: 'pinch', flip: true, turn: -100 }, { elbow: [-70, -262], hand: [-12, -346], holds: 'open', turn: -70 }],
    legs: [{ knee: [10, -58], foot: [16, -10], turn: 22 }, { knee: [-22, -58], foot: [-24, -10], turn: 22 }],
  }), 1.25) +
  oval(722, 264, 6, 7.5, '#FFF1C4') + line('M750 280l14 5M744 298l9 12M752 262l16 -5', '#fff', 5) +
  ant(800, 712, 1.1) +
  chillies(1010, 760, 1.1) + jar(86, 806, 1.75, [cream[0], cream[2]], 'lemon', ['#5D8C86', '#3F6A66']) + jar(268, 800, 1.35, [honey[1], honey[2]], 'chilli') + jar(410, 776, 1.05, [violet[1], violet[2]], 'mango');

/**
 * The origin is the foot of the stalk and the leaf grows upwards, so turn 0 points up. That is why
 * vine adds 90 to the direction of the stem before leaning leaves 62 to either side.
 */
const tomatoLeaf = (x: number, y: number, size: number, turn: number, shade = 0) => {
  // Any shade but 0 picks the darker pair; vine does so for every third leaf.
  const [light, deep] = shade ? [green[2], green[3]] : ['#7DBB58', green[2]];
  // All parts are fractions of size, so small leaves keep their shape. The end leaf comes last and
  // overlaps the two at the sides.
  return at(x, y, line(`M0 0V${-size * 0.5}`, green[2], size * 0.09) + leaf(0, -size * 0.2, size * 0.52, light, deep, -68, 0.4) + leaf(0, -size * 0.2, size * 0.52, light, deep, 68, 0.4) + leaf(0, -size * 0.4, size * 0.72, light, deep, 0, 0.42), 1, turn);
};

/** The garden itself: a stem that runs through some points, with leaves to both sides. */
const vine = (points: readonly Point[], leaves: number, size: number, thick = 9) =>
  line(through(...points), green[3], thick + 3) + line(through(...points), '#6FAE4E', thick) +
  places(points, leaves + 2).slice(1, -1).map(({ x, y, turn }, i) => tomatoLeaf(x, y, size * (1 - (i / leaves) * 0.25), turn + 90 + (i % 2 ? 62 : -62), i % 3 === 2 ? 1 : 0)).join('');

const wall = '#FBE2C8';
/**
 * x, y, w and h are those of the glass; frame and shutters are added around it. What goes into
 * inner uses the coordinates of the whole picture, not of the window, and is cut to the glass.
 */
const casement = (x: number, y: number, w: number, h: number, glass: string, shutters: readonly [string, string], inner = '') => {
  // One slat every 20, starting at 18, with one left out at the foot. A height of 190 gives 8, the
  // last at 158. They keep 8 free at both sides of the shutter.
  const louvres = Array.from({ length: Math.floor(h / 20) - 1 }, (_, i) => `M8 ${i * 20 + 18}h${w * 0.36 - 16}`).join('');
  const shutter = (left: number) => at(left, y, box(0, -6, w * 0.36, h + 12, 5, shutters[0]) + line(louvres, shutters[1], 6));
  // The frame comes first, so that the shutters, 4 away from the glass, lie over its sides.
  return box(x - 12, y - 14, w + 24, h + 22, 8, '#F1C9A3') + inside(box(x, y, w, h, 4, glass), box(x, y, w, h, 0, glass) + inner) + shutter(x - w * 0.36 - 4) + shutter(x + w + 4);
};
/**
 * Call it after whoever stands in the window: the board hides the edge where the figure is cut
 * off.
 */
const sill = (x: number, y: number, w: number) => box(x - 24, y, w + 48, 18, 5, '#fff') + box(x - 24, y + 12, w + 48, 8, 4, '#E5B58C');

/**
 * The birds come before the bowl, whose rim covers their lower halves.
 */
const nest = (x: number, y: number) =>
  at(x, y, line('M-60 34H60M40 34L20 60', teal[3], 8) + dot(-16, -10, 13, '#A8744A') + dot(14, -8, 13, '#A8744A') + path('M-19 -14L-16 -28L-12 -14ZM11 -12L16 -27L19 -12Z', honey[1]) + dot(-20, -10, 2.4, '#2E2A3B') + dot(18, -8, 2.4, '#2E2A3B') +
    path(around([-50, -2], [50, -2], [38, 28], [0, 36], [-38, 28]), earth[1]) + line('M-48 4Q0 18 48 2M-42 14Q0 28 42 12M-30 26Q4 32 32 22M-56 -4L-38 8M54 -8L36 6M-20 8L8 26', earth[2], 4));

/**
 * y is the line the cat lies on, but the tail hangs down to 62 below it. Draw the cat after its
 * sill, or the sill would cover the tail.
 */
const cat = (x: number, y: number) =>
  at(x, y, path(around([-60, 0, 0.3], [-56, -30], [-20, -44], [26, -38], [52, -18], [56, 0, 0.3]), '#E9A15B') + path(ribbon([50, -8, 8], [76, 8, 7], [74, 44, 6], [62, 62, 6]), '#D98A42') + line('M-6 -44v12M12 -42v12M30 -36v10', '#C8743A', 6) +
    path('M-66 -30L-62 -56L-44 -42L-28 -42L-14 -56L-10 -28Z', '#E9A15B') + oval(-38, -22, 29, 23, '#E9A15B') + oval(-38, -12, 15, 10, cream[0]) + line('M-54 -24q5 5 10 0M-34 -24q5 5 10 0', '#5A3320', 3.4) + path('M-42 -17h8l-4 5Z', '#DC7088'));

/**
 * Papa and the girl come before the railing to stand behind it. Mr Pinto is cut at 744, just under
 * the top of his sill at 740, but the cut is wider than the window (540 to 960 against 640 to
 * 840), so his elbows may lean out over the shutters. The vine is last: it starts at the bottom of
 * the bucket, (614, 168), passes in front of everything and ends at (698, 630), beside his head at
 * (742, 592).
 */
const downItGrows =
  // Sky, and the street far below.
  box(0, -20, 1200, 840, 0, '#CFE9F0') + path('M800 420Q1000 360 1200 400V820H800Z', '#E3F1EE') + cloud(1080, 130, 1.1) + cloud(960, 300, 0.6, '#fff', 'opacity=".8"') +
  tower(930, 500, 90, '#C9DDE8', '#B4CCDC') + tower(1120, 470, 100, '#C9DDE8', '#B4CCDC', true) + tower(1010, 540, 110, '#F4C7AE', '#E5AA8D', true) + tower(900, 600, 100, '#E7B5BD', '#D3949F') + tower(1124, 590, 110, '#F7DDB0', '#E7C288') +
  each([[960, 790, 42], [1030, 800, 34], [1090, 784, 46], [1170, 796, 40]], ([x, y, r]) => dot(x, y, r, green[2]) + dot(x - r * 0.25, y - r * 0.3, r * 0.66, green[1])) +
  kite(1090, 300, 1, [rose[1], rose[2]], 16) +
  // The house.
  box(-20, -20, 930, 860, 0, wall) + box(880, -20, 30, 860, 0, '#EBC09A') + box(-20, 330, 930, 16, 0, '#F1C9A3') +
  each([[30, 410], [80, 410], [54, 430], [420, 720], [470, 720], [444, 740], [780, 250], [830, 250], [806, 270], [30, 760], [56, 740]], ([x, y]) => box(x, y, 44, 16, 4, '#F3D2B0')) +
  box(40, -20, 480, 330, 0, '#7A5A6E') + box(40, -20, 480, 60, 0, '#694A60') + box(66, -20, 92, 330, 0, peach[1]) + line('M88 -20V310M112 -20V310M136 -20V310', peach[2], 5) +
  line('M158 22Q330 60 520 24', cream[0], 4) + each([[396, 48, 4], [440, 44, -4], [488, 34, 3]], ([x, y, turn], i) => sock(x, y, turn, i ? '#3F7FB5' : '#E2574C', 0.52) + peg(x, y)) +
  at(232, 352, figure(papa, { head: [8, -240], neck: [2, -188], hip: [0, -60], look: [0.8, -0.2], tilt: 5, brows: 'up', mouth: 'oh', arms: [{ elbow: [70, -130], hand: [30, -60] }, { elbow: [-78, -200], hand: [-62, -290], holds: 'point' }] })) +
  at(400, 372, figure(girl, { head: [26, -206], neck: [8, -158], hip: [-24, -70], look: [0.9, 0.7], tilt: 12, mouth: 'laugh', arms: [{ elbow: [76, -110], hand: [118, -62], holds: 'point' }, { elbow: [-40, -100], hand: [-20, -74], holds: 'grip' }] })) +
  jar(70, 312, 0.62, [rose[1], rose[2]], 'mango') + jar(128, 312, 0.56, [honey[1], honey[2]], 'lemon') + jar(494, 312, 0.62, [violet[1], violet[2]], 'chilli') +
  railing(28, 550, 222, 316) + box(6, 308, 566, 34, 6, '#fff') + box(6, 328, 566, 16, 5, '#E5B58C') +
  casement(120, 470, 170, 190, '#B8D8DC', [violet[1], violet[2]], path('M120 470L200 470L120 600Z', '#fff', 'opacity=".4"')) + sill(120, 660, 170) + cat(206, 662) +
  nest(470, 470) + sparrow(330, 438, 0.9) +
  // Mr Pinto.
  casement(640, 500, 200, 230, '#6E5468', [sky[1], sky[2]], box(640, 500, 200, 40, 0, '#5F465A')) +
  inside(
    box(540, 440, 420, 304, 0, '#fff'),
    at(744, 800, figure(pinto, { head: [-2, -208], neck: [2, -150], hip: [6, -20], look: [-0.3, 0], tilt: 6, eyes: 'nose', brows: 'cross', mouth: 'wobble', arms: [{ elbow: [92, -74], hand: [10, -66] }, { elbow: [-92, -74], hand: [-14, -62] }] })),
  ) +
  sill(640, 740, 200) +
  // The garden.
  line('M612 -20V10', '#9AA0B4', 7) + bucket(612, 168, 0.94, 4) +
  vine([[614, 168], [624, 250], [600, 340], [560, 430], [566, 530], [612, 612], [664, 640], [698, 630]], 18, 58) + leaf(696, 632, 40, '#7DBB58', green[2], 48, 0.4);

/**
 * From dark to light: the first fills the sky, the next two make the lighter layers, clouds and
 * towers over it.
 */
const night = ['#23285A', '#2F3670', '#3F4788', '#5A5C9C'] as const;
/**
 * Drawn in the coordinates of the head. The white band comes last to cover the lower ends of the
 * stripes and the edge of the cap.
 */
const nightcap =
  path(around([-50, -22, 0.3], [-44, -50], [-6, -78], [50, -96], [112, -78], [150, -92, 0.5], [128, -58], [84, -50], [48, -22, 0.3]), '#4E8FB8') +
  path(around([84, -50], [48, -22, 0.3], [20, -26], [40, -70], [70, -92], [96, -88]), '#3A7CAA') + line('M-26 -62Q-10 -40 -14 -28M14 -82Q30 -56 22 -26M58 -94Q72 -70 58 -40', '#fff', 7, 'opacity=".85"') +
  dot(154, -84, 15, '#fff') + dot(158, -80, 11, '#DDE3F0') + line('M-50 -27Q0 -41 50 -27', '#fff', 15);
/**
 * Only the hair differs. The tufts keep their place in the pair, and the cap replaces the shine on
 * the bald head.
 */
const sleepyPinto: Person = { ...pinto, hair: [tufts, nightcap] };
/**
 * A wave as long as length, then a hook that rises by curl and falls back. With 300 and 60 it
 * passes (300, 0), rises to (306, -60) and ends near (310, -25). The wave swings by a fixed 20, so
 * short gusts look steeper.
 */
const gust = (x: number, y: number, length: number, curl: number, scale = 1) =>
  at(x, y, line(`M0 0C${length * 0.3} -20 ${length * 0.6} 20 ${length} 0S${length + 40} ${-curl} ${length + 6} ${-curl}S${length - 16} ${-curl * 0.4} ${length + 10} ${-curl * 0.42}`, '#C9D3F2', 6, 'opacity=".75"'), scale);

/** Knotted around a stem, its toe and its top blown aside. */
const knot = (x: number, y: number) =>
  at(x, y, sock(18, 6, -52, '#E2574C', 1.18) + at(-4, 4, inside(`<path d="${around([-8, -10], [-70, 4], [-96, 30, 0.3], [-78, 46, 0.3], [-40, 26], [-4, 14])}"/>`, box(-110, -20, 120, 80, 0, cream[0]) + line('M-24 -20V40M-50 -16L-44 50M-78 -4L-62 60', '#E2574C', 11))) + box(-30, -20, 60, 42, 18, '#E2574C') + line('M-12 -18Q-18 2 -10 20M8 -19Q2 2 10 21', cream[0], 9));

/**
 * The vine comes before the two figures so that their hands close over it. His are at about (800,
 * 593) and (794, 383), hers at (809, 488) and (744, 482), all worked out from the poses; the stem
 * passes (800, 400) and (792, 540). Move the stem and the poses must follow. The sill at 650 hides
 * the cut at 652. With wind added, her sprouts turn by -24 + 34 = 10 and 24 + 22 = 46 degrees, so
 * both lean the same way.
 */
const windyNight =
  box(0, -20, 1200, 840, 0, night[0]) + path('M0 -20H420V420Q180 300 0 380Z', night[1]) + dot(170, 170, 108, night[2], 'opacity=".7"') + dot(170, 170, 66, '#FFF1C4') + dot(150, 156, 12, '#F3DFA0') + dot(192, 196, 17, '#F3DFA0') +
  cloud(80, 240, 1.25, night[2]) + cloud(262, 96, 0.8, night[2]) + each([[40, 60], [300, 250], [250, 40], [30, 330], [330, 150]], ([x, y]) => dot(x, y, 3.5, '#FFF1C4')) +
  tower(-10, 560, 100, night[1], '#F5C76B', true) + tower(110, 600, 120, night[2], '#6B70B0') + tower(250, 570, 110, night[1], '#F5C76B') +
  // The wall, the light behind the window.
  box(372, -20, 850, 860, 0, '#7D6A93') + box(372, -20, 24, 860, 0, '#93809F') + box(372, 74, 850, 16, 0, '#6B5984') +
  each([[420, 130], [472, 130], [446, 151], [440, 730], [492, 730], [1010, 760], [1062, 760], [1036, 739]], ([x, y]) => box(x, y, 46, 17, 4, '#6F5D88')) +
  box(540, 158, 536, 494, 10, '#5F4E78') + inside(box(556, 172, 504, 480, 4, '#fff'), box(556, 172, 504, 480, 0, '#FBCB73') + dot(800, 420, 290, '#FFDB92') + dot(800, 420, 190, '#FFE9B4')) +
  box(968, 230, 74, 92, 5, '#B9721F') + box(975, 237, 60, 78, 3, '#FFF6E6') + dot(1005, 268, 15, '#C98D5E') + path('M982 315Q1005 272 1028 315Z', '#A5435C') +
  at(470, 158, box(-76, 0, 150, 494, 8, '#4E7FA6') + line(Array.from({ length: 19 }, (_, i) => `M-60 ${i * 24 + 30}h118`).join(''), '#3C678C', 7), [0.9, 1], 0) +
  box(1080, 158, 150, 494, 8, '#4E7FA6') + line(Array.from({ length: 19 }, (_, i) => `M1096 ${i * 24 + 188}h118`).join(''), '#3C678C', 7) +
  box(776, 172, 20, 480, 4, '#5F4E78') + box(776, 172, 8, 480, 4, '#7D6A93') +
  vine([[560, -30], [600, 60], [720, 150], [790, 260], [800, 400], [792, 540], [840, 660], [960, 720], [1110, 706]], 22, 66, 12) +
  inside(
    box(380, 60, 830, 592, 0, '#fff'),
    at(934, 806, figure(sleepyPinto, { head: [-14, -300], neck: [-4, -246], hip: [14, -110], look: [-0.8, 0.3], tilt: -8, brows: 'worried', mouth: 'gasp', arms: [{ elbow: [20, -150], hand: [-92, -146], holds: 'grip' }, { elbow: [-78, -196], hand: [-96, -290], holds: 'grip' }] }), 1.46),
  ) +
  inside(
    box(558, 60, 640, 592, 0, '#fff'),
    at(636, 780, figure({ ...girl, hair: [sprouts(-1, 34) + sprouts(1, 22), fringe] }, { head: [10, -262], neck: [2, -210], hip: [-20, -110], look: [0.9, 0.4], tilt: 8, brows: 'cross', mouth: 'bite', arms: [{ elbow: [88, -130], hand: [122, -206], holds: 'grip' }, { elbow: [20, -140], hand: [76, -210], holds: 'grip' }] }), 1.42),
  ) +
  knot(790, 480) +
  box(516, 650, 586, 24, 6, '#B9A9C6') + box(516, 666, 586, 10, 4, '#5F4E78') +
  sock(250, 330, 62, '#3F7FB5', 0.8) + gust(40, 460, 300, 60) + gust(150, 520, 180, 44, 0.9) + gust(430, 380, 90, 34, 0.8) + gust(980, 100, 130, 44) + gust(560, 730, 170, 40) +
  each([[70, 420, 30], [240, 400, 70], [330, 470, -20], [450, 60, 40], [1120, 60, 60], [660, 760, 80], [380, 700, 10]], ([x, y, turn]) => leaf(x, y, 30, '#7DBB58', green[2], turn));

/**
 * x and y are the middle, and the stalk ends r + 12 above it. Stems are drawn to meet that point:
 * the big one on the cover ends at 474 - 104 - 12 = 358, where its vine stops at 360.
 */
const tomato = (x: number, y: number, r: number, tones: readonly [string, string] = ['#EA5B45', '#C43D34']) =>
  at(x, y, line(`M0 ${-r - 12}V${-r * 0.7}`, green[3], 5) + lit(around([0, -r * 0.88], [r * 0.72, -r * 0.84], [r * 1.12, 0], [r * 0.66, r * 0.86], [0, r * 0.94], [-r * 0.66, r * 0.86], [-r * 1.12, 0], [-r * 0.72, -r * 0.84]), tones, r * 0.3, r * 0.16) + oval(-r * 0.5, -r * 0.3, r * 0.2, r * 0.3, '#fff', 'opacity=".5"') +
    [-95, -48, 0, 48, 95].map((turn) => leaf(0, -r * 0.84, r * 0.62, green[2], green[3], turn + 180, 0.3)).join(''));
/**
 * The three strokes at the edge are the fingertips of the holder, so skin must match the figure,
 * and the half is drawn after that figure, over the hand. The five chambers are one drawing turned
 * by 72 degrees each time.
 */
const half = (x: number, y: number, r: number, turn: number, skin: string) =>
  at(x, y, dot(0, 0, r, '#C43D34') + dot(-2, -1, r * 0.9, '#F07A5C') + [0, 72, 144, 216, 288].map((t) => at(0, 0, oval(0, -r * 0.5, r * 0.2, r * 0.26, '#D9482F') + dot(-r * 0.06, -r * 0.54, r * 0.06, '#FFE2A0') + dot(r * 0.08, -r * 0.42, r * 0.06, '#FFE2A0'), 1, t)).join('') + [-24, 4, 32].map((t) => at(0, 0, line(`M0 ${r * 1.12}V${r * 0.72}`, skin, r * 0.3), 1, t)).join(''), 1, turn);

/**
 * foot is the y of the lower end of the stem; lean moves the flower sideways while the foot stays,
 * and the leaves shift by a part of it to keep to the stem.
 */
const marigold = (x: number, foot: number, height: number, r: number, tones: readonly [string, string, string], lean = 0) => {
  // Spreads the dots evenly over a full circle; 6.283 is two pi, in radians.
  const ring = (count: number, reach: number, size: number, colour: string) =>
    Array.from({ length: count }, (_, i) => dot(reach * Math.cos((i / count) * 6.283), reach * Math.sin((i / count) * 6.283), size, colour)).join('');
  // Rings go from the outside in, each covering the inner part of the one before. The outermost
  // dots reach 0.72 + 0.34 = 1.06 times r, so flowers are slightly wider than r says.
  return (
    line(`M${x} ${foot}Q${x + lean * 0.2} ${foot - height * 0.6} ${x + lean} ${foot - height}`, green[2], 7) +
    leaf(x + lean * 0.1, foot - height * 0.3, 44, green[1], green[2], -56, 0.3) + leaf(x + lean * 0.2, foot - height * 0.42, 42, green[1], green[2], 58, 0.3) +
    at(x + lean, foot - height, ring(10, r * 0.72, r * 0.34, tones[2]) + ring(9, r * 0.5, r * 0.32, tones[1]) + ring(6, r * 0.26, r * 0.26, tones[0]) + dot(0, 0, r * 0.2, tones[1]))
  );
};
/**
 * Tones go from light to deep, and marigold uses them from the heart outwards, so the order
 * matters here and in the next list.
 */
const orange = ['#FBC95A', '#F3A33B', '#E5832B'] as const;
const yellow = ['#FFE9B0', '#FBC95A', '#EBA234'] as const;
/**
 * The rim is 80 above the foot. Draw flowers first: at scale 0.94 on 540 the rim covers 465 to
 * 484, which hides the stems that end at 470.
 */
const pot = (x: number, foot: number, scale: number) =>
  at(x, foot, lit(around([-44, -66, 0.2], [44, -66, 0.2], [32, 0, 0.3], [-32, 0, 0.3]), ['#D9825B', '#B9603F'], 14, 0) + box(-50, -80, 100, 20, 6, '#E0916B') + box(14, -80, 36, 20, 6, '#C4704D'), scale);

/**
 * lit takes path data, so a path written by hand works as well as one from around.
 */
const tumbler = (x: number, floor: number) =>
  at(x, floor, lit('M-24 -66H24L18 0Q0 6 -18 0Z', ['#E9EBF1', '#AEB4C6'], 12, 0) + oval(0, -66, 24, 6, '#C9955E') + line('M-24 -62H24', '#fff', 3, 'opacity=".6"'));

/**
 * The vine starts above the window and is cut to the panes. The knot is drawn at (0, 0) and placed
 * by at, because knot itself takes no scale. Twigs come before the tomatoes, whose stalks overlap
 * their ends. The table comes after the girl and Mr Pinto to hide their laps, and the dishes after
 * the table. Papa's sock hangs from his hand at (1122 - 70, 790 - 300) = (1052, 490) and has to
 * move with him.
 */
const goodMorning =
  box(0, -20, 1200, 840, 0, '#CFE5DC') + box(0, -20, 1200, 60, 0, '#BBD8CD') + each([[70], [190], [310], [890], [1010]], ([x]) => path(`M${x} 40h60V820h-60Z`, '#C6DFD5')) +
  // Sunrise in the window.
  box(300, 34, 600, 506, 14, '#fff') +
  inside(
    box(322, 56, 556, 470, 4, '#fff'),
    box(322, 56, 556, 470, 0, '#FFDCC0') + path('M322 56H878V210Q600 270 322 200Z', '#F9C9B6') + dot(600, 330, 190, '#FFE9BE') + dot(600, 330, 128, '#FFDB8A') + dot(600, 330, 76, '#FFC95C') +
      tower(330, 430, 90, '#E9AFA4', '#D9958C', true) + tower(440, 460, 100, '#F0BFA4', '#E0A68C') + tower(680, 450, 90, '#F0BFA4', '#E0A68C') + tower(790, 420, 100, '#E9AFA4', '#D9958C', true) +
      vine([[556, 0], [572, 110], [620, 170], [592, 250], [612, 320]], 8, 58),
  ) +
  line('M322 146H878', '#fff', 12) + at(578, 146, knot(0, 0), 0.7) +
  // Down from above, up from below.
  each([['M598 196Q556 176 540 214'], ['M592 250Q650 226 656 262'], ['M606 300Q584 316 592 342'], ['M622 160Q660 136 668 158']], ([way]) => line(way, green[3], 6)) +
  tomato(540, 246, 30) + tomato(656, 292, 35) + tomato(592, 366, 27, ['#F4A24A', '#DD7E33']) + tomato(668, 184, 22, ['#A9CB63', '#83AB48']) +
  marigold(486, 470, 66, 28, yellow, -10) + marigold(532, 470, 96, 31, orange, 4) + marigold(606, 470, 48, 29, yellow) + marigold(672, 470, 86, 31, orange, 6) + marigold(726, 470, 60, 28, yellow, 12) +
  pot(508, 540, 0.94) + pot(606, 540, 0.94) + pot(702, 540, 0.94) +
  box(276, 526, 648, 26, 8, '#fff') + box(276, 544, 648, 10, 5, '#A8C8BC') +
  path(around([236, 20, 0.2], [372, 20, 0.2], [356, 200], [292, 330], [300, 560, 0.2], [222, 560, 0.2]), '#F7EBD7') + path(around([236, 20, 0.2], [290, 20, 0.2], [286, 220], [254, 340], [256, 560, 0.2], [222, 560, 0.2]), '#EAD7BA') + line('M262 330Q288 344 304 330', rose[2], 10) +
  path(around([964, 20, 0.2], [828, 20, 0.2], [844, 200], [908, 330], [900, 560, 0.2], [978, 560, 0.2]), '#F7EBD7') + path(around([900, 20, 0.2], [964, 20, 0.2], [978, 560, 0.2], [930, 560, 0.2], [934, 330], [892, 200]), '#EAD7BA') + line('M896 330Q916 344 944 330', rose[2], 10) +
  // Papa at the door.
  box(1016, 150, 240, 700, 8, '#8C6A4F') + box(1034, 168, 220, 680, 4, '#F2D8B4') +
  at(1122, 790, figure(papa, { head: [0, -392], neck: [0, -338], hip: [0, -206], look: [-0.5, -0.3], tilt: -8, brows: 'up', mouth: 'oh', arms: [{ elbow: [78, -318], hand: [44, -404], holds: 'open', flip: true }, { elbow: [-74, -250], hand: [-70, -300], holds: 'grip' }], legs: [{ knee: [22, -110], foot: [22, -10] }, { knee: [-22, -110], foot: [-22, -10], toes: -1 }] }), 1.0) +
  sock(1056, 486, -4, '#E2574C', 0.86) +
  at(300, 846, figure(girl, { head: [16, -262], neck: [4, -210], hip: [-8, -106], look: [0.8, -0.1], tilt: 6, mouth: 'laugh', arms: [{ elbow: [84, -126], hand: [120, -172], holds: 'grip' }, { elbow: [-50, -130], hand: [10, -118] }] }), 1.5) +
  half(498, 574, 38, 12, skins[2]) +
  at(846, 866, figure(pinto, { head: [-14, -296], neck: [-4, -242], hip: [6, -106], look: [-0.8, 0], tilt: -7, eyes: 'happy', brows: 'up', mouth: 'laugh', arms: [{ elbow: [64, -130], hand: [0, -118] }, { elbow: [-80, -150], hand: [-112, -196], holds: 'grip', flip: true }] }), 1.46) +
  half(670, 566, 38, -22, skins[1]) +
  // The table.
  box(110, 690, 860, 130, 14, '#fff') + inside(box(110, 690, 860, 130, 14, '#fff'), line(Array.from({ length: 12 }, (_, i) => `M${140 + i * 74} 690V830`).join('') + 'M110 730H980M110 790H980', '#F2A7B5', 22, 'opacity=".55"')) + box(110, 690, 860, 14, 7, '#FBDCE2') +
  tumbler(420, 696) + tumbler(728, 698) + oval(584, 694, 92, 14, '#AEB4C6') + oval(584, 689, 92, 14, '#E9EBF1') + oval(584, 689, 70, 9, '#D6D9E3') + tomato(556, 668, 26) + tomato(612, 670, 24) + tomato(586, 656, 22, ['#F4A24A', '#DD7E33']);

/**
 * Unlike the scenes, this fills exactly 0 to 800, without a margin. Here the vines come before the
 * bucket and start at 190, hidden behind it, so they seem to grow out of its bottom at 226. At
 * scale 2.4 from y 1050 the girl's hip is at 978, far below the edge, so her pose needs no legs.
 * Her right hand, at (810, 604), is set just under the big tomato, which ends near 572.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#BFE3EA') + dot(640, 400, 470, '#D3EDEF') + dot(640, 400, 330, '#FFF0CF') + dot(640, 400, 220, '#FFE3A6') +
  tower(-20, 560, 150, '#F4C7AE', '#E5AA8D', true) + tower(150, 620, 130, '#F7DDB0', '#E7C288') + tower(900, 600, 140, '#E7B5BD', '#D3949F') + tower(1060, 540, 160, '#F4C7AE', '#E5AA8D', true) +
  cloud(170, 220, 1.3) + cloud(1040, 300, 1.1) +
  vine([[642, 190], [648, 250], [690, 296], [760, 320], [830, 360]], 5, 88, 14) + vine([[638, 190], [630, 250], [560, 290], [480, 268], [400, 246], [310, 300]], 9, 84, 14) +
  line('M640 -20V30', '#9AA0B4', 12) + bucket(640, 226, 1.55, 4) +
  tomato(830, 474, 104) + tomato(318, 378, 46, ['#F4A24A', '#DD7E33']) +
  at(570, 1050, figure({ ...girl, arms: 17 }, { head: [-4, -190], neck: [-6, -136], hip: [-10, -30], look: [0.8, -0.9], tilt: -4, eyes: 'wide', brows: 'up', mouth: 'laugh', arms: [{ elbow: [92, -126], hand: [100, -186], holds: 'open', turn: -82 }, { elbow: [-94, -120], hand: [-98, -178], holds: 'open', flip: true, turn: -100 }] }), 2.4);

/**
 * sceneTexts pairs these with the scenes of the plan by index, also counting those without an
 * image. The order must be that of the plan, or a drawing gets the title and file name of another.
 */
export const tara: StoryArt = { scenes: [noRoom, downItGrows, windyNight, goodMorning], cover };
