/*
 * Lists what a finger can touch as ellipses, and picks the one a touch means. touchables builds
 * the list from the present state, so areas follow the ferry, bus and rides, and a list kept over
 * a step goes out of date. The order is land, river, toys, then items, and resolveAt lets the
 * later one win a tie. Several entries may stand for one thing, which can then be touched in more
 * than one place.
 */
import type { Point } from '../../../lib/page/touch';
import { isFirst, type HarborDistrict, type House } from '../land/district';
import { streetLine } from '../land/lines';
import { hookAt } from './crane';
import { dinghyAt, ferryAt, gullAt, tramAt } from './ferry';
import { anim, state, type Harbor } from './harbor';
import { displayPosition, itemsNear, type HarborItem } from './items';
import { harborDiscoveries, type HarborToy } from './toys';

type DistrictThing =
  | 'mailbox' | 'crane' | 'hook' | 'bridge' | 'pump' | 'garden' | 'fair' | 'signal' | 'streetBus'
  | 'marketTray' | 'tram' | 'boat' | 'gull' | 'sail' | 'buoy';

/**
 * Houses, toys and items carry the object itself; for the rest, kind and district say which one is
 * meant.
 */
type Thing =
  | { kind: DistrictThing }
  | { kind: 'house'; house: House }
  | { kind: 'toy'; toy: HarborToy }
  | { kind: 'item'; item: HarborItem };

/** A thing that can be touched: its middle, and how far it reaches from there. */
export type Touchable = Thing & { district: HarborDistrict; x: number; y: number; w: number; h: number };

export const streetAt = ({ x, y, row }: HarborDistrict, across: number): Point => ({ x: x + across, y: y + streetLine(x + across, row) });

export function walkerAt(harbor: Harbor, district: HarborDistrict): Point {
  const street = streetAt(district, 481);
  // From 20 above the street line at crossing 0 to 26 below it at 1.
  return { x: street.x - 4, y: street.y - 20 + 46 * state(harbor, district).crossing };
}

/** Where a play ride is now, and its size. */
export function rideAt(harbor: Harbor, district: HarborDistrict) {
  const { fair } = district;
  const { rideLevel, ridePhase } = anim(harbor, district);
  switch (fair.kind) {
    case 'balloon':
      // Rises from 34 to 68 above its place as rideLevel goes from 0 to 1, and sways by 2.5 even
      // at rest because the clock runs on.
      return { x: fair.x, y: fair.y - 34 - 34 * rideLevel - 2.5 * Math.sin(ridePhase + harbor.clock * 0.8), w: 30, h: 38 };
    case 'roundabout':
      return { x: fair.x, y: fair.y - 22, w: 43, h: 32 };
    case 'ducks':
      return { x: fair.x, y: fair.y - 4, w: 43, h: 24 };
    case 'chimes':
      return { x: fair.x, y: fair.y - 26, w: 36, h: 30 };
    case 'kite':
      return { x: fair.x + 18 * Math.sin(ridePhase + harbor.clock * 0.5), y: fair.y - 52 - 33 * rideLevel, w: 23, h: 26 };
  }
}

export const signalOf = ({ bridge }: HarborDistrict): Point => ({ x: bridge.x + 39, y: bridge.y - bridge.half - 14 });

