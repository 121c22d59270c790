/*
 * Holds the book's table of letters against the alphabet lesson, the drawings and the sound
 * recipes, which live apart and could drift from it unseen. Motion is checked by part names and
 * resting shapes, sound by its rendered samples.
 */
import { expect, test } from 'vitest';
import { abcBook } from '../../../../tools/sounds/pages/abc';
import { alphabetGroup } from '../../../content/alphabet/letters';
import { renderSound } from '../../../lib/page/soundRecipe';
import { alphabetDrawings } from '../../../pictures/alphabet/wordPictures';
import { letterPages, letters } from './letters';
import { movesOf } from './motions';

test('the book teaches the words of the alphabet', () => {
  expect(letters.map((letter) => [letter, letterPages[letter].word])).toEqual(alphabetGroup('upper').items.map(({ symbol, word }) => [symbol, word]));
});

test.each(letters)('%s moves parts that its picture has, and rests as it is drawn', (letter) => {
  const drawing = `${alphabetDrawings[letter]}<i data-part="shadow" cx="100" rx="64">`;
  // At -2600 the page has just opened and the act is still far off, so the parts must be at rest.
  for (const [name, attributes] of Object.entries(movesOf(letter, -2600, false))) {
    for (const part of name.split(' ')) expect(drawing).toContain(`data-part="${part}"`);
    const shape = attributes.d;
    if (shape !== undefined) expect(drawing).toContain(`d="${shape}"`);
  }
  // At 400 the act is under way.
  expect(movesOf(letter, 400, false)).not.toEqual(movesOf(letter, -2600, false));
});

test.each([...new Set(letters.flatMap((letter) => letterPages[letter].sounds))])('“%s” is heard the moment its thing acts, and never clips', (sound) => {
  const rate = 22_050;
  const samples = renderSound(abcBook[sound as keyof typeof abcBook], rate);
  // The bounds are seconds; subarray stops at the end of a shorter sound, so 0 to 9 takes in the
  // whole of it.
  const loudest = (from: number, to: number) => Math.max(...samples.subarray(from * rate, to * rate).map(Math.abs));
  expect(samples.every(Number.isFinite)).toBe(true);
  expect(loudest(0, 0.08)).toBeGreaterThan(0.03);
  expect(loudest(0, 9)).toBeLessThanOrEqual(0.81);
});
