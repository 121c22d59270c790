/** How the view moves by itself: it travels to somebody, or glides on after a swing. */
import { clamp } from '../../../lib/clamp';
import { smooth } from '../../../lib/easing';
import { reducedMotion } from '../../../lib/page/motion';
import type { Point } from '../../../lib/page/touch';
import { rigScale } from '../drawings/animals/drawAnimal';
import type { Posed } from '../rules/animal';
import { engine } from './engine';
import { camera, liftOf } from './jungle';
import { nMapInverse } from './view';

interface Place extends Point {
  zoom: number;
}

/**
 * The part grows evenly from 0 to 1; the easing is applied only when a step reads it. While a
 * journey is set, stepTravel leaves the speed alone.
 */
let journey: { from: Place; to: Place; part: number; lasts: number } | undefined;
let speed: Point = { x: 0, y: 0 };

const most = 3.2;
const heldZoom = (zoom: number) => clamp(zoom, engine.nClosestZoom(camera), most);

export function stopTravel() {
  journey = undefined;
  speed = { x: 0, y: 0 };
}

/**
 * Stopping first keeps an unfinished journey from pulling the view away again at the next step.
 */
export function showPlace({ x, y, zoom }: Place) {
  stopTravel();
  Object.assign(camera, { x, y, zoom: heldZoom(zoom) });
  engine.nEnsure();
}

export function nTravel(to: Place, lasts = 0.9) {
  stopTravel();
  if (reducedMotion()) return showPlace(to);
  // The start is copied because each step overwrites the camera.
  journey = { from: { x: camera.x, y: camera.y, zoom: camera.zoom }, to: { ...to, zoom: heldZoom(to.zoom) }, part: 0, lasts };
}

/** Where the view shows all of them, as large as it may. */
export function nFitAnimals(shown: readonly Posed[], closest: number, basket = false): Place {
  // Measured in turned coordinates, so the box lies parallel to the window's sides; nMapInverse
  // turns its middle back at the end. At least one animal is needed: with none the edges stay
  // infinite and the middle becomes NaN.
  const safe = engine.nSafeRect(camera, basket);
  const edges = { left: Infinity, right: -Infinity, top: Infinity, bottom: -Infinity };
  for (const animal of shown) {
    const at = engine.nMapVector(camera, animal.x, animal.y);
    const size = rigScale(animal);
    const foot = at.y - liftOf(animal);
    edges.left = Math.min(edges.left, at.x - 105 * size);
    edges.right = Math.max(edges.right, at.x + 105 * size);
    edges.top = Math.min(edges.top, foot - (animal.kind === 'giraffe' ? 215 : 125) * size);
    edges.bottom = Math.max(edges.bottom, foot + 24 * size);
  }
  // A giraffe of size 1 is 210 wide and 239 high; in a free space of 320 × 442, with closest at
  // 1.6, the width decides: 320 / 210 ≈ 1.52. The zoom is held here already, since the shift of
  // the middle is divided by it.
  const zoom = heldZoom(Math.min(closest, safe.width / (edges.right - edges.left), safe.height / (edges.bottom - edges.top)));
  // The middle of what is free to see is not the middle of the window.
  const middle = {
    x: (edges.left + edges.right) / 2 - ((safe.left + safe.right) / 2 - camera.width / 2) / zoom,
    y: (edges.top + edges.bottom) / 2 - ((safe.top + safe.bottom) / 2 - camera.height / 2) / zoom,
  };
  return { ...nMapInverse(camera, middle.x, middle.y), zoom };
}

export function stepTravel(seconds: number) {
  if (journey) {
    const { from, to, lasts } = journey;
    journey.part = Math.min(1, journey.part + seconds / lasts);
    const part = smooth(journey.part);
    camera.x = from.x + (to.x - from.x) * part;
    camera.y = from.y + (to.y - from.y) * part;
    // By ratio, not by difference: halfway from 0.5 to 2 is 1.
    camera.zoom = from.zoom * (to.zoom / from.zoom) ** part;
    if (journey.part === 1) journey = undefined;
    engine.nEnsure();
  } else if (speed.x || speed.y) {
    engine.nMapPan(camera, speed.x * seconds, speed.y * seconds);
    // After 0.28 s about 37% is left, however many steps that took. The cut below 12 pixels a
    // second ends what would otherwise go on fading.
    const slows = Math.exp(-seconds / 0.28);
    speed = Math.hypot(speed.x, speed.y) < 12 ? { x: 0, y: 0 } : { x: speed.x * slows, y: speed.y * slows };
    engine.nEnsure();
  }
}

export const isTravelling = () => !!journey;

/** The ground under the hands. */
export const ground = {
  stop: stopTravel,
  pan(x: number, y: number) {
    // nMapPan moves the land along with the hand, so the signs are turned to move the view
    // instead.
    engine.nMapPan(camera, -x, -y);
    engine.nEnsure();
  },
  grab(at: Point) {
    const held = engine.nMapWorld(camera, at.x, at.y);
    const { zoom } = camera;
    // The stretch counts from the grab, not from the last move. The zoom must be set before the
    // land under the hand is measured; the difference then brings the held spot back there.
    return (to: Point, stretch = 1) => {
      camera.zoom = heldZoom(zoom * stretch);
      const there = engine.nMapWorld(camera, to.x, to.y);
      camera.x += held.x - there.x;
      camera.y += held.y - there.y;
      engine.nEnsure();
    };
  },
  /** The swing is the hand's, in pixels a millisecond. */
  glide(swing: Point) {
    // 2 pixels a millisecond become 2000 a second, held to 1500.
    speed = { x: clamp(1000 * swing.x, -1500, 1500), y: clamp(1000 * swing.y, -1500, 1500) };
  },
  zoomBy(times: number, at: Point = { x: camera.width / 2, y: camera.height / 2 }) {
    engine.nMapZoom(camera, heldZoom(camera.zoom * times), at.x, at.y);
    engine.nEnsure();
  },
};
