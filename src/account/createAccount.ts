/*
 * Wires one core state to the operations that change it and to the view that screens read. The
 * sign-in, profile, voice and save operations share that core, so `busy` and the present session
 * are common to them. Changes reach screens through `subscribe`, after which `current` gives the
 * view and operations as one record.
 */
import type { AccountContext, AccountOperations } from './accountContext';
import { createAccountCore } from './accountCore';
import { accountView } from './accountState';
import { reloadConfig } from './authClient';
import { createOpenSession, createStart } from './openSession';
import { createProfileActions } from './profileActions';
import { createRestore } from './restoreAccount';
import { createSaveProfile } from './saveProfile';
import { createSignInActions } from './signInActions';
import { createVoiceConsent } from './voiceConsent';

/** The parent's account on this device: one state, the operations on it, and the road from a start to a restored family. */
export function createAccount() {
  const core = createAccountCore();
  const restoreAccount = createRestore(core);
  const openSession = createOpenSession(core, restoreAccount);
  const operations: AccountOperations = {
    ...createSignInActions(core, restoreAccount),
    ...createProfileActions(core),
    ...createVoiceConsent(core),
    saveProfile: createSaveProfile(core, restoreAccount),
    // Going through `runAccountAction` makes a refresh refuse to start while another action is
    // busy, and records its failure in `error`.
    refresh: () => core.runAccountAction(openSession),
    reloadConfig: async () => core.set({ config: await reloadConfig() }),
    lockParent: core.lockParent,
    clearError: () => core.set({ error: null }),
  };

  let shown = core.state;
  let context: AccountContext = { ...accountView(shown), ...operations };

  return {
    start: createStart({ core, restoreAccount, openSession, refresh: operations.refresh }),
    subscribe: core.subscribe,
    /** The same record until something changes. */
    current() {
      // Compares by identity and rebuilds only for a new state object, so subscribers can compare
      // records cheaply. The operations keep their identity across rebuilds.
      if (shown !== core.state) {
        shown = core.state;
        context = { ...accountView(shown), ...operations };
      }
      return context;
    },
  };
}
