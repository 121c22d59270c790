/** Every thing of Rodavi Diviri through its action, from its first state to its second. */
import { art, motions } from '../../src/worlds/rodaviDiviri/drawings/art';
import { motionTime } from '../../src/worlds/rodaviDiviri/motionTime';
import { poseAttributes } from '../../src/worlds/rodaviDiviri/rig/poseText';
import { worldItems } from '../../src/worlds/rodaviDiviri/sheet';
import type { SheetLayout, SheetPicture } from './render';

/**
 * Eight moments, each in a square of 150, make a strip of 1200 by 150.
 */
const frames = 8;
const square = 150;

/** The drawing with each of its moving pieces posed, as the page would show it. */
export const posed = (id: string, progress: number, from = 0, to = 1) =>
  art(id).replace(/<(g|path) data-r="([^"]+)" data-v="([^"]*)"([^>]*?)(\/?)>/g, (_, tag: string, kind: string, numbers: string, rest: string, close: string) => {
    // Reads `data-from` or `data-to` out of the remaining attributes; a piece without it gets
    // undefined.
    const outline = (name: string) => rest.match(new RegExp(`data-${name}="([^"]*)"`))?.[1];
    // Empty numbers must give an empty list: splitting '' and converting it would give [0], a
    // number that the drawing never had.
    const part = { kind, numbers: numbers ? numbers.split(',').map(Number) : [], from: outline('from'), to: outline('to') };
    const written = Object.entries(poseAttributes(part, motions, progress, from, to)).filter(([, value]) => value !== undefined);
    // The old opacity, outline and data attributes are taken out before the posed ones are
    // written, as an attribute given twice makes the SVG invalid. The space in the pattern keeps
    // `stroke-opacity` and the like.
    const others = rest.replace(/ (opacity|d|data-from|data-to)="[^"]*"/g, '');
    // `close` is a slash for a piece that closes itself and empty for a group, whose children
    // follow.
    return `<${tag}${others}${written.map(([name, value]) => ` ${name}="${value}"`).join('')}${close}>`;
  });

/**
 * Shows one thing at eight moments from left to right. The shares run from 0 to 7/7, so both the
 * first and the last state are seen, and motionTime turns each share into the progress of that
 * thing. The third, index 2, has the share 2/7 and starts at 315.
 */
export const strip = (id: string, from = 0, to = 1) => {
  const shown = Array.from({ length: frames }, (_, index) => `<g transform="translate(${index * square + 15} 15)">${posed(id, motionTime(id, index / (frames - 1)), from, to)}</g>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${frames * square} ${square}"><rect width="100%" height="100%" fill="#fff"/>${shown.join('')}</svg>`;
};

export const layout: SheetLayout = { columns: 1, width: frames * square, height: square, small: 64 };
/**
 * `traffic` is shown on its way from state 0 to state 2, everything else from 0 to 1.
 */
export default worldItems().map(({ id }): SheetPicture => ({ name: id, svg: strip(id, 0, id === 'traffic' ? 2 : 1) }));
