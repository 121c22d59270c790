/** The letters of English and Hindi, each with the word that belongs to it. */
import { capitalStrokes } from './strokes';

/**
 * One card of the alphabet. Letters, matras and marks share this shape, so some fields hold
 * different things from group to group.
 */
export interface AlphabetItem {
  /**
   * Built from the capital or the Hindi letter, but from the list position for matras and marks,
   * so reordering those lists changes their ids.
   */
  id: string;
  symbol: string;
  /** The same letter in the other case. */
  other?: string;
  /**
   * The symbol itself for a Hindi letter without a word, and the whole sum, as in क + ा = का, for
   * a matra.
   */
  word: string;
  icon: string;
  /** The place of the word's picture among the alphabet's pictures. */
  picture?: number;
  sentence: string;
  spoken: string;
  /** The sign alone, for the letter picker. */
  tile?: string;
  /** The strokes of the trace guide; letters without them are traced over their own pale shape. */
  paths?: readonly string[];
}

export interface AlphabetGroup {
  id: 'upper' | 'lower' | 'vowels' | 'consonants' | 'matras' | 'marks';
  label: string;
  title: string;
  language: 'en-IN' | 'hi-IN';
  items: readonly AlphabetItem[];
}

/**
 * Stands in as the icon where an entry has no emoji of its own.
 */
const noPicture = '✦';

/**
 * The first letter of each word becomes the symbol, so no two words may begin alike. The position
 * is the picture number, so the order must match the alphabet's pictures.
 */
const englishWords = [
  ['Apple', '🍎', 'An apple is red.'],
  ['Boy', '👦', 'The boy is reading a book.'],
  ['Cat', '🐱', 'The cat says meow.'],
  ['Dog', '🐶', 'The dog likes to play.'],
  ['Elephant', '🐘', 'The elephant has a long trunk.'],
  ['Fish', '🐟', 'A fish swims in water.'],
  ['Goat', '🐐', 'The goat eats grass.'],
  ['Hat', '👒', 'I wear a hat.'],
  ['Insect', '🐞', 'An insect has six legs.'],
  ['Jug', '🏺', 'Water goes in a jug.'],
  ['Kite', '🪁', 'My kite flies high.'],
  ['Lion', '🦁', 'The lion has a mane.'],
  ['Moon', '🌙', 'The moon is in the sky.'],
  ['Nest', '🪺', 'A bird builds a nest.'],
  ['Orange', '🍊', 'I can peel an orange.'],
  ['Penguin', '🐧', 'The penguin can swim.'],
  ['Queen', '👑', 'The queen wears a crown.'],
  ['Rabbit', '🐰', 'The rabbit can hop.'],
  ['Sun', '☀\uFE0F', 'The sun gives us light.'],
  ['Tiger', '🐯', 'The tiger has stripes.'],
  ['Umbrella', '☂\uFE0F', 'An umbrella keeps rain off.'],
  ['Van', '🚐', 'We ride in a van.'],
  ['Whale', '🐳', 'The whale lives in the sea.'],
  ['Xylophone', '🎵', 'A xylophone makes music.'],
  ['Yak', '🐂', 'The yak has a shaggy coat.'],
  ['Zebra', '🦓', 'The zebra has stripes.'],
] as const;

/**
 * Apple gives the id upper-A, the symbol A, the other form a, picture 0 and the spoken text "A for
 * Apple. An apple is red."
 */
const upper = englishWords.map(([word, icon, sentence], picture): AlphabetItem => {
  const symbol = word.charAt(0);
  return {
    id: `upper-${symbol}`,
    symbol,
    other: symbol.toLowerCase(),
    word,
    icon,
    picture,
    sentence,
    spoken: `${symbol} for ${word}. ${sentence}`,
    paths: capitalStrokes[symbol],
  };
});

/**
 * Swaps the two cases and keeps word, picture and speech. The paths are taken out because they
 * trace the capital. The id keeps the capital too: a has the id lower-A.
 */
const lower = upper.map(({ symbol, other = '', paths: _, ...item }): AlphabetItem => ({ ...item, id: `lower-${symbol}`, symbol: other, other: symbol }));

const vowelWords =
  'अ अनार 🍎; आ आम 🥭; इ इमली 🌳; ई ईख 🌱; उ उल्लू 🦉; ऊ ऊन 🧶; ऋ ऋषि 🧘; ए एड़ी 🦶; ऐ ऐनक 👓; ओ ओखली 🥣; औ औरत 👩';
