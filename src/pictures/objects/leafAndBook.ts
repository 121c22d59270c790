/*
 * Draws one leaf or one book as a placed SVG group. Shapes are given in local units around (0, 0),
 * and the group's transform moves and scales them, so callers choose a position and size without
 * touching the paths.
 */
import { PICTURE_PALETTE } from '../palette';
import { placedAt, round } from '../svgText';

const { blue, green, rose, ink } = PICTURE_PALETTE;

/** The leaf grows from (x, y), where it joins its fruit or stalk. */
export function leafAt(x: number, y: number, fill: string = green, scale: number) {
  // Every path starts at or near the origin, so scaling keeps the joint fixed. Placed at (50, 85)
  // with scale 0.88, the tip at (16, -78) lands near (64.1, 16.4). Outline and veins keep their
  // own colour whatever `fill` is.
  return (
    `<g ${placedAt(x, y, scale)} ${round}>` +
    `<path d="M0 0C-32 -14 -36 -54 16 -78C42 -48 32 -12 0 0Z" fill="${fill}" stroke="#3f7f63" stroke-width="2.5"/>` +
    '<path d="M0 -4C-26 -18 -28 -50 13 -73C2 -50 -2 -28 0 -4Z" fill="#ffffff" opacity=".28"/>' +
    '<path d="M0 0C2 -26 7 -48 14 -68M3 -24L-11 -35M5 -38L-6 -50M3 -20L18 -29M6 -36L22 -46" fill="none" stroke="#3f7f63" stroke-width="3"/></g>'
  );
}

/**
 * Paint order builds the depth: shadow, back cover, page edges, front cover, then spine shade and
 * ribbon. `cover` colours only the front; the shade is translucent, so it darkens any cover
 * colour.
 */
export function bookAt(x: number, y: number, scale = 1, cover: string = blue) {
  return (
    `<g data-object="book" ${placedAt(x, y, scale)} ${round}>` +
    '<ellipse cx="4" cy="62" rx="54" ry="8" fill="#34594f" opacity="0.09"/>' +
    `<rect x="-37" y="-51" width="84" height="112" rx="7" fill="${ink}"/>` +
    '<path d="M-34 -52H38Q43 -52 43 -47V55H-34Z" fill="#fff6e2"/><path d="M39 -46V54M35 -46V54M-30 55H40M-30 51H38" fill="none" stroke="#dccaa6" stroke-width="1.8"/>' +
    `<path d="M-40 -58H24Q31 -58 31 -51V42Q31 49 24 49H-40Q-47 49 -47 42V-51Q-47 -58 -40 -58Z" fill="${cover}" stroke="${ink}" stroke-width="3"/>` +
    '<path d="M-47 42V-51Q-47 -58 -40 -58H-33V49H-40Q-47 49 -47 42Z" fill="#17324f" opacity=".16"/><path d="M-30 -56V47" stroke="#ffffff" stroke-width="3" opacity=".65"/>' +
    '<rect x="-19" y="-38" width="39" height="28" rx="6" fill="#fffaf0"/><path d="M-10 -28H11M-10 -20H4" fill="none" stroke="#9fb3ad" stroke-width="3.5"/>' +
    '<path d="M0 10C7 0 20 8 13 19L0 32L-13 19C-20 8 -7 0 0 10Z" fill="#ffffff" opacity=".55"/>' +
    `<path d="M10 -62H22V-40L16 -46L10 -40Z" fill="${rose}"/><path d="M-40 59H40" stroke="${ink}" stroke-width="4"/></g>`
  );
}
