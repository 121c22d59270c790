import type { Spot } from '../../lib/fingerAreas';
import { createPen } from '../../lib/pen';
import { createState } from '../../lib/state';

/** The drawing space of the plant's picture. */
const sheet = 360;
const mostPoints = 1000;

/** The line that a finger draws over the plant. A new one takes the place of the old. */
export function createWaterLine() {
  const { current, change, subscribe } = createState<{ path: readonly Spot[] }>({ path: [] });
  let side = sheet;
  const placed = ({ x, y }: Spot) => ({ x: (sheet * x) / side, y: (sheet * y) / side });
  const pen = createPen({
    start: (at) => change({ path: [placed(at)] }),
    move: (to) => change({ path: [...current().path, placed(to)].slice(-mostPoints) }),
    finish: () => undefined,
  });
  return {
    fingers: pen.events,
    path: () => current().path,
    subscribe,
    measure(width: number) {
      side = width;
    },
  };
}
