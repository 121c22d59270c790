/*
 * Pins down the pure functions behind reading aloud: cutting a page into lines, judging what was
 * heard, finding a stretch of the recording and splitting a word. They share the page's character
 * offsets, so the tables check exact places as well as text.
 */
import { expect, test } from 'vitest';
import { compareReadingLine } from './compareReadingLine';
import { readingLines, savedReadingClip } from './readingLines';
import { knownReadingParts } from './readingWordParts';

// Places count in the page as written, so the leading space moves the second case to 1. Hindi
// vowel signs count as characters of their own.
test.each([
  ['Hi! (Yes.) Go', [['Hi!', 0, 3], ['(Yes.)', 4, 10], ['Go', 11, 13]]],
  [' “Come,” said Mia. ', [['“Come,” said Mia.', 1, 18]]],
  ['“आओ!” चिड़िया बोली। सब हँसे॥', [['“आओ!”', 0, 5], ['चिड़िया बोली।', 6, 19], ['सब हँसे॥', 20, 28]]],
  ['  ', []],
])('%j is read in lines', (text, lines) => {
  expect(readingLines(text).map(({ text: line, at, endAt }) => [line, at, endAt])).toEqual(lines);
});

// The last two columns are the places of missed words and the one to practise. Three of ten words
// give 0.3, below the limit of 0.35, and four give 0.4. A dropped "run" beside its twin is missed
// but gets no target.
test.each([
  ['The cat sat.', 'the cat sat', 'correct', [], null],
  ['I can’t go.', 'um I cannot go', 'correct', [], null],
  ['It’s my colour.', 'it is my color', 'correct', [], null],
  ['The big dog ran.', 'the bag dog ran', 'tried', [1], 1],
  ['The big dog ran.', 'the dog ran', 'tried', [1], 1],
  ['We run run home.', 'we run home', 'tried', [1], null],
  ['the cat and the dog', 'the dog', 'tried', [0, 1, 2], null],
  ['the cat', 'the cat the cat', 'tried', [], null],
  ['Dog.', 'cat', 'unclear', [0], null],
  ['a b c d e f g h i j', 'a b c', 'unclear', [3, 4, 5, 6, 7, 8, 9], null],
  ['a b c d e f g h i j', 'a b c d', 'tried', [4, 5, 6, 7, 8, 9], null],
  ['वह घर गया।', 'वह गया', 'tried', [1], 1],
  ['10!', '', 'unclear', [], null],
])('of %j a child who said %j was %s', (expected, heard, verdict, missing, targetIndex) => {
  const { correct, unclear, ...rest } = compareReadingLine(expected, heard);
  // The order of the two tests doesn't matter: a correct reading matches every word, so it can't
  // be unclear as well.
  expect(correct ? 'correct' : unclear ? 'unclear' : 'tried').toBe(verdict);
  expect({ ...rest, missing: rest.missing.map(({ index }) => index) }).toEqual({ missing, targetIndex });
});

test('a line is played only when each of its words has its time', () => {
  const text = 'Up, up – and away!';
  // Word n sounds from n to n + 0.5. The dash at 7 gets no time, and the full line still has its
  // clip because the gap holds no word.
  const words = [[0, 3], [4, 6], [9, 12], [13, 18]].map(([at, endAt], index) => ({ at: at!, endAt: endAt!, start: index, end: index + 0.5 }));
  expect(savedReadingClip(text, words, 0, 18)).toEqual({ start: 0, end: 3.5 });
  expect(savedReadingClip(text, words, 4, 12)).toEqual({ start: 1, end: 2.5 });
  // A hole in the middle is found when the next timed word is reached, a missing last word by the
  // check after the loop.
  expect(savedReadingClip(text, words.toSpliced(1, 1), 0, 18)).toBeNull();
  expect(savedReadingClip(text, words.slice(0, 3), 0, 18)).toBeNull();
  expect(savedReadingClip(text, words.with(2, { at: 9, endAt: 12, start: 2, end: 2 }), 0, 18)).toBeNull();
  // An empty stretch, one past the 18 characters, a negative start and a fractional end.
  for (const [from, to] of [[4, 4], [0, 19], [-1, 3], [0, 2.5]] as const) expect(savedReadingClip(text, words, from, to)).toBeNull();
});

// The parts keep the capitals of the word as written. The same word under a Hindi tag stays whole.
test.each([
  ['Butterfly', 'en-IN', ['But', 'ter', 'fly']],
  ['ELEPHANT', 'en', ['EL', 'E', 'PHANT']],
  ['butterfly', 'hi-IN', ['butterfly']],
  ['Cats', 'en', ['Cats']],
])('%s (%s) has the parts %j', (word, language, parts) => {
  expect(knownReadingParts(word, language)).toEqual(parts);
});
