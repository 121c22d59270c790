import type { Surface } from '../../../lib/page/pathArt';
import { TAU } from '../rules/numbers';
import type { IconName } from './icons';
import { drawIcon } from './signs';

/** A place to land on: its icon on a cream disc, with a halo that breathes. */
export function drawMarker(surface: Surface, icon: IconName, x: number, y: number, radius: number, halo: number) {
  const disc = (size: number) => {
    surface.beginPath();
    surface.arc(x, y, size, 0, TAU);
    surface.fill();
  };
  surface.fillStyle = 'rgba(255,243,196,0.25)';
  disc(halo);
  surface.fillStyle = '#fff9e9';
  disc(radius);
  drawIcon(surface, icon, x, y, 1.2 * radius);
}
