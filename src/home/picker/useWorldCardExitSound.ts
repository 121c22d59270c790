/*
 * Plays one pop per step, at a pitch set by the playback rate. The player is opened when the
 * screen gains focus and closed when it loses it.
 */
import type { AudioPlayer } from 'expo-audio';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { closePlayer, openPlayer } from '../../audio/speaker/speaker';
import { appIsActive } from '../../platform/appState';
import { useTapFeedback } from '../../ui/TapFeedback';
import { popRate } from './farewell';

function openPop() {
  try {
    const pop = openPlayer(require('../../../assets/sounds/pop.mp3'), 100);
    // A faster pop is a higher pop.
    pop.shouldCorrectPitch = false;
    return pop;
  } catch {
    return null;
  }
}

/** Gives the sound of a popping bubble; silent where the device cannot play it. */
export function useWorldCardExitSound() {
  const player = useRef<AudioPlayer | null>(null);
  const { muted } = useTapFeedback();
  // Kept in a ref so that a pop already waiting sees a change of the mute setting.
  const silent = useRef(muted);
  useEffect(() => {
    silent.current = muted;
  }, [muted]);

  useFocusEffect(
    useCallback(() => {
      const pop = openPop();
      player.current = pop;
      return () => {
        // Cleared before closing, so a pop still waiting finds that its player is gone.
        player.current = null;
        if (pop) closePlayer(pop);
      };
    }, []),
  );

  return async (step: number) => {
    const pop = player.current;
    const quiet = () => silent.current || !appIsActive() || player.current !== pop;
    if (!pop || quiet()) return;
    try {
      await pop.seekTo(0);
      // Asked again, because the sound, the app or the screen may have changed during the seek.
      if (quiet()) return;
      pop.setPlaybackRate(popRate(step));
      pop.play();
    } catch {
      // A missing pop spoils nothing.
    }
  };
}
