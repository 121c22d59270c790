/** The moon hangs there to swing on, and hums a lullaby from side to side. */
import { clamp } from '../../../../lib/clamp';
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import { inks } from '../../../../pictures/palette';
import { glow, stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

const { honey, cream } = inks;
const moon: readonly Piece[] = [
  [honey[0], 'M22 -76A72 72 0 1 0 74 30A62 62 0 0 1 22 -76Z'],
  [honey[1], 'M22 -76A62 62 0 0 0 74 30A59.2 59.2 0 0 1 22 -76Z'],
  ['#FBD98A', oval(-42, -12, 7) + oval(-28, 30, 9) + oval(-50, 14, 3.6) + oval(-26, -40, 4)],
];
const lullaby = [4, 2, 3, 1, 4, 5, 3, 0];
const fades = 0.22;

export const moonSwing: MakeToy = (stage) => {
  const pivot = { x: stage.width / 2, y: -60 };
  // Measured so that the middle of the moon hangs 138 above the floor when the angle is 0.
  const length = stage.floor - 138 - pivot.y;
  // The longer the swing, the weaker the pull, so a tall room gets a slower moon.
  const gravity = 1500 / length;
  /** It never leaves the room. */
  const widest = Math.min(0.9, Math.asin(Math.min(1, (stage.width / 2 - 44) / length)));
  let angle = 0.16;
  let speed = 0;
  let held = false;
  let notes = 0;
  const rider = { x: 12, y: 40 };

  const middle = () => ({ x: pivot.x + Math.sin(angle) * length, y: pivot.y + Math.cos(angle) * length });
  function seat() {
    const { x, y } = middle();
    // The rider's place is turned along with the swing: at angle 0 it is 12 to the right of the
    // middle and 40 below. The turn is the same 0.8 of the angle that the moon is drawn with, so
    // both lean together.
    return { x: x + rider.x * Math.cos(angle) + rider.y * Math.sin(angle), y: y + rider.y * Math.cos(angle) - rider.x * Math.sin(angle), turn: -angle * 0.8 };
  }
  // The angle is counted from straight down, positive to the right. A finger above the pivot would
  // give more than a quarter turn, so the height is taken as at least 40 before the result is
  // clamped.
  const pull = (to: { x: number; y: number }) => (angle = clamp(Math.atan2(to.x - pivot.x, Math.max(40, to.y - pivot.y)), -widest, widest));

  const hold = () => {
    held = true;
    return {
      move: (to: { x: number; y: number }) => void pull(to),
      drop(_: unknown, { x }: { x: number }) {
        held = false;
        // A sideways speed divided by the length is a speed in radians: letting go at 600 on a
        // length of 600 gives 1. Hard throws stop at 3.
        speed = clamp(x / length, -3, 3);
        stage.sound('blow', { volume: 0.3 });
      },
    };
  };

  return {
    play() {
      const { friend } = stage;
      if (friend.seat) {
        friend.seat = undefined;
        friend.cheer(0.8);
        return;
      }
      friend.hopTo(pivot.x + 12, () => {
        // The function itself is handed over, not its result, so the seat can be worked out anew
        // while the moon moves.
        friend.seat = seat;
        friend.cheer(1.4);
        speed += 1.5;
        stage.note(5, middle());
      });
    },
    carry(at) {
      pull(at);
      return hold();
    },
    update(seconds) {
      // While a hand holds the moon, pull alone sets the angle. Without this return the swing
      // would work against the finger.
      if (held) return;
      const before = angle;
      speed -= Math.sin(angle) * gravity * seconds * 4;
      speed += stage.wind * 0.9 * seconds;
      // Whoever sits on it keeps it going.
      const quiet = Math.abs(speed) + Math.abs(angle) < (stage.friend.seat ? 0.7 : 0.12);
      // A swing that has become too quiet grows by 0.6 of its speed a second, and any other fades.
      // With speed 0.3 and angle 0.2 the sum is 0.5: that grows with a rider, whose limit is 0.7,
      // and fades without one, where the limit is 0.12.
      speed *= quiet ? 1 + seconds * 0.6 : Math.exp(-seconds * fades);
      angle += speed * seconds;
      if (Math.abs(angle) > widest) {
        angle = clamp(angle, -widest, widest);
        // At the edge it turns back with three tenths of its speed.
        speed *= -0.3;
      }
      // A change of sign means that the moon has just passed the middle, which is when a note is
      // due. Slow passes stay silent.
      if (Math.sign(before) === Math.sign(angle) || Math.abs(speed) < 0.5) return;
      stage.note(lullaby[(notes += 1) % lullaby.length]!, middle(), clamp(Math.abs(speed) * 0.3, 0.1, 0.5));
    },
    drawBehind(surface) {
      const { x, y } = middle();
      glow(surface, x, y, 170, '#FFC6D9', 0.5);
      stroke(surface, `${cream[1]}66`, 2);
      surface.beginPath();
      for (const side of [-1, 1]) {
        surface.moveTo(pivot.x + side * 26, pivot.y);
        surface.lineTo(x + (side < 0 ? -34 : 24) * Math.cos(angle), y - 60);
      }
      surface.stroke();
      surface.save();
      surface.translate(x, y);
      surface.rotate(-angle * 0.8);
      draw(surface, moon);
      surface.restore();
    },
    touch(at) {
      if (!near(at, middle(), 74)) return undefined;
      return {
        hold,
        tap({ x }) {
          // Positive speed goes to the right, so a tap on the left half pushes the moon away from
          // the finger, and one on the right half does the reverse.
          speed += x < middle().x ? 1.4 : -1.4;
          stage.note(4, middle());
          stage.sparkle(middle(), honey[0], 8);
        },
      };
    },
  };
};
