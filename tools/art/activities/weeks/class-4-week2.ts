/** The children's newspaper of the lane, and the goat that swallowed an edition. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each, leaf } from '../../shapes';
import { aarav, arm, child, hanging, kabir, meera, zoya } from '../cast';
import { glad, moment, nani, plantPot, sad } from '../places';
import { papa, street, written } from '../street';
import { thing } from '../thing';

/**
 * Draws six scenes around a children's newspaper, each a sum of SVG strings passed to moment, with
 * later terms painted over earlier ones. Small helpers draw paper, ice, faces and plants at a
 * given point. The rumour scene is the one built from data: a table of x positions is first turned
 * into a flat list of points with their parents, then read twice, once for the lines and once for
 * the faces.
 */
const { leaf: green, honey, rose, cream, earth, sky, teal, violet } = inks;
const ink = '#2E2A3B';

/**
 * The faint box under the page is its shadow, shifted 2 right and 4 down. Everything shares one
 * size and turn, so the same page serves on the wall at 0.72 and as a torn-off bit at 0.3.
 */
const paper = (x: number, y: number, size = 1, turn = 0) =>
  at(x, y, box(-44, -54, 92, 116, 3, ink, 'opacity=".12"') + box(-46, -58, 92, 116, 3, cream[0]) + written(0, -38, 'LANE TIMES', 13) + box(-38, -30, 40, 34, 2, honey[1]) + path('M-36 2L-22 -16L-12 -6L-6 -12L0 2Z', green[2]) + line('M10 -26H38M10 -16H38M10 -6H32M-38 16H38M-38 27H38M-38 38H20', '#AEB4C6', 4), size, turn);
/**
 * Kept apart from the room because it is painted after the children, which puts them behind it.
 */
const desk = box(14, 132, 332, 12, 4, earth[2]) + box(30, 144, 12, 50, 0, earth[3]) + box(318, 144, 12, 50, 0, earth[3]);
const room = box(0, 0, 360, 190, 0, teal[0]) + box(0, 158, 360, 34, 0, earth[1]);

/**
 * Foot is where the block stands. The scene passes 148 for the ice and 150 for the dish, so the
 * block's lower edge, 2 below its foot, meets the middle of the plate.
 */
const ice = (x: number, foot: number) => at(x, foot, box(-24, -46, 50, 48, 9, sky[2]) + box(-24, -46, 44, 42, 9, sky[1]) + path('M-16 -16L4 -40H14L-8 -12Z', '#FFFFFF', 'opacity=".75"'));
const dish = (x: number, foot: number) => oval(x, foot + 4, 56, 10, '#AEB4C6') + oval(x, foot, 56, 9, '#E3E7EF') + oval(x, foot, 42, 6, sky[0]);
/**
 * Only a little of the ice shows: its box is painted over the jumper's front, then the collar,
 * painted last, covers the lower part of that box from about -54 down.
 */
const knitted = (x: number, foot: number) =>
  at(x, foot, path('M-30 -50Q-58 -44 -62 -12L-44 -8Q-42 -24 -30 -28ZM30 -50Q58 -44 62 -12L44 -8Q42 -24 30 -28Z', rose[3]) + path('M-32 -54Q0 -42 32 -54L34 2Q0 10 -34 2Z', rose[2]) + line('M-31 -34Q0 -24 31 -34M-32 -14Q0 -4 32 -14', cream[0], 5, 'stroke-dasharray="7 7"') + line('M-33 1Q0 9 33 1', rose[3], 6) + box(-16, -66, 32, 20, 7, sky[1]) + path('M-18 -54Q0 -46 18 -54V-48Q0 -38 -18 -48Z', rose[3]));

/**
 * Each row holds twice as many x positions as the one above: 1, 2, 4 and 8, or 15 in all. The
 * doubling is a rule, since the next line finds parents by halving an index.
 */
const told = [[180], [100, 260], [60, 140, 220, 300], [34, 76, 118, 160, 202, 244, 286, 328]] as const;
/**
 * Positions 0 and 1 of a row hang from parent 0, 2 and 3 from parent 1, and so on. For level 3, i
 * = 5: x is 244, y is 26 + 3 × 46 = 164, and the parent is index 2 of the row above, at 220. The
 * top face has no parent and gets null. The step of 46 is written again in the 'rumour' scene,
 * where a line starts at y - 46; change both together.
 */
const rounds = told.flatMap((row, level) => row.map((x, i) => ({ x, y: 26 + level * 46, from: level ? told[level - 1]![Math.floor(i / 2)]! : null })));
/**
 * Here i is the place in the whole flat list, so the five colours repeat across rows and each is
 * used three times among 15 faces.
 */
const small = (x: number, y: number, i: number) => dot(x, y, 14, [honey[1], teal[1], rose[1], violet[1], sky[1]][i % 5]!) + dot(x - 4.500, y - 2, 2, ink) + dot(x + 4.500, y - 2, 2, ink) + oval(x, y + 5, 3.400, 3.800, '#A5435C');

const goat = (x: number, y: number, size: number, flip = false) => thing('🐐', x, y, size, 0, flip);
/**
 * Positions are fixed for the one scene with the goat, around the legs of its table.
 */
const scraps = each([[196, 150, 20], [222, 164, -30], [252, 156, 60], [178, 168, 5]], ([x, y, turn]) => at(Number(x), Number(y), path('M-9 -6L4 -8L10 0L2 7L-8 5Z', cream[0]) + line('M-4 -2H4M-4 2H2', '#AEB4C6', 1.800), 1, Number(turn)));

