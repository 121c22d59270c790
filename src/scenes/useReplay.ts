import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, Easing } from 'react-native';
import { appIsActive, onAppActive } from '../platform/appState';
import { glide } from '../ui/motion';
import { useReduceMotion } from '../ui/useReduceMotion';

const pause = 650;

/**
 * Runs from 0 to 1 when a picture shows and for each new key, after a moment to see how everything was. It stops while the
 * app is away, and begins anew afterwards. A device that asks for calm sees how it ends.
 */
export function useReplay(key: string, ms: number, easing = Easing.linear) {
  const calm = useReduceMotion();
  const active = useSyncExternalStore(onAppActive, appIsActive, appIsActive);
  const [way] = useState(() => new Animated.Value(calm ? 1 : 0));
  useEffect(() => {
    if (!active) return;
    way.setValue(calm ? 1 : 0);
    if (calm) return;
    const run = Animated.sequence([Animated.delay(pause), glide(way, 1, ms, easing)]);
    run.start();
    return () => run.stop();
  }, [key, ms, easing, calm, active, way]);
  return way;
}
