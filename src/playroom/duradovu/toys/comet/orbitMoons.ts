/** Small moons that really fly around a planet. Each one chimes as it passes the ring's top: together they make a music of their own. */
import { clamp } from '../../../../lib/clamp';
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { disc, glow, stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

const { peach, rose, honey, sky, leaf, violet, cream } = inks;
const planet: readonly Piece[] = [
  [peach[2], oval(0, 0, 36)],
  [peach[1], 'M20 -30A36 36 0 1 0 -8 35Q30 16 20 -30Z'],
  [peach[0], 'M-32 -10Q-10 -2 18 -14M-34 8Q-8 16 20 4', 5],
];
const colours = [honey[1], sky[1], rose[1], leaf[1], violet[0]] as const;
const most = colours.length;
/**
 * Sets both the pull, strength / far², and the speed that balances it, √(strength / far). At the
 * drawn ring, 74 away, that speed is √(900000 / 74), about 110 a second. Launching, throwing and
 * updating must share this one value, or moons would no longer settle into round paths.
 */
const strength = 900_000;

interface Moon extends Point {
  vx: number;
  vy: number;
  number: number;
  held: boolean;
}

/**
 * A press or a carry launches a moon, a throw sets its speed again, and the update alone moves it
 * unless a hand holds it. The array stays in order of launch, which is how the oldest is found.
 */
export const orbitMoons: MakeToy = (stage) => {
  const at = { x: stage.width * (stage.wide ? 0.8 : 0.62), y: stage.wide ? stage.floor - 140 : Math.max(stage.floor - 262, stage.ceiling + 252) };
  const moons: Moon[] = [];
  let made = 0;
  let bounce = 0;

  // Numbers go round from 0 to 4 and the oldest moon leaves first, so the moons in the array never
  // share a colour or a chime. The sixth launch, for example, removes number 0 and takes that
  // number itself.
  function launch(from: Point, speed?: Point) {
    if (moons.length === most) {
      const oldest = moons.shift()!;
      stage.sparkle(oldest, colours[oldest.number]!, 12);
    }
    const number = made % most;
    made += 1;
    // The floor of 54 keeps the divisions below from meeting zero when a moon starts at the
    // planet's centre, and holds the starting speed to about 129.
    const far = Math.max(54, Math.hypot(from.x - at.x, from.y - at.y));
    const round = Math.sqrt(strength / far);
    const [dx, dy] = [(from.x - at.x) / far, (from.y - at.y) / far];
    // Turning the outward direction by a quarter gives a path along the ring: a moon right of the
    // planet starts straight down, which is clockwise on the screen.
    const moon: Moon = { ...from, vx: -dy * round, vy: dx * round, number, held: false };
    if (speed) throwMoon(moon, speed);
    moons.push(moon);
    stage.note(number, from);
    return moon;
  }
  function throwMoon(moon: Moon, speed: Point) {
    const far = Math.max(54, Math.hypot(moon.x - at.x, moon.y - at.y));
    const round = Math.sqrt(strength / far);
    // Positive when the throw runs clockwise around the planet, negative when it runs the other
    // way. A drop without speed gives 0 and counts as clockwise.
    const across = speed.x * -(moon.y - at.y) + speed.y * (moon.x - at.x);
    // However a child throws it, it finds its way around.
    const way = across < 0 ? -1 : 1;
    // Direction comes from the throw, but speed comes mostly from the orbit. A tenth of the hand's
    // speed is added, at most 40 each way: 600 would give 60 and is cut to 40.
    moon.vx = (-(moon.y - at.y) / far) * round * way + clamp(speed.x * 0.1, -40, 40);
    moon.vy = ((moon.x - at.x) / far) * round * way + clamp(speed.y * 0.1, -40, 40);
  }

  // While held is set, the update leaves the moon alone, so the hand can place it without the pull
  // working against it.
  const hold = (moon: Moon) => {
    moon.held = true;
    return {
      move: (to: Point) => void Object.assign(moon, to),
      drop(_: Point, speed: Point) {
        moon.held = false;
        throwMoon(moon, speed);
        stage.note(moon.number, moon);
      },
    };
  };

  return {
    // Starts 62, 73, 84, 95 or 106 to the right, always between the 52 and 108 where the leash
    // does nothing.
    play: () => void launch({ x: at.x + 62 + (made % most) * 11, y: at.y }),
    carry: (from) => hold(launch(from)),
    update(seconds) {
      bounce = Math.max(0, bounce - seconds * 2);
      for (const moon of moons) {
        if (moon.held) continue;
        const before = moon.x - at.x;
        const steps = 3;
        // Three small steps for each frame keep a tight curve round. The speed changes before the
        // place does, and swapping the two would make orbits drift outwards.
        for (let step = 0; step < steps; step += 1) {
          const [dx, dy] = [at.x - moon.x, at.y - moon.y];
          const far = Math.max(48, Math.hypot(dx, dy));
          const pull = (strength / (far * far)) * (seconds / steps);
          moon.vx += (dx / far) * pull;
          moon.vy += (dy / far) * pull;
          // None is ever lost.
          const leash = far > 108 ? (far - 108) * 9 * (seconds / steps) : far < 52 ? (far - 52) * 60 * (seconds / steps) : 0;
          // The leash is zero between 52 and 108 from the centre. Farther out it is positive and
          // draws the moon in, at 118 by 90 a second; closer in it is negative and pushes out.
          moon.vx += (dx / far) * leash;
          moon.vy += (dy / far) * leash;
          moon.x += moon.vx * (seconds / steps);
          moon.y += moon.vy * (seconds / steps);
        }
        // A change of side while above the planet means that the top was passed during this frame.
        // The same change below the planet stays silent.
        if (moon.y < at.y && Math.sign(before) !== Math.sign(moon.x - at.x)) {
          // The rates are 0, 2, 4, 7 and 9 semitones up, a pentatonic scale, so moons that chime
          // together still agree.
          stage.sound('glass', { x: moon.x, volume: 0.26, rate: [1, 1.1225, 1.2599, 1.4983, 1.6818][moon.number]! });
          bounce = 1;
        }
      }
    },
    drawBehind(surface) {
      surface.save();
      surface.translate(at.x, at.y);
      glow(surface, 0, 0, 92, peach[1], 0.4);
      stroke(surface, `${cream[1]}44`, 2);
      surface.beginPath();
      surface.arc(0, 0, 74, 0, 2 * Math.PI);
      surface.stroke();
      surface.scale(1 + bounce * 0.05, 1 + bounce * 0.05);
      draw(surface, planet);
      surface.restore();
      // Drawn after the restore, so it needs stage coordinates and does not swell with the planet.
      // It marks the spot where moons chime and grows from 4 to 8 when one does.
      disc(surface, at.x, at.y - 74, 4 + bounce * 4, honey[0]);
      for (const { x, y, number, vx, vy, held } of moons) {
        if (!held) {
          stroke(surface, `${colours[number]!}66`, 9);
          surface.beginPath();
          surface.moveTo(x, y);
          // The tail reaches back over 0.16 seconds of travel, about 18 long at ring speed.
          surface.lineTo(x - vx * 0.16, y - vy * 0.16);
          surface.stroke();
        }
        glow(surface, x, y, 26, colours[number]!, 0.7);
        disc(surface, x, y, 11, colours[number]!);
        disc(surface, x - 3, y - 3.5, 3.6, '#FFFFFFAA');
      }
    },
    touch(to) {
      const moon = moons.find((one) => near(to, one, 26));
      // Moons are looked for before the planet, so one passing in front of it can still be caught.
      if (moon) return { hold: () => hold(moon), tap: () => (stage.note(moon.number + 2, moon), stage.sparkle(moon, colours[moon.number]!, 9)) };
      return near(to, at, 42) ? { tap: () => void launch({ x: at.x + 62 + (made % most) * 11, y: at.y }) } : undefined;
    },
  };
};