/**
 * Rows are x, y, turn and length. Turns from 140 to 220 point the leaves downwards, while the
 * upright plants use turns around 0. The tones must be typed as a pair, because they are spread
 * into two separate colour arguments of leaf.
 */
const drooping = (tones: readonly [string, string]) =>
  line('M0 -36Q-4 -74 -28 -66T-52 -22M2 -36Q8 -86 32 -72T54 -18M0 -36Q0 -66 10 -48', green[2], 4) + [[-52, -24, 196, 30], [-36, -62, 220, 28], [54, -20, 166, 30], [40, -66, 140, 28], [10, -50, 170, 26]].map(([x, y, turn, long]) => leaf(x!, y!, long!, ...tones, turn, 0.44)).join('');

/**
 * People are varied by spreading a cast member or a mood and then naming what differs; the later
 * key wins, so an override placed before the spread would be lost. In 'rumour' the lines are
 * joined first and the faces second, which hides the line ends under the faces. In 'tulsi' the
 * fourth number of a row marks a yellow leaf: the four lowest, from -76 to -54, have it, and the
 * five above stay green.
 */
export default {
  newsroom: moment(
    room + paper(300, 62, 0.72, 5) + paper(234, 58, 0.72, -4) + line('M190 18H350', earth[2], 3) + child({ ...meera, skin: skins[2] }, 66, 196, 1, { ...glad, look: [0.7, 0.4], arms: [arm([50, -160], [84, -150], 'grip'), hanging] }, 0.5) + child({ ...kabir, skin: skins[3] }, 170, 196, -1, { mouth: 'laugh', eyes: 'happy', arms: [arm([52, -160], [70, -140], 'grip'), hanging] }, 0.48) + child({ ...zoya, skin: skins[0] }, 290, 196, -1, { look: [0.6, 0.5], arms: [arm([50, -156], [80, -144], 'pinch'), hanging] }, 0.46) +
      desk + at(116, 132, path('M-34 0L-26 -12H38L32 0Z', cream[0]) + line('M-18 -6H22', '#AEB4C6', 3)) + thing('crayon', 226, 124, 24, 40) + thing('📷', 40, 118, 30),
  ),
  ice: moment(box(0, 0, 360, 190, 0, '#FFE9B0') + dot(180, 34, 19, honey[1]) + dot(180, 34, 28, honey[1], 'opacity=".3"') + box(0, 140, 360, 50, 0, earth[1]) + dish(92, 150) + ice(92, 148) + dish(264, 150) + knitted(264, 148)),
  rumour: moment(box(0, 0, 360, 190, 0, cream[1]) + rounds.map(({ x, y, from }) => (from ? line(`M${from} ${y - 46}L${x} ${y}`, '#C9BFB2', 3) : '')).join('') + rounds.map(({ x, y }, i) => small(x, y, i)).join('')),
  goat: moment(street('#FFE9D6') + box(150, 106, 130, 10, 3, earth[2]) + line('M164 116V168M266 116V168', earth[3], 7) + box(160, 76, 112, 26, 4, cream[0]) + written(216, 95, 'LANE TIMES', 16) + scraps + goat(304, 116, 96) + paper(262, 134, 0.3, 24) + child({ ...meera, skin: skins[2] }, 48, 188, 1, { mouth: 'gasp', brows: 'worried', look: [0.9, 0], arms: [arm([46, -176], [30, -232], 'open'), arm([-46, -176], [-30, -232], 'open')] }, 0.48) + child({ ...kabir, skin: skins[0] }, 116, 188, 1, { mouth: 'oh', brows: 'up', look: [0.9, 0] }, 0.44)),
  'money-plant': moment(box(0, 0, 360, 190, 0, sky[0]) + box(0, 150, 360, 40, 0, earth[1]) + box(24, 30, 112, 76, 7, ink) + box(31, 37, 98, 60, 4, '#3B4A63') + box(66, 106, 28, 12, 2, ink) + box(40, 116, 80, 36, 4, earth[2]) + plantPot(206, 160, drooping([green[1], green[2]])) + child({ ...papa, skin: skins[3], moustache: '#8D94A8', glasses: '#343A72' }, 306, 200, -1, { ...sad, look: [0.7, 0.3], arms: [arm([52, -160], [84, -156], 'open'), hanging] }, 0.56)),
  tulsi: moment(
    box(0, 0, 360, 190, 0, '#FFF1DC') + box(0, 148, 360, 44, 0, earth[1]) + box(24, 22, 84, 70, 6, cream[0]) + box(31, 29, 70, 56, 4, sky[1]) + box(64, 26, 5, 62, 0, cream[0]) +
      plantPot(196, 172, line('M0 -36V-112M0 -56L-26 -78M0 -50L26 -72M0 -80L-18 -100M0 -78L20 -98', '#7A5A7E', 4) + [[0, -110, 0, 0], [-18, -98, -40, 0], [20, -96, 40, 0], [-8, -84, -64, 0], [10, -82, 62, 0], [-26, -76, -70, 1], [26, -70, 74, 1], [-14, -60, -100, 1], [14, -54, 104, 1]].map(([x, y, turn, old]) => leaf(x!, y!, 24, old ? honey[1] : green[1], old ? honey[2] : green[2], turn, 0.44)).join('')) +
      child(nani, 290, 196, -1, { brows: 'worried', look: [0.7, 0.3], arms: [arm([54, -164], [92, -176], 'open'), hanging] }, 0.5) + child({ ...aarav, skin: skins[3] }, 110, 196, 1, { mouth: 'oh', look: [0.8, 0.2] }, 0.42),
  ),
};
