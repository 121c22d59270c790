/** Bent ways that something runs along: water through a root, a beetle along an edge. */
import { mix } from '../../../lib/easing';

export type Spot = readonly [x: number, y: number];
/** From one end to the other, bent towards the spot between. */
export type Bend = readonly [from: Spot, towards: Spot, to: Spot];

const between = ([ax, ay]: Spot, [bx, by]: Spot, t: number): Spot => [mix(ax, bx, t), mix(ay, by, t)];

export const along = ([from, towards, to]: Bend, t: number) => between(between(from, towards, t), between(towards, to, t), t);

/** The beginning of the way, as far as it has been gone. */
export const gone = (way: Bend, t: number) => `M${way[0]}Q${between(way[0], way[1], t)} ${along(way, t)}`;
