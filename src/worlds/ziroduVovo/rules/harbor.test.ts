/*
 * Plays the harbour with taps, drags and passing time, and checks the state that comes out. Each
 * test starts from a fresh harbour whose only near district is the first one, with sounds
 * collected in heard. The helpers look things up anew on each call, since edit and keep replace
 * objects instead of changing them. The clock moves only through pass, so a glide stands still
 * until a test calls it.
 */
import { beforeEach, expect, test } from 'vitest';
import { riverCentre, streetLine, trackLine, WIDTH } from '../land/lines';
import type { SoundName } from '../sounds';
import { startDrag } from './dragging';
import { ferryAt } from './ferry';
import { anim, block, createHarbor, edit, state, type Harbor } from './harbor';
import { displayPosition, itemOf, keep } from './items';
import { stepHarbor } from './stepHarbor';
import { touchables, type Touchable } from './touchables';
import { tapThing } from './touching';

let harbor: Harbor;
let heard: SoundName[];
const first = () => block(harbor, 0, 0);
const now = () => state(harbor, first());
/**
 * The margin of half a step keeps rounding in the sum from adding one more, so pass(1) makes 50
 * steps.
 */
const pass = (seconds: number) => {
  for (let time = 0; time < seconds - 0.01; time += 0.02) stepHarbor(harbor, 0.02);
};
/**
 * The first match wins, so a kind with several areas, such as the bridge, is touched at the one
 * listed first.
 */
const find = (suits: (thing: Touchable) => boolean) => touchables(harbor).find(suits)!;
const tap = (kind: Touchable['kind']) => tapThing(harbor, find((thing) => thing.kind === kind));
const item = (kind: string) => itemOf(harbor, `0,0/${kind}`)!;
const tapItemNamed = (kind: string) => tapThing(harbor, find((thing) => thing.kind === 'item' && thing.item.id === `0,0/${kind}`));
const toy = (id: string) => find((thing) => thing.kind === 'toy' && thing.toy.id === id);

function drop(kind: string, x: number, y: number) {
  const thing = find((one) => one.kind === 'item' && one.item.id === `0,0/${kind}`);
  // The displayed place differs from the stored one while an item glides, rides or is held.
  const { x: fromX, y: fromY } = displayPosition(harbor, item(kind));
  const drag = startDrag(harbor, thing, { x: fromX, y: fromY })!;
  drag.move({ x, y });
  drag.drop!();
}

beforeEach(() => {
  heard = [];
  harbor = createHarbor({ sound: (name) => heard.push(name), tone() {}, changed() {} }, false);
  harbor.near = [first()];
});

test('the first harbour is as it is on every phone, and its lines meet those of its neighbours', () => {
  expect(first().bridge.x).toBe(415);
  expect(first().houses.map(({ kind }) => kind)).toEqual(['shed', 'market', 'post', 'light', 'mill', 'depot']);
  expect([0, -1, 1].map((row) => block(harbor, 0, row).fair.kind)).toEqual(['balloon', 'roundabout', 'roundabout']);
  expect([now().railX, state(harbor, block(harbor, 1, 0)).railX]).toEqual([334, 252]);
  expect([block(harbor, 1, 0).seed, block(harbor, -2, 3).seed]).toEqual([2436214684, 3660065346]);
  // A line must end a district at the height where it begins, or neighbours in a row would not
  // join.
  for (const line of [riverCentre, trackLine, streetLine]) expect(line(WIDTH, 2)).toBeCloseTo(line(0, 2));
});

test('the ferry waits at the lowered bridge and passes the raised one, which stays up over it', () => {
  tap('boat');
  pass(4);
  expect(anim(harbor, first()).waits).toBe(true);
  // Lying 61 off the bridge would be 354; the check accepts anything past 351.
  expect(now().boatX).toBeGreaterThan(415 - 63 - 1);
  const waited = now().boatX;
  tap('bridge');
  pass(1);
  expect(now().boatX).toBeGreaterThan(waited);
  pass(0.5);
  tap('bridge');
  expect([now().open, heard.at(-1)]).toEqual([true, 'bell']);
  // 61 comes first because it leaves the bridge open for the tap at 62 to lower.
  for (const [distance, open] of [[61, true], [62, false]] as const) {
    edit(harbor, first(), { boatX: 415 + distance, sailing: false });
    tap('bridge');
    expect(now().open).toBe(open);
  }
});

test('a held ferry keeps to its side of the lowered bridge', () => {
  const ferry = ferryAt(harbor, first());
  startDrag(harbor, find(({ kind }) => kind === 'boat'), ferry)!.move({ x: 700, y: ferry.y });
  expect([now().boatX, now().dir]).toEqual([415 - 61, 1]);
});

test('the crane loads the ferry, unloads it, stops in mid-air, and swings across without a ferry', () => {
  tap('crane');
  pass(1.54);
  expect(item('box').boat).toBe('0,0');
  tap('crane');
  pass(1.54);
  expect(item('box')).toMatchObject({ boat: undefined, x: 248 });
  tap('crane');
  pass(0.8);
  tap('crane');
  const { x, y } = item('box');
  pass(1);
  expect(item('box')).toMatchObject({ x, y });

  // With the ferry away at 700, the crate ends 40 west of the crane instead of on a deck.
  edit(harbor, first(), { boatX: 700 });
  tap('crane');
  pass(1.54);
  expect(item('box').x).toBe(first().crane.x - 40);
});

