/** How fingers play in the workshop: they turn, pull, press and carry, or look around. Each counts by itself. */
import type { Camera } from '../../../lib/page/camera';
import { answerMapHands } from '../../../lib/page/mapHands';
import { answerMapKeys } from '../../../lib/page/mapKeys';
import { tapMargin, type Point, type Touch } from '../../../lib/page/touch';
import { COLUMN, type Grip, type Handle, type Machine } from '../machine';

interface Parts {
  touch: Touch;
  camera: Camera;
  /**
   * The outer list is the columns from left to right, and its index gives a room's place in the
   * workshop.
   */
  machines: readonly (readonly Machine[])[];
  calm: boolean;
  /** A finger landed, or a key was pressed. */
  begin(): void;
  /** Does what a hand means. */
  act<Done>(deed: () => Done): Done;
}

const slides = 7;

/** Small things lie on large ones and are meant first; of two alike, the nearer one. */
function findHandle(machines: readonly (readonly Machine[])[], { x, y }: Point, margin: number) {
  let found: { handle: Handle; left: number; far: number } | undefined;
  machines.forEach((room, column) => {
    const left = column * COLUMN.width;
    for (const { handles } of room) {
      for (const handle of handles) {
        const far = Math.hypot(x - left - handle.x, y - handle.y);
        if (far > handle.r + margin || (found && found.far + found.handle.r < far + handle.r)) continue;
        found = { handle, left, far };
      }
    }
  });
  return found;
}

export function answerHands(field: HTMLCanvasElement, { touch, camera, machines, calm, begin, act }: Parts) {
  // Handles that are in a grip now, shared by all fingers, so that two of them can't carry the
  // same thing.
  const held = new Set<Handle>();

  answerMapHands(field, {
    touch,
    holdsAfter: slides,
    drifts: 3 * slides,
    glides: () => !calm,
    ground: camera,
    changed: () => {},
    land(start) {
      begin();
      // The margin is given in pixels of the screen. Times `unit` it becomes workshop units, so
      // fingers get the same help at every zoom.
      const found = findHandle(machines, camera.toWorld(start), tapMargin * camera.unit());
      if (!found) return {};
      const { handle, left } = found;
      const inRoom = (at: Point) => {
        const { x, y } = camera.toWorld(at);
        return { x: x - left, y };
      };
      let grip: Grip | undefined;
      return {
        slide() {
          if (!handle.grab) return undefined;
          // Another finger has it.
          if (held.has(handle)) return {};
          // The grip begins where the finger landed, not where it has slid to since, so the first
          // stretch of the movement isn't lost.
          grip = act(() => handle.grab!(inRoom(start)));
          if (!grip) return undefined;
          held.add(handle);
          // Letting go brings no position of its own, so the last one is kept for the grip's
          // `end`.
          let last = start as Point;
          const end = () => {
            held.delete(handle);
            act(() => grip?.end(inRoom(last)));
            grip = undefined;
          };
          return {
            move(to) {
              last = to;
              act(() => grip?.move(inRoom(to)));
            },
            drop: end,
            lose: end,
            undo() {
              // This must be asked before `end`, which forgets the grip. A grip without `isDone`
              // counts as not done.
              const isDone = grip?.isDone?.();
              end();
              return !isDone;
            },
          };
        },
        wobbles: { pixels: 18, milliseconds: 260 },
        // A landing marked as `second` counts only for handles that want every tap.
        tap: (at) => (handle.everyTap || !start.second) && act(() => handle.tap?.(inRoom(at))),
      };
    },
  });

  answerMapKeys(field, window, { camera, mayPlay: () => true, arrow: 90, zooms: { '+': 1, '-': 1 }, wheelZooms: 0, changed: begin });
}
