/*
 * Checks the paging sums and the window sizes at which the shelf changes its columns and rows.
 */
import { expect, test } from 'vitest';
import { shelfPage, shelfRoom } from './shelfPages';

const cards = Array.from({ length: 13 }, (_, index) => index);

// 789 is one short of the 790 that brings a fourth column, and a height of 360 is below the 490
// needed for a second row.
test.each([
  [1280, 800, 5, 2],
  [800, 500, 4, 2],
  [789, 1180, 3, 2],
  [360, 800, 2, 2],
  [800, 360, 4, 1],
])('a window of %i × %i has room for %i × %i cards', (width, height, columns, rows) => {
  expect(shelfRoom({ width, height })).toEqual({ columns, rows });
});

// Thirteen cards at eight a page make two pages, of eight and five. The empty key matches no
// shelf, so the first call starts at page 0.
test('a shelf turns its pages, never past an end', () => {
  const first = shelfPage(cards, 8, 'a', { key: '', index: 0 });
  expect(first).toMatchObject({ index: 0, count: 2, items: cards.slice(0, 8) });
  const second = shelfPage(cards, 8, 'a', first.turned(1));
  expect(second).toMatchObject({ index: 1, items: cards.slice(8) });
  expect(second.turned(1)).toEqual({ key: 'a', index: 1 });
  expect(first.turned(-1)).toEqual({ key: 'a', index: 0 });
});

test('another week begins at its first page, and a shorter list shows its last one', () => {
  expect(shelfPage(cards, 8, 'b', { key: 'a', index: 1 }).index).toBe(0);
  expect(shelfPage(cards.slice(0, 3), 8, 'a', { key: 'a', index: 1 })).toMatchObject({ index: 0, count: 1 });
  expect(shelfPage([], 8, 'a', { key: 'a', index: 1 })).toMatchObject({ index: 0, count: 1, items: [] });
});
