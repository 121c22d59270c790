import { clamp } from '../../lib/clamp';
import type { PaperPoint } from './paper';

interface Segment {
  from: PaperPoint;
  to: PaperPoint;
  /** Along the whole ride. */
  start: number;
  end: number;
}

/** How long a rider sits on the first point of a line, as a distance. */
const rest = 3;

/** The way along drawn lines, in the order in which they were drawn, from the end of one straight to the start of the next. */
export function inkRide(paths: readonly string[]) {
  const segments: Segment[] = [];
  let distance = 0;
  for (const path of paths) {
    let from: PaperPoint | null = null;
    for (const [, x, y] of path.matchAll(/[ML](\d+(?:\.\d+)?) (\d+(?:\.\d+)?)/g)) {
      const to = { x: Number(x), y: Number(y) };
      const length: number = from ? Math.hypot(to.x - from.x, to.y - from.y) : rest;
      if (length > 0) segments.push({ from: from ?? to, to, start: distance, end: distance + length });
      distance += length;
      from = to;
    }
  }

  let cursor = 0;
  return {
    distance,
    pointAt(fraction: number): PaperPoint | null {
      if (segments.length === 0) return null;
      const target = clamp(fraction, 0, 1) * distance;
      while (cursor < segments.length - 1 && segments[cursor]!.end < target) cursor += 1;
      while (cursor > 0 && segments[cursor]!.start > target) cursor -= 1;
      const { from, to, start, end } = segments[cursor]!;
      const share = (target - start) / (end - start);
      return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
    },
  };
}

export type InkRide = ReturnType<typeof inkRide>;

/** Milliseconds. */
export const flightTime = ({ distance }: InkRide) => clamp(distance * 4.2, 450, 3800);
