import type { Tone } from '../../../lib/page/speaker';

/** One note: from a pitch to another one, if it glides. Times are in seconds. */
export interface Note {
  wave?: OscillatorType;
  f?: number;
  f2?: number;
  dur?: number;
  vol?: number;
  attack?: number;
  delay?: number;
  /** The share of it in which it glides. */
  glide?: number;
  /** How often it trembles in a second. */
  vib?: number;
  /** Everything above is held back. */
  lp?: number;
}

/** A burst of noise around a pitch. */
export interface Hiss {
  type?: BiquadFilterType;
  q?: number;
  f?: number;
  f2?: number;
  dur?: number;
  vol?: number;
  attack?: number;
  delay?: number;
}

export const note = ({ wave = 'sine', f = 440, f2 = f, dur = 0.2, vol = 0.18, attack = 0.01, delay = 0, glide, vib, lp }: Note): Tone => ({
  wave,
  pitch: [f, Math.max(20, f2)],
  lasts: dur,
  level: vol,
  swells: attack,
  after: delay,
  glides: glide,
  trembles: vib,
  below: lp,
});

export const hiss = ({ type, q, f = 800, f2 = f, dur = 0.3, vol = 0.12, attack = 0.02, delay = 0 }: Hiss): Tone => ({
  wave: 'noise',
  pitch: [f, f2],
  lasts: dur,
  level: vol,
  swells: attack,
  after: delay,
  filter: type,
  sharpness: q,
});

/** Notes alike at several pitches, one after another. */
export const row = (pitches: readonly number[], apart: number, like: Note) => pitches.map((f, index) => note({ ...like, f, delay: index * apart }));
