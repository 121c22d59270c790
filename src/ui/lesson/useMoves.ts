import { useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReduceMotion } from '../useReduceMotion';

/** What a movement does to a thing, moment by moment; each ends where it began. */
const moments = [0, 0.12, 0.38, 0.62, 0.74, 0.87, 1];
const still = moments.map(() => 0);
const whole = moments.map(() => 1);
const movements = {
  /** Crouches, leaps, lands and bounces once more. */
  hop: { ms: 780, up: [0, 4, -24, 0, -7, 0, 0], aside: still, turn: still, wide: [1, 1.04, 0.98, 1.04, 0.995, 1.01, 1], high: [1, 0.9, 1.04, 0.92, 1.02, 0.98, 1] },
  /** A kind “not this one”. */
  shake: { ms: 480, up: still, aside: [0, -7, 7, -5, 4, -2, 0], turn: [0, -1.4, 1.4, -1, 0.7, -0.3, 0], wide: whole, high: whole },
} as const;

type Movement = keyof typeof movements;
const useNativeDriver = Platform.OS !== 'web';

function createMoves() {
  const done = { hop: new Animated.Value(1), shake: new Animated.Value(1) };
  const pressed = new Animated.Value(0);
  const part = (movement: Movement, name: 'up' | 'aside' | 'wide' | 'high') =>
    done[movement].interpolate({ inputRange: moments, outputRange: [...movements[movement][name]] });
  return {
    done,
    pressed,
    style: {
      transform: [
        { translateX: part('shake', 'aside') },
        { translateY: Animated.add(part('hop', 'up'), Animated.multiply(pressed, 4)) },
        { rotate: done.shake.interpolate({ inputRange: moments, outputRange: movements.shake.turn.map((degrees) => `${degrees}deg`) }) },
        { scaleX: part('hop', 'wide') },
        { scaleY: part('hop', 'high') },
      ],
    },
  };
}

/** Lets a thing answer a finger in the touch itself, without waiting for the screen to be drawn anew. */
export function useMoves() {
  const calm = useReduceMotion();
  const [{ done, pressed, style }] = useState(createMoves);
  return {
    style,
    press(down: boolean) {
      // The very next frame shows that the finger was felt.
      if (down) pressed.setValue(0.5);
      Animated.timing(pressed, { toValue: down ? 1 : 0, duration: down ? 60 : 140, useNativeDriver }).start();
    },
    play(movement: Movement) {
      if (calm) return;
      done[movement].setValue(0);
      Animated.timing(done[movement], { toValue: 1, duration: movements[movement].ms, easing: Easing.linear, useNativeDriver }).start();
    },
  };
}
