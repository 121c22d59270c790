/*
 * Holds the rules of the bathroom: water and tub, washing, rinsing at a basin and the toilet.
 * Water that starts to run fills the tub and bathes whoever sits in it, and whoever gets into a
 * tub with water is bathed at once. The offering functions answer false when they do not take the
 * thing, and have changed nothing by then. Rinsing and flushing set a flag that a later call of
 * the clock takes back.
 */
import { clamp } from '../../../lib/clamp';
import { contentsOf, putAt, type Home, type Item } from '../home';
import { isOf } from '../kinds';
import { originOf } from '../rooms';
import { stationAt } from '../stations';
import { undress } from './dressing';
import { sparkle } from './effects';
import { scaleOfPerson } from './seating';

type Water = 'tap' | 'shower';
export type Basin = 'sink' | 'basin';
/**
 * Room 3 is in the third column upstairs, so left is 1800 and top is -500; the offsets below count
 * from there.
 */
const { x: left, y: top } = originOf(3);

const bathers = (home: Home) => contentsOf(home, 'bath').filter((item) => isOf('people', item));

function bathe(home: Home, person: Item) {
  // Someone with nothing to take off yields no clothes, and is bathed all the same.
  const clothes = undress(home, person, 'hamper');
  if (clothes) clothes.dirty = true;
  Object.assign(person, { wrapped: true, hair: 'wet', soapy: false });
  home.puff(person.x, person.y - 60);
  sparkle(home, person);
}

function runWater(home: Home, water: Water) {
  home.state[water] = true;
  home.state.tubLevel = 1;
  for (const person of bathers(home)) bathe(home, person);
}

export function turnWater(home: Home, water: Water) {
  // Turning a tap off leaves the tub full; turnDrain empties it.
  if (home.state[water]) home.state[water] = false;
  else runWater(home, water);
}

/** Fills the tub, or lets the water out. */
export function turnDrain(home: Home) {
  const { state } = home;
  state.tubLevel = state.tubLevel ? 0 : 1;
  // Letting the water out also stops both taps, so none runs into an empty tub.
  if (!state.tubLevel) state.tap = state.shower = false;
  home.puff(left + 275, top + 300);
  home.sound('sink', 0.52);
}

function getIn(home: Home, person: Item, place: 'bath' | Water) {
  // The person is left out of the count, so someone already bathing can be set down again, while a
  // third bather is refused.
  const others = bathers(home).filter((other) => other !== person);
  if (others.length > 1) return false;
  // The places are at 2015 and 2110. The second is taken just when another bather sits exactly at
  // the first.
  putAt(home, person, left + (others.some((other) => other.x === left + 215) ? 310 : 215), top + 367, 'bath');
  Object.assign(person, { pose: 'bath', wrapped: true });
  home.sound('shower', 0.43);
  const { tubLevel, tap, shower } = home.state;
  // The newcomer is already in the bath here, so runWater bathes them along with the other.
  // Calling it before putAt would leave them dry.
  if (place !== 'bath' && !home.state[place]) runWater(home, place);
  else if (tubLevel || tap || shower) bathe(home, person);
  return true;
}

export function offerToBath(home: Home, item: Item, atX: number, place: 'bath' | Water) {
  if (isOf('people', item)) return getIn(home, item, place);
  if (item.kind === 'can') {
    item.full = true;
    home.sound('sink', 0.45);
    return true;
  }
  if (item.kind === 'soap') {
    // Soap lathers all bathers at once and is not itself put into the tub.
    for (const person of bathers(home)) person.soapy = true;
    home.puff(left + 258, top + 293, 'bubbles');
    home.sound('shower', 0.4);
    return true;
  }
  if (item.kind !== 'duck' && !isOf('clothes', item)) return false;
  // Let go too far to one side, the thing still lands in the tub, between 1946 and 2185.
  putAt(home, item, clamp(atX, left + 146, left + 385), top + 305, 'bath');
  item.wet = true;
  sparkle(home, item);
  home.puff(item.x, item.y);
  home.sound('shower', 0.4);
  return true;
}

/** Someone rinses their mouth over the washbasin. */
export function rinse(home: Home, person: Item, key: Basin) {
  const { x, y, width } = stationAt(key);
  // Taller people are set lower by their scale: at 1 the offset is 149, at 0.8 about 131.
  putAt(home, person, x + 0.57 * width, y + 60 + 89 * scaleOfPerson(person), key);
  Object.assign(person, { rinsing: true, brushed: false, taste: '' });
  home.state[key] = true;
  home.puff(x + width / 2, y + 50);
  home.sound('rinse', 0.66);
  // The person's id in the key keeps the timers of two people rinsing apart.
  home.clock.later(`rinse-${person.id}`, 1700, () => {
    person.rinsing = false;
    sparkle(home, person);
  });
  return true;
}

const onToilet = (home: Home) => contentsOf(home, 'toilet')[0];

export function flush(home: Home) {
  const { state } = home;
  // A second flush within the 4250 milliseconds does nothing, not even a sound.
  if (state.flushing) return;
  state.toilet = state.flushing = true;
  home.sound('flush', 0.75);
  home.clock.later('flush', 4250, () => void (state.flushing = false));
}

export function tapToilet(home: Home) {
  // With someone seated a tap flushes and leaves the lid alone; on a free toilet it turns the open
  // state round.
  if (onToilet(home)) return flush(home);
  home.state.toilet = !home.state.toilet;
  home.sound('door', 0.3);
}

export function sitOnToilet(home: Home, person: Item) {
  const other = onToilet(home);
  // The one already sitting there may be set down again; anyone else is refused before anything
  // changes.
  if (other && other !== person) return false;
  const { x, y } = stationAt('toilet');
  putAt(home, person, x + 66, y + 87, 'toilet');
  person.pose = 'toilet';
  home.state.toilet = true;
  return true;
}

