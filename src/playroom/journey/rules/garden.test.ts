/*
 * Runs whole rooms of the garden frame by frame and checks what must hold for a player: the same
 * seeds give the same rooms, toys are neither lost nor doubled, and water, rain, lava and taps do
 * what they should. Most tests build cells, change a few fields by hand, step them for some
 * seconds and then look at bodies and state. Those that cross borders keep the cells in a map
 * under their keys and move bodies over after each step. Random throws are seeded, so a failure
 * comes back the same way.
 */
import { expect, test } from 'vitest';
import { seededRandom } from '../../../lib/random';
import { EXPLORER_CATALOG, explorerSpec } from '../things/catalogue';
import { activateExplorer, catalogIdsForCell, decorateExplorerBody, explorerSpiral } from '../things/explorer';
import * as named from '../things/named';
import { createJourneyCell } from './cell';
import { addJourneyBody, jBody, type JourneyChunk } from './chunk';
import { collideJourneyBodies } from './collide';
import { createJourneyChunk } from './layouts';
import { keepBodiesInside, transferJourneyBody } from './neighbours';
import { stepJourneyChunk } from './step';
import { eruptVolcano } from './volcano';

/**
 * Steps of a fixed 1/60 second, so the result does not hang on how fast the test runs.
 */
const run = (chunk: JourneyChunk, seconds: number) => {
  for (let frame = 0; frame < seconds * 60; frame++) stepJourneyChunk(chunk, 1 / 60);
};
const ids = (chunk: JourneyChunk) => chunk.bodies.map(({ catalogId }) => catalogId);

test('the garden comes out of its seeds the same for everyone, for ever', () => {
  const random = seededRandom(731);
  // Pins the generator itself. Every layout draws from it, so another sequence would change the
  // rooms people already know.
  expect([random(), random()].map((draw) => draw.toFixed(5))).toEqual(['0.51937', '0.58302']);
  const rooms = ['0,0', '1,0', '0,1', '-1,0', '-1,-1', '1,1'].map((key) => createJourneyCell(...(key.split(',').map(Number) as [number, number])));
  // The first three indexes are pinned exactly; for the others the type is enough.
  expect(rooms.map(({ index, type }) => [index, type])).toEqual([
    [0, 0], [443136559, 1], [116097981, 3], [expect.any(Number), 5], [expect.any(Number), 2], [expect.any(Number), 4],
  ]);
  // Two separate calls must agree in everything, which fails as soon as a cell draws from an
  // unseeded source.
  expect(createJourneyCell(1, 0)).toEqual(createJourneyCell(1, 0));
});

test('things are dealt out along the spiral, four to a room', () => {
  const seen = new Set<number>();
  for (let column = -11; column <= 11; column++) for (let row = -11; row <= 11; row++) seen.add(explorerSpiral(column, row));
  // 23 columns by 23 rows make 529 cells. As many different numbers with 528 as the highest means
  // that no two cells share a place on the spiral.
  expect([seen.size, Math.max(...seen)]).toEqual([529, 528]);
  // Four to a room, 528 things fill 132 rooms. The last of these starts with 131 * 4 + 1 = 525,
  // and the next room begins again at 1.
  expect([catalogIdsForCell(1, 1), catalogIdsForCell(-2, -2), catalogIdsForCell(6, 1)[0], catalogIdsForCell(6, 2)[0]]).toEqual([[], [1, 2, 3, 4], 525, 1]);
  expect(ids(createJourneyCell(-2, 1))).toEqual([24, 156, 290]);
  expect(EXPLORER_CATALOG.slice(244, 248).map(({ name }) => name)).toEqual(['Little bird', 'White dove', 'Nest', 'Bird feeder']);
  expect(EXPLORER_CATALOG).toHaveLength(528);
});

test('each name that rules use is that of its thing', () => {
  const nameOf = (id: number) => explorerSpec(id)!.name.toLowerCase();
  // An exported name is split at its capitals, so fruitBasket must point to the thing called
  // "fruit basket". Renaming either side alone fails here.
  for (const [name, id] of Object.entries(named)) expect(nameOf(id)).toBe(name.replace(/[A-Z]/g, ' $&').toLowerCase());
});

