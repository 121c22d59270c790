/*
 * Draws a rain cloud that pours for 4.8 seconds after a touch and hangs pale for the rest of the
 * time. The whole shower is worked out from the time since the touch, so no drop is stored
 * anywhere. Reacting restarts that time and passes the rain on to food and mud nearby; drawing
 * reads the mark and registers the cloud's touch box.
 */
import { stamp } from '../../../lib/page/stamps';
import { ellipse } from '../drawings/shapes';
import { distance } from '../land/bounds';
import { longUntouched } from '../rules/landmark';
import { answers, type Ways } from './ways';

const falls = 4.8;

const skies = { dark: ['#8fa6b0', '#a9bdc4', '#c9d8da'], light: ['#c3d3d2', '#e2ebe4', '#fbfdf5'] } as const;

const cloud = stamp<keyof typeof skies>({ left: -42, right: 42, top: -23, bottom: 19 }, (surface, look) => {
  const [shade, body, light] = skies[look];
  for (const [x, y, rx, ry] of [[-22, 5, 17, 11], [22, 5, 18, 11], [0, 6, 28, 11]] as const) ellipse(surface, x, y, rx, ry, shade);
  for (const [x, y, rx, ry] of [[-20, 1, 16, 11], [20, 1, 17, 11], [-2, -6, 20, 15]] as const) ellipse(surface, x, y, rx, ry, body);
  for (const [x, y, rx, ry] of [[-23, -3, 9, 6], [-7, -12, 11, 7], [15, -4, 8, 5]] as const) ellipse(surface, x, y, rx, ry, light);
});

const droplet = stamp<number>({ left: -3, right: 3, top: -4, bottom: 4 }, (surface) => {
  ellipse(surface, 0, 0, 2.2, 3.6, '#7fb6c6');
  ellipse(surface, -0.6, 0.6, 0.8, 1.4, '#e3f6f6');
});

export const rain: Ways = {
  draw(stage, mark) {
    const { surface, world } = stage;
    const { x, y, since } = mark;
    const { clock, calm } = world;
    const age = clock - since;
    const top = y - 100;
    if (age < falls) {
      // Fades in over a third of a second and out over the last half: age 0.2 gives 0.6, age 4.6
      // gives 0.4.
      const strength = Math.min(1, 3 * age, 2 * (falls - age));
      surface.globalAlpha = strength;
      ellipse(surface, x, y + 28, 132, 71, '#4a6d7a2e');
      surface.strokeStyle = '#d9f0f3cc';
      surface.lineWidth = 1.5;
      surface.lineCap = 'round';
      surface.beginPath();
      for (let drop = 0; drop < (calm ? 28 : 78); drop++) {
        // Golden ratio steps spread the drops evenly without chance, so each keeps its column from
        // frame to frame. Drop 1 stands at x - 147 + 181.7.
        const left = x - 147 + ((drop * 0.618034) % 1) * 294;
        const down = ((drop * 0.381966 * 7) % 1) * 252 + (calm ? 0 : 255 * age);
        // Wraps a drop back to the top after 252 units. Drop 1 starts 169.8 down, and at age 1 its
        // 424.8 becomes 172.8.
        const at = top + (down % 252);
        surface.moveTo(left, at);
        surface.lineTo(left - 2.4, at + 11);
      }
      surface.stroke();
      // Later drawing shares this surface, so the fade must not stay on it.
      surface.globalAlpha = 1;
    }
    const drift = calm ? 0 : 4 * Math.sin(0.5 * clock + x);
    cloud(surface, x + drift, top, age < falls ? 'dark' : 'light');
    for (const [dx, dy] of [[-13, 21], [1, 25], [14, 20]] as const) {
      const hang = calm ? 0 : 2 * Math.sin(2 * clock + dx);
      droplet(surface, x + drift + dx, top + dy + hang, 0);
    }
    answers(stage, mark, 'rain', x, top, 74, 62);
  },
  react(world, mark) {
    const { clock, near, senses } = world;
    mark.since = clock;
    senses.sound('rain');
    for (const other of near.landmarks) {
      if (distance(other, mark) > 250) continue;
      if (other.kind === 'food') other.since = longUntouched;
      if (other.kind === 'mud') Object.assign(other, { active: true, since: clock });
    }
    senses.hint('Rain fills the muddy hollows. Look for dinosaur tracks.');
  },
};
