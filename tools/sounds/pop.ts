import type { SoundRecipe } from '../../src/lib/page/soundRecipe';

/** A soap bubble lets go: a short upward blip with a touch of wood. The app plays it faster to make it higher. */
export const pop: SoundRecipe = {
  seconds: 0.13,
  notes: [
    { at: 0, play: 'bubble', pitch: [380, 880], lasts: 0.075, volume: 1 },
    { at: 0, play: 'marimba', pitch: 523, lasts: 0.12, volume: 0.35 },
  ],
};
