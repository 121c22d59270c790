import type { Surface } from '../../../lib/page/pathArt';
import type { CreatureSpec } from '../land/creatures';
import type { Pose } from './creature';
import { KIND_INFO } from './kinds';

export const sinkOf = ({ kind, variant = '' }: CreatureSpec) => KIND_INFO[kind].sinks?.[variant] ?? 0;

/** Draws a creature about 40 units large: where it stands, or around its middle when it floats. */
export function drawCreature(surface: Surface, spec: CreatureSpec, pose: Pose) {
  surface.save();
  surface.translate(0, sinkOf(spec));
  if (pose.f < 0) surface.scale(-1, 1);
  KIND_INFO[spec.kind].draw(surface, spec, pose);
  surface.restore();
}
