import { blankImage, type Surface } from '../../../lib/page/pathArt';

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

let sharpness = 2;
const forget: (() => void)[] = [];

/** Pixels to a unit of the map. What was painted for another window is painted anew. */
export function sharpenStamps(wanted: number) {
  const next = Math.min(4, Math.max(1.5, wanted));
  if (Math.abs(next - sharpness) < 0.2) return;
  sharpness = next;
  for (const clear of forget) clear();
}

/** A drawing that is painted once for each of its looks, and from then on only put in its place. */
export function stamp<Look extends string | number = string>(box: Box, paint: (surface: Surface, look: Look) => void) {
  const images = new Map<Look, HTMLCanvasElement>();
  forget.push(() => images.clear());
  const [width, height] = [box.right - box.left, box.bottom - box.top];
  return (surface: Surface, x: number, y: number, look: Look) => {
    let image = images.get(look);
    if (!image) {
      const made = blankImage(width, height, sharpness);
      made.surface.translate(-box.left, -box.top);
      paint(made.surface, look);
      image = made.image;
      images.set(look, image);
    }
    surface.drawImage(image, x + box.left, y + box.top, width, height);
  };
}
