/*
 * Checks the rules by stepping animals and props through simulated time and comparing where they
 * end up. Each test makes its own animals with a fixed seed, so nothing carries over from one test
 * to the next and no real clock is involved. Most expected numbers follow from constants in the
 * rules, such as pasture edges, herd gaps and bite times, and have to change along with them.
 */
import { describe, expect, test } from 'vitest';
import { endFollow, nActivate, nNewAnimal, nStartFollow, type Posed } from './animal';
import { nCell } from './cell';
import { leftOfMeal, nOfferFood, nProp, nStepProp, type PropEvent } from './food';
import { nResolveHerdSpace } from './herd';
import { nInWater, nRiver, nRiverRow, nSeed } from './land';
import type { Kind } from './species';
import { nStepAnimal } from './stepAnimal';

/**
 * The late next keeps resting from starting an action by itself, and col 0 puts the animal in the
 * first column's pasture.
 */
const animal = (kind: Kind, x = 1000, y = 3500, more: Partial<Posed> = {}) => Object.assign(nNewAnimal(kind, x, y, 0.6, `0,0:${kind}:0`), { col: 0, next: 999 }, more);
/**
 * Fifty steps make a second; each of 0.02 stays below the 0.05 at which nStepAnimal cuts a step
 * short.
 */
const live = (one: Posed, seconds: number) => {
  for (let step = 0; step < Math.round(seconds * 50); step++) nStepAnimal(one, 0.02);
};

test('whoever comes back finds the same land', () => {
  const random = nSeed(0, 0);
  expect([random(), random()].map((value) => value.toFixed(5))).toEqual(['0.29220', '0.79584']);
  expect(nCell(0, 0)).toEqual(nCell(0, 0));
  expect(nCell(1, 0)).not.toEqual(nCell(0, 0));
  expect(nCell(0, 0).animals).toHaveLength(49);
  // Both points lie exactly half a row from the river. Rounding -0.5 gives -0, which toEqual tells
  // apart from 0, so this also guards the + 0 in nRiverRow.
  expect([nRiverRow(1940 + 2200), nRiverRow(1940 - 2200)]).toEqual([1, 0]);
  expect(nCell(3, -2).plants.some(({ x, y }) => nInWater(x, y))).toBe(false);
});

describe('an animal', () => {
  test('stays where a finger led it, and never beyond its cell', () => {
    const jaguar = animal('jaguar', 2600, 1170);
    for (const [to, stays] of [[2750, 2750], [3400, 2900]] as const) {
      nStartFollow(jaguar, { x: to, y: 1170 });
      live(jaguar, 3);
      endFollow(jaguar);
      live(jaguar, 2);
      expect(jaguar.x).toBeCloseTo(stays, 0);
    }
  });

  test('does something else at each touch, and none while it has just begun', () => {
    const deer = animal('deer');
    const seen = ['look', 'graze', 'hop', 'look'].map(() => {
      nActivate(deer);
      expect(nActivate(deer)).toBe(false);
      const { action } = deer;
      live(deer, 4);
      return action;
    });
    expect(seen).toEqual(['look', 'graze', 'hop', 'look']);
    // The next touch would bring 'graze'. Called as resting calls it, nActivate is expected to
    // leave the deer at 'look'.
    nActivate(deer, null, true);
    expect(deer.action).toBe('look');
  });

  test('hops on to a new home, and flies back to its old one', () => {
    const frog = animal('frog');
    nActivate(frog);
    live(frog, 3);
    expect([Math.round(frog.hx), frog.dir]).toEqual([1100, -1]);
    const macaw = animal('macaw');
    nActivate(macaw);
    // At 2.3 seconds the macaw is still out on its flight; the next three bring it home.
    live(macaw, 2.3);
    expect(macaw.x).toBeGreaterThan(1180);
    live(macaw, 3);
    expect([Math.round(macaw.hx), macaw.dir]).toEqual([1000, 1]);
  });

  test('stays in its own country', () => {
    const zebra = animal('zebra', 50, 2000);
    nStepAnimal(zebra, 0.02);
    expect([zebra.x, zebra.y]).toEqual([160, 2760]);
  });
});

test('a herd keeps apart, and a lion at a distance', () => {
  const [one, other, lion, foal] = [animal('deer', 1000), animal('deer', 1060), animal('lion', 2000), animal('zebra', 2100, 3500, { baby: true })];
  nResolveHerdSpace([one, other, lion, foal]);
  // They start 60 apart, so push is (155 / 60 - 1) / 2 = 0.79 and each moves 47.5: 60 + 95 = 155.
  expect(other.x - one.x).toBeCloseTo(155);
  // The lion gives way and not the foal; for a baby the gap is 155, for a grown animal 190.
  expect([foal.x - lion.x, lion.chaseCooldown]).toEqual([155, 18]);
});

describe('food', () => {
  const river = nRiver(1000);
  test.each([
    ['a leaf', 'monkey', 'leaf', false, true],
    ['a wet leaf', 'monkey', 'leaf', true, false],
    ['a wet leaf', 'capybara', 'leaf', true, true],
    ['meat', 'deer', 'meat', false, false],
  ] as const)('%s is for a %s', (_, kind, food, wet, eaten) => {
    const eater = animal(kind);
    expect(nOfferFood({ ...nProp(food, 1010, 3500, 'a'), wet }, [eater])).toBe(eaten ? eater : null);
  });

  test('thrown to one animal is not taken by another', () => {
    expect(nOfferFood({ ...nProp('leaf', 1000, 3500, 'a'), targetId: 'somebody' }, [animal('deer')])).toBeNull();
  });

  test('gets smaller with each of a cow\'s five bites', () => {
    // After five bites 1 - 5 / 6 is left. At 3.6 seconds eating is down to 0.05, under the 0.12
    // where the rest vanishes.
    const left = (since: number) => leftOfMeal({ kind: 'cow', eating: 3.65 - since });
    expect([left(0.2), left(0.65 + 5 * 0.43), left(3.6)]).toEqual([1, expect.closeTo(1 / 6), 0]);
  });

  test('floats down the river, where stones sink', () => {
    const [leaf, stone] = [nProp('leaf', 1000, river, 'a'), nProp('stone', 1000, river, 'b')];
    const events: PropEvent[] = [];
    // These 65 steps last 1.3 seconds, just over the 1.25 that a stone takes to sink.
    for (let step = 0; step < 65; step++) for (const prop of [leaf, stone]) nStepProp(prop, 0.02, events);
    expect(stone.sunk).toBe(1);
    expect(leaf.x).toBeGreaterThan(1015);
    expect(events.map(({ kind }) => kind)).toEqual(['splash', 'splash']);
  });
});
