/*
 * Moves food between landmarks, the child's bag, the ground and the dinosaurs. The bag holds one
 * food, world.held, and changes through bag() so that the controls follow. dropFood turns it into
 * a morsel and then looks for an eater, who eats at once if close or gets a route and the morsel
 * as its feed. Whoever gets to a morsel eats it through eatMorsel.
 */
import { FOODS, isGreen, type Food } from '../foods';
import { distance, nearest, type Point } from '../land/bounds';
import type { SoundKind } from '../sounds/kinds';
import { face, type Animal, type Morsel } from './animal';
import { landNear, setRoute } from './routes';
import { addUpTo, type World } from './world';

const deinocheirus = 43;

/**
 * A plant eater takes any green food, not just its own. One species also takes greens whatever its
 * own food is.
 */
export const likesFood = ({ spec }: Animal, food: Food) => spec.food === food || (isGreen(food) && (isGreen(spec.food) || spec.index === deinocheirus));

const picked: Readonly<Record<Food, SoundKind>> = {
  fern: 'fernLeaf', frond: 'fan', canopy: 'fan', shoot: 'reed', seed: 'seedRattle', fish: 'fin', beetle: 'eggshell', meat: 'food',
};

function bag(world: World, food: Food | undefined) {
  world.held = food;
  world.senses.changed();
}

export function getFood(world: World, food: Food) {
  bag(world, food);
  world.senses.sound(picked[food]);
  world.senses.hint(`Found ${FOODS[food].name}. Tap a dinosaur or set the food on the ground.`);
}

/**
 * The morsel is marked, not removed from the list here. The time in ate is what makes the dinosaur
 * chew when it is drawn.
 */
export function eatMorsel(world: World, animal: Animal, morsel: Morsel) {
  morsel.eaten = true;
  animal.meal = morsel;
  animal.ate = world.clock;
  animal.wait = 1.8;
  world.senses.sound('eat', animal.spec.index);
  world.senses.hint(`${animal.spec.name} is munching ${FOODS[morsel.food].name}.`);
}

/**
 * face() sets the side and a rough heading, which the true angle then replaces, so the order
 * matters. Depth is stretched by 1 / 0.66: a point 30 to the right and 19.8 down counts as 30 by
 * 30, an eighth of a turn.
 */
export function turnTo(animal: Animal, point: Point) {
  face(animal, point.x >= animal.x ? 1 : -1);
  animal.heading = Math.atan2((point.y - animal.y) / 0.66, point.x - animal.x);
}

/** Puts the held food down, and whoever likes it and is near comes to eat. */
export function dropFood(world: World, point: Point, wanted?: Animal) {
  const { held: food, senses, clock } = world;
  if (!food) return;
  // Until a dry spot is found nothing has changed, so the child keeps the food.
  const spot = landNear(point.x, point.y, 56);
  if (!spot) return senses.hint('Put the food on dry land.');
  const morsel: Morsel = { ...spot, food, since: clock, eaten: false };
  addUpTo(18, world.morsels, morsel);
  bag(world, undefined);

  // A wanted dinosaur takes the place of the nearest one, but must still like the food and be
  // within 260.
  const eater = wanted ?? nearest(world.near.animals, morsel, (animal) => likesFood(animal, food) && !animal.crossing);
  const placed = () => senses.hint(`You placed ${FOODS[food].name} on the ground.`);
  const away = eater ? distance(eater, morsel) : Infinity;
  if (!eater || !likesFood(eater, food) || away > 260) return placed();
  if (away < 50) {
    turnTo(eater, morsel);
    return eatMorsel(world, eater, morsel);
  }
  // The walk ends about 36 short of the food, on the eater's side: from 180 away, 36 / 180 = 0.2
  // of the way back. Without a route the food just stays on the ground.
  const before = 36 / away;
  if (!setRoute(eater, landNear(morsel.x + (eater.x - morsel.x) * before, morsel.y + (eater.y - morsel.y) * before, 38))) return placed();
  eater.feed = morsel;
  eater.thirst = undefined;
  senses.hint(`${eater.spec.name} is coming to eat.`);
}

/** The bag's button: before the dinosaur that is meant, or where the child looks. */
export function putDown(world: World) {
  const { eye, selected, near } = world;
  // The selected one counts within 235 of the view's centre, otherwise the nearest within 300. The
  // food goes 62 in front of it, on the side it faces.
  const animal = selected && distance(selected, eye) <= 235 ? selected : nearest(near.animals, eye);
  if (animal && distance(animal, eye) <= 300) dropFood(world, { x: animal.x + 62 * animal.direction, y: animal.y + 14 });
  else dropFood(world, { x: eye.x, y: eye.y });
}

export function pickUp(world: World, morsel: Morsel) {
  world.morsels = world.morsels.filter((other) => other !== morsel);
  getFood(world, morsel.food);
}
