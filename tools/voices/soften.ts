/** Makes synthetic speech kinder: twice the sample rate, less buzz and bite, a little warmth, an even level. */

/** Half of a windowed sinc: the samples between two samples. */
const between = Array.from({ length: 16 }, (_, index) => {
  const distance = index + 0.5;
  return (Math.sin(Math.PI * distance) / (Math.PI * distance)) * Math.cos((Math.PI * distance) / 33) ** 2;
});

function doubled(samples: Float32Array) {
  const out = new Float32Array(samples.length * 2);
  samples.forEach((sample, index) => {
    out[2 * index] = sample;
    out[2 * index + 1] = between.reduce(
      (sum, weight, step) => sum + weight * ((samples[index - step] ?? 0) + (samples[index + 1 + step] ?? 0)),
      0,
    );
  });
  return out;
}

type Filter = readonly [kind: 'peak' | 'lowpass' | 'highpass', hertz: number, decibels?: number, width?: number];

/** The usual second-order filters of an equaliser. */
function filtered(samples: Float32Array, rate: number, [kind, hertz, decibels = 0, width = 0.7]: Filter) {
  const angle = (2 * Math.PI * hertz) / rate;
  const alpha = Math.sin(angle) / (2 * width);
  const cos = Math.cos(angle);
  const gain = 10 ** (decibels / 40);
  const edge = kind === 'lowpass' ? 1 - cos : 1 + cos;
  const [b0, b1, b2, a0, a1, a2] =
    kind === 'peak'
      ? [1 + alpha * gain, -2 * cos, 1 - alpha * gain, 1 + alpha / gain, -2 * cos, 1 - alpha / gain]
      : [edge / 2, kind === 'lowpass' ? edge : -edge, edge / 2, 1 + alpha, -2 * cos, 1 - alpha];
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return samples.map((x) => {
    const y = (b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2) / a0;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
}

const kinder: readonly Filter[] = [
  ['highpass', 110],
  ['peak', 320, 2, 0.8],
  ['peak', 2900, -1.5, 1.2],
  ['lowpass', 8600],
];

export function soften(samples: Float32Array, rate = 44_100) {
  const sound = kinder.reduce((heard, filter) => filtered(heard, rate, filter), doubled(samples));
  const power = Math.sqrt(sound.reduce((sum, sample) => sum + sample * sample, 0) / sound.length) || 1;
  const peak = sound.reduce((most, sample) => Math.max(most, Math.abs(sample)), 1e-6);
  const gain = Math.min(0.12 / power, 0.89 / peak);
  return sound.map((sample) => sample * gain);
}
