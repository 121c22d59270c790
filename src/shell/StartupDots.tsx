/*
 * Draws three dots that pulse out of step while `animate` is set, and rest at fixed opacities
 * otherwise. One animated value runs from 0 to 1 in 1.5 seconds, over and over, and each dot maps
 * it through its own list of opacities.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

const moments = [0, 0.25, 0.5, 0.75, 1];
/**
 * A pulse needs one opacity for each of the five moments. At a quarter of the turn the dots stand
 * at 0.5, 0.65 and 0.5. Each list ends with the value it began with, so the loop doesn't jump.
 */
const dots = [
  { resting: 0.3, pulse: [1, 0.5, 0.25, 0.5, 1] },
  { resting: 1, pulse: [0.3, 0.65, 1, 0.65, 0.3] },
  { resting: 0.3, pulse: [0.25, 0.5, 0.8, 1, 0.25] },
];

export function StartupDots({ animate }: { animate: boolean }) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!animate) return;
    time.setValue(0);
    const turn = { toValue: 1, duration: 1500, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };
    const pulse = Animated.loop(Animated.timing(time, turn));
    pulse.start();
    return () => pulse.stop();
  }, [animate, time]);
  return (
    <View aria-hidden style={styles.row}>
      {dots.map(({ resting, pulse }, index) => (
        <Animated.View
          key={index}
          style={[styles.dot, { opacity: animate ? time.interpolate({ inputRange: moments, outputRange: pulse }) : resting }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 9 },
  dot: { width: 11, height: 11, borderRadius: 6, backgroundColor: '#A668CC' },
});
