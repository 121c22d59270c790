/*
 * Turns the doors of stores and puts items into them. An offered item has to pass accepts and then
 * find a place through putInStore; only after that does the door open and sound. Both ways take
 * their sound from the store's style.
 */
import { putInStore, type Home, type Item } from '../home';
import { isAlive, isOf } from '../kinds';
import type { Clip } from '../sounds';
import { stationAt } from '../stations';
import { stores, type Store, type StoreKey } from '../stores';
import { undressAtWardrobe } from './dressing';

const doorSounds: Record<Store['style'], Clip> = {
  tin: 'glass',
  drawer: 'woodslide',
  basket: 'woodslide',
  tray: 'woodslide',
  chest: 'woodslide',
  fridge: 'door',
  doors: 'door',
  wardrobe: 'door',
};

/**
 * Flips the door first, so the spoken word tells the new state.
 */
export function turnDoor(home: Home, key: StoreKey) {
  home.state[key] = !home.state[key];
  home.sound(doorSounds[stores[key].style], 0.56);
  home.say(`${stationAt(key).label} ${home.state[key] ? 'open' : 'closed'}`);
}

/**
 * A store without a wish takes anything. The words food and clothes name whole groups, any other
 * word a single kind: the oat tin takes oats and nothing else.
 */
function accepts({ accepts: wanted }: Store, item: Item) {
  if (!wanted) return true;
  return wanted === 'food' || wanted === 'clothes' ? isOf(wanted, item) : item.kind === wanted;
}

export function offerToStore(home: Home, item: Item, key: StoreKey) {
  if (key === 'wardrobe' && isOf('people', item)) return undressAtWardrobe(home, item);
  // putInStore stands last because it does the placing, so an item that fails an earlier test is
  // not moved.
  if (isAlive(item) || !accepts(stores[key], item) || !putInStore(home, item, key)) return false;
  home.state[key] = true;
  home.sound(doorSounds[stores[key].style], 0.39);
  return true;
}
