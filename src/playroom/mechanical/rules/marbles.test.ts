/*
 * Rolls three marbles down a bent track for twenty seconds, checking their distances after each
 * step and their resting places at the end.
 */
import { expect, test } from 'vitest';
import { layTrack, lengthOf, roll, spotOn } from './marbles';

const track = layTrack([[0, 0], [300, 40], [320, 90], [20, 130], [0, 130]]);

test('marbles roll to the end one after another and wait side by side, fast where it is steep', () => {
  const marbles = [50, 25, 0].map((at) => ({ at, speed: 0 }));
  let quickest = { speed: 0, y: 0 };
  for (let frame = 0; frame < 60 * 20; frame += 1) {
    roll(track, marbles, 22, 1 / 60);
    const [first, second, third] = marbles as [(typeof marbles)[0], (typeof marbles)[0], (typeof marbles)[0]];
    // Marbles are 22 wide; the missing hundredth allows for rounding.
    expect(first.at - second.at).toBeGreaterThanOrEqual(21.99);
    expect(second.at - third.at).toBeGreaterThanOrEqual(21.99);
    if (first.speed > quickest.speed) quickest = { speed: first.speed, y: spotOn(track, first.at).y };
  }
  // The steepest piece runs from y 40 to 90.
  expect(quickest.y).toBeGreaterThan(40);
  expect(quickest.y).toBeLessThan(100);
  expect(marbles.map(({ at }) => Math.round(lengthOf(track) - at))).toEqual([0, 22, 44]);
});
