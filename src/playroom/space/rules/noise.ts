/** Soft randomness over space: hills, clouds and the faces of planets. The same on every device. */
import { rng } from './numbers';

const random = rng(1337);
const order = Array.from({ length: 256 }, (_, index) => index);
for (let index = 255; index > 0; index -= 1) {
  const other = Math.floor(random() * (index + 1));
  [order[index], order[other]] = [order[other]!, order[index]!];
}
export const PERM = Uint8Array.from([...order, ...order]);
export const GRAD = Float64Array.from({ length: 256 }, () => 2 * random() - 1);

const soft = (t: number) => t * t * (3 - 2 * t);
const between = (one: number, other: number, t: number) => one + (other - one) * t;

/** From -1 to 1. Asked millions of times: lists, however short, would make it five times as slow. */
export function vn3(x: number, y: number, z: number) {
  const fx = Math.floor(x);
  const fy = Math.floor(y);
  const fz = Math.floor(z);
  const u = soft(x - fx);
  const v = soft(y - fy);
  const w = soft(z - fz);
  const j = fy & 255;
  const k = fz & 255;
  const j1 = (fy + 1) & 255;
  const k1 = (fz + 1) & 255;
  const a = PERM[fx & 255]!;
  const b = PERM[(fx + 1) & 255]!;
  const aa = PERM[a + j]!;
  const ab = PERM[a + j1]!;
  const ba = PERM[b + j]!;
  const bb = PERM[b + j1]!;
  const low = between(GRAD[PERM[aa + k]!]!, GRAD[PERM[ba + k]!]!, u);
  const high = between(GRAD[PERM[ab + k]!]!, GRAD[PERM[bb + k]!]!, u);
  const lowFar = between(GRAD[PERM[aa + k1]!]!, GRAD[PERM[ba + k1]!]!, u);
  const highFar = between(GRAD[PERM[ab + k1]!]!, GRAD[PERM[bb + k1]!]!, u);
  return between(between(low, high, v), between(lowFar, highFar, v), w);
}

/** Coarse noise with ever finer noise on it. */
export function fbm3(x: number, y: number, z: number, octaves = 4) {
  let sum = 0;
  let total = 0;
  let amplitude = 0.5;
  let frequency = 1;
  for (let octave = 0; octave < octaves; octave += 1) {
    sum += amplitude * vn3(x * frequency, y * frequency, z * frequency);
    total += amplitude;
    amplitude /= 2;
    frequency *= 2.03;
  }
  return sum / total;
}

/** Noise along a line: the outlines of ground and hills. */
export const n1 = (x: number, seed = 0) => vn3(x, 7.31 * seed, 0.5);
