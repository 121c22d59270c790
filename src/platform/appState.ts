import { AppState } from 'react-native';

/** An unknown state counts as active: it only stands before the first report. */
export const appIsActive = () => AppState.currentState == null || AppState.currentState === 'active';

export function onAppActive(listen: (active: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listen(state === 'active'));
  return () => subscription.remove();
}
