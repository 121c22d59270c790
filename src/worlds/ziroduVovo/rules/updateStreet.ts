/*
 * Runs the street's bus and the walker at its crossing so that neither passes through the other.
 * updateStreet moves the bus first, then the walker, who stands still while the bus is within the
 * margin. pressCrossing only sets the wish and the goal; later updates carry them out.
 */
import type { HarborDistrict } from '../land/district';
import { edit, state, type DistrictState, type Harbor, type Heading } from './harbor';

/** The bus keeps this far from whoever crosses. */
const margin = 45;
const crossingX = 481;
const pace = 60;
export const busStops = { west: 340, east: 650 } as const;

export const isWalking = ({ crossing, farCurb }: DistrictState) => crossing !== (farCurb ? 1 : 0);
const stopLine = (heading: Heading) => crossingX - margin * heading;
/**
 * Exact equality works because drive returns the line itself when the bus reaches it.
 */
const isHeld = (now: DistrictState) => (now.walk || isWalking(now)) && now.busX === stopLine(now.busDir);
/** Its doors are open then. */
export const busStands = (now: DistrictState) => !now.bus || isHeld(now);

function drive(now: DistrictState, way: number): Partial<DistrictState> {
  const { busX, busDir } = now;
  const next = busX + busDir * way;
  const line = stopLine(busDir);
  const stops = now.walk || isWalking(now);
  // Going east the line is 436: a bus at 430 that would reach 440 stops at 436, while one already
  // at 440 drives on.
  if (stops && (line - busX) * busDir >= 0 && (line - next) * busDir <= 0) return { busX: line };
  if (next >= busStops.east) return { busX: busStops.east, busDir: -1 };
  if (next <= busStops.west) return { busX: busStops.west, busDir: 1 };
  return { busX: next };
}

/** A stopped bus that stands in the way rolls on, and no farther. */
function clear({ busX, busDir }: DistrictState, way: number) {
  // Going east this is 526, exactly one margin past the crossing, which no longer counts as in the
  // way.
  const edge = crossingX + margin * busDir;
  const next = busX + busDir * way;
  return { busX: (edge - next) * busDir <= 0 ? edge : next };
}

export function updateStreet(harbor: Harbor, district: HarborDistrict, seconds: number) {
  const now = state(harbor, district);
  const inTheWay = Math.abs(now.busX - crossingX) < margin;
  const way = pace * seconds;
  if (now.bus) {
    const driven = drive(now, way);
    if (driven.busX !== now.busX || driven.busDir) edit(harbor, district, driven);
  } else if (isWalking(now) && inTheWay) edit(harbor, district, clear(now, way));

  if (!isWalking(now) || inTheWay) return;
  const step = seconds / 1.7;
  edit(harbor, district, { crossing: now.farCurb ? Math.min(1, now.crossing + step) : Math.max(0, now.crossing - step) });
}

/** A walker on a kerb sets out for the other one; on the way nothing turns it round. */
export function pressCrossing(harbor: Harbor, district: HarborDistrict) {
  const now = state(harbor, district);
  const walk = !now.walk;
  const onKerb = !isWalking(now);
  // The goal changes only for a walker on a kerb: from 0 it becomes the far one, from 1 the near
  // one.
  edit(harbor, district, { walk, farCurb: onKerb && walk ? now.crossing === 0 : now.farCurb });
  return walk;
}
