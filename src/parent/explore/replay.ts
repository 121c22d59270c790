/** Plays a sent practice again by the rules that it was played by, so that nobody has to believe what a device says of it. */
import * as v from 'valibot';
import {
  ATTEMPTS_AT_MOST,
  countAttempt,
  evaluateSet,
  EVENTS_AT_MOST,
  isIndependent,
  isScene,
  largestTarget,
  moreSupport,
  poolSizeFor,
  REPLAY_KINDS,
  sceneOffers,
  SUPPORTS,
  type ExploreEntity,
  type ExploreEvidence,
  type ExploreTrial,
} from './record';

/** The only class with an online copy. */
const practised = { classId: 'class-1' } as const;

/**
 * Counts, places and quantities share this rule: 0 is allowed, while negatives, fractions and
 * integers beyond the safe range are not.
 */
const whole = v.pipe(v.number(), v.safeInteger(), v.minValue(0));
/**
 * The final check ties `seq` to the array index, so numbering starts at 0 with no gap, repeat or
 * swap: 0, 1, 2 passes, while 0, 2 fails at place 1. Payloads are still unknown values here;
 * `replayExplore` parses them by the kind of event.
 */
export const sentPractice = v.pipe(
  v.array(v.strictObject({ id: v.pipe(v.string(), v.maxLength(200)), seq: whole, kind: v.picklist(REPLAY_KINDS), payload: v.record(v.string(), v.unknown()) })),
  v.minLength(1),
  v.maxLength(EVENTS_AT_MOST),
  v.check((events) => events.every(({ seq }, place) => seq === place), 'A part of the practice is missing.'),
);

/**
 * `isScene` has to come first: `&&` stops there for an unknown scene, so `sceneOffers` is asked
 * only about scenes that exist.
 */
const newTask = v.pipe(
  v.object({ trialId: v.pipe(v.string(), v.nonEmpty()), scene: v.string(), object: v.string(), target: v.pipe(whole, v.minValue(1)) }),
  v.check(({ scene, object }) => isScene(scene) && sceneOffers(scene).objects.includes(object)),
);
const moved = v.object({ index: whole });
const spoken = v.object({ quantity: whole });
const helped = v.object({ level: v.picklist(SUPPORTS) });

export type ReplayedAttempt = Pick<ExploreEvidence, 'trialId' | 'target' | 'validity' | 'correctness' | 'modality' | 'kind' | 'firstValid' | 'support'>;

/**
 * Throws on any falsy value, including null and undefined. The assertion signature also narrows
 * the type, so callers can use the checked value afterwards without a cast.
 */
function must(holds: unknown): asserts holds {
  if (!holds) throw new Error('This practice could not have been played.');
}

/**
 * Rebuilds the state step by step and returns one entry per submit, in order. One impossible step
 * throws and discards the entire replay, so no partial list comes back. A list without an `end`
 * event is accepted too.
 */
export function replayExplore(events: v.InferOutput<typeof sentPractice>): ReplayedAttempt[] {
  const attempts: ReplayedAttempt[] = [];
  let trial: ExploreTrial | null = null;
  let object = '';
  let pool: ExploreEntity[] = [];
  let ended = false;
  const open = () => {
    must(trial && !trial.finalized);
    return trial;
  };
  /** A child can act on what the screen has drawn. */
  const drawn = () => {
    // `every` holds for an empty pool, so before the first trial it is `open` that refuses the
    // step.
    must(pool.every(({ acknowledged }) => acknowledged));
    return open();
  };
  const draw = (acknowledged: boolean) => pool.forEach((entity) => (entity.acknowledged = acknowledged));

  for (const { id, kind, payload } of events) {
    // Nothing may follow `end`, not even a second `end`.
    must(!ended);
    switch (kind) {
      case 'trial': {
        must(!trial || trial.finalized);
        const task = v.parse(newTask, payload);
        // The limit depends on the independent attempts replayed so far, so a larger target is
        // accepted only after the attempts that earn it.
        must(task.target <= largestTarget(practised.classId, attempts.filter(isIndependent).length));
        ({ object } = task);
        trial = { id: task.trialId, target: task.target, support: 'independent', attempts: 0, firstValidId: null, finalized: false };
        pool = Array.from({ length: poolSizeFor(practised, task.target) }, (_, place) => ({
          id: `${task.trialId}/${place}`,
          object,
          container: 'source',
          visible: true,
          acknowledged: false,
        }));
        break;
      }
      case 'ack':
        open();
        draw(true);
        break;
      case 'move': {
        drawn();
        // An index past the end of the pool gives undefined, which the next line rejects.
        const entity = pool[v.parse(moved, payload).index];
        must(entity);
        entity.container = entity.container === 'source' ? 'target' : 'source';
        // The changed picture has to be acknowledged again before another move, voice set or
        // submit.
        draw(false);
        break;
      }
      case 'voice_set': {
        const { quantity } = v.parse(spoken, payload);
        must(quantity <= pool.length);
        Object.assign(drawn(), { modality: 'voice', kind: 'voice_directed_set' });
        // Places the first `quantity` things in the target and the rest in the source, whatever
        // was moved before. With 3 out of a pool of 5, places 0 to 2 are in the target and 3 and 4
        // in the source.
        pool.forEach((entity, place) => (entity.container = place < quantity ? 'target' : 'source'));
        draw(false);
        break;
      }
      case 'hint': {
        const task = open();
        task.support = moreSupport(task.support, v.parse(helped, payload).level);
        break;
      }
      case 'cancel':
        open().finalized = true;
        break;
      case 'submit': {
        const task = drawn();
        must(task.attempts < ATTEMPTS_AT_MOST);
        const judged = evaluateSet(pool, task.target, object, pool.length);
        const { id: trialId, target, support, firstValidId } = task;
        const touched = { modality: task.modality ?? 'touch', kind: task.kind ?? 'set_construction' } as const;
        // `firstValid` is worked out from the trial as it stood before `countAttempt` receives
        // this attempt. `judged` is spread last, so its fields win over any of the same name.
        attempts.push({ trialId, target, support, firstValid: firstValidId === null, ...touched, ...judged });
        countAttempt(task, judged, id);
        break;
      }
      case 'end':
        ended = true;
    }
  }
  return attempts;
}
