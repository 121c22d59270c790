/*
 * Moves apples from crates to the stall and on to hands or the ground. The stall holds only a
 * count; an apple becomes an item when takeApple lifts it off. tapMarket first tries to hand out
 * an apple, then to restock from a crate close by, and otherwise just answers with a ring and a
 * sound. Crates are not used up but go back to their own dock.
 */
import { away, type Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { nearestPerson, giveApple } from './apples';
import { puff } from './effects';
import { anim, edit, state, type Harbor } from './harbor';
import { displayPosition, dockOf, glideFrom, homeOf, itemsNear, keep, stopHoistOf, type HarborItem } from './items';

const fullStall = 3;

/** Where the stall's apples lie, counted from 1. */
export const applePlace = ({ market }: HarborDistrict, apple: number): Point => ({ x: market.x + 17 * (apple - 1) - 17, y: market.y - 7 });

/** The crate goes home, and an apple out of it flies to the stall. */
export function stockMarket(harbor: Harbor, district: HarborDistrict, crate: HarborItem) {
  // A hoist left in place would still name this crate after it has been sent home.
  stopHoistOf(harbor, crate.id);
  const from = displayPosition(harbor, crate);
  const dock = dockOf(homeOf(harbor, crate.id));
  keep(harbor, crate, { ...dock, boat: undefined, floating: false, glide: away(from, dock) <= 360 ? glideFrom(harbor, from) : undefined });
  const { stock } = state(harbor, district);
  // At 3 the crate still goes home with sparks and a sound, but no apple is added.
  if (stock < fullStall) {
    edit(harbor, district, { stock: stock + 1 });
    anim(harbor, district).arrival = { x: from.x, y: from.y - 16, since: harbor.clock };
  }
  puff(harbor, district.market, 2, 'spark', '#ffd76a');
  harbor.senses.sound('market');
}

/** The top apple as a thing of its own. */
export function takeApple(harbor: Harbor, district: HarborDistrict): HarborItem | undefined {
  const { stock } = state(harbor, district);
  if (!stock) return undefined;
  // The count before the edit is the top apple's place: 3 lies at market.x + 17, 1 at market.x -
  // 17.
  const place = applePlace(district, stock);
  edit(harbor, district, { stock: stock - 1 });
  let number = 1;
  // Takes the lowest free number, since a used id would replace an apple that is still about.
  while (harbor.items.has(`${district.key}/apple${number}`)) number++;
  return keep(harbor, { id: `${district.key}/apple${number}`, kind: 'apple', ...place }, {});
}

export function tapMarket(harbor: Harbor, district: HarborDistrict) {
  const { market } = district;
  const apple = takeApple(harbor, district);
  if (apple) {
    const person = nearestPerson(harbor, apple, 190);
    if (person) return giveApple(harbor, apple, person);
    keep(harbor, apple, { x: market.x + 39, y: market.y + 12, glide: glideFrom(harbor, apple) });
    return harbor.senses.sound('market');
  }
  const crate = itemsNear(harbor).find((item) => item.kind === 'box' && !item.boat && away(item, market) <= 145);
  if (crate) return stockMarket(harbor, district, crate);
  puff(harbor, market, 1, 'ring');
  harbor.senses.sound('tap');
}
