/** Whether a kept practice can be gone on with, or believed. */
import * as v from 'valibot';
import { isExploreClass, PACK_HASH } from './pack';
import {
  ATTEMPTS_AT_MOST,
  contentMark,
  evaluateSet,
  EVENTS_AT_MOST,
  FEEDBACKS,
  isPoolSize,
  isScene,
  largestTarget,
  PACK_VERSION,
  REPLAY_KINDS,
  sceneOffers,
  STATUSES,
  STEPS,
  SUPPORTS,
  usualPool,
  type ExploreCheckpoint,
  type ExploreEntity,
  type ExploreScope,
  type SceneId,
} from './record';

/**
 * Compared with the length of the JSON text before it is parsed, so an oversized record never
 * reaches the schemas.
 */
const lettersAtMost = 150_000;
const evidenceAtMost = 100;

/**
 * Both bounds are inclusive, and fractions, NaN and infinities fail. Without `to`, the largest
 * safe integer is the upper bound.
 */
const whole = (from: number, to = Number.MAX_SAFE_INTEGER) => v.pipe(v.number(), v.safeInteger(), v.minValue(from), v.maxValue(to));
const filled = v.pipe(v.string(), v.nonEmpty());

const trial = v.object({
  id: filled,
  target: whole(1),
  support: v.picklist(SUPPORTS),
  attempts: whole(0, ATTEMPTS_AT_MOST),
  finalized: v.boolean(),
  firstValidId: v.nullable(v.string()),
});

/**
 * Strict, so an event with an extra key is refused. The `v.object` schemas here tolerate extra
 * keys, and since `v.is` only answers yes or no, those keys stay in the returned copy.
 */
const replayEvent = v.strictObject({
  id: v.string(),
  seq: whole(0),
  kind: v.picklist(REPLAY_KINDS),
  payload: v.custom<object>((payload) => typeof payload === 'object' && payload !== null),
});

/** The largest quantity that a record of the class may speak of. */
const quantityCeiling = (classId: string) => largestTarget(classId, Infinity);

/**
 * Built for each record, because an entry is bounded by the record around it: it must name the
 * same session and can't have a later revision.
 */
function evidenceOf(scope: ExploreScope, { sessionId, revision }: { sessionId: string; revision: number }) {
  const ceiling = quantityCeiling(scope.classId);
  const mark = contentMark(scope);
  // Beyond the shape, the object must be one that the scene offers, and the verdict must agree
  // with the counts. For a target of 3, a valid entry with 3 observed must say 'correct' and one
  // with 2 'incorrect'; an invalid entry must be 'unevaluated' and can't be the first valid one.
  return v.pipe(
    v.object({
      id: filled,
      sessionId: v.literal(sessionId),
      trialId: filled,
      revision: whole(0, revision),
      scene: v.custom<SceneId>(isScene),
      object: v.string(),
      target: whole(1, ceiling),
      observed: whole(0, ceiling),
      validity: v.picklist(['valid', 'invalid']),
      correctness: v.picklist(['correct', 'incorrect', 'unevaluated']),
      modality: v.picklist(['touch', 'voice']),
      kind: v.picklist(['set_construction', 'voice_directed_set']),
      support: v.picklist(SUPPORTS),
      firstValid: v.boolean(),
      verification: v.literal(mark.verification),
      packVersion: v.literal(mark.packVersion),
      packHash: v.literal(mark.packHash),
      skillId: v.literal(mark.skillId),
      skillVersion: v.literal(mark.skillVersion),
    }),
    v.check(({ scene, object }) => sceneOffers(scene).objects.includes(object)),
    v.check(({ validity, correctness, observed, target, firstValid }) =>
      validity === 'valid' ? correctness === (observed === target ? 'correct' : 'incorrect') : correctness === 'unevaluated' && !firstValid,
    ),
  );
}

/**
 * Checks entities and evidence only for their number; `taskFits` and `evidenceOf` judge their
 * contents afterwards.
 */
