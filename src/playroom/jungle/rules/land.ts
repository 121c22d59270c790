/** The land's own measures: cells side by side without end, with a river through each row of them. */
import { seededRandom } from '../../../lib/random';

export const N_SIZE = { width: 3000, height: 4400 } as const;

/** Numbers from 0 to 1, always the same ones for a cell: whoever comes back finds it as it was. */
export function nSeed(a: number, b: number) {
  return seededRandom(Math.imul(a, 374761393) ^ Math.imul(b, 668265263) ^ 1592594996);
}

/** Half of the river's width, measured up and down. */
const riverReach = 198;

/** The middle of a row's river at x. */
export const nRiver = (x: number, row = 0) => row * N_SIZE.height + 1940 + 170 * Math.sin(x / 800 + 1.9 * row) + 60 * Math.sin(x / 2900 + 0.75 * row);

export const riverSlope = (x: number, row: number) => 0.2125 * Math.cos(x / 800 + 1.9 * row) + (60 / 2900) * Math.cos(x / 2900 + 0.75 * row);

/** The row whose river is nearest. */
export const nRiverRow = (y: number) => Math.round((y - 1940) / N_SIZE.height) + 0;

export const nInWater = (x: number, y: number) => Math.abs(y - nRiver(x, nRiverRow(y))) < riverReach;

export const cellAt = (x: number, y: number): readonly [column: number, row: number] => [Math.floor(x / N_SIZE.width), Math.floor(y / N_SIZE.height)];
