/*
 * Runs real steps of the lesson manifest through the function and checks what would be spoken, so
 * a change to those lesson texts can fail here too.
 */
import { expect, test } from 'vitest';
import { foundationManifest, foundationWordById } from '../content/foundation/foundations';
import { foundationPracticeLine, type PracticeMoment } from './foundationPracticeLine';

/**
 * Looks for the step in all lessons. An unknown id stays undefined and is passed on as it is, and
 * only a word step has its word looked up.
 */
const line = (id: string, moment?: PracticeMoment) => {
  const step = foundationManifest.lessons.flatMap((lesson) => lesson.steps).find((one) => one.id === id);
  return foundationPracticeLine(step, step?.type === 'word' ? foundationWordById(step.word_id) : null, moment);
};

// One choice step runs through its moments: no pick, the wrong pick 0, the right pick 1, and the
// right pick with help, where the hint wins.
test.each<[string, PracticeMoment | undefined, string | RegExp]>([
  ['lf-v1-en-01-01', undefined, /^Hello, M and S! Mat starts .* Grown-up: /],
  ['lf-v1-en-01-05', undefined, /^sun It shines .* The sun is up\. Make /],
  ['lf-v1-en-02-03', undefined, 'Find the word sat.'],
  ['lf-v1-en-02-03', { selected: 0 }, 'The little snake comes first.'],
  ['lf-v1-en-02-03', { selected: 1 }, 'You found it. Tell me how you knew.'],
  ['lf-v1-en-02-03', { selected: 1, help: true }, 'The little snake comes first.'],
  ['lf-v1-hi-02-03', { selected: 0, language: 'hi-IN' }, 'तुमने ढूँढ़ लिया। बताओ, तुम्हें कैसे पता चला?'],
  ['lf-v1-en-02-04', undefined, 'Put the pieces together to make this word: sat'],
  ['lf-v1-en-02-08', undefined, 'mat'],
  ['lf-v1-en-02-09', undefined, /^Now it is your turn\./],
  ['lf-v1-en-02-09', { help: true }, 'Sam sat.'],
  ['lf-v1-en-10-07', undefined, 'What is in the bag? Naani has a bag. A tin of laddus! I am so glad!'],
  ['no such step', undefined, ''],
])('the companion says the right thing at %s (%o)', (id, moment, spoken) => {
  // A plain string has to match in full, a pattern only as far as it goes, which suits the long
  // texts.
  expect(line(id, moment)).toEqual(typeof spoken === 'string' ? spoken : expect.stringMatching(spoken));
});
