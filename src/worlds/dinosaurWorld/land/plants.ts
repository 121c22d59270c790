/*
 * Grows the land's plants from fixed seeds and answers which are in view, which block the way and
 * which one is touched. The valley grows once as a whole, while wild land grows chunk by chunk on
 * demand; both meet in a cache of chunks that the queries read. The same Plant objects are handed
 * out each time, so a touch or a fade written on one is still there in the next frame. The order
 * of the random draws decides the land, so a draw added, dropped or moved changes the plants after
 * it.
 */
import type { Random } from '../../../lib/random';
import { cells, holds, inEllipse, type Bounds, type Point } from './bounds';
import { kept } from './kept';
import { rng, seedAt } from './random';
import { climateRegion, inValley, moisture, VALLEY } from './regions';
import { CAVE, surface, VENT } from './ridge';
import { clearings, foreground, forests, mesas, quietSpots } from './valleyPlants';
import { dryFrom, wetness } from './wetness';

export type PlantKind = 'conifer' | 'treefern' | 'cycad' | 'fern' | 'grass' | 'reeds' | 'stone' | 'horsetail' | 'fiddlehead' | 'mesa';

export interface Plant extends Point {
  kind: PlantKind;
  size: number;
  /** 0 to 8: which of its drawings it is. */
  seed: number;
  flip: 1 | -1;
  /** When the child last touched it. */
  touched?: number;
  /** How far it has cleared the view, from 0 to 1. */
  thinned?: number;
}

export const CHUNK = 480;

/**
 * Solid plants block walking, and in wild land they also keep apart from each other.
 */
const isSolid = ({ kind }: Plant) => kind === 'conifer' || kind === 'treefern' || kind === 'mesa';
const isTall = (kind: PlantKind) => kind === 'conifer' || kind === 'treefern';

/** The draws that a refused plant uses up are part of the land. */
function finished({ kind, x, y, size }: Omit<Plant, 'seed' | 'flip'>, random: Random): Plant {
  const seed = Math.floor(9 * random());
  return { kind, x, y, size, seed, flip: random() < 0.5 ? -1 : 1 };
}

function growValley() {
  // One generator serves the whole valley, so each plant depends on the draws made before it.
  const random = rng(3137);
  const plants: Plant[] = [];
  function add(kind: PlantKind, x: number, y: number, size: number) {
    // Finished before the clearing is checked, so a dropped plant still spends its two draws and
    // the later ones stay in place.
    const plant = finished({ kind, x, y, size }, random);
    // At size 1 a tall plant is dropped if its foot is less than 102 to the side of a clearing's
    // point and between 12 above and 120 below it.
    const hides = isTall(kind) && clearings.some(([cx, cy]) => Math.abs(cx - x) < 50 * size + 52 && cy - 12 <= y && y < cy + 120 * size);
    if (!hides) plants.push(plant);
  }

  for (const [cx, cy, rx, ry, count] of forests) {
    for (let tries = 0; tries < count; tries++) {
      const angle = random() * Math.PI * 2;
      // The square root spreads the plants evenly over the ellipse; without it they would crowd in
      // the middle.
      const reach = Math.sqrt(random());
      const x = cx + Math.cos(angle) * reach * rx;
      const y = cy + Math.sin(angle) * reach * ry;
      if (wetness(x, y) < 1.2 || quietSpots.some(([qx, qy, radius]) => Math.hypot(qx - x, qy - y) < radius)) continue;
      const roll = random();
      // Only the rolls that give trees are checked for room. The factor 1.7 lets neighbours stand
      // closer up and down, about 28 apart, than the 47 needed sideways.
      if (roll < 0.51 && plants.some((other) => other.kind !== 'fern' && other.kind !== 'grass' && Math.hypot(other.x - x, 1.7 * (other.y - y)) < 47)) continue;
      const kind = roll < 0.25 ? 'conifer' : roll < 0.51 ? 'treefern' : roll < 0.66 ? 'cycad' : roll < 0.9 ? 'fern' : 'stone';
      add(kind, x, y, 0.63 + 0.66 * random());
    }
  }
  for (let tries = 0; tries < 1300; tries++) {
    const x = 45 + random() * (VALLEY.width - 90);
    const y = 70 + random() * (VALLEY.height - 100);
    const wet = wetness(x, y);
    // Lower values are wetter: below 0.89 nothing grows, and from there up to 1.21 only reeds do.
    if (wet < 0.89) continue;
    // The order settles ties: try 171 is a multiple of both 19 and 9, and gives a stone.
    const kind = wet < 1.21 ? 'reeds' : tries % 19 === 0 ? 'stone' : tries % 9 === 0 ? 'fern' : tries % 7 === 0 ? 'cycad' : 'grass';
    add(kind, x, y, 0.47 + 0.55 * random());
  }
  // Plants placed by hand take the same path, so they spend draws too, and tall ones must respect
  // the clearings.
  for (const [kind, x, y, size] of [...foreground, ...mesas]) add(kind, x, y, size);
  return plants.sort((one, other) => one.y - other.y);
}

