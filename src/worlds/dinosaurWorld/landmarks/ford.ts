/*
 * Raises stepping stones at the river's narrow place and sends one nearby dinosaur across. A tap
 * on the rocks or on the crossing starts the rise, which lay draws, while crossFord gives the
 * chosen walker its route and a new home on the far side.
 */
import { ellipse, pebble } from '../drawings/shapes';
import { distance } from '../land/bounds';
import { FORD, riverWidth, riverY } from '../land/river';
import type { Landmark } from '../rules/landmark';
import { findRoute } from '../rules/routes';
import { ripple, type World } from '../rules/world';
import { answers, type Ways } from './ways';

const middle = riverY(FORD);
const half = riverWidth(FORD);
/**
 * The stones are spaced by 0.34 of the half width, from -1.19 to 1.19. The first and last
 * therefore lie on the banks, and the six between, within 1 of the middle, start under water.
 */
const stones = Array.from({ length: 8 }, (_, index) => {
  const across = (index - 3.5) * 0.34;
  return { x: FORD + (index % 2 ? 6 : -5), y: middle + across * half, underWater: Math.abs(across) < 1 };
});

/** One who lives near takes the new way across. */
function crossFord({ valley }: World, mark: Landmark) {
  // One animal crosses at a time, so another tap adds no second walker.
  if (valley.animals.some(({ crossing }) => crossing)) return;
  const walkers = valley.animals
    .filter((animal) => !animal.young && animal.spec.food !== 'canopy' && animal.spec.food !== 'meat' && distance(animal, mark) <= 610)
    .sort((one, other) => distance(one, mark) - distance(other, mark));
  for (const animal of walkers) {
    // The side is 1 below the river and -1 above it, and bank turns it into a point 1.4 half
    // widths from the middle, clear of the water's edge.
    const side = animal.y > riverY(animal.x) ? 1 : -1;
    const bank = (to: number) => ({ x: FORD, y: middle + to * 1.4 * half });
    const route = findRoute(animal, bank(side));
    // With no way to its own bank, the next nearest animal gets its chance.
    if (!route) continue;
    const there = bank(-side);
    // The crossing is added as the last goal after the route to the near bank. Food, thirst and
    // waiting are cleared so they do not compete with it.
    Object.assign(animal, { crossing: true, goal: [...route, there], drawnRoute: undefined, feed: undefined, thirst: undefined, wait: 0 });
    // The new home lies 41 units beyond the far bank, away from the river, so the animal belongs
    // there once it is over.
    animal.home = { x: there.x, y: there.y - side * 41 };
    return;
  }
}

export const ford: Ways = {
  lay({ surface, world }, { active, since }) {
    const rise = active ? Math.min(1, world.calm ? 1 : (world.clock - since) / 0.6) : 0;
    for (const [index, { x, y, underWater }] of stones.entries()) {
      // The dark shape marks a sunken stone until it has fully risen.
      if (rise < 1 && underWater) ellipse(surface, x, y, 12, 5, '#2f6f7555');
      if (!rise) continue;
      surface.globalAlpha = rise;
      ellipse(surface, x, y + 3, 16, 6, '#e9fff366');
      pebble(surface, x, y + 5 - 3 * rise, index % 3, 0.5);
      surface.globalAlpha = 1;
    }
  },
  draw(stage, mark) {
    const { surface } = stage;
    const { x, y } = mark;
    pebble(surface, x - 14, y + 2, 0, 0.62);
    pebble(surface, x + 12, y + 4, 1, 0.46);
    answers(stage, mark, 'ford', x, y - 8, 65, 55);
    // The second target covers the whole width of the river at the ford.
    answers(stage, mark, 'ford', FORD, middle, 54, 2 * half);
  },
  react(world, mark) {
    mark.active = true;
    mark.since = world.clock;
    crossFord(world, mark);
    for (let wave = -2; wave <= 2; wave++) ripple(world, FORD, middle + 10 * wave, 0.56);
    world.senses.sound('ford');
    world.senses.hint('The stones make a path across the river.');
  },
};
