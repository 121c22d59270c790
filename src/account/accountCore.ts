/** The account's one state and the few moves that everything else about the account is made of. */
import type { Session } from '@supabase/supabase-js';
import { ApiError, isAccountChange } from '../api/ApiError';
import { errorSentence } from '../lib/errorSentence';
import { createState } from '../lib/state';
import { holdAccount } from './accountEpoch';
import { initialState, isReconnecting, noFamily, ownerKey, type AccountState } from './accountState';
import { initializeAuth } from './authClient';
import { createDeviceCleanup } from './deviceCleanup';

export const signInFirst = () => new ApiError('Please sign in first.', 401);

/** A failure to show, unless it only says that the account has moved on. */
export function failure(error: unknown): Partial<AccountState> {
  if (isAccountChange(error)) return {};
  return { error: errorSentence(error, 'This request could not finish. Please retry.') };
}

export function createAccountCore() {
  const { current, change, subscribe } = createState(initialState);
  /** Raised to end work of that kind that is still under way. */
  const turns = { restore: 0, voice: 0, language: 0, unlock: 0 };

  /** A look at another class ends with the family or the unlocked settings that it belongs to. */
  function set(part: Partial<AccountState>) {
    const state = current();
    const next = { ...state, ...part };
    const samePlace = ownerKey(next) === ownerKey(state) && next.unlockedParent === state.unlockedParent;
    change({ ...part, ...(!samePlace && !part.preview && { preview: null }), reconnecting: isReconnecting(next) });
  }

  const cleanup = createDeviceCleanup((deviceCleanupPending) => set({ deviceCleanupPending }));

  const report = (error: unknown) => set(failure(error));

  function lockParent() {
    turns.unlock += 1;
    set({ unlockedParent: null });
  }

  function unlockParent(owner: string) {
    if (current().unlockedParent === owner) return;
    turns.unlock += 1;
    set({ unlockedParent: owner });
  }

  const formerOwner = () => current().session?.user.id ?? current().waitingOwner;

  /** Whatever is under way for the present family stops at its next step. */
  function endWork() {
    turns.restore += 1;
    turns.voice += 1;
    turns.language += 1;
  }

  /** Forgets the present family, here and on the device. */
  function reset() {
    endWork();
    const former = formerOwner();
    if (former) cleanup.clear(former).catch(report);
    lockParent();
    set(noFamily);
  }

  /** Runs one action at a time; a second one is refused rather than kept waiting. */
  async function runAccountAction<T>(action: () => Promise<T>): Promise<T> {
    if (current().busy) throw new ApiError('Please wait for the current account request.', 0, 'busy');
    set({ busy: true, error: null });
    let outcome: Partial<AccountState> = {};
    try {
      return await action();
    } catch (error) {
      outcome = failure(error);
      throw error;
    } finally {
      set({ ...outcome, busy: false, settled: true });
    }
  }

  /** Nobody new comes in while a former parent's things are still on the device. */
  async function connect() {
    await cleanup.retryFailed();
    const auth = await initializeAuth();
    set({ config: auth.config });
    return auth;
  }

  function requireUnlockedParent() {
    const { session, child, unlockedParent } = current();
    if (!session) throw signInFirst();
    if (unlockedParent !== session.user.id) {
      lockParent();
      throw new ApiError('A parent needs to unlock these settings again.', 403, 'parent_locked');
    }
    return { session, child, held: holdAccount(session.user.id) };
  }

  return {
    get state() {
      return current();
    },
    turns,
    set,
    subscribe,
    adopt: (session: Session) => set({ session, waitingOwner: null }),
    clearDevice: cleanup.clear,
    formerOwner,
    report,
    lockParent,
    unlockParent,
    endWork,
    reset,
    runAccountAction,
    connect,
    requireUnlockedParent,
  };
}

export type AccountCore = ReturnType<typeof createAccountCore>;
