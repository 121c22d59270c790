/*
 * Names the counting scenes and holds what is said about them in each practice language. The list
 * countingScenes is the source for the rest: the type is taken from it, sceneFromRoute searches
 * it, and the tables of words are keyed by it. An id such as counting-three-cups leads to cups,
 * and an id that fits no scene gives undefined.
 */
import type { PracticeLanguage } from '../../ui/PracticeLanguages';

/** Counting to three: a boat is loaded, guests get their tea, a drum is played. */
export const countingScenes = ['parcels', 'cups', 'drums'] as const;
/**
 * Taken from the list, so a scene added there makes each table below incomplete until it has its
 * words.
 */
export type CountingScene = (typeof countingScenes)[number];

/** The scenes have addresses among the activities. */
export const sceneFromRoute = (id: string): CountingScene | undefined => countingScenes.find((scene) => id === `counting-three-${scene}`);

/**
 * One title for all the scenes, so it is keyed by language alone.
 */
export const countingTitle: Readonly<Record<PracticeLanguage, string>> = {
  en: 'Counting to three',
  hi: 'तीन तक गिनना',
  hinglish: 'Teen tak gino',
};

/**
 * Language first, then scene: prompts.en.cups is the English task for the tea.
 */
type SceneWords = Readonly<Record<PracticeLanguage, Readonly<Record<CountingScene, string>>>>;

export const sceneNames: SceneWords = {
  en: { parcels: 'Harbor deliveries', cups: 'Tea for three', drums: 'Drum time' },
  hi: { parcels: 'नाव के डिब्बे', cups: 'तीन की चाय', drums: 'ढोल की ताल' },
  hinglish: { parcels: 'Naav ke parcels', cups: 'Teen ki chai', drums: 'Dhol ki taal' },
};

/**
 * The whole task, with its number three. The drum's prompt asks for listening before tapping.
 */
export const prompts: SceneWords = {
  en: {
    parcels: 'Load three parcels onto the boat.',
    cups: 'Give one cup to each of the three guests.',
    drums: 'Listen to the drum. Then tap it three times.',
  },
  hi: {
    parcels: 'नाव पर तीन डिब्बे रखो।',
    cups: 'तीनों मेहमानों को एक-एक कप दो।',
    drums: 'ढोल सुनो। फिर उसे तीन बार बजाओ।',
  },
  hinglish: {
    parcels: 'Naav par teen parcels rakho.',
    cups: 'Teenon guests ko ek-ek cup do.',
    drums: 'Dhol suno. Phir teen baar tap karo.',
  },
};

/**
 * A smaller step than the prompt: one parcel, one cup or one beat at a time, and not all three at
 * once.
 */
export const hints: SceneWords = {
  en: {
    parcels: 'Start with one. Move a parcel onto the boat.',
    cups: 'Find a guest with an empty saucer. Give them one cup.',
    drums: 'Listen again. Tap along, one beat at a time.',
  },
  hi: {
    parcels: 'पहले एक डिब्बा नाव पर रखो।',
    cups: 'खाली तश्तरी ढूँढो। वहाँ एक कप रखो।',
    drums: 'फिर सुनो। एक-एक करके ताल बजाओ।',
  },
  hinglish: {
    parcels: 'Pehle ek parcel naav par rakho.',
    cups: 'Khaali saucer dhoondo. Wahan ek cup rakho.',
    drums: 'Phir suno. Ek-ek beat ke saath tap karo.',
  },
};

/** What a parent may try after it. */
export const takeHome: SceneWords = {
  en: {
    parcels: 'At home, invite your child to load three toys into a box.',
    cups: 'At tea time, invite your child to set out three spoons.',
    drums: 'Clap three times and wait for your child to clap back.',
  },
  hi: {
    parcels: 'घर पर बच्चे से डिब्बे में तीन खिलौने रखने को कहें।',
    cups: 'चाय के समय बच्चे से तीन चम्मच रखने को कहें।',
    drums: 'तीन तालियाँ बजाएँ और बच्चे की बारी का इंतज़ार करें।',
  },
  hinglish: {
    parcels: 'Ghar par ek dabbe mein teen toys rakhne ko kahein.',
    cups: 'Chai ke waqt bachche se teen chammach rakhne ko kahein.',
    drums: 'Teen taali bajaayein aur bachche ki baari ka intezaar karein.',
  },
};

/** One, two, three. */
export const spokenNumbers: Readonly<Record<PracticeLanguage, readonly string[]>> = {
  en: ['One.', 'Two.', 'Three.'],
  hi: ['एक।', 'दो।', 'तीन।'],
  hinglish: ['Ek.', 'Do.', 'Teen.'],
};
