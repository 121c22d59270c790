/** Strips, bars, rulers and the blocks that measure them. */
import { inks } from '../../pictures/palette';
import { box, line, oval, path } from '../../pictures/shapes';
import { markColor, type Tones } from './marks';
import { words } from './words';

const papers = {
  rose: [inks.rose[0], inks.rose[1], inks.rose[2]],
  sky: [inks.sky[0], inks.sky[1], inks.sky[2]],
  honey: [inks.honey[0], inks.honey[1], inks.honey[2]],
  leaf: [inks.leaf[0], inks.leaf[1], inks.leaf[2]],
} as const satisfies Record<string, Tones>;

/** Cut from coloured paper: a thin shadow under it, a light edge above. */
export function paperStrip(x: number, y: number, width: number, height: number, color: keyof typeof papers = 'rose') {
  const [light, tone, shade] = papers[color];
  return box(x, y + 2.5, width, height, 2, shade, 'opacity=".55"') + box(x, y, width, height, 2, tone) + box(x, y, width, Math.min(4, height / 5), 2, light);
}

interface Ruler {
  /** Where the wood begins: what is measured lies on it. */
  edge: number;
  y: number;
  ticks: readonly [top: number, foot: number];
  label: number;
  size: number;
}

/** Marks from 0 to 10, 27 apart. */
export function ruler({ edge, y, ticks: [top, foot], label, size }: Ruler) {
  const marks = Array.from({ length: 11 }, (_, mark) => mark);
  return (
    box(12, edge + 4, 306, label + 10 - edge, 8, inks.honey[2]) +
    box(12, edge, 306, label + 10 - edge, 8, inks.honey[0]) +
    line(`M30 ${y}H300${marks.map((mark) => `M${30 + 27 * mark} ${top}V${foot}`).join('')}`, inks.earth[3], 2.4) +
    marks.map((mark) => words(30 + 27 * mark, label, mark, size, inks.earth[3])).join('')
  );
}

/** A wooden block with its upper left corner at the origin. */
export const unitBlock = (height: number) =>
  box(0.8, 0, 25.4, height, 4, inks.leaf[2]) + box(0.8, 0, 25.4, height - 3.5, 4, inks.leaf[1]) + line('M5 4.5H15', inks.leaf[0], 2.5);

const nuts = [[24, 0.3], [52, 0.72], [88, 0.36], [120, 0.7], [143, 0.3], [171, 0.62], [203, 0.3], [233, 0.74], [262, 0.38], [284, 0.7]] as const;

/** A bar of peanut chikki, 300 long, from x 30 on. */
export const chikki = (y: number, height: number) =>
  box(30, y + 5, 300, height, 6, inks.honey[3], 'opacity=".7"') +
  box(30, y, 300, height, 6, inks.honey[2]) +
  nuts
    .map(([x, down]) => oval(30 + x, y + down * height, 8, 5.5, inks.honey[0], `transform="rotate(${(x * 7) % 90} ${30 + x} ${y + down * height})"`))
    .join('');

/** Where it is cut. */
export const chikkiCut = (height: number) => box(-2.5, 0, 5, height + 5, 0, inks.cream[0]);

interface Bar {
  y: number;
  height: number;
  /** Where it is folded, from its left end. */
  cuts: readonly number[];
  /** How much of it is coloured, from its left end. */
  shaded: number;
}

/** A white paper bar, 300 long, from x 30 on. */
export const fractionBar = ({ y, height, cuts, shaded }: Bar) =>
  box(30, y + 5, 300, height, 6, inks.sky[2], 'opacity=".6"') +
  box(30, y, 300, height, 6, '#FFFFFF', `stroke="${inks.sky[2]}" stroke-width="2"`) +
  box(31, y + 1, shaded - 1, height - 2, 5, inks.sky[1]) +
  box(33, y + 3, shaded - 6, 5, 2.5, inks.sky[0]) +
  cuts.map((x) => line(`M${30 + x} ${y + 3}V${y + height - 3}`, inks.sky[2], 3, 'stroke-dasharray="6 6"')).join('');

/** From 0 to 1 in quarters, between x 30 and x 330. */
export const quarterLine = (y: number, label: number) =>
  line(`M30 ${y}H330`, markColor, 5) +
  line([0, 1, 2, 3, 4].map((mark) => `M${30 + 75 * mark} ${y - 15}V${y + 15}`).join(''), markColor, 4) +
  words(30, label, 0, 18) +
  words(330, label, 1, 18);

/** A square sheet, with its turned corner to the lower right. */
export const sheet = (x: number, y: number, width: number, height: number) =>
  box(x, y + 4, width, height, 4, inks.sky[2], 'opacity=".45"') +
  box(x, y, width, height, 4, inks.sky[0]) +
  path(`M${x + width} ${y + height}L${x + width} ${y + height * 0.25}L${x + width * 0.25} ${y + height}Z`, inks.sky[1], 'opacity=".35"');
