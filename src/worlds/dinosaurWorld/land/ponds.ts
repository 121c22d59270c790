/*
 * Places ponds and measures how near a point is to their water. The valley has a fixed list;
 * outside it each sector gets at most one pond, drawn from its own seed and cached. Both kinds
 * share one distance measure, which gives 1 on the wavy shore and less in the water.
 */
import type { Bounds } from './bounds';
import { cells, grown } from './bounds';
import { kept } from './kept';
import { rng, seedAt } from './random';
import { climateRegion, inValley, SECTOR } from './regions';
import { riverY } from './river';

export interface Pond {
  x: number;
  y: number;
  rx: number;
  ry: number;
  /** Where its shore bends in and out. */
  phase: number;
}

const valleyPonds: readonly Pond[] = [
  { x: 797, y: 2035, rx: 148, ry: 84, phase: 0.4 },
  { x: 3000, y: 542, rx: 285, ry: 119, phase: 1 },
  { x: 3420, y: 1742, rx: 166, ry: 91, phase: 2.2 },
  { x: 426, y: 494, rx: 107, ry: 60, phase: 3 },
];

/**
 * Whole multiples of the angle make the shore meet itself after a full turn. The result stays
 * within 0.165 of 1.
 */
export const shoreWobble = (angle: number, phase: number) => 1 + 0.11 * Math.sin(3 * angle + phase) + 0.055 * Math.cos(5 * angle - phase);

/** 1 on the shore, less in the water. */
export function pondDistance({ x: middleX, y: middleY, rx, ry, phase }: Pond, x: number, y: number) {
  const across = (x - middleX) / rx;
  const down = (y - middleY) / ry;
  return Math.hypot(across, down) / shoreWobble(Math.atan2(down, across), phase);
}

/**
 * Null is cached like a pond, so an empty sector is not drawn again while it is kept.
 */
const wildPonds = kept<Pond | null>(108, (col, row) => {
  const random = rng(seedAt(col, row, 83157));
  // Keeps the middle between 0.23 and 0.77 of the sector's width, away from its edges.
  const x = (col + 0.23 + 0.54 * random()) * SECTOR;
  const y = (row + 0.25 + 0.5 * random()) * SECTOR;
  const region = climateRegion(x, y);
  const rx = 82 + random() * (region === 2 || region === 4 ? 174 : 115);
  const ry = rx * (0.46 + 0.23 * random());
  // Refuses ponds near the valley or the river, then others by chance: 56 in 100 in region 3 and
  // 27 in 100 elsewhere.
  if (inValley(x, y, 365) || Math.abs(y - riverY(x)) < ry + 145 || random() > (region === 3 ? 0.44 : 0.73)) return null;
  return { x, y, rx, ry, phase: random() * Math.PI * 2 };
});

/** The wild pond of a sector, if it has one. */
export const pondAt = (col: number, row: number) => wildPonds.at(col, row);

export function pondsNear(bounds: Bounds): Pond[] {
  const touches = ({ x, y, rx, ry }: Pond) =>
    x + 1.85 * rx >= bounds.left && x - 1.85 * rx <= bounds.right && y + 1.85 * ry >= bounds.top && y - 1.85 * ry <= bounds.bottom;
  // The widest wild pond has an rx below 256, and 1.85 times that is under 474, so growing the
  // bounds by 480 misses none.
  const wild = [...cells(grown(bounds, 480), SECTOR)].map(([col, row]) => pondAt(col, row)).filter((pond) => pond !== null);
  return [...valleyPonds, ...wild].filter(touches);
}

/** How far the nearest pond is, in its own radii. */
export function pondWetness(x: number, y: number) {
  // Stays Infinity when no pond is close enough to count.
  let least = Infinity;
  for (const pond of valleyPonds) {
    if (Math.abs(x - pond.x) < 3 * pond.rx && Math.abs(y - pond.y) < 3 * pond.ry) least = Math.min(least, pondDistance(pond, x, y));
  }
  // In and close around the valley only its own ponds count, which spares the search through
  // sectors.
  if (inValley(x, y, 125)) return least;
  for (const [col, row] of cells({ left: x - 310, right: x + 310, top: y - 225, bottom: y + 225 }, SECTOR)) {
    const pond = pondAt(col, row);
    if (pond) least = Math.min(least, pondDistance(pond, x, y));
  }
  return least;
}
