/** In the garden: a ladybird’s dots, a snail’s silver trail, beds and wings, and monkeys with caps. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { darkHair } from '../../people';
import { at, cloud, each, leaf, shadow } from '../../shapes';
import { face } from '../../stories/face';
import type { Person } from '../../stories/figure';
import { arm, child, hanging, kabir, squatting, type Stance } from '../cast';
import { answer, lowAnswer, moment, outdoors } from '../places';
import { thing } from '../thing';

/**
 * Draws garden pictures as strings of markup and exports them under their names. Helpers take a
 * place, size or colours and return a piece; pieces are joined with +, and a later piece lies on
 * top of an earlier one, so the order of a sum is its depth. Backdrops such as the garden and the
 * orchard are built once on loading, so whatever they use must stand above them.
 */
const { leaf: green, honey, rose, earth, cream, violet } = inks;
/**
 * Measured from the ladybird's middle before she is scaled. Nothing keeps spots apart or on her
 * back, so choose places with room for a dot 8.5 in radius.
 */
type Spot = readonly [x: number, y: number];

/**
 * `y` is the line the digits stand on, not their middle. Callers go about a third of the font size
 * lower: a flower's heart at -78 has its number, size 34, at -66.
 */
const number = (value: string, x: number, y: number, size: number) => `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${violet[3]}">${value}</text>`;

/** Seen from above, her head to the right. */
const ladybird = (x: number, y: number, size: number, dots: readonly Spot[]) =>
  at(x, y, line('M60 -12Q78 -26 84 -38M60 12Q78 26 84 38', '#2E2A3B', 4) + each([[-34, 1], [0, 1], [34, 1]], ([dx]) => line(`M${dx} -44l-7 -16M${dx} 44l-7 16`, '#2E2A3B', 6)) + dot(54, 0, 27, '#2E2A3B') + dot(62, -14, 6.500, '#FFFFFF') + dot(62, 14, 6.500, '#FFFFFF') + oval(-4, 0, 62, 52, '#C3473D') + oval(-6, -3, 57, 47, '#EF6A58') + line('M-64 0H56', '#8E2F2A', 4) + dots.map(([dx, dy]) => dot(dx, dy, 8.500, '#2E2A3B')).join(''), size);

const meadow = (light: string) => box(0, 0, 360, 190, 0, light);
/**
 * Nine petals turned by 40 degrees make the full 360. Nine is odd, so the first and last petals,
 * which are neighbours, share a tone.
 */
const house = (x: number, value: string, tone: readonly [string, string]) =>
  at(x, 170, shadow(0, 0, 34) + line('M0 0V-48', green[2], 8) + leaf(0, -14, 34, green[1], green[2], -62) + leaf(0, -14, 34, green[1], green[2], 62) + Array.from({ length: 9 }, (_, i) => at(0, -78, oval(0, -30, 12, 18, tone[i % 2]!), 1, i * 40)).join('') + dot(0, -78, 25, cream[0]) + number(value, 0, -66, 34));

/**
 * The spiral is one line of three arcs, the second and third starting where the last one ended, so
 * moving an inner end point bends two arcs.
 */
const shell = (x: number, y: number) => dot(x, y, 27, '#B9603F') + dot(x - 2, y - 2, 24, '#E0916B') + line(`M${x + 14} ${y + 10}A18 18 0 1 1 ${x + 12} ${y - 12}A12 12 0 1 1 ${x - 8} ${y + 4}A7 7 0 1 1 ${x + 4} ${y - 4}`, '#8F4630', 4);
/**
 * Kept apart from the shell, because the answers also show the snail without it and the shell
 * alone.
 */
const body = path('M-52 2Q-44 -12 -20 -12H22Q34 -14 36 -30Q38 -44 50 -44Q62 -42 60 -26Q56 2 34 4H-40Q-50 4 -52 2Z', '#E8C79E') + line('M46 -42L40 -60M56 -42L62 -58', '#E8C79E', 5) + dot(40, -62, 5, '#2E2A3B') + dot(62, -60, 5, '#2E2A3B') + line('M50 -22q5 3 9 -2', '#8F4630', 2.600);
/**
 * `way` changes the sign of the width scale alone: -1 at size 0.56 gives [-0.56, 0.56], a mirror
 * image that still stands upright.
 */
