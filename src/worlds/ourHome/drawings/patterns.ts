/** Fills that all drawings share: `fill="${fills.floorboards}"`. They are defined once, in house units. */
import { inks } from '../../../pictures/palette';
import { box, dot, line, path } from '../../../pictures/shapes';

const { earth, cream, sky, violet, rose, honey } = inks;

const patterns = {
  paperGrain: [60, 60, [[8, 12], [31, 5], [50, 27], [17, 38], [42, 49], [5, 55]].map(([x, y]) => dot(x!, y!, 1, earth[3], 'opacity=".06"')).join('')],
  floorboards: [180, 52, box(0, 0, 180, 52, 0, earth[0]) + line('M0 26H180M0 0H180M60 0V26M140 26V52', earth[1], 2, 'opacity=".55"')],
  kitchenTiles: [44, 44, box(0, 0, 44, 44, 0, cream[1]) + box(1.5, 1.5, 41, 41, 3, cream[0])],
  bathroomTiles: [50, 50, box(0, 0, 50, 50, 0, sky[1]) + box(1.5, 1.5, 47, 47, 4, sky[0])],
  wallpaper: [64, 64, dot(16, 16, 3, violet[1], 'opacity=".5"') + dot(48, 48, 3, violet[1], 'opacity=".5"')],
  quilt: [40, 40, box(0, 0, 40, 40, 0, violet[1]) + box(0, 0, 20, 20, 0, rose[1]) + box(20, 20, 20, 20, 0, honey[1])],
  weave: [16, 12, box(0, 0, 16, 12, 0, earth[1]) + path('M0 0H8V6H0ZM8 6H16V12H8Z', earth[2], 'opacity=".5"')],
  rug: [36, 36, box(0, 0, 36, 36, 0, rose[1]) + path('M18 4L32 18L18 32L4 18Z', honey[0])],
} as const satisfies Record<string, readonly [width: number, height: number, drawing: string]>;

export const fills = Object.fromEntries(Object.keys(patterns).map((name) => [name, `url(#${name})`])) as Record<keyof typeof patterns, string>;

export const definitions =
  Object.entries(patterns)
    .map(([name, [width, height, drawing]]) => `<pattern id="${name}" width="${width}" height="${height}" patternUnits="userSpaceOnUse">${drawing}</pattern>`)
    .join('') + '<radialGradient id="warmGlow"><stop offset="0" stop-color="#FFE9A8" stop-opacity=".85"/><stop offset="1" stop-color="#FFE9A8" stop-opacity="0"/></radialGradient>';
