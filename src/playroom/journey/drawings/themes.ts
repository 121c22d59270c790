/** The colours and shapes of each room, as paper cut-outs behind the toys. */
import { catalogIdsForCell } from '../things/explorer';

export interface Theme {
  sky: string;
  far: string;
  near: string;
  grass: string;
  soil: string;
  /** Emoji whose outlines stand on the hills. */
  cutouts: readonly string[];
  /** The one whose outline hangs in the sky. */
  above: string;
  night?: boolean;
}

/**
 * The outlines come as one string with a single space between them; a second space would put an
 * empty outline into the list.
 */
const row = (sky: string, far: string, near: string, grass: string, soil: string, cutouts: string, above = '☁️'): Theme => ({ sky, far, near, grass, soil, cutouts: cutouts.split(' '), above });

/**
 * The fallback for cells that have neither colours of their own nor things. `themeOf` counts on
 * exactly six rows here.
 */
const layouts: readonly Theme[] = [
  row('#d3eef2', '#bfe3c4', '#a9d798', '#7cc067', '#a9794f', '🌳 🌲 🌳'),
  row('#dfe7fb', '#c6d5f0', '#b5d8c0', '#8ccb8d', '#9c7f68', '🌾 🌲', '☁️'),
  row('#fdebd0', '#f8dcb4', '#d8dfa4', '#86c26a', '#a8734c', '🏡 🌳 🏠'),
  row('#cbe9f3', '#aed9e6', '#a5d6c0', '#79c294', '#8f7a6a', '🌳 🪷 🌳'),
  row('#fde3d6', '#f7cdb8', '#e8cf9f', '#a5c878', '#a4694f', '🌲 🏰'),
  { ...row('#3d4a80', '#4b5a93', '#3f6b82', '#3a7a72', '#54486a', '🌲 🌳 🌲', '⭐'), night: true },
];

/** Where the water comes down from the rocks. */
export const creek = '0,-1';

/** Places with colours of their own. */
const places: Readonly<Record<string, Theme>> = {
  [creek]: row('#dcf2ee', '#b9decf', '#9bcbaa', '#74b581', '#7f776d', '🌲 🌲 🏔️'),
  '1,-1': row('#e2e6fb', '#cbd0f0', '#bccfd4', '#93c391', '#86748a', '🎪 🌲'),
  '-1,1': row('#fbe0e4', '#f3c6cd', '#dccb9f', '#9cc27a', '#9c6c5c', '🏠 🌳'),
  '-2,1': row('#fbd9c3', '#f0b9a0', '#d89a86', '#b98a72', '#7d5a55', '🏔️ 🌴'),
  '2,0': row('#e6f3d2', '#cbe6ab', '#b2da8b', '#85c363', '#a3744b', '🌳 🌳 🌾'),
  '-2,0': row('#dcecfa', '#c3dcf1', '#c9dfc0', '#93cc85', '#a08068', '🏡 🌳'),
  '0,2': row('#d9f0ec', '#bfe3dd', '#aad8bf', '#84c998', '#947b66', '🌾 ⛵'),
  '2,1': row('#fdeec9', '#f7dca0', '#e6cb8f', '#b9c274', '#a3724a', '🏠 🌲'),
};

