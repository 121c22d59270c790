/*
 * Reads and saves a child's nursery turns through versioned database functions. `learnerOf` turns
 * the account into a learner, or null when there is nobody to keep turns for, and
 * `nurseryProgress` makes the call for that learner. It tries the newest suitable version first
 * and steps down only while the service lacks the function. An answer counts only after it has
 * been parsed, matched to the learner's age and, for a turn, found to contain what was sent.
 */
import type { Session } from '@supabase/supabase-js';
import type { AccountView } from '../account/accountContext';
import { holdAccount } from '../account/accountEpoch';
import { scopedDatabaseClient } from '../account/authClient';
import { NURSERY_EDITION, nurseryActivity } from '../content/nursery/plan';
import { nurseryLearner } from './learner';
import { isCompleted, parseNurseryProgress, type NurseryProgress } from './progressRecord';

export interface Learner {
  session: Session;
  childId: string;
  age: number | null;
}

/** The child whose turns are kept, once there is one. */
export function learnerOf(account: Pick<AccountView, 'session' | 'child' | 'childAge' | 'classLevel' | 'previewClassLevel'>): Learner | null {
  const { session, child, childAge } = account;
  return session && child && nurseryLearner(account) ? { session, childId: child.id, age: childAge } : null;
}

/** An activity that the child opens or, with a result, has finished. */
export interface Turn {
  activity: string;
  result?: readonly unknown[];
}

/**
 * PostgREST's code for a function that it cannot find. No other error leads to an older version,
 * so a real failure is not sent again.
 */
const notInstalled = 'PGRST202';

/** A service that knows ages has the newest function; older ones know fewer weeks. */
function versionsFor(age: number | null, turn?: Turn) {
  if (age !== null) return [8];
  return turn ? [6, 5, 4, 3, 2] : [6, 5, 4, 2];
}

/**
 * A preview keeps nothing, so there is nothing to confirm. An opened turn needs only its record, a
 * finished one needs an end as well. An empty result array still counts as a finish.
 */
const isSaved = (progress: NurseryProgress, { activity, result }: Turn) =>
  progress.preview ||
  (result ? isCompleted(progress, activity) : progress.records.some((record) => record.activity_id === activity));

/** Reads the child's record and, with a turn, saves that first. Fails with a sentence for the family. */
export async function nurseryProgress({ session, childId, age }: Learner, signal: AbortSignal, turn?: Turn): Promise<NurseryProgress> {
  const account = holdAccount(session.user.id);
  const client = await scopedDatabaseClient(session, account.epoch);
  const call = async (version: number) => {
    const parameters = { p_child: childId, p_edition: NURSERY_EDITION, p_activity: turn?.activity ?? null, p_result: turn?.result ?? null };
    const answer = await account.keep(client.rpc(`tembari_nursery_progress_v${version}`, parameters).abortSignal(signal));
    // The database client can hand back an abort as an ordinary error answer. Without this check a
    // cancelled request would go on to be reported as a failed save or load.
    if (signal.aborted) throw new Error('Activity request cancelled.');
    return answer;
  };

  const [newest, ...older] = versionsFor(age, turn);
  // A load, or an activity that the plan does not know, counts as week 1 and so never meets the
  // week limit below.
  const week = turn ? (nurseryActivity(turn.activity)?.week ?? 1) : 1;
  let answer = await call(newest!);
  for (const version of older) {
    if (answer.error?.code !== notInstalled) break;
    // Stops before an older function is asked about a week above its number. For week 5 with 6 and
    // 5 missing, 5 > 4 ends the loop before version 4 is called. Weeks 1 to 3 may fall back as far
    // as version 2.
    if (week >= 4 && week > version) throw new Error(`Week ${week} is waiting for the learning service update.`);
    answer = await call(version);
  }

  // A known age has no older versions to try, so the loop is skipped and a missing function
  // arrives here. It must come before the general error, which would hide the reason.
  if (age !== null && answer.error?.code === notInstalled) throw new Error('Age-based activities are waiting for the learning service update.');
  if (answer.error) {
    throw new Error(turn ? 'Your activity could not be saved. Please try again.' : 'Your progress could not be loaded. Please try again.');
  }
  const progress = parseNurseryProgress(answer.data, session.user.id, childId);
  if (age !== null && progress.activity_age !== age) throw new Error('Your activity age changed. Refresh and try again.');
  if (turn && !isSaved(progress, turn)) throw new Error('Your save is still unconfirmed. Please try again.');
  return progress;
}
