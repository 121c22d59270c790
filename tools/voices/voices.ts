import type { CompanionId } from '../../src/content/companions';

export type SpokenLanguage = 'en' | 'hi';
export type Speaker = CompanionId;

export interface Voice {
  /** Hertz: where the voice rests. */
  pitch: number;
  /** 1 is the head of the woman who was recorded; smaller heads sound brighter and have a higher number. */
  head: number;
  /** 1 is how a grown-up tells a story; a child's own pace comes on top. */
  pace: number;
  /** How far the melody climbs and falls. */
  life: number;
  /** Decibels: what is above 0 glitters, what is below is soft. */
  shine: number;
}

/** Each companion has one voice, recorded and live, in both languages. */
export const voices: Readonly<Record<Speaker, Voice>> = {
  /** Warm and clear: the voice of every lesson. */
  pelu: { pitch: 205, head: 0.94, pace: 0.8, life: 1, shine: 0 },
  /** A cub out of breath with discoveries. */
  rupo: { pitch: 238, head: 0.94, pace: 0.82, life: 1.2, shine: 2 },
  /** A storyteller who takes her time. */
  uvi: { pitch: 222, head: 0.93, pace: 0.76, life: 1.25, shine: -2 },
  /** Low and patient. */
  tavro: { pitch: 165, head: 0.89, pace: 0.77, life: 0.9, shine: -3 },
  /** From somewhere further than the moon. */
  'space-fox': { pitch: 188, head: 0.98, pace: 0.8, life: 0.8, shine: 4 },
};
