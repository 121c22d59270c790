/** Soft light, painted small once for each colour: nobody sees its pixels. */
import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';

const half = 32;
/**
 * One canvas stays here for each colour string, and none is ever removed, so callers do best with
 * a small set of colours.
 */
const lights = new Map<string, HTMLCanvasElement>();

function lightOf(colour: string) {
  let image = lights.get(colour);
  if (!image) {
    const blank = blankImage(2 * half, 2 * half);
    const paint = blank.surface.createRadialGradient(half, half, 0, half, half, half);
    // The last two digits are opacity: D0 is 208 of 255, about 0.8. It reaches zero at the rim, so
    // the square's edge never shows.
    paint.addColorStop(0, `${colour}D0`);
    paint.addColorStop(0.35, `${colour}70`);
    paint.addColorStop(1, `${colour}00`);
    blank.surface.fillStyle = paint;
    blank.surface.fillRect(0, 0, 2 * half, 2 * half);
    lights.set(colour, (image = blank.image));
  }
  return image;
}

/** The colour has six digits. */
export function drawLight(surface: Surface, x: number, y: number, radius: number, colour: string, strength = 1) {
  // Too faint to see: leaving here also spares lightOf a new canvas.
  if (strength < 0.02) return;
  surface.globalAlpha = Math.min(1, strength);
  surface.drawImage(lightOf(colour), x - radius, y - radius, 2 * radius, 2 * radius);
  surface.globalAlpha = 1;
}
