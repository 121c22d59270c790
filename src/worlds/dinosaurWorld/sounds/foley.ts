/** Sounds of things that meet: where they happen, how hard, and never three times alike. */
import type { Speaker, Tone } from '../../../lib/page/speaker';
import { tuned } from './gestures';

/**
 * The glide runs from `from` to `to`; `swells` is the only shape value that a caller may vary.
 */
const note = (wave: Tone['wave'], after: number, lasts: number, from: number, to: number, level: number, swells = 0.009): Tone => ({ wave, after, lasts, pitch: [from, to], level, swells, sharpness: 0.78 });

export const FOLEY = {
  stamp: [note('noise', 0, 0.16, 380, 160, 0.17), note('triangle', 0.008, 0.17, 123, 61, 0.115)],
  fern: [note('noise', 0, 0.19, 2300, 3700, 0.16, 0.035), note('noise', 0.085, 0.2, 4100, 1900, 0.1, 0.025)],
  pebble: [note('triangle', 0, 0.068, 790, 450, 0.1), note('noise', 0.011, 0.08, 2200, 1150, 0.07)],
  plip: [note('sine', 0, 0.12, 630, 255, 0.12), note('noise', 0, 0.15, 3250, 1900, 0.07), note('sine', 0.12, 0.08, 820, 550, 0.045)],
  plunk: [
    note('noise', 0, 0.36, 1400, 720, 0.24), note('sine', 0, 0.24, 225, 80, 0.16),
    note('sine', 0.13, 0.11, 500, 330, 0.08), note('sine', 0.23, 0.1, 730, 460, 0.045),
  ],
  sand: [note('noise', 0, 0.27, 1100, 2450, 0.14, 0.065)],
} as const satisfies Record<string, readonly Tone[]>;

export type FoleyName = keyof typeof FOLEY;

/**
 * Taken in turn by the play count of a name: 0.98, 1.055, 0.94, then 0.98 again, so neighbouring
 * plays differ.
 */
const speeds = [0.98, 1.055, 0.94];
const mostAtOnce = 8;
const group = 'foley';

export function createFoley(speaker: Speaker<'calls'>) {
  const plays = new Map<FoleyName, number>();
  return {
    play(name: FoleyName, { strength = 1, pan = 0, gain = 1, pitch = 1 }) {
      // A sound that is too faint, or that finds the group full, leaves before the count moves, so
      // the turn of speeds isn't used up by silence.
      if (gain <= 0.015 || speaker.voices(group).length >= mostAtOnce) return;
      const count = plays.get(name) ?? 0;
      plays.set(name, count + 1);
      // Strength may lift the volume above 1, but gain can't: strength 2 with gain 0.5 gives 0.5 ×
      // 1.3 = 0.65.
      const volume = Math.min(1, gain) * Math.min(1.3, Math.max(0.24, strength));
      // `tuned` copies each tone, so the shared table keeps its pitches. The second pebble begins
      // at 790 × 1.055, about 833.
      const tones = FOLEY[name].map((tone) => tuned(tone, speeds[count % speeds.length]! * pitch));
      speaker.strike(tones, { group, volume, pan: Math.min(0.82, Math.max(-0.82, pan)) });
    },
  };
}
