/*
 * Moves simulated fingers along one line and compares the stretch that roaming passes to a fake
 * ground with the expected one. Each case gives the ways of its fingers leg by leg, in pixels.
 */
import { expect, test } from 'vitest';
import { createRoaming } from './roaming';
import type { Point } from './touch';

/** How much fingers, 200 pixels apart at first, have stretched the ground; on each leg all go their ways together, in steps of a pixel. */
function stretchOf(...legs: readonly (readonly number[])[]) {
  let stretched = 1;
  const ground = {
    stop: () => {},
    glide: () => {},
    grab: () => {
      const before = stretched;
      // Factors count from the latest grab, so what was stretched before it is multiplied in.
      return (_: Point, stretch = 1) => void (stretched = before * stretch);
    },
  };
  const roaming = createRoaming(ground, { glides: () => false, holdsAfter: 7 });
  const hands = legs[0]!.map((_, place) => ({ x: 200 * place, finger: roaming.land({ x: 200 * place, y: 0 }) }));
  let time = 0;
  for (const ways of legs) {
    for (let step = 1; step <= Math.max(...ways.map(Math.abs)); step += 1) {
      time += 10;
      hands.forEach((hand, place) => {
        if (step > Math.abs(ways[place]!)) return;
        hand.x += Math.sign(ways[place]!);
        hand.finger.move({ x: hand.x, y: 0 }, time);
      });
    }
  }
  return stretched;
}

// In the first case the second finger takes hold after 3 * 7 = 21 pixels, and its base is 200 - 21
// = 179; the fingers end at 22 and 178, which gives 156 / 179 = 0.87.
test.each<[string, readonly (readonly number[])[], number]>([
  ['two that come together a little', [[22, -22]], 0.87],
  ['two that part', [[-40, 40]], 1.27],
  ['two that drag side by side', [[60, 60]], 1],
  ['two that part beside a third one', [[-40, 40, 60]], 1.27],
  ['two that part after one has dragged towards the other', [[0, -100], [-40, 40]], 1.28],
  ['one that goes beside a thumb that drifts', [[60, -15]], 1],
  ['one alone', [[60, 0]], 1],
])('%s', (_, legs, stretch) => {
  expect(stretchOf(...legs)).toBeCloseTo(stretch, 2);
});
