/** What is kept of the garden of rooms: where the child stood, and each room that it changed. */
import { clamp } from '../../lib/clamp';
import { JMATERIALS, mostBodies, type Material } from '../journey/rules/chunk';

/**
 * A thing held inside a body. It can't hold further items itself, so the nesting ends here.
 */
interface Item {
  kind: Material;
  color: number;
  catalogId?: number;
  state?: number[];
}

/** Kind, x, y below the top, colour, anchored, thing, its state, angle, role or what it holds, and two small numbers. */
export type BodyTuple = [
  kind: Material, x: number, y: number, color: number, anchored: boolean, catalogId: number | null, state: number[] | null, angle: number,
  role: 'mower' | Item[], small: number | null, ...count: [] | [number],
];

/**
 * One room as cleanRecord leaves it: each field is present and within its bounds, so readers need
 * no checks of their own.
 */
export interface JourneyChunkRecord {
  catalogVersion: number;
  key: string;
  index: number;
  cloudX: number;
  pump: number;
  light: boolean;
  lava: number;
  lavaReady: boolean;
  homeStock: number;
  pocketOpen: boolean;
  railTilt: boolean;
  grass: number[];
  open: [boolean, boolean, boolean];
  growth: [number, number, number];
  bodies: BodyTuple[];
}

export interface JourneyState {
  offset: number;
  x: number;
  scale?: number;
  memory: JourneyChunkRecord[];
}

/**
 * Bounds for what is restored: how far offset and x may lie from 0 either way, the highest catalog
 * number, and how many rooms stay in memory.
 */
const farthest = 9_000_000;
const lastThing = 603;
const remembered = 8;

type Fields = Record<string, unknown>;

/**
 * typeof alone would let NaN and the infinities through.
 */
const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);
/**
 * Refuses what lies out of range, while number and whole below pull it in: whole(9, 0, 5, 0) gives
 * 5, but whole(2.5, 0, 5, 0) gives the usual 0.
 */
const isWhole = (value: unknown, low: number, high: number): value is number => Number.isInteger(value) && (value as number) >= low && (value as number) <= high;
const number = (value: unknown, low: number, high: number, usual: number) => (isNumber(value) ? clamp(value, low, high) : usual);
const whole = (value: unknown, low: number, high: number, usual: number) => (Number.isInteger(value) ? clamp(value as number, low, high) : usual);
/**
 * hasOwn keeps inherited names such as toString from passing as a material.
 */
const isMaterial = (value: unknown): value is Material => typeof value === 'string' && Object.hasOwn(JMATERIALS, value);
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const fill = <Value>(length: number, make: (index: number) => Value) => Array.from({ length }, (_, index) => make(index));

/**
 * Two whole numbers of up to five digits, each with an optional minus, such as '2,-1'. The comma
 * also tells such a key from the bare index that cleanRecord falls back to.
 */
export const validChunkKey = (key: unknown): key is string => typeof key === 'string' && /^-?\d{1,5},-?\d{1,5}$/.test(key);

/**
 * Keeps at most eight slots and turns those that are not numbers into 0. For thing 585 a 590 in
 * slot 5 stays; for thing 584 it becomes 100.
 */
function cleanState(value: unknown, thing?: unknown) {
  if (!Array.isArray(value)) return null;
  // Two things keep another thing's number there.
  const most = (slot: number) => (slot === 5 && (thing === 585 || thing === 591) ? lastThing : 100);
  return value.slice(0, 8).map((slot, index) => number(slot, -100, most(index), 0));
}

/**
 * Object(item) lets null and plain values be taken apart without throwing. Unfit items go before
 * the cut to six, so they take no place from good ones. A catalogId of 0 does not refuse the item;
 * the field is just left out.
 */
