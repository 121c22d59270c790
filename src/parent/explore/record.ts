/** A session of building sets: its scenes, its record, and what a built set says about the child. */
import type { ClassLevel } from '../../account/profileRules';
import { PACK_HASH, SKILL_ID } from './pack';

/**
 * Written into records and evidence, and hashed together with the scenes, so changing it changes
 * the expected PACK_HASH.
 */
export const PACK_VERSION = 'rupo-three-scenes-draft-2';
export const SKILL_VERSION = 1;

interface Scene {
  objects: readonly [string, string];
  places: readonly [string, string];
  guests: readonly [string, string];
}

/**
 * The literal types give SceneId its names, while satisfies still checks that each scene offers
 * two of everything.
 */
export const SCENES = {
  picnic: { objects: ['banana', 'apple'], places: ['park', 'garden'], guests: ['rabbit', 'bird'] },
  garden: { objects: ['flower', 'stone'], places: ['sunny', 'shady'], guests: ['rabbit', 'bird'] },
  play: { objects: ['block', 'ball'], places: ['build', 'roll'], guests: ['rabbit', 'bird'] },
} as const satisfies Record<string, Scene>;
export type SceneId = keyof typeof SCENES;

/**
 * Looks at own names only: toString is found on every object but is no scene. Values that are not
 * texts fail as well.
 */
export const isScene = (name: unknown): name is SceneId => typeof name === 'string' && Object.hasOwn(SCENES, name);
/** What there is to choose in a scene. */
export const sceneOffers = (scene: SceneId): Scene => SCENES[scene];

/** From the child’s own doing to being shown. */
export const SUPPORTS = ['independent', 'prompted', 'modeled'] as const;
export type Support = (typeof SUPPORTS)[number];
/**
 * Compares places in SUPPORTS, so the order of that list is what makes one support more than
 * another.
 */
export const moreSupport = (one: Support, other: Support) => (SUPPORTS.indexOf(one) < SUPPORTS.indexOf(other) ? other : one);

/**
 * Actions are taken only in READY. APPLYING waits for a drawing, PAUSED for resume, ENDING follows
 * finish, and EXITED is left by neither pause nor resume.
 */
export const STATUSES = ['READY', 'APPLYING', 'PAUSED', 'ENDING', 'EXITED'] as const;
export const STEPS = ['scene', 'place', 'guest', 'object', 'build', 'celebrate'] as const;
export const FEEDBACKS = ['none', 'retry', 'point', 'model', 'correct', 'repair'] as const;
export const REPLAY_KINDS = ['trial', 'ack', 'move', 'voice_set', 'hint', 'cancel', 'submit', 'end'] as const;
export type CancelReason = 'changed_scene' | 'changed_target' | 'changed_object' | 'interrupted_render' | 'cancelled';

export const EVENTS_AT_MOST = 500;
/**
 * Counts valid sets of one trial, right or wrong; invalid ones do not use up a try.
 */
export const ATTEMPTS_AT_MOST = 20;

/** The order of its fields is part of what it is. */
export interface ExploreScope {
  owner: string;
  child: string;
  classId: ClassLevel;
  locale: 'en' | 'hi';
  selectedCompanion: string;
}

export interface ExploreReplayEvent {
  id: string;
  seq: number;
  kind: (typeof REPLAY_KINDS)[number];
  payload: object;
}

export interface ExploreTrial {
  id: string;
  target: number;
  support: Support;
  attempts: number;
  /**
   * The evidence of the first valid set, whether right or wrong. Once set it stays, so a later
   * success cannot pass for a first try.
   */
  firstValidId: string | null;
  /**
   * Set by a right set or by finishing the session; after that nothing can be moved or submitted
   * in this trial.
   */
  finalized: boolean;
  /**
   * Absent until a set is placed by voice; evidence then reads the absence as touch.
   */
  modality?: 'voice';
  kind?: 'voice_directed_set';
}

export interface ExploreEntity {
  id: string;
  object: string;
  container: 'source' | 'target';
  visible: boolean;
  /** The screen has drawn it. */
  acknowledged: boolean;
}

