/*
 * Joins the page that plays a film to the React side that shows its buttons. Messages from the
 * page enter through hear and go into the reducer, and commands leave through send. The page is
 * configured once it has reported ready and the device has said whether motion is to be reduced.
 * If that isn't settled in time, or the page reports an error, the same actions work on the
 * posters through the reducer alone.
 */
import { useEffect, useEffectEvent, useReducer, useState, type RefObject } from 'react';
import { useObjectSound } from '../../audio/shortSounds/useObjectSound';
import { followReduceMotion } from '../../ui/useReduceMotion';
import { useDiscoveryMediaActivity } from '../useDiscoveryMediaActivity';
import type { TeachingCommand, TeachingMessage } from './channel';
import type { TeachingKind } from './kinds';
import { closedPlayer, nextPlayer } from './player';
import type { TeachingStageHandle } from './TeachingStage';

const patienceMs = 8000;

/** Plays one film: on its page while that answers, by its posters otherwise. */
export function useTeachingPlayer(kind: TeachingKind, language: 'en' | 'hi', stageRef: RefObject<TeachingStageHandle | null>) {
  const [state, dispatch] = useReducer(nextPlayer, closedPlayer);
  /** Unknown until the device has answered: the film waits for it rather than move by mistake. */
  const [reduced, setReduced] = useState<boolean | null>(null);
  const { active } = useDiscoveryMediaActivity();
  const sound = useObjectSound();
  const { stage, playing, ended } = state;
  const byPosters = stage === 'posters';
  const isThere = stage === 'ready' || stage === 'configured';
  const isDecided = byPosters || stage === 'configured';
  const send = (command: TeachingCommand) => stageRef.current?.send(command);

  useEffect(() => followReduceMotion(setReduced), []);

  // Reads the latest value of active without making it a reason to run the effect again, so
  // returning to the screen doesn't send a new autoplay.
  const configure = useEffectEvent((calm: boolean) => send({ type: 'configure', kind, reduced: calm, language, autoplay: active && !calm }));
  // Depends on isThere and not on stage: going from ready to configured leaves it true, so the
  // page's answer doesn't set off another configure.
  useEffect(() => {
    if (isThere && reduced !== null) configure(reduced);
  }, [isThere, reduced, language]);

  // Coming back doesn't play on by itself: the child does.
  const pause = useEffectEvent(() => {
    send({ type: 'pause' });
    dispatch({ type: 'pause' });
  });
  useEffect(() => {
    if (!active) pause();
  }, [active]);

  // The wait covers the whole opening. A ready alone leaves isDecided false, so the timer runs on,
  // 8 seconds from the start, until the page is configured.
  useEffect(() => {
    if (isDecided) return;
    const timer = setTimeout(() => dispatch({ type: 'error' }), patienceMs);
    return () => clearTimeout(timer);
  }, [isDecided]);

  // While the device hasn't answered, reduced is null and counts as calm, so the button offers
  // next rather than play.
  const steps = byPosters || reduced !== false;
  return {
    ...state,
    isUsable: isDecided,
    /** What the main button does now. */
    action: steps ? ('next' as const) : playing ? ('pause' as const) : ended ? ('replay' as const) : ('play' as const),
    hear(message: TeachingMessage) {
      dispatch(message);
      if (message.type === 'selection') sound.play('shell');
    },
    act() {
      if (byPosters) dispatch({ type: 'step' });
      else if (steps) send({ type: 'next' });
      else if (playing) {
        send({ type: 'pause' });
        // The button changes at once instead of waiting for the page to report its state.
        dispatch({ type: 'pause' });
      } else send({ type: 'play' });
    },
    restart() {
      dispatch({ type: 'restart' });
      if (!byPosters) send({ type: 'restart' });
    },
    tap(index: number) {
      // The page keeps the selection while it works, and its answer comes back through hear, which
      // plays the sound. With posters no answer comes, so both are done here.
      if (!byPosters) return send({ type: 'select', index });
      sound.play('shell');
      dispatch({ type: 'tap', index });
    },
  };
}
