/** A child's hand that joins in: pointing up with its finger, or pushing to the right with its palm. */
import { skins } from '../../../pictures/palette';
import { box, line } from '../../../pictures/shapes';

const [skin, shade] = [skins[2], '#AE7548'];
const sleeve = (body: string) => body + box(-34, 142, 76, 70, 14, '#8D70CB') + box(-38, 134, 84, 20, 10, '#BFA6E8');

/** The tip of the finger is the origin. */
export const pointing = sleeve(
  box(-22, 96, 52, 60, 16, shade) + box(-13, 0, 26, 92, 13, skin) + box(11, 54, 24, 46, 12, shade) + box(-30, 62, 68, 56, 24, skin) + line('M13 66v20M25 70v18', shade, 3.4) + line('M-26 92Q-22 70 0 76', shade, 15) + line('M-27 92Q-23 68 1 74', skin, 13),
);

/** Fingers up, the palm a little below the origin. */
export const holding = sleeve(
  box(-22, 70, 52, 90, 16, shade) + [-30, -11, 8].map((x, i) => box(x, [-8, -14, -9][i]!, 19, 70, 9.5, i % 2 ? shade : skin)).join('') + box(27, 2, 16, 52, 8, shade) + box(-30, 34, 72, 66, 24, skin) + line('M-26 70L-44 42', skin, 17),
);

/** The fingertips are the origin. */
export const pushing = `<g transform="rotate(90)">${holding}</g>`;
