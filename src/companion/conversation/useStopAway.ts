import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { voicePermissionDialogOpen } from '../../account/voicePermissionDialog';
import { onAppActive } from '../../platform/appState';
import { logVoice } from './voice';

/** Nobody listens or speaks for a covered screen, or while the app is away; the question for the microphone is no such trip. */
export function useStopAway(stop: () => void) {
  const focused = useIsFocused();
  const leave = useEffectEvent((reason: string) => {
    logVoice('cancelled', { reason });
    stop();
  });
  useEffect(() => {
    if (!focused) leave('screen-blur');
  }, [focused]);
  useEffect(
    () =>
      onAppActive((active) => {
        if (!active && !voicePermissionDialogOpen()) leave('app-background');
      }),
    [],
  );
}
