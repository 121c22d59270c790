/*
 * Checks how many cards fit at several window sizes and text scales, and which page a card falls
 * on.
 */
import { expect, test } from 'vitest';
import { chooserLayout, chooserPage } from './chooserPages';

// Height parts the first case from the third: 800 passes the 640 that six home cards need, 600
// does not.
test.each([
  ['a phone shows the whole first view', 'home', { width: 360, height: 800, fontScale: 1 }, { columns: 2, perPage: 6 }],
  ['large text gets fewer cards', 'home', { width: 360, height: 800, fontScale: 1.4 }, { columns: 2, perPage: 2 }],
  ['a small phone turns pages', 'home', { width: 360, height: 600, fontScale: 1 }, { columns: 2, perPage: 4 }],
  ['a phone on its side shows one row', 'lessons', { width: 800, height: 360, fontScale: 1 }, { columns: 3, perPage: 3 }],
  ['a tablet on its side has three columns', 'write', { width: 1180, height: 820, fontScale: 1 }, { columns: 3, perPage: 4 }],
] as const)('%s', (_, view, room, layout) => {
  expect(chooserLayout(view, room)).toEqual(layout);
});

test('a turned device keeps the card in view', () => {
  // Card 4 is on page 1 with four or three to a page. An index past the end falls back to the last
  // page, and an empty list still has one.
  expect(chooserPage(10, 4, 4)).toEqual({ pages: 3, page: 1 });
  expect(chooserPage(10, 3, 4)).toEqual({ pages: 4, page: 1 });
  expect(chooserPage(4, 4, 8)).toEqual({ pages: 1, page: 0 });
  expect(chooserPage(0, 4, 0)).toEqual({ pages: 1, page: 0 });
});
