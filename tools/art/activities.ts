/** The sheets that the activities cut their pictures from. */
import { mannerOrder } from '../../src/content/weekly/manners';
import { objectSheets } from '../../src/scenes/artwork/sheets';
import { still } from '../../src/scenes/teaching/films/film';
import { garden as soil, plantWater } from '../../src/scenes/teaching/films/plantWater';
import { covers, garden } from './activities/covers';
import { friendSheets } from './activities/friends';
import { moments } from './activities/manners';
import { thingIn } from './activities/thing';
import type { Drawing } from './drawing';
import { picture } from './shapes';

/** A little away from its neighbours. */
function inCell(kind: string, x: number, y: number, side: number) {
  // Seven hundredths of the side stay free all round: in a cell of 420 that is 29.4, which leaves
  // 361.2 for the thing.
  const margin = side * 0.07;
  return thingIn(kind, x + margin, y + margin, side - 2 * margin);
}

/**
 * Each sheet becomes one drawing with cells of 420. The pixel size follows from the columns alone,
 * so a sheet of three columns needs two rows to keep its shape (1260 by 840 is 3 to 2, like 1536
 * by 1024), and other sheets need to be square.
 */
const objects: Drawing[] = Object.entries(objectSheets).map(([name, { columns, rows, cells }]) => {
  const side = 420;
  // A cell with two names is drawn by its first one.
  const kinds = new Map([...cells].reverse().map(([kind, cell]) => [cell, kind]));
  // Cells are counted along the rows. With three columns, cell 5 is in column 2 and row 1, so it
  // starts at x 840 and y 420.
  const placed = [...kinds].map(([cell, kind]) => inCell(kind, (cell % columns) * side, Math.floor(cell / columns) * side, side));
  return { file: `activities/${name}.png`, ...(columns === 3 ? { width: 1536, height: 1024 } : { width: 1254, height: 1254 }), svg: picture(columns * side, rows * side, placed.join('')) };
});

/**
 * Two cells side by side are 840 by 420, twice as wide as high, the same shape as 1774 by 887.
 */
const half = 420;
const picnic: Drawing = {
  file: 'activities/picnic-props.png',
  width: 1774,
  height: 887,
  svg: picture(2 * half, half, inCell('apple', 0, 0, half) + inCell('basket', half, 0, half)),
};

/** Eight square pictures in two rows. */
function atlas(name: string, cells: readonly string[]): Drawing {
  const side = 600;
  // Index 5 lands at x 600 and y 600, second in the lower row. The nested svg gives a cell its own
  // coordinates from 0 to 600 and cuts off what reaches beyond them, so neighbours stay clean.
  const placed = cells.map((cell, index) => `<svg x="${(index % 4) * side}" y="${Math.floor(index / 4) * side}" width="${side}" height="${side}" viewBox="0 0 ${side} ${side}">${cell}</svg>`);
  return { file: `activities/${name}.png`, width: 1774, height: 887, svg: picture(4 * side, 2 * side, placed.join('')) };
}

/** The plant of the film after it has drunk, in a wider frame. */
const cutaway: Drawing = {
  file: 'activities/plant-cutaway.png',
  width: 1672,
  height: 941,
  svg: still({ ...plantWater, ground: soil }, 15).replace('height="600" viewBox="0 0 840 600"', 'height="472.75" viewBox="0 22 840 472.75"'),
};

/**
 * Both manners sheets follow mannerOrder, so the same cell shows the same manner before and after.
 * The cutaway's frame of 840 by 472.75 has the proportions of its 1672 by 941 pixels, so nothing
 * is stretched.
 */
export const drawings: Drawing[] = [
  ...objects,
  picnic,
  ...friendSheets,
  atlas('activity-covers', covers),
  { file: 'activities/garden-discovery.png', width: 1536, height: 1024, svg: picture(1536, 1024, garden) },
  cutaway,
  atlas('manners-before', mannerOrder.map((manner) => moments[manner][0])),
  atlas('manners-after', mannerOrder.map((manner) => moments[manner][1])),
];
