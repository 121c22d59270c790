import { expect, test } from 'vitest';
import { kidsGrid } from './gridRule';

test.each([
  // cards, window width, font scale, wanted columns, tallest picture → columns, picture height
  [6, 360, 1, 2, 140, 2, 104],
  [6, 411, 1, 3, 140, 2, 116],
  [6, 800, 1, 3, 140, 3, 138],
  [6, 800, 1, 3, 124, 3, 124],
  [4, 800, 1, 3, 140, 2, 140],
  [6, 320, 1, 2, 140, 2, 96],
  [6, 411, 2, 2, 140, 1, 140],
])('%i cards at %i points, text ×%f', (count, width, fontScale, wanted, tallest, columns, artHeight) =>
  expect(kidsGrid(count, { width, fontScale }, wanted, tallest)).toEqual({ columns, artHeight }),
);
