/** Nani packs a picnic: rotis, fruit, bangles, and a cat who hides. */
import { skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each } from '../../shapes';
import { arm as limb } from '../../stories/figure';
import { child, hanging, kabir, meera, squatting } from '../cast';
import { answer, framed, glad, holdsUp, moment, nani } from '../places';
import { thing } from '../thing';

/**
 * Draws kitchen scenes and their answers as strings of markup, with later pieces on top of earlier
 * ones. The backdrop comes in two parts, wall and counter, so that people drawn between them seem
 * to stand behind the counter. Rotis, laddus, bangles and the pot have helpers that work around a
 * middle or a foot, and scenes scale and place the result. Puzzle scenes and their answers share
 * these pieces and the stances, so they match.
 */
const asha = { ...meera, skin: skins[4] };

const dough = ['#F3DDB2', '#E2BF86', '#C98F52'] as const;
/**
 * Six tiles, 56 wide with gaps of 6. Starting at -6 makes the last one end exactly at 5 * 62 - 6 +
 * 56 = 360.
 */
const tiles = box(0, 0, 360, 190, 0, '#FFF1D6') + [0, 1, 2, 3, 4, 5].map((i) => box(i * 62 - 6, 8, 56, 38, 5, i % 2 ? '#FDE3BF' : '#FBD9CE')).join('');
/**
 * Kept apart from the wall, so that a scene can put people before it in the sum and have their
 * legs hidden.
 */
const counter = box(0, 116, 360, 80, 0, '#D9A670') + box(0, 112, 360, 9, 0, '#EBC08D');
const kitchen = tiles + counter;
/**
 * `food` is drawn last and in the plate's own units, so it grows with the plate. It should fit the
 * hollow, which is 34 to either side.
 */
const plate = (x: number, y: number, size: number, food = '') => at(x, y, oval(0, 5, 44, 17, '#2E2A3B', 'opacity=".14"') + oval(0, 0, 44, 17, '#AEB4C6') + oval(0, -2, 42, 15, '#E3E7EF') + oval(0, -1, 34, 11, '#C8CEDB') + food, size);
const spots = each([[-14, -8, 5], [10, -14, 4], [16, 8, 6], [-6, 14, 4], [-20, 10, 3]], ([x, y, r]) => dot(x, y, r, dough[2], 'opacity=".55"'));
/**
 * The roti lying flat, for a plate: the lighter top is 2 higher than the edge, which leaves a rim
 * showing at the front.
 */
const flatRoti = oval(0, -4, 30, 10, dough[1]) + oval(0, -6, 30, 9.4, dough[0]) + oval(-9, -8, 5, 1.8, dough[2], 'opacity=".6"') + oval(10, -5, 6, 2, dough[2], 'opacity=".6"') + oval(4, -10, 3, 1.2, dough[2], 'opacity=".6"');

/** A roti seen from above: `shape` is drawn around the middle. */
const roti = (shape: string, more = '') => path(shape, dough[1]) + path(shape, dough[0], 'transform="translate(-1.600 -2) scale(.95)"') + more;
/**
 * A circle as path data, since `roti` takes a path. SVG leaves out an arc that ends where it
 * began, so this one stops 0.1 short and Z closes the gap.
 */
const round = 'M0 -50A50 50 0 1 1 -0.100 -50Z';
/**
 * `inside` is drawn around the middle and enlarged 1.24 times: a roti of radius 50 becomes 62,
 * well within the pan's 84.
 */
const pan = (inside: string) => moment(box(0, 0, 360, 190, 0, '#FBD9CE') + box(250, 84, 120, 22, 10, '#4B4A5E') + dot(180, 95, 92, '#3A394B') + dot(178, 93, 84, '#55546A') + at(178, 94, inside, 1.24));

const melon = path('M-60 0A60 56 0 1 0 60 0A60 56 0 1 0 -60 0Z', '#3F8A4C') + path('M-56 -4A56 50 0 1 1 52 -10Q44 36 -8 48Q-50 40 -56 -4Z', '#58A862') + line('M-34 -44Q-58 0 -34 44M-6 -54Q-20 0 -6 54M24 -50Q30 0 24 50', '#2F6E3C', 8);
/**
 * Skin and white are rings of 7, as the discs shrink from 58 to 51 to 44. `more` lies on the
 * flesh, so keep it within 44 of the middle.
 */
const half = (skin: string, white: string, flesh: string, more: string) => dot(0, 0, 58, skin) + dot(0, 0, 51, white) + dot(0, 0, 44, flesh) + more;
/**
 * The transform works from right to left: a piece is first moved up by `radius`, then swung around
 * the middle, so its top points outwards. Nine orange segments come 360 / 9 = 40 degrees apart.
 */
