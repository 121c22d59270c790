/** What the toys of the small number games sound like as they land, turn and are counted. */
import type { Flow } from '../../../src/lib/page/flowingSound';
import type { Note, SoundRecipe } from '../../../src/lib/page/soundRecipe';
import type { Sound } from '../../../src/worlds/rizozUduda/sounds';

const notes = (play: Note['play'], pitches: readonly number[], apart: number, lasts: number, volume = 0.7): Note[] =>
  pitches.map((pitch, index) => ({ at: index * apart, play, pitch, lasts, volume }));

const sounds: Record<Sound, SoundRecipe> = {
  /** Wood is set down on wood. */
  wood: { seconds: 0.2, loudness: 0.7, notes: [{ at: 0, play: 'block', pitch: 330, lasts: 0.1 }, { at: 0, play: 'marimba', pitch: 196, lasts: 0.18, volume: 0.7 }] },
  /** Fruit falls on a soft cloth. */
  soft: { seconds: 0.2, loudness: 0.65, notes: [{ at: 0, play: 'drum', pitch: 150, lasts: 0.16 }, { at: 0.01, lasts: 0.08, through: [[900, 1.5]], loud: [1, 0.3, 0], volume: 0.5 }] },
  china: { seconds: 0.4, loudness: 0.55, notes: [{ at: 0, play: 'bell', pitch: 1320, lasts: 0.3, volume: 0.5 }, { at: 0, play: 'block', pitch: 900, lasts: 0.04, volume: 0.7 }] },
  /** One bead runs along its rod and meets the others. */
  bead: { seconds: 0.22, loudness: 0.7, notes: [{ at: 0, lasts: 0.09, through: [[[1300, 2100], 4]], loud: [0, 0.5, 1, 0], volume: 0.3 }, { at: 0.09, play: 'block', pitch: 1150, lasts: 0.06 }, { at: 0.09, play: 'marimba', pitch: 780, lasts: 0.1, volume: 0.5 }] },
  coin: { seconds: 0.6, loudness: 0.7, room: 0.08, notes: [...notes('bell', [3150, 2740], 0.06, 0.4, 0.7), { at: 0, play: 'block', pitch: 1900, lasts: 0.03, volume: 0.5 }] },
  /** Two buffers meet. */
  couple: { seconds: 0.3, loudness: 0.75, notes: [...notes('block', [520, 390], 0.07, 0.08, 0.9), { at: 0.07, play: 'marimba', pitch: 165, lasts: 0.2, volume: 0.8 }] },
  tick: { seconds: 0.08, loudness: 0.5, notes: [{ at: 0, play: 'block', pitch: 1400, lasts: 0.04 }] },
  /** Kindly: not here. */
  no: { seconds: 0.42, loudness: 0.6, notes: notes('marimba', [294, 247], 0.13, 0.26, 0.8) },
  won: { seconds: 1.3, loudness: 0.8, room: 0.18, notes: [...notes('kalimba', [523, 659, 784, 1047], 0.1, 0.8, 0.7), ...notes('marimba', [262, 330, 392, 523], 0.1, 0.5, 0.5), { at: 0.42, play: 'bell', pitch: 2093, lasts: 0.8, volume: 0.14 }] },
  /** The engine calls, and off it goes. */
  toot: {
    seconds: 1.5,
    loudness: 0.7,
    room: 0.15,
    notes: [
      ...[0, 0.24].flatMap((at): Note[] => [440, 554].map((pitch) => ({ at, play: 'horn', pitch, lasts: at ? 0.42 : 0.16, volume: 0.5 }))),
      ...[0.72, 0.9, 1.06, 1.2, 1.32].map((at, puff): Flow => ({ at, lasts: 0.12, through: [[700, 1.2], [2200, 1, 0.5]], loud: [1, 0.4, 0], volume: 0.7 - 0.1 * puff })),
    ],
  },
  /** The clock strikes. */
  chime: { seconds: 1.6, loudness: 0.7, room: 0.2, notes: notes('bell', [523, 523, 523], 0.42, 0.9, 0.7) },
};

export default sounds;
