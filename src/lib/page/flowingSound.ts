/**
 * Sounds that are not struck but flow: a throat, wings, an engine, wind or water. Something moves the air, and the shapes
 * that the air passes through give it its colour.
 */

/** A value, or several to glide through evenly from the beginning to the end. */
export type Glide = number | readonly number[];

/** A mouth, a pipe, a hollow: where it answers in hertz, how sharply (1 is a breath, 20 a whistle), and how loud. */
type Hollow = readonly [hertz: Glide, sharpness: number, strength?: number];

export interface Flow {
  /** Seconds from the start. */
  at: number;
  lasts: number;
  /** Hertz of the cords, the wings or the pistons; without it there is only rushing air. */
  pitch?: Glide;
  /** How much air rushes along with the pitch. */
  air?: number;
  through: readonly Hollow[];
  /** How loud it is on its way; left to itself it swells and ebbs away. */
  loud?: readonly number[];
  /** A growl, a purr, a flutter: how often a second, and how deep from 0 to 1. */
  flutter?: readonly [hertz: Glide, depth: number];
  /** 1 is a sound in the foreground. */
  volume?: number;
}

function valueAt(glide: Glide, part: number) {
  if (typeof glide === 'number') return glide;
  const place = Math.min(1, part) * (glide.length - 1);
  const step = Math.min(glide.length - 2, Math.floor(place));
  if (step < 0) return glide[0]!;
  const share = place - step;
  return glide[step]! + (glide[step + 1]! - glide[step]!) * share * share * (3 - 2 * share);
}

/** A resonance that may move while it sounds, and stays calm at any pitch. */
function createHollow([hertz, sharpness, strength = 1]: Hollow, rate: number) {
  let [first, second] = [0, 0];
  let [one, two, three] = [0, 0, 0];
  return {
    tune(part: number) {
      const bend = Math.tan((Math.PI * Math.min(valueAt(hertz, part), rate * 0.45)) / rate);
      one = 1 / (1 + bend * (bend + 1 / sharpness));
      two = bend * one;
      three = bend * two;
    },
    pass(sample: number) {
      const band = one * first + two * (sample - second);
      const low = second + two * first + three * (sample - second);
      first = 2 * band - first;
      second = 2 * low - second;
      return (band * strength) / Math.sqrt(sharpness);
    },
  };
}

/** Pulses of a cord: a saw whose edge is softened, so that nothing folds back from above. */
function saw(turn: number, step: number) {
  const edge = turn < step ? turn / step - 1 : turn > 1 - step ? (turn - 1) / step + 1 : 0;
  return 2 * turn - 1 - Math.sign(turn - 0.5) * edge * edge;
}

const retunedEvery = 16;
const swell = [0, 0.9, 1, 0.7, 0];

export function addFlow(out: Float32Array, rate: number, noise: () => number, flow: Flow) {
  const { at, lasts, pitch, air = pitch === undefined ? 1 : 0, through, loud = swell, flutter, volume = 1 } = flow;
  const first = Math.round(at * rate);
  const count = Math.min(Math.round(lasts * rate), out.length - first);
  const hollows = through.map((hollow) => createHollow(hollow, rate));
  let turn = 0;
  let beat = 0;
  let step = 0;
  let level = 0;
  let wander = 0;
  for (let index = 0; index < count; index += 1) {
    if (index % retunedEvery === 0) {
      const part = index / count;
      // No living cord keeps its pitch exactly.
      wander = 0.92 * wander + 0.08 * noise();
      step = pitch === undefined ? 0 : (valueAt(pitch, part) * (1 + 0.03 * wander)) / rate;
      const [often, depth] = flutter ?? [0, 0];
      beat += (valueAt(often, part) * retunedEvery) / rate;
      level = valueAt(loud, part) * (1 - depth * (0.5 + 0.5 * Math.sin(2 * Math.PI * beat)));
      for (const hollow of hollows) hollow.tune(part);
    }
    turn = (turn + step) % 1;
    const source = (step ? saw(turn, step) : 0) + air * noise();
    let sample = 0;
    for (const hollow of hollows) sample += hollow.pass(source);
    out[first + index]! += sample * level * volume;
  }
}
