/*
 * Judges a model against its spec and words the feedback for the child. One judge serves bundles,
 * one shares, and one the three kinds made of coloured pieces. Each runs its checks in a fixed
 * order and stops at the first that fails, so a later message can take the earlier checks as
 * passed. The result carries a copy of the state that was judged.
 */
import { sum } from '../../../lib/sum';
import { heldByBundles } from './change';
import type { WorkshopEvaluation, WorkshopSpec, WorkshopState } from './spec';

type Judgement = Omit<WorkshopEvaluation, 'response'>;

const right = (feedback: string): Judgement => ({ correct: true, feedback, misconception: '', ready: true });
const wrong = (misconception: WorkshopEvaluation['misconception'], feedback: string): Judgement => ({ correct: false, feedback, misconception, ready: true });

function bundle({ target }: WorkshopSpec, state: WorkshopState): Judgement {
  const amount = heldByBundles(state);
  // The amount comes before the bundling, because the last message says that the amount is right.
  if (amount !== target) return wrong('number-total', `Count your bundle as ten, then count the loose ones. Your model holds ${amount}. Compare it with the parcel in the question.`);
  // For a target of 13, one ten and three ones pass, while thirteen loose ones fall through to the
  // exchange message.
  if (state.tens === 1 && state.ones < 10) return right(`One ten and ${state.ones} ones make ${target}. Unfolding the bundle would keep the same total.`);
  return wrong('ten-exchange', 'The amount is right. Now put ten loose counters into one bundle. Bundling changes how we see the amount, not how many there are.');
}

function share({ total = 0, bowls: count }: WorkshopSpec, { bowls }: WorkshopState): Judgement {
  const given = sum(bowls);
  if (given !== total) return wrong('unshared-objects', `There are ${total - given} counters still in the basket. Give everyone a turn, then compare the bowls.`);
  const [each] = bowls;
  // Comparing with the first bowl is enough: if all match it, they match each other.
  if (bowls.every((held) => held === each)) return right(`Each bowl has ${each}. ${count} equal groups of ${each} make ${total}.`);
  return wrong('unequal-groups', `One bowl has ${Math.max(...bowls)} and another has ${Math.min(...bowls)}. Take a counter back from a fuller bowl, then give it to a bowl with fewer.`);
}

/** Whether so many pieces are the amount asked for, as 5 of 10 are one half. */
export const isAmount = ({ pieces = NaN, target_num = NaN, target_den = NaN }: WorkshopSpec, parts: number) => parts * target_den === target_num * pieces;

function colour(spec: WorkshopSpec, { parts, equal, stock: answer }: WorkshopState): Judgement {
  const { kind, pieces, target_num = NaN, target_den, stock } = spec;
  const equivalent = kind === 'equivalent';
  // Equal size is checked first, since a count of unequal pieces says nothing about the fraction.
  if (!equal) return wrong('unequal-parts', 'Count alone is not enough. Fraction pieces need equal sizes. Choose an equal cut and compare the parts.');
  // The amounts are compared by cross-multiplying, which avoids rounding: 5 of 10 pieces against
  // 1/2 gives 5 × 2 = 1 × 10. A missing number is NaN and never matches.
  if (!isAmount(spec, parts)) {
    return wrong(
      'fraction-amount',
      equivalent
        ? 'Line up the wholes. Compare the coloured endpoints, not just the number of pieces.'
        : `Each piece is 1/${pieces}. Keep its size the same as you count the coloured pieces. Check the amount asked for.`,
    );
  }
  const made = equivalent ? `${parts}/${pieces} and ${target_num}/${target_den} reach the same point on equal wholes.` : `Your ${parts} pieces of 1/${pieces} make the requested amount.`;
  // A spec may leave the stock out or set it to null; either way there is no jar to ask about. A
  // stock of 0 still asks.
  if (typeof stock !== 'number') return right(made);
  // Not a mistake but an unfinished answer, hence the empty misconception and ready set to false.
  if (answer === null) return { ...wrong('', 'Your model is ready. Now decide whether the jar holds enough.'), ready: false };
  // The >= binds tighter than the ===, so this asks whether the child's yes or no agrees with the
  // comparison. With a stock of 2 and a target of 3, “no” is right.
  if ((answer === 'yes') === stock >= target_num) return right(equivalent ? made : `${made} You also compared it with the jar.`);
  return wrong('quantity-comparison', `Compare your model with the jar’s ${stock}/${pieces} cup. Use the same-size pieces to see which amount is larger.`);
}

export function evaluate(spec: WorkshopSpec, state: WorkshopState): WorkshopEvaluation {
  const judge = spec.kind === 'bundle' ? bundle : spec.kind === 'share' ? share : colour;
  // Later operations write to the same state object, so the response takes its own object and its
  // own list of bowls.
  return { ...judge(spec, state), response: { ...state, bowls: [...state.bowls] } };
}
