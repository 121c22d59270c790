/** Seven fireflies live in a jar. They come out to play, follow a finger, and go home in a row. */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { disc, glow, stroke } from '../../drawings/light';
import type { Body } from '../../rules/bodies';
import { near, type MakeToy } from '../../stage';

const lights = ['#FFE27A', '#FFC1D0', '#A9F0DD', '#FFE27A', '#BFE8FF', '#D8F59A', '#FFD0A0'] as const;
const glass = new Path2D('M-26 -58H26Q34 -50 33 -38V-8Q33 2 24 2H-24Q-33 2 -33 -8V-38Q-34 -50 -26 -58Z');
const lid = new Path2D('M-24 -70H24V-58H-24Z');

export const fireflyJar: MakeToy = (stage) => {
  const jar = { x: stage.width * (stage.wide ? 0.68 : 0.64), y: stage.floor + 40 };
  // Fireflies start from this point and come home to it, just above the glass.
  const mouth = { x: jar.x, y: jar.y - 66 };
  let out: Body[] = [];
  // Counts the fireflies in the jar. It goes down as one leaves and up as one returns, and the
  // lid, the glow and the little lights in the glass follow it.
  let inside = lights.length;
  let opens = 0;
  let home = false;
  let hand: Point | undefined;

  function drawFly(surface: Surface, colour: string, age: number) {
    const bright = 0.65 + 0.35 * Math.sin(age * 5);
    glow(surface, 0, 0, 34, colour, bright);
    surface.fillStyle = '#FFFFFFAA';
    surface.beginPath();
    const beat = Math.abs(Math.sin(age * 40));
    surface.ellipse(-6, -6, 7 * beat + 2, 4, 0.6, 0, 2 * Math.PI);
    surface.ellipse(6, -6, 7 * beat + 2, 4, -0.6, 0, 2 * Math.PI);
    surface.fill();
    disc(surface, 0, 0, 6, colour);
    disc(surface, 0, -5, 3.6, '#51495A');
  }

  function release() {
    home = false;
    stage.sound('pop', { x: jar.x, rate: 0.6 });
    lights.forEach((colour, number) =>
      stage.later(number * 140, () => {
        inside -= 1;
        stage.note(number, mouth, 0.4);
        out.push(
          stage.add({
            ...mouth, vx: (number - 3) * 50, vy: -260, radius: 12, weight: 0, light: 0.5,
            draw: (surface, { age }) => drawFly(surface, colour, age + number),
            moved(fly, seconds) {
              // Every firefly has its own pace and starting point on the wandering path, so they
              // do not fly in a clump.
              const turn = fly.age * (0.5 + number * 0.07) + number * 2.2;
              // Going home comes before the finger, and the finger before wandering. Home and hand
              // are shared by the whole swarm, so one change turns them all on their next step.
              const to = home ? mouth : (hand ?? { x: stage.width * (0.5 + Math.sin(turn) * 0.4), y: stage.floor - (stage.floor - stage.ceiling) * (0.42 + Math.sin(turn * 1.7) * 0.28) });
              // The stronger pull on the way home keeps the swarm from missing the mouth of the
              // jar too often, as the flutter below goes on pushing at 260.
              const pull = home ? 26 : hand ? 13 : 5;
              fly.vx += ((to.x - fly.x) * pull + Math.sin(fly.age * 7 + number) * 260) * seconds;
              fly.vy += ((to.y - fly.y) * pull + Math.cos(fly.age * 6 + number * 2) * 260) * seconds;
              fly.turn = fly.vx * 0.002;
              // Coming close to the mouth counts only on the way home, and only after a second in
              // the air. Otherwise one that had just left would be swallowed where it started.
              if (!home || !near(fly, mouth, 26) || fly.age < 1) return;
              fly.gone = true;
              inside += 1;
              // The count has already gone up, so the first one home plays 6 and the last plays 0,
              // a scale going down.
              stage.note(lights.length - inside, mouth, 0.4);
            },
            tapped(fly) {
              stage.note(number + 3, fly);
              stage.sparkle(fly, colour, 12);
              fly.vy -= 380;
              fly.vx += (Math.random() - 0.5) * 500;
            },
          }),
        );
      }),
    );
  }

  function toggle() {
    if (inside === lights.length) return release();
    if (inside + out.length < lights.length) return;
    home = true;
    stage.sound('hum', { x: jar.x });
  }

  return {
    play: toggle,
    /** They come to whoever holds out a finger. */
    carry(at) {
      if (inside === lights.length) release();
      // A finger held out also calls back those that are already on their way home.
      home = false;
      hand = at;
      return { move: (to) => void (hand = to), drop: () => void (hand = undefined) };
    },
    update(seconds) {
      out = out.filter(({ gone }) => !gone);
      // The lid eases open as long as at least one is out. The limit of 1 keeps a long frame from
      // carrying it past its goal.
      opens += ((inside < lights.length ? 1 : 0) - opens) * Math.min(1, seconds * 8);
    },
    draw(surface) {
      surface.save();
      surface.translate(jar.x, jar.y);
      surface.scale(0.86, 0.86);
      glow(surface, 0, -26, 74, '#FFE27A', inside * 0.11);
      surface.fillStyle = '#CFEBE466';
      surface.fill(glass);
      for (let fly = 0; fly < inside; fly += 1) {
        const turn = stage.time * (1.3 + fly * 0.2) + fly * 2;
        const [x, y] = [Math.sin(turn) * 19, -28 + Math.cos(turn * 1.3) * 19];
        // Colours go by the count, not by who came home: with three inside, the first three
        // colours are shown.
        glow(surface, x, y, 15, lights[fly]!, 0.9);
        disc(surface, x, y, 3.4, lights[fly]!);
      }
      stroke(surface, '#FFFFFFAA', 3.4);
      surface.beginPath();
      surface.moveTo(-24, -42);
      surface.lineTo(-24, -16);
      surface.stroke();
      // Open, the lid lies beside the jar.
      surface.translate(opens * 46, opens * 60 - 64);
      surface.rotate(opens * 0.25);
      surface.translate(0, 64);
      surface.fillStyle = '#D2AC82';
      surface.fill(lid);
      surface.restore();
    },
    touch: (at) => (near(at, { x: jar.x, y: jar.y - 26 }, 36) ? { tap: toggle } : undefined),
  };
};
