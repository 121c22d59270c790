import { useRef } from 'react';
import type { GestureResponderEvent, View } from 'react-native';

/** A tap counts when its finger lifts this near to the thing. */
const margin = 12;
/** Further up or down, a finger has scrolled. */
const scrolled = 24;
/** Small fingers tap twice; and a finger is also heard as a press. */
const secondTapMs = 350;

/** When anything was tapped last. A finger that was there before has only rested. */
let latest = 0;

interface Finger {
  y: number;
  /** Where the thing was when the finger landed. */
  box?: { left: number; top: number; right: number; bottom: number };
}

/**
 * Hears each finger for itself. The platform's presses know only one at a time: a thumb that rests on one thing would
 * keep a child from tapping another.
 */
export function useTaps(onTap: () => void, onTouch: (down: boolean) => void) {
  const thing = useRef<View>(null);
  const fingers = useRef(new Map<string, Finger>());
  const landed = useRef<number>(null);
  const last = useRef(-secondTapMs);

  const tap = () => {
    const now = performance.now();
    const rested = landed.current !== null && latest > landed.current;
    landed.current = null;
    if (now - last.current < secondTapMs) return;
    last.current = now;
    if (rested) return;
    latest = now;
    onTap();
  };
  return {
    /** For presses that come from elsewhere: a mouse, a key, a screen reader. */
    tap,
    thing,
    fingers: {
      onTouchStart({ nativeEvent }: GestureResponderEvent) {
        onTouch(true);
        landed.current = performance.now();
        for (const { identifier, pageY } of nativeEvent.changedTouches) {
          const finger: Finger = { y: pageY };
          fingers.current.set(identifier, finger);
          thing.current?.measureInWindow((left, top, width, height) => {
            finger.box = { left, top, right: left + width, bottom: top + height };
          });
        }
      },
      onTouchEnd({ nativeEvent }: GestureResponderEvent) {
        onTouch(false);
        for (const { identifier, pageX, pageY } of nativeEvent.changedTouches) {
          const { y, box } = fingers.current.get(identifier) ?? {};
          fingers.current.delete(identifier);
          const inside = box && pageX > box.left - margin && pageX < box.right + margin && pageY > box.top - margin && pageY < box.bottom + margin;
          if (inside && Math.abs(pageY - y!) < scrolled) tap();
        }
      },
      onTouchCancel() {
        onTouch(false);
        fingers.current.clear();
      },
    },
  };
}
