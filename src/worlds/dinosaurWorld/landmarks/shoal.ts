/*
 * Four fish that circle on widening ellipses and shy outwards when touched. The first touch
 * scatters them; another within 2.3 seconds picks up a fish.
 */
import { fish as paintFish } from '../drawings/paintFood';
import { getFood } from '../rules/feeding';
import { burst, ripple } from '../rules/world';
import { answers, type Ways } from './ways';

export const shoal: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, active, since } = mark;
    const { clock, calm } = world;
    // The circles are 1.75 times as wide at the moment of a touch and back to normal 1.5 seconds
    // later.
    const shy = 1 + 0.5 * Math.max(0, 1.5 - (clock - since));
    for (let one = 0; one < 4; one++) {
      const angle = (calm ? 0 : (active ? 2 : 1.06) * clock) + 1.8 * one;
      const [rx, ry] = [(13 + 6 * one) * shy, (7 + 2 * one) * shy];
      const [fishX, fishY] = [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
      surface.strokeStyle = '#dffcec55';
      surface.lineWidth = 1;
      surface.beginPath();
      surface.ellipse(fishX, fishY, 11, 4.5, 0, 0, 2 * Math.PI);
      surface.stroke();
      surface.globalAlpha = 0.86;
      // The angle comes from the direction of movement along the ellipse, so each fish faces the
      // way it swims.
      paintFish(surface, fishX, fishY, Math.atan2(ry * Math.cos(angle), -rx * Math.sin(angle)), 0.5);
      surface.globalAlpha = 1;
    }
    answers(stage, mark, 'fish', x, y, 78, 53);
  },
  react(world, mark) {
    // Has to be worked out before the time of the last touch is overwritten below, or every touch
    // would count as the second.
    const again = world.clock - mark.since < 2.3;
    mark.active = true;
    mark.since = world.clock;
    world.senses.sound('fin');
    for (let wave = 0; wave < 4; wave++) ripple(world, mark.x - 24 + 16 * wave, mark.y, 0.5);
    burst(world, mark.x, mark.y, 13, '#beebd7');
    if (again) getFood(world, 'fish');
    else world.senses.hint('The fish scatter. Tap the shoal again to pick up a fish.');
  },
};
