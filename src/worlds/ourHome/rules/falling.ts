import { putAt, type Home, type Item } from '../home';
import { originOf, roomAt } from '../rooms';
import { putOnTable } from './diningTable';
import { layOnFloor } from './effects';

/** As long as one drinks, pours or dries. */
const worksFor = 900;

/** Onto the first thing below it that could hold it. */
function fall(home: Home, item: Item) {
  const room = roomAt(item.x, item.y);
  const origin = originOf(room);
  const [across, down] = [item.x - origin.x, item.y - origin.y];
  if (room === 5 && across > 150 && across < 716 && down < 374) return putOnTable(home, item, item.x, item.y);
  const isOverCounter = room === 1 && across > 166 && across < 870 && down < 311;
  const isOverShelf = room === 3 && across > 680 && down < 193;
  if (isOverCounter || isOverShelf) putAt(home, item, item.x, origin.y + (isOverCounter ? 257 : 165));
  else layOnFloor(home, item, item.x);
}

/** What a hand has used in the air stays there while it works, and then comes down. */
export function fallAfterUse(home: Home, item: Item) {
  const { x, y } = item;
  home.clock.later(`fall-${item.id}`, worksFor, () => !item.in && item.x === x && item.y === y && fall(home, item));
}

export const catchItem = (home: Home, item: Item) => void home.clock.cancel(`fall-${item.id}`);
