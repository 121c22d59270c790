/** What a kind teacher beside the child would say about a step of the class weeks. */
import type { WeeklyQuestion } from '../../src/content/weekly/activity';
import { assessmentScene } from '../../src/content/weekly/learningScenes';
import { weeklyActivity } from '../../src/content/weekly/lookups';
import { sharingSpec } from '../../src/scenes/equalSharing';
import { mannerLesson } from '../../src/weekly/mannerLessons';
import { presentWeeklyActivity, WEEKLY_HELP_VERSION } from '../../src/weekly/presentActivity';
import type { HelpQuestion, HelpScope } from './helpQuestion';
import { answerKindly } from './kindly';
import { onceMore, outside, questionAnswers, withHint } from './questionHelp';

const end = {
  en: ['You did so much today! Save it, and tell somebody at home.'],
  hi: ['आज तुमने कितना कुछ किया! इसे सहेजो, और घर में किसी को बताओ।'],
} as const;

const steps = new Set(['learn', 'away', 'kindness', 'save']);

function activityOf({ activityId, stepId, contentVersion, language }: HelpScope) {
  const found = contentVersion === WEEKLY_HELP_VERSION ? weeklyActivity(activityId) : null;
  if (!found || found.activity.language !== language) return undefined;
  const activity = presentWeeklyActivity(found.activity, found.classId);
  const question = activity.questions[Number(/^question:([012])$/.exec(stepId)?.[1] ?? -1)];
  return question || steps.has(stepId) ? { activity, question } : undefined;
}

/** What is told before a question belongs to it: “Thump! Thump! Who walks like this?” Signs and single words are there to look at. */
const asTold = ({ scene, prompt }: WeeklyQuestion) => (/\p{L}.*[.!?।”]$/u.test(scene) ? `${scene} ${prompt}` : prompt);

export const weeklyHelp = {
  knows: (scope: HelpScope) => activityOf(scope) !== undefined,
  answers(asked: HelpQuestion): readonly string[] {
    const { scope, attempt, support } = asked;
    const { language, stepId } = scope;
    const { activity, question } = activityOf(scope)!;
    const { teaching, away, manner, title } = activity;
    // To a wrong answer the app says the hint by itself.
    const hinted = support.includes('authored-hint') || typeof attempt.selected === 'number';
    if (question) {
      const shares = sharingSpec(assessmentScene(scope.activityId, Number(stepId.at(-1)))?.scene) !== null;
      const answers = questionAnswers(language, { question: { ...question, prompt: asTold(question) }, solved: attempt.selected === question.answer, hinted, shares });
      return answerKindly(asked, [question.prompt, question.scene, ...question.choices], answers);
    }
    const { answer, choices, hint, context, prompt, practice, model } = mannerLesson(manner);
    const told = onceMore[language](`${context[language]} ${prompt[language]}`);
    // Once the kind answer is found, it is played with a grown-up.
    const kindness = attempt.selected === answer ? [practice[language], model[language]] : withHint(hint[language], [told], hinted);
    const answers = { learn: [teaching], away: outside(language, away), kindness, save: end[language] }[stepId]!;
    return answerKindly(asked, [title, teaching, away, manner[language], context[language], ...choices[language]], answers);
  },
};
