import { ink } from '../palette';
import { dot, line, oval } from '../shapes';

/**
 * The pictures of the alphabet stand in a box of 200 × 180 with the ground at 162. What the picture book moves carries the
 * name of its part; the whole thing is a part too, and whatever it meets (grass, a glass) stays outside.
 */
export const part = (name: string, ...art: string[]) => `<g data-part="${name}">${art.join('')}</g>`;

/** The cat, the dog and the tiger wag theirs about its root when they arrive in the book. */
export const tail = (x: number, y: number, ...art: string[]) => `<g data-part="tail" data-root="${x} ${y}">${art.join('')}</g>`;

export const eye = (x: number, y: number, size = 4.6) =>
  oval(x, y, size, size * 1.2, ink) + dot(x - size * 0.32, y - size * 0.45, size * 0.38, '#FFFFFF');

export const blush = (x: number, y: number, size = 6, tone = '#E8647A') => oval(x, y, size, size * 0.68, tone, 'opacity=".38"');

/** Closed lids, asleep or content. */
export const restingEye = (x: number, y: number, half = 6) => line(`M${x - half} ${y}Q${x} ${y + half} ${x + half} ${y}`, ink, 3.4);

/** A mouth whose lower edge drops by as much as it opens; shut, only its line is left. */
const jaw = (left: number, right: number, y: number, dip: number) => (open: number) => {
  const low = Math.round((y + ((dip + open) * 4) / 3) * 100) / 100;
  const inner = (right - left) * 0.16;
  return `M${left} ${y}Q${(left + right) / 2} ${y + dip * 2} ${right} ${y}C${right - inner} ${low} ${left + inner} ${low} ${left} ${y}Z`;
};

export const catMouth = jaw(111, 135, 78, 3);
export const dogMouth = jaw(146, 172, 73, 2.5);
