/** Where a child stopped in a lesson, and whether such a record can still be true. */
import * as v from 'valibot';
import type { DiscoveryLesson } from '../content/discovery/lesson';
import { discoveryAnswerCorrect, discoveryItems, type DiscoveryAttempt, type DiscoveryStep, type Outcome } from '../content/discovery/steps';
import { isAmount } from '../content/discovery/workshop/evaluate';
import { TembariWorkshops } from '../content/discovery/workshop/workshops';
import { emptySharing, evaluateSharing, normalizeSharing, type EqualSharingSpec, type Placements } from '../scenes/equalSharing';
import { firstRun, stepOf, type Run } from './run';

/**
 * The part of a run that outlives the screen. Voice, replay, film, feedback and whether the guide
 * is open are left out, and of the workshop just its parts are kept.
 */
export interface DiscoveryDraft {
  revision: 1;
  /**
   * Has to equal the version of the lesson, because the numbers below point into its lists and
   * could mean something else after a change.
   */
  lessonVersion: number;
  /**
   * Place in the list of steps, not the number of a question.
   */
  index: number;
  selected: readonly number[];
  outcome: Outcome;
  helped: boolean;
  help: boolean;
  attempts: readonly DiscoveryAttempt[];
  solved: readonly number[];
  guideIndex: number;
  modelIndex: number;
  /**
   * Zero where the lesson has no workshop.
   */
  parts: number;
  workedRevealed: boolean;
  /** For each thing that is shared out its basket; null while it is on the tray. */
  sharing?: Placements;
}

const whole = v.pipe(v.number(), v.integer(), v.minValue(0));
/**
 * Refuses a number that occurs twice: [1, 1] makes a set of 1 against a length of 2.
 */
const different = v.pipe(
  v.array(whole),
  v.check((numbers) => new Set(numbers).size === numbers.length),
);

/**
 * Checks form and simple ranges without knowing the lesson. Unknown keys are dropped, a missing
 * outcome becomes null, and an item may have one attempt at most. The baskets stay unknown here,
 * as their form depends on what the step shares out.
 */
const record = v.object({
  revision: v.literal(1),
  lessonVersion: whole,
  index: whole,
  selected: different,
  outcome: v.nullish(v.picklist(['correct', 'incorrect']), null),
  helped: v.boolean(),
  help: v.boolean(),
  attempts: v.pipe(
    v.array(v.object({ question: whole, correct: v.boolean(), helped: v.boolean() })),
    v.check((attempts) => new Set(attempts.map(({ question }) => question)).size === attempts.length),
  ),
  solved: different,
  guideIndex: whole,
  modelIndex: v.pipe(whole, v.maxValue(7)),
  parts: whole,
  workedRevealed: v.boolean(),
  sharing: v.optional(v.unknown()),
});
type Parsed = Omit<v.InferOutput<typeof record>, 'sharing'>;

/**
 * Checks the numbers against this lesson. Guide picture 0 passes even without a guide, parts must
 * be 0 without a workshop, and choices must be empty on a step that has no question. A solved item
 * needs an attempt, and the last step needs all items solved.
 */
function fits(draft: Parsed, lesson: DiscoveryLesson, steps: readonly DiscoveryStep[]) {
  const { guide = [], workshop, version } = lesson;
  const total = discoveryItems(lesson);
  // The outcome affects just the assessing flag, which is not used here, so null will do.
  const { step, question } = stepOf(lesson, { step: draft.index, outcome: null }, steps);
  const attempted = draft.attempts.map((attempt) => attempt.question);
  return (
    draft.lessonVersion === version &&
    draft.index < steps.length &&
    draft.guideIndex <= Math.max(0, guide.length - 1) &&
    draft.parts <= (workshop ? (workshop.pieces ?? 0) * (workshop.max_wholes ?? 1) : 0) &&
    [...draft.solved, ...attempted].every((item) => item < total) &&
    draft.solved.every((item) => attempted.includes(item)) &&
    draft.selected.every((place) => place < (question?.choices.length ?? 0)) &&
    (step.kind !== 'done' || draft.solved.length === total)
  );
}

