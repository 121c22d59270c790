/** No screen shows this yet. One session of building sets: the child’s actions in, unchangeable snapshots out. */
import { frozen } from '../../lib/frozen';
import { validateCheckpoint } from './checkpoint';
import { PACK_HASH } from './pack';
import {
  ATTEMPTS_AT_MOST,
  contentMark,
  countAttempt,
  evaluateSet,
  EVENTS_AT_MOST,
  isScene,
  maxTarget,
  moreSupport,
  PACK_VERSION,
  poolSizeFor,
  sceneOffers,
  summary,
  usualPool,
  type CancelReason,
  type ExploreCheckpoint,
  type ExploreEvidence,
  type ExploreReplayEvent,
  type ExploreReveal,
  type ExploreScope,
  type SceneId,
  type Support,
} from './record';

/**
 * A field left out keeps the present choice, unless the scene is opened anew; then only what is
 * named here counts.
 */
export interface ExploreChoices {
  scene?: string;
  place?: string;
  guest?: string;
  object?: string;
  target?: number;
}

/**
 * What a screen may ask for. isAccepted decides on the present snapshot whether an action can be
 * taken, and apply relies on that decision without checking again.
 */
export type ExploreAction =
  | { kind: 'scene' | 'place' | 'guest'; value: string }
  | { kind: 'object'; value: string; target?: number }
  | { kind: 'choices'; value: ExploreChoices }
  | { kind: 'target' | 'voice_set'; value: number }
  | { kind: 'move'; id: string }
  | { kind: 'hint' | 'show_model' | 'submit' | 'next' | 'finish' };

interface ExploreOptions {
  /** Makes ids that no other has. */
  id: () => string;
  /**
   * Read only for the start of a new session; a restored one keeps its own startedAt.
   */
  now?: () => number;
  restored?: unknown;
}

type Snapshot = Readonly<ExploreCheckpoint>;

/** What is left below the bounds of a record lets every session be closed. */
const evidenceForPlay = 96;
/**
 * One action writes at most three events, as in cancel, trial and hint, and its drawing adds an
 * ack. From 489 events that makes 493, which leaves room for the cancel and end of finish.
 */
const eventsForPlay = 490;

/**
 * Gives a separate record that can be changed, as the snapshot itself is frozen. Going through
 * JSON also drops fields that are undefined, so a record may hold only what JSON can carry.
 */
const copyOf = (record: Snapshot) => JSON.parse(JSON.stringify(record)) as ExploreCheckpoint;
/**
 * Both bounds are included; fractions, NaN and texts fail the integer test.
 */
const within = (value: unknown, from: number, to: number) => Number.isInteger(value) && (value as number) >= from && (value as number) <= to;
const poolOf = ({ poolSize = usualPool }: Snapshot) => poolSize;

/**
 * Varies the quantity with the number of trials that had a valid set. With a limit of 5 it
 * alternates 4, 5, 4; with other limits it goes 1, 2, 3 and round again, so a new session starts
 * at 1.
 */
function defaultTarget(record: Snapshot) {
  const turn = summary(record).opportunities;
  return maxTarget(record) === 5 ? 4 + (turn % 2) : 1 + (turn % 3);
}

const newRecord = (scope: ExploreScope, sessionId: string, startedAt: number): ExploreCheckpoint => ({
  replayEvents: [],
  replayComplete: true,
  schema: 2,
  packVersion: PACK_VERSION,
  packHash: PACK_HASH,
  sessionId,
  scope: { ...scope },
  generation: 1,
  revision: 0,
  startedAt,
  status: 'READY',
  step: 'scene',
  trial: null,
  entities: [],
  evidence: [],
  reveal: null,
  feedback: 'none',
  adultAssisted: false,
});

