/*
 * A spring that a touch opens or closes. The active flag says which way the water is going, and
 * update moves the level after it; the pool, the jet and the rock are all drawn from that level.
 * The pool is laid on the ground under the animals, while the jet and rock are drawn with the
 * other landmarks. Opening it may also call one thirsty animal.
 */
import { ellipse, pebble } from '../drawings/shapes';
import { distance, nearest } from '../land/bounds';
import { landNear, setRoute } from '../rules/routes';
import { answers, type Ways } from './ways';

export const spring: Ways = {
  lay({ surface, world }, { x, y, level }) {
    if (level > 0.03) {
      const radius = 46 * level;
      ellipse(surface, x, y, radius * 1.14, radius * 0.5, '#eacda1');
      ellipse(surface, x, y, radius, radius * 0.42, '#83cbb9');
      ellipse(surface, x + 2, y + 1, radius * 0.72, radius * 0.28, '#62b5ae');
      surface.lineCap = 'round';
      surface.strokeStyle = '#e9fff3';
      surface.lineWidth = 1.6;
      // Runs from 0 to 1 about every 1.4 seconds; the ring widens as it fades, so its restart at
      // full strength is small.
      const wave = world.calm ? 0.5 : (world.clock * 0.7) % 1;
      surface.globalAlpha = 1 - wave;
      surface.beginPath();
      surface.ellipse(x, y, radius * (0.25 + 0.6 * wave), radius * (0.1 + 0.25 * wave), 0, 0, 2 * Math.PI);
      surface.stroke();
      surface.globalAlpha = 1;
    }
  },
  draw(stage, mark) {
    const { surface } = stage;
    const { x, y, level } = mark;
    if (level > 0.03) {
      surface.lineCap = 'round';
      surface.strokeStyle = '#c9f2e4';
      surface.lineWidth = 4.5 * level;
      surface.beginPath();
      surface.moveTo(x + 36, y - 22);
      surface.quadraticCurveTo(x + 14, y - 34, x + 4, y - 1);
      surface.stroke();
    }
    pebble(surface, x + 44, y - 8, 1, 0.92);
    pebble(surface, x + 31, y + 1, 2, 0.5);
    ellipse(surface, x + 38, y - 21, 7, 3.6, '#5b6b66');
    // The rock that holds the water back.
    pebble(surface, x + 14 - 23 * level, y + 7 + 5 * level, 0, 0.74);
    answers(stage, mark, 'spring', x + 9, y - 8, 116, 62);
  },
  react(world, mark) {
    const { near, senses, clock } = world;
    mark.active = !mark.active;
    mark.since = clock;
    senses.sound(mark.active ? 'spring' : 'stone');
    if (!mark.active) {
      for (const animal of near.animals) {
        // Animals on their way to another spring keep their goal.
        if (animal.thirst !== mark) continue;
        animal.thirst = undefined;
        animal.goal = undefined;
      }
      return senses.hint('The rock blocks the spring again.');
    }
    senses.hint('Water fills the pool. Watch for a thirsty dinosaur.');
    const thirsty = nearest(near.animals, mark, (animal) => !animal.young && !animal.crossing && !animal.feed && distance(animal, mark) <= 300);
    // Thirst is set only if a route could be set. It holds this very landmark, which is what
    // closing the spring compares.
    if (thirsty && setRoute(thirsty, landNear(mark.x - 56, mark.y + 15, 46))) thirsty.thirst = mark;
  },
  update(_, mark, seconds) {
    // Filling or draining takes a little over a second. The limits keep the level from 0 to 1 even
    // after a long frame.
    mark.level = Math.min(1, Math.max(0, mark.level + (mark.active ? 0.95 : -0.95) * seconds));
  },
};
