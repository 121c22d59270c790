/*
 * Runs the change from before to after as one effect, which starts anew when the scene,
 * `demonstrate` or the replay count changes. `fade` moves the picture, while `isAfter` follows
 * only when the end is reached, so that the description does not run ahead of what is seen.
 * Reduced motion, or an app that is not active, leads straight to the end state.
 */
import { useEffect, useState } from 'react';
import { Animated, AppState, Easing, Platform } from 'react-native';
import { appIsAway } from '../../platform/appState';
import { followReduceMotion } from '../../ui/useReduceMotion';

/**
 * The first picture stands alone for 1700 ms and then fades for 650 ms, so `isAfter` turns true
 * about 2350 ms after the start.
 */
const lookMs = 1700;
const fadeMs = 650;

/** Fades from how it was to how it is after the kind thing. Where nothing may move, the end stands there at once. */
export function useDemonstration(demonstrate: boolean, scene: string) {
  const [fade] = useState(() => new Animated.Value(0));
  const [isAfter, setAfter] = useState(false);
  const [replays, setReplays] = useState(0);

  useEffect(() => {
    let live = true;
    // Puts both values to one end together. The running fade is stopped first, or it would go on
    // changing the value that is set here.
    const show = (done: boolean) => {
      fade.stopAnimation();
      fade.setValue(done ? 1 : 0);
      setAfter(done);
    };
    const start = (calm: boolean) => {
      if (!live || !demonstrate) return;
      if (calm || appIsAway()) return show(true);
      show(false);
      Animated.timing(fade, {
        toValue: 1,
        delay: lookMs,
        duration: fadeMs,
        easing: Easing.inOut(Easing.ease),
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }).start(({ finished }) => {
        // A fade that was stopped reports `finished` as false, so an interrupted run does not mark
        // the end as reached.
        if (finished && live) setAfter(true);
      });
    };
    show(false);
    const stopFollowing = followReduceMotion(start);
    // Leaving the app in the middle of a fade jumps to the end. Coming back starts nothing; the
    // end stays until a replay.
    const states = AppState.addEventListener('change', (state) => {
      if (state !== 'active' && demonstrate) show(true);
    });
    // `live` is cleared first, so that neither a late call of `start` nor the callback of the
    // stopped fade can touch the state of a newer run.
    return () => {
      live = false;
      stopFollowing();
      states.remove();
      fade.stopAnimation();
    };
  }, [fade, demonstrate, scene, replays]);

  // A new count is enough to replay: it makes the effect clean up and run again from the start.
  return { fade, isAfter, replay: () => setReplays((count) => count + 1) };
}
