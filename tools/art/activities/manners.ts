/** Eight moments in which a kind thing can be done, and how they look once it is done. Each cell is 600 units wide and high. */
import type { Manner } from '../../../src/content/weekly/manners';
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cloud, each, leaf } from '../shapes';
import { aarav, arm, ball, block, book, bubble, child, crayon, hanging, harjot, joseph, jug, kite, meera, mother, squatting, stepping, tara, thought, tumbler, zoya, type Crayon } from './cast';

/**
 * The greens are renamed because `leaf` is already the imported drawing function.
 */
const { leaf: green, sky, honey, peach, teal, rose, earth, cream, violet } = inks;

/**
 * Painted from back to front: sky, clouds, far hill, near hill, trunk, crown. Each ball of leaves
 * is a dark disc with a smaller light one shifted up and left, which leaves a shaded rim at the
 * lower right: for radius 70 the light disc has radius 54.6 and moves by 11.2 and 14.
 */
const playground =
  box(0, 0, 600, 600, 0, '#CDEBF5') + cloud(120, 90, 1) + cloud(430, 60, 0.8) + path('M0 300Q150 250 330 290T600 270V600H0Z', '#B9DB9A') + path('M0 400Q240 350 600 390V600H0Z', '#9CCB78') +
  path('M486 330C494 240 488 180 498 120H528C520 190 528 250 544 332Z', '#A6764C') + each([[452, 90, 54], [512, 50, 70], [572, 96, 54], [510, 118, 48]], ([x, y, r]) => dot(x, y, r, green[2]) + dot(x - r * 0.16, y - r * 0.2, r * 0.78, '#7DB85C'));

/**
 * Wall and floor meet at y 430, and the pale strip from 422 to 434 covers that seam. `more` is
 * painted last, so it lies over both, yet behind whatever the caller appends to the room.
 */
const room = (wall: string, floor: string, more = '') => box(0, 0, 600, 600, 0, wall) + box(0, 430, 600, 170, 0, floor) + box(0, 422, 600, 12, 0, '#FFFFFF', 'opacity=".7"') + more;
/**
 * Drawn around (0, 0) and then moved, so x and y name a point near the middle of the panes. The
 * hill ends at -58, 58 and 68, the edges of the sky box; change them together. The bars come last
 * to cross the whole view.
 */
const window = (x: number, y: number) => at(x, y, box(-70, -70, 140, 150, 14, cream[0]) + box(-58, -58, 116, 126, 8, sky[1]) + path('M-58 68V20Q-20 -8 10 16T58 8V68Z', green[1]) + dot(30, -28, 16, honey[1]) + line('M0 -58V68M-58 4H58', cream[0], 8));
/**
 * y is the top of the board. Every book starts at minus its height and is that high, so it ends at
 * 0 and stands on the wood whatever its size; the ball has its centre at -20 and radius 20 for the
 * same reason.
 */
const shelf = (x: number, y: number) => at(x, y, box(-76, 0, 152, 12, 5, earth[2]) + each([[-62, 46, 17, rose[2]], [-42, 58, 15, teal[2]], [-24, 42, 15, honey[2]], [-6, 52, 18, violet[2]]], ([left, height, width, colour]) => box(left, -height, width, height, 3, colour)) + dot(44, -20, 20, sky[2]));
/**
 * The cord hangs from y - 12 at both ends. Its control point at y + 14 is not reached: halfway
 * along, the curve is at y + 1. The papers are painted over it from y - 2 down, so they hide the
 * cord where it sags.
 */
const paperRow = (y: number) => line(`M40 ${y - 12}Q300 ${y + 14} 560 ${y - 12}`, earth[2], 4) + each([[110, rose[1]], [210, honey[1]], [310, teal[1]], [410, violet[1]], [500, peach[1]]], ([x, tone]) => box(x - 30, y - 2, 60, 50, 5, '#FFFFFF') + dot(x, y + 22, 14, tone));
/**
 * The deep oval sits 6 units lower and shows below the light one as the thickness of the rug. In
 * the stitched ring, round caps add half the stroke width at each end, so a dash of 3 looks 8 long
 * and a gap of 15 looks 10.
 */
const rug = (light: string, deep: string) => oval(300, 540, 280, 52, deep) + oval(300, 534, 280, 51, light) + oval(300, 534, 246, 41, 'none', `stroke="${deep}" stroke-width="5" stroke-dasharray="3 15" stroke-linecap="round"`);

/**
 * Holds arms and nothing else, so it can be spread into a pose together with `joy` in either order
 * without one overwriting the other.
 */
