/*
 * Renders the scenes with sharp, so a string that is not readable SVG fails, and checks their
 * number, size and one known key.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { myDaySceneSvgs } from './myDaySceneSvgs';

test('sixteen scenes can be drawn, each as a document of its own', async () => {
  const sizes = await Promise.all([...myDaySceneSvgs.values()].map((svg) => sharp(Buffer.from(svg, 'ascii')).metadata()));
  expect(sizes.map(({ width, height }) => [width, height])).toEqual(Array(16).fill([320, 190]));
  expect([...myDaySceneSvgs.keys()]).toContain('/assets/my-day-scenes/home.svg');
});
