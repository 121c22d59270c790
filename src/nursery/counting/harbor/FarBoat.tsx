import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { glide } from '../../../ui/motion';
import { useReduceMotion } from '../../../ui/useReduceMotion';
import { CountingArt } from '../CountingArt';
import { awayMs } from './useBoat';

interface FarBoatProps {
  cargo: readonly number[];
  /** The boat has put out to sea. */
  sails: boolean;
  unit: number;
  horizon: number;
  /** The window's width. */
  across: number;
}

const share = 0.3;

/** The loaded boat once more, small and far out, on its way to somebody who waits for three parcels. */
export function FarBoat({ cargo, sails, unit, horizon, across }: FarBoatProps) {
  const calm = useReduceMotion();
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!sails || calm) return;
    const sailing = Animated.sequence([Animated.delay(awayMs), glide(way, 1, 26_000, Easing.linear)]);
    sailing.start();
    return () => sailing.stop();
  }, [way, sails, calm]);

  const width = 300 * unit * share;
  const height = 145 * unit * share;
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.boat,
        {
          top: horizon - height * 0.72,
          width,
          // Cut off where the water begins.
          height: height * 0.9,
          transform: [{ translateX: way.interpolate({ inputRange: [0, 1], outputRange: [-width, across] }) }, { scaleX: -1 }],
        },
      ]}
    >
      <CountingArt kind="parcels" loaded={cargo} width={width} height={height} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ boat: { position: 'absolute', left: 0, overflow: 'hidden', pointerEvents: 'none' } });
