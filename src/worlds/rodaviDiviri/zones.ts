/**
 * A thing that stands in one of the places of the sheet, with a point measured from that place's
 * own corner. `worldItems` adds the corner, so moving a place in the grid takes its things along,
 * and it makes the touch square 1.12 times `size`.
 */
export interface Thing {
  id: string;
  name: string;
  hint: string;
  size: number;
  /** The middle of its square, inside its place. */
  x: number;
  y: number;
}

export interface Zone {
  id: string;
  name: string;
  hi: string;
  col: number;
  row: number;
  color: string;
  /** The thing that stands for the whole place. */
  icon: string;
}

/**
 * The order here is the order of `worldItems`. Each pair of column 0 to 3 and row 0 to 1 occurs
 * exactly once, which `zoneAt` relies on: a gap would make it return undefined. Each `id` also has
 * to be a key of `things`.
 */
export const ZONES: readonly Zone[] = [
  { id: 'ghar', name: 'Family home', hi: 'Hamara ghar', col: 0, row: 0, color: '#c65c46', icon: 'front-door' },
  { id: 'aangan', name: 'Courtyard', hi: 'Aangan', col: 1, row: 0, color: '#438764', icon: 'mango-tree' },
  { id: 'jungle', name: 'Wild forest', hi: 'Jungle', col: 2, row: 0, color: '#43876f', icon: 'banyan' },
  { id: 'dino', name: 'Dinosaur valley', hi: 'Dinosaur ghaati', col: 3, row: 0, color: '#a27048', icon: 'volcano' },
  { id: 'toys', name: 'Toy room', hi: 'Khilona ghar', col: 0, row: 1, color: '#9a6391', icon: 'robot' },
  { id: 'street', name: 'Market street', hi: 'Bazaar', col: 1, row: 1, color: '#c88636', icon: 'bus' },
  { id: 'beach', name: 'At the beach', hi: 'Samundar kinaara', col: 2, row: 1, color: '#b18243', icon: 'lighthouse' },
  { id: 'reef', name: 'Under the sea', hi: 'Samundar ke neeche', col: 3, row: 1, color: '#437f92', icon: 'coral' },
];
