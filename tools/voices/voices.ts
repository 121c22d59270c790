import type { SelectableCompanion } from '../../src/lib/companionIds';

export type SpokenLanguage = 'en' | 'hi';
export type Speaker = SelectableCompanion;

export interface Voice {
  /** Hertz: where the melody of a sentence rests, and how high it climbs. */
  melody: readonly [number, number];
  /** 1 is a grown woman's head; smaller heads sound brighter and have a higher number. */
  head: number;
  /** Words a minute, before a child's own pace. */
  speed: number;
  /** How much air is in the voice. */
  breath: number;
}

/** Each companion has one voice, recorded and live, in both languages. */
export const voices: Readonly<Record<Speaker, Voice>> = {
  /** Warm and clear: the voice of every lesson. */
  pelu: { melody: [140, 275], head: 1, speed: 127, breath: 0.5 },
  /** A cub out of breath with discoveries. */
  rupo: { melody: [162, 318], head: 1.05, speed: 127, breath: 0.4 },
  /** A storyteller who takes her time. */
  uvi: { melody: [142, 300], head: 1.02, speed: 124, breath: 0.7 },
  /** Low and patient. */
  tavro: { melody: [106, 200], head: 0.96, speed: 122, breath: 0.5 },
};

/** Names and words that the speech rules of English would spoil, in the phoneme letters of the speech program. */
export const pronounced: Readonly<Record<string, string>> = {
  // The letter's name, not “a bird”.
  'a for': "'eI fO@",
  'letter a': "l'Et3r 'eI",
  tembari: "tEmb'A:ri",
  'dadova ravidivi': "d'A:doUv@ rVvid'i:vi",
  varumi: "v@r'u:mi",
  rupo: "r'u:poU",
  uvi: "'u:vi",
  'zirav azu': "z'i:rVv 'A:zu:",
  nani: "n'A:ni:",
  didi: "d'i:di:",
  laddu: "l'Vdu:",
  lives: "l'Ivz",
};
