/** The log of one question: what happened at it, in order, and what the service has confirmed. */
import * as v from 'valibot';
import { frozen } from '../../lib/frozen';
import { createQueue } from '../../lib/ownedQueue';
import { parseObservationReceipt, type ObservationReceipt } from './receipts';
import { boundedId, cause, delivery, LEARNING_OBSERVATION_CAPABILITY, reporter, uuid as uuidText, wholeNumber, type ObservationEvent, type ObservedItem } from './records';

export type TrialIdentity = Omit<ObservedItem, 'trial_id'> & { trial_id?: string };

export interface TrialOptions {
  /** What this app and the service each can do. */
  capability: () => { client: readonly string[]; server: readonly string[] };
  uuid: () => string;
  isCurrent?: () => boolean;
  transport?: (event: ObservationEvent, signal: AbortSignal) => Promise<unknown>;
  /** Milliseconds since 1970. */
  now?: () => number;
  journal?: (event: ObservationEvent) => unknown;
}

export interface PresentationDetails {
  presentation_id?: string;
  hint_revision: string;
  text_sha256: string;
  delivery: v.InferOutput<typeof delivery>;
  cause: v.InferOutput<typeof cause>;
}

export interface ActivityCompletionFlags {
  required_answers_complete: boolean;
  away_acknowledged: boolean;
  manner_acknowledged: boolean;
}

type Response = { choice_index: number } | { intent_id: string };

const mostEvents = 1000;
const latestTime = 8.64e15;
const never = new AbortController().signal;

const choice = v.strictObject({ choice_index: wholeNumber(0, 99) });
const intent = v.strictObject({ intent_id: v.unknown() });
const intentId = v.pipe(v.string(), v.regex(/^[^\u0000-\u001f\u007f]{1,80}$/));
const digestText = v.pipe(v.string(), v.regex(/^[0-9a-f]{64}$/i));

function must(valid: boolean, message: string): asserts valid {
  if (!valid) throw new Error(message);
}

function named(id: unknown, what: string) {
  must(v.is(boundedId, id), `Invalid observation ${what}`);
  return id;
}

const same = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

