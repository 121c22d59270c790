/*
 * Checks that projectLL and groundAt undo each other on the side that faces the viewer, at several
 * turns and tilts, and that groundAt finds nothing outside the ball.
 */
import { expect, test } from 'vitest';
import { groundAt, projectLL } from './sphere';

test.each([
  { lat: 31, lon: 163, rotation: 2.9, tilt: 0.2 },
  { lat: -50, lon: -170, rotation: 3.3, tilt: -1 },
  { lat: 84, lon: 20, rotation: 7, tilt: 1.2 },
])('a finger on a point of the ground finds it again: $lat, $lon', ({ lat, lon, rotation, tilt }) => {
  const { x, y, z } = projectLL(lat, lon, rotation, tilt);
  // The far side shares the same x and y, and groundAt answers for the near side only.
  expect(z).toBeGreaterThan(0);
  const ground = groundAt(x, y, rotation, tilt)!;
  expect(ground.lat).toBeCloseTo(lat);
  expect(ground.lon).toBeCloseTo(lon);
});

test('beside the planet there is no ground', () => {
  // 0.64 + 0.49 = 1.13, which is more than 1.
  expect(groundAt(0.8, 0.7, 0, 0.2)).toBeUndefined();
});
