/** The harbour as it is now. All of it lives in the page, in stores that never outgrow a small phone. */
import type { Point } from '../../../lib/page/touch';
import { keyOf, makeDistrict, type HarborDistrict, type Slot } from '../land/district';
import type { SoundName, Tone } from '../sounds';
import type { Effect } from './effects';
import type { HarborItem } from './items';
import { harborDiscoveries, type ToyId } from './toys';

/** 1 is east, -1 is west. */
export type Heading = 1 | -1;

/** What a child can change in a district. */
export type DistrictState = {
  open: boolean;
  gullOnBoat: boolean;
  sailing: boolean;
  boatX: number;
  dir: Heading;
  lamp: boolean;
  mail: boolean;
  tram: boolean;
  railX: number;
  tramDir: Heading;
  hookX: number;
  hookY: number;
  fair: boolean;
  sail: boolean;
  walk: boolean;
  /** The walker's place: 0 is the north kerb, 1 the south kerb. */
  crossing: number;
  farCurb: boolean;
  bus: boolean;
  busX: number;
  busDir: Heading;
  stock: number;
  growth: number;
} & Record<`door${Slot}`, boolean> &
  Record<`toy_${ToyId}`, number>;

/** A crate on its way through the air. */
export interface Hoist {
  item: string;
  toDeck: boolean;
  time: number;
  path: readonly Point[];
  lifted: boolean;
}

export interface DistrictAnimation {
  bridge: number;
  wind: number;
  sails: number;
  pump: number;
  ringing: number;
  waits: boolean;
  /** The gull's way from the bridge tower to the ferry. */
  gull: number;
  ridePhase: number;
  rideLevel: number;
  dinghy: number;
  dinghyDir: Heading;
  hoist?: Hoist;
  /** The newest apple flies to the stall from here. */
  arrival?: Point & { since: number };
  toys: Partial<Record<ToyId, { shown: number; pulse: number }>>;
  /** How far the load swings behind the hook, and how deep the ferry dips under a new one. */
  swing: { angle: number; speed: number; hookX: number };
  dip: { depth: number; speed: number };
}

export interface Senses {
  sound(name: SoundName): void;
  tone(tone: Tone): void;
  /** The harbour is no longer as it was saved. */
  changed(): void;
}

export interface Harbor {
  /** Seconds that the page has been running. */
  clock: number;
  calm: boolean;
  /** The child has touched something. */
  played: boolean;
  districts: Map<string, HarborDistrict>;
  states: Map<string, DistrictState>;
  animations: Map<string, DistrictAnimation>;
  items: Map<string, HarborItem>;
  effects: Effect[];
  /** From 0 to 1 as night comes to where a lighthouse shines. */
  evening: number;
  /** The districts in and around the view. */
  near: readonly HarborDistrict[];
  senses: Senses;
}

/** How near a ferry may come to a lowered bridge. */
export const keepsOff = 61;

const limits = { districts: 72, states: 160, animations: 65 };

export const createHarbor = (senses: Senses, calm: boolean): Harbor => ({
  clock: 0,
  calm,
  played: false,
  districts: new Map(),
  states: new Map(),
  animations: new Map(),
  items: new Map(),
  effects: [],
  evening: 0,
  near: [],
  senses,
});

const untouched: DistrictState = {
  open: false,
  gullOnBoat: false,
  sailing: false,
  boatX: 323,
  dir: 1,
  lamp: false,
  mail: false,
  tram: false,
  railX: 252,
  tramDir: 1,
  hookX: 46,
  hookY: -23,
  fair: false,
  sail: false,
  walk: false,
  crossing: 0,
  farCurb: false,
  bus: false,
  busX: 363,
  busDir: 1,
  stock: 0,
  growth: 0,
  ...(Object.fromEntries([0, 1, 2, 3, 4, 5].map((slot) => [`door${slot}`, false])) as Record<`door${Slot}`, boolean>),
  ...(Object.fromEntries(harborDiscoveries.map(({ id }) => [`toy_${id}`, 0])) as Record<`toy_${ToyId}`, number>),
};
const firstKey = keyOf(0, 0);
const starts = new WeakMap<HarborDistrict, DistrictState>();

/** As every visit finds it. A ferry never lies under its bridge. */
function startOf(district: HarborDistrict): DistrictState {
  const known = starts.get(district);
  if (known) return known;
  const { key, x, bridge } = district;
  const made = { ...untouched, railX: key === firstKey ? 334 : untouched.railX, boatX: Math.min(untouched.boatX, bridge.x - x - keepsOff) };
  starts.set(district, made);
  return made;
}

export function block(harbor: Harbor, column: number, row: number): HarborDistrict {
  const { districts } = harbor;
  const key = keyOf(column, row);
  const known = districts.get(key);
  if (known) return known;
  const made = makeDistrict(column, row);
  districts.set(key, made);
  if (districts.size > limits.districts) districts.delete(districts.keys().next().value!);
  return made;
}

export function blockOf(harbor: Harbor, key: string) {
  const [column, row] = key.split(',').map(Number);
  return block(harbor, column!, row!);
}

export const state = ({ states }: Harbor, district: HarborDistrict): Readonly<DistrictState> => states.get(district.key) ?? startOf(district);

export function edit(harbor: Harbor, district: HarborDistrict, fields: Partial<DistrictState>) {
  const { states } = harbor;
  const next = { ...state(harbor, district), ...fields };
  states.delete(district.key);
  states.set(district.key, next);
  if (states.size > limits.states) states.delete(states.keys().next().value!);
  harbor.senses.changed();
}

export function anim(harbor: Harbor, district: HarborDistrict): DistrictAnimation {
  const known = harbor.animations.get(district.key);
  if (known) return known;
  const { open, gullOnBoat, hookX } = state(harbor, district);
  const made: DistrictAnimation = {
    bridge: open ? 1 : 0,
    wind: 0,
    sails: 0,
    pump: 0,
    ringing: 0,
    waits: false,
    gull: gullOnBoat ? 1 : 0,
    ridePhase: 0,
    rideLevel: 0,
    dinghy: 0,
    dinghyDir: 1,
    toys: {},
    swing: { angle: 0, speed: 0, hookX },
    dip: { depth: 0, speed: 0 },
  };
  harbor.animations.set(district.key, made);
  return made;
}

/** Far away nothing moves, and what it was doing can begin anew. */
export function forgetUnseen({ animations, near }: Harbor) {
  if (animations.size <= limits.animations) return;
  for (const key of [...animations.keys()]) if (!near.some((district) => district.key === key)) animations.delete(key);
}
