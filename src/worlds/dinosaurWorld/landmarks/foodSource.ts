/*
 * Draws one place where food grows and hands that food over when tapped. The tap sets mark.since,
 * and draw works out the regrowth from it, so no separate growth state is kept.
 */
import { fish, paintFood } from '../drawings/paintFood';
import { paintStamp } from '../drawings/plants/paintPlant';
import { ellipse, pebble } from '../drawings/shapes';
import { FOODS, type Food } from '../foods';
import type { PlantKind } from '../land/plants';
import { getFood } from '../rules/feeding';
import { burst } from '../rules/world';
import { answers, type Ways } from './ways';

/** The plants that greens grow on, and how large they stand here. */
const growing: Partial<Record<Food, readonly [plant: PlantKind, size: number]>> = {
  fern: ['fern', 1.12],
  frond: ['cycad', 0.86],
  shoot: ['horsetail', 0.92],
  canopy: ['treefern', 0.44],
};

export const foodSource: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, food = 'fern', since } = mark;
    // Picked food shrinks to 0.37 of its size, stays there for about 1.55 seconds and is whole
    // again at 4.2. This only changes the drawing: react does not look at it.
    const grown = Math.min(1, Math.max(0.37, (world.clock - since) / 4.2));
    const sway = world.calm ? 0 : 0.025 * Math.sin(1.5 * world.clock + x);
    ellipse(surface, x + 3, y + 3, 32, 9, '#4f6a4a38');
    const plant = growing[food];
    if (plant) {
      // The second plant behind is mirrored, sways the other way and keeps its size, so the place
      // never looks bare after picking.
      paintStamp(surface, plant[0], 2, x + 13, y - 3, plant[1] * 0.92, -sway, -1);
      paintStamp(surface, plant[0], 1, x - 10, y + 3, plant[1] * grown, sway);
    } else if (food === 'fish') {
      ellipse(surface, x, y - 2, 33, 15, '#eacda1');
      ellipse(surface, x, y - 2, 29, 12.5, '#83cbb9');
      ellipse(surface, x, y - 1, 22, 9, '#62b5ae');
      fish(surface, x + (world.calm ? 0 : 4 * Math.sin(1.2 * world.clock)), y - 2, 0.1, 0.8 * grown);
    } else {
      // Seeds lie straight on the ground; other food without a plant or pool rests on a pebble, 13
      // units higher.
      if (food !== 'seed') pebble(surface, x, y + 4, 2, 0.92);
      paintFood(surface, food, x, y - (food === 'seed' ? 0 : 13), 1.05 * grown);
    }
    answers(stage, mark, 'food', x, y - 9, 62, 58);
  },
  react(world, mark) {
    const { food } = mark;
    // Drawing falls back to a fern, but a mark without food gives nothing.
    if (!food) return;
    mark.since = world.clock;
    getFood(world, food);
    burst(world, mark.x, mark.y - 9, 6, FOODS[food].colour);
  },
};
