/** A finished activity is a marigold in bloom, one still to come a bud; a week strings its six on a garland. */
import { inks } from '../../pictures/palette';
import { at, dot, line, oval, path } from '../../pictures/shapes';

/**
 * Spreads dots evenly around the origin. The turn counts in petals, not degrees: with 10 petals
 * and a turn of 0.5 the first one sits at 0.5 / 10 of a circle, 18 degrees.
 */
const ring = (count: number, away: number, radius: number, fill: string, turn = 0) =>
  Array.from({ length: count }, (_, petal) => {
    const angle = ((petal + turn) / count) * 2 * Math.PI;
    return dot(Math.cos(angle) * away, Math.sin(angle) * away, radius, fill);
  }).join('');

/** From the rim to the heart. */
const golds = [
  ['#D9741F', '#F08F2E', '#FBB14E', '#FFD07A'],
  [inks.honey[3], inks.honey[2], inks.honey[1], inks.honey[0]],
] as const;

/** About 26 across, around the origin. */
function bloom(place: number) {
  // Even places take the first row of golds and odd ones the second, so neighbours on a garland
  // differ.
  const [rim, petal, inner, heart] = golds[place % 2]!;
  return dot(0, 0, 11, rim) + ring(11, 9, 3.6, rim) + ring(10, 7, 3.4, petal, 0.5) + ring(7, 4, 3, inner) + dot(-0.6, -0.8, 2.6, heart);
}

const bud = oval(0, 0, 6.2, 7.4, inks.leaf[2]) + oval(-1.2, -1, 4.4, 5.8, inks.leaf[1]) + path('M-2.4 -5.6C-1 -8 1.6 -8 2.6 -5.4C1.4 -3.8 -1 -3.8 -2.4 -5.6Z', inks.honey[1]);
const leaf = path('M0 -2C6 4 6 12 0 20C-6 12 -6 4 0 -2Z', inks.leaf[2]) + path('M0 -2C-6 4 -6 12 0 20Z', inks.leaf[1]);

const frame = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;

/**
 * The outermost dots reach 9 + 3.6 = 12.6 from the middle, which fits the 14 on each side.
 */
export const marigold = frame(28, 28, at(14, 14, bloom(0)));

export const garlandSize = { width: 320, height: 56 } as const;

export function garland(blooming: readonly boolean[]) {
  const { width, height } = garlandSize;
  // Six places are about 53.3 apart. An empty list draws no flower and no leaf, just the string
  // and its nails.
  const step = width / blooming.length;
  // A parabola that gives 8 at both ends and 28 in the middle. The string below must sag alike:
  // its control point lies at 48 because a quadratic curve goes halfway there, from 8 to 28.
  // Change both together.
  const hang = (x: number) => 8 + 20 * (1 - ((x - width / 2) / (width / 2)) ** 2);
  const leaves = Array.from({ length: blooming.length - 1 }, (_, gap) => at((gap + 1) * step, hang((gap + 1) * step) + 2, leaf)).join('');
  const flowers = blooming.map((open, place) => at((place + 0.5) * step, hang((place + 0.5) * step) + 4, open ? bloom(place) : bud)).join('');
  const nails = dot(4, 7, 3.2, inks.honey[2]) + dot(width - 4, 7, 3.2, inks.honey[2]);
  // Later parts cover earlier ones, so flowers lie over the leaves and the nails over the ends of
  // the string.
  return frame(width, height, line(`M4 8Q${width / 2} 48 ${width - 4} 8`, inks.leaf[3], 2) + leaves + flowers + nails);
}
