import * as v from 'valibot';
import { frozen } from '../../lib/frozen';
import {
  cause,
  delivery,
  OBSERVATION_EVENTS,
  observationScope,
  reporter,
  uuid,
  WEEKLY_OBSERVATION_LIMIT,
  wholeNumber,
  type JournalCoverage,
  type ObservationCatalog,
  type ObservationCatalogItem,
  type ObservationEvent,
  type ObservationScope,
  type PresentationKind,
  type WireObservationEvent,
} from './records';
import { WeeklyObservationError } from './WeeklyObservationError';

function must(valid: boolean, fault: WeeklyObservationError['code'] = 'invalid_observation'): asserts valid {
  if (!valid) throw new WeeklyObservationError(fault);
}

/** A payload with these members and no others. */
function exactly<Members extends v.ObjectEntries>(members: Members, payload: unknown) {
  const read = v.safeParse(v.strictObject(members), payload);
  must(read.success);
  return read.output;
}

const any = v.unknown();
const yes = v.literal(true);
const choiceIndex = wholeNumber(0, 11);
const choiceIntent = v.pipe(v.string(), v.regex(/^choice_\d{1,2}$/));

type WirePayload = (event: ObservationEvent, item: ObservationCatalogItem) => Readonly<Record<string, unknown>>;

const presented =
  (kind: PresentationKind): WirePayload =>
  ({ payload }, { presentations }) => {
    const told = exactly({ presentation_id: any, hint_revision: any, text_sha256: any, delivery: any, cause: any }, payload);
    const known = presentations[kind];
    const { presentation_id, hint_revision, text_sha256, ...how } = told;
    must(
      known !== undefined &&
        v.is(uuid, presentation_id) &&
        hint_revision === known.revision &&
        text_sha256 === known.text_sha256 &&
        v.is(v.object({ delivery, cause }), how),
      'presentation_update_required',
    );
    return { presentation_id, [kind === 'hint' ? 'hint_revision' : 'presentation_revision']: hint_revision, text_sha256, ...how };
  };

function responded({ payload, modality }: ObservationEvent) {
  const { response } = exactly({ response: v.looseObject({}) }, payload);
  const touched = 'choice_index' in response;
  const [given] = Object.values(exactly({ [touched ? 'choice_index' : 'intent_id']: any }, response));
  must(touched ? modality === 'touch' && v.is(choiceIndex, given) : modality === 'voice_intent' && v.is(choiceIntent, given), 'invalid_response');
  return { response };
}

const wirePayloads: Record<ObservationEvent['event_type'], WirePayload> = {
  hint_requested: ({ payload }) => exactly({ request_cause: v.literal('user_action') }, payload),
  hint_presented: presented('hint'),
  explanation_presented: presented('explanation'),
  model_presented: presented('model'),
  hint_audio_started: ({ payload }) => exactly({ playback_id: uuid, presentation_id: uuid }, payload),
  response_submitted: responded,
  adult_help_reported({ payload, modality }) {
    must(modality === 'parent_report');
    return exactly({ reported: yes, reporter_role: reporter }, payload);
  },
  activity_completion_requested({ payload }) {
    exactly({ required_answers_complete: yes, away_acknowledged: yes, manner_acknowledged: yes }, payload);
    return { acknowledged: true };
  },
};

const sendable = v.object({ schema_version: v.literal(2), event_id: uuid, trial_id: uuid, interaction_seq: wholeNumber(1, Number.MAX_SAFE_INTEGER) });
const modalities: readonly string[] = ['touch', 'voice_intent', 'parent_report'] satisfies ObservationEvent['modality'][];

/** An event as the service takes it: about a question that both know, and within its bounds. */
export function serializeWeeklyObservation(
  event: ObservationEvent,
  scope: ObservationScope,
  catalog: ObservationCatalog,
  journalCoverage: JournalCoverage = 'partial',
): WireObservationEvent {
  must(v.is(observationScope, scope) && v.is(sendable, event) && event.session_id === scope.session_id);
  must(event.interaction_seq <= WEEKLY_OBSERVATION_LIMIT, 'observation_limit');
  must(modalities.includes(event.modality));
  const item = catalog.items.find(({ item_id: id }) => id === event.item_id);
  must(
    item !== undefined &&
      item.activity_id === event.activity_id &&
      item.class_level === scope.class_level &&
      item.content_edition === event.content_edition &&
      item.item_revision === event.item_revision &&
      item.scene_revision === event.scene_revision,
    'content_update_required',
  );
  must(OBSERVATION_EVENTS.includes(event.event_type));
  return frozen({
    schema_version: 2,
    event_id: event.event_id,
    child_id: scope.child_id,
    session_scope: 'weekly',
    session_id: scope.session_id,
    trial_id: event.trial_id,
    class_level: scope.class_level,
    activity_id: item.activity_id,
    item_id: item.item_id,
    content_edition: item.content_edition,
    item_revision: item.item_revision,
    scene_revision: item.scene_revision,
    interaction_seq: event.interaction_seq,
    event_type: event.event_type,
    modality: event.modality,
    journal_coverage: journalCoverage === 'complete' ? 'complete' : 'partial',
    payload: wirePayloads[event.event_type](event, item),
  });
}
