/** The land itself, painted cell by cell before it comes into view. */
import { glide } from '../../../lib/easing';
import { blankImage, print, type Print } from '../../../lib/page/images';
import { draw, oval as round, type Surface } from '../../../lib/page/pathArt';
import type { WildCell } from '../rules/cell';
import { N_SIZE, nRiver, nRiverRow, nSeed } from '../rules/land';
import { VILLAGE } from '../rules/village';

const { sin, cos, max, abs } = Math;

type Colour = readonly [number, number, number];
/**
 * Part 0 gives the first colour and part 1 the second; each channel is rounded to a whole number.
 */
const blend = (from: Colour, to: Colour, part: number): Colour => [0, 1, 2].map((at) => Math.round(from[at]! + (to[at]! - from[at]!) * part)) as [number, number, number];

const wood: Colour = [121, 163, 104];
const glade: Colour = [163, 193, 124];
const meadow: Colour = [193, 207, 131];
const savanna: Colour = [219, 208, 141];

/** What the ground is like somewhere: the same colour from whichever cell one looks. */
export function niSample(x: number, y: number): { biome: string; colour: Colour } {
  // Counted from the river line: positive is below it, on the grass side, negative above it, in
  // the forest.
  const away = y - nRiver(x, nRiverRow(y));
  // Shifts the borders by up to 220 either way, so that they wander instead of running parallel to
  // the river.
  const drift = 130 * sin(x / 610 + 0.0021 * y) + 90 * sin(x / 270 - y / 340);
  // Grass has two borders: it comes in below the river from 150 to 620, and again far above it
  // from -1650 to -2060.
  const grass = away > 0 ? glide(away + drift, 150, 620) : glide(away + 0.5 * drift, -1650, -2060);
  // Dry land fades out again between 1900 and 2350. Both far ends thus come to the same plain
  // meadow, which lets the land of one river meet that of the next without a jump in colour. With
  // a drift of 0, an away of 1500 is full savanna, and one of 2400 is meadow.
  const dry = glide(away + drift, 700, 1250) * glide(away, 2350, 1900);
  const shade = glide(away + drift, -330, -900);
  const land = blend(blend(glade, wood, shade * (0.75 + 0.25 * sin(x / 190 + y / 260))), blend(meadow, savanna, dry), grass);
  // Distance measured in a square rather than a circle: 1 on the edge of a square with side
  // VILLAGE.C, 0 in its middle.
  const far = (2 * max(abs(x - VILLAGE.x), abs(y - VILLAGE.y))) / VILLAGE.C;
  // Nothing at the edge and beyond, full from 0.73 of the way inwards.
  const field = glide(far, 1, 0.73);
  // Exactly 0 outside the square, so the colour there stays untouched. Inside it the biome is
  // already 'village' at the first trace of the field, even where the colour is still nearly that
  // of the land.
  if (!field) return { biome: away > 0 ? 'grassland' : 'forest', colour: land };
  const v = 5 * sin(0.012 * x) + 5 * cos(0.018 * y + 0.007 * x);
  return { biome: 'village', colour: blend(land, [167 + v, 187 + v, 121 + v], field) };
}

/** Pixels to a unit of the land. */
const sharpness = 0.4;
/**
 * Units of land between two colour samples. The size of a cell has to be a multiple of it, because
 * the sizes of the small image are worked out from it and must be whole.
 */
const step = 100;

function paintLand(surface: Surface, cell: WildCell, sample: typeof niSample) {
  // Samples run from one step before the cell to one step past its far edge. That makes three more
  // than the number of steps, and gives the smoothing real neighbours at the border, so adjoining
  // cells blend alike.
  const [columns, rows] = [N_SIZE.width / step + 3, N_SIZE.height / step + 3];
  const { image, surface: small } = blankImage(columns, rows);
  const pixels = small.createImageData(columns, rows);
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const [red, green, blue] = sample(cell.x + (column - 1) * step, cell.y + (row - 1) * step).colour;
      pixels.data.set([red, green, blue, 255], 4 * (row * columns + column));
    }
  }
  small.putImageData(pixels, 0, 0);
  // The small image is stretched a hundredfold, and this smoothing is what turns its pixels into
  // soft transitions.
  surface.imageSmoothingQuality = 'high';
  // Each pixel's middle lies on the spot that it was taken from.
  surface.drawImage(image, -1.5 * step, -1.5 * step, columns * step, rows * step);
}

