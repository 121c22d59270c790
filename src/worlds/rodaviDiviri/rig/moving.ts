/**
 * The pieces of a drawing that move. Each is a group that names its kind of movement and carries a few numbers, which
 * `motions` turn into a pose. Groups nest: an ear moves with the head that moves with the neck.
 */

/** Kinds whose pieces show only while something happens. */
const hiddenAtRest = new Set(['reveal', 'plume', 'trail']);

export const moving = (kind: string, numbers: readonly number[], inner: string) =>
  `<g data-r="${kind}" data-v="${numbers.join(',')}"${hiddenAtRest.has(kind) ? ' opacity="0"' : ''}>${inner}</g>`;

type Point = readonly [x: number, y: number];

/** Turns to and fro about a point, `swings` times. */
export const swing = ([x, y]: Point, degrees: number, swings: number, inner: string, delay = 0) =>
  moving('swing', [x, y, degrees, swings, delay], inner);
/** Turns about a point after a small wind-up, holds, and comes back. */
export const lean = ([x, y]: Point, degrees: number, inner: string, delay = 0) => moving('lean', [x, y, degrees, delay], inner);
/** Whole turns: forwards on the way to the other state, backwards on the way back. */
export const spin = ([x, y]: Point, turns: number, inner: string) => moving('spin', [x, y, turns], inner);
/** Out, hold, back. */
export const glide = (dx: number, dy: number, inner: string, delay = 0) => moving('glide', [dx, dy, delay], inner);
/** To and fro along a line. */
export const wob = (dx: number, dy: number, swings: number, inner: string, phase = 0) => moving('wob', [dx, dy, swings, phase], inner);
/** To its other place, where it stays. */
export const shift = (dx: number, dy: number, inner: string) => moving('shift', [dx, dy], inner);
/** Shows from one moment to another. */
export const reveal = (from: number, until: number, inner: string) => moving('reveal', [from, until], inner);
/** A wing seen from the side: narrows towards its root and opens again. */
export const flap = ([x, y]: Point, amount: number, times: number, inner: string) => moving('flap', [x, y, amount, times], inner);
/** Pressed out of shape in the middle of the action. */
export const press = ([x, y]: Point, sx: number, sy: number, inner: string) => moving('press', [x, y, sx, sy], inner);
/** Rises or drifts off again and again. */
export const plume = (dx: number, dy: number, phase: number, inner: string) => moving('plume', [dx, dy, phase], inner);
export const trail = (dx: number, dy: number, phase: number, inner: string) => moving('trail', [dx, dy, phase], inner);
/** Drives across and stops; the next action drives back. */
export const roadTrip = (distance: number, inner: string) => moving('road-trip', [distance], inner);
/** The same on water, with the swell under it. */
export const seaTrip = (distance: number, inner: string) => moving('sea-trip', [distance], inner);

/** Animals turn round, like a card that is flipped, before they go back the way they came. */
export const turnsRound = (inner: string) => moving('turns-round', [57], inner);

/** A closed outline that changes into another with the same commands, as a mouth opens or a trunk rises. */
export const contour = (from: string, to: string, fill: string, extra = '') =>
  `<path data-r="contour" data-v="" data-from="${from}" data-to="${to}" d="${from}" fill="${fill}"${extra && ` ${extra}`}/>`;

/** A path that its movement draws anew, like an arm between a shoulder and a hand that works. Its kind gives the outline also at rest. */
export const redrawn = (kind: string, numbers: readonly number[], stroke: string, width: number, fill = 'none') =>
  `<path data-r="${kind}" data-v="${numbers.join(',')}" fill="${fill}" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
