/*
 * Ties short sounds to a screen's life: one that is sounding stops when the app leaves the
 * foreground, the screen loses focus, taps are muted or the component unmounts. The feedback
 * object lives in a ref and is rebuilt when `files` changes, so callers should pass the same
 * object on each render.
 */
import type { AudioSource } from 'expo-audio';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { appIsActive, onAppActive } from '../../platform/appState';
import { useTapFeedback } from '../../ui/TapFeedback';
import { tryAcquireAudioDevice } from '../speaker/audioDevice';
import { openPlayer } from '../speaker/speaker';
import { createObjectSoundFeedback } from './objectSounds';

/** Sounds of what happens on a screen. `play` tells whether one began: each is cut short by the next, and by a voice. */
export function useShortSounds<Kind extends string>(files: Readonly<Record<Kind, AudioSource>>) {
  const { muted } = useTapFeedback();
  const feedback = useRef<ReturnType<typeof createObjectSoundFeedback<Kind>> | null>(null);
  // Reads the latest `muted` when a tap comes, so muting need not rebuild the feedback.
  const active = useEffectEvent(() => !muted && appIsActive());

  useEffect(() => {
    const made = createObjectSoundFeedback<Kind>({
      active: () => active(),
      acquire: tryAcquireAudioDevice,
      create: (kind) => openPlayer(files[kind], 50),
    });
    feedback.current = made;
    const forgetApp = onAppActive((foreground) => {
      if (!foreground) made.stop();
    });
    return () => {
      forgetApp();
      made.stop();
    };
  }, [files]);
  useEffect(() => {
    if (muted) feedback.current?.stop();
  }, [muted]);
  // The callback must stay the same: a new one on each render would rerun the focus effect, whose
  // cleanup cuts the sound.
  useFocusEffect(useCallback(() => () => feedback.current?.stop(), []));

  return { play: (kind: Kind) => feedback.current?.play(kind) ?? false };
}
