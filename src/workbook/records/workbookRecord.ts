/** What stays on the device of one session: for the parent to read, and for the child to take up a step that was left for another day. */
import * as v from 'valibot';
import { LEARNING_NARRATOR } from '../../account/profileRules';
import { WORKBOOK_EDITION, workbookActivity } from '../../content/workbook/steps';
import type { WorkbookEvidence } from '../session/evidence';

const identifier = v.pipe(v.string(), v.nonEmpty(), v.maxLength(180), v.regex(/^[^\u0000-\u001f]*$/));
const time = v.pipe(v.number(), v.finite(), v.minValue(0));
const role = v.picklist(['prompt', 'hint', 'model', 'feedback']);
/** Left out unless it holds. */
const mark = v.fallback(v.optional(v.literal(true)), undefined);

const component = v.object({
  id: v.pipe(identifier, v.maxLength(79)),
  result: v.picklist(['target', 'not_yet', 'uncertain']),
  unscored: mark,
});

const evidence = v.object({
  stepId: identifier,
  code: v.picklist(['Unscored', 'I', 'H1', 'M', 'N', 'U', 'A']),
  attempts: v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(10_000)),
  adultContentHelp: v.boolean(),
  companionContentHelp: mark,
  parentReported: v.boolean(),
  responseMode: v.picklist(['tap', 'point', 'draw', 'speech-confirmed', 'none']),
  helpDelivered: v.array(role),
  result: v.picklist(['target', 'not_yet', 'unobserved', 'uncertain', 'unscored']),
  earlierTeaching: v.boolean(),
  mastery: v.literal(false),
  postResponseTeaching: v.optional(v.array(role)),
  components: v.optional(v.pipe(v.array(component), v.maxLength(12))),
});

const workbookRecord = v.object({
  schema: v.literal(1),
  owner: identifier,
  child: identifier,
  classLevel: identifier,
  language: v.picklist(['en', 'hi']),
  edition: identifier,
  activityId: identifier,
  sessionId: identifier,
  companion: v.picklist(['tavro', 'pelu', 'rupo', 'uvi']),
  startedAt: time,
  updatedAt: time,
  status: v.picklist(['in_progress', 'finished', 'stopped']),
  evidence: v.pipe(v.array(evidence), v.maxLength(20)),
  mastery: v.literal(false),
  /** The step left for another day. */
  plannedStepId: v.optional(v.string()),
  planStatus: v.optional(v.picklist(['pending', 'resumed'])),
  plannedAt: v.fallback(v.optional(time), undefined),
  /** The session that this one takes up again, and how long after it. */
  priorSessionId: v.fallback(v.optional(identifier), undefined),
  revisitGapMs: v.fallback(v.optional(time), undefined),
});

export type WorkbookRecord = Omit<v.InferOutput<typeof workbookRecord>, 'evidence'> & { evidence: readonly WorkbookEvidence[] };

export const isIdentifier = (value: string) => v.is(identifier, value);

/** The step that was left still waits, and is still the same step. */
export const isPending = ({ edition, plannedStepId, planStatus }: WorkbookRecord) =>
  edition === WORKBOOK_EDITION && plannedStepId !== undefined && planStatus !== 'resumed';

/** Whoever has changed class or language begins anew. */
export const isOf = (record: WorkbookRecord, learner: Pick<WorkbookRecord, 'activityId' | 'classLevel' | 'language'>) =>
  record.companion === LEARNING_NARRATOR &&
  record.activityId === learner.activityId &&
  record.classLevel === learner.classLevel &&
  record.language === learner.language;

export const leftAt = ({ plannedAt, updatedAt }: WorkbookRecord) => plannedAt || updatedAt;

function failureOf([issue]: [v.BaseIssue<unknown>, ...v.BaseIssue<unknown>[]]) {
  const [field, entry] = issue.path ?? [];
  if (field?.key === 'evidence' && entry) return 'invalid_workbook_evidence';
  return field?.key === 'plannedStepId' || field?.key === 'planStatus' ? 'invalid_workbook_plan' : 'invalid_workbook_record';
}

/** A historic record may belong to any earlier edition, whose steps nobody knows any more. */
export function normalizeWorkbookRecord(value: unknown, { historic = false } = {}): WorkbookRecord {
  const parsed = v.safeParse(workbookRecord, value);
  if (!parsed.success) throw new Error(failureOf(parsed.issues));
  const record = parsed.output;
  const { edition, activityId, evidence, plannedStepId } = record;
  if (edition !== WORKBOOK_EDITION && !historic) throw new Error('invalid_workbook_record');

  const stepIds = edition === WORKBOOK_EDITION ? workbookActivity(activityId).stepIds : evidence.map(({ stepId }) => stepId);
  if (evidence.length !== stepIds.length) throw new Error('invalid_workbook_record');
  if (evidence.some(({ stepId }, index) => stepId !== stepIds[index])) throw new Error('invalid_workbook_evidence');
  if (plannedStepId !== undefined && !stepIds.includes(plannedStepId)) throw new Error('invalid_workbook_plan');
  return record;
}
