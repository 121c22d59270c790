import { contentsOf, itemNamed, putAt, type Home, type Item } from '../home';
import { isOf } from '../kinds';

export type Vessel = 'pan' | 'pot' | 'oven';

const cooks = (item: Item) => isOf('food', item) && item.kind !== 'milk' && item.kind !== 'smoothie' && item.kind !== 'honey';
const isRaw = (item: Item) => cooks(item) && (item.prep === 'whole' || item.prep === 'sliced');

const isHot = (home: Home, vessel: Vessel) => (vessel === 'oven' ? home.state.ovenRun : home.state.hob && itemNamed(home, vessel)!.in === 'hob');

/** Milliseconds until the heat changes it; nothing burns in the oven. */
function heatNeeded(item: Item, vessel: Vessel) {
  if (isRaw(item)) return vessel === 'oven' ? 3250 : 2900;
  return cooks(item) && item.prep === 'cooked' && vessel !== 'oven' ? 7600 : undefined;
}

/** After the heat or what lies in it has changed: begins what cooks now, and stops what no longer does. */
export function heat(home: Home, vessel: Vessel) {
  const hot = isHot(home, vessel);
  for (const item of home.items) {
    const key = `heat-${vessel}-${item.id}`;
    const needed = hot && item.in === vessel ? heatNeeded(item, vessel) : undefined;
    if (!needed) home.clock.cancel(key);
    else if (!home.clock.waitsFor(key)) home.clock.later(key, needed, () => item.in === vessel && change(home, item, vessel));
  }
}

function change(home: Home, item: Item, vessel: Vessel) {
  item.prep = isRaw(item) ? 'cooked' : 'burnt';
  home.puff(item.x, item.y - 20, item.prep === 'burnt' ? 'smoke' : 'crumbs');
  if (vessel === 'oven' && !contentsOf(home, 'oven').some(isRaw)) {
    home.state.ovenRun = false;
    home.sound('switch', 0.36);
  }
  heat(home, vessel);
}

export function heatAll(home: Home) {
  heat(home, 'pan');
  heat(home, 'pot');
  heat(home, 'oven');
}

const foodsIn = (home: Home, item: Item) => contentsOf(home, item.id).filter((held) => isOf('food', held));

/** Into the jar, the pan or the pot, beside what is there already. */
export function putInVessel(home: Home, item: Item, vessel: Item) {
  const lift = { jar: 15, pan: 10, pot: 23 }[vessel.kind as 'jar' | 'pan' | 'pot'];
  const count = contentsOf(home, vessel.id).length;
  const shift = vessel.kind === 'jar' ? 0 : count % 2 ? 8 : -4;
  putAt(home, item, vessel.x + shift, vessel.y - lift, vessel.id);
}

/** A pan or a pot takes its lid and up to three foods. */
export function offerToPan(home: Home, item: Item, vessel: Item) {
  if (item.kind === 'lid') {
    putAt(home, item, vessel.x, vessel.y - (vessel.kind === 'pot' ? 25 : 12), vessel.id);
    home.sound('dishes', 0.55);
    return true;
  }
  if (!isOf('food', item) || foodsIn(home, vessel).length >= 3) return false;
  putInVessel(home, item, vessel);
  home.sound('dishes', 0.52);
  heat(home, vessel.kind as Vessel);
  return true;
}

/** The pan or the pot goes to a burner of its own; food into the nearest of them. */
export function offerToHob(home: Home, item: Item, atX: number, corner: number) {
  const vessels = contentsOf(home, 'hob').filter(({ kind }) => kind === 'pan' || kind === 'pot');
  if (item.kind === 'pan' || item.kind === 'pot') {
    const other = vessels.find((vessel) => vessel !== item);
    const [left, right] = [corner + 36, corner + 103];
    const isTaken = other && Math.abs(other.x - atX) <= 39;
    const burner = isTaken ? (Math.abs(other.x - left) < Math.abs(other.x - right) ? right : left) : atX < corner + 73 ? left : right;
    putAt(home, item, burner, 251, 'hob');
    home.sound('dishes', 0.55);
    heat(home, item.kind);
    return true;
  }
  const nearest = vessels.sort((one, another) => Math.abs(one.x - atX) - Math.abs(another.x - atX))[0];
  return !!nearest && isOf('food', item) && offerToPan(home, item, nearest);
}

export function turnHob(home: Home) {
  home.state.hob = !home.state.hob;
  if (home.state.hob) home.sound('gas');
  heat(home, 'pot');
  heat(home, 'pan');
}

/** With the door shut it bakes whatever is not done. */
export function turnOven(home: Home) {
  const { state } = home;
  state.ovenOpen = !state.ovenOpen;
  state.ovenRun = !state.ovenOpen && contentsOf(home, 'oven').some(isRaw);
  home.sound('door', 0.68);
  heat(home, 'oven');
}
