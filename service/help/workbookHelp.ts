/** What a kind teacher beside the child would say about a step of the workbook. */
import { workbookInteraction, workbookScene } from '../../src/content/workbook/specs';
import { WORKBOOK_EDITION, workbookSteps, type WorkbookStep } from '../../src/content/workbook/steps';
import type { HelpQuestion, HelpScope } from './helpQuestion';
import { answerKindly } from './kindly';
import { onceMore, withHint } from './questionHelp';
import { wishOf } from './wish';
import { familyLooks, plantLooks } from './workbookLooks';

/**
 * For a child who asks whether it is right before the model was shown: it gets the hint again, and
 * no verdict.
 */
const tryFirst = {
  en: (hint: string) => `Try it, and then we look together! ${hint}`,
  hi: (hint: string) => `करके देखो, फिर हम साथ देखेंगे! ${hint}`,
} as const;

/**
 * Both ids must fit, and the edition too. Otherwise knows says false, and answers must not be
 * called.
 */
const stepOf = ({ activityId, stepId, contentVersion }: HelpScope) =>
  contentVersion === WORKBOOK_EDITION ? workbookSteps.find(({ id, activityId: activity }) => id === stepId && activity === activityId) : undefined;

/**
 * Plant steps differ by how they are answered, so their lines go by the kind of interaction. The
 * cast hides a missing kind from the type check: a new kind of plant step needs its entry in
 * plantLooks, or the map in answersTo fails.
 */
function looksAt(step: WorkbookStep) {
  const { family } = workbookScene(step);
  if (family !== 'plant') return familyLooks[family];
  const { kind } = workbookInteraction(step);
  return plantLooks[kind as keyof typeof plantLooks];
}

/** The answer is shown where the record keeps that it was. Only who has heard it there hears it here. */
function answersTo(step: WorkbookStep, { scope: { language }, support, question }: HelpQuestion): readonly string[] {
  const [prompt, hint, model] = [step.speech.prompt[language], step.speech.hint[language], step.speech.model[language]];
  const looks = looksAt(step).map((look) => look[language]);
  // The step may stay empty here, since wishOf looks at it only to tell wonder and news from help,
  // and these three are treated alike below.
  const wish = wishOf(question, []);
  // Comes before the model, so a child who wants the step read to it gets the prompt again even
  // after the model was shown.
  if (wish === 'reading') return [onceMore[language](prompt), hint, ...looks];
  // Must stay ahead of the check below: once the model was shown, “Is this right?” is answered
  // with it.
  if (support.includes('model')) return [model, ...looks, hint];
  if (wish === 'checking') return [tryFirst[language](hint), ...looks];
  return withHint(hint, looks, support.includes('hint'));
}

export const workbookHelp = {
  knows: (scope: HelpScope) => stepOf(scope) !== undefined,
  answers(asked: HelpQuestion): readonly string[] {
    const { language } = asked.scope;
    const step = stepOf(asked.scope)!;
    const { parts, order = [] } = workbookInteraction(step);
    // The words on the step besides its speech: parts, their choices and the cards to put in
    // order, which not all interactions have.
    const labels = [...parts.flatMap((part) => [part, ...part.choices]), ...order].map((label) => label[language]);
    const { prompt, hint, model } = step.speech;
    return answerKindly(asked, [prompt[language], hint[language], model[language], ...labels], answersTo(step, asked));
  },
};
