/** What is kept of the playroom's small wonders, with the garden of rooms and the jungle inside. */
import { clamp } from '../../lib/clamp';
import { restoreJourney, type JourneyState } from './journeyState';
import { nRestore, type WildWorldState } from './jungleState';

interface Spot {
  x: number;
  y: number;
}

/** On its way down the run. */
export interface Marble extends Spot {
  t: number;
  route: number;
  /** It has passed the bell. */
  hit: boolean;
  done: boolean;
}

export interface Balloon extends Spot {
  size: number;
  color: number;
  age: number;
}

/**
 * `speed`, `rain`, `balls`, `floating` and `gust` are not read back by `restoreWonder`, so they
 * start from their initial values after each restore.
 */
export interface WonderState {
  jungle: WildWorldState;
  journey: JourneyState;
  windows: boolean[];
  door: boolean;
  lamp: boolean;
  zip: number;
  lily: boolean;
  ducks: Spot[];
  gear: number;
  speed: number;
  balloon: number;
  color: number;
  cloudX: number;
  growth: number[];
  rain: boolean;
  route: number;
  paint: number;
  notes: number[];
  balls: Marble[];
  floating: Balloon[];
  gust: number;
}

/**
 * A function and not a constant, because `restoreWonder` writes into what it gets. Each call makes
 * new arrays and ducks, so no two states share them.
 */
export const initialWonder = (): WonderState => ({
  jungle: nRestore(undefined),
  journey: restoreJourney(undefined),
  windows: [false, false, false, false],
  door: false,
  lamp: false,
  zip: 0,
  lily: false,
  ducks: [{ x: 170, y: 180 }, { x: 240, y: 238 }],
  gear: 0,
  speed: 0,
  balloon: 0.18,
  color: 0,
  cloudX: 210,
  growth: [0.12, 0.3, 0.08],
  rain: false,
  route: 0,
  paint: 0,
  notes: [],
  balls: [],
  floating: [],
  gust: 0,
});

/**
 * Lowest and highest value, both allowed. The keys serve as names in the saved record and in the
 * state alike, so each must be a number field of `WonderState`.
 */
const ranges = { zip: [0, 1], gear: [-360_000, 360_000], balloon: [0.18, 1], color: [0, 3], cloudX: [65, 355], route: [0, 1], paint: [0, 5] } as const;
/**
 * NaN must not get through, since it would survive clamping and spoil whatever is reckoned from
 * it.
 */
const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);
const isNote = (value: unknown): value is number => Number.isInteger(value) && (value as number) >= 0 && (value as number) <= 5;
/**
 * A list of any other length counts as missing, and the caller then keeps its default.
 */
const listOf = (value: unknown, length: number): unknown[] | undefined => (Array.isArray(value) && value.length === length ? value : undefined);

/** What moved comes back at rest. */
export function restoreWonder(value: unknown): WonderState {
  // Begins with the defaults and replaces a field only where the saved value holds up, so one
  // damaged field doesn't cost the others.
  const state = initialWonder();
  if (typeof value !== 'object' || !value) return state;
  const saved = value as Record<string, unknown>;
  state.journey = restoreJourney(saved['journey']);
  state.jungle = nRestore(saved['jungle']);
  for (const [name, [low, high]] of Object.entries(ranges) as [keyof typeof ranges, readonly [number, number]][]) {
    const number = saved[name];
    if (isNumber(number)) state[name] = clamp(number, low, high);
  }
  // These three are used as whole numbers. Rounding down after the clamp can't leave the range,
  // because its ends are whole: 2.7 becomes 2, and 3.9 is clamped to 3 and stays there.
  for (const name of ['color', 'route', 'paint'] as const) state[name] = Math.floor(state[name]);
  // Nothing but a real `true` counts; a missing field or the number 1 gives false.
  for (const name of ['door', 'lamp', 'lily'] as const) state[name] = saved[name] === true;
  state.windows = listOf(saved['windows'], 4)?.map((open) => open === true) ?? state.windows;
  // One bad entry falls back to 0.12 by itself, while a list of the wrong length brings back all
  // three defaults.
  state.growth = listOf(saved['growth'], 3)?.map((grown) => (isNumber(grown) ? clamp(grown, 0, 1) : 0.12)) ?? state.growth;
  state.ducks =
    listOf(saved['ducks'], 2)?.map((duck, index) => {
      // `Object` lets null be taken apart without throwing. A duck with one bad coordinate goes
      // back to its own starting place entirely, not half of it.
      const { x, y } = Object(duck) as Partial<Spot>;
      return isNumber(x) && isNumber(y) ? { x: clamp(x, 70, 350), y: clamp(y, 135, 265) } : state.ducks[index]!;
    }) ?? state.ducks;
  // Filtered before it is cut, so bad entries don't use up any of the 16 places. The latest notes
  // are the ones that stay.
  if (Array.isArray(saved['notes'])) state.notes = saved['notes'].filter(isNote).slice(-16);
  return state;
}
