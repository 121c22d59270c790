import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect } from 'react';

let holders = 0;

/** A listening child touches nothing, so the screen would go dark and end the story. Gives the function that lets it. */
export function keepScreenAwake() {
  // The phone counts names, not calls: with a shared one the first to end would let it sleep under the others.
  const holder = `tembari-${++holders}`;
  const awake = activateKeepAwakeAsync(holder);
  awake.catch(() => undefined);
  return () => void awake.then(() => deactivateKeepAwake(holder)).catch(() => undefined);
}

/** Long enough for a whole book, and a forgotten phone still has some battery left. */
const longestWatchMs = 10 * 60_000;

/** For what goes on by itself while a child only watches. */
export function useScreenAwake(goesOn: boolean) {
  useEffect(() => {
    if (!goesOn) return;
    const letSleep = keepScreenAwake();
    const timer = setTimeout(letSleep, longestWatchMs);
    return () => {
      clearTimeout(timer);
      letSleep();
    };
  }, [goesOn]);
}
