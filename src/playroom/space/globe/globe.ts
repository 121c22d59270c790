import type { Surface } from '../../../lib/page/pathArt';
import { PLANET } from '../land/planets';
import { shade } from '../rules/colours';
import { TAU } from '../rules/numbers';

export interface GlobeLook {
  /** Whose face it has: a planet, or "ceres", "vesta" or "psyche". */
  body: string;
  /** Radians by which it has turned, and by which its north pole leans towards the viewer. */
  rotation: number;
  tilt: number;
  gas?: boolean;
}

/** Draws a lit ball around (x, y). Until its face is finished, it is a plain one in the body's colour. */
export function drawGlobe(surface: Surface, { body }: GlobeLook, x: number, y: number, radius: number) {
  const colour = PLANET[body]?.color ?? '#9f978b';
  const light = surface.createRadialGradient(x - radius * 0.4, y - radius * 0.4, 0, x, y, radius);
  light.addColorStop(0, shade(colour, 0.3));
  light.addColorStop(1, shade(colour, -0.35));
  surface.fillStyle = light;
  surface.beginPath();
  surface.arc(x, y, radius, 0, TAU);
  surface.fill();
}

/** Where a point of the ground lies on a ball of radius 1 drawn so: to the right, down and towards the viewer. */
export function projectLL(lat: number, lon: number, rotation: number, tilt: number) {
  const [φ, λ] = [(lat * Math.PI) / 180, (lon * Math.PI) / 180 - rotation];
  const [x, y, z] = [Math.cos(φ) * Math.sin(λ), Math.sin(φ), Math.cos(φ) * Math.cos(λ)];
  return { x, y: z * Math.sin(tilt) - y * Math.cos(tilt), z: y * Math.sin(tilt) + z * Math.cos(tilt) };
}
