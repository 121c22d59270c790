/** The windy picnic, as Bird sees it from above and Ant from below, and the way home at night. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each } from '../../shapes';
import { answer, framed, gust, moment, outdoors } from '../places';
import { thing } from '../thing';

const { leaf: green, rose, night, earth } = inks;
const fur = ['#A9B2BC', '#8F99A5', '#6F7985', '#F2B3B8'] as const;

const squares = (colour: string) => each([[-42, -42], [0, -42], [-21, -21], [21, -21], [-42, 0], [0, 0], [-21, 21], [21, 21]], ([x, y]) => box(x, y, 21, 21, 0, colour));
const meadow = box(0, 0, 160, 160, 24, green[1]);
/** Back, head and ears, as they look from a tree. */
const rabbitFromAbove = (x: number, y: number, turn: number) =>
  at(x, y, dot(0, 32, 8, '#FFFFFF') + oval(0, 10, 20, 25, fur[2]) + oval(-2, 8, 17, 22, fur[1]) + oval(-10, -36, 6, 17, fur[1]) + oval(10, -36, 6, 17, fur[1]) + oval(-10, -36, 3, 12, fur[3]) + oval(10, -36, 3, 12, fur[3]) + dot(0, -16, 14, fur[0]), 1, turn);
const blades = (y: number, height: number, shade: string) => path(`M8 154${Array.from({ length: 8 }, (_, i) => `L${i * 18 + 8} ${y + height}L${i * 18 + 14 + (i % 3) * 3} ${y + (i % 2) * 14}L${i * 18 + 24} ${y + height}`).join('')}L152 154Q148 160 136 160H24Q12 160 8 154Z`, shade);

/** Seen from the ground: what is near is huge, and what is up there is tiny. */
const hugeFoot = (x: number, way: 1 | -1) => at(x, 118, oval(0, 4, 36, 29, fur[2]) + oval(-2, 0, 34, 27, fur[0]) + line('M-14 10V25M0 12V27M14 10V25', fur[2], 5), [way, 1]);

/** In the night sky, one after another. */
const inTheSky = (kinds: readonly string[]) => kinds.map((kind, i) => thing(kind, 26 + i * 44, 66 + (i % 2) * 5, kind === 'moon' ? 44 : 34)).join('');

const chalk = (x: number, y: number) => line(`M${x - 21} ${y - 21}h42v42h-42Z`, '#FFFDF8', 4);
const footprint = (x: number, y: number) => at(x, y, oval(-3, 0, 12, 7, rose[2]) + each([[11, -7, 2.6], [14, -3, 2.6], [14, 2, 2.4], [12, 6, 2.2]], ([dx, dy, r]) => dot(dx, dy, r, rose[2])));

export default {
  'from-above': answer(meadow + at(70, 74, box(-44, -44, 88, 88, 5, rose[0]) + squares(rose[1]), 1, 12) + thing('apple', 58, 62, 30) + thing('banana', 88, 82, 34) + rabbitFromAbove(124, 114, -48)),
  'from-the-side': answer(box(0, 0, 160, 160, 24, '#DDF0FA') + path('M0 104Q80 92 160 104V136Q160 160 136 160H24Q0 160 0 136Z', green[1]) + path('M34 128H152L138 112H48Z', rose[1]) + thing('apple', 84, 106, 28) + thing('banana', 116, 108, 32) + thing('rabbit', 42, 94, 74, 0, true)),
  'from-below': answer(
    box(0, 0, 160, 160, 24, '#A9D6EF') + cloud(132, 30, 0.26) + oval(70, 14, 4, 13, fur[1]) + oval(90, 14, 4, 13, fur[1]) + oval(70, 15, 1.8, 9, fur[3]) + oval(90, 15, 1.8, 9, fur[3]) + path('M62 40Q80 22 98 40Q140 78 136 124H24Q20 78 62 40Z', fur[1]) + path('M66 52Q80 40 94 52Q116 84 112 124H48Q44 84 66 52Z', '#DDE2E8') +
      dot(80, 34, 15, fur[0]) + dot(74, 32, 2.3, '#2E2A3B') + dot(86, 32, 2.3, '#2E2A3B') + path('M77 37H83L80 41Z', fur[3]) + hugeFoot(44, 1) + hugeFoot(116, -1) + blades(122, 34, green[2]) + blades(138, 24, green[1]),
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
