/*
 * Helps the selected dinosaur to a meal, trying the quickest way first: the food in the child's
 * bag, then a landmark with food it likes.
 */
import { FOODS } from '../foods';
import { distance, nearest } from '../land/bounds';
import { likesFood } from './feeding';
import { touchAnimal } from './meeting';
import { react } from './touching';
import type { World } from './world';

/** The selected dinosaur eats what is held, or the way to its food is shown. */
export function findFood(world: World) {
  const { selected, held, near, eye, senses } = world;
  if (!selected) return;
  if (held && likesFood(selected, held)) return touchAnimal(world, selected);
  const source = nearest(near.landmarks, selected, ({ food }) => !!food && likesFood(selected, food));
  // Up to 330 away the source is picked from at once. Up to 650 the view goes there and the child
  // taps it. Beyond that, or with no source, there is just a hint.
  const away = source ? distance(source, selected) : Infinity;
  if (!source?.food || away > 650) return senses.hint(`Look for ${FOODS[selected.spec.food].name} nearby.`);
  if (away <= 330) return react(world, source);
  eye.go(source);
  senses.hint(`Tap the ${FOODS[source.food].name} to pick it up.`);
}
