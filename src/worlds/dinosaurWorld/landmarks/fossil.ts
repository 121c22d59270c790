import { ellipse, stroke } from '../drawings/shapes';
import { burst } from '../rules/world';
import { answers, type Ways } from './ways';

export const fossil: Ways = {
  draw(stage, mark) {
    const { surface } = stage;
    const { x, y, level } = mark;
    ellipse(surface, x + 3, y + 3, 47, 12, '#8a6f4433');
    ellipse(surface, x, y - 3, 44, 16, '#dcb985');
    ellipse(surface, x - 5, y - 8, 33, 10, '#efd5a4');
    for (const [dx, dy] of [[-30, 1], [-16, 6], [25, 3], [36, -3], [8, 7]] as const) ellipse(surface, x + dx, y + dy, 2.2, 1.3, '#c39c68');
    if (!level) stroke(surface, [[x - 4, y - 11], [x, y - 14], [x + 5, y - 12]], 3, '#fff3d6');
    else {
      ellipse(surface, x, y - 7, 7 + 8 * level, 3 + 2 * level + 2, '#b8905e');
      const turns: [number, number][] = [];
      for (let point = 0; point <= 17 * level; point++) {
        const reach = 1 + 0.28 * point;
        turns.push([x - 2 + reach * Math.cos(0.37 * point), y - 8 + 0.62 * reach * Math.sin(0.37 * point)]);
      }
      stroke(surface, turns, 4.2, '#d8c39d');
      stroke(surface, turns, 2.2, '#fff6df');
    }
    if (level === 3) {
      for (const rib of [0, 1, 2]) {
        surface.strokeStyle = '#fff2d4';
        surface.lineWidth = 2.6;
        surface.beginPath();
        surface.arc(x + 24 + 6 * rib, y - 7, 8 - rib, -1.25, 1.25);
        surface.stroke();
      }
    }
    answers(stage, mark, 'fossil', x, y - 8, 91, 58);
  },
  react(world, mark) {
    mark.since = world.clock;
    mark.level = (mark.level + 1) % 4;
    burst(world, mark.x, mark.y - 6, 13, '#e7c894');
    world.senses.sound('sandBrush');
    world.senses.hint(mark.level === 3 ? 'You uncovered a fossil!' : mark.level ? 'Brush away more sand.' : 'The sand covers the fossil again.');
  },
};
