import { useRef, useState, type ReactNode } from 'react';
import { Animated, type GestureResponderEvent, type StyleProp, type View, type ViewStyle } from 'react-native';
import type { Spot } from '../lib/secondTap';
import { useOwnTouches } from '../platform/fingerGround';
import { secondTaps, timeOf } from './Pressable';

interface FingerTapsProps {
  onTap: () => void;
  /** The first finger lands, or the last one leaves. */
  onTouch?: (down: boolean) => void;
  disabled?: boolean;
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  /** Draws the button, which passes on what presses it without a finger: a mouse, a key, a screen reader. */
  children: (press: () => void) => ReactNode;
}

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

interface Finger extends Spot {
  /** Where the thing was when the finger landed; a quick finger is gone before that is known. */
  box?: Box;
}

/** A tap counts when its finger lifts this near to the thing. */
const margin = 12;
/** Further up or down, a finger has scrolled. */
const scrolled = 24;
/** A phone also takes a finger for a press. */
const alsoPressedMs = 350;

/** When anything was tapped last. A finger that was there before has only rested. */
let latest = 0;

const isInside = (box: Box | undefined, x: number, y: number) =>
  !box || (x > box.left - margin && x < box.right + margin && y > box.top - margin && y < box.bottom + margin);

function createTaps() {
  const fingers = new Map<string, Finger>();
  let lifted = -alsoPressedMs;
  return {
    land(event: GestureResponderEvent, thing: View | null) {
      for (const { identifier, pageX: x, pageY: y } of event.nativeEvent.changedTouches) {
        const finger: Finger = { x, y, time: timeOf(event) };
        fingers.set(identifier, finger);
        thing?.measureInWindow((left, top, width, height) => {
          finger.box = { left, top, right: left + width, bottom: top + height };
        });
      }
    },
    /** True when one of the fingers that lift has tapped. */
    lift(event: GestureResponderEvent) {
      const time = timeOf(event);
      lifted = performance.now();
      let tapped = false;
      for (const { identifier, pageX: x, pageY: y } of event.nativeEvent.changedTouches) {
        const finger = fingers.get(identifier);
        fingers.delete(identifier);
        if (!finger) continue;
        const straight = isInside(finger.box, x, y) && Math.abs(y - finger.y) < scrolled;
        if (straight && finger.time >= latest && !secondTaps.isSecond(finger)) tapped = true;
        secondTaps.note({ x, y, time });
      }
      if (tapped) latest = time;
      return tapped;
    },
    forget: () => fingers.clear(),
    isTouched: () => fingers.size > 0,
    isJustLifted: () => performance.now() - lifted < alsoPressedMs,
  };
}

/**
 * Hears each finger for itself, for what small hands press most. The platform's presses know only one at a time: a thumb that
 * rests on one thing would keep a child from tapping another.
 */
export function FingerTaps({ onTap, onTouch, disabled = false, style, children }: FingerTapsProps) {
  const thing = useRef<View>(null);
  const [taps] = useState(createTaps);
  const leave = () => {
    if (!taps.isTouched()) onTouch?.(false);
  };
  const touches = useOwnTouches(thing, {
    onTouchStart(event) {
      if (disabled) return;
      if (!taps.isTouched()) onTouch?.(true);
      taps.land(event, thing.current);
    },
    onTouchEnd(event) {
      // Only a browser tells that the finger has begun to scroll, and says the same of one that slips beside a resting thumb.
      const taken = event.cancelable === false;
      const scrolling = taken && event.nativeEvent.touches.length === 0;
      // Or a browser would click as well.
      if (!taken) event.preventDefault();
      const tapped = taps.lift(event) && !scrolling;
      leave();
      if (tapped && !disabled) onTap();
    },
    onTouchCancel() {
      taps.forget();
      leave();
    },
  });
  return (
    <Animated.View ref={thing} {...touches} style={style}>
      {children(() => {
        if (!taps.isTouched() && !taps.isJustLifted()) onTap();
      })}
    </Animated.View>
  );
}
