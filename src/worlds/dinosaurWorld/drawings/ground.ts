/*
 * Builds the ground one square chunk at a time and copies finished chunks onto the view. Each
 * chunk holds a canvas and a generator that paints its layers from the bottom up: earth, tints,
 * grains, trails, flowers, water, islets, then shadows. prepareGround moves one unfinished chunk
 * on by one step, while paintGround runs all the steps still left in any chunk it needs at once.
 * The scattered details are seeded by cell numbers, so neighbouring chunks draw the same tints and
 * grains where they overlap.
 */
import { blankImage, print, type Print } from '../../../lib/page/images';
import { cells, type Bounds } from '../land/bounds';
import { kept } from '../land/kept';
import { CHUNK, plantsNear } from '../land/plants';
import { pondDistance, pondsNear, shoreWobble, type Pond } from '../land/ponds';
import { rng, seedAt } from '../land/random';
import { climateRegion, inValley } from '../land/regions';
import { riverWidth, riverY } from '../land/river';
import { ISLETS } from '../landmarks/islets';
import { flowers } from './flowers';
import { paintShadows } from './plants/paintPlant';
import { bend, ellipse, type Surface } from './shapes';

export const EARTH = '#d7d8b0';

/** Middle, radius and colour of the washes that give each habitat its light. */
const valleyTints = [
  [620, 480, 1040, '#a4bf9d'], [1350, 1240, 690, '#f5e1b4'], [1950, 1700, 850, '#c5d39e'],
  [2910, 500, 980, '#aecdb6'], [3390, 1450, 890, '#d7e5c1'], [847, 2050, 890, '#edbe94'],
  [82, 2320, 720, '#dba283'], [2470, 2470, 745, '#d4d5af'], [3820, 2260, 470, '#ddc8a6'],
] as const;
/**
 * Indexed by the number that climateRegion returns, so the order matters.
 */
const wildTints = ['#e1dcb4', '#a9c1a0', '#d7e1c1', '#e9bd96', '#afd0b8'];
const tintGrid = 610;

/**
 * The last two hex digits are opacity, 24 being about 14%, so heaped grains only shade the earth.
 */
const grains = ['#fff6d624', '#8f7b530f', '#fffbe61c', '#7f8d5f12', '#a8875412'];

/** Paths that many feet have worn. */
const trails = [
  [[20, 1530], [865, 1220], [1520, 1278], [2260, 1510], [3240, 1745], [4020, 1720]],
  [[420, 740], [965, 778], [1500, 820], [2380, 994], [3350, 952], [4030, 1240]],
  [[370, 2180], [1050, 1941], [1220, 1460]],
  [[1700, 1350], [1688, 1140], [1688, 940], [1626, 835]],
] as const;

/** From the dry bank to the deep: how many half widths from the middle, and the colour there. */
const depths = [
  [1.6, '#b49b7140'], [1.38, '#dcbd90'], [1.24, '#eacda1'], [1.08, '#ffdfaf'],
  [1, '#a9dcc2'], [0.88, '#83cbb9'], [0.69, '#62b5ae'], [0.48, '#4ca6a4'], [0.24, '#40979c'],
] as const;

/** From the shallow water to the dry top. */
const islet = [[1.36, '#83cbb9'], [1.24, '#a9dcc2'], [1.12, '#ffdfaf'], [0.94, '#e2dba9']] as const;

/** Chunks overlap, so that no seam shows. */
const overlap = 24;

/** The outlines of the river and of each pond in bounds, out to so many half widths. */
function* outlines({ left, right, top, bottom }: Bounds, ponds: readonly Pond[], level: number): Generator<(readonly [x: number, y: number])[]> {
  // The extra point takes the row to or past the right edge: a width of 100 gives 10 points, the
  // last at 108.
  const xs = Array.from({ length: Math.ceil((right - left) / 12) + 1 }, (_, index) => left + index * 12);
  // The margin of 1.7 half widths is more than the widest level in depths, 1.6, so a bank that
  // just enters the bounds is not missed.
  const reaches = xs.some((x) => Math.abs(riverY(x) - (top + bottom) / 2) < (bottom - top) / 2 + 1.7 * riverWidth(x));
  const bank = (side: number) => xs.map((x) => [x, riverY(x) + side * level * riverWidth(x)] as const);
  // One bank runs left to right and the other back again, which makes a single ring.
  if (reaches) yield [...bank(-1), ...bank(1).reverse()];
  for (const { x, y, rx, ry, phase } of ponds) {
    // Step 80 comes back to the angle of step 0, so the ring meets itself even in shorePath, which
    // does not close it.
    yield Array.from({ length: 81 }, (_, step) => {
      const angle = (step / 80) * 2 * Math.PI;
      const reach = level * shoreWobble(angle, phase);
      return [x + Math.cos(angle) * rx * reach, y + Math.sin(angle) * ry * reach];
    });
  }
}

