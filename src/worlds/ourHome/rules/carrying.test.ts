/*
 * Plays the carrying rules through in a pretend house: things are given, let go, tapped and waited
 * for, and then their place and state are compared. Each test opens a house of its own, so nothing
 * carries over from one to the next. The expected numbers depend on the room origins and on the
 * heights in the rules, and change with them.
 */
import { expect, test } from 'vitest';
import { contentsOf, isHidden } from '../home';
import { openHouse } from '../pretendHome';

test('a full fridge sends back whatever it is offered, also what it would not take', () => {
  const { home, item, give, said } = openHouse();
  give('tomato', 'fridge');
  // The tomato has filled the last place. A full store is noticed before the sock is offered to
  // it, so the sock goes back to its old spot and into the hamper again.
  expect(contentsOf(home, 'fridge')).toHaveLength(8);
  const { x, y } = item('sock');
  give('sock', 'fridge');
  expect(item('sock')).toMatchObject({ x, y, in: 'hamper' });
  expect(said.at(-1)).toBe('Fridge is full');
});

// Points are written as the room's left edge plus the distance across. On the shelf, -380 is 120
// below the room's top at -500, and the sponge comes to stand at -500 + 165 = -335. The plate let
// go at 2500, 300 is held to the table's limits, 1800 + 682 and 305.
test.each([
  ['beside a head, over bare wall, food is still eaten', 'apple', 900 + 694 + 47, 360, { in: 'eaten' }],
  ['over the bare counter a thing stands on it', 'sponge', 900 + 600, 225, { y: 257, in: undefined }],
  ['on the bathroom shelf', 'sponge', 1800 + 860, -380, { y: -335, in: undefined }],
  ['over the dining table it lies on it', 'plate-a', 1800 + 700, 300, { x: 2482, y: 305, in: 'dinetable' }],
  ['elsewhere it falls to the floor', 'sponge', 1800 + 600, 60, { y: 385, in: undefined }],
  ['people stand on the floor', 'leo', 2700 + 420, -480, { y: -102, in: undefined }],
  ['and sit down at the table', 'leo', 1800 + 500, 260, { x: 1800 + 487, in: 'seat2', pose: 'sit' }],
])('%s', (_what, id, x, y, expected) => {
  const { item, letGo } = openHouse();
  letGo(id, x, y);
  expect(item(id)).toMatchObject(expected);
});

test('with every chair taken one stands', () => {
  const { item, letGo } = openHouse();
  // All three are let go at x 2200. The first gets seat2 at 2287, the second seat0 at 2047, and
  // for the third no chair is left.
  for (const id of ['leo', 'dev', 'tara']) letGo(id, 2200, 260);
  expect([item('leo').in, item('dev').in, item('tara').in]).toEqual(['seat2', 'seat0', undefined]);
});

test('a pan takes along what is in it, and a cupboard hides what its plates hold', () => {
  const { home, item, give, letGo, tap } = openHouse();
  give('egg', 'pan');
  give('lid', 'pan');
  const before = item('egg').x - item('pan').x;
  letGo('pan', 1500, 450);
  expect(item('egg').x - item('pan').x).toBe(before);
  expect(item('lid').x).toBe(item('pan').x);

  tap('platecupboard');
  give('apple', 'plate-a');
  expect(isHidden(home, item('apple'))).toBe(false);
  tap('platecupboard');
  expect(isHidden(home, item('apple'))).toBe(true);
});

test('what was used in the air comes down when it has done its work', () => {
  const { item, give, wait } = openHouse();
  give('jug', 'cup', { x: 2360, y: 250 });
  expect(item('cup').full).toBe(true);
  // The fall comes after 900 milliseconds, so at 800 the jug still hangs in the air and 100 later
  // it is on the table.
  wait(800);
  expect(item('jug').in).toBeUndefined();
  wait(100);
  expect(item('jug').in).toBe('dinetable');

  give('can', 'vine');
  wait(900);
  expect(item('can').y).toBe(432);
});

test('one tap takes a thing, the next one sends it', () => {
  const { home, item, tap, tapFloor, said } = openHouse();
  tap('fridge');
  tap('cheese');
  expect(home.selected?.id).toBe('cheese');
  // The cupboard takes it; the lamp does not, and is switched off instead.
  tap('pantry');
  expect([item('cheese').in, home.selected, said.at(-1)]).toEqual(['pantry', undefined, 'cheese · pantry']);
  tap('cheese');
  tap('lamp');
  // A tap that is refused does not put the thing down, so the cheese is still selected after the
  // lamp has gone off.
  expect([item('cheese').in, home.state.lamp, home.selected?.id]).toEqual(['pantry', false, 'cheese']);
  tapFloor(3000, 100);
  expect(item('cheese')).toMatchObject({ x: 3000, y: 385, in: undefined });

  // What is only used stays where it stands, and a closing door takes a thing out of the hand.
  tap('cup');
  tap('sink');
  expect(item('cup')).toMatchObject({ in: 'dinetable', full: true });
  home.selected = item('apple');
  home.state.fridge = false;
  tap('radio');
  expect([home.selected, home.state.radio]).toEqual([undefined, true]);
});
