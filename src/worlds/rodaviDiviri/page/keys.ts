import type { Point } from '../../../lib/page/touch';
import type { SheetView } from './view';

const step = 76;
export const closer = 1.19;
const arrows: Readonly<Record<string, Point>> = {
  ArrowLeft: { x: -step, y: 0 },
  ArrowRight: { x: step, y: 0 },
  ArrowUp: { x: 0, y: -step },
  ArrowDown: { x: 0, y: step },
};

/** Zooms about a point of the window, which stays where it is. */
export function zoom({ camera, spans }: SheetView, times: number, at: Point = { x: window.innerWidth / 2, y: window.innerHeight / 2 }) {
  const [least, most] = spans();
  camera.stop();
  camera.bring(camera.toWorld(at), at, Math.min(most, Math.max(least, camera.view.span / times)));
}

/** The sheet for keyboards, mouse wheels and touchpads. */
export function answerKeys(field: HTMLElement, view: SheetView, isActive: () => boolean, changed: () => void) {
  const { camera } = view;
  const pan = (x: number, y: number) => {
    camera.stop();
    camera.lookAt(camera.view.x + x * camera.unit(), camera.view.y + y * camera.unit());
  };

  window.addEventListener('keydown', (event) => {
    if (!isActive() || event.ctrlKey || event.metaKey || event.altKey) return;
    const way = arrows[event.key];
    if (way) pan(way.x, way.y);
    else if (event.key === '+' || event.key === '=') zoom(view, closer);
    else if (event.key === '-') zoom(view, 1 / closer);
    else return;
    event.preventDefault();
    changed();
  });

  field.addEventListener(
    'wheel',
    (event) => {
      if (!isActive()) return;
      event.preventDefault();
      const { deltaX, deltaY, deltaMode, shiftKey, clientX: x, clientY: y } = event;
      const unit = [1, 16, window.innerHeight][deltaMode] ?? 1;
      if (event.ctrlKey || event.metaKey) zoom(view, Math.exp(-0.006 * deltaY), { x, y });
      else if (shiftKey) pan((deltaX + deltaY) * unit, 0);
      else pan(deltaX * unit, deltaY * unit);
      changed();
    },
    { passive: false },
  );
}
