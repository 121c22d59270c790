/*
 * Seats people and pets on the dining chairs, the sofa or the kitchen chair, and passes things
 * meant for the dining table on to putOnTable. All ways of sitting meet in sitDown, which places
 * the sitter and then sets its flag and pose. A refusal returns false before anything is changed,
 * so the item stays as it was.
 */
import { clamp } from '../../../lib/clamp';
import { contentsOf, putAt, type Home, type Item } from '../home';
import { dragSound, isAlive, isHeldTool, isOf } from '../kinds';
import { people } from '../people';
import { originOf } from '../rooms';
import { stationAt, type StationKey } from '../stations';
import { chairs, chairX, putOnTable } from './diningTable';

const { y: top } = originOf(5);

/**
 * A person without a family number takes the scale of the first entry in people.
 */
export const scaleOfPerson = (person: Item) => people[person.family ?? 0]!.scale;

function sitDown(home: Home, sitter: Item, x: number, y: number, place: StationKey) {
  putAt(home, sitter, x, y, place);
  sitter.seated = true;
  sitter.pose = 'sit';
}

/** On the chair that is offered, or else on the nearest free one. */
export function seat(home: Home, sitter: Item, atX: number, wanted?: StationKey) {
  // The sitter does not block its own chair, so it can be set down again where it already sits.
  const free = chairs.filter((chair) => contentsOf(home, chair).every((other) => other === sitter));
  const nearest = [...free].sort((one, other) => Math.abs(chairX(one) - atX) - Math.abs(chairX(other) - atX))[0];
  // A wanted chair that is taken falls back to the nearest free one; with no chair free both are
  // undefined and the seat is refused.
  const chair = free.find((key) => key === wanted) ?? nearest;
  if (!chair) return false;
  // People sit lower the larger they are: scale 1 gives 342 below the top of the room, scale 0.5
  // gives 317.5.
  const height = isOf('people', sitter) ? 293 + 49 * scaleOfPerson(sitter) : sitter.kind === 'dog' ? 297 : 296;
  sitDown(home, sitter, chairX(chair), top + height, chair);
  home.sound('woodslide', 0.35);
  return true;
}

/** People and pets sit down at it, things lie on it. */
export function offerToTable(home: Home, item: Item, at: { x: number; y: number }, wanted?: StationKey) {
  if (isAlive(item)) return seat(home, item, at.x, wanted);
  if (isHeldTool(item)) return false;
  putOnTable(home, item, at.x, at.y);
  home.sound(item.kind === 'plate' ? 'dishes' : dragSound(item), 0.42);
  return true;
}

/** Along the sofa, wherever there is a wish to sit. */
export function sitOnSofa(home: Home, sitter: Item, atX: number) {
  const { x, y } = stationAt('sofa');
  // Keeps the sitter off both ends of the sofa, which is 302 wide. Nobody is asked to make room,
  // so sitters may overlap.
  sitDown(home, sitter, clamp(atX, x + 48, x + 262), y + (isOf('people', sitter) ? 111 : 82), 'sofa');
  home.sound('cloth', 0.43);
  return true;
}

export function sitInKitchen(home: Home, person: Item) {
  if (contentsOf(home, 'chair').some((other) => other !== person)) return false;
  const { x, room } = stationAt('chair');
  // The height counts from the top of the room and not from the chair's own corner.
  sitDown(home, person, x + 32, originOf(room).y + 461, 'chair');
  return true;
}
