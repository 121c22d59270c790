/** Rain in the garden: frogs, puddles and umbrellas. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each } from '../../shapes';
import { arm, child, hanging, stepping } from '../cast';
import { answer, framed, moment, nani, outdoors, table, wall } from '../places';
import { thing } from '../thing';

/**
 * Draws rain scenes as strings of SVG markup and hands them out by name. Helpers draw one object
 * around its own origin or a given centre, scenes join those strings with +, and moment, answer or
 * framed wraps the result. SVG paints in document order, so the order of the terms in a sum
 * decides what covers what. The constants are built when the module loads, so a helper must stand
 * above the constants that call it.
 */
const { leaf: green, earth } = inks;

/**
 * The origin is the point between the feet, and the body rises into negative y, so foot is the
 * height of the ground under the frog. The same x and foot therefore work on a leaf, in the pond
 * or on top of an umbrella, whatever the size. Both pupils sit 1 to the right of their eyes.
 */
const frog = (x: number, foot: number, size = 1) =>
  at(
    x, foot,
    oval(-25, -4, 13, 6, green[3]) + oval(25, -4, 13, 6, green[3]) + path('M-33 -14Q-34 -40 0 -42Q34 -40 33 -14Q30 0 0 0T-33 -14Z', green[2]) + path('M-30 -18Q-28 -38 0 -40Q20 -39 26 -28Q10 -10 -26 -8Z', green[1]) + oval(0, -9, 19, 8, green[0]) +
      [-15, 15].map((eye) => dot(eye, -41, 11, green[1]) + dot(eye, -42, 7.4, '#FFFFFF') + dot(eye + 1, -41, 4, '#2E2A3B')).join('') + line('M-14 -24Q0 -14 14 -24', green[3], 3.4),
    size,
  );
/**
 * The leaf spans -74 to 70 around its origin, and its narrow notch runs from the origin to the
 * right edge. The T commands mirror the control point before them, so a change to the first Q
 * bends the rest of the outline too.
 */
const lilyLeaf = (x: number, y: number, size: number) => at(x, y, path('M0 0L70 -12Q72 18 0 22T-74 0T0 -22Q36 -22 58 -14Z', '#4E9A62') + path('M0 0L58 -14Q36 -22 0 -22T-74 0Q-60 -4 0 0Z', '#6FB87C'), size);
/**
 * Lays out 11 marks per row, 35 apart, with odd rows moved 17 to the right. The term (i * 7) % 12
 * shifts a mark down by 0 to 11, which looks irregular but gives the same picture on each run. For
 * i = 13, column 2 of row 1, x is 70 + 17 = 87 and y is 34 + 7 = 41.
 */
const rain = (rows: number) => line(Array.from({ length: 11 * rows }, (_, i) => `M${(i % 11) * 35 + (Math.floor(i / 11) % 2) * 17} ${Math.floor(i / 11) * 34 + ((i * 7) % 12)}l-4 13`).join(''), '#FFFFFF', 2.6, 'opacity=".8"');
/**
 * The darker band starts on the same curve that ends the green bank, so those two edges must be
 * changed together or a strip of plain water shows between them.
 */
const pond = box(0, 0, 360, 190, 0, '#BFE3F1') + path('M0 0H360V30Q180 54 0 34Z', green[1]) + path('M0 34Q180 54 360 30V44Q180 66 0 46Z', '#9FD0E6');
const rings = (x: number, y: number) => oval(x, y, 44, 12, 'none', 'stroke="#FFFFFF" stroke-width="3"');

/**
 * The first colour fills the whole canopy and the second its right side. The keys also serve as
 * the type of the colour parameter and as the start of picture names such as red-umbrella.
 */
const umbrellas = { red: ['#E2657A', '#C14A60'], yellow: ['#FBC95A', '#E2A136'], blue: ['#6BAFD8', '#3F8AB8'], white: ['#FFFFFF', '#E4E9F2'] } as const;
/**
 * The origin is the middle of the canopy's lower edge. The canopy is 112 wide, so at size 0.6 it
 * takes 67.2, which just fits the 70 between neighbours in the row of five.
 */
const umbrella = (x: number, y: number, colour: keyof typeof umbrellas, size = 1, inside = '') => {
  const [tone, shade] = umbrellas[colour];
  // The canopy comes after the pole and hides its upper part. The extra markup in inside comes
  // last, so it lies on top of the canopy and shares its place and scale.
  return at(x, y, line('M0 -40V44Q0 56 -11 54T-18 44', earth[3], 5) + line('M0 -50V-42', earth[3], 4) + path('M-56 0Q-54 -46 0 -46T56 0Q46 -9 37 0Q28 -9 18.500 0Q9 -9 0 0Q-9 -9 -18.500 0Q-28 -9 -37 0Q-46 -9 -56 0Z', tone) + path('M0 -46Q54 -46 56 0Q46 -9 37 0Q34 -32 0 -46Z', shade) + inside, size);
};

