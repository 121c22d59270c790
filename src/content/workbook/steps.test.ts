/*
 * Checks the authored workbook as data: which steps are marked, whether the expected answers can
 * be given, how speech is cut into recordings, and whether the stored editions match the texts.
 * Importing the modules already builds the steps and their scenes, so a step without a scene stops
 * the run before the first test. The expected lists are exact, and changed content may need a
 * changed list here.
 */
import { expect, test } from 'vitest';
import { editions } from './editions';
import { narrationOf, planOf } from './narration';
import { workbookInteraction, workbookScene } from './specs';
import { isForLater, measuredEditions, stepsForActivity, workbookClassActivities, workbookRecordingTexts, workbookSpeechPlan, workbookSteps } from './steps';

/**
 * Keeps the workbook's order, so the lists compared below fix the order of the steps too.
 */
const ids = (of: (step: (typeof workbookSteps)[number]) => boolean) => workbookSteps.filter(of).map(({ id }) => id);

test('81 steps, of which only guesses, own ideas and first looks are never marked', () => {
  expect(workbookSteps).toHaveLength(81);
  // Rewording a setup can change this list, since marking is decided by words such as “predict” or
  // “notice” in it.
  expect(ids((step) => workbookInteraction(step).unscored)).toEqual([
    'PL01-S01', 'PL01-S02', 'PL02-S01', 'PL08-S01', 'UKG03-S01', 'C5A01-S01', 'C5A02-S01', 'C5A03-S01',
  ]);
  expect(ids(isForLater)).toEqual(['PL07-S01', 'PL07-S02']);
});

test('each answer that is looked for can be given', () => {
  for (const step of workbookSteps) {
    // Steps without an ordering task get two empty lists, which pass the order check below.
    const { parts, order = [], correctOrder = [], buildObjects } = workbookInteraction(step);
    for (const { id, choices, correct } of parts) {
      const offered = choices.map((choice) => choice.id);
      // A repeated id would vanish in the set and make the two lists differ.
      expect(offered, `${step.id} ${id}`).toEqual([...new Set(offered)]);
      expect(offered, `${step.id} ${id}`).toEqual(expect.arrayContaining([...correct]));
    }
    // This proves that the cards exist, not that their sequence is right.
    expect(order.map(({ id }) => id), step.id).toEqual(expect.arrayContaining([...correctOrder]));
    if (buildObjects) expect(buildObjects, step.id).toHaveLength(parts.length);
    expect(workbookScene(step).stepId).toBe(step.id);
  }
});

test('what Varumi says is cut into the recordings that exist', () => {
  const [scored] = stepsForActivity('NUR01');
  const { text, segments } = workbookSpeechPlan(scored!, 'feedback', 'en', 'retry');
  expect(segments).toEqual([
    { text: 'Let’s look again.', kind: 'acknowledgement' },
    { text: scored!.speech.hint.en, kind: 'hint' },
  ]);
  expect(segments.map((segment) => segment.text).join(' ')).toBe(text);
  expect(workbookSpeechPlan(scored!, 'feedback', 'hi').segments).toEqual([{ text: scored!.speech.feedback.hi, kind: 'uncertain' }]);
  for (const step of workbookSteps) {
    for (const language of ['en', 'hi'] as const) {
      // Three own lines, and the rest from the feedback outcomes; a text that occurs twice counts
      // once.
      expect(workbookRecordingTexts(step, language), step.id).toHaveLength(workbookInteraction(step).unscored ? 5 : 6);
    }
  }
  const line = { en: 'Look here.', hi: 'यहाँ देखो।' };
  const entry = narrationOf({ id: 'x', prompt: line, hint: line, model: line }, false);
  // Two blanks stand between the sentences, while segments are joined with one.
  const odd = { ...entry, feedback: { ...entry.feedback, target: { ...line, en: `You got this one.  ${line.en}` } } };
  expect(() => planOf(odd, 'feedback', 'en', 'target')).toThrow('workbook_phrase_split_mismatch');
  expect(() => workbookSpeechPlan({ id: 'PL09-S01' }, 'prompt', 'en')).toThrow('workbook_narration_missing');
});

test('classes find their activities', () => {
  expect(workbookClassActivities('class-1').map(({ id }) => id)).toEqual(['PL01', 'PL02', 'PL03', 'PL04', 'PL05', 'PL06', 'PL07', 'PL08']);
  // 'Class 1' is a label as shown on screen, not a class id, so it finds nothing.
  expect(['class-6', 'Class 1', ''].flatMap(workbookClassActivities)).toEqual([]);
  expect(() => stepsForActivity('PL09')).toThrow('unknown_workbook_activity');
});

test('the editions tell these very texts (`npm run fingerprints` writes them)', () => {
  // A changed hint or scene fails here until the stored digests are written anew.
  expect(editions).toEqual(measuredEditions());
});
