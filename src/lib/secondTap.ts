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
 * brought under the finger.
 */
export function createSecondTaps() {
  let lifts: readonly Spot[] = [];
  const isRecent = (lift: Spot, now: number) => now >= lift.time && now - lift.time < soon;
  return {
    /** True for a finger that lands again where one has just lifted. */
    isSecond: (landing: Spot) => lifts.some((lift) => isRecent(lift, landing.time) && Math.hypot(landing.x - lift.x, landing.y - lift.y) < near),
    note(lift: Spot) {
      lifts = [...lifts.filter((earlier) => isRecent(earlier, lift.time)), lift];
    },
  };
}
