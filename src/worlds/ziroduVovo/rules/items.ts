/*
 * Tracks the things that can be carried and works out where each is seen. An item stays in its
 * district's starting list until keep puts a changed copy into harbor.items, which then hides the
 * starting one. displayPosition finds the resting place, on a ferry, in a hand or at the item's
 * own x and y, and blends in a glide from where it was. keep leaves the object it is given as it
 * was, so callers must go on with the one it returns.
 */
import { smooth } from '../../../lib/easing';
import type { Point } from '../../../lib/page/touch';
import { inRiver, southBank, type HarborDistrict } from '../land/district';
import { ferryAt, loadPlace } from './ferry';
import { anim, blockOf, state, type Harbor } from './harbor';

export type ItemKind = 'box' | 'kid' | 'mail' | 'keeper' | 'apple';

export interface HarborItem extends Point {
  id: string;
  kind: ItemKind;
  /** The district whose ferry carries it. */
  boat?: string;
  /** Whose hand an apple lies in. */
  holder?: string;
  floating?: boolean;
  /**
   * Where a flight began and the clock at that moment; its goal is the resting place, worked out
   * afresh, so a glide can follow a moving ferry.
   */
  glide?: Point & { since: number };
  waveUntil?: number;
}

const most = 220;
const glides = 0.52;

const starting = new WeakMap<HarborDistrict, readonly HarborItem[]>();

/** Everything has its place until a child first moves it. */
export function startingItems(district: HarborDistrict): readonly HarborItem[] {
  const known = starting.get(district);
  if (known) return known;
  const { key, x, market, post } = district;
  const item = (kind: ItemKind, at: Point): HarborItem => ({ id: `${key}/${kind}`, kind, ...at });
  const items = [
    item('box', dockOf(district)),
    item('kid', { x: market.x + 50, y: market.y + 13 }),
    item('mail', { x: post.x - 16, y: post.y + 16 }),
    item('keeper', { x: x + 325, y: southBank(district, x + 325) + 36 }),
  ];
  starting.set(district, items);
  return items;
}

export const dockOf = ({ crane }: HarborDistrict): Point => ({ x: crane.x + 46, y: crane.y + 4 });
export const homeOf = (harbor: Harbor, id: string) => blockOf(harbor, id.split('/')[0]!);

/**
 * Apples are not among the starting items, so one that is not kept gives undefined.
 */
export const itemOf = (harbor: Harbor, id: string) =>
  harbor.items.get(id) ?? startingItems(homeOf(harbor, id)).find((item) => item.id === id);

/** In drawing order: what nobody has moved yet, what has been moved, and fruit over the hands that hold it. */
export function itemsNear({ near, items }: Harbor): readonly HarborItem[] {
  const kept = [...items.values()];
  return [
    ...near.flatMap(startingItems).filter(({ id }) => !items.has(id)),
    ...kept.filter(({ kind }) => kind !== 'apple'),
    ...kept.filter(({ kind }) => kind === 'apple'),
  ];
}

/** From now on the item is where the child has put it. */
export function keep(harbor: Harbor, item: HarborItem, changes: Partial<HarborItem>): HarborItem {
  const { items } = harbor;
  // A field passed as undefined is cleared, which is how a crate leaves its ferry.
  const next = { ...item, ...changes };
  // Deleting first moves the item to the end, so the map runs from the longest unchanged to the
  // newest.
  items.delete(item.id);
  items.set(item.id, next);
  if (items.size > most) {
    // One item goes, the oldest not aboard; if all are aboard, the map stays over its limit.
    for (const { id, boat } of items.values()) {
      if (boat) continue;
      items.delete(id);
      break;
    }
  }
  harbor.senses.changed();
  return next;
}

export const isPerson = ({ kind }: HarborItem) => kind === 'kid' || kind === 'keeper';
export const heldBy = ({ items }: Harbor, person: HarborItem) => [...items.values()].find(({ holder }) => holder === person.id);

export const bob = ({ clock }: Harbor, { key }: HarborDistrict) => 1.3 * Math.sin(1.7 * clock + key.length);

function restingPlace(harbor: Harbor, item: HarborItem): Point {
  // A ferry comes before a hand, and aboard the stored x and y play no part.
  if (item.boat) return loadPlace(harbor, blockOf(harbor, item.boat), item.kind);
  if (!item.holder) return item;
  const holder = itemOf(harbor, item.holder);
  if (!holder) return item;
  const { x, y } = displayPosition(harbor, holder);
  if (!holder.boat) return { x: x - 13, y: y - 15 };
  const ferry = blockOf(harbor, holder.boat);
  return { x: x - 5 * state(harbor, ferry).dir, y: y - 6 + bob(harbor, ferry) };
}

export function displayPosition(harbor: Harbor, item: HarborItem): Point {
  const place = restingPlace(harbor, item);
  const { glide } = item;
  if (!glide || harbor.calm) return place;
  // With the clock 0.13 seconds past since, time is 0.25 and the hop lifts the item by 6; at 0.5
  // by its full 12.
  const time = (harbor.clock - glide.since) / glides;
  if (time >= 1) return place;
  const part = smooth(time);
  return {
    x: glide.x + (place.x - glide.x) * part,
    y: glide.y + (place.y - glide.y) * part - 12 * (1 - Math.abs(2 * time - 1)),
  };
}

export const glideFrom = ({ clock }: Harbor, { x, y }: Point) => ({ x, y, since: clock });

/** What a hoist holds hangs still when a hand or another crane takes it. */
export function stopHoistOf(harbor: Harbor, id: string) {
  // An item's id names its home, not the crane that holds it, so every district with an animation
  // is searched.
  for (const motion of harbor.animations.values()) if (motion.hoist?.item === id) motion.hoist = undefined;
}

export const swims = (item: HarborItem) => item.kind === 'box' && inRiver(item);

/** Aboard with a bump. */
export function board(harbor: Harbor, item: HarborItem, district: HarborDistrict) {
  // Taken from the picture, not from x and y, so an item caught in mid-glide does not jump. Room
  // is not checked here; isPlaceFree tells.
  const from = displayPosition(harbor, item);
  keep(harbor, item, { boat: district.key, floating: false, glide: glideFrom(harbor, from) });
  anim(harbor, district).dip.speed += item.kind === 'box' ? 26 : 14;
  return ferryAt(harbor, district);
}
