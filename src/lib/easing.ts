/** How things move: nothing starts or stops at once, and what falls lands with its weight. */
import { clamp } from './clamp';

/** How much of the way from `start` to `end` lies behind: 0 to 1. */
export const part = (at: number, start: number, end: number) => clamp((at - start) / (end - start), 0, 1);

/** From 0 to 1, gently begun and gently ended. */
export function smooth(share: number) {
  const t = clamp(share, 0, 1);
  return t * t * (3 - 2 * t);
}

/** The way from `start` to `end`, gently begun and gently ended. */
export const glide = (at: number, start: number, end: number) => smooth((at - start) / (end - start));

/** Arrives a little too far and comes back. */
export function settle(at: number, start: number, end: number) {
  const t = part(at, start, end) - 1;
  return 1 + 2.4 * t * t * t + 1.4 * t * t;
}

/** Up and down again once. */
export const hop = (at: number, start: number, end: number) => Math.sin(Math.PI * part(at, start, end));

export const mix = (from: number, to: number, share: number) => from + (to - from) * share;
