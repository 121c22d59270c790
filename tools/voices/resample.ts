/** Points of a windowed sinc around each place between two samples. */
const reach = 12;
const places = 512;
const weights = Array.from({ length: places + 1 }, (_, place) =>
  Float32Array.from({ length: 2 * reach }, (_weight, index) => {
    const distance = Math.abs(index - reach + 1 - place / places);
    if (distance === 0) return 1;
    return distance < reach ? (Math.sin(Math.PI * distance) / (Math.PI * distance)) * Math.cos((Math.PI * distance) / (2 * reach)) ** 2 : 0;
  }),
);

/** Reads a sound anew, `step` of its samples further each time; at most one, since there is no guard against folding. */
export function resample(samples: Float32Array, step: number) {
  const around = new Float32Array(samples.length + 2 * reach);
  around.set(samples, reach - 1);
  const out = new Float32Array(Math.floor(samples.length / step));
  for (let index = 0; index < out.length; index += 1) {
    const place = index * step;
    const whole = Math.floor(place);
    const weight = weights[Math.round((place - whole) * places)]!;
    let sum = 0;
    for (let near = 0; near < 2 * reach; near += 1) sum += around[whole + near]! * weight[near]!;
    out[index] = sum;
  }
  return out;
}
