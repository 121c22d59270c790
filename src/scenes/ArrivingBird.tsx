import { Animated, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { birdBody } from '../pictures/nursery/things';
import { path } from '../pictures/shapes';
import { LearningObject } from './LearningObject';

const [dark, light] = ['#3A7CAA', '#4B94C4'];
/** Flying, it looks to the left, where it comes from the right. */
const flying = (behind: string, before: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-25 -25 150 150"><g transform="rotate(-8 50 50) translate(100 0) scale(-1 1)">${behind}${birdBody}${before}</g></svg>`;
const wingsUp = flying(path('M64 40C74 22 74 0 62 -16C48 -4 42 18 44 40Z', dark), path('M58 52C60 30 44 2 14 -8C8 14 12 42 28 58C38 64 52 62 58 52Z', light));
const wingsDown = flying('', path('M22 48C36 40 54 44 60 54C58 78 40 100 16 108C10 88 10 62 22 48Z', light));

/** How a flock comes: from the right and from above, all at once. */
export const flockWay = (way: Animated.Value) => ({
  opacity: way.interpolate({ inputRange: [0, 0.12, 1], outputRange: [0, 1, 1] }),
  transform: [
    { translateX: way.interpolate({ inputRange: [0, 1], outputRange: [180, 0] }) },
    { translateY: way.interpolate({ inputRange: [0, 0.4, 1], outputRange: [-28, -12, 0] }) },
  ],
});

/** Wings beat in steps: a slow change from one to the other would show both. */
function beats(landing: number) {
  const flaps = Array.from({ length: 12 }, (_, flap) => (landing * flap) / 12);
  const inputRange = flaps.flatMap((start, flap) => (flap === 0 ? [0] : [start - 0.001, start])).concat(landing - 0.001, landing, 1.001);
  const shown = (even: number, odd: number, landed: number) =>
    flaps.flatMap((_, flap) => {
      const now = flap % 2 === 0 ? even : odd;
      return flap === 0 ? [now] : [flap % 2 === 0 ? odd : even, now];
    }).concat(odd, landed, landed);
  return { inputRange, up: shown(1, 0, 0), down: shown(0, 1, 0), sitting: shown(0, 0, 1) };
}

interface ArrivingBirdProps {
  size: number;
  /** From 0, far off, to 1, when it sits. */
  way: Animated.Value;
  /** The first of a flock sits down first. */
  place: number;
}

export function ArrivingBird({ size, way, place }: ArrivingBirdProps) {
  const { inputRange, up, down, sitting } = beats(Math.min(0.97, 0.82 + place * 0.04));
  const opacity = (outputRange: number[]) => way.interpolate({ inputRange, outputRange });
  const air = { left: size * -0.25, top: size * -0.25, width: size * 1.5, height: size * 1.5 };
  return (
    <View style={{ width: size, height: size }}>
      <Animated.View style={{ opacity: opacity(sitting) }}>
        <LearningObject object="bird" size={size} />
      </Animated.View>
      {[{ wings: wingsUp, shown: up }, { wings: wingsDown, shown: down }].map(({ wings, shown }) => (
        <Animated.View key={wings} aria-hidden style={[styles.air, air, { opacity: opacity(shown) }]}>
          <SvgXml xml={wings} width={air.width} height={air.height} />
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ air: { position: 'absolute', pointerEvents: 'none' } });
