/*
 * Turns a word, an object name or an emoji into SVG text by trying the tables from the most
 * particular to the most general. The two object tables are asked for the key as it stands; after
 * that a word is changed to its emoji, the emoji to an entry name, and that name to the markup in
 * the library. A miss at any step ends in null, so callers have one case to handle. Practice words
 * take the same path, but only once their id and image have been found to agree.
 */
import { EMOJI_PICTURES } from './emojiPictures';
import { OBJECT_PICTURES } from './objects/objectPictures';
import { SIMPLE_OBJECT_PICTURES } from './objects/simpleObjects';
import { PICTURE_LIBRARY } from './pictureLibrary';

/**
 * The emoji to fall back on when neither object table has the word. A Map keeps inherited names
 * such as 'toString' from matching. Two words may share an emoji, as 'tap' and 'clap' do, and a
 * word listed here still gets null if its emoji has no picture.
 */
const OBJECT_WORD_EMOJI: ReadonlyMap<string, string> = new Map(
  Object.entries({
    bus: '🚌', apple: '🍎', banana: '🍌', rabbit: '🐇', bird: '🐦', water: '💧', nest: '🪺', block: '🧱', ball: '⚽', book: '📖', cat: '🐈',
    dog: '🐕', fish: '🐟', sun: '☀️', flower: '🌸', mango: '🥭', tree: '🌳', rain: '🌧', hat: '🎩', chair: '🪑', umbrella: '☂️', toy: '🧸',
    moon: '🌙', shoe: '👟', crayon: '🖍', wind: '💨', basket: '🧺', hands: '👐', mouth: '👄', ear: '👂', tap: '👏', sleep: '💤', shirt: '👕',
    house: '🏠', seed: '🌱', berry: '🍓', stone: '🪨', spoon: '🥄', sponge: '🧽', egg: '🥚', paint: '🎨', grass: '🌿', boat: '⛵', clap: '👏',
  }),
);

/** The picture of an object word, a named object or an emoji; null where the library has none. */
export function learningObjectSvg(key: string): string | null {
  // The object tables come first, so the word 'cat' gets its object drawing while '🐈', which is no
  // key there, goes on to the library.
  const own = OBJECT_PICTURES.get(key) ?? SIMPLE_OBJECT_PICTURES.get(key);
  // Tests for truth and not for undefined, so an empty entry also falls through to the emoji.
  if (own) return own;
  // A key that is no listed word is taken to be an emoji itself; any other text simply finds
  // nothing in the next step.
  const emoji = OBJECT_WORD_EMOJI.get(key) ?? key;
  // The exact spelling goes first, then the one without U+FE0F, the invisible mark that asks for
  // the coloured form of a sign. So U+2600 followed by U+FE0F can reach an entry kept under U+2600
  // alone. It does not work the other way round: a key without the mark will not find an entry
  // that is kept with it.
  const found = EMOJI_PICTURES.get(emoji) ?? EMOJI_PICTURES.get(emoji.replaceAll('\uFE0F', ''));
  // The entry's src is the name under which the library keeps the markup. An unknown emoji and a
  // name that the library lacks both become null here, never undefined.
  return (found && PICTURE_LIBRARY.get(found.src)) ?? null;
}

/** The practice words that have a picture. */
export const FOUNDATION_WORD_PICTURES: Readonly<Record<string, string>> = {
  'en-sun': 'sun',
  'en-cat': 'cat',
  'en-dog': 'dog',
  'en-fish': 'fish',
  'hi-aam': 'mango',
  'hi-kamal': 'lotus',
  'hi-jal': 'water',
  'hi-bas': 'bus',
  'hi-naav': 'boat',
};

/**
 * Gives the picture of a practice word, or null when there is no word, its id has no row, or its
 * image is not the one in that row.
 */
export function foundationWordArt(word: { id: string; image: string } | null | undefined) {
  // The record is a plain object, so an id such as 'toString' would otherwise find an inherited
  // member; hasOwn accepts just the rows written above.
  if (!word || !Object.hasOwn(FOUNDATION_WORD_PICTURES, word.id)) return null;
  // The assertion holds because the line before has returned for every id without a row.
  const key = FOUNDATION_WORD_PICTURES[word.id]!;
  // The id 'en-sun' with the image 'sun' gets the sun; the same id with 'apple' gets null,
  // although 'apple' is a good key elsewhere. The lookup itself may still answer null.
  return word.image === key ? learningObjectSvg(key) : null;
}
