/*
 * Joins a camera and a map view into the window on the land, and gives the world's rules a small
 * Eye to read and steer it by. The Eye's getters ask the camera and map each time, so its values
 * are current without being copied.
 */
import { smooth } from '../../../lib/easing';
import { createCamera } from '../../../lib/page/camera';
import { createMapView } from '../../../lib/page/mapView';
import { distance } from '../land/bounds';
import { START } from '../land/regions';
import type { Eye } from '../rules/world';

/** Farther places are there at once. */
const travelsWithin = 760;

/**
 * The larger ratio wins, so at this scale no more than 480 by 820 or 1150 by 695 units show. A
 * window of 1440 by 900 gets 1.295.
 */
const scaleOf = (width: number, height: number) => (width < 620 ? Math.max(width / 480, height / 820) : Math.max(width / 1150, height / 695));

/** The window on the land: how much it shows, and how it gets from place to place. */
export function createEye(field: HTMLCanvasElement, { calm, jumped, changed }: { calm: boolean; jumped: () => void; changed: () => void }) {
  const camera = createCamera(START, { hold: ({ x, y }) => ({ x, y }), travels: 650, ease: smooth, changed });
  const map = createMapView(field, { camera, scaleOf, zooms: { start: 0.94, least: 0.66, most: 2.1 } });
  const { view } = camera;

  const eye: Eye = {
    get x() {
      return view.x;
    },
    get y() {
      return view.y;
    },
    get scale() {
      return map.scale();
    },
    get width() {
      return map.size().width;
    },
    get height() {
      return map.size().height;
    },
    bounds: (pad) => map.bounds(pad),
    go(to) {
      // Ends a journey under way before the next one or a jump begins.
      camera.stop();
      // Calm mode always jumps. The jumped callback runs for jumps alone, changed for both.
      if (!calm && distance(view, to) <= travelsWithin) camera.travelTo(to, performance.now());
      else {
        camera.lookAt(to.x, to.y);
        jumped();
      }
      changed();
    },
    lookAt: ({ x, y }) => camera.lookAt(x, y),
    stop: camera.stop,
  };

  return { ...map, eye, camera };
}

export type Window = ReturnType<typeof createEye>;
