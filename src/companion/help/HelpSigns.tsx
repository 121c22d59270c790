/*
 * Draws two wordless signs for a child who can't read yet: bars that grow with the voice, and
 * balls that hop during a wait. Both move by interpolating a single animated value, from which
 * each bar or ball derives its own transform. They share one row of fixed width and height, so
 * swapping them shifts nothing.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { inks } from '../../pictures/palette';
import { useReduceMotion } from '../../ui/useReduceMotion';

/**
 * The web has no native animation driver; elsewhere scale and translation can run on it.
 */
const useNativeDriver = Platform.OS !== 'web';

/** Five bars that are tallest in the middle, like a mouth that opens. */
const bars = [
  { color: inks.rose[1], share: 0.5 },
  { color: inks.honey[1], share: 0.8 },
  { color: inks.leaf[1], share: 1 },
  { color: inks.sky[1], share: 0.8 },
  { color: inks.violet[1], share: 0.5 },
] as const;
const height = 44;
/**
 * Share of the height that remains in silence: 44 * 0.2 is 8.8. At full volume the middle bar
 * reaches 44, and an outer one 0.2 + 0.5 * 0.8 = 0.6 of it, or 26.4.
 */
const atRest = 0.2;

/** The child's own voice: whoever speaks sees at once that it is heard. */
export function VoiceBars({ volume }: { volume: number }) {
  const [loud] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A new volume starts from wherever the bars are now, so quick changes don't make them jump.
    Animated.timing(loud, { toValue: volume, duration: 90, easing: Easing.out(Easing.quad), useNativeDriver }).start();
  }, [loud, volume]);
  return (
    <View aria-hidden style={styles.signs}>
      {bars.map(({ color, share }) => (
        <Animated.View
          key={color}
          style={[styles.bar, { backgroundColor: color, transform: [{ scaleY: loud.interpolate({ inputRange: [0, 1], outputRange: [atRest, atRest + share * (1 - atRest)] }) }] }]}
        />
      ))}
    </View>
  );
}

/** Somebody is thinking: balls that hop one after another. */
export function ThinkingBalls() {
  const calm = useReduceMotion();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With reduced motion the loop never starts, and turning the setting on midway stops it
    // through the cleanup.
    if (calm) return;
    const hopping = Animated.loop(Animated.timing(time, { toValue: 1, duration: 1100, easing: Easing.linear, useNativeDriver }));
    hopping.start();
    return () => hopping.stop();
  }, [calm, time]);
  return (
    <View aria-hidden style={styles.signs}>
      {[inks.rose[1], inks.honey[1], inks.sky[1]].map((color, place) => {
        // Each ball starts a fifth of the round later. The third has 0.4: it leaves the ground at
        // 0.41, is highest at 0.6 and lands at 0.8. The extra 0.01 keeps the first two points
        // apart for the first ball, which starts at 0.
        const from = place * 0.2;
        return (
          <Animated.View
            key={color}
            style={[
              styles.ball,
              { backgroundColor: color, transform: [{ translateY: time.interpolate({ inputRange: [0, from + 0.01, from + 0.2, from + 0.4, 1], outputRange: [0, 0, -14, 0, 0] }) }] },
            ]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  signs: { width: 68, height, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  bar: { width: 8, height, borderRadius: 4 },
  ball: { width: 13, height: 13, borderRadius: 7 },
});
