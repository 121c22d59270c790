import type { HouseState, Home, Item } from '../home';
import type { Station, StationKey } from '../stations';

/** How a thing that can be carried looks: drawn upwards from its foot at (0, 0), in house units. */
export interface ItemLook {
  draw(item: Item, home: Home): string;
  /** What can change about it, one state after the other, for the sheet. */
  states?: readonly Partial<Item>[];
}

/** How a station looks: drawn from its upper left corner at (0, 0), mostly within its width and height. */
export interface StationLook {
  draw(home: Home, station: Station): string;
  /** One state after the other, with everything that its drawing tells of: it is drawn anew only when one of these changes. */
  states?: readonly Partial<HouseState>[];
  /** What lies in it on the sheet, where one can see what it holds. */
  holds?: readonly string[];
}

export const shownBy = ({ states = [] }: StationLook) => [...new Set(states.flatMap((state) => Object.keys(state) as (keyof HouseState)[]))];

/** A place in a drawing that means more than the rest of it: a press on a `handle` opens the store, one on the `lid` the jar. */
export const touchRegion = (part: 'handle' | 'lid', x: number, y: number, width: number, height: number) =>
  `<rect data-part="${part}" x="${x}" y="${y}" width="${width}" height="${height}" fill="transparent"/>`;

/** A part of a drawing that belongs to the station next door: a finger on it means that one. */
export const neighbour = (key: StationKey, drawing: string) => `<g data-station="${key}">${drawing}</g>`;

/** Water, light and steam that reach beyond their thing: a finger goes through them to what lies behind. */
export const untouchable = (drawing: string) => `<g pointer-events="none">${drawing}</g>`;

/** Dashes of water that fall 18 units, the length of one dash and its gap, over and over; `drawing` begins so far above its frame. */
export const falling = (x: number, y: number, width: number, height: number, drawing: string) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}"><g class="falls">${drawing}</g></svg>`;
