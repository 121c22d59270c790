/*
 * Collects everything upright in one district as a list of feet positions with paint functions.
 * Nothing here reaches the canvas at once: the caller sorts the list by `y` and then runs the
 * functions, so the order of the `add` calls matters only between equal heights. State and motion
 * are looked up at the start, and the functions use those same values when they run later in the
 * frame.
 */
import { smooth } from '../../../lib/easing';
import type { Surface } from '../../../lib/page/pathArt';
import type { HarborDistrict } from '../land/district';
import { tramAt } from '../rules/ferry';
import { anim, state, type Harbor } from '../rules/harbor';
import { applePlace } from '../rules/market';
import { rideAt, streetAt, walkerAt } from '../rules/touchables';
import { busStands, isWalking } from '../rules/updateStreet';
import { drawCrossingSignal } from './bridge';
import { drawCrane } from './crane';
import { greets, grownLook, kidLook } from './crowd';
import { drawGreen, greenSpots } from './green';
import { drawHouse, drawSails } from './houses';
import { drawItem } from './items';
import { drawPerson } from './people';
import { drawMailbox, drawPlants, drawPump, drawStall } from './quay';
import { drawRide } from './rides';
import { drawBunting, scenery, type Standing } from './trees';
import { drawBus, drawTram } from './vehicles';

const buntingSpots = [[304, 154], [529, 84]] as const;

/** Everything upright in a district: what stands farther south hides what is behind it. */
export function standingThings(surface: Surface, harbor: Harbor, district: HarborDistrict, isSeen: (x: number, y: number) => boolean): Standing[] {
  const { clock: time } = harbor;
  const motion = anim(harbor, district);
  const now = state(harbor, district);
  const things = scenery(surface, district, time, isSeen);
  // `y` is the depth used for sorting and may differ from where the thing is painted. Things out
  // of view are dropped here and cost no painting.
  const add = (x: number, y: number, paint: () => void) => void (isSeen(x, y) && things.push({ x, y, paint }));

  for (const house of district.houses) {
    const open = house.kind === 'light' ? now.lamp : now[`door${house.slot}`];
    add(house.x, house.y + 13, () => {
      drawHouse(surface, house, open);
      if (house.kind === 'mill') drawSails(surface, house, motion.sails);
      // Nobody stands in a closed door, nor at the lighthouse or the mill. The table below
      // therefore needs just the four remaining kinds.
      if (!open || house.kind === 'light' || house.kind === 'mill') return;
      const door = { shed: -12, market: 0, post: 0, depot: -22 }[house.kind];
      // A different part of the seed for each slot, four bits apart, so neighbours need not look
      // alike: slot 2 shifts by 8.
      drawPerson(surface, house.x + door, house.y + 15, grownLook(district.seed >>> (house.slot * 4)), true, time);
    });
  }
  const { post, crane, pump, bed, fair, market } = district;
  add(post.x + 48, post.y + 17, () => drawMailbox(surface, post.x + 48, post.y + 3, now.mail));
  add(crane.x, crane.y + 8, () => drawCrane(surface, crane, now.hookX, !!motion.hoist, time));
  add(pump.x, pump.y, () => drawPump(surface, pump, motion.pump));
  add(bed.x, bed.y, () => drawPlants(surface, bed, now.growth, time));
  const ride = { surface, fair, body: rideAt(harbor, district), phase: motion.ridePhase, level: motion.rideLevel, time };
  add(fair.x, fair.y + 4, () => drawRide(fair.kind, ride));

  const walking = isWalking(now);
  const stands = busStands(now);
  // `busX` is a position along the street; `streetAt` turns it into a point on the map.
  const bus = streetAt(district, now.busX);
  add(bus.x, bus.y + 5, () => drawBus(surface, bus.x, bus.y, now.busDir, stands, district.style));
  const signal = streetAt(district, 504);
  add(signal.x, signal.y - 1, () => drawCrossingSignal(surface, signal, now.walk || walking, now.walk));
  const walker = walkerAt(harbor, district);
  // The hop lifts the figure by up to 2 while walking, but depth goes by the unlifted `y`, so it
  // does not flicker behind things.
  add(walker.x, walker.y, () => drawPerson(surface, walker.x, walker.y - (walking ? Math.abs(Math.sin(9 * time)) * 2 : 0), kidLook(district.seed >>> 9), greets(harbor, walker.x, walker.y), time));

  add(market.x, market.y + 9, () => {
    drawStall(surface, market);
    // An empty stall shows one faint apple; the alpha must return to 1 before anything else is
    // painted.
    if (!now.stock) {
      surface.globalAlpha = 0.3;
      drawItem(surface, market.x, market.y - 7, 'apple');
      surface.globalAlpha = 1;
    }
    for (let apple = 1; apple <= now.stock; apple++) {
      const place = applePlace(district, apple);
      const { arrival } = motion;
      // Just the newest apple flies in, over 0.52 units of time. The others, and all of them in
      // calm mode, lie in place at once.
      const part = apple === now.stock && arrival && !harbor.calm ? Math.min(1, (time - arrival.since) / 0.52) : 1;
      const eased = smooth(part);
      // Without an arrival the path starts where it ends, so the apple does not move.
      const from = arrival ?? place;
      // The last term is an arc that is 0 at both ends and 24 high halfway. If the apple arrived
      // at 10, then at 10.13 `part` is 0.25 and it is lifted by 18.
      drawItem(surface, from.x + (place.x - from.x) * eased, from.y + (place.y - from.y) * eased - 24 * 4 * part * (1 - part), 'apple');
    }
  });
  // Sorted 30 farther north than it is painted, so things standing in between are painted over it.
  for (const [dx, dy] of buntingSpots) add(district.x + dx, district.y + dy - 30, () => drawBunting(surface, district.x + dx, district.y + dy, time));
  for (const [dx, dy, turn] of greenSpots) add(district.x + dx, district.y + dy, () => drawGreen(surface, district.x + dx, district.y + dy, district.style + turn, time));
  const tram = tramAt(harbor, district);
  // Sorted 3 south of its own position, so it covers things whose feet are level with it.
  add(tram.x, tram.y + 3, () => drawTram(surface, tram.x, tram.y, now.tramDir, now.tram, time, district.style));
  return things;
}
