import { clamp } from '../clamp';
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
  /** At most so many pixels of one turn count for that. */
  wheelReaches?: number;
  /** A mouse's wheel turns in notches: alone, it zooms so much for each pixel, and at most so many count. Without it, it moves the view. */
  notch?: { zooms: number; reaches: number };
  /** Some mice count lines: so many pixels each. */
  line?: number;
  /** Answers whether another key means something here. */
  press?(event: KeyboardEvent): boolean;
  changed(): void;
}

/** Touchpads glide in small or broken steps, and sideways, too. */
const isNotch = ({ deltaX, deltaY }: WheelEvent) => Math.abs(deltaY) >= 50 && Math.abs(deltaX) < 1 && Number.isInteger(deltaY);

export const arrows: Readonly<Record<string, Point>> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};

/** A map for keyboards, mouse wheels and touchpads. `keys` hears the keyboard: the map itself, or the whole window. */
export function answerMapKeys(field: HTMLElement, keys: HTMLElement | Window, { camera, mayPlay, arrow, zooms, wheelZooms, wheelReaches = Infinity, notch, line = 16, press, changed }: Habits) {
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
      const unit = [1, line, window.innerHeight][deltaMode] ?? 1;
      const zoom = (each: number, reaches: number, turned: number) => camera.zoomBy(Math.exp(-each * clamp(turned, -reaches, reaches)), { x, y });
      camera.stop();
      if (event.ctrlKey || event.metaKey) zoom(wheelZooms, wheelReaches, deltaY * unit);
      else if (notch && isNotch(event)) zoom(notch.zooms, notch.reaches, deltaY);
      else if (shiftKey) camera.pan((deltaX + deltaY) * unit, 0);
      else camera.pan(deltaX * unit, deltaY * unit);
      changed();
    },
    { passive: false },
  );
}
