/** Lava that flows along a line, under the ground and down the volcanoes. */
import type { Surface } from '../../../lib/page/pathArt';
import { fillOval } from './shapes';

export interface Channel {
  path: Path2D;
  points: readonly (readonly [number, number])[];
  /** How much lava has flowed past before it begins: a channel made of pieces flows on from one to the next. */
  before: number;
}

export function channel(points: Channel['points'], before = 0): Channel {
  const path = new Path2D();
  for (const [x, y] of points) path.lineTo(x, y);
  return { path, points, before };
}

const current = [15, 27, 7, 31];
const still: number[] = [];

/** Draws the pieces colour by colour, so that no seam shows between them. */
export function lavaRibbon(surface: Surface, pieces: readonly Channel[], T: number, width: number) {
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  for (const [wider, colour] of [[14, '#391c1c'], [4, '#d53517'], [0, '#ff741d']] as const) {
    surface.strokeStyle = colour;
    surface.lineWidth = width + wider;
    for (const { path } of pieces) surface.stroke(path);
  }
  surface.strokeStyle = '#ffc64d';
  surface.lineWidth = 0.38 * width;
  surface.setLineDash(current);
  for (const { path, before } of pieces) {
    surface.lineDashOffset = before - 55 * T;
    surface.stroke(path);
  }
  surface.setLineDash(still);
  for (const { points } of pieces) {
    for (let flake = 0; flake < 12; flake += 1) {
      const at = ((flake / 12 + 0.12 * T) % 1) * (points.length - 1);
      const index = Math.min(points.length - 2, Math.floor(at));
      const [[x, y], [toX, toY]] = [points[index]!, points[index + 1]!];
      fillOval(surface, flake % 3 ? '#ffde76' : '#52251c', x + (toX - x) * (at - index), y + (toY - y) * (at - index), 0.25 * width, 2.5, flake);
    }
  }
}
