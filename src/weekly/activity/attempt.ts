/** What a child does in one activity, from the cover to the saved end. Each move gives the next state. */
import type { WeeklyPhase } from '../weeklyNarration';
import { choiceTrial, emptyChoiceTrial, type ChoiceTrialState } from './choiceTrial';

export interface Attempt {
  phase: WeeklyPhase;
  sessionId: string | null;
  /** Nothing of it is stored. */
  preview: boolean;
  answers: readonly number[];
  question: number;
  /** Which of the little ideas is on show. */
  idea: number;
  selected: number | null;
  correct: boolean;
  trial: ChoiceTrialState;
  help: boolean;
  /** How often the child has asked for a hint and answered, over the whole activity: `useWeeklyObservations` tells the service of each. */
  hintsAsked: number;
  answersGiven: number;
  saved: boolean;
  promptOpen: boolean;
  voice: boolean;
  /** Raised to hear the line again from its start. */
  replay: number;
  mannerAnswer: number | null;
  mannerTurn: 'picture' | 'practice';
  practised: boolean;
}

export const firstAttempt: Attempt = {
  phase: 'intro',
  sessionId: null,
  preview: false,
  answers: [],
  question: 0,
  idea: 0,
  selected: null,
  correct: false,
  trial: emptyChoiceTrial(),
  help: false,
  hintsAsked: 0,
  answersGiven: 0,
  saved: false,
  promptOpen: false,
  voice: false,
  replay: 0,
  mannerAnswer: null,
  mannerTurn: 'picture',
  practised: false,
};

/** The companion speaks the new line from its start. */
const aloud = (state: Attempt): Attempt => ({ ...state, help: false, voice: true, replay: state.replay + 1 });
const unanswered = (state: Attempt): Attempt => ({ ...state, selected: null, correct: false, trial: emptyChoiceTrial() });

export const quiet = (state: Attempt): Attempt => ({ ...state, voice: false });
export const sayAgain = aloud;
export const askHint = (state: Attempt): Attempt => ({ ...state, help: true, hintsAsked: state.hintsAsked + 1, voice: true, replay: state.replay + 1 });

export const showPrayer = (state: Attempt): Attempt => ({ ...state, phase: 'prayer', voice: true });

export const begin = (state: Attempt, sessionId: string | null, preview: boolean): Attempt =>
  aloud({ ...firstAttempt, phase: 'learn', sessionId, preview, replay: state.replay });

export const nextIdea = (state: Attempt): Attempt => ({ ...aloud(state), help: state.help, idea: state.idea + 1 });
export const toQuestions = (state: Attempt): Attempt => ({ ...aloud(unanswered(state)), phase: 'questions', promptOpen: false });

/** Picks a choice that is still to be checked. */
export function pick(state: Attempt, index: number, choices: number): Attempt {
  const trial = choiceTrial(state.trial, { type: 'select', index }, choices);
  return trial === state.trial ? state : { ...quiet(state), help: false, trial };
}

const answerWith = (state: Attempt, index: number, answer: number): Attempt => ({
  ...aloud(state),
  answersGiven: state.answersGiven + 1,
  selected: index,
  correct: index === answer,
});

/** Answers at once with a tap. */
export const choose = (state: Attempt, index: number, answer: number): Attempt => (state.correct ? state : answerWith(state, index, answer));

/** Checks what was picked. */
export function check(state: Attempt, answer: number, choices: number): Attempt {
  const trial = choiceTrial(state.trial, { type: 'submit' }, choices);
  return trial === state.trial || state.correct ? state : answerWith({ ...state, trial }, trial.submitted!, answer);
}

export const tryAgain = (state: Attempt, choices: number): Attempt =>
  state.correct ? state : aloud({ ...state, trial: choiceTrial(state.trial, { type: 'retry' }, choices), selected: null, correct: false });

/** The baskets were checked. */
export const shared = (state: Attempt, fair: boolean, answer: number): Attempt => ({ ...aloud(state), selected: fair ? answer : null, correct: fair });

/** The question's pictures come anew, and with them the question. */
export const pictureAgain = (state: Attempt): Attempt => ({ ...unanswered(state), help: false });

/** A question is left only after its right answer, which is kept. */
export function nextQuestion(state: Attempt, questions: number): Attempt {
  const answers = [...state.answers.slice(0, state.question), state.selected!];
  const next = aloud({ ...unanswered(state), answers });
  return state.question + 1 < questions ? { ...next, question: state.question + 1 } : { ...next, phase: 'away' };
}

export const toKindness = (state: Attempt): Attempt => ({ ...aloud(state), phase: 'kindness', promptOpen: false });
export const chooseManner = (state: Attempt, index: number): Attempt => ({ ...aloud(state), mannerAnswer: index });
export const practise = (state: Attempt): Attempt => ({ ...aloud(state), mannerTurn: 'practice' });
export const toSave = (state: Attempt): Attempt => (state.practised ? state : { ...aloud(state), phase: 'save', practised: true, promptOpen: false });
export const finish = (state: Attempt, saved: boolean): Attempt => ({ ...aloud(state), phase: 'done', saved });
export const togglePrompt = (state: Attempt): Attempt => ({ ...state, promptOpen: !state.promptOpen });

export const progressOf = ({ phase, question }: Attempt, questions: number) =>
  ({ intro: 0, prayer: 0, learn: 0.1, questions: 0.2 + (0.45 * question) / questions, away: 0.7, kindness: 0.85, save: 1, done: 1 })[phase];
