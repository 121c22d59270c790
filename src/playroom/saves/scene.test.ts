/*
 * Feeds saved values, whole and damaged, to the functions that restore a scene, a room, the
 * playroom's state and the jungle. A snapshot or a single room can be refused with null, while the
 * other restorers always answer with something to begin from. Where the comparison is
 * toMatchObject, only the fields listed in the expectation count.
 */
import { expect, test } from 'vitest';
import { firstSnapshot } from './firstSnapshot';
import { parseJourneyChunk, restoreJourney } from './journeyState';
import { nRestore } from './jungleState';
import { parseSnapshot } from './snapshot';
import { restoreWonder } from './wonder';

const room = { key: '2,-1', index: 7, bodies: [] as unknown[] };

test('a first snapshot is whole, and one that lacks a part is refused', () => {
  // The trip through JSON gives the parser what it would get from storage.
  const first = parseSnapshot(JSON.parse(JSON.stringify(firstSnapshot())))!;
  expect(first).toMatchObject(firstSnapshot());
  // Each change is laid over a good snapshot. Two boats and no sponge have the right length but
  // are refused; a water of 3 is pulled to 1, while a text in its place refuses everything.
  // Reversed toys return in their fixed order.
  const cases: [change: object, result: unknown][] = [
    [{ toys: [first.toys[0], first.toys[1], first.toys[1]] }, null],
    [{ toys: [...first.toys, first.toys[0]] }, null],
    [{ water: 'full' }, null],
    [{ version: 2 }, null],
    [{ water: 3, notes: [0, 7, 2.5, 5] }, { ...first, water: 1, notes: [0, 5] }],
    [{ toys: [...first.toys].reverse() }, first],
  ];
  for (const [change, result] of cases) expect(parseSnapshot({ ...first, ...change })).toEqual(result);
});

test('a room comes back within its bounds, or not at all under another key', () => {
  // Glass is not a known material, so its body disappears. The last two differ in their thing: 585
  // keeps 590 in slot 5, 584 has it cut to 100.
  const bodies = [['glass', 1, 1], ['duck', 5, 2000, 9, 'yes'], ['wood', 100, 100, 1, true, 585, [0, 0, 0, 0, 0, 590, 700], 0, 'mower'], ['wood', 1, 1, 0, false, 584, [0, 0, 0, 0, 0, 590]]];
  const clean = parseJourneyChunk('2,-1', { ...room, bodies })!;
  expect(clean.bodies).toEqual([
    ['duck', 30, 880, 5, false, null, null, 0, [], null],
    ['wood', 100, 100, 1, true, 585, [0, 0, 0, 0, 0, 590, 100], 0, 'mower', null],
    ['wood', 30, 1, 0, false, 584, [0, 0, 0, 0, 0, 100], 0, [], null],
  ]);
  // Cleaning a clean room again must change nothing, since rooms are cleaned both on saving and on
  // loading.
  expect(parseJourneyChunk('2,-1', JSON.parse(JSON.stringify(clean)))).toEqual(clean);
  for (const [key, value] of [['-1,2', room], ['2,-1', { ...room, key: 'x' }], ['2,-1', null], ['a,b', room]] as const) expect(parseJourneyChunk(key, value)).toBeNull();
  // Ten records go in. The last eight are seven rooms and the one with index -1, which is dropped,
  // so seven remain.
  expect(restoreJourney({ x: 1e9, memory: [room, room, ...Array(7).fill(room), { index: -1 }] })).toMatchObject({ x: 9e6, offset: 0, memory: { length: 7 } });
});

test('what moved in the playroom comes back at rest', () => {
  // A growth of null and a duck without a place get their usual values, and their neighbours in
  // the list stay as saved.
  expect(restoreWonder({ color: 2.7, route: 0.5, speed: 300, rain: true, growth: [1, null, 0.5], ducks: [{ x: 0, y: 200 }, {}] })).toMatchObject({
    color: 2, route: 0, speed: 0, rain: false, growth: [1, 0.12, 0.5], ducks: [{ x: 70, y: 200 }, { x: 240, y: 238 }],
  });
  expect(restoreWonder(7)).toEqual(restoreWonder(undefined));
});

test('the jungle is found again as it was left', () => {
  const cases: [saved: object, found: object][] = [
    [{ worldVersion: 6, x: 5 }, { worldVersion: 3, x: 1360 }],
    [{ worldVersion: 5, x: 5e11, riverArrivalVersion: 1 }, { x: 5e11, riverArrivalVersion: 1, weather: 'clear' }],
    [{ worldVersion: 4, x: 5e11, zoom: 0.6 }, { x: 1e7, mode: 'detail' }],
    [{ worldVersion: 4, night: true, timeOfDay: 'evening', zoom: -1 }, { night: false, mode: 'overview', zoom: 0 }],
    [{ worldVersion: 3, props: [{ kind: 'rock', x: 1, y: 1 }, { kind: 'leaf', x: 1, y: 2 }] }, { props: [{ id: 'saved0', kind: 'leaf', x: 1, y: 2, z: 0 }] }],
  ];
  for (const [saved, found] of cases) expect(nRestore(saved)).toMatchObject(found);
});
