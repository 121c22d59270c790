/** Whether a drawn line shows the way of the water: from a root past the crown up into the plant. How neatly, doesn't matter. */
import { clamp } from '../../lib/clamp';
import type { ComponentResult } from './answer';

interface Point {
  x: number;
  y: number;
}

/** Where the stem meets the soil, in the flowering plant's picture. */
const crown: Point = { x: 185, y: 230 };

/**
 * Makes a straight piece from where a part begins to its tip.
 */
const grown = (x: number, y: number, tipX: number, tipY: number): readonly [Point, Point] => [{ x, y }, { x: tipX, y: tipY }];
const roots = [
  grown(185, 230, 227, 303),
  grown(185, 230, 145, 315),
  grown(187, 253, 201, 317),
  grown(164, 277, 117, 288),
  grown(212, 285, 249, 279),
  grown(152, 299, 126, 326),
];
const leaves = [grown(187, 182, 121, 139), grown(190, 150, 259, 111)];
const flower: Point = { x: 199, y: 84 };

const sheet = 360;
const mostPoints = 1024;
const rootReach = 38;
const leafReach = 18;
const flowerReach = 45;
const crownReach = 48;
const leastRise = 45;
const strayShare = 0.2;

const within = (value: number, from: number, to: number) => value >= from && value <= to;

/**
 * Null and undefined become an empty object, because taking x and y out of them would throw. The
 * edges 0 and 360 still count as on the sheet.
 */
const isPoint = (point: unknown): point is Point => {
  const { x, y } = (point ?? {}) as Partial<Point>;
  return Number.isFinite(x) && Number.isFinite(y) && within(x!, 0, sheet) && within(y!, 0, sheet);
};

/**
 * The length is tested before the points, so an endless list is turned down without walking
 * through it.
 */
const isPath = (path: unknown): path is Point[] => Array.isArray(path) && within(path.length, 2, mostPoints) && path.every(isPoint);

const apart = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/**
 * Finds the nearest spot on the piece, not on the endless line through it, hence the clamp. For
 * (200, 300) and the root from (185, 230) to (227, 303), `along` is 5740 / 7093, about 0.81, the
 * nearest spot is about (219, 289) and the distance about 22. `|| 1` avoids dividing by zero when
 * both ends are the same, as with a pause in the drawing.
 */
function distance(point: Point, from: Point, to: Point) {
  const [across, down] = [to.x - from.x, to.y - from.y];
  const along = ((point.x - from.x) * across + (point.y - from.y) * down) / (across ** 2 + down ** 2 || 1);
  const share = clamp(along, 0, 1);
  return apart(point, { x: from.x + share * across, y: from.y + share * down });
}

const isNear = (point: Point, parts: typeof roots, reach: number) => parts.some(([from, to]) => distance(point, from, to) <= reach);

/**
 * The roots begin at the crown, so their reach alone would also accept a start on the lower stem;
 * the range of y rules that out.
 */
const startsOnRoot = (start: Point) => isNear(start, roots, rootReach) && within(start.y, 240, 345);
const isInFlower = (point: Point) => apart(point, flower) <= flowerReach;
const endsInPlant = (end: Point) => (within(end.y, 94, 215) && Math.abs(end.x - 190) <= 40) || isNear(end, leaves, leafReach) || isInFlower(end);
/**
 * The flower reaches up to 84 - 45 = 39, above the upper limit of 85, so points in it are exempt.
 */
const isStray = (point: Point) => !isInFlower(point) && (!within(point.x, 85, 280) || !within(point.y, 85, 345));

export function judgeWaterPath(path: unknown): ComponentResult {
  if (!isPath(path)) return 'uncertain';
  const [start, end] = [path[0]!, path.at(-1)!];
  if (!startsOnRoot(start) || !endsInPlant(end)) return 'not_yet';
  const rise = start.y - end.y;
  if (rise < leastRise) return 'uncertain';

  // Pairs each point with the one before it. Since the slice drops the first point, `index`
  // already names the predecessor.
  const steps = path.slice(1).map((to, index) => [path[index]!, to] as const);
  // Measures the pieces between points, so a quick line with few points still passes the crown.
  if (!steps.some(([from, to]) => distance(crown, from, to) <= crownReach)) return 'not_yet';
  if (steps.filter(([, to]) => isStray(to)).length > strayShare * path.length) return 'not_yet';

  // A scribble passes everything as well.
  const length = steps.reduce((sum, [from, to]) => sum + apart(from, to), 0);
  const descent = steps.reduce((sum, [from, to]) => sum + Math.max(0, to.y - from.y), 0);
  // Small wobbles are allowed, long detours aren't. Up, down and up again with a rise of 150 may
  // descend by 97.5; going from y 160 back to 260 makes 100, so the result is uncertain.
  return length > 4 * apart(start, end) + 80 || descent > Math.max(55, 0.65 * rise) ? 'uncertain' : 'target';
}
