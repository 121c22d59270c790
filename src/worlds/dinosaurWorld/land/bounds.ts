/**
 * Supplies the plain geometry for places on the land: points, boxes, distances and grid squares. Y
 * grows downwards, so top is the smaller number. The functions keep no state and leave their
 * arguments unchanged.
 */
export interface Point {
  x: number;
  y: number;
}

export interface Bounds {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

export const grown = ({ left, right, top, bottom }: Bounds, by: number): Bounds => ({ left: left - by, right: right + by, top: top - by, bottom: bottom + by });

/**
 * The edges count as inside, and a negative margin would shrink the box.
 */
export const holds = ({ left, right, top, bottom }: Bounds, { x, y }: Point, margin = 0) =>
  x >= left - margin && x <= right + margin && y >= top - margin && y <= bottom + margin;

export const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

export const inEllipse = (x: number, y: number, radiusX: number, radiusY: number) => (x / radiusX) ** 2 + (y / radiusY) ** 2 < 1;

export function nearest<Item extends Point>(items: Iterable<Item>, point: Point, suits: (item: Item) => boolean = () => true): Item | undefined {
  let best: Item | undefined;
  let least = Infinity;
  for (const item of items) {
    const away = distance(item, point);
    // On a tie the earlier item stays, and suits is asked only about items nearer than the best so
    // far.
    if (away >= least || !suits(item)) continue;
    best = item;
    least = away;
  }
  return best;
}

/** The squares of a grid that bounds touch, row by row. */
export function* cells({ left, right, top, bottom }: Bounds, size: number): Generator<readonly [col: number, row: number]> {
  // Rounding down keeps negative squares right: with size 480, a box from -10 to 500 touches
  // columns -1, 0 and 1.
  for (let row = Math.floor(top / size); row <= Math.floor(bottom / size); row++) {
    for (let col = Math.floor(left / size); col <= Math.floor(right / size); col++) yield [col, row];
  }
}