const around = (count: number, radius: number, draw: (turn: number) => string) => Array.from({ length: count }, (_, i) => (i * 360) / count).map((turn) => `<g transform="rotate(${turn}) translate(0 ${-radius})">${draw(turn)}</g>`).join('');
/** Three dark eyes, and a tuft where it hung. */
const coconut =
  path('M-14 -46Q-10 -66 -20 -72M-2 -48Q-2 -66 -4 -76M10 -46Q10 -64 20 -72', 'none', 'stroke="#B58A5E" stroke-width="6"') + path('M0 -54C34 -54 54 -28 54 4C54 36 30 56 0 56C-30 56 -54 36 -54 4C-54 -28 -34 -54 0 -54Z', '#6F4C30') + path('M-2 -50C28 -50 46 -28 46 0C46 30 22 48 -6 48C-34 48 -50 30 -50 2C-50 -28 -32 -50 -2 -50Z', '#8A6040') +
  each([[-36, -12, 26], [-30, 14, 22], [-12, 34, 10], [16, 36, -8], [34, 12, -22], [36, -14, -26], [-24, -34, 34], [24, -36, -34], [0, 20, 0], [-44, 6, 18]], ([x, y, turn]) => at(x, y, line('M0 -7V7M6 -3V8', '#B58A5E', 3), 1, -turn)) + dot(-11, -14, 6.5, '#3E2A1C') + dot(11, -14, 6.5, '#3E2A1C') + dot(0, 3, 6.5, '#3E2A1C');

const bangles = { red: ['#E2657A', '#B93F57'], gold: ['#FBC95A', '#D08A22'] } as const;
/** Half of it runs behind the arm. */
const bangleOn = (x: number, colour: keyof typeof bangles, half: 'behind' | 'before') =>
  half === 'behind' ? line(`M${x} 56A13 39 0 0 0 ${x} 134`, bangles[colour][1], 9) : line(`M${x} 56A13 39 0 0 1 ${x} 134`, bangles[colour][1], 11) + line(`M${x - 1} 57A13 38 0 0 1 ${x - 1} 132`, bangles[colour][0], 6.5);
/**
 * Call it twice, with 'behind' before the arm and 'before' after it, so that the arm runs through
 * the rings. Both halves come from one list and meet. The five stand at x 74 to 194, red first and
 * last, so gold is next.
 */
const worn = (half: 'behind' | 'before') => (['red', 'gold', 'red', 'gold', 'red'] as const).map((colour, i) => bangleOn(74 + i * 30, colour, half)).join('');
/**
 * The lighter ring is narrower and shifted up to the left, so more of the dark edge shows at the
 * lower right.
 */
const bangle = (colour: keyof typeof bangles) => answer(`<circle cx="80" cy="80" r="50" fill="none" stroke="${bangles[colour][1]}" stroke-width="20"/><circle cx="79" cy="78.500" r="50" fill="none" stroke="${bangles[colour][0]}" stroke-width="13"/>` + line('M42 48Q54 34 70 30', '#FFFFFF', 4, 'opacity=".7"'));

const laddu = (x: number, y: number, r: number) => at(x, y, dot(0, 0, 20, '#D98A24') + dot(-1.6, -2, 18, '#F2AE3D') + each([[-8, -8], [2, -12], [8, -3], [-3, 0], [-11, 3], [5, 8], [-4, 11]], ([dx, dy]) => dot(dx, dy, 2.6, '#FBD27A')), r / 20);
/**
 * The laddu's middle is 0.8 of its radius above the plate's, so both sizes seem to rest on it: 42
 * is lifted by 33.6, and 18 by 14.4.
 */
const onePlate = (r: number) => answer(oval(80, 126, 64, 20, '#AEB4C6') + oval(80, 122, 62, 18, '#E3E7EF') + oval(80, 122, 50, 13, '#C8CEDB') + laddu(80, 122 - r * 0.8, r));

/**
 * `as const` keeps 'smile' as that exact word; otherwise its type would widen to any string.
 */
const down = { ...squatting, mouth: 'smile' } as const;
const up = { ...glad, arms: holdsUp } as const;

/**
 * `back` comes between the dark opening and the front wall, so whatever is passed there seems to
 * be inside. A cat at -92 shows its upper part, and the wall hides the rest. The lid goes in the
 * same way, with its lower edge tucked behind the rim.
 */