const snail = (x: number, y: number, size: number, way: 1 | -1 = 1) => at(x, y, shadow(0, 4, 56, 6) + body + shell(-6, -30), [way * size, size]);
/**
 * The same path is drawn 9 wide and then 5, leaving a darker rim of 2 on both sides.
 */
const silver = (d: string) => line(d, '#B9C6D8', 9) + line(d, '#F2F8FC', 5);
const soil = '#C99A6B';
/**
 * The last strip repeats the soil's upper curve and closes 8 lower, so the two curves must change
 * together.
 */
const garden = meadow('#DDF0FA') + path('M0 40Q90 26 190 38T360 34V190H0Z', green[0]) + path('M0 74Q170 58 360 74V190H0Z', soil) + path('M0 74Q170 58 360 74V82Q170 66 0 82Z', '#B98553');
/**
 * The bites are dots of soil colour, not real gaps, so the leaf has to stand in front of soil. In
 * `morning` the topmost bite reaches up to 112 - 24.5 * 1.3, about 80, still below the soil's edge
 * near 67.
 */
const nibbled = (x: number, y: number) => at(x, y, path('M0 40C-46 24 -50 -26 -8 -44C40 -40 50 18 0 40Z', green[1]) + path('M0 40C18 6 12 -20 -8 -44C40 -40 50 18 0 40Z', green[2]) + line('M-2 42Q2 0 -7 -36', green[0], 3) + each([[-20, -8, 9], [16, 8, 8], [-12, 18, 6], [12, -18, 6.500]], ([dx, dy, r]) => dot(dx, dy, r, soil)));
/**
 * The soil follows the card's corners of 22 (160 - 22 = 138, 214 - 22 = 192); with square corners
 * it would stick out past them.
 */
const ground = (inside: string) => lowAnswer(inside, box(0, 0, 214, 160, 22, green[0]) + path('M0 116Q107 108 214 116V138Q214 160 192 160H22Q0 160 0 138Z', soil));

/**
 * An odd row + place gives 🥬, an even one 🥕. Row 1, place 2 is a bare patch at (46 + 2 * 67, 32 +
 * 60) = (180, 92); its sum is 3, so 🥬 is missing there. `number` paints in violet, so the question
 * mark has its fill swapped afterwards.
 */
const bed = meadow(green[0]) + [0, 1, 2].map((row) => box(10, 8 + row * 60, 340, 52, 18, '#B98553') + box(10, 8 + row * 60, 340, 44, 18, soil) + [0, 1, 2, 3, 4].map((place) => (row === 1 && place === 2 ? dot(180, 92, 21, '#8A5A36') + number('?', 180, 103, 30).replace(violet[3], cream[0]) : thing((row + place) % 2 ? '🥬' : '🥕', 46 + place * 67, 32 + row * 60, 46))).join('')).join('');

const petals = { red: ['#DC5F6A', '#F08A90'], yellow: ['#EBA234', '#FBCB4C'], violet: ['#8D70CB', '#BFA6E8'] } as const;
/**
 * A petal reaches 15 + 12 = 27 from the middle before scaling, so size 2.8 needs about 76 all
 * round, which just fits around (80, 80).
 */
const bloom = (x: number, y: number, colour: keyof typeof petals, size = 1) =>
  at(x, y, Array.from({ length: 8 }, (_, i) => at(0, 0, oval(0, -15, 8, 12, petals[colour][i % 2]!), 1, i * 45)).join('') + dot(0, 0, 9, colour === 'yellow' ? '#B9721F' : honey[1]), size);
/**
 * The dashes are set on the group and inherited by the line inside. It visits red, yellow, red,
 * yellow, and the three flowers beyond it show one of each colour; red is next in turn.
 */
