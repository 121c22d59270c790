import type { Camera } from './camera';
import { away, type Point } from './touch';

interface Hand {
  start: Point;
  at: Point;
  /** It has gone far enough to hold the world. Until then it may still tap, or only rest there. */
  holds: boolean;
}

interface Habits {
  camera: Camera;
  /** How little and how much of the world may be seen across. */
  spans: () => readonly [least: number, most: number];
  /** No gliding for those who want nothing to move by itself. */
  glides: () => boolean;
  /** Pixels that a finger may slide before it takes hold. */
  holdsAfter?: number;
  /** Milliseconds without a move after which a hand is still, and no longer swings. */
  restsAfter?: number;
  /** World units a millisecond, across and down. */
  fastest?: number;
}

/** Times as far as a first finger has to go. */
const driftsFor = 3;

const middle = (one: Point, other: Point): Point => ({ x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 });

/** How fingers look around: one drags the world, two stretch it, and let go in mid-swing it glides on. A resting thumb does neither. */
export function createRoaming({ camera, spans, glides, holdsAfter = 7, restsAfter = 80, fastest = 1.4 }: Habits) {
  const hands = new Set<Hand>();
  const holding = () => [...hands].filter(({ holds }) => holds);
  /** What the fingers took hold of. */
  let grabbed: Point = { x: 0, y: 0 };
  let stretch = { apart: 1, span: 1 };
  let stretched = false;
  let speed: Point = { x: 0, y: 0 };
  let lastMove = 0;

  function takeHold() {
    const [one, other] = holding();
    speed = { x: 0, y: 0 };
    if (!one) stretched = false;
    else if (!other) grabbed = camera.toWorld(one.at);
    else {
      stretched = true;
      grabbed = camera.toWorld(middle(one.at, other.at));
      stretch = { apart: Math.max(1, away(one.at, other.at)), span: camera.view.span };
    }
  }

  function drag(to: Point, time: number) {
    const { x, y } = camera.view;
    camera.bring(grabbed, to);
    const passed = Math.max(6, time - lastMove);
    speed = { x: 0.48 * speed.x + (0.52 * (camera.view.x - x)) / passed, y: 0.48 * speed.y + (0.52 * (camera.view.y - y)) / passed };
    // Its point in the world may have a new name: the sheet comes round.
    grabbed = camera.toWorld(to);
  }

  return {
    land(start: Point) {
      const hand: Hand = { start, at: start, holds: false };
      hands.add(hand);
      camera.stop();
      const leave = () => {
        hands.delete(hand);
        if (hand.holds) takeHold();
      };
      return {
        /** True once the finger drags or stretches, and a tap is no longer meant. */
        move(to: Point, time: number) {
          hand.at = to;
          if (!hand.holds) {
            // Beside a finger that drags, a thumb that only drifts stretches nothing.
            if (away(hand.start, to) < (holding().length ? driftsFor * holdsAfter : holdsAfter)) return false;
            hand.holds = true;
            takeHold();
          } else {
            const [one, other] = holding();
            if (one && other) {
              const [least, most] = spans();
              const span = (stretch.span * stretch.apart) / Math.max(1, away(one.at, other.at));
              camera.bring(grabbed, middle(one.at, other.at), Math.min(most, Math.max(least, span)));
            } else drag(to, time);
          }
          lastMove = time;
          return true;
        },
        lift(time: number) {
          const swung = hand.holds && holding().length === 1 && !stretched && time - lastMove < restsAfter && glides();
          const { x, y } = speed;
          leave();
          if (swung) camera.glide({ x: Math.max(-fastest, Math.min(fastest, x)), y: Math.max(-fastest, Math.min(fastest, y)) }, performance.now());
        },
        lose: leave,
      };
    },
    isHeld: () => holding().length > 0,
  };
}
