import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import { TAU } from '../rules/numbers';

const size = 128;

/** A soft light, painted once and from then on only stretched. Its colours lie between the middle and the edge. */
export function glow(stops: readonly (readonly [share: number, colour: string])[]) {
  let image: HTMLCanvasElement | undefined;
  return (surface: Surface, x: number, y: number, radius: number) => {
    if (!image) {
      const made = blankImage(size, size);
      const light = made.surface.createRadialGradient(size / 2, size / 2, 0, size / 2, size / 2, size / 2);
      for (const stop of stops) light.addColorStop(...stop);
      made.surface.fillStyle = light;
      made.surface.arc(size / 2, size / 2, size / 2, 0, TAU);
      made.surface.fill();
      image = made.image;
    }
    surface.drawImage(image, x - radius, y - radius, 2 * radius, 2 * radius);
  };
}
