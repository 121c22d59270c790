/*
 * Turns a touch on a dinosaur into a meal, a refusal or a greeting. Held food is settled first and
 * returns early, so only an empty-handed touch raises the counter and makes the animal call.
 */
import { FOODS } from '../foods';
import type { Animal } from './animal';
import { dropFood, likesFood } from './feeding';
import { landNear, setRoute } from './routes';
import { burst, select, type World } from './world';

export function callAnimal(world: World, animal: Animal) {
  animal.called = world.clock;
  world.senses.sound(animal.young ? 'hatchling' : 'call', animal.spec.index, animal);
  world.senses.hint(`${animal.spec.name} calls.`);
}

/** A dinosaur answers a touch: it eats, it refuses, or it calls, greets and comes closer. */
export function touchAnimal(world: World, animal: Animal) {
  const { held, clock, senses } = world;
  const { spec, direction } = animal;
  select(world, animal);
  if (held && likesFood(animal, held)) return dropFood(world, { x: animal.x + 31 * direction, y: animal.y + 7 }, animal);
  if (held) {
    animal.looked = clock;
    animal.refused = clock;
    senses.sound('food');
    return senses.hint(`${spec.name} wants ${FOODS[spec.food].name}.`);
  }
  animal.touches += 1;
  callAnimal(world, animal);
  if (animal.touches % 3 === 2) {
    animal.looked = clock;
    burst(world, animal.x + 38 * direction, animal.y - 63, 8, '#ffdb88');
    senses.hint(`${spec.name} leans in to say hello.`);
  }
  // The counter has just been raised, so touches 3, 6 and 9 bring it closer, while 2, 5 and 8 lean
  // in. An animal with feed or crossing set keeps its route, and setRoute ignores a null from
  // landNear.
  if (animal.touches % 3 === 0 && !animal.feed && !animal.crossing) setRoute(animal, landNear(animal.x + 73 * direction, animal.y + 22, 32));
}
