/*
 * Shows a gull that flies up and settles again when `alarm` changes. One value, `flight`, runs
 * from 0 to 1 and drives both the path and the wing beats, so they cannot drift apart. Two
 * drawings lie on top of each other, one sitting and one flapping, and the wings are beaten by
 * fading between them.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { dot, line, oval, path } from '../../../pictures/shapes';
import { glide } from '../../../ui/motion';
import { useReduceMotion } from '../../../ui/useReduceMotion';

const drawing = (...art: string[]) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60">${art.join('')}</svg>`;
/**
 * Body and head are shared by both drawings, so they stay put while the wings change.
 */
const body = path('M14 33C14 24 22 18 30 20C36 28 44 34 57 36C48 46 34 50 24 47C17 45 14 40 14 33Z', '#FFFFFF') + path('M24 47C34 50 48 46 57 36C46 41 34 42 22 41Q22 45 24 47Z', '#DCE6EC');
const head = dot(19, 20, 9.5, '#FFFFFF') + path('M11 18L1 23L12 25Z', '#F2A33A') + dot(15.5, 18, 1.9, '#2E2A3B');
const sits = drawing(line('M26 46V58M32 46V58', '#F2A33A', 2.4), body, path('M24 30C32 26 46 30 58 38C46 42 32 42 26 38Z', '#A9BECB'), head);
/**
 * One wing comes before the body and one after it, so that the gull has a wing on either side.
 */
const flaps = drawing(
  line('M27 46L31 52M33 46L37 51', '#F2A33A', 2.4),
  path('M30 30C34 16 42 6 56 2C54 16 48 28 40 36Z', '#C3D3DC'),
  body,
  path('M25 31C22 16 26 4 36 -1C42 12 42 24 38 36Z', '#A9BECB'),
  head,
  oval(20, 25, 3, 1.2, '#E8647A', 'opacity=".2"'),
);

interface GullProps {
  x: number;
  /**
   * The line its feet stand on: the picture is placed `size` above it.
   */
  y: number;
  size: number;
  /** It starts up whenever this changes. */
  alarm: number;
}

/** Sits on the cabin's roof and starts up when something heavy comes on board. */
export function Gull({ x, y, size, alarm }: GullProps) {
  const calm = useReduceMotion();
  // Starts at 1, the end of a flight, where the gull sits just as it does at 0.
  const [flight] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // An alarm of 0 means nothing has happened yet, so the gull stays seated when it first
    // appears.
    if (calm || alarm === 0) return;
    // Back to the start, as the value rests at 1. A new alarm in mid-flight first stops the old
    // flight, then begins again from the roof.
    flight.setValue(0);
    const flying = glide(flight, 1, 1100, Easing.linear);
    flying.start();
    return () => flying.stop();
  }, [flight, calm, alarm]);

  // Must rise and match the outputs below one for one. The wings are up at 0.02, 0.24, 0.48 and
  // 0.72, which in 1100 ms is about 22, 264, 528 and 792 ms, and stay folded from 0.86 on for the
  // landing.
  const beats = [0, 0.02, 0.12, 0.24, 0.36, 0.48, 0.6, 0.72, 0.86, 1];
  const wings = flight.interpolate({ inputRange: beats, outputRange: [0, 1, 0, 1, 0, 1, 0, 1, 0, 0] });
  // With a size of 60 it rises 45 by 30 percent of the flight and is 21 to the right at 40
  // percent. Both paths end at 0, back on the roof.
  const transform = [
    { translateX: flight.interpolate({ inputRange: [0, 0.4, 0.8, 1], outputRange: [0, size * 0.35, size * 0.1, 0] }) },
    { translateY: flight.interpolate({ inputRange: [0, 0.3, 0.6, 0.9, 1], outputRange: [0, -size * 0.75, -size * 0.6, -size * 0.05, 0] }) },
  ];
  return (
    <Animated.View style={[styles.gull, { left: x, top: y - size, width: size, height: size, transform }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: Animated.subtract(1, wings) }]}>
        <SvgXml xml={sits} width={size} height={size} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: wings }]}>
        <SvgXml xml={flaps} width={size} height={size} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ gull: { position: 'absolute' } });