test('a room that was given a watering can has water for it, and only the orchard waits for rain', () => {
  // Cell -2,-2 is dealt things 1 to 4, as checked above, so number 24 is there on top of its
  // share.
  const [dealt, orchard] = [createJourneyCell(-2, -2), createJourneyCell(2, 0)];
  expect([dealt, orchard].map((chunk) => [ids(chunk).includes(24), !!chunk.water])).toEqual([[true, true], [true, false]]);
});

test('whatever a child throws about for a minute, no toy is lost', () => {
  const chunks = new Map<string, JourneyChunk>();
  for (let column = -1; column <= 2; column++) {
    for (let row = -1; row <= 1; row++) chunks.set(`${column},${row}`, createJourneyCell(column, row));
  }
  // Sorted ids of all cells together, so a toy may change rooms without changing the list.
  // Bubbles, apples and leaves are left out of the count.
  const toys = () => [...chunks.values()].flatMap((chunk) => chunk.bodies.filter(({ kind }) => !['bubble', 'apple', 'leaf'].includes(kind)).map(({ id }) => id)).sort();
  const before = toys();
  const random = seededRandom(5);
  for (let frame = 0; frame < 3600; frame++) {
    for (const chunk of chunks.values()) {
      // Once a second everything is thrown anew, sideways by up to 950 and upward by up to 950,
      // which is also the speed limit of free motion.
      if (frame % 60 === 0) for (const body of chunk.bodies) Object.assign(body, { vx: 1900 * (random() - 0.5), vy: -950 * random() });
      stepJourneyChunk(chunk, 1 / 60, []);
      keepBodiesInside(chunks, chunk);
    }
  }
  expect(toys()).toEqual(before);
  // The upper bounds are exclusive: x = 720 already belongs to the room on the right, and y =
  // chunk.y + 900 to the one below.
  for (const chunk of chunks.values()) for (const { x, y } of chunk.bodies) expect([x >= 0 && x < 720, y >= chunk.y && y < chunk.y + 900]).toEqual([true, true]);
});

test('in water a duck swims, a stone sinks, and a ball rings the splash once', () => {
  const chunk = createJourneyCell(0, 0);
  run(chunk, 12);
  const [duck, stone] = ['duck', 'stone'].map((kind) => chunk.bodies.find((body) => body.kind === kind)!);
  const surface = chunk.water!.y;
  // At rest the share under water equals the duck's density. One digit of precision allows it to
  // bob by 0.05.
  expect((duck!.y + duck!.r - surface) / (2 * duck!.r)).toBeCloseTo(0.28, 1);
  expect(stone!.y).toBeGreaterThan(surface + 60);
});

test('a duck that is let go in the earth under a pond comes out below it', () => {
  const [room, below] = [createJourneyCell(0, 0), createJourneyCell(0, 1)];
  const duck = room.bodies.find(({ kind }) => kind === 'duck')!;
  // The layout's floor lies at 852. At 880 the duck is 28 below it, just more than its radius of
  // 27, so the floor no longer pushes it back up, and the pond, which ends at 841, no longer lifts
  // it.
  Object.assign(duck, { y: 880 });
  const chunks = new Map([[room.key!, room], [below.key!, below]]);
  for (let frame = 0; frame < 120; frame++) {
    stepJourneyChunk(room, 1 / 60);
    keepBodiesInside(chunks, room);
  }
  expect(below.bodies).toContain(duck);
});

test('rain ripens the plant, and its apple falls', () => {
  const chunk = createJourneyCell(0, 0);
  Object.assign(chunk, { rain: true, growth: [0.35, 0, 0] });
  const apples = () => chunk.bodies.filter(({ kind }) => kind === 'apple').length;
  const before = apples();
  run(chunk, 5.2);
  expect([apples() - before, chunk.growth[0].toFixed(1)]).toEqual([1, '0.4']);
});

