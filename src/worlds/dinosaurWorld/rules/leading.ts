/*
 * Lets the child lead the selected dinosaur, by tapping a place or by tracing a trail. A tap gets
 * one route from setRoute; a trace collects routes in world.trace while the finger moves and hands
 * them over when it lifts. Both end in follow(), which switches leading off, so one turn leads
 * once.
 */
import { distance, type Point } from '../land/bounds';
import type { Animal } from './animal';
import { findRoute, landNear, setRoute } from './routes';
import { burst, type World } from './world';

/** A child leads from here at most. */
export const leadsWithin = 460;

export function switchLeading(world: World) {
  if (!world.selected) return;
  world.leading = !world.leading;
  world.senses.changed();
  if (world.leading) world.senses.hint('Trace a trail on dry ground, or tap a place to walk to.');
}

/**
 * Drops the food or spring it was heading for, so the new way isn't taken for a walk to eat or
 * drink.
 */
function follow(world: World, animal: Animal) {
  animal.feed = undefined;
  animal.thirst = undefined;
  world.leading = false;
  world.senses.changed();
}

export function guideAnimal(world: World, point: Point) {
  const { selected, leading, senses } = world;
  if (!leading || !selected) return;
  // A place too far away and one without land nearby end the same way: a hint, with leading still
  // on for another try.
  const target = distance(point, selected) <= leadsWithin ? landNear(point.x, point.y, 36) : null;
  if (!target || !setRoute(selected, target)) return senses.hint('Tap a closer spot on dry land.');
  follow(world, selected);
  burst(world, target.x, target.y, 9, '#f9dd8c');
  senses.hint(`${selected.spec.name} is following your path.`);
}

export function traceOn(world: World, point: Point, apart = 19) {
  const { trace } = world;
  if (!trace) return;
  const { animal, points } = trace;
  const last = points.at(-1) ?? animal;
  // Skips points too close to the last one or over 680 from the animal, and stops once 72 are
  // stored.
  if (points.length >= 72 || distance(last, point) < apart || distance(animal, point) > 680) return;
  const place = landNear(point.x, point.y, 20);
  // Each stretch starts where the last one ended, so the trail has no gaps. A point without a
  // route is left out, and the next is tried from the same end.
  const route = place && findRoute(last, place);
  if (route) points.push(...route);
}

export function finishTrace(world: World, point: Point) {
  // The closer spacing of 3 lets the trail end near where the finger lifted.
  traceOn(world, point, 3);
  const { trace } = world;
  world.trace = undefined;
  if (!trace?.points.length) return;
  const { animal, points } = trace;
  // The goal is a copy, so that using it up would leave the drawn trail whole.
  animal.goal = [...points];
  animal.drawnRoute = points;
  animal.wait = 0;
  follow(world, animal);
  world.senses.sound('fx/sand', 0, points[0], { strength: 0.42 });
}
