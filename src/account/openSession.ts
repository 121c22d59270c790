/** Opens the session that the device keeps: at the start, and whenever the account is checked again. */
import type { AuthChangeEvent, Session, SupabaseClient } from '@supabase/supabase-js';
import { accountChanged, ApiError, sessionLost } from '../api/ApiError';
import { onAppActive } from '../platform/appState';
import { failure, type AccountCore } from './accountCore';
import { beginAccountTransition, forgetParentOnDevice, getAccountEpoch, isQuietEvent, observeSession, sessionRestoreBlocked } from './accountEpoch';
import { accountView, type AccountState } from './accountState';
import { forgetFailedRefresh, onAuthEvent, readSession, storedSessionOwner } from './authClient';
import type { RestoreAccount } from './restoreAccount';

export const createOpenSession = (core: AccountCore, restoreAccount: RestoreAccount) =>
  async function openSession() {
    const { client } = await core.connect();
    if (core.state.settled) forgetFailedRefresh(client);
    const epoch = getAccountEpoch();
    const session = await readSession(client);
    const held = core.state.session;
    if (held?.user.id !== session?.user.id) {
      if (getAccountEpoch() !== epoch) throw accountChanged('Your account changed. Reopen this screen.');
      if (held && session) {
        beginAccountTransition();
        observeSession(null);
        core.reset();
        await forgetParentOnDevice();
        throw new ApiError('Your saved account changed. Sign in again to choose your family.', 401, 'invalid_profile');
      }
    }
    observeSession(session);
    if (session) await restoreAccount(session, client);
    else core.reset();
  };

interface StartOptions {
  core: AccountCore;
  restoreAccount: RestoreAccount;
  openSession: () => Promise<void>;
  refresh: () => Promise<void>;
}

/** Gives the function that starts following the account; it gives the one that stops. */
export function createStart({ core, restoreAccount, openSession, refresh }: StartOptions) {
  function followEvent(event: AuthChangeEvent, session: Session | null, client: SupabaseClient) {
    if (!session) {
      // The first event also lacks a session that could not be refreshed without a network.
      if (event === 'INITIAL_SESSION') return;
      // Whoever signs out is forgotten before; this family was refused by the service.
      const refused = core.formerOwner() !== null;
      core.reset();
      if (refused) core.report(sessionLost());
      return;
    }
    if (sessionRestoreBlocked()) return;
    const { session: held, settled, busy } = core.state;
    const switched = held !== null && held.user.id !== session.user.id;
    if (switched && isQuietEvent(event)) return;
    if (switched) core.reset();
    core.adopt(session);
    if (!switched && (isQuietEvent(event) || !settled || busy)) return;
    // What stood there was said to the family before or while this one was closed, and it opens now.
    if (accountView(core.state).profileRestoreError) core.set({ error: null });
    // The client waits for its listeners, so asking it anything from inside one could wait for ever.
    setTimeout(() => {
      if (core.state.session?.user.id === session.user.id) restoreAccount(session, client).catch(core.report);
    }, 0);
  }

  return function start() {
    let stopped = false;

    async function boot() {
      let outcome: Partial<AccountState> = {};
      try {
        // Without a network this is the only way to know that a family is signed in.
        const owner = await storedSessionOwner();
        core.set({ waitingOwner: owner ?? null });
        // A visitor needs nothing of the service before the welcome.
        if (owner !== null) await openSession();
      } catch (error) {
        outcome = failure(error);
      }
      if (!stopped) core.set({ ...outcome, settled: true });
    }

    const stops = [
      onAuthEvent(followEvent),
      onAppActive((active) => {
        if (active && !core.state.busy && accountView(core.state).profileRestoreError) refresh().catch(() => undefined);
      }),
    ];
    void boot();

    return () => {
      stopped = true;
      for (const stop of stops) stop();
      core.endWork();
      core.lockParent();
    };
  };
}
