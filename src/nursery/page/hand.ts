/** The child's hand on the page: picking something up by a tap or a press, carrying it, and putting it down. */
import { element } from '../../lib/page/element';
import { isWithin, tapMargin, type Load, type Point, type Touch } from '../../lib/page/touch';

export interface Held {
  element: HTMLElement;
  key: string;
}

export interface Target {
  element: Element;
  /** How far outside the element's box a drop still counts, in pixels. */
  margin: number;
  put: (held: Held) => void;
}

interface Ways {
  /** A tap that does more than pick the thing up. */
  onTap?: () => void;
  /** Takes over where the first target hit is not the rule. */
  onDrop?: (held: Held, point: Point) => void;
  /** A tap answers with the thing instead of picking it up. */
  answers?: boolean;
}

/** Small fingers press slowly. In milliseconds. */
const longestTap = 1000;

export const centre = (of: Element): Point => {
  const box = of.getBoundingClientRect();
  return { x: box.left + box.width / 2, y: box.top + box.height / 2 };
};

export const hits = (point: Point, target: Element, margin: number) => isWithin(point, target.getBoundingClientRect(), margin);

/** `free` is false while nothing may be touched. */
export function createHand(touch: Touch, free: () => boolean) {
  let held: Held | null = null;
  let targets: Target[] = [];

  function hold(next: Held | null) {
    held?.element.classList.remove('held');
    held = next;
    held?.element.classList.add('held');
    document.body.classList.toggle('holding', held !== null);
  }

  const putDown = (carried: Held, point: Point) => targets.find((target) => hits(point, target.element, target.margin))?.put(carried);

  /** A likeness of the thing goes with the finger; the thing itself waits in its place. */
  function carry(carried: Held, drop: (held: Held, point: Point) => void): Load {
    const { element: item } = carried;
    const { width, height } = item.getBoundingClientRect();
    const copy = item.cloneNode(true) as HTMLElement;
    copy.classList.remove('held', 'pressed');
    // Measured by the scene, which it leaves.
    copy.style.padding = getComputedStyle(item).padding;
    const ghost = element('div', { class: 'ghost', 'aria-hidden': 'true', style: `width:${width}px;height:${height}px` }, copy);
    document.body.append(ghost);
    item.classList.add('carried');
    const back = () => {
      ghost.remove();
      item.classList.remove('carried');
    };
    return {
      move: ({ x, y }) => (ghost.style.transform = `translate(${x}px, ${y}px)`),
      drop(point) {
        back();
        drop(carried, point);
      },
      back,
    };
  }

  return {
    get held() {
      return held;
    },
    /** A redraw forgets the old scene's targets. */
    clearTargets() {
      targets = [];
    },
    target(target: Target) {
      targets.push(target);
    },
    /** A place that an answer can be carried to: there it counts as tapped. */
    takesAnswers(place: Element) {
      targets.push({ element: place, margin: 24, put: ({ element: answer }) => answer.click() });
    },
    /** For fingers alone: a tap there puts what is held. A thumb that rests there, or comes down beside a finger on its way, puts nothing. */
    takesTaps(ground: HTMLElement | SVGElement, put: (held: Held, point: Point) => void) {
      touch.follow(ground, ({ second, time }) => {
        const taken = free() && !second && held;
        if (!taken) return undefined;
        return {
          lift(at) {
            if (at.time - time < longestTap && hits(at, ground, tapMargin) && !taken.element.matches('.carried')) put(taken, at);
          },
        };
      });
    },
    letGo: () => hold(null),
    /** Makes an element something to pick up. */
    movable(item: HTMLElement, key: string, { onTap, onDrop = putDown, answers = false }: Ways) {
      const own = { element: item, key };
      item.classList.add('movable');
      touch.answer(item, {
        press: () => free() && !answers && hold(own),
        tap: () => free() && onTap?.(),
        carry: () => (free() ? carry(own, onDrop) : undefined),
        carriesAfter: answers ? 40 : undefined,
      });
    },
  };
}

export type Hand = ReturnType<typeof createHand>;
