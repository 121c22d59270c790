/*
 * Makes the starting state of a workshop model and carries out the operations that alter it. The
 * spec's kind picks a table of operations, and the one that is named answers with just the fields
 * that change, or with null when a limit stands in the way. Only the last function writes to the
 * state, by merging that answer into the object it was given.
 */
import { sum } from '../../../lib/sum';
import type { WorkshopSpec, WorkshopState } from './spec';

export const mostCounters = 29;
export const heldByBundles = ({ ones, tens }: WorkshopState) => ones + 10 * tens;
/**
 * Without a number of pieces this is NaN, and comparisons with NaN are false, so no piece can then
 * be coloured.
 */
export const capacity = ({ pieces = NaN, max_wholes = 1 }: WorkshopSpec) => pieces * max_wholes;

export const create = ({ start_ones = 0, start, bowls = 0, start_num = 0, unequal = false }: WorkshopSpec): WorkshopState => ({
  ones: start_ones,
  tens: 0,
  bowls: start ? [...start] : Array.from({ length: bowls }, () => 0),
  parts: start_num,
  equal: !unequal,
  stock: null,
});

type Option = string | number | undefined;
/** What an operation makes of the state, or null where it can't be. */
type Change = (spec: WorkshopSpec, state: WorkshopState, option: Option) => Partial<WorkshopState> | null;
type Changes = Readonly<Record<string, Change>>;

/** Buttons give their place as text. */
const place = (option: Option, places = 0) => {
  // Number('') is 0, so empty text must be caught first or it would mean the first place.
  const number = option === undefined || option === '' ? NaN : Number(option);
  return Number.isInteger(number) && number >= 0 && number < places ? number : null;
};

const withBowl = (by: 1 | -1): Change => ({ bowls: count, total = NaN }, { bowls }, option) => {
  const bowl = place(option, count);
  // The basket is not stored: a counter can be given while the bowls together hold less than the
  // total.
  const possible = bowl !== null && (by > 0 ? sum(bowls) < total : bowls[bowl]! > 0);
  return possible ? { bowls: bowls.map((held, index) => (index === bowl ? held + by : held)) } : null;
};

const bundles: Changes = {
  add: (_, state) => (heldByBundles(state) < mostCounters ? { ones: state.ones + 1 } : null),
  remove: (_, { ones }) => (ones > 0 ? { ones: ones - 1 } : null),
  // Twelve loose ones become one ten and two ones, so the amount held stays the same.
  bundle: (_, { ones, tens }) => (ones >= 10 ? { ones: ones - 10, tens: tens + 1 } : null),
  unbundle: (_, { ones, tens }) => (tens > 0 ? { ones: ones + 10, tens: tens - 1 } : null),
};

const pieces: Changes = {
  part(spec, { parts }, option) {
    const piece = place(option, capacity(spec));
    // Places count from 0 and parts from 1: place 7 colours eight pieces, and choosing it again
    // leaves seven.
    return piece === null ? null : { parts: parts === piece + 1 ? piece : piece + 1 };
  },
  more: (spec, { parts }) => (parts < capacity(spec) ? { parts: parts + 1 } : null),
  less: (_, { parts }) => (parts > 0 ? { parts: parts - 1 } : null),
  equal: () => ({ equal: true }),
  unequal: () => ({ equal: false }),
  stock: (_, __, option) => (option === 'yes' || option === 'no' ? { stock: option } : null),
};

const changes: ReadonlyMap<string, Changes> = new Map(
  Object.entries<Changes>({ bundle: bundles, share: { give: withBowl(1), take: withBowl(-1) }, fraction: pieces, equivalent: pieces, recipe: pieces }),
);

/** Changes the state in place. What can't be done changes nothing. */
export function change(spec: WorkshopSpec, state: WorkshopState, operation: string, option?: string | number): WorkshopState {
  if (operation === 'reset') return Object.assign(state, create(spec));
  const own = changes.get(spec.kind) ?? {};
  // Only a table's own names count, so an inherited one such as toString is no operation.
  // Object.assign skips null, which leaves the state as it was.
  return Object.assign(state, Object.hasOwn(own, operation) ? own[operation]!(spec, state, option) : null);
}
