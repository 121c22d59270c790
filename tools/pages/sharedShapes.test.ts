/*
 * Tries the cutting on three small drawings, two of which share a tree.
 */
import { expect, test } from 'vitest';
import { cutAtSharedShapes } from './sharedShapes';

test('drawings are cut only around the largest shapes that they share, and lose nothing', () => {
  // At 59 characters the leaf is long enough to count as a shape, and it recurs six times. It
  // still never becomes a piece, since each one lies inside a tree already taken.
  const leaf = '<path fill="green" d="M0 0C-12.4 -5.6 -12.4 -20.2 0 -28Z"/>';
  const tree = `<g transform="translate(62 232)">${leaf}<g>${leaf}</g></g>`;
  const drawings = [
    ['garden', `<svg>${tree}<rect width="9"/></svg>`],
    ['forest', `<svg><rect width="9"/>${tree}${tree}</svg>`],
    ['sky', '<svg><circle r="9"/></svg>'],
  ] as const;
  const cut = cutAtSharedShapes(drawings);
  expect(cut).toEqual([
    ['garden', ['<svg>', tree, '<rect width="9"/></svg>']],
    ['forest', ['<svg><rect width="9"/>', tree, tree, '</svg>']],
    ['sky', [drawings[2][1]]],
  ]);
  // Joined again, the pieces must give each drawing letter for letter.
  expect(cut.map(([, pieces]) => pieces.join(''))).toEqual(drawings.map(([, svg]) => svg));
});
