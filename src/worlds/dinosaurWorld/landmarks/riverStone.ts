/*
 * A stone that can be tapped or dragged into a throw. While it flies or is dragged, that place is
 * drawn instead of its own; its own x and y stay as they are, which is how it returns home after
 * landing. The throw starts the flight, and update ends it with a splash or a click.
 */
import { stamp } from '../../../lib/page/stamps';
import { ellipse } from '../drawings/shapes';
import type { Point } from '../land/bounds';
import { riverY } from '../land/river';
import { wetness } from '../land/wetness';
import type { Landmark } from '../rules/landmark';
import { burst, ripple, type World } from '../rules/world';
import { answers, type Ways } from './ways';

const flies = 0.36;
/**
 * For this many seconds after landing the stone is neither drawn nor open to touch.
 */
const comesBack = 0.38;

const smooth = stamp<number>({ left: -11, right: 11, top: -8, bottom: 8 }, (surface) => {
  ellipse(surface, 0, 0, 10, 7.2, '#98948c');
  ellipse(surface, -1.2, -1.4, 8, 5, '#b9b4a6');
  ellipse(surface, -3, -2.8, 3.4, 1.7, '#e0dccb');
});

export function throwStone(world: World, mark: Landmark, to: Point) {
  // Must be read before the drag is cleared, so that a dragged stone flies from where the finger
  // left it and a tapped one from home.
  const from = mark.drag ?? { x: mark.x, y: mark.y };
  mark.flight = { start: world.clock, from, to };
  mark.drag = undefined;
  world.senses.sound('fx/pebble', 0, mark);
}

export const riverStone: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { flight, drag, size = 9, since } = mark;
    let { x, y } = mark;
    let rise = 0;
    if (flight) {
      const part = Math.min(1, (world.clock - flight.start) / flies);
      x = flight.from.x + (flight.to.x - flight.from.x) * part;
      y = flight.from.y + (flight.to.y - flight.from.y) * part;
      // Zero at both ends and 42 at the middle of the flight, 0.18 seconds in.
      rise = world.calm ? 0 : 42 * Math.sin(Math.PI * part);
    } else if (drag) {
      ({ x, y } = drag);
      rise = 7;
    } else if (world.clock - since < comesBack) return;
    ellipse(surface, x + 2, y + 0.5 * size, size * 1.05, size * 0.42, '#4f5a4a44');
    smooth(surface, x, y - rise, 0, size / 10);
    if (!flight) answers(stage, mark, 'riverStone', x, y, Math.max(40, 2 * size + 14), 40);
  },
  react: (world, mark) => throwStone(world, mark, { x: mark.x + 8, y: riverY(mark.x + 8) }),
  update(world, mark) {
    const { flight, size = 9 } = mark;
    if (!flight || world.clock - flight.start < flies) return;
    const { to } = flight;
    mark.flight = undefined;
    mark.since = world.clock;
    // From 1 upwards the place counts as dry: a lower click, with no ripple or splash.
    if (wetness(to.x, to.y) >= 1) return world.senses.sound('fx/pebble', 0, to, { pitch: 0.8 });
    ripple(world, to.x, to.y, size / 9);
    burst(world, to.x, to.y, size, '#d4eee0');
    world.senses.sound(size < 12 ? 'fx/plip' : 'fx/plunk', 0, to);
  },
};
