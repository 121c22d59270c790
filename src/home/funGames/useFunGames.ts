/*
 * Finds out whether the games are open and opens the chosen one on the website. A check and a tap
 * both go through run, which fetches the weekly record and the administrator's access together,
 * works out the gate and only then plays. A shared round number cuts off runs that were overtaken
 * or left behind. The view returns to unknown when the screen or the app leaves the front, or the
 * user, child, class or language changes.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { API_ORIGIN } from '../../api/client';
import { DISCOVERY_HUB } from '../../content/discoveryHub';
import { appIsActive, onAppActive } from '../../platform/appState';
import { openLink } from '../../platform/links';
import { useWeekly } from '../../weekly/WeeklyProvider';
import { designatedAdminAccess } from '../administrator/designatedAdmin';
import { funGameGate, type FunGameGateResult, type FunGameId } from './funGameGate';

interface View {
  /** Null until it is known. */
  gate: FunGameGateResult | null;
  busy: boolean;
  error: string | null;
}

/**
 * Starts busy, so nothing can be played before the first check has ended.
 */
const unknown: View = { gate: null, busy: true, error: null };

const forAdministrator: FunGameGateResult = { open: true, admin: true, reason: 'Verified admin access · child completion is unchanged.', remaining: [], week: null };

/** Whether the games are open: asked whenever the screen comes to the front, and once more before each game. */
export function useFunGames() {
  const { session, child, classLevel, profileLanguage } = useAccount();
  const { refresh } = useWeekly();
  const focused = useIsFocused();
  const userId = session?.user.id;
  const [view, setView] = useState(unknown);
  // A ref, so a run that is still waiting reads the present number, and raising it causes no
  // render.
  const round = useRef(0);

  /** Whatever an earlier round still finds out reaches nobody. */
  async function run(failed: string, play?: () => Promise<void>) {
    // If run 1 is waiting when run 2 starts, the ref holds 2, and whatever run 1 reports is
    // dropped.
    const mine = ++round.current;
    const change = (part: Partial<View>) => {
      if (mine === round.current) setView((now) => ({ ...now, ...part }));
    };
    try {
      // Either call failing rejects both, so even an administrator gets the error when the refresh
      // fails.
      const [state, admin] = await Promise.all([refresh(), designatedAdminAccess(userId)]);
      const gate = admin ? forAdministrator : funGameGate(state, child?.id, classLevel);
      change({ gate });
      // The screen may have been left during the wait, so the round and the app's state are tested
      // again before a link opens. Awaiting play brings its failure to the catch below.
      if (gate.open && mine === round.current && appIsActive()) await play?.();
    } catch {
      change({ error: failed });
    }
    change({ busy: false });
  }

  const read = () => run('Saved progress could not be checked. Please try again.');
  // An effect event sees the latest account values without being a dependency of the effect.
  const look = useEffectEvent(() => void read());
  const owner = [userId, child?.id, classLevel].join('/');
  useEffect(() => {
    if (!focused) return;
    // The round is raised before the reset, so a waiting run cannot write into the emptied view.
    const forget = () => {
      round.current += 1;
      setView(unknown);
    };
    look();
    const stop = onAppActive((active) => (active ? look() : forget()));
    return () => {
      stop();
      forget();
    };
  }, [focused, owner, profileLanguage, refresh]);

  const check = () => {
    // Drops the old gate, so the games are locked during the check; play keeps it, and the cards
    // stay open but disabled.
    setView(unknown);
    void read();
  };
  const play = (id: FunGameId) => {
    if (view.busy) return;
    setView({ ...view, busy: true, error: null });
    void run('The game could not open. Your saved learning is kept. Try again.', async () => {
      const game = DISCOVERY_HUB.find((entry) => entry.id === id);
      if (!game) throw new Error('This game is being prepared.');
      await openLink(API_ORIGIN + game.href);
    });
  };

  return { ...view, check, play };
}
