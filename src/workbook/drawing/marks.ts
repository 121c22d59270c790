/** Rounded frames and beads, which many pictures count and point with. */
import { inks } from '../../pictures/palette';
import { box, dot, line, path } from '../../pictures/shapes';

export const markColor = inks.violet[2];

export const frame = (x: number, y: number, width: number, height: number, radius: number, color: string = markColor, thick = 4) =>
  box(x, y, width, height, radius, 'none', `stroke="${color}" stroke-width="${thick}"`);

export const ring = (x: number, y: number, radius: number, color: string = markColor) => dot(x, y, radius, 'none', `stroke="${color}" stroke-width="5"`);

export type Tones = readonly [light: string, tone: string, shade: string];

export const beadTones = {
  sky: [inks.sky[0], inks.sky[2], inks.sky[3]],
  peach: [inks.peach[0], inks.peach[2], inks.peach[3]],
  leaf: [inks.leaf[0], inks.leaf[1], inks.leaf[2]],
  honey: [inks.honey[0], inks.honey[1], inks.honey[2]],
  violet: [inks.violet[0], inks.violet[2], inks.violet[3]],
} as const satisfies Record<string, Tones>;

/** A glass bead with the light on its upper left. */
export function bead(x: number, y: number, radius: number, [light, tone, shade]: Tones = beadTones.sky) {
  const shine = dot(x - radius * 0.34, y - radius * 0.38, radius * 0.27, light);
  return dot(x, y, radius, shade) + dot(x - radius * 0.09, y - radius * 0.1, radius * 0.88, tone) + shine;
}

interface BeadCard {
  width: number;
  height: number;
  /** Where the first bead sits. */
  left: number;
  top: number;
  /** From one thread to the other. */
  apart: number;
}

/** A bead seller's card: ten beads on two threads, its upper left corner at the origin. */
export function tenBeads({ width, height, left, top, apart }: BeadCard) {
  const threads = [top, top + apart];
  const beads = threads.flatMap((y) => [0, 1, 2, 3, 4].map((place) => bead(left + 16 * place, y, 5, beadTones.peach)));
  return (
    box(0, 3, width, height, 14, inks.honey[1]) +
    box(0, 0, width, height, 14, inks.honey[0]) +
    box(width / 2 - 8, 5, 16, 5, 2.5, inks.cream[0]) +
    threads.map((y) => line(`M5 ${y}H${width - 5}`, inks.earth[1], 1.8)).join('') +
    beads.join('')
  );
}

/** Its tip at (x, y); without a turn it points to the right. */
export const arrowHead = (x: number, y: number, turn: number, color: string, size = 12) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${path(`M0 0L${-size} ${-size * 0.62}V${size * 0.62}Z`, color, `stroke="${color}" stroke-width="3" stroke-linejoin="round"`)}</g>`;
