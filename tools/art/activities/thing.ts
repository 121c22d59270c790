/** Things as parts of larger pictures: from the picture library, and those that only the activities show. */
import { learningObjectSvg } from '../../../src/pictures/learningObjects';
import { at } from '../shapes';
import { props } from './props';

/** What the library knows by another name. */
const otherNames: Readonly<Record<string, string>> = { car: '🚗', elephant: '🐘', broccoli: '🥦', sprout: '🌱', kite: '🪁', star: '⭐', butterfly: '🦋' };

function drawingOf(kind: string) {
  const own = props[kind];
  const svg = own ? `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${own}</svg>` : learningObjectSvg(otherNames[kind] ?? kind);
  if (!svg) throw new Error(`There is no picture of “${kind}”.`);
  return svg;
}

/** In a square whose upper left corner is (x, y). */
export const thingIn = (kind: string, x: number, y: number, side: number) => drawingOf(kind).replace('<svg ', `<svg x="${x}" y="${y}" width="${side}" height="${side}" `);

/** Centred on (x, y). */
export const thing = (kind: string, x: number, y: number, size: number, turn = 0, flip = false) => at(x, y, thingIn(kind, -size / 2, -size / 2, size), [flip ? -1 : 1, 1], turn);

/** The same outlines in one dark tone. */
export const silhouette = (art: string, colour: string) =>
  art.replace(/ opacity="[^"]*"/g, '').replace(/fill="(?!none)[^"]*"/g, `fill="${colour}"`).replace(/stroke="(?!none)[^"]*"/g, `stroke="${colour}"`);
