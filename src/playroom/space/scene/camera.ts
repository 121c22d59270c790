/** What a child sees of a place, and how far each depth of it follows. */
import type { Point } from '../../../lib/page/touch';
import type { SceneStyle } from '../land/styles';
import { clamp, lerp, smooth } from '../rules/numbers';
import { W } from './surroundings';

const farthestIn = 2.8;
/** Pinching on when everything is in sight leaves the place, after so much. */
const leavesAfter = 0.42;

/** Seconds until a landing is over, and units of the strip that a flight then covers in one. */
const lands = 0.8;
const fliesFast = 800;

export function createCamera(type: SceneStyle['type'], firstHome = 640) {
  let [vw, vh, VH, b, restCy] = [0, 0, 540, 1, 320];
  let [cx, cy, z, vx, vy] = [510, 0, 1, 0, 0];
  let pinchedOut = 0;
  /** Seconds since a finger moved it. */
  let rested = Infinity;
  let flight: { from: number; to: number; time: number } | undefined;

  const depthScale = (p: number) => b * (1 + (z - 1) * p);
  const originY = (p: number) => restCy + (cy - restCy) * p;

  function clampCam() {
    const s = b * z;
    const [hw, hh] = [vw / 2 / s, vh / 2 / s];
    cx = W < 2 * hw ? W / 2 : clamp(cx, hw - 40, W - hw + 40);
    cy = z <= 1.001 ? restCy : clamp(cy, Math.min(restCy, hh + 20), restCy + VH / 2 - hh);
  }
  const toWorld = (x: number, y: number, p = 1): Point => ({ x: (x - vw / 2) / depthScale(p) + cx * p, y: (y - vh / 2) / depthScale(p) + originY(p) });

  return {
    get cx() {
      return cx;
    },
    get cy() {
      return cy;
    },
    get z() {
      return z;
    },
    /** Pixels of the window to a unit, when everything is in sight. */
    get b() {
      return b;
    },
    get restCy() {
      return restCy;
    },
    get VH() {
      return VH;
    },
    /** Units of the strip at the top of the window. */
    get top() {
      return cy - VH / 2 / z;
    },
    setView(width: number, height: number) {
      if (width === vw && height === vh) return;
      const isFirst = !vw;
      [vw, vh] = [width, height];
      VH = vh < 500 && (type === 'ground' || type === 'ocean') ? 440 : 540;
      restCy = { ground: 505 - 0.16 * VH, sky: 552 - 0.35 * VH, ocean: 545 - 0.32 * VH, space: 320 }[type];
      b = vh / VH;
      if (isFirst) {
        const gap = Math.min(260, (1.15 * vw) / (2 * b));
        cx = Math.max(240, firstHome - gap) + 0.55 * gap;
      }
      clampCam();
    },
    depthScale,
    toScreen: (x: number, y: number, p = 1): Point => ({ x: (x - cx * p) * depthScale(p) + vw / 2, y: (y - originY(p)) * depthScale(p) + vh / 2 }),
    toWorld,
    /** What can be seen from left to right at a depth. */
    range: (p = 1): readonly [from: number, to: number] => [cx * p - vw / 2 / depthScale(p), cx * p + vw / 2 / depthScale(p)],
    lookAt(x: number, y = cy) {
      flight = undefined;
      [cx, cy, vx, vy] = [x, y, 0, 0];
      clampCam();
    },
    /** Goes on there by itself as soon as it has landed, unless a finger wants something else. */
    flyTo: (x: number) => void (flight = { from: cx, to: x, time: -lands }),
    drag(dx: number, dy: number, seconds = 1 / 60) {
      const s = b * z;
      // A slow phone tells of a finger less often, in longer steps.
      const time = Math.max(seconds, 1 / 60);
      cx -= dx / s;
      cy -= dy / s;
      [vx, vy] = [-dx / s / time, -dy / s / time];
      rested = 0;
      clampCam();
    },
    /** Answers whether the child wants to leave. */
    zoomBy(factor: number, x: number, y: number) {
      if (z <= 1.001 && factor < 1) {
        pinchedOut -= Math.log(factor);
        if (pinchedOut <= leavesAfter) return false;
        pinchedOut = 0;
        return true;
      }
      pinchedOut = 0;
      const under = toWorld(x, y);
      z = clamp(z * factor, 1, farthestIn);
      const now = toWorld(x, y);
      cx += under.x - now.x;
      cy += under.y - now.y;
      rested = 0;
      clampCam();
      return false;
    },
    stop() {
      [vx, vy] = [0, 0];
      flight = undefined;
    },
    fit() {
      z = 1;
      clampCam();
    },
    /** Goes on where a finger threw it, or where it is on its way to. */
    update(seconds: number, isHeld: boolean) {
      if (flight) {
        const { from, to } = flight;
        const part = (flight.time += seconds) / clamp(Math.abs(to - from) / fliesFast, 1.2, 4.5);
        cx = lerp(from, to, smooth(0, 1, part));
        if (part >= 1) flight = undefined;
        clampCam();
        return;
      }
      rested += seconds;
      if (isHeld || rested > 1.2) return;
      cx += vx * seconds;
      cy += vy * seconds;
      const slows = 0.04 ** seconds;
      vx *= slows;
      vy *= slows;
      clampCam();
    },
  };
}

export type Camera = ReturnType<typeof createCamera>;
