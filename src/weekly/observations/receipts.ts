/*
 * Checks what the service answers to an event and turns it into frozen receipts.
 * `parseObservationReceipt` takes a flat receipt. `normalizeWeeklyObservationOperation` takes a
 * reply with a nested result, flattens it and passes it through the former, so both obey the same
 * rule on evidence labels. Event id and edition must equal those of the event in hand, and a reply
 * must also match its trial and the digest of what was sent.
 */
import * as v from 'valibot';
import { frozen } from '../../lib/frozen';
import { digestOf } from './canonicalJson';
import { boundedId, time, uuid, WEEKLY_OBSERVATION_LIMIT, wholeNumber, type ObservationEvent, type WireObservationEvent } from './records';
import { WeeklyObservationError } from './WeeklyObservationError';

const status = v.picklist(['resolved', 'awaiting_sequence', 'inconclusive']);
const evidence = v.literal('first_response_correct_no_recorded_help');

/** What a child had before it answered. */
const supportBefore = <Flag extends v.GenericSchema>(flag: Flag) => ({
  hint_requested_before_response: flag,
  hint_presented_before_response: flag,
  model_or_explanation_presented_before_response: flag,
  adult_help_reported: flag,
});

/**
 * Stricter than the result in a reply, where the count and the flags may be null. Such a result
 * fails this schema, and its support is then left out.
 */
const observationSupport = v.object({
  prior_response_count: wholeNumber(0, 1000),
  ...supportBefore(v.boolean()),
  observation_coverage: v.picklist(['complete', 'partial', 'legacy_final_only']),
});
type ObservationSupport = v.InferOutput<typeof observationSupport>;

const provenance = v.picklist(['client_observed', 'server_validated_response', 'server_replayed_pack', 'provider_assessed']);

export interface ObservationReceipt {
  readonly receipt_id: string;
  readonly event_id: string;
  readonly accepted_content_edition: string;
  readonly committed_at: string;
  /** The service holds the question's events up to here. */
  readonly ack_through_seq: number;
  readonly evaluation_status: v.InferOutput<typeof status>;
  readonly support?: Readonly<ObservationSupport>;
  readonly provenance?: v.InferOutput<typeof provenance>;
  readonly label?: v.InferOutput<typeof evidence>;
}

/**
 * `v.object` drops members that it does not list, so what comes back holds only what was checked.
 */
function read<Schema extends v.GenericSchema>(schema: Schema, value: unknown, message: string): v.InferOutput<Schema> {
  const parsed = v.safeParse(schema, value);
  if (!parsed.success) throw new Error(message);
  return parsed.output;
}

/** Only a first right answer, of which everything is known, speaks for itself. */
const provesAlone = (event: ObservationEvent, { support, ...receipt }: Omit<ObservationReceipt, 'receipt_id'>) =>
  event.event_type === 'response_submitted' &&
  receipt.evaluation_status === 'resolved' &&
  receipt.provenance === 'server_validated_response' &&
  receipt.ack_through_seq >= event.interaction_seq &&
  support?.prior_response_count === 0 &&
  support.observation_coverage === 'complete' &&
  !support.hint_requested_before_response &&
  !support.hint_presented_before_response &&
  !support.model_or_explanation_presented_before_response &&
  !support.adult_help_reported;

/** Fails with a plain error. `bound` is the highest number that the service can hold by now. */
export function parseObservationReceipt(raw: unknown, event: ObservationEvent, bound: number): ObservationReceipt {
  // Built anew for each call, because the event's own id and edition are the only values allowed.
  const facts = v.object({
    event_id: v.literal(event.event_id),
    accepted_content_edition: v.literal(event.content_edition),
    committed_at: v.pipe(time, v.maxLength(40)),
    ack_through_seq: wholeNumber(0, bound),
    evaluation_status: status,
  });
  const known = read(facts, raw, 'Invalid observation receipt');
  // `facts` has passed by now, so `raw` is known to be an object and `in` can be used on it.
  const more = raw as Record<string, unknown>;
  // Asked with `in` and not by truth: a member that is there but null must meet its schema and is
  // refused, while an absent one is simply left out.
  const told = {
    ...known,
    ...('support' in more && { support: read(observationSupport, more.support, 'Invalid server observation support') }),
    ...('provenance' in more && { provenance: read(provenance, more.provenance, 'Invalid observation provenance') }),
    ...('label' in more && { label: read(evidence, more.label, 'Unsupported observation evidence label') }),
  };
  // A label that the other facts do not bear out refuses the whole receipt and is not just
  // dropped. With one earlier response, or with no `support`, it throws.
  if ('label' in told && !provesAlone(event, told)) throw new Error('Inconsistent server observation evidence');
  return frozen({ receipt_id: read(boundedId, more.receipt_id, 'Invalid observation receipt ID'), ...told });
}

