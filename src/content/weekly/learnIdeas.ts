/** What the learning step of a number activity can show. */
import type { TextPair } from './activity';

export interface ClassTwoModel {
  kind: 'shape' | 'sharing' | 'subtraction' | 'place-value';
  title: TextPair;
  example: TextPair;
  narration: TextPair;
}

export type NumberIdea = 'count' | 'compare' | 'join' | 'take-away' | 'sequence' | 'shape' | 'sharing';
