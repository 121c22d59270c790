/** Half of a windowed sinc, finely enough to read between its points. */
const reach = 16;
const fine = 512;
const kernel = Float32Array.from({ length: reach * fine + 2 }, (_, index) => {
  const distance = index / fine;
  if (distance >= reach) return 0;
  return distance === 0 ? 1 : (Math.sin(Math.PI * distance) / (Math.PI * distance)) * Math.cos((Math.PI * distance) / (2 * reach)) ** 2;
});

/** Reads a sound anew, `step` of its samples further each time; at most one, since there is no guard against folding. */
export function resample(samples: Float32Array, step: number) {
  const out = new Float32Array(Math.floor(samples.length / step));
  for (let index = 0; index < out.length; index += 1) {
    const place = index * step;
    const whole = Math.floor(place);
    let sum = 0;
    for (let near = Math.max(0, whole - reach + 1); near <= Math.min(samples.length - 1, whole + reach); near += 1) {
      sum += samples[near]! * kernel[Math.round(Math.abs(place - near) * fine)]!;
    }
    out[index] = sum;
  }
  return out;
}
