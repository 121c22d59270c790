/** What the app and the service call a question by: both compute it here, from their own copy of the lessons. */
import * as v from 'valibot';
import type { QuestionScenes } from '../../content/learningScene';
import type { WeeklyQuestion } from '../../content/weekly/activity';
import { assessmentScene } from '../../content/weekly/learningScenes';
import { frozen } from '../../lib/frozen';
import { sha256Utf8 } from '../../lib/sha256';
import { canonicalObservationJson, digestOf } from './canonicalJson';
import { observationCatalog, PRESENTATION_KINDS, type ObservationCatalog, type ObservationCatalogItem } from './records';
import { WeeklyObservationError } from './WeeklyObservationError';

export interface ObservationItemSource {
  question: WeeklyQuestion;
  /** The pictures that the screen draws for it; empty when it has none of its own. */
  overlay: QuestionScenes;
}

/** Every question of an activity with its pictures. */
export const observedItems = (activityId: string, questions: readonly WeeklyQuestion[]): readonly ObservationItemSource[] =>
  questions.map((question, place) => ({ question, overlay: assessmentScene(activityId, place) ?? {} }));

export const observedItemId = (activityId: string, place: number) => `${activityId}:q${place + 1}`;

export function itemDigests({ question, overlay }: ObservationItemSource): Pick<ObservationCatalogItem, 'item_revision' | 'scene_revision' | 'presentations'> {
  // A drawing may change while the question stays the same: what is drawn belongs to the scene.
  const { prompt, scene, choices, answer, hint, explanation, event } = question;
  const words = { prompt, scene, choices, answer, hint, explanation, ...(event && { event }) };
  const item_revision = digestOf(words);
  const told = PRESENTATION_KINDS.flatMap((kind) => {
    const text = (words as Partial<Record<typeof kind, string>>)[kind];
    return text ? [[kind, { revision: digestOf({ item_revision, kind, text }), text_sha256: sha256Utf8(text) }]] : [];
  });
  return {
    item_revision,
    scene_revision: digestOf({ authored_scene: scene, choices, overlay }),
    presentations: Object.fromEntries(told),
  };
}

/** Whether the service means the very question that this app asks. */
export function weeklyObservationItemMatches(item: ObservationItemSource, { item_revision, scene_revision, presentations }: ObservationCatalogItem) {
  try {
    return canonicalObservationJson(itemDigests(item)) === canonicalObservationJson({ item_revision, scene_revision, presentations });
  } catch {
    return false;
  }
}

export function parseWeeklyObservationCatalog(raw: unknown): ObservationCatalog {
  const parsed = v.safeParse(observationCatalog, raw);
  if (!parsed.success) throw new WeeklyObservationError('observation_catalog_unavailable');
  return frozen(parsed.output);
}