const beeline = meadow(green[0]) + path('M0 120Q180 90 360 130V190H0Z', '#B9DD98') + `<g stroke-dasharray="1 11">${line('M44 138Q50 90 98 66Q150 72 150 132Q166 70 214 62', '#8A5A36', 4.500)}</g>` + bloom(44, 140, 'red', 1.2) + bloom(98, 60, 'yellow', 1.2) + bloom(150, 138, 'red', 1.2) + bloom(212, 66, 'yellow', 1.2) + bloom(292, 36, 'violet', 1.2) + bloom(322, 104, 'yellow', 1.2) + bloom(256, 148, 'red', 1.2) + thing('🐝', 220, 44, 42);

type Wing = readonly [upper: string, lower: string];
const [gold, white, blue] = ['#FBC95A', '#FFFFFF', '#6BAFD8'];
/** The wing on the right; the other is its mirror image. */
const wing = ([upper, lower]: Wing) => path('M4 -6C10 -60 70 -82 82 -52C92 -22 50 2 4 2Z', '#8D70CB') + path('M4 0C46 0 74 22 62 48C48 70 12 50 4 8Z', '#BFA6E8') + dot(56, -42, 14, upper) + dot(40, 28, 11, lower);
const trunk = line('M0 -22Q-4 -44 -16 -52M0 -22Q4 -44 16 -52', '#4B3A66', 3.500) + oval(0, 2, 7, 30, '#4B3A66') + dot(0, -28, 8, '#4B3A66');
/**
 * The wing opens to the right, the side left empty in `half-butterfly`, so an answer can be
 * compared without turning it over.
 */
const onlyWing = (spots: Wing) => lowAnswer(at(34, 84, wing(spots), 1.15));

/**
 * Fields after the spread win over Kabir's own. The clothes are markup, recoloured by exact colour
 * strings: if those change in `kabir.clothes`, nothing matches and the old colour stays.
 */
const seller: Person = { ...kabir, skin: skins[3], adult: true, moustache: darkHair, clothes: kabir.clothes.replaceAll('#F08A6E', '#F6E7CD').replaceAll('#CF6549', '#E4CFAE').replaceAll(cream[0], '#E4CFAE'), sleeve: '#F6E7CD', trouserLength: 0.9 };
const cap = (x: number, y: number, size: number, turn = 0) => at(x, y, path('M-26 0C-26 -32 26 -32 26 0Z', rose[2]) + path('M-26 0C-26 -32 4 -32 6 -22Q-12 -18 -12 0Z', rose[1]) + path('M18 -4Q44 -6 46 4Q32 8 10 4Z', rose[3]) + box(-27, -4, 54, 8, 4, rose[3]) + dot(0, -25, 4, rose[3]), size, turn);
/**
 * The cap is placed from the monkey's size: at 54 it goes 10.8 to the side and about 18 up, at
 * scale 0.49. `flip` changes the side and the lean to suit the mirrored monkey.
 */
const monkey = (x: number, y: number, size: number, flip = false) => thing('🐒', x, y, size, 0, flip) + cap(x + (flip ? 0.2 : -0.2) * size, y - size * 0.34, size / 110, flip ? 8 : -8);
/**
 * The boughs come after the leaves, so they stay visible where the monkeys sit.
 */
const orchard = outdoors() + cloud(54, 30, 0.4) + path('M224 190C232 130 226 96 214 60H274C262 96 264 132 276 190Z', earth[2]) + path('M252 60H274C262 96 264 132 276 190H254Q260 120 252 60Z', earth[3], 'opacity=".45"') + each([[160, 36, 44], [222, 20, 50], [290, 24, 50], [340, 46, 40], [196, 54, 34], [306, 58, 34]], ([x, y, r]) => dot(x, y, r, green[2]) + dot(x - r * 0.14, y - r * 0.18, r * 0.8, '#7DB85C')) + line('M224 92Q190 88 152 96M264 92Q300 86 350 98', earth[2], 9);
const basket = (x: number, y: number) => thing('basket', x, y, 56);
/**
 * The worn cap's place suits an upright head. When the cap is on the ground or in his arms,
 * `wears` is false and the cap comes in another way, so that there is one cap, not two.
 */
