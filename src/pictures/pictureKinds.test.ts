/*
 * Pins how keys and answers lead to kinds of object, including spacing, variation selectors, Hindi
 * words and text that must name nothing.
 */
import { expect, test } from 'vitest';
import { learningObjectKind, nounPictureKind } from './pictureKinds';

test.each([
  ['🍓', 'berry'],
  ['icon-1f353', 'berry'],
  ['counting-block', 'block'],
  ['book-single', 'book'],
  ['☀', 'sun'],
  ['☀\uFE0F', 'sun'],
  ['🗺\uFE0F', 'map'],
  ['apple', 'apple'],
  ['rose-counter', 'rose-counter'],
])('the key %s means %s, and stays so', (key, kind) => {
  expect(learningObjectKind(key)).toBe(kind);
  // A kind maps to itself, so a second lookup changes nothing.
  expect(learningObjectKind(kind)).toBe(kind);
});

// The article is removed before trimming, so leading spaces keep "a" in the word and nothing
// matches.
test.each([
  ['A cat', 'cat'],
  [' cat ', 'cat'],
  ['a  cat', 'cat'],
  ['  a cat', undefined],
  ['an apple', 'apple'],
  ['सेब', 'apple'],
  ['चि\u0921\u093Cिया', 'bird'],
  ['plant', 'sprout'],
  [' 🐠 ', 'fish'],
  ['🐶🐶', undefined],
  ['⭐', undefined],
  ['lotus', undefined],
  ['', undefined],
])('"%s" names %s', (text, kind) => expect(nounPictureKind(text)).toBe(kind));
