/*
 * Moves one district on by a span of seconds. updateBlock first eases the bridge, wind, pump and
 * gull towards what the state asks for, then sails the ferry, which depends on how far the bridge
 * has come, and lastly settles what swings. Positions of ferry and tram go through edit; the rest
 * lives on the anim object.
 */
import { clamp } from '../../../lib/clamp';
import type { HarborDistrict } from '../land/district';
import { ferrySpan } from './ferry';
import { anim, edit, state, type Harbor, type Heading } from './harbor';

/**
 * Moves at an even pace and lands exactly on the goal: with a most of 0.15, 0 becomes 0.15 and
 * 0.95 becomes 1.
 */
const towards = (value: number, goal: number, most: number) => value + clamp(goal - value, -most, most);

/** So far open, a boat passes the bridge. */
export const passable = 0.78;
const ferryPace = 47;
const waitsWithin = 63;

function sail(harbor: Harbor, district: HarborDistrict, seconds: number) {
  const { boatX, dir: heading } = state(harbor, district);
  const step = ferryPace * seconds;
  const ahead = boatX + heading * step;
  const dir: Heading = ahead < 48 ? 1 : ahead > 792 ? -1 : heading;
  const motion = anim(harbor, district);
  // Distance to the bridge along the heading, negative once it is behind. With the bridge 50 ahead
  // a ferry waits; turned round it gets -50 and sails off.
  const toBridge = (district.bridge.x - district.x - boatX) * dir;
  motion.waits = motion.bridge < passable && toBridge >= 0 && toBridge < waitsWithin;
  if (!motion.waits) edit(harbor, district, { dir, boatX: clamp(boatX + dir * step, ferrySpan.least, ferrySpan.most) });
  else if (dir !== heading) edit(harbor, district, { dir });
}

function driveTram(harbor: Harbor, district: HarborDistrict, seconds: number) {
  const { railX, tramDir: heading } = state(harbor, district);
  const tramDir: Heading = heading < 0 && railX < 42 ? 1 : heading > 0 && railX > 797 ? -1 : heading;
  edit(harbor, district, { tramDir, railX: railX + tramDir * 72 * seconds });
}

/** What swings goes on swinging for a while: the load behind its hook, the ferry under a new load. */
function settle(harbor: Harbor, district: HarborDistrict, seconds: number) {
  const { swing, dip } = anim(harbor, district);
  const { hookX } = state(harbor, district);
  // The load leans against the hook's travel, up to 0.42. The old hookX is needed here, so it is
  // replaced only afterwards, and seconds must be above zero because it divides.
  const lag = clamp(((swing.hookX - hookX) / seconds) * 0.0026, -0.42, 0.42);
  swing.hookX = hookX;
  swing.speed += ((lag - swing.angle) * 46 - swing.speed * 3.4) * seconds;
  swing.angle += swing.speed * seconds;
  dip.speed -= (dip.depth * 64 + dip.speed * 4.5) * seconds;
  dip.depth += dip.speed * seconds;
}

export function updateBlock(harbor: Harbor, district: HarborDistrict, seconds: number) {
  const motion = anim(harbor, district);
  const now = state(harbor, district);
  motion.bridge = towards(motion.bridge, now.open ? 1 : 0, 1.5 * seconds);
  motion.wind = Math.max(0, motion.wind - 0.27 * seconds);
  motion.sails += (0.11 + 2.8 * Math.min(10, motion.wind)) * seconds;
  motion.pump = Math.max(0, motion.pump - 2.6 * seconds);
  motion.ringing = Math.max(0, motion.ringing - seconds);
  motion.gull = towards(motion.gull, now.gullOnBoat ? 1 : 0, 0.83 * seconds);

  // sail sets this only for a ferry under way, so one stopped while waiting would otherwise keep
  // it.
  motion.waits = false;
  if (now.sailing) sail(harbor, district, seconds);
  if (now.tram) driveTram(harbor, district, seconds);

  motion.ridePhase += (now.fair ? 1.9 : 0.035) * seconds;
  // The cap at 1 keeps a long frame from overshooting the goal.
  motion.rideLevel += ((now.fair ? 1 : 0) - motion.rideLevel) * Math.min(1, 2.4 * seconds);
  if (now.sail || motion.wind > 0.6) {
    motion.dinghy += 14 * motion.dinghyDir * seconds;
    if (motion.dinghy > 75) motion.dinghyDir = -1;
    else if (motion.dinghy < -68) motion.dinghyDir = 1;
  }
  settle(harbor, district, seconds);
}
