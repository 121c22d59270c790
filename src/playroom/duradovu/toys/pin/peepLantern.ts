/** Three dark holes in an old trunk. Whoever is in there comes out to the light. */
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import type { Point } from '../../../../lib/page/touch';
import { inks } from '../../../../pictures/palette';
import { disc, glow, stroke } from '../../drawings/light';
import { eyes, mouth } from '../../friends/face';
import { near, type MakeToy } from '../../stage';

const { earth, rose, cream, honey, sky, leaf, violet } = inks;
/** Heads that look out of a hole, each with ears, horns or a beak of its own. */
const guests: readonly (readonly Piece[])[] = [
  [[earth[2], 'M-20 -10L-17 -30L-4 -20H4L17 -30L20 -10Z'], [earth[1], oval(0, 0, 21)], [cream[1], oval(-8, -2, 9) + oval(8, -2, 9)], [honey[2], 'M-3 4H3L0 10Z']],
  [[violet[2], oval(-16, -16, 9) + oval(16, -16, 9)], [violet[1], oval(0, 0, 20)], [rose[1], oval(0, 6, 4.5, 3.4)]],
  [[leaf[2], 'M-10 -14Q-16 -32 -20 -30M10 -14Q16 -32 20 -30', 3.4], [leaf[1], oval(0, 0, 20, 19)], [rose[1], oval(-13, 5, 4) + oval(13, 5, 4)]],
  [[sky[2], 'M-2 -18Q-8 -34 4 -32Q-1 -26 5 -18Z'], [sky[1], oval(0, 0, 20)], [honey[1], 'M-6 4Q0 -1 6 4Q0 12 -6 4Z']],
  [[cream[2], 'M-14 -12Q-20 -40 -10 -40Q-4 -36 -5 -14ZM14 -12Q20 -40 10 -40Q4 -36 5 -14Z'], [cream[1], oval(0, 0, 20)], [rose[2], oval(0, 3, 3, 2.4)]],
];
const trunk = new Path2D('M-62 8Q-50 -14 -46 -60Q-48 -150 -60 -186Q-20 -204 54 -190Q44 -140 48 -60Q52 -16 66 8Q0 18 -62 8Z');
const bark = new Path2D('M22 -190Q34 -198 54 -190Q44 -140 48 -60Q52 -16 66 8Q40 14 20 13Q34 -60 22 -190Z');
const body = new Path2D('M-13 -12H13Q20 4 13 20H-13Q-20 4 -13 -12Z');
const caps = new Path2D('M-11 -18H11V-11H-11ZM-14 19H14V25H-14Z');

