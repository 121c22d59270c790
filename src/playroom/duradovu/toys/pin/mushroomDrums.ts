/** Three mushrooms to jump on. Whatever falls on them jumps, too. */
import { draw, oval, type Piece } from '../../../../lib/page/pathArt';
import { inks } from '../../../../pictures/palette';
import { near, type MakeToy } from '../../stage';

const { violet, rose, peach, cream } = inks;
const caps = [[violet[1], violet[2]], [rose[1], rose[2]], [peach[1], peach[2]]] as const;
const mushrooms = caps.map(([light, deep]): readonly Piece[] => [
  [cream[2], 'M-13 -26Q-10 -10 -16 2Q0 7 16 2Q10 -10 13 -26Z'],
  [cream[0], 'M-13 -26Q-10 -10 -16 2Q-9 4 -2 4Q-6 -10 -2 -26Z'],
  [deep, 'M-42 -28Q-42 -66 0 -66T42 -28Q0 -16 -42 -28Z'],
  [light, 'M-42 -28Q-42 -66 0 -66Q26 -66 35 -50Q10 -24 -42 -28Z'],
  [cream[0], oval(-20, -44, 6.5, 5) + oval(3, -55, 5, 4) + oval(16, -40, 6, 4.6)],
]);

export const mushroomDrums: MakeToy = (stage) => {
  // The three numbers are the place as a share of the width, the size and the lowest note. Squash
  // and speed are the state of a spring that update moves on. The order must match the pictures,
  // which are found by index.
  const all = [[0.15, 1, 0], [0.4, 0.72, 3], [0.85, 1.2, -2]].map(([x, size, step]) => ({ x: x! * stage.width, size: size!, step: step!, squash: 0, speed: 0 }));
  let rolling = false;
  const topOf = ({ x, size }: (typeof all)[number]) => ({ x, y: stage.floor - 62 * size });

  function bounce(one: (typeof all)[number], hard = 1) {
    // The speed is set, not added, so quick taps do not pile up into a wild wobble.
    one.speed = 9 * hard;
    stage.note(one.step + Math.floor(Math.random() * 2), topOf(one), 0.6);
    // Small mushrooms sound higher: the rate is 1.25 for size 1.2 and about 2.08 for size 0.72.
    stage.sound('boing', { x: one.x, volume: 0.32 * hard, rate: 1.5 / one.size });
  }

  /** Curled up, the hedgehog jumps over all of them. */
  function roll() {
    const { friend } = stage;
    if (rolling || friend.seat) return;
    rolling = true;
    // The nearest comes first. The sort runs on a copy, as the pictures depend on the order of the
    // list itself.
    const stops = [...all].sort((one, other) => Math.abs(one.x - friend.x) - Math.abs(other.x - friend.x));
    const way = [{ x: friend.x, y: stage.floor }, ...stops.map(topOf), { x: stage.width * 0.58, y: stage.floor }];
    const start = stage.time;
    const leap = 0.62;
    let done = 0;
    friend.pose.more = 1;
    friend.seat = () => {
      // The whole part is the number of the leap and the rest is how much of it is done. At 0.93
      // seconds, part is 1.5: halfway between the first and second mushroom. The limit of 3.999
      // for five points keeps the next point within the list when the time is up.
      const part = Math.min(way.length - 1.001, (stage.time - start) / leap);
      const [from, to] = [way[Math.floor(part)]!, way[Math.floor(part) + 1]!];
      const share = part % 1;
      // The straight line between two points gets an arc on top. It is 0 at both ends and lifts
      // the hedgehog by 120 in the middle.
      return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share - 4 * 120 * share * (1 - share), turn: 0 };
    };
    // Done grows inside the call, so the bounces come at 620, 1240 and 1860 milliseconds, just as
    // the path reaches each top. The end follows one leap later, at 2480.
    for (const stop of stops) stage.later((done += leap) * 1000, () => bounce(stop, 1.2));
    stage.later((done + leap) * 1000, () => {
      rolling = false;
      friend.pose.more = 0;
      friend.seat = undefined;
      friend.cheer(1);
      stage.sound('giggle', { x: friend.x });
    });
  }

  return {
    play: roll,
    update(seconds) {
      for (const one of all) {
        // A spring with a brake: 260 pulls the squash back to 0, and 7 takes away speed so that
        // the wobble dies down.
        one.speed += (-one.squash * 260 - one.speed * 7) * seconds;
        one.squash += one.speed * seconds;
        const top = topOf(one);
        for (const fallen of stage.bodies) {
          // Counts only what falls at 80 or more, is not in a hand, lies over the cap and has its
          // lower edge within 16 of the top. After the bounce the speed points upwards, so the
          // next frame does not catch it again.
          if (fallen.vy < 80 || fallen.held || Math.abs(fallen.x - top.x) > 38 * one.size || Math.abs(fallen.y + fallen.radius - top.y) > 16) continue;
          // Even a soft fall is thrown up at 520, and a faster one keeps its own speed.
          fallen.vy = -Math.max(520, fallen.vy);
          fallen.vx += (Math.random() - 0.5) * 160;
          bounce(one, 0.8);
        }
      }
    },
    drawBehind(surface) {
      for (const [index, { x, size, squash }] of all.entries()) {
        surface.save();
        surface.translate(x, stage.floor + 6);
        // Pressed flat, the mushroom grows wider: a squash of 0.2 gives 1.11 of the width and 0.8
        // of the height. The foot is at the origin and so stays on the ground.
        surface.scale(size * (1 + squash * 0.55), size * (1 - squash));
        draw(surface, mushrooms[index]!);
        surface.restore();
      }
    },
    touch(at) {
      const one = all.find(({ x, size }) => near(at, { x, y: stage.floor - 40 * size }, 42 * size));
      return one && { tap: () => bounce(one), everyTap: true };
    },
  };
};
