/** All that a hand can do, for those who play without fingers. */
import type { Camera } from '../../../lib/page/camera';
import type { Touch } from '../../../lib/page/touch';
import { createUnseenButtons } from '../../../lib/page/unseenButtons';
import { COLUMN, type Handle, type Machine } from '../machine';

interface Parts {
  touch: Touch;
  camera: Camera;
  machines: readonly (readonly Machine[])[];
  act(deed: () => void): void;
}

/** They are moved only so often, in frames: nobody sees them. */
const every = 20;

export function createHits(layer: HTMLElement, { touch, camera, machines, act }: Parts) {
  // The handle itself is passed as the point: its `x` and `y` are its middle, in the room's own
  // units as `tap` expects.
  const buttons = createUnseenButtons<Handle>(layer, touch, (handle) => act(() => handle.tap?.(handle)));
  // Collected once, and the index serves as each button's key. Handles that a machine adds to its
  // list later would get no button.
  const handles = machines.flatMap((room, column) => room.flatMap((machine) => machine.handles.map((handle) => ({ handle, left: column * COLUMN.width }))));
  let frame = 0;

  return {
    follow() {
      frame += 1;
      // Comparing with 1 rather than 0 lets the very first frame place the buttons, then frames
      // 21, 41 and so on.
      if (frame % every !== 1) return;
      for (const [number, { handle, left }] of handles.entries()) {
        const at = { x: left + handle.x, y: handle.y };
        if (camera.sees(at)) buttons.show(`${number}`, handle.name, handle, { ...camera.toScreen(at), size: (2 * handle.r) / camera.unit() });
      }
      buttons.sweep();
    },
  };
}
