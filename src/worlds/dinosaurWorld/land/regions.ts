import { valueNoise } from './random';

/** The valley lies from (0, 0) to here; around it the land goes on without end. */
export const VALLEY = { width: 3960, height: 2460 } as const;
export const START = { x: 1475, y: 1028 } as const;
export const SECTOR = 920;

/** Fern Valley, River Woods, Coastal Marsh, Dune Oasis, Willow Delta. */
export const REGION_CENTRES = [
  { x: 1400, y: 1260 },
  { x: 655, y: 559 },
  { x: 3360, y: 1590 },
  { x: 796, y: 1990 },
  { x: 2930, y: 552 },
] as const;

export const inValley = (x: number, y: number, margin = 0) => x >= -margin && x <= VALLEY.width + margin && y >= -margin && y <= VALLEY.height + margin;

export const moisture = (x: number, y: number) => valueNoise(x, y, 4071, 1090);
const warmth = (x: number, y: number) => valueNoise(x, y, 683, 1090);

/** The region of wild land: what grows there follows from rain and sun. */
export function climateRegion(x: number, y: number) {
  const wet = moisture(x, y);
  const warm = warmth(x, y);
  if (wet < 0.32 && warm > 0.29) return 3;
  if (wet > 0.68) return warm < 0.45 ? 4 : 2;
  return wet > 0.44 && warm < 0.54 ? 1 : 0;
}

export function regionAt(x: number, y: number) {
  if (!inValley(x, y, 180)) return climateRegion(x, y);
  const away = REGION_CENTRES.map((centre) => (x - centre.x) ** 2 + ((y - centre.y) / 1.12) ** 2);
  return away.indexOf(Math.min(...away));
}
