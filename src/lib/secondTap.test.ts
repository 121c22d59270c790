import { expect, test } from 'vitest';
import { createSecondTaps } from './secondTap';

test.each([
  ['the same spot at once', { x: 104, y: 92, time: 1250 }, true],
  ['the same spot after a while', { x: 104, y: 92, time: 1350 }, false],
  ['the thing beside it', { x: 160, y: 100, time: 1120 }, false],
])('a second tap on %s', (_, landing, second) => {
  const taps = createSecondTaps();
  taps.note({ x: 100, y: 100, time: 1000 });
  // The other hand plays on meanwhile.
  taps.note({ x: 300, y: 500, time: 1100 });
  expect(taps.isSecond(landing)).toBe(second);
});