/** Whether what the record says about its step agrees with what was done there. */
function judgedRight(draft: Parsed, lesson: DiscoveryLesson, steps: readonly DiscoveryStep[], shares: { spec: EqualSharingSpec; placements: Placements } | null) {
  const { outcome, parts, selected, attempts, solved } = draft;
  // Without a verdict there is nothing that could disagree.
  if (outcome === null) return true;
  const { step, question, item } = stepOf(lesson, { step: draft.index, outcome }, steps);
  if (step.kind !== 'question' && step.kind !== 'workshop') return false;
  const shared = shares && evaluateSharing(shares.spec, shares.placements);
  // Things still on the tray can’t have been judged, so a verdict on them makes the record
  // impossible.
  if (shared && !shared.complete) return false;
  // The baskets come first because a sharing step is a question too, and its choices are empty.
  // With no question left, the step is the workshop.
  const correct = shared ? shared.correct : question ? discoveryAnswerCorrect(question, selected) : isAmount(lesson.workshop!, parts);
  // The answer is judged afresh and must match the stored verdict. The attempt itself may say
  // incorrect beside a right outcome, since it keeps the first try; a right outcome also needs the
  // item among the solved ones.
  return correct === (outcome === 'correct') && attempts.some((attempt) => attempt.question === item) && (!correct || solved.includes(item));
}

/** A clean copy of a record that is a possible place in this lesson. One that isn’t counts as none: nothing of it is repaired. */
export function normalizeDiscoveryDraft(value: unknown, lesson: DiscoveryLesson, steps: readonly DiscoveryStep[]): DiscoveryDraft | null {
  const parsed = v.safeParse(record, value);
  if (!parsed.success) return null;
  const { sharing, ...draft } = parsed.output;
  // Must come before judgedRight, which relies on the step and its choices being in range.
  if (!fits(draft, lesson, steps)) return null;
  const { sharing: spec } = stepOf(lesson, { step: draft.index, outcome: null }, steps);
  // Absent baskets mean that nothing was moved yet; baskets that are present have to suit the
  // spec.
  const placements = spec && (sharing === undefined ? emptySharing(spec) : normalizeSharing(spec, sharing));
  // A sharing step may have no choices, and any other step may have no baskets.
  if (spec ? !placements || draft.selected.length > 0 : sharing !== undefined) return null;
  if (!judgedRight(draft, lesson, steps, spec && placements && { spec, placements })) return null;
  return placements ? { ...draft, sharing: placements } : draft;
}

/**
 * Baskets live outside the run, so the caller passes them in. Without them the key is left out
 * altogether, not set to undefined.
 */
export const draftOf = (run: Run, { version }: DiscoveryLesson, sharing?: Placements): DiscoveryDraft => ({
  revision: 1,
  lessonVersion: version,
  index: run.step,
  selected: run.selected,
  outcome: run.outcome,
  helped: run.helped,
  help: run.help,
  attempts: run.attempts,
  solved: run.solved,
  guideIndex: run.guide,
  modelIndex: run.model,
  parts: run.workshop?.parts ?? 0,
  workedRevealed: run.revealed,
  ...(sharing && { sharing }),
});

/** The lesson as it was left. */
export function resumedRun(draft: DiscoveryDraft, lesson: DiscoveryLesson): Run {
  const { workshop: spec } = lesson;
  // Gives what the record lacks its starting value, so the voice is off and the guide is closed.
  const first = firstRun(lesson, draft.index);
  // Starts from a newly created workshop and puts just the saved parts into it.
  const workshop = first.workshop && { ...first.workshop, parts: draft.parts };
  const { selected, outcome, helped, help, attempts, solved } = draft;
  // The feedback text is not stored, so where there is a verdict it is worked out again from the
  // parts.
  return {
    ...first,
    ...{ selected, outcome, helped, help, attempts, solved, workshop },
    guide: draft.guideIndex,
    model: draft.modelIndex,
    revealed: draft.workedRevealed,
    feedback: spec && workshop && outcome ? TembariWorkshops.evaluate(spec, workshop).feedback : '',
  };
}
