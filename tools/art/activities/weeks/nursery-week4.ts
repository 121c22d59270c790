/** A morning at the market: scales, garlands, and a hungry goat. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at } from '../../shapes';
import { arm, child, hanging, kabir, stepping } from '../cast';
import { answer, framed, moment, nani } from '../places';
import { thing } from '../thing';

/**
 * Draws market pictures as strings of markup, with later pieces on top of earlier ones. The scenes
 * and their answers use the same helpers and colour tables, so a flower, bag or stripe looks alike
 * in both. Changing a table therefore changes the question and its answer together.
 */
const { leaf: green, honey, earth } = inks;

/**
 * `on-the-way` draws the left house again over the goat, so that the goat peeps out from behind
 * it. Change the house here and it must change there too.
 */
const street = box(0, 0, 360, 190, 0, '#DDF0FA') + path('M0 60H74V150H0ZM300 48H360V150H300Z', '#F6E7CD') + path('M0 54H78V66H0ZM296 42H360V54H296Z', '#E4CFAE') + box(20, 84, 28, 34, 4, '#A9D6EF') + box(318, 76, 28, 34, 4, '#A9D6EF') + path('M0 144Q180 134 360 144V190H0Z', '#E8C79E');

const bags = { red: ['#E2657A', '#B93F57'], blue: ['#6BAFD8', '#3A7CAA'], green: ['#8FC56B', '#5B9A4B'] } as const;
/** A cloth bag that hangs from (x, y). */
const bag = (x: number, y: number, colour: keyof typeof bags, size = 1, full = '', wide = 1) =>
  at(x, y, line('M-15 24Q-13 0 0 0T15 24', bags[colour][1], 5) + full + path(`M${-26 * wide} 22H${26 * wide}L${30 * wide} 70Q${30 * wide} 80 ${20 * wide} 80H${-20 * wide}Q${-30 * wide} 80 ${-30 * wide} 70Z`, bags[colour][0]) + path(`M${14 * wide} 22H${26 * wide}L${30 * wide} 70Q${30 * wide} 80 ${20 * wide} 80H${10 * wide}Z`, bags[colour][1], 'opacity=".6"'), size);

const tomato = (x: number, y: number, r: number) => at(x, y, dot(0, 0, 20, '#C93B35') + dot(-2, -2, 17.500, '#EA5B4C') + path('M0 -20L4 -13L13 -15L7 -8L10 -2L0 -6L-10 -2L-7 -8L-13 -15L-4 -13Z', green[2]), r / 20);
/**
 * Takes the middles of the tomatoes. At 31 apart, four of radius 16 touch and span 93 between the
 * outer middles; three at 60 apart span 120, so the longer row holds fewer.
 */
const tomatoes = (...places: readonly number[]) => framed(160, 76, box(2, 48, 156, 20, 7, earth[2]) + box(2, 48, 156, 8, 4, earth[1]) + places.map((x) => tomato(x, 34, 16)).join(''));

/** The heavier side sinks: `tilt` is how far the right pan hangs lower. */
const scales = (tilt: number, left: string, right: string, reach = 76) => {
  // (x, y) is the beam's end. The load comes before the dish, whose front then hides the load's
  // foot.
  const pan = (x: number, y: number, load: string) => at(x, y, line('M0 0L-34 46M0 0L34 46', '#8D94A8', 3) + load + path('M-42 46H42Q34 66 0 66T-42 46Z', honey[2]) + path('M-42 46H20Q10 62 -8 65Q-34 62 -42 46Z', honey[1]));
  // y grows downwards, so a tilt of 20 puts the left end at -20, higher, and the right at 20,
  // lower. The pans reach 42 past the beam's ends: 56 + 42 = 98, which just fits half of a frame
  // 200 wide.
  return box(-6, -16, 12, 116, 4, earth[3]) + path('M-36 104Q0 88 36 104V110H-36Z', earth[3]) + line(`M${-reach} ${-tilt}L${reach} ${tilt}`, earth[2], 9) + dot(0, 0, 10, honey[2]) + pan(-reach, -tilt, left) + pan(reach, tilt, right);
};
/** Pale, so that nobody takes it for a leaf beside the brown potato. */
const feather = at(0, 32, path('M-34 20C-34 -4 -6 -34 34 -36C36 -6 6 22 -22 18Z', '#8CC6E2') + path('M-34 20C-34 -4 -6 -34 34 -36Q6 -14 -34 20Z', '#C9E8F6') + line('M-42 26Q-10 -6 26 -30M-10 -4l-2 -14M6 -16l0 -11M-6 2l16 2M10 -12l14 0', '#4E93BC', 2.4), 0.78);
/**
 * `y` is the rim of the dish. The middle goes 0.42 of the size above it, not half, so the thing
 * sinks in a little: about 5 for a melon of 62.
 */
