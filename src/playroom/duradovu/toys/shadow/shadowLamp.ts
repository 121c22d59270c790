/** The lamp: nearer to the puppets it makes giants of them, and each touch gives another light, or none. */
import { clamp } from '../../../../lib/clamp';
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { glow } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';
import { theatreOf } from './theatre';

const { honey, earth, peach } = inks;
/** Clay, with a wick: the light that every home knows. */
const diya: readonly Piece[] = [
  [earth[3], oval(0, 14, 20, 5)],
  [peach[3], 'M-34 -4Q-30 18 0 18T34 -4Z'],
  [peach[2], 'M-34 -4Q-30 14 -4 15Q-22 8 -20 -4Z'],
  [earth[3], oval(0, -4, 34, 7)],
  [honey[2], oval(0, -4, 26, 4)],
  [honey[0], oval(-16, 7, 2) + oval(-4, 10, 2) + oval(8, 10, 2) + oval(20, 6, 2)],
];
const flame = new Path2D('M0 -36Q15 -18 10 -7Q6 0 0 0T-10 -7Q-15 -18 0 -36Z');
const colours = ['#FFE9B0', '#FBC0CC', '#BFE8FF', '#CDE7B0'] as const;

export const shadowLamp: MakeToy = (stage) => {
  // The theatre hands every toy of a stage the same `lamp` object, so what `update` writes here
  // also moves and resizes the puppets' shadows.
  const { lamp, cloth } = theatreOf(stage);
  const line = stage.floor + 42;
  // Dragging only sets this goal, and `update` brings the lamp to it. It starts at the lamp's own
  // first values, so nothing moves before a drag.
  let wanted: { x: number; close: number } = { x: 0, close: 0.2 };
  let colour = 0;
  let on = true;
  let lastNote = 0;
  const at = () => ({ x: cloth.x + lamp.x, y: line - lamp.close * 46 });

  function touch() {
    // Counts touches and is never reset. The fourth touch gives 4 % 5 = 4 and darkness, while the
    // colours go round in fours, so the dark falls on a different colour each time.
    colour += 1;
    // Once in a while it is dark, and everybody's eyes shine.
    on = colour % 5 !== 4;
    lamp.colour = colours[colour % colours.length]!;
    stage.sound(on ? 'flame' : 'blow', { x: at().x });
    // A dark lamp lights itself again by one more touch after the delay, unless a touch has lit it
    // by then.
    if (on) stage.note(colour % 5, at());
    else stage.later(1500, () => !on && touch());
  }
  const hold = () => ({
    move({ x, y }: Point) {
      // Height above `line` gives closeness: 45 units up is 0.5, and 90 or more is 1.
      wanted = { x: clamp(x - cloth.x, -cloth.width * 0.45, cloth.width * 0.45), close: clamp((line - y) / 90, 0, 1) };
      const step = Math.round(wanted.close * 6);
      // `move` comes many times in a drag, so a note sounds only when one of the seven steps
      // changes.
      if (step !== lastNote) stage.note(6 - step, at(), 0.3);
      lastNote = step;
    },
  });

  return {
    play: touch,
    carry: hold,
    update(seconds) {
      // The limit of 1 keeps a long frame from overshooting the goal: 0.2 seconds would give 1.8.
      const ease = Math.min(1, seconds * 9);
      lamp.x += (wanted.x - lamp.x) * ease;
      lamp.close += (wanted.close - lamp.close) * ease;
      lamp.shines += ((on ? 1 : 0.06) - lamp.shines) * ease;
      stage.friend.pose.more = 1 - lamp.shines;
    },
    draw(surface) {
      const { x, y } = at();
      surface.save();
      surface.translate(x, y);
      glow(surface, 0, -18, 96, lamp.colour, 0.7 * lamp.shines);
      draw(surface, diya);
      surface.translate(0, -4);
      surface.scale(lamp.shines * (1 + Math.sin(stage.time * 11) * 0.05), lamp.shines * (1 + Math.sin(stage.time * 14) * 0.08));
      surface.rotate(stage.wind * 0.5 + Math.sin(stage.time * 5) * 0.04);
      surface.fillStyle = honey[2];
      surface.fill(flame);
      glow(surface, 0, -11, 13, '#FFFDF8', 1);
      surface.restore();
    },
    touch: (to) => (near(to, at(), 42) ? { tap: touch, hold } : undefined),
  };
};
