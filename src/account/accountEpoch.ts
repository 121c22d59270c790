/** Which parent this run of the app serves, and a count of every change of that parent. */
import type { AuthChangeEvent, Session } from '@supabase/supabase-js';
import { accountChanged } from '../api/ApiError';
import { secureSessionStorage } from './sessionStorage';

let owner: string | null = null;
let epoch = 0;
let restoreBlocked = false;

export const getAccountEpoch = () => epoch;
export const beginAccountTransition = () => ++epoch;
export const isCurrentAccount = (ofOwner: string, ofEpoch: number) => ofOwner === owner && ofEpoch === epoch;

export function assertAccountContext(ofOwner: string, ofEpoch: number) {
  if (isCurrentAccount(ofOwner, ofEpoch)) return;
  throw accountChanged('Your parent account changed. Please reopen this screen.');
}

/** A saved or refreshed session never changes the parent; only a sign-in or a sign-out does. */
export const isQuietEvent = (event: AuthChangeEvent) => event === 'INITIAL_SESSION' || event === 'TOKEN_REFRESHED';

export function observeSession(session: Session | null) {
  if (session && restoreBlocked) return;
  const next = session?.user.id ?? null;
  if (next === owner) return;
  owner = next;
  epoch += 1;
}

export function observeAuthEvent(event: AuthChangeEvent, session: Session | null) {
  if (owner && session && isQuietEvent(event) && session.user.id !== owner) return;
  observeSession(session);
}

/** True from a sign-out until the next sign-in that a parent asked for. */
export const sessionRestoreBlocked = () => restoreBlocked;

/** Fails when the device can't note it: then the parent is still signed in. */
export async function forgetParentOnDevice() {
  restoreBlocked = true;
  try {
    await secureSessionStorage.blockSession();
  } catch {
    restoreBlocked = false;
    throw new Error('This device could not end your session.');
  }
}

export async function allowExplicitSignIn() {
  await secureSessionStorage.allowSession();
  restoreBlocked = false;
}

/**
 * Holds on to the parent of this moment. `keep` waits for something and then fails, however that ended,
 * if the parent has changed meanwhile or the extra check refuses.
 */
export function holdAccount(ofOwner: string, alsoCheck?: () => void) {
  const heldEpoch = epoch;
  const check = () => {
    assertAccountContext(ofOwner, heldEpoch);
    alsoCheck?.();
  };
  check();
  return {
    epoch: heldEpoch,
    check,
    async keep<T>(work: PromiseLike<T>): Promise<T> {
      try {
        return await work;
      } finally {
        check();
      }
    },
  };
}
export type HeldAccount = ReturnType<typeof holdAccount>;
