/*
 * Places the crater, its lava channel, bridge and cave, and tells which ground replaces earth at a
 * point. CHANNEL and BRIDGE are measured from VENT, so surface first turns world coordinates into
 * offsets from it.
 */
import { inEllipse, type Point } from './bounds';

/** The foot of the crater. */
export const VENT: Point = { x: 1570, y: 826 };
export const CAVE: Point = { x: 1242, y: 922 };
/** Where the lava meets the river. */
export const MOUTH: Point = { x: VENT.x + 24, y: VENT.y + 111 };

/** The lava's way down, from the vent. */
export const CHANNEL = [[0, -62], [5, -42], [-5, -20], [11, 6], [33, 20], [27, 36], [3, 46], [-14, 60], [-13, 73], [3, 85], [19, 94], [24, 111]] as const;
export const BRIDGE = { height: 58, left: -44, right: 17 } as const;

/**
 * Finds the first channel point at or below this height and interpolates from the one before. At
 * height 13, between [11, 6] and [33, 20], x is 11 + 22 * 7 / 14 = 22.
 */
export function channelX(height: number) {
  const next = CHANNEL.findIndex(([, y]) => y >= height);
  // Above the first point or past the last there is no segment to divide, so the end point's x is
  // held.
  if (next < 1) return CHANNEL[next === 0 ? 0 : CHANNEL.length - 1]![0];
  const [fromX, fromY] = CHANNEL[next - 1]!;
  const [toX, toY] = CHANNEL[next]!;
  return fromX + ((toX - fromX) * (height - fromY)) / (toY - fromY);
}

type Surface = 'wood' | 'basalt' | 'cave';

/** What lies here instead of earth. */
export function surface(x: number, y: number): Surface | null {
  const dx = x - VENT.x;
  const dy = y - VENT.y;
  // The bridge is tested before the basalt, so wood wins where it spans the lava.
  if (Math.abs(dy - BRIDGE.height) < 8 && dx >= BRIDGE.left && dx <= BRIDGE.right) return 'wood';
  if (Math.abs(dx) < 115 && dy >= -89 && dy < 113) {
    const onChannel = dy >= CHANNEL[0][1] && dy <= 111 && Math.abs(dx - channelX(dy)) < 13;
    if (onChannel || inEllipse(dx, dy + 19, 99, 46) || inEllipse(dx, dy + 68, 41, 23)) return 'basalt';
  }
  return inEllipse(x - CAVE.x, y - CAVE.y + 19, 88, 32) ? 'cave' : null;
}