const throws = { arms: [arm([76, -176], [112, -218], 'open'), arm([54, -150], [100, -172], 'open', { flip: true })] };
/**
 * `as const` keeps the words as literal types instead of widening them to string. Keys written
 * after the spread win: the child who gets the drink spreads this and then sets a smile, so just
 * the raised brows remain from here.
 */
const joy = { mouth: 'laugh', brows: 'up' } as const;
/**
 * Sets the same two keys as `joy`, so if both were spread into one pose the later would replace
 * the earlier completely.
 */
const sad = { mouth: 'sad', brows: 'worried' } as const;

/**
 * The origin is the middle of the base, so y is the floor the box stands on and `turn` tips it
 * about that point. The front rim is painted last, over the line where the flaps join the body.
 */
const openBox = (x: number, y: number, turn = 0) => at(x, y, path('M-64 -66H64L54 0H-54Z', '#D2A26A') + path('M20 -66H64L54 0H16Z', '#B07C4C') + path('M-64 -66L-92 -88L-30 -84L-10 -66ZM64 -66L94 -86L32 -84L10 -66Z', '#E5BD8A') + box(-58, -70, 116, 9, 3, '#8A5F40'), 1, turn);

/**
 * Order around this call decides depth. What is added before it disappears behind the top from y
 * 386 down, as the children's lower bodies do; what is added after it lies on the table. The legs
 * come first, so their upper ends are tucked under the board.
 */
const table = (top: string, more = '') => box(54, 470, 26, 130, 8, '#8A5F40') + box(520, 470, 26, 130, 8, '#8A5F40') + box(20, 392, 560, 92, 16, '#B98252') + box(20, 386, 560, 86, 16, top) + more;
/**
 * Paper, shadow and drawing share one group, so they turn and grow together. The paper runs from
 * -76 to 76 across and from -36 to 32 down. Nothing clips `drawn`, so it has to fit in there by
 * itself.
 */
const sheet = (x: number, y: number, turn: number, drawn: string, scale = 1) => at(x, y, box(-74, -32, 152, 68, 5, '#2E2A3B', 'opacity=".1"') + box(-76, -36, 152, 68, 5, '#FFFFFF') + drawn, scale, turn);
/**
 * One petal is drawn above the centre and repeated every 60 degrees around (0, -4); the yellow
 * heart goes on last to cover the inner ends. The petals need their dark outline because the
 * uncoloured flower is white on a white sheet.
 */
const flower = (petals: string) => line('M0 28V4', green[2], 6) + [0, 60, 120, 180, 240, 300].map((turn) => at(0, -4, oval(0, -13, 8, 12, petals, 'stroke="#5A4A5E" stroke-width="2.4"'), 1, turn)).join('') + dot(0, -4, 7, honey[1]);
/**
 * Eight rays, 45 degrees apart, run from 21 to 27 units out, clear of the disc of radius 15. The
 * scale of 1 is spelled out just to reach the turn argument behind it.
 */
const sun = dot(0, 0, 15, honey[1]) + [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => at(0, 0, line('M0 -21V-27', honey[2], 5), 1, turn)).join('');
/**
 * Centred near (0, 0) so that it can share a sheet with the sun. At -30 and scale 0.9 its roof
 * reaches -30 - 38 × 0.9 = -64.2, still inside the paper's edge at -76.
 */
const house = path('M-30 24V-2L0 -26L30 -2V24Z', peach[1]) + path('M-38 0L0 -30L38 0Z', rose[2]) + box(-8, 4, 16, 20, 2, earth[2]);

/**
 * A head alone, drawn around the middle of the face. It serves both as the thought and as the
 * spoken picture in the listening scene, so a change here shows in both.
 */
const kitten = (x: number, y: number, scale: number) => at(x, y, path('M-34 -10L-32 -44L-12 -30H12L32 -44L34 -10Q34 26 0 26T-34 -10Z', '#F4A24A') + path('M-30 -36L-20 -28M30 -36L20 -28', 'none', 'stroke="#C9722B" stroke-width="5"') + dot(-13, -6, 4.4, '#2E2A3B') + dot(13, -6, 4.4, '#2E2A3B') + path('M-4 4h8l-4 5Z', '#E2657A') + line('M-8 13q8 6 16 0M-22 6h-16M22 6h16', '#8A4B1E', 2.6), scale);

/**
 * `held` is painted before the pot, so the front wall hides the lower ends of whatever stands in
 * it. An empty string gives the empty pot. There is no scale here; a caller who wants another size
 * wraps the result in `at`.
 */
