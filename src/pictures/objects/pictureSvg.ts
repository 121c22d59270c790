import { PICTURE_PALETTE } from '../palette';
import { escapeText, placedAt, round } from '../svgText';
import { animalAt, isAnimal } from './animals';
import { counter, countingBlock, objectDrawings } from './drawings';
import { bookAt } from './leafAndBook';
import { isSolid, solidAt } from './solids';

function drawing(name: string, variant?: string) {
  if (name === 'counting-block') return countingBlock(variant);
  if (name.endsWith('-counter')) return counter(name);
  if (name === 'books') return bookAt(-37, 0, 0.78, PICTURE_PALETTE.blue) + bookAt(33, 5, 0.78, PICTURE_PALETTE.yellow);
  return Object.hasOwn(objectDrawings, name) ? objectDrawings[name]! : '';
}

/** Any named thing as a group at (x, y). A name without a drawing gives an empty group. */
export function objectAt(name: string, x: number, y: number, scale = 1, variant?: string) {
  if (isAnimal(name)) return animalAt(name, x, y, scale);
  if (name === 'book') return bookAt(x, y, scale);
  return `<g data-object="${escapeText(name)}" ${placedAt(x, y, scale)} ${round}>${drawing(name, variant)}</g>`;
}

/** One titled picture of a thing, an animal or a solid, centred on the origin. */
export function pictureSvg(name: string, label: string = name) {
  const title = escapeText(label);
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-80 -80 160 160" role="img" aria-label="${title}" focusable="false"><title>${title}</title>` +
    `${isSolid(name) ? solidAt(name, 0, 0) : objectAt(name, 0, 0)}</svg>`
  );
}
