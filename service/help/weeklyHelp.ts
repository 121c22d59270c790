/** What a kind teacher beside the child would say about a step of the class weeks. */
import { assessmentScene } from '../../src/content/weekly/learningScenes';
import { weeklyActivity } from '../../src/content/weekly/lookups';
import { sharingSpec } from '../../src/scenes/equalSharing';
import { mannerLesson } from '../../src/weekly/mannerLessons';
import { presentWeeklyActivity, WEEKLY_HELP_VERSION } from '../../src/weekly/presentActivity';
import type { HelpQuestion, HelpScope } from './helpQuestion';
import { answerKindly } from './kindly';
import { outside, questionAnswers } from './questionHelp';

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

export const weeklyHelp = {
  knows: (scope: HelpScope) => activityOf(scope) !== undefined,
  answers(asked: HelpQuestion): readonly string[] {
    const { language, stepId } = asked.scope;
    const { activity, question } = activityOf(asked.scope)!;
    const { teaching, away, manner, title } = activity;
    if (question) {
      const shares = sharingSpec(assessmentScene(asked.scope.activityId, Number(stepId.at(-1)))?.scene) !== null;
      const answers = questionAnswers(language, { question, teaching, solved: asked.attempt.selected === question.answer, shares });
      return answerKindly(asked, [question.prompt, question.scene, ...question.choices], answers);
    }
    const lesson = mannerLesson(manner);
    const answers = { learn: [teaching], away: outside(language, away), kindness: [lesson.hint[language], lesson.model[language]], save: end[language] }[stepId]!;
    return answerKindly(asked, [title, teaching, away, manner[language]], answers);
  },
};
