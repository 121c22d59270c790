import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { voicePermissionDialogOpen } from '../../account/voicePermissionDialog';
import { onAppActive } from '../../platform/appState';

/** Nobody listens or speaks for a covered screen, or while the app is away; the question for the microphone is no such trip. */
export function useStopAway(stop: (reason: 'screen-blur' | 'app-background') => void) {
  const focused = useIsFocused();
  const leave = useEffectEvent(stop);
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
