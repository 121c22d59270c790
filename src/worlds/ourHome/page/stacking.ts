/** What lies in front of what. */
import { isPartOf, itemNamed, type Home, type Item } from '../home';
import { isAlive, type Kind } from '../kinds';

type ItemLayer = 'objects' | 'settings' | 'frontItems';

const dishes: readonly Kind[] = ['plate', 'breakfastBowl', 'spoon', 'ladle', 'colander'];
const vessels: readonly Kind[] = ['pan', 'pot', 'jar'];

/** The lower number is drawn first. */
function depthOf(home: Home, item: Item): number {
  if (isAlive(item)) return item.seated ? 20 : 2000 + item.y;
  const holder = item.in && itemNamed(home, item.in);
  // The iron stands on the clothes, whichever came first.
  if (!holder) return item.in === 'ironboard' ? 999 : 1000;
  // In someone's arms.
  if (isAlive(holder)) return depthOf(home, holder) + 0.5;
  if (dishes.includes(holder.kind)) return 1600;
  // A lid lies on whatever went in before or after it.
  return vessels.includes(holder.kind) ? 1500 + (item.kind === 'lid' ? 1 : 0) : 1000;
}

/** Things on the dining table stand before its front, behind which the diners sit; what hangs on a finger is before everything. */
function layerOf(home: Home, item: Item, carried: Item | undefined): ItemLayer {
  if (carried && isPartOf(home, item, carried)) return 'frontItems';
  const isServed = item.in === 'dinetable' || (!!item.in && itemNamed(home, item.in)?.in === 'dinetable');
  return isServed ? 'settings' : 'objects';
}

export function stack(home: Home, carried: Item | undefined) {
  const layers: Record<ItemLayer, Item[]> = { objects: [], settings: [], frontItems: [] };
  for (const item of home.items) layers[layerOf(home, item, carried)].push(item);
  const depths = new Map(home.items.map((item) => [item, item === carried ? 0 : depthOf(home, item)]));
  for (const items of Object.values(layers)) items.sort((one, other) => depths.get(one)! - depths.get(other)!);
  return layers;
}
