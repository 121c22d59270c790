/** How the toys drift over the street while a child chooses: slowly, and off each other. */
import { clamp } from '../../../lib/clamp';

export interface Tray {
  width: number;
  height: number;
}

export interface Float {
  x: number;
  y: number;
  /** Pixels a second. */
  across: number;
  down: number;
  /** Under a finger it stays where it is. */
  held: boolean;
}

const slowest = 24;
const quickest = 62;

export function setAfloat(slot: number): Float {
  const direction = 2.4 * slot + 0.4;
  return { x: 0, y: 0, across: 42 * Math.cos(direction), down: 42 * Math.sin(direction), held: false };
}

/** The grid in which so many toys are largest, and their size in it. */
export function gridFor({ width, height }: Tray, count: number) {
  let best = { columns: 1, side: 0 };
  for (let columns = 1; columns <= count; columns += 1) {
    const side = Math.min(width / columns, height / Math.ceil(count / columns));
    if (side > best.side) best = { columns, side };
  }
  return { columns: best.columns, size: 0.92 * best.side };
}

/** Where the toy of a slot belongs; a short last row stands in the middle. */
export function cellOf({ width, height }: Tray, count: number, columns: number, slot: number) {
  const rows = Math.ceil(count / columns);
  const row = Math.floor(slot / columns);
  const inRow = Math.min(columns, count - row * columns);
  return { x: (((slot % columns) + 0.5 + (columns - inRow) / 2) / columns) * width, y: ((row + 0.5) / rows) * height };
}

/** Answers whether they ran into each other. */
function part(one: Float, other: Float, size: number) {
  const distance = Math.hypot(other.x - one.x, other.y - one.y);
  if (distance >= size) return false;
  const [x, y] = distance ? [(other.x - one.x) / distance, (other.y - one.y) / distance] : [1, 0];
  const overlap = (size - distance) / 2;
  if (!one.held) [one.x, one.y] = [one.x - x * overlap, one.y - y * overlap];
  if (!other.held) [other.x, other.y] = [other.x + x * overlap, other.y + y * overlap];
  const closing = (one.across - other.across) * x + (one.down - other.down) * y;
  if (closing <= 0) return false;
  [one.across, one.down] = [one.across - closing * x, one.down - closing * y];
  [other.across, other.down] = [other.across + closing * x, other.down + closing * y];
  return true;
}

function keepInside(float: Float, { width, height }: Tray, radius: number) {
  if (float.x < radius) float.across = Math.abs(float.across);
  if (float.x > width - radius) float.across = -Math.abs(float.across);
  if (float.y < radius) float.down = Math.abs(float.down);
  if (float.y > height - radius) float.down = -Math.abs(float.down);
  float.x = clamp(float.x, radius, width - radius);
  float.y = clamp(float.y, radius, height - radius);
  const speed = Math.hypot(float.across, float.down);
  // One that was stopped dead sets out again on its way.
  if (!speed) return void (float.across = slowest);
  const change = clamp(speed, slowest, quickest) / speed;
  float.across *= change;
  float.down *= change;
}

/** Moves all of them on, and tells who bumped into whom. */
export function drift<Drifting extends Float>(floats: readonly Drifting[], tray: Tray, size: number, seconds: number, bumped: (one: Drifting, other: Drifting) => void) {
  for (const float of floats) {
    if (float.held) continue;
    float.x += float.across * seconds;
    float.y += float.down * seconds;
  }
  floats.forEach((one, index) => {
    for (const other of floats.slice(index + 1)) if (part(one, other, size)) bumped(one, other);
  });
  for (const float of floats) keepInside(float, tray, size / 2);
}
