/** What a child's answer shows. It is never a mark: an answer that nobody can read is “uncertain”, and asked for in another way. */
import { PLANT_PART_CHOICES, type InteractionKind, type WorkbookInteractionSpec, type WorkbookPart } from '../../content/workbook/interaction';
import { workbookInteraction } from '../../content/workbook/specs';
import type { WorkbookStep } from '../../content/workbook/steps';
import type { ComponentResult, WorkbookAnswer, WorkbookComponentResult, WorkbookInterpretation } from './answer';
import { judgeWaterPath } from './waterPath';

/**
 * What a single judge returns. Only the result is required; interpretWorkbookAction fills in “tap”
 * and an empty component list and adds the flags that don't depend on the kind.
 */
interface Judgement {
  result: WorkbookInterpretation['result'];
  /** “tap” where it is left out. */
  mode?: WorkbookInterpretation['mode'];
  components?: readonly WorkbookComponentResult[];
}

/** An answer that was kept or sent may hold anything. */
type Judge = (answer: { readonly [Field in keyof WorkbookAnswer]?: unknown }, spec: WorkbookInteractionSpec) => Judgement;

/**
 * Whatever isn't an array becomes an empty list, so the judges treat a malformed field like one
 * that was never filled in.
 */
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);
/**
 * Reads the choices for one named question. A missing or null values object and an unknown name
 * both end as an empty list; the entries themselves are still unchecked.
 */
const chosen = (values: unknown, name: string) => listOf((values as Record<string, unknown> | null | undefined)?.[name]);
/**
 * Compares place by place, so the same entries in another order are not the same.
 */
const isSame = (one: readonly unknown[], other: readonly unknown[]) => one.length === other.length && one.every((entry, place) => entry === other[place]);
const right = (isRight: boolean): ComponentResult => (isRight ? 'target' : 'not_yet');

/**
 * Without min and max the number of choices must equal the number of correct ones. With two
 * correct ids, one right choice alone is “not_yet”; a lower min would let it pass.
 */
const judgePart = ({ choices, correct, min = correct.length, max = correct.length }: WorkbookPart, ids: readonly unknown[]): ComponentResult => {
  // No choice, or an entry that isn't text, is unreadable and must not count as wrong.
  if (ids.length === 0 || ids.some((id) => typeof id !== 'string')) return 'uncertain';
  const known = ids.every((id) => choices.some((choice) => choice.id === id) && correct.includes(id as string));
  // The Set catches repeats: ['tu', 'tu'] has length 2 but only one distinct entry, so a doubled
  // choice can't stand in for a second one.
  return right(known && new Set(ids).size === ids.length && ids.length >= min && ids.length <= max);
};

/**
 * A wrong first part and an unanswered second one give “uncertain” overall, while the components
 * still show “not_yet” and “uncertain” separately.
 */
const judgeParts: Judge = ({ values }, { parts }) => {
  const components = parts.map((part) => ({ id: part.id, result: judgePart(part, chosen(values, part.id)) }));
  const results = components.map(({ result }) => result);
  // What isn't answered yet outweighs what is wrong.
  return { result: results.includes('uncertain') ? 'uncertain' : right(results.every((result) => result === 'target')), components };
};

const foldLines = ['vertical', 'horizontal'];
/** As with a drawn line, the leaves are right, too: the stem's upper half lies among them. */
const waterWays = [['roots', 'stem'], ['roots', 'leaves']];

