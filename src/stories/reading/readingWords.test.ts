/*
 * Runs English and Hindi sentences through the splitter, checking the words compared and the place
 * of each written piece.
 */
import { expect, test } from 'vitest';
import { readingWords, readingWordSpans } from './readingWords';

test.each([
  ['Let’s read the dog\'s 3 well-known books!', 'let us read the dog\'s well known books'],
  ['It’s a colourful neighbour, I can’t.', 'it is a colorful neighbor i cannot'],
  ['‘धीरे, गोलू!’ चिड़िया बोली।', 'धीरे गोलू चिड़िया बोली'],
  ['can\'ts recolour 10 …', 'can\'ts recolour'],
])('%j is compared as %j', (text, words) => {
  // The expected words are normalized too, because a letter such as ड़ can be written in two ways
  // that look alike but differ as strings.
  expect(readingWords(text).join(' ')).toBe(words.normalize('NFC'));
});

test('every written word knows its place in the text and among the words', () => {
  const spans = readingWordSpans('“Hello,” she said … it’s 10 now.');
  expect(spans.map(({ word, raw, at, readingIndices }) => [word, raw, at, readingIndices])).toEqual([
    ['Hello', '“Hello,”', 0, [0]],
    ['she', 'she', 9, [1]],
    ['said', 'said', 13, [2]],
    ['it’s', 'it’s', 20, [3, 4]],
    ['10', '10', 25, []],
    ['now', 'now.', 28, [5]],
  ]);
});
