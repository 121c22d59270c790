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

interface Touch {
  identifier: Finger;
  pageX: number;
  pageY: number;
}

interface FingerArea {
  events: FingerEvents;
  box: () => { left: number; top: number; width: number; height: number } | null;
}

export function createFingerAreas() {
  const areas = new Set<FingerArea>();
  const fingers = new Map<Finger, { events: FingerEvents; left: number; top: number }>();
  return {
    add(area: FingerArea) {
      areas.add(area);
      return () => void areas.delete(area);
    },
    begin(touches: Iterable<Touch>) {
      for (const { identifier, pageX, pageY } of touches) {
        for (const { events, box } of areas) {
          const { left = 0, top = 0, width = 0, height = 0 } = box() ?? {};
          const at = { x: pageX - left, y: pageY - top };
          if (at.x < 0 || at.y < 0 || at.x >= width || at.y >= height) continue;
          fingers.set(identifier, { events, left, top });
          events.begin(identifier, at);
          break;
        }
      }
    },
    move(touches: Iterable<Touch>) {
      for (const { identifier, pageX, pageY } of touches) {
        const owner = fingers.get(identifier);
        owner?.events.move(identifier, [{ x: pageX - owner.left, y: pageY - owner.top }]);
      }
    },
    end(touches: Iterable<Touch>) {
      for (const { identifier } of touches) {
        fingers.get(identifier)?.events.end(identifier);
        fingers.delete(identifier);
      }
    },
    /** The device takes all fingers at once. */
    cancel() {
      for (const [finger, { events }] of fingers) events.cancel(finger);
      fingers.clear();
    },
  };
}
