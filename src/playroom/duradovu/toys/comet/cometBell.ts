/** A heavy bell. Its ring goes out through the room, and whatever it reaches answers. */
import { clamp } from '../../../../lib/clamp';
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { glow, stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

const { honey, sky, violet, cream } = inks;
const bell: readonly Piece[] = [
  [honey[3], 'M-5 0V12H5V0Z'],
  [honey[1], 'M0 8Q22 8 25 40Q26 60 42 74H-42Q-26 60 -25 40Q-22 8 0 8Z'],
  [honey[2], 'M6 8Q22 10 25 40Q26 60 42 74H12Q16 40 6 8Z'],
  [honey[0], 'M-14 26Q-19 44 -22 56', 5],
  [honey[2], 'M-40 70H40', 7],
];
const post: readonly Piece[] = [[violet[2], 'M-48 0V-150Q-48 -166 -30 -166H8', 11], [sky[1], oval(-48, -164, 8)]];
const travels = 420;

export const cometBell: MakeToy = (stage) => {
  const at = { x: stage.width * (stage.wide ? 0.16 : 0.24), y: stage.floor - 158 };
  let angle = 0;
  let speed = 0;
  let clapper = 0;
  let held = false;
  let strikes = 0;
  const waves: { age: number; reached: Set<unknown> }[] = [];
  // The bell hangs from at, and a positive angle swings it to the left, as rotate does on the
  // canvas; hence the minus before the angle.
  const middle = () => ({ x: at.x + Math.sin(-angle) * 56, y: at.y + Math.cos(angle) * 56 });

  function strike(hard: number) {
    strikes += 1;
    stage.note(strikes % 4 === 0 ? -3 : -5, middle(), clamp(hard * 0.16, 0.2, 0.8));
    waves.push({ age: 0, reached: new Set() });
    // Waves leave the list only here: an old one stays, without effect, until a fourth strike
    // pushes it out.
    if (waves.length > 3) waves.shift();
    stage.sparkle({ x: middle().x, y: middle().y + 20 }, honey[0], 6);
  }
  const hold = () => {
    held = true;
    return {
      // The bell points at the finger: 100 to the left and 100 below gives about 0.79. The least
      // height of 20 keeps it from turning over when the finger is above the pivot.
      move: ({ x, y }: Point) => void (angle = clamp(Math.atan2(at.x - x, Math.max(20, y - at.y)), -1, 1)),
      drop: () => void (held = false),
    };
  };

  return {
    everyTap: true,
    // Pushes the way it already swings, so quick taps add up instead of cancelling out.
    play: () => void (speed += speed < 0 ? -5.4 : 5.4),
    carry: hold,
    update(seconds) {
      const before = clapper;
      if (!held) {
        const pulled = stage.magnet && near(stage.magnet, middle(), 190) ? (middle().x - stage.magnet.x) * 0.22 : 0;
        speed += (-Math.sin(angle) * 26 + pulled) * seconds;
        speed *= Math.exp(-seconds * 0.75);
        angle = clamp(angle + speed * seconds, -1.1, 1.1);
      }
      clapper = angle * 1.6;
      const wall = 0.42;
      // Strikes only in the step that carries the clapper past the wall, at an angle of about
      // 0.26, so leaning there doesn't ring on and a small swing is silent.
      if (Math.abs(clapper) > wall && Math.abs(before) <= wall) strike(Math.abs(speed) + 1);
      for (const wave of waves) {
        wave.age += seconds;
        const reach = wave.age * travels;
        for (const body of stage.bodies) {
          const far = Math.hypot(body.x - at.x, body.y - at.y);
          if (far > reach || wave.reached.has(body) || wave.age > 1.4) continue;
          // Marked even while held, so that a thing let go later isn't thrown up by a wave that
          // has already passed it.
          wave.reached.add(body);
          if (!body.held) body.vy -= 190 + Math.random() * 90;
        }
      }
    },
    drawBehind(surface) {
      surface.save();
      surface.translate(at.x, stage.floor + 8);
      draw(surface, post);
      surface.restore();
      for (const { age } of waves) {
        if (age > 1.1) continue;
        stroke(surface, `rgba(255, 233, 176, ${(0.5 * (1 - age / 1.1)).toFixed(2)})`, 5);
        surface.beginPath();
        surface.arc(at.x, at.y + 50, 30 + age * travels, 0, 2 * Math.PI);
        surface.stroke();
      }
      surface.save();
      surface.translate(at.x, at.y);
      surface.rotate(angle);
      glow(surface, 0, 44, 74, honey[0], 0.3);
      surface.save();
      surface.translate(0, 20);
      // The surface is already turned by angle, so only the rest is added; the clapper then hangs
      // at its full 1.6 times the angle.
      surface.rotate(clapper - angle);
      stroke(surface, honey[3], 5);
      surface.beginPath();
      surface.moveTo(0, 0);
      surface.lineTo(0, 56);
      surface.stroke();
      surface.fillStyle = cream[3];
      surface.beginPath();
      surface.arc(0, 60, 9, 0, 2 * Math.PI);
      surface.fill();
      surface.restore();
      draw(surface, bell);
      surface.restore();
    },
    // A tap left of the middle lowers the speed, which drives the bell to the right, away from the
    // finger.
    touch: (to) => (near(to, middle(), 50) ? { hold, everyTap: true, tap: ({ x }) => void (speed += x < middle().x ? -4.6 : 4.6) } : undefined),
  };
};
