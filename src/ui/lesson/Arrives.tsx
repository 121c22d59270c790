import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useReduceMotion } from '../useReduceMotion';

interface ArrivesProps {
  /** Milliseconds that others have come before. */
  after?: number;
  /** A sign grows on its spot; everything else comes up from a little below. */
  sign?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Something new on the page: it springs to its place instead of just being there. */
export function Arrives({ after = 0, sign = false, style, children }: ArrivesProps) {
  const calm = useReduceMotion();
  const [here] = useState(() => new Animated.Value(calm ? 1 : 0));
  useEffect(() => {
    Animated.spring(here, { toValue: 1, delay: after, tension: 90, friction: 8, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [here, after]);
  const transform = [
    { translateY: here.interpolate({ inputRange: [0, 1], outputRange: [sign ? 0 : 26, 0] }) },
    { scale: here.interpolate({ inputRange: [0, 1], outputRange: [sign ? 0.3 : 0.92, 1] }) },
  ];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}