/** The choices that would hold after this action, or null where they don’t go together. */
function chosen(record: Snapshot, wanted: ExploreChoices) {
  // An empty set of choices and any unknown name are refused, so a misspelt field cannot pass
  // unnoticed.
  const names = Object.keys(wanted);
  if (!names.length || names.some((name) => !['scene', 'place', 'guest', 'object', 'target'].includes(name))) return null;
  const scene = wanted.scene ?? record.scene;
  if (!isScene(scene)) return null;
  // Naming the present scene again opens it only at the scene step, as after next; in the middle
  // of a task it changes nothing.
  const opens = wanted.scene !== undefined && (scene !== record.scene || record.step === 'scene');
  // Place, guest and object of an earlier round are not taken over into a scene that was just
  // opened.
  const kept: ExploreChoices = opens ? {} : record;
  const { place = kept.place, guest = kept.guest, object = kept.object } = wanted;
  const { places, guests, objects } = sceneOffers(scene);
  // A choice still missing is no obstacle: choose then asks for it as the next step.
  const fits = (choice: string | undefined, offered: readonly string[]) => choice === undefined || offered.includes(choice);
  if (!fits(place, places) || !fits(guest, guests) || !fits(object, objects)) return null;
  if (wanted.target !== undefined && !within(wanted.target, 1, maxTarget(record))) return null;
  return { opens, scene, place, guest, object };
}

/**
 * Looks at the snapshot and changes nothing. An action is taken only while READY, so not during a
 * drawing, a pause or the end.
 */
function isAccepted(record: Snapshot, action: ExploreAction): boolean {
  if (record.status !== 'READY') return false;
  // Comes before the bounds below, so that a session whose log or evidence is full can still be
  // finished.
  if (action.kind === 'finish') return true;
  if (record.evidence.length >= evidenceForPlay || record.replayEvents.length >= eventsForPlay) return false;
  const { trial, step, scene } = record;
  // Undefined until a scene is chosen, which makes place, guest and object refused before that.
  const offers = scene && sceneOffers(scene);
  const largest = maxTarget(record);
  const building = trial && !trial.finalized && step === 'build';
  switch (action.kind) {
    case 'scene':
      return isScene(action.value);
    case 'place':
      return !!offers?.places.includes(action.value);
    case 'guest':
      return !!offers?.guests.includes(action.value);
    case 'object':
      return !!offers?.objects.includes(action.value) && (action.target === undefined || within(action.target, 1, largest));
    case 'choices':
      return chosen(record, action.value) !== null;
    case 'target':
      // A finalized trial will do here, so a solved task can be followed by another target without
      // going through next.
      return !!trial && within(action.value, 1, largest);
    case 'voice_set':
      // Zero is allowed and empties the target container; the upper bound is the pool, not the
      // target, so a wrong quantity can be set too.
      return !!building && within(action.value, 0, poolOf(record));
    case 'move':
      return !!trial && !trial.finalized && record.entities.some(({ id, visible, acknowledged }) => id === action.id && visible && acknowledged);
    case 'submit':
    case 'hint':
    case 'show_model':
      // After twenty valid attempts neither another submit nor more help is taken; the child has
      // to change the task or finish.
      return !!building && trial.attempts < ATTEMPTS_AT_MOST;
    case 'next':
      return step === 'celebrate';
    default:
      return true;
  }
}

