import { clamp } from '../../lib/clamp';

/** The paper that children write on. Whatever its size on the screen, everything on it is measured in one box. */
export interface PaperPoint {
  x: number;
  y: number;
}

export const paperBox = { width: 300, height: 250 } as const;

const placed = (value: number, size: number, length: number) => Math.round(clamp((value / size) * length, 0, length) * 10) / 10;

/** Where on the paper a finger is, which may have slid over its edge. */
export function trailPoint(x: number, y: number, width: number, height: number): PaperPoint | null {
  if (![x, y, width, height].every(Number.isFinite) || width <= 0 || height <= 0) return null;
  return { x: placed(x, width, paperBox.width), y: placed(y, height, paperBox.height) };
}

const step = ({ x, y }: PaperPoint, place: number) => `${place === 0 ? 'M' : ' L'}${x} ${y}`;

/** A line as the text of an SVG path. */
export const strokePath = (points: readonly PaperPoint[]) => points.map(step).join('');