const pot = (x: number, floor: number, held: string) => at(x, floor, held + path('M-36 -66H36L30 0H-30Z', teal[2]) + path('M12 -66H36L30 0H8Z', teal[3]) + line('M-33 -48H33', honey[0], 7));
/**
 * Taking 2 from the index centres exactly five crayons; another number would lean to one side. The
 * first stands at x -24 turned by -18, the third upright at 0, the fifth at 24 turned by 18. Odd
 * places are lifted by 8, so the tips are uneven.
 */
const fan = (colours: readonly Crayon[]) => colours.map((colour, i) => crayon((i - 2) * 12, -86 - (i % 2) * 8, colour, (i - 2) * 9)).join('');
/**
 * The order is the order from left to right in the pot. These are the same five colours that lie
 * scattered before the tidying, so a colour added to one belongs in the other.
 */
const all: readonly Crayon[] = ['green', 'yellow', 'red', 'blue', 'violet'];

/**
 * The record type demands a pair for every manner. Both pictures of a pair repeat the same
 * background and people, so that what differs is the deed; change a room or a person in both.
 * Later strings cover earlier ones, and the order carries meaning: the handed-over tumbler and its
 * fingers come before the table, which therefore hides their lower part, while the jug comes after
 * and stands on it. Borrowing ties two details together: the red crayon lies on the table before,
 * is held up after, and the flower takes its red.
 */
