/*
 * Decides what water, sponge, cloth and washing-up liquid do to an item. The stages talk through
 * flags on the items: soapSponge makes the sponge sudsy, spongeDish passes the suds to the dish,
 * offerToBasin rinses them off with the dirt, and dryDish takes only what is wet. Putting
 * something under a tap also sets that basin's state to true, so the water runs from then on.
 */
import { contentsOf, putAt, type Home, type Item } from '../home';
import { isOf, type Kind } from '../kinds';
import { stationAt } from '../stations';
import type { Basin } from './bathing';
import { settleBeside, sparkle } from './effects';

/**
 * Plate, pan and pot stand in a later list as well, which applies when they hold something.
 */
const washable: readonly Kind[] = ['ladle', 'sponge', 'toothbrush', 'breakfastBowl', 'plate', 'pan', 'pot', 'spoon', 'spatula'];
/** Water alone cleans them. */
const easy: readonly Kind[] = ['spatula', 'spoon', 'ladle'];

const isEmpty = (home: Home, item: Item) => !contentsOf(home, item.id).length;

/** Sets it into the running water. */
function setIn(home: Home, item: Item, key: Basin, across: number, down: number, gain?: number) {
  const { x, y, width } = stationAt(key);
  // The first offset is a share of the station's width, the second a plain distance: 0.71 of a
  // width of 100 is 71 across.
  putAt(home, item, x + across * width, y + down, key);
  item.wet = true;
  home.state[key] = true;
  home.puff(item.x, y + 48);
  if (gain) home.sound('sink', gain);
}

function rinseColander(home: Home, colander: Item, key: Basin) {
  setIn(home, colander, key, 0.64, 66, 0.52);
  for (const held of contentsOf(home, colander.id)) {
    held.wet = true;
    sparkle(home, held);
  }
}

function washDish(home: Home, dish: Item, key: Basin) {
  setIn(home, dish, key, 0.71, 64, 0.49);
  // Must come before the suds are cleared below. A dirty plate without suds stays dirty and does
  // not sparkle, while a spoon comes clean in water alone.
  if (dish.sudsy || easy.includes(dish.kind)) dish.dirty = false;
  Object.assign(dish, { paste: false, sudsy: false, milk: false });
  if (!dish.dirty) sparkle(home, dish);
}

function fill(home: Home, vessel: Item, key: Basin) {
  // The honey pot is cleaned but not filled. A vessel is not moved into the basin here, unlike a
  // washed dish.
  vessel.full = vessel.kind !== 'honeyPot';
  vessel.dirty = false;
  home.state[key] = true;
  sparkle(home, vessel);
  home.sound('sink', 0.5);
}

const filled: readonly Kind[] = ['cup', 'jug', 'bowl', 'plate', 'honeyPot'];
const rinsed: readonly Kind[] = ['pan', 'pot', 'lid', 'jar', 'duck'];

/** Whatever comes under a running tap gets wet, full or clean. */
export function offerToBasin(home: Home, item: Item, key: Basin) {
  // The order decides for kinds in two lists: an empty plate is washed, one that holds something
  // is filled, and a pan that holds something is only rinsed.
  if (item.kind === 'colander') rinseColander(home, item, key);
  else if (washable.includes(item.kind) && isEmpty(home, item)) washDish(home, item, key);
  else if (filled.includes(item.kind)) fill(home, item, key);
  else if (isOf('food', item) || isOf('clothes', item) || rinsed.includes(item.kind)) {
    setIn(home, item, key, 0.68, 63);
    item.dirty = false;
    sparkle(home, item);
  } else return false;
  return true;
}

const driedWithCloth: readonly Kind[] = ['plate', 'pan', 'pot', 'cup', 'colander', 'breakfastBowl'];
const spongedClean: readonly Kind[] = ['plate', 'pan', 'pot', 'breakfastBowl', 'cup'];

export function dryDish(home: Home, cloth: Item, dish: Item) {
  // The wetness passes from the dish to the cloth, so a second try on the same dish is refused.
  if (!dish.wet || !driedWithCloth.includes(dish.kind)) return false;
  dish.wet = false;
  cloth.wet = true;
  settleBeside(home, cloth, dish);
  sparkle(home, dish);
  home.sound('cloth', 0.51);
  return true;
}

export function spongeDish(home: Home, sponge: Item, dish: Item) {
  // A dish that still holds something cannot be sponged.
  if (!spongedClean.includes(dish.kind) || !isEmpty(home, dish)) return false;
  settleBeside(home, sponge, dish);
  // A sponge without suds adds none, but leaves those already on the dish.
  if (sponge.sudsy) dish.sudsy = true;
  home.puff(dish.x, dish.y - 16, sponge.sudsy ? 'bubbles' : 'drops');
  home.sound('cloth', 0.52);
  return true;
}

export function soapSponge(home: Home, bottle: Item, sponge: Item) {
  sponge.sudsy = true;
  settleBeside(home, bottle, sponge);
  home.puff(sponge.x, sponge.y - 16, 'bubbles');
  home.sound('pour', 0.33);
  return true;
}
