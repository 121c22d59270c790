import type { Surface } from '../../../lib/page/pathArt';
import type { HarborDistrict } from '../land/district';
import { HEIGHT, WIDTH } from '../land/lines';
import { startLandscape } from './landscape';

interface Tile {
  image: HTMLCanvasElement;
  /** What is still to be painted. */
  layers?: Iterator<void>;
}

const most = 12;
const tiles = new Map<string, Tile>();
let sharpness = 1.5;

/** Pixels to a unit of the map. Ground has soft shapes and needs fewer than what stands on it. */
export function sharpenGround(wanted: number) {
  const next = Math.min(1.8, Math.max(1, wanted));
  if (Math.abs(next - sharpness) < 0.2) return;
  sharpness = next;
  tiles.clear();
}

/** The picture of the ground that was out of sight for longest makes room for another one. */
function reuse() {
  if (tiles.size < most) return undefined;
  const [key, { image }] = tiles.entries().next().value!;
  tiles.delete(key);
  return image;
}

function tileOf(district: HarborDistrict) {
  const tile = tiles.get(district.key) ?? startLandscape(district, sharpness, reuse());
  tiles.delete(district.key);
  tiles.set(district.key, tile);
  return tile;
}

function paintOn(tile: Tile) {
  if (tile.layers?.next().done) tile.layers = undefined;
}

export function paintGround(surface: Surface, district: HarborDistrict) {
  const tile = tileOf(district);
  while (tile.layers) paintOn(tile);
  // A little larger than its place, so that no seam shows.
  surface.drawImage(tile.image, district.x, district.y, WIDTH + 0.4, HEIGHT + 0.4);
}

/** Paints one layer more of what may come into view next. */
export function prepareGround(ahead: readonly HarborDistrict[]) {
  const next = ahead.find(({ key }) => !tiles.has(key) || tiles.get(key)!.layers);
  if (next) paintOn(tileOf(next));
}
