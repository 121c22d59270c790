/** Which sheet carries which picture, and where. The cells are numbered row by row. */
interface ObjectSheet {
  columns: number;
  rows: number;
  cells: ReadonlyMap<string, number>;
}

const sheet = (columns: number, rows: number, kinds: string): ObjectSheet => ({
  columns,
  rows,
  // Some cells answer to two names.
  cells: new Map(kinds.split(' ').flatMap((names, cell) => names.split('/').map((name) => [name, cell] as const))),
});

/** In the order in which they are searched: a kind that two sheets carry is taken from the first. */
export const objectSheets = {
  'learning-props-v4': sheet(4, 4, 'cup tin pin pen mat map car elephant broccoli sprout kite glass wire star clock cot'),
  'learning-props-v3': sheet(4, 4, 'fish butterfly berry grape lotus sun moon egg umbrella bus house paper-towel sponge paint nest orange'),
  'learning-props-v2': sheet(3, 2, 'flower banana mango stone water seed'),
  'learning-objects': sheet(4, 4, 'cat dog ball book-single/book seed leaf tree block spoon shoe hat cloth shell chair/seat crayon toy/bear'),
} as const satisfies Record<string, ObjectSheet>;

export type ObjectSheetName = keyof typeof objectSheets;

export function objectCell(kind: string) {
  for (const [name, { columns, rows, cells }] of Object.entries(objectSheets)) {
    const cell = cells.get(kind);
    if (cell !== undefined) return { name: name as ObjectSheetName, columns, rows, cell };
  }
  return null;
}

export const hasObjectArtwork = (kind: string) => objectCell(kind) !== null;

const friends = ['rabbit', 'bird'] as const;
export type FriendKind = (typeof friends)[number];
export const isFriend = (kind: string): kind is FriendKind => (friends as readonly string[]).includes(kind);
export const isPicnicThing = (kind: string) => kind === 'apple' || kind === 'basket';

export const hasActivityArtwork = (kind: string) => isFriend(kind) || isPicnicThing(kind) || hasObjectArtwork(kind);

/** Both friends’ sheets hold eight drawings; each column begins where its drawing does. */
export const friendSheet = {
  width: 1774,
  height: 887,
  cell: 424,
  row: 443,
  window: 438,
  above: 3,
  /** The side of the square that a drawing stands in. */
  square: 450,
  columns: { rabbit: [36, 460, 884, 1308], bird: [18, 444, 886, 1320] },
} as const;

export function friendCell(kind: FriendKind, frame = 0) {
  const place = Math.min(7, Math.max(0, Math.floor(frame) || 0));
  return { left: friendSheet.columns[kind][place % 4]!, top: Math.floor(place / 4) * friendSheet.row };
}
