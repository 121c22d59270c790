/** Fills that all drawings share: `fill="${fills.floorboards}"`. They are defined once, in house units. */
import { inks } from '../../../pictures/palette';
import { box, dot, line, path } from '../../../pictures/shapes';

const { earth, cream, rose, honey, teal } = inks;

/**
 * Four petals, each a curve out from the centre and another one back, so the pen is at (x, y)
 * again before the next. They reach twice `size`: `petals(16, 16, 5)` spans 6 to 26 both ways and
 * stays inside its tile.
 */
const petals = (x: number, y: number, size: number) =>
  `M${x} ${y}q${-size} ${-size} 0 ${-size * 2}q${size} ${size} 0 ${size * 2}q${size} ${-size} ${size * 2} 0q${-size} ${size} ${-size * 2} 0q${size} ${size} 0 ${size * 2}q${-size} ${-size} 0 ${-size * 2}q${-size} ${size} ${-size * 2} 0q${size} ${-size} ${size * 2} 0Z`;

/**
 * Each entry is the width and height of one tile and its drawing, which has to meet itself at the
 * edges when repeated. Those without a full box at the bottom, such as `wallpaper`, let the colour
 * beneath show through.
 */
const patterns = {
  paperGrain: [60, 60, path('M8 12h2v2h-2ZM31 5h2v2h-2ZM50 27h2v2h-2ZM17 38h2v2h-2ZM42 49h2v2h-2Z', earth[2], 'opacity=".5"')],
  floorboards: [120, 40, box(0, 0, 120, 40, 0, earth[0]) + line('M0 0H120M0 20H120M40 0V20M95 20V40', earth[1], 2, 'opacity=".55"')],
  kitchenTiles: [64, 64, box(0, 0, 64, 64, 0, '#F1E2C2') + path('M1 1H31V31H1ZM33 1H63V31H33ZM1 33H31V63H1ZM33 33H63V63H33Z', cream[0]) + path(petals(16, 16, 5) + petals(48, 48, 5), teal[1]) + dot(16, 16, 2.4, honey[2]) + dot(48, 48, 2.4, honey[2])],
  bathroomTiles: [44, 44, box(0, 0, 44, 44, 0, '#DDF6F3') + path('M1 1H43V43H1Z', '#B9E5E1') + path('M6 16V9Q6 6 9 6H16', '#D3F2EE')],
  wallpaper: [72, 72, path(petals(18, 18, 4) + petals(54, 54, 4), '#D9BDEE') + path('M16 44q2 -7 6 -8q0 8 -6 8ZM52 8q2 -7 6 -8q0 8 -6 8Z', '#D9BDEE')],
  quilt: [44, 44, box(0, 0, 44, 44, 0, '#F7C7A8') + path('M0 0H22V22H0ZM22 22H44V44H22Z', rose[2]) + path(petals(11, 11, 3.6) + petals(33, 33, 3.6), honey[0]) + path('M33 5L39 11L33 17L27 11ZM11 27L17 33L11 39L5 33Z', teal[2])],
  weave: [12, 12, box(0, 0, 12, 12, 0, '#E9C48F') + path('M0 0H6V6H0ZM6 6H12V12H6Z', '#D3A468')],
  rug: [36, 36, box(0, 0, 36, 36, 0, rose[2]) + path('M18 4L32 18L18 32L4 18Z', honey[1]) + path('M18 11L25 18L18 25L11 18Z', teal[2])],
  /** Stamped by hand, in white, on whatever colour lies beneath. */
  blockPrint: [30, 30, path(petals(8, 9, 2.4) + petals(23, 24, 2.4), '#FFFFFF', 'opacity=".75"')],
  /** A lattice that lets the air through. */
  lattice: [16, 16, box(0, 0, 16, 16, 0, '#E7B77A') + path('M8 2L14 8L8 14L2 8Z', '#A66D3E')],
} as const satisfies Record<string, readonly [width: number, height: number, drawing: string]>;

/**
 * The same key becomes the reference here and the id in `definitions`, so a renamed pattern stays
 * connected. `Object.fromEntries` forgets the names, hence the cast.
 */
export const fills = Object.fromEntries(Object.keys(patterns).map((name) => [name, `url(#${name})`])) as Record<keyof typeof patterns, string>;

/**
 * This has to be in the page for any of the fills to show. `userSpaceOnUse` keeps the tiles at
 * their own size, however large the filled shape is. `warmGlow` is not in `fills`; `lighting`
 * refers to it by its id, and it stretches to fit each circle, fading to nothing at the rim.
 */
export const definitions =
  Object.entries(patterns)
    .map(([name, [width, height, drawing]]) => `<pattern id="${name}" width="${width}" height="${height}" patternUnits="userSpaceOnUse">${drawing}</pattern>`)
    .join('') + '<radialGradient id="warmGlow"><stop offset="0" stop-color="#FFE9A8" stop-opacity=".85"/><stop offset="1" stop-color="#FFE9A8" stop-opacity="0"/></radialGradient>';
