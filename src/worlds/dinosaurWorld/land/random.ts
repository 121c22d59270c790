/** Where the land takes its chances from. */
import { smooth } from '../../../lib/easing';

export { seededRandom as rng } from '../../../lib/random';

/** A seed for one square of a grid. */
export function seedAt(x: number, y: number, salt: number) {
  let seed = Math.imul(x, 0x1b873593) ^ Math.imul(y, 0x85ebca6b) ^ salt;
  seed = Math.imul(seed ^ (seed >>> 16), 0x7feb352d);
  seed = Math.imul(seed ^ (seed >>> 15), 0x846ca68b);
  return (seed ^ (seed >>> 16)) >>> 0;
}

/** Soft hills and hollows from 0 to 1, one every so many units. */
export function valueNoise(x: number, y: number, salt: number, grid: number) {
  const col = Math.floor(x / grid);
  const row = Math.floor(y / grid);
  const across = smooth(x / grid - col);
  const down = smooth(y / grid - row);
  const corner = (right: number, below: number) => seedAt(col + right, row + below, salt) / 2 ** 32;
  const top = corner(0, 0) + (corner(1, 0) - corner(0, 0)) * across;
  const bottom = corner(0, 1) + (corner(1, 1) - corner(0, 1)) * across;
  return top + (bottom - top) * down;
}
