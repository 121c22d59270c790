import { carryTo, contentsOf, putAt, type Home, type Item } from '../home';
import { isAlive } from '../kinds';
import { originOf, roomAt } from '../rooms';

/** How a thing was before it was picked up. */
export type Origin = Pick<Item, 'x' | 'y' | 'in' | 'pose' | 'covered' | 'seated'>;

export const originOfItem = ({ x, y, in: inside, pose, covered, seated }: Item): Origin => ({ x, y, in: inside, pose, covered, seated });

const between = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));

export const restQuilt = (home: Home) => void (home.state.quilt = contentsOf(home, 'bed').some(({ covered }) => covered));

/** Takes it out of whatever holds it. */
export function leave(home: Home, item: Item) {
  const container = item.in;
  item.in = undefined;
  if (container === 'bed') restQuilt(home);
  if (isAlive(item)) Object.assign(item, { covered: false, seated: false, pose: 'stand' });
}

export function putBack(home: Home, item: Item, { x, y, ...rest }: Origin) {
  carryTo(home, item, x, y);
  Object.assign(item, rest);
  restQuilt(home);
}

/** Puts it down where nothing takes it. */
export function putDown(home: Home, item: Item, x: number, y: number) {
  const room = roomAt(x, y);
  const origin = originOf(room);
  const [across, down] = [x - origin.x, y - origin.y];
  const stand = (height: number) => putAt(home, item, x, origin.y + height);
  if (isAlive(item)) return stand(between(down, 398, 470));
  if (room === 1 && across > 166 && across < 870 && down >= 198 && down < 311) return stand(257);
  if (room === 3 && across > 680 && down > 100 && down < 193) return stand(165);
  stand(between(down, 385, 470));
}
