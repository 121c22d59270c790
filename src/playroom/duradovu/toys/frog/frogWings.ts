/** Frogs can't fly. This one can, for as long as a finger leads it; then it falls into the water, and wants to fly again. */
import { clamp } from '../../../../lib/clamp';
import type { Point } from '../../../../lib/page/touch';
import { near, type MakeToy } from '../../stage';

const flies = 4.4;
const sings = 70;

export const frogWings: MakeToy = (stage) => {
  // Changed in place, because the seat given to the friend reads this same object whenever it is
  // asked.
  const at = { x: 0, y: 0, vx: 0 };
  let left = 0;
  let hand: Point | undefined;
  let lastNote: Point = at;
  let falls = false;

  // Takes the friend's seat only when it is free and starts from where the friend stands, so there
  // is no jump. During a flight it keeps the course and only calls off the splash.
  function rise() {
    const { friend } = stage;
    if (!friend.seat) {
      Object.assign(at, { x: friend.x, y: friend.y, vx: 0 });
      // Leans with the sideways speed, up to 0.5, which is reached at about 312 a second.
      friend.seat = () => ({ x: at.x, y: at.y, turn: clamp(at.vx * 0.0016, -0.5, 0.5) });
      stage.sound('flutter', { x: friend.x });
    }
    falls = false;
  }
  // Gives the seat back at once, while the splash waits until the friend has come down to the
  // floor.
  function land() {
    left = 0;
    falls = true;
    stage.friend.seat = undefined;
  }

  const hold = (to: Point) => {
    rise();
    hand = to;
    return {
      move: (next: Point) => void (hand = next),
      drop() {
        hand = undefined;
        land();
      },
    };
  };

  return {
    play() {
      // A second press during the flight ends it early.
      if (left > 0) return land();
      rise();
      left = flies;
    },
    carry: hold,
    update(seconds) {
      const { friend } = stage;
      const flying = !!hand || left > 0;
      // Runs before the early return below, so the pose can also ease back after the flight.
      friend.pose.more += ((flying ? 1 : 0) - friend.pose.more) * Math.min(1, seconds * 10);
      if (falls && friend.y >= stage.floor) {
        falls = false;
        stage.sound('splash', { x: friend.x });
        for (let drop = 0; drop < 3; drop += 1) stage.sparkle({ x: friend.x + (drop - 1) * 22, y: stage.floor }, '#CFEBE4', 7, 210);
        stage.later(420, () => stage.sound('giggle', { x: friend.x }));
        friend.cheer(0.9);
      }
      if (!flying) return;
      // A leading hand stops the countdown.
      if (!hand) {
        left -= seconds;
        if (left <= 0) return land();
      }
      // Goes from 0 to a full turn in 4.4 seconds. Halved, it gives one arch, highest after 2.2
      // seconds; doubled, it gives two full swings from side to side.
      const part = (1 - left / flies) * 2 * Math.PI;
      const high = Math.min(230, (stage.floor - stage.ceiling) * 0.55);
      const to = hand ? { x: hand.x, y: hand.y + 50 } : { x: stage.width / 2 + Math.sin(part * 2) * stage.width * 0.28, y: stage.floor - high * Math.sin(part / 2) - 26 };
      const ease = Math.min(1, seconds * 7);
      const before = at.x;
      at.x += (to.x - at.x) * ease;
      at.y += (Math.min(stage.floor - 6, to.y) - at.y) * ease;
      // The smallest divisor guards against a frame of no length.
      at.vx = (at.x - before) / Math.max(0.001, seconds);
      if (near(at, lastNote, sings)) return;
      lastNote = { x: at.x, y: at.y };
      stage.note(Math.round((1 - (at.y - stage.ceiling) / (stage.floor - stage.ceiling)) * 8), at, 0.35);
      stage.sparkle({ x: at.x, y: at.y - 20 }, '#CFF3E6', 4, 60);
    },
  };
};
