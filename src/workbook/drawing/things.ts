import { inks } from '../../pictures/palette';
import { workbookObjectSvg } from '../pictures/objects/workbookObjectSvg';

const inherited = /\s(?:fill|stroke[\w-]*)="[^"]*"/g;

/** What a whole picture shows, in a square of 100 that it fills. */
function inSquare(svg: string) {
  const [, root = '', body = ''] = /^<svg([^>]*)>([^]*)<\/svg>\s*$/.exec(svg) ?? [];
  const [left = 0, top = 0, across = 100, down = 100] = (/viewBox="([^"]*)"/.exec(root)?.[1] ?? '').split(/[\s,]+/).map(Number);
  const scale = 100 / Math.max(across, down);
  const [x, y] = [50 - (left + across / 2) * scale, 50 - (top + down / 2) * scale];
  return `<g${(root.match(inherited) ?? []).join('')} transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;
}

const known = new Map<string, string>();

/** A thing of the workbook in a square of 100. Films ask for the same ones at every frame. */
export function thingArt(kind: string, color?: string) {
  const key = `${kind} ${color}`;
  const art = known.get(key) ?? inSquare(workbookObjectSvg(kind, color));
  known.set(key, art);
  return art;
}

/** A shape that is drawn first looks as it does in the picture of what comes then. */
export const firstShapes: Readonly<Record<string, string>> = { circle: inks.sky[1], square: inks.sky[2] };

/** The same with its upper left corner at (x, y) of a larger drawing. */
export const thingAt = (kind: string, x: number, y: number, size: number) => `<g transform="translate(${x} ${y}) scale(${size / 100})">${thingArt(kind)}</g>`;
