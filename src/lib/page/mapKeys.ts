import type { Camera } from './camera';
import type { Point } from './touch';

interface Habits {
  camera: Pick<Camera, 'pan' | 'stop' | 'zoomBy'>;
  mayPlay(): boolean;
  /** What an arrow does; or by how many pixels it moves the view. */
  arrow: number | ((way: Point) => void);
  /** How much closer the plus key comes, and how much farther off the minus key goes. */
  zooms: { '+': number; '-': number };
  /** A wheel turned with Ctrl zooms so much for each pixel. */
  wheelZooms: number;
  /** Answers whether another key means something here. */
  press?(event: KeyboardEvent): boolean;
  changed(): void;
}

export const arrows: Readonly<Record<string, Point>> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};

/** A map for keyboards, mouse wheels and touchpads. `keys` hears the keyboard: the map itself, or the whole window. */
export function answerMapKeys(field: HTMLElement, keys: HTMLElement | Window, { camera, mayPlay, arrow, zooms, wheelZooms, press, changed }: Habits) {
  function answer(event: KeyboardEvent) {
    const way = arrows[event.key];
    const zoom = event.key === '=' ? '+' : event.key;
    if (way && typeof arrow === 'function') arrow(way);
    else if (way) {
      camera.stop();
      camera.pan(way.x * (arrow as number), way.y * (arrow as number));
    } else if (zoom === '+' || zoom === '-') camera.zoomBy(zooms[zoom]);
    else return !!press?.(event);
    return true;
  }

  keys.addEventListener('keydown', (given) => {
    const event = given as KeyboardEvent;
    if (!mayPlay() || event.ctrlKey || event.metaKey || event.altKey || !answer(event)) return;
    event.preventDefault();
    changed();
  });

  field.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      if (!mayPlay()) return;
      const { deltaX, deltaY, deltaMode, shiftKey, clientX: x, clientY: y } = event;
      // Some mice count lines or pages.
      const unit = [1, 16, window.innerHeight][deltaMode] ?? 1;
      camera.stop();
      if (event.ctrlKey || event.metaKey) camera.zoomBy(Math.exp(-wheelZooms * deltaY), { x, y });
      else if (shiftKey) camera.pan((deltaX + deltaY) * unit, 0);
      else camera.pan(deltaX * unit, deltaY * unit);
      changed();
    },
    { passive: false },
  );
}