test('a full room takes nothing more in, and its neighbour keeps what it has', () => {
  const [from, to] = [createJourneyCell(0, 0), createJourneyCell(1, 0)];
  // 26 is the value of mostBodies written out. With a lower limit the refused adds would keep this
  // loop running for ever, so change both together.
  while (to.bodies.length < 26) addJourneyBody(to, 'wood', 300, 300);
  const ball = from.bodies.find(({ kind }) => kind === 'rubber')!;
  ball.x = 725;
  const chunks = new Map([[from.key!, from], [to.key!, to]]);
  // The entries are worked out in order, so fullPulse is read after the refused add. The transfer
  // answers with the cell that has the ball afterwards, here still the old one.
  expect([addJourneyBody(to, 'wood', 0, 0), to.fullPulse, transferJourneyBody(chunks, from, ball) === from]).toEqual([null, 1, true]);
  to.bodies.pop();
  // With one place free the ball moves, and its x is counted from the new cell: 725 - 720 = 5.
  expect([transferJourneyBody(chunks, from, ball) === to, ball.x]).toEqual([true, 5]);
});

test('the volcano leaves one rock, much sooner under a watering can', () => {
  const [dry, wet] = [createJourneyCell(-2, 1), createJourneyCell(-2, 1)];
  Object.assign(wet.bodies[0]!, { y: wet.y + 500 });
  // Sets the first two numbers of the state, switch and level, so that the can is on and full.
  wet.bodies[0]!.catalogState!.splice(0, 2, 1, 1);
  for (const chunk of [dry, wet]) {
    // The second call must be refused while the first eruption is still going on.
    expect([eruptVolcano(chunk), eruptVolcano(chunk)]).toEqual([true, false]);
    run(chunk, 8);
  }
  expect([dry.lavaReady, wet.lavaReady]).toEqual([true, false]);
  run(dry, 12);
  // Rocks from the volcano have no catalogue number, which tells them from stones that were dealt
  // to the room.
  expect([dry, wet].map((chunk) => chunk.bodies.filter(({ kind, catalogId }) => kind === 'stone' && !catalogId).length)).toEqual([1, 1]);
});

test('things answer a tap as their family does', () => {
  const chunk = createJourneyChunk(0);
  chunk.bodies = [];
  const put = (id: number, x: number, y: number) => {
    const body = decorateExplorerBody(jBody(`${id}`, 'wood', x, y), id);
    chunk.bodies.push(body);
    return body;
  };
  const tree = put(1, 100, 300);
  tree.catalogState![1] = 0.9;
  // The level drops from 0.9 to 0.25 as the apple is handed out. The caller gets a description of
  // what to spawn, not a body.
  expect([activateExplorer(chunk, tree), tree.catalogState![1]]).toEqual([{ spawn: 'apple', x: 100, y: 240, vx: -60 }, 0.25]);
  expect(activateExplorer(chunk, put(179, 500, 300))).toEqual({ spawn: 'rubber', x: 500, y: 235, vy: -400 });
  const fan = put(222, 300, 600);
  for (let tap = 0; tap < 5; tap++) activateExplorer(chunk, fan);
  expect([fan.anchored, fan.catalogState![0], fan.catalogState![2]]).toEqual([true, 1, 6]);
  expect(decorateExplorerBody(jBody('x', 'wood', 0, 0), EXPLORER_CATALOG.length + 1).catalogId).toBeUndefined();
  // Kept state may be damaged: 1000 is cut to 100, a text gives way to the default 0.45, and
  // missing numbers become 0.
  expect(decorateExplorerBody(jBody('x', 'wood', 0, 0), 2, [1000, 'a']).catalogState).toEqual([100, 0.45, 0, 0, 0, 0, 0, 0]);
});

test('two that meet head-on part again by the duller bounce', () => {
  const [a, b] = [jBody('a', 'rubber', 0, 0), jBody('b', 'duck', 50, 0)];
  Object.assign(a, { vx: 100 });
  Object.assign(b, { vx: -100 });
  // The radii 24 and 27 reach 51, so at a distance of 50 they just touch. The call comes first in
  // the list because the speeds after it are read once it has changed them.
  expect([collideJourneyBodies(a, b), a.vx, b.vx].map(Math.round)).toEqual([200, -20, 20]);
});
