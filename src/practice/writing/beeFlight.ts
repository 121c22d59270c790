import { clamp } from '../../lib/clamp';
import type { InkRide } from './inkRide';

/** The bee flies a little above the line. */
const above = 7;

/** What it looks ahead and back to see which way it is going. */
const reach = 5;

const wayAt = (ride: InkRide, distance: number) => {
  const from = ride.pointAt((distance - reach) / ride.distance);
  const to = ride.pointAt((distance + reach) / ride.distance);
  return from && to ? { across: to.x - from.x, down: to.y - from.y } : { across: 0, down: 0 };
};

/** Where the bee is on its ride, to which side it looks, and by how many degrees its nose points down. */
export function beeAt(ride: InkRide, fraction: number) {
  const at = ride.pointAt(fraction);
  if (!at) return null;
  const { across, down } = wayAt(ride, clamp(fraction, 0, 1) * ride.distance);
  return {
    x: clamp(at.x, 14, 286),
    y: clamp(at.y - above, 18, 242),
    side: across < 0 ? -1 : 1,
    lean: clamp((Math.atan2(down, Math.abs(across)) * 180) / Math.PI, -60, 60),
  };
}

const loopsToDizziness = 3;

/** Whether a ride goes round and round, or to and fro, more than a bee can stand. */
export function makesDizzy(ride: InkRide) {
  let turned = 0;
  let before: number | null = null;
  for (let distance = reach; distance < ride.distance; distance += 2 * reach) {
    const { across, down } = wayAt(ride, distance);
    if (across === 0 && down === 0) continue;
    const way = Math.atan2(down, across);
    const turn = before === null ? 0 : Math.abs(way - before);
    turned += Math.min(turn, 2 * Math.PI - turn);
    before = way;
  }
  return turned > loopsToDizziness * 2 * Math.PI;
}
