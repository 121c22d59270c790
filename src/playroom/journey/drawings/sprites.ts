/** Pictures that are painted once and then put in their places. The page keeps those that were shown last. */
import { blankImage, print, type Print } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import type { Part } from './art';
import { paintParts } from './paintPicture';

const kept = 150;
const images = new Map<string, Print>();
let sharpness = 2;

/** Pixels to a unit of the garden. */
export function sharpenSprites(wanted: number) {
  if (Math.abs(wanted - sharpness) < 0.05) return;
  sharpness = wanted;
  images.clear();
}

function find(key: string, half: number, paint: (surface: Surface) => void) {
  let image = images.get(key);
  if (image) {
    // The one shown last goes last.
    images.delete(key);
  } else {
    const made = blankImage(2 * half, 2 * half, sharpness);
    made.surface.translate(half, half);
    paint(made.surface);
    image = print(made.image);
    const [oldest] = images.keys();
    if (images.size >= kept) images.delete(oldest!);
  }
  images.set(key, image);
  return image;
}

/** Around the origin, so many units to each side. */
export function sprite(surface: Surface, key: string, paint: (surface: Surface) => void, half = 40) {
  surface.drawImage(find(key, half, paint).image, -half, -half, 2 * half, 2 * half);
}

export const partsSprite = (surface: Surface, key: string, parts: readonly Part[], half?: number) => sprite(surface, key, (blank) => paintParts(blank, parts), half);

/** An emoji so many units wide, its middle at the origin. */
export function emojiSprite(surface: Surface, emoji: string, width: number) {
  const { image } = find(emoji, 37, (blank) => paintParts(blank, [{ emoji, x: 0, y: 0, size: 1 }]));
  surface.drawImage(image, (-width * 37) / 72, (-width * 37) / 72, (width * 37) / 36, (width * 37) / 36);
}

/** A soft light; painted small, since nobody sees its pixels. */
export function glow(surface: Surface, x: number, y: number, radius: number, colour: string) {
  const { image } = find(`glow${colour}`, 24, (blank) => {
    const light = blank.createRadialGradient(0, 0, 0, 0, 0, 24);
    light.addColorStop(0, colour);
    light.addColorStop(1, `${colour.slice(0, 7)}00`);
    blank.fillStyle = light;
    blank.fillRect(-24, -24, 48, 48);
  });
  surface.drawImage(image, x - radius, y - radius, 2 * radius, 2 * radius);
}
