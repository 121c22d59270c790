/*
 * Reeds that shake when touched and shed a leaf into the world's list. The leaves are painted
 * apart from the reeds, and each place is worked out from the leaf's age, so nothing moves them
 * step by step.
 */
import { paintStamp } from '../drawings/plants/paintPlant';
import { ellipse, type Surface } from '../drawings/shapes';
import { riverWidth, riverY } from '../land/river';
import { addUpTo, ripple, type Leaf, type World } from '../rules/world';
import { answers, type Ways } from './ways';

export const reeds: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const age = world.clock - mark.since;
    // A swing that dies away: by 0.75 seconds it is below 0.004, so cutting it off there doesn't
    // show.
    const recoil = age < 0.75 ? 0.13 * Math.sin(22 * age) * Math.exp(-5 * age) : 0;
    paintStamp(surface, 'reeds', 5, mark.x, mark.y + 6, 1.15, world.calm ? 0 : 0.03 * Math.sin(1.4 * world.clock) + recoil);
    answers(stage, mark, 'reeds', mark.x, mark.y - 13, 60, 70);
  },
  react(world, mark) {
    const { x, y } = mark;
    mark.since = world.clock;
    // Land or water is settled once, at birth, and decides the leaf's whole path.
    addUpTo(24, world.leaves, { x, y, born: world.clock, floats: Math.abs(y - riverY(x)) < 1.6 * riverWidth(x) });
    ripple(world, x, y, 0.88);
    world.senses.sound('reed');
    world.senses.hint('A leaf falls and floats away.');
  },
};

function placeOf({ x, y, floats }: Leaf, age: number) {
  if (!floats) return { x: x + 10 * age, y: y - 6 * Math.min(3, age) };
  const there = x + 35 * age;
  // Follows the bends of the river while drawing nearer to its middle line: a third of the first
  // offset is left after one second, and never less than 0.24 of it.
  return { x: there, y: riverY(there) + (y - riverY(x)) * Math.max(0.24, 1 - 0.67 * age) };
}

export function paintLeaves(surface: Surface, { leaves, clock, calm }: World) {
  for (const leaf of leaves) {
    const age = clock - leaf.born;
    const { x, y } = placeOf(leaf, age);
    surface.globalAlpha = Math.min(1, 5 - age);
    surface.strokeStyle = '#e9fff366';
    surface.lineWidth = 1;
    surface.beginPath();
    surface.ellipse(x, y, 13, 5, 0, 0, 2 * Math.PI);
    surface.stroke();
    ellipse(surface, x, y, 9, 3.6, '#c9dd92', calm ? 0.3 : 0.45 * age);
    ellipse(surface, x - 1, y - 0.8, 6, 1.4, '#eef4bf', calm ? 0.3 : 0.45 * age);
  }
  surface.globalAlpha = 1;
}
