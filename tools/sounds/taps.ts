import type { SoundKind } from '../../src/audio/shortSounds/objectSounds';
import type { SoundRecipe } from '../../src/lib/page/soundRecipe';

/** What things answer when a finger touches them: short, round, mostly wood, with something of the thing itself. */
export const taps: Record<SoundKind, SoundRecipe> = {
  tap: {
    seconds: 0.2,
    notes: [
      { at: 0, play: 'marimba', pitch: 587, lasts: 0.19, volume: 1 },
      { at: 0, play: 'block', pitch: 880, lasts: 0.04, volume: 0.25 },
    ],
  },

  // A few seeds roll into a wooden bowl.
  seed: {
    seconds: 0.32,
    notes: [[0, 1180], [0.07, 1480], [0.125, 1320], [0.17, 1660]].flatMap(([at, pitch], index) => [
      { at: at!, play: 'block', pitch: pitch!, lasts: 0.07, volume: 0.8 - 0.15 * index },
      { at: at!, play: 'marimba', pitch: pitch! / 2, lasts: 0.14, volume: 0.5 - 0.08 * index },
    ]),
  },

  // Petals open: three small steps up.
  flower: {
    seconds: 0.6,
    room: 0.15,
    notes: [523, 659, 784].map((pitch, index) => ({ at: 0.075 * index, play: 'kalimba', pitch, lasts: 0.42, volume: 0.7 - 0.1 * index })),
  },

  bird: {
    seconds: 0.42,
    room: 0.12,
    notes: [
      { at: 0, play: 'flute', pitch: [1500, 2250], lasts: 0.11, volume: 0.8 },
      { at: 0.13, play: 'flute', pitch: [2250, 1700], lasts: 0.1, volume: 0.7 },
      { at: 0.24, play: 'flute', pitch: [1700, 2400], lasts: 0.13, volume: 0.6 },
    ],
  },

  wood: {
    seconds: 0.26,
    notes: [
      { at: 0, play: 'block', pitch: 392, lasts: 0.14, volume: 0.9 },
      { at: 0, play: 'marimba', pitch: 262, lasts: 0.24, volume: 0.8 },
    ],
  },

  // Two drops, the second one smaller.
  water: {
    seconds: 0.36,
    room: 0.12,
    notes: [
      { at: 0, play: 'bubble', pitch: [420, 980], lasts: 0.11, volume: 1 },
      { at: 0.15, play: 'bubble', pitch: [560, 1350], lasts: 0.09, volume: 0.6 },
      { at: 0, play: 'marimba', pitch: 440, lasts: 0.12, volume: 0.2 },
    ],
  },
};
