/** The child's hand on the page: picking something up by a tap or a press, carrying it, and putting it down. */
import { element } from '../../lib/page/element';

export interface Point {
  x: number;
  y: number;
}

export interface Held {
  element: HTMLElement;
  key: string;
}

export interface Target {
  element: HTMLElement;
  /** How far outside the element's box a drop still counts, in pixels. */
  margin: number;
  put: (held: Held) => void;
}

interface Rules {
  /** False while nothing may be touched. */
  free: () => boolean;
  /** The press was taken away by the system. */
  onCancel: () => void;
}

const dragStartsAfter = 8;

export const centre = (of: Element): Point => {
  const box = of.getBoundingClientRect();
  return { x: box.left + box.width / 2, y: box.top + box.height / 2 };
};

export function hits({ x, y }: Point, target: Element, margin: number) {
  const box = target.getBoundingClientRect();
  return x >= box.left - margin && x <= box.right + margin && y >= box.top - margin && y <= box.bottom + margin;
}

export function createHand({ free, onCancel }: Rules) {
  let held: Held | null = null;
  let drag: { start: Point; moved: boolean; ghost: HTMLElement | null } | null = null;
  let clickEndsDrag = false;
  let targets: Target[] = [];

  const halo = () => document.body.classList.toggle('holding', held !== null);

  function hold(next: Held | null) {
    held?.element.classList.remove('held');
    held = next;
    held?.element.classList.add('held');
    halo();
  }

  function endDrag() {
    drag?.ghost?.remove();
    drag = null;
  }

  function follow(point: Point, item: HTMLElement) {
    if (!drag) return;
    if (!drag.moved) {
      if (Math.hypot(point.x - drag.start.x, point.y - drag.start.y) <= dragStartsAfter) return;
      drag.moved = true;
      const { width, height } = item.getBoundingClientRect();
      const copy = item.cloneNode(true) as HTMLElement;
      copy.classList.remove('held');
      drag.ghost = element('div', { class: 'ghost', 'aria-hidden': 'true', style: `width:${width}px;height:${height}px` }, copy);
      document.body.append(drag.ghost);
      item.classList.add('carried');
    }
    drag.ghost!.style.transform = `translate(${point.x}px, ${point.y}px)`;
  }

  return {
    get held() {
      return held;
    },
    /** True for the click that the browser sends after a drag. */
    get endsDrag() {
      return clickEndsDrag;
    },
    /** A redraw forgets the old scene's targets. */
    clearTargets() {
      targets = [];
    },
    target(target: Target) {
      targets.push(target);
    },
    letGo() {
      endDrag();
      hold(null);
    },
    /** Makes an element something to pick up. `onDrop` takes over where the first target hit is not the rule. */
    movable(item: HTMLElement, key: string, onDrop?: (held: Held, point: Point) => void) {
      item.classList.add('movable');
      item.addEventListener('pointerdown', (event) => {
        if (!free() || !event.isPrimary) return;
        hold({ element: item, key });
        drag = { start: { x: event.clientX, y: event.clientY }, moved: false, ghost: null };
        item.setPointerCapture(event.pointerId);
      });
      item.addEventListener('pointermove', (event) => follow({ x: event.clientX, y: event.clientY }, item));
      item.addEventListener('pointerup', (event) => {
        const moved = drag?.moved ?? false;
        endDrag();
        item.classList.remove('carried');
        if (!moved || !held) return;
        clickEndsDrag = true;
        setTimeout(() => (clickEndsDrag = false));
        const point = { x: event.clientX, y: event.clientY };
        if (onDrop) onDrop(held, point);
        else targets.find((target) => hits(point, target.element, target.margin))?.put(held);
      });
      item.addEventListener('pointercancel', () => {
        item.classList.remove('carried');
        endDrag();
        hold(null);
        onCancel();
      });
      // A keyboard or a screen reader picks up by a click without a press.
      item.addEventListener('click', () => {
        if (free() && !clickEndsDrag && held?.element !== item) hold({ element: item, key });
      });
    },
  };
}

export type Hand = ReturnType<typeof createHand>;
