import { sidePadding } from '../screenPadding';

export const gridGap = 12;

interface GridRoom {
  width: number;
  fontScale: number;
}

/** How many cards stand in a row, and how tall their pictures are: large text needs wider cards. */
export function kidsGrid(count: number, { width, fontScale }: GridRoom, wantedColumns: number, maxArtHeight: number) {
  const room = Math.min(width, 700) - 2 * sidePadding(width);
  const fitting = Math.floor((room + gridGap) / (134 * Math.max(1, fontScale) + gridGap));
  const most = Math.max(1, Math.min(wantedColumns, fitting));
  // Two rows of two look calmer than three cards and a lonely one.
  const columns = count === 4 && most === 3 ? 2 : most;
  const cardWidth = (room - gridGap * (columns - 1)) / columns;
  return { columns, artHeight: Math.min(maxArtHeight, Math.max(96, Math.round(cardWidth * 0.66))) };
}
