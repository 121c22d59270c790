import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { glide, throwHeights } from '../ui/motion';
import { useReduceMotion } from '../ui/useReduceMotion';

export interface Place {
  x: number;
  y: number;
}

interface TravelsProps {
  to: Place;
  /** How wide the picture is: when that changes, everything is at once where it belongs. */
  room: number;
  /** Where a finger let it go, if one did. */
  from?: Place | null;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const home = { x: 0, y: 0 };
const moments = [0, 0.25, 0.5, 0.75, 1];
/** The rest of the time it settles. */
const flight = moments.map((moment) => moment * 0.7);

/** Lies in its place. When that changes it goes there in a small arc, and comes down with some weight. */
export function Travels({ to, room, from, style, children }: TravelsProps) {
  const calm = useReduceMotion();
  const [trip, setTrip] = useState(() => ({ to, room, away: home, way: new Animated.Value(1) }));
  if (trip.to.x !== to.x || trip.to.y !== to.y) {
    const start = from ?? trip.to;
    const goes = trip.room === room && !calm;
    setTrip({ to, room, away: goes ? { x: start.x - to.x, y: start.y - to.y } : home, way: new Animated.Value(goes ? 0 : 1) });
  }
  const { away, way } = trip;
  useEffect(() => {
    if (away === home) return;
    const run = glide(way, 1, 560, Easing.linear);
    run.start();
    return () => run.stop();
  }, [away, way]);
  const weight = { inputRange: [0, 0.7, 0.8, 0.9, 1] };
  const transform = [
    { translateX: way.interpolate({ inputRange: [0, 0.7, 1], outputRange: [away.x, 0, 0] }) },
    { translateY: way.interpolate({ inputRange: [...flight, 1], outputRange: [...(away === home ? flight.map(() => 0) : throwHeights(away.y, 26, moments)), 0] }) },
    { scaleX: way.interpolate({ ...weight, outputRange: [1, 1, 1.14, 0.97, 1] }) },
    { scaleY: way.interpolate({ ...weight, outputRange: [1, 1, 0.8, 1.05, 1] }) },
  ];
  return <Animated.View style={[styles.place, { left: to.x, top: to.y, transform }, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ place: { position: 'absolute', transformOrigin: 'bottom' } });
