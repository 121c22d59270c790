import type { Motions } from '../rig/motions';

/** The things of one place: how each is drawn, and the movements that only they know. */
export interface PlaceArt {
  drawings: Readonly<Record<string, () => string>>;
  motions: Motions;
}
