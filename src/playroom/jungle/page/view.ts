/** How the land is seen: turned by a bearing and laid back by a pitch, while its own places never change. */
import { clamp } from '../../../lib/clamp';
import type { Point } from '../../../lib/page/touch';

export interface MapCamera extends Point {
  /** Pixels of the window to a unit of the land. */
  zoom: number;
  width: number;
  height: number;
  bearing?: number;
  pitch?: number;
}

export function nMapVector({ bearing = 0, pitch = 1 }: MapCamera, x: number, y: number): Point {
  const [c, s] = [Math.cos(bearing), Math.sin(bearing)];
  return { x: c * x + s * y, y: (-s * x + c * y) * pitch };
}

export function nMapInverse({ bearing = 0, pitch = 1 }: MapCamera, x: number, y: number): Point {
  const [c, s] = [Math.cos(bearing), Math.sin(bearing)];
  return { x: c * x - (s * y) / pitch, y: s * x + (c * y) / pitch };
}

export function nMapPoint(camera: MapCamera, x: number, y: number): Point {
  const away = nMapVector(camera, x - camera.x, y - camera.y);
  return { x: camera.width / 2 + away.x * camera.zoom, y: camera.height / 2 + away.y * camera.zoom };
}

export function nMapWorld(camera: MapCamera, x: number, y: number): Point {
  const away = nMapInverse(camera, (x - camera.width / 2) / camera.zoom, (y - camera.height / 2) / camera.zoom);
  return { x: camera.x + away.x, y: camera.y + away.y };
}

export function nMapPan(camera: MapCamera, x: number, y: number) {
  const way = nMapInverse(camera, x / camera.zoom, y / camera.zoom);
  camera.x -= way.x;
  camera.y -= way.y;
}

/** What lies under that place of the window stays there. */
export function nMapZoom(camera: MapCamera, zoom: number, x: number, y: number) {
  const before = nMapWorld(camera, x, y);
  camera.zoom = clamp(zoom, 0.08, 3.2);
  const after = nMapWorld(camera, x, y);
  camera.x += before.x - after.x;
  camera.y += before.y - after.y;
}

/** A view that was never turned stays a little nearer to the land. */
export function nZoomAt<View extends MapCamera>(view: View, zoom: number, x: number, y: number): View {
  nMapZoom(view, view.bearing === undefined ? Math.max(0.11, zoom) : zoom, x, y);
  return view;
}

/** From no farther away than this: the longer side of the window shows little more than one cell. */
export const nClosestZoom = ({ width, height }: Pick<MapCamera, 'width' | 'height'>) => Math.max(0.25, width / 3400, height / 3400);

/** Where nothing of the page covers what is shown. */
export function nSafeRect({ width, height }: Pick<MapCamera, 'width' | 'height'>, basket = false) {
  const wide = width > height;
  const [left, top] = wide ? [88, 88] : [20, 128];
  const right = width - (wide ? (basket ? 300 : 88) : 20);
  const bottom = Math.max(top + 70, height - (wide ? 100 : basket ? 340 : 230));
  return { left, top, right, bottom, width: Math.max(90, right - left), height: Math.max(70, bottom - top) };
}
