/*
 * Checks the path from timed words to what is played: words are validated, pages are matched to
 * them as passages, and a passage or a run of pages becomes a stretch of seconds. `timed` gives a
 * text one word a second, and `passage` makes a page from its seconds alone. Words or pages that
 * do not fit give an empty list, and an impossible window gives null.
 */
import { expect, test } from 'vitest';
import { spokenRange, validNarrationWords } from '../lesson/wordTiming';
import { companionPlaybackWindow, passageAtTime, storyPassages, storyPlaybackRequest } from './storyPassages';

/** A word a second, each followed by a pause. */
const timed = (text: string) =>
  [...text.matchAll(/\S+/g)].map(({ 0: word, index }, place) => ({ at: index, endAt: index + word.length, start: place, end: place + 0.8 }));

/**
 * The double space puts "cat." at 11 to 15 and "Two" at 16: offsets count the text as it stands.
 */
const text = 'One small  cat. Two big dogs.';
const [one, ...others] = timed(text);

test.each([
  ['a missing word', others],
  ['a word in another place', [{ ...one, at: 1 }, ...others]],
  ['a word that lasts no time', [{ ...one, end: 0 }, ...others]],
  ['words that overlap', [{ ...one, end: 1.1 }, ...others]],
  ['a time before the start', [{ ...one, start: -0.1 }, ...others]],
  ['an offset that is a text', [{ ...one, at: '0' }, ...others]],
])('a narration with %s has no times at all', (_name, words) => {
  expect(validNarrationWords(text, timed(text))).toHaveLength(6);
  expect(validNarrationWords(text, words)).toEqual([]);
});

test('a word is marked from its start until its end', () => {
  // The end is exclusive: at 0.8 the first word is over, and the pause marks nothing.
  expect([0, 0.79, 0.8, 1].map((time) => spokenRange(timed(text), time)?.at)).toEqual([0, 0, undefined, 4]);
});

test('pages are found in the narration only when they are all of it', () => {
  const narration = { text, words: timed(text), duration: 6 };
  expect(storyPassages(narration, [' One small\ncat. ', 'Two big dogs.'])).toEqual([
    { at: 0, endAt: 15, start: 0, end: 2.8 },
    { at: 16, endAt: 29, start: 3, end: 5.8 },
  ]);
  // In turn: text is left over, the first word is not the next one, a blank page has no place, and
  // a missing space breaks the match.
  for (const pages of [['One small cat.'], ['Two big dogs.'], ['One small cat.', ' ', 'Two big dogs.'], ['Onesmall cat.', 'Two big dogs.']]) {
    expect(storyPassages(narration, pages)).toEqual([]);
  }
  // The last word ends at 5.8, beyond a recording of 5 seconds.
  expect(storyPassages({ ...narration, duration: 5 }, [text])).toEqual([]);
  expect(storyPassages(null, [text])).toEqual([]);
});

const passage = (start: number, end: number) => ({ at: start * 10, endAt: end * 10, start, end });

test('a pause belongs to the page before it', () => {
  const passages = [passage(1, 2), passage(3, 4)];
  // 0 lies before the first page and is still raised to page 0, while Infinity gives -1.
  expect([0, 1, 2.5, 3, 99, Infinity].map((time) => passageAtTime(passages, time))).toEqual([0, 0, 0, 1, 1, -1]);
});

test.each([
  ['companion', 12.5, false, { start: 12.5, end: 15 }],
  ['companion', 12.5, true, { start: 10, end: 15 }],
  ['companion', 15, false, { start: 10, end: 15 }],
  ['story', 12.5, false, { start: 12.5 }],
  ['story', -1, false, { start: 0 }],
  ['story', 12.5, true, { start: 0 }],
] as const)('in the mode %s, from %d, from the start: %s', (mode, position, fromStart, request) => {
  // A position at the passage's end, 15, is outside it, so the companion begins again at 10. Story
  // mode ignores the passage and has no end.
  expect(storyPlaybackRequest(mode, passage(10, 15), position, fromStart)).toEqual(request);
});

const short = [0, 2, 4, 6, 8].map((start) => passage(start, start + 2));
/**
 * From page 1 the run holds 4 words, then 8 over 4 seconds, then 12. Under ten words it goes on
 * although 4 seconds are reached, so page 3 is taken too and the end is 8.
 */
const four = { passages: short, page: 1, sceneEndExclusive: 5, wordCounts: [4, 4, 4, 4, 4] };
/**
 * Page 1 starts at 1, so an end of 19 makes exactly 18 seconds and is taken; 19.5 makes 18.5 and
 * is left out.
 */
const pair = (secondEnd: number) => ({ passages: [passage(0, 1), passage(1, 2), passage(2, secondEnd), passage(90, 91)], page: 1, sceneEndExclusive: 4, wordCounts: [1, 1, 9, 1] });

test.each([
  ['short pages up to ten words', four, { start: 2, end: 8, fromPage: 1, toPageExclusive: 4 }],
  ['a scene that ends', { ...four, sceneEndExclusive: 2 }, { end: 4 }],
  ['a page that asks something', { ...four, interactivePages: [1] }, { end: 4 }],
  ['a page that asks something after it', { ...four, interactivePages: [2] }, { end: 6 }],
  ['a page that is long enough', { ...four, passages: [passage(0, 2), passage(2, 7), passage(7, 9), passage(9, 10), passage(10, 11)], wordCounts: [4, 12, 4, 4, 4] }, { end: 7 }],
  ['a story of two pages', { passages: short.slice(0, 2), page: 0, sceneEndExclusive: 2, wordCounts: [1, 1] }, { end: 2 }],
  ['eighteen seconds', pair(19), { end: 19 }],
  ['more than eighteen seconds', pair(19.5), { end: 2 }],
  ['a place to go on from', { ...four, position: 5, resume: true }, { start: 5, end: 8 }],
  ['a place that nobody asked for', { ...four, position: 5 }, { start: 2 }],
  ['a page that is not there', { ...four, page: 5 }, null],
  ['a scene that is over', { ...four, sceneEndExclusive: 1 }, null],
])('the companion reads on: %s', (_name, request, window) => {
  if (window) expect(companionPlaybackWindow(request)).toMatchObject(window);
  else expect(companionPlaybackWindow(request)).toBeNull();
});
