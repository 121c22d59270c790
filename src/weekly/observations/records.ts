/** What is told of a child at a question, and what the service says about it. */
import * as v from 'valibot';
import { CLASS_LEVELS } from '../../account/profileRules';
import { digest } from '../../lib/recordingIdentity';

export const LEARNING_OBSERVATION_CAPABILITY = 'learning_observation.v2';
export const WEEKLY_OBSERVATION_LIMIT = 256;
export const OBSERVATION_EVENTS = [
  'hint_requested',
  'hint_presented',
  'hint_audio_started',
  'response_submitted',
  'explanation_presented',
  'model_presented',
  'adult_help_reported',
  'activity_completion_requested',
] as const;

export const uuid = v.pipe(v.string(), v.regex(/^[0-9a-f]{8}-[0-9a-f]{4}-[1-8][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/i));
export const boundedId = v.pipe(v.string(), v.regex(/^[^\u0000-\u001f\u007f]{1,160}$/));
export const classLevel = v.picklist(CLASS_LEVELS);
export const wholeNumber = (from: number, to: number) => v.pipe(v.number(), v.safeInteger(), v.minValue(from), v.maxValue(to));
export const time = v.pipe(v.string(), v.check((text) => !Number.isNaN(Date.parse(text))));
export const activityId = v.pipe(v.string(), v.regex(/^[a-z0-9-]{1,120}$/));

export const delivery = v.picklist(['visual', 'audio']);
export const cause = v.picklist(['user_action', 'incorrect_response']);
export const reporter = v.picklist(['parent', 'learner']);
export type PresentationCause = v.InferOutput<typeof cause>;

export const PRESENTATION_KINDS = ['hint', 'explanation', 'model'] as const;
export type PresentationKind = (typeof PRESENTATION_KINDS)[number];

const presentation = v.object({ revision: digest, text_sha256: digest });
const catalogItem = v.pipe(
  v.object({
    item_id: v.pipe(v.string(), v.regex(/^[a-z0-9-]{1,120}:q[1-9]\d?$/)),
    activity_id: activityId,
    class_level: classLevel,
    content_edition: digest,
    item_revision: digest,
    scene_revision: digest,
    presentations: v.partial(v.object({ hint: presentation, explanation: presentation, model: presentation })),
  }),
  v.check(({ item_id: item, activity_id: activity }) => item.startsWith(`${activity}:q`)),
);

export const observationCatalog = v.pipe(
  v.object({
    schema_version: v.literal(2),
    content_edition: digest,
    session_scopes: v.pipe(
      v.array(v.unknown()),
      v.includes('weekly'),
      v.transform(() => ['weekly'] as const),
    ),
    items: v.pipe(v.array(catalogItem), v.minLength(1), v.maxLength(4096)),
  }),
  v.check(({ content_edition: edition, items }) => items.every((item) => item.content_edition === edition)),
  v.check(({ items }) => new Set(items.map(({ item_id: id }) => id)).size === items.length),
);
/** The questions of an activity that the service knows, each by the digests of its words and pictures. */
export type ObservationCatalog = Readonly<v.InferOutput<typeof observationCatalog>>;
export type ObservationCatalogItem = Readonly<v.InferOutput<typeof catalogItem>>;

/** Which question of which session a log belongs to. */
export interface ObservedItem {
  session_id: string;
  trial_id: string;
  activity_id: string;
  item_id: string;
  content_edition: string;
  item_revision: string;
  scene_revision: string;
}

type Payload = Readonly<Record<string, unknown>>;

export interface ObservationEvent extends Readonly<ObservedItem> {
  readonly schema_version: 2;
  readonly event_id: string;
  /** Its place in the log of its question, from 1. */
  readonly interaction_seq: number;
  readonly event_type: (typeof OBSERVATION_EVENTS)[number];
  readonly modality: 'touch' | 'voice_intent' | 'parent_report';
  readonly payload: Payload;
  readonly occurred_at_client?: string;
}

export const observationScope = v.object({ child_id: uuid, session_id: uuid, class_level: classLevel });
export type ObservationScope = v.InferOutput<typeof observationScope>;
export type JournalCoverage = 'complete' | 'partial';

/** An event as it is sent. */
export interface WireObservationEvent extends Readonly<ObservedItem>, Readonly<ObservationScope> {
  readonly schema_version: 2;
  readonly event_id: string;
  readonly session_scope: 'weekly';
  readonly interaction_seq: number;
  readonly event_type: ObservationEvent['event_type'];
  readonly modality: ObservationEvent['modality'];
  readonly journal_coverage: JournalCoverage;
  readonly payload: Payload;
}
