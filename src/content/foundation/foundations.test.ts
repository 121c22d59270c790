/*
 * Holds the written reading lessons to the limits that the types can't express, such as lengths,
 * matching tiles and the right script. It works on the finished manifest, so it also covers what
 * is derived there: step ids, the opening step and the spoken lines. Offenders are gathered into
 * lists and compared with an empty one, so that a failure names all of them at once. One test runs
 * per lesson, and another compares words and pictures in both directions.
 */
import { expect, test } from 'vitest';
import { foundationWordArt, FOUNDATION_WORD_PICTURES } from '../../pictures/learningObjects';
import { practiceWordArt } from '../../pictures/practiceWordArt';
import { foundationManifest, foundationWordById } from './foundations';
import type { FoundationStep } from './lesson';

/**
 * What must not turn up in a language's spoken lines: Devanagari in English, Latin letters in
 * Hindi. Neither pattern has the g flag, with which `test` would remember its position from one
 * line to the next and could pass over a match.
 */
const strangeLetters = { 'en-IN': /[\u0900-\u097f]/, 'hi-IN': /[a-z]/i };
const speaksToGrownUps = { 'en-IN': 'Grown-up:', 'hi-IN': 'अभिभावक:' };

/** Everything that a child or the companion would stumble over. */
function faults(step: FoundationStep, wordIds: readonly string[]): string[] {
  // Each case returns a list, empty for a step in order, so the caller can join them without a
  // check.
  switch (step.type) {
    case 'choice':
      // Each rule adds one message or nothing, so a step can report several. A right answer that
      // is not among the choices was stored by `choice` as -1, and `choices[-1]` is undefined. The
      // set demands exactly three different choices: 'a', 'b', 'a' leaves two and is reported, and
      // so would four be.
      return [
        ...(step.choices[step.answer] === undefined ? ['no right answer'] : []),
        ...(new Set(step.choices).size === 3 ? [] : ['choices that look alike']),
        ...(step.skill === 'vocabulary' && !wordIds.includes(step.word_id ?? '') ? ['asks about a word of another lesson'] : []),
        ...(step.hint.length > 50 ? ['long hint'] : []),
      ];
    case 'build':
      // Tiles are written down in reading order and must join up to the text: 'c', 'a', 't' passes
      // for 'cat', 't', 'a', 'c' does not. Length counts code units, so in Hindi a vowel sign
      // counts as well as its letter.
      return step.tiles.join('') === step.text && step.text.length <= 5 ? [] : ['tiles that spell something else'];
    case 'read':
      return step.text.length <= 20 ? [] : ['long line'];
    case 'story':
      // The title has to keep to the same limit as the lines.
      return [step.title, ...step.lines].every((line) => line.length <= 19) ? [] : ['long line'];
    // Steps of the kinds 'model', 'word' and 'trace' arrive here; the first two are looked at in
    // the test below.
    default:
      return [];
  }
}

test.each(foundationManifest.lessons)('$id can be taught as it is written', ({ title, language, word_ids, steps, audio }) => {
  // Prefixes each fault with the id of its step, for example 'lf-v1-en-03-05: long hint'.
  expect(steps.flatMap((step) => faults(step, word_ids).map((fault) => `${step.id}: ${fault}`))).toEqual([]);
  // The word steps must introduce the lesson's words in the listed order and once each; the empty
  // list drops the other steps.
  expect(steps.flatMap((step) => (step.type === 'word' ? step.word_id : []))).toEqual(word_ids);
  // Needed because `spokenLines` passes over an unknown word silently: the lesson would merely
  // have fewer lines to speak.
  expect(word_ids.filter((id) => !foundationWordById(id))).toEqual([]);
  expect(title.length).toBeLessThanOrEqual(26);
  // The opening step is put in by `lessonsOf`, not written with the others. Only the named fields
  // are compared.
  expect(steps[0]).toMatchObject({ type: 'model', title, tip: expect.stringContaining(speaksToGrownUps[language]) });
  // Covers what is spoken, not what is merely shown: choices, tips and story titles are not part
  // of `audio`.
  expect(audio.filter((text) => strangeLetters[language].test(text))).toEqual([]);
});

test('every word is met with a picture', () => {
  // From the words to their art: each word of both languages needs some.
  expect(foundationManifest.words.filter((word) => !practiceWordArt(word))).toEqual([]);
  // The other way round: each key of the picture table has to lead to a word that gets its art.
  expect(Object.keys(FOUNDATION_WORD_PICTURES).filter((id) => !foundationWordArt(foundationWordById(id)))).toEqual([]);
});