const sellerDoes = (stance: Stance, wears: boolean, more: string) => answer(box(0, 0, 160, 160, 22, '#DDF0FA') + path('M0 118Q80 108 160 118V138Q160 160 138 160H22Q0 160 0 138Z', '#9CCB78') + child(seller, 62, 150, 1, stance, 0.4) + (wears ? cap(64, 28, 0.78) : '') + more);

/**
 * `empty-basket` and `claps` share their tree, monkeys and basket, so they read as one story. In
 * `cap-hugged` the cap is given in the seller's own units: 1.9 * 0.4 = 0.76, close to the 0.78 it
 * has on his head. The cast is needed because `Object.keys` gives plain strings.
 */
export default {
  'seven-dots': moment(meadow(green[0]) + leaf(20, 176, 330, '#8FC56B', '#6BA750', 74, 0.4) + ladybird(176, 96, 1.28, [[-42, -16], [-19, -33], [2, -15], [25, -28], [-38, 18], [-8, 30], [22, 17]])),
  'flower-street': moment(meadow('#DDF0FA') + path('M0 150Q180 134 360 150V190H0Z', '#9CCB78') + house(172, '9', ['#F2A7B5', '#DC7088']) + house(245, '6', ['#FBC95A', '#EBA234']) + house(318, '8', ['#BFA6E8', '#8D70CB']) + ladybird(53, 54, 0.7, [[-36, -20], [-4, -28], [26, -20], [-36, 20], [-4, 28], [26, 20]])),
  morning: moment(garden + silver('M120 132Q190 176 250 140T372 120') + at(84, 112, nibbled(0, 0), 1.3) + dot(318, 32, 17, honey[1])),
  'bee-starts': moment(meadow(green[0]) + path('M0 120Q180 90 360 130V190H0Z', '#B9DD98') + `<g stroke-dasharray="1 13">${line('M84 110Q130 34 236 74', '#8A5A36', 5)}</g>` + bloom(84, 122, 'red', 2) + bloom(252, 112, 'yellow', 2) + thing('🐝', 250, 66, 66)),
  'under-the-tree': moment(orchard + thing('🐒', 176, 70, 54) + thing('🐒', 310, 64, 54, 0, true) + child(seller, 88, 188, 1, { ...squatting, eyes: 'shut', mouth: 'smile', look: [0.3, 0.5] }, 0.54) + cap(102, 66, 0.9, 10) + basket(178, 156) + cap(166, 140, 0.6) + cap(190, 138, 0.6, 8) + cap(178, 130, 0.6, -4) + line('M124 44h14l-14 14h14M146 26h10l-10 10h10', violet[2], 4)),
  trail: moment(garden + silver('M76 118Q120 176 170 142T232 110T298 132') + nibbled(56, 112) + thing('🐛', 150, 96, 44) + thing('🐜', 226, 160, 40) + snail(312, 138, 0.56)),
  'where-from': moment(garden + silver('M292 106Q240 80 214 122T128 146T88 92') + thing('🪴', 68, 68, 74) + thing('stone', 150, 106, 52) + thing('🪣', 230, 158, 50) + snail(312, 118, 0.6)),
  'snail-out': ground(snail(76, 124, 1.1)),
  'snail-in': ground(shadow(76, 126, 40, 6) + at(76, 124, shell(0, -26) + path('M-16 0Q0 -10 18 0Z', '#E8C79E'), 1.200)),
  'snail-bare': ground(shadow(100, 128, 50, 6) + at(100, 124, body, 0.86) + at(26, 126, shell(0, -24), 0.8)),
  bed: moment(bed),
  beeline: moment(beeline),
  ...Object.fromEntries((Object.keys(petals) as (keyof typeof petals)[]).map((colour) => [`${colour}-bloom`, lowAnswer(bloom(80, 80, colour, 2.8))])),
  'half-butterfly': moment(meadow('#DDF0FA') + path('M0 158Q180 144 360 158V190H0Z', '#9CCB78') + at(164, 92, at(0, 0, wing([gold, white]), [-1, 1]) + trunk, 1.24) + leaf(176, 180, 178, '#8FC56B', '#5B9A4B', 32, 0.34)),
  'wing-same': onlyWing([gold, white]),
  'wing-swapped': onlyWing([white, gold]),
  'wing-blue': onlyWing([blue, white]),
  'empty-basket': moment(orchard + monkey(176, 68, 54) + monkey(310, 62, 54, true) + monkey(246, 40, 48) + child(seller, 92, 190, 1, { brows: 'up', mouth: 'gasp', look: [0.3, 0.9], arms: [arm([62, -170], [84, -206], 'open'), arm([-62, -170], [-84, -206], 'open')] }, 0.46) + basket(152, 158)),
  claps: moment(orchard + monkey(176, 68, 54) + monkey(310, 62, 54, true) + monkey(246, 40, 48) + child(seller, 92, 190, 1, { brows: 'cross', mouth: 'gasp', look: [0.8, -0.8], arms: [arm([66, -150], [40, -166], 'open'), arm([-44, -140], [12, -160], 'open')] }, 0.46) + basket(152, 158) + line('M124 100l10 -8M128 112h14M124 124l10 6', cream[0], 4)),
  'cap-down': sellerDoes({ mouth: 'gasp', look: [0.7, 0.8], arms: [arm([66, -170], [96, -140], 'open'), hanging] }, false, cap(122, 140, 0.72, 14) + line('M108 102q10 6 12 18M118 98q10 8 10 20', cream[0], 3.500)),
  'cap-on': sellerDoes({ mouth: 'smile', arms: [arm([66, -190], [52, -266], 'open'), hanging] }, true, ''),
  'cap-hugged': sellerDoes({ mouth: 'smile', eyes: 'shut', tilt: 8, look: [0.6, 0.6], held: cap(-4, -150, 1.9, -4), arms: [arm([84, -152], [30, -138]), arm([-84, -148], [-18, -130])] }, false, ''),
  sunglasses: moment(outdoors('#FFE9B0') + dot(300, 44, 26, honey[1]) + dot(300, 44, 38, honey[1], 'opacity=".3"') + child(kabir, 180, 290, 1, {}, 0.8) + face(185, 79, 0.8, kabir, { mouth: 'grin', tilt: 0 }) + at(188, 80, box(-31, -11, 28, 21, 8, '#2E2A3B') + box(5, -11, 28, 21, 8, '#2E2A3B') + line('M-4 -4H6', '#2E2A3B', 4) + line('M-25 -6l7 10M11 -6l7 10', '#8C92C4', 3))),
  parrot: moment(outdoors() + cloud(300, 30, 0.4) + line('M-6 140Q150 150 250 132', earth[2], 12) + thing('leaf', 30, 126, 40, -20) + thing('leaf', 226, 120, 34, 30) +
    at(118, 138, path('M-14 -20L-40 52L-20 50L-6 -4Z', '#3B8A58') + path('M-6 -116C34 -124 52 -88 38 -46C30 -14 10 0 -8 0C-34 -6 -40 -50 -28 -84C-26 -104 -18 -114 -6 -116Z', '#5DB75A') + path('M-24 -70C-6 -74 8 -50 0 -18C-10 -4 -26 -14 -30 -34Z', '#3B8A58') + path('M36 -98Q62 -100 58 -74Q52 -62 46 -70Q44 -82 34 -84Z', '#E2574C') + dot(16, -94, 10, cream[0]) + dot(18, -94, 5.500, '#2E2A3B') + line('M-22 -74Q4 -62 36 -74', '#DC7088', 5) + line('M-8 0v8M6 -2v9', honey[2], 6)) +
    path('M186 66L172 84L206 80Z', '#FFFFFF') + box(182, 18, 150, 72, 30, '#FFFFFF') + `<text x="257" y="67" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="34" fill="${rose[3]}">त-त-त!</text>`),
};
