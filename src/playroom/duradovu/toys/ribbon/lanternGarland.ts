/** Five lanterns on a string. Each has its note; when all are lit they play by themselves. */
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { glow, stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

/**
 * The position here is the lantern's number: its place from left to right, its note, and what runs
 * refers to. The spacing and the random choice below also count on there being five.
 */
const colours = [inks.honey[1], inks.rose[1], '#9FE3F2', inks.leaf[1], inks.peach[1]] as const;
const body = new Path2D('M-12 -12Q0 -17 12 -12Q20 4 12 20Q0 25 -12 20Q-20 4 -12 -12Z');
const caps = new Path2D('M-9 -17H9V-11H-9ZM-8 20H8V25H-8Z');
/**
 * Lantern numbers in the order they play. Each celebration takes the next row and starts over
 * after the last.
 */
const runs = [[0, 1, 2, 3, 4, 3, 2, 1, 0], [0, 2, 4, 1, 3, 0, 4], [4, 3, 2, 1, 0, 2, 4]] as const;

export const lanternGarland: MakeToy = (stage) => {
  const [from, to] = stage.wide ? [0.3, 0.74] : [0.2, 0.82];
  const top = stage.ceiling + (stage.wide ? 22 : 150);
  const lanterns = colours.map((colour, index) => {
    const part = index / 4;
    // The string hangs in a curve: nothing extra at the ends, 46 in the middle, and 34.5 for the
    // second and fourth lanterns.
    return { x: stage.width * (from + (to - from) * part), y: top + 46 * (1 - (2 * part - 1) ** 2) + 20, colour, lit: 0, on: false, swing: 0, speed: 0 };
  });
  let round = 0;

  // The lanterns stay on until the tune is over. For a run of seven the last note comes at 1420
  // and the lights go out at 2590, leaving time to see them all lit.
  function celebrate() {
    const run = runs[round % runs.length]!;
    round += 1;
    stage.friend.cheer(run.length * 0.17 + 0.6);
    run.forEach((number, index) =>
      stage.later(400 + index * 170, () => {
        const lantern = lanterns[number]!;
        lantern.speed += 5;
        stage.note(number + 4, lantern);
        stage.sparkle(lantern, lantern.colour, 9);
      }),
    );
    stage.later(1400 + run.length * 170, () => lanterns.forEach((lantern) => (lantern.on = false)));
  }

  function light(lantern: (typeof lanterns)[number]) {
    const number = lanterns.indexOf(lantern);
    lantern.speed += 3;
    stage.note(number + 2, lantern);
    // A lantern that is already on still swings and sounds, but stops here. Otherwise every touch
    // during the tune would start another celebration.
    if (lantern.on) return;
    lantern.on = true;
    stage.sound('flame', { x: lantern.x, volume: 0.35 });
    stage.sparkle(lantern, lantern.colour, 8);
    if (lanterns.every(({ on }) => on)) celebrate();
  }

  return {
    play() {
      // The first dark lantern from the left, or any of the five when all are lit.
      light(lanterns.find(({ on }) => !on) ?? lanterns[Math.floor(Math.random() * 5)]!);
    },
    /** A flame on the finger, for whichever lantern it comes to. */
    carry: () => ({
      move(at: Point) {
        stage.sparkle(at, '#FFE9B0', 1, 40);
        // Lit ones are passed over, or a finger resting on one would ring it with every small
        // move.
        for (const lantern of lanterns) if (!lantern.on && near(at, lantern, 30)) light(lantern);
      },
    }),
    update(seconds) {
      for (const lantern of lanterns) {
        lantern.lit += ((lantern.on ? 1 : 0) - lantern.lit) * Math.min(1, seconds * 6);
        // A pendulum: the further out, the stronger the pull back. A steady wind holds it where
        // both balance, so wind 0.9 leans it by about 0.32.
        lantern.speed += (-lantern.swing * 40 + stage.wind * 14) * seconds;
        lantern.speed *= Math.exp(-seconds * 1.6);
        lantern.swing += lantern.speed * seconds;
        // Thrown berries light them, too.
        for (const thrown of stage.bodies) {
          // Bodies that float too lightly are let through, such as the seeds at 0.12, while
          // berries at 0.02 count. The speed limit stops one hit from counting again and again:
          // from rest, light() sets the speed to 3, and touches are ignored until the swing has
          // slowed to 2.
          if (thrown.light > 0.1 || !near(thrown, lantern, 32) || Math.abs(lantern.speed) > 2) continue;
          light(lantern);
          // Whatever it was doing, the thrown thing now falls, at 0.4 of its speed: -500 becomes
          // 200.
          thrown.vy = Math.abs(thrown.vy) * 0.4;
        }
      }
    },
    drawBehind(surface) {
      stroke(surface, inks.cream[2], 3);
      surface.beginPath();
      surface.moveTo(-10, top - 34);
      surface.lineTo(lanterns[0]!.x, lanterns[0]!.y - 26);
      for (const { x, y } of lanterns) surface.lineTo(x, y - 26);
      surface.lineTo(stage.width + 10, top - 34);
      surface.stroke();
      for (const { x, y, colour, lit, swing } of lanterns) {
        surface.save();
        // The origin goes to the string first, then turns, then drops to the lantern, so that it
        // swings from its string and not about its own middle.
        surface.translate(x, y - 26);
        surface.rotate(swing);
        surface.translate(0, 24);
        glow(surface, 0, 4, 62, colour, lit * 0.8);
        surface.fillStyle = inks.violet[2];
        surface.fill(body);
        // Unlit, a quarter of the colour still shows over the dark shape. Set back to 1 before the
        // caps, which don't dim.
        surface.globalAlpha = 0.25 + 0.75 * lit;
        surface.fillStyle = colour;
        surface.fill(body);
        surface.globalAlpha = 1;
        surface.fillStyle = inks.violet[3];
        surface.fill(caps);
        glow(surface, 0, 5, 13, '#FFFDF8', lit);
        surface.restore();
      }
    },
    touch(at) {
      const lantern = lanterns.find((one) => near(at, one, 32));
      return lantern && { tap: () => light(lantern) };
    },
  };
};
