/** Where things lie on a ball. */
import { clamp } from '../rules/numbers';

export const D2R = Math.PI / 180;
export type Vector = readonly [east: number, north: number, near: number];

/** The point of a ball of radius 1 at so many degrees. */
export function sph(lat: number, lon: number): Vector {
  const around = Math.cos(lat * D2R);
  return [around * Math.sin(lon * D2R), Math.sin(lat * D2R), around * Math.cos(lon * D2R)];
}

/** The angle between two points, seen from the middle of the ball. */
export const angDist = (P: Vector, Q: Vector) => Math.acos(clamp(P[0] * Q[0] + P[1] * Q[1] + P[2] * Q[2], -1, 1));

/** Degrees east, from -180 up to 180. */
export const wrapDegrees = (degrees: number) => degrees - 360 * Math.floor((degrees + 180) / 360);

/** Where a point of the ground lies on a ball of radius 1 that is drawn so: to the right, down and towards the viewer. */
export function projectLL(lat: number, lon: number, rotation: number, tilt: number) {
  const [x, y, z] = sph(lat, lon - rotation / D2R);
  return { x, y: z * Math.sin(tilt) - y * Math.cos(tilt), z: y * Math.sin(tilt) + z * Math.cos(tilt) };
}

/** The point of the ground that is seen there; nothing beside the ball. */
export function groundAt(x: number, y: number, rotation: number, tilt: number) {
  const beside = x * x + y * y;
  if (beside > 1) return undefined;
  const near = Math.sqrt(1 - beside);
  const north = near * Math.sin(tilt) - y * Math.cos(tilt);
  const depth = y * Math.sin(tilt) + near * Math.cos(tilt);
  return { lat: Math.asin(clamp(north, -1, 1)) / D2R, lon: wrapDegrees((Math.atan2(x, depth) + rotation) / D2R) };
}
