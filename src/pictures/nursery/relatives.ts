import type { people } from './people';

/** Whose portrait stands for a word of the family. Name cards begin their ids with it, whatever a child calls the person. */
const portraits: readonly (readonly [word: string, portrait: keyof typeof people])[] = [
  ['mum', 'mother'],
  ['mother', 'mother'],
  ['dad', 'father'],
  ['father', 'father'],
  ['grandma', 'grandma'],
  ['grandmother', 'grandma'],
  ['grandpa', 'grandpa'],
  ['sister', 'sister'],
  ['brother', 'brother'],
  ['aunt', 'aunt'],
  ['uncle', 'uncle'],
  ['grown-up', 'guardian'],
];

export const relativePortrait = (text: string) => portraits.find(([word]) => text === word || text.startsWith(`${word}-`))?.[1];
