/** An elephant of thin leather. It walks through whatever lies on the cloth, and greets at the end. */
import { draw, oval, type Piece, type Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { near, type MakeToy } from '../../stage';
import { theatreOf, type Puppet } from './theatre';

const dark = '#4A3566';
const body: readonly Piece[] = [
  [dark, 'M-42 18V-8Q-40 -40 0 -42Q26 -42 32 -30Q56 -40 62 -12Q62 2 50 6H34L30 18Z'],
  ['#DC7088', 'M-26 -38Q0 -46 18 -38L20 -8Q0 0 -26 -8Z'],
  ['#FBC95A', `${oval(-16, -22, 4)}${oval(-2, -24, 4)}${oval(12, -22, 4)}`],
  ['#FFE9B0', oval(46, -20, 3)],
];
const ear: readonly Piece[] = [['#6B4F8C', 'M34 -34Q16 -34 20 -10Q26 4 38 -6Q44 -22 34 -34Z']];

export const elephantPuppet: MakeToy = (stage) => {
  const theatre = theatreOf(stage);
  // Where it is walking to, or undefined when it isn't walking.
  let walksTo: number | undefined;
  // How far the legs have swung. It grows with distance, not time, so the feet stand still when
  // the elephant does.
  let steps = 0;
  let trunk = 0;
  let greets = 0;
  let hand = false;

  const puppet: Puppet = {
    x: -theatre.cloth.width * 0.2, y: 62, way: 1,
    draw(surface: Surface) {
      surface.strokeStyle = dark;
      surface.lineWidth = 12;
      surface.lineCap = 'butt';
      surface.beginPath();
      for (const [index, x] of [-34, -18, 10, 25].entries()) {
        surface.moveTo(x, 8);
        surface.lineTo(x + Math.sin(steps + index * 2.4) * 7, 40);
      }
      surface.stroke();
      surface.lineCap = 'round';
      surface.lineWidth = 10;
      surface.beginPath();
      surface.moveTo(57, -12);
      // At trunk 0 the tip hangs at 28; at 1 it is raised to -46, above the head.
      surface.quadraticCurveTo(72, 10 - trunk * 34, 66 + trunk * 14, 28 - trunk * 74);
      surface.stroke();
      surface.lineWidth = 3.5;
      surface.beginPath();
      surface.moveTo(-42, -16);
      surface.quadraticCurveTo(-54, -6, -50 + Math.sin(stage.time * 4) * 5, 8);
      surface.stroke();
      draw(surface, body);
      surface.save();
      // Moves the origin to the ear's root, turns, and moves back, so the ear flaps from where it
      // is attached.
      surface.translate(34, -30);
      surface.rotate(Math.sin(stage.time * 3) * 0.12 + trunk * 0.3);
      surface.translate(-34, 30);
      draw(surface, ear);
      surface.restore();
    },
  };
  // The curtain draws whatever is in this list, in order. The peacock takes the first entry for
  // the elephant, so this one has to be added before it.
  theatre.puppets.push(puppet);

  function greet() {
    greets = 1.1;
    const at = theatre.shadowOf(puppet);
    stage.sound('trumpet', { x: at.x, rate: 1.15 - theatre.lamp.close * 0.35 });
    stage.note(0, at, 0.4);
  }
  const hold = () => {
    hand = true;
    // Taking hold calls off the walk, or update() would drag the puppet away from the finger. A
    // walk cut short ends without a greeting.
    walksTo = undefined;
    return {
      move(to: Point) {
        const next = theatre.puppetAt(to);
        // Moves of 0.8 or less don't turn it around, so a trembling finger can't make it flip.
        if (Math.abs(next.x - puppet.x) > 0.8) puppet.way = Math.sign(next.x - puppet.x);
        steps += Math.abs(next.x - puppet.x) * 0.12;
        Object.assign(puppet, next);
      },
      drop: () => void (hand = false),
    };
  };

  return {
    // Crosses to the other side: from the right half it goes to -0.26 of the width, otherwise to
    // 0.26.
    play: () => void (walksTo = (puppet.x > 0 ? -0.26 : 0.26) * theatre.cloth.width),
    carry: hold,
    update(seconds) {
      greets = Math.max(0, greets - seconds);
      trunk += ((greets ? 1 : 0) - trunk) * Math.min(1, seconds * 9);
      // Let go in the air, it sinks back to the ground.
      if (!hand) puppet.y += (62 - puppet.y) * Math.min(1, seconds * 5);
      if (walksTo === undefined) return;
      const left = walksTo - puppet.x;
      // Math.sign gives 0 at the goal, and the curtain scales by way, which would squash the
      // shadow to nothing. Hence the 1.
      puppet.way = Math.sign(left) || 1;
      // The last step is only as long as what is left, so it never walks past the goal.
      const step = Math.min(Math.abs(left), 74 * seconds);
      puppet.x += step * puppet.way;
      const before = Math.floor(steps / Math.PI);
      steps += step * 0.16;
      // A footfall each time the legs pass a multiple of pi, roughly every 20 of walking, with two
      // pitches taking turns.
      if (Math.floor(steps / Math.PI) !== before) stage.sound('marimba', { x: theatre.shadowOf(puppet).x, volume: 0.3, rate: before % 2 ? 0.3746 : 0.5 });
      // The distance was measured before this step, so arrival is noticed one update later.
      if (Math.abs(left) > 1) return;
      walksTo = undefined;
      greet();
    },
    // The finger meets the shadow, not the puppet, so both the place and the reach follow the
    // shadow's size.
    touch: (at) => (near(at, theatre.shadowOf(puppet), 52 * theatre.size()) ? { hold, tap: greet } : undefined),
  };
};
