/*
 * Turns fingers on the canvas into play. A landing finger is resolved once to the thing under it;
 * a tap then acts on that thing and a slide tries to drag it, and where no drag comes of it the
 * finger is left to the map. Two sets shared by the deeds remember which things are touched and
 * which items are carried, and the painter reads them through fingers().
 */
import type { Camera } from '../../../lib/page/camera';
import { answerMapHands, type Deed } from '../../../lib/page/mapHands';
import type { MapView } from '../../../lib/page/mapView';
import type { Point, Touch } from '../../../lib/page/touch';
import { startDrag } from '../rules/dragging';
import type { Harbor } from '../rules/harbor';
import { resolveAt, touchables, type Touchable } from '../rules/touchables';
import { meansEveryTap, tapGround, tapThing } from '../rules/touching';

interface Parts {
  touch: Touch;
  harbor: Harbor;
  camera: Camera;
  view: MapView;
  mayPlay(): boolean;
  /** Every touch may open the sound. */
  unlock(): void;
  played(): void;
  /** Something is different now. */
  changed(): void;
  lifted(): void;
}

/** Small fingers slide while they tap: so short a slide is a tap all the same. */
const wobbles = { pixels: 16, milliseconds: 260 };

export function answerHands(field: HTMLCanvasElement, { touch, harbor, camera, view, mayPlay, unlock, played, changed, lifted }: Parts) {
  const touched = new Set<Touchable>();
  const carried = new Set<string>();

  const hands = answerMapHands(field, {
    touch,
    ground: camera,
    glides: () => !harbor.calm,
    holdsAfter: 6,
    restsAfter: 95,
    swing: { keeps: 0, shortest: 12 },
    drifts: 48,
    edge: () => ({ margin: { x: 28, y: 28 }, speed: { x: 196, y: 196 } }),
    changed,
    lifted,
    land(start) {
      if (!mayPlay()) return undefined;
      unlock();
      field.focus({ preventScroll: true });
      const from = camera.toWorld(start);
      const thing = resolveAt(touchables(harbor), from, view.scale());
      if (!thing) return { tap: () => void (!start.second && tapGround(harbor, from) && played()) };
      touched.add(thing);

      function slide(): Deed | undefined {
        touched.delete(thing!);
        // The finger is claimed first, because startDrag already changes the harbour: it may lift
        // an item or stop a hoist. A refused claim must leave things as they lie.
        const drag = start.take() ? startDrag(harbor, thing!, from) : undefined;
        if (!drag) return undefined;
        played();
        const { item } = drag;
        const move = (to: Point) => drag.move(camera.toWorld(to));
        const end = () => void (item && carried.delete(item));
        if (item) carried.add(item);
        return {
          move,
          cling: item ? move : undefined,
          drop() {
            end();
            drag.drop?.();
          },
          lose: end,
          undo() {
            // When the drag refuses to be undone it goes on, so its item must stay in the set.
            if (!drag.undo()) return false;
            end();
            return true;
          },
        };
      }
      return {
        slide,
        wobbles,
        tap() {
          // A second tap counts just for things that mean every tap.
          if (start.second && !meansEveryTap(thing)) return;
          played();
          tapThing(harbor, thing);
        },
        end: () => void touched.delete(thing),
      };
    },
  });

  // A set keeps its order of insertion, so held is the item that has been carried longest.
  return { ...hands, fingers: () => ({ held: [...carried][0], touched: [...touched] }) };
}
