/**
 * Shuffles a copy from the end, each item swapping with one at or before its place, and picks
 * single items or places by the same kind of random number.
 */
export function shuffled<Item>(items: readonly Item[], random: () => number = Math.random): Item[] {
  const copy = [...items];
  for (let last = copy.length - 1; last > 0; last -= 1) {
    const other = Math.floor(random() * (last + 1));
    [copy[last], copy[other]] = [copy[other]!, copy[last]!];
  }
  return copy;
}

export const pick = <Item>(items: readonly Item[], random: () => number = Math.random): Item => items[Math.floor(random() * items.length)]!;

/** A place among `count`, never the one used the last time. */
export function placeOtherThan(count: number, last: number | undefined, random: () => number = Math.random): number {
  // With a single place the last one stays allowed, or nothing would be left to pick.
  const free = Array.from({ length: count }, (_, place) => place).filter((place) => place !== last || count === 1);
  return pick(free, random);
}
