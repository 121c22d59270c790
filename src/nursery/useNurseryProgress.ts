import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useAccount } from '../account/AccountProvider';
import { learnerOf, nurseryProgress, type Turn } from './progressCalls';
import { createProgressState } from './progressState';
import { sendUnsavedTurns } from './sendUnsavedTurns';

/** The progress of the child who is playing now. `update` reads it; with a turn it saves that first. */
export function useNurseryProgress() {
  const { session, child, childAge, classLevel, previewClassLevel } = useAccount();
  // A new learner makes a new `update`, by which screens know that there is something else to read.
  const learner = useMemo(
    () => learnerOf({ session, child, childAge, classLevel, previewClassLevel }),
    [session, child, childAge, classLevel, previewClassLevel],
  );
  const scope = [session?.user.id, child?.id, classLevel, childAge, previewClassLevel].join('/');
  const [state, setState] = useState(() => createProgressState(scope));
  if (state.scope !== scope) setState(createProgressState(scope));
  useEffect(() => state.cancel, [state]);

  const update = useCallback(
    async (turn?: Turn) => (learner ? state.request((signal) => nurseryProgress(learner, signal, turn)) : null),
    [learner, state],
  );
  return { ...useSyncExternalStore(state.subscribe, state.current, state.current), learner, update };
}

/** The same for a screen that shows the week: every arrival reads it again, and saves what an earlier visit could not. */
export function useShownNurseryProgress() {
  const { learner, update, ...state } = useNurseryProgress();
  const refresh = useCallback(async () => {
    const reached = await update();
    if (learner && reached && (await sendUnsavedTurns(learner, new AbortController().signal))) await update();
  }, [learner, update]);
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return { ...state, refresh };
}