function cleanItems(value: unknown): Item[] {
  const items = list(value).filter((item): item is Fields => {
    const { kind, catalogId } = Object(item) as Fields;
    return isMaterial(kind) && (!catalogId || isWhole(catalogId, 1, lastThing));
  });
  return items.slice(0, 6).map(({ kind, color, catalogId, state }) => ({
    kind: kind as Material,
    color: whole(color, 0, 5, 0),
    ...(catalogId ? { catalogId: catalogId as number } : {}),
    ...(Array.isArray(state) ? { state: cleanState(state)! } : {}),
  }));
}

/**
 * Kind, x and y are cast unchecked, so the filter in cleanRecord must run first. The result has
 * ten entries, or eleven when count is a whole number from 1; cleaning it again changes nothing.
 */
function cleanBody([kind, x, y, color, anchored, thing, state, angle, role, small, count]: unknown[]): BodyTuple {
  return [
    kind as Material,
    clamp(x as number, 30, 690),
    clamp(y as number, -90, 880),
    whole(color, 0, 5, 0),
    anchored === true,
    isWhole(thing, 1, lastThing) ? thing : null,
    cleanState(state, thing),
    number(angle, -100, 100, 0),
    role === 'mower' ? role : cleanItems(role),
    Number.isInteger(small) ? clamp(small as number, 0, 5) : null,
    ...((isWhole(count, 1, Number.MAX_SAFE_INTEGER) ? [count] : []) as [] | [number]),
  ];
}

/**
 * A bad index is the one thing that refuses a room; other faulty fields get a usual value. With
 * index 7 and key 'x', the key becomes '7'.
 */
function cleanRecord(value: unknown): JourneyChunkRecord | undefined {
  const saved = Object(value) as Fields;
  const { index, key } = saved;
  if (!isWhole(index, 0, 1_000_000_000)) return undefined;
  const [grass, open, growth] = [list(saved['grass']), list(saved['open']), list(saved['growth'])];
  return {
    catalogVersion: isWhole(saved['catalogVersion'], 1, 6) ? saved['catalogVersion'] : 0,
    key: validChunkKey(key) ? key : String(index),
    index,
    cloudX: number(saved['cloudX'], 70, 650, 360),
    pump: number(saved['pump'], 0.2, 1, 0.2),
    light: saved['light'] === true,
    lava: number(saved['lava'], 0, 1, 0),
    lavaReady: saved['lavaReady'] === true,
    homeStock: whole(saved['homeStock'], 0, 3, 3),
    pocketOpen: saved['pocketOpen'] === true,
    railTilt: saved['railTilt'] === true,
    grass: fill(10, (i) => (grass[i] === 1 ? 1 : 0)),
    open: fill(3, (i) => open[i] === true) as JourneyChunkRecord['open'],
    growth: fill(3, (i) => number(growth[i], 0, 1, 0.15)) as JourneyChunkRecord['growth'],
    bodies: list(saved['bodies'])
      .filter((body): body is unknown[] => Array.isArray(body) && isMaterial(body[0]) && isNumber(body[1]) && isNumber(body[2]))
      .slice(0, mostBodies)
      .map(cleanBody),
  };
}

/** Whatever was kept, something to begin with comes out. */
export function restoreJourney(value: unknown): JourneyState {
  // Object() turns null and undefined into an object without these fields, so each falls back to
  // its usual value.
  const { offset, x, scale, memory } = Object(value) as Fields;
  // The last eight records are taken before faulty ones drop out, so seven come back if one of the
  // eight has index -1. Without a usable scale the field is absent, not 0.
  return {
    offset: number(offset, -farthest, farthest, 0),
    x: number(x, -farthest, farthest, 0),
    ...(isNumber(scale) ? { scale: clamp(scale, 0.28, 3.6) } : {}),
    memory: list(memory).slice(-remembered).flatMap((record) => cleanRecord(record) ?? []),
  };
}

/** One room under its own key, or null. */
export function parseJourneyChunk(key: unknown, value: unknown) {
  const record = validChunkKey(key) && typeof value === 'object' ? cleanRecord(value) : undefined;
  // A room whose own key was unusable carries its index instead, which has no comma and can't
  // equal a valid key, so it is refused here too.
  return record && record.key === key ? record : null;
}
