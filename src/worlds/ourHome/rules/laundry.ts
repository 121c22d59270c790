/*
 * Takes clothes through washing, drying and ironing. Washer, drawer and wash timer share the
 * house's state: washRun locks door and drawer, dose remembers the powder, and washRemaining holds
 * what a pause has left over. The offer functions answer false when they refuse a thing, so that
 * the caller can try something else.
 */
import { clamp } from '../../../lib/clamp';
import { contentsOf, putAt, type Home, type Item } from '../home';
import { isOf } from '../kinds';
import { stationAt } from '../stations';
import { sendBack, sparkle } from './effects';
import { putAtSpot } from './spots';

/** Starts the wash, pauses it, or goes on with it. */
export function pressWash(home: Home) {
  const { state, clock } = home;
  if (state.washRun) {
    state.washRun = false;
    // Read the time left before cancelling the timer. At least 100 is kept, because 0 would mean a
    // fresh wash of 5700 when it goes on; paused after 2000, it keeps 3700.
    state.washRemaining = Math.max(100, clock.left('wash'));
    clock.cancel('wash');
  } else if (!contentsOf(home, 'washer').length) {
    state.washerOpen = true;
    home.sound('door');
  } else {
    state.washerOpen = state.detergenttray = false;
    state.washRun = true;
    home.sound('door', 0.4);
    clock.later('wash', state.washRemaining || 5700, () => endWash(home));
  }
}

function endWash(home: Home) {
  const { state } = home;
  for (const item of contentsOf(home, 'washer')) {
    // Without a dose the dirt stays, yet everything still comes out wet and crumpled.
    if (state.dose) item.dirty = false;
    Object.assign(item, { wet: true, pressed: false, wrinkled: true });
    sparkle(home, item);
  }
  // The powder is used up, and washRemaining at 0 makes the next wash a full one.
  Object.assign(state, { washRun: false, washRemaining: 0, washerOpen: true, dose: false });
  home.sound('glass', 0.45);
}

export function turnWasherDoor(home: Home) {
  if (home.state.washRun) return;
  home.state.washerOpen = !home.state.washerOpen;
  home.sound('door', 0.55);
}

export function turnDetergentDrawer(home: Home) {
  if (home.state.washRun) return;
  home.state.detergenttray = !home.state.detergenttray;
  home.sound('woodslide', 0.48);
}

const isPowder = ({ kind }: Item) => kind === 'detergent' || kind === 'flakes';

export function addPowder(home: Home, powder: Item) {
  if (!isPowder(powder) || home.state.washRun) return false;
  home.state.detergenttray = home.state.dose = true;
  const { x, y } = stationAt('detergenttray');
  home.puff(x + 26, y + 10, 'bubbles');
  home.sound('grain', 0.7);
  sendBack(home, powder);
  return true;
}

export function offerToWasher(home: Home, item: Item) {
  if (isPowder(item)) return addPowder(home, item);
  if (!isOf('clothes', item) || home.state.washRun) return false;
  home.state.washerOpen = true;
  putAtSpot(home, item, 'washer');
  home.sound('door', 0.56);
  return true;
}

/** Wet things dry, but only as long as they hang there. */
function dryOnLine(home: Home, item: Item, milliseconds: number) {
  if (!item.wet) return;
  home.clock.later(`dry-${item.id}`, milliseconds, () => {
    // Taking clothes down does not cancel the timer, so their place is checked when it runs out.
    if (item.in !== 'line') return;
    item.wet = false;
    sparkle(home, item);
  });
}

export function hangUp(home: Home, item: Item) {
  if (!isOf('clothes', item)) return false;
  putAtSpot(home, item, 'line');
  dryOnLine(home, item, 3000);
  return true;
}

export function pegOn(home: Home, peg: Item, clothes: Item) {
  if (clothes.in !== 'line') return false;
  putAt(home, peg, clothes.x + 8, clothes.y - 27, clothes.id);
  home.sound('switch', 0.36);
  dryOnLine(home, clothes, 1450);
  return true;
}

/** Clothes lie on the board, the iron stands there. */
export function offerToIroningBoard(home: Home, item: Item, atX: number) {
  const isIron = item.kind === 'iron';
  if (!isIron && !isOf('clothes', item)) return false;
  const { x, y } = stationAt('ironboard');
  // Clothes belong to the board, where the iron looks for them; the iron itself belongs to
  // nothing. With the board at x = 1000, a drop at 900 is moved to 1024 and one at 1300 to 1193.
  putAt(home, item, clamp(atX, x + 24, x + 193), y + (isIron ? 5 : 12), isIron ? undefined : 'ironboard');
  // Pressed clothes stay smooth, others crumple.
  if (!isIron) item.wrinkled = !item.pressed;
  home.sound('cloth', 0.37);
  return true;
}

export function restIron(home: Home, iron: Item, clothes: Item) {
  if (clothes.in !== 'ironboard') return false;
  putAt(home, iron, clothes.x + 12, clothes.y - 2);
  return true;
}

