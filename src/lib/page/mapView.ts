import type { Camera } from './camera';

interface Habits {
  camera: Camera;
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

  return {
    size: () => ({ width, height }),
    /** Pixels of the canvas to a pixel of the page. */
    ratio: () => ratio,
    /** Pixels of the page to a unit of the map. */
    scale: () => width / view.span,
    /** Pixels of the canvas to a unit of the map as a visit begins: drawings made for them stay when the child zooms. */
    sharpness: () => scaleOf(width, height) * zooms.start * ratio,
    bounds: (across = 0, down = across) => ({
      left: view.x - view.span / 2 - across,
      right: view.x + view.span / 2 + across,
      top: view.y - view.extent / 2 - down,
      bottom: view.y + view.extent / 2 + down,
    }),
    fitWindow(across: number, down: number) {
      const zoom = camera.isOpen() ? spanOf(1) / view.span : zooms.start;
      [width, height] = [across, down];
      ratio = Math.min(sharpest, window.devicePixelRatio || 1);
      field.width = Math.round(width * ratio);
      field.height = Math.round(height * ratio);
      camera.resize(width, height, spanOf(zoom), { least: spanOf(zooms.most), most: spanOf(zooms.least) });
    },
    zoomTo: (zoom: number) => camera.zoomBy(view.span / spanOf(zoom)),
  };
}

export type MapView = ReturnType<typeof createMapView>;
