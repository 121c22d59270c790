/*
 * Decides where an apple goes when it is tapped or let go: to a person with free hands, back to a
 * market stall with room, or to the ground. Both ways search by distance among what is near the
 * view and end in giveApple or returnApple, which hand it over and start its movement from where
 * it was last seen.
 */
import { away, type Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { puff } from './effects';
import { anim, edit, state, type Harbor } from './harbor';
import { displayPosition, glideFrom, heldBy, isPerson, itemOf, itemsNear, keep, type HarborItem } from './items';

/**
 * The limit serves as the first best distance, so a thing exactly at the limit is not found, and
 * of two equally far the earlier one wins.
 */
function closest<Thing>(things: readonly Thing[], placeOf: (thing: Thing) => Point, from: Point, within: number) {
  let nearest = within;
  let found: Thing | undefined;
  for (const thing of things) {
    const distance = away(placeOf(thing), from);
    if (distance >= nearest) continue;
    nearest = distance;
    found = thing;
  }
  return found;
}

/** Whoever has no apple yet, measured to the middle of the body. */
export function nearestPerson(harbor: Harbor, from: Point, within: number) {
  const free = itemsNear(harbor).filter((item) => isPerson(item) && !heldBy(harbor, item));
  const middle = (person: HarborItem) => {
    const { x, y } = displayPosition(harbor, person);
    // The place of a person is low on the body; the middle lies 19 above it, or 8 for someone in a
    // boat.
    return { x, y: y - (person.boat ? 8 : 19) };
  };
  return closest(free, middle, from, within);
}

const stallWithRoom = (harbor: Harbor, from: Point, within: number) =>
  closest(
    harbor.near.filter((district) => state(harbor, district).stock < 3),
    ({ market }) => ({ x: market.x, y: market.y - 5 }),
    from,
    within,
  );

export function giveApple(harbor: Harbor, apple: HarborItem, person: HarborItem) {
  const from = displayPosition(harbor, apple);
  keep(harbor, person, { waveUntil: harbor.clock + 1 });
  keep(harbor, apple, { holder: person.id, glide: glideFrom(harbor, from) });
  harbor.senses.sound('market');
}

function returnApple(harbor: Harbor, apple: HarborItem, district: HarborDistrict) {
  // Read while the apple still exists: the stall draws its arrival from here after the item is
  // gone.
  const from = displayPosition(harbor, apple);
  harbor.items.delete(apple.id);
  edit(harbor, district, { stock: state(harbor, district).stock + 1 });
  anim(harbor, district).arrival = { ...from, since: harbor.clock };
  harbor.senses.sound('market');
}

export function tapApple(harbor: Harbor, apple: HarborItem) {
  const at = displayPosition(harbor, apple);
  const holder = apple.holder && itemOf(harbor, apple.holder);
  // A held apple leaves its holder, for a stall within 165 or else for the ground by the feet. A
  // free one looks for a person before it looks for a stall.
  if (holder) {
    const stall = stallWithRoom(harbor, at, 165);
    if (stall) return returnApple(harbor, apple, stall);
    const feet = displayPosition(harbor, holder);
    keep(harbor, apple, { holder: undefined, x: feet.x - 9, y: feet.y + 17, glide: glideFrom(harbor, at) });
    return harbor.senses.sound('tap');
  }
  const person = nearestPerson(harbor, at, 170);
  if (person) return giveApple(harbor, apple, person);
  const stall = stallWithRoom(harbor, at, 145);
  if (stall) return returnApple(harbor, apple, stall);
  puff(harbor, at, 1, 'ring');
  harbor.senses.sound('tap');
}

export function dropApple(harbor: Harbor, apple: HarborItem) {
  // Let go by hand, the stall comes first: an apple 25 from a stall with room and 10 from a person
  // goes to the stall. A full stall is passed over.
  const stall = stallWithRoom(harbor, apple, 30);
  if (stall) return returnApple(harbor, apple, stall);
  const person = nearestPerson(harbor, apple, 34);
  if (person) return giveApple(harbor, apple, person);
  harbor.senses.sound('tap');
}
