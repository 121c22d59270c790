/*
 * Gives the dog and the mouse their answers to being fed, called, put to bed or sent after the
 * ball. Moves go through putAt or carryTo, and a feeding, a call or a finished fetch ends in
 * react, which sets two flags and clears them again through a named timer on home.clock. A fetch
 * is a row of eight such timers, and stopFetching depends on their names to break it off.
 */
import { clamp } from '../../../lib/clamp';
import { carryTo, putAt, type Home, type Item } from '../home';
import { originOf, roomAt } from '../rooms';
import { stationAt } from '../stations';
import { sendBack } from './effects';

/**
 * The last number marks the end of a fetch, so the name 'fetch-8' in stopFetching has to match the
 * length of this list.
 */
const steps = [1, 2, 3, 4, 5, 6, 7, 8];

export function react(home: Home, pet: Item) {
  Object.assign(pet, { happy: true, scamper: true });
  home.sound(pet.kind === 'dog' ? 'bark' : 'squeak', 0.54);
  // The pet's id in the name gives each pet its own timer.
  home.clock.later(`pet-${pet.id}`, 850, () => Object.assign(pet, { happy: false, scamper: false }));
}

const likes = {
  mouse: ({ kind }: Item) => kind === 'cheese' || kind === 'bread' || kind === 'berries',
  dog: ({ kind, prep }: Item) => kind === 'carrot' || (kind === 'roast' && prep === 'cooked'),
};

export function feedPet(home: Home, pet: Item, food: Item) {
  // The cast holds for a dog or a mouse only: another kind has no entry in likes, and calling it
  // throws. A raw roast is refused by the dog, a cooked one is eaten.
  if (food.prep === 'burnt' || !likes[pet.kind as 'dog' | 'mouse'](food)) return false;
  food.in = 'eaten';
  react(home, pet);
  home.sound('eat', 0.38);
  home.clock.later(`return-${food.id}`, 1600, () => sendBack(home, food));
  return true;
}

/** The dog runs after the ball and brings it up in its mouth. */
export function fetch(home: Home, dog: Item, ball: Item) {
  const { x: left, y: top } = originOf(roomAt(dog.x, dog.y));
  // The ball comes down 427 below the top of the dog's room, between 58 and 843 from its left
  // edge, so a ball at 900 across lands at 843.
  putAt(home, ball, clamp(ball.x, left + 58, left + 843), top + 427);
  putAt(home, dog, dog.x, dog.y);
  home.sound('ballbounce', 0.55);
  // Read after both putAt calls, because the run goes between the places where they leave the two.
  // Each step counts from this fixed start and not from the step before.
  const [from, to] = [{ x: dog.x, y: dog.y }, { x: ball.x, y: ball.y }];
  dog.scamper = true;
  for (const step of steps) {
    home.clock.later(`fetch-${step}`, 85 * step, () => {
      // Step 2 of 8 gives 0.25: from 100 towards 500 the dog is then at 200.
      const part = step / steps.length;
      carryTo(home, dog, from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part);
      if (step < steps.length) return;
      carryTo(home, ball, dog.x - 29, dog.y - 13);
      react(home, dog);
    });
  }
}

/** A hand on the dog or the ball ends the run where it is. */
export function stopFetching(home: Home) {
  // While the last step still waits, the run is not over. Without this test a dog that scampers
  // from react would be stilled too.
  if (!home.clock.waitsFor('fetch-8')) return;
  for (const step of steps) home.clock.cancel(`fetch-${step}`);
  for (const pet of home.items) if (pet.kind === 'dog') pet.scamper = false;
}

export function layInDogBed(home: Home, dog: Item) {
  const { x, y } = stationAt('dogbed');
  putAt(home, dog, x + 65, y + 33, 'dogbed');
  dog.pose = 'rest';
  home.sound('cloth', 0.5);
  return true;
}

export function hideMouse(home: Home, mouse: Item) {
  const { x, y } = stationAt('mousehole');
  putAt(home, mouse, x + 35, y + 50, 'mousehole');
  home.sound('squeak', 0.51);
  return true;
}

/**
 * Relies on a mouse being among the items; the callers use the result without a check.
 */
const mouseOf = (home: Home) => home.items.find(({ kind }) => kind === 'mouse')!;

export function callMouse(home: Home) {
  const { x, y } = originOf(6);
  putAt(home, mouseOf(home), x + 787, y + 414);
  react(home, mouseOf(home));
}

export function lureMouse(home: Home, cheese: Item) {
  const mouse = mouseOf(home);
  // Eating comes first, so refused food leaves the mouse where it is.
  if (!feedPet(home, mouse, cheese)) return false;
  const { x, y } = stationAt('mousehole');
  putAt(home, mouse, x + 12, y + 55);
  return true;
}

/**
 * Gives the first dog in the same room, however far off within it, or undefined.
 */
export const dogNear = (home: Home, { x, y }: Item) => home.items.find((item) => item.kind === 'dog' && roomAt(item.x, item.y) === roomAt(x, y));