/** Changes a working copy of the record; every change needs ids of its own. */
function editor(record: ExploreCheckpoint, id: () => string) {
  // The sequence number is the length before the push, so numbers run from 0 without gaps.
  function log(kind: ExploreReplayEvent['kind'], payload: object = {}) {
    // A longer log could not be stored: the session goes on, and says that its log is not whole.
    if (record.replayEvents.length >= EVENTS_AT_MOST) record.replayComplete = false;
    else record.replayEvents.push({ id: id(), seq: record.replayEvents.length, kind, payload });
  }

  // Asks for the whole pool to be drawn again and holds back further actions until each thing is
  // acknowledged. It copies generation and revision, so both must have been raised before it is
  // called.
  function reveal() {
    for (const entity of record.entities) entity.acknowledged = false;
    const { generation, revision, entities } = record;
    record.status = 'APPLYING';
    record.reveal = { id: id(), generation, revision, entityIds: entities.map((entity) => entity.id) };
  }

  // Closes an open trial with invalid evidence, which counts as no attempt. It reads trial, scene
  // and object from the record, so it has to run before these are cleared or replaced. Without an
  // open trial it does nothing, and a solved task is not cancelled afterwards.
  function cancel(reason: CancelReason) {
    const { trial, scene, object } = record;
    if (!trial || trial.finalized || !scene || !object) return;
    // The log says exit where the evidence keeps the reason cancelled.
    log('cancel', { reason: reason === 'cancelled' ? 'exit' : reason });
    record.evidence.push({
      id: id(),
      sessionId: record.sessionId,
      trialId: trial.id,
      revision: record.revision,
      scene,
      object,
      target: trial.target,
      observed: 0,
      modality: trial.modality ?? 'touch',
      kind: trial.kind ?? 'set_construction',
      support: trial.support,
      validity: 'invalid',
      correctness: 'unevaluated',
      firstValid: false,
      reason,
      ...contentMark(record.scope),
    });
  }

  function clearTask() {
    record.trial = null;
    record.entities = [];
  }

  // Replaces any earlier trial by a new one without help or attempts, and puts the whole pool into
  // the source. Callers cancel the old trial first, as its evidence could not be written later.
  function start(target: number) {
    const { object = '', scene } = record;
    delete record.pendingTarget;
    const trial = { id: id(), target, support: 'independent' as const, attempts: 0, firstValidId: null, finalized: false };
    record.trial = trial;
    // Fixed per trial: in class-1 a target of 4 gets five things, and a target of 6 gets ten.
    record.poolSize = poolSizeFor(record.scope, target);
    record.entities = Array.from({ length: record.poolSize }, (_, place) => ({
      id: `${trial.id}/${place}`,
      object,
      container: 'source',
      visible: true,
      acknowledged: false,
    }));
    log('trial', { trialId: trial.id, scene, object, target });
    record.step = 'build';
    reveal();
  }

  function submit() {
    const { trial, scene, object } = record;
    if (!trial || !scene || !object) return;
    log('submit');
    const judged = evaluateSet(record.entities, trial.target, object, poolOf(record));
    // Built before countAttempt changes the trial: support must be the help given before this try,
    // and firstValid needs firstValidId as it was.
    const entry: ExploreEvidence = {
      id: id(),
      sessionId: record.sessionId,
      trialId: trial.id,
      revision: record.revision,
      scene,
      object,
      target: trial.target,
      ...judged,
      modality: trial.modality ?? 'touch',
      kind: trial.kind ?? 'set_construction',
      support: trial.support,
      firstValid: judged.validity === 'valid' && trial.firstValidId === null,
      ...contentMark(record.scope),
    };
    record.evidence.push(entry);
    countAttempt(trial, judged, entry.id);
    // An invalid set counts as no attempt and asks for repair. Otherwise countAttempt has just
    // raised the number, so the first wrong set gives retry, the second point, the third and later
    // ones model.
    if (judged.validity === 'invalid') record.feedback = 'repair';
    else if (trial.finalized) [record.step, record.feedback] = ['celebrate', 'correct'];
    else record.feedback = trial.attempts >= 3 ? 'model' : trial.attempts === 2 ? 'point' : 'retry';
  }

  function help(support: Support) {
    const { trial } = record;
    if (!trial) return;
    // Help never goes down within a trial: a hint after the model leaves it modeled and shows the
    // model again.
    trial.support = moreSupport(trial.support, support);
    record.feedback = trial.support === 'modeled' ? 'model' : 'point';
    log('hint', { level: trial.support });
  }

  return { log, reveal, cancel, clearTask, start, submit, help };
}

type Editor = ReturnType<typeof editor>;

/** A set of choices at once: what stays as it was keeps the help that the child has had. */
function choose(record: ExploreCheckpoint, wanted: ExploreChoices, edit: Editor) {
  // The same check as in isAccepted, repeated here for the values it works out.
  const next = chosen(record, wanted);
  if (!next) return;
  const { opens, scene, place, guest, object } = next;
  const { trial } = record;
  // A quantity kept for an unfinished choice comes before that of the trial; a newly opened scene
  // forgets both.
  const earlier = opens ? undefined : (record.pendingTarget ?? trial?.target);
  const target = wanted.target ?? earlier ?? defaultTarget(record);
  const same = !opens && object === record.object && target === trial?.target;
  // Help is kept only for the same object and quantity. Two apples with a prompt stay prompted
  // when the guest changes, but start independent when the quantity becomes three. A set placed by
  // voice was done for the child and carries over as modeled.
  const carried = same && trial ? (trial.kind === 'voice_directed_set' ? 'modeled' : trial.support) : 'independent';

  // Must come before the assignment below, as the evidence names the old scene and object. Place
  // or guest alone counts as changed_scene, an object without a target as changed_object, and
  // anything with a target as changed_target, unless the scene is opened.
  edit.cancel(opens || (wanted.target === undefined && wanted.object === undefined) ? 'changed_scene' : wanted.target === undefined ? 'changed_object' : 'changed_target');
  Object.assign(record, { scene, place, guest, object, reveal: null });
  edit.clearTask();
  if (place && guest && object) {
    edit.start(target);
    // start always begins independent, so the earlier help is added afterwards; in the log the
    // hint then follows its trial.
    if (carried !== 'independent') edit.help(carried);
    return;
  }
  // Keeps the quantity until the missing choices are made; start removes it.
  record.pendingTarget = target;
  record.step = !place ? 'place' : !guest ? 'guest' : 'object';
}

