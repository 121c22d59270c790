/** The windy picnic, as Bird sees it from above and Ant from below, and the way home at night. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each } from '../../shapes';
import { answer, framed, gust, moment, outdoors } from '../places';
import { thing } from '../thing';

/**
 * Shows a picnic from above, from the side and from the ground, then patterns of stars, moons and
 * hopping squares. Helpers return markup around a given point, and the scenes add them from far to
 * near, because later shapes cover earlier ones. Groups of similar answers are made from small
 * tables of name and content, turned into entries of the default export with Object.fromEntries.
 */
const { leaf: green, rose, night, earth } = inks;
/**
 * Runs from the lightest grey to the darkest, with the pink of ears and soles last. The drawings
 * pick by index, so the order matters.
 */
const fur = ['#A9B2BC', '#8F99A5', '#6F7985', '#F2B3B8'] as const;

/**
 * The points are top left corners of squares 21 wide. Every second row is moved by 21, which makes
 * the chequered pattern. It covers -42 to 42, so the cloth of 88 keeps a border of 2.
 */
const squares = (colour: string) => each([[-42, -42], [0, -42], [-21, -21], [21, -21], [-42, 0], [0, 0], [-21, 21], [21, 21]], ([x, y]) => box(x, y, 21, 21, 0, colour));
const meadow = box(0, 0, 160, 160, 24, green[1]);
/** Back, head and ears, as they look from a tree. */
const rabbitFromAbove = (x: number, y: number, turn: number) =>
  at(x, y, dot(0, 32, 8, '#FFFFFF') + oval(0, 10, 20, 25, fur[2]) + oval(-2, 8, 17, 22, fur[1]) + oval(-10, -36, 6, 17, fur[1]) + oval(10, -36, 6, 17, fur[1]) + oval(-10, -36, 3, 12, fur[3]) + oval(10, -36, 3, 12, fur[3]) + dot(0, -16, 14, fur[0]), 1, turn);
/**
 * Draws eight blades as one closed shape, 18 apart. Tips stand at y or 14 lower by turns, and the
 * dips between them lie at y + height. For y = 134 and height = 26 the tips are at 134 and 148 and
 * the dips at 160, the bottom of the tile. The nearer layer uses 142 and 18, which again gives
 * 160, so change both numbers together.
 */
const blades = (y: number, height: number, shade: string) => path(`M8 154${Array.from({ length: 8 }, (_, i) => `L${i * 18 + 8} ${y + height}L${i * 18 + 14 + (i % 3) * 3} ${y + (i % 2) * 14}L${i * 18 + 24} ${y + height}`).join('')}L152 154Q148 160 136 160H24Q12 160 8 154Z`, shade);

/** Seen from the ground: what is near is huge, and what is up there is tiny. Rabbit sits, and shows his soles. */
const hugeFoot = (x: number, turn: number) => at(x, 104, box(-27, -40, 54, 84, 27, fur[2]) + box(-27, -40, 49, 80, 25, fur[0]) + oval(-1, 18, 14, 16, fur[3]) + each([[-15, -10, 6], [-1, -19, 6.5], [13, -10, 6]], ([dx, dy, r]) => dot(dx, dy, r, fur[3])), 1, turn);

/** In the night sky, one after another. */
const inTheSky = (kinds: readonly string[]) => kinds.map((kind, i) => thing(kind, 26 + i * 44, 66 + (i % 2) * 5, kind === 'moon' ? 44 : 34)).join('');

/**
 * The square is 42 wide and centred on the point, so a footprint with the same x and y lands in
 * its middle. The scenes set neighbours 44 apart, which lets the outlines, 4 thick, meet.
 */
const chalk = (x: number, y: number) => line(`M${x - 21} ${y - 21}h42v42h-42Z`, '#FFFDF8', 4);
/** A child’s bare foot that goes to the right. */
const footprint = (x: number, y: number) => at(x, y, path('M-16 1C-17 -5 -11 -7 -6 -5C-1 -3 3 -8 7 -8C12 -8 13 -3 12 1C11 6 6 8 0 7C-7 6 -15 7 -16 1Z', '#FFFDF8') + each([[15, -7, 3.2], [17.500, -1.6, 2.2], [17, 2.8, 2], [15, 6.6, 1.9], [11.500, 9.4, 1.7]], ([dx, dy, r]) => dot(dx, dy, r, '#FFFDF8')));

/**
 * From-below adds the grass last because it is nearest to the eye. In cloudy-night the clouds come
 * after the row in the sky and lie around the fifth and sixth places, at x = 202 and 246. Three
 * feet need a smaller scale: their squares stack to 134 with the outline, and 134 × 0.72 is about
 * 96, which fits the height of 104, while at 1.06 they would run over it. The as const on the
 * small tables keeps each row a tuple, so name and content keep their own types.
 */
