/** What moves on the river, and what grows at its banks where a child begins. */
import type { Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { WildCell } from '../rules/cell';
import { N_SIZE, nRiver, nSeed } from '../rules/land';
import { limb, oval } from './animals/parts';

export interface Range {
  left: number;
  right: number;
}

/** Light that drifts along with the water. The surface lies on the ground. */
export function drawStreaks(surface: Surface, cell: WildCell, t: number, { left, right }: Range) {
  // Begun afresh with the same seed at each call, so every streak keeps its place and only t moves
  // it.
  const random = nSeed(cell.col + 190, cell.row + 190);
  surface.strokeStyle = '#f2fffa';
  surface.lineCap = 'round';
  for (const [count, wide, opacity] of [[20, 6, 0.15], [9, 8, 0.3]] as const) {
    surface.globalAlpha = opacity;
    surface.lineWidth = wide;
    surface.beginPath();
    for (let streak = 0; streak < count; streak++) {
      // All three numbers are taken before a streak may be skipped. Otherwise those out of sight
      // would change the ones after them as the view moves.
      const [start, side, long] = [random(), random(), 40 + 90 * random()];
      // The wider streaks drift three times as fast, 42 against 14 for each unit of t. One that
      // leaves the cell on the right comes in again on its left.
      const x = cell.x + ((start * N_SIZE.width + 14 * t * (wide - 5)) % N_SIZE.width);
      if (x + long < left || x > right) continue;
      // At most 150 from the middle line, which keeps the light on the water.
      const y = (at: number) => nRiver(at, cell.row) + 300 * (side - 0.5);
      surface.moveTo(x, y(x));
      surface.quadraticCurveTo(x + long / 2, y(x + long / 2) - 7 * Math.sin(1.3 * t + 9 * start), x + long, y(x + long));
    }
    surface.stroke();
  }
  surface.globalAlpha = 1;
}

/**
 * The same spacing and ends as the reeds of bankOf in standing.ts.
 */
const flowers = { from: 88, to: 4550, every: 88 } as const;

/** Where a child begins, lilies lie on the water; and whoever comes near sees what else there is. `near` goes from 0 to 1. */
export function npDrawTerrainDetails(surface: Surface, cell: WildCell, t: number, sight: Range, near: number) {
  const { from, to, every } = flowers;
  // The first multiple of 88 within both the cell and the view, with 62 to spare for lilies
  // reaching in from the left. In cell.x 0 with the view from 500, 438 / 88 rounds up to 5, which
  // gives 440.
  const first = Math.max(from, every * Math.ceil(Math.max(cell.x, sight.left - 62) / every));
  for (let x = first; !cell.row && x < Math.min(to, cell.x + N_SIZE.width, sight.right); x += every) {
    // Computed as in bankOf, so each lily lies off the reeds on its own bank: 107 to 139 from the
    // middle, where the reeds stand at 197 to 245.
    const q = Math.sin(0.024 * x);
    const side = Math.round(x / every) % 2 ? 1 : -1;
    drawLily(surface, x + 32, nRiver(x + 32) + side * (123 + 16 * q), q > 0 ? 1 : 0, 1.5);
  }
  if (near > 0.02) nDrawWaterDetails(surface, cell, t, sight, near);
}

/** Pebbles, reeds and rings in the water, for who comes near. */
export function nDrawWaterDetails(surface: Surface, cell: WildCell, t: number, { left, right }: Range, opacity: number) {
  const random = nSeed(cell.col + 190, cell.row + 190);
  surface.globalAlpha = opacity;
  for (const colour of ['#cdbf9c', '#b5ab92', '#e6dcc0']) {
    surface.fillStyle = colour;
    surface.beginPath();
    for (let pebble = 0; pebble < 22; pebble++) {
      const [x, side, out, size] = [cell.x + N_SIZE.width * random(), random() < 0.5 ? -1 : 1, 190 + 42 * random(), 5 + 7 * random()];
      // Skipped only after its numbers are taken, as with the streaks.
      if (x < left || x > right) continue;
      const y = nRiver(x, cell.row) + side * out;
      // Starts at the rightmost point, where the ellipse begins, so that no line joins it to the
      // pebble before.
      surface.moveTo(x + size, y);
      surface.ellipse(x, y, size, 0.65 * size, 0, 0, 7);
    }
    surface.fill();
  }
  surface.strokeStyle = '#dff4ee';
  surface.lineWidth = 3;
  surface.beginPath();
  for (let ring = 0; ring < 11; ring++) {
    const [start, side] = [random(), random() - 0.5];
    const x = cell.x + ((start * N_SIZE.width + 14 * t) % N_SIZE.width);
    if (x < left || x > right) continue;
    // Runs from 0 to 1 and starts over, while the radius grows from 10 to 44. The start of each
    // ring shifts its beat, so they do not all burst together.
    const grown = (0.35 * t + start * 7) % 1;
    const y = nRiver(x, cell.row) + 260 * side;
    surface.moveTo(x + 10 + 34 * grown, y);
    surface.ellipse(x, y, 10 + 34 * grown, 5 + 17 * grown, 0, 0, 7);
  }
  surface.stroke();
  for (let reed = 0; reed < 18; reed++) {
    const [x, side, out, high] = [cell.x + N_SIZE.width * random(), random() < 0.5 ? -1 : 1, 178 + 32 * random(), 52 + 26 * random()];
    if (x < left - 30 || x > right + 30) continue;
    const y = nRiver(x, cell.row) + side * out;
    for (const [dx, part, colour] of [[-10, 0.7, '#6d9d74'], [9, 0.8, '#7fae7c'], [0, 1, '#4b8569']] as const) {
      // Only the tip sways, by up to 6 for the tallest blade, and the number of the reed puts each
      // one out of step with the next.
      const tip = x + 1.6 * dx + 6 * part * Math.sin(1.3 * t + reed + 0.05 * dx);
      limb(surface, colour, 5, [x + dx, y], [x + dx, y - 0.6 * part * high], [tip, y - part * high]);
      // Only the middle blade bears a head; its part is 1, so its tip is at the full height where
      // the head is set.
      if (!dx) limb(surface, '#a16c4d', 9, [tip, y - high], [tip + 1, y - high - 12]);
    }
  }
  surface.globalAlpha = 1;
}

export const drawReeds = stamp<number>({ left: -26, right: 36, top: -56, bottom: 10 }, (surface, look) => {
  oval(surface, '#638d7150', 0, 0, 21, 7);
  for (let j = 0; j < 4; j++) {
    // Between 14.4 and 43.2 high; the look shifts the wave, so each has its blades in another
    // order of height.
    const high = 1.6 * (18 + 9 * Math.sin(2 * look + j));
    const x = 7 * j - 9;
    limb(surface, j % 2 ? '#4b8569' : '#6d9d74', 3, [x, 0], [x - 1, -0.6 * high], [x + 4, -high]);
    if (j === 2) limb(surface, '#a16c4d', 6, [x + 4, -high - 1], [x + 5, -high - 9]);
  }
});
export const drawLily = stamp<number>({ left: -30, right: 30, top: -26, bottom: 14 }, (surface, blooms) => {
  oval(surface, '#b9d8a0', 0, 0, 26, 11);
  oval(surface, '#8fbf86', -2, -1, 19, 7);
  if (!blooms) return;
  // The outer petals lean away from the middle one, which is drawn over them.
  for (const [x, colour] of [[-7, '#f2b396'], [7, '#f2b396'], [0, '#fad2b8']] as const) oval(surface, colour, x, -9, 5, 8, 0.07 * x);
  oval(surface, '#f7e08f', 0, -6, 3);
});