function apply(record: ExploreCheckpoint, action: ExploreAction, edit: Editor) {
  const { trial } = record;
  switch (action.kind) {
    case 'scene':
      edit.cancel('changed_scene');
      edit.clearTask();
      // Choosing a scene clears all later choices, even when it is the same scene as before.
      for (const name of ['pendingTarget', 'place', 'guest', 'object'] as const) delete record[name];
      record.scene = action.value as SceneId;
      record.step = 'place';
      break;
    case 'place':
    case 'guest': {
      // An open task keeps its quantity when place or guest changes: two apples in the park become
      // two apples in the garden, though as a new trial without the earlier help.
      const target = trial?.target ?? record.pendingTarget ?? defaultTarget(record);
      edit.cancel('changed_scene');
      edit.clearTask();
      record[action.kind] = action.value;
      if (record.place && record.guest && record.object) edit.start(target);
      else record.step = !record.place ? 'place' : !record.guest ? 'guest' : 'object';
      break;
    }
    case 'object': {
      edit.cancel('changed_object');
      // A quantity given with the object wins, then one kept from an unfinished choice, then that
      // of the present trial.
      const target = action.target ?? record.pendingTarget ?? trial?.target ?? defaultTarget(record);
      edit.clearTask();
      record.object = action.value;
      if (record.place && record.guest) return edit.start(target);
      record.pendingTarget = target;
      record.step = record.place ? 'guest' : 'place';
      break;
    }
    case 'choices':
      choose(record, action.value, edit);
      break;
    case 'target':
      edit.cancel('changed_target');
      edit.start(action.value);
      break;
    case 'move': {
      const entity = record.entities.find(({ id }) => id === action.id)!;
      // The place in the pool is the part after the last slash, so an id ending in /4 is logged as
      // 4; the log needs no ids of things.
      edit.log('move', { index: Number(entity.id.slice(entity.id.lastIndexOf('/') + 1)) });
      // The same action takes a thing there and back again.
      entity.container = entity.container === 'source' ? 'target' : 'source';
      edit.reveal();
      break;
    }
    case 'voice_set':
      edit.log('voice_set', { quantity: action.value });
      // The mark stays for the rest of the trial: even if things are moved by hand afterwards, its
      // evidence is no longer independent.
      Object.assign(trial!, { modality: 'voice', kind: 'voice_directed_set' });
      // Sets the quantity outright, whatever was moved before: 2 in a pool of five puts places 0
      // and 1 into the target and the other three back into the source.
      record.entities.forEach((entity, place) => (entity.container = place < action.value ? 'target' : 'source'));
      edit.reveal();
      break;
    case 'hint':
      edit.help('prompted');
      break;
    case 'show_model':
      edit.help('modeled');
      break;
    case 'submit':
      edit.submit();
      break;
    case 'next':
      // The solved trial is already in the evidence. The old choices stay in the record, but
      // chosen ignores them once a scene is picked at this step.
      edit.clearTask();
      record.step = 'scene';
      break;
    case 'finish':
      // Before finalized is set, because cancel passes over a finalized trial and the unfinished
      // task would leave no evidence.
      edit.cancel('cancelled');
      if (trial) trial.finalized = true;
      record.status = 'ENDING';
      edit.log('end');
  }
}

/** A drawing that nobody saw finished is no task. */
function dropUnseenTask(record: ExploreCheckpoint, edit: Editor) {
  // A reveal is present only while a drawing is unfinished; a task that was fully drawn stays as
  // it is.
  if (!record.reveal) return;
  edit.cancel('interrupted_render');
  edit.clearTask();
  record.reveal = null;
  record.step = record.guest ? 'object' : 'scene';
}

/**
 * Holds the session in three closed-over values: the current snapshot, its listeners and the
 * status to return to after a pause. A record that fails validation for this scope is not used,
 * and a new session begins.
 */
