/** What a kind teacher beside the child would say about a step of the class weeks. */
import type { WeeklyQuestion } from '../../src/content/weekly/activity';
import { assessmentScene } from '../../src/content/weekly/learningScenes';
import { weeklyActivity } from '../../src/content/weekly/lookups';
import { sharingSpec } from '../../src/scenes/equalSharing';
import { mannerLesson } from '../../src/weekly/mannerLessons';
import { presentWeeklyActivity, WEEKLY_HELP_VERSION } from '../../src/weekly/presentActivity';
import type { HelpQuestion, HelpScope } from './helpQuestion';
import { answerKindly } from './kindly';

const says = {
  en: {
    found: (why: string) => `Yes, you found it! ${why}`,
    slowly: (prompt: string) => `Let’s read it together, slowly. ${prompt}`,
    share: 'Give one to each basket, then one more to each. Stop when the tray is empty.',
    outside: ['Put the phone down and try it with your hands. I will wait.', 'Ask somebody at home to try it with you.'],
    end: ['You did so much today! Save it, and tell somebody at home.'],
  },
  hi: {
    found: (why: string) => `हाँ, तुमने ढूँढ लिया! ${why}`,
    slowly: (prompt: string) => `चलो, साथ में धीरे-धीरे पढ़ें। ${prompt}`,
    share: 'हर टोकरी में एक-एक रखो, फिर एक-एक और। जब थाली खाली हो जाए, तब रुको।',
    outside: ['फ़ोन रख दो और अपने हाथों से करके देखो। मैं इंतज़ार करती हूँ।', 'घर में किसी को साथ करने के लिए बुलाओ।'],
    end: ['आज तुमने कितना कुछ किया! इसे सहेजो, और घर में किसी को बताओ।'],
  },
} as const;

const steps = new Set(['learn', 'away', 'kindness', 'save']);

function activityOf({ activityId, stepId, contentVersion, language }: HelpScope) {
  const found = contentVersion === WEEKLY_HELP_VERSION ? weeklyActivity(activityId) : null;
  if (!found || found.activity.language !== language) return undefined;
  const activity = presentWeeklyActivity(found.activity, found.classId);
  const question = activity.questions[Number(/^question:([012])$/.exec(stepId)?.[1] ?? -1)];
  return question || steps.has(stepId) ? { activity, question } : undefined;
}

function questionAnswers({ prompt, hint, answer, explanation }: WeeklyQuestion, teaching: string, { scope: { language, activityId, stepId }, attempt }: HelpQuestion) {
  const shares = sharingSpec(assessmentScene(activityId, Number(stepId.at(-1)))?.scene) !== null;
  const words = says[language];
  if (attempt.selected === answer) return [words.found(explanation)];
  return [hint, ...(shares ? [words.share] : []), teaching, words.slowly(prompt)];
}

export const weeklyHelp = {
  knows: (scope: HelpScope) => activityOf(scope) !== undefined,
  answers(asked: HelpQuestion): readonly string[] {
    const { language, stepId } = asked.scope;
    const { activity, question } = activityOf(asked.scope)!;
    const { teaching, away, manner, title } = activity;
    if (question) return answerKindly(asked, [question.prompt, question.scene, ...question.choices], questionAnswers(question, teaching, asked));
    const lesson = mannerLesson(manner);
    const answers = { learn: [teaching], away: [away, ...says[language].outside], kindness: [lesson.hint[language], lesson.model[language]], save: says[language].end }[stepId]!;
    return answerKindly(asked, [title, teaching, away, manner[language]], answers);
  },
};
