/** How things move: nothing starts or stops at once, and what falls lands with its weight. */
const within = (value: number) => Math.min(1, Math.max(0, value));

/** How much of the time from `start` to `end` has passed: 0 to 1. */
export const part = (seconds: number, start: number, end: number) => within((seconds - start) / (end - start));

/** The same, gently begun and gently ended. */
export function glide(seconds: number, start: number, end: number) {
  const t = part(seconds, start, end);
  return t * t * (3 - 2 * t);
}

/** Arrives a little too far and comes back. */
export function settle(seconds: number, start: number, end: number) {
  const t = part(seconds, start, end) - 1;
  return 1 + 2.4 * t * t * t + 1.4 * t * t;
}

/** Up and down again once. */
export const hop = (seconds: number, start: number, end: number) => Math.sin(Math.PI * part(seconds, start, end));

export const mix = (from: number, to: number, t: number) => from + (to - from) * t;
