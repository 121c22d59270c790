import type { createCamera } from './camera';
import type { Point } from './touch';

interface Habits {
  camera: ReturnType<typeof createCamera>;
  /** Pixels to a unit of the map before any zoom, for a canvas so wide and high. */
  scaleOf: (width: number, height: number) => number;
  zooms: { start: number; least: number; most: number };
}

/** More pixels than this to a unit of the page only cost time. */
const sharpest = 1.8;

/** A canvas as a window on a map without end: how much of it shows, and how sharp. */
export function createMapView(field: HTMLCanvasElement, { camera, scaleOf, zooms }: Habits) {
  const { view } = camera;
  let [width, height, ratio] = [1, 1, 1];
  const spanOf = (zoom: number) => width / (scaleOf(width, height) * zoom);
  const least = () => spanOf(zooms.most);
  const most = () => spanOf(zooms.least);

  function zoomBy(times: number, at: Point = { x: width / 2, y: height / 2 }) {
    camera.stop();
    camera.bring(camera.toWorld(at), at, Math.min(most(), Math.max(least(), view.span / times)));
  }

  return {
    size: () => ({ width, height }),
    /** Pixels of the canvas to a pixel of the page. */
    ratio: () => ratio,
    /** Pixels of the page to a unit of the map. */
    scale: () => width / view.span,
    /** Pixels of the canvas to a unit of the map as a visit begins: drawings made for them stay when the child zooms. */
    sharpness: () => scaleOf(width, height) * zooms.start * ratio,
    /** The least and the most of the map that may be seen across. */
    spans: () => [least(), most()] as const,
    bounds: (across = 0, down = across) => ({
      left: view.x - view.span / 2 - across,
      right: view.x + view.span / 2 + across,
      top: view.y - view.extent / 2 - down,
      bottom: view.y + view.extent / 2 + down,
    }),
    fitWindow() {
      const zoom = width === 1 ? zooms.start : spanOf(1) / view.span;
      width = Math.max(1, field.clientWidth);
      height = Math.max(1, field.clientHeight);
      ratio = Math.min(sharpest, window.devicePixelRatio || 1);
      field.width = Math.round(width * ratio);
      field.height = Math.round(height * ratio);
      camera.resize(width, height, spanOf(zoom));
    },
    zoomBy,
    zoomTo: (zoom: number) => zoomBy(view.span / spanOf(zoom)),
    canZoom: (way: 'in' | 'out') => (way === 'in' ? view.span > least() * 1.0001 : view.span < most() * 0.9999),
  };
}

export type MapView = ReturnType<typeof createMapView>;
