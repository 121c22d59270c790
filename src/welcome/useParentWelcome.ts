/*
 * Ties the welcome sequence to a component's state and to the time its screen is in use. One
 * sequence is made on mount; its updates land in React state, which the hook returns together with
 * start and stop. Playback is stopped when the app becomes inactive, the screen loses focus or the
 * component unmounts.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { playClip } from '../audio/speaker/playClip';
import { appIsActive, onAppActive } from '../platform/appState';
import { WELCOME_RECORDINGS } from './welcomeRecordings';
import { createWelcomeSequence, initialWelcome, type WelcomePart } from './welcomeSequence';

const playPart = (part: WelcomePart, signal: AbortSignal, onProgress: (position: number, duration: number, playing: boolean) => void) =>
  playClip({
    source: WELCOME_RECORDINGS[part.id],
    signal,
    onProgress,
    check() {
      if (!appIsActive()) throw new Error('Welcome stopped');
    },
    stallMs: 20_000,
    says: { interrupted: 'Welcome interrupted', stalled: 'Welcome audio unavailable', silent: 'Welcome could not play' },
  });

/** Varumi's welcome for the family on screen. It never begins again by itself once the app or the screen was left. */
export function useParentWelcome(complete: () => Promise<void>) {
  const [state, setState] = useState(initialWelcome);
  const sequence = useRef<ReturnType<typeof createWelcomeSequence> | null>(null);
  // The sequence is made once, yet this event lets it call the complete of the latest render.
  const finish = useEffectEvent(complete);

  useEffect(() => {
    const made = createWelcomeSequence({ update: setState, complete: () => finish(), play: playPart });
    sequence.current = made;
    const forgetApp = onAppActive((active) => {
      if (active) return;
      made.stop();
      // Stopping reports no state, so the return to idle is set here; stopping first keeps late
      // progress from overwriting it.
      setState(initialWelcome);
    });
    return () => {
      forgetApp();
      made.stop();
    };
  }, []);
  // The inner function runs when focus is lost. Without the stable callback the focus effect would
  // run again after each progress update and stop the playback.
  useFocusEffect(useCallback(() => () => sequence.current?.stop(), []));

  return { ...state, start: () => void sequence.current?.start(), stop: () => sequence.current?.stop() };
}