/**
 * Narrower than a flat receipt in its words and in its count, which ends at 255 and not 1000, but
 * wider in that null may stand for what is not known.
 */
const observationResult = v.object({
  practice_only: v.literal(true),
  evaluation_status: status,
  observation_coverage: v.picklist(['complete', 'partial']),
  provenance: v.picklist(['client_observed', 'server_validated_response']),
  support: v.object(supportBefore(v.nullable(v.boolean()))),
  label: v.nullable(evidence),
  correct: v.nullable(v.boolean()),
  prior_response_count: v.nullable(wholeNumber(0, 255)),
});
export type ObservationResult = v.InferOutput<typeof observationResult>;

const acknowledged = (from: number) => wholeNumber(from, WEEKLY_OBSERVATION_LIMIT);

/** The service's answer to an event, and to a question after one. */
export interface ObservationOperationReply {
  receipt: {
    receipt_id: string;
    event_id: string;
    trial_id: string;
    accepted_content_edition: string;
    payload_sha256: string;
    ack_through_seq: number;
    committed_at: string;
    result: ObservationResult;
  };
  /**
   * Must be there whenever `current_evaluation` is, or the reply is refused.
   */
  ack_through_seq?: number;
  /** What it thinks of the event by now. */
  current_evaluation?: ObservationResult;
}

export interface ObservationOperation {
  readonly receipt: ObservationReceipt;
  readonly current_evaluation?: Omit<ObservationReceipt, 'receipt_id' | 'accepted_content_edition' | 'committed_at'>;
}

function known<Schema extends v.GenericSchema>(schema: Schema, value: unknown): v.InferOutput<Schema> {
  const parsed = v.safeParse(schema, value);
  if (!parsed.success) throw new WeeklyObservationError('invalid_observation_receipt');
  return parsed.output;
}

/** Takes a reply for the very event that was sent, whose digest it must repeat. */
export function normalizeWeeklyObservationOperation(reply: unknown, event: ObservationEvent, wire: WireObservationEvent): ObservationOperation {
  // `result` stays unchecked here because `evaluate` reads it, by the same steps as the current
  // evaluation.
  const receiptOf = v.object({
    receipt_id: uuid,
    event_id: v.literal(event.event_id),
    trial_id: v.literal(event.trial_id),
    accepted_content_edition: v.literal(wire.content_edition),
    payload_sha256: v.literal(digestOf(wire)),
    ack_through_seq: acknowledged(0),
    committed_at: time,
    result: v.unknown(),
  });
  const { receipt } = known(v.object({ receipt: receiptOf }), reply);
  const answers = event.event_type === 'response_submitted';

  const evaluate = (raw: unknown, ack_through_seq: number) => {
    const result = known(observationResult, raw);
    const { correct, label, prior_response_count: earlier, support: flags } = result;
    // Only a response can be right or wrong; for other events `correct` has to be null.
    if (!answers) known(v.null(), correct);
    // A label needs a right answer and a journal sent as complete. An event sent as partial that
    // comes back with one is refused.
    if (label && !(correct && wire.journal_coverage === 'complete')) throw new WeeklyObservationError('invalid_observation_receipt');
    const support = { prior_response_count: earlier, ...flags, observation_coverage: result.observation_coverage };
    const { receipt_id, event_id, accepted_content_edition, committed_at } = receipt;
    const { evaluation_status, provenance } = result;
    const told = { receipt_id, event_id, accepted_content_edition, committed_at, ack_through_seq, evaluation_status, provenance };
    // Support goes along only for a response and only when nothing in it is null. Should a label
    // come without it, the parser below refuses the receipt.
    const full = { ...told, ...(answers && v.is(observationSupport, support) && { support }), ...(label && { label }) };
    // The bound is the limit and not the event's own number, since later events may already be
    // held. A failure in here is a plain error, not a `WeeklyObservationError`.
    return parseObservationReceipt(full, event, WEEKLY_OBSERVATION_LIMIT);
  };

  const operation: ObservationOperation = { receipt: evaluate(receipt.result, receipt.ack_through_seq) };
  const now = reply as Record<string, unknown>;
  if (!('current_evaluation' in now)) return frozen(operation);
  // What is acknowledged cannot go back: after a receipt through 3, the current number may be 3 or
  // more, up to the limit, but 2 is refused.
  const through = known(acknowledged(receipt.ack_through_seq), now.ack_through_seq);
  const { event_id, ack_through_seq, evaluation_status, support, provenance, label } = evaluate(now.current_evaluation, through);
  // Receipt id, edition and time of commit are left out, as `evaluate` copied them from the
  // receipt and they would only repeat it.
  const current = { event_id, ack_through_seq, evaluation_status, ...(support && { support }), provenance, ...(label && { label }) };
  return frozen({ ...operation, current_evaluation: current });
}
