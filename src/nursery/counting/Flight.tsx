/*
 * Animates one thing from where it was let go to its goal in two steps, an arc and then a short
 * squash. onLand runs between the two and onRest after the second. The view lies at its goal from
 * the start, and transforms carry it back to where it came from.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { glide, throwHeights } from '../../ui/motion';
import { useReduceMotion } from '../../ui/useReduceMotion';

interface Place {
  x: number;
  y: number;
  size: number;
}

interface FlightProps {
  from: Place;
  to: Place;
  /** It touches down. */
  onLand?: () => void;
  /** It lies still. */
  onRest: () => void;
  /** What flies, as large as its goal. */
  children: ReactNode;
}

/**
 * Shares of the flight at which the arc's height is worked out. Interpolation runs straight
 * between them, so fewer points would make the curve look broken.
 */
const moments = [0, 0.15, 0.3, 0.45, 0.6, 0.75, 0.9, 1];

/** Something on its way from a hand to its place, where it comes down with all its weight. */
export function Flight({ from, to, onLand, onRest, children }: FlightProps) {
  const calm = useReduceMotion();
  const [{ flight, rest }] = useState(() => ({ flight: new Animated.Value(0), rest: new Animated.Value(0) }));
  // Effect events see the latest callbacks, so a parent that renders again does not restart the
  // flight.
  const land = useEffectEvent(() => onLand?.());
  const lie = useEffectEvent(onRest);
  // With reduced motion both steps last 0 ms but still run in order, so the callbacks keep their
  // sequence.
  const take = useEffectEvent((ms: number) => (calm ? 0 : ms));
  useEffect(() => {
    const flying = glide(flight, 1, take(430), Easing.linear);
    const resting = glide(rest, 1, take(280), Easing.linear);
    flying.start(({ finished }) => {
      // A flight stopped by the cleanup reports finished as false, and must neither land nor start
      // the squash.
      if (!finished) return;
      land();
      resting.start((end) => end.finished && lie());
    });
    return () => {
      flying.stop();
      resting.stop();
    };
  }, [flight, rest]);

  // The distance between the two centres. From x 10 and size 20 to x 100 and size 40 it is 20 -
  // 120 = -100, so the thing starts 100 to the left of its goal. Heights go by the bottom edges
  // instead, as the view scales from its bottom.
  const across = from.x + from.size / 2 - to.x - to.size / 2;
  const heights = throwHeights(from.y + from.size - to.y - to.size, to.size * 0.8, moments);
  const squash = { inputRange: [0, 0.25, 0.6, 1] };
  return (
    <Animated.View
      style={[
        styles.thing,
        {
          left: to.x,
          top: to.y,
          width: to.size,
          height: to.size,
          transform: [
            { translateX: flight.interpolate({ inputRange: [0, 1], outputRange: [across, 0] }) },
            { translateY: flight.interpolate({ inputRange: moments, outputRange: heights }) },
            { scale: flight.interpolate({ inputRange: [0, 1], outputRange: [from.size / to.size, 1] }) },
            { scaleX: rest.interpolate({ ...squash, outputRange: [1, 1.16, 0.96, 1] }) },
            { scaleY: rest.interpolate({ ...squash, outputRange: [1, 0.78, 1.06, 1] }) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ thing: { position: 'absolute', transformOrigin: 'bottom' } });
