/*
 * Runs the memory on a plain object in place of the browser's storage, and checks who is offered
 * as a guest, which lights are dropped and what broken text leads to.
 */
import { expect, test } from 'vitest';
import { createMemory, type Flower } from './memory';

function remember(texts: Record<string, string> = {}) {
  const store = { getItem: (key: string) => texts[key] ?? null, setItem: (key: string, text: string) => void (texts[key] = text) };
  return { texts, memory: createMemory(store) };
}

test('a tune is offered on every island but its own, and answered once', () => {
  const { memory } = remember();
  expect(memory.guestOf('moon')).toBeUndefined();
  memory.write('carry', 'frog');
  expect([memory.guestOf('frog'), memory.guestOf('moon')]).toEqual([undefined, 'frog']);
  // Now the child carries moon's tune, and the same tune waits on frog as the answer: deliveries
  // is { frog: 'moon' }.
  memory.receive('moon', 'frog');
  expect([memory.guestOf('moon'), memory.guestOf('frog')]).toEqual([undefined, 'moon']);
  memory.receive('frog', 'moon');
  expect([memory.guestOf('frog'), memory.read('deliveries'), memory.read('threads')]).toEqual([undefined, {}, [['frog', 'moon']]]);
});

test('an island full of lights loses its oldest one, and no other does', () => {
  const { memory } = remember();
  const flower: Flower = { island: 'moon', x: 0, depth: 0, height: 40, light: '#FFE9B0', step: 1 };
  const others = memory.flowersOn('frog').length;
  for (let x = 1; x <= 20; x += 1) memory.plant({ ...flower, x });
  // Moon starts with one light of its own; with the twenty planted here, the newest fourteen
  // remain, 7 to 20.
  expect(memory.flowersOn('moon').map(({ x }) => x)).toEqual([7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20]);
  expect(memory.flowersOn('frog')).toHaveLength(others);
});

test('what can’t be read counts as never kept', () => {
  expect(remember({ 'duradovu-v1-carry': '{' }).memory.guestOf('moon')).toBeUndefined();
});
