/** Makes synthetic speech kinder: the tone of a real woman's speech and an even level. */
import { sum } from '../../src/lib/sum';
import { speechRate as rate } from './speech';

export type Filter = readonly [kind: 'peak' | 'lowpass' | 'highpass' | 'allpass', hertz: number, decibels?: number, width?: number];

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
      : kind === 'allpass'
        ? [1 - alpha, -2 * cos, 1 + alpha, 1 + alpha, -2 * cos, 1 - alpha]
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

/** Speech that was recorded for telephones ends at 7 kHz. What is below is laid above once more, so that an s hisses. */
export function widened(samples: Float32Array) {
  const step = (2 * Math.PI * 2200) / rate;
  const hiss = filtered(samples, ['highpass', 4500]).map((sample, index) => sample * Math.cos(step * index));
  const above = [7000, 7000].reduce((sound, hertz) => filtered(sound, ['highpass', hertz]), hiss);
  return samples.map((sample, index) => sample + 1.6 * above[index]!);
}

const level = 0.155;
const [soft, loudest] = [0.65, 0.9];

/** How strong the sound is where there is any, so that a single word is as loud as a long line with its pauses. */
function strength(samples: Float32Array) {
  const moment = rate / 20;
  const powers = Array.from({ length: Math.ceil(samples.length / moment) }, (_, index) => {
    const part = samples.subarray(index * moment, (index + 1) * moment);
    return part.reduce((sum, sample) => sum + sample * sample, 0) / part.length;
  });
  const mean = (values: readonly number[]) => sum(values) / (values.length || 1);
  const threshold = mean(powers) / 8;
  return Math.sqrt(mean(powers.filter((power) => power > threshold)));
}

/** Bends the tips of single bangs, which would otherwise hold a whole line down. */
function limited(sample: number) {
  const over = Math.abs(sample) - soft;
  return over > 0 ? Math.sign(sample) * (soft + (loudest - soft) * Math.tanh(over / (loudest - soft))) : sample;
}

export function soften(samples: Float32Array, tone: readonly Filter[]) {
  const sound = tone.reduce(filtered, samples);
  const gain = level / (strength(sound) || 1);
  return sound.map((sample) => limited(sample * gain));
}
