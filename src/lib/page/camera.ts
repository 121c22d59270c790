import { clamp } from '../clamp';
import type { Point } from './touch';

export interface View extends Point {
  /** What can be seen of the world, across and down. */
  span: number;
  extent: number;
}

interface Travel {
  from: Point;
  to: Point;
  start: number;
}

interface Glide {
  /** World units a millisecond. */
  speed: Point;
  last: number;
}

const longestStep = 32;

interface Habits {
  /** Keeps the middle of the view inside the world. */
  hold(view: View): Point;
  /** What a turned phone shows: the room or the island at a place, and not what lies between two. */
  settles?(at: Point): Point;
  /** Milliseconds from one place to another. */
  travels: number;
  /** How it sets out and arrives, from 0 to 1; without it a journey begins at full speed. */
  ease?: (part: number) => number;
  /** After so many milliseconds a gliding world has a third of its speed left. */
  glideFades?: number;
  /** World units a millisecond at which it comes to rest. */
  glideRests?: number;
  /** World units a millisecond, across and down. */
  fastest?: number;
  changed(): void;
}

const arrive = (part: number) => 1 - (1 - part) ** 3;

/**
 * Looks at a part of a flat world. (x, y) is the middle of what it sees, in the world's own units. Where it looks first may
 * depend on the window.
 */
export function createCamera(start: Point | ((across: number, down: number) => Point), { hold, settles, travels, ease = arrive, glideFades = 108, glideRests = 0.025, fastest = 1.4, changed }: Habits) {
  const view: View = { x: 0, y: 0, ...start, span: 1, extent: 1 };
  let width = 0;
  /** How little and how much of the world may be seen across. */
  let spans = { least: 1, most: 1 };
  let travel: Travel | undefined;
  let glide: Glide | undefined;

  /** Where it was to look. A turned phone may have to show another place; turned back, it shows this one again. */
  let place: Point = { x: view.x, y: view.y };

  function look(to: Point) {
    Object.assign(view, hold({ ...view, ...to }));
    changed();
  }
  function lookAt(x: number, y: number) {
    look({ x, y });
    place = { x: view.x, y: view.y };
  }
  /** World units that one pixel shows. */
  const unit = () => view.span / (width || 1);
  const middle = (): Point => ({ x: view.span / unit() / 2, y: view.extent / unit() / 2 });
  const held = (span: number) => clamp(span, spans.least, spans.most);
  const toWorld = ({ x, y }: Point): Point => ({ x: view.x - view.span / 2 + x * unit(), y: view.y - view.extent / 2 + y * unit() });

  function glideOn(now: number) {
    if (!glide) return;
    const { speed, last } = glide;
    const passed = Math.min(longestStep, Math.max(0, now - last));
    const left = Math.exp(-passed / glideFades);
    glide = { speed: { x: speed.x * left, y: speed.y * left }, last: now };
    if (Math.hypot(glide.speed.x, glide.speed.y) < glideRests) glide = undefined;
    lookAt(view.x + speed.x * passed, view.y + speed.y * passed);
  }

  /** Brings a point of the world to a place in the window: under the finger that holds it, or between two that stretch it. */
  function bring(point: Point, to: Point, span: number) {
    view.extent *= span / view.span;
    view.span = span;
    const there = toWorld(to);
    lookAt(view.x + point.x - there.x, view.y + point.y - there.y);
  }

  function stop() {
    travel = undefined;
    glide = undefined;
  }

  return {
    view: view as Readonly<View>,
    lookAt,
    unit,
    toWorld,
    /** Takes hold of the place under a finger, or between two, and answers how to bring it elsewhere and to stretch it. */
    grab(at: Point) {
      const point = toWorld(at);
      const { span } = view;
      return (to: Point, stretch = 1) => bring(point, to, held(span / stretch));
    },
    /** Moves by so many pixels. */
    pan: (across: number, down: number) => lookAt(view.x + across * unit(), view.y + down * unit()),
    /** Comes closer to a place in the window, which stays where it is. */
    zoomBy(times: number, at = middle()) {
      stop();
      bring(toWorld(at), at, held(view.span / times));
    },
    canZoom: (way: 'in' | 'out') => (way === 'in' ? view.span > spans.least * 1.0001 : view.span < spans.most * 0.9999),
    /** Let go in mid-swing, the world goes on by itself for a while. The swing is the hand's, in pixels a millisecond. */
    glide(swing: Point, now: number) {
      const speed = (pixels: number) => clamp(-pixels * unit(), -fastest, fastest);
      glide = { speed: { x: speed(swing.x), y: speed(swing.y) }, last: now };
    },
    /** The window is so many pixels wide and high and shows `span` of the world, or as little and as much as `limits` say. */
    resize(across: number, down: number, span: number, limits = { least: span, most: span }) {
      const first = !width;
      width = across;
      spans = limits;
      view.span = span;
      view.extent = (span * down) / across;
      if (first && typeof start === 'function') place = start(across, down);
      if (settles) {
        place = settles(travel?.to ?? place);
        stop();
      }
      look(place);
    },
    /** Whether it has seen a window yet. */
    isOpen: () => width > 0,
    toScreen: ({ x, y }: Point): Point => ({ x: (x - view.x + view.span / 2) / unit(), y: (y - view.y + view.extent / 2) / unit() }),
    sees: ({ x, y }: Point) => Math.abs(x - view.x) < view.span / 2 && Math.abs(y - view.y) < view.extent / 2,
    travelTo(to: Point, now: number) {
      travel = { from: { x: view.x, y: view.y }, to: hold({ ...view, ...to }), start: now };
    },
    stop,
    isTravelling: () => !!travel || !!glide,
    step(now: number) {
      if (!travel) return glideOn(now);
      const { from, to, start: begun } = travel;
      const part = Math.min(1, (now - begun) / travels);
      const eased = ease(part);
      if (part === 1) travel = undefined;
      lookAt(from.x + (to.x - from.x) * eased, from.y + (to.y - from.y) * eased);
    },
  };
}

export type Camera = ReturnType<typeof createCamera>;