/** Water seen through the side of a glass bowl, 120 wide. */
const water = (x: number, y: number, size: number, things: string) =>
  at(x, y, path('M-64 -46H64L56 44Q54 54 44 54H-44Q-54 54 -56 44Z', '#F4FBFE') + path('M-62 -24H62L56 44Q54 54 44 54H-44Q-54 54 -56 44Z', '#A9D6EF') + things + path('M-62 -24H62L56 44Q54 54 44 54H-44Q-54 54 -56 44Z', '#6BAFD8', 'opacity=".22"') + line('M-46 -10L-42 30', '#FFFFFF', 5, 'opacity=".8"') + line('M-64 -46H64', '#FFFFFF', 5), size);

const caterpillar = { green: ['#8FC56B', '#5B9A4B'], yellow: ['#FBC95A', '#E2A136'], red: ['#F2A7B5', '#DC7088'] } as const;
/**
 * The measures are fractions of r, so a ring of 25 and one of 46 keep the same proportions. For r
 * = 25 the feet start 10 to either side and 20 below the centre, go down 9 and turn 3.5 to the
 * left. The discs follow and cover the tops of the legs; the lighter one has radius 21.5 and sits
 * up and to the left, which leaves a dark rim below.
 */
const ringOf = (x: number, y: number, colour: keyof typeof caterpillar, r = 25) => line(`M${x - r * 0.4} ${y + r * 0.8}v${r * 0.36}h${-r * 0.14}M${x + r * 0.4} ${y + r * 0.8}v${r * 0.36}h${-r * 0.14}`, '#6F4C30', r * 0.2) + dot(x, y, r, caterpillar[colour][1]) + dot(x - r * 0.08, y - r * 0.1, r * 0.86, caterpillar[colour][0]);

const wetGarden = outdoors('#C6DBE8') + cloud(70, 30, 0.62, '#F2F6FA') + cloud(290, 26, 0.5, '#F2F6FA') + oval(282, 172, 56, 12, '#6BAFD8') + oval(282, 170, 46, 8, '#DDF0FA');
/**
 * The hand point is in the child's own units, before scaling. In on-the-umbrella it lands at 150 +
 * 66 × 0.36, about 174, which is the x of the umbrella's pole, so child, scale and umbrella have
 * to move together.
 */
const holdsUmbrella = [arm([58, -168], [66, -214], 'grip'), hanging] as const;
/** Her whole arm shows the way: at this size nobody could read it from her eyes alone. */
const nanisWay = (way: -1 | 1) =>
  answer(
    box(0, 0, 160, 160, 24, '#C6DBE8') + path('M0 134Q80 122 160 134V136Q160 160 136 160H24Q0 160 0 136Z', green[1]) +
      child(nani, 62, 176, 1, { look: [0.6, way], tilt: way * 15, brows: 'up', mouth: 'oh', arms: [way < 0 ? arm([62, -196], [96, -256], 'point') : arm([66, -156], [104, -92], 'point'), hanging] }, 0.49) +
      path('M-10 28Q14 16 40 26Q66 16 92 26Q120 16 170 28V-4H-10Z', umbrellas.red[0]),
  );

/**
 * In hiding, a patch in the pond's own blue is painted over the third frog, so that just its upper
 * part shows. The null in the caterpillar row draws no ring but keeps its index, which leaves a
 * space at 44 + 3 × 42 = 170, where the leaf is placed. The two spoon answers differ only in the
 * spoon's y. The spread entries build names like yellow-ring from the colour, and a later entry
 * with the same name would replace an earlier one.
 */
