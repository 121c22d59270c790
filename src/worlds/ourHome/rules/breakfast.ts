/** Bowls, spoons and ladles: what is scooped from where. */
import { contentsOf, putAt, type Home, type Item } from '../home';
import { isOf } from '../kinds';
import { heat, type Vessel } from './cooking';
import { settleBeside } from './effects';

const foodsIn = (home: Home, holder: Item) => contentsOf(home, holder.id).filter((item) => isOf('food', item));

/** The ladle comes to rest beside the pot, with something warm in it. */
export function scoopWarm(home: Home, ladle: Item, vessel: Item) {
  // Raw food stays in the vessel, and a ladle that holds something already is turned away before
  // anything moves.
  const food = foodsIn(home, vessel).find(({ prep }) => prep === 'cooked' || prep === 'burnt');
  if (!food || contentsOf(home, ladle.id).length) return false;
  settleBeside(home, ladle, vessel, 42);
  putAt(home, food, ladle.x + 11, ladle.y - 3, ladle.id);
  // The scooped food has left the vessel by now, so this cancels its timer; otherwise cooked food
  // would keep one waiting that was meant to burn it.
  heat(home, vessel.kind as Vessel);
  home.sound('dishes', 0.55);
  return true;
}

export function flip(home: Home, spatula: Item, vessel: Item) {
  // The spatula is put down even beside an empty vessel, and that too counts as used; food is
  // turned if there is some.
  settleBeside(home, spatula, vessel, 45);
  const food = foodsIn(home, vessel)[0];
  if (food) {
    food.flipped = !food.flipped;
    home.puff(food.x, food.y - 20, 'crumbs');
  }
  home.sound('dishes', 0.52);
  return true;
}

export function pourMilk(home: Home, milk: Item, bowl: Item) {
  bowl.milk = true;
  settleBeside(home, milk, bowl, -40);
  home.puff(bowl.x, bowl.y - 30);
  home.sound('pour', 0.59);
  return true;
}

export function scoopBreakfast(home: Home, spoon: Item, bowl: Item) {
  const food = foodsIn(home, bowl)[0];
  // Without milk there is nothing to scoop, and the spoon holds one food at a time.
  if (!bowl.milk || !food || contentsOf(home, spoon.id).length) return false;
  settleBeside(home, spoon, bowl, 34);
  putAt(home, food, spoon.x - 9, spoon.y - 14, spoon.id);
  // The milk lasts until the bowl is empty: with oats and raisins the first scoop leaves it, the
  // second clears it and makes the bowl dirty.
  if (!contentsOf(home, bowl.id).length) Object.assign(bowl, { milk: false, dirty: true });
  home.sound('dishes', 0.52);
  return true;
}

/** Oats and raisins, one of each. */
export function fillBowl(home: Home, item: Item, bowl: Item) {
  if (item.kind !== 'oats' && item.kind !== 'raisins') return false;
  if (contentsOf(home, bowl.id).some(({ kind }) => kind === item.kind)) return false;
  putAt(home, item, bowl.x + (item.kind === 'raisins' ? 7 : -5), bowl.y - 17, bowl.id);
  home.sound('grain', 0.5);
  return true;
}

export function fillColander(home: Home, item: Item, colander: Item) {
  const count = contentsOf(home, colander.id).length;
  if (count > 1 || !['berries', 'raisins', 'carrot', 'tomato', 'apple'].includes(item.kind)) return false;
  // Two places, 9 to either side of the middle. The first food goes left and the second right; if
  // the left one is taken out, the next fills that gap instead of landing on the other.
  const isLeftTaken = contentsOf(home, colander.id).some(({ x }) => x < colander.x);
  putAt(home, item, colander.x + (isLeftTaken ? 9 : -9), colander.y - 17, colander.id);
  home.sound('dishes', 0.43);
  return true;
}
