import { ellipse } from '../drawings/shapes';
import { burst, ripple } from '../rules/world';
import { answers, type Ways } from './ways';

export const mudSize = { rx: 41, ry: 22 };

export const mud: Ways = {
  lay({ surface }, mark) {
    const { x, y, active } = mark;
    ellipse(surface, x, y, mudSize.rx + 4, mudSize.ry + 3, active ? '#b08b64' : '#cdb086');
    ellipse(surface, x + 1, y + 1, mudSize.rx - 1, mudSize.ry - 1.5, active ? '#7f6250' : '#b99a73');
    if (active) {
      ellipse(surface, x - 3, y - 2, mudSize.rx - 11, mudSize.ry - 8, '#957a63');
      ellipse(surface, x - 12, y - 6, 12, 3, '#d9cfb6aa');
      ellipse(surface, x + 12, y + 5, 7, 1.8, '#c3b59c88');
    } else for (const [dx, dy] of [[-16, -3], [4, 4], [17, -5]] as const) ellipse(surface, x + dx, y + dy, 7, 2, '#a6865f');
  },
  draw: (stage, mark) => answers(stage, mark, 'mud', mark.x, mark.y, 88, 54),
  react(world, mark) {
    mark.active = true;
    mark.since = world.clock;
    ripple(world, mark.x, mark.y, 0.75);
    burst(world, mark.x, mark.y, 12, '#b19b70');
    world.senses.sound('mud');
    world.senses.hint('Splash! Watch for footprints when a dinosaur walks past.');
  },
};