export interface ExploreReveal {
  id: string;
  generation: number;
  revision: number;
  entityIds: string[];
}

export interface SetEvaluation {
  validity: 'valid' | 'invalid';
  correctness: 'correct' | 'incorrect' | 'unevaluated';
  /**
   * Also 0 for an invalid set, so it means a count only together with validity.
   */
  observed: number;
}

export interface ExploreEvidence extends SetEvaluation {
  id: string;
  sessionId: string;
  trialId: string;
  revision: number;
  scene: SceneId;
  object: string;
  target: number;
  modality: 'touch' | 'voice';
  kind: 'set_construction' | 'voice_directed_set';
  support: Support;
  /**
   * True for the first valid set of a trial even if it is wrong; isIndependent asks for
   * correctness separately.
   */
  firstValid: boolean;
  /**
   * Present only on the evidence of a cancelled trial.
   */
  reason?: CancelReason;
  verification: 'local-unverified';
  packVersion: string;
  packHash: string;
  skillId: string;
  skillVersion: number;
}

export interface ExploreCheckpoint {
  replayEvents: ExploreReplayEvent[];
  replayComplete: boolean;
  schema: 2;
  packVersion: string;
  packHash: string;
  sessionId: string;
  scope: ExploreScope;
  /**
   * Raised by each pause, resume and restore, and so separates drawings made before and after an
   * interruption.
   */
  generation: number;
  /**
   * Raised once by each accepted action.
   */
  revision: number;
  startedAt: number;
  status: (typeof STATUSES)[number];
  step: (typeof STEPS)[number];
  trial: ExploreTrial | null;
  entities: ExploreEntity[];
  evidence: ExploreEvidence[];
  reveal: ExploreReveal | null;
  feedback: (typeof FEEDBACKS)[number];
  adultAssisted: boolean;
  poolSize?: number;
  /**
   * The quantity waiting while place, guest or object is still to be chosen.
   */
  pendingTarget?: number;
  scene?: SceneId;
  place?: string;
  guest?: string;
  object?: string;
  resumeStatus?: 'READY' | 'ENDING';
}

export const isPoolSize = (size: number) => [3, 5, 10].includes(size);
export const usualPool = 5;

type Judged = Pick<ExploreEvidence, 'validity' | 'firstValid' | 'kind' | 'correctness' | 'support'>;
/** Right at once, by hand and without help. */
export const isIndependent = ({ validity, firstValid, kind, correctness, support }: Judged) =>
  validity === 'valid' && firstValid && kind === 'set_construction' && correctness === 'correct' && support === 'independent';

/** The largest quantity that a class is asked for after so many independent successes. */
export function largestTarget(classId: string | undefined, successes: number) {
  // The order of these lines matters. Nursery, lkg and class-2 have a fixed limit and return
  // before successes count. Ukg starts at 5 and reaches 10 with four successes; class-1 goes from
  // 3 to 5 with two and to 10 with four. Without a class the limit stops at 5.
  if (classId === 'nursery') return 3;
  if (classId === 'lkg') return 5;
  if (classId === 'class-2') return 10;
  if (classId && successes >= 4) return 10;
  return classId === 'ukg' || successes >= 2 ? 5 : 3;
}

type Practised = Pick<ExploreCheckpoint, 'evidence' | 'adultAssisted'>;
/**
 * Help from an adult cannot be told apart set by set, so it takes away all independent successes
 * of the session.
 */
const independentOf = ({ evidence, adultAssisted }: Practised) => (adultAssisted ? [] : evidence.filter(isIndependent));

/**
 * Worked out anew from the evidence each time, so the limit can also fall within a session.
 */
export const maxTarget = (record: Practised & { scope?: Partial<ExploreScope> }) => largestTarget(record.scope?.classId, independentOf(record).length);

/**
 * Nursery never gets a target above 3, so three things are enough. Elsewhere a target of 5 still
 * fits the pool of five and 6 needs ten; class-2 has ten even for small targets.
 */
export function poolSizeFor({ classId }: Pick<ExploreScope, 'classId'>, target: number) {
  if (classId === 'nursery') return 3;
  return target > 5 || classId === 'class-2' ? 10 : 5;
}

