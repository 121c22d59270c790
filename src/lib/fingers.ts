/** Follows each finger on the screen by itself: one that rests there hinders none of the others. */
interface Touch {
  identifier: number | string;
  pageX: number;
  pageY: number;
}

export interface LiftedFinger {
  x: number;
  y: number;
  /** How far it has gone since it came down, and for how long. */
  across: number;
  down: number;
  ms: number;
}

export function createFingers() {
  const resting = new Map<Touch['identifier'], { x: number; y: number; at: number }>();
  return {
    begin(touches: Iterable<Touch>) {
      for (const { identifier, pageX: x, pageY: y } of touches) resting.set(identifier, { x, y, at: Date.now() });
    },
    lift(touches: Iterable<Touch>): LiftedFinger[] {
      return [...touches].flatMap(({ identifier, pageX: x, pageY: y }) => {
        const start = resting.get(identifier);
        resting.delete(identifier);
        return start ? [{ x, y, across: x - start.x, down: y - start.y, ms: Date.now() - start.at }] : [];
      });
    },
    /** The touches went to something that scrolls. */
    forget: () => resting.clear(),
  };
}

/** The page that a finger turns to by sliding: 1 for the next, -1 for the one before, 0 for none. */
export function swipeStep({ across, down, ms }: LiftedFinger) {
  const sideways = Math.abs(across) >= 44 && Math.abs(across) > 2 * Math.abs(down) && ms < 900;
  return sideways ? -Math.sign(across) : 0;
}
