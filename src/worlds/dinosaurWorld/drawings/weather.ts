import { blankImage, print, type Print } from '../../../lib/page/images';
import { cells, type Bounds } from '../land/bounds';
import { rng, seedAt } from '../land/random';
import type { Surface } from './shapes';

const sky = 900;
let shade: Print | undefined;

/** One soft shadow for all clouds, painted small: it has no edge to keep sharp. */
function cloudShade() {
  if (shade) return shade;
  const { image, surface } = blankImage(96, 48);
  surface.scale(1, 0.5);
  for (const [x, y, radius] of [[34, 50, 32], [62, 46, 30], [48, 62, 26]] as const) {
    const soft = surface.createRadialGradient(x, y, 0, x, y, radius);
    soft.addColorStop(0, '#3f5f6a26');
    soft.addColorStop(1, '#3f5f6a00');
    surface.fillStyle = soft;
    surface.fillRect(0, 0, 96, 96);
  }
  shade = print(image);
  return shade;
}

/** Clouds pass over the land: what they cover is darker for a while. */
export function paintCloudShadows(surface: Surface, view: Bounds, time: number) {
  const drift = 11 * time;
  for (const [col, row] of cells({ left: view.left - drift - 900, right: view.right - drift, top: view.top - 450, bottom: view.bottom }, sky)) {
    const random = rng(seedAt(col, row, 6067));
    if (random() < 0.3) continue;
    const width = 560 + 300 * random();
    surface.drawImage(cloudShade().image, (col + 0.4 * random()) * sky + drift, (row + 0.6 * random()) * sky, width, width / 2);
  }
}
