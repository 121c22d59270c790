/** Rabbit on the stepping stones, the cloth in the wind, pots with a spot, and a mouse on a swing. */
import { bird } from '../../../../src/pictures/friends/bird';
import { rabbit } from '../../../../src/pictures/friends/rabbit';
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, shadow } from '../../shapes';
import { answer, gust, moment, outdoors, table, tile, tree } from '../places';
import { mouse } from '../storyScenes';
import { thing } from '../thing';

const { leaf: green, rose, sky, violet, earth, cream } = inks;

/**
 * `y` is the baseline and not the middle, which is why the numbers on the stones are written 8
 * below the stone's centre.
 */
const word = (text: string, x: number, y: number, size: number, colour: string) => `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${colour}">${text}</text>`;

/**
 * The water is painted over the green, which stays visible above it as the far bank and below it
 * as the near one.
 */
const river =
  box(0, 0, 360, 190, 0, sky[0]) + path('M0 62Q90 44 190 58T360 50V190H0Z', green[1]) + path('M0 82Q90 70 180 80T360 76V172Q270 182 180 172T0 174Z', '#7CC0E3') +
  line('M20 100h30M110 92h24M212 96h30M304 92h26M30 164h26M132 162h30M250 164h34', '#DDF0FA', 3.4);
/** Stones in the water, near enough for a hop. */
const stones = (numbers: readonly string[], stands: number, way: 1 | -1, more = '') =>
  moment(
    river +
      numbers.map((number, i) => at(42 + i * 69, i % 2 ? 138 : 124, oval(0, 8, 32, 18, '#5FA6CC') + oval(0, 2, 31, 19, '#A7A3B2') + oval(-2, -1, 28, 16, '#D9D5DE') + word(number, 0, 8, 25, number === '?' ? rose[2] : violet[3]))).join('') +
      at(42 + stands * 69, stands % 2 ? 126 : 112, rabbit({ look: [1, 0.2], tilt: 5, paws: [[-60, -80], [128, -150]] }), [way * 0.2, 0.2]) + more,
  );

/**
 * Four rows of four fields, of which every other one is filled. A field is 38 wide and 23 high and
 * leans 8 to the left, so rows join: the last, [3, 3], starts at (200, 133) and ends at (230,
 * 156), exactly the lower right corner of the cloth in `corners`.
 */
const squares = (colour: string) => each([[0, 0], [2, 0], [1, 1], [3, 1], [0, 2], [2, 2], [1, 3], [3, 3]], ([x, y]) => path(`M${110 + x * 38 - y * 8} ${64 + y * 23}h38l-8 23h-38Z`, colour));
/**
 * Cloth and squares are moved 12 to the left together. That puts the lower left corner at (66,
 * 156), where the rabbit's paw, (92, -94) at scale 0.3 from (38, 184), takes hold of it. Moving
 * the cloth or the rabbit alone would open a gap.
 */
const corners = moment(
  outdoors() + gust(20, 30, 80) + gust(258, 36, 60) + at(-12, 0, path('M110 64Q186 50 262 64Q250 110 230 156Q154 144 78 156Q96 110 110 64Z', rose[0]) + squares(rose[1])) +
    at(38, 184, shadow(0, 0, 56) + rabbit({ eyes: 'wide', look: [0.9, -0.2], paws: [[-64, -80], [92, -94]] }), 0.3) + at(293, 121, bird({ eyes: 'wide', flies: true, wing: 50 }), [-0.24, 0.24]) + line('M214 166q12 -2 16 -12M224 176q20 -4 24 -20M74 50q4 -10 14 -12M66 40q6 -14 20 -16', '#FFFFFF', 4),
);

/**
 * Only the spot moves between the answers, so nothing else tells them apart. It is drawn last and
 * stays visible on lid and belly alike; the lid ends at y 66.
 */
const pot = (spotX: number, spotY: number) =>
  answer(
    shadow(80, 140, 52, 8) + box(14, 76, 22, 14, 7, earth[2]) + box(124, 76, 22, 14, 7, earth[2]) + path('M30 66H130V112Q130 140 102 140H58Q30 140 30 112Z', sky[3]) + path('M30 66H116V108Q114 132 90 134H58Q30 134 30 108Z', sky[2]) +
      path('M26 66Q26 36 80 36T134 66Z', sky[3]) + path('M26 64Q28 36 78 36Q116 38 124 64Z', '#9BD0EC') + dot(80, 30, 9, sky[3]) + dot(78, 28, 7, sky[2]) + at(spotX, spotY, path('M-13 -3Q-12 -13 -2 -11Q6 -15 12 -7Q17 2 9 7Q6 14 -2 11Q-13 12 -13 -3Z', rose[2]) + dot(16, 10, 3, rose[2])),
  );

/**
 * The same curve is drawn twice, 19 wide in dark and 11 wide in light, which leaves an edge of 4
 * on both sides; a change to one needs the same in the other. The body bends like an s and stands
 * before the tiles p, o and t.
 */
const snake = at(
  66, 92,
  line('M28 -38Q2 -58 -18 -40Q-34 -20 -2 -6Q34 8 20 32Q4 50 -28 34', green[2], 19) + line('M28 -38Q2 -58 -18 -40Q-34 -20 -2 -6Q34 8 20 32Q4 50 -28 34', '#8FC56B', 11) +
    dot(30, -38, 14, green[2]) + dot(28, -40, 11, '#8FC56B') + dot(33, -43, 3, '#2E2A3B') + line('M42 -36l10 3M52 -33l7 -4M52 -33l5 5', rose[2], 3),
);

/**
 * The second argument of `stones` is the index of the rabbit's stone, counted from 0: in `hop-on`
 * a 3 puts it at x 249, on the 14, with the question mark ahead. In `hop-back` the -1 turns it
 * round, and the hat covers the first stone, whose text is empty. In `turtle` the 12 is the one
 * that breaks the steps of five.
 */
export default {
  'rabbit-starts': stones(['2', '4', '6', '8', '10'], 0, 1),
  'hop-on': stones(['5', '8', '11', '14', '?'], 3, 1),
  'hop-back': stones(['', '14', '16', '18', '20'], 1, -1, thing('hat', 42, 110, 46)),
  turtle: stones(['5', '10', '12', '15', '20'], 0, 1),
  corners,
  's-slips-in': moment(table('#CFEBE4') + snake + tile('p', 152, 92, violet[3], 66) + tile('o', 224, 92, violet[3], 66) + tile('t', 296, 92, violet[3], 66)),
  'stop-sign': moment(outdoors() + cloud(66, 34, 0.5) + box(174, 120, 12, 70, 4, '#8793A6') + path('M148 12H212L250 50V104L212 142H148L110 104V50Z', cream[0]) + path('M151 19H209L243 53V101L209 135H151L117 101V53Z', rose[3]) + path('M151 19H209L236 46Q180 70 117 108V53Z', rose[2]) + word('stop', 180, 91, 44, '#FFFFFF')),
  'spot-below': pot(80, 122),
  'spot-on-top': pot(98, 50),
  'spot-in-front': pot(64, 90),
  'on-the-swing': moment(outdoors('#FFF1DC') + tree(300, 168, 1.3) + line('M326 56Q220 30 96 44', '#A6764C', 11) + line('M138 42L128 142M212 40L204 142', earth[2], 4) + box(112, 140, 108, 9, 4, earth[2]) + at(166, 141, mouse, 0.9) + thing('bird', 104, 24, 44) + line('M92 84l-12 -8M90 96h-14M236 76l12 -8M240 90h14', rose[2], 3.4)),
};
