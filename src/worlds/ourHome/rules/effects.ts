/** Small consequences that many rules share. */
import { clamp } from '../../../lib/clamp';
import { putAt, putInStore, type Home, type Item } from '../home';
import { floorY, originOf, roomAt } from '../rooms';
import { stationAt } from '../stations';
import { isStore, type StoreKey } from '../stores';
import { isChair, putOnTable } from './diningTable';

/** Fresh and clean: it glitters for a moment. */
export function sparkle(home: Home, item: Item) {
  item.cleanFlash = true;
  home.clock.later(`fresh-${item.id}`, 1050, () => void (item.cleanFlash = false));
}

export function putBesideStore(home: Home, item: Item, key: StoreKey) {
  const { room, x, width } = stationAt(key);
  putAt(home, item, x + width / 2, originOf(room).y + floorY);
}

/** Into the store, or onto the floor beside it when it is full. */
export function tidyInto(home: Home, item: Item, key: StoreKey) {
  if (!putInStore(home, item, key)) putBesideStore(home, item, key);
}

/** What was eaten or used up comes back as new, to where it belongs. */
export function sendBack(home: Home, item: Item) {
  Object.assign(item, { prep: 'whole', kind: item.firstKind, flipped: false, wet: false, cleanFlash: false });
  const { x, y, in: inside } = item.home;
  if (inside && isStore(inside)) tidyInto(home, item, inside);
  else putAt(home, item, x, y, inside);
}

/** Onto the floor, beside what lies there already. */
export function layOnFloor(home: Home, item: Item, atX: number) {
  const origin = originOf(roomAt(atX, item.y));
  const y = origin.y + floorY;
  const others = home.items.filter((other) => other !== item && !other.in && other.y === y);
  let x = atX;
  while (others.some((other) => Math.abs(other.x - x) < 30)) x += 38;
  putAt(home, item, clamp(x, origin.x + 32, origin.x + 865), y);
}

/** A tool that has done its work lies down beside what it was used on. */
export function settleBeside(home: Home, tool: Item, target: Item, offset = 37) {
  if (target.in && isStore(target.in) && putInStore(home, tool, target.in)) return;
  // On the floor it would vanish behind the table.
  if (target.in === 'dinetable' || isChair(target.in)) return putOnTable(home, tool, target.x + offset, target.y);
  // Beside a bather it would vanish behind the tub.
  if (target.in === 'bath') return layOnFloor(home, tool, target.x + offset);
  const { x } = originOf(roomAt(target.x, target.y));
  putAt(home, tool, clamp(target.x + offset, x + 32, x + 865), target.y);
}