/**
 * Filled at the first request and kept from then on.
 */
let valley: Map<string, Plant[]> | undefined;

function valleyChunk(col: number, row: number): readonly Plant[] {
  if (!valley) {
    valley = new Map();
    for (const plant of growValley()) {
      const key = `${Math.floor(plant.x / CHUNK)},${Math.floor(plant.y / CHUNK)}`;
      const chunk = valley.get(key);
      if (chunk) chunk.push(plant);
      else valley.set(key, [plant]);
    }
  }
  return valley.get(`${col},${row}`) ?? [];
}

function growWild(col: number, row: number) {
  const left = col * CHUNK;
  const top = row * CHUNK;
  const plants: Plant[] = [];
  // A chunk with both opposite corners well inside the valley is left to growValley.
  if (inValley(left, top, -20) && inValley(left + CHUNK, top + CHUNK, -20)) return plants;
  // Each chunk has a seed of its own, so it comes out the same whichever chunks were made before
  // it.
  const random = rng(seedAt(col, row, 771243));
  // Moisture is taken at one point near the top left corner and holds for the whole chunk.
  const woodland = moisture(left + 140 * random(), top + 140 * random());
  for (let tries = 0; tries < 92; tries++) {
    const x = left + CHUNK * random();
    const y = top + CHUNK * random();
    if (inValley(x, y, 9)) continue;
    const wet = wetness(x, y);
    if (wet < 0.93) continue;
    const region = climateRegion(x, y);
    const roll = random();
    let size = 0.52 + 0.73 * random();
    let kind: PlantKind = 'grass';
    if (wet < 1.23) kind = 'reeds';
    else if (region === 3) {
      // Region 3 stays sparse: a quarter of the rolls that get this far grow nothing.
      if (roll > 0.75) continue;
      if (roll < 0.045) {
        kind = 'mesa';
        size = 0.96 + 0.63 * random();
      } else if (roll < 0.21) kind = 'stone';
      else if (roll < 0.28) kind = 'cycad';
    } else if (roll < 0.36 * woodland && tries < 69) {
      // In region 2 the second draw is not made at all, so swapping the two conditions would
      // change the plants that follow.
      kind = region === 2 || random() >= 0.48 ? 'treefern' : 'conifer';
      size = 0.79 + 0.59 * random();
    } else if (roll < 0.42) kind = 'fern';
    else if (roll < 0.5) kind = 'cycad';
    else if (roll < 0.58) kind = 'stone';
    // The cast covers for seed and flip, which are missing until finished adds them.
    const plant = { kind, x, y, size } as Plant;
    // Compares only with plants of the same chunk. A refusal here spends no draws for seed and
    // flip, unlike one in the valley.
    if (isSolid(plant) && plants.some((other) => isSolid(other) && Math.hypot(other.x - x, 1.5 * (other.y - y)) < 58)) continue;
    plants.push(finished(plant, random));
  }
  return plants;
}

/** Nothing grows around the vent, the cave and the amber plant in the middle. */
const isKeptAway = ({ x, y }: Point) =>
  inEllipse(x - 1556, y - 1158, 84, 58) || inEllipse(x - VENT.x, y - VENT.y - 10, 132, 110) || inEllipse(x - CAVE.x, y - CAVE.y + 10, 102, 62);

