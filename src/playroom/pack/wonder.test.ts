/*
 * Plays the wonders through in simulated time and compares the state with values worked out from
 * their speeds and limits. Every test starts from a fresh state, which the functions change in
 * place.
 */
import { expect, test } from 'vitest';
import { initialWonder } from '../saves/wonder';
import { dropWonder, pumpWonder, releaseWonder, stepWonder, turnWonder } from './wonder';

/**
 * Uses frames of 0.02 because stepWonder counts at most 0.05 per call; 14 seconds take 700 calls.
 */
const step = (state: ReturnType<typeof initialWonder>, seconds: number) => {
  let bells = 0;
  for (let frame = 0; frame < seconds * 50; frame += 1) bells += stepWonder(state, 0.02).bells;
  return bells;
};

test('balloons are pumped up, fly off in turn, and only so many at once', () => {
  const state = initialWonder();
  for (let push = 0; push < 6; push += 1) pumpWonder(state);
  expect(state.balloon).toBe(1);
  for (let count = 0; count < 9; count += 1) releaseWonder(state);
  expect(state).toMatchObject({ balloon: 0.18, color: 1 });
  // The ninth balloon pushes out the first, of colour 0, so the row begins with 1.
  expect(state.floating.map(({ color }) => color)).toEqual([1, 2, 3, 0, 1, 2, 3, 0]);
  step(state, 14);
  expect(state.floating).toEqual([]);
});

test('a marble rings once and takes the way that the switch shows when it comes there', () => {
  const state = initialWonder();
  for (let count = 0; count < 17; count += 1) dropWonder(state);
  expect(state.balls).toHaveLength(16);
  state.balls.length = 1;
  step(state, 2);
  // Switched at 2 seconds, before the bell at 2.2, so the marble takes the new way: at 3 seconds x
  // is 210, against 107.5 on the other.
  state.route = 1;
  expect(step(state, 1)).toBe(1);
  expect(state.balls[0]!.x).toBeGreaterThan(200);
  step(state, 0.5);
  expect(state.balls).toEqual([]);
});

test('wind dies down, rain reaches the plants below, and a long pause is one short moment', () => {
  const state = initialWonder();
  turnWonder(state, 90);
  expect(state).toMatchObject({ gear: 90, speed: 500 });
  stepWonder(state, 1);
  // A whole second counts as 0.05, and 500 times that adds 25.
  expect(state.gear).toBe(115);
  stepWonder(state, NaN);
  expect(state.gear).toBe(115);
  Object.assign(state, { rain: true, cloudX: 90 });
  step(state, 6);
  expect(state.growth).toEqual([1, 0.3, 0.08]);
  expect(state.gust).toBeLessThan(0.01);
});
