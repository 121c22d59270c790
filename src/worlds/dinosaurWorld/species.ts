/*
 * Builds the species table from compact rows and works out what they leave out: habitat, size
 * class, size and pace. Much of this hangs on a row's position, so moving a row changes its traits
 * and what the index sets below point at.
 */
import type { Food } from './foods';
import { speciesRows, type Build, type CallFamily } from './speciesRows';

export interface Species {
  index: number;
  name: string;
  food: Food;
  habitat: number;
  place: string;
  home: Readonly<{ x: number; y: number }>;
  build: Build;
  call: CallFamily;
  big: boolean;
  small: boolean;
  size: number;
  /** World units a second. */
  pace: number;
}

export const HABITATS = ['Fern Valley', 'River Woods', 'Coastal Marsh', 'Dune Oasis', 'Willow Delta'] as const;

const giants = new Set([2, 5, 11, 26, 40]);
const little = new Set([8, 14, 17, 18, 31, 32, 35, 36, 44, 49]);

export const SPECIES: readonly Species[] = speciesRows.map(([name, food, place, x, y, build, call], index) => {
  const big = food === 'canopy' || giants.has(index);
  // Big wins over small. Index 7, if neither, gets size 1.06 and pace 44.
  const small = !big && (food === 'beetle' || little.has(index));
  return {
    index,
    name,
    food,
    habitat: Math.floor(index / 10),
    place,
    home: { x, y },
    build,
    call,
    big,
    small,
    size: big ? 1.22 : small ? 0.68 : 0.94 + 0.04 * (index % 4),
    pace: (big ? 32 : small ? 52 : 40) + 2 * (index % 5),
  };
});
