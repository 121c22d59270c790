/** What lies in front of what. */
import { isPartOf, itemNamed, type Home, type Item } from '../home';
import { isAlive, type Kind } from '../kinds';
import { floorTop, originOf, roomAt } from '../rooms';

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

const isOnFloor = ({ in: container, x, y }: Item) => !container && y - originOf(roomAt(x, y)).y >= floorTop;

/**
 * Diners sit behind the front of their table, bathers behind that of the tub. What is on the table or the floor stands before both,
 * and what hangs on a finger before everything.
 */
function layerOf(home: Home, item: Item, carried: Item | undefined): ItemLayer {
  if (carried && isPartOf(home, item, carried)) return 'frontItems';
  const holder = item.in && itemNamed(home, item.in);
  // On the quilt, not under it.
  if (holder) return holder.pose === 'sleep' ? 'settings' : layerOf(home, holder, carried);
  return item.in === 'dinetable' || isOnFloor(item) ? 'settings' : 'objects';
}

export function stack(home: Home, carried: Item | undefined) {
  const layers: Record<ItemLayer, Item[]> = { objects: [], settings: [], frontItems: [] };
  for (const item of home.items) layers[layerOf(home, item, carried)].push(item);
  const depths = new Map(home.items.map((item) => [item, item === carried ? 0 : depthOf(home, item)]));
  for (const items of Object.values(layers)) items.sort((one, other) => depths.get(one)! - depths.get(other)!);
  return layers;
}
