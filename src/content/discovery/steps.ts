/** What a lesson is while it is played: its steps, what is said at each, and when an answer and the whole of it are right. */
import type { DiscoveryLesson, DiscoveryQuestion, WrittenLesson } from './lesson';

export interface DiscoveryStep {
  kind: 'intro' | 'teach' | 'guide' | 'worked' | 'workshop' | 'question' | 'done';
  /** The place of a teaching step or a question in its list; else 0. */
  index: number;
}

/** The first check of a question, or of the workshop, which counts as the question after the last. */
export interface DiscoveryAttempt {
  question: number;
  correct: boolean;
  helped: boolean;
}

export type Outcome = 'correct' | 'incorrect' | null;

interface Spoken {
  outcome?: Outcome;
  help?: boolean;
  guideIndex?: number;
  workshopFeedback?: string;
  workedRevealed?: boolean;
}

const one = (kind: DiscoveryStep['kind']): DiscoveryStep => ({ kind, index: 0 });

export function discoverySteps({ kind, teaching, questions, guide, worked, workshop }: WrittenLesson): readonly DiscoveryStep[] {
  const asked = questions.map((question, index) => ({ question, step: { kind: 'question', index } as const }));
  const taught = teaching.map((_, index) => ({ kind: 'teach', index }) as const);
  if (kind === 'starter') {
    return [one('intro'), ...asked.flatMap(({ question, step }) => (question.transfer || !taught[step.index] ? [step] : [taught[step.index]!, step])), one('done')];
  }
  return [
    one('intro'),
    ...taught,
    ...(guide?.length ? [one('guide')] : []),
    ...(worked ? [one('worked')] : []),
    ...(workshop ? [one('workshop')] : []),
    ...asked.map(({ step }) => step),
    one('done'),
  ];
}

export function discoverySpeech(lesson: DiscoveryLesson, { kind, index }: DiscoveryStep, { outcome, help, guideIndex = 0, workshopFeedback, workedRevealed }: Spoken = {}): string {
  switch (kind) {
    case 'intro':
      return lesson.intro;
    case 'teach':
      return lesson.teaching[index]?.text ?? '';
    case 'guide': {
      const picture = lesson.guide?.[guideIndex];
      return picture ? `${picture.title} ${picture.text}` : '';
    }
    case 'worked':
      return lesson.worked?.[workedRevealed ? 'revealedText' : 'text'] ?? '';
    case 'workshop':
      return workshopFeedback || (lesson.workshop?.[help ? 'hint' : 'prompt'] ?? '');
    case 'question': {
      const question = lesson.questions[index];
      if (outcome === 'correct') return question?.explanation ?? '';
      return question?.[help || outcome === 'incorrect' ? 'hint' : 'prompt'] ?? '';
    }
    case 'done':
      return lesson.away;
  }
}

/** Right when exactly the right choices are chosen, in whatever order. */
export const discoveryAnswerCorrect = ({ answers }: Pick<DiscoveryQuestion, 'answers'>, chosen: readonly number[]) =>
  chosen.length === answers.length && new Set(chosen).size === chosen.length && chosen.every((place) => answers.includes(place));

export const recordDiscoveryAttempt = (attempts: readonly DiscoveryAttempt[], question: number, correct: boolean, helped: boolean): readonly DiscoveryAttempt[] =>
  attempts.some((attempt) => attempt.question === question) ? attempts : [...attempts, { question, correct, helped }];

/** How much of a lesson is checked: its questions, and the workshop after them. */
export const discoveryItems = ({ questions, workshop }: Pick<DiscoveryLesson, 'questions' | 'workshop'>) => questions.length + (workshop ? 1 : 0);

export function discoveryComplete(lesson: Pick<DiscoveryLesson, 'questions' | 'workshop'>, attempts: readonly DiscoveryAttempt[], solved: readonly number[]) {
  const total = discoveryItems(lesson);
  const items = Array.from({ length: total }, (_, item) => item);
  return total > 0 && attempts.length === total && new Set(solved).size === total && items.every((item) => solved.includes(item) && attempts.some(({ question }) => question === item));
}
