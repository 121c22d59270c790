/** What the service keeps of a child's turns. */
import * as v from 'valibot';
import { isExplorerAge } from '../account/profileRules';
import { NURSERY_EDITION, nurseryActivity } from '../content/nursery/plan';

/**
 * Loose, so that members unknown here stay in the output. The entries of `records` are left
 * unchecked at this step and get their own message from `activityRecords` later.
 */
const weekRecord = v.looseObject({
  version: v.literal('nursery_progress.v1'),
  owner_id: v.string(),
  child_id: v.string(),
  edition: v.literal(NURSERY_EDITION),
  preview: v.boolean(),
  records: v.array(v.unknown()),
  published_weeks: v.optional(v.pipe(v.number(), v.integer(), v.minValue(1))),
});

/**
 * Absent and null both pass and mean that the service gave no age; anything else must satisfy
 * `isExplorerAge`.
 */
const activityAge = v.nullish(v.custom<number>(isExplorerAge));

const time = v.pipe(v.string(), v.check((text) => Number.isFinite(Date.parse(text))));
/**
 * Each entry needs a planned activity and an end that is null or not before its start. The last
 * check compares the number of distinct ids with the number of entries: the same activity twice
 * gives 1 against 2 and fails the whole list.
 */
const activityRecords = v.pipe(
  v.array(
    v.pipe(
      v.looseObject({
        activity_id: v.pipe(v.string(), v.check((id) => nurseryActivity(id) !== undefined)),
        started_at: time,
        completed_at: v.nullable(time),
      }),
      v.check(({ started_at, completed_at }) => completed_at === null || Date.parse(completed_at) >= Date.parse(started_at)),
    ),
  ),
  v.check((records) => new Set(records.map(({ activity_id }) => activity_id)).size === records.length),
);

/** The members that the app reads; all others are carried along. */
export interface NurseryProgress {
  /** A look at the plan that keeps nothing. */
  preview: boolean;
  /**
   * Absent, or a whole number from 1 up; 0 and null are refused.
   */
  published_weeks?: number;
  /** The age that the service picks activities by. */
  activity_age?: number | null;
  records: v.InferOutput<typeof activityRecords>;
}

/**
 * Checks in steps, the outer record first, so that each kind of fault throws its own sentence.
 * Owner and child must match what the caller asked for, even when the shape is right.
 */
export function parseNurseryProgress(value: unknown, ownerId: string, childId: string): NurseryProgress {
  const read = <Schema extends v.GenericSchema>(schema: Schema, input: unknown, message: string) => {
    const parsed = v.safeParse(schema, input);
    if (!parsed.success) throw new Error(message);
    return parsed.output;
  };
  const unverified = 'Your week could not be verified.';
  const record = read(weekRecord, value, unverified);
  if (record.owner_id !== ownerId || record.child_id !== childId) throw new Error(unverified);
  const activity_age = read(activityAge, record.activity_age, 'Your activity age could not be verified.');
  const records = read(activityRecords, record.records, 'Your progress could not be verified.');
  if (record.preview && records.length) throw new Error('Preview cannot contain saved progress.');
  // The order matters: the checked age and records replace the unchecked ones that the spread
  // brings along.
  return { ...record, activity_age, records };
}

/**
 * An activity without a record and one that is open, with a null end, both count as not completed.
 */
export const isCompleted = ({ records }: NurseryProgress, activityId: string) =>
  records.some((record) => record.activity_id === activityId && record.completed_at);
