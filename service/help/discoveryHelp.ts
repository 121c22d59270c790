/** What a kind teacher beside the child would say about a step of a discovery lesson. */
import { discoveryLesson } from '../../src/content/discovery/discoveryLesson';
import { discoverySteps } from '../../src/content/discovery/steps';
import { sharedIn } from '../../src/discovery/run';
import type { HelpQuestion, HelpScope } from './helpQuestion';
import { answerKindly } from './kindly';
import { outside, questionAnswers, withHint } from './questionHelp';

/**
 * Finds the step that a scope names, or undefined where the lesson is unknown or its version or
 * language differs. The id holds kind and place: `question:1` becomes `question` and 1.
 */
function stepOf({ activityId, stepId, contentVersion, language }: HelpScope) {
  const lesson = discoveryLesson(activityId);
  if (!lesson || String(lesson.version) !== contentVersion || lesson.language !== language) return undefined;
  const [kind = '', place = ''] = stepId.split(':');
  // An id without a place gets index 0, because `Number('')` is 0. A place that is no number gives
  // NaN, which matches no step.
  const index = Number(place);
  // The guide’s pictures are turned within one step.
  const known = kind === 'guide' ? lesson.guide?.[index] !== undefined : discoverySteps(lesson).some((step) => step.kind === kind && step.index === index);
  return known ? { lesson, kind, index } : undefined;
}

/**
 * The `!` marks below lean on `stepOf`, which has already found the step in the lesson.
 */
function answersTo({ lesson, kind, index }: NonNullable<ReturnType<typeof stepOf>>, { scope: { language }, attempt, support }: HelpQuestion): readonly string[] {
  const { teaching, questions, guide = [], worked, workshop, goal, away } = lesson;
  const hinted = support.includes('authored-hint');
  switch (kind) {
    case 'teach':
      return [teaching[index]!.participation[language], teaching[index]!.text];
    case 'guide':
      return [guide[index]!.text];
    case 'worked':
      // The child guesses before it is told.
      return [worked!.text, worked!.revealedText];
    case 'workshop':
      return withHint(workshop!.hint, [workshop!.prompt], hinted);
    case 'question': {
      const question = questions[index]!;
      const { outcome } = attempt;
      // A wrong answer counts as having heard the hint, even if the child never asked for it, so
      // the hint moves to the end.
      return questionAnswers(language, { question, solved: outcome === 'correct', hinted: hinted || outcome === 'incorrect', shares: sharedIn(question) !== null });
    }
    case 'done':
      return outside(language, away);
    default:
      return [goal];
  }
}

export const discoveryHelp = {
  knows: (scope: HelpScope) => stepOf(scope) !== undefined,
  answers(asked: HelpQuestion): readonly string[] {
    // `answers` may be called only after `knows` has said yes to the same scope; otherwise nothing
    // is found here and the next line throws.
    const found = stepOf(asked.scope)!;
    const { lesson, kind, index } = found;
    const question = kind === 'question' ? lesson.questions[index] : undefined;
    // These are the words that belong to the step, against which `answerKindly` weighs the
    // question. A question step brings its own prompt, scene and choices; other steps bring the
    // texts of the whole lesson.
    const texts = question ? [question.prompt, question.scene, ...question.choices.map(({ label }) => label)] : [lesson.title, lesson.goal, ...lesson.teaching.map(({ text }) => text)];
    return answerKindly(asked, texts, answersTo(found, asked));
  },
};
