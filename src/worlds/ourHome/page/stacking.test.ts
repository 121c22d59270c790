import { expect, test } from 'vitest';
import { openHouse } from '../pretendHome';
import { stack } from './stacking';

test('the iron stands on whatever is laid on its board', () => {
  const { home, item, give } = openHouse();
  for (const clothes of ['shirt', 'bath-towel']) give(clothes, 'ironboard');
  const { objects } = stack(home, undefined);
  expect(objects.indexOf(item('iron'))).toBeGreaterThan(Math.max(...['shirt', 'bath-towel'].map((id) => objects.indexOf(item(id)))));
});

test('one bathes and dines behind the front of tub and table, and stands before it with all that one holds', () => {
  const { home, item, give, letGo } = openHouse();
  give('leo', 'bath');
  letGo('tara', 2000, -80);
  give('book', 'tara');
  letGo('ball', 2200, 420);
  const { objects, settings } = stack(home, undefined);
  expect(objects).toEqual(expect.arrayContaining(['leo', 'duck', 'nell'].map(item)));
  expect(settings).toEqual(expect.arrayContaining(['tara', 'book', 'ball', 'cup'].map(item)));
});
