/*
 * Plays the valley through its public rules and checks what a child would see and hear. Each test
 * starts with a fresh world, whose hints and sounds are written into two lists in place of real
 * output. Time moves only through pass, so a touch or a carry has to be followed by enough seconds
 * for its effect.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Food } from '../foods';
import { distance, type Bounds, type Point } from '../land/bounds';
import { riverY } from '../land/river';
import { wetness } from '../land/wetness';
import { brushPods } from '../landmarks/amber';
import type { Animal } from './animal';
import { placeAnimal, startCarry } from './carrying';
import { createWorld } from './createWorld';
import { dropFood, likesFood } from './feeding';
import type { LandmarkKind } from './landmark';
import { finishTrace, guideAnimal } from './leading';
import { touchAnimal } from './meeting';
import { stepWorld } from './stepWorld';
import { react } from './touching';
import type { Eye, World } from './world';

let world: World;
let hints: string[];
let sounds: string[];

beforeEach(() => {
  hints = [];
  sounds = [];
  const eye: Eye = {
    x: 1475,
    y: 1100,
    scale: 1,
    width: 900,
    height: 900,
    // Reads eye at the time of the call, so the bounds follow lookAt. At the start they run from
    // 1025 to 1925 across and from 650 to 1550 down.
    bounds: (pad = 0): Bounds => ({ left: eye.x - 450 - pad, right: eye.x + 450 + pad, top: eye.y - 450 - pad, bottom: eye.y + 450 + pad }),
    go: (to) => eye.lookAt(to),
    lookAt: ({ x, y }) => Object.assign(eye, { x, y }),
    stop() {},
  };
  // Index 0 is left out of the text: 'call' is the Stegosaurus with index 0, 'call 1' the
  // Allosaurus.
  world = createWorld(eye, { hint: (text) => hints.push(text), sound: (kind, index) => sounds.push(index ? `${kind} ${index}` : kind), changed() {} }, false);
});

const named = (name: string) => world.valley.animals.find(({ spec }) => spec.name === name)!;
const landmark = (kind: LandmarkKind) => world.valley.landmarks.find((mark) => mark.kind === kind)!;

/**
 * Small steps let timers, landings and routes run through their stages; one big step would jump
 * over them.
 */
function pass(seconds: number) {
  for (let time = 0; time < seconds; time += 0.05) stepWorld(world, 0.05);
}

/**
 * startCarry has to come first, since the target is written into world.carry. The animal then
 * still needs time to land.
 */
function carry(animal: Animal, to: Point) {
  startCarry(world, animal);
  Object.assign(world.carry!, to);
  placeAnimal(world);
}

test('fifty dinosaurs live on dry land, with room around each and food nearby', () => {
  const { animals, landmarks } = world.valley;
  expect(animals).toHaveLength(50);
  for (const animal of animals) {
    expect(wetness(animal.x, animal.y)).toBeGreaterThan(1);
    // An animal is at distance 0 from itself and has to be left out.
    expect(animals.every((other) => other === animal || distance(other, animal) >= 240)).toBe(true);
    expect(landmarks.some(({ food, x, y }) => food === animal.spec.food && distance({ x, y }, animal) <= 245)).toBe(true);
  }
});

test('a touched dinosaur calls, leans in the second time and comes closer the third', () => {
  const stegosaurus = named('Stegosaurus');
  for (let touches = 0; touches < 3; touches++) touchAnimal(world, stegosaurus);
  // Four hints for three touches: the second one both calls and leans in, while the third sets a
  // route without a hint of its own.
  expect(hints).toEqual(['Stegosaurus calls.', 'Stegosaurus calls.', 'Stegosaurus leans in to say hello.', 'Stegosaurus calls.']);
  // Taken after the touches, which only set the route; the position changes in pass.
  const before = { x: stegosaurus.x, y: stegosaurus.y };
  pass(3);
  expect(distance(stegosaurus, before)).toBeGreaterThan(30);
});

test.each<[string, Food, boolean]>([
  ['Triceratops', 'frond', true],
  ['Triceratops', 'fern', true],
  ['Triceratops', 'meat', false],
  ['Deinocheirus', 'fish', true],
  ['Deinocheirus', 'canopy', true],
  ['Mononykus', 'seed', false],
])('%s and %s', (name, food, likes) => {
  expect(likesFood(named(name), food)).toBe(likes);
});

test('an offered meal is eaten, and a wrong one is refused', () => {
  const triceratops = named('Triceratops');
  world.held = 'meat';
  touchAnimal(world, triceratops);
  expect(hints.at(-1)).toBe('Triceratops wants cycad fronds.');
  // A refusal returns before dropFood, so the meat is still in hand.
  expect(world.held).toBe('meat');
  world.held = 'frond';
  touchAnimal(world, triceratops);
  expect(hints.at(-1)).toBe('Triceratops is munching cycad fronds.');
  expect(world.held).toBeUndefined();
});

