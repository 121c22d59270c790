import { clamp } from '../clamp';
import { away, type Point } from './touch';

/** What hands look around on, in pixels of the window. */
export interface Ground {
  stop(): void;
  /** Takes hold of a place and answers how to bring it elsewhere, and how much to stretch it. */
  grab(at: Point): (to: Point, stretch?: number) => void;
  /** Let go in mid-swing: pixels a millisecond. */
  glide(swing: Point, now: number): void;
}

interface Hand {
  start: Point;
  at: Point;
  /** It has gone far enough to hold the world. Until then it may still tap, or only rest there. */
  holds: boolean;
  /** Where the others were when it landed. */
  others: ReadonlyMap<Hand, Point>;
}

export interface RoamingHabits {
  /** No gliding for those who want nothing to move by itself. */
  glides: () => boolean;
  /** Pixels that a finger may slide before it takes hold. */
  holdsAfter: number;
  /** Milliseconds without a move after which a hand is still, and no longer swings. */
  restsAfter?: number;
  /** How a swing is measured: the share of its earlier speed, and the shortest time that a move counts as. */
  swing?: { keeps: number; shortest: number };
}

/** Times as far as a first finger has to go. */
const driftsFor = 3;

const distance = (one: Point, other: Point) => Math.max(1, away(one, other));
const middle = (one: Point, other: Point): Point => ({ x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 });

/**
 * Two fingers mean to stretch from the moment when both are there: so short a way is most of what small ones do. What one of them
 * has dragged meanwhile stretches nothing, so the later one to take hold changes no more than it has gone itself.
 */
function apartAtFirst(hand: Hand, other: Hand) {
  const start = other.others.get(hand) ?? hand.start;
  const [before, now] = [distance(start, other.at), distance(hand.at, other.at)];
  return clamp(distance(start, hand.others.get(other) ?? other.start), Math.min(before, now), Math.max(before, now));
}

/** How fingers look around: one drags the world, two stretch it, and let go in mid-swing it glides on. A resting thumb does neither. */
export function createRoaming(ground: Ground, { glides, holdsAfter, restsAfter = 80, swing: { keeps, shortest } = { keeps: 0.48, shortest: 6 } }: RoamingHabits) {
  const hands = new Set<Hand>();
  const holding = () => [...hands].filter(({ holds }) => holds);
  let bring: ReturnType<Ground['grab']> = () => {};
  let apart = 1;
  let stretched = false;
  let swing: Point = { x: 0, y: 0 };
  let lastMove = 0;

  function takeHold() {
    const [one, other] = holding();
    swing = { x: 0, y: 0 };
    stretched = !!other || (stretched && !!one);
    if (one) bring = ground.grab(other ? middle(one.at, other.at) : one.at);
    if (one && other) apart = distance(one.at, other.at);
  }

  function goOn() {
    const [one, other] = holding();
    if (one && other) bring(middle(one.at, other.at), distance(one.at, other.at) / apart);
    else if (one) bring(one.at);
  }

  return {
    land(start: Point) {
      const hand: Hand = { start, at: start, holds: false, others: new Map([...hands].map((other) => [other, other.at])) };
      hands.add(hand);
      ground.stop();
      const leave = () => {
        hands.delete(hand);
        if (hand.holds) takeHold();
      };
      return {
        move(to: Point, time: number) {
          const from = hand.at;
          hand.at = to;
          if (!hand.holds) {
            // Beside a finger that drags, a thumb that only drifts stretches nothing.
            const [other, third] = holding();
            if (away(hand.start, to) < (other ? driftsFor * holdsAfter : holdsAfter)) return;
            hand.holds = true;
            takeHold();
            if (other && !third) {
              apart = apartAtFirst(hand, other);
              goOn();
            }
          } else {
            const passed = Math.max(shortest, time - lastMove);
            const faster = (before: number, pixels: number) => keeps * before + ((1 - keeps) * pixels) / passed;
            swing = { x: faster(swing.x, to.x - from.x), y: faster(swing.y, to.y - from.y) };
            goOn();
          }
          lastMove = time;
        },
        lift(time: number) {
          const swung = hand.holds && holding().length === 1 && !stretched && time - lastMove < restsAfter && glides();
          const last = swing;
          leave();
          if (swung) ground.glide(last, performance.now());
        },
        lose: leave,
      };
    },
    isHeld: () => holding().length > 0,
  };
}
