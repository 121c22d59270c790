/*
 * Lays people in the bed, gets them up again and keeps the quilt in step with them. The quilt is
 * one flag on the home, while covered belongs to the person, so the two are changed together.
 * Getting up goes through getUp, which uncovers the person before wake asks who still needs the
 * quilt.
 */
import { contentsOf, putAt, type Home, type Item } from '../home';
import { originOf } from '../rooms';
import { stationAt } from '../stations';
import { hugOn } from './hugging';
import { scaleOfPerson } from './seating';

export const sleepers = (home: Home) => contentsOf(home, 'bed');

/** The quilt lies on the bed as long as it covers someone. */
export const restQuilt = (home: Home) => void (home.state.quilt = sleepers(home).some(({ covered }) => covered));

export function putToBed(home: Home, person: Item) {
  const others = sleepers(home).filter((other) => other !== person);
  if (others.length > 1) return false;
  const { x, y } = stationAt('bed');
  // The free half, whichever of two has got up.
  const isBehind = others.some((other) => other.y === y + 65);
  // The first sleeper lies at y + 65, the second at y + 84 and 70 further right. Once the first
  // has got up, the next one gets y + 65 again, so both lines must use the same 65.
  putAt(home, person, x + 54 + 114 * scaleOfPerson(person) + (isBehind ? 70 : 0), y + (isBehind ? 84 : 65), 'bed');
  Object.assign(person, { pose: 'sleep', covered: true });
  hugOn(home, person);
  home.state.quilt = true;
  home.puff(person.x - 90, person.y - 40, 'hearts');
  home.sound('cloth', 0.46);
  return true;
}

/** On or off, with everyone who lies under it. */
export function turnQuilt(home: Home) {
  home.state.quilt = !home.state.quilt;
  for (const person of sleepers(home)) person.covered = home.state.quilt;
  home.sound('cloth', 0.47);
}

function getUp(home: Home, person: Item, x: number, y: number) {
  const origin = originOf(2);
  putAt(home, person, origin.x + x, origin.y + y);
  hugOn(home, person);
  person.covered = false;
}

const isOdd = ({ family = 0 }: Item) => family % 2 === 1;

export function ringAlarm(home: Home) {
  home.state.quilt = false;
  for (const person of sleepers(home)) getUp(home, person, isOdd(person) ? 517 : 460, 434);
  home.sound('glass', 0.65);
}

export function wake(home: Home, person: Item) {
  getUp(home, person, isOdd(person) ? 422 : 370, 429);
  restQuilt(home);
}
