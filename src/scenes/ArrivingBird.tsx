import { Animated, StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { birdBody } from '../pictures/nursery/things';
import { path } from '../pictures/shapes';
import { LearningObject } from './LearningObject';

const [dark, light] = ['#3A7CAA', '#4B94C4'];
/** It comes from the right, and so it looks to the left until it sits. */
const flying = (behind: string, before: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-25 -25 150 150"><g transform="rotate(-8 50 50) translate(100 0) scale(-1 1)">${behind}${birdBody}${before}</g></svg>`;
const wings = [
  flying(path('M64 40C74 22 74 0 62 -16C48 -4 42 18 44 40Z', dark), path('M58 52C60 30 44 2 14 -8C8 14 12 42 28 58C38 64 52 62 58 52Z', light)),
  flying('', path('M22 48C36 40 54 44 60 54C58 78 40 100 16 108C10 88 10 62 22 48Z', light)),
];

const flight = 1200;
const apart = 300;
/** How long a flock takes, one bird after another. */
export const flockMs = (birds: number) => flight + apart * Math.max(0, birds - 1);

/** Down over the picture, up once more to slow down, and onto its place. */
const moments = [0, 0.12, 0.3, 0.5, 0.66, 0.78, 0.86, 0.91, 0.95, 1];
const across = [180, 152, 108, 60, 26, 7, 0, 0, 0, 0];
const above = [-58, -50, -34, -24, -26, -19, 0, 0, 0, 0];
const high = [1, 1, 1, 1, 1, 1, 1, 0.82, 1.06, 1];
const landing = 0.86;
const flaps = Array.from({ length: 10 }, (_, flap) => (landing * flap) / 10);

interface ArrivingBirdProps {
  size: number;
  /** From 0 to 1, while the whole flock comes. */
  way: Animated.Value;
  /** The first of the flock comes first. */
  place: number;
  birds: number;
}

export function ArrivingBird({ size, way, place, birds }: ArrivingBirdProps) {
  const along = (inputRange: readonly number[], outputRange: readonly number[]) =>
    way.interpolate({
      inputRange: inputRange.map((moment) => (place * apart + moment * flight) / flockMs(birds)),
      outputRange: [...outputRange],
      extrapolate: 'clamp',
    });
  /** Wings beat in steps: a slow change would show them up and down at once. */
  const steps = flaps.flatMap((start) => [start, start + 0.085]).concat(landing, 1);
  const beat = (wing: number) => along(steps, flaps.flatMap((_, flap) => [Number(flap % 2 === wing), Number(flap % 2 === wing)]).concat(0, 0));
  const air = { left: size * -0.25, top: size * -0.25, width: size * 1.5, height: size * 1.5 };
  return (
    <Animated.View
      style={[
        styles.bird,
        {
          width: size,
          height: size,
          opacity: along([0, 0.12], [0, 1]),
          transform: [{ translateX: along(moments, across) }, { translateY: along(moments, above) }, { scaleY: along(moments, high) }],
        },
      ]}
    >
      <Animated.View style={{ opacity: along([landing - 0.001, landing], [0, 1]) }}>
        <LearningObject object="bird" size={size} />
      </Animated.View>
      {wings.map((xml, wing) => (
        <Animated.View key={wing} aria-hidden style={[styles.air, air, { opacity: beat(wing) }]}>
          <SvgXml xml={xml} width={air.width} height={air.height} />
        </Animated.View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bird: { transformOrigin: 'bottom', pointerEvents: 'none' }, air: { position: 'absolute', pointerEvents: 'none' } });
