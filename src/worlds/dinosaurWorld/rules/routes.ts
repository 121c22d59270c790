import { distance, type Point } from '../land/bounds';
import { clearLand } from '../land/plants';
import type { Animal } from './animal';
import type { World } from './world';

/** The nearest place to stand, or none. */
export function landNear(x: number, y: number, radius = 122): Point | null {
  if (clearLand(x, y)) return { x, y };
  for (let ring = 18; ring <= radius; ring += 18) {
    for (let step = 0; step < 12; step++) {
      const angle = (step * Math.PI) / 6;
      const place = { x: x + ring * Math.cos(angle), y: y + ring * Math.sin(angle) };
      if (clearLand(place.x, place.y)) return place;
    }
  }
  return null;
}

export function isClearLine(from: Point, to: Point) {
  const steps = Math.ceil(distance(from, to) / 10);
  for (let step = 1; step <= steps; step++) {
    const part = step / steps;
    if (!clearLand(from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part)) return false;
  }
  return true;
}

const detours = [27, -27, 51, -51, 82, -82];

/** Straight there, or around one bend. */
export function findRoute(from: Point, to: Point): Point[] | null {
  if (isClearLine(from, to)) return [to];
  const length = distance(from, to) || 1;
  const across = { x: -(to.y - from.y) / length, y: (to.x - from.x) / length };
  for (const offset of detours) {
    const bend = { x: (from.x + to.x) / 2 + across.x * offset, y: (from.y + to.y) / 2 + across.y * offset };
    if (isClearLine(from, bend) && isClearLine(bend, to)) return [bend, to];
  }
  return null;
}

export function setRoute(animal: Animal, to: Point | null) {
  const route = to && findRoute(animal, to);
  if (!route) return false;
  animal.goal = route;
  animal.drawnRoute = undefined;
  animal.wait = 0;
  return true;
}

/** How deep a point lies in the space that another one keeps: less than 1 is inside. */
function depthIn(other: Animal, size: number, { x, y }: Point) {
  const both = other.size + size;
  return ((x - other.x) / (62 * both + 20)) ** 2 + ((y - other.y) / (35 * both + 18)) ** 2;
}

/** Nobody walks further into another's space, but everybody may walk out. A parent lets its hatchling come close. */
export const hasRoom = ({ near }: World, animal: Animal, to: Point) =>
  near.animals.every((other) => {
    if (other === animal || other === animal.follow) return true;
    const depth = depthIn(other, animal.size, to);
    return depth >= 1 || depth >= depthIn(other, animal.size, animal);
  });