export default {
  hiding: moment(pond + lilyLeaf(96, 132, 0.9) + frog(92, 132, 0.94) + lilyLeaf(224, 92, 0.8) + frog(220, 92, 0.84) + rings(296, 156) + frog(296, 178, 0.94) + path('M236 154Q300 168 356 152V190H236Z', '#BFE3F1') + line('M262 166h26M306 172h30', '#FFFFFF', 3)),
  'big-frogs': answer(box(0, 0, 160, 160, 24, '#BFE3F1') + lilyLeaf(82, 108, 1.02) + frog(45, 102, 0.82) + frog(112, 96, 0.82) + frog(78, 132, 0.86)),
  'small-frogs': answer(box(0, 0, 160, 160, 24, '#BFE3F1') + lilyLeaf(82, 108, 1.02) + each([[34, 104], [74, 96], [114, 98], [54, 130], [98, 130]], ([x, y]) => frog(x, y, 0.56))),
  'leaf-and-stone': moment(table('#FFE9B0') + rain(2) + water(180, 108, 1.34, thing('leaf', 26, -28, 34, 62) + thing('stone', -18, 38, 36))),
  'spoon-up': answer(water(80, 84, 1.14, thing('spoon', 0, -26, 66, 91))),
  'spoon-down': answer(water(80, 84, 1.14, thing('spoon', 0, 40, 66, 91))),
  ant: moment(outdoors() + path('M78 128Q120 104 200 110T306 142Q304 176 196 178T78 128Z', '#6BAFD8') + path('M90 130Q130 112 200 117T296 142Q280 166 190 168T90 130Z', '#A9D6EF') + line('M140 136h36M200 150h44', '#FFFFFF', 3.4) + thing('🐜', 46, 138, 52) + thing('🍬', 330, 136, 42, -12)),
  umbrellas: moment(box(0, 0, 360, 190, 0, '#C6DBE8') + cloud(60, 24, 0.5, '#F2F6FA') + cloud(270, 22, 0.56, '#F2F6FA') + (['red', 'yellow', 'red', 'yellow', 'white'] as const).map((colour, i) => umbrella(40 + i * 70, 106, colour, 0.6, colour === 'white' ? '<text y="-8" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="34" fill="#5B4494">?</text>' : '')).join('') + rain(3) + wall(132)),
  ...Object.fromEntries((['red', 'yellow', 'blue'] as const).map((colour) => [`${colour}-umbrella`, framed(160, 108, umbrella(80, 52, colour, 0.96))])),
  caterpillar: moment(
    outdoors() + line('M0 150Q180 138 360 152', earth[2], 13) + (['green', 'yellow', 'green', null, 'green', 'yellow'] as const).map((colour, i) => (colour ? ringOf(44 + i * 42, 116 + (i % 2) * 5, colour) : '')).join('') +
      line('M292 84Q294 66 284 60M308 84Q312 68 324 64', '#6F4C30', 4) + dot(300, 108, 29, '#E2657A') + dot(297, 105, 25, '#F08A9A') + dot(290, 102, 4.4, '#2E2A3B') + dot(312, 102, 4.4, '#2E2A3B') + line('M292 114Q301 123 311 114', '#8C3345', 3.6) + at(170, 118, path('M-38 14C-42 -26 -6 -52 36 -44C50 -6 26 38 -12 36Q-32 32 -38 14Z', green[3]) + path('M-38 14C-42 -26 -6 -52 36 -44Q-2 -12 -38 14Z', green[2]) + line('M-46 22Q-8 -6 26 -36M-14 2L-16 -20M4 -14L4 -34M-10 0L14 4M8 -16L30 -14', green[1], 3)),
  ),
  ...Object.fromEntries((['green', 'yellow'] as const).map((colour) => [`${colour}-ring`, answer(line('M8 136Q80 128 152 138', earth[2], 15) + ringOf(80, 74, colour, 46))])),
  'on-the-umbrella': moment(wetGarden + child(nani, 150, 186, 1, { legs: stepping, mouth: 'smile', arms: holdsUmbrella }, 0.36) + umbrella(174, 72, 'red', 0.94) + frog(172, 33, 0.58) + rain(4)),
  'looks-up': nanisWay(-1),
  'looks-down': nanisWay(1),
  closed: moment(wetGarden + child(nani, 106, 186, 1, { brows: 'up', mouth: 'oh', look: [0.8, -0.5], arms: [arm([60, -160], [96, -186], 'grip'), hanging] }, 0.42) + at(150, 102, path('M-7 -54L7 -54L13 26Q0 34 -13 26Z', umbrellas.red[0]) + path('M1 -54H7L13 26Q8 31 3 30Z', umbrellas.red[1]) + line('M0 30V50Q0 60 -10 58', earth[3], 5) + line('M0 -66V-56', earth[3], 4))),
  'hops-off': answer(box(0, 0, 160, 160, 24, '#C6DBE8') + oval(88, 132, 62, 16, '#6BAFD8') + oval(88, 130, 50, 11, '#DDF0FA') + frog(88, 130, 1) + line('M30 112l-12 -12M146 112l10 -12M88 66v-12', '#FFFFFF', 5)),
  floats: answer(box(0, 0, 160, 160, 24, '#C6DBE8') + cloud(46, 118, 0.42, '#F2F6FA') + cloud(124, 128, 0.36, '#F2F6FA') + frog(80, 84, 1)),
  'hen-feet': moment(box(0, 0, 360, 190, 0, '#C9A27B') + path('M0 40Q180 16 360 44V150Q180 176 0 148Z', '#B78C62') + each([[40, 120], [94, 76], [150, 118], [206, 74], [262, 114], [318, 70]], ([x, y]) => at(x, y, line('M-16 0H18M2 0L18 -15M2 0L18 15', '#7D5636', 7), 1, -10))),
};
