/*
 * Runs the garden: beds that grow, flowers, birds, chimes and the hive. Growth is kept as a stage
 * from 0 to 3 on the home's state, and reaching 3 is what makes a bed or the flowers ready to
 * pick. Picking sets the stage back to 0 and puts the produce into the hand as the selected thing.
 * Several steps finish by timer, and those that depend on a state look at it again before they
 * change it.
 */
import { contentsOf, itemNamed, putAt, type Home, type Item } from '../home';
import { originOf } from '../rooms';
import { stationAt } from '../stations';

type Bed = 'patch' | 'vine';
const { x: left, y: top } = originOf(0);

/** One stage more; what has shot up ripens by itself. */
function grow(home: Home, bed: Bed) {
  home.state[bed] = Math.min(3, home.state[bed] + 1);
  // From 0, the first watering gives 1 and the second 2, which turns to 3 after 1350 milliseconds.
  // A third watering may get there sooner, and a harvest may have set the bed to 0; the second
  // look at the stage keeps the timer from undoing either.
  if (home.state[bed] === 2) home.clock.later(`grow-${bed}`, 1350, () => void (home.state[bed] === 2 && (home.state[bed] = 3)));
}

export function water(home: Home, can: Item, bed: Bed) {
  if (can.kind !== 'can' || !can.full) return false;
  can.full = false;
  grow(home, bed);
  const { x, y, width } = stationAt(bed);
  home.puff(x + width / 2, y + 40);
  home.sound('watercan', 0.54);
  return true;
}

const harvests = { patch: ['harvest-carrot', 268, 375], vine: ['harvest-tomato', 527, 361] } as const;

export function harvest(home: Home, bed: Bed) {
  const [id, x, y] = harvests[bed];
  home.puff(left + x, top + y - 20, 'leaves');
  const produce = itemNamed(home, id)!;
  // There is one carrot and one tomato to harvest, so a ripe bed gives nothing until the last one
  // is back in the ground. The leaves rustle all the same.
  if (home.state[bed] < 3 || produce.in !== 'ground') return;
  home.state[bed] = 0;
  produce.prep = 'whole';
  putAt(home, produce, left + x, top + y);
  home.selected = produce;
  home.sound('dig', 0.48);
}

export function turnSprinkler(home: Home) {
  const { state } = home;
  state.sprinkler = !state.sprinkler;
  // Growth comes with turning it on; turning it off changes nothing else.
  if (!state.sprinkler) return;
  grow(home, 'patch');
  grow(home, 'vine');
  if (state.flowerStage === 2) state.flowerStage = 3;
}

/** Dug with the trowel, sown, and watered until it blooms. */
export function offerToFlowers(home: Home, item: Item) {
  const { state } = home;
  const stage = { trowel: 1, seeds: 2, can: 3 }[item.kind as 'trowel'] as number | undefined;
  // Each tool needs the stage before its own: seeds want 1, the can wants 2 and water in it. Any
  // other item has no stage and is refused.
  if (!stage || state.flowerStage < stage - 1 || (item.kind === 'can' && !item.full)) return false;
  // Digging again does not set the flowers back: with the trowel at stage 2 they stay at 2.
  state.flowerStage = Math.max(stage, state.flowerStage);
  if (item.kind === 'can') item.full = false;
  home.sound(item.kind === 'trowel' ? 'dig' : item.kind === 'seeds' ? 'grain' : 'watercan');
  return true;
}

export function pickFlowers(home: Home) {
  const flowers = itemNamed(home, 'flowers')!;
  const blooms = home.state.flowerStage === 3 && flowers.in === 'ground';
  home.sound(blooms ? 'cloth' : 'dig', blooms ? 0.47 : 0.45);
  if (!blooms) return;
  home.state.flowerStage = 0;
  putAt(home, flowers, left + 403, top + 393);
  home.selected = flowers;
}

export function putInVase(home: Home, flowers: Item) {
  const { x, y } = stationAt('flowershelf');
  putAt(home, flowers, x + 74, y + 29, 'flowershelf');
  home.sound('cloth', 0.45);
  return true;
}

/** Touched in their vase, the flowers go back to grow anew. */
export function returnFlowers(home: Home, flowers: Item) {
  if (flowers.in !== 'flowershelf') return;
  home.clock.later('flowers-return', 2400, () => {
    // The flowers may have been taken out of the vase during the wait, and are then left where
    // they are.
    if (flowers.in !== 'flowershelf') return;
    putAt(home, flowers, flowers.home.x, flowers.home.y, 'ground');
    // Back in the ground they count as sown, so one more watering brings them to bloom.
    home.state.flowerStage = 2;
  });
}

export function fillCan(home: Home, can: Item, x: number, y: number) {
  can.full = true;
  home.puff(x, y);
  home.sound('sink', 0.52);
  return true;
}

export const tapBarrel = (home: Home) => void fillCan(home, itemNamed(home, 'can')!, left + 137, top + 313);

export function feedBirds(home: Home) {
  home.state.fedBird = true;
  home.sound('grain');
  home.clock.later('birdsong', 580, () => home.sound('birds', 0.72));
  return true;
}

export function ringChimes(home: Home) {
  home.state.chimes = true;
  home.sound('chimemobile', 0.68);
  home.clock.later('chime-swing', 2300, () => void (home.state.chimes = false));
}

export function stirBees(home: Home) {
  home.state.hive = true;
  home.clock.later('hive-sound', 5000, () => void (home.state.hive = false));
}

/** A honey pot is filled; a pot and a jar get a portion. */
export function takeHoney(home: Home, vessel: Item, portionFor: () => Item) {
  const takesPortion = vessel.kind === 'pot' || vessel.kind === 'jar';
  if (!takesPortion && vessel.kind !== 'honeyPot') return false;
  // A pot or a jar must be empty, as the portion lies in it as an item; a honey pot just becomes
  // full.
  if (!home.state.honeyReady || vessel.full || (takesPortion && contentsOf(home, vessel.id).length)) return false;
  const { x, y } = stationAt('hive');
  putAt(home, vessel, x + 60, y + 131);
  vessel.full = true;
  // The portion is asked for after the checks, so a refusal uses none, and after the vessel has
  // moved, since it is placed by the vessel's new position.
  if (takesPortion) putAt(home, portionFor(), vessel.x, vessel.y - 8, vessel.id);
  home.state.hive = true;
  home.state.honeyReady = false;
  home.puff(vessel.x, vessel.y - 30, 'crumbs');
  home.sound('pour', 0.52);
  home.clock.later('honey-refill', 5600, () => Object.assign(home.state, { honeyReady: true, hive: false }));
  return true;
}
