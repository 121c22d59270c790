/*
 * Turns the door of a tapped store and speaks its new state, or speaks just the label of any other
 * station.
 */
import { isHidden, type Home } from '../home';
import type { Clip } from '../sounds';
import { stationAt, type StationKey } from '../stations';
import { isStore, stores, type Store } from '../stores';

export const doorSound = (style: Store['style']): Clip => (style === 'tin' ? 'glass' : style === 'fridge' || style === 'doors' || style === 'wardrobe' ? 'door' : 'woodslide');

export function tapStation(home: Home, key: StationKey) {
  const { label } = stationAt(key);
  const { state } = home;
  if (isStore(key) && key !== 'detergenttray') {
    state[key] = !state[key];
    home.sound(doorSound(stores[key].style), 0.56);
    // Asked after the door has turned, so an item in hand that is now hidden does not stay
    // selected.
    if (home.selected && isHidden(home, home.selected)) home.selected = undefined;
    return home.say(`${label} ${state[key] ? 'open' : 'closed'}`);
  }
  home.say(label);
}
