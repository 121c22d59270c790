/** The way of the water through the model plant: from the damp soil to the stem, up the stem, out to a leaf. */
export const PLANT_MODEL_MS = 12_000;

const legMs = PLANT_MODEL_MS / 3;

type Spot = readonly [x: number, y: number];

const legs: readonly (readonly [Spot, Spot, Spot, Spot])[] = [
  [[102, 292], [120, 292], [150, 266], [180, 232]],
  [[180, 232], [180, 195], [180, 150], [180, 108]],
  [[180, 108], [202, 115], [226, 121], [249, 116]],
];

/** Where the first drop is. */
export function waterPoint(ms: number) {
  if (ms >= PLANT_MODEL_MS) return { x: 249, y: 116 };
  const time = Math.max(0, ms);
  const leg = legs[Math.floor(time / legMs)]!;
  const way = ((time % legMs) / legMs) * 3;
  const piece = Math.min(2, Math.floor(way));
  const [[fromX, fromY], [toX, toY]] = [leg[piece]!, leg[piece + 1]!];
  return { x: fromX + (toX - fromX) * (way - piece), y: fromY + (toY - fromY) * (way - piece) };
}
