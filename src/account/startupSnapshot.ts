/** The whole family in one answer of the hosted database, for a quick start. */
import type { Session } from '@supabase/supabase-js';
import * as v from 'valibot';
import { ApiError } from '../api/ApiError';
import { SELECTABLE_COMPANIONS } from '../lib/companionIds';
import { holdAccount } from './accountEpoch';
import { scopedDatabaseClient } from './authClient';
import { learningAccount, learningChild } from './family';
import { CLASS_LEVELS, isUuid } from './profileRules';

/**
 * Only these keys of the profile metadata reach the caller; others, such as parent_phone, are
 * dropped without an error. A new detail that the start needs has to be added here.
 */
const allowedMetadata = [
  'child_age',
  'child_age_child',
  'tembari_onboarding_version',
  'tembari_onboarding_complete',
  'tembari_parent_welcome_done',
  'tembari_learning_stage',
  'tembari_learning_stage_child',
];

/**
 * The buddy must be among the available ones: pelu passes with tavro and pelu, and fails with
 * tavro alone or with an empty list.
 */
const companionChoice = v.pipe(
  v.looseObject({ buddy: v.picklist(SELECTABLE_COMPANIONS), available_companions: v.array(v.picklist(SELECTABLE_COMPANIONS)) }),
  v.check(({ buddy, available_companions }) => available_companions.includes(buddy)),
);

/**
 * Built anew for each owner, because the owner's id is part of what is checked. Without a learning
 * child the class may be null; with one, the child must be found in the account and a class must
 * be set.
 */
const snapshotOf = (owner: string) =>
  v.pipe(
    v.looseObject({
      version: v.literal('mobile_startup.v1'),
      owner_id: v.literal(owner),
      account: learningAccount(owner),
      class_selection: v.looseObject({ class_level: v.nullable(v.picklist(CLASS_LEVELS)) }),
      companion: companionChoice,
      profile_metadata: v.record(v.string(), v.unknown()),
    }),
    v.check(({ account }) => account.learning_child_id === null || learningChild(account) !== null),
    v.check(({ account, class_selection }) => account.learning_child_id === null || class_selection.class_level !== null),
  );

export function parseStartupSnapshot(value: unknown, owner: string) {
  // An owner that isn't a UUID skips the parsing and ends in the same error as a bad snapshot.
  const parsed = isUuid(owner) ? v.safeParse(snapshotOf(owner), value) : undefined;
  if (!parsed?.success) throw new ApiError('Your saved profile could not be verified. Please retry.', 503, 'invalid_startup');
  const { account, class_selection, companion, profile_metadata } = parsed.output;
  return {
    account,
    classSelection: { class_level: class_selection.class_level },
    companion,
    profileMetadata: Object.fromEntries(Object.entries(profile_metadata).filter(([key]) => allowedMetadata.includes(key))),
  };
}
export type StartupSnapshot = ReturnType<typeof parseStartupSnapshot>;

/**
 * A missing function can be reported by PostgREST, which doesn't find it in its schema cache, or
 * by Postgres itself, so both codes count.
 */
const missingFunction = ['PGRST202', '42883'];
const permissionDenied = '42501';

/** Null when the service has no such function: the family then comes by ordinary requests. */
export async function loadStartupSnapshot(session: Session, epoch: number): Promise<StartupSnapshot | null> {
  const owner = session.user.id;
  const database = await scopedDatabaseClient(session, epoch);
  const { data, error } = await holdAccount(owner).keep(database.rpc('tembari_mobile_startup'));
  // An answer that fails the check throws and doesn't give null, so a malformed snapshot is not
  // mistaken for a service without the function.
  if (!error) return parseStartupSnapshot(data, owner);
  if (missingFunction.includes(error.code)) return null;
  // Denied permission becomes 401, which speaks of the sign-in; any other failure becomes 503.
  throw new ApiError('Your account could not reconnect. Please retry.', error.code === permissionDenied ? 401 : 503, 'startup_unavailable');
}
