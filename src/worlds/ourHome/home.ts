import type { PageClock } from '../../lib/page/pageClock';
import { household } from './household';
import { isAlive, type Kind } from './kinds';
import { people } from './people';
import { originOf } from './rooms';
import type { Clip } from './sounds';
import { stationAt, type StationKey } from './stations';
import { isStore, scaleInStore, stores, type StoreKey } from './stores';
import type { WildAnimal } from './wildlife';

interface Place {
  x: number;
  y: number;
  /** What holds it: a station, another thing, or nowhere to be seen: `eaten`, `ground`, or `wear-` and who wears it. */
  in?: string;
}

/** One thing that can be carried. It stands on (x, y), the middle of its foot, in the whole house. */
export interface Item extends Place {
  id: string;
  kind: Kind;
  /** What it was before it was blended. */
  firstKind: Kind;
  /** Where it goes when it is sent back. */
  home: Place;
  label?: string;
  pose: 'stand' | 'sit' | 'eat' | 'sleep' | 'bath' | 'toilet' | 'rest';
  prep: 'whole' | 'sliced' | 'cooked' | 'burnt';

  /** People: their number, what they wear and how they are. */
  family?: number;
  seated?: boolean;
  covered?: boolean;
  outfit?: string;
  wrapped?: boolean;
  hair?: 'wet' | 'towelled' | 'styled';
  soapy?: boolean;
  brushed?: boolean;
  rinsing?: boolean;
  taste?: 'good' | 'bad' | '';
  bite?: Kind;
  drying?: boolean;

  /** Pets. */
  happy?: boolean;
  scamper?: boolean;

  /** Things. */
  full?: boolean;
  open?: boolean;
  lit?: boolean;
  on?: boolean;
  /** Whom or what a tool in hand works on. */
  aim?: string;
  dirty?: boolean;
  wet?: boolean;
  pressed?: boolean;
  wrinkled?: boolean;
  sudsy?: boolean;
  paste?: boolean;
  milk?: boolean;
  flipped?: boolean;
  stack?: boolean;
  turn?: boolean;
  page?: number;
  cleanFlash?: boolean;
  /** A plate's rim. */
  color?: string;
}

type LightKey = `light${1 | 2 | 3 | 4 | 5 | 6 | 7}`;

const switches = {
  sink: false,
  basin: false,
  tap: false,
  shower: false,
  hob: false,
  ovenOpen: false,
  ovenRun: false,
  hood: false,
  blendRun: false,
  lamp: true,
  washerOpen: false,
  washRun: false,
  quilt: false,
  tv: false,
  radio: false,
  honeyReady: true,
  hive: false,
  /** There is detergent in the machine. */
  dose: false,
  /** The lid is up. */
  toilet: true,
  flushing: false,
  curtain: false,
  paperroll: false,
  chimes: false,
  fedBird: false,
  sprinkler: false,
};

const amounts = {
  /** 0 empty, 1 filled. */
  tubLevel: 0,
  /** Milliseconds that a paused wash still needs. */
  washRemaining: 0,
  /** How far the beds have grown, 0 to 3. */
  patch: 3,
  vine: 1,
  flowerStage: 0,
  /** 1 to 3. */
  channel: 1,
};

/** What is switched on, open or grown. Stores stand open or closed under their own key. */
export type HouseState = typeof switches & typeof amounts & Record<StoreKey | LightKey, boolean>;

const firstState = (): HouseState => ({
  ...switches,
  ...amounts,
  ...(Object.fromEntries(Object.keys(stores).map((key) => [key, key === 'basket' || key === 'hamper'])) as Record<StoreKey, boolean>),
  ...(Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((room) => [`light${room}`, true])) as Record<LightKey, boolean>),
});

export type Puff = 'drops' | 'smoke' | 'notes' | 'hearts' | 'bubbles' | 'leaves' | 'crumbs';

/** How the house is heard and seen to answer. */
export interface Answers {
  sound(clip: Clip, gain?: number): void;
  puff(x: number, y: number, kind?: Puff): void;
  /** Furniture that has nothing to do still feels the finger, with all that lies on it. */
  jolt(station: StationKey): void;
  greet(animal: WildAnimal): void;
  say(text: string): void;
  visit(room: number): void;
}

export interface Home extends Answers {
  state: HouseState;
  /** In the order in which they were made, which is also the order in which they are looked for. */
  items: Item[];
  named: Map<string, Item>;
  selected?: Item;
  clock: PageClock;
}

