import { useEffect, useEffectEvent } from 'react';
import { useAccount } from '../account/AccountProvider';
import { forgetUnsavedTurn, loadUnsavedTurns } from '../storage/unsavedTurns';
import { learnerOf, nurseryProgress, type Learner } from './progressCalls';

/** Sends what an earlier visit could not save; true when the service has confirmed some of it. */
export async function sendUnsavedTurns(learner: Learner, signal: AbortSignal) {
  const owner = learner.session.user.id;
  let saved = false;
  try {
    for (const turn of await loadUnsavedTurns(owner, learner.childId)) {
      const confirmed = await nurseryProgress(learner, signal, turn).catch(() => null);
      if (signal.aborted) break;
      if (!confirmed) continue;
      await forgetUnsavedTurn(owner, learner.childId, turn.activity);
      saved = true;
    }
  } catch {
    // What the device cannot read now waits for the next visit, as does a turn that was refused.
  }
  return saved;
}

/** For the place where a child comes in when learning opens. */
export function useUnsavedTurns() {
  const learner = learnerOf(useAccount());
  const send = useEffectEvent((signal: AbortSignal) => {
    if (learner) void sendUnsavedTurns(learner, signal);
  });
  const whose = learner && `${learner.session.user.id}/${learner.childId}`;
  useEffect(() => {
    const visit = new AbortController();
    send(visit.signal);
    return () => visit.abort();
  }, [whose]);
}
