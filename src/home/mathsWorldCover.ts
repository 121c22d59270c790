/**
 * The cover of the counting world: a toy train on a small round hill, an abacus and an apple tree behind it.
 * Figures are strokes, so that no font is needed; only plain shapes, so that pages and native views draw it alike.
 */
import { inks } from '../pictures/palette';
import { box, dot, line, path } from '../pictures/shapes';

/**
 * Each ink is a list of shades, picked below by index.
 */
const { leaf, honey, peach, violet, teal, rose, earth, cream, night } = inks;

/**
 * Moves a group so that its parts can be drawn around an origin of their own.
 */
const at = (x: number, y: number, body: string) => `<g transform="translate(${x} ${y})">${body}</g>`;

/**
 * Wheels must touch the rail: the train's origin is at 338, so a wheel's centre lies at 378 and
 * its rim ends at 394, the height of the rail.
 */
const wheel = (x: number) => dot(x, 40, 16, night[2]) + dot(x, 40, 6, honey[1]);
/**
 * Strokes for 1, 2 and 3 around the origin. The carriages take them by index, so a further colour
 * needs a further figure.
 */
const figures = ['M-8 -12L2 -20V20', 'M-12 -10Q-10 -21 1 -21Q13 -20 12 -9Q11 0 -12 20H13', 'M-11 -20H12L0 -5Q14 -4 13 8Q11 21 -2 21Q-10 21 -13 14'];
const colours = [rose, teal, honey] as const;

const carriages = colours.map(([, , face, side], i) =>
  at(104 + i * 84, 338, line('M36 26H52', night[2], 7) + box(-37, -34, 74, 68, 12, side) + box(-37, -34, 74, 60, 12, face) + line(figures[i]!, cream[0], 9) + wheel(-18) + wheel(18)),
);
const engine = at(
  364,
  338,
  box(8, -62, 18, 34, 5, night[2]) + box(3, -68, 28, 11, 5, peach[2]) + box(-38, -28, 84, 62, 14, violet[2]) + box(-38, -70, 42, 104, 10, violet[3]) +
    box(-45, -78, 56, 15, 7, peach[2]) + box(-29, -52, 24, 26, 6, honey[0]) + dot(44, 0, 8, honey[1]) + wheel(-18) + wheel(26) +
    dot(14, -88, 11, '#fff') + dot(-4, -110, 16, '#fff') + dot(-34, -124, 11, '#fff'),
);

/**
 * Three rods at the heights 122, 166 and 210.
 */
const rods = colours.map(([, light, deep], row) => {
  const y = 122 + row * 44;
  const beads = [0, 1, 2, 3, 4].map((i) => {
    // Beads past a growing gap move 24 to the right, so 3, 2 and 1 beads stay on the left from the
    // top row down.
    const x = 184 + i * 29 + (i > 2 - row ? 24 : 0);
    return box(x - 13, y - 17, 26, 34, 13, deep) + box(x - 8, y - 12, 7, 14, 3.5, light);
  });
  return line(`M168 ${y}H348`, cream[0], 6) + beads.join('');
});
const abacus = box(150, 84, 22, 196, 9, earth[2]) + box(342, 84, 22, 196, 9, earth[3]) + box(142, 78, 230, 22, 11, earth[1]) + rods.join('');

const apples = [[74, 176], [108, 154], [122, 194], [86, 212]] as const;
const tree =
  box(88, 220, 18, 80, 6, earth[2]) + dot(98, 186, 56, leaf[3]) + dot(92, 180, 54, leaf[2]) + dot(78, 164, 30, leaf[1]) +
  apples.map(([x, y]) => dot(x, y, 10, '#E4473F')).join('');

/**
 * The order is the order of painting. The hills come after the tree and the abacus to cover their
 * feet, and the train comes last to stand in front.
 */
const svg = [
  '<svg xmlns="http://www.w3.org/2000/svg" width="480" height="480" viewBox="0 0 480 480">',
  box(0, 0, 480, 480, 0, violet[1]),
  dot(240, 236, 208, violet[0]),
  tree,
  abacus,
  path('M-10 320Q240 214 490 320V490H-10Z', leaf[1]),
  path('M-10 388Q240 372 490 388V490H-10Z', leaf[2]),
  line('M30 394H450', earth[3], 8),
  ...carriages,
  engine,
  '</svg>',
].join('');

/**
 * btoa throws on characters beyond U+00FF, so the drawing must stay free of such text, for
 * instance Devanagari digits.
 */
export const mathsWorldCover = `data:image/svg+xml;base64,${btoa(svg)}`;
