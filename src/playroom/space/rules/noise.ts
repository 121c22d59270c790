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

/** From -1 to 1. */
export function vn3(x: number, y: number, z: number) {
  const [fx, fy, fz] = [Math.floor(x), Math.floor(y), Math.floor(z)];
  const [u, v, w] = [soft(x - fx), soft(y - fy), soft(z - fz)];
  const [i, j, k] = [fx & 255, fy & 255, fz & 255];
  const [i1, j1, k1] = [(i + 1) & 255, (j + 1) & 255, (k + 1) & 255];
  const [a, b] = [PERM[i]!, PERM[i1]!];
  const [aa, ab, ba, bb] = [PERM[a + j]!, PERM[a + j1]!, PERM[b + j]!, PERM[b + j1]!];
  const near = (one: number, other: number) => one + (other - one) * u;
  const low = near(GRAD[PERM[aa + k]!]!, GRAD[PERM[ba + k]!]!);
  const high = near(GRAD[PERM[ab + k]!]!, GRAD[PERM[bb + k]!]!);
  const lowFar = near(GRAD[PERM[aa + k1]!]!, GRAD[PERM[ba + k1]!]!);
  const highFar = near(GRAD[PERM[ab + k1]!]!, GRAD[PERM[bb + k1]!]!);
  const front = low + (high - low) * v;
  return front + (lowFar + (highFar - lowFar) * v - front) * w;
}

/** Coarse noise with ever finer noise on it. */
export function fbm3(x: number, y: number, z: number, octaves = 4) {
  let [sum, total, amplitude, frequency] = [0, 0, 0.5, 1];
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
