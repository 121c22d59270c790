/*
 * Gives meaning to tapping, lifting and letting go of loose items. Apples are passed on to their
 * own rules; crates may go to the crane or a market, letters to a post office, and what fits may
 * board a ferry. Lifting clears the ties an item had, and letting go makes new ones by looking at
 * the places near the view.
 */
import { away, type Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { HEIGHT, WIDTH } from '../land/lines';
import { dropApple, tapApple } from './apples';
import { craneAction, nearCrane } from './crane';
import { puff } from './effects';
import { ferryAt, isPlaceFree } from './ferry';
import { block, edit, type Harbor } from './harbor';
import { board, displayPosition, glideFrom, homeOf, isPerson, keep, startingItems, stopHoistOf, swims, type HarborItem } from './items';
import { stockMarket } from './market';

function tapCrate(harbor: Harbor, crate: HarborItem) {
  const at = displayPosition(harbor, crate);
  // The district comes from the place where the crate is seen, not from where it started: at x 900
  // and y 100 it is column 1, row 0.
  const district = block(harbor, Math.floor(at.x / WIDTH), Math.floor(at.y / HEIGHT));
  return nearCrane(district, at) && craneAction(harbor, district, crate);
}

export function tapItem(harbor: Harbor, item: HarborItem) {
  const { senses } = harbor;
  if (item.kind === 'apple') return tapApple(harbor, item);
  // A crate that the crane can't serve goes on to the answers below, so one on a ferry out of
  // reach is set ashore like a passenger.
  if (item.kind === 'box' && tapCrate(harbor, item)) return;
  if (item.boat) {
    const from = displayPosition(harbor, item);
    keep(harbor, item, { boat: undefined, x: from.x, y: from.y + 32, glide: glideFrom(harbor, from) });
    puff(harbor, { x: from.x, y: from.y + 32 }, 1, 'ring');
    return senses.sound('water');
  }
  if (isPerson(item)) {
    keep(harbor, item, { waveUntil: harbor.clock + 1.8 });
    return senses.sound('tap');
  }
  puff(harbor, item, 4, 'spark', '#ffd76a');
  senses.sound(item.kind === 'mail' ? 'post' : 'crane');
}

/** Into the hand, from wherever it was shown. */
export function pickUp(harbor: Harbor, item: HarborItem) {
  // A hoist still running would pull the crate back to the hook at its next step.
  stopHoistOf(harbor, item.id);
  return keep(harbor, item, { ...displayPosition(harbor, item), boat: undefined, holder: undefined, floating: false, glide: undefined });
}

function postLetter(harbor: Harbor, letter: HarborItem, district: HarborDistrict) {
  const { post } = district;
  edit(harbor, district, { mail: true });
  puff(harbor, { x: post.x + 48, y: post.y }, 1, 'letter');
  puff(harbor, post, 1, 'gull');
  harbor.senses.sound('post');
  // The starting place is worked out anew from the district that the id belongs to, so the letter
  // must be one of that district's starting items. It glides back there and can be posted again.
  const home = startingItems(homeOf(harbor, letter.id)).find(({ id }) => id === letter.id)!;
  keep(harbor, letter, { x: home.x, y: home.y, glide: glideFrom(harbor, letter) });
}

const within = (one: Point, other: Point, across: number, down: number) => Math.abs(one.x - other.x) <= across && Math.abs(one.y - other.y) <= down;

/** The first use that its place has for it. Everything else may lie anywhere, also in the river. */
export function dropItem(harbor: Harbor, item: HarborItem) {
  const { near, senses } = harbor;
  if (item.kind === 'apple') return dropApple(harbor, item);
  if (item.kind === 'box') {
    // The order decides where places overlap: a crate within 43 of a market is stocked there even
    // if a ferry lies beside it.
    const stall = near.find(({ market }) => away(item, market) <= 43);
    if (stall) return stockMarket(harbor, stall, item);
  }
  if (item.kind === 'mail') {
    const office = near.find(({ post }) => away(item, { x: post.x + 35, y: post.y }) < 73);
    if (office) return postLetter(harbor, item, office);
  } else {
    // Letters never get here, so they can't board. The ferry must also have a free place for this
    // kind, otherwise the item is left where it was let go.
    const ferry = near.find((district) => within(item, ferryAt(harbor, district), 60, 42) && isPlaceFree(harbor, district, item.kind));
    if (ferry) {
      const deck = board(harbor, item, ferry);
      puff(harbor, deck, 4, 'spark', '#ffd76a');
      return senses.sound('bell');
    }
  }
  const floating = swims(item);
  // Written in both cases, so that an item laid ashore no longer counts as floating.
  keep(harbor, item, { floating });
  if (!floating) return senses.sound('tap');
  puff(harbor, item, 1, 'ring');
  puff(harbor, item, 4, 'drop', '#d8f4ee');
  senses.sound('water');
}
