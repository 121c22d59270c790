/*
 * Runs the store against a fake storage that answers with one fixed text, and reads what was kept
 * from the calls of setItem.
 */
import { expect, test, vi } from 'vitest';
import { createStore } from './discoveries';

function storeWith(text: string | null) {
  const setItem = vi.fn();
  const store = createStore(() => ({ getItem: () => text, setItem }));
  store.load();
  return { store, setItem };
}

test('a friend is new once, and friends of another time stay in the record', () => {
  // The unknown old-friend isn't counted, yet it is written back with the rest.
  const { store, setItem } = storeWith('{"found":{"octopus":5,"old-friend":6}}');
  expect([store.has('octopus'), store.add('octopus'), store.count()]).toEqual([true, false, 1]);
  expect(setItem).not.toHaveBeenCalled();
  expect([store.add('seal'), store.count()]).toEqual([true, 2]);
  store.visit('mars');
  store.visit('mars');
  // One write for the seal and one for the first visit; the second visit changes nothing.
  expect(setItem).toHaveBeenCalledTimes(2);
  expect(JSON.parse(setItem.mock.lastCall![1] as string)).toEqual({ found: { octopus: 5, 'old-friend': 6, seal: expect.any(Number) }, visited: { mars: 1 } });
});

// Without a usable found, the stored visits are dropped too, so mars is gone from the last two.
test.each([null, 'not JSON', 'null', '{"visited":{"mars":1}}', '{"found":false,"visited":{"mars":1}}'])('%s begins an empty record', (text) => {
  const { store, setItem } = storeWith(text);
  expect(store.count()).toBe(0);
  store.visit('venus');
  expect(setItem.mock.lastCall![1]).toBe('{"found":{},"visited":{"venus":1}}');
});

// Here asking for the storage throws, in load as well as in save.
test('without any storage the visit goes on', () => {
  const store = createStore(() => {
    throw new Error('The page has none.');
  });
  store.load();
  expect([store.add('seal'), store.has('seal')]).toEqual([true, true]);
});
