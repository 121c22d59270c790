/** What a child does in one lesson, from its cover to its end. Each move gives the next state; one that can’t be changes nothing. */
import type { DiscoveryLesson, DiscoveryQuestion } from '../content/discovery/lesson';
import { discoverySteps, recordDiscoveryAttempt, type DiscoveryAttempt, type DiscoveryStep, type Outcome } from '../content/discovery/steps';
import type { WorkshopSpec, WorkshopState } from '../content/discovery/workshop/spec';
import { TembariWorkshops } from '../content/discovery/workshop/workshops';
import { sharingSpec, type EqualSharingSpec } from '../scenes/equalSharing';

export interface Run {
  /** The place in the list of steps. */
  step: number;
  selected: readonly number[];
  outcome: Outcome;
  /** Help was used on this step. */
  helped: boolean;
  /** The hint is on show. */
  help: boolean;
  attempts: readonly DiscoveryAttempt[];
  solved: readonly number[];
  voice: boolean;
  /** Raised to hear the line again from its start. */
  replay: number;
  guide: number;
  /** The picture guide lies over the question. */
  guideOpen: boolean;
  model: number;
  workshop: WorkshopState | null;
  feedback: string;
  /** The worked example is solved. */
  revealed: boolean;
  film: boolean;
}

/** Explorers open at the picture that shows the idea best. */
const firstModel = 2;

export const firstRun = ({ workshop }: Pick<DiscoveryLesson, 'workshop'>, step = 0): Run => ({
  step,
  selected: [],
  outcome: null,
  helped: false,
  help: false,
  attempts: [],
  solved: [],
  voice: false,
  replay: 0,
  guide: 0,
  guideOpen: false,
  model: firstModel,
  workshop: workshop ? TembariWorkshops.create(workshop) : null,
  feedback: '',
  revealed: false,
  film: false,
});

const aloud = (run: Run): Run => ({ ...run, voice: true, replay: run.replay + 1 });
export const quiet = (run: Run): Run => ({ ...run, voice: false });
export const sayAgain = aloud;

const unjudged = (run: Run): Run => ({ ...run, outcome: null, help: false });

export function choose(run: Run, place: number, { multi }: Pick<DiscoveryQuestion, 'multi'>): Run {
  if (run.outcome === 'correct') return run;
  const { selected } = run;
  const several = selected.includes(place) ? selected.filter((other) => other !== place) : [...selected, place];
  return { ...unjudged(run), selected: multi ? several : [place] };
}

/** Something was moved in the baskets. */
export const moved = (run: Run): Run => quiet(unjudged(run));

/** Only the first check of each item is kept, with the help that came before it. */
export const judge = (run: Run, item: number, correct: boolean, feedback = ''): Run => ({
  ...run,
  attempts: recordDiscoveryAttempt(run.attempts, item, correct, run.helped),
  solved: correct && !run.solved.includes(item) ? [...run.solved, item] : run.solved,
  helped: run.helped || !correct,
  outcome: correct ? 'correct' : 'incorrect',
  help: false,
  feedback,
  replay: run.replay + 1,
});

export const askHint = (run: Run): Run => ({ ...aloud(run), help: true, helped: true });
export const helpHeard = (run: Run): Run => (run.helped ? run : { ...run, helped: true });

export const goOn = (run: Run, steps: readonly DiscoveryStep[]): Run => ({
  ...run,
  step: Math.min(run.step + 1, steps.length - 1),
  selected: [],
  outcome: null,
  helped: false,
  help: false,
  guide: 0,
  model: firstModel,
  feedback: '',
  film: false,
});
export const begin = (run: Run, steps: readonly DiscoveryStep[]): Run => goOn({ ...run, voice: true }, steps);

export const openGuide = (run: Run): Run => ({ ...run, guideOpen: true, guide: 0, helped: true });
export const closeGuide = (run: Run): Run => ({ ...run, guideOpen: false });
export const reveal = (run: Run): Run => ({ ...run, revealed: true });
export const watchFilm = (run: Run): Run => ({ ...quiet(run), film: true });
export const showPhoto = (run: Run): Run => ({ ...run, film: false });

const turned = (place: number, by: number, length: number) => Math.min(Math.max(place + by, 0), Math.max(length - 1, 0));
export const turnGuide = (run: Run, by: number, length: number): Run => ({ ...run, guide: turned(run.guide, by, length) });
export const turnModel = (run: Run, by: number, length: number): Run => ({ ...run, model: turned(run.model, by, length) });

export function build(run: Run, spec: WorkshopSpec, operation: string, option?: number): Run {
  const { workshop, outcome } = run;
  if (!workshop || outcome === 'correct') return run;
  return { ...run, workshop: TembariWorkshops.change(spec, { ...workshop, bowls: [...workshop.bowls] }, operation, option), outcome: null, feedback: '' };
}

/** What the step on the screen is about. */
export function stepOf(lesson: DiscoveryLesson, { step: place, outcome }: Pick<Run, 'step' | 'outcome'>, steps = discoverySteps(lesson)) {
  const step = steps[place] ?? { kind: 'done', index: 0 };
  const question = step.kind === 'question' ? lesson.questions[step.index] : undefined;
  const tried = step.kind === 'question' || step.kind === 'workshop';
  return {
    step,
    question,
    entry: step.kind === 'teach' ? lesson.teaching[step.index] : undefined,
    sharing: sharedIn(question),
    /** The place of what is checked here, among all that is checked. */
    item: step.kind === 'workshop' ? lesson.questions.length : step.index,
    assessing: tried && outcome !== 'correct',
  };
}

/** The things that a question wants shared out, if it does. */
export function sharedIn(question: Pick<DiscoveryQuestion, 'visual'> | undefined): EqualSharingSpec | null {
  for (const part of question?.visual ?? []) {
    if (part.type === 'learning-scene' && part.scene.kind === 'share') return sharingSpec(part.scene);
  }
  return null;
}

export const countTries = ({ attempts }: Pick<Run, 'attempts'>) => {
  const alone = attempts.filter(({ correct, helped }) => correct && !helped).length;
  return { alone, supported: attempts.length - alone };
};