const onPan = (name: string, size: number, y = 46) => thing(name, 0, y - size * 0.42, size);

const flowers = { orange: ['#E9782B', '#F79A45'], yellow: ['#E9A820', '#FBCB4C'], pink: ['#DC5F8A', '#F08FB0'] } as const;
/**
 * Drawn for a radius of 19 and then scaled. The outer petals reach 14 + 6.4 = 20.4, so `r` 46
 * really takes up about 49.
 */
const marigold = (x: number, y: number, colour: keyof typeof flowers, r = 19) => {
  // Spreads the petals evenly around a circle. Ten at radius 14 lie about 8.7 apart, less than a
  // petal's width of 12.8, so they overlap and leave no gaps.
  const ring = (count: number, radius: number, petal: number, tone: string) => Array.from({ length: count }, (_, i) => (i * 2 * Math.PI) / count).map((turn) => dot(Math.cos(turn) * radius, Math.sin(turn) * radius, petal, tone)).join('');
  return at(x, y, ring(10, 14, 6.4, flowers[colour][0]) + dot(0, 0, 14, flowers[colour][0]) + ring(8, 8, 5, flowers[colour][1]) + dot(0, 0, 6, flowers[colour][1]) + dot(0, 0, 3, flowers[colour][0]), r / 19);
};

/**
 * Eight stripes of 40 run from x 20 to 340. The hole is at index 4, where red would come in turn.
 * `stripe` has no entry for it, so the awning must test for it first.
 */
const stripes = ['red', 'white', 'red', 'white', 'hole', 'white', 'red', 'white'] as const;
const stripe = { red: ['#E2657A', '#C14A60'], white: ['#FFFDF8', '#E9E2D6'] } as const;
/**
 * The shade repeats the lower 16 of the stripe, curve included, so both paths must keep the same
 * end.
 */
const scallop = (x: number, [tone, shade]: readonly [string, string]) => path(`M${x} 34H${x + 40}V86Q${x + 40} 102 ${x + 20} 102T${x} 86Z`, tone) + path(`M${x} 86H${x + 40}Q${x + 40} 102 ${x + 20} 102T${x} 86Z`, shade);
const patch = (colour: keyof typeof stripe) => answer(box(0, 0, 160, 160, 24, '#CFEBE4') + box(34, 22, 92, 116, 10, '#2E2A3B', 'opacity=".12"') + box(30, 18, 92, 116, 10, stripe[colour][1]) + box(30, 18, 88, 110, 10, stripe[colour][0]));

const goat = (x: number, y: number, size: number, flip = true) => thing('🐐', x, y, size, 0, flip);
/**
 * Goes into a bag between its handle and its front, so the lower ends are hidden and the tops
 * show.
 */
const greens = thing('🥕', -10, 8, 34, 150) + thing('🌿', 12, 8, 34, 10);

/**
 * The garland's flowers follow the rope's own curve, which sinks 68 from 40 to 108 at x 180. The
 * first, at x 46, gets 40 + 68 * (1 - (134 / 156) ** 2) + 2, about 60. The question mark is at 46
 * + 6 * 45 = 316, the seventh place, where orange comes in turn.
 */