/** One for every 22 things of the catalogue. */
const groups: readonly Theme[] = [
  row('#d9edd6', '#b9dbb0', '#98c78c', '#6fb05f', '#8d6a4b', '🌲 🍄 🌳'),
  row('#e3f2cd', '#c9e3a4', '#aed485', '#80bf5f', '#a2744b', '🌻 🌽 🌳'),
  row('#cfebf5', '#b0dcec', '#a0d4d2', '#78c3ac', '#7f7d78', '🪣 🌳'),
  row('#cdeee6', '#abdfd0', '#93d0b4', '#6cbc92', '#7c7460', '🪷 🌾'),
  row('#cfe4f7', '#aecdeb', '#9fc5d8', '#7eb8b6', '#84786f', '⛵ 🏠'),
  row('#fcefcf', '#f6dfa6', '#eccf8c', '#d9bd72', '#b08a57', '🏰 🌴'),
  row('#fbe4dc', '#f3c9bd', '#e0c3a0', '#b5c583', '#a5714f', '🏰 🌳'),
  row('#f3e2f7', '#e0c8ec', '#c9c6e0', '#a5c0a4', '#8d6f7b', '🎪 🌲'),
  row('#fde9bf', '#f8d790', '#d5d690', '#9cc873', '#a8774c', '🎪 🌳'),
  row('#e6e9ee', '#ced5de', '#b9c4c8', '#9cba9f', '#7e7773', '🏭 ⚙️'),
  row('#dcebfd', '#c0d9f8', '#b1d7d8', '#90cda3', '#91806f', '🌾 🌲'),
  row('#fdeed8', '#f8d9b8', '#cfdca4', '#92c877', '#a0774f', '🌳 🌲'),
  row('#f8e7f3', '#efcfe5', '#dccbe0', '#b1c8a6', '#946f80', '🏫 🌳'),
  row('#e0f2d4', '#c2e2ae', '#a6d391', '#79bf68', '#997650', '🥅 🌳'),
  row('#f0e1fb', '#dbc2f2', '#c4bce6', '#a0b8c0', '#7d688c', '🎪 🎻'),
  row('#fff0cf', '#fadda2', '#efc98c', '#c9bd73', '#ab7449', '🏠 🌳'),
  { ...row('#343a6b', '#434b84', '#4e5793', '#5a6aa0', '#453d68', '🗻 🛖', '⭐'), night: true },
  row('#d8e8f2', '#bcd3e2', '#b3ccc6', '#95c196', '#80766f', '🏢 🌳'),
  row('#f1e6d6', '#e2cfb2', '#cfc09e', '#a9b983', '#8d7058', '🏭 🏠'),
  row('#fbe2ea', '#f4c6d5', '#dfc4d0', '#b6c6a3', '#9a7079', '🏡 🌳'),
  row('#e3f3fb', '#c9e5f4', '#e4f1f6', '#f5fafc', '#9db5c6', '🏔️ 🎄'),
  { ...row('#4c3f7a', '#5f4e92', '#6f5a96', '#7a7f8f', '#54436b', '🕌 🌴', '⭐'), night: true },
  row('#d2eff0', '#b0dfdd', '#bddfb4', '#93cd81', '#a1805a', '🌴 🌳'),
  row('#e9ecfb', '#d2d8f3', '#c7d5dd', '#a9cbb2', '#857a85', '🏠 🏡'),
];

/**
 * The sign of `%` follows the left side in JavaScript, so -1 would give an index of -1; this gives
 * 5 for a divisor of 6.
 */
const modulo = (value: number, by: number) => ((value % by) + by) % by;

/**
 * Colours of the place win, then the group of the first thing in the cell, then the fallback rows.
 * In here `row` is the number of the cell and hides the function of that name.
 */
export function themeOf(column: number, row: number): Theme {
  // Only the first id decides, even if the cell holds several; without one the group is passed
  // over.
  const [first] = catalogIdsForCell(column, row);
  // Ids count from 1, so 1 to 22 take the first group and 23 begins the second. After 24 groups,
  // at id 529, they start again. Without an id, the cell at column -1, row 0 gets index 5, the
  // night row. Since a row counts 3 and there are six layouts, a column repeats its colours every
  // second row.
  return places[`${column},${row}`] ?? (first ? groups[Math.floor((first - 1) / 22) % groups.length] : layouts[modulo(column + 3 * row, 6)])!;
}

/** All emoji that the rooms need. */
export const roomEmoji = [...layouts, ...groups, ...Object.values(places)].flatMap(({ cutouts, above }) => [...cutouts, above]);
