import type { Food } from '../foods';
import type { Point } from '../land/bounds';
import type { Animal } from './animal';

export type LandmarkKind =
  | 'nurseryFern' | 'riverStone' | 'volcano' | 'cavern' | 'amber' | 'food' | 'nest' | 'fossil' | 'log'
  | 'spring' | 'ford' | 'rain' | 'echo' | 'mud' | 'reeds' | 'fish' | 'shake';

/** What lives and lies in one sector beyond the valley. */
export interface Patch {
  animals: Animal[];
  landmarks: Landmark[];
}

export interface Landmark extends Point {
  kind: LandmarkKind;
  food?: Food;
  /** When it last answered a touch. */
  since: number;
  /** A small count, and a switch: each kind has its own use for them. */
  level: number;
  active: boolean;
  patch?: Patch;
  /** A river stone's size, and its way through the air. */
  size?: number;
  flight?: { start: number; from: Point; to: Point };
  drag?: Point;
  /** The nursery fern's young one, and when it and a grown one are heard. */
  young?: Animal;
  chirpAt?: number;
  replyAt?: number;
  /** When each pod of an amber plant last rang. */
  rings?: number[];
  /** Who answers between the echo rocks, and when. */
  answers?: { animal: Animal; at: number }[];
}

export const longUntouched = -60;

export const makeLandmark = (kind: LandmarkKind, { x, y }: Point, own: Partial<Landmark> = {}): Landmark => ({ kind, x, y, since: longUntouched, level: 0, active: false, ...own });
