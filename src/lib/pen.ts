import type { Finger, FingerEvents, Spot } from './fingerAreas';

interface Writing {
  start: (at: Spot) => void;
  move: (to: Spot) => void;
  /** The line is done, or was cut short by the device. */
  finish: (cutShort: boolean) => void;
}

/** How far a hand may shift while it rests. */
const restless = 14;

/**
 * Several fingers may lie on the paper, and one of them writes: the first that does something. A palm that only rests
 * there leaves no line, whether it came before that finger or after it.
 */
export function createPen({ start, move, finish }: Writing) {
  /** Fingers that have done nothing yet, by where they landed. */
  const waiting = new Map<Finger, Spot>();
  let writer: Finger | null = null;

  const lift = (cutShort: boolean) => {
    writer = null;
    waiting.clear();
    finish(cutShort);
  };
  /** The mark that another finger left meanwhile goes with it. */
  const takeOver = (finger: Finger, landed: Spot) => {
    writer = finger;
    start(landed);
  };
  const events: FingerEvents = {
    begin(finger, at) {
      const first = writer === null;
      if (first || waiting.size > 0) waiting.set(finger, at);
      if (first) takeOver(finger, at);
    },
    move(finger, way) {
      const landed = waiting.get(finger);
      if (landed && way.some(({ x, y }) => Math.hypot(x - landed.x, y - landed.y) > restless)) {
        if (finger !== writer) takeOver(finger, landed);
        waiting.clear();
      }
      if (finger === writer) way.forEach(move);
    },
    end(finger) {
      const landed = waiting.get(finger);
      if (landed && finger !== writer) takeOver(finger, landed);
      if (finger === writer) lift(false);
    },
    cancel(finger) {
      waiting.delete(finger);
      if (finger === writer) lift(true);
    },
  };
  return {
    events,
    /** Whatever lies on the paper now only rests there. */
    rest() {
      writer = null;
      waiting.clear();
    },
  };
}
