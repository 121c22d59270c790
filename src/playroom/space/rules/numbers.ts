/** The small sums behind every drawing. Whatever is laid out at random comes from a seed, so that each place looks the same again. */
import { glide } from '../../../lib/easing';

export { clamp } from '../../../lib/clamp';
export { mix as lerp } from '../../../lib/easing';

export const TAU = 2 * Math.PI;
export const easeIO = (t: number) => (t < 0.5 ? 4 * t ** 3 : 1 - (-2 * t + 2) ** 3 / 2);
export const easeOut = (t: number) => 1 - (1 - t) ** 3;

/** From 0 at a to 1 at b; falls where a is the greater one. */
export const smooth = (a: number, b: number, x: number) => glide(x, a, b);

/** Numbers from 0 to 1, always the same ones for a seed. */
export function rng(seed: number) {
  let state = (seed * 2654435761) % 2 ** 32 >>> 0 || 1;
  return () => {
    state = (state ^ (state << 13)) >>> 0;
    state = (state ^ (state >>> 17)) >>> 0;
    state = (state ^ (state << 5)) >>> 0;
    return state / 2 ** 32;
  };
}

/** A number from 0 to 1 that belongs to another number. */
export function hash(n: number) {
  const wild = Math.sin(127.1 * n + 311.7) * 43758.5453;
  return wild - Math.floor(wild);
}

/** The seed that a text stands for. */
export function strSeed(text: string) {
  let seed = 2166136261;
  for (let index = 0; index < text.length; index += 1) seed = Math.imul(seed ^ text.charCodeAt(index), 16777619);
  return seed >>> 0;
}
