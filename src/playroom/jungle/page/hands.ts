/** How fingers play in the jungle: they touch, stroke, lead somebody along, or look around. */
import { answerMapHands, type Deed } from '../../../lib/page/mapHands';
import { answerMapKeys } from '../../../lib/page/mapKeys';
import { reducedMotion } from '../../../lib/page/motion';
import type { Point, Touch } from '../../../lib/page/touch';
import { rigScale } from '../drawings/animals/drawAnimal';
import { endFollow, type Posed } from '../rules/animal';
import { engine } from './engine';
import { camera, placeOf } from './jungle';
import type { Touching } from './touching';
import { ground } from './travel';

/**
 * In milliseconds. The timer starts when the finger lands on an animal, and sliding or ending
 * before then cancels it.
 */
const restsAfter = 550;

export function answerHands(field: HTMLElement, touch: Touch, touching: Touching, mayPlay: () => boolean) {
  /** A finger that stays on its coat strokes it; one that goes on leads it along. */
  function lead(animal: Posed): Deed {
    // In screen pixels, and at least 44. With a rig scale of 1 it is 75 at zoom 1, while at zoom
    // 0.5 the 37.5 is raised to 44.
    const reach = Math.max(44, 75 * rigScale(animal) * camera.zoom);
    return {
      move(to) {
        const { x, y } = placeOf(animal);
        // The coat is a circle whose middle lies half a reach above the animal's place. It is
        // tested only while nobody is followed, so an animal on its way is led on even when the
        // finger comes back over it.
        if (!animal.follow && Math.hypot(to.x - x, to.y - y + 0.5 * reach) < reach) return touching.stroke(animal);
        // Nobody is led out of its tree.
        if (animal.treeId) return;
        engine.nStartFollow(animal, engine.nMapWorld(camera, to.x, to.y));
      },
      drop: () => endFollow(animal),
      lose: () => endFollow(animal),
    };
  }

  const hands = answerMapHands(field, {
    touch,
    holdsAfter: 9,
    glides: () => !reducedMotion(),
    ground,
    changed: () => {},
    land(start) {
      if (!mayPlay()) return undefined;
      engine.nUnlock();
      const met = touching.meet(start);
      // A site or a plant leaves this undefined, and then there is neither a timer nor anybody to
      // lead.
      const animal = met && 'animal' in met ? met.animal : undefined;
      let rested = false;
      const timer = animal && setTimeout(() => {
        rested = true;
        touching.rest(animal, start);
      }, restsAfter);
      return {
        slide() {
          clearTimeout(timer);
          return animal && lead(animal);
        },
        // Once the rest has acted, lifting the finger does nothing more. A touch marked as second
        // counts only when it met an animal.
        tap: (at: Point) => !rested && (animal || !start.second) && touching.tap(met, at, start.again),
        wobbles: { pixels: 20, milliseconds: 260 },
        end: () => clearTimeout(timer),
      };
    },
  });

  answerMapKeys(field, window, {
    camera: ground, mayPlay, arrow: 80, zooms: { '+': 1.25, '-': 0.8 }, wheelZooms: 0.01, wheelReaches: 60, notch: { zooms: 0.0016, reaches: 160 }, changed: () => {},
  });
  return hands;
}
