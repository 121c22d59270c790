/** The land of the Earth. */
import { lerp } from '../rules/numbers';

/**
 * Land in cells of 5°, row by row from the north pole, as columns counted eastward from 180° west. Softened and roughened by the
 * noise of the Earth's face, these cells put the coasts where they are, India's with the greatest care; by themselves they look odd.
 */
const EARTH_ROWS = [
  '',
  '20 22-23 25 27 29 31 33 56',
  '14 16-19 24-31 33 38 40 50-51 54 56 58 64',
  '11-13 19-20 27-31 37 44 52-58 61',
  '3-6 8 10-14 16-18 21-22 25-26 28 39-42 46 48-67 69-71',
  '3-11 13-15 17 21 26-27 30 34 37-38 40-48 50-62 64-68 70',
  '10-16 21 23 38 41-61 63 67',
  '11 13-21 23-24 26 28 33-35 37 39-44 46-60 62-63 67',
  '11-19 21-22 25 36-41 44-45 47-58 60-63 69',
  '11 13-21 34-37 39-41 47-57 59-61',
  '12-17 19-20 22 24 34-35 42-43 45 47-58',
  '13-14 16 18-19 36-37 42-59',
  '14-15 22 34-56 58-59',
  '15 32-34 36-46 50-51 54 56-58',
  '16-17 22 33-46 51-52 55-56',
  '19-20 24 32-37 39-44 51 56-57',
  '21-23 32 34-35 38-45 50 58',
  '21-25 39-45 47 51 55 59',
  '20-28 37-43 56-66',
  '20 22-23 25 28 39-41 43 46 64',
  '20-27 40-43',
  '0 22 24 26-27 29 39-42 45 61-64 71',
  '22 24-26 40-42 45 57 59-65',
  '23-25 27 39-41 44 59 61-62 64-66',
  '22-25 40 42 59-60 63 65',
  '21-23 64-65 71',
  '21-22 24 70',
  '21-22 69',
  '21-22',
  '',
  '23-24',
  '35 46 53 55 57 59-64 66',
  '22-23 33-34 36-38 40-41 44 47-49 51-59 61-68',
  '0-71',
  '0-71',
  '0-71',
];

const [across, down] = [72, 36];

const cells = EARTH_ROWS.map((row) => {
  const land = new Uint8Array(across);
  for (const range of row ? row.split(' ') : []) {
    const [from, to = from] = range.split('-').map(Number) as [number, number?];
    land.fill(1, from, to + 1);
  }
  return land;
});

const cellAt = (row: number, column: number) => cells[Math.min(down - 1, Math.max(0, row))]![(column + across) % across]!;

const EARTH_MASK = Float64Array.from({ length: across * down }, (_, index) => {
  const [row, column] = [Math.floor(index / across), index % across];
  const sides = cellAt(row - 1, column) + cellAt(row + 1, column) + cellAt(row, column - 1) + cellAt(row, column + 1);
  const corners = cellAt(row - 1, column - 1) + cellAt(row - 1, column + 1) + cellAt(row + 1, column - 1) + cellAt(row + 1, column + 1);
  return 0.36 * cellAt(row, column) + 0.12 * sides + 0.04 * corners;
});

/** How much land there is around a point, from 0 to 1. */
export function earthLand(lat: number, lon: number) {
  const y = (90 - lat) / 5 - 0.5;
  const x = (lon + 180) / 5 - 0.5;
  const row = Math.floor(y);
  const column = Math.floor(x);
  const north = Math.max(0, row) * across;
  const south = Math.min(down - 1, row + 1) * across;
  const west = (column + across) % across;
  const east = (column + 1) % across;
  const t = x - column;
  return lerp(lerp(EARTH_MASK[north + west]!, EARTH_MASK[north + east]!, t), lerp(EARTH_MASK[south + west]!, EARTH_MASK[south + east]!, t), y - row);
}
