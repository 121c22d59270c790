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
  /** Milliseconds from one place to another. */
  travels: number;
  /** How it sets out and arrives, from 0 to 1; without it a journey begins at full speed. */
  ease?: (part: number) => number;
  /** After so many milliseconds a gliding world has a third of its speed left. */
  glideFades?: number;
  /** World units a millisecond at which it comes to rest. */
  glideRests?: number;
  changed(): void;
}

const arrive = (part: number) => 1 - (1 - part) ** 3;

/** Looks at a part of a flat world. (x, y) is the middle of what it sees, in the world's own units. */
export function createCamera(start: Point, { hold, travels, ease = arrive, glideFades = 108, glideRests = 0.025, changed }: Habits) {
  const view: View = { ...start, span: 1, extent: 1 };
  let width = 1;
  let travel: Travel | undefined;
  let glide: Glide | undefined;

  function lookAt(x: number, y: number) {
    Object.assign(view, hold({ ...view, x, y }));
    changed();
  }
  /** World units that one pixel shows. */
  const unit = () => view.span / width;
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

  return {
    view: view as Readonly<View>,
    lookAt,
    unit,
    toWorld,
    /** Brings a point of the world to a place in the window: under the finger that holds it, or between two that stretch it. */
    bring(point: Point, to: Point, span = view.span) {
      view.extent *= span / view.span;
      view.span = span;
      const there = toWorld(to);
      lookAt(view.x + point.x - there.x, view.y + point.y - there.y);
    },
    /** Let go in mid-swing, the world goes on by itself for a while. */
    glide: (speed: Point, now: number) => void (glide = { speed, last: now }),
    /** The window is so many pixels wide and high and shows `span` of the world. */
    resize(across: number, down: number, span: number) {
      width = across;
      view.span = span;
      view.extent = (span * down) / across;
      lookAt(view.x, view.y);
    },
    toScreen: ({ x, y }: Point): Point => ({ x: (x - view.x + view.span / 2) / unit(), y: (y - view.y + view.extent / 2) / unit() }),
    sees: ({ x, y }: Point) => Math.abs(x - view.x) < view.span / 2 && Math.abs(y - view.y) < view.extent / 2,
    travelTo(to: Point, now: number) {
      travel = { from: { x: view.x, y: view.y }, to: hold({ ...view, ...to }), start: now };
    },
    stop() {
      travel = undefined;
      glide = undefined;
    },
    isTravelling: () => !!travel || !!glide,
    step(now: number) {
      if (!travel) return glideOn(now);
      const { from, to, start: begun } = travel;
      const part = Math.min(1, (now - begun) / travels);
      const eased = ease(part);
      if (part === 1) travel = undefined;
      lookAt(from.x + (to.x - from.x) * eased, from.y + (to.y - from.y) * eased);
    },
    /** Sideways with Shift or a wheel that turns more across than down. */
    wheel({ deltaX, deltaY, shiftKey }: WheelEvent) {
      travel = undefined;
      if (shiftKey || Math.abs(deltaX) > Math.abs(deltaY)) lookAt(view.x + (deltaX || deltaY) * unit(), view.y);
      else lookAt(view.x, view.y + deltaY * unit());
    },
  };
}

export type Camera = ReturnType<typeof createCamera>;
