/** What taps, flights, finds and things that answer sound like. */
import type { Tone } from '../../../lib/page/speaker';
import { hiss, note, row } from './notes';

/**
 * Stands apart because it is a cue of its own and also the ground under erupt.
 */
const rumble = (): Tone[] => [hiss({ type: 'lowpass', f: 120, f2: 60, dur: 1.4, vol: 0.2 }), note({ f: 55, f2: 40, dur: 1.2, vol: 0.12 })];

/**
 * Every cue is a function, so chance is drawn afresh at each call. The check by satisfies leaves
 * each its own parameters, from which createSound takes the types of its methods.
 */
export const CUES = {
  tap: () => [note({ wave: 'triangle', f: 660, f2: 880, dur: 0.09, vol: 0.08 })],
  soft: () => [note({ f: 520, f2: 420, dur: 0.12, vol: 0.06 })],
  whoosh: (up: boolean) => [hiss({ f: up ? 300 : 2200, f2: up ? 2400 : 300, dur: 0.8, vol: 0.11, q: 0.8 })],
  // Notes start 0.07 apart but last 0.35, so they ring into each other and the whole ends at 0.56.
  sparkle: () => row([1047, 1319, 1568, 2093], 0.07, { dur: 0.35, vol: 0.07 }),
  found: () => row([523, 659, 784, 1047, 1319], 0.08, { wave: 'triangle', dur: 0.4, vol: 0.09 }),
  fanfare: () => row([523, 659, 784, 659, 784, 1047], 0.12, { wave: 'triangle', dur: 0.35, vol: 0.1 }),
  /** The less the pull, the higher and longer. */
  jump: (g: number) => [note({ f: 300, f2: 300 + 500 / Math.max(0.3, g), dur: 0.25 + 0.25 / Math.max(0.4, g), glide: 0.8, vol: 0.1 })],
  thunder: () => [
    hiss({ type: 'lowpass', f: 180, f2: 50, dur: 1.6, vol: 0.25, attack: 0.01 }),
    hiss({ f: 2500, f2: 600, dur: 0.15, vol: 0.12, q: 0.5 }),
  ],
  rumble,
  erupt: () => [
    ...rumble(),
    hiss({ f: 600, f2: 200, dur: 1.5, vol: 0.1, delay: 0.2 }),
    ...[0.3, 0.55, 0.8, 1.05].map((delay) => note({ f: 200 + 200 * Math.random(), f2: 80, dur: 0.3, vol: 0.06, delay })),
  ],
  // The second note lies a fifth above the first: a chime at 1500 adds 2250.
  chime: (f = 1200) => [note({ f, dur: 0.9, vol: 0.07 }), note({ f: 1.5 * f, dur: 0.7, vol: 0.04, delay: 0.05 })],
  clink: () => [note({ wave: 'square', f: 2400, lp: 4000, dur: 0.25, vol: 0.06 }), note({ f: 3200, dur: 0.18, vol: 0.04, delay: 0.03 })],
  splash: () => [hiss({ f: 1500, f2: 400, dur: 0.5, vol: 0.1 })],
  echo: () =>
    [0, 1, 2, 3].flatMap((time) => {
      const call = { wave: 'triangle', dur: 0.35, vib: 5 } as const;
      // Each round comes 0.45 later at half the volume: 0.12, 0.06, 0.03, 0.015. The higher note
      // enters at 0.18, while the lower still sounds.
      return [note({ ...call, f: 392, vol: 0.12 / 2 ** time, delay: 0.45 * time }), note({ ...call, f: 523, vol: 0.1 / 2 ** time, delay: 0.45 * time + 0.18 })];
    }),
  snore: () => [
    hiss({ type: 'lowpass', f: 300, f2: 180, dur: 1.1, vol: 0.12, attack: 0.4 }),
    note({ f: 90, f2: 70, dur: 1, vol: 0.08, attack: 0.3 }),
  ],
  gust: () => [hiss({ f: 500, f2: 1800, dur: 1.4, vol: 0.14, q: 0.6, attack: 0.3 })],
} satisfies Record<string, (...asked: never[]) => Tone[]>;
