import { round } from './curves';
import { contour, moving, plume, reveal, trail } from './moving';
import { P } from './palette';
import { dot, group, line, oval, path, sheet } from './paper';

/** An eye that blinks: the page closes every `eyelid` of a thing in view now and then. */
export const eye = (x: number, y: number, r = 2) =>
  `<g class="eyelid">${dot(x, y, r, P.ink)}${dot(round(x - 0.4), round(y - 0.6), round(0.29 * r), P.white)}</g>`;

export const groundShadow = (x = 60, y = 107, rx = 29) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="2.3" fill="#edf1e9"/>`;

/** A pointed leaf that grows upwards from its point, with a folded midrib. */
export const leaf = (x: number, y: number, scale = 1, colour: string = P.leaf, angle = 0) =>
  group(
    path('M0 0C-5 -4 -6 -11 0.5 -18C6 -11 5 -4 0 0Z', colour) + line('M0 -1.5L0.3 -13', colour === P.teal ? P.mint : P.teal, 1),
    `translate(${x} ${y}) rotate(${angle}) scale(${scale})`,
  );

export function flower(x: number, y: number, r: number, colour: string, centre: string = P.mango) {
  const petal = (index: number) => {
    const angle = ((index * 72 - 90) * Math.PI) / 180;
    return dot(round(x + Math.cos(angle) * r * 0.62), round(y + Math.sin(angle) * r * 0.62), round(r * 0.46), colour);
  };
  return Array.from({ length: 5 }, (_, index) => petal(index)).join('') + dot(x, y, round(0.27 * r), centre);
}

/** Short slanted strokes, as with a soft pencil. */
export const hatch = (x: number, y: number, count: number, colour: string) =>
  line(Array.from({ length: count }, (_, index) => `M${x + index * 4} ${y}l2.4 -3.6`).join(''), colour, 1.1);

export const seeds = (points: readonly (readonly [number, number])[], colour: string, r = 0.9) => points.map(([x, y]) => dot(x, y, r, colour)).join('');

/** Two curved strokes of sound. */
export const echo = (x: number, y: number, colour: string = P.gold) =>
  reveal(0.13, 0.79, line(`M${x} ${y - 4}q4 4 0 8M${x + 4.5} ${y - 7}q7 7 0 14`, colour, 1.8));

export const steam = (x: number, y: number) =>
  [0, 1, 2].map((index) => plume(index * 3 - 3, -23, index * 0.31, line(`M${x + index * 6} ${y}q-4 -5 0 -9q4 -4 0 -8`, P.metal, 2.4))).join('');

export const droplets = (x: number, y: number, colour: string = P.sky, way: 'down' | 'up' = 'down') =>
  [0, 1, 2, 3, 4]
    .map((index) => {
      const [left, top] = [x + (index - 2) * 3.4, y + (index % 2) * 2.5];
      return trail((index - 2) * 2.6, way === 'down' ? 21 : -19, index * 0.19, path(`M${round(left)} ${top - 3}q3 4 0 5.6q-3 -1.6 0 -5.6Z`, colour));
    })
    .join('');

export const bubbles = (x: number, y: number) =>
  [0, 1, 2, 3]
    .map((index) => {
      const [left, top, r] = [x + (index % 2) * 6 - 3, y - index * 2, 2 + (index % 3) * 0.9];
      return plume((index % 2 ? 5 : -4) + index, -27, index * 0.24, `<circle cx="${left}" cy="${top}" r="${r}" fill="${P.paleBlue}" stroke="${P.sky}" stroke-width="1.1"/>`);
    })
    .join('');

/** A ring that spreads on water. */
export const ripple = (x: number, y: number) =>
  moving('ripple', [x, y], `<ellipse cx="${x}" cy="${y}" rx="9" ry="2.7" fill="none" stroke="${P.sky}" stroke-width="1.6"/>`);

/**
 * A wheel. Without a distance its spokes spin two turns in an action; with one they turn exactly as far as the vehicle
 * rolls; with distance 0 they stand still.
 */
export function wheel(x: number, y: number, r: number, colour: string = P.ink, distance?: number, bus = false) {
  const hub = round(r * 0.56);
  const spokes = Array.from({ length: 6 }, (_, index) => {
    const angle = (index * Math.PI) / 3;
    return `M${x} ${y}L${round(x + Math.cos(angle) * hub)} ${round(y + Math.sin(angle) * hub)}`;
  }).join('');
  const turning = line(spokes, P.cream, 1.2) + dot(x, y, round(r * 0.2), P.mango);
  return (
    sheet(`M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`, colour, 0.6) +
    `<circle cx="${x}" cy="${y}" r="${round(r * 0.68)}" fill="none" stroke="${P.metal}" stroke-width="${round(r * 0.16)}"/>` +
    (distance === undefined ? moving('spin', [x, y, 2], turning) : moving('rolling-wheel', [x, bus ? 1 : 0, r, distance, y], turning))
  );
}

/** The girl who looks in here and there. Her raised hand waves. She stands on (60, 100). */
export const visitor = (shirt: string) =>
  path('M54 84L53.4 99.5L57.6 99.8L59.6 88L62 99.8L66.2 99.4L65 84Z', P.blue) +
  sheet('M52.5 67.6Q59.6 64.4 66.6 67.8L67 86Q59.8 88 52.2 86Z', shirt, 0.5) +
  line('M53.4 69.6L50 79.4', '#b9774f', 3) +
  moving('visitor-wave', [70, 60], line('M65.8 70L71.6 63L70.6 55.6', '#b9774f', 3) + dot(70.4, 54, 2.3, '#b9774f')) +
  path('M51 59Q49 47.4 59.6 46.6Q70 47 68.4 59.4L66.6 65.6L52.8 65.2Z', P.dark) +
  oval(59.7, 58, 7, 7.6, '#c58a5e') +
  path('M52.6 56.4Q55 49.4 60.4 50Q66 50 67 56.2Q62 54.6 60 52Q57.6 55.4 52.6 56.4Z', P.dark) +
  eye(57, 58, 1.2) +
  eye(62.6, 58, 1.2) +
  line('M57.4 61.4Q59.8 63.4 62.4 61.2', P.brown, 1.1);

/** A mouth that opens downwards while its upper seam stays: shell of the lip, the dark inside, two teeth. */
export function mouth(x: number, y: number, width: number, height: number, skin: string) {
  const [half, right] = [round(width / 2), x + width];
  const outline = (drop: number, inset: number) =>
    `M${round(x + inset)} ${y}Q${x + half} ${round(y + inset * 0.4)} ${round(right - inset)} ${y}Q${round(right - inset * 1.4)} ${round(y + drop)} ${x + half} ${round(y + drop)}Q${round(x + inset * 1.4)} ${round(y + drop)} ${round(x + inset)} ${y}Z`;
  const tooth = (left: number, drop: number) => `M${round(left)} ${round(y + 0.3)}L${round(left + 1)} ${round(y + drop)}L${round(left + 2)} ${round(y + 0.3)}Z`;
  return (
    contour(outline(0.8, 0), outline(height + 1.8, 0), skin) +
    contour(outline(0.2, 0.9), outline(height, 0.9), P.dark) +
    contour(
      tooth(x + width * 0.62, 0.3) + tooth(x + width * 0.78, 0.3),
      tooth(x + width * 0.62, height * 0.34) + tooth(x + width * 0.78, height * 0.34),
      P.cream,
    )
  );
}
