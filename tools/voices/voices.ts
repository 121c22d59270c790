export type SpokenLanguage = 'en' | 'hi';

export interface Voice {
  /** Hertz: where the melody of a sentence rests, and how high it climbs. */
  melody: readonly [number, number];
  /** 100 is a grown man's head; smaller heads sound brighter. */
  head: number;
  /** Words a minute, before a child's own pace. */
  speed: number;
  breath: number;
}

/** Each companion speaks with one voice in both languages, recorded and live. */
export const voices = {
  pelu: { melody: [172, 250], head: 106, speed: 146, breath: 1 },
} satisfies Record<string, Voice>;

export type Speaker = keyof typeof voices;

/** Names that the speech rules of English would spoil, in the phoneme letters of the speech program. */
export const spokenNames: Readonly<Record<string, string>> = {
  tembari: "tEmb'A:ri",
  'dadova ravidivi': "d'A:doUv@ rVvid'i:vi",
  varumi: "v@r'u:mi",
  rupo: "r'u:poU",
  uvi: "'u:vi",
  'zirav azu': "z'i:rVv 'A:zu:",
};
