/** What stands beside planets and places: their names, their icons, and who has been greeted there. */
import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import type { CreatureId } from '../land/creatures';
import { rgba } from '../rules/colours';
import type { Store } from '../rules/discoveries';
import { TAU } from '../rules/numbers';
import { icon, type IconName } from './icons';

const ink = '#2f5546';
const sharpness = 2;

export interface Sign {
  width: number;
  height: number;
  /** Centred on x, below y. */
  draw(surface: Surface, x: number, y: number): void;
}

const signs = new Map<string, Sign>();

/** A name on a cream pill. It is written once: measuring letters takes longer than a frame has. */
export function sign(text: string, letters: number, height: number, opacity = 0.92): Sign {
  const key = `${letters} ${text}`;
  const known = signs.get(key);
  if (known) return known;
  const font = `750 ${letters}px ui-rounded, "SF Pro Rounded", system-ui, sans-serif`;
  const ruler = blankImage(1, 1).surface;
  ruler.font = font;
  const width = Math.ceil(ruler.measureText(text).width) + height - (height > 20 ? 4 : 2);
  const { image, surface } = blankImage(width, height, sharpness);
  surface.fillStyle = rgba('#fff9e9', opacity);
  surface.beginPath();
  surface.arc(height / 2, height / 2, height / 2, TAU / 4, -TAU / 4);
  surface.arc(width - height / 2, height / 2, height / 2, -TAU / 4, TAU / 4);
  surface.fill();
  surface.font = font;
  surface.fillStyle = ink;
  surface.textAlign = 'center';
  surface.textBaseline = 'middle';
  surface.fillText(text, width / 2, height / 2 + 0.5);
  const made: Sign = { width, height, draw: (onto, x, y) => onto.drawImage(image, x - width / 2, y, width, height) };
  signs.set(key, made);
  return made;
}

const icons = new Map<IconName, HTMLImageElement>();

/** A place's icon, as soon as the browser has read it. */
export function drawIcon(surface: Surface, name: IconName, x: number, y: number, size: number) {
  let image = icons.get(name);
  if (!image) {
    icons.set(name, (image = new Image(48, 48)));
    image.src = `data:image/svg+xml,${encodeURIComponent(icon(name, 'width="48" height="48"').replace('currentColor', ink))}`;
  }
  if (image.complete && image.naturalWidth) surface.drawImage(image, x - size / 2, y - size / 2, size, size);
}

/** A dot for each friend of a place, golden once greeted; none before the first. */
export function drawFriends(surface: Surface, store: Store, species: readonly CreatureId[], x: number, y: number, { apart = 9, radius = 3, faint = 0.5 } = {}) {
  if (!species.some(store.has)) return;
  species.forEach((id, index) => {
    surface.fillStyle = store.has(id) ? '#f2c66d' : rgba('#fff9e9', faint);
    surface.beginPath();
    surface.arc(x + (index - (species.length - 1) / 2) * apart, y, radius, 0, TAU);
    surface.fill();
  });
}
