/*
 * Keeps what the app tells about each question of a weekly activity and judges it. The app reads a
 * catalog of the content, posts events that must match that catalog and the child's session, and
 * can ask later whether an event was kept. Every route first passes through `learner`, which
 * yields the child and its logs, one for each class. A receipt is fixed when its event is stored,
 * while the current evaluation in a reply is worked out anew from all events of the trial.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import { weeklyActivity } from '../src/content/weekly/lookups';
import { digestOf } from '../src/weekly/observations/canonicalJson';
import { itemDigests, observedItemId, observedItems } from '../src/weekly/observations/catalog';
import type { ObservationOperationReply, ObservationResult } from '../src/weekly/observations/receipts';
import {
  activityId,
  classLevel,
  LEARNING_OBSERVATION_CAPABILITY,
  OBSERVATION_EVENTS,
  uuid,
  WEEKLY_OBSERVATION_LIMIT,
  wholeNumber,
  type ObservationCatalog,
} from '../src/weekly/observations/records';
import { childOf } from './families';
import { createObservationLog, type ObservationLogs } from './observationLog';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';

export const observationOffer = (enabled: boolean) => ({ schema_version: LEARNING_OBSERVATION_CAPABILITY, enabled, session_scopes: ['weekly'] });

/**
 * Valibot's `object` drops keys that are not listed, so the digest and the kept event cover these
 * fields alone.
 */
const sentEvent = v.object({
  schema_version: v.literal(2),
  event_id: uuid,
  child_id: uuid,
  session_scope: v.literal('weekly'),
  session_id: uuid,
  trial_id: uuid,
  class_level: classLevel,
  activity_id: activityId,
  item_id: v.string(),
  content_edition: v.string(),
  item_revision: v.string(),
  scene_revision: v.string(),
  interaction_seq: wholeNumber(1, WEEKLY_OBSERVATION_LIMIT),
  event_type: v.picklist(OBSERVATION_EVENTS),
  modality: v.picklist(['touch', 'voice_intent', 'parent_report']),
  journal_coverage: v.picklist(['complete', 'partial']),
  payload: v.record(v.string(), v.unknown()),
});
type SentEvent = v.InferOutput<typeof sentEvent>;

/** An event with what was answered to it: the same event gets the same receipt for ever. */
export interface KeptObservation {
  event: SentEvent;
  receipt: ObservationOperationReply['receipt'];
}

/**
 * Filled at the first request for an activity and kept for the life of the process.
 */
const catalogs = new Map<string, ObservationCatalog>();

function catalogOf(id: string) {
  const found = weeklyActivity(id);
  if (!found) return undefined;
  const known = catalogs.get(id);
  if (known) return known;
  const items = observedItems(id, found.activity.questions).map(itemDigests);
  // One edition covers the whole activity: if the digests of a single question change, events that
  // name the old edition are refused for its other questions too.
  const content_edition = digestOf(items);
  const catalog: ObservationCatalog = {
    schema_version: 2,
    content_edition,
    session_scopes: ['weekly'],
    items: items.map((digests, place) => ({ item_id: observedItemId(id, place), activity_id: id, class_level: found.classId, content_edition, ...digests })),
  };
  catalogs.set(id, catalog);
  return catalog;
}

const touched = v.object({ response: v.object({ choice_index: wholeNumber(0, 11) }) });

/**
 * Null means that the payload holds no valid choice, which is not the same as a wrong one. The
 * activity must exist, which the catalog check in the POST route ensures before an event is
 * judged.
 */
function isRight({ activity_id: id, item_id: item, payload }: SentEvent) {
  const asked = weeklyActivity(id)!.activity.questions.find((_, place) => observedItemId(id, place) === item);
  return v.is(touched, payload) ? payload.response.choice_index === asked?.answer : null;
}

/** Up to which event nothing is missing. */
function heldThrough(log: readonly SentEvent[]) {
  // With events 1, 2 and 4 the result is 2; when 3 arrives, it becomes 4. Without event 1 it stays
  // 0.
  const places = new Set(log.map((event) => event.interaction_seq));
  let through = 0;
  while (places.has(through + 1)) through += 1;
  return through;
}

/**
 * The log must already contain the event itself, or its own number would count as a gap. Nothing
 * is stored here, so the same event can be judged again when earlier ones arrive late.
 */
export function evaluate(event: SentEvent, log: readonly SentEvent[]): ObservationResult {
  const answers = event.event_type === 'response_submitted';
  // In a log of 1, 2 and 4, event 2 is resolved and event 4 waits for 3.
  const resolved = event.interaction_seq <= heldThrough(log);
  const before = log.filter((one) => one.interaction_seq < event.interaction_seq);
  const count = (...types: SentEvent['event_type'][]) => before.filter((one) => types.includes(one.event_type)).length;
  // Null stands for "not known yet": an event that is still missing may be the very one that gave
  // help.
  const had = (...types: SentEvent['event_type'][]) => (resolved ? count(...types) > 0 : null);
  const support = {
    hint_requested_before_response: had('hint_requested'),
    hint_presented_before_response: had('hint_presented'),
    model_or_explanation_presented_before_response: had('model_presented', 'explanation_presented'),
    adult_help_reported: had('adult_help_reported'),
  };
  const correct = answers ? isRight(event) : null;
  // Earlier answers are counted by sequence number, not by arrival, and the count stops at 255.
  const prior_response_count = answers && resolved ? Math.min(255, count('response_submitted')) : null;
  // Each flag must be exactly false. A null from an unresolved log therefore withholds the label
  // just as recorded help does.
  const alone = correct === true && prior_response_count === 0 && Object.values(support).every((flag) => flag === false);
  return {
    practice_only: true,
    evaluation_status: resolved ? 'resolved' : 'awaiting_sequence',
    observation_coverage: event.journal_coverage,
    provenance: answers ? 'server_validated_response' : 'client_observed',
    support,
    label: alone && event.journal_coverage === 'complete' ? 'first_response_correct_no_recorded_help' : null,
    correct,
    prior_response_count,
  };
}

