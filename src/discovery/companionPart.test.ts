/*
 * Checks that cuesIn keeps the cues of the sentence being said and counts their places from its
 * start.
 */
import { expect, test } from 'vitest';
import { counts, taught } from '../content/discovery/writing';
import { cuesIn } from './companionPart';

test('she points at the words of the sentence that she is saying', () => {
  // “Say” begins at 9 in the whole text, so the cue for “one” at 14 to 17 becomes 5 to 8 within
  // its sentence.
  const { text, cues } = taught({ title: '', text: 'Not one. Say “one, two”. There are two.', cues: counts('one, two'), participation: { en: '', hi: '' }, visual: [] });
  const said = (sentence: string, beside = false) => cuesIn(text, sentence, cues, beside);
  // This sentence also holds the word “one”, but the cues belong to the quoted words further on.
  expect(said('Not one.')).toEqual([]);
  expect(said('')).toEqual([]);
  expect(said('Say “one, two”.').map(({ anchor, at, endAt, target }) => [anchor, at, endAt, target])).toEqual([['one', 5, 8, 'unit-0-0'], ['two', 10, 13, 'unit-0-1']]);
  // Held sideways the picture stands beside her.
  expect(said('Say “one, two”.', true)[0]).not.toHaveProperty('targetPoint');
});
