/*
 * Checks how a prayer is cut into breaths, and how a spoken word is traced back to its phrase
 * through the offsets that `placeInText` finds.
 */
import { expect, test } from 'vitest';
import { placeInText } from '../../audio/lesson/placeInText';
import { prayerPhraseAt, prayerPhrases } from './prayerPhrases';

test.each([
  ['one two three four five six seven eight nine', ['one two three four five six seven', 'eight nine']],
  ['Thank you, sun. Thank you, rain!', ['Thank you,', 'sun.', 'Thank you,', 'rain!']],
  [' धन्यवाद।\nसब खुश\nरहें; हाँ ', ['धन्यवाद।', 'सब खुश\nरहें; हाँ']],
  ['', []],
])('“%s” is said in breaths', (text, phrases) => {
  expect(prayerPhrases(text).map((phrase) => phrase.text)).toEqual(phrases);
});

test('the voice reports one sentence, and its word is found in the whole text', () => {
  const text = 'Thank you, sun.\nThank you,\nrain!';
  const phrases = prayerPhrases(text);
  // `at` counts letters within the spoken line, not the whole text: 11 is where `rain!` begins in
  // `Thank you, rain!`.
  const words = [{ at: 0, endAt: 5, start: 0, end: 1 }, { at: 11, endAt: 16, start: 1.5, end: 2 }];
  const at = (line: string, position: number) => prayerPhraseAt(text, phrases, line, words, position);
  // Second 1.6 lies in `rain!`, the fourth phrase; 1.2 falls in the pause between the words;
  // `Listen.` is not in the text.
  expect([at('Thank you, rain!', 1.6), at('Thank you, rain!', 1.2), at('Listen.', 0.5), at(text, 0.5)]).toEqual([3, null, null, 0]);
});

test.each([
  ['Look here. Now you.', 'Now you.', 4, 15],
  ['Now you.', 'Look here.\nNow you.', 11, 0],
  ['Now you.', 'Look here.\nNow you.', 5, null],
  ['Look.', 'Listen.', 0, null],
])('in “%s” the place of “%s” %d is %s', (text, line, at, place) => {
  expect(placeInText(text, line, at)).toBe(place);
});
