/*
 * Shows a patch of sand from which a coiled fossil is brushed free in steps. Each tap moves
 * mark.level on, and the whole drawing follows from that level.
 */
import { stamp } from '../../../lib/page/stamps';
import { ellipse, stroke, type Surface } from '../drawings/shapes';
import { burst } from '../rules/world';
import { answers, type Ways } from './ways';

/** How much the child has brushed free, from 0 to 3. */
const dig = stamp<number>({ left: -46, right: 52, top: -22, bottom: 17 }, (surface: Surface, level) => {
  ellipse(surface, 3, 3, 47, 12, '#8a6f4433');
  ellipse(surface, 0, -3, 44, 16, '#dcb985');
  ellipse(surface, -5, -8, 33, 10, '#efd5a4');
  for (const [x, y] of [[-30, 1], [-16, 6], [25, 3], [36, -3], [8, 7]] as const) ellipse(surface, x, y, 2.2, 1.3, '#c39c68');
  // Untouched sand shows just a small light edge as a hint of what lies below.
  if (!level) return stroke(surface, [[-4, -11], [0, -14], [5, -12]], 3, '#fff3d6');
  ellipse(surface, 0, -7, 7 + 8 * level, 3 + 2 * level + 2, '#b8905e');
  const turns: [number, number][] = [];
  // Each level adds 17 points of 0.37 radians, about 6.29 together, so the spiral gains roughly
  // one full turn per level.
  for (let point = 0; point <= 17 * level; point++) {
    const reach = 1 + 0.28 * point;
    // Height is squeezed to 0.62 to lay the coil flat on the ground.
    turns.push([reach * Math.cos(0.37 * point) - 2, 0.62 * reach * Math.sin(0.37 * point) - 8]);
  }
  stroke(surface, turns, 4.2, '#d8c39d');
  stroke(surface, turns, 2.2, '#fff6df');
  // The ribs beside the coil appear at the last level only.
  if (level < 3) return;
  surface.strokeStyle = '#fff2d4';
  surface.lineWidth = 2.6;
  for (const rib of [0, 1, 2]) {
    surface.beginPath();
    surface.arc(24 + 6 * rib, -7, 8 - rib, -1.25, 1.25);
    surface.stroke();
  }
});

export const fossil: Ways = {
  draw(stage, mark) {
    dig(stage.surface, mark.x, mark.y, mark.level);
    answers(stage, mark, 'fossil', mark.x, mark.y - 8, 91, 58);
  },
  react(world, mark) {
    mark.since = world.clock;
    // Runs 1, 2, 3 and then back to 0, where the sand covers it again.
    mark.level = (mark.level + 1) % 4;
    burst(world, mark.x, mark.y - 6, 13, '#e7c894');
    world.senses.sound('sandBrush');
    world.senses.hint(mark.level === 3 ? 'You uncovered a fossil!' : mark.level ? 'Brush away more sand.' : 'The sand covers the fossil again.');
  },
};
