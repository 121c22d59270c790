import { expect, test } from 'vitest';
import { openHouse } from '../pretendHome';
import { stack } from './stacking';

test('the iron stands on whatever is laid on its board', () => {
  const { home, item, give } = openHouse();
  for (const clothes of ['shirt', 'bath-towel']) give(clothes, 'ironboard');
  const { objects } = stack(home, undefined);
  expect(objects.indexOf(item('iron'))).toBeGreaterThan(Math.max(...['shirt', 'bath-towel'].map((id) => objects.indexOf(item(id)))));
});