const pot = (x: number, foot: number, back: string, size = 1) => at(x, foot, oval(0, 2, 62, 8, '#2E2A3B', 'opacity=".14"') + oval(0, -74, 58, 14, '#7E879B') + back + path('M-60 -74Q0 -52 60 -74L54 -10Q50 0 38 0H-38Q-50 0 -54 -10Z', '#AEB4C6') + path('M-60 -74Q-20 -58 14 -62Q4 -30 12 0H-38Q-50 0 -54 -10Z', '#DCE1EA') + line('M-62 -52H-74V-36H-58M62 -52H74V-36H58', '#8D94A8', 6), size);
const lid = oval(0, -76, 62, 12, '#8D94A8') + path('M-60 -78Q0 -104 60 -78Q0 -66 -60 -78Z', '#DCE1EA');
const floor = box(0, 0, 160, 160, 24, '#FFF1D6') + path('M0 118H160V136Q160 160 136 160H24Q0 160 0 136Z', '#EBC08D');

/** Each one can be counted, even at the size of an answer. */
const rotis = (count: number) => framed(160, 84, Array.from({ length: count }, (_, i) => at(80 + (i - (count - 1) / 2) * 39, 42, roti(round, spots), 0.36)).join(''));

/**
 * In `rolling`, two more arms come after the counter, so that the hands reach over it; their
 * shoulders at x 160 and 204 are set by hand around Kabir's 182 and must move with him. In
 * `laddus`, big ones have their middle at 124 and small ones at 138, so that both end near 150;
 * the crumbs mark the place of a small one. `four-plates` gives a roti to even places, so two
 * plates stay empty. `exercise` goes down, up, down, up, which makes `down` next.
 */
