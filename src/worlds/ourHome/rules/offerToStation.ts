/*
 * Decides what a fixed place in the house does with an item let go over it. offerToStation sends
 * stores to their own rule and looks up other places in a table, where small builders such as
 * only, basin and bath fit shared rules to a key. Each offer answers whether it took the item, and
 * places with no entry refuse.
 */
import type { Point } from '../../../lib/page/touch';
import { putAt, type Home, type Item } from '../home';
import { isAlive, isOf } from '../kinds';
import { stationAt, type StationKey } from '../stations';
import { isStore } from '../stores';
import { offerToBath, rinse, sitOnToilet, type Basin } from './bathing';
import { putToBed } from './bedtime';
import { offerToBlender } from './blending';
import { chop } from './chopping';
import { heat, offerToHob } from './cooking';
import { honeyPortion } from './eating';
import { feedBirds, fillCan, offerToFlowers, putInVase, takeHoney, water } from './gardening';
import { addPowder, hangUp, offerToIroningBoard, offerToWasher } from './laundry';
import { hideMouse, layInDogBed, lureMouse } from './pets';
import { changeChannel, layBlocks } from './playing';
import { offerToTable, sitInKitchen, sitOnSofa } from './seating';
import { putAtSpot } from './spots';
import { offerToStore } from './storing';
import { offerToBasin } from './washingUp';

/** Answers whether the station takes what is let go over it at a point of the house. */
type Offer = (home: Home, item: Item, at: Point) => boolean;

/**
 * Narrows an offer to one kind, so the wrapped rule need not check it again.
 */
const only =
  (kind: Item['kind'], take: Offer): Offer =>
  (home, item, at) =>
    item.kind === kind && take(home, item, at);

const basin =
  (key: Basin): Offer =>
  (home, item) => {
    if (isOf('people', item)) return rinse(home, item, key);
    const { x, y, width } = stationAt(key);
    // The can is filled under the middle of the basin: at x = 1000 and width 80 that is 1040, and
    // 48 below its top.
    return item.kind === 'can' ? fillCan(home, item, x + width / 2, y + 48) : offerToBasin(home, item, key);
  };

const diningChair =
  (key: StationKey): Offer =>
  (home, item, at) =>
    offerToTable(home, item, at, key);

const bath =
  (place: 'bath' | 'shower' | 'tap'): Offer =>
  (home, item, { x }) =>
    offerToBath(home, item, x, place);

function offerToOven(home: Home, item: Item) {
  if (!isOf('food', item) || item.kind === 'smoothie' || item.kind === 'milk') return false;
  home.state.ovenOpen = true;
  // Putting food in stops a running oven, and it has to be switched on again. The flag is cleared
  // before heat is called, so that heat meets an oven that is off.
  home.state.ovenRun = false;
  heat(home, 'oven');
  putAtSpot(home, item, 'oven');
  home.sound('dishes', 0.48);
  return true;
}

function offerToBed(home: Home, item: Item) {
  // People are handled first, since they are put to bed by a rule of its own; of things, the bed
  // takes a book, a bear or a towel.
  if (isOf('people', item)) return putToBed(home, item);
  if (item.kind !== 'book' && item.kind !== 'bear' && item.kind !== 'towel') return false;
  const { x, y } = stationAt('bed');
  putAt(home, item, x + 85, y + 67);
  return true;
}

function offerToKitchenTable(home: Home, item: Item) {
  if (isOf('people', item)) return sitInKitchen(home, item);
  // Comes after the people, who may sit here, and keeps animals off the table.
  if (isAlive(item)) return false;
  putAtSpot(home, item, 'table');
  return true;
}

function offerToRail(home: Home, item: Item) {
  putAtSpot(home, item, 'rail');
  return true;
}

const offers: Partial<Record<StationKey, Offer>> = {
  waterbarrel: only('can', (home, can) => {
    const { x, y, width } = stationAt('waterbarrel');
    return fillCan(home, can, x + width / 2, y + 48);
  }),
  patch: (home, item) => water(home, item, 'patch'),
  vine: (home, item) => water(home, item, 'vine'),
  birdfeeder: only('birdseed', feedBirds),
  // The portion is passed as a function, so it is not fetched before takeHoney asks for it.
  hive: (home, item) => takeHoney(home, item, () => honeyPortion(home)),
  flowerbed: offerToFlowers,

  sink: basin('sink'),
  board: chop,
  // The hob's own x goes along, so the rule can tell where on it the item was let go.
  hob: (home, item, { x }) => offerToHob(home, item, x, stationAt('hob').x),
  oven: offerToOven,
  blender: offerToBlender,
  table: offerToKitchenTable,
  chair: (home, item) => isOf('people', item) && sitInKitchen(home, item),

  bed: offerToBed,

  bath: bath('bath'),
  shower: bath('shower'),
  tap: bath('tap'),
  basin: basin('basin'),
  rail: only('towel', offerToRail),
  toilet: only('person', sitOnToilet),

  washer: offerToWasher,
  washbutton: offerToWasher,
  detergenttray: addPowder,
  line: hangUp,
  ironboard: (home, item, { x }) => offerToIroningBoard(home, item, x),

  dinetable: offerToTable,
  seat0: diningChair('seat0'),
  seat1: diningChair('seat1'),
  seat2: diningChair('seat2'),
  seat3: diningChair('seat3'),

  tv: only('remote', changeChannel),
  sofa: (home, item, { x }) => isAlive(item) && sitOnSofa(home, item, x),
  dogbed: only('dog', layInDogBed),
  // The mouse goes in, cheese draws it out, and anything else gets false.
  mousehole: (home, item) => (item.kind === 'mouse' ? hideMouse(home, item) : item.kind === 'cheese' && lureMouse(home, item)),

  playrug: only('blocks', (home, blocks, { x }) => layBlocks(home, blocks, x)),
  flowershelf: only('bouquet', putInVase),
};

export function offerToStation(home: Home, item: Item, key: StationKey, at: Point) {
  // The detergent drawer is left out here so that powder reaches addPowder, which sets the dose,
  // instead of being stored away.
  if (isStore(key) && key !== 'detergenttray') return offerToStore(home, item, key);
  return offers[key]?.(home, item, at) ?? false;
}

