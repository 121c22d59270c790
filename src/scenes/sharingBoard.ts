/** Where everything lies on a board that is `width` wide: a tray, and a basket for each friend below it or beside it. */
import type { EqualSharingSpec, Placements } from './equalSharing';

interface Spot {
  x: number;
  y: number;
}

export interface Box extends Spot {
  width: number;
  height: number;
}

export const onTray = 34;
export const inBasket = 22;
const basketHeight = 148;
const gap = 6;
/** A basket's rim, from its lower edge. */
const rim = 30;
/** What is above belongs to the friend. */
const friend = 34;
/** As many things stand above one another on a tray that is as high as the baskets. */
const rowsBeside = 4;

/** Rows of a heap, the lowest first, each in the middle. */
function heap(count: number, inRow: number, size: number) {
  return Array.from({ length: count }, (_, place) => {
    const row = Math.floor(place / inRow);
    const long = Math.min(inRow, count - row * inRow);
    return { across: ((place % inRow) - long / 2) * size, row };
  });
}

export function sharingBoard({ total, baskets }: EqualSharingSpec, width: number, beside = false) {
  const inRow = beside ? Math.ceil(total / rowsBeside) : Math.max(1, Math.floor((width - 12) / onTray));
  const rows = Math.ceil(total / inRow);
  const even = Math.ceil(total / rows);
  const tray: Box = beside
    ? { x: 0, y: 0, width: inRow * onTray + 16, height: basketHeight }
    : { x: 0, y: 0, width, height: Math.max(76, rows * onTray + 12) };
  const [left, top] = beside ? [tray.width + gap, 0] : [0, tray.height + gap];
  const basketWidth = (width - left - gap * (baskets - 1)) / baskets;
  const places: readonly Box[] = Array.from({ length: baskets }, (_, basket) => ({
    x: left + basket * (basketWidth + gap),
    y: top,
    width: basketWidth,
    height: basketHeight,
  }));
  const picture = Math.min(110, (width - left) / baskets - 10);

  const trayHeap = heap(total, even, onTray);
  const above = (tray.height - rows * onTray) / 2;
  const spotOnTray = (index: number): Spot => {
    const { across, row } = trayHeap[index]!;
    return { x: tray.width / 2 + across, y: above + row * onTray };
  };

  return {
    tray,
    baskets: places,
    picture,
    height: top + basketHeight,
    /** The upper left corner of every thing. On the tray each keeps its own spot, so that nothing slips from under a finger. */
    spots(placements: Placements): Spot[] {
      const heaps = places.map((_, basket) => {
        const held = placements.filter((place) => place === basket).length;
        return heap(held, Math.max(2, Math.floor((picture - 8) / inBasket)), inBasket);
      });
      const filled = places.map(() => 0);
      return placements.map((basket, index) => {
        if (basket === null) return spotOnTray(index);
        const [{ x, y, width: wide }, pile] = [places[basket]!, heaps[basket]!];
        const { across, row } = pile[filled[basket]!++]!;
        const high = pile.at(-1)!.row + 1;
        // A high heap is pressed together, and never hides its friend.
        const step = Math.min(inBasket, (basketHeight - rim - friend) / high);
        return { x: x + wide / 2 + across, y: y + basketHeight - rim - inBasket - row * step };
      });
    },
    /** What lies under a finger; undefined outside of everything. */
    target({ x, y }: Spot): number | null | undefined {
      const holds = (box: Box) => x >= box.x - gap / 2 && x <= box.x + box.width + gap / 2 && y >= box.y && y <= box.y + box.height;
      const basket = places.findIndex(holds);
      return basket >= 0 ? basket : holds(tray) ? null : undefined;
    },
  };
}
