import { expect, test } from 'vitest';
import { createRoaming } from './roaming';
import type { Point } from './touch';

/** How much two fingers, 200 pixels apart at first, have stretched the ground; each goes its way in steps of a pixel. */
function stretchOf(one: number, other: number) {
  let stretched = 1;
  const ground = {
    stop: () => {},
    glide: () => {},
    grab: () => {
      const before = stretched;
      return (_: Point, stretch = 1) => void (stretched = before * stretch);
    },
  };
  const roaming = createRoaming(ground, { glides: () => false, holdsAfter: 7 });
  const starts = [0, 200];
  const hands = starts.map((x) => roaming.land({ x, y: 0 }));
  for (let step = 1; step <= Math.max(Math.abs(one), Math.abs(other)); step += 1) {
    [one, other].forEach((way, hand) => {
      if (step <= Math.abs(way)) hands[hand]!.move({ x: starts[hand]! + Math.sign(way) * step, y: 0 }, 10 * step);
    });
  }
  return stretched;
}

test.each([
  ['two that come together a little', 22, -22, 0.87],
  ['two that part', -40, 40, 1.27],
  ['one that goes beside a thumb that drifts', 60, -15, 1],
  ['one alone', 60, 0, 1],
])('%s', (_, one, other, stretch) => {
  expect(stretchOf(one, other)).toBeCloseTo(stretch, 2);
});
