import { renderSound, type SoundRecipe } from '../../src/lib/page/soundRecipe';

/** What a module in `pages/` gives: the sounds that the page of its name carries, as recipes or as samples at a rate. */
export type PageSounds<Name extends string = string> = Readonly<Record<Name, SoundRecipe | ((rate: number) => Float32Array)>>;

/** Longer than anything goes on ringing. */
const rings = 4;
/** A recording runs on a little, so that a player may loop anywhere behind its silence. */
const runsOn = 0.3;

/** Goes round without a seam: what still sounds at its end is heard under its beginning. */
export const goingRound = (recipe: SoundRecipe) => (rate: number) => {
  const length = Math.round(recipe.seconds * rate);
  const whole = renderSound({ ...recipe, seconds: recipe.seconds + rings }, rate);
  const round = whole.slice(0, length);
  whole.subarray(length).forEach((sample, index) => (round[index % length]! += sample));
  const recording = new Float32Array(length + Math.round(runsOn * rate));
  recording.set(round);
  recording.set(round.subarray(0, recording.length - length), length);
  return recording;
};
