/*
 * Follows one nursery activity through weeklyHelp.answers, at its third question and at its
 * kindness step. The rows change only the step, the choice made and the last support given, and
 * these decide whether the hint comes first, comes last or gives way to the explanation. Most
 * expected lines are taken from the content itself, so rewording a hint there needs no change
 * here.
 */
import { expect, test } from 'vitest';
import { weeklyActivity } from '../../src/content/weekly/lookups';
import { mannerLesson } from '../../src/weekly/mannerLessons';
import { WEEKLY_HELP_VERSION } from '../../src/weekly/presentActivity';
import { weeklyHelp } from './weeklyHelp';

const activityId = 'w1-nursery-english';
const { questions, manner } = weeklyActivity(activityId)!.activity;
const { hint, explanation, answer } = questions[2];
/**
 * Written out in full, to show that the scene, which has words and an end mark, is told before the
 * prompt.
 */
const question = 'I say it once more, slowly. Thump! Thump! Thump! Who walks like this?';
const kind = mannerLesson(manner);
const kindQuestion = `I say it once more, slowly. ${kind.context.en} ${kind.prompt.en}`;
/**
 * Another of three choices, going round at the end: 0 gives 1, and 2 gives 0.
 */
const wrong = (right: number) => (right + 1) % 3;

test.each<[string, string, number | null, readonly string[], string?]>([
  ['hears where to look, and then the question with all that belongs to it', 'question:2', null, [hint, question]],
  ['has just asked for the hint, and hears it last', 'question:2', null, [question, hint], 'authored-hint'],
  ['has just heard the hint after a mistake', 'question:2', wrong(answer), [question, hint]],
  ['is told why it is right', 'question:2', answer, [`Yes, you found it! ${explanation}`]],
  ['is not told the kind answer', 'kindness', null, [kind.hint.en, kindQuestion]],
  ['is not told it after a mistake either', 'kindness', wrong(kind.answer), [kindQuestion, kind.hint.en]],
  ['has found the kind answer, and is told how to play it', 'kindness', kind.answer, [kind.practice.en, kind.model.en]],
])('a child who asks %s', (_, stepId, selected, answers, support = '') => {
  // Language and version must fit the activity, because answers doesn't ask knows first and would
  // throw on a scope that isn't known.
  const scope = { experience: 'weekly', activityId, classId: 'nursery', language: 'en', companion: 'pelu', stepId, contentVersion: WEEKLY_HELP_VERSION, revision: '' } as const;
  expect(weeklyHelp.answers({ scope, attempt: { selected }, support: [support], question: 'What now?', history: [] })).toEqual(answers);
});
