import { clamp } from '../../../lib/clamp';
import { glide as between, smooth } from '../../../lib/easing';

export { between, smooth };

/** A number as it is written into a drawing: equal poses must give equal texts. */
export const round = (value: number) => Math.round(value * 100) / 100 || 0;

export const cap = (value: number, low = 0, high = 1) => clamp(value, low, high);

/** Smoothly from value to value: `beats(u, [0, 0, 0.3, 1, 1, 0])` rises until 0.3 and falls until 1. */
export function beats(u: number, keys: readonly number[]) {
  for (let at = 0; at + 3 < keys.length; at += 2) {
    const [start, value, end, next] = [keys[at]!, keys[at + 1]!, keys[at + 2]!, keys[at + 3]!];
    if (u <= end) return value + (next - value) * between(u, start, end);
  }
  return keys.at(-1)!;
}

/** Swings that start and end at rest. */
export const wave = (u: number, swings: number, phase = 0) => Math.sin(2 * Math.PI * (swings * u + phase)) * Math.sin(Math.PI * cap(u)) ** 0.8;

/** How far along its way something is that starts out, drives and arrives. */
export const routeProgress = (u: number) => beats(u, [0, 0, 0.1, 0, 0.85, 1, 1, 1]);
