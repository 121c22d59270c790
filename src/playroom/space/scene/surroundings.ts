import type { Point } from '../../../lib/page/touch';
import type { Place } from '../land/planets';
import type { SceneStyle } from '../land/styles';
import type { Particles } from './particles';

/** The strip of every place, in its own units; 0 is at the top. */
export const W = 6400;
export const H = 600;

/** What creatures and things know of the place around them. */
export interface Surroundings {
  readonly env: Place;
  readonly style: SceneStyle;
  /** Seconds since the child landed. */
  readonly t: number;
  /** Times the pull of the Earth. */
  readonly g: number;
  /** Pixels of the window to a unit of the strip. */
  readonly scale: number;
  groundY(x: number): number;
  /** The angle of the ground. */
  slope(x: number): number;
  toScreen(x: number, y: number): Point;
  /** What can be seen of the strip. */
  seen(): { left: number; right: number; top: number };
  /** How far up a child sees without coming closer. */
  readonly sky: number;
  readonly particles: Particles;
  /** From 0 to 1: the bees dance while the great hexagon glows. */
  readonly hexGlow: number;
}