test('a hand that only brushes the hook lets the crane finish its work', () => {
  tap('crane');
  pass(0.8);
  const drag = startDrag(harbor, find(({ kind }) => kind === 'crane'), { x: 0, y: 0 })!;
  drag.move({ x: 9, y: 3 });
  expect(anim(harbor, first()).hoist).toBeUndefined();
  expect(drag.undo()).toBe(true);
  // Together with the 0.8 seconds before the touch this makes 1.6, enough for a lift that is done
  // after 1.54.
  pass(0.8);
  expect(item('box').boat).toBe('0,0');
});

test('an apple goes from crate to stall to hand, to the ground and back', () => {
  tap('marketTray');
  expect([now().stock, item('box').x]).toEqual([1, 248]);
  tap('marketTray');
  expect([now().stock, item('apple1').holder]).toEqual([0, '0,0/kid']);
  // The first of these taps restocks the empty stall from the crate; the second takes apple2, as
  // the number 1 is still in use in the kid's hand.
  tap('marketTray');
  tap('marketTray');
  expect(item('apple2').holder).toBeUndefined();
  pass(0.6);
  tapItemNamed('apple2');
  expect([now().stock, harbor.items.has('0,0/apple2')]).toEqual([1, false]);
});

test('a full stall sends a crate home and takes no more', () => {
  edit(harbor, first(), { stock: 3 });
  const { market } = first();
  drop('box', market.x, market.y);
  expect([now().stock, item('box').x, heard.at(-1)]).toEqual([3, 248, 'market']);
});

test.each([[72, true], [73, false]])('a letter dropped %i from the post office is posted: %s', (distance, posted) => {
  const { post } = first();
  const home = { x: item('mail').x, y: item('mail').y };
  drop('mail', post.x + 35 + distance, post.y);
  expect(now().mail).toBe(posted);
  if (posted) expect(item('mail')).toMatchObject(home);
  else expect(item('mail').x).toBe(post.x + 35 + distance);
});

test('a crate floats in the river, stays dry on the jetty, and boards a ferry only where there is room', () => {
  drop('box', 120, 330);
  expect(item('box').floating).toBe(true);
  drop('box', 250, first().crane.y + 6);
  expect(item('box').floating).toBe(false);
  const ferry = ferryAt(harbor, first());
  // A crate from the next district fills the one crate place, so the home crate is refused while
  // the kid still fits.
  keep(harbor, { id: '1,0/box', kind: 'box', x: 0, y: 0 }, { boat: '0,0' });
  drop('box', ferry.x, ferry.y);
  expect(item('box').boat).toBeUndefined();
  drop('kid', ferry.x, ferry.y);
  expect(item('kid').boat).toBe('0,0');
});

test('whoever crosses waits for a bus in the way, and a coming bus stops for them', () => {
  // The crossing lies at 481 and a bus at 470 blocks it; once that bus has gone on to 526, 45
  // beyond, the walker gets across.
  edit(harbor, first(), { busX: 470 });
  tap('signal');
  pass(0.5);
  expect(now().crossing).toBe(0);
  pass(3);
  expect([now().busX, now().crossing]).toEqual([481 + 45, 1]);
  // Coming from 400, the bus halts 45 short, at 436, until the signal is tapped again.
  edit(harbor, first(), { busX: 400, bus: true });
  pass(3);
  expect(now().busX).toBe(481 - 45);
  tap('signal');
  pass(0.5);
  expect(now().busX).toBeGreaterThan(481 - 45);
});

test('toys step round with taps and stop at their ends with a slide', () => {
  const settings = [1, 2, 3, 4].map(() => (tapThing(harbor, toy('loom')), now().toy_loom));
  expect(settings).toEqual([1, 2, 3, 0]);
  startDrag(harbor, toy('lock'), { x: 0, y: 0 })!.move({ x: 0, y: -45 });
  startDrag(harbor, toy('reel'), { x: 0, y: 0 })!.move({ x: 0, y: 9 });
  expect([now().toy_lock, now().toy_reel]).toEqual([2, 0]);
  // Growth starts over at 1, not at 0 as the loom does.
  const growth = [1, 2, 3, 4].map(() => (tap('pump'), now().growth));
  expect(growth).toEqual([1, 2, 3, 1]);
});

test('the oldest kept thing is forgotten first, but none that is aboard', () => {
  keep(harbor, item('kid'), { boat: '0,0' });
  keep(harbor, item('box'), { x: 5, y: 5 });
  // The kid, the box and 219 more crates make 221, one over the limit. The kid is oldest but
  // aboard, so the box is dropped and itemOf finds it at its starting place again.
  for (let column = 1; column < 220; column++) keep(harbor, { id: `${column},0/box`, kind: 'box', x: 0, y: 0 }, {});
  expect([item('kid').boat, item('box').x]).toEqual(['0,0', 248]);
});
