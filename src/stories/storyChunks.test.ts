/*
 * Checks where a long text is cut into pages of about 320 letters, by comparing page lengths. Each
 * row aims at one rule for the cut or at one edge of it.
 */
import { expect, test } from 'vitest';
import { storyChunks } from './storyChunks';

const letters = (count: number) => 'a'.repeat(count);

test.each<[string, string, (string | number)[]]>([
  ['a blank text', ' \n ', []],
  ['a text that just fits', ` ${letters(320)} `, [320]],
  ['a sentence that ends with the last letter', `${letters(319)}. ${letters(9)}`, [320, 9]],
  ['a danda one letter late', `${letters(320)}।${letters(9)}`, [321, 9]],
  ['Hindi without spaces', `${'कखग।'.repeat(90)}`, [320, 40]],
  ['a sentence that ends too early', `Hi. ${letters(200)} ${letters(200)}`, [204, 200]],
  ['a word longer than a page', letters(400), [320, 80]],
  ['a picture in the middle of the cut', `${letters(319)}🐢${letters(9)}`, [319, 11]],
  ['a line that ends with a break', `${letters(150)}\n${letters(200)}`, [150, 200]],
  ['half a picture before a space', `\ud83d ${letters(400)}`, [1, 320, 80]],
])('%s', (_name, text, pages) => {
  // Lengths count UTF-16 units, so the turtle counts as 2: it moves whole to the next page, which
  // gives 319 and 2 + 9 = 11.
  expect(storyChunks(text).map((page) => page.length)).toEqual(pages);
  expect(storyChunks(text).join('').replace(/\s/g, '')).toBe(text.replace(/\s/g, ''));
});
