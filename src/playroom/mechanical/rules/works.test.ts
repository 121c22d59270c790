/*
 * Checks the rules of turning shafts and of the pendulum by running them in steps of a sixtieth of
 * a second, as a page would frame by frame. Trains are tested by turning one shaft by hand and
 * reading the angles of the others; the remaining tests look at how teeth stand, and at how
 * friction and load change speeds over time.
 */
import { expect, test } from 'vitest';
import { swing } from './pendulum';
import { belted, createWorks, meshed, type Joint, type Shaft } from './works';

const run = (step: (seconds: number) => void, seconds: number) => {
  for (let frame = 0; frame < seconds * 60; frame += 1) step(1 / 60);
};

/** Four shafts in a row, the first of which is turned by a hand. */
function turned(join: (shafts: readonly Shaft[]) => Joint[], to = 2) {
  const works = createWorks();
  const shafts = [0, 1, 2, 3].map((place) => works.shaft(place * 112, 0));
  works.join(...join(shafts));
  // The hand stays at this angle, so the first shaft turns until it gets there and is then held;
  // three seconds are enough for that.
  shafts[0]!.hand = to;
  run(works.step, 3);
  return shafts.map(({ angle }) => angle);
}

// `turns` are for one turn of the first shaft. In the train, c turns 10/20 as fast as d, so
// following that belt backwards divides by 0.5 and d gets 2. In the last row the gears are joined
// first, so their -1 counts and the belt is passed over.
test.each<[name: string, join: (shafts: readonly Shaft[]) => Joint[], turns: readonly number[]]>([
  ['alone', () => [], [1, 0, 0, 0]],
  ['a pair of gears: half as many teeth, twice as fast, the other way', ([a, b]) => [meshed(a!, 16, b!, 8)], [1, -2, 0, 0]],
  ['a belt: the same way', ([a, b]) => [belted(a!, 10, b!, 40)], [1, 0.25, 0, 0]],
  ['a train, told in any order', ([a, b, c, d]) => [belted(d!, 10, c!, 20), meshed(b!, 8, c!, 8), meshed(a!, 8, b!, 8)], [1, -1, 1, 2]],
  ['what is joined twice in different ways slips', ([a, b]) => [meshed(a!, 8, b!, 8), belted(a!, 10, b!, 10)], [1, -1, 0, 0]],
])('%s', (_name, join, turns) => {
  // Fitting teeth into gaps already turns some shafts a little. A run with the hand at 0 measures
  // that, and taking it away leaves only what the hand's 2 radians did.
  const before = turned(join, 0);
  turned(join).forEach((angle, place) => expect(angle - before[place]!).toBeCloseTo(2 * turns[place]!, 1));
});

test('teeth stand in gaps, whichever way gears lie beside each other', () => {
  const works = createWorks();
  const corners = [[0, 0], [112, 0], [112, 112], [0, 112]].map(([x, y]) => works.shaft(x!, y!));
  corners[0]!.angle = 0.3;
  // The joints close a ring. Starting from the first corner, the second and fourth are reached
  // directly and the third through the second, so the joint between third and fourth is never
  // fitted itself and must still come out right.
  works.join(...corners.map((corner, place) => meshed(corner, 8, corners[(place + 1) % 4]!, 8)));
  // Teeth are fitted when the trains are worked out, which the first step does; with no speed and
  // no push it turns nothing further.
  works.step(1 / 60);
  /** Where the next tooth stands, seen in a direction: 0 is a tooth, 0.5 a gap. */
  const tooth = ({ angle }: Shaft, towards: number) => Math.abs((((((towards - angle) * 8) / (2 * Math.PI)) % 1) + 1.5) % 1 - 0.5);
  for (const [place, corner] of corners.entries()) {
    const next = corners[(place + 1) % 4]!;
    const towards = Math.atan2(next.y - corner.y, next.x - corner.x);
    // A tooth 0.2 away on one wheel needs one 0.3 away on the other, so the two distances add up
    // to half a step.
    expect(tooth(corner, towards) + tooth(next, towards + Math.PI)).toBeCloseTo(0.5, 3);
  }
});

test('a flick makes a wheel run on, a heavy one for longer, until friction has it', () => {
  const works = createWorks();
  const [light, heavy] = [works.shaft(0, 0), works.shaft(0, 0, { heavy: 8 })];
  for (const shaft of [light, heavy]) works.shove(shaft, 4);
  run(works.step, 3);
  expect(light.speed).toBeGreaterThan(0);
  expect(heavy.speed).toBeGreaterThan(light.speed);
  run(works.step, 60);
  expect([light.speed, heavy.speed]).toEqual([0, 0]);
});

test('whoever drives gets slower when more is joined, and what is parted comes to rest', () => {
  const works = createWorks();
  const [driver, load] = [works.shaft(0, 0), works.shaft(112, 0, { rubs: 2 })];
  const drive = (seconds: number) => {
    // A driver that weakens as it speeds up. It must be set before each step, because a step uses
    // up the push. Alone it settles where 4 - v = 0.5 + 0.12v, near 3.1; with the load's weight
    // and friction added, near 1.2.
    driver.push = 4 - driver.speed;
    works.step(seconds);
  };
  run(drive, 20);
  const alone = driver.speed;
  const joint = meshed(driver, 8, load, 8);
  works.join(joint);
  run(drive, 20);
  expect(driver.speed).toBeGreaterThan(0.5);
  expect(driver.speed).toBeLessThan(alone - 1);
  expect(load.speed).toBeCloseTo(-driver.speed);
  works.part(joint);
  run(drive, 20);
  expect(load.speed).toBe(0);
  expect(driver.speed).toBeCloseTo(alone, 1);
});

test('a pendulum ticks evenly, swings less and less, and comes to rest', () => {
  const pendulum = { angle: 0.5, speed: 0, often: 0.5 };
  let ticks = 0;
  run((seconds) => void (ticks += Number(swing(pendulum, seconds))), 10);
  // Half a swing to and fro each second, and two passes of the lowest point in each swing, make
  // one tick a second.
  expect(ticks).toBe(10);
  expect(Math.abs(pendulum.angle) + Math.abs(pendulum.speed)).toBeGreaterThan(0.1);
  run((seconds) => void swing(pendulum, seconds), 60);
  expect(pendulum).toMatchObject({ angle: 0, speed: 0 });
});
