import { expect, test } from 'vitest';
import { createSecondTaps } from './secondTap';

test.each([
  ['the same spot at once', { x: 104, y: 92, time: 1250 }, true],
  ['the same spot after a while', { x: 104, y: 92, time: 1350 }, false],
  ['the thing beside it', { x: 160, y: 100, time: 1120 }, false],
])('a second tap on %s', (_, landing, second) => {
  const taps = createSecondTaps();
  taps.lift(0, { x: 100, y: 100, time: 1000 });
  // The other hand plays on meanwhile.
  taps.lift(1, { x: 300, y: 500, time: 1100 });
  taps.land(0, landing);
  expect(taps.isSecond(0)).toBe(second);
});

test.each([
  [400, 5],
  [200, 4],
])('of ten taps on one spot, one every %i ms, %i are heard', (pause, heard) => {
  const taps = createSecondTaps();
  const counted = Array.from({ length: 10 }, (_, tap) => {
    const time = 1000 + tap * pause;
    taps.land(0, { x: 100, y: 100, time });
    const counts = !taps.isSecond(0);
    taps.lift(0, { x: 100, y: 100, time: time + 80 });
    return counts;
  });
  expect(counted.filter(Boolean)).toHaveLength(heard);
});
