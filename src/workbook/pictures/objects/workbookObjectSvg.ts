/** The pictures of the workbook's things, as SVG text. */
import { learningObjectSvg } from '../../../pictures/learningObjects';
import { inks } from '../../../pictures/palette';
import { box, dot, path } from '../../../pictures/shapes';
import { bag, ball, cup, cushion } from './clueThings';
import { deeds } from './deeds';
import { standing } from './figures';
import { plantRoot, plantStem } from './plantParts';
import { starPath } from './star';

/**
 * Kinds whose picture the learning objects hold under another name: 'bear' is looked up there as
 * 'toy'.
 */
const otherNames: Readonly<Record<string, string>> = { bear: 'toy', seat: 'chair' };

export const objectKind = (kind: string) => otherNames[kind] ?? kind;

/**
 * Shared by the disc and the triangle: at height 56 it sits a little under the disc's centre and
 * well inside the triangle, which runs from 10 to 88.
 */
const inkDot = dot(50, 56, 7, '#3F3350');
const triangle = (fill: string) => path('M50 10L90 88H10Z', fill, `stroke="${fill}" stroke-width="2" stroke-linejoin="round"`);
/** Pale cards show on white paper by their shadow. */
const shadow = 'opacity=".12"';
/**
 * The shadow comes first because later shapes paint over earlier ones; shifted by 2 and 4, it
 * shows at the right and below.
 */
const disc = (fill: string) => dot(52, 54, 36, '#2E2A3B', shadow) + dot(50, 50, 36, fill);

/** The star stands over a low square or hangs under a high one. */
const starAndSquare = (above: boolean) =>
  box(29, above ? 48 : 8, 42, 42, 2, inks.sky[2]) + path(starPath(50, above ? 21.5 : 74.5, 19.5), inks.honey[2]);

/**
 * The first matching row wins, so order counts: a new kind with 'bag' or 'ball' anywhere in its
 * name is caught by the rows near the top. A row returns bare shapes without the svg element
 * around them.
 */
const drawn: readonly (readonly [matches: (kind: string) => boolean, draw: (kind: string, color?: string) => string])[] = [
  [(kind) => kind.includes('-cup'), cup],
  [(kind) => kind.includes('bag'), bag],
  [(kind) => kind.includes('ball'), ball],
  [(kind) => kind === 'cushion', () => cushion],
  [(kind) => kind === 'circle', (_, color = inks.sky[1]) => disc(color)],
  [(kind) => kind === 'square', (_, color = inks.sky[1]) => box(16, 18, 72, 72, 2, '#2E2A3B', shadow) + box(14, 14, 72, 72, 2, color)],
  [(kind) => kind === 'dot-in-circle', (_, color = inks.sky[1]) => disc(color) + inkDot],
  [(kind) => kind === 'colour-triangle', () => triangle('#E9C568')],
  [(kind) => kind === 'dot-in-triangle', () => triangle('#E7F1F8') + inkDot],
  [(kind) => kind.startsWith('star-'), (kind) => starAndSquare(kind.includes('above'))],
  [(kind) => /^(doll$|child-|teddy-)/.test(kind), standing],
  [(kind) => Object.hasOwn(deeds, kind), (kind) => deeds[kind]!],
  [(kind) => kind === 'plant-root', () => plantRoot],
  [(kind) => kind === 'plant-stem', () => plantStem],
];

export function workbookObjectSvg(kind: string, color?: string) {
  // A coloured circle or square skips the learning objects, whose lookup is given no colour. An
  // empty colour counts as none.
  const plainShape = kind === 'circle' || kind === 'square';
  const known = color && plainShape ? null : learningObjectSvg(objectKind(kind));
  if (known) return known;
  // The table sees the kind as it was given, not the name from otherNames.
  const found = drawn.find(([matches]) => matches(kind));
  if (!found) throw new Error(`workbook_object_not_authored:${kind}`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${found[1](kind, color)}</svg>`;
}
