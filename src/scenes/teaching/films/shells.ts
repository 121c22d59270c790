/** The shells that number films count, and the numbers that they are given. */
import { settle } from '../../../lib/easing';
import { shell } from '../../../pictures/objects/shell';
import { dot, oval, path } from '../../../pictures/shapes';
import { centred } from '../../../pictures/svgText';
import type { Piece, Place } from './film';

const halo = dot(0, 0, 76, '#8D70CB', 'opacity=".28"') + dot(0, 0, 62, '#FFFFFF', 'opacity=".75"');
const shade = oval(0, 0, 46, 9, '#7A4A1E', 'opacity=".18"');
const art = centred(shell, 116);

interface ShellPlace extends Place {
  x: number;
  y: number;
  /** How high it is above the sand. */
  up?: number;
  /** How far the child has lit it: 0 to 1. */
  lit?: number;
}

export function shellPieces({ x, y, up = 0, lit = 0, scale = 1, turn, opacity }: ShellPlace): Piece[] {
  const size = typeof scale === 'number' ? scale : scale[0];
  return [
    [halo, { x, y: y - up, scale: size * (0.6 + 0.4 * lit), opacity: lit }],
    [shade, { x, y: y + 50 * size, scale: size * (1 - Math.min(0.5, up / 300)), opacity }],
    [art, { x, y: y - up, scale: size * (1 + 0.1 * lit), turn, opacity }],
  ];
}

const plate = (number: number) =>
  dot(3, 4, 33, '#5B4494', 'opacity=".25"') + dot(0, 0, 33, '#6551C9') + `<text y="15" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="42" fill="#FFFFFF">${number}</text>`;

/** A number that springs up and stays. */
export const numberPiece = (number: number, x: number, y: number, seconds: number, from: number, scale = 1): Piece => [
  plate(number),
  { x, y, scale: seconds < from ? 0 : scale * settle(seconds, from, from + 0.45), opacity: seconds < from ? 0 : 1 },
];

/** Sand, and a little sea that comes and goes at its edge. */
export const beach =
  path('M0 0H840V600H0Z', '#FCE9C8') +
  path('M0 0H840V84Q770 108 700 88T560 92T420 84T280 94T140 86T0 96Z', '#FFFFFF') +
  path('M0 0H840V70Q770 94 700 74T560 78T420 70T280 80T140 72T0 82Z', '#A9DDE8') +
  path('M0 0H840V40Q740 62 640 42T420 46T200 42T0 52Z', '#7CC5D8') +
  [[60, 440, 7], [96, 470, 5], [770, 430, 8], [800, 470, 5], [420, 540, 6], [250, 560, 8], [600, 566, 5], [40, 180, 5], [806, 170, 6]].map(([x, y, r]) => oval(x!, y!, r! * 1.5, r!, '#E9CFA4')).join('');
