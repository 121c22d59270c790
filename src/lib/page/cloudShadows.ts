import { blankImage, print, type Print } from './images';
import type { Surface } from './pathArt';

/** One cloud to a square of the sky at most. */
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

interface View {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Clouds pass over a map: what they cover is darker for a while. `chance` gives each square of the sky its own numbers from 0 to 1. */
export function paintCloudShadows(surface: Surface, { left, right, top, bottom }: View, time: number, chance: (col: number, row: number, salt: number) => number) {
  const drift = 11 * time;
  for (let row = Math.floor((top - 450) / sky); row * sky < bottom; row++) {
    for (let col = Math.floor((left - drift - sky) / sky); col * sky < right - drift; col++) {
      if (chance(col, row, 0) < 0.3) continue;
      const width = 560 + 300 * chance(col, row, 1);
      surface.drawImage(cloudShade().image, (col + 0.4 * chance(col, row, 2)) * sky + drift, (row + 0.6 * chance(col, row, 3)) * sky, width, width / 2);
    }
  }
}