export function createObservationTrial(given: TrialIdentity, { capability, uuid, isCurrent = () => true, transport, now, journal }: TrialOptions) {
  const freshId = () => {
    const id = uuid();
    must(v.is(uuidText, id), 'Invalid observation event UUID');
    return id;
  };
  const identity: ObservedItem = {
    session_id: named(given.session_id, 'session ID'),
    trial_id: given.trial_id ? named(given.trial_id, 'trial ID') : freshId(),
    activity_id: named(given.activity_id, 'activity ID'),
    item_id: named(given.item_id, 'item ID'),
    content_edition: named(given.content_edition, 'content edition'),
    item_revision: named(given.item_revision, 'item revision'),
    scene_revision: named(given.scene_revision, 'scene revision'),
  };

  const events: ObservationEvent[] = [];
  const receipts = new Map<string, ObservationReceipt>();
  const keyed = new Map<string, ObservationEvent>();
  const sending = new Set<AbortController>();
  const enqueue = createQueue();
  let active = true;
  let partial = false;
  let journaled: Promise<unknown> = Promise.resolve();

  const live = () => active && isCurrent();
  const enabled = () => Object.values(capability()).every((able) => able.includes(LEARNING_OBSERVATION_CAPABILITY));
  const open = (signal: AbortSignal) => live() && enabled() && !signal.aborted;

  type News = Pick<ObservationEvent, 'event_type' | 'payload' | 'modality'>;

  /** What bears a key happens once: told again, it is the same event. */
  function record(news: News, key?: string): ObservationEvent | null {
    if (!live()) return null;
    if (!enabled() || events.length >= mostEvents) {
      partial = true;
      return null;
    }
    const earlier = key === undefined ? undefined : keyed.get(key);
    if (earlier) {
      const { event_type, payload, modality } = earlier;
      must(same([event_type, payload, modality], [news.event_type, news.payload, news.modality]), 'Observation presentation identity conflict');
      return earlier;
    }
    const event_id = freshId();
    must(!events.some((event) => event.event_id === event_id), 'Observation UUID reused');
    const time = now?.();
    must(time === undefined || (time >= 0 && time <= latestTime), 'Invalid observation client time');
    const event = frozen<ObservationEvent>({
      schema_version: 2,
      event_id,
      ...identity,
      interaction_seq: events.length + 1,
      event_type: news.event_type,
      modality: news.modality,
      payload: news.payload,
      ...(time !== undefined && { occurred_at_client: new Date(time).toISOString() }),
    });
    events.push(event);
    if (key !== undefined) keyed.set(key, event);
    if (journal) journaled = journaled.then(() => journal(event)).catch(() => void (partial = true));
    return event;
  }

  const presented = (event_type: ObservationEvent['event_type']) => (details: PresentationDetails) => {
    must(v.is(v.object({ delivery, cause }), details), 'Invalid observation presentation');
    const presentation_id = details.presentation_id === undefined ? freshId() : named(details.presentation_id, 'presentation ID');
    const hint_revision = named(details.hint_revision, 'presentation revision');
    must(v.is(digestText, details.text_sha256), 'Invalid observation text digest');
    const text_sha256 = details.text_sha256.toLowerCase();
    const payload = { presentation_id, hint_revision, text_sha256, delivery: details.delivery, cause: details.cause };
    return record({ event_type, payload, modality: 'touch' }, `presentation/${presentation_id}`);
  };

  async function send(event: ObservationEvent, caller: AbortSignal) {
    if (!open(caller) || !transport) return null;
    await journaled;
    if (!open(caller)) return null;
    const controller = new AbortController();
    const stop = () => controller.abort();
    caller.addEventListener('abort', stop);
    sending.add(controller);
    try {
      const reply = await transport(event, controller.signal);
      if (!open(controller.signal)) return null;
      const receipt = parseObservationReceipt(reply, event, events.length);
      const held = receipts.get(event.event_id);
      must(!held || same(held, receipt), 'Canonical observation receipt changed');
      receipts.set(event.event_id, receipt);
      return receipt;
    } catch (error) {
      if (live() && !controller.signal.aborted) throw error;
      return null;
    } finally {
      sending.delete(controller);
      caller.removeEventListener('abort', stop);
    }
  }

  return {
    trial_id: identity.trial_id,
    hintRequested: () => record({ event_type: 'hint_requested', payload: { request_cause: 'user_action' }, modality: 'touch' }),
    hintPresented: presented('hint_presented'),
    hintAudioStarted(ids: { presentation_id: string; playback_id: string }) {
      const presentation_id = named(ids.presentation_id, 'presentation ID');
      const playback_id = named(ids.playback_id, 'playback ID');
      const shown = events.some(({ event_type, payload }) => event_type === 'hint_presented' && payload.presentation_id === presentation_id);
      must(shown, 'Hint playback has no presentation');
      return record({ event_type: 'hint_audio_started', payload: { playback_id, presentation_id }, modality: 'touch' }, `playback/${playback_id}`);
    },
    respond(response: Response, modality: 'touch' | 'voice_intent' = 'touch') {
      must(typeof response === 'object' && response !== null && ['touch', 'voice_intent'].includes(modality), 'Invalid observation response');
      if (!(modality === 'touch' && v.is(choice, response))) {
        must(modality === 'voice_intent' && v.is(intent, response), 'Only a bounded canonical response may be recorded');
        must(v.is(intentId, response.intent_id), 'Invalid observation intent ID');
      }
      return record({ event_type: 'response_submitted', payload: { response: { ...response } }, modality });
    },
    explanationPresented: presented('explanation_presented'),
    modelPresented: presented('model_presented'),
    adultHelpReported(reporter_role: v.InferOutput<typeof reporter>) {
      must(v.is(reporter, reporter_role), 'Invalid adult-help reporter');
      return record({ event_type: 'adult_help_reported', payload: { reported: true, reporter_role }, modality: 'parent_report' });
    },
    completionRequested({ required_answers_complete, away_acknowledged, manner_acknowledged }: ActivityCompletionFlags) {
      const payload = { required_answers_complete, away_acknowledged, manner_acknowledged };
      must(Object.values(payload).every((flag) => flag === true), 'Required activity stages are incomplete');
      return record({ event_type: 'activity_completion_requested', payload, modality: 'touch' }, 'activity-completion');
    },

    /** Sends whatever has no receipt yet, one after another; a failure leaves the rest for the next time. */
    flush: (signal = never) =>
      enqueue(async () => {
        for (const event of events) {
          if (!open(signal)) break;
          if (!receipts.has(event.event_id)) await send(event, signal);
        }
        return [...receipts.values()];
      }),
    async retry(event_id: string, signal = never) {
      const event = events.find((one) => one.event_id === event_id);
      must(event !== undefined, 'Unknown observation operation');
      return enqueue(() => send(event, signal));
    },

    snapshot() {
      const able = enabled();
      return frozen({
        enabled: able,
        active: live(),
        trial_id: identity.trial_id,
        observation_coverage: able ? (partial ? 'partial' : 'complete') : 'legacy_final_only',
        events: [...events],
        receipts: [...receipts.values()],
        pending_event_ids: events.map((event) => event.event_id).filter((id) => !receipts.has(id)),
      });
    },
    /** The receipt of an answer about which nothing is missing. */
    responseEvidence(event_id: string) {
      const event = events.find((one) => one.event_id === event_id);
      const receipt = receipts.get(event_id);
      const whole =
        event?.event_type === 'response_submitted' &&
        live() &&
        enabled() &&
        !partial &&
        receipt?.evaluation_status === 'resolved' &&
        receipt.ack_through_seq >= event.interaction_seq &&
        receipt.support?.observation_coverage === 'complete';
      return whole ? receipt : null;
    },
    /** For good. */
    invalidate() {
      active = false;
      for (const controller of [...sending]) controller.abort();
    },
    markCoveragePartial: () => void (partial = true),
  };
}

export type ObservationTrial = ReturnType<typeof createObservationTrial>;
