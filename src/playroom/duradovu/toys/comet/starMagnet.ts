/** A magnet for whatever of metal has come down from space: it jumps up, holds on, and clatters off again. */
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { ink, inks } from '../../../../pictures/palette';
import { stroke } from '../../drawings/light';
import { near, type MakeToy } from '../../stage';

const { rose, cream, night, sky, honey } = inks;
const steel = '#C9D3DE';
const dark = '#8D9BAE';
const magnet: readonly Piece[] = [
  [rose[3], 'M-34 26V-6A34 34 0 0 1 34 -6V26H13V-6A13 13 0 0 0 -13 -6V26Z'],
  [rose[2], 'M-34 26V-6A34 34 0 0 1 20 -33Q2 -34 -8 -24Q-20 -14 -19 26Z'],
  [cream[0], 'M-34 24H-13V42H-34ZM13 24H34V42H13Z'],
];
/** A spoon, a key, a nut, a small robot and a tin fish. */
const things: readonly (readonly Piece[])[] = [
  [[dark, 'M4 0H27', 6], [steel, oval(-12, 0, 15, 10)], [cream[0], oval(-15, -3, 6, 3)]],
  [[honey[2], 'M2 0H24M16 0V9M23 0V9', 5], [honey[1], `${oval(-10, 0, 12)}${oval(-10, 0, 4.5)}`]],
  [[dark, 'M-15 0L-7.5 -13H7.5L15 0L7.5 13H-7.5Z'], [steel, 'M-12 -2L-6 -12H6L11 -3L6 7H-6Z'], [night[2], oval(0, 0, 5.5)]],
  [[dark, 'M0 -16V-22M-9 14V19M9 14V19', 4], [sky[2], 'M-15 -15H15V15H-15Z'], [sky[1], 'M-15 -15H9V10H-15Z'], [cream[0], oval(-6, -4, 5) + oval(6, -4, 5)], [ink, oval(-6, -4, 2.2) + oval(6, -4, 2.2)], [ink, 'M-5 6Q0 10 5 6', 2.4]],
  [[dark, 'M12 0L24 -10V10Z'], [steel, oval(0, 0, 17, 11)], [rose[1], 'M-1 -10Q6 0 -1 10', 3], [ink, oval(-9, -3, 2)]],
];
const reach = 190;

