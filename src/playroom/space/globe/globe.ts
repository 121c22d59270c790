import type { Surface } from '../../../lib/page/pathArt';
import { PLANET } from '../land/planets';
import { TAU, clamp } from '../rules/numbers';
import { createShader, largestGlobe } from './shader';
import { paintByTable } from './tables';
import { TexGen } from './textures';

export { projectLL } from './sphere';

/** All angles are in radians. */
export interface GlobeLook {
  /** Whose face it has: a planet, or "ceres", "vesta" or "psyche". */
  body: string;
  rotation: number;
  /** How far its north pole leans towards the viewer, and then to the right. The light stays where it is. */
  tilt: number;
  roll?: number;
  gas?: boolean;
}

let shader: ReturnType<typeof createShader> | null = null;

/** Draws a lit ball around (x, y). Until its face is sketched, it is a plain disc in the body's colour. */
export function drawGlobe(surface: Surface, look: GlobeLook, x: number, y: number, radius: number, pixels = 2 * radius * Math.min(1.5, window.devicePixelRatio || 1)) {
  const texture = TexGen.get(look.body);
  if (!texture) {
    surface.fillStyle = PLANET[look.body]?.color ?? '#9f978b';
    surface.beginPath();
    surface.arc(x, y, radius, 0, TAU);
    surface.fill();
    return;
  }
  if (shader === null) shader = createShader();
  const size = clamp(Math.round(pixels), 16, largestGlobe);
  const painted = shader?.(texture, look, size) ?? paintByTable(texture, look, size);
  surface.drawImage(painted.image, painted.x, painted.y, painted.size, painted.size, x - radius, y - radius, 2 * radius, 2 * radius);
}
