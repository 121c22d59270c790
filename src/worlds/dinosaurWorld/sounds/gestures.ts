/** What a touch sounds like: short breaths of noise and gliding tones, made as they are played. Times are seconds from now. */
import type { Tone } from '../../../lib/page/speaker';

/**
 * A single number as pitch, not a pair, so noise made here doesn't glide.
 */
const N = (after: number, lasts: number, pitch: number, level: number, filter: BiquadFilterType = 'bandpass'): Tone => ({ wave: 'noise', filter, after, lasts, pitch, level, swells: 0.026 });
const high = (after: number, lasts: number, pitch: number, level: number) => N(after, lasts, pitch, level, 'highpass');
const T = (after: number, from: number, to: number, lasts: number, level: number, wave: OscillatorType = 'sine'): Tone => ({ wave, after, lasts, pitch: [from, to], level });
const tri = (start: number, from: number, to: number, lasts: number, level: number) => T(start, from, to, lasts, level, 'triangle');

/**
 * Base pitches for `amberPod`, chosen by the index that comes with the gesture.
 */
const pods = [238, 319, 412];

/** Never quite the same twice. */
const materials = {
  amberPod(pod: number) {
    // The index must be 0, 1 or 2. The `!` only quiets the type checker: another value would turn
    // the pitches below into NaN.
    const f = pods[pod]!;
    // The three sine tones scale with the base while the noise stays at 1320. For pod 0 the second
    // one glides from about 609 to 585.
    return [T(0, 1.02 * f, f, 0.53, 0.125), T(0.008, 2.56 * f, 2.46 * f, 0.21, 0.046), T(0.022, 3.84 * f, 3.78 * f, 0.1, 0.021), N(0.004, 0.065, 1320, 0.075)];
  },
  logRoll: () => [tri(0, 208, 96, 0.13, 0.096), tri(0.085, 182, 84, 0.13, 0.08), tri(0.205, 156, 72, 0.13, 0.064), N(0.08, 0.28, 510, 0.068)],
  sandBrush: () => [high(0, 0.18, 2300, 0.11), N(0.12, 0.24, 1140, 0.1), tri(0.27, 415, 280, 0.065, 0.028)],
  eggshell: () => [tri(0, 670, 450, 0.057, 0.063), high(0.035, 0.08, 2510, 0.07)],
  // Each tone starts 137 above the one before, and the last waits longer than the others.
  spring: () => [T(0, 320, 490, 0.11, 0.06), T(0.14, 457, 610, 0.11, 0.053), T(0.27, 594, 730, 0.11, 0.046), T(0.47, 731, 850, 0.11, 0.039), N(0, 0.55, 1050, 0.06)],
  ford: () => [tri(0, 280, 245, 0.23, 0.09), tri(0.17, 396, 350, 0.17, 0.065), N(0.22, 0.18, 1350, 0.063)],
  // One tone three times, 0.205 seconds apart, each at about 0.46 of the level before: 0.105,
  // 0.0483, 0.0222.
  echo: () => [tri(0, 305, 238, 0.17, 0.105), tri(0.205, 305, 238, 0.17, 0.0483), tri(0.41, 305, 238, 0.17, 0.0222)],
  // Each seed gives a noise and a tone, eight parts in all. Seed 3 comes at 0.22 seconds with
  // noise at 1870, level 0.084, and a tone from 579 down to 214.
  seedRattle: () => [0, 0.06, 0.145, 0.22].flatMap((at, seed) => [N(at, 0.055, 1120 + 250 * seed, 0.117 - 0.011 * seed), T(at, 468 + 37 * seed, 214, 0.048, 0.029)]),
  fin: () => [T(0, 480, 235, 0.12, 0.065), high(0.035, 0.14, 2160, 0.09), T(0.18, 640, 440, 0.09, 0.036)],
  reed: () => [N(0, 0.24, 1230, 0.11), T(0.05, 357, 421, 0.19, 0.047), T(0.25, 557, 490, 0.14, 0.032)],
  pine: () => [N(0, 0.27, 675, 0.14), N(0.11, 0.18, 1510, 0.055)],
  fan: () => [high(0, 0.19, 1690, 0.112), N(0.1, 0.26, 800, 0.095)],
  fernLeaf: () => [high(0, 0.12, 2460, 0.1), N(0.078, 0.15, 1490, 0.087)],
  stone: () => [tri(0, 610, 553, 0.2, 0.084), T(0, 928, 886, 0.11, 0.032)],
  cliff: () => [tri(0, 172, 113, 0.31, 0.1), N(0.05, 0.27, 470, 0.078)],
  grass: () => [N(0, 0.12, 1200, 0.086)],
};