export default {
  'from-above': answer(meadow + at(70, 74, box(-44, -44, 88, 88, 5, rose[0]) + squares(rose[1]), 1, 12) + thing('apple', 58, 62, 30) + thing('banana', 88, 82, 34) + rabbitFromAbove(124, 114, -48)),
  'from-the-side': answer(box(0, 0, 160, 160, 24, '#DDF0FA') + path('M0 104Q80 92 160 104V136Q160 160 136 160H24Q0 160 0 136Z', green[1]) + path('M34 128H152L138 112H48Z', rose[1]) + thing('apple', 84, 106, 28) + thing('banana', 116, 108, 32) + thing('rabbit', 42, 94, 74, 0, true)),
  'from-below': answer(
    box(0, 0, 160, 160, 24, '#A9D6EF') + cloud(132, 30, 0.26) + oval(71, 17, 5.4, 15, fur[1]) + oval(89, 17, 5.4, 15, fur[1]) + oval(71, 18, 2.6, 10, fur[3]) + oval(89, 18, 2.6, 10, fur[3]) + path('M64 54Q80 46 96 54Q126 84 122 140H38Q34 84 64 54Z', fur[1]) + path('M70 60Q80 54 90 60Q104 84 102 140H58Q56 84 70 60Z', '#DDE2E8') +
      dot(80, 41, 19, fur[0]) + dot(73, 39, 2.8, '#2E2A3B') + dot(87, 39, 2.8, '#2E2A3B') + path('M76.500 45H83.500L80 49Z', '#E2737F') + line('M80 49q-1 5 -6 4M80 49q1 5 6 4', fur[2], 1.8) + hugeFoot(39, -9) + hugeFoot(121, 9) + blades(134, 26, green[2]) + blades(142, 18, green[1]),
  ),
  'loose-corner': moment(
    outdoors() + gust(196, 26, 70) + gust(30, 40, 60) + path('M52 168L106 100L222 98Q262 92 282 44Q300 92 300 168Z', rose[1]) + path('M222 98Q262 92 282 44Q292 74 296 120Q262 112 222 98Z', rose[0]) + line('M74 148H300M92 124L240 122M128 168L156 100M208 168L206 100', '#FFFDF8', 5, 'opacity=".7"') +
      thing('⭐', 140, 114, 24) + thing('stone', 110, 100, 38) + thing('rabbit', 60, 132, 68, 0, true) + thing('🌸', 104, 154, 26) + thing('🧺', 296, 148, 58) + thing('🍃', 252, 152, 26) + thing('🦋', 274, 74, 26) + line('M296 50l12 -10M300 64l14 -4', '#FFFFFF', 4),
  ),
  'cloudy-night': moment(box(0, 0, 360, 190, 0, night[2]) + path('M0 150Q90 126 190 148T360 142V190H0Z', night[3]) + inTheSky(['moon', '⭐', '⭐', 'moon', '⭐', '⭐', 'moon', '⭐']) + cloud(236, 78, 0.58, '#B4BADA') + cloud(220, 74, 0.72, '#C9CEE6') + thing('rabbit', 70, 144, 46, 0, true) + thing('🧺', 104, 152, 30)),
  'hop-and-land': moment(
    box(0, 0, 360, 190, 0, '#B9A48E') + box(0, 0, 360, 190, 0, earth[2], 'opacity=".35"') + each([[36, 95], [80, 95], [124, 73], [124, 117], [168, 95], [212, 95]], ([x, y]) => chalk(x, y) + footprint(x, y)) + '<text x="270" y="116" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="58" fill="#FFFDF8">?</text>' + thing('rabbit', 40, 46, 50, 0, true),
  ),
  ...Object.fromEntries(([['one-foot', [0]], ['two-feet', [-22, 22]], ['three-feet', [-44, 0, 44]]] as const).map(([name, places]) => [name, framed(160, 104, box(0, 0, 160, 104, 18, '#B9A48E') + at(80, 52, places.map((y) => chalk(0, y) + footprint(0, y)).join(''), places.length === 3 ? 0.72 : 1.06))])),
  ...Object.fromEntries(([['star-star', '⭐', '⭐'], ['moon-star', 'moon', '⭐'], ['star-moon', '⭐', 'moon']] as const).map(([name, first, second]) => [name, framed(160, 104, box(0, 0, 160, 104, 18, night[2]) + thing(first, 46, 52, 56) + thing(second, 114, 52, 56))])),
  ...Object.fromEntries(([['sun-moon', 'sun', 'moon'], ['ball-bus', '⚽', '🚌'], ['cat-dog', 'cat', '🐕']] as const).map(([name, first, second]) => [name, framed(160, 104, thing(first, 40, 52, 70) + thing(second, 118, 52, 70))])),
  'upside-down': moment(outdoors() + line('M0 38Q130 22 250 44', '#A6764C', 14) + thing('leaf', 226, 26, 34, 40) + thing('leaf', 30, 20, 34, -20) + thing('🐦', 120, 88, 92, 180, true) + path('M176 96L206 84L212 108Z', '#FFFFFF') + box(198, 62, 138, 78, 30, '#FFFFFF') + '<text x="267" y="117" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="46" fill="#5B4494">लफ</text>'),
};
