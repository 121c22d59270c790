/*
 * Draws a cycad with three pods that hang, fall or are gone, depending on its active flag and
 * level. A touch starts the fall and the swaying together, since both are timed from the same
 * moment.
 */
import { pod } from '../drawings/paintFood';
import { paintStamp } from '../drawings/plants/paintPlant';
import { ellipse } from '../drawings/shapes';
import { burst } from '../rules/world';
import { answers, type Ways } from './ways';

/** A cycad whose pods fall when it is shaken. */
export const shake: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, active, level, since } = mark;
    const age = world.clock - since;
    const sway = age < 0.7 && !world.calm ? (9 * Math.sin(35 * age) * (0.7 - age)) / 50 : 0;
    ellipse(surface, x + 4, y + 1, 30, 8, '#4f6a4a3d');
    paintStamp(surface, 'cycad', 3, x, y, 1.23, sway);
    // Active with any other level means that the pods are gone: they neither hang nor lie on the
    // ground.
    const fallen = active && level === 0;
    for (let seed = 0; seed < 3; seed++) {
      if (!fallen) {
        if (!active) pod(surface, x - 9 + 9 * seed, y - 19 + 3 * (seed % 2), 1.2);
        continue;
      }
      const part = world.calm ? 1 : Math.min(1, age / 0.5);
      const podX = x + (27 + 12 * seed) * part;
      // Squaring makes the fall speed up: the pod is at y - 22 first, y - 13.5 halfway and y + 12
      // on the ground. In calm mode it lies there at once.
      const podY = y - 22 + 34 * part * part;
      pod(surface, podX, podY, 0.5 + 4 * (1 - part));
      answers(stage, mark, 'seedFind', podX, podY, 24, 24);
    }
    answers(stage, mark, 'shake', x - 4, y - 18, 59, 70);
  },
  react(world, mark) {
    mark.active = true;
    mark.level = 0;
    mark.since = world.clock;
    world.senses.sound('seedRattle');
    burst(world, mark.x, mark.y - 36, 16, '#b9c678');
    world.senses.hint('Shake the cycad to drop seed pods.');
  },
};
