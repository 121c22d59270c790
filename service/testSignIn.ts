/** Signs parents in as the app and a browser do together, for tests that need neither. */
import { createHash } from 'node:crypto';
import type { Session } from '@supabase/supabase-js';

const verifier = 'a1b2c3d4-'.repeat(12);

export const signInAddress = (service: string, redirect = 'tembari://google-return') =>
  `${service}/auth/v1/authorize?${new URLSearchParams({
    provider: 'google',
    redirect_to: redirect,
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 's256',
  })}`;

/** Presses a family's button on the sign-in page; what the app is then told comes back. */
export async function chooseFamily(address: string, family: string, headers: Record<string, string> = {}) {
  const reply = await fetch(address, { method: 'POST', headers, body: new URLSearchParams({ family }), redirect: 'manual' });
  return new URL(reply.headers.get('Location')!).searchParams;
}

export const exchangeCode = (service: string, code: string | null, proof = verifier) =>
  fetch(`${service}/auth/v1/token?grant_type=pkce`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ auth_code: code, code_verifier: proof }),
  });

export async function signInParent(service: string, family: string): Promise<Session> {
  const code = (await chooseFamily(signInAddress(service), family)).get('code');
  return (await exchangeCode(service, code)).json();
}
