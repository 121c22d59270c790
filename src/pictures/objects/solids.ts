/*
 * Draws flat shapes and shaded solids around the origin and places them as groups. A table maps
 * each kind to a function that returns its markup; `solidAt` makes an id, looks the kind up and
 * wraps the result. Callers can ask `isSolid` first, as `pictureSvg` does to choose between a
 * solid and another object.
 */
import { PICTURE_PALETTE } from '../palette';
import { escapeText, placedAt, round } from '../svgText';

const { green, rose, blue } = PICTURE_PALETTE;
/**
 * Darker partners of the palette colours, used for edges and for the dark end of gradients.
 */
const [deepGreen, deepRose, deepBlue] = ['#3f7f63', '#b06252', '#4a8a9b'];

/**
 * Has to come before the body in the markup, so that the solid covers the shadow.
 */
const castShadow = (x: number, y: number, rx: number, ry: number, opacity = 0.16) =>
  `<ellipse data-volume-cue="cast-shadow" cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#34594f" opacity="${opacity}"/>`;

/** A box seen from above and from its left; `half` is half the width of its front. */
const boxOf = (half: number) =>
  castShadow(0, 56, half + 23, 10) +
  `<path data-volume-cue="shading" d="M${-half + 12} -18V54L${-half - 12} 30V-44Z" fill="#4f9779" stroke="#4f9779" stroke-width="5"/>` +
  `<path d="M${-half + 12} -18H${half + 12}L${half - 12} -44H${-half - 12}Z" fill="#b7dfcb" stroke="#b7dfcb" stroke-width="5"/>` +
  `<path d="M${-half + 12} -18H${half + 12}V54H${-half + 12}Z" fill="${green}" stroke="${green}" stroke-width="5"/>` +
  `<path data-volume-cue="highlight" d="M${-half + 14} -17H${half + 10}M${-half + 13} -16V50" fill="none" stroke="#e6f6ee" stroke-width="3.5"/>`;

/**
 * Only the sphere and the cylinder use the id, for their gradients and clip path; the other kinds
 * ignore it.
 */
const solids: Readonly<Record<string, (id: string) => string>> = {
  circle: () => `<circle r="47" fill="${blue}" stroke="${deepBlue}" stroke-width="4"/>`,
  square: () => `<rect x="-44" y="-44" width="88" height="88" rx="2" fill="${green}" stroke="${deepGreen}" stroke-width="4"/>`,
  rectangle: () => `<rect x="-66" y="-44" width="132" height="88" rx="2" fill="${green}" stroke="${deepGreen}" stroke-width="4"/>`,
  triangle: () => `<path d="M0 -50L52 42H-52Z" fill="${rose}" stroke="${deepRose}" stroke-width="4"/>`,
  sphere: (id) =>
    `<defs><radialGradient id="${id}-light" cx=".34" cy=".28" r=".78"><stop offset="0" stop-color="#eefafc"/><stop offset=".3" stop-color="#a9d9e3"/><stop offset=".7" stop-color="${blue}"/><stop offset="1" stop-color="${deepBlue}"/></radialGradient><clipPath id="${id}-surface"><circle r="55"/></clipPath></defs>` +
    `${castShadow(4, 60, 48, 9, 0.18)}<circle data-volume-cue="shading" r="55" fill="url(#${id}-light)"/>` +
    `<g clip-path="url(#${id}-surface)" fill="none"><path data-volume-cue="curved-band" d="M-60 4C-30 30 30 30 60 4" stroke="#ffffff" stroke-width="13" opacity=".38"/><path d="M-60 -6C-30 20 30 20 60 -6M-60 15C-30 41 30 41 60 15" stroke="${deepBlue}" stroke-width="2" opacity=".4"/></g>` +
    '<ellipse data-volume-cue="highlight" cx="-20" cy="-28" rx="13" ry="8" fill="#ffffff" opacity=".8" transform="rotate(-36 -20 -28)"/>',
  // The front runs from -24 to 48 across and from -18 to 54 down, 72 each way, so it is square.
  // Another half width makes a cuboid, as the height is fixed.
  cube: () => boxOf(36),
  cuboid: () => boxOf(60),
  // The lid is painted after the body and hides its straight top edge.
  cylinder: (id) =>
    `<defs><linearGradient id="${id}-light"><stop offset="0" stop-color="#eeb6a8"/><stop offset=".28" stop-color="#f6cfc4"/><stop offset=".62" stop-color="${rose}"/><stop offset="1" stop-color="${deepRose}"/></linearGradient></defs>` +
    `${castShadow(6, 56, 52, 10)}<path data-volume-cue="shading" d="M-40 -42V42C-40 60 40 60 40 42V-42Z" fill="url(#${id}-light)"/>` +
    `<path data-volume-cue="curved-band" d="M-39 43C-36 58 36 58 39 43" fill="none" stroke="${deepRose}" stroke-width="3"/><ellipse cy="-42" rx="40" ry="14" fill="#f9ddd5"/><path data-volume-cue="highlight" d="M-23 -18V28" stroke="#ffffff" stroke-width="7" opacity=".6"/>`,
};

/**
 * `hasOwn` keeps inherited names such as "toString" from counting as solids.
 */
export const isSolid = (name: string) => Object.hasOwn(solids, name);

/** Flat shapes and solids. A gradient's id holds its place, so that solids side by side in one drawing keep their own. */
export function solidAt(kind: string, x: number, y: number, scale = 1) {
  // Dots would be awkward in an id, so they become hyphens: a sphere at (1.5, -2) with scale 0.5
  // gets "tm-solid-sphere-1-5--2-0-5".
  const id = `tm-solid-${kind}-${x}-${y}-${scale}`.replace(/[^\w-]/g, '-');
  // An unknown kind gives an empty group, still marked with its escaped name.
  return `<g data-solid-kind="${escapeText(kind)}" ${placedAt(x, y, scale)} ${round}>${isSolid(kind) ? solids[kind]!(id) : ''}</g>`;
}
