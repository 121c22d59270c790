import type { SoundRecipe } from '../../src/lib/page/soundRecipe';

/** The bee on the writing pad: off it goes, and how it feels when it is back. */
export const bee: Record<'beeOff' | 'beeProud' | 'beeDizzy', SoundRecipe> = {
  beeOff: {
    seconds: 0.86,
    loudness: 0.7,
    notes: [
      { at: 0, lasts: 0.84, pitch: [150, 236, 262, 240, 276, 250, 290], air: 0.08, loud: [0.2, 1, 0.8, 0.9, 0.6, 0.4, 0], through: [[[600, 900, 760, 940], 2.5], [1900, 3, 0.55], [3600, 3, 0.2]], flutter: [21, 0.22] },
    ],
  },
  beeProud: {
    seconds: 0.6,
    room: 0.12,
    loudness: 0.7,
    notes: [
      { at: 0, play: 'kalimba', pitch: 784, lasts: 0.3, volume: 0.7 },
      { at: 0.1, play: 'kalimba', pitch: 1047, lasts: 0.45, volume: 0.8 },
    ],
  },
  // Round and round, ever lower, and a hiccup.
  beeDizzy: {
    seconds: 0.88,
    loudness: 0.8,
    notes: [
      { at: 0, lasts: 0.7, pitch: [300, 205, 282, 178, 246, 140, 190, 105], air: 0.05, loud: [0.8, 1, 0.8, 1, 0.7, 0.8, 0.3, 0], through: [[[900, 560, 880, 500, 760, 420], 3], [1700, 3, 0.4]], flutter: [14, 0.3] },
      { at: 0.72, play: 'bubble', pitch: [420, 1150], lasts: 0.12, volume: 0.9 },
    ],
  },
};
