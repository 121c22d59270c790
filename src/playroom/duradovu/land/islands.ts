/** The six islands: where they float, who lives there, and what can be played with. */
import type { GlowIsland } from '../../../content/explorerWorlds';
import { inks } from '../../../pictures/palette';

/**
 * There are three languages but two sets of words: both 'hi' and 'hinglish' are shown in Latin
 * letters, as said decides below.
 */
export type Language = 'en' | 'hi' | 'hinglish';
type Said = Readonly<Record<'en' | 'hinglish', string>>;

/**
 * The name and the hint of one toy, each in both sets of words. Its place in the list of toys is
 * what ties it to a picture.
 */
export interface ToyWords {
  name: Said;
  /** What a child can do with it next. It is spoken. */
  hint: Said;
}

/**
 * Everything that differs from one island to another, as plain data. Nothing here changes while
 * playing.
 */
export interface Island {
  /**
   * Repeats the key under which the island stands in ISLANDS. The type accepts any island here, so
   * the two must be kept equal by hand.
   */
  key: GlowIsland;
  name: Said;
  /** The ground from light to deep, and the light that is planted there. */
  ground: readonly [string, string];
  /**
   * Written as # and six digits, the form to which the glow in drawings/light.ts can add its
   * alpha.
   */
  light: string;
  sky: readonly [top: string, bottom: string];
  /** What its tunes are played on, and the one that everybody there knows, by the steps of the scale. */
  instrument: 'glass' | 'santoor' | 'marimba' | 'kalimba' | 'bell' | 'flute';
  /**
   * Steps counted from 0; the songs below use 0 to 7 and have four or five notes.
   */
  song: readonly number[];
  /**
   * Exactly four, in the same order as ROOM_OBJECTS in objects.ts. Moving a toy here without
   * moving its picture there would put the wrong words to a button.
   */
  toys: readonly [ToyWords, ToyWords, ToyWords, ToyWords];
}

const { honey, rose, teal, leaf, sky, violet } = inks;
/**
 * Both names come first, then both hints, English before Hinglish each time. All four are strings,
 * so the compiler does not notice when two are swapped.
 */
const toy = (en: string, hinglish: string, enHint: string, hinglishHint: string): ToyWords => ({ name: { en, hinglish }, hint: { en: enHint, hinglish: hinglishHint } });

/**
 * The Record type demands an entry for each island, so a new key in GlowIsland does not compile
 * until its words, colours and song are written here.
 */