export const starMagnet: MakeToy = (stage) => {
  // Matched by index to the things above. A new thing needs its radius here too.
  const radii = [13, 12, 13, 17, 12];
  // The five lie from 0.42 to 0.88 of the width. Their index also picks depth, pitch and, later,
  // the place on the magnet.
  const metals = things.map((pieces, index) =>
    stage.add({
      x: stage.width * (0.42 + index * 0.115), y: stage.floor - 10, radius: radii[index]!, depth: 12 + (index % 3) * 15, metal: true, light: 0, bounce: 0.35,
      draw: (surface) => draw(surface, pieces),
      // Harder landings are louder, up to 0.5, which is reached at a speed of 550.
      landed: ({ x }, speed) => stage.sound('clank', { x, volume: Math.min(0.5, speed / 1100), rate: 0.8 + index * 0.13 }),
      tapped(body) {
        body.vy = -420;
        body.vx += (Math.random() - 0.5) * 160;
        stage.note(index + 1, body);
      },
    }),
  );
  // Resting place above the top edge, high enough that drawing is skipped there.
  const home = { x: stage.width * 0.56, y: -90 };
  const at = { ...home };
  let hand: Point | undefined;
  // Seconds left of the journey that a press starts. The magnet works while this is above zero or
  // a hand leads it.
  let errand = 0;
  const stuck = new Set<(typeof metals)[number]>();

  // Letting go also ends any errand, so the magnet switches off at the next update and drops what
  // it carries.
  const hold = (to: Point) => {
    hand = to;
    return {
      move: (next: Point) => void (hand = next),
      drop() {
        hand = undefined;
        errand = 0;
      },
    };
  };

  // A hand comes first, then home when no errand runs, then the errand's own path.
  function wanted(): Point {
    if (hand) return hand;
    if (errand <= 0) return home;
    // Down, along the ground and up again.
    const part = 1 - errand / 3.4;
    const low = stage.floor - 62;
    // For the first 2.55 of 3.4 seconds the goal slides along the ground from 0.3 to about 0.86 of
    // the width. After that it jumps to a point 170 higher, and the easing in the update turns the
    // jump into a lift.
    return part < 0.75 ? { x: stage.width * (0.3 + part * 0.75), y: low } : { x: stage.width * 0.6, y: low - 170 };
  }

  return {
    play: () => void (errand = errand > 0 ? 0 : 3.4),
    carry: hold,
    update(seconds) {
      errand = Math.max(0, errand - seconds);
      const to = wanted();
      // Follows a hand more closely than an errand. The limit of 1 keeps a long frame from
      // carrying the magnet past its goal.
      const ease = Math.min(1, seconds * (hand ? 18 : 5));
      at.x += (to.x - at.x) * ease;
      at.y += (to.y - at.y) * ease;
      const works = !!hand || errand > 0;
      // Hands the stage the same point object that moves here, so it must be changed in place and
      // not replaced.
      stage.magnet = works ? at : undefined;
      if (!works) {
        // The set is emptied just below, so one release cheers only once. Each piece gets a random
        // push of up to 120 to either side, which scatters the heap.
        if (stuck.size) stage.friend.cheer(0.8);
        for (const metal of stuck) metal.vx += (Math.random() - 0.5) * 240;
        stuck.clear();
        return;
      }
      for (const [index, metal] of metals.entries()) {
        // A stuck piece taken by a hand stays in the set. If it is let go while the magnet still
        // works, it returns to its pole at once.
        if (metal.held) continue;
        // Each piece has a fixed place, even indexes left and odd ones right, with rows 17 apart.
        // Index 3 hangs 23 to the right and 69 below the magnet's centre, so no two pieces share a
        // spot.
        const pole = { x: at.x + (index % 2 ? 23 : -23), y: at.y + 52 + Math.floor(index / 2) * 17 };
        if (stuck.has(metal)) {
          // Place and speed are set anew each frame, so speed gained elsewhere cannot build up and
          // tear the piece away.
          Object.assign(metal, { x: pole.x, y: pole.y, vx: 0, vy: 0 });
          metal.turn += (Math.sin(stage.time * 9 + index) * 0.14 - metal.turn) * Math.min(1, seconds * 9);
          continue;
        }
        const far = Math.hypot(pole.x - metal.x, pole.y - metal.y);
        if (far > reach) continue;
        // Catching here also keeps the divisions below from a distance near zero.
        if (far < 20) {
          stuck.add(metal);
          stage.sound('clank', { x: at.x, volume: 0.4, rate: 1 + index * 0.12 });
          stage.note(index + 2, at, 0.45);
          continue;
        }
        // Grows as the gap closes: 620 at the edge of reach, 2320 at half of it. The vertical part
        // gets 1100 more, to help lift the piece off the ground.
        const strong = 620 + 3400 * (1 - far / reach);
        metal.vx += ((pole.x - metal.x) / far) * strong * seconds;
        metal.vy += ((pole.y - metal.y) / far) * (strong + 1100) * seconds;
      }
    },
    draw(surface) {
      if (at.y < -60) return;
      // The string shows only when no hand carries the magnet.
      if (!hand) {
        stroke(surface, `${cream[1]}AA`, 3);
        surface.beginPath();
        surface.moveTo(at.x, -10);
        surface.lineTo(at.x, at.y - 38);
        surface.stroke();
      }
      surface.save();
      surface.translate(at.x, at.y);
      surface.rotate((stage.wind + Math.sin(stage.time * 3) * 0.1) * 0.3);
      draw(surface, magnet);
      surface.restore();
    },
    touch: (to) => (near(to, at, 44) ? { hold } : undefined),
  };
};