/** Between two lines that follow the river. */
function band(surface: Surface, cell: WildCell, colour: string, above: number, below: number, wobble = 0) {
  surface.fillStyle = colour;
  surface.beginPath();
  // Everything is reckoned from the place on the land, cell.x + x, so the band goes on unbroken in
  // the next cell. The two sines together move an edge by up to twice the wobble: 268 with a
  // wobble of 8 runs between 252 and 284. Having side in the second sine keeps the two banks from
  // mirroring each other.
  const edge = (x: number, side: number, out: number) => nRiver(cell.x + x, cell.row) - cell.y + side * (out + wobble * (sin((cell.x + x) / 63) + sin((cell.x + x) / 29 + side)));
  // Out along the upper edge and back along the lower one makes a single outline. It overshoots by
  // 60 at both ends, so its ends stay off the tile.
  for (let x = -60; x <= N_SIZE.width + 60; x += 30) surface.lineTo(x, edge(x, -1, above));
  for (let x = N_SIZE.width + 60; x >= -60; x -= 30) surface.lineTo(x, edge(x, 1, below));
  surface.fill();
}

const petals = ['#f6e3a1', '#f3b9a6', '#fbf4e2', '#cfb6dd'];

/** Layer upon layer: between two of them the page may do something else. */
function* paint(surface: Surface, cell: WildCell, sample: typeof niSample): Generator<void> {
  // The same cell gives the same numbers each time, handed out in order. One more or one fewer
  // call anywhere moves everything that is drawn from it afterwards.
  const random = nSeed(cell.col, cell.row);
  // With its own radius as the margin, a shape stays whole within the tile and is not cut off at
  // the seam to the next cell.
  const inside = (margin: number) => margin + (N_SIZE.width - 2 * margin) * random();
  paintLand(surface, cell, sample);
  yield;
  surface.globalAlpha = 0.28;
  for (let count = 0; count < 21; count++) {
    const [rx, ry] = [130 + 170 * random(), 50 + 60 * random()];
    draw(surface, [[count % 3 ? '#c3d795' : '#87ab6c', round(inside(rx), 260 + 1340 * random(), rx, ry)]]);
  }
  // A path that many feet have trodden.
  surface.strokeStyle = '#e6dba6';
  surface.lineCap = 'round';
  // The narrow line lies over the wide one, so the middle of the path is covered twice, at about
  // 0.48, and its edges once, at 0.28.
  for (const wide of [120, 78]) {
    surface.lineWidth = wide;
    surface.beginPath();
    for (let x = -60; x <= N_SIZE.width + 60; x += 60) surface.lineTo(x, 1230 + 60 * sin((cell.x + x) / 480) + 26 * sin((cell.x + x) / 170));
    surface.stroke();
  }
  surface.globalAlpha = 1;
  yield;
  // From the widest band to the narrowest, since each covers the middle of the one before and
  // leaves only its rim: bank, sand, shallows, then deeper water.
  band(surface, cell, '#a9bf7e', 268, 272, 8);
  band(surface, cell, '#e9d8a4', 240, 246, 7);
  band(surface, cell, '#d3c18d', 212, 212, 4);
  band(surface, cell, '#a7d6cf', 199, 199, 3);
  band(surface, cell, '#83c4c4', 172, 178, 5);
  yield;
  band(surface, cell, '#6bb2b9', 112, 124, 9);
  band(surface, cell, '#5fa6b1', 52, 66, 8);
  yield;
  // One path for each colour, so that 450 leaves take four fills.
  const leaves = ['#6f9a58', '#93b56c', '#c8b465', '#b98d58'].map((colour) => ({ colour, path: new Path2D() }));
  for (let count = 0; count < 450; count++) {
    const [x, y, turn] = [inside(12), 60 + 1600 * random(), 3 * random()];
    // An end angle of 7 is more than a full turn of about 6.28, so the ellipse comes out whole.
    leaves[count % 4]!.path.ellipse(x, y, 9, 4, turn, 0, 7);
    leaves[count % 4]!.path.closePath();
  }
  for (const { colour, path } of leaves) {
    surface.fillStyle = colour;
    surface.fill(path);
  }
  yield;
  for (const { x, y, s, kind, seed } of cell.plants) {
    // Plants of kind 4 are part of the painted ground; nlAddHabitatActors leaves them out of what
    // stands on it.
    if (kind !== 4) continue;
    for (let bud = 0; bud < 5; bud++) draw(surface, [[petals[Math.floor(4 * seed)]!, round(x - cell.x + 15 * s * cos(1.3 * bud + 9 * seed), y - cell.y + 9 * s * sin(1.3 * bud + 9 * seed), 4.5 * s)]]);
  }
  for (let clump = 0; clump < 25; clump++) {
    const x = inside(50);
    const y = nRiver(cell.x + x, cell.row) - cell.y - 262 - 26 * random();
    for (const [dx, colour] of [[-22, '#6f9c5b'], [20, '#7dab64'], [0, '#92bd72']] as const) draw(surface, [[colour, round(x + dx, y - (dx ? 0 : 10), 26, 17)]]);
  }
  yield;
  // A second row of numbers for the grassland, so that changes to the forest above leave it as it
  // is.
  const blades = nSeed(cell.col + 33, cell.row + 4);
  surface.globalAlpha = 0.4;
  for (let count = 0; count < 35; count++) {
    const [rx, ry] = [90 + 150 * blades(), 24 + 34 * blades()];
    draw(surface, [[count % 2 ? '#e8dda0' : '#aebf72', round(rx + (N_SIZE.width - 2 * rx) * blades(), 2560 + 1700 * blades(), rx, ry)]]);
  }
  surface.globalAlpha = 1;
  // Where the herds go to drink.
  surface.strokeStyle = '#eadfae';
  for (const [wide, opacity] of [[64, 0.35], [34, 0.5]] as const) {
    surface.globalAlpha = opacity;
    surface.lineWidth = wide;
    surface.beginPath();
    for (let x = -60; x <= N_SIZE.width + 60; x += 60) surface.lineTo(x, 3380 + 130 * sin((cell.x + x) / 520 + 2 * cell.row) + 40 * sin((cell.x + x) / 190));
    surface.stroke();
  }
  surface.globalAlpha = 1;
  for (const colour of ['#a9b566', '#c9bd72']) {
    surface.strokeStyle = colour;
    surface.lineWidth = 5;
    surface.beginPath();
    for (let count = 0; count < 100; count++) {
      const [x, y, high] = [30 + (N_SIZE.width - 60) * blades(), 2420 + 1900 * blades(), 16 + 16 * blades()];
      // Three blades fan out from almost one root: for a lean of 9 from x + 3.6 at the foot to x +
      // 12.6 at the tip.
      for (const lean of [-9, 0, 9]) {
        surface.moveTo(x + 0.4 * lean, y);
        surface.quadraticCurveTo(x + 0.5 * lean, y - 0.6 * high, x + 1.4 * lean, y - high);
      }
    }
    surface.stroke();
  }
}