/**
 * River and ponds turn the same way round, so under the default fill rule their overlap stays
 * filled instead of becoming a hole.
 */
function waterPath(bounds: Bounds, ponds: readonly Pond[], level = 1) {
  const path = new Path2D();
  for (const outline of outlines(bounds, ponds, level)) {
    outline.forEach(([x, y], index) => (index ? path.lineTo(x, y) : path.moveTo(x, y)));
    path.closePath();
  }
  return path;
}

/** Where water meets land. A pond that opens into the river has no shore there. */
export function shorePath(bounds: Bounds, ponds: readonly Pond[]) {
  const path = new Path2D();
  // The box test is cheap and spares most points the pondDistance call.
  const isIn = (pond: Pond, x: number, y: number) => Math.abs(x - pond.x) < 1.2 * pond.rx && Math.abs(y - pond.y) < 1.2 * pond.ry && pondDistance(pond, x, y) < 0.98;
  // Traced at 0.994, just outside the 0.98 limit below; otherwise the river's banks would count as
  // water and vanish.
  for (const outline of outlines(bounds, ponds, 0.994)) {
    // Starts afresh for each outline, so no line joins one outline to the next.
    let ashore = false;
    for (const [x, y] of outline) {
      const before = ashore;
      ashore = Math.abs(y - riverY(x)) > 0.98 * riverWidth(x) && !ponds.some((pond) => isIn(pond, x, y));
      // Only two neighbouring points ashore are joined. On, off, on, on gives a move, a gap, a
      // move and a line.
      if (ashore && before) path.lineTo(x, y);
      else if (ashore) path.moveTo(x, y);
    }
  }
  return path;
}

function tint(surface: Surface, { left, top }: Bounds, x: number, y: number, radius: number, colour: string) {
  const size = CHUNK + 2 * overlap;
  // Clamping gives the point of the chunk nearest to the middle of the wash. If even that lies
  // beyond the radius, nothing would show and the fill is skipped.
  const nearX = Math.max(left, Math.min(left + size, x));
  const nearY = Math.max(top, Math.min(top + size, y));
  if (Math.hypot(nearX - x, nearY - y) > radius) return;
  const wash = surface.createRadialGradient(x, y, 0, x, y, radius);
  wash.addColorStop(0, colour);
  // Opacity is appended as two hex digits, so the colour must have exactly six. The outer stop
  // keeps the same hue at zero opacity, and the wash fades without changing colour.
  wash.addColorStop(0.39, `${colour}e0`);
  wash.addColorStop(1, `${colour}00`);
  surface.fillStyle = wash;
  surface.fillRect(left, top, size, size);
}

/**
 * Scatters the 140 grains of one cell, of which the first 19 are large.
 */
function strew(surface: Surface, bounds: Bounds, col: number, row: number) {
  const random = rng(seedAt(col, row, 754));
  for (let grain = 0; grain < 140; grain++) {
    const large = grain < 19;
    const x = (col + random()) * CHUNK;
    const y = (row + random()) * CHUNK;
    const rx = large ? 10 + 35 * random() : 1 + 7 * random();
    const ry = large ? 3 + 11 * random() : 1 + 2.9 * random();
    const tilt = -0.18 + 0.32 * random();
    // Tested only after all the random numbers are drawn. Skipping earlier would shift the
    // sequence, and the same grain would differ between two chunks.
    if (x + rx > bounds.left && x - rx < bounds.right && y + ry > bounds.top && y - ry < bounds.bottom) ellipse(surface, x, y, rx, ry, grains[grain % grains.length]!, tilt);
  }
}

const boundsOf = (col: number, row: number): Bounds => ({
  left: col * CHUNK - overlap,
  right: (col + 1) * CHUNK + overlap,
  top: row * CHUNK - overlap,
  bottom: (row + 1) * CHUNK + overlap,
});
const chunkSize = CHUNK + 2 * overlap;