export function createHome(clock: PageClock, answers: Answers): Home {
  const home: Home = { ...answers, state: firstState(), items: [], named: new Map(), clock };
  for (const [id, kind, room, start, flags] of household) {
    const stored = typeof start === 'string';
    const [x, y, inside] = stored ? [0, 0] : start;
    const item = addItem(home, id, kind, room, x, y, { in: inside, ...flags });
    if (!stored) continue;
    if (!putInStore(home, item, start)) throw new Error(`No starting shelf space for ${id}`);
    item.home = placeOf(item);
  }
  return home;
}

export function addItem(home: Home, id: string, kind: Kind, room: number, x: number, y: number, flags: Partial<Item> = {}) {
  const origin = originOf(room);
  const at = { x: origin.x + x, y: origin.y + y, in: flags.in };
  const item: Item = { pose: 'stand', prep: 'whole', ...flags, ...at, id, kind, firstKind: kind, home: at };
  home.items.push(item);
  home.named.set(id, item);
  return item;
}

const placeOf = ({ x, y, in: inside }: Item): Place => ({ x, y, in: inside });

export const itemNamed = (home: Home, id: string) => home.named.get(id);

export const contentsOf = (home: Home, container: string) => home.items.filter((item) => item.in === container);

/** The thing itself, or something in it or on it. */
export function isPartOf(home: Home, item: Item, whole: Item): boolean {
  const holder = item.in && itemNamed(home, item.in);
  return item === whole || (!!holder && isPartOf(home, holder, whole));
}

/** Moves it with all that it holds, and leaves it as it is. */
export function carryTo(home: Home, item: Item, x: number, y: number) {
  const [dx, dy] = [x - item.x, y - item.y];
  item.x = x;
  item.y = y;
  for (const held of contentsOf(home, item.id)) carryTo(home, held, held.x + dx, held.y + dy);
}

/** Puts it somewhere for good; people and pets stand up for it. */
export function putAt(home: Home, item: Item, x: number, y: number, container?: string) {
  carryTo(home, item, x, y);
  item.in = container;
  if (!isAlive(item)) return;
  item.pose = 'stand';
  item.seated = false;
}

/** The first place of a store that nothing else takes up. */
export function freeSlot(home: Home, key: StoreKey, newcomer?: Item) {
  const { x, y } = stationAt(key);
  const others = contentsOf(home, key).filter((item) => item !== newcomer);
  return stores[key].slots
    .map(([across, down]) => ({ x: x + across, y: y + down }))
    .find((slot) => others.every((other) => Math.abs(other.x - slot.x) > 9 || Math.abs(other.y - slot.y) > 9));
}

export function putInStore(home: Home, item: Item, key: StoreKey) {
  const slot = freeSlot(home, key, item);
  if (slot) putAt(home, item, slot.x, slot.y, key);
  return !!slot;
}

/** Where the door of what holds it is shut, or it is not in the house at all. */
export function isHidden(home: Home, item: Item): boolean {
  const { state } = home;
  const container = item.in;
  if (!container) return false;
  if (container === 'eaten' || container === 'ground' || container === 'mousehole' || container.startsWith('wear-')) return true;
  if (isStore(container)) return !state[container];
  if (container === 'oven') return !state.ovenOpen;
  if (container === 'washer') return !state.washerOpen;
  const holder = itemNamed(home, container);
  return !!holder && ((holder.kind === 'jar' && !holder.open) || isHidden(home, holder));
}

export const scaleOf = (item: Item) => scaleInStore(item.in);

/** The stations that open on a handle or a door, and whether they stand open. */
export function isOpen({ state }: Home, key: StationKey) {
  if (isStore(key)) return state[key];
  if (key === 'oven') return state.ovenOpen;
  return key === 'washer' ? state.washerOpen : undefined;
}

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

const boxes: Partial<Record<Kind, Box>> = {
  guitar: { left: -39, top: -74, width: 77, height: 81 },
  dog: { left: -49, top: -64, width: 100, height: 70 },
  mouse: { left: -35, top: -37, width: 67, height: 43 },
  plate: { left: -33, top: -20, width: 66, height: 30 },
  pan: { left: -33, top: -37, width: 89, height: 48 },
  dryer: { left: -29, top: -56, width: 72, height: 62 },
};

/** What a finger can touch of it, from where it stands. */
export function hitBox(item: Item): Box {
  if (item.kind !== 'person') return boxes[item.kind] ?? { left: -27, top: -46, width: 54, height: 54 };
  const { scale } = people[item.family!]!;
  if (item.pose === 'sleep') return { left: -144 * scale, top: -33, width: 148 * scale, height: 66 };
  return { left: -36, top: -132 * scale, width: 72, height: 134 * scale };
}