export default {
  lemons: moment(
    street + child(nani, 76, 188, 1, { brows: 'up', mouth: 'oh', look: [0.6, 0.8], arms: [arm([50, -160], [66, -124], 'grip'), hanging] }, 0.46) + bag(108, 122, 'green', 0.74) + oval(116, 176, 8, 5, '#3B6E3C') +
      thing('🍋', 166, 172, 30) + thing('🍋', 226, 160, 30, 70) + thing('🍋', 286, 158, 30, 130) + line('M138 166q6 -4 10 0M196 156q6 -5 12 -1M256 152q6 -5 12 -1', '#FFFFFF', 3.4) + thing('basket', 318, 156, 54),
  ),
  'close-together': tomatoes(34, 65, 96, 127),
  'far-apart': tomatoes(20, 80, 140),
  'on-the-scales': moment(street + at(180, 62, scales(20, onPan('🍋', 30), onPan('🍉', 62)))),
  'feather-down': framed(200, 136, at(100, 24, scales(-18, feather, onPan('🥔', 46), 56))),
  'potato-down': framed(200, 136, at(100, 24, scales(18, feather, onPan('🥔', 46), 56))),
  'two-bags': moment(
    street + child(kabir, 180, 186, 1, { look: [-0.7, 0.7], tilt: -12, brows: 'worried', mouth: 'bite', head: [-12, -256], neck: [-10, -204], arms: [arm([48, -214], [88, -236], 'grip'), arm([-58, -150], [-66, -92], 'grip')] }, 0.5) +
      bag(148, 134, 'red', 0.66, '', 1.26) + bag(226, 68, 'blue', 0.62),
  ),
  'red-bag': answer(bag(80, 26, 'red', 1.4)),
  'blue-bag': answer(bag(80, 26, 'blue', 1.4)),
  garland: moment(
    street + line('M24 40Q180 176 336 40', green[3], 4) + (['orange', 'yellow', 'orange', 'yellow', 'orange', 'yellow'] as const).map((colour, i) => marigold(46 + i * 45, 40 + 68 * (1 - ((46 + i * 45 - 180) / 156) ** 2) + 2, colour, 23)).join('') +
      dot(316, 57, 23, '#FFFFFF') + '<text x="316" y="69" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="34" fill="#5B4494">?</text>',
  ),
  ...Object.fromEntries((['orange', 'yellow', 'pink'] as const).map((colour) => [`${colour}-flower`, framed(160, 108, marigold(80, 54, colour, 46))])),
  awning: moment(
    street + box(28, 30, 8, 156, 3, earth[3]) + box(324, 30, 8, 156, 3, earth[3]) + box(22, 138, 316, 48, 6, earth[2]) + box(22, 138, 316, 10, 5, earth[1]) + thing('🍅', 70, 128, 30) + thing('🍅', 96, 128, 30) + thing('🥕', 132, 126, 32) + thing('🍋', 166, 128, 28) +
      stripes.map((colour, i) => (colour === 'hole' ? path(`M${20 + i * 40} 34H${60 + i * 40}V44L${50 + i * 40} 50L${42 + i * 40} 42L${32 + i * 40} 52L${20 + i * 40} 44Z`, '#C9B79A') : scallop(20 + i * 40, stripe[colour]))).join('') + box(16, 28, 328, 10, 5, earth[3]) + goat(270, 130, 84, false),
  ),
  'red-patch': patch('red'),
  'white-patch': patch('white'),
  'on-the-way': moment(
    street + goat(82, 108, 82) + path('M0 60H74V150H0Z', '#F6E7CD') + path('M0 54H78V66H0Z', '#E4CFAE') + box(20, 84, 28, 34, 4, '#A9D6EF') +
      child(nani, 236, 186, 1, { legs: stepping, eyes: 'happy', mouth: 'smile', arms: [hanging, arm([-56, -160], [-78, -122], 'grip')] }, 0.46) + bag(200, 128, 'blue', 0.64, greens),
  ),
  munch: moment(
    street + child(nani, 236, 186, 1, { legs: stepping, mouth: 'smile', arms: [hanging, arm([-56, -160], [-78, -122], 'grip')] }, 0.46) + bag(200, 128, 'blue', 0.64, greens) + goat(120, 138, 92) + thing('🥕', 164, 130, 30, 60),
  ),
  'full-bag': answer(bag(80, 34, 'blue', 1.3, greens)),
  'empty-bag': answer(bag(80, 34, 'blue', 1.3) + thing('🍃', 40, 138, 22, 40)),
  'on-her-head': answer(child(nani, 76, 156, 1, { legs: stepping, eyes: 'happy', mouth: 'smile', arms: [arm([58, -228], [30, -318], 'open'), hanging] }, 0.33) + bag(78, 12, 'blue', 0.46, greens) + goat(134, 126, 50, false)),
  'behind-her': answer(child(nani, 108, 156, 1, { legs: stepping, eyes: 'happy', mouth: 'smile', arms: [hanging, arm([-56, -150], [-86, -90], 'grip')] }, 0.36) + bag(68, 116, 'blue', 0.46, greens) + goat(28, 126, 50)),
};
