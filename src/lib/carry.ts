/** One thing that a finger taps or carries away. */
import type { Finger, FingerEvents, Spot } from './fingerAreas';

interface CarryListener {
  /** The finger goes: how far, since it landed. */
  onCarry: (way: Spot) => void;
  onTap: () => void;
  /** The finger lifts, at a spot of the thing's own place. */
  onDrop: (at: Spot) => void;
  /** The phone took the finger away. */
  onCancel: () => void;
}

/** Further than this and the thing comes along. */
const loose = 8;
/** Let go this near to its place, it was only tapped. */
const margin = 12;

export function createCarry() {
  let listener: CarryListener | undefined;
  let held: { finger: Finger; from: Spot; at: Spot; carried: boolean } | undefined;
  let size = 0;

  const isAtHome = ({ x, y }: Spot) => x > -margin && y > -margin && x < size + margin && y < size + margin;

  const fingers: FingerEvents = {
    begin(finger, at) {
      // A second finger changes nothing for the one that holds it.
      held ??= { finger, from: at, at, carried: false };
    },
    move(finger, way) {
      const at = way.at(-1);
      if (held?.finger !== finger || !at) return;
      held.at = at;
      const across = at.x - held.from.x;
      const down = at.y - held.from.y;
      held.carried ||= Math.abs(across) + Math.abs(down) > loose;
      if (held.carried) listener?.onCarry({ x: across, y: down });
    },
    end(finger) {
      if (held?.finger !== finger) return;
      const { carried, at } = held;
      held = undefined;
      if (carried && !isAtHome(at)) listener?.onDrop(at);
      else listener?.onTap();
    },
    cancel(finger) {
      if (held?.finger !== finger) return;
      held = undefined;
      listener?.onCancel();
    },
  };

  return {
    fingers,
    listen(next: CarryListener, width: number) {
      listener = next;
      size = width;
      return () => {
        listener = undefined;
      };
    },
  };
}