export default {
  'two-rotis': rotis(2),
  'three-rotis': rotis(3),
  'four-rotis': rotis(4),
  'three-plates': moment(tiles + child(asha, 66, 196, 1, { look: [0.4, 0.8], mouth: 'smile' }, 0.5) + child(nani, 180, 206, 1, { eyes: 'happy', mouth: 'smile', look: [0, 0.5] }, 0.56) + child(kabir, 294, 196, -1, { look: [0.4, 0.8], mouth: 'laugh' }, 0.5) + counter + [66, 180, 294].map((x) => plate(x, 152, 1.06)).join('')),
  'thirsty-nani': moment(
    tiles + dot(318, 40, 22, '#FBC95A') + child(nani, 132, 212, 1, { mouth: 'gasp', brows: 'worried', look: [0.7, 0.6] }, 0.62) + counter +
      at(248, 146, oval(2, 19, 40, 6, '#2E2A3B', 'opacity=".14"') + path('M-34 -14L30 -20V20L-34 14Q-40 0 -34 -14Z', '#AEB4C6') + path('M-34 -14L30 -20V-4L-37 -2Q-37 -8 -34 -14Z', '#E3E7EF') + oval(30, 0, 8, 20, '#7E879B') + oval(31, 0, 5.500, 16, '#55546A')),
  ),
  rolling: moment(
    tiles + child(nani, 66, 206, 1, { look: [0.8, 0.5], eyes: 'happy', mouth: 'smile' }, 0.54) + child(asha, 298, 194, -1, { look: [0.8, 0.6], mouth: 'laugh', brows: 'up' }, 0.5) +
      child(kabir, 182, 200, 1, { look: [0.1, 0.9], mouth: 'bite', arms: [hanging, hanging] }, 0.58) + dot(196, 62, 4, '#FFFFFF', 'opacity=".8"') + counter +
      oval(182, 154, 74, 22, '#A86C42') + oval(182, 150, 74, 21, '#C98D5E') + path('M128 144L140 150Q180 128 222 150L238 142Q240 166 182 168Q124 166 128 144Z', dough[0]) +
      limb(kabir, [160, 94], { elbow: [142, 112], hand: [140, 138], holds: 'grip' }, 0.58) + limb(kabir, [204, 94], { elbow: [224, 112], hand: [226, 138], holds: 'grip' }, 0.58) +
      line('M116 146H250', '#8A5A36', 7) + line('M138 146H228', '#E2B581', 15) + line('M138 143H228', '#F0CFA2', 5),
  ),
  'four-plates': moment(kitchen + [50, 137, 224, 311].map((x, i) => plate(x, 152, 0.92, i % 2 ? '' : flatRoti)).join('')),
  melon: moment(kitchen + at(166, 96, melon, 1.1) + at(286, 128, line('M0 0L44 -20', '#8A5A36', 13) + path('M-70 30Q-46 2 2 -10L8 4Q-20 26 -70 30Z', '#C8CEDB'))),
  'melon-inside': answer(at(80, 80, half('#3F8A4C', '#DDF0C8', '#EF6A62', around(7, 26, () => path('M0 -7Q6 3 0 6Q-6 3 0 -7Z', '#3E2A2A')) + dot(0, 0, 3, '#3E2A2A')), 1.16)),
  'orange-inside': answer(at(80, 80, half('#EE8C26', '#FFF1D2', '#FFF1D2', around(9, 24, () => path('M0 18Q-16 -8 -9 -18Q0 -22 9 -18Q16 -8 0 18Z', '#F9A63C'))), 1.16)),
  coconut: answer(at(80, 88, coconut, 1.12)),
  peel: moment(kitchen + at(180, 138, path('M-6 -34Q6 -40 12 -32Q52 -26 92 12Q96 22 84 20Q44 6 16 -4Q34 22 30 44Q24 52 18 42Q10 16 0 0Q-30 10 -72 34Q-86 38 -82 26Q-46 -16 -6 -34Z', '#E2A92F') + path('M-6 -34Q6 -40 12 -32Q50 -24 84 8Q40 -10 8 -16Q-36 -2 -78 28Q-46 -16 -6 -34Z', '#FBD35F') + box(-4, -50, 13, 20, 4, '#8A6A2A'))),
  arm: moment(
    box(0, 0, 360, 190, 0, '#CFEBE4') + worn('behind') + limb({ ...nani, sleeveLength: 0.16 }, [-30, 95], { elbow: [130, 95], hand: [286, 95], holds: 'open' }, 2.5) +
      worn('before') + '<text x="236" y="50" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="40" fill="#24695F">?</text>',
  ),
  'red-bangle': bangle('red'),
  'gold-bangle': bangle('gold'),
  exercise: moment(kitchen + child(asha, 34, 188, 1, down, 0.42) + child(kabir, 104, 188, 1, up, 0.42) + child(asha, 174, 188, 1, down, 0.42) + child(kabir, 244, 188, 1, up, 0.42) + '<text x="322" y="150" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="64" fill="#FFFFFF">?</text>'),
  down: answer(child(asha, 74, 150, 1, down, 0.6)),
  up: answer(child(asha, 74, 154, 1, up, 0.46)),
  laddus: moment(kitchen + oval(150, 152, 146, 24, '#AEB4C6') + oval(150, 148, 144, 22, '#E3E7EF') + oval(150, 148, 130, 16, '#C8CEDB') + laddu(42, 124, 25) + laddu(84, 138, 12) + laddu(126, 124, 25) + line('M156 142q6 4 12 0M176 146q5 3 9 0', '#D98A24', 4) + laddu(218, 124, 25) + laddu(260, 138, 12) + thing('cat', 326, 110, 86)),
  'big-laddu': onePlate(42),
  'small-laddu': onePlate(18),
  'cat-roti': pan(roti('M-42 -58L-18 -45Q0 -50 18 -45L42 -58Q46 -38 44 -20Q52 -6 48 12Q38 44 0 44T-48 12Q-52 -6 -44 -20Q-46 -38 -42 -58Z', spots)),
  'dough-face': pan(roti(round, dot(-17, -8, 5, '#6F4C30') + dot(17, -8, 5, '#6F4C30') + path('M-6 6Q0 3 6 6Q4 13 0 14Q-4 13 -6 6Z', '#C9647A') + line('M-12 20Q-5 25 0 19Q5 25 12 20', '#8A5A36', 3.4))),
  'long-ears': answer(at(80, 86, [-1, 1].map((side) => `<g transform="translate(${side * 30} 0) rotate(${side * 10})">${path('M-17 60C-26 8 -22 -50 0 -66C22 -50 26 8 17 60Z', dough[1]) + path('M-16 56C-24 8 -21 -48 -2 -63C16 -48 20 8 12 56Z', dough[0])}</g>`).join(''))),
  'round-ears': answer([-1, 1].map((side) => dot(80 + side * 34, 84, 26, dough[1]) + dot(79 + side * 34, 82, 23, dough[0])).join('')),
  bitten: pan(`<g transform="rotate(-16)">${roti('M14 -48A50 50 0 1 0 40 32Q33 34 29 28Q20 30 16 21Q6 19 7 9Q-1 3 4 -6Q-1 -15 6 -22Q4 -33 13 -36Z', each([[-30, -14, 5], [-24, 14, 6], [-8, 34, 4]], ([x, y, r]) => dot(x, y, r, dough[2], 'opacity=".55"')))}</g>`),
  'in-the-pot': answer(floor + pot(80, 144, thing('🐱', 0, -92, 78))),
  'on-the-pot': answer(floor + pot(80, 148, lid, 0.84) + thing('cat', 80, 52, 74)),
  'beside-the-pot': answer(floor + pot(54, 140, lid, 0.68) + thing('cat', 124, 108, 66)),
  'under-the-chair': answer(floor + thing('chair', 78, 58, 188) + thing('cat', 96, 122, 62)),
  'on-the-chair': answer(floor + thing('chair', 78, 58, 188) + thing('cat', 84, 42, 66)),
  'things-hidden': moment(kitchen + thing('chair', 86, 110, 150) + thing('ball', 96, 160, 36) + thing('book-single', 92, 96, 40) + pot(260, 168, thing('spoon', 18, -96, 64, -46), 0.9)),
};
