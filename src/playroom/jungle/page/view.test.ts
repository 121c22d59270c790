/*
 * Checks the arithmetic of the view: a held spot of land follows zooming and panning to the right
 * pixel, and the zoom stops at its lower limits.
 */
import { expect, test } from 'vitest';
import { nClosestZoom, nMapPan, nMapPoint, nMapWorld, nMapZoom, nZoomAt } from './view';

test('the land stays under the finger, however the view is turned', () => {
  const camera = { x: 400, y: -90, zoom: 0.5, width: 360, height: 800, bearing: 0.7, pitch: 0.6 };
  const held = nMapWorld(camera, 100, 650);
  nMapZoom(camera, 1.7, 100, 650);
  expect(nMapPoint(camera, held.x, held.y)).toEqual({ x: expect.closeTo(100), y: expect.closeTo(650) });
  nMapPan(camera, 30, -20);
  expect(nMapPoint(camera, held.x, held.y)).toEqual({ x: expect.closeTo(130), y: expect.closeTo(630) });
});

// The longer side decides once it passes 850 pixels; below that 0.25 holds.
test.each([
  [1000, 3600, 3600 / 3400],
  [600, 400, 0.25],
])('a window of %i × %i never shows more than it can hold', (width, height, zoom) => expect(nClosestZoom({ width, height })).toBe(zoom));

// A bearing of 0 counts as turned; only a missing one gets the nearer limit.
test.each([
  [undefined, 0.11],
  [0, 0.08],
])('a view with the bearing %s zooms out to %f', (bearing, zoom) => {
  expect(nZoomAt({ x: 0, y: 0, zoom: 1, width: 360, height: 800, bearing }, 0.01, 180, 400).zoom).toBe(zoom);
});
