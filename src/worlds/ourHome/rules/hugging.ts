import { carryTo, contentsOf, putAt, type Home, type Item } from '../home';
import { scaleOfPerson } from './seating';

/** In their arms, or on the quilt over whoever lies in bed. */
function lapOf(person: Item) {
  const { x, y, pose } = person;
  return pose === 'sleep' ? { x: x - 50 * scaleOfPerson(person), y: y + 2 } : { x: x + 25, y: y - 46 };
}

/** It stays with them wherever they go. */
export function hug(home: Home, person: Item, item: Item) {
  const { x, y } = lapOf(person);
  putAt(home, item, x, y, person.id);
}

/** Someone has lain down or got up with what they hug. */
export function hugOn(home: Home, person: Item) {
  const { x, y } = lapOf(person);
  for (const item of contentsOf(home, person.id)) carryTo(home, item, x, y);
}