export const peepLantern: MakeToy = (stage) => {
  const tree = { x: stage.width * (stage.wide ? 0.26 : 0.3), y: stage.floor - 4 };
  // A narrow stage gets a trunk half as tall again.
  const tall = stage.wide ? 1 : 1.5;
  // Only the heights are stretched, just as the trunk is when it is drawn, so the holes stay on
  // the bark. Out runs from 0, hidden, to 1, fully out, and lit remembers the frame before.
  const holes = [[-14, -152], [12, -94], [-16, -40]].map(([x, y], index) => ({ x: tree.x + x!, y: tree.y + y! * tall, out: 0, guest: index, lit: false }));
  const rest = { x: tree.x + 92, y: tree.y - 130 * tall };
  // A copy, because the lantern moves and its resting place must not move with it.
  const lantern = { ...rest };
  let hand: Point | undefined;
  let errand: Point | undefined;
  let next = 0;
  // Starts behind the guests already given to the holes, so the first light brings out guest 3,
  // then 4, then 0.
  let met = holes.length;

  const hold = (at: Point) => {
    hand = at;
    return { move: (to: Point) => void (hand = to), drop: () => void (hand = undefined) };
  };

  return {
    play() {
      errand = holes[next % holes.length]!;
      next += 1;
      stage.later(1700, () => (errand = undefined));
    },
    carry: hold,
    update(seconds) {
      // A hand comes before an errand, and without either the lantern drifts back to its branch.
      // On an errand it stops 26 beside the hole and 6 below, about 27 away and well within the 46
      // that count as lit.
      const to = hand ?? (errand ? { x: errand.x + 26, y: errand.y + 6 } : rest);
      // It keeps close to a finger and floats more lazily on its own. The limit of 1 stops a long
      // frame from overshooting.
      lantern.x += (to.x - lantern.x) * Math.min(1, seconds * (hand ? 18 : 5));
      lantern.y += (to.y - lantern.y) * Math.min(1, seconds * (hand ? 18 : 5));
      for (const hole of holes) {
        const lit = near(lantern, hole, 46);
        // A new guest moves in only when the light arrives and the hole is nearly empty. Light
        // that returns while someone is still drawing back brings out the same face, so heads do
        // not change in full view.
        if (lit && !hole.lit && hole.out < 0.1) {
          hole.guest = met % guests.length;
          met += 1;
          stage.sound('peep', { x: hole.x, rate: 0.8 + hole.guest * 0.12 });
          stage.note(hole.guest + 2, hole, 0.4);
          stage.friend.lookAt(hole);
          stage.friend.jump(20);
        }
        // This must come after the check above, which needs the old value to tell arriving light
        // from light that stays.
        hole.lit = lit;
        // Guests come out three times as fast as they go back in.
        hole.out += ((lit ? 1 : 0) - hole.out) * Math.min(1, seconds * (lit ? 9 : 3));
      }
    },
    drawBehind(surface) {
      surface.save();
      surface.translate(tree.x, tree.y);
      surface.scale(1, tall);
      surface.fillStyle = earth[2];
      surface.fill(trunk);
      surface.fillStyle = earth[3];
      surface.fill(bark);
      surface.restore();
      for (const { x, y, out, guest } of holes) {
        disc(surface, x, y, 25, '#3B2A30');
        if (out < 0.05) {
          // Somebody is in there.
          if (Math.sin(stage.time * 0.9 + y) > -0.7) for (const side of [-6, 6]) disc(surface, x + side, y, 2.4, '#FFE9B0');
          continue;
        }
        surface.save();
        surface.beginPath();
        // The head may show within the lower half of the hole and anywhere in the box above it. So
        // the lower rim hides the neck, while ears and horns can rise past the upper rim.
        surface.arc(x, y, 25, 0, Math.PI);
        surface.rect(x - 40, y - 60, 80, 60);
        surface.clip();
        // A hidden head waits 34 below the hole and rises as out grows: at 0.5 it is 17 below.
        surface.translate(x, y + 34 * (1 - out));
        draw(surface, guests[guest]!);
        // Guests borrow the look of the friend's eyes, but with blink held at 0 they do not blink
        // along.
        eyes(surface, { ...stage.friend.pose, blink: 0 }, [8, -4, 3.6]);
        if (guest === 1 || guest === 2) mouth(surface, { ...stage.friend.pose, mouth: out }, 11, 4);
        surface.restore();
      }
    },
    draw(surface) {
      const { x, y } = lantern;
      glow(surface, x, y, 120, '#FFE9B0', 0.55 + Math.sin(stage.time * 8) * 0.03);
      // The branch is drawn only while nobody has taken the lantern. Its tip follows the lantern,
      // so it bends along while the light drifts back.
      if (!hand && !errand) {
        stroke(surface, earth[3], 6);
        surface.beginPath();
        surface.moveTo(tree.x + 44, y - 46);
        surface.quadraticCurveTo(x, y - 50, x, y - 24);
        surface.stroke();
      }
      surface.save();
      surface.translate(x, y);
      surface.rotate(Math.sin(stage.time * 2) * 0.06 + stage.wind * 0.4);
      surface.fillStyle = honey[1];
      surface.fill(body);
      glow(surface, 0, 4, 16, '#FFFDF8', 1);
      surface.fillStyle = '#6F7F93';
      surface.fill(caps);
      surface.restore();
    },
    touch(at) {
      // The lantern is asked first, because on an errand it hangs so close to a hole that one
      // touch can fit both. Then it can still be picked up.
      if (near(at, lantern, 36)) return { hold, tap: () => stage.note(5, lantern) };
      const hole = holes.find((one) => near(at, one, 28));
      // A tap on a hole sends the lantern there for a second and a half, and the light that
      // arrives does the waking in update.
      return hole && { tap: () => ((errand = hole), stage.later(1500, () => (errand = undefined))) };
    },
  };
};
