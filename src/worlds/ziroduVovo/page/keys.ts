import type { Camera } from '../../../lib/page/camera';
import type { MapView } from '../../../lib/page/mapView';
import type { Harbor } from '../rules/harbor';
import { touchables } from '../rules/touchables';
import { tapThing } from '../rules/touching';

interface Parts {
  harbor: Harbor;
  camera: Camera;
  view: MapView;
  played(): void;
  changed(): void;
}

const arrows: Readonly<Record<string, readonly [across: number, down: number]>> = { ArrowLeft: [-1, 0], ArrowRight: [1, 0], ArrowUp: [0, -1], ArrowDown: [0, 1] };
const step = 62;
const zooms: Readonly<Record<string, number>> = { '+': 1.18, '=': 1.18, '-': 0.85 };

/** The harbour for keyboards, mouse wheels and touchpads. */
export function answerKeys(field: HTMLCanvasElement, { harbor, camera, view, played, changed }: Parts) {
  let tried = 0;

  function tryNext() {
    const inView = touchables(harbor).filter((thing) => camera.sees(thing));
    const next = inView[tried++ % inView.length];
    if (!next) return;
    played();
    tapThing(harbor, next);
  }

  field.addEventListener('keydown', (event) => {
    const arrow = arrows[event.key];
    const zoom = zooms[event.key];
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    if (arrow) camera.lookAt(camera.view.x + (arrow[0] * step) / view.scale(), camera.view.y + (arrow[1] * step) / view.scale());
    else if (zoom) view.zoomBy(zoom);
    else if (event.key === 'Enter' || event.key === ' ') tryNext();
    else return;
    event.preventDefault();
    changed();
  });

  field.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const { deltaX, deltaY, ctrlKey, metaKey, clientX: x, clientY: y } = event;
      if (ctrlKey || metaKey) view.zoomBy(Math.exp(-0.012 * deltaY), { x, y });
      else camera.lookAt(camera.view.x + deltaX / view.scale(), camera.view.y + deltaY / view.scale());
      changed();
    },
    { passive: false },
  );
}
