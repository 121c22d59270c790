import { pondWetness } from './ponds';
import { riverWidth, riverY } from './river';

/** Below 1 is water; it grows with the way to the nearest water. */
export const wetness = (x: number, y: number) => Math.min(Math.abs(y - riverY(x)) / riverWidth(x), pondWetness(x, y));

/** Nobody stands on the narrow wet shore. */
export const dryFrom = 1.075;
