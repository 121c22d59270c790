import { foundationWordArt, learningObjectSvg } from './learningObjects';
import { WORD_PICTURES } from './words/wordPictures';

/** Library pictures that suit a word better than the object of the same name. */
const FITTING_EMOJI: ReadonlyMap<string, string> = new Map(Object.entries({ ship: '🚢', bag: '🎒', peacock: '🦚', 'sun-hat': '👒' }));

/** The picture that a practice word is met with. */
export const practiceWordArt = (word: { id: string; image: string }) =>
  foundationWordArt(word) ?? WORD_PICTURES.get(word.image) ?? learningObjectSvg(FITTING_EMOJI.get(word.image) ?? word.image);