/**
 * Either canvas and layers are there, while it is being painted, or done is; paintLayer swaps them
 * in one go.
 */
interface Tile {
  canvas?: HTMLCanvasElement;
  layers?: Iterator<void>;
  done?: Print;
}

/**
 * By the key of the cell. Entries stay until forgetGround is called for them.
 */
const tiles = new Map<string, Tile>();

function tileOf(cell: WildCell, sample: typeof niSample) {
  let tile = tiles.get(cell.key);
  if (!tile) {
    const { image: canvas, surface } = blankImage(N_SIZE.width, N_SIZE.height, sharpness);
    // The sample is bound here for good: a tile that already exists takes no notice of another one
    // given later.
    tile = { canvas, layers: paint(surface, cell, sample) };
    // Calling a generator runs none of its body, so this first step lays down the colours of the
    // land.
    tile.layers!.next();
    tiles.set(cell.key, tile);
  }
  return tile;
}

/** Answers whether there was a layer to paint. */
function paintLayer(tile: Tile) {
  if (tile.done) return false;
  // The last layer has no yield after it, so it is painted by the very call that answers done.
  // With six yields and the first step taken in tileOf, the sixth call here finishes the tile.
  if (tile.layers!.next().done) Object.assign(tile, { done: print(tile.canvas!), canvas: undefined, layers: undefined });
  return true;
}

/** Paints one layer more, so that the land is ready before it comes into view. */
export function prepareGround(cells: Iterable<WildCell>, sample = niSample) {
  // Earlier cells come first: a later one gets its turn once those before it are done. A cell not
  // seen before gets two layers, one of them from tileOf.
  for (const cell of cells) if (paintLayer(tileOf(cell, sample))) return;
}

/** Eight megabytes each: they go with their cells, and not only when the browser tidies up. */
export function forgetGround(key: string) {
  const { canvas, done } = tiles.get(key) ?? {};
  // Setting the width to 0 lets go of the pixels at once; an ImageBitmap has close for that.
  if (canvas) canvas.width = 0;
  if (done?.image instanceof ImageBitmap) done.image.close();
  else if (done?.image instanceof HTMLCanvasElement) done.image.width = 0;
  tiles.delete(key);
}

/** The surface lies on the ground. Whoever has just come there sees the land whole. */
export function nGround(surface: Surface, cell: WildCell, sample = niSample) {
  const tile = tileOf(cell, sample);
  while (paintLayer(tile));
  // A little larger than its place, so that no seam shows.
  surface.drawImage(tile.done!.image, cell.x, cell.y, N_SIZE.width + 2, N_SIZE.height + 2);
}