export function createExplore(scope: ExploreScope, { id, now = Date.now, restored }: ExploreOptions) {
  const listeners = new Set<() => void>();
  const first = validateCheckpoint(restored, scope);
  // An ended session must not become playable again by being stored and restored, so ENDING is
  // also read from resumeStatus, which a pause writes.
  let resumeTo: 'READY' | 'ENDING' =
    first && (first.status === 'ENDING' || first.status === 'EXITED' || first.resumeStatus === 'ENDING') ? 'ENDING' : 'READY';
  if (first) {
    // A record without this field cannot claim a whole log, so it counts as incomplete.
    first.replayComplete = first.replayComplete === true;
    first.replayEvents ??= [];
    // Raised so that an acknowledgement meant for the session before storing no longer matches.
    first.generation += 1;
    first.status = 'PAUSED';
    dropUnseenTask(first, editor(first, id));
  }
  let snapshot: Snapshot = frozen(first ?? newRecord(scope, id(), now()));

  // The one way to a new snapshot. The work is done on a copy, so if it throws, the old snapshot
  // remains and no listener is told.
  function change(work: (record: ExploreCheckpoint, edit: Editor) => void) {
    const record = copyOf(snapshot);
    work(record, editor(record, id));
    // A choice that was taken back leaves no empty field.
    snapshot = frozen(copyOf(record));
    // Goes over a copy of the listeners, so one that subscribes or unsubscribes while being called
    // does not disturb this round.
    for (const listen of [...listeners]) listen();
  }

  return {
    getSnapshot: () => snapshot,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** False where the action can’t be taken now: nothing changes then. */
    dispatch(action: ExploreAction) {
      if (!isAccepted(snapshot, action)) return false;
      change((record, edit) => {
        // Raised before apply, so that evidence and reveals made by this action carry its
        // revision. Pauses and acknowledgements leave it alone.
        record.revision += 1;
        record.feedback = 'none';
        apply(record, action, edit);
      });
      return true;
    },
    /** The screen has drawn one thing of the pool. */
    acknowledge(seen: ExploreReveal, entityId: string) {
      const { status, reveal, revision, generation } = snapshot;
      // An answer to an older drawing is ignored: the id, revision and generation must all be
      // those of the reveal now waiting.
      const current = status === 'APPLYING' && reveal?.id === seen.id && seen.revision === revision && seen.generation === generation;
      if (!current || !reveal.entityIds.includes(entityId)) return false;
      change((record, edit) => {
        for (const entity of record.entities) entity.acknowledged ||= entity.id === entityId;
        // Until the last thing is drawn only its mark changes; listeners are told each time, but
        // the status stays APPLYING.
        if (!record.entities.every(({ acknowledged }) => acknowledged)) return;
        record.reveal = null;
        record.status = 'READY';
        edit.log('ack');
      });
      return true;
    },
    pause(exit = false) {
      if (snapshot.status === 'EXITED') return;
      // Pausing twice must not record PAUSED as the status to return to, so the earlier value
      // stays.
      if (snapshot.status !== 'PAUSED') resumeTo = snapshot.status === 'ENDING' ? 'ENDING' : 'READY';
      change((record, edit) => {
        dropUnseenTask(record, edit);
        // After finish the log already closes with end. Leaving without finish writes it here.
        if (exit && record.replayEvents.at(-1)?.kind !== 'end') edit.log('end');
        record.generation += 1;
        record.resumeStatus = resumeTo;
        record.status = exit ? 'EXITED' : 'PAUSED';
      });
    },
    resume() {
      // An exited session is not resumed either.
      if (snapshot.status !== 'PAUSED') return;
      change((record, edit) => {
        record.generation += 1;
        record.status = resumeTo;
        record.feedback = 'none';
        // Only an unsolved set is drawn again; after a solved one, or between choices, the session
        // is READY at once.
        const waiting = record.entities.length > 0 && record.step === 'build' && record.trial?.finalized === false;
        if (waiting && resumeTo === 'READY') edit.reveal();
      });
    },
    // Works in any status and is not undone by the store. From then on no success counts as
    // independent, so the largest target may fall.
    markAdultAssisted: () => change((record) => void (record.adultAssisted = true)),
  };
}
export type ExploreStore = ReturnType<typeof createExplore>;
