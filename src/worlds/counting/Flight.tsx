/*
 * Animates one parcel from where it was released to its place on the deck. Two values run in turn:
 * flight carries it along a curve, then rest squashes it and lets it spring back. onLand comes
 * between the two and onRest after the second, so the parent can sound the impact first and count
 * the parcel as settled later. The parcel is positioned at its goal, and the transforms only shift
 * it back towards its start.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useReduceMotion } from '../../ui/useReduceMotion';
import { CountingArt } from './CountingArt';
import { glide } from './motion';

interface Place {
  x: number;
  y: number;
  size: number;
}

interface CargoProps {
  index: number;
  from: Place;
  to: Place;
  /** It touches the deck. */
  onLand: () => void;
  /** It lies still. */
  onRest: () => void;
}

/**
 * Interpolation is straight between points, so the curve is sampled at these six.
 */
const moments = [0, 0.2, 0.4, 0.6, 0.8, 1];

/** A parcel on its way from the hand to its place on the deck, where it comes down with all its weight. */
export function Cargo({ index, from, to, onLand, onRest }: CargoProps) {
  const calm = useReduceMotion();
  const [{ flight, rest }] = useState(() => ({ flight: new Animated.Value(0), rest: new Animated.Value(0) }));
  const land = useEffectEvent(onLand);
  const lie = useEffectEvent(onRest);
  // With reduced motion both steps take no time, but they still run, so onLand and onRest are
  // still called.
  const ms = useEffectEvent((duration: number) => (calm ? 0 : duration));
  // Both dependencies are stable, so the flight starts on mount and new props do not restart it.
  // The effect events still call the latest callbacks.
  useEffect(() => {
    const flying = glide(flight, 1, ms(430), Easing.in(Easing.quad));
    const resting = glide(rest, 1, ms(260), Easing.out(Easing.quad));
    flying.start(({ finished }) => {
      // A stopped animation also reports its end, with finished false; without this check,
      // unmounting in mid-flight would count as a landing.
      if (!finished) return;
      land();
      resting.start((end) => end.finished && lie());
    });
    return () => {
      flying.stop();
      resting.stop();
    };
  }, [flight, rest]);

  // Measured between centres, and the next value between bottom edges, because the scaling is
  // anchored at the bottom centre. A start at x 10 with size 40 and a goal at x 100 with size 60
  // give 30 - 130 = -100.
  const across = from.x + from.size / 2 - to.x - to.size / 2;
  const down = from.y + from.size - to.y - to.size;
  // The height that the curve passes halfway: at 0.5 the terms with down cancel out and top
  // remains. With down 100 and a goal size of 50 it is -45, above the resting place.
  const top = Math.min(0, down) - to.size * 0.9;
  // Up from the hand, over the rail, and down.
  const bow = moments.map((moment) => (1 - moment) ** 2 * down + 2 * moment * (1 - moment) * (2 * top - down / 2));
  const squash = { inputRange: [0, 0.25, 0.6, 1] };
  return (
    <Animated.View
      style={[
        styles.cargo,
        {
          left: to.x,
          top: to.y,
          transformOrigin: 'bottom',
          transform: [
            { translateX: flight.interpolate({ inputRange: [0, 1], outputRange: [across, 0] }) },
            { translateY: flight.interpolate({ inputRange: moments, outputRange: bow }) },
            { scale: flight.interpolate({ inputRange: [0, 1], outputRange: [from.size / to.size, 1] }) },
            { scaleX: rest.interpolate({ ...squash, outputRange: [1, 1.16, 0.96, 1] }) },
            { scaleY: rest.interpolate({ ...squash, outputRange: [1, 0.78, 1.06, 1] }) },
          ],
        },
      ]}
    >
      <CountingArt kind="box" index={index} width={to.size} height={to.size} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ cargo: { position: 'absolute' } });
