/*
 * Holds each written lesson against what the screen, the drawn pictures and its own script allow.
 * `faults` gathers the complaints about a single step, and the test prefixes them with the step's
 * id, so one run lists them together. Rules on step order, lesson title, goal, icon and letters
 * stand in the test itself.
 */
import { expect, test } from 'vitest';
import { EMOJI_PICTURES } from '../../pictures/emojiPictures';
import { furtherEmoji } from '../../pictures/furtherEmoji';
import { languageManifest } from './journey';
import type { LanguageStep } from './lesson';

/** How many characters a lesson's screen has room for. */
const room = { title: 24, teaching: 95, prompt: 52, hint: 82 } as const;
const strangeLetters = { 'en-IN': /[\u0900-\u097f]/, 'hi-IN': /[a-z]/i };

/**
 * An option without an emoji passes, since `every` is true for an empty list.
 */
const isDrawn = (option: string) => [...option.matchAll(/\p{Extended_Pictographic}/gu)].every(([emoji]) => EMOJI_PICTURES.has(emoji));

/** Everything that a child or the companion would stumble over. */
function faults(step: LanguageStep): string[] {
  const long = Object.entries(room).filter(([field, most]) => step[field as keyof typeof room].length > most);
  const texts = long.map(([field]) => `long ${field}`);
  if (step.type === 'choice') {
    const { options, answer } = step;
    // `choose` looks the right option up with `indexOf`, so a misspelt one arrives here as -1, and
    // `options[-1]` is undefined.
    if (options[answer] === undefined) texts.push('no right option');
    if (new Set(options).size < options.length) texts.push('options that look alike');
    texts.push(...options.filter((option) => !isDrawn(option)).map((option) => `no picture for ${option}`));
  }
  if (step.type === 'build' && step.answer.some((tile) => step.tiles[tile] === undefined)) texts.push('a letter without a tile');
  return texts;
}

test.each(languageManifest.lessons)('$id can be taught as it is written', ({ language, title, goal, icon, steps }) => {
  expect(steps.flatMap((step) => faults(step).map((fault) => `${step.id}: ${fault}`))).toEqual([]);
  expect(steps.map(({ type }) => type === 'talk')).toEqual([false, false, false, true]);
  expect([title.length <= 27, goal.length <= 45]).toEqual([true, true]);
  expect(EMOJI_PICTURES.has(icon) || icon in furtherEmoji).toBe(true);
  // Arrays rather than objects go into the JSON: property names are in Latin letters and would
  // fail each Hindi lesson.
  expect(JSON.stringify(steps.map(({ title: heading, teaching, prompt, hint }) => [heading, teaching, prompt, hint]))).not.toMatch(strangeLetters[language]);
});
