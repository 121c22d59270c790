/** Makes synthetic speech kinder: twice the sample rate, the tone of a real woman's speech, a small room, an even level. */

const rate = 44_100;

/** Half of a windowed sinc: the samples between two samples. */
const between = Array.from({ length: 16 }, (_, index) => {
  const distance = index + 0.5;
  return (Math.sin(Math.PI * distance) / (Math.PI * distance)) * Math.cos((Math.PI * distance) / 33) ** 2;
});

function doubled(samples: Float32Array) {
  const reach = between.length;
  const around = new Float32Array(samples.length + 2 * reach);
  around.set(samples, reach);
  const out = new Float32Array(samples.length * 2);
  for (let index = 0; index < samples.length; index += 1) {
    let middle = 0;
    for (let step = 0; step < reach; step += 1) middle += between[step]! * (around[reach + index - step]! + around[reach + index + 1 + step]!);
    out[2 * index] = samples[index]!;
    out[2 * index + 1] = middle;
  }
  return out;
}

type Filter = readonly [kind: 'peak' | 'lowpass' | 'highpass', hertz: number, decibels?: number, width?: number];

/** The usual second-order filters of an equaliser. */
function filtered(samples: Float32Array, [kind, hertz, decibels = 0, width = 0.7]: Filter) {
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
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    return y;
  });
}

/** Repeats the sound after a delay, ever softer, without colouring it. */
function echoed(samples: Float32Array, [milliseconds, strength]: readonly [number, number]) {
  const delay = Math.round((milliseconds * rate) / 1000);
  const out = samples.map((sample) => -strength * sample);
  for (let index = delay; index < samples.length; index += 1) out[index]! += samples[index - delay]! + strength * out[index - delay]!;
  return out;
}

/** Synthetic speech is as loud at 1 to 5 kHz as at the voice's own pitch, which is its buzz; people's speech falls off. */
const tone: readonly Filter[] = [
  ['highpass', 90],
  ['peak', 1300, -6, 0.6],
  ['peak', 3400, -7, 0.7],
  ['lowpass', 9500],
];
const room = { echoes: [[7.3, 0.6], [11.9, 0.6], [17.1, 0.5]], loudness: 0.18 } as const;

const level = 0.155;

/** Part of what makes a recording the one it is. */
export const softening = { tone, room, level };

/** How strong the sound is where there is any, so that a single word is as loud as a long line with its pauses. */
function strength(samples: Float32Array) {
  const moment = rate / 20;
  const powers = Array.from({ length: Math.ceil(samples.length / moment) }, (_, index) => {
    const part = samples.subarray(index * moment, (index + 1) * moment);
    return part.reduce((sum, sample) => sum + sample * sample, 0) / part.length;
  });
  const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / (values.length || 1);
  const threshold = mean(powers) / 8;
  return Math.sqrt(mean(powers.filter((power) => power > threshold)));
}

export function soften(samples: Float32Array) {
  const dry = tone.reduce(filtered, doubled(samples));
  const walls = filtered(room.echoes.reduce(echoed, dry), ['lowpass', 3500]);
  const sound = dry.map((sample, index) => sample + room.loudness * walls[index]!);
  const peak = sound.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 1e-6);
  const gain = Math.min(level / (strength(sound) || 1), 0.89 / peak);
  return sound.map((sample) => sample * gain);
}
