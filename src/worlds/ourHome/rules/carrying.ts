/** Picking up, letting go over something, and putting down. */
import { clamp } from '../../../lib/clamp';
import type { Point } from '../../../lib/page/touch';
import { carryTo, freeSlot, hitBox, isHidden, isPartOf, itemNamed, putAt, putInStore, scaleOf, type Home, type Item } from '../home';
import { isAlive, isOf, type Kind } from '../kinds';
import { floorTop, originOf, roomAt } from '../rooms';
import { stationAt, stations, type Station } from '../stations';
import { isStore, stores, type StoreKey } from '../stores';
import { restQuilt } from './bedtime';
import { heat, heatAll, type Vessel } from './cooking';
import { putBesideStore } from './effects';
import { catchItem, fallAfterUse } from './falling';
import { hugOn } from './hugging';
import { offerToItem } from './offerToItem';
import { offerToPerson } from './offerToPerson';
import { offerToStation } from './offerToStation';
import { stopFetching } from './pets';
import { offerToTable, seat } from './seating';

/** How a thing was before it was picked up. */
type Origin = Pick<Item, 'x' | 'y' | 'in' | 'pose' | 'covered' | 'seated'>;

export type Target = Item | Station;
const isStation = (target: Target): target is Station => 'key' in target;

const isVessel = (container: string | undefined): container is Vessel => container === 'pan' || container === 'pot' || container === 'oven';

/** Takes a thing out of whatever holds it, and answers how it was. */
export function leave(home: Home, item: Item): Origin {
  const { x, y, in: container, pose, covered, seated } = item;
  item.in = undefined;
  catchItem(home, item);
  const holder = container && itemNamed(home, container);
  if (holder && item.kind === 'honey') holder.full = false;
  if (container === 'bed') restQuilt(home);
  if (item.kind === 'ball' || item.kind === 'dog') stopFetching(home);
  if (container === 'line') home.clock.cancel(`dry-${item.id}`);
  if (isAlive(item)) {
    Object.assign(item, { covered: false, seated: false, pose: 'stand' });
    hugOn(home, item);
  }
  if (isVessel(container)) heat(home, container);
  if (isVessel(item.id)) heat(home, item.id);
  return { x, y, in: container, pose, covered, seated };
}

/** After something was let go: who is covered, and what cooks. */
export function settle(home: Home) {
  restQuilt(home);
  heatAll(home);
}

export function putBack(home: Home, item: Item, { x, y, ...rest }: Origin) {
  carryTo(home, item, x, y);
  Object.assign(item, rest);
  if (isAlive(item)) hugOn(home, item);
  settle(home);
}

/** Puts it down where nothing takes it. */
export function putDown(home: Home, item: Item, { x, y }: Point) {
  const room = roomAt(x, y);
  const origin = originOf(room);
  const [across, down] = [x - origin.x, y - origin.y];
  const stand = (height: number) => putAt(home, item, x, origin.y + height);
  if (isAlive(item)) {
    const isAtTable = room === 5 && across > 128 && across < 730 && down > 211 && down < 405;
    if (!isAtTable || !seat(home, item, x)) stand(clamp(down, 398, 470));
  } else if (room === 1 && across > 166 && across < 870 && down >= 198 && down < 311) stand(257);
  else if (room === 3 && across > 680 && down > 100 && down < 193) stand(165);
  else if (!(room === 5 && across > 150 && across < 716 && down > 281 && down < 374 && offerToTable(home, item, { x, y }))) stand(clamp(down, floorTop, 470));
}

const generous: readonly Kind[] = ['jar', 'pot', 'pan', 'plate', 'bowl', 'cup'];

function isNear(item: Item, { x, y }: Point) {
  const margin = isAlive(item) ? 12 : 8;
  const scale = scaleOf(item);
  const { left, top, width, height } = hitBox(item);
  const [across, down] = [(x - item.x) / scale, (y - item.y) / scale];
  return across >= left - margin && across <= left + width + margin && down >= top - margin && down <= top + height + margin;
}

const isOver = ({ x, y }: Point, station: Station) => x >= station.x - 3 && x <= station.x + station.width + 3 && y >= station.y - 5 && y <= station.y + station.height + 6;

/** What a thing let go at this point may be meant for, the likeliest first. `touched` lies right under the finger. */
export function targetsAt(home: Home, item: Item, at: Point, touched: readonly Target[]) {
  const near = home.items.filter((other) => (isAlive(other) || generous.includes(other.kind)) && isNear(other, at));
  const under = stations.filter((station) => isOver(at, station)).reverse();
  return [...new Set([...touched, ...near, ...under])].filter((target) => isStation(target) || !(isHidden(home, target) || isPartOf(home, target, item)));
}

const nameOf = (target: Target) => (isStation(target) ? target.key : target.kind);

function offer(home: Home, item: Item, target: Target, at: Point) {
  if (isStation(target)) return offerToStation(home, item, target.key, at);
  return isOf('people', target) ? offerToPerson(home, item, target) : offerToItem(home, item, target);
}

function refuseFull(home: Home, item: Item, key: StoreKey, origin: Origin) {
  putBack(home, item, origin);
  const { in: before } = origin;
  if (before && isStore(before) && !putInStore(home, item, before)) putBesideStore(home, item, before);
  home.sound('woodslide', 0.27);
  home.say(`${stationAt(key).label} is full`);
}

const isFull = (home: Home, target: Target): target is Station & { key: StoreKey } =>
  isStation(target) && isStore(target.key) && stores[target.key].slots.length > 0 && !freeSlot(home, target.key);

interface Delivery {
  at: Point;
  targets: readonly Target[];
  origin: Origin;
  /** Let go by the hand that carried it, and not sent there by a tap. */
  dropped: boolean;
}

/** Offers a thing to each target in turn; answers whether that is the end of it. */
export function deliver(home: Home, item: Item, { at, targets, origin, dropped }: Delivery) {
  const name = item.kind === 'person' ? item.id : item.kind;
  const { x, y } = item;
  for (const target of targets) {
    if (!isAlive(item) && isFull(home, target)) {
      refuseFull(home, item, target.key, origin);
      if (dropped) home.selected = undefined;
      return true;
    }
    if (!offer(home, item, target, at)) continue;
    if (!item.in && item.x === x && item.y === y) {
      // Nothing has put it anywhere: it was used where it is, in the air or in its cupboard.
      if (dropped) fallAfterUse(home, item);
      else item.in = origin.in;
    }
    home.selected = undefined;
    home.say(`${name} · ${nameOf(target)}`);
    return true;
  }
  if (!dropped) return false;
  putDown(home, item, at);
  home.selected = undefined;
  return true;
}

