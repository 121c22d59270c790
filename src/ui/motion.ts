/** Animations that run beside React, and on a phone without its script. */
import { Animated, Easing, Platform, type ViewStyle } from 'react-native';

const useNativeDriver = Platform.OS !== 'web';

type Target = Animated.Value | Animated.ValueXY;
type Place = number | { x: number; y: number };

export const glide = (value: Target, toValue: Place, duration: number, easing = Easing.inOut(Easing.quad)) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver });

export const swing = (value: Target, toValue: Place, tension = 60, friction = 5) => Animated.spring(value, { toValue, tension, friction, useNativeDriver });

/** Back and forth, for as long as it is left to it. */
export const sway = (value: Animated.Value, duration: number) => Animated.loop(Animated.sequence([glide(value, 1, duration), glide(value, 0, duration)]));

/**
 * How high above its goal a thrown thing is at moments from 0 to 1: it starts `down` below the goal, and rises `over` the higher
 * end of its way.
 */
export function throwHeights(down: number, over: number, moments: readonly number[]) {
  const top = Math.min(0, down) - over;
  const [rise, fall] = [Math.sqrt(down - top), Math.sqrt(-top)];
  return moments.map((moment) => top + (moment * (rise + fall) - rise) ** 2);
}

/** For what moves all the time: a browser would paint the whole scene behind it anew for every frame. */
export const ownLayer = Platform.select({ web: { willChange: 'transform' } as ViewStyle });
