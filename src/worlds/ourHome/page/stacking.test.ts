/*
 * Checks the layers and the order that stack() answers, on a house without a screen whose things
 * are first moved by give, letGo and tap.
 */
import { expect, test } from 'vitest';
import { openHouse } from '../pretendHome';
import { stack } from './stacking';

test('the iron stands on whatever is laid on its board', () => {
  const { home, item, give } = openHouse();
  for (const clothes of ['shirt', 'bath-towel']) give(clothes, 'ironboard');
  const { objects } = stack(home, undefined);
  // Later in the list means drawn above, so the iron has to come after the higher of the two
  // clothes.
  expect(objects.indexOf(item('iron'))).toBeGreaterThan(Math.max(...['shirt', 'bath-towel'].map((id) => objects.indexOf(item(id)))));
});

test('one bathes and dines behind the front of tub and table, and stands before it with all that one holds', () => {
  const { home, item, give, letGo } = openHouse();
  give('leo', 'bath');
  // The upper rooms begin at -500, so -80 is 420 down in the bathroom, past the 385 where the
  // floor starts.
  letGo('tara', 2000, -80);
  give('book', 'tara');
  letGo('ball', 2200, 420);
  const { objects, settings } = stack(home, undefined);
  expect(objects).toEqual(expect.arrayContaining(['leo', 'duck', 'nell'].map(item)));
  expect(settings).toEqual(expect.arrayContaining(['tara', 'book', 'ball', 'cup'].map(item)));
});

test('what a bather was washed with lies in sight, each thing by itself', () => {
  const { home, item, give, wait } = openHouse();
  const tools = ['comb', 'toothbrush', 'soap', 'towel'];
  give('leo', 'bath');
  for (const tool of tools) give(tool, 'leo');
  wait(900);
  expect(stack(home, undefined).settings).toEqual(expect.arrayContaining(tools.map(item)));
  // A set drops equal values, so the sizes match just when no two tools share an x.
  expect(new Set(tools.map((tool) => item(tool).x)).size).toBe(tools.length);
});

test('a bear goes to bed on the quilt, and gets up in the arms that hold it', () => {
  const { home, item, give, tap } = openHouse();
  give('bear', 'tara');
  give('tara', 'bed');
  expect(stack(home, undefined).settings).toContain(item('bear'));
  expect(Math.abs(item('bear').y - item('tara').y)).toBeLessThan(10);
  tap('clock');
  // In the arms the bear is held 46 above the point where its holder stands.
  expect(item('bear').y - item('tara').y).toBe(-46);
});
