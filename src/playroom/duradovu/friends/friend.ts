/** Whoever lives on an island: looks at what the child does, hops there, and is glad. */
import { clamp } from '../../../lib/clamp';
import { place, type Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';

/**
 * One object for the whole life of a friend. Its update changes the values in place and its draw
 * hands them to the paint function, so a drawing should only read them.
 */
export interface Pose {
  /**
   * Seconds, from a random start below 9, so that friends do not breathe in step.
   */
  time: number;
  /** Shut eyes are 1. */
  blink: number;
  /** From -1 to 1, across and down. */
  look: Point;
  mouth: number;
  /** Arms up. */
  cheer: number;
  /** What only this friend does: full cheeks, wings, a coat that curls. From 0 to 1. */
  more: number;
}

/**
 * Draws with the feet at the origin and the body in negative y. The caller places, turns and
 * scales.
 */
export type DrawFriend = (surface: Surface, pose: Pose) => void;

interface Seat extends Point {
  turn?: number;
}

interface Hop {
  from: number;
  to: number;
  part: number;
  height: number;
}

/**
 * Seconds for a hop up to 40 high. Higher ones last longer by the square root: a jump of 46 takes
 * about 0.36.
 */
const hopLasts = 0.34;
const longestHop = 52;
const touchable = { across: 44, up: 104 };

export function createFriend(paint: DrawFriend, start: number, floor: number) {
  const pose: Pose = { time: Math.random() * 9, blink: 0, look: { x: 0, y: 0 }, mouth: 0, cheer: 0, more: 0 };
  let looksAt: Point | undefined;
  let hop: Hop | undefined;
  let goal: { x: number; then?: () => void } | undefined;
  let blinksIn = 1;
  let cheers = 0;
  let sings = 0;
  let flips = 1;
  let lands = 0;

  const friend = {
    x: start,
    y: floor,
    pose,
    /** While something carries it. */
    seat: undefined as (() => Seat) | undefined,
    lookAt: (at: Point) => void (looksAt = at),
    // Walks there in hops over the next updates, then calls back. A carried friend cannot walk, so
    // the callback runs at once. A new goal drops the old one together with its callback.
    hopTo(x: number, then?: () => void) {
      if (friend.seat) return then?.();
      goal = { x, then };
    },
    // True for a walk to a goal, not for a jump on the spot.
    isHopping: () => !!goal,
    jump(height = 46) {
      if (!friend.seat && !hop) hop = { from: friend.x, to: friend.x, part: 0, height };
    },
    cheer(seconds = 1) {
      // The longer time wins; cheers do not add up.
      cheers = Math.max(cheers, seconds);
    },
    sing: () => void (sings = 0.26),
    isAt: ({ x, y }: Point) => Math.abs(x - friend.x) < touchable.across && y < friend.y + 12 && y > friend.y - touchable.up,

    update(seconds: number) {
      pose.time += seconds;
      blinksIn -= seconds;
      // The eyes are shut while the count runs from 0 to -0.13, then open for 1.4 to 4.8 seconds.
      if (blinksIn < -0.13) blinksIn = 1.4 + Math.random() * 3.4;
      pose.blink = blinksIn < 0 ? 1 : 0;
      cheers = Math.max(0, cheers - seconds);
      sings = Math.max(0, sings - seconds);
      lands = Math.max(0, lands - seconds * 5);
      // Eases towards its target; the cap at 1 keeps a long frame from overshooting.
      pose.cheer += ((cheers > 0 ? 1 : 0) - pose.cheer) * Math.min(1, seconds * 12);
      pose.mouth += ((sings > 0 || cheers > 0 ? 1 : 0) - pose.mouth) * Math.min(1, seconds * 18);
      const look = looksAt ? { x: clamp((looksAt.x - friend.x) / 120, -1, 1), y: clamp((looksAt.y - friend.y + 70) / 160, -1, 1) } : { x: 0, y: 0 };
      pose.look.x += (look.x - pose.look.x) * Math.min(1, seconds * 9);
      pose.look.y += (look.y - pose.look.y) * Math.min(1, seconds * 9);

      // A carried friend follows its seat and forgets its hop. The goal stays, so the walk goes on
      // once it is let go and has landed.
      if (friend.seat) {
        const { x, y } = friend.seat();
        Object.assign(friend, { x, y });
        hop = undefined;
        return;
      }
      // Part 0.5 is the top of the arc, so the fall begins exactly where the friend was let go.
      if (!hop && friend.y < floor - 1) {
        // Let go in the air, it comes down by itself.
        hop = { from: friend.x, to: friend.x, part: 0.5, height: floor - friend.y };
      }
      if (!hop && goal) {
        // A way of 130 becomes hops of 52, 52 and 26.
        const way = goal.x - friend.x;
        // Closer than 3 counts as there. The goal is cleared before the callback, which may set
        // the next one through hopTo.
        if (Math.abs(way) < 3) {
          const { then } = goal;
          goal = undefined;
          then?.();
        } else hop = { from: friend.x, to: friend.x + clamp(way, -longestHop, longestHop), part: 0, height: 24 };
      }
      if (!hop) return;
      hop.part = Math.min(1, hop.part + seconds / (hopLasts * Math.sqrt(Math.max(1, hop.height / 40))));
      friend.x = hop.from + (hop.to - hop.from) * hop.part;
      // A parabola: on the floor at part 0 and 1, at full height at 0.5.
      friend.y = floor - 4 * hop.height * hop.part * (1 - hop.part);
      if (hop.to !== hop.from) flips = Math.sign(hop.to - hop.from);
      if (hop.part < 1) return;
      friend.y = floor;
      hop = undefined;
      lands = 1;
    },

    draw(surface: Surface) {
      const { x, y } = friend;
      const turn = friend.seat?.().turn ?? 0;
      if (!friend.seat) {
        surface.fillStyle = 'rgba(46, 42, 59, 0.16)';
        surface.beginPath();
        // The shadow stays on the floor and shrinks as the friend rises: 36 to each side below, 24
        // at a height of 100, at least 8.
        surface.ellipse(x, floor + 2, Math.max(8, 36 - (floor - y) * 0.12), 7, 0, 0, 2 * Math.PI);
        surface.fill();
      }
      const air = hop ? Math.sin(hop.part * Math.PI) * 0.09 : 0;
      const breath = Math.sin(pose.time * 2.2) * 0.012;
      // After a landing, lands falls from 1 to 0 in a fifth of a second. Its sine is 0 at both
      // ends, so the squash comes and goes without a jerk.
      const squash = air + breath - lands * Math.sin(lands * Math.PI) * 0.16;
      surface.save();
      surface.translate(x, y);
      surface.rotate(turn + (pose.cheer > 0.1 ? Math.sin(pose.time * 11) * 0.07 * pose.cheer : 0));
      surface.scale(1 - squash * 0.7, 1 + squash);
      paint(surface, pose);
      surface.restore();
    },
    /** -1 looks to the left. */
    facing: () => flips,
  };
  return friend;
}

export type Friend = ReturnType<typeof createFriend>;

/** The same friend, small, where it only stands for its island. */
export const drawSmall = (surface: Surface, paint: DrawFriend, x: number, y: number, size: number, pose: Pose) => place(surface, x, y, () => paint(surface, pose), { size });
