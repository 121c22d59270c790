/*
 * Lets a beam swing under fixed loads for twelve seconds of small steps, then checks which end has
 * come to rest on the ground. Only weight times distance decides: 1 × 150 balances 3 × 50.
 */
import { expect, test } from 'vitest';
import { tilt, type Load } from './beam';

const [mouse, frog, cat] = [1, 1.5, 3];

test.each<[name: string, loads: readonly Load[], lower: 'left' | 'right' | 'neither']>([
  ['nobody', [], 'neither'],
  ['one alone', [{ weight: mouse, at: -150 }], 'left'],
  ['the heavier one', [{ weight: mouse, at: -100 }, { weight: cat, at: 100 }], 'right'],
  ['a mouse far out lifts a frog near the middle', [{ weight: mouse, at: -150 }, { weight: frog, at: 50 }], 'left'],
  ['and is as much as a cat three times nearer', [{ weight: mouse, at: -150 }, { weight: cat, at: 50 }], 'neither'],
  ['two against one', [{ weight: mouse, at: -150 }, { weight: frog, at: -100 }, { weight: cat, at: 100 }], 'neither'],
])('%s', (_name, loads, lower) => {
  // Starts with the right end down, so a balanced beam must level itself.
  const beam = { angle: 0.1, speed: 0 };
  for (let frame = 0; frame < 60 * 12; frame += 1) tilt(beam, loads, 0.3, 1 / 60);
  // 0.3 is also the steepest angle given to `tilt`.
  expect(beam.angle).toBeCloseTo({ left: -0.3, right: 0.3, neither: 0 }[lower], 2);
});
