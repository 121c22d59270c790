import type { GestureResponderEvent, View } from 'react-native';
import { createSecondTaps, type Spot, type Thing } from '../lib/secondTap';

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

interface Finger extends Spot {
  /** One of a row of taps that means nothing. */
  second: boolean;
  /** Where the thing was when the finger landed; a quick finger is gone before that is known. */
  box?: Box;
}

/** A tap counts when its finger lifts this near to the thing. */
const margin = 12;
/** Further up or down, a finger has scrolled. */
const scrolled = 24;
/** A phone also takes a finger for a press. */
const alsoPressedMs = 350;

/** What the whole app's fingers have tapped last. */
const secondTaps = createSecondTaps();
/** When that was. A finger that was there before has only rested. */
let latest = 0;
/** The landing that the innermost thing has heard: what lies around that has no part in it. */
let heard: unknown;

const isInside = (box: Box | undefined, x: number, y: number) =>
  !box || (x > box.left - margin && x < box.right + margin && y > box.top - margin && y < box.bottom + margin);

/** By the clock that all touches share. */
const timeOf = ({ nativeEvent: { timestamp }, timeStamp }: GestureResponderEvent) => timestamp ?? timeStamp;

const fingersOf = (event: GestureResponderEvent) =>
  Array.from(event.nativeEvent.changedTouches, ({ identifier, pageX: x, pageY: y }) => ({ identifier, at: { x, y, time: timeOf(event) } }));

/** Stands around the whole app: here each finger is heard first, whatever it lands on. */
export const everyFinger = {
  onTouchStartCapture: (event: GestureResponderEvent) => fingersOf(event).forEach(({ identifier, at }) => secondTaps.land(identifier, at)),
  onTouchEndCapture: (event: GestureResponderEvent) => fingersOf(event).forEach(({ identifier, at }) => secondTaps.lift(identifier, at)),
};

/** For what only keeps fingers from the things below. True while somebody taps on and on there. */
export const catchFingers = (event: GestureResponderEvent) =>
  fingersOf(event).some(({ identifier, at }) => secondTaps.touch(identifier, at, { name: '', hasState: false }).second);

/** A browser also clicks for a finger, on whatever has come below it since it landed. Some presses by a key bring no native event. */
export const isFingerClick = ({ nativeEvent }: GestureResponderEvent) => (nativeEvent as { pointerType?: string } | undefined)?.pointerType === 'touch';

/** The fingers on one thing, each for itself. */
export function createFingerTaps() {
  const fingers = new Map<string, Finger>();
  let lifted = -alsoPressedMs;
  return {
    land(event: GestureResponderEvent, thing: View | null, described: Thing) {
      if (heard === event.nativeEvent) return;
      heard = event.nativeEvent;
      for (const { identifier, at } of fingersOf(event)) {
        const finger: Finger = { ...at, second: secondTaps.touch(identifier, at, described).second };
        fingers.set(identifier, finger);
        thing?.measureInWindow((left, top, width, height) => {
          finger.box = { left, top, right: left + width, bottom: top + height };
        });
      }
    },
    /** True when one of the fingers that lift has tapped. With `everyTap`, a quick second tap counts, too. */
    lift(event: GestureResponderEvent, everyTap: boolean) {
      // Also for a finger that landed while the thing rested: not every browser tells whose click it sends.
      lifted = performance.now();
      const own = Array.from(event.nativeEvent.changedTouches).filter(({ identifier }) => fingers.has(identifier));
      if (own.length === 0) return false;
      // Only a browser tells that the finger has begun to scroll, and says the same of one that slips beside a resting thumb.
      const taken = event.cancelable === false;
      const scrolling = taken && event.nativeEvent.touches.length === 0;
      // Or a browser would click as well.
      if (!taken) event.preventDefault();
      let tapped = false;
      for (const { identifier, pageX: x, pageY: y } of own) {
        const finger = fingers.get(identifier)!;
        fingers.delete(identifier);
        const straight = !scrolling && isInside(finger.box, x, y) && Math.abs(y - finger.y) < scrolled;
        if (!straight || finger.time < latest) secondTaps.ignore(identifier);
        else if (everyTap || !finger.second) tapped = true;
      }
      if (tapped) latest = timeOf(event);
      return tapped;
    },
    forget: () => fingers.clear(),
    isTouched: () => fingers.size > 0,
    isJustLifted: () => performance.now() - lifted < alsoPressedMs,
  };
}
