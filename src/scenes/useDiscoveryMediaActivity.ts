import { useIsFocused } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { appIsActive, onAppActive } from '../platform/appState';
import { useReduceMotion } from '../ui/useReduceMotion';

/** Whether a picture may move by itself: somebody looks at its screen, and the device doesn't ask for calm. */
export function useDiscoveryMediaActivity() {
  const focused = useIsFocused();
  const appActive = useSyncExternalStore(onAppActive, appIsActive, appIsActive);
  return { active: focused && appActive, reducedMotion: useReduceMotion() };
}
