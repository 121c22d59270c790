/** What the creatures call, each at its own pitch. */
import type { Tone } from '../../../lib/page/speaker';
import { CUES } from './cues';
import { hiss, note } from './notes';

const times = (count: number, make: (index: number) => Tone) => Array.from({ length: count }, (_, index) => make(index));

/**
 * Each entry builds its tones anew from one pitch, and nearly all are multiples of it, so a
 * creature makes a call higher or lower with a single number. Only some hisses and the clink keep
 * fixed pitches.
 */
const CALLS: Readonly<Record<string, (f: number) => Tone[]>> = {
  // The second squeak starts at 0.14, just after the first ends at 0.12. From 500 they glide to
  // 750, then from 600 to 850.
  squeak: (f) => [note({ f, f2: 1.5 * f, dur: 0.12, vol: 0.09 }), note({ f: 1.2 * f, f2: 1.7 * f, dur: 0.12, vol: 0.07, delay: 0.14 })],
  boing: (f) => [note({ f, f2: 3 * f, dur: 0.35, vol: 0.12, vib: 18 })],
  // The starts climb towards a shared end: from 1000, 1100 and 1200, each up to 1400.
  chirp: (f) => times(3, (i) => note({ wave: 'triangle', f: (1 + 0.1 * i) * f, f2: 1.4 * f, dur: 0.07, vol: 0.07, delay: 0.09 * i })),
  rumble: (f) => [note({ wave: 'sawtooth', f, f2: 0.8 * f, dur: 0.6, vol: 0.14, lp: 400 })],
  click: (f) => times(3, (i) => note({ wave: 'square', f, dur: 0.04, vol: 0.08, delay: 0.1 * i, lp: 3000 })),
  baa: (f) => [note({ wave: 'sawtooth', f, f2: 0.9 * f, dur: 0.55, vol: 0.1, lp: 1400, vib: 7 })],
  // Each bubble starts anywhere from f up to twice f, so ending at 2.2 times f makes it rise
  // whatever the chance. No two calls need be equal.
  bubble: (f) => times(4, (i) => note({ f: f * (1 + Math.random()), f2: 2.2 * f, dur: 0.08, vol: 0.06, delay: 0.08 * i })),
  // The second voice sinks while the first still rises: it enters at 0.6, and the first lasts
  // until 1.4.
  whale: (f) => [
    note({ f, f2: 1.6 * f, dur: 1.4, glide: 0.6, vol: 0.12, attack: 0.3, vib: 3 }),
    note({ f: 1.5 * f, f2: 1.1 * f, dur: 1.2, vol: 0.06, attack: 0.3, delay: 0.6 }),
  ],
  honk: (f) => [
    note({ wave: 'square', f, f2: 0.85 * f, dur: 0.22, vol: 0.1, lp: 1500 }),
    note({ wave: 'square', f: 1.1 * f, f2: 0.9 * f, dur: 0.22, vol: 0.08, lp: 1500, delay: 0.26 }),
  ],
  arf: (f) => [
    note({ wave: 'sawtooth', f, f2: 0.7 * f, dur: 0.18, vol: 0.12, lp: 1200 }),
    note({ wave: 'sawtooth', f: 1.05 * f, f2: 0.7 * f, dur: 0.18, vol: 0.1, lp: 1200, delay: 0.22 }),
  ],
  hmm: (f) => [note({ wave: 'sawtooth', f, f2: 1.15 * f, dur: 0.7, vol: 0.12, lp: 600, vib: 4 })],
  yip: (f) => [note({ wave: 'triangle', f, f2: 1.4 * f, dur: 0.1, vol: 0.09 }), note({ wave: 'triangle', f, f2: 1.5 * f, dur: 0.1, vol: 0.08, delay: 0.15 })],
  // Each laugh rises, but starts lower than the one before: at 400 the first goes from 480 to 600,
  // the fifth from 400 to 520.
  giggle: (f) => times(5, (i) => note({ wave: 'triangle', f: f * (1.2 - 0.05 * i), f2: f * (1.5 - 0.05 * i), dur: 0.07, vol: 0.07, delay: 0.08 * i })),
  wiggle: (f) => [note({ f, f2: 2 * f, dur: 0.5, vol: 0.1, vib: 12 })],
  // The breath swells for 0.2 and ends at 0.3; the short silence before the burst at 0.35 sets the
  // two apart.
  achoo: (f) => [note({ f, f2: 1.4 * f, dur: 0.3, vol: 0.08, attack: 0.2 }), hiss({ f: 3000, f2: 1200, dur: 0.25, vol: 0.14, q: 0.6, delay: 0.35 })],
  twinkle: (f) => times(3, (i) => note({ f: f * (1 + 0.25 * i), dur: 0.25, vol: 0.06, delay: 0.07 * i })),
  clink: (f) => [...CUES.clink(), note({ wave: 'square', f: 1.3 * f, dur: 0.2, vol: 0.05, lp: 3500, delay: 0.15 })],
  blub: (f) => times(2, (i) => note({ f: f * (1 + 0.3 * i), f2: 2.5 * f, dur: 0.1, vol: 0.08, delay: 0.12 * i })),
  whoosh: (f) => [hiss({ f, f2: 5 * f, dur: 0.6, vol: 0.12, q: 0.7 }), note({ f: 2 * f, f2: 3 * f, dur: 0.4, vol: 0.05 })],
  // The parts overlap: noise from 0.05 to 0.2 covers the change at 0.15 from the rising tone to
  // the falling one.
  zap: (f) => [
    note({ wave: 'sawtooth', f, f2: 3 * f, dur: 0.15, vol: 0.07, lp: 3000 }),
    hiss({ f: 3000, dur: 0.15, vol: 0.08, delay: 0.05 }),
    note({ wave: 'square', f: 1.5 * f, f2: 0.5 * f, dur: 0.2, vol: 0.06, lp: 2500, delay: 0.15 }),
  ],
  hoot: (f) => [
    note({ f, f2: 0.9 * f, dur: 0.3, vol: 0.12, attack: 0.06 }),
    note({ f: 0.95 * f, f2: 0.85 * f, dur: 0.45, vol: 0.12, attack: 0.08, delay: 0.38 }),
  ],
  buzz: (f) => [note({ wave: 'sawtooth', f, f2: 1.2 * f, dur: 0.6, vol: 0.06, lp: 900, vib: 30 })],
  tweet: (f) => times(2, (i) => note({ f, f2: 1.6 * f, dur: 0.12, vol: 0.08, delay: 0.16 * i })),
  munch: (f) => times(3, (i) => note({ wave: 'triangle', f: f * (1 - 0.08 * i), f2: 0.6 * f, dur: 0.1, vol: 0.09, delay: 0.14 * i })),
  flutter: (f) => [hiss({ f: 1200, dur: 0.4, vol: 0.06, q: 3 }), note({ f, f2: 1.3 * f, dur: 0.2, vol: 0.05, delay: 0.1 })],
};

/**
 * A kind without a call is answered with a plain tap, which ignores the pitch.
 */
export const callOf = ({ t, f = 500 }: { t: string; f?: number }) => CALLS[t]?.(f) ?? CUES.tap();
