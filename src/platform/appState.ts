import { AppState } from 'react-native';

/** An unknown state counts as active: it only stands before the first report. */
export const appIsActive = () => AppState.currentState == null || AppState.currentState === 'active';

/** Sent away, and not only covered for a moment by a call or the system's own sheets. */
export const appIsAway = () => AppState.currentState === 'background';

export function onAppActive(listen: (active: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listen(state === 'active'));
  return () => subscription.remove();
}
