/** Draws what the window sees of the workshop: walls, belts, machines, and what flies about. */
import type { Camera } from '../../../lib/page/camera';
import { blankImage, print, type Print } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import { sharpenStamps } from '../../../lib/page/stamps';
import type { createSparks } from '../drawings/sparks';
import { paintWall } from '../drawings/walls';
import { COLUMN, type Machine } from '../machine';

interface Shown {
  camera: Camera;
  machines: readonly (readonly Machine[])[];
  sparks: ReturnType<typeof createSparks>;
}

/** In frames: a slow phone is given time between two walls. */
const paintsAheadEvery = 40;

export function createPainting(surface: Surface, { camera, machines, sparks }: Shown) {
  /** Pixels to a unit of the workshop. */
  let pixels = 1;
  let frame = 0;
  const walls = new Map<number, Print>();

  // A wall is painted once for each column and then reused, together with the `wall` parts of its
  // machines. What moves belongs in `draw`, because changes here would not show until the next
  // `sharpen`.
  function wallOf(column: number) {
    let wall = walls.get(column);
    if (!wall) {
      const { image, surface: blank } = blankImage(COLUMN.width, COLUMN.height, pixels);
      paintWall(blank, column);
      for (const machine of machines[column]!) machine.wall?.(blank);
      walls.set(column, (wall = print(image)));
    }
    return wall.image;
  }

  return {
    sharpen(next: number) {
      pixels = next;
      // The kept pictures have the old size in pixels and would land at the wrong scale.
      walls.clear();
      sharpenStamps(pixels);
    },
    draw() {
      const { x, y, span, extent } = camera.view;
      const [left, top] = [x - span / 2, y - extent / 2];
      const first = Math.max(0, Math.floor(left / COLUMN.width));
      const last = Math.min(machines.length - 1, Math.floor((left + span) / COLUMN.width));
      // Rounded to whole pixels, so the walls aren't blurred. `enter` uses the same rounded
      // values, otherwise machines would tremble against their wall while the camera moves.
      const across = (column: number) => Math.round((column * COLUMN.width - left) * pixels);
      const down = Math.round(-top * pixels);
      const enter = (column: number) => surface.setTransform(pixels, 0, 0, pixels, across(column), down);

      // The wall pictures are already in canvas pixels, so they are laid down without any scaling.
      surface.setTransform(1, 0, 0, 1, 0, 0);
      for (let column = first; column <= last; column += 1) surface.drawImage(wallOf(column), across(column), down);
      // The long belts reach into the next room.
      for (let column = Math.max(0, first - 1); column <= last; column += 1) {
        enter(column);
        for (const machine of machines[column]!) machine.drawBehind?.(surface);
      }
      for (let column = first; column <= last; column += 1) {
        enter(column);
        for (const machine of machines[column]!) machine.draw(surface);
      }
      // Sparks aren't tied to a room. They are placed in units of the whole workshop, which begin
      // at column 0.
      enter(0);
      sparks.draw(surface);

      frame += 1;
      // Painting a wall takes long, so it is done ahead at most once in 40 frames, and not while
      // the camera travels, where a pause would show.
      if (frame % paintsAheadEvery || camera.isTravelling()) return;
      // The right neighbour comes first, then the left. Beyond either end `machines[column]` is
      // undefined, which leaves that side out.
      const next = [last + 1, first - 1].find((column) => machines[column] && !walls.has(column));
      if (next !== undefined) wallOf(next);
    },
  };
}
