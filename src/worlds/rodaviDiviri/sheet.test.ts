/*
 * Checks the arithmetic of the endless sheet and the timing of movements against fixed numbers.
 * The expected places follow from 3200 by 932 units, split into places of 800 by 466.
 */
import { expect, test } from 'vitest';
import { actionLength, motionTime } from './motionTime';
import { nearest, sheetHeight, sheetWidth, worldItems, zoneAt } from './sheet';
import { livingIds } from './tapping';

test('121 things lie on the sheet, 53 of them alive', () => {
  const items = worldItems();
  expect(items).toHaveLength(121);
  expect(items.filter(({ id }) => livingIds.has(id))).toHaveLength(53);
  const bus = items.find(({ id }) => id === 'bus')!;
  // The bus belongs to the place in column 1, row 1, so 800 and 466 are already in these sums:
  // inside its place it stands at 270, 230.
  expect([bus.x, bus.y, bus.box]).toEqual([1070, 696, 162 * 1.12]);
});

test.each([
  [-10, 500, 'reef'],
  [-10, 100, 'dino'],
  [100, -20, 'toys'],
  [3210, 940, 'ghar'],
  [1650, 500, 'beach'],
])('at %d, %d lies %s', (x, y, id) => {
  expect(zoneAt(x, y).id).toBe(id);
});

// For 100 seen from 3150, 3050 / 3200 rounds to 1, which gives 100 + 3200 = 3300.
test('things stand at the copy nearest to the camera', () => {
  expect(nearest(100, 3150, sheetWidth)).toBe(3300);
  expect(nearest(900, -100, sheetHeight)).toBe(-32);
  expect(nearest(100, 6450, sheetWidth)).toBe(6500);
});

test('a movement follows its score, also where that turns back', () => {
  expect(actionLength('fan')).toBe(4.4);
  for (const id of ['front-door', 'hen', 'bus']) expect([motionTime(id, 0), motionTime(id, 1)]).toEqual([0, 1]);
  const pecks = Array.from({ length: 101 }, (_, index) => motionTime('hen', index / 100));
  // A drop counts only above 0.01 between neighbouring samples, so rounding noise can't pass for a
  // peck.
  const fallsBack = pecks.some((progress, index) => index > 0 && progress < pecks[index - 1]! - 0.01);
  expect(fallsBack).toBe(true);
  expect(Math.max(...pecks)).toBe(1);
});