export const moments: Readonly<Record<Manner, readonly [before: string, after: string]>> = {
  include: [
    playground +
      child(zoya, 512, 452, -1, { ...sad, look: [0.8, 0.1], tilt: 8, arms: [arm([48, -150], [8, -128]), arm([-46, -152], [-4, -122])] }, 0.96) +
      child(harjot, 76, 570, 1, { ...throws, ...joy }, 1.06) +
      child(tara, 384, 576, -1, { ...throws, ...joy }, 1.06) +
      ball(248, 232, 36) + line('M176 330q6 -52 40 -78', '#FFFFFF', 7, 'stroke-dasharray="2 14"'),
    playground +
      child(zoya, 300, 470, 1, { ...joy, eyes: 'happy', look: [0, 0], arms: [arm([72, -206], [84, -282], 'open', { flip: true }), arm([-72, -206], [-84, -282], 'open')] }, 1) +
      child(harjot, 96, 574, 1, { ...throws, ...joy }) +
      child(tara, 504, 576, -1, { ...throws, ...joy }) +
      ball(300, 116, 38) + line('M400 250q-20 -70 -62 -106', '#FFFFFF', 7, 'stroke-dasharray="2 14"'),
  ],
  'offer-help': [
    room('#FBE3C6', '#E4B68A', window(120, 170) + shelf(440, 170)) + rug('#A9D6EF', '#6BAFD8') +
      child(aarav, 176, 560, 1, { mouth: 'gasp', brows: 'worried', look: [0.6, 0.9], tilt: 8, arms: [arm([64, -160], [84, -122], 'grip'), arm([-40, -150], [10, -110], 'grip')], held: at(46, -90, openBox(0, 0, 28), 0.8) }) +
      child(meera, 472, 556, -1, { brows: 'up', look: [0.7, 0.7], tilt: 5, arms: [arm([62, -158], [88, -144], 'open', { flip: true }), arm([-50, -160], [-70, -120], 'open')] }) +
      block(286, 520, 0, 12) + block(340, 566, 1, -18) + block(254, 584, 2, 24) + block(402, 586, 3, 8) + block(330, 492, 4, -30, 40),
    room('#FBE3C6', '#E4B68A', window(120, 170) + shelf(440, 170)) + rug('#A9D6EF', '#6BAFD8') +
      child(aarav, 122, 566, 1, { ...squatting, ...joy, arms: [arm([78, -96], [112, -104], 'pinch'), arm([20, -84], [66, -66])] }, 1.3) +
      child(meera, 484, 566, -1, { ...squatting, ...joy, arms: [arm([78, -100], [114, -116], 'pinch'), arm([20, -84], [66, -66])] }, 1.3) +
      block(266, 462, 0, -8) + block(322, 458, 3, 10) + block(296, 420, 1, 4) + openBox(302, 560) + block(272, 404, 2, 14, 44) + block(336, 394, 4, -12, 44),
  ],
  please: [
    room('#E7DCF8', '#D9B48C', window(430, 150)) +
      child(mother, 470, 640, -1, { look: [0.5, 0.4], arms: [arm([52, -150], [56, -96]), arm([-50, -150], [-46, -100])] }, 1.62) +
      child(harjot, 120, 640, 1, { brows: 'up', look: [0.9, 0.2], mouth: 'flat', arms: [arm([50, -152], [44, -110]), hanging] }, 1.34) +
      table('#D9A670') + tumbler(286, 444, 1.24) + jug(396, 446, 1.06),
    room('#E7DCF8', '#D9B48C', window(430, 150)) +
      child(mother, 478, 640, -1, { eyes: 'happy', look: [0.7, 0.4], tilt: 6, arms: [arm([66, -176], [128, -178], 'grip'), arm([-50, -150], [-46, -100])] }, 1.62) +
      child(harjot, 112, 640, 1, { ...joy, mouth: 'smile', look: [0.8, -0.3], arms: [arm([74, -170], [96, -236], 'open'), arm([30, -160], [66, -226], 'open', { flip: true })] }, 1.34) +
      tumbler(262, 408, 1.24) + at(262, 380, line('M18 4h20M18 -10h20M18 18h18', '#C98D5E', 15)) + table('#D9A670') + jug(436, 446, 1.06) + at(196, 128, path('M0 26C-36 4 -26 -24 -8 -22Q0 -20 0 -12Q0 -20 8 -22C26 -24 36 4 0 26Z', rose[2]), 1.1),
  ],
  'thank-you': [
    room('#CFEBE4', '#E8C79E', shelf(140, 150) + window(456, 150)) + rug('#F2A7B5', '#DC7088') +
      child(joseph, 150, 566, 1, { mouth: 'smile', arms: [arm([78, -152], [128, -164], 'grip'), arm([20, -130], [104, -140], 'grip')] }) +
      child(zoya, 458, 566, -1, { brows: 'up', mouth: 'oh', look: [0.8, 0.4], arms: [arm([60, -150], [92, -170], 'open'), arm([-30, -140], [50, -140], 'open', { flip: true })] }) +
      book(318, 386, 4, 1.16),
    room('#CFEBE4', '#E8C79E', shelf(140, 150) + window(456, 150)) + rug('#F2A7B5', '#DC7088') +
      child(joseph, 150, 566, 1, { eyes: 'happy', mouth: 'laugh', arms: [arm([74, -200], [92, -268], 'open', { flip: true }), hanging] }) +
      child(zoya, 448, 566, -1, { eyes: 'happy', mouth: 'grin', look: [0.6, 0.3], tilt: 10, arms: [arm([52, -130], [14, -150]), arm([-44, -132], [22, -128])], held: book(14, -142, -6, 0.98) }) +
      at(304, 200, path('M0 26C-36 4 -26 -24 -8 -22Q0 -20 0 -12Q0 -20 8 -22C26 -24 36 4 0 26Z', rose[2]), 1.7),
  ],
  listen: [
    playground +
      child(aarav, 164, 578, 1, { mouth: 'laugh', brows: 'up', arms: [arm([76, -186], [92, -246], 'open', { flip: true }), arm([-62, -170], [-88, -214], 'open')] }, 1.2) +
      child(tara, 448, 578, -1, { brows: 'up', mouth: 'flat', look: [0.7, -0.1], arms: [arm([70, -186], [78, -262], 'point'), hanging] }, 1.2) +
      bubble(166, 102, [-6, 88], kite(0, -18, 0.8), 1.16) + thought(470, 84, [[-8, 72], [-12, 96]], kitten(0, 4, 0.9), 0.94),
    playground +
      child(aarav, 152, 578, 1, { mouth: 'smile', look: [0.9, -0.1], tilt: 9, arms: [arm([66, -176], [62, -244], 'open', { flip: true }), hanging] }, 1.2) +
      child(tara, 444, 578, -1, { mouth: 'laugh', eyes: 'happy', brows: 'up', arms: [arm([76, -186], [92, -238], 'open', { flip: true }), arm([-62, -170], [-88, -206], 'open')] }, 1.2) +
      bubble(416, 102, [16, 88], kitten(0, 4, 1.1), 1.16),
  ],
  borrow: [
    room('#FFE9B0', '#E4B68A', paperRow(70)) +
      child(meera, 150, 640, 1, { brows: 'worried', mouth: 'flat', look: [0.9, 0.6], arms: [arm([58, -156], [68, -186], 'rest'), arm([-46, -150], [0, -176])] }, 1.34) +
      child(harjot, 452, 640, -1, { mouth: 'smile', look: [0.3, 0.9], tilt: 8, arms: [arm([50, -156], [40, -178], 'pinch'), arm([-46, -150], [0, -176])] }, 1.34) +
      table('#E2B581') + sheet(160, 432, -4, flower('#FFFFFF'), 1.16) + sheet(440, 434, 4, at(-30, 0, sun) + at(30, 0, house, 0.8), 1.16) + crayon(318, 424, 'red', 64, 1.24) + crayon(62, 432, 'green', -30) + crayon(546, 432, 'blue', 24),
    room('#FFE9B0', '#E4B68A', paperRow(70)) +
      child(meera, 150, 640, 1, { eyes: 'happy', mouth: 'laugh', look: [0.9, 0], arms: [arm([70, -168], [104, -206], 'open'), arm([-46, -150], [0, -176])] }, 1.34) +
      child(harjot, 452, 640, -1, { mouth: 'laugh', brows: 'up', look: [0.9, 0], arms: [arm([66, -170], [98, -204], 'pinch'), arm([-46, -150], [0, -176])] }, 1.34) +
      crayon(306, 352, 'red', 12, 1.34) +
      table('#E2B581') + sheet(160, 432, -4, flower('#E0443E'), 1.16) + sheet(440, 434, 4, at(-30, 0, sun) + at(30, 0, house, 0.8), 1.16) + crayon(62, 432, 'green', -30) + crayon(546, 432, 'blue', 24),
  ],
  tidy: [
    room('#DDF0FA', '#E8C79E', paperRow(66) + box(470, 150, 130, 290, 8, '#8C6A4F') + box(484, 164, 116, 276, 4, '#F2D8B4')) +
      child(joseph, 482, 610, -1, { brows: 'up', mouth: 'oh', look: [0.8, 0.6], legs: stepping, arms: [arm([56, -160], [76, -196], 'open', { flip: true }), hanging] }, 1.28) +
      table('#E2B581') + sheet(150, 424, -5, at(-30, 0, house, 0.9) + at(34, -8, sun, 0.8), 1.16) + pot(330, 452, '') +
      crayon(262, 410, 'red', 72, 1.1) + crayon(258, 456, 'blue', 104, 1.1) + crayon(404, 440, 'yellow', -64, 1.1) + crayon(470, 424, 'green', 96, 1.1) + crayon(518, 452, 'violet', 60, 1.1),
    room('#DDF0FA', '#E8C79E', paperRow(66) + box(470, 150, 130, 290, 8, '#8C6A4F') + box(484, 164, 116, 276, 4, '#F2D8B4')) +
      child(joseph, 462, 630, -1, { ...joy, look: [0.8, 0.4], arms: [arm([70, -164], [92, -208], 'open'), arm([-46, -150], [0, -176])] }, 1.32) +
      table('#E2B581') + sheet(138, 424, -5, at(-30, 0, house, 0.9) + at(34, -8, sun, 0.8), 1.16) + at(296, 452, pot(0, 0, fan(all)), 1.2),
  ],
  repair: [
    room('#FBDCE2', '#E4B68A', shelf(300, 150)) + rug('#CFEBE4', '#86CBBE') +
      child(meera, 116, 560, 1, { ...sad, eyes: 'half', look: [0.5, 0.9], tilt: 10, arms: [arm([52, -150], [40, -108]), arm([-46, -150], [-20, -110])] }) +
      child(aarav, 486, 560, -1, { brows: 'worried', mouth: 'oh', eyes: 'wide', look: [0.7, 0.7], arms: [arm([58, -190], [30, -224]), hanging] }) +
      block(230, 576, 0, 34) + block(282, 540, 1, -20) + block(330, 586, 2, 12) + block(372, 544, 3, 48) + block(296, 590, 4, -40, 40) + block(256, 512, 2, 66, 40) +
      line('M226 470l-14 -16M300 458v-22M374 470l14 -16', '#FFFFFF', 7),
    room('#FBDCE2', '#E4B68A', shelf(300, 150)) + rug('#CFEBE4', '#86CBBE') +
      child(meera, 108, 566, 1, { ...joy, eyes: 'happy', look: [0.8, 0], arms: [arm([78, -176], [128, -206], 'pinch'), arm([20, -130], [88, -130])] }) +
      child(aarav, 492, 566, -1, { ...joy, look: [0.8, 0.1], arms: [arm([78, -150], [124, -166], 'open'), arm([20, -130], [88, -120])] }) +
      block(274, 574, 0) + block(326, 574, 3) + block(300, 526, 1) + block(302, 480, 2) + block(299, 434, 4) + block(304, 388, 0) + block(274, 336, 3, -8) + leaf(304, 342, 0.1, green[1], green[2]),
  ],
};