test('food on the ground brings whoever likes it, and waits for nobody for ever', () => {
  const { x, y } = named('Allosaurus');
  world.held = 'meat';
  dropFood(world, { x: x - 130, y: y + 20 });
  expect(hints.at(-1)).toBe('Allosaurus is coming to eat.');
  pass(6);
  expect(hints).toContain('Allosaurus is munching meat.');
  world.held = 'beetle';
  dropFood(world, { x: 1450, y: 1250 });
  // 44 and then 46 seconds lie on either side of the 45 that stepWorld lets a morsel lie. The
  // single morsel left also shows that the meat is gone.
  pass(44);
  expect(world.morsels).toHaveLength(1);
  pass(2);
  expect(world.morsels).toHaveLength(0);
});

test('two who are put side by side spar, and both are heard', () => {
  const [allosaurus, stegosaurus] = [named('Allosaurus'), named('Stegosaurus')];
  carry(allosaurus, { x: stegosaurus.x + 110, y: stegosaurus.y });
  pass(0.5);
  expect(allosaurus.spar).toBe(stegosaurus.spar);
  // Needed besides the line above, which would also hold if neither had a spar.
  expect(allosaurus.spar).toBeDefined();
  // A spar ends after 1.75 seconds, so two are enough.
  pass(2);
  // Asks only that these sounds occur, in whatever order and among others.
  expect(sounds).toEqual(expect.arrayContaining(['call 1', 'fx/stamp', 'call']));
  expect(allosaurus.spar).toBeUndefined();
});

test('put down in the river, a dinosaur swims ashore and starts no quarrel', () => {
  const stegosaurus = named('Stegosaurus');
  carry(stegosaurus, { x: 1450, y: riverY(1450) });
  expect(wetness(stegosaurus.x, stegosaurus.y)).toBeLessThan(1);
  pass(1);
  expect(world.particles.filter(({ kind }) => kind === 'ripple').length).toBeGreaterThan(1);
  pass(2);
  expect(wetness(stegosaurus.x, stegosaurus.y)).toBeGreaterThan(1.07);
  // land looks for a rival only when the landing was not in water.
  expect(stegosaurus.spar).toBeUndefined();
});

test('a dinosaur follows a tap on dry land and a traced trail, but not into the water', () => {
  const stegosaurus = named('Stegosaurus');
  Object.assign(world, { selected: stegosaurus, leading: true });
  guideAnimal(world, { x: 1475, y: riverY(1475) });
  expect(hints.at(-1)).toBe('Tap a closer spot on dry land.');
  expect(world.leading).toBe(true);
  const end = { x: stegosaurus.x + 90, y: stegosaurus.y + 40 };
  // A moved trace keeps stepAnimal from walking this animal, so the distance check below also
  // shows that finishTrace has let it go. The end lies about 98 away, well beyond the 25 allowed.
  world.trace = { animal: stegosaurus, points: [], moved: true };
  finishTrace(world, end);
  expect(world.leading).toBe(false);
  pass(5);
  expect(distance(stegosaurus, end)).toBeLessThan(25);
});

test('a nest gives one hatchling, which keeps up with its parent', () => {
  const nest = landmark('nest');
  for (let touches = 0; touches < 5; touches++) react(world, nest);
  const young = world.valley.animals.filter((animal) => animal.young);
  expect(young).toHaveLength(1);
  const parent = young[0]!.follow!;
  expect(parent.spec.food).not.toBe('meat');
  // Puts the parent about 190 further off, beyond the 111 at which keepUp sets out. The hatchling
  // aims for a spot some 96 from the parent, which leaves a margin below 135.
  carry(parent, { x: parent.x - 180, y: parent.y + 60 });
  pass(9);
  expect(distance(young[0]!, parent)).toBeLessThan(135);
});

test('the ford leads one walker across, and a second touch no other', () => {
  react(world, landmark('ford'));
  react(world, landmark('ford'));
  const walkers = world.valley.animals.filter(({ crossing }) => crossing);
  expect(walkers).toHaveLength(1);
  const side = (animal: Animal) => Math.sign(animal.y - riverY(animal.x));
  // The side is measured against the river at the walker's own x, because the bank shifts along
  // the way. The list is kept from before, since crossing is cleared on arrival and a new search
  // would miss the walker.
  const before = side(walkers[0]!);
  pass(25);
  expect(side(walkers[0]!)).toBe(-before);
});

test('a fish is caught by a second touch that comes soon', () => {
  const shoal = landmark('fish');
  react(world, shoal);
  pass(2.5);
  // After 2.5 seconds this touch comes too late and counts as a new first one; the next, one
  // second later, makes the catch.
  react(world, shoal);
  expect(world.held).toBeUndefined();
  pass(1);
  react(world, shoal);
  expect(world.held).toBe('fish');
});

test('a fast finger plays each amber pod that it crosses, in turn', () => {
  const plant = landmark('amber');
  // One long stroke over the whole plant, as between two distant finger positions, must still
  // sound the pods between them from left to right.
  brushPods(world, plant, { x: plant.x - 100, y: plant.y - 52 }, { x: plant.x + 100, y: plant.y - 62 }, -1);
  expect(sounds).toEqual(['amberPod', 'amberPod 1', 'amberPod 2']);
});
