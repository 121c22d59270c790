import type { Spot } from '../secondTap';

interface Carrier extends Spot {
  finger: number;
  letGo: () => void;
}

/** Fingers tremble while they rest. */
const trembles = 4;
const restsAfter = 500;

/**
 * One thing is carried at a time. It stays with its finger as long as that moves, and nothing else that the hand touches
 * on the way is meant. A finger that only rests holds nobody up: the next one may take over.
 */
export function createGrip() {
  let carrier: Carrier | undefined;
  const isFree = (finger: number, time: number) => !carrier || carrier.finger === finger || time - carrier.time > restsAfter;
  return {
    isFree,
    /** False while another finger is on its way with something. */
    take(next: Carrier) {
      if (!isFree(next.finger, next.time)) return false;
      const before = carrier;
      carrier = next;
      if (before && before.finger !== next.finger) before.letGo();
      return true;
    },
    move(finger: number, at: Spot) {
      if (carrier?.finger === finger && Math.hypot(at.x - carrier.x, at.y - carrier.y) > trembles) carrier = { ...carrier, ...at };
    },
    open(finger: number) {
      if (carrier?.finger === finger) carrier = undefined;
    },
  };
}
