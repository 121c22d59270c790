/** A stem that carries a light instead of a flower. */
import { place, type Surface } from '../../../lib/page/pathArt';
import { inks } from '../../../pictures/palette';
import { disc, glow, stroke } from './light';

const leaves = new Path2D('M0 -6Q-17 -22 -22 -10Q-13 -1 0 -4ZM0 -12Q13 -26 18 -16Q11 -8 0 -10Z');

export interface LightPlant {
  /** Across, from 0 to 1, and how far behind the edge of the ground. */
  x: number;
  depth: number;
  height: number;
  light: string;
  /** The step of the scale that it sings. */
  step: number;
  /** From 0 to 1. */
  grown: number;
  /** It was heard: ebbs from 1 to 0. */
  rings: number;
}

export function drawLightPlant(surface: Surface, x: number, ground: number, { height, light, grown, rings, step }: LightPlant, time: number, wind: number) {
  const up = height * (1 - (1 - grown) ** 3);
  const sway = Math.sin(time * 1.3 + step * 1.7 + x * 0.05) * 3 + wind * 26 + Math.sin(time * 22) * rings * 5;
  const [top, side] = [-up, sway * grown];
  surface.save();
  surface.translate(x, ground);
  stroke(surface, inks.teal[3], 4.6);
  surface.beginPath();
  surface.moveTo(0, 0);
  surface.quadraticCurveTo(0, top * 0.6, side, top);
  surface.stroke();
  surface.fillStyle = inks.teal[3];
  if (grown > 0.3) place(surface, 0, 0, () => surface.fill(leaves), { size: Math.min(1, grown * 1.2) });
  const size = (8 + 3 * rings) * grown;
  glow(surface, side, top, size * (3.4 + rings * 2.4), light, 0.75 + rings * 0.25);
  disc(surface, side, top, size, light);
  disc(surface, side - size * 0.28, top - size * 0.3, size * 0.36, '#FFFFFF');
  surface.restore();
}

