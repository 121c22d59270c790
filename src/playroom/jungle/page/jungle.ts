/** The jungle as it is on the screen now: its open cells, who lives there, and where the child looks. */
import { clamp } from '../../../lib/clamp';
import { rigScale } from '../drawings/animals/drawAnimal';
import { forgetGround } from '../drawings/ground';
import type { Standing } from '../drawings/standing';
import type { Posed } from '../rules/animal';
import type { WildCell, WildTree } from '../rules/cell';
import type { DiscoverySite } from '../rules/discovery';
import type { WildProp } from '../rules/food';
import { cellAt, N_SIZE } from '../rules/land';
import { engine } from './engine';
import type { MapCamera } from './view';

export interface OpenCell extends WildCell {
  standing: readonly Standing[];
}

export const camera: MapCamera & Required<Pick<MapCamera, 'bearing' | 'pitch'>> = { x: 0, y: 0, zoom: 1, width: 0, height: 0, bearing: 0, pitch: 0.72 };
export const cells = new Map<string, OpenCell>();
export const trees = new Map<string, WildTree>();
export const props: WildProp[] = [];
export let sites: readonly DiscoverySite[] = [];
export let animals: readonly Posed[] = [];

const farthest = 1e7;
/** A cell closes when the view has left it so far behind. */
const closes = 500;

/** Opens the cells that come near, and closes those that were left behind. */
export function nEnsure() {
  camera.x = clamp(camera.x, -farthest, farthest);
  camera.y = clamp(camera.y, -farthest, farthest);
  const [c, s] = [Math.abs(Math.cos(camera.bearing)), Math.abs(Math.sin(camera.bearing))];
  const [across, down] = [camera.width / camera.zoom / 2, camera.height / camera.zoom / 2];
  const reach = { x: c * across + s * down + 350, y: s * across + c * down + 1000 };
  const [left, top] = cellAt(camera.x - reach.x, camera.y - reach.y);
  const [right, bottom] = cellAt(camera.x + reach.x, camera.y + reach.y);
  let changed = false;
  for (let column = left; column <= right; column++) {
    for (let row = top; row <= bottom; row++) {
      const key = `${column},${row}`;
      if (cells.has(key)) continue;
      const cell = engine.niMakeCell(column, row);
      for (const tree of cell.trees) trees.set(tree.id, tree);
      cells.set(key, { ...cell, standing: engine.nlAddHabitatActors(cell) });
      changed = true;
    }
  }
  for (const [key, { x, y, trees: grown }] of cells) {
    const near = x < camera.x + reach.x + closes && x + N_SIZE.width > camera.x - reach.x - closes && y < camera.y + reach.y + closes && y + N_SIZE.height > camera.y - reach.y - closes;
    if (near) continue;
    cells.delete(key);
    forgetGround(key);
    for (const { id } of grown) trees.delete(id);
    changed = true;
  }
  if (!changed) return;
  animals = [...cells.values()].flatMap((cell) => cell.animals);
  sites = engine.nDiscoverySites(animals.filter(({ id }) => !id.startsWith('village:')));
}

/** How far a sloth hangs below its branch. */
export const hangs = (animal: Posed) => (animal.kind === 'sloth' ? 104 * rigScale(animal) : 0);

/** How high above its place somebody in a crown is. */
export const liftOf = (animal: Posed) => (animal.treeId ? 126 * (trees.get(animal.treeId)?.s ?? 0) - hangs(animal) : 0);

export function placeOf(animal: Posed) {
  const at = engine.nMapPoint(camera, animal.x, animal.y);
  at.y -= liftOf(animal) * camera.zoom;
  return at;
}