/** Paints one chunk in steps, so that no frame has to wait for all of it. */
function* paintChunk(surface: Surface, col: number, row: number) {
  const bounds = boundsOf(col, row);
  // From here on everything is drawn in world coordinates.
  surface.translate(-bounds.left, -bounds.top);
  surface.fillStyle = EARTH;
  surface.fillRect(bounds.left, bounds.top, chunkSize, chunkSize);

  for (const [x, y, radius, colour] of valleyTints) tint(surface, bounds, x, y, radius, colour);
  // More than the largest wash radius, 675 + 212 = 887, so washes centred outside the chunk still
  // reach into it and match across the seam.
  const reach = 900;
  for (const [across, down] of cells({ left: bounds.left - reach - tintGrid, right: bounds.right + reach, top: bounds.top - reach - tintGrid, bottom: bounds.bottom + reach }, tintGrid)) {
    const random = rng(seedAt(across, down, 3827));
    const x = (across + 0.53 * random()) * tintGrid;
    const y = (down + 0.53 * random()) * tintGrid;
    if (!inValley(x, y, 210)) tint(surface, bounds, x, y, 675 + 212 * random(), wildTints[climateRegion(x, y)]!);
  }
  // Each yield ends one step. There are five, so the sixth call of next finishes the chunk.
  yield;
  // The half chunk of margin brings in neighbouring cells, whose grains may lie across the edge.
  for (const [across, down] of cells({ left: bounds.left - CHUNK / 2, right: bounds.right + CHUNK / 2, top: bounds.top - CHUNK / 2, bottom: bounds.bottom + CHUNK / 2 }, CHUNK)) strew(surface, bounds, across, down);

  yield;
  if (inValley(bounds.left + CHUNK / 2, bounds.top + CHUNK / 2, CHUNK)) {
    surface.lineCap = 'round';
    // Wide to narrow, so the pale middle lies on top. All trails share one path in each pass, and
    // crossings get no darker.
    for (const [width, colour] of [[38, '#a98a5a1c'], [31, '#f0d9a83d'], [16, '#fff0c84a']] as const) {
      surface.strokeStyle = colour;
      surface.lineWidth = width;
      surface.beginPath();
      for (const trail of trails) bend(surface, trail);
      surface.stroke();
    }
  }

  flowers(surface, col, row);

  yield;
  const ponds = pondsNear(bounds);
  // Widest first: each level covers the middle of the one before and leaves only a rim of it.
  for (const [level, colour] of depths) {
    surface.fillStyle = colour;
    surface.fill(waterPath(bounds, ponds, level));
  }
  yield;
  surface.save();
  // Keeps the glints on the water. The restore below must come before the islets, or they would be
  // clipped too.
  surface.clip(waterPath(bounds, ponds));
  const random = rng(seedAt(col, row, 940));
  for (let glint = 0; glint < 62; glint++) {
    // The next chunk knows nothing of them: none crosses the seam.
    const [x, y] = [col, row].map((place) => place * CHUNK + overlap + random() * (CHUNK - 2 * overlap)) as [number, number];
    // The longest glint reaches 4 + 20 = 24 from its middle, which is exactly the inset of the
    // overlap.
    ellipse(surface, x, y, 4 + 20 * random(), 1 + 3 * random(), glint % 2 ? '#2f7f8a1f' : '#e9fff033');
  }
  surface.restore();
  for (const { x, y, radius } of ISLETS) {
    // 1.4 is just over the widest islet ring, 1.36 radii.
    if (x + 1.4 * radius < bounds.left || x - 1.4 * radius > bounds.right || y + radius < bounds.top || y - radius > bounds.bottom) continue;
    for (const [size, colour] of islet) ellipse(surface, x, y + 1, size * radius, size * 0.4 * radius, colour);
  }
  yield;
  paintShadows(surface, plantsNear(bounds));
}

/**
 * Holds begun until the last step and done from then on, never both once paintOn returns.
 */
interface Chunk {
  /** Let go when it is painted: the finished picture needs room enough. */
  begun?: { canvas: HTMLCanvasElement; steps: Iterator<void> };
  done?: Print;
}

/**
 * Nothing is painted here: a generator's body waits for the first call of next.
 */
const chunks = kept<Chunk>(45, (col, row) => {
  const { image: canvas, surface } = blankImage(chunkSize, chunkSize);
  return { begun: { canvas, steps: paintChunk(surface, col, row) } };
});

/**
 * Takes one step. Only the last one gets past the first line, and a finished chunk has no begun,
 * so calling again does nothing.
 */
function paintOn(chunk: Chunk) {
  if (!chunk.begun?.steps.next().done) return;
  chunk.done = print(chunk.begun.canvas);
  chunk.begun = undefined;
}

/**
 * Blocks until the chunk is done, up to six steps for a new one.
 */
function finished(chunk: Chunk) {
  while (!chunk.done) paintOn(chunk);
  return chunk.done.image;
}

export function paintGround(surface: Surface, bounds: Bounds) {
  for (const [col, row] of cells(bounds, CHUNK)) {
    // Cuts the overlap off the source. The extra 0.4 lets neighbours cover each other by a hair,
    // so rounding leaves no gap.
    surface.drawImage(finished(chunks.at(col, row)), overlap, overlap, CHUNK, CHUNK, col * CHUNK, row * CHUNK, CHUNK + 0.4, CHUNK + 0.4);
  }
}

/** One step towards the ground that may come into view next. */
export function prepareGround(bounds: Bounds) {
  for (const [col, row] of cells(bounds, CHUNK)) {
    const chunk = chunks.at(col, row);
    // Returns after a single step, so the cost of a call stays small. When every chunk is done,
    // the call changes nothing.
    if (!chunk.done) return paintOn(chunk);
  }
}
