/** Google sign-in in the browser, with a proof that it was this device that asked. */
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import type { SupabaseClient } from '@supabase/supabase-js';
import * as v from 'valibot';
import { unreachable } from '../api/ApiError';
import { startDeadline } from '../lib/deadline';
import { randomUuid } from '../platform/randomUuid';
import { openSignInPage, signInReturnAddress } from '../platform/signInBrowser';
import { validInvite } from './invites';
import { secureSessionStorage } from './sessionStorage';
import type { WebConfig } from './webConfig';

const attemptName = 'tembari.google.pkce.v1';
const attemptLifetimeMs = 15 * 60 * 1000;

const attemptFields = v.object({
  verifier: v.pipe(v.string(), v.regex(/^[0-9a-f-]{108}$/i)),
  started: v.number(),
  inviteCode: v.optional(v.string()),
});

const tokens = v.object({ access_token: v.string(), refresh_token: v.string() });

export function googleChallenge(verifier: string) {
  const digest = btoa(String.fromCharCode(...sha256(utf8ToBytes(verifier))));
  return digest.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');
}

export async function openGoogle(client: SupabaseClient, inviteCode?: string) {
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
  await secureSessionStorage.setItem(attemptName, JSON.stringify({ verifier, started: Date.now(), inviteCode }));
  try {
    await openSignInPage(data.url);
  } catch {
    await clearGoogleAttempt();
    throw new Error('Your browser could not open Google sign-in.');
  }
}

async function readAttempt() {
  try {
    const attempt = v.parse(attemptFields, JSON.parse((await secureSessionStorage.getItem(attemptName)) ?? 'null'));
    const age = Date.now() - attempt.started;
    return age >= 0 && age <= attemptLifetimeMs ? attempt : null;
  } catch {
    return null;
  }
}

/** The invite of a sign-in that came to nothing, for the next one to carry on. */
export const waitingInvite = async () => (await readAttempt())?.inviteCode;

async function postCode(config: WebConfig, code: string, verifier: string) {
  const deadline = startDeadline(30_000);
  try {
    const reply = await fetch(`${config.url}/auth/v1/token?grant_type=pkce`, {
      method: 'POST',
      headers: { apikey: config.publishableKey, 'Content-Type': 'application/json' },
      body: JSON.stringify({ auth_code: code, code_verifier: verifier }),
      credentials: 'omit',
      cache: 'no-store',
      signal: deadline.signal,
    });
    return { ok: reply.ok, body: reply.ok ? ((await reply.json()) as unknown) : null };
  } catch {
    throw unreachable();
  } finally {
    deadline.end();
  }
}

/** Trades the returned code for the parent's tokens, and gives back the invite code that went along. */
export async function exchangeGoogleCode(config: WebConfig, code: string) {
  const attempt = await readAttempt();
  if (!attempt || !/^[A-Za-z0-9._~-]{8,512}$/.test(code)) throw new Error('Start Google sign-in again on this device.');
  const { ok, body } = await postCode(config, code, attempt.verifier);
  if (!ok) throw new Error('Google sign-in could not finish. Please start again.');
  const parsed = v.safeParse(tokens, body);
  if (!parsed.success) throw new Error('Google could not confirm this sign-in.');
  await clearGoogleAttempt();
  const { inviteCode } = attempt;
  return { ...parsed.output, inviteCode: inviteCode && validInvite(inviteCode) ? inviteCode : undefined };
}

export const clearGoogleAttempt = () => secureSessionStorage.removeItem(attemptName);
