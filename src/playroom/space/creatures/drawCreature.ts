import type { Surface } from '../../../lib/page/pathArt';
import type { CreatureSpec } from '../land/creatures';
import { TAU } from '../rules/numbers';

/** How a creature holds itself this moment. What is missing counts as 0. */
export interface Pose {
  /** Its own clock in seconds. */
  t: number;
  /** 1 looks right, -1 left. */
  f: number;
  blink?: number;
  lx?: number;
  ly?: number;
}

/** Draws a creature about 40 units large: where it stands, or around its middle when it floats. */
export function drawCreature(surface: Surface, { c }: CreatureSpec, { f }: Pose) {
  surface.fillStyle = c.body;
  surface.beginPath();
  surface.arc(0, 0, 16, 0, TAU);
  surface.fill();
  surface.fillStyle = '#27323f';
  surface.beginPath();
  surface.arc(7 * f, -4, 2.5, 0, TAU);
  surface.fill();
}
