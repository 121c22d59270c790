/*
 * Runs a troupe on level ground with spies for sounds and effects, and checks greeting,
 * celebrating, spreading out, jumping, flying and touching. `visit` builds a new store,
 * surroundings and troupe at each call, so nothing carries over between tests. Time passes only
 * through `live`, and y grows downwards, so a smaller y is higher up.
 */
import { expect, test, vi } from 'vitest';
import type { App } from '../app';
import { ENV, PLANET } from '../land/planets';
import { SCENE_STYLE } from '../land/styles';
import { createStore } from '../rules/discoveries';
import { createParticles } from '../scene/particles';
import type { Surroundings } from '../scene/surroundings';
import { createTroupe } from './troupe';

const ground = 480;

/** The creatures of a place on flat ground, seen pixel by unit. */
function visit(place: string, known: readonly string[] = [], sky = 0) {
  const env = ENV[place]!;
  const style = SCENE_STYLE[env.id]!;
  const around: Surroundings = {
    env,
    style,
    t: 0,
    g: style.gravity ?? PLANET[env.planet]!.g,
    scale: 1,
    groundY: () => ground,
    slope: () => 0,
    toScreen: (x, y) => ({ x, y }),
    seen: () => ({ left: 0, right: 800, top: 0 }),
    sky,
    particles: createParticles(() => ground),
    hexGlow: 0,
  };
  const store = createStore(() => ({ getItem: () => null, setItem() {} }));
  known.forEach(store.add);
  const calls = { voice: vi.fn(), found: vi.fn(), fanfare: vi.fn(), stickerFly: vi.fn(), celebrateUI: vi.fn() };
  // The same spies serve as the app and as its `sound`, so a call is counted whichever of the two
  // it goes through.
  const troupe = createTroupe({ ...calls, sound: calls, store } as unknown as App, around);
  // Steps in sixtieths of a second: `live(0.2)` is 12 updates, `live(1 / 60)` a single one.
  const live = (seconds: number) => {
    for (let frame = 0; frame < 60 * seconds; frame += 1) troupe.update(1 / 60);
  };
  const friend = (id: string) => troupe.cr.find((creature) => creature.id === id)!;
  const confetti = () => around.particles.alive.filter(({ k }) => k === 'confetti').length;
  return { troupe, calls, live, friend, confetti };
}

test('celebrates once, a moment after the last new friend of a place', () => {
  const { troupe, calls, live, friend, confetti } = visit('caloris', ['crater-hopper']);
  troupe.greet(friend('sizzle-snail'));
  troupe.greet(friend('sizzle-snail'));
  live(3);
  expect(calls.stickerFly).toHaveBeenCalledTimes(1);
  expect(confetti()).toBe(0);
  troupe.greet(friend('cliff-gecko'));
  // The countdown starts at 2.6 seconds, so 0.1 is left after this; the next 0.2 takes it below
  // zero.
  live(2.5);
  expect(confetti()).toBe(0);
  live(0.2);
  expect(confetti()).toBe(70);
  troupe.greet(friend('cliff-gecko'));
  live(3);
  expect(calls.fanfare).toHaveBeenCalledTimes(1);
  expect(calls.celebrateUI).toHaveBeenCalledTimes(1);
  // A voice answers each of the four greetings, also the repeated ones, while the sticker flies
  // only for a first meeting.
  expect(calls.voice).toHaveBeenCalledTimes(4);
});

test('does not celebrate a place whose creatures have all been met elsewhere', () => {
  const { troupe, calls, live, friend } = visit('scarp', ['crater-hopper', 'cliff-gecko', 'sizzle-snail']);
  troupe.greet(friend('cliff-gecko'));
  live(3);
  expect(calls.fanfare).not.toHaveBeenCalled();
});

test('spreads those of a kind around their home', () => {
  // A walker's `homeY` plays no part in where it stands, so it is compared as 0.
  const homes = (place: string, id: string) => visit(place).troupe.cr.filter((creature) => creature.id === id).map(({ homeX, homeY, ground: walks }) => [homeX, walks ? 0 : homeY]);
  expect(homes('antarctica', 'penguin')).toEqual([[650, 0], [760, 0], [870, 0]]);
  expect(homes('mpole', 'peek-mole')).toEqual([[630, 0], [820, 0], [1010, 0]]);
  // Three round (700, 250) stand 95 apart, the first 40 lower and the last 40 higher.
  expect(homes('vclouds', 'puff-jelly')).toEqual([[605, 290], [700, 250], [795, 210]]);
});

test('lets a greeted hopper jump as high as the pull allows, and land again', () => {
  const { troupe, live, friend } = visit('caloris');
  const hopper = friend('crater-hopper');
  // A jump already under way must end first, or its height would be measured instead of the
  // greeted one.
  while (hopper.air) live(1 / 60);
  troupe.greet(hopper);
  let top = ground;
  for (let frame = 0; frame < 100; frame += 1) {
    live(1 / 60);
    top = Math.min(top, hopper.y);
  }
  expect(ground - top).toBeGreaterThan(175);
  expect(ground - top).toBeLessThan(190);
  while (hopper.air) live(1 / 60);
  expect(hopper.y).toBe(ground);
});

test('keeps a flier in sight where a low window ends below its home', () => {
  const { live, friend } = visit('rings', [], 214);
  const glider = friend('gold-glider');
  live(3);
  // Looks once a second for half a minute, since the flier's path varies; `y - crown` is the top
  // of its body.
  for (let second = 0; second < 30; second += 1) {
    live(1);
    expect(glider.y - glider.crown).toBeGreaterThan(205);
  }
});

test('greets whom a finger is nearest to for their size', () => {
  const { troupe, friend } = visit('ocean');
  const [whale, octopus] = [friend('blue-whale'), friend('octopus')];
  Object.assign(whale, { x: 400, y: 200, f: 1 });
  Object.assign(octopus, { x: 460, y: 200 });
  // The whale is so large that distance alone won't do: each is measured against its own size.
  expect(troupe.at(455, 200)).toBe(octopus);
  expect(troupe.at(400, 240)).toBe(whale);
  expect(troupe.at(400, 400)).toBeUndefined();
});
