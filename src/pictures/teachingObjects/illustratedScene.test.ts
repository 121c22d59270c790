/*
 * Checks that things are centred in equal shares of the 360 width, and that three of them shrink
 * from 0.9 to 0.72.
 */
import { expect, test } from 'vitest';
import { illustratedScene } from './illustratedScene';

test.each([
  [['log'], ['180 96) scale(0.9']],
  [['fox', 'box'], ['90 96) scale(0.9', '270 96) scale(0.9']],
  [['seed', 'rain', 'sprout'], ['60 96) scale(0.72', '180 96) scale(0.72', '300 96) scale(0.72']],
])('%s stand side by side', (names, places) => {
  const { xml } = illustratedScene(names);
  expect(places.filter((place) => xml.includes(`translate(${place})`))).toEqual(places);
});
