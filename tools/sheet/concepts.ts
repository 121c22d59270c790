/** The pictures of numbers and shapes, at the size that a phone has for them. */
import { conceptSvg } from '../../src/pictures/concepts/conceptSvg';
import type { ConceptPictureSpec } from '../../src/pictures/concepts/spec';
import type { SheetLayout } from './render';

/**
 * Each key becomes the caption on the sheet, and its value goes to conceptSvg as it stands. The
 * two spreads write out families that differ in one word: 'above' gives { kind: 'position',
 * position: 'above' }, and 'living' gives { kind: 'living', label: 'living' }. A key used twice
 * would replace the earlier picture without a word. The last entry has no kind at all, and so
 * shows what is drawn for an empty spec.
 */
const shown: Readonly<Record<string, ConceptPictureSpec>> = {
  'two blocks': { kind: 'count', groups: [2], label: 'Two' },
  'three plates': { kind: 'count', groups: [4, 4, 4], object: 'apple', labels: ['Plate 1', 'Plate 2', 'Plate 3'], label: 'Plates' },
  'berries, asked': { kind: 'count', groups: [1, 2], object: 'strawberry' },
  'twenty-four': { kind: 'array', groups: [24], label: 'Many' },
  'a quarter': { kind: 'fraction', caption: 'One of four', parts: 4, shaded: 1 },
  'the same much': { kind: 'fraction', rows: [{ parts: 2, shaded: 1, label: '½' }, { parts: 4, shaded: 2, label: '2/4' }] },
  'three bars': { kind: 'fraction', rows: [{ parts: 3, shaded: 1, label: '⅓' }, { parts: 6, shaded: 2, label: '2/6', color: '#efbf61' }, { parts: 6, shaded: 1, label: '⅙' }] },
  measure: { kind: 'measure', length: 6, width: 4 },
  area: { kind: 'area', rows: 4, cols: 6 },
  'three places': { kind: 'place-value', values: ['4', '0', '7'] },
  'five places': { kind: 'place-value', values: ['1', '2', '3', '4', '5'] },
  chart: { kind: 'data', names: ['Mangoes', 'Lemons', 'Carrots'], counts: [4, 2, 3], key: '2 fruits', label: 'Chart' },
  pattern: { kind: 'pattern' },
  solids: { kind: 'shape', shapes: ['cube', 'cylinder', 'sphere'], labels: ['Cube', 'Cylinder', 'Sphere'], label: 'Solids' },
  flat: { kind: 'shape', shapes: ['rectangle', 'triangle'], label: 'Flat' },
  ...Object.fromEntries(['above', 'below', 'inside', 'outside'].map((position) => [position, { kind: 'position', position }])),
  'a taller tree': { kind: 'feature-demo', object: 'tree', feature: 'height', state: 1, label: 'Tree' },
  'a ribbon': { kind: 'feature-demo', object: 'ribbon', state: 1, label: 'Ribbon' },
  'a lower block': { kind: 'feature-demo', feature: 'height', label: 'Block' },
  words: { kind: 'word', lines: ['Dear Nani,', 'come soon!'] },
  'a word': { kind: 'word-picture', object: 'butterfly', word: 'butterfly', caption: 'It has six legs.' },
  'a sound': { kind: 'word-picture', object: 'cat', word: 'cat', sound: 'c' },
  ...Object.fromEntries(['living', 'veins', 'senses', 'foods', 'route', 'region', 'heritage', 'evidence', 'swim', 'toy-car', 'habitat', 'land-water', 'family', 'name', 'turns'].map((kind) => [kind, { kind, label: kind }])),
  animals: { kind: 'animal', animals: ['fish', 'frog', 'snake'], labels: ['Fish', 'Frog', 'Snake'], label: 'Animals' },
  'a map': { kind: 'map', distance: '300 m', scale: '1 cm = 100 m' },
  nothing: {},
};

/**
 * Four columns make 4 × 12 = 48 pictures to a sheet. The 43 specs above fit on one; a 49th would
 * begin a second sheet.
 */
export const layout: SheetLayout = { columns: 4, width: 328, height: 178, small: 0 };
/**
 * A spec without a `label` of its own is drawn as in an assessment. 'two blocks' has the label
 * 'Two' and gets false; 'berries, asked' has none and gets true. Only the top-level `label`
 * counts: 'the same much' labels its rows and 'solids' has `labels` too, but of these two only
 * 'solids' gets false. Adding or removing a label here therefore also changes the mode in which
 * the picture is drawn.
 */
export default Object.entries(shown).map(([name, spec]) => ({ name, svg: conceptSvg(spec, { assessment: spec.label === undefined }) }));