function districtThings(harbor: Harbor, district: HarborDistrict): Touchable[] {
  const things: Touchable[] = [];
  // Here up lifts the middle above the point where the thing stands; w and h reach out from that
  // middle, so they are half the full size.
  const add = (thing: Thing, { x, y }: Point, up: number, w: number, h: number) => things.push({ ...thing, district, x, y: y - up, w, h });
  const { bridge, post, crane, bed, pump, market } = district;

  for (const house of district.houses) {
    const light = house.kind === 'light';
    add({ kind: 'house', house }, house, light ? 50 : 28, 45, light ? 68 : 46);
  }
  add({ kind: 'mailbox' }, { x: post.x + 48, y: post.y + 3 }, 0, 18, 24);
  add({ kind: 'crane' }, crane, 46, 27, 44);
  add({ kind: 'hook' }, hookAt(harbor, district), 3, 15, 17);
  // One area towards each bank. Midway both give (0.57 / 0.56) squared, about 1.04, so a touch
  // there still finds the bridge unless something else is nearer.
  for (const bank of [-1, 1]) add({ kind: 'bridge' }, { x: bridge.x, y: bridge.y + bank * 0.57 * bridge.half }, 0, 34, 0.56 * bridge.half);
  add({ kind: 'bridge' }, signalOf(district), 0, 17, 19);
  add({ kind: 'pump' }, pump, 15, 22, 23);
  add({ kind: 'garden' }, bed, 6, 47, 19);
  const ride = rideAt(harbor, district);
  add({ kind: 'fair' }, ride, 0, ride.w, ride.h);
  add({ kind: 'signal' }, streetAt(district, 504), 14, 18, 27);
  add({ kind: 'signal' }, walkerAt(harbor, district), 14, 13, 17);
  add({ kind: 'streetBus' }, streetAt(district, state(harbor, district).busX), 9, 28, 17);
  add({ kind: 'marketTray' }, market, 5, 34, 17);
  add({ kind: 'tram' }, tramAt(harbor, district), 19, 36, 22);
  return things;
}

function riverThings(harbor: Harbor, district: HarborDistrict): Touchable[] {
  const thing = (kind: DistrictThing, { x, y }: Point, up: number, w: number, h: number): Touchable => ({ kind, district, x, y: y - up, w, h });
  return [
    thing('boat', ferryAt(harbor, district), 9, 46, 25),
    thing('gull', gullAt(harbor, district), 5, 11, 10),
    thing('sail', dinghyAt(harbor, district), 12, 29, 27),
    thing('buoy', district.buoy, 8, 21, 22),
  ];
}

function toyThings(district: HarborDistrict): Touchable[] {
  return harborDiscoveries.flatMap((toy) => {
    const thing = (x: number, y: number, w: number, h: number): Touchable => ({ kind: 'toy', toy, district, x: district.x + toy.x + x, y: district.y + toy.y + y, w, h });
    // The lock has a second, smaller area to its upper right; both stand for the same toy.
    return toy.id === 'lock' ? [thing(-15, -9, 51, 29), thing(45, -25, 24, 24)] : [thing(0, -8, 29, 25)];
  });
}

/**
 * Each row is up, w and h for an item that is not aboard.
 */
const itemSizes = { apple: [0, 12, 12], mail: [5, 15, 14], box: [10, 18, 24], kid: [18, 18, 24], keeper: [18, 18, 24] } as const;

/** Everything in and around the view, what lies on top last. */
export function touchables(harbor: Harbor): readonly Touchable[] {
  const { near } = harbor;
  const items = itemsNear(harbor).map((item): Touchable => {
    const { x, y } = displayPosition(harbor, item);
    // Crate and passenger stand 58 apart on deck, so areas reaching 13 stay clear of each other
    // and leave ferry between them to touch.
    const [up, w, h] = item.boat ? [5, 13, 13] : itemSizes[item.kind];
    // The first near district merely fills the field: it need not be the item's home, which homeOf
    // finds from the id.
    return { kind: 'item', item, district: near[0]!, x, y: y - up, w, h };
  });
  return [
    ...near.flatMap((district) => districtThings(harbor, district)),
    ...near.flatMap((district) => riverThings(harbor, district)),
    ...near.filter(isFirst).flatMap(toyThings),
    ...items,
  ];
}

/** What a finger means: small things reach at least as far as a small finger does. */
export function resolveAt(things: readonly Touchable[], { x, y }: Point, scale: number) {
  // The rim of an ellipse is 1, so a touch slightly outside still counts.
  let nearest = 1.13;
  let found: Touchable | undefined;
  for (const thing of things) {
    // At scale 1 a letter's reach of 15 grows to 20: a touch 21 beside it gives 1.10 and hits, 22
    // gives 1.21 and misses. At scale 2 the least is 10, so its own 15 holds.
    const distance = ((x - thing.x) / Math.max(thing.w, 20 / scale)) ** 2 + ((y - thing.y) / Math.max(thing.h, 21 / scale)) ** 2;
    if (distance > nearest) continue;
    nearest = distance;
    found = thing;
  }
  return found;
}
