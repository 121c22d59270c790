/** Google sign-in in the browser, with a proof that it was this device that asked. */
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import type { SupabaseClient } from '@supabase/supabase-js';
import * as v from 'valibot';
import { unreachable } from '../api/ApiError';
import { startDeadline } from '../lib/deadline';
import { randomUuid } from '../platform/randomUuid';
import { openSignInPage, signInReturnAddress } from '../platform/signInBrowser';
import { uncached } from '../platform/uncached';
import { validInvite } from './invites';
import { secureSessionStorage } from './sessionStorage';
import type { WebConfig } from './webConfig';

/**
 * One fixed name holds one attempt, so starting a new sign-in overwrites the verifier and invite
 * of the one before it.
 */
const attemptName = 'tembari.google.pkce.v1';
/**
 * Fifteen minutes, 900000 ms. readAttempt treats an older record as absent, so neither its
 * verifier nor its invite can still be used.
 */
const attemptLifetimeMs = 15 * 60 * 1000;

const attemptFields = v.object({
  /** Gone once it has served. What stays then keeps the invite until its parent is in. */
  verifier: v.optional(v.pipe(v.string(), v.regex(/^[0-9a-f-]{108}$/i))),
  started: v.number(),
  inviteCode: v.optional(v.string()),
});

type Attempt = v.InferOutput<typeof attemptFields>;

const tokens = v.object({ access_token: v.string(), refresh_token: v.string() });
const providers = v.object({ external: v.object({ google: v.boolean() }) });

export function googleChallenge(verifier: string) {
  // btoa takes one character per byte, so the 32 bytes of the digest are spread into character
  // codes first.
  const digest = btoa(String.fromCharCode(...sha256(utf8ToBytes(verifier))));
  // PKCE wants the URL form of base64 without padding: 32 bytes encode to 44 characters ending in
  // one "=", which leaves 43.
  return digest.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');
}

const saveAttempt = (attempt: Attempt) => secureSessionStorage.setItem(attemptName, JSON.stringify(attempt));

export async function openGoogle(client: SupabaseClient, inviteCode?: string) {
  // Three UUIDs of 36 characters join to the 108 that attemptFields demands. A verifier of another
  // length would be saved but read back as no attempt at all.
  const verifier = randomUuid() + randomUuid() + randomUuid();
  const { data, error } = await client.auth.signInWithOAuth({
    provider: 'google',
    options: {
      redirectTo: signInReturnAddress,
      skipBrowserRedirect: true,
      queryParams: { code_challenge: googleChallenge(verifier), code_challenge_method: 's256', prompt: 'select_account' },
    },
  });
  if (error || !data.url) throw new Error('Google sign-in could not start. Please try again.');
  // Saved before the page opens, because the returned code is worthless without the verifier that
  // matches the challenge already sent.
  await saveAttempt({ verifier, started: Date.now(), inviteCode });
  try {
    await openSignInPage(data.url);
  } catch {
    // The page never opened, so no code can come back for this verifier. The invite goes with it.
    await clearGoogleAttempt();
    throw new Error('Your browser could not open Google sign-in.');
  }
}

async function readAttempt() {
  try {
    // A missing record becomes the text "null", which parses but fails the schema, so it ends in
    // the catch like damaged JSON does.
    const attempt = v.parse(attemptFields, JSON.parse((await secureSessionStorage.getItem(attemptName)) ?? 'null'));
    const age = Date.now() - attempt.started;
    // A negative age means the clock was set back since the start; the attempt is then refused
    // rather than kept alive for longer.
    return age >= 0 && age <= attemptLifetimeMs ? attempt : null;
  } catch {
    return null;
  }
}

/** The invite of a sign-in that came to nothing, for the next one to carry on. */
export const waitingInvite = async () => (await readAttempt())?.inviteCode;

/** What the sign-in service answers, or null when it refuses. */
async function ask({ url, publishableKey }: WebConfig, path: string, timeoutMs: number, body?: object): Promise<unknown> {
  const deadline = startDeadline(timeoutMs);
  try {
    const reply = await fetch(`${url}/auth/v1/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { apikey: publishableKey, 'Content-Type': 'application/json', ...uncached },
      body: body && JSON.stringify(body),
      credentials: 'omit',
      cache: 'no-store',
      signal: deadline.signal,
    });
    // The deadline covers reading the body too, and the await keeps a failure there inside this
    // try. Null means only that the service answered with an error status.
    return reply.ok ? await deadline.within(reply.json()) : null;
  } catch {
    // A timeout, a lost connection and a body that is not JSON all end here, so callers can tell
    // them from a refusal.
    throw unreachable();
  } finally {
    deadline.end();
  }
}

/** Fails unless the service offers Google at present. */
export async function checkGoogleProvider(config: WebConfig) {
  // An unreachable service is turned into null, which fails the schema just as a refusal does, so
  // both give the same message.
  const reply = v.safeParse(providers, await ask(config, 'settings', 10_000).catch(() => null));
  if (!reply.success) throw new Error('Tembari could not reach Google sign-in. Check your connection and try again.');
  if (!reply.output.external.google) throw new Error('Google sign-in is temporarily unavailable in Tembari. Please try again later.');
}

/** Trades the returned code for the parent's tokens, once, and gives back the invite code that went along. */
export async function exchangeGoogleCode(config: WebConfig, code: string) {
  const attempt = await readAttempt();
  // After a successful exchange the stored attempt has no verifier, so handing in a code a second
  // time stops here without a request.
  if (!attempt?.verifier || !/^[A-Za-z0-9._~-]{8,512}$/.test(code)) throw new Error('Start Google sign-in again on this device.');
  const { verifier, started, inviteCode } = attempt;
  const reply = await ask(config, 'token?grant_type=pkce', 30_000, { auth_code: code, code_verifier: verifier });
  if (reply === null) throw new Error('Google sign-in could not finish. Please start again.');
  const parsed = v.safeParse(tokens, reply);
  if (!parsed.success) throw new Error('Google could not confirm this sign-in.');
  // Written only once the tokens are in hand; a failure above leaves the verifier in place.
  // Keeping the old start time means the invite still expires fifteen minutes after sign-in began.
  await saveAttempt({ started, inviteCode });
  // A malformed invite is dropped instead of failing the sign-in, since the tokens are already
  // good.
  return { ...parsed.output, inviteCode: inviteCode && validInvite(inviteCode) ? inviteCode : undefined };
}

export const clearGoogleAttempt = () => secureSessionStorage.removeItem(attemptName);
