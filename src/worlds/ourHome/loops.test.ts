/*
 * Checks which loops are heard from a given spot, and how loud.
 */
import { expect, test } from 'vitest';
import { soundingLoops } from './loops';
import { openHouse } from './pretendHome';

const kitchen = { x: 1332, y: 246, span: 900 };

test('a house is heard from where the child looks', () => {
  const { home } = openHouse();
  expect([...soundingLoops(home, kitchen).keys()]).toEqual([]);
  Object.assign(home.state, { fridge: true, sink: true, basin: true, radio: true });
  // The bathroom is upstairs, and the radio two rooms away.
  expect(soundingLoops(home, kitchen).get('sink')).toEqual({ clip: 'sink', level: expect.closeTo(0.66, 2) });
  // Basin and radio run as well, but fall below the least level. The order is that of the calls in
  // soundingLoops, not of the switches set above.
  expect([...soundingLoops(home, kitchen).keys()]).toEqual(['fridge', 'sink']);
  expect([...soundingLoops(home, { ...kitchen, x: 450 }).keys()]).toEqual(['fridge', 'sink', 'birds']);
});
