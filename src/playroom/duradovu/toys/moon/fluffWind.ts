/** Clocks of fluff: a breath carries them away, and each little parachute can be played on. */
import { clamp } from '../../../../lib/clamp';
import type { Surface } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { disc, glow, stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

const rays = 12;
/**
 * Seconds for a bare clock to become full again.
 */
const growsIn = 5;

function drawFluff(surface: Surface) {
  stroke(surface, '#FFFDF8', 1.7);
  surface.beginPath();
  surface.moveTo(0, 9);
  surface.lineTo(0, -3);
  for (const [x, y] of [[-9, -9], [-4.5, -12], [0, -13], [4.5, -12], [9, -9]] as const) {
    surface.moveTo(0, -3);
    surface.lineTo(x, y);
  }
  surface.stroke();
  disc(surface, 0, 9, 2.4, '#EBA234');
}

/**
 * Each clock's full runs from 0, bare, to 1. Blowing sets it to 0 and the update lets it grow,
 * while blowAway decides alone whether there is enough fluff to fly.
 */
export const fluffWind: MakeToy = (stage) => {
  const clocks = [0.13, 0.3, 0.88].map((x, index) => ({ x: x * stage.width, y: stage.floor - [96, 64, 112][index]!, full: 1, step: 5 + 2 * index }));

  // Does nothing below 0.7, which a bare clock reaches after 3.5 seconds. As full drops to 0
  // first, a finger resting on the clock cannot blow it twice. way is 1 for right and -1 for left.
  function blowAway(clock: (typeof clocks)[number], way: number) {
    if (clock.full < 0.7) return;
    clock.full = 0;
    stage.note(clock.step, clock);
    for (let fluff = 0; fluff < 7; fluff += 1) {
      // The seven start evenly around the head, 14 from its middle.
      const angle = (fluff / 7) * 2 * Math.PI;
      stage.add({
        x: clock.x + Math.cos(angle) * 14, y: clock.y + Math.sin(angle) * 14, vx: way * (60 + 130 * Math.random()), vy: -60 - 130 * Math.random(),
        radius: 13, weight: 0.016, light: 0.55, bounce: 0, lasts: 13 + Math.random() * 5, draw: drawFluff,
        moved(body, seconds) {
          // Each sways in its own phase, given by its number, so the swarm loosens as it flies.
          body.vx += Math.sin(body.age * 1.3 + fluff) * 60 * seconds;
          body.turn = body.vx * 0.003;
        },
        tapped(body) {
          // The seven play steps 5 to 11, one each.
          stage.note(5 + fluff, body, 0.4);
          stage.sparkle(body, '#FFF6E6', 8);
          body.gone = true;
        },
        // A lucky one takes root.
        landed(body) {
          // Of each seven only number 3 can plant something, and only if it lands before it is
          // tapped or its time runs out.
          body.gone = true;
          if (fluff === 3) stage.plant(body.x);
        },
      });
    }
  }

  function blow(way: number) {
    stage.wind = way;
    stage.sound('blow');
    // The breath reaches the clocks after 120, 270 and 420 milliseconds, from left to right
    // whichever way it blows. Whether a clock is full enough is decided only then.
    for (const [index, clock] of clocks.entries()) stage.later(120 + 150 * index, () => blowAway(clock, way));
  }

  return {
    play: () => blow(Math.random() < 0.5 ? -1 : 1),
    /** A finger that blows: the air goes where it goes. */
    carry(at) {
      let last: Point = at;
      return {
        move(to) {
          // The wind adds up along the way: 10 to the right gives 0.2 more, never beyond 1 on
          // either side.
          stage.wind = clamp(stage.wind + (to.x - last.x) * 0.02, -1, 1);
          // A finger that moves straight up or down has the sign 0, which would leave the fluff no
          // sideways speed, so it counts as moving right.
          for (const clock of clocks) if (near(to, clock, 46)) blowAway(clock, Math.sign(to.x - last.x) || 1);
          last = to;
        },
        drop: () => stage.sound('blow', { volume: 0.3 }),
      };
    },
    update(seconds) {
      for (const clock of clocks) clock.full = Math.min(1, clock.full + seconds / growsIn);
    },
    drawBehind(surface) {
      for (const { x, y, full } of clocks) {
        // The stalk's tip, the glow, the rays and the middle all need this same shift, or the head
        // would come off its stalk.
        const bend = stage.wind * 22 + Math.sin(stage.time * 1.4 + x) * 3;
        stroke(surface, '#46A093', 4);
        surface.beginPath();
        surface.moveTo(x, stage.floor + 6);
        surface.quadraticCurveTo(x, (y + stage.floor) / 2, x + bend, y);
        surface.stroke();
        glow(surface, x + bend, y, 40 * full, '#FFF6E6', 0.5);
        stroke(surface, '#FFFDF8', 2);
        surface.beginPath();
        for (let ray = 0; ray < rays; ray += 1) {
          const angle = (ray / rays) * 2 * Math.PI + stage.time * 0.1;
          surface.moveTo(x + bend, y);
          // Ray length follows full, so a blown clock is bare at first and visibly grows back.
          surface.lineTo(x + bend + Math.cos(angle) * 22 * full, y + Math.sin(angle) * 22 * full);
        }
        surface.stroke();
        disc(surface, x + bend, y, 6, '#EBA234');
      }
    },
    touch(at) {
      const clock = clocks.find((one) => near(at, one, 34));
      // A clock that is not ready answers with a note five steps lower and keeps its fluff. A
      // ready one is blown away from the finger: a tap left of its middle sends the fluff to the
      // right.
      return clock && { tap: ({ x }) => (clock.full < 0.7 ? stage.note(clock.step - 5, clock) : (stage.sound('blow', { volume: 0.3 }), blowAway(clock, x < clock.x ? 1 : -1))) };
    },
  };
};
