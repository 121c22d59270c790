/** What a child has done in one counting scene, round after round. */
import * as v from 'valibot';
import type { CountingScene } from './scenes';

const three = 3;

const object = v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(three - 1));
const round = v.pipe(v.number(), v.safeInteger(), v.minValue(1));

const storedAttempt = v.looseObject({
  version: v.literal(1),
  placed: v.pipe(
    v.array(object),
    v.check((placed) => new Set(placed).size === placed.length),
  ),
  taps: v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(99)),
  hinted: v.boolean(),
  heard: v.boolean(),
  checked: v.boolean(),
  credited: v.boolean(),
  round,
});
const storedSuccess = v.looseObject({ round, hinted: v.boolean() });

export interface CountingAttempt {
  readonly version: 1;
  /** Which of the three parcels or guests had their turn, in that order. */
  readonly placed: readonly number[];
  /** On the drum. */
  readonly taps: number;
  readonly hinted: boolean;
  /** The child has listened to what is asked, or to the drum. */
  readonly heard: boolean;
  /** This round is over. */
  readonly checked: boolean;
  /** Done right at least once, in whichever round. */
  readonly credited: boolean;
  readonly round: number;
  /** The first round that was done right. */
  readonly firstSuccess?: { readonly round: number; readonly hinted: boolean };
}

export const newAttempt = (): CountingAttempt => ({
  version: 1,
  placed: [],
  taps: 0,
  hinted: false,
  heard: false,
  checked: false,
  credited: false,
  round: 1,
});

export function parseAttempt(value: unknown): CountingAttempt {
  if (value == null) return newAttempt();
  if (!v.is(storedAttempt, value)) throw new Error('Unreadable counting activity');
  const { firstSuccess } = value;
  if (firstSuccess && !(value.credited && v.is(storedSuccess, firstSuccess) && firstSuccess.round <= value.round)) {
    throw new Error('Unreadable counting observation');
  }
  return value as CountingAttempt;
}

export type CountingAction =
  | { type: 'replay' }
  | { type: 'hint' }
  | { type: 'hear' }
  | { type: 'tap' }
  | { type: 'check' }
  | { type: 'place'; target: number };

/** The round is over and was done right. */
const succeed = (attempt: CountingAttempt): CountingAttempt => ({
  ...attempt,
  checked: true,
  credited: true,
  firstSuccess: attempt.firstSuccess || { round: attempt.round, hinted: attempt.hinted },
});

/** The very same record when nothing changes: callers save only what differs. */
export function changeAttempt(attempt: CountingAttempt, scene: CountingScene, action: CountingAction): CountingAttempt {
  const { checked, placed, taps } = attempt;
  if (action.type === 'replay') {
    const { credited, firstSuccess, round } = attempt;
    return checked ? { ...newAttempt(), credited, ...(firstSuccess && { firstSuccess }), round: round + 1 } : attempt;
  }
  if (checked) return attempt;
  switch (action.type) {
    case 'hint':
      return attempt.hinted ? attempt : { ...attempt, hinted: true };
    case 'hear':
      return attempt.heard ? attempt : { ...attempt, heard: true };
    case 'tap':
      return scene === 'drums' && taps < 99 ? { ...attempt, taps: taps + 1 } : attempt;
    case 'check':
      if (scene !== 'drums' || taps === 0) return attempt;
      return taps === three ? succeed(attempt) : { ...attempt, checked: true };
    default: {
      const { target } = action;
      if (scene === 'drums' || !v.is(object, target) || placed.includes(target)) return attempt;
      const next = { ...attempt, placed: [...placed, target] };
      return next.placed.length === three ? succeed(next) : next;
    }
  }
}

/** What to store when an attempt is saved over an earlier one: saves may come late, and none undoes what a child has done. */
export function mergeSavedAttempt(stored: unknown, incoming: CountingAttempt): CountingAttempt {
  const saved = parseAttempt(stored);
  if (saved.round > incoming.round || (saved.round === incoming.round && saved.checked)) return saved;

  const credited = saved.credited || incoming.credited;
  const firstSuccess = saved.firstSuccess || incoming.firstSuccess;
  if (saved.round < incoming.round) return { ...incoming, credited, firstSuccess };

  const placed = [...new Set([...saved.placed, ...incoming.placed])];
  const hinted = saved.hinted || incoming.hinted;
  const done = placed.length === three;
  const success = firstSuccess || (done ? { round: incoming.round, hinted } : undefined);
  return {
    ...incoming,
    placed,
    hinted,
    heard: saved.heard || incoming.heard,
    checked: incoming.checked || done,
    credited: credited || done,
    firstSuccess: success?.round === incoming.round && saved.hinted ? { ...success, hinted: true } : success,
    taps: incoming.checked ? incoming.taps : Math.max(saved.taps, incoming.taps),
  };
}
