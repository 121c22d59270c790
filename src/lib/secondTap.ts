/** Where a finger was, and when in milliseconds. */
export interface Spot {
  x: number;
  y: number;
  time: number;
}

const soon = 350;
const near = 40;

/**
 * Small fingers tap twice where they mean once: the second tap must undo nothing, and press nothing that the first one has
 * brought under the finger. It counts for nothing itself, or whoever taps briskly on would never be heard again.
 */
export function createSecondTaps() {
  const seconds = new Set<number | string>();
  let lifts: readonly Spot[] = [];
  const isRecent = (lift: Spot, now: number) => now >= lift.time && now - lift.time < soon;
  return {
    land(finger: number | string, at: Spot) {
      seconds.delete(finger);
      if (lifts.some((lift) => isRecent(lift, at.time) && Math.hypot(at.x - lift.x, at.y - lift.y) < near)) seconds.add(finger);
    },
    /** True for a finger that has landed again where one had just lifted. */
    isSecond: (finger: number | string) => seconds.has(finger),
    lift(finger: number | string, at: Spot) {
      if (!seconds.delete(finger)) lifts = [...lifts.filter((earlier) => isRecent(earlier, at.time)), at];
    },
  };
}
