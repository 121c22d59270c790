import { useIsFocused } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { subscribeVoicePermissionDialog, voicePermissionDialogOpen } from '../account/voicePermissionDialog';
import { appIsActive, onAppActive } from '../platform/appState';

const isHere = () => appIsActive() || voicePermissionDialogOpen();

function follow(listen: () => void) {
  const stops = [onAppActive(listen), subscribeVoicePermissionDialog(listen)];
  return () => stops.forEach((stop) => stop());
}

/** Whether the child has this screen before them. The question for the microphone covers it, but nobody has left. */
export function useHere() {
  const here = useSyncExternalStore(follow, isHere, isHere);
  return useIsFocused() && here;
}
