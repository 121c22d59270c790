import { clamp } from '../../../lib/clamp';
import { createCamera } from '../../../lib/page/camera';
import { reducedMotion } from '../../../lib/page/motion';
import type { Point } from '../../../lib/page/touch';
import { houseWidth, originOf, roomAt, rooms } from '../rooms';

/** An upright phone sees that far beyond the roof and the floor. */
const skyHeight = -760;
const groundHeight = 760;

/** Where the child looks. The house is moved as a whole: its drawing stays as it is. */
export function createHouseCamera(changed: () => void) {
  const house = document.getElementById('house')!;
  for (const layer of house.children) layer.setAttribute('viewBox', `0 ${skyHeight} ${houseWidth} ${groundHeight - skyHeight}`);
  const camera = createCamera(
    (width, height) => ({ x: width < height ? 1183 : 1332, y: 246 }),
    {
      travels: 370,
      hold: ({ x, y, span }) => ({ x: clamp(x, span / 2, houseWidth - span / 2), y: clamp(y, -264, 251) }),
      changed() {
        const { x, y } = camera.toScreen({ x: 0, y: skyHeight });
        house.style.transform = `translate(${x}px,${y}px)`;
        changed();
      },
    },
  );
  return {
    ...camera,
    fitWindow(width: number, height: number) {
      const scale = Math.min(height / 510, width / (width < height ? 400 : 565));
      const span = Math.min(houseWidth, width / scale);
      house.style.width = `${(houseWidth * width) / span}px`;
      house.style.height = `${((groundHeight - skyHeight) * width) / span}px`;
      camera.resize(width, height, span);
    },
    /** Sideways with Shift or a wheel that turns more across than down. */
    wheel({ deltaX, deltaY, shiftKey }: WheelEvent) {
      camera.stop();
      if (shiftKey || Math.abs(deltaX) > Math.abs(deltaY)) camera.pan(deltaX || deltaY, 0);
      else camera.pan(0, deltaY);
    },
    room: () => roomAt(camera.view.x, camera.view.y),
    /** Answers the name of the room it goes to. */
    visit(room: number, now: number, instant = reducedMotion()) {
      const known = rooms[room];
      if (!known) return undefined;
      const origin = originOf(room);
      const middle: Point = { x: origin.x + 450, y: origin.y + 245 };
      camera.stop();
      if (instant) camera.lookAt(middle.x, middle.y);
      else camera.travelTo(middle, now);
      return known.name;
    },
  };
}

export type HouseCamera = ReturnType<typeof createHouseCamera>;