/** `p` lets species differ a little. */
const others = {
  // Here, as in `cave`, `p` scales the pitch; in `land` and `mud` it scales the level of the thud
  // instead.
  lift: (p: number) => [N(0, 0.12, 1150, 0.08), T(0, 180 * p, 315 * p, 0.13, 0.042)],
  brush: () => [N(0, 0.15, 940, 0.034)],
  land: (p: number) => [T(0, 146, 65, 0.18, 0.12 * p), N(0, 0.17, 1180, 0.094)],
  mud: (p: number) => [T(0, 117, 52, 0.18, 0.12 * p), N(0, 0.17, 610, 0.094)],
  splash: () => [N(0, 0.3, 1420, 0.16), high(0.06, 0.32, 2250, 0.077), T(0, 194, 61, 0.21, 0.11), T(0.15, 420, 250, 0.09, 0.05), T(0.25, 570, 340, 0.09, 0.032)],
  wood: () => [tri(0, 480, 187, 0.12, 0.095), T(0.045, 345, 146, 0.1, 0.06)],
  rumble: () => [N(0, 0.82, 255, 0.22, 'lowpass'), tri(0, 103, 49, 0.75, 0.09)],
  steam: () => [high(0, 0.56, 1850, 0.14)],
  cave: (p: number) => [T(0, 870 * p, 540 * p, 0.13, 0.075), T(0.23, 870 * p, 540 * p, 0.13, 0.042), T(0.46, 870 * p, 540 * p, 0.13, 0.0235), N(0.17, 0.15, 1450, 0.057)],
  // The remainder scatters the drops between 710 and 1100 instead of letting them climb steadily:
  // they start at 710, 849, 988, 736, 875 and 1014.
  rain: () => [high(0, 0.8, 2200, 0.078), ...[0, 1, 2, 3, 4, 5].map((drop) => T(0.105 * drop, 710 + ((139 * drop) % 391), 315 + 18 * drop, 0.075, 0.026))],
  food: () => [N(0, 0.23, 1500, 0.08)],
  hatch: () => [N(0, 0.08, 2300, 0.12), N(0.1, 0.1, 1650, 0.09)],
  water: () => [N(0, 0.52, 780, 0.1)],
  eat: () => [N(0, 0.18, 1100, 0.105), N(0.29, 0.18, 930, 0.105), N(0.58, 0.18, 760, 0.105)],
};

/**
 * Built from the keys of both tables, so a new entry in either is at once a valid gesture and,
 * through `SoundKind`, a valid sound.
 */
export type Gesture = keyof typeof materials | keyof typeof others;

/**
 * Gives a new tone and leaves the old one as it was. Both ends of a glide are multiplied alike,
 * which keeps its interval.
 */
export const tuned = (tone: Tone, by: number): Tone => ({ ...tone, pitch: typeof tone.pitch === 'number' ? tone.pitch * by : [tone.pitch[0] * by, tone.pitch[1] * by] });

/**
 * The default for `luck` is drawn anew at each call; pass a number to get the same tones again.
 */
export function gestureParts(gesture: Gesture, index: number, luck = Math.random()): readonly Tone[] {
  // `p` runs from 0.9 to 1.125 in six steps: index 8 leaves 2, which gives 0.99. `luck` plays no
  // part here, so one index sounds the same each time.
  if (gesture in others) return others[gesture as keyof typeof others](0.9 + 0.045 * (index % 6));
  // The whole gesture shifts by one factor, from 0.96 up to 1.04, so its tones stay in tune with
  // one another. A `luck` of 0.5 leaves the pitches as written.
  return materials[gesture as keyof typeof materials](index).map((tone) => tuned(tone, 0.96 + 0.08 * luck));
}

/** Three drips greet the first touch. */
export const drips = [T(0, 625, 450, 0.11, 0.024), T(0.15, 460, 331.2, 0.11, 0.021), T(0.46, 810, 583.2, 0.11, 0.016)];