/**
 * For example, class-2 gives RUPO_CLASS_2_SET_01. Only the first hyphen is replaced, which is
 * enough for names with one.
 */
export const skillIdFor = ({ classId }: Pick<ExploreScope, 'classId'>) =>
  classId === 'class-1' ? SKILL_ID : `RUPO_${classId.toUpperCase().replace('-', '_')}_SET_01`;

export const contentMark = (scope: ExploreScope) => ({
  verification: 'local-unverified' as const,
  packVersion: PACK_VERSION,
  packHash: PACK_HASH,
  skillId: skillIdFor(scope),
  skillVersion: SKILL_VERSION,
});

/** Counts the set, if all of it can be seen and is what was asked for. */
export function evaluateSet(entities: readonly ExploreEntity[], target: number, object: string | undefined, poolSize = usualPool): SetEvaluation {
  // The whole pool is checked, not just the things in the target: a missing, doubled, undrawn or
  // foreign thing would make the count mean nothing. An empty id fails too, and so does a target
  // larger than the pool.
  const whole =
    Number.isInteger(target) &&
    target >= 1 &&
    target <= poolSize &&
    isPoolSize(poolSize) &&
    entities.length === poolSize &&
    new Set(entities.map(({ id }) => id)).size === poolSize &&
    entities.every(
      (entity) =>
        entity.id &&
        entity.object === object &&
        entity.visible === true &&
        entity.acknowledged === true &&
        (entity.container === 'source' || entity.container === 'target'),
    );
  if (!whole) return { validity: 'invalid', correctness: 'unevaluated', observed: 0 };
  // With three of five things in the target container and a target of 3 this is correct; with two
  // it is incorrect but still valid, and so a real attempt.
  const observed = entities.filter(({ container }) => container === 'target').length;
  return { validity: 'valid', correctness: observed === target ? 'correct' : 'incorrect', observed };
}

/** What a judged set changes of its task: a wrong one brings help with the next try. */
export function countAttempt(trial: ExploreTrial, { validity, correctness }: SetEvaluation, evidenceId: string) {
  // Leaves attempts, help and firstValidId untouched, so a set that could not be judged costs the
  // child nothing.
  if (validity === 'invalid') return;
  trial.attempts += 1;
  trial.firstValidId ??= evidenceId;
  // Attempts already include this one: the first and second wrong sets lead to prompted, the third
  // to modeled. A right set leaves support as it was when the child built it.
  if (correctness === 'correct') trial.finalized = true;
  else trial.support = moreSupport(trial.support, trial.attempts >= 3 ? 'modeled' : 'prompted');
}

export interface ExploreSummary {
  opportunities: number;
  attempts: number;
  independent: number;
  supported: number;
  quantities: number[];
  scenes: SceneId[];
  demonstrated: boolean;
}

/**
 * Counts only valid sets, so cancelled trials do not appear. One trial solved at the third try
 * gives one opportunity, three attempts, one supported and no independent success.
 */
export function summary(record: Practised): ExploreSummary {
  const valid = record.evidence.filter(({ validity }) => validity === 'valid');
  // Demonstrated needs three of these, spread over two scenes and two quantities: three apples and
  // three blocks in any number are not enough, as the quantity is the same.
  const alone = independentOf(record);
  const different = <T>(values: readonly T[]) => [...new Set(values)];
  const targets = (of: readonly ExploreEvidence[]) => different(of.map(({ target }) => target));
  const scenes = (of: readonly ExploreEvidence[]) => different(of.map(({ scene }) => scene));
  return {
    opportunities: different(valid.map(({ trialId }) => trialId)).length,
    attempts: valid.length,
    independent: alone.length,
    supported: valid.filter(({ correctness, support }) => correctness === 'correct' && (record.adultAssisted || support !== 'independent')).length,
    // As texts: the report has always listed ten before two.
    quantities: targets(valid).sort((one, other) => (String(one) < String(other) ? -1 : 1)),
    scenes: scenes(valid),
    demonstrated: alone.length >= 3 && scenes(alone).length >= 2 && targets(alone).length >= 2,
  };
}
