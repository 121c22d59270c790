import type { Note, SoundRecipe } from '../../src/lib/page/soundRecipe';

/** Palms never meet all at once: a clap is three small ones, ten milliseconds apart. */
const clap = (at: number): Note[] =>
  [0, 0.009, 0.02].map((late, index) => ({ at: at + late, play: 'hands', pitch: 960 + 90 * index, lasts: 0.11, volume: 0.55 + 0.22 * index }));

/** What a child listens for and names in the sound activities. */
export const clues: Record<'bell' | 'clap', SoundRecipe> = {
  // A small brass hand bell, rung twice.
  bell: {
    seconds: 0.9,
    room: 0.15,
    notes: [0, 0.27].flatMap((at): Note[] => [
      { at, play: 'bell', pitch: 1245, lasts: 0.62, volume: 0.9 },
      { at, play: 'bell', pitch: 1251, lasts: 0.5, volume: 0.35 },
      { at, play: 'block', pitch: 3100, lasts: 0.02, volume: 0.16 },
    ]),
  },
  clap: { seconds: 0.9, room: 0.16, notes: [0, 0.3, 0.6].flatMap(clap) },
};
