import { inks } from '../../pictures/palette';
import { at, box, line, path } from '../../pictures/shapes';

/** A crumpled bit of paper. */
const scrap =
  path('M-8 -3L-3 -8L4 -7L9 -1L6 6L-1 8L-7 5Z', '#FFFFFF', `stroke="${inks.cream[3]}" stroke-width="1"`) +
  path('M9 -1L6 6L-1 8L-7 5L1 2Z', inks.cream[3]) +
  line('M-3 -8L1 2L9 -1', inks.cream[3], 1.6);

/** So many scraps between the legs of a table, whose top is at `y`. */
export const underTable = (x: number, y: number, count: number) =>
  line(`M${x - 62} ${y + 10}V${y + 94}M${x + 62} ${y + 10}V${y + 94}`, inks.earth[2], 8) +
  box(x - 72, y, 144, 13, 5, inks.earth[1]) +
  Array.from({ length: count }, (_, place) => {
    const [column, row] = [place % 4, Math.floor(place / 4)];
    return at(x - 44 + 28 * column + (row === 1 ? 5 : 0), y + 37 + 24 * row, scrap, 1, place * 67);
  }).join('');

/** All scraps of a room, swept together below y 205. */
export const scrapPile = (left: number, count: number) =>
  Array.from({ length: count }, (_, place) => at(left + 12 + 22 * (place % 6), 212 + 24 * Math.floor(place / 6), scrap, 1, place * 67)).join('');