const checkpointOf = (scope: ExploreScope, pool: number) =>
  v.object({
    schema: v.literal(2),
    packVersion: v.literal(PACK_VERSION),
    packHash: v.literal(PACK_HASH),
    sessionId: filled,
    generation: whole(1),
    revision: whole(0),
    startedAt: v.pipe(v.number(), v.finite()),
    status: v.picklist(STATUSES),
    step: v.picklist(STEPS),
    feedback: v.picklist(FEEDBACKS),
    adultAssisted: v.boolean(),
    resumeStatus: v.optional(v.picklist(['READY', 'ENDING'])),
    pendingTarget: v.optional(whole(1, quantityCeiling(scope.classId))),
    scene: v.optional(v.custom<SceneId>(isScene)),
    trial: v.nullish(trial),
    entities: v.pipe(v.array(v.unknown()), v.maxLength(pool)),
    evidence: v.pipe(v.array(v.unknown()), v.maxLength(evidenceAtMost)),
    replayEvents: v.optional(v.pipe(v.array(replayEvent), v.maxLength(EVENTS_AT_MOST))),
  });

/** Each choice is one of its scene’s, and a step stands on the choices before it. */
function choicesFit({ scene, place, guest, object, step }: ExploreCheckpoint) {
  // The schema does not cover place, guest and object, so this is where they are restricted.
  // Without a scene there are no offers, and any of the three being set makes the record fail.
  const offers = scene && sceneOffers(scene);
  const fits = (choice: string | undefined, offered?: readonly string[]) => choice === undefined || offered?.includes(choice);
  if (!fits(place, offers?.places) || !fits(guest, offers?.guests) || !fits(object, offers?.objects)) return false;
  // Lists what must be chosen before each step. 'build' and 'celebrate' leave out the object
  // because `taskFits` demands a trial there, and a trial demands an object.
  const reached = { scene: [], place: [scene], guest: [scene, place], object: [scene, place, guest], build: [scene, place, guest], celebrate: [scene, place, guest] };
  return reached[step].every(Boolean);
}

function taskFits({ trial: task, object, step, entities }: ExploreCheckpoint, pool: number) {
  if (task && (!object || task.target > pool)) return false;
  // These two steps need the whole pool present, so a record with some entities missing is
  // refused.
  if ((step === 'build' || step === 'celebrate') && (!task || entities.length !== pool)) return false;
  if (!entities.length) return true;
  // Overrides `acknowledged` in copies, so its stored value plays no part in the verdict and the
  // record itself stays unchanged.
  const drawn = entities.map((entity): ExploreEntity => ({ ...entity, acknowledged: true }));
  // Asks only for validity, not correctness: a child's wrong count is still a record worth
  // keeping. Entities without a trial are refused.
  return task ? evaluateSet(drawn, task.target, object, pool).validity === 'valid' : false;
}

/** A copy of the record if it is whole and belongs to this scope, else null. */
export function validateCheckpoint(record: unknown, scope: ExploreScope): ExploreCheckpoint | null {
  try {
    // Going through text gives a copy detached from the caller's object. Undefined has no JSON
    // text, so reading its length throws and ends in null, as a circular object does.
    const text = JSON.stringify(record);
    if (text.length > lettersAtMost || !isExploreClass(scope.classId)) return null;
    const copy = JSON.parse(text) as ExploreCheckpoint;
    // Only a missing `poolSize` gets the usual pool; a stored null goes on to `isPoolSize` as it
    // is.
    const pool = copy.poolSize === undefined ? usualPool : copy.poolSize;
    // The order matters: `&&` stops at the first failure, so the schema has vouched for the fields
    // before `choicesFit`, `taskFits` and `evidenceOf` use them. The scopes are compared as text,
    // so the order of their keys counts too. Evidence ids must be unique, and events must be
    // numbered by their place: 0, 1, 2 passes, while 0, 2 fails.
    const whole =
      isPoolSize(pool) &&
      JSON.stringify(copy.scope) === JSON.stringify(scope) &&
      v.is(checkpointOf(scope, pool), copy) &&
      choicesFit(copy) &&
      taskFits(copy, pool) &&
      v.is(v.array(evidenceOf(scope, copy)), copy.evidence) &&
      new Set(copy.evidence.map(({ id }) => id)).size === copy.evidence.length &&
      (copy.replayEvents ?? []).every(({ seq }, place) => seq === place);
    return whole ? copy : null;
  } catch {
    // What can't even be read is no record.
    return null;
  }
}
