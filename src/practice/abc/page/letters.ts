import type { MouthShape } from './mouth';

/** What one page of the book says and plays: the shapes of a mouth that says the letter's name, then its word. */
interface LetterPage {
  word: string;
  sounds: readonly string[];
  name: readonly MouthShape[];
  says: readonly MouthShape[];
}

const page = (word: string, sounds: string, name: string, says: string): LetterPage => ({
  word,
  sounds: sounds.split(' '),
  name: [...name] as MouthShape[],
  says: [...says] as MouthShape[],
});

export const letterPages = {
  A: page('Apple', 'crunch', 'ae', 'amlt'),
  B: page('Boy', 'low high high', 'me', 'moe'),
  C: page('Cat', 'cat', 'se', 'tat'),
  D: page('Dog', 'dog', 'te', 'toa'),
  E: page('Elephant', 'elephant', 'e', 'elmfet'),
  F: page('Fish', 'swim', 'ef', 'fes'),
  G: page('Goat', 'graze', 'te', 'out'),
  H: page('Hat', 'cloth', 'aet', 'at'),
  I: page('Insect', 'buzz', 'ae', 'etsest'),
  J: page('Jug', 'pour', 'tae', 'ta'),
  K: page('Kite', 'wind', 'tae', 'taet'),
  L: page('Lion', 'lion', 'el', 'laet'),
  M: page('Moon', 'night', 'em', 'mut'),
  N: page('Nest', 'chirp', 'et', 'test'),
  O: page('Orange', 'roll', 'ou', 'oets'),
  P: page('Penguin', 'steps', 'me', 'metuet'),
  Q: page('Queen', 'chime', 'tu', 'tuet'),
  R: page('Rabbit', 'hop', 'at', 'amet'),
  S: page('Sun', 'morning', 'es', 'sat'),
  T: page('Tiger', 'leaves', 'te', 'taea'),
  U: page('Umbrella', 'rain', 'u', 'umlela'),
  V: page('Van', 'van', 'fe', 'fat'),
  W: page('Whale', 'whale', 'tamlu', 'uel'),
  X: page('Xylophone', 'note1 note2 note3', 'ets', 'saelofot'),
  Y: page('Yak', 'grass', 'uae', 'eat'),
  Z: page('Zebra', 'hooves', 'se', 'semla'),
} as const;

export type Letter = keyof typeof letterPages;
export const letters = Object.keys(letterPages) as Letter[];

/** When the sounds of a page are heard, in milliseconds from the moment its picture acts. */
export const beats = [0, 410, 770] as const;
