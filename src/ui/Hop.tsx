/*
 * Plays a short jump on its content by driving one animated value from 0 to 1 and reading height
 * and stretch from it.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReduceMotion } from './useReduceMotion';

/** Crouch, leap, land, a smaller leap, and rest. */
const moments = [0, 0.1, 0.32, 0.5, 0.58, 0.74, 0.88, 1];
/**
 * These three lists pair with `moments` by index, so all need the same length. At 0.32 of 900 ms,
 * about 288 ms, the content is 22 up and slightly tall.
 */
const height = [0, 0, -22, 0, 0, -9, 0, 0];
const tall = [1, 0.88, 1.07, 1, 0.9, 1.03, 0.97, 1];
const broad = [1, 1.08, 0.96, 1, 1.07, 0.99, 1.02, 1];

/** Its content jumps for joy as soon as there is a reason. */
export function Hop({ joy, children }: { joy: boolean; children: ReactNode }) {
  const calm = useReduceMotion();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Nothing moves where the system asks for less motion.
    if (!joy || calm) return;
    time.setValue(0);
    const jump = Animated.timing(time, { toValue: 1, duration: 900, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' });
    jump.start();
    return () => {
      // First and last entries are the same pose, so going back to 0 after a finished jump shows
      // no jolt.
      jump.stop();
      time.setValue(0);
    };
  }, [joy, calm, time]);
  const along = (outputRange: number[]) => time.interpolate({ inputRange: moments, outputRange, easing: Easing.inOut(Easing.quad) });
  return (
    <Animated.View style={{ transformOrigin: 'bottom', transform: [{ translateY: along(height) }, { scaleX: along(broad) }, { scaleY: along(tall) }] }}>
      {children}
    </Animated.View>
  );
}
