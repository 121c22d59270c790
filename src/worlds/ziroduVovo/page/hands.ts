import type { Camera } from '../../../lib/page/camera';
import type { MapView } from '../../../lib/page/mapView';
import { createRoaming } from '../../../lib/page/roaming';
import { away, type Touch } from '../../../lib/page/touch';
import type { Spot } from '../../../lib/secondTap';
import { startDrag, type Drag } from '../rules/dragging';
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

const tapSlides = 6;
/** Small fingers slide while they tap: so short a slide is a tap all the same. */
const wobble = { pixels: 16, milliseconds: 260 };
/** Beside a finger that carries something, a thumb may drift so far before it means the map. */
const drifts = 48;
const edge = 28;

/** What one finger holds, and where it is. */
interface Hold {
  drag: Drag;
  at: Spot;
  letGo(): void;
}

export function answerHands(field: HTMLCanvasElement, { touch, harbor, camera, view, mayPlay, unlock, played, changed, lifted }: Parts) {
  const roaming = createRoaming({ camera, spans: view.spans, glides: () => !harbor.calm, holdsAfter: tapSlides, restsAfter: 95, fastest: 1.35 });
  const holds = new Set<Hold>();
  const touched = new Set<Touchable>();

  touch.follow(field, (start) => {
    if (!mayPlay()) return undefined;
    unlock();
    field.focus({ preventScroll: true });
    const from = camera.toWorld(start);
    const thing = resolveAt(touchables(harbor), from, view.scale());
    let hand: ReturnType<typeof roaming.land> | undefined = roaming.land(start);
    let hold: Hold | undefined;
    let moved = false;
    let began = false;
    let last: Spot = start;
    if (thing) touched.add(thing);
    changed();

    /** Another finger stretches the map with this one: what it held stays where it is. */
    function letGo() {
      if (hold) holds.delete(hold);
      hold = undefined;
      hand = roaming.land(last);
    }

    function begin() {
      const drag = thing && start.take() ? startDrag(harbor, thing, from) : undefined;
      if (!drag) {
        for (const other of [...holds]) other.letGo();
        return;
      }
      hand?.lose();
      hand = undefined;
      hold = { drag, at: last, letGo };
      holds.add(hold);
      played();
    }

    return {
      move(to) {
        last = to;
        if (!moved && away(start, to) < tapSlides) return;
        moved = true;
        if (thing) touched.delete(thing);
        if (!began) {
          if (holds.size && away(start, to) < drifts) return;
          began = true;
          begin();
        }
        if (hold) {
          hold.at = to;
          hold.drag.move(camera.toWorld(to));
        } else hand?.move(to, to.time);
        changed();
      },
      lift(at) {
        if (thing) touched.delete(thing);
        if (hold) holds.delete(hold);
        hand?.lift(at.time);
        const wobbled = moved && away(start, at) <= wobble.pixels && at.time - start.time <= wobble.milliseconds;
        if (wobbled && thing && (!hold || hold.drag.undo())) moved = false;
        if (moved) hold?.drag.drop?.();
        else if (!start.second || meansEveryTap(thing)) {
          if (thing) {
            played();
            tapThing(harbor, thing);
          } else if (tapGround(harbor, from)) played();
        }
        changed();
        lifted();
      },
      lose() {
        if (thing) touched.delete(thing);
        if (hold) holds.delete(hold);
        hand?.lose();
        lifted();
      },
    };
  });

  return {
    /** What a finger carries comes along when it reaches the edge of the window. */
    scrollAtEdge(seconds: number) {
      const { width, height } = view.size();
      for (const { drag, at } of holds) {
        if (!drag.item) continue;
        const past = (place: number, size: number) => Math.max(0, place - (size - edge)) - Math.max(0, edge - place);
        const [x, y] = [past(at.x, width), past(at.y, height)];
        if (!x && !y) continue;
        const way = (seconds * 7) / view.scale();
        camera.lookAt(camera.view.x + x * way, camera.view.y + y * way);
        drag.move(camera.toWorld(at));
      }
    },
    fingers: () => ({ held: [...holds].find(({ drag }) => drag.item)?.drag.item, touched: [...touched] }),
    isHeld: () => holds.size > 0 || roaming.isHeld(),
  };
}
