/** What the learning step of an activity can show, and which activities share one idea in all their classes. */
import type { TextPair } from './activity';

export interface ClassTwoModel {
  kind: 'shape' | 'sharing' | 'subtraction' | 'place-value';
  title: TextPair;
  example: TextPair;
  narration: TextPair;
}

export type NumberIdea = 'count' | 'compare' | 'join' | 'take-away' | 'sequence' | 'shape' | 'sharing';

export const isFirstSounds = (id: string) => /^w2-(?:nursery|lkg|ukg)-(?:english|hindi)$/.test(id);
export const isWeeklyPattern = (id: string) => /^w[123]-(?:nursery|lkg|ukg|class-[12])-pattern$/.test(id);
export const isPlantObservation = (id: string) => /^w1-(?:nursery|lkg|ukg|class-[12])-notice$/.test(id);
export const isShadowInvestigation = (id: string) => /^w2-class-[12]-notice$/.test(id);
