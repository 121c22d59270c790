/** Pages a shelf is read in. A new key (another week, age or companion) opens it at its first one. */
interface ShelfPlace {
  key: string;
  index: number;
}

export function shelfPage<Item>(items: readonly Item[], pageSize: number, key: string, place: ShelfPlace) {
  const count = Math.max(1, Math.ceil(items.length / pageSize));
  const index = Math.min(place.key === key ? place.index : 0, count - 1);
  return {
    index,
    count,
    items: items.slice(index * pageSize, (index + 1) * pageSize),
    turned: (step: number): ShelfPlace => ({ key, index: Math.max(0, Math.min(count - 1, index + step)) }),
  };
}

/** What a window has room for. */
export function shelfRoom({ width, height }: { width: number; height: number }) {
  const columns = width >= 1210 ? 5 : width >= 790 ? 4 : width >= 600 ? 3 : 2;
  return { columns, rows: height < 490 ? 1 : 2 };
}
