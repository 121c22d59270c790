/** Numbers from 0 to 1 that come again in the same order for the same seed: a place looks the same on every phone and every visit. */
export type Random = () => number;

export function seededRandom(seed: number): Random {
  let state = seed >>> 0;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}
