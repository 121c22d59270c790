/** What is to be seen in the picture of a question, without a word about its answer. */
import { fractionRows, gridSize, patternItems, placeColumns, shapesOf, sides } from './models';
import type { ConceptPictureSpec } from './spec';

/**
 * Each sentence tells of surfaces, edges or corners and leaves out the name of the shape, which
 * would give the answer away.
 */
const shapeWords: Readonly<Record<string, string>> = {
  sphere: 'A rounded solid has continuous curved surfaces, curved bands, a bright highlight and a cast shadow.',
  cube: 'An angled solid shows three flat faces. Each face has four equal edges meeting at right angles; the faces have different shading.',
  cuboid: 'An angled solid shows three flat faces with four edges meeting at right angles; the longer and shorter edges differ.',
  cylinder: 'A solid shows a rounded upper face with no corners, a curved side, varied shading and a cast shadow.',
  circle: 'A flat closed outline is curved all the way around and has no corners.',
  square: 'A flat closed outline has four equal straight edges and four right-angle corners.',
  rectangle: 'A flat closed outline has four straight edges and four right-angle corners; two edges are longer than the other two.',
  triangle: 'A flat closed outline has three straight edges and three corners.',
};

/**
 * A position without an entry, such as above, gets the sentence at the end of kinds.
 */
const ballWords: Readonly<Record<string, string>> = {
  below: 'A ball is lower than the box, aligned with its centre.',
  inside: 'A ball is within the boundary of the box.',
  outside: 'A ball is beside the box, separate from its boundary.',
};

/**
 * Items without an entry are said as they are written: blue, gold, rose, ? is read as blue,
 * yellow, red, unknown next item.
 */
const itemWords: Readonly<Record<string, string>> = { gold: 'yellow', rose: 'red', '?': 'unknown next item' };

const kinds: Readonly<Record<string, (spec: ConceptPictureSpec) => string>> = {
  fraction: (spec) => fractionRows(spec).map(({ parts, shaded, label = '' }, row) => `Whole ${row + 1}: ${parts} equal parts; ${shaded} shaded. ${label}`).join(' '),
  // Tells the two sides but not the way around them: for 4 and 2 it says nothing of 12.
  measure(spec) {
    const [length, width] = sides(spec);
    return `Boundary dimensions: ${length} cm along one edge and ${width} cm along the adjacent edge.`;
  },
  area(spec) {
    // Rows come first in this pair. The number of squares, which is the area, is left out.
    const [rows, columns] = gridSize(spec);
    return `A grid has ${rows} rows and ${columns} columns of equal square units.`;
  },
  'place-value': (spec) => `${placeColumns(spec).map(({ name, value }) => `${name} digit ${value}`).join('; ')}.`,
  pattern: (spec) => `Sequence from left to right: ${patternItems(spec).map((item) => itemWords[item] ?? item).join(', ')}.`,
  shape: (spec) => shapesOf(spec).map((shape, place) => `Model ${place + 1}: ${shapeWords[shape] ?? 'An outline and its visible surfaces.'}`).join(' '),
  position: ({ position = '' }) => ballWords[position] ?? 'A ball is higher than the box, aligned with its centre.',
};

/**
 * The first match decides: a kind with its own sentence, which stays English even beside Hindi;
 * then the general Hindi words; then the key of a chart, 1 if none is given. The text is not
 * escaped here: conceptSvg does that, and it keeps the spec's own label for kinds that begin with
 * "word".
 */
export function askedLabel(spec: ConceptPictureSpec, hindi: boolean) {
  const own = kinds[spec.kind ?? ''];
  if (own) return own(spec);
  if (hindi) return 'इस सवाल की तस्वीर या मॉडल';
  return spec.kind === 'data' ? `Picture graph. Each picture = ${spec.key ?? 1}.` : 'Picture or model for this question';
}
