/*
 * Pins the packaged stories to a table of titles, page counts and character counts, then tries the
 * filter and the fallback description on the same real list. Nothing is mocked, so adding,
 * removing, reordering or editing a story can change the numbers expected here.
 */
import { expect, test } from 'vitest';
import { filterStories, findStoryById, STORIES, storyDescription } from './stories';

// The form that the scenes and the pages of the website were made for: pages and characters.
const sizes: [string, number, number][] = [
  ['Tara’s Upside-Down Garden', 14, 1178],
  ['Nimo’s Very Slow Race', 15, 730],
  ['तितली का रंगों वाला डिब्बा', 16, 1023],
  ['The bridge of little ideas', 4, 634],
  ['Umbrellas for Ducks', 4, 892],
  ['गोलू हाथी की धीमी छींक', 17, 672],
  ['चुकचुक और आख़िरी डिब्बा', 15, 684],
  ['The Moon’s Missing Button', 14, 1218],
  ['The Robot Who Drew a Hand', 4, 1029],
];

test('every story keeps its form and its one way of writing letters', () => {
  expect(STORIES.map(({ title, paragraphs }) => [title, paragraphs.length, paragraphs.join('').length])).toEqual(sizes);
  const texts = STORIES.flatMap(({ title, paragraphs }) => [title, ...paragraphs]);
  // Collects the offending texts instead of a yes or no, so a failure prints them. Straight
  // quotes, line breaks and three typed dots are all refused.
  expect(texts.filter((text) => text !== text.normalize('NFC') || text !== text.trim() || /['"\n]|\.\.\./.test(text))).toEqual([]);
  expect(STORIES.filter((story) => story.narrationKind === 'builtin').map(({ id }) => id)).toEqual(['bridge-friends', 'duck-umbrella-en', 'literal-robot-en']);
});

// A blank query counts as no query, and " MONKEY cap" is trimmed and lowercased first. The Hindi
// word with "english" leaves none because all conditions must hold together.
test.each([
  [{}, 9],
  [{ query: '   ' }, 9],
  [{ language: 'hindi' }, 3],
  [{ kind: 'poem' }, 0],
  [{ query: ' MONKEY cap' }, 1],
  [{ query: 'हल्दी', language: 'english' }, 0],
] as const)('the filter %o leaves %i stories', (filter, left) => {
  expect(filterStories(filter)).toHaveLength(left);
});

test('a story without a description invites to read it', () => {
  expect(storyDescription(findStoryById('bridge-friends')!)).toBe(
    'Read The bridge of little ideas together, then listen and explore with your Tembari companion.',
  );
  expect(findStoryById('taras-upside-down-garden')).toBeUndefined();
});
