/*
 * Plays short sounds for things on a screen through one feedback object, made on mount and kept in
 * a ref. A name is turned into a kind of sound, and the feedback gets the means to open that
 * kind's file and to claim the audio device. It is stopped when the app goes away, sound is muted,
 * the screen loses focus or the component unmounts.
 */
import type { AudioSource } from 'expo-audio';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { appIsActive, onAppActive } from '../platform/appState';
import { useTapFeedback } from '../ui/TapFeedback';
import { tryAcquireAudioDevice } from './audioDevice';
import { createObjectSoundFeedback, objectSoundKind, type SoundKind } from './objectSounds';
import { openPlayer } from './speaker';

const files: Record<SoundKind, AudioSource> = {
  tap: require('../../assets/sounds/tap.wav'),
  seed: require('../../assets/sounds/seed.wav'),
  flower: require('../../assets/sounds/flower.wav'),
  bird: require('../../assets/sounds/bird.wav'),
  wood: require('../../assets/sounds/wood.wav'),
  water: require('../../assets/sounds/water.wav'),
};

/** Gives things on a screen their sound: `play` takes a thing's name or emoji and tells whether it sounds. */
export function useObjectSound() {
  const { muted } = useTapFeedback();
  const feedback = useRef<ReturnType<typeof createObjectSoundFeedback> | null>(null);
  // Reads the latest `muted` at each call, so muting doesn't rebuild the feedback.
  const active = useEffectEvent(() => !muted && appIsActive());

  useEffect(() => {
    const made = createObjectSoundFeedback({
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
  }, []);
  useEffect(() => {
    if (muted) feedback.current?.stop();
  }, [muted]);
  // The stable callback matters: a new one on each render would run the cleanup and cut off a
  // sound.
  useFocusEffect(useCallback(() => () => feedback.current?.stop(), []));

  return { play: (name: string) => feedback.current?.play(objectSoundKind(name)) ?? false };
}