/**
 * A wild chunk that drops out of the cache is grown again as new objects, without its touches and
 * fades. Valley plants keep theirs, because the valley map still holds the same objects.
 */
const chunks = kept(96, (col, row) => {
  const all = [...valleyChunk(col, row), ...growWild(col, row)].filter((plant) => !isKeptAway(plant));
  return { all, solid: all.filter(isSolid) };
});

/**
 * Reaches much farther below the bounds than above, because a plant rises from its foot and can
 * show while the foot is out of view.
 */
const reaching = ({ left, right, top, bottom }: Bounds) => [...cells({ left: left - 200, right: right + 200, top: top - 28, bottom: bottom + 280 }, CHUNK)];
const growing = (squares: readonly (readonly [col: number, row: number])[]) => squares.flatMap(([col, row]) => chunks.at(col, row).all);

/** Whose shadows fall into bounds. */
export const plantsNear = (bounds: Bounds) => growing(reaching(bounds)).filter(({ x, y, size }) => holds(bounds, { x, y }, 90 * size));

/** Everything that grows around the view, from the back to the front; gathered anew when other chunks come near. */
let around = { range: '', plants: [] as readonly Plant[] };

export function visiblePlants(bounds: Bounds): Plant[] {
  const { left, right, top, bottom } = bounds;
  const squares = reaching(bounds);
  const range = squares.join(';');
  // Gathering and sorting happen only when the set of chunks changes; a small move of the view
  // just filters the same list again.
  if (range !== around.range) around = { range, plants: growing(squares).sort((one, other) => one.y - other.y) };
  // At size 1.5 a plant still counts with its foot 240 below the view, but at any size no more
  // than 14 above it.
  return around.plants.filter(({ x, y, size }) => x + 110 * size >= left && x - 110 * size <= right && y + 14 >= top && y - 160 * size <= bottom);
}

/** Whether a dinosaur may stand here. */
export function clearLand(x: number, y: number) {
  const ridge = surface(x, y);
  // On the ridge its surface alone decides: wood can be walked on, any other kind cannot.
  if (ridge) return ridge === 'wood';
  if (wetness(x, y) <= dryFrom) return false;
  // Looks into neighbouring chunks as well, since a wild mesa near size 1.59 blocks up to about 92
  // sideways and 34 up or down.
  for (const [col, row] of cells({ left: x - 98, right: x + 98, top: y - 38, bottom: y + 38 }, CHUNK)) {
    for (const { kind, x: footX, y: footY, size } of chunks.at(col, row).solid) {
      // Only the foot blocks the way, so a dinosaur can stand behind a crown.
      const [across, down] = kind === 'mesa' ? [55, 19] : [19, 10];
      if (Math.abs(x - footX) < across * size + 5 && Math.abs(y - footY) < down * size + 4) return false;
    }
  }
  return true;
}

/** Where a plant answers a touch: an ellipse around a point above its foot. */
const touchable: Readonly<Record<PlantKind, readonly [rx: number, rise: number, ry: number]>> = {
  conifer: [42, 71, 57],
  treefern: [49, 91, 41],
  cycad: [31, 22, 23],
  fern: [23, 13, 15],
  grass: [10, 5, 7],
  horsetail: [23, 26, 29],
  fiddlehead: [23, 15, 19],
  reeds: [20, 20, 23],
  stone: [23, 6, 12],
  mesa: [55, 24, 38],
};

/** The frontmost plant that a finger touches. */
export const plantAt = (plants: readonly Plant[], { x, y }: Point) =>
  plants.findLast(({ kind, size, x: footX, y: footY }) => {
    const [rx, rise, ry] = touchable[kind];
    // Adding the rise lifts the ellipse above the foot. A conifer of size 1 answers from 14 to 128
    // above its foot, and the last match in a list sorted by y is the frontmost.
    return inEllipse(x - footX, y - footY + rise * size, rx * size, ry * size);
  });

