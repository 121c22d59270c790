import type { Point } from '../../lib/page/touch';
import type { App } from './app';

interface Habits<Thing> {
  thingAt(x: number, y: number): Thing | undefined;
  nameOf(thing: Thing): string;
  enter(thing: Thing, at: Point): void;
  /** By how much one gesture has to come closer, as a logarithm. */
  after: number;
}

/** Milliseconds without a step after which a gesture is over. */
const gestureRests = 380;

/** Who comes ever closer to a planet or a place goes there. */
export function createApproach<Thing>(app: App, { thingAt, nameOf, enter, after }: Habits<Thing>) {
  let thing: Thing | undefined;
  let power = 0;
  let last = -Infinity;
  return {
    forget: () => void (thing = undefined),
    /** One step closer, or farther off; `stretch` shows it. */
    zoom(factor: number, x: number, y: number, stretch: () => void) {
      const now = performance.now();
      if (app.isChanging() || now < app.zoomBlock) return;
      if (now - last > gestureRests) [thing, power] = [undefined, 0];
      last = now;
      if (factor > 1) thing ??= thingAt(x, y);
      stretch();
      if (factor <= 1 || !thing) return;
      power += Math.log(factor);
      app.showName(nameOf(thing));
      if (power <= after) return;
      const found = thing;
      thing = undefined;
      enter(found, { x, y });
    },
  };
}
