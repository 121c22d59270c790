import { createState } from '../lib/state';
import { appIsActive, onAppActive } from '../platform/appState';
import type { AccountContext } from './accountContext';
import type { LearningAccount } from './family';
import { subscribeVoicePermissionDialog, voicePermissionDialogOpen } from './voicePermissionDialog';

const restMs = 60_000;

/**
 * Remembers which account record is too old to learn with. Leaving or returning a minute after the account
 * last changed makes it stale; a refresh, run once the app is active and the account idle, brings a new one.
 */
export function createLearningGate() {
  const stale = createState<{ account: LearningAccount | null }>({ account: null });
  let latest: { account: AccountContext; owner: string | null } | undefined;
  let changedAt = 0;
  let active = appIsActive();
  let refreshDue = false;
  let refreshing = false;

  function refreshWhenIdle() {
    if (!refreshDue || refreshing || !active || !latest?.owner || !latest.account.ready || latest.account.busy) return;
    refreshDue = false;
    refreshing = true;
    const ended = () => {
      refreshing = false;
      refreshWhenIdle();
    };
    // A failure shows in the account itself, and learning stays closed.
    latest.account.refresh().then(ended, ended);
  }

  function recheck() {
    if (!latest?.owner) return;
    refreshDue = true;
    stale.change({ account: latest.account.account });
    refreshWhenIdle();
  }

  function appChanged(nowActive: boolean) {
    // The microphone question takes the app from the foreground, but nobody has left.
    if (!nowActive && voicePermissionDialogOpen()) return;
    const wasActive = active;
    active = nowActive;
    if (wasActive && nowActive) return;
    const rested = Date.now() - changedAt;
    if (rested < 0 || rested >= restMs) recheck();
    else refreshWhenIdle();
  }

  function dialogChanged() {
    if (voicePermissionDialogOpen() || appIsActive()) return;
    active = false;
    recheck();
  }

  return {
    subscribe: stale.subscribe,
    staleAccount: () => stale.current().account,
    follow(account: AccountContext, owner: string | null) {
      if (latest?.owner !== owner || latest.account.account !== account.account) changedAt = Date.now();
      latest = { account, owner };
      refreshWhenIdle();
    },
    start() {
      const stops = [onAppActive(appChanged), subscribeVoicePermissionDialog(dialogChanged)];
      return () => {
        latest = undefined;
        for (const stop of stops) stop();
      };
    },
  };
}