const judges: Readonly<Record<InteractionKind, Judge>> = {
  parts: judgeParts,
  build: judgeParts,

  // A choice that isn't on the list is unreadable. “not-sure” is a listed choice, so it gives
  // “not_yet” where roots are asked for, and “target” in an unscored step, where each listed
  // choice will do.
  plant({ part }, { unscored }) {
    if (!PLANT_PART_CHOICES.some(({ id }) => id === part)) return { result: 'uncertain', mode: 'point' };
    return { result: right(unscored || part === 'roots'), mode: 'point' };
  },

  // Pointing wins over drawing when both are present. An empty pointSequence counts as present,
  // too, and gives “not_yet” without a look at the path.
  trace({ pointSequence, path }) {
    if (pointSequence) return { result: right(waterWays.some((way) => isSame(listOf(pointSequence), way))), mode: 'point' };
    return { result: judgeWaterPath(path), mode: 'draw' };
  },

  // An empty list is “uncertain”; a list that is only partly filled is compared as it stands and
  // gives “not_yet”.
  order({ order }, { correctOrder = [] }) {
    const cards = listOf(order);
    return { result: cards.length === 0 ? 'uncertain' : right(isSame(cards, correctOrder)) };
  },

  // The groups are judged before the total. [0, 0, 0, 0] with total 4 is “not_yet” because one mat
  // stays empty; [0, 1, 0, 1] without a total is “uncertain”, as the sharing is right and only the
  // number is open.
  allocation({ allocation, values }) {
    const mats = listOf(allocation);
    const [total] = chosen(values, 'total');
    const bothUsed = mats.length === 4 && mats.includes(0) && mats.includes(1);
    const counted = total === undefined ? 'uncertain' : right(total === '4');
    const shared = bothUsed && mats.every((mat) => mat === 0 || mat === 1);
    return {
      result: !Array.isArray(allocation) ? 'uncertain' : shared ? counted : 'not_yet',
      components: [
        { id: 'two-groups', result: right(bothUsed) },
        { id: 'total', result: counted },
      ],
    };
  },

  // As many toys as possible must have a place of their own. With three toys and two places, [0,
  // 1, -1] is right: two places are used, which is the smaller of 3 and 2. [0, 0, -1] repeats a
  // place, and [0, -1, -1] leaves one free.
  pairing({ pairing }, { pairCounts: [toys, places] = [0, 0] }) {
    const given = listOf(pairing);
    if (!Array.isArray(pairing) || given.length !== toys) return { result: 'uncertain' };
    const known = given.every((place) => Number.isInteger(place) && (place as number) >= -1 && (place as number) < places);
    const used = given.filter((place) => place !== -1);
    return { result: right(known && new Set(used).size === used.length && used.length === Math.min(toys, places)) };
  },

  'fold-observe'({ values, opened }, { stepId, predictionFirst }) {
    // The prediction is never right or wrong: any fold line or “not-sure” makes it “target”, which
    // here means that a guess was given.
    const [prediction] = chosen(values, 'prediction');
    const [crease] = chosen(values, 'crease');
    const guessed = [...foldLines, 'not-sure'].includes(prediction as string);
    const guess: WorkbookComponentResult = { id: 'prediction', result: guessed ? 'target' : 'uncertain', unscored: true };
    // Here the sheet stays folded: there is no crease to see yet.
    if (stepId.endsWith('S01')) return { result: guess.result, components: [guess] };

    // The crease counts only after the sheet was opened and, where a prediction comes first, only
    // if one was made. Otherwise it stays “uncertain”, even if the crease named is the right one.
    const looked = opened === true && foldLines.includes(crease as string) && (guessed || !predictionFirst);
    // The end of the step id decides which crease is expected, so renaming a step changes how it
    // is judged.
    const result = looked ? right(crease === (stepId.endsWith('S03') ? 'horizontal' : 'vertical')) : 'uncertain';
    return { result, components: [...(predictionFirst ? [guess] : []), { id: 'observed-crease', result }] };
  },

  construct({ order, values }) {
    const [position] = chosen(values, 'position');
    const shapes = listOf(order);
    // One shape or no position means unfinished, not wrong; with both given, square must come
    // before star.
    if (shapes.length !== 2 || position === undefined) return { result: 'uncertain' };
    return { result: right(isSame(shapes, ['square', 'star']) && position === 'above') };
  },

  observation({ observation, observed, parentConfirmed, values }, { stepId }) {
    const [feature] = chosen(values, 'feature');
    const known = ['leaf', 'stem', 'colour', 'notseen'].includes(feature as string);
    // A picture can be looked at on the spot, but a real plant needs the parent's confirmation,
    // and strictly the value true.
    const looked = observation === 'picture' || (observation === 'real' && parentConfirmed === true);
    // “notseen” is an honest answer with a result of its own and goes before the check of
    // observed, which may then be false.
    const seen = !known || !looked ? 'uncertain' : feature === 'notseen' ? 'unobserved' : observed === true ? 'target' : 'uncertain';
    const components: WorkbookComponentResult[] = [{ id: 'visible-feature', result: seen === 'target' ? 'target' : 'uncertain', unscored: true }];
    if (!stepId.endsWith('S02')) return { result: seen, mode: 'point', components };

    const [visible] = chosen(values, 'visible');
    const [hidden] = chosen(values, 'hidden');
    const told = visible === undefined || hidden === undefined ? 'uncertain' : right(visible === 'seen' && hidden === 'learned');
    // Telling seen from learned decides only once something was seen; otherwise “unobserved” or
    // “uncertain” stays the result, while the second component still reports what was told.
    return { result: seen === 'target' ? told : seen, mode: 'point', components: [...components, { id: 'seen-versus-learned', result: told }] };
  },
};

/**
 * Throws if the step has no spec. Any answer that isn't an object, null included, is read as an
 * empty one.
 */
export function interpretWorkbookAction(step: Pick<WorkbookStep, 'id' | 'activityId' | 'setup'>, answer?: WorkbookAnswer): WorkbookInterpretation {
  const spec = workbookInteraction(step);
  const given = typeof answer === 'object' && answer !== null ? answer : {};
  const { result, mode = 'tap', components = [] } = judges[spec.kind](given, spec);
  // An observation is unscored as a whole, yet its components are starred one by one:
  // “seen-versus-learned” stays scored unless the spec itself is unscored.
  const observed = spec.kind === 'observation';
  return {
    result,
    mode,
    unscored: spec.unscored || observed,
    parentReported: observed && given.observation === 'real' && given.parentConfirmed === true,
    components: spec.unscored ? components.map((component) => ({ ...component, unscored: true })) : components,
  };
}
