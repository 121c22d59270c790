/*
 * Draws a mud hollow that turns from dry to wet when tapped. The ground is painted in lay and the
 * touch target set in draw, both from the same mark, and mark.active chooses the look.
 */
import { stamp } from '../../../lib/page/stamps';
import { ellipse } from '../drawings/shapes';
import { burst, ripple } from '../rules/world';
import { answers, type Ways } from './ways';

/**
 * The stamp below reaches 4 units past rx and 3 past ry, to 45 and 25, just inside its bounds of
 * 46 and 26. Larger radii need larger bounds.
 */
export const mudSize = { rx: 41, ry: 22 };

const hollow = stamp<'wet' | 'dry'>({ left: -46, right: 46, top: -26, bottom: 26 }, (surface, state) => {
  const wet = state === 'wet';
  ellipse(surface, 0, 0, mudSize.rx + 4, mudSize.ry + 3, wet ? '#b08b64' : '#cdb086');
  ellipse(surface, 1, 1, mudSize.rx - 1, mudSize.ry - 1.5, wet ? '#7f6250' : '#b99a73');
  if (wet) {
    ellipse(surface, -3, -2, mudSize.rx - 11, mudSize.ry - 8, '#957a63');
    ellipse(surface, -12, -6, 12, 3, '#d9cfb6aa');
    ellipse(surface, 12, 5, 7, 1.8, '#c3b59c88');
  } else for (const [x, y] of [[-16, -3], [4, 4], [17, -5]] as const) ellipse(surface, x, y, 7, 2, '#a6865f');
});

export const mud: Ways = {
  lay: ({ surface }, { x, y, active }) => hollow(surface, x, y, active ? 'wet' : 'dry'),
  draw: (stage, mark) => answers(stage, mark, 'mud', mark.x, mark.y, 88, 54),
  react(world, mark) {
    // A further tap splashes again but leaves the mud wet.
    mark.active = true;
    mark.since = world.clock;
    ripple(world, mark.x, mark.y, 0.75);
    burst(world, mark.x, mark.y, 12, '#b19b70');
    world.senses.sound('mud');
    world.senses.hint('Splash! Watch for footprints when a dinosaur walks past.');
  },
};
