import { Animated, Easing, Platform } from 'react-native';

const useNativeDriver = Platform.OS !== 'web';

/** Animations that run without React, on a phone without its script either. */
export const glide = (value: Animated.Value | Animated.ValueXY, toValue: number | { x: number; y: number }, duration: number, easing = Easing.inOut(Easing.quad)) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver });

export const swing = (value: Animated.Value | Animated.ValueXY, toValue: number | { x: number; y: number }, tension = 60, friction = 5) =>
  Animated.spring(value, { toValue, tension, friction, useNativeDriver });

/** Back and forth, for as long as it is left to it. */
export const sway = (value: Animated.Value, duration: number) => Animated.loop(Animated.sequence([glide(value, 1, duration), glide(value, 0, duration)]));
