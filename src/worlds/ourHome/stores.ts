/*
 * Tells which stations hold things, what they take and where the things stand inside. Stores have
 * a style and may have a wish, spots are open places that hold things side by side. Both give
 * offsets from the station's corner, so a caller adds them to what stationAt returns.
 */
import type { Kind } from './kinds';
import type { StationKey } from './stations';

type Spot = readonly [x: number, y: number];

export interface Store {
  style: 'fridge' | 'doors' | 'wardrobe' | 'drawer' | 'tin' | 'tray' | 'chest' | 'basket';
  /**
   * Left out, the store takes anything that is not alive; the test is accepts in the storing
   * rules.
   */
  accepts?: 'food' | 'clothes' | Kind;
  /** Where things stand in it, from its corner; filled in this order. */
  slots: readonly Spot[];
}

/**
 * The satisfies check holds each key to a real station and each entry to the shape of Store, yet
 * keeps the exact keys for StoreKey. The fridge shows the pattern of the slots: two columns at 41
 * and 91, and rows 62 apart from 63 to 249.
 */
const table = {
  fridge: { style: 'fridge', accepts: 'food', slots: [[41, 63], [91, 63], [41, 125], [91, 125], [41, 187], [91, 187], [41, 249], [91, 249]] },
  pantry: { style: 'doors', slots: [[33, 32], [86, 32], [139, 32], [46, 67], [111, 67]] },
  cleaningCab: { style: 'doors', slots: [[33, 55], [91, 55], [33, 101], [91, 101]] },
  prepCab: { style: 'doors', slots: [[40, 55], [40, 103]] },
  cookwareCab: { style: 'doors', slots: [[43, 55], [111, 55], [182, 55], [43, 103], [111, 103], [182, 103]] },
  bedside: { style: 'drawer', slots: [[30, 49]] },
  nightstand: { style: 'drawer', slots: [[31, 37], [78, 37]] },
  bedLower: { style: 'drawer', slots: [[31, 35], [78, 35]] },
  wardrobe: { style: 'wardrobe', slots: [[34, 65], [77, 65], [34, 139], [77, 139]] },
  vanity: { style: 'doors', slots: [[35, 49], [98, 49], [35, 94], [98, 94]] },
  drawer: { style: 'drawer', slots: [[38, 37], [96, 37]] },
  linenLower: { style: 'drawer', slots: [[38, 35], [96, 35]] },
  mediaCab: { style: 'doors', slots: [[96, 54], [153, 54], [37, 54]] },
  platecupboard: { style: 'doors', slots: [[34, 55], [90, 55], [34, 113], [90, 113]] },
  toybox: { style: 'chest', slots: [[32, 58], [85, 58], [60, 88]] },
  hamper: { style: 'basket', accepts: 'clothes', slots: [[27, 55], [66, 55], [45, 81]] },
  basket: { style: 'basket', slots: [[28, 50], [74, 50], [49, 74]] },
  oatTin: { style: 'tin', accepts: 'oats', slots: [[22, 49]] },
  raisinTin: { style: 'tin', accepts: 'raisins', slots: [[22, 49]] },
  pegTin: { style: 'tin', accepts: 'peg', slots: [[22, 49]] },
  flakeTin: { style: 'tin', accepts: 'flakes', slots: [[22, 49]] },
  detergenttray: { style: 'tray', slots: [] },
} as const satisfies Partial<Record<StationKey, Store>>;

export type StoreKey = keyof typeof table;
/**
 * The same table under the wider type, so that accepts can be read for any key, also where the
 * entry has none.
 */
export const stores: Readonly<Record<StoreKey, Store>> = table;

/**
 * Narrows a station key to a StoreKey, after which it may index stores and the door states.
 */
export const isStore = (key: string): key is StoreKey => key in stores;

/** Things behind a door look a little smaller. */
export const scaleInStore = (key: string | undefined) => {
  // Nothing changes size outside a store. Within one, a tin gives 0.72, a drawer 0.76 and any
  // other style 0.84, so something 50 wide looks 38 wide in a drawer.
  if (!key || !isStore(key)) return 1;
  return { tin: 0.72, drawer: 0.76 }[stores[key].style as string] ?? 0.84;
};

/** Places that hold things side by side without being a store, from their corner. */
export const spots = {
  oven: [[45, 69], [92, 69]],
  washer: [[76, 118], [99, 131], [94, 105]],
  blender: [[36, 40]],
  line: [[46, 69], [111, 78], [173, 83], [238, 78], [302, 66]],
  rail: [[29, 59], [73, 58]],
  table: [[30, 0], [85, 0], [131, 0]],
} as const satisfies Partial<Record<StationKey, readonly Spot[]>>;
