/** What is there to be counted: up to ten apples lie loose, and from eleven on every ten have a basket. */
export function amountOf(count: number) {
  const baskets = count > 10 ? Math.floor(count / 10) : 0;
  return { baskets, ones: count - 10 * baskets };
}

/** The things of an amount in their order, each by how many it stands for. */
export const thingsIn = (count: number): (1 | 10)[] => {
  const { baskets, ones } = amountOf(count);
  return [...Array<10>(baskets).fill(10), ...Array<1>(ones).fill(1)];
};
