/*
 * Checks which picture width a frame gets, whatever the order of the list.
 */
import { expect, test } from 'vitest';
import { selectStoryPreview } from './selectStoryPreview';

const sizes = [{ width: 960, height: 640 }, { width: 320, height: 213 }, { width: 640, height: 426 }];

// In the second row the height limits the picture: 115 × 960 / 640 = 172.5, times 2.75 is about
// 474, so 640 is the first wide enough.
test.each([
  [84, 56, 3, 320],
  [173, 115, 2.75, 640],
  [400, 400, 3, 960],
  [300, 200, NaN, 320],
  [0, 0, 3, undefined],
  [NaN, 100, 3, undefined],
])('a frame of %s × %s at density %s shows the picture %s wide', (width, height, scale, chosen) => {
  expect(selectStoryPreview(sizes, width, height, scale)?.width).toBe(chosen);
});

test('a story without pictures has none to show', () => {
  expect([undefined, [], [{ width: 0, height: 10 }]].map((previews) => selectStoryPreview(previews, 100, 100, 1))).toEqual([undefined, undefined, undefined]);
});
