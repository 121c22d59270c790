import { blankImage, print, type Print } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import type { HarborDistrict } from '../land/district';
import { HEIGHT, WIDTH } from '../land/lines';
import { paintLandscape } from './landscape';

interface Tile {
  /** Let go when it is painted: the finished picture needs room enough. */
  begun?: { canvas: HTMLCanvasElement; layers: Iterator<void> };
  done?: Print;
}

/** About 40 MB at the sharpest. */
const most = 8;
const sharpest = 1.4;
const tiles = new Map<string, Tile>();
let sharpness = sharpest;

/** Pixels to a unit of the map. Ground has soft shapes and needs fewer than what stands on it. */
export function sharpenGround(wanted: number) {
  const next = Math.min(sharpest, Math.max(1, wanted));
  if (Math.abs(next - sharpness) < 0.2) return;
  sharpness = next;
  tiles.clear();
}

function startTile(district: HarborDistrict): Tile {
  const { image: canvas, surface } = blankImage(WIDTH, HEIGHT, sharpness);
  return { begun: { canvas, layers: paintLandscape(surface, district) } };
}

function tileOf(district: HarborDistrict) {
  const tile = tiles.get(district.key) ?? startTile(district);
  tiles.delete(district.key);
  tiles.set(district.key, tile);
  return tile;
}

function paintOn(tile: Tile) {
  if (!tile.begun?.layers.next().done) return;
  tile.done = print(tile.begun.canvas);
  tile.begun = undefined;
}

export function paintGround(surface: Surface, district: HarborDistrict) {
  const tile = tileOf(district);
  while (!tile.done) paintOn(tile);
  // A little larger than its place, so that no seam shows.
  surface.drawImage(tile.done.image, district.x, district.y, WIDTH + 0.4, HEIGHT + 0.4);
}

/** Paints one layer more of what may come into view next, and forgets what was longest out of sight. */
export function prepareGround(ahead: readonly HarborDistrict[]) {
  for (const key of tiles.keys()) {
    if (tiles.size <= most) break;
    if (!ahead.some((district) => district.key === key)) tiles.delete(key);
  }
  const next = ahead.find(({ key }) => !tiles.get(key)?.done);
  if (next) paintOn(tileOf(next));
}
