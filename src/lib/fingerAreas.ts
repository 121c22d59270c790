/**
 * Android hands the touches of every finger to whatever the first one landed on: a thumb that holds the phone would keep
 * the others from everything else. So the ground of a screen hears them all, and tells each area of those that landed on it.
 */
export type Finger = number | string;

export interface Spot {
  x: number;
  y: number;
}

/** What happens on an area, in its own coordinates. A finger belongs to the area that it landed on until it lifts. */
export interface FingerEvents {
  begin: (finger: Finger, at: Spot) => void;
  move: (finger: Finger, way: readonly Spot[]) => void;
  end: (finger: Finger) => void;
  /** The device took the finger away. */
  cancel: (finger: Finger) => void;
}

export interface Touch {
  identifier: Finger;
  pageX: number;
  pageY: number;
}

export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface FingerArea<Event> {
  box: () => Box | null;
  /** What it scrolls in: outside of that it can't be touched. */
  window?: () => Box | null;
  /** Whether the event names it, or something in it. */
  isNamed: (event: Event) => boolean;
  start: (event: Event, touch: Touch, box: Box) => void;
  move?: (event: Event, touch: Touch, box: Box) => void;
  end: (event: Event, touch: Touch) => void;
  cancel: (event: Event, finger: Finger) => void;
}

const holds = ({ left, top, width, height }: Box, { pageX, pageY }: Touch) =>
  pageX >= left && pageY >= top && pageX < left + width && pageY < top + height;

const sizeOf = ({ width, height }: Box) => width * height;

export function createFingerAreas<Event extends { nativeEvent: { touches: readonly unknown[]; changedTouches: Iterable<Touch> } }>() {
  const areas = new Set<FingerArea<Event>>();
  const owners = new Map<Finger, { area: FingerArea<Event>; box: Box }>();
  return {
    add(area: FingerArea<Event>) {
      areas.add(area);
      return () => void areas.delete(area);
    },
    start(event: Event) {
      // The first finger has landed on what its event names, which may cover other things.
      const reached = event.nativeEvent.touches.length > 1 ? [...areas] : [...areas].filter((area) => area.isNamed(event));
      for (const touch of event.nativeEvent.changedTouches) {
        // Of areas that lie in one another, the smallest is the one that was meant.
        const [own] = reached
          .flatMap((area) => {
            const box = area.box();
            const window = area.window?.();
            return box && holds(box, touch) && (!window || holds(window, touch)) ? [{ area, box }] : [];
          })
          .sort((one, other) => sizeOf(one.box) - sizeOf(other.box));
        if (!own) continue;
        owners.set(touch.identifier, own);
        own.area.start(event, touch, own.box);
      }
    },
    move(event: Event) {
      for (const touch of event.nativeEvent.changedTouches) {
        const owner = owners.get(touch.identifier);
        owner?.area.move?.(event, touch, owner.box);
      }
    },
    end(event: Event) {
      for (const touch of event.nativeEvent.changedTouches) {
        owners.get(touch.identifier)?.area.end(event, touch);
        owners.delete(touch.identifier);
      }
    },
    /** The device takes all fingers at once. */
    cancel(event: Event) {
      for (const [finger, { area }] of owners) area.cancel(event, finger);
      owners.clear();
    },
  };
}
