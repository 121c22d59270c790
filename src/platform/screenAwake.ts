import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const tag = 'tembari-voice';

/** A listening child touches nothing, so the screen would go dark and end the story. Gives the function that lets it. */
export function keepScreenAwake() {
  const awake = activateKeepAwakeAsync(tag);
  awake.catch(() => undefined);
  return () => void awake.then(() => deactivateKeepAwake(tag)).catch(() => undefined);
}
