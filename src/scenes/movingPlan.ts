/** Where things lie that go over from one place to another. */
import type { Place } from './Travels';

interface Box extends Place {
  width: number;
  height: number;
}

interface MovingPlanOptions {
  /** The width of the picture. */
  room: number;
  /** The side of the square that each thing has for itself. */
  cell: number;
  initial: number;
  /** How many can be over there at once. */
  limit: number;
  /** The two places lie side by side, where there is no height for both. */
  beside: boolean;
}

/** Above the things of each place stands what it is. */
export const titleHeight = 30;
const between = 10;

/** As many in every row as possible, so that none is left alone in the last one. */
function inRows(count: number, columns: number, cell: number, { x, y, width }: Omit<Box, 'height'>) {
  const inRow = Math.ceil(count / Math.ceil(count / Math.max(1, columns)));
  const spots = Array.from({ length: count }, (_, place): Place => {
    const row = Math.floor(place / inRow);
    const long = Math.min(inRow, count - row * inRow);
    return { x: x + (width - long * cell) / 2 + (place % inRow) * cell, y: y + titleHeight + row * cell };
  });
  return { spots, height: titleHeight + Math.max(1, Math.ceil(count / inRow)) * cell + 4 };
}

export function movingPlan({ room, cell, initial, limit, beside }: MovingPlanOptions) {
  const columns = Math.floor((room - 8) / cell);
  if (!beside) {
    const start = inRows(initial, columns, cell, { x: 0, y: 0, width: room });
    const top = start.height + between;
    const goal = inRows(limit, columns, cell, { x: 0, y: top, width: room });
    return {
      start: { x: 0, y: 0, width: room, height: start.height, spots: start.spots },
      goal: { x: 0, y: top, width: room, height: goal.height, spots: goal.spots },
      height: top + goal.height,
    };
  }
  const width = 2.3 * cell;
  const wide = room - width - between;
  const start = inRows(initial, Math.floor((wide - 8) / cell), cell, { x: 0, y: 0, width: wide });
  const goal = inRows(limit, 2, cell, { x: wide + between, y: 0, width });
  const height = Math.max(start.height, goal.height);
  return { start: { x: 0, y: 0, width: wide, height, spots: start.spots }, goal: { x: wide + between, y: 0, width, height, spots: goal.spots }, height };
}
