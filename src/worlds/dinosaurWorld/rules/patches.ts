/*
 * Fills the wild land sector by sector and gathers what is near the view. fillPatch draws from a
 * generator seeded by the sector, so adding or moving a random call changes the dinosaurs and
 * landmarks that follow it. loadPatches joins the patches around the view with the valley into
 * world.near, the lists that stepping, sparring and walking read.
 */
import { cells, distance, grown, type Point } from '../land/bounds';
import { clearLand } from '../land/plants';
import { pondAt } from '../land/ponds';
import { rng, seedAt } from '../land/random';
import { inValley, regionAt, SECTOR } from '../land/regions';
import { SPECIES } from '../species';
import { makeAnimal } from './animal';
import { makeLandmark, type LandmarkKind, type Patch } from './landmark';
import { landNear } from './routes';
import type { World } from './world';

const discoveries: readonly LandmarkKind[] = ['fossil', 'log', 'echo', 'spring', 'shake', 'nest', 'rain', 'amber'];

/** What lives in one sector of the wild land. It follows from the sector alone. */
export function fillPatch(col: number, row: number, clock: number): Patch {
  const patch: Patch = { animals: [], landmarks: [] };
  const left = col * SECTOR;
  const top = row * SECTOR;
  // Only two opposite corners are tested, so a sector that lies partly in the valley goes on, and
  // find turns down its places one by one.
  if (inValley(left, top) && inValley(left + SECTOR, top + SECTOR)) return patch;
  const random = rng(seedAt(col, row, 75789));
  const places: Point[] = Array.from({ length: 33 }, () => ({ x: left + 140 + 640 * random(), y: top + 140 + 640 * random() }));
  const dry = places.filter(({ x, y }) => clearLand(x, y));
  const find = (margin: number, suits: (place: Point) => boolean = () => true) => dry.find((place) => !inValley(place.x, place.y, margin) && suits(place));

  const first = find(210);
  if (!first) return patch;
  const region = regionAt(first.x, first.y);
  const homes = [first];
  const second = find(185, (place) => distance(place, first) > 425);
  // The chance is drawn only when a second place exists.
  if (second && random() < 0.68) homes.push(second);
  for (const home of homes) {
    let kind = Math.floor(10 * random());
    // At most two homes are filled, so one shift is enough to avoid a twin; kind 9 wraps round to
    // 0.
    if (patch.animals.some(({ spec }) => spec.index === 10 * region + kind)) kind = (kind + 1) % 10;
    const spec = SPECIES[10 * region + kind]!;
    patch.animals.push(makeAnimal(spec, home, random, clock, { patch }));
    const source = landNear(home.x + 82, home.y + 68, 62);
    if (source) patch.landmarks.push(makeLandmark('food', source, { food: spec.food, patch }));
  }

  const count = 3 + Math.floor(3 * random());
  for (let tries = 0; tries < count; tries++) {
    // A place that was just used is at distance 0 from its own landmark, so find moves on to
    // another. Once nothing suits, a further try would search the same places in vain, hence the
    // break.
    const place = find(125, (there) => patch.landmarks.every((mark) => distance(mark, there) >= 132) && patch.animals.every((animal) => distance(animal, there) >= 86));
    if (!place) break;
    const kind = discoveries[(Math.floor(8 * random()) + tries) % 8]!;
    patch.landmarks.push(makeLandmark(kind, place, { patch }));
    const hollow = kind === 'rain' && landNear(place.x - 25, place.y + 47, 35);
    if (hollow) patch.landmarks.push(makeLandmark('mud', hollow, { patch }));
  }
  const pond = pondAt(col, row);
  if (pond) {
    patch.landmarks.push(makeLandmark('fish', pond, { patch }));
    patch.landmarks.push(makeLandmark('reeds', { x: pond.x - 0.6 * pond.rx, y: pond.y + 0.69 * pond.ry }, { patch }));
  }
  return patch;
}

/** Gathers who and what is near the view: nothing changes while it stays over the same sectors. */
export function loadPatches(world: World, force = false) {
  const around = [...cells(grown(world.eye.bounds(), 340), SECTOR)];
  const sectors = around.join(';');
  // world.near holds copies, so someone added to the valley shows up only after a rebuild; force
  // does that without a change of sectors.
  if (sectors === world.sectors && !force) return;
  world.sectors = sectors;
  const patches = around.map(([col, row]) => world.patches.at(col, row));
  world.near = {
    animals: [...world.valley.animals, ...patches.flatMap(({ animals }) => animals)],
    landmarks: [...world.valley.landmarks, ...patches.flatMap(({ landmarks }) => landmarks)],
  };
}

/**
 * Rounds down, not towards zero, so x = -1 belongs to column -1 and not to column 0.
 */
export const sectorOf = ({ x, y }: Point) => [Math.floor(x / SECTOR), Math.floor(y / SECTOR)] as const;