const consonantWords =
  'क कमल 🪷; ख खरगोश 🐰; ग गमला 🪴; घ घर 🏠; ङ; च चम्मच 🥄; छ छाता ☂️; ज जहाज़ 🚢; झ झंडा 🚩; ञ; ट टमाटर 🍅; ठ ठेला 🛒; ड डमरू 🥁; ढ ढोल 🥁; ण; ' +
  'त तरबूज़ 🍉; थ थाली 🍽️; द दवा 💊; ध धनुष 🏹; न नल 🚰; प पतंग 🪁; फ फल 🍎; ब बकरी 🐐; भ भालू 🐻; म मछली 🐟; य याक 🐂; र रथ 🛞; ल लड्डू 🍬; व वन 🌳; ' +
  'श शेर 🦁; ष; स साबुन 🧼; ह हाथी 🐘';

/**
 * Entries are parted by a semicolon and one space, and their fields by single spaces, so a word
 * cannot contain a space.
 */
const hindiLetters = (words: string) =>
  words.split('; ').map((entry): AlphabetItem => {
    // An entry such as ङ has only its symbol, which leaves word undefined and gives the icon its
    // default.
    const [symbol = '', word, icon = noPicture] = entry.split(' ');
    // The sentence without a word calls the letter a consonant, so every vowel entry needs a word.
    const sentence = word ? `${symbol} से ${word}।` : `यह ${symbol} है। यह एक व्यंजन है। इसे सुनें और साथ बोलें।`;
    return { id: `hindi-${symbol}`, symbol, word: word ?? symbol, icon, sentence, spoken: sentence };
  });

/**
 * Carries a sign that cannot stand alone, so that the tile shows the sign without a consonant.
 */
const dottedCircle = '\u25CC';

/**
 * Each string is a vowel followed by its sign, two code points that destructuring takes apart: आा
 * gives आ and ा, and the symbol becomes का.
 */
const matras = ['आा', 'इि', 'ईी', 'उु', 'ऊू', 'ऋृ', 'एे', 'ऐै', 'ओो', 'औौ'].map(([vowel, sign], index): AlphabetItem => {
  const symbol = `क${sign}`;
  const sentence = `क में ${vowel} की मात्रा लगाने पर ${symbol} बनता है।`;
  return { id: `matra-${index}`, symbol, tile: `${dottedCircle}${sign}`, word: `क + ${sign} = ${symbol}`, icon: noPicture, sentence, spoken: sentence };
});

/**
 * The signs are written as escapes because they are hard to see or edit without a letter to sit
 * on. The sentence is only the name, while the spoken text is a full sentence.
 */
const marks = (
  [
    ['\u0902', 'अनुस्वार'],
    ['\u0901', 'चंद्रबिंदु'],
    ['\u0903', 'विसर्ग'],
    ['\u094D', 'हलन्त'],
  ] as const
).map(
  ([sign, word], index): AlphabetItem => ({
    id: `mark-${index}`,
    symbol: `क${sign}`,
    tile: `${dottedCircle}${sign}`,
    word,
    icon: noPicture,
    sentence: word,
    spoken: `यह ${word} है।`,
  }),
);

/**
 * The capitals must stay first, since alphabetGroup falls back to the first group.
 */
export const alphabetData: { version: string; groups: readonly AlphabetGroup[] } = {
  version: 'website-alphabet-20261118-v1',
  groups: [
    { id: 'upper', label: 'A–Z', title: 'English ABC', language: 'en-IN', items: upper },
    { id: 'lower', label: 'a–z', title: 'Small letters', language: 'en-IN', items: lower },
    { id: 'vowels', label: 'स्वर', title: 'हिन्दी स्वर', language: 'hi-IN', items: hindiLetters(vowelWords) },
    { id: 'consonants', label: 'व्यंजन', title: 'हिन्दी व्यंजन', language: 'hi-IN', items: hindiLetters(consonantWords) },
    { id: 'matras', label: 'मात्राएँ', title: 'हिन्दी मात्राएँ', language: 'hi-IN', items: matras },
    { id: 'marks', label: 'अन्य चिह्न', title: 'हिन्दी चिह्न', language: 'hi-IN', items: marks },
  ],
};

export const ALPHABET_GROUPS = alphabetData.groups;

/** Anything else is the capitals. */
export const alphabetGroup = (id?: string | null) => ALPHABET_GROUPS.find((group) => group.id === id) ?? ALPHABET_GROUPS[0]!;
