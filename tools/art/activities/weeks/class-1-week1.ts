/** Long rows in the garden: here they stay in one line on every screen. */
import { inks } from '../../../../src/pictures/palette';
import { box, line, oval } from '../../../../src/pictures/shapes';
import { at, cloud } from '../../shapes';
import { moment, outdoors } from '../places';
import { thing } from '../thing';

const { earth, violet } = inks;

/**
 * The square is centred on (x, y). The text's y is its baseline, so it lies 0.27 of the side below
 * the middle to make the question mark look centred.
 */
const gap = (x: number, y: number, side: number) =>
  at(x, y, `<rect x="${-side / 2}" y="${-side / 2}" width="${side}" height="${side}" rx="10" fill="#FFFFFF" stroke="${violet[2]}" stroke-width="3" stroke-dasharray="6 6"/><text y="${side * 0.27}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${side * 0.74}" fill="${violet[3]}">?</text>`);
/**
 * The row leaves 4 free at both ends and centres each picture in its share: eight names give steps
 * of 44, with middles at 26, 70 and so on to 334. A size above the step would make neighbours
 * overlap.
 */
const inARow = (things: readonly string[], y: number, size: number) => {
  const step = 352 / things.length;
  return things.map((name, i) => (name === '?' ? gap(4 + step * (i + 0.5), y, size * 0.92) : thing(name, 4 + step * (i + 0.5), y, size))).join('');
};

const garden = (art: string) => moment(outdoors() + cloud(64, 40, 0.56) + cloud(284, 34, 0.46) + art);

/**
 * `row` repeats bird, tree, tree, cat, so its gap hides a tree.
 */
export default {
  border: garden( oval(180, 150, 178, 26, earth[3]) + oval(180, 146, 176, 23, '#A9744D') + line('M40 150h20M120 156h24M214 152h22M292 150h18', earth[3], 4) + inARow(['🌻', 'leaf', '🌸', 'leaf', '🌻', 'leaf', '?'], 116, 48)),
  row: garden(box(0, 138, 360, 10, 0, '#7FB763', 'opacity=".6"') + inARow(['bird', 'tree', 'tree', 'cat', 'bird', 'tree', '?', 'cat'], 118, 43)),
};
