/**
 * How a page reads small hands. Every finger counts by itself, whatever else rests on the screen, and a tap counts when its
 * own finger lifts over the thing it touched. The browser's `click` knows one finger only and is lost after a few pixels:
 * here it speaks for keyboards and screen readers.
 */
import { createSecondTaps, showsState, type Spot } from '../secondTap';
import { createGrip } from './grip';

export interface Point {
  x: number;
  y: number;
}

/** What one finger does from the moment it landed. */
export interface Finger {
  move?(to: Spot): void;
  lift?(at: Spot): void;
  /** The system took the touch away, or the page or another finger ended it. */
  lose?(): void;
}

export interface Landing extends Spot {
  /** One of a row of taps that means nothing. */
  second: boolean;
  /** The name of the thing that its row of taps began on. */
  first?: string;
  /** Right after another tap on the same spot; also for a mouse, which means each of its clicks. */
  again: boolean;
  /** Makes this the finger that carries; false while another one is on its way with something. */
  take(): boolean;
}

/** A thing on its way with a finger. */
export interface Load {
  move(to: Point): void;
  drop(at: Point): void;
  /** It was not put down anywhere. */
  back(): void;
}

interface Touchable {
  /** A finger landed on it. */
  press?: () => void;
  tap?: () => void;
  /** A finger goes on with it, unless there is nothing to carry now. */
  carry?: () => Load | undefined;
  /** How far a finger slides until it carries, in pixels: farther where most fingers mean to tap. */
  carriesAfter?: number;
  /** The second tap is meant, too: a note sounds as often as it is struck. */
  everyTap?: boolean;
}

interface Habits {
  /** How far a finger may slide and still tap, in pixels. */
  tapSlides: number;
  /** The system took a touch away. */
  onCancel: () => void;
}

/** A tap may end this far outside the thing it touched. */
export const tapMargin = 12;
/** A click this soon after a finger is only its echo. */
const echoes = 700;

export const away = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

export const isWithin = ({ x, y }: Point, { left, right, top, bottom }: Omit<DOMRectReadOnly, 'toJSON'>, margin: number) =>
  x >= left - margin && x <= right + margin && y >= top - margin && y <= bottom + margin;

const spotOf = ({ clientX: x, clientY: y, timeStamp: time }: PointerEvent): Spot => ({ x, y, time });

const described = (thing: Element) => ({
  name: thing.getAttribute('aria-label') ?? thing.textContent,
  hasState: showsState((state) => thing.hasAttribute(state)),
});

/** A quick finger passes several points between two frames; only pages of a secure origin are told of them. */
function stepsOf(event: PointerEvent): readonly PointerEvent[] {
  const steps = 'getCoalescedEvents' in event ? event.getCoalescedEvents() : [];
  return steps.length ? steps : [event];
}

export function createTouch({ tapSlides, onCancel }: Habits) {
  const fingers = new Map<number, Finger>();
  const grip = createGrip();
  const secondTaps = createSecondTaps();
  let lastLift = -Infinity;

  /** Ends what a finger does. */
  function end(id: number) {
    const finger = fingers.get(id);
    fingers.delete(id);
    grip.open(id);
    return finger;
  }

  function lift(event: PointerEvent) {
    const at = spotOf(event);
    lastLift = at.time;
    secondTaps.lift(event.pointerId, at);
    end(event.pointerId)?.lift?.(at);
  }

  // Before any thing hears of it.
  window.addEventListener('pointerdown', (event) => secondTaps.land(event.pointerId, spotOf(event)), true);
  window.addEventListener('pointermove', (event) => {
    // The mouse has let go where nobody tells the page.
    if (event.pointerType === 'mouse' && !event.buttons && fingers.has(event.pointerId)) return lift(event);
    grip.move(event.pointerId, spotOf(event));
    for (const step of stepsOf(event)) fingers.get(event.pointerId)?.move?.(spotOf(step));
  });
  window.addEventListener('pointerup', lift);
  window.addEventListener('pointercancel', (event) => {
    const finger = end(event.pointerId);
    if (!finger) return;
    finger.lose?.();
    onCancel();
  });

  /** Follows each finger that lands on a thing, unless `land` has no use for it. */
  function follow(thing: GlobalEventHandlers & ElementCSSInlineStyle & Element, land: (landing: Landing) => Finger | undefined) {
    // The browser would take a sliding finger away to scroll, and all others with it.
    thing.style.touchAction ||= 'none';
    thing.addEventListener('pointerdown', (event) => {
      const { pointerId: id } = event;
      const at = spotOf(event);
      if (event.button !== 0 || !grip.isFree(id, at.time)) return;
      const { first, second, again } = secondTaps.touch(id, at, described(thing));
      const isMouse = event.pointerType === 'mouse';
      const finger = land({
        ...at,
        second: !isMouse && second,
        first: isMouse ? undefined : first,
        again,
        take: () => grip.take({ ...at, finger: id, time: performance.now(), letGo: () => end(id)?.lose?.() }),
      });
      if (!finger) return;
      // Whatever lies around the thing has no part in this touch.
      event.stopPropagation();
      fingers.set(id, finger);
      // A redraw may take the thing away from under the finger; the page stays.
      document.documentElement.setPointerCapture(id);
    });
  }

  /** For keyboards and screen readers. */
  function hearClicks(thing: HTMLElement, act: () => void) {
    thing.addEventListener('click', (event) => {
      event.preventDefault();
      event.stopPropagation();
      if (!event.detail || event.timeStamp - lastLift >= echoes) act();
    });
  }

  return {
    follow,
    hearClicks,

    /** Makes a thing answer fingers, keys and screen readers. */
    answer(thing: HTMLElement, { press, tap, carry, carriesAfter = 8, everyTap }: Touchable) {
      follow(thing, (start) => {
        const box = thing.getBoundingClientRect();
        let load: Load | undefined;
        thing.classList.add('pressed');
        press?.();
        return {
          move(to) {
            if (carry && !load && away(start, to) > carriesAfter && start.take()) load = carry();
            load?.move(to);
          },
          lift(at) {
            thing.classList.remove('pressed');
            const tapped = isWithin(at, box, tapMargin) && away(start, at) <= tapSlides;
            if (load && !tapped) return load.drop(at);
            load?.back();
            if (tapped && (everyTap || !start.second) && thing.isConnected && !thing.matches(':disabled')) tap?.();
          },
          lose() {
            thing.classList.remove('pressed');
            load?.back();
          },
        };
      });
      hearClicks(thing, () => {
        press?.();
        tap?.();
      });
      if (thing instanceof HTMLButtonElement) return;
      thing.setAttribute('role', 'button');
      thing.tabIndex = 0;
      thing.addEventListener('keydown', (event) => {
        if (event.target !== thing || (event.key !== 'Enter' && event.key !== ' ')) return;
        event.preventDefault();
        thing.click();
      });
    },

    /** Lets go of everything, whatever fingers go on to do. */
    letGo() {
      for (const id of [...fingers.keys()]) end(id)?.lose?.();
    },
  };
}

export type Touch = ReturnType<typeof createTouch>;
