/*
 * Feeds people from the hand, a plate, a spoon or the honey pot, and lets them drink. The ways of
 * feeding a person meet in eat, which marks the food as eaten at once and leaves the rest to
 * timers: the sound of the taste, the pose afterwards and the food's return. Honey comes in
 * portions, which are used again once they have been eaten and sent back.
 */
import { addItem, carryTo, contentsOf, putAt, type Home, type Item } from '../home';
import { isOf } from '../kinds';
import { originOf } from '../rooms';
import { restQuilt } from './bedtime';
import { isChair } from './diningTable';
import { sendBack, sparkle } from './effects';
import { feedPet } from './pets';
import { scaleOfPerson } from './seating';

/** What a person goes on with after a bite. */
function poseAfter({ in: inside, seated }: Item): Item['pose'] {
  if (inside === 'bed') return 'sleep';
  if (inside === 'bath' || inside === 'toilet') return inside;
  return seated ? 'sit' : 'stand';
}

export function eat(home: Home, person: Item, food: Item) {
  const isDone = food.prep === 'cooked' || food.prep === 'burnt';
  // Fish and roast must be cooked or burnt first; other food is eaten raw too.
  if (!isOf('food', food) || ((food.kind === 'fish' || food.kind === 'roast') && !isDone)) return false;
  const burnt = food.prep === 'burnt';
  Object.assign(person, { taste: burnt ? 'bad' : 'good', bite: food.kind, covered: false, pose: 'eat' });
  restQuilt(home);
  food.in = 'eaten';
  home.sound(food.kind === 'milk' || food.kind === 'smoothie' ? 'pour' : 'eat', 0.66);
  home.puff(person.x, person.y - 80 * scaleOfPerson(person), burnt ? 'smoke' : 'crumbs');
  home.clock.later(`taste-${person.id}`, 420, () => home.sound(burnt ? 'yuck' : 'yum', 0.59));
  home.clock.later(`eat-${person.id}`, 1280, () => {
    person.taste = '';
    // Whoever was picked up or moved on during the bite has another pose by now, and keeps it.
    if (person.pose !== 'eat') return;
    person.pose = poseAfter(person);
    // Someone who ate in bed was uncovered for it, and lies under the quilt again.
    person.covered = person.pose === 'sleep';
    restQuilt(home);
  });
  home.clock.later(`return-${food.id}`, 1900, () => sendBack(home, food));
  return true;
}

const foodOn = (home: Home, holder: Item) => contentsOf(home, holder.id).find((item) => isOf('food', item));

/** The first food on the plate is eaten; at the dining table the plate stays before who ate. */
export function serve(home: Home, plate: Item, eater: Item) {
  const food = foodOn(home, plate);
  // Eating comes before the plate is touched, so a refused bite leaves it clean and in its place.
  if (!food || !(isOf('people', eater) ? eat(home, eater, food) : feedPet(home, eater, food))) return false;
  Object.assign(plate, { dirty: true, sudsy: false });
  if (isChair(eater.in)) putAt(home, plate, eater.x, originOf(5).y + 323, 'dinetable');
  home.sound('dishes', 0.3);
  return true;
}

function setOn(home: Home, plate: Item, food: Item) {
  putAt(home, food, plate.x, plate.y - 9, plate.id);
}

export function offerToPlate(home: Home, item: Item, plate: Item) {
  const isEmpty = !contentsOf(home, plate.id).length;
  if (!isEmpty) return false;
  if (item.kind === 'honeyPot') return pourHoney(home, item, (portion) => setOn(home, plate, portion));
  if (!isOf('food', item)) return false;
  setOn(home, plate, item);
  home.sound('dishes', 0.46);
  return true;
}

/** Someone has eaten the last one, or it is the first of its kind. */
export function honeyPortion(home: Home) {
  // Goes by firstKind, as blending may have changed the kind. A portion still waiting for its
  // return is passed over, or that timer would take it away from its new place.
  const free = home.items.find((item) => item.firstKind === 'honey' && item.in === 'eaten' && !home.clock.waitsFor(`return-${item.id}`));
  // The count serves as the next number: with two portions about, the new one is honey-2.
  const number = home.items.filter((item) => item.firstKind === 'honey').length;
  return free ?? addItem(home, `honey-${number}`, 'honey', 0, 754, 383, { in: 'eaten' });
}

function pourHoney(home: Home, pot: Item, onto: (portion: Item) => void) {
  // An empty pot is refused before a portion is fetched, so none is made for nothing.
  if (!pot.full) return false;
  pot.full = false;
  onto(honeyPortion(home));
  home.sound('pour', 0.46);
  return true;
}

export const feedHoney = (home: Home, pot: Item, person: Item) =>
  pourHoney(home, pot, (portion) => {
    carryTo(home, portion, person.x, person.y);
    eat(home, person, portion);
  });

/** With a spoon or a ladle: whatever lies in it. */
export function feedFrom(home: Home, spoon: Item, person: Item) {
  const food = foodOn(home, spoon);
  return !!food && eat(home, person, food);
}

export function drink(home: Home, cup: Item, person: Item) {
  if (!cup.full) return false;
  cup.full = false;
  sparkle(home, person);
  home.sound('pour');
  return true;
}
