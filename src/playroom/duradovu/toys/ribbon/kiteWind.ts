/** A kite that climbs on every breath, and tugs at whoever holds its string. */
import { clamp } from '../../../../lib/clamp';
import { draw, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

const { sky, honey, rose, cream } = inks;
const kite: readonly Piece[] = [
  [honey[1], 'M0 -40L32 0L0 40L-32 0Z'],
  [rose[1], 'M0 -40L32 0H0Z'],
  [sky[1], 'M-32 0H0V40Z'],
  [cream[1], 'M-30 0Q0 -15 30 0M0 -38V38', 2.4],
];

export const kiteWind: MakeToy = (stage) => {
  // Height runs downwards, so low is the larger number and high the smaller. Lift goes between
  // them: 0 is low, 1 is high.
  const low = stage.floor - 70;
  const high = stage.ceiling + (stage.wide ? 60 : 240);
  const kites = { x: stage.width * 0.66, y: low - 60, vx: 0, vy: 0 };
  let lift = 0.34;
  let loops = 0;
  let turn = 0;
  let hand: Point | undefined;

  function blow(way: number) {
    stage.wind = way * 0.9;
    stage.sound('blow');
    // From rest at 0.34 one breath gives 0.70, and a second reaches the cap if it follows within
    // about 1.2 seconds, before too much lift is lost. The cap gives exactly 1, which the test for
    // a loop below relies on.
    lift = Math.min(1, lift + 0.36);
    stage.note(Math.round(lift * 6), kites);
    stage.friend.cheer(0.6);
    // Up there it can do more than fly.
    if (lift === 1 && loops <= 0) {
      // Seconds of looping left. Another breath can't start a new loop until this has run out.
      loops = 1;
      for (let note = 0; note < 6; note += 1) stage.later(note * 130, () => stage.note([5, 7, 9, 10, 9, 7][note]!, kites, 0.4));
    }
  }

  const hold = (at: Point) => {
    hand = at;
    return {
      move: (to: Point) => void (hand = to),
      drop(_: Point, speed: Point) {
        hand = undefined;
        // The reverse of the height worked out in update(): let go halfway between low and high,
        // the kite gets lift 0.5 and stays about there instead of darting off. Below 0.34,
        // update() raises it again.
        lift = clamp((low - kites.y) / (low - high), 0, 1);
        Object.assign(kites, { vx: speed.x * 0.5, vy: speed.y * 0.5 });
      },
    };
  };

  return {
    // Blows towards the middle, so repeated play doesn't push the kite ever further to one side.
    play: () => blow(kites.x > stage.width / 2 ? -1 : 1),
    carry: hold,
    update(seconds) {
      // A full lift of 1 takes about 13 seconds to sink back to 0.34.
      lift = Math.max(0.34, lift - seconds * 0.05);
      loops = Math.max(0, loops - seconds);
      // The loop is added to the target, not to the kite. Both offsets are 0 when loops is 1 and
      // when it is 0, so the circle starts and ends at the usual place; halfway through, the
      // target hangs 92 lower.
      const circle = loops > 0 ? 46 : 0;
      const to = hand ?? {
        x: stage.width * 0.58 + Math.sin(stage.time * 0.7) * 46 * lift + stage.wind * 60 + Math.sin(loops * 2 * Math.PI) * circle,
        y: low + (high - low) * lift + Math.sin(stage.time * 1.5) * 12 * lift + (1 - Math.cos(loops * 2 * Math.PI)) * circle,
      };
      // In the hand the spring is stiffer and the drag below stronger, so the kite keeps close to
      // the finger. Free, it floats after its target.
      const pull = hand ? 60 : 14;
      kites.vx += (to.x - kites.x) * pull * seconds;
      kites.vy += (to.y - kites.y) * pull * seconds;
      // An exponential slows the kite equally over the same time, whatever the frame length.
      const drag = Math.exp(-seconds * (hand ? 12 : 4));
      kites.vx *= drag;
      kites.vy *= drag;
      kites.x += kites.vx * seconds;
      kites.y += kites.vy * seconds;
      turn += (kites.vx * 0.0035 + 0.1 + loops * 2 * Math.PI - turn) * Math.min(1, seconds * 8);
    },
    drawBehind(surface) {
      const { x, y } = stage.friend;
      stroke(surface, `${cream[1]}BB`, 1.6);
      surface.beginPath();
      surface.moveTo(x + 18, y - 40);
      // The string sags by up to 26 at lift 0 and not at all at lift 1.
      surface.quadraticCurveTo((x + kites.x) / 2, Math.max(y - 40, kites.y) + 26 * (1 - lift), kites.x, kites.y);
      surface.stroke();
      surface.save();
      surface.translate(kites.x, kites.y);
      surface.rotate(turn);
      for (const [index, colour] of [rose[2], honey[2], sky[2]].entries()) {
        const sway = Math.sin(stage.time * 6 - index) * 7 - kites.vx * 0.03;
        stroke(surface, colour, 5);
        surface.beginPath();
        surface.moveTo(0, 38 + index * 17);
        surface.quadraticCurveTo(sway, 46 + index * 17, sway * 0.5, 55 + index * 17);
        surface.stroke();
      }
      draw(surface, kite);
      surface.restore();
    },
    // A tap blows the kite away from the finger: touched on its left side, it goes right.
    touch: (at) => (near(at, kites, 40) ? { hold, tap: () => blow(at.x < kites.x ? 1 : -1) } : undefined),
  };
};
