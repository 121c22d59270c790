/*
 * Loads the ids of the activities that a child has started and checks the reply before it is used.
 * The request goes through the held account, with a client scoped to that account's epoch. The
 * parser then compares owner, child and class with those asked for, and throws on a mismatch.
 */
import type { Session } from '@supabase/supabase-js';
import * as v from 'valibot';
import { holdAccount } from '../../account/accountEpoch';
import { scopedDatabaseClient } from '../../account/authClient';
import type { ClassLevel } from '../../account/profileRules';

/**
 * Trimming serves only the test for blankness: ' ' is refused, but ' a' passes on unchanged.
 */
const startedActivity = v.pipe(v.string(), v.check((id) => id.trim() !== ''));

/** The activities that a child has started, each once. A record of another family, child or class is none. */
export function parseWeeklyAttempts(reply: unknown, ownerId: string, childId: string, classLevel: ClassLevel): readonly string[] {
  const record = v.object({
    version: v.literal('weekly_attempts.v1'),
    owner_id: v.literal(ownerId),
    child_id: v.literal(childId),
    class_level: v.literal(classLevel),
    course_version: v.nullable(v.string()),
    attempted_activity_ids: v.array(startedActivity),
  });
  // One bad id fails the whole record. Keys not listed in the schema are ignored.
  const parsed = v.safeParse(record, reply);
  if (!parsed.success) throw new Error('Attempt history could not be verified.');
  return [...new Set(parsed.output.attempted_activity_ids)];
}

export async function loadWeeklyAttempts(session: Session, childId: string, classLevel: ClassLevel, signal: AbortSignal) {
  const owner = session.user.id;
  const account = holdAccount(owner);
  const client = await scopedDatabaseClient(session, account.epoch);
  const { data, error } = await account.keep(client.rpc('tembari_mobile_weekly_attempts', { p_child: childId, p_class: classLevel }).abortSignal(signal));
  // Tested before error, so that an aborted request is reported as cancelled and not as a failed
  // load.
  if (signal.aborted) throw new Error('History request cancelled.');
  if (error) throw new Error('Attempt history could not be loaded. Your completed activities are still shown.');
  return parseWeeklyAttempts(data, owner, childId, classLevel);
}
