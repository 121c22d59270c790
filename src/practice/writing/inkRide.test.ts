/*
 * Checks how inkRide measures and follows paths, and how flightTime limits the result.
 */
import { expect, test } from 'vitest';
import { flightTime, inkRide } from './inkRide';

test('a ride goes along every line, with a rest at the start of each', () => {
  const ride = inkRide(['M0 0 L30 40']);
  // The rest of 3 plus a straight of 50; halfway is 26.5, which is 23.5 / 50 = 0.47 of the
  // straight.
  expect(ride.distance).toBe(53);
  const middle = ride.pointAt(0.5)!;
  expect([middle.x, middle.y]).toEqual([expect.closeTo(14.1), expect.closeTo(18.8)]);
  expect(ride.pointAt(9)).toEqual({ x: 30, y: 40 });
  expect(ride.pointAt(0)).toEqual({ x: 0, y: 0 });

  const two = inkRide(['M0 0 L7 0', 'M100 50.5h0.1']);
  // 0.9 of 13 is 11.7, inside the second line's rest from 10 to 13.
  expect(two.pointAt(0.9)).toEqual({ x: 100, y: 50.5 });
  expect(inkRide([]).pointAt(0.5)).toBeNull();
});

test.each([
  [['M5 5h0.1'], 450],
  [['M0 0 L300 0'], 303 * 4.2],
  [Array<string>(20).fill('M0 0 L300 0 L0 0'), 3800],
])('the flight over %j takes %d ms', (paths, ms) => expect(flightTime(inkRide(paths))).toBeCloseTo(ms));
