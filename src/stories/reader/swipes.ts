/** Reads the turn of a page from fingers that slide over it. Each finger counts by itself: a resting thumb hinders nobody. */
interface Touch {
  identifier: number | string;
  pageX: number;
  pageY: number;
}

const shortest = 44;
const longestMs = 900;

export function createSwipes() {
  const fingers = new Map<Touch['identifier'], { x: number; y: number; at: number }>();
  return {
    begin(touches: Iterable<Touch>) {
      for (const { identifier, pageX: x, pageY: y } of touches) fingers.set(identifier, { x, y, at: Date.now() });
    },
    /** 1 for the next page, -1 for the one before, 0 for anything else. */
    end(touches: Iterable<Touch>) {
      let step = 0;
      for (const { identifier, pageX, pageY } of touches) {
        const start = fingers.get(identifier);
        fingers.delete(identifier);
        const across = start ? pageX - start.x : 0;
        const sideways = Math.abs(across) >= shortest && Math.abs(across) > 2 * Math.abs(pageY - start!.y);
        if (sideways && Date.now() - start!.at <= longestMs) step = -Math.sign(across);
      }
      return step;
    },
    /** The touches went to something that scrolls. */
    cancel: () => fingers.clear(),
  };
}
