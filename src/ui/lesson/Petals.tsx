/*
 * Lets sixteen petals fall once over the area it covers. One clock, time, runs evenly from 0 to 1,
 * and each petal reads its own stretch of it for fall, sway and turn. The clock waits until layout
 * has reported a height, because the length of the fall depends on it. With reduced motion no
 * petal is drawn and the clock stays still.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { useReduceMotion } from '../useReduceMotion';

const tones = ['#F6A623', '#FFC94D', '#EE7D8E', '#A78BDC'];
/** How far across each petal falls and how late it sets out, both as shares of the whole. */
const petals = [0.06, 0.52, 0.24, 0.84, 0.4, 0.68, 0.14, 0.93, 0.32, 0.6, 0.02, 0.76, 0.46, 0.88, 0.2, 0.56].map((across, index) => ({
  across,
  from: (index * 0.37) % 0.42,
  tone: tones[index % tones.length],
  sway: index % 2 ? 26 : -26,
}));

/** A handful of petals that falls over the whole picture once, for joy. */
export function Petals() {
  const calm = useReduceMotion();
  // Nothing sets the clock back, so another shower needs a new mount.
  const [time] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  // A new height or a change to reduced motion stops the running fall first, as does unmounting.
  useEffect(() => {
    if (calm || height === 0) return;
    const fall = Animated.timing(time, { toValue: 1, duration: 3600, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' });
    fall.start();
    return () => fall.stop();
  }, [calm, height, time]);
  return (
    <View aria-hidden pointerEvents="none" style={styles.sky} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {!calm &&
        height > 0 &&
        petals.map(({ across, from, tone, sway }) => {
          // A fall takes 0.56 of the clock, about 2 seconds. A petal with from 0.37 sets out after
          // 1332 ms and lands at 0.93. Since from stays below 0.42, the last one is down before
          // the clock ends. Clamping holds a petal above the edge until its turn.
          const along = (outputRange: number[] | string[]) =>
            time.interpolate({ inputRange: [from, from + 0.56], outputRange: outputRange as number[], extrapolate: 'clamp' });
          // With a sway of 26 the petal drifts to 26, back to -13 and out to 26 again.
          const swaying = time.interpolate({
            inputRange: [0, 0.2, 0.4, 0.6].map((share) => from + share),
            outputRange: [0, sway, -sway / 2, sway],
            extrapolate: 'clamp',
          });
          // The extra 30 points at both ends hide the 18 point petal fully outside the area, whose
          // overflow is cut off.
          const transform = [{ translateY: along([-30, height + 30]) }, { translateX: swaying }, { rotate: along(['0deg', '420deg']) }];
          return <Animated.View key={across} style={[styles.petal, { left: `${across * 100}%`, backgroundColor: tone, transform }]} />;
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  petal: { position: 'absolute', top: 0, width: 13, height: 18, borderRadius: 8, borderBottomRightRadius: 2 },
});
