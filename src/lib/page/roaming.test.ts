import { expect, test } from 'vitest';
import { createRoaming } from './roaming';
import type { Point } from './touch';

/** How much fingers, 200 pixels apart at first, have stretched the ground; each goes its way in steps of a pixel. */
function stretchOf(ways: readonly number[]) {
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
  const starts = ways.map((_, place) => 200 * place);
  const hands = starts.map((x) => roaming.land({ x, y: 0 }));
  for (let step = 1; step <= Math.max(...ways.map(Math.abs)); step += 1) {
    ways.forEach((way, hand) => {
      if (step <= Math.abs(way)) hands[hand]!.move({ x: starts[hand]! + Math.sign(way) * step, y: 0 }, 10 * step);
    });
  }
  return stretched;
}

test.each<[string, readonly number[], number]>([
  ['two that come together a little', [22, -22], 0.87],
  ['two that part', [-40, 40], 1.27],
  ['two that drag side by side', [60, 60], 1],
  ['two that part beside a third one', [-40, 40, 60], 1.27],
  ['one that goes beside a thumb that drifts', [60, -15], 1],
  ['one alone', [60, 0], 1],
])('%s', (_, ways, stretch) => {
  expect(stretchOf(ways)).toBeCloseTo(stretch, 2);
});