export const ISLANDS: Readonly<Record<GlowIsland, Island>> = {
  moon: {
    key: 'moon',
    name: { en: 'Moon Island', hinglish: 'Chanda Tapu' },
    ground: [honey[1], honey[2]],
    light: '#FFE9B0',
    sky: ['#4A3A8C', '#B273BE'],
    instrument: 'glass',
    song: [4, 2, 3, 0],
    toys: [
      toy('Moon', 'Chanda', 'Pull the moon, and let it go!', 'Chanda ko kheencho, aur chhod do!'),
      toy('Seed', 'Beej', 'Let a seed fall, and see what grows!', 'Ek beej girao, dekho kya ugta hai!'),
      toy('Wind', 'Hawa', 'Blow on the fluffy flowers!', 'Phool par phoonk maaro!'),
      toy('Lantern', 'Kandeel', 'Send a lantern up to the stars!', 'Kandeel ko taaron tak udao!'),
    ],
  },
  ribbon: {
    key: 'ribbon',
    name: { en: 'Ribbon Island', hinglish: 'Ribbon Tapu' },
    ground: [rose[1], rose[2]],
    light: '#FFC1D0',
    sky: ['#5A3C93', '#D987A8'],
    instrument: 'santoor',
    song: [5, 7, 6, 4, 5],
    toys: [
      toy('Ribbon', 'Ribbon', 'Wave the ribbon. It sings!', 'Ribbon ghumao. Woh gaata hai!'),
      toy('Berry', 'Ber', 'Somebody is hungry. Drop a berry!', 'Gilhari ko bhookh lagi hai. Ek ber girao!'),
      toy('Lantern', 'Kandeel', 'Light all the lanterns, one by one!', 'Saari kandeel jalao, ek ek karke!'),
      toy('Wind', 'Hawa', 'Let the kite fly high!', 'Patang ko oopar udao!'),
    ],
  },
  frog: {
    key: 'frog',
    name: { en: 'Frog Island', hinglish: 'Mendhak Tapu' },
    ground: [teal[1], teal[2]],
    light: '#A9F0DD',
    sky: ['#3F3F93', '#8E7FCB'],
    instrument: 'marimba',
    song: [0, 2, 0, 4, 2],
    toys: [
      toy('Music', 'Sangeet', 'Touch the leaves on the water. Frog hops along!', 'Paani ke patton ko chhuo. Mendhak koodega!'),
      toy('Bubbles', 'Bulbule', 'Make bubbles, and pop them!', 'Bulbule banao, phir unhe chhuo!'),
      toy('Wings', 'Pankh', 'Give Frog some wings, and fly!', 'Mendhak ko pankh do, aur udao!'),
      toy('Frog song', 'Mendhak gaana', 'Wake the little frogs. They love to sing!', 'Chhote mendhak ko jagao. Woh gaate hain!'),
    ],
  },
  pin: {
    key: 'pin',
    name: { en: 'Pin Island', hinglish: 'Pin Tapu' },
    ground: [leaf[1], leaf[2]],
    light: '#D8F59A',
    sky: ['#33407F', '#8D78BE'],
    instrument: 'kalimba',
    song: [2, 3, 4, 2, 0],
    toys: [
      toy('Mushroom', 'Mushroom', 'Tap a mushroom. Boing!', 'Mushroom ko dabao. Boing!'),
      toy('Seed', 'Beej', 'Drop a seed on the prickly back!', 'Kaanton par ek beej girao!'),
      toy('Jar', 'Sheeshi', 'Open the jar. Who flies out?', 'Sheeshi kholo. Kaun udkar aaya?'),
      toy('Lantern', 'Lalten', 'Shine the lantern into the dark holes!', 'Andhere bil mein roshni dikhao!'),
    ],
  },
  comet: {
    key: 'comet',
    name: { en: 'Comet Island', hinglish: 'Comet Tapu' },
    ground: [sky[1], sky[2]],
    light: '#BFE8FF',
    sky: ['#232B6B', '#7A63B8'],
    instrument: 'bell',
    song: [5, 4, 2, 4],
    toys: [
      toy('Bell', 'Ghanti', 'Swing the big bell!', 'Badi ghanti bajao!'),
      toy('Magnet', 'Chumbak', 'Take the magnet to the spoon!', 'Chumbak ko chammach ke paas le jao!'),
      toy('Moon', 'Chanda', 'Throw a little moon around the planet!', 'Chhote chanda ko ghumao!'),
      toy('Stars', 'Taare', 'Touch the stars. What do they draw?', 'Taaron ko chhuo. Kya bana?'),
    ],
  },
  shadow: {
    key: 'shadow',
    name: { en: 'Shadow Island', hinglish: 'Parchhai Tapu' },
    ground: [violet[1], violet[2]],
    light: '#E5CCFF',
    sky: ['#2E2A63', '#8B5FA8'],
    instrument: 'flute',
    song: [4, 5, 7, 5, 2],
    toys: [
      toy('Curtain', 'Parda', 'Pull the curtain. Where are we now?', 'Parda kheencho. Ab hum kahan hain?'),
      toy('Elephant', 'Haathi', 'Take the elephant for a walk!', 'Haathi ko sair karao!'),
      toy('Peacock', 'Mor', 'Let the peacock dance!', 'Mor ko nachao!'),
      toy('Lamp', 'Diya', 'Take the lamp to the elephant. Its shadow grows!', 'Diya haathi ke paas le jao. Parchhai badi ho jayegi!'),
    ],
  },
};

/**
 * Anything but 'en' gets the Hinglish words, so said(name, 'hi') for the moon gives 'Chanda Tapu'.
 */
export const said = (words: Said, language: Language) => words[language === 'en' ? 'en' : 'hinglish'];

/**
 * The spoken hints go the other way from the written words: 'hinglish' shares the 'hi' recordings.
 * Toy 2 of the moon gives 'en-moon-2' in English and 'hi-moon-2' in both other languages. The
 * number goes in as it is, and neither folder nor ending is added.
 */
export const hintFile = (island: GlowIsland, toyNumber: number, language: Language) => `${language === 'en' ? 'en' : 'hi'}-${island}-${toyNumber}`;

/** Where the world begins: each island by its column and row. */
export const STARTING_CELLS: Readonly<Record<string, GlowIsland>> = { '0,0': 'ribbon', '1,0': 'moon', '2,0': 'comet', '0,1': 'frog', '1,1': 'pin', '2,1': 'shadow' };

/** Units from one island to the next. */
const cell = { x: 262, y: 350 };

/** Where an island floats on the map: rows are set off, as if a wind had moved them. */
export function placeOf(key: GlowIsland) {
  // Looks the table up backwards, from island to cell. Each island has to stand in it once: the
  // table is keyed by plain strings, so the compiler would not miss one, and taking apart the
  // empty result would throw.
  const [name] = Object.entries(STARTING_CELLS).find(([, island]) => island === key)!;
  // The key is 'column,row', so '2,1' becomes column 2 and row 1.
  const [column, row] = name.split(',').map(Number) as [number, number];
  // Half a cell leads to the middle across, and odd rows move right by 0.36 of a cell, about 94.
  // The list nudges each column up or down and knows only columns 0 to 2; a fourth would give NaN.
  // The moon at '1,0' lands at x 1.5 * 262 = 393 and y 217 - 26 = 191; the pin island below it, at
  // '1,1', at about 487 and 541.
  return { x: (column + 0.5 + (row % 2) * 0.36) * cell.x, y: (row + 0.62) * cell.y + [0, -26, 14][column]! };
}
