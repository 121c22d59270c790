import type { Session } from '@supabase/supabase-js';
import * as v from 'valibot';
import { holdAccount } from './accountEpoch';
import { initializeAuth, scopedDatabaseClient } from './authClient';

export const normalizeInvite = (code: string) => code.trim().toUpperCase();

export const validInvite = (code: string) => /^[0-9A-F]{12}$/.test(code);

/** Whether the service knows the code; a family asks before it has signed in. */
export async function checkInvite(code: string) {
  if (!validInvite(code)) return false;
  const { client } = await initializeAuth();
  const { data, error } = await client.rpc('tembari_check_invite', { p_code: code });
  if (error) throw new Error('Could not check the code. Try again or skip.');
  return data === true;
}

const count = v.pipe(v.number(), v.safeInteger(), v.minValue(0));

const familyInvites = v.looseObject({
  owner: v.string(),
  code: v.pipe(v.string(), v.check(validInvite)),
  pending: count,
  qualified: count,
  garden: v.boolean(),
});
export type FamilyInvites = v.InferOutput<typeof familyInvites>;

/** Fails with the account-changed error when the parent has left by the time the answer comes. */
async function callForOwner(session: Session, name: string, input: object = {}): Promise<unknown> {
  const { epoch, keep } = holdAccount(session.user.id);
  const database = await keep(scopedDatabaseClient(session, epoch));
  const { data, error } = await keep(database.rpc(name, input));
  if (error) throw new Error('Family invites could not reconnect.');
  return data;
}

/** The family's own code, and how many families came with it. */
export async function getFamilyInvites(session: Session): Promise<FamilyInvites> {
  const parsed = v.safeParse(familyInvites, await callForOwner(session, 'tembari_family_referrals'));
  if (parsed.success && parsed.output.owner === session.user.id) return parsed.output;
  throw new Error('Family invites could not be verified.');
}

/** Without a ticket a visit begins, with its own ticket it counts. Null when the service gives or takes none. */
export async function familyVisit(session: Session, child: string, activity: string, ticket: string | null) {
  const data = await callForOwner(session, 'tembari_family_visit', { p_child: child, p_activity: activity, p_ticket: ticket });
  return typeof data === 'string' ? data : null;
}

const gardenStories = v.array(v.looseObject({ title: v.string(), pages: v.pipe(v.array(v.string()), v.nonEmpty()) }));
export type GardenStory = v.InferOutput<typeof gardenStories>[number];

/** The stories for families who brought many others; none as long as the garden is closed. */
export async function moonGarden(session: Session, language: 'en' | 'hi'): Promise<GardenStory[]> {
  const parsed = v.safeParse(gardenStories, await callForOwner(session, 'tembari_moon_garden', { p_language: language }));
  if (parsed.success) return parsed.output;
  throw new Error('Stories could not reconnect.');
}
