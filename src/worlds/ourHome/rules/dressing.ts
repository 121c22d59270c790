/*
 * Puts clothes on people and takes them off. What is worn is an item held under the person's own
 * wear key, while outfit carries the colours to show, so both have to change together.
 */
import { contentsOf, putAt, putInStore, type Home, type Item } from '../home';
import { wornColours } from '../people';
import { stationAt } from '../stations';
import type { StoreKey } from '../stores';
import { sparkle, tidyInto } from './effects';

const clothesOf = (home: Home, person: Item) => contentsOf(home, `wear-${person.id}`)[0];

/** Takes off what the person wears over their own top. */
export function undress(home: Home, person: Item, into: StoreKey) {
  const clothes = clothesOf(home, person);
  person.outfit = undefined;
  if (clothes) tidyInto(home, clothes, into);
  return clothes;
}

export function dress(home: Home, person: Item, clothes: Item) {
  if (clothes.dirty || clothes.wet) return false;
  // The old clothes go first, since clothesOf looks at one item and would miss a second.
  undress(home, person, 'wardrobe');
  person.wrapped = false;
  person.outfit = wornColours[clothes.kind as keyof typeof wornColours];
  putAt(home, clothes, person.x, person.y, `wear-${person.id}`);
  sparkle(home, person);
  home.sound('cloth', 0.51);
  return true;
}

/** Whoever steps up to the wardrobe hangs their clothes into it. */
export function undressAtWardrobe(home: Home, person: Item) {
  const clothes = clothesOf(home, person);
  // The clothes move before the outfit is cleared: if the wardrobe cannot take them, the person
  // stays dressed and where they are.
  if (!clothes || !putInStore(home, clothes, 'wardrobe')) return false;
  person.outfit = undefined;
  home.state.wardrobe = true;
  const { x, y } = stationAt('wardrobe');
  putAt(home, person, x - 40, y + 221);
  home.sound('cloth', 0.55);
  return true;
}
