/*
 * Drives the actions with a hand-made clock and a stage that only records. Taps and steps get
 * their time as a number, so no real time passes; the stage keeps the latest pose of each thing
 * and the clips that were sounded, and `seen` decides which creatures may stir. These three are
 * shared by the tests and emptied before each.
 */
import { beforeEach, expect, test } from 'vitest';
import { createActions, type Stage } from './actions';

const poses: Record<string, [progress: number, from: number, to: number]> = {};
let heard: string[] = [];
let seen = new Set<string>();
const stage: Stage = {
  pose: (id, ...pose) => void (poses[id] = pose),
  acts: () => {},
  isVisible: (id) => seen.has(id),
  isCalm: () => false,
  // Successive takes go round the clips of a cue.
  sound: ({ take }, [, clips]) => void heard.push(clips[take % clips.length]!),
  fadeOthers: () => {},
  hush: () => {},
  warm: () => {},
};

beforeEach(() => {
  for (const id in poses) delete poses[id];
  heard = [];
  seen = new Set();
});

/** Lets the world go on until nothing acts any more, and answers from and to of each thing's movements. */
function run(actions: ReturnType<typeof createActions>, id: string, from: number) {
  const ways: string[] = [];
  // Steps are 16 ms apart, and the limit of 20 seconds ends the loop if something keeps acting.
  for (let now = from; actions.step(now) && now < from + 20_000; now += 16) {
    const way = poses[id]!.slice(1).join('→');
    // Equal neighbours are merged, so a movement counts once however many steps it takes.
    if (ways.at(-1) !== way) ways.push(way);
  }
  return ways;
}

test('three quick taps on the fan are two spins, the second one backwards', () => {
  const actions = createActions(stage);
  // The second tap asks for one replay and the third only sets the same flag again, hence two
  // spins.
  for (const now of [0, 100, 200]) actions.tap('fan', now);
  expect(run(actions, 'fan', 200)).toEqual(['0→1', '1→0']);
});

test('a door that is tapped while it opens closes from there, with the sound of closing', () => {
  const actions = createActions(stage);
  actions.tap('front-door', 0);
  for (let now = 0; now <= 900; now += 16) actions.step(now);
  actions.tap('front-door', 900);
  actions.step(901);
  // The closing starts from the eased position reached so far, not from 1.
  const [, from, to] = poses['front-door']!;
  expect(from).toBeGreaterThan(0.3);
  expect(from).toBeLessThan(0.95);
  expect(to).toBe(0);
  run(actions, 'front-door', 901);
  expect(heard).toEqual(['DoorCreak', 'DoorCreak', 'DoorClose']);
});

test.each([
  ['mango-tree', ['0→1', '1→2', '1→2']],
  ['dadi', ['0→1', '1→2', '2→3']],
  ['traffic', ['0→2', '2→0', '0→2']],
  ['kettle', ['0→1', '1→0', '0→1']],
])('%s goes its own way from tap to tap', (id, ways) => {
  const actions = createActions(stage);
  const went = ways.flatMap((_, index) => {
    // Taps lie 20 seconds apart, so each one finds the thing at rest and starts from its stored
    // state.
    actions.tap(id, index * 20_000);
    return run(actions, id, index * 20_000);
  });
  expect(went).toEqual(ways);
});

test('a dog that stirs by itself is silent; touched, it goes on aloud and then barks for the child', () => {
  const actions = createActions(stage);
  seen.add('dog');
  let now = 0;
  // A visible creature first gets a time to stir, at least 100 ms ahead, so many steps pass before
  // the first pose.
  while (!poses.dog) actions.step((now += 16));
  for (const until = now + 400; now < until; now += 16) actions.step(now);
  expect(heard).toEqual([]);
  const [progress] = poses.dog;
  actions.tap('dog', now);
  expect(heard).toEqual(['Dog1']);
  actions.step(now + 48);
  expect(poses.dog[0]).toBeGreaterThan(progress);
  // The touched dog is no longer ambient and plays on unseen, while no creature can stir anew and
  // keep `run` going.
  seen.clear();
  run(actions, 'dog', now);
  expect(heard.slice(-2)).toEqual(['Dog1', 'zelt-dog']);
});

test('a creature that leaves the view in mid-movement stands still at once', () => {
  const actions = createActions(stage);
  seen.add('cow');
  let now = 0;
  while (!poses.cow) actions.step((now += 16));
  seen.clear();
  expect(actions.step(now + 16)).toBe(false);
  // Leaving the view ends the movement at its final pose, progress 1.
  expect(poses.cow[0]).toBe(1);
});
