/*
 * Slices food on the board, whether it is brought there or the board itself is tapped. A tap looks
 * for food that is held by the board or lies loose within its outline, and chops that again;
 * without any, the board jolts.
 */
import { putAt, type Home, type Item } from '../home';
import { isOf } from '../kinds';
import { stationAt } from '../stations';

const { x, y, width, height } = stationAt('board');

export function chop(home: Home, food: Item) {
  if (!isOf('food', food) || food.kind === 'milk' || food.kind === 'smoothie' || food.kind === 'egg') return false;
  putAt(home, food, x + 43, y + 16, 'board');
  // Cooked or burnt food keeps its state, though it is still chopped to sight and sound.
  if (food.prep === 'whole') food.prep = 'sliced';
  home.puff(food.x, food.y - 16, 'crumbs');
  home.sound('chop');
  return true;
}

/** The day begins with a tomato that nobody has put there. */
const isOnBoard = (item: Item) => item.in === 'board' || (!item.in && item.x >= x && item.x <= x + width && item.y >= y && item.y <= y + height);

export function chopAgain(home: Home) {
  const food = home.items.find((item) => isOf('food', item) && isOnBoard(item));
  if (!food || !chop(home, food)) home.jolt('board');
}
