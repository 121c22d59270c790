/*
 * Lets keys and the wheel move the camera through the shared map keys, and makes Enter and Space
 * tap the things in view one after another.
 */
import type { Camera } from '../../../lib/page/camera';
import { answerMapKeys } from '../../../lib/page/mapKeys';
import type { Harbor } from '../rules/harbor';
import { touchables } from '../rules/touchables';
import { tapThing } from '../rules/touching';

interface Parts {
  harbor: Harbor;
  camera: Camera;
  played(): void;
  changed(): void;
}

/** The harbour for keyboards, mouse wheels and touchpads. */
export function answerKeys(field: HTMLCanvasElement, { harbor, camera, played, changed }: Parts) {
  let tried = 0;

  function tryNext() {
    const inView = touchables(harbor).filter((thing) => camera.sees(thing));
    // With three things in view the presses reach 0, 1, 2 and 0 again. With none the remainder is
    // NaN, next is undefined and nothing is tapped.
    const next = inView[tried++ % inView.length];
    if (!next) return;
    played();
    tapThing(harbor, next);
  }

  answerMapKeys(field, field, {
    camera,
    // Also while the page rests, which then shows where it looks.
    mayPlay: () => true,
    arrow: 62,
    zooms: { '+': 1.18, '-': 0.85 },
    wheelZooms: 0.012,
    press({ key }) {
      const isPress = key === 'Enter' || key === ' ';
      if (isPress) tryNext();
      return isPress;
    },
    changed,
  });
}
