/*
 * Checks that a cover's subject follows from the story's key, words and theme, in that order of
 * weight, and that its colours follow from its id or title alone.
 */
import { expect, test } from 'vitest';
import { coverKey, type CoverStory } from './coverKey';
import { coverSvg } from './coverSvg';

// "Night" beats "Train" because the moon rule stands earlier. "Starfish" and "sailing" match
// nothing, as English words count whole, so the theme decides.
test.each<[CoverStory | undefined, string]>([
  [{ cover_key: 'boat', title: 'The moon' }, 'boat'],
  [{ cover_key: 'auto', title: 'The Night Train' }, 'moon'],
  [{ title: 'Starfish go sailing', theme: 'courage' }, 'lion'],
  [{ title: 'A walk', theme: 'friendship', text: 'TWO SPARROWS sat there.' }, 'bird'],
  [{ title: 'घर', lines: ['एक चि\u0921\u093cिया', 'उड़ी।'] }, 'bird'],
  [{ title: 'घर', lines: ['एक चि\u095cिया'] }, 'family'],
  [{ title: 'Home', parts: [{}, { text: 'By the sea' }] }, 'ocean'],
  [{ theme: 'toString' }, 'family'],
  [undefined, 'family'],
])('%j gets the cover “%s”', (story, key) => {
  expect(coverKey(story)).toBe(key);
});

// "abc" hashes to 304891: remainder 3 picks the fourth palette, and odd puts the sun at 346. "abd"
// gives 304892, which is even, so 74.
test('the name of a story decides its colours and the side of its sun, for good', () => {
  const svg = coverSvg({ id: 'abc', title: 'Any' });
  expect(svg).toContain('#d8e2fb');
  expect(svg).toContain('cx="346" cy="68" r="32"');
  expect(coverSvg({ title: 'abc' })).toBe(svg);
  expect(coverSvg({ id: 'abd' })).toContain('cx="74" cy="68" r="32"');
});
