/** Numbers from 0 to 1 that come again in the same order for the same seed: a place looks the same on every phone and every visit. */
export type Random = () => number;

export function seededRandom(seed: number): Random {
  let state = seed >>> 0;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

/** So many places in a square of 1. */
export function scattered(count: number, seed: number) {
  const next = seededRandom(seed);
  return Array.from({ length: count }, () => [next(), next()] as const);
}
