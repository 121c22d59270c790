/*
 * Checks which turn a screen asks for, given its path, its parameters and the size of the window.
 * The table of cases runs through `wantedTurn`, and the second test looks at the map from which
 * `wantedTurn` reads an activity's own wish.
 */
import { expect, test } from 'vitest';
import { ACTIVITY_ORIENTATION } from './activityOrientations';
import { wantedTurn } from './orientation';

const upright = { width: 360, height: 800 };
const sideways = { width: 800, height: 360 };

// A null stands for no request: the path isn't immersive, the window is already held as wanted, or
// the fallback is exactly 'true'. A square window counts as upright, because only a width above
// the height is sideways.
test.each([
  ['/playroom', { world: 'jungle' }, upright, 'landscape'],
  ['/playroom', { world: 'space' }, upright, null],
  ['/playroom', { world: 'space' }, sideways, 'portrait'],
  ['/playroom/x', {}, sideways, null],
  ['/reader/sun', { id: 'sun' }, upright, 'landscape'],
  ['/reader', {}, upright, null],
  ['/story-studio', {}, upright, 'landscape'],
  ['/activity/maths-c5-ch02-g1', { id: 'maths-c5-ch02-g1' }, upright, 'landscape'],
  ['/activity/w1-nursery-numbers', { id: 'w1-nursery-numbers' }, sideways, 'portrait'],
  ['/practice/counting', { id: 'counting' }, sideways, 'portrait'],
  ['/practice/counting', { id: 'counting' }, { width: 800, height: 800 }, null],
  ['/practice/counting', { id: 'counting', orientationFallback: 'true' }, sideways, null],
  ['/practice/counting', { id: 'counting', orientationFallback: 'TRUE' }, sideways, 'portrait'],
  ['/', {}, sideways, null],
] as const)('%s with %j in %j asks for %s', (path, params, window, turn) => expect(wantedTurn(path, params, window)).toBe(turn));

test('one activity of them all is wider than high', () => {
  // An activity put into the map or taken out of it changes this number too.
  expect(ACTIVITY_ORIENTATION.size).toBe(270);
  expect([...ACTIVITY_ORIENTATION].filter(([, wanted]) => wanted === 'landscape')).toEqual([['maths-c5-ch02-g1', 'landscape']]);
});
