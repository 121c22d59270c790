/** All that a hand can do, for keyboards and screen readers: unseen buttons that follow their things. */
import type { Camera } from '../../../lib/page/camera';
import { element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import { COLUMN, type Machine } from '../machine';

interface Parts {
  touch: Touch;
  camera: Camera;
  machines: readonly (readonly Machine[])[];
  act(deed: () => void): void;
}

/** They are moved only so often, in frames: nobody sees them. */
const every = 20;

export function createHits(layer: HTMLElement, { touch, camera, machines, act }: Parts) {
  const hits = machines.flatMap((room, column) =>
    room.flatMap(({ handles }) =>
      handles.map((handle) => {
        const button = element('button');
        touch.hearClicks(button, () => act(() => handle.tap?.(handle)));
        return { button, handle, left: column * COLUMN.width, name: '', place: '' };
      }),
    ),
  );
  layer.append(...hits.map(({ button }) => button));
  let frame = 0;

  return {
    follow() {
      frame += 1;
      if (frame % every !== 1) return;
      for (const hit of hits) {
        const { button, handle, left } = hit;
        const { name } = handle;
        if (name !== hit.name) button.setAttribute('aria-label', (hit.name = name));
        const at = { x: left + handle.x, y: handle.y };
        const { x, y } = camera.toScreen(at);
        const size = Math.round((2 * handle.r) / camera.unit());
        const place = camera.sees(at) ? `width:${size}px;height:${size}px;transform:translate(${Math.round(x - size / 2)}px,${Math.round(y - size / 2)}px)` : 'display:none';
        if (place !== hit.place) button.style.cssText = hit.place = place;
      }
    },
  };
}
