/** Crow’s newspaper: a test with two shirts, a torn calendar, and what the wind did at the picnic. */
import { rabbit } from '../../../../src/pictures/friends/rabbit';
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each } from '../../shapes';
import { answer, gust, moment, outdoors, standing, tree } from '../places';
import { thing } from '../thing';

const { honey, sky, rose, earth, cream, leaf: green } = inks;
/**
 * Also the colour of the ordinary dates; the first column of the calendar uses rose instead.
 */
const black = '#2E2A3B';

/**
 * Recolours the ready bird by swapping three exact colour codes in its markup. The match is
 * literal and minds upper and lower case: if the bird is drawn with other codes, nothing is
 * replaced and no error appears. Flipping is a scale of -1 across.
 */
export const crow = (x: number, y: number, size: number, flip = false) =>
  at(x, y, thing('bird', 0, 0, size).replace(/#3A7CAA/g, '#2B2838').replace(/#6BAFD8/g, '#4A4760').replace(/#DDF0FA/g, '#77748C'), [flip ? -1 : 1, 1]);

/**
 * Light tone first, dark second: shirt fills the whole outline with the dark one, then lays the
 * light one over all but the right side.
 */
const cloths = { red: ['#E2574C', '#B93E36'], blue: ['#4A9BD0', '#2F77A8'] } as const;
/**
 * Follows the keys above, so adding a colour there is enough to allow it here.
 */
type Cloth = keyof typeof cloths;
/** Hangs from (x, y); the wind lifts its hem. */
const shirt = (x: number, y: number, colour: Cloth, { size = 1, windy = false, wet = false } = {}) =>
  at(
    x, y,
    path('M-18 0H18L44 16L34 38L22 32V76H-22V32L-34 38L-44 16Z', cloths[colour][1]) + path('M-18 0H14Q4 34 10 76H-22V32L-34 38L-44 16Z', cloths[colour][0]) + path('M-10 0Q0 14 10 0Z', cream[1]) +
      dot(0, 26, 2.6, cream[0]) + dot(0, 42, 2.6, cream[0]) + dot(0, 58, 2.6, cream[0]) + (wet ? each([[-14, 88], [4, 96], [18, 86]], ([dx, dy]) => path(`M${dx} ${dy - 8}q6 9 0 12q-6 -3 0 -12Z`, sky[2])) : ''),
    size, windy ? -12 : 0,
  );
/**
 * Takes the same point and size as the shirt and is drawn after it, so the pegs sit over the
 * collar edge. The spacing scales but the pegs do not: at size 0.8 they stand 11.2 from the
 * middle, still within the shoulders.
 */
const pegs = (x: number, y: number, size = 1) => each([[-14], [14]], ([dx]) => box(x + dx * size - 2.500, y - 7, 5, 14, 2, earth[3]));
/**
 * The open door swings out 20 to the left of x, so leave that room free. The rail runs at y + 20,
 * and a shirt meant to hang inside needs about that y and the middle of the width.
 */
const cupboard = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, 6, earth[2]) + box(x + 8, y + 8, width - 16, height - 20, 3, '#4E3323') + path(`M${x} ${y + 4}L${x - 20} ${y + 14}V${y + height - 2}L${x} ${y + height - 6}Z`, earth[1]) + dot(x - 14, y + height / 2, 2.6, earth[3]) + line(`M${x + 10} ${y + 20}H${x + width - 10}`, earth[1], 4);

/**
 * Without a second shirt the first shrinks and moves left, clear of the cupboard door that reaches
 * x 72. Give either a second or a hidden shirt: the second hangs at 114, where the cupboard would
 * cover it. The hidden one is drawn after the cupboard so that it shows inside.
 */
const washing = (first: Cloth, second: Cloth | null, hidden: Cloth | null) =>
  answer(
    box(0, 0, 160, 160, 22, sky[1]) + path('M0 126Q80 114 160 126V138Q160 160 138 160H22Q0 160 0 138Z', green[1]) + line('M6 34Q80 42 154 34', earth[3], 3) +
      (second ? shirt(44, 38, first, { size: 0.8, windy: true }) + pegs(44, 38, 0.8) + shirt(114, 38, second, { size: 0.8, windy: true }) + pegs(114, 38, 0.8) : shirt(36, 37, first, { size: 0.66, windy: true }) + pegs(36, 37, 0.66)) +
      (hidden ? cupboard(92, 24, 64, 114) + shirt(124, 44, hidden, { size: 0.58 }) : '') + gust(16, 124, 30),
  );

/**
 * S and T occur twice, so a day is known by its place in the row, not by its letter.
 */
const days = ['S', 'M', 'T', 'W', 'T', 'F', 'S'] as const;
/**
 * These dates are left out, and the hole is drawn separately with fixed points. Both must cover
 * the same cells: 19, 20 and 21 sit side by side at y 144, and 27 lies under 20 at y 171.
 */
const torn = [19, 20, 21, 27];
/**
 * Adding 4 starts the month on a Friday: day 1 gives 5, so column 5, row 0, at 266, 63. Day 3
 * gives 7 and opens the next row under Sunday. The calendar repeats day + 4 to colour its Sundays,
 * so change both together. The fixed pair can be spread straight into number as x and y.
 */
const cell = (day: number) => [51 + ((day + 4) % 7) * 43, 63 + Math.floor((day + 4) / 7) * 27] as const;
const number = (text: string | number, x: number, y: number, fill: string, size = 19) => `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${fill}">${text}</text>`;

/** Hangs on the line, with its number beside it. */
const sock = (place: number, long: boolean, striped: boolean) => {
  // A long sock grows upwards from the same foot, and it is hung lower to make up for it: 124 - 58
  // * 0.86 and 92 - 20 * 0.86 both put the cuff near 74, so either peg grips the line at about 70.
  const top = long ? -58 : -20;
  // Used twice, once dark and once slightly smaller in the light tone, which leaves a dark rim.
  // The stripes have fixed heights from -40 down, so they suit the long sock; a short one ends at
  // -20.
  const shape = `M-26 ${top}H12V18Q14 26 30 30Q50 36 46 50Q42 62 24 60L-10 56Q-28 52 -26 32Z`;
  return (
    at(
      place * 112 - 46, long ? 124 : 92,
      path(shape, '#C23C45') + at(-2, -2, path(shape, '#E4565B'), [0.95, 0.97]) + (striped ? each([[-40], [-20], [0]], ([y]) => box(-26, y, 38, 8, 0, cream[0])) : '') + box(-29, top - 6, 44, 13, 5, '#A22F3B') + oval(22, 44, 13, 10, '#A22F3B') + oval(23, 45, 10.500, 8, '#F3CFA9') + line('M20 50q4 3 8 0', '#D8A67C', 2) + box(-10, top - 14, 6, 16, 2, earth[3]),
      0.86,
    ) + dot(place * 112 - 8, 98, 14, '#FFFFFF') + number(place, place * 112 - 8, 105, black)
  );
};

/**
 * Two red shirts differ just in where they hang, while one inside changes colour and place at
 * once. In the calendar the hole has the wall's colour and must be painted after the page and
 * dates, with the ragged edge on top. Among the socks all three have the hole, so length and
 * stripes decide: the first is the one that is long and plain.
 */
export default {
  'crow-test': moment(
    box(0, 0, 360, 190, 0, sky[0]) + path('M0 150Q90 138 220 150V190H0Z', green[1]) + box(206, 0, 154, 190, 0, honey[0]) + box(206, 160, 154, 30, 0, earth[1]) + box(200, 0, 9, 190, 0, cream[3]) + thing('sun', 30, 28, 40) +
      line('M0 52Q100 62 202 50', earth[3], 3) + shirt(104, 57, 'red', { size: 1.1, windy: true }) + pegs(104, 57, 1.1) + gust(12, 92, 34) + gust(142, 112, 34) + cupboard(248, 26, 98, 144) + shirt(297, 48, 'blue', { size: 1.1, wet: true }) + crow(40, 146, 52),
  ),
  'both-outside': washing('red', 'blue', null),
  'one-inside': washing('red', null, 'blue'),
  'two-red': washing('red', null, 'red'),
  'four-o-clock': moment(outdoors(sky[0]) + line('M0 40Q130 52 262 38', earth[3], 3) + shirt(76, 46, 'red', { size: 1.1, windy: true }) + pegs(76, 46, 1.1) + shirt(180, 46, 'blue', { size: 1.1, windy: true }) + pegs(180, 46, 1.1) + thing('clock', 302, 74, 96) + crow(300, 148, 62, true) + oval(290, 145, 5, 3, rose[2], 'opacity=".8"')),
  calendar: moment(
    box(0, 0, 360, 190, 0, honey[0]) + box(22, 12, 322, 172, 10, '#2E2A3B', 'opacity=".1"') + box(18, 8, 324, 172, 10, '#FFFFFF') + path('M18 38V18Q18 8 28 8H332Q342 8 342 18V38Z', rose[2]) + each([[90], [270]], ([x]) => box(x - 4, 0, 8, 18, 4, earth[3])) +
      days.map((day, i) => number(day, 51 + i * 43, 30, '#FFFFFF', 17)).join('') +
      Array.from({ length: 30 }, (_, i) => i + 1).filter((day) => !torn.includes(day)).map((day) => number(day, ...cell(day), (day + 4) % 7 === 0 ? rose[3] : black)).join('') +
      path('M114 132L128 126L144 130L160 125L178 129L196 125L214 130L232 126L246 133L241 143L246 152L226 150L206 154L202 166L205 176L192 180L180 177L166 180L158 174L161 160L156 152L138 154L116 151L120 142Z', honey[0]) +
      path('M114 132L128 126L144 130L160 125L178 129L196 125L214 130L232 126L246 133L232 131L214 135L196 130L178 134L160 130L144 135L128 131Z', cream[3]),
  ),
  'windy-picnic': moment(
    outdoors('#CFE8F7') + cloud(64, 34, 0.5) + tree(286, 150, 1.02) + at(262, 66, path('M-46 -18Q-20 -30 6 -20T50 -24Q44 4 52 24Q24 14 0 24T-50 20Q-38 0 -46 -18Z', rose[0]) + each([[-38, -18], [-12, -18], [14, -18], [-25, -6], [1, -6], [27, -8], [-38, 6], [-12, 6], [14, 4]], ([x, y]) => box(x, y, 13, 12, 0, rose[1]))) + crow(318, 34, 44, true) + at(296, 44, box(-10, -8, 20, 16, 2, '#FFFFFF') + line('M-6 -3H6M-6 2H4', earth[2], 2), 1, -10) +
      standing(thing('basket', 54, 138, 62), 54, 164, 32) + standing(at(136, 166, rabbit({ paws: [[-104, -238], [104, -238]], ears: [17, 17], eyes: 'happy', mouth: 'laugh' }), 0.3), 136, 166, 30) + each([[196, 152], [228, 172], [92, 176]], ([x, y]) => thing('apple', x, y, 26)) + gust(150, 40, 44),
  ),
  'three-socks': moment(
    box(0, 0, 360, 190, 0, sky[0]) + box(14, 6, 332, 52, 8, '#2E2A3B', 'opacity=".1"') + box(14, 4, 332, 52, 8, '#FFFFFF') + number('LOST: a long red sock.', 180, 25, rose[3], 18) + number('It has one hole, but no stripes.', 180, 47, black, 18) + line('M0 68Q180 72 360 68', earth[3], 3) + sock(1, true, false) + sock(2, true, true) + sock(3, false, false),
  ),
  'no-bindi': moment(
    box(0, 0, 360, 190, 0, sky[1]) + at(166, 102, box(-128, -70, 256, 148, 6, '#2E2A3B', 'opacity=".12"') + box(-132, -74, 256, 148, 6, cream[0]) + box(-116, -60, 224, 10, 4, cream[3]) + number('पेड़ पर बदर!', -4, -4, black, 38) + line('M-112 22H-20M-112 36H-30M-112 50H-20', cream[3], 6) + thing('🐒', 56, 38, 62), 1, -3) +
      each([[228, 40], [262, 58], [296, 32], [318, 66], [340, 40], [282, 84]], ([x, y]) => dot(x, y, 7, rose[2])) + gust(240, 102, 60) + crow(322, 150, 64, true),
  ),
};
