import { createCamera } from '../../../lib/page/camera';
import { distance } from '../land/bounds';
import { smooth } from '../land/random';
import { START } from '../land/regions';
import type { Eye } from '../rules/world';

const zooms = { start: 0.94, least: 0.66, most: 2.1 };
/** Farther places are there at once. */
const travelsWithin = 760;

const baseScale = (width: number, height: number) => (width < 620 ? Math.max(width / 480, height / 820) : Math.max(width / 1150, height / 695));

/** The window on the land: how much it shows, and how it gets from place to place. */
export function createEye(field: HTMLCanvasElement, { calm, jumped, changed }: { calm: boolean; jumped: () => void; changed: () => void }) {
  const camera = createCamera(START, { hold: ({ x, y }) => ({ x, y }), travels: 650, ease: smooth, changed });
  const { view } = camera;
  let [width, height, ratio] = [1, 1, 1];
  const spanOf = (of: number) => width / (baseScale(width, height) * of);

  const eye: Eye = {
    get x() {
      return view.x;
    },
    get y() {
      return view.y;
    },
    get scale() {
      return width / view.span;
    },
    get width() {
      return width;
    },
    get height() {
      return height;
    },
    bounds: (pad = 0) => ({
      left: view.x - view.span / 2 - pad,
      right: view.x + view.span / 2 + pad,
      top: view.y - view.extent / 2 - pad,
      bottom: view.y + view.extent / 2 + pad,
    }),
    go(to) {
      camera.stop();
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

  return {
    eye,
    camera,
    ratio: () => ratio,
    /** The least and the most of the land that may be seen across. */
    spans: () => [spanOf(zooms.most), spanOf(zooms.least)] as const,
    fitWindow() {
      const zoom = width === 1 ? zooms.start : spanOf(1) / view.span;
      width = Math.max(1, field.clientWidth);
      height = Math.max(1, field.clientHeight);
      ratio = Math.min(1.8, window.devicePixelRatio || 1);
      field.width = Math.round(width * ratio);
      field.height = Math.round(height * ratio);
      camera.resize(width, height, spanOf(zoom));
    },
    zoomBy(times: number, at = { x: width / 2, y: height / 2 }) {
      const [least, most] = [spanOf(zooms.most), spanOf(zooms.least)];
      camera.stop();
      camera.bring(camera.toWorld(at), at, Math.min(most, Math.max(least, view.span / times)));
    },
    canZoom: (way: 'in' | 'out') => (way === 'in' ? view.span > spanOf(zooms.most) * 1.0001 : view.span < spanOf(zooms.least) * 0.9999),
  };
}

export type Window = ReturnType<typeof createEye>;