/** How each question of a class activity went. */
export function observations({ store, settings, now }: Service) {
  const routes = new Hono();

  // The order decides which refusal a caller sees: sign-in and child come first, then the setting,
  // then the capability header. An absent `observations` is created on the child itself, so logs
  // added later belong to its record.
  const learner = (c: Context) => {
    const child = childOf(signedIn(store, c.req.header('Authorization')).family, c.req.header('X-Tembari-Child'));
    if (!settings.observations) throw new Refusal(503, 'capability_unavailable');
    if (c.req.header('X-Tembari-Capability') !== LEARNING_OBSERVATION_CAPABILITY) throw new Refusal(409, 'capability_required');
    return { child, logs: (child.observations ??= {}) };
  };
  // Searches the logs of all classes, so an event id that was used in one class is also recognised
  // in another.
  const find = (logs: ObservationLogs, id: string) => Object.values(logs).map((log) => log.find(id)).find(Boolean);
  const trialOf = (logs: ObservationLogs, { class_level, trial_id }: SentEvent) => (logs[class_level]?.trial(trial_id) ?? []).map(({ event }) => event);

  const answer = (logs: ObservationLogs, { event, receipt }: KeptObservation): ObservationOperationReply => {
    const log = trialOf(logs, event);
    return { receipt, ack_through_seq: heldThrough(log), current_evaluation: evaluate(event, log) };
  };

  routes.get('/observations/catalog', (c) => {
    const { child } = learner(c);
    const level = v.parse(classLevel, c.req.query('class_level'));
    const id = v.parse(activityId, c.req.query('activity_id'));
    const catalog = catalogOf(id);
    // All items of a catalog carry the class of their activity, so the first one speaks for the
    // rest.
    if (!catalog || catalog.items[0]!.class_level !== level) throw new Refusal(404, 'activity_not_found');
    if (child.classLevel !== level) throw new Refusal(409, 'class_changed');
    return c.json({ activity_id: id, class_level: level, ...catalog });
  });

  routes.post('/events', async (c) => {
    const { child, logs } = learner(c);
    const event = v.parse(sentEvent, await c.req.json());
    const payload_sha256 = digestOf(event);
    const known = find(logs, event.event_id);
    // A repeated event is answered before the session and content checks. The app can thus still
    // get its receipt after the session or the content has changed, but the same id with other
    // content is a conflict.
    if (known) {
      if (known.receipt.payload_sha256 !== payload_sha256) throw new Refusal(409, 'idempotency_conflict');
      return c.json(answer(logs, known));
    }
    const { activity_id: activity, trial_id, content_edition } = event;
    const session = child.weeks?.[event.class_level]?.sessions[activity];
    // Without a session for this activity the lookup gives undefined, which no sent session id
    // equals.
    if (event.child_id !== child.id || session !== event.session_id) throw new Refusal(404, 'session_unavailable');
    const item = catalogOf(activity)?.items.find(({ item_id: id }) => id === event.item_id);
    const same = item && [content_edition, event.item_revision, event.scene_revision].join() === [item.content_edition, item.item_revision, item.scene_revision].join();
    if (!same) throw new Refusal(409, 'content_update_required');
    // The new event joins a copy of the trial's log before it is stored, so that its receipt
    // counts it. A first event numbered 1 is acknowledged through 1.
    const log = [...trialOf(logs, event), event];
    // Two events of a trial may not share a number, since the judgement rests on their order. The
    // comparison by reference leaves out the new event itself.
    if (log.some((one) => one !== event && one.interaction_seq === event.interaction_seq)) throw new Refusal(409, 'sequence_conflict');

    const made: KeptObservation = {
      event,
      receipt: {
        receipt_id: randomUUID(),
        event_id: event.event_id,
        trial_id,
        accepted_content_edition: content_edition,
        payload_sha256,
        ack_through_seq: heldThrough(log),
        committed_at: now().toISOString(),
        result: evaluate(event, log),
      },
    };
    // Nothing is awaited between the lookup of the event id and this line, so two requests in one
    // process cannot both take the same number. The class log is created with its first event.
    (logs[event.class_level] ??= createObservationLog(store.observationFolder)).add(made);
    return c.json(answer(logs, made));
  });

  routes.get('/operations/:event', (c) => {
    const { logs } = learner(c);
    const known = find(logs, c.req.param('event'));
    if (!known) throw new Refusal(404, 'operation_not_found');
    return c.json(answer(logs, known));
  });

  return routes;
}
