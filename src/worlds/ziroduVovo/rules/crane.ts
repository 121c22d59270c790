/*
 * Moves crates between quay and ferry, by itself or with a finger on the hook. craneAction picks a
 * crate and lays down a path, updateCrane follows it step by step, and grabHook and dragHook take
 * over from the hand. The hook is stored relative to the crane, and a lifted crate is written to
 * the items at each step, so it stays wherever a hoist is broken off.
 */
import { clamp } from '../../../lib/clamp';
import { smooth } from '../../../lib/easing';
import { away, type Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { isPlaceFree, loadPlace } from './ferry';
import { anim, edit, state, type Harbor } from './harbor';
import { board, displayPosition, dockOf, itemOf, itemsNear, keep, stopHoistOf, type HarborItem } from './items';

/** How far the hook can be from the crane. */
const reach = { left: -58, right: 115, top: -77, bottom: 71 } as const;
const top = -65;
/**
 * A hoist has four legs of this length, so it lasts 4 * 0.38 = 1.52 seconds.
 */
const legLasts = 0.38;
/** A crate hangs so far below the hook. */
export const hangs = 19;

export function hookAt(harbor: Harbor, district: HarborDistrict): Point {
  const { hookX, hookY } = state(harbor, district);
  return { x: district.crane.x + hookX, y: district.crane.y + hookY };
}

function moveHook(harbor: Harbor, district: HarborDistrict, to: Point) {
  edit(harbor, district, { hookX: to.x - district.crane.x, hookY: to.y - district.crane.y });
}

export const nearCrane = ({ crane }: HarborDistrict, { x, y }: Point) => Math.abs(x - crane.x) <= 116 && Math.abs(y - crane.y) <= 95;

function deckInReach(harbor: Harbor, district: HarborDistrict) {
  const deck = loadPlace(harbor, district, 'box');
  const across = deck.x - district.crane.x;
  // The deck may lie at most 90 below the crane, and across it must be within the hook's own
  // range.
  return across >= reach.left && across <= reach.right && deck.y - district.crane.y <= 90;
}

const cargoOf = ({ items }: Harbor, { key }: HarborDistrict) => [...items.values()].find(({ kind, boat }) => kind === 'box' && boat === key);

function nearestCrate(harbor: Harbor, district: HarborDistrict) {
  const hook = hookAt(harbor, district);
  return itemsNear(harbor)
    .filter((item) => item.kind === 'box' && !item.boat && nearCrane(district, item))
    .sort((one, other) => away(one, hook) - away(other, hook))[0];
}

/** The crane fetches a crate, or stops where it is. False when there is nothing that it could do. */
export function craneAction(harbor: Harbor, district: HarborDistrict, asked?: HarborItem) {
  const { senses } = harbor;
  const motion = anim(harbor, district);
  const { crane } = district;
  // A tap during a hoist ends it, even when another crate was asked for.
  if (motion.hoist) {
    motion.hoist = undefined;
    senses.sound('crane');
    return true;
  }
  const inReach = deckInReach(harbor, district);
  // A tapped crate goes before the ferry's cargo, and cargo before crates ashore. Cargo counts
  // only while the deck can be reached.
  const crate = asked ?? (inReach ? cargoOf(harbor, district) : undefined) ?? nearestCrate(harbor, district);
  if (!crate) {
    // With no crate about, the hook just changes sides: from 48 to -42, and with the next tap back
    // to 48.
    edit(harbor, district, { hookX: state(harbor, district).hookX > 0 ? -42 : 48, hookY: -24 });
    senses.sound('crane');
    return true;
  }
  // Reached only by a tapped crate, as the other two choices leave out cargo beyond reach.
  if (crate.boat && !inReach) return false;

  const from = displayPosition(harbor, crate);
  const dock = dockOf(district);
  const toDeck = !crate.boat && inReach && isPlaceFree(harbor, district, 'box');
  // A crate 30 right of the crane is set down 40 to its left; one on the left goes 46 to the
  // right.
  const across = { x: crane.x + (from.x > crane.x ? -40 : 46), y: dock.y };
  const to = toDeck ? loadPlace(harbor, district, 'box') : crate.boat ? dock : across;
  // The ferry has to lie still, because the end of the path is fixed now.
  if (toDeck || crate.boat) edit(harbor, district, { sailing: false });
  // Has to come before the new hoist is set, which carries the same crate and could be ended with
  // the old one.
  stopHoistOf(harbor, crate.id);
  // The path goes to the crate, straight up, across at one height and down. Its low points are 19
  // above the crate's places, since the crate hangs that far below the hook.
  motion.hoist = {
    item: crate.id,
    toDeck,
    time: 0,
    path: [hookAt(harbor, district), { x: from.x, y: from.y - hangs }, { x: from.x, y: crane.y + top }, { x: to.x, y: crane.y + top }, { x: to.x, y: to.y - hangs }],
    lifted: false,
  };
  senses.sound('crane');
  return true;
}

export function updateCrane(harbor: Harbor, district: HarborDistrict, seconds: number) {
  const motion = anim(harbor, district);
  const { hoist } = motion;
  const crate = hoist && itemOf(harbor, hoist.item);
  if (!hoist || !crate) return;
  hoist.time += seconds;
  const legs = hoist.path.length - 1;
  // At 0.95 seconds, 0.95 / 0.38 = 2.5: leg 2, half done before easing. Past the end both limits
  // hold the hook at the last point, so a long step can't overshoot.
  const leg = Math.min(legs - 1, Math.floor(hoist.time / legLasts));
  const part = Math.min(1, hoist.time / legLasts - leg);
  const eased = smooth(part);
  const [from, to] = [hoist.path[leg]!, hoist.path[leg + 1]!];
  const hook = { x: from.x + (to.x - from.x) * eased, y: from.y + (to.y - from.y) * eased };
  moveHook(harbor, district, hook);
  // On the first leg the hook is still empty and the crate stays where it is.
  hoist.lifted = leg > 0;
  if (!hoist.lifted) return;
  const hanging = keep(harbor, crate, { boat: undefined, floating: false, glide: undefined, x: hook.x, y: hook.y + hangs });
  if (hoist.time < legs * legLasts) return;

  motion.hoist = undefined;
  const deck = loadPlace(harbor, district, 'box');
  // The ferry may have been dragged off or its place taken meanwhile, so the deck is looked up
  // again. If it is more than 20 away either way, the crate stays where the hook let it down.
  const lands = hoist.toDeck && isPlaceFree(harbor, district, 'box') && Math.abs(deck.x - hanging.x) <= 20 && Math.abs(deck.y - hanging.y) <= 20;
  if (lands) board(harbor, hanging, district);
  harbor.senses.sound('crane');
}

/** A hand on the hook. It takes a crate along that hangs near enough. */
export function grabHook(harbor: Harbor, district: HarborDistrict) {
  anim(harbor, district).hoist = undefined;
  const hook = hookAt(harbor, district);
  const load = { x: hook.x, y: hook.y + hangs };
  // The first crate within 49 of the loading point is taken, not the nearest. Crates on other
  // districts' ferries are left alone.
  return itemsNear(harbor).find(
    (item) => item.kind === 'box' && (!item.boat || item.boat === district.key) && away(displayPosition(harbor, item), load) <= 49,
  )?.id;
}

export function dragHook(harbor: Harbor, district: HarborDistrict, to: Point, load: string | undefined) {
  const { crane } = district;
  // The finger may go on while the hook stops: 200 to the right still gives 115.
  const hook = {
    x: crane.x + clamp(to.x - crane.x, reach.left, reach.right),
    y: crane.y + clamp(to.y - crane.y, reach.top, reach.bottom),
  };
  moveHook(harbor, district, hook);
  const crate = load && itemOf(harbor, load);
  if (crate) keep(harbor, crate, { boat: undefined, floating: false, glide: undefined, x: hook.x, y: hook.y + hangs });
}
