/** What a hand does to the house, however it came: by a finger or a key. */
import type { Point } from '../../../lib/page/touch';
import { isHidden, type Home, type Item } from '../home';
import { isHeldTool, type Kind } from '../kinds';
import { stationAt, type StationKey } from '../stations';
import { wildAnimalAt } from '../wildlife';
import { deliver, leave, putBack, putDown, settle, targetsAt, type Target } from './carrying';
import { switchOn } from './heldTools';
import { tapItem } from './tapItem';
import { tapStation } from './tapStation';

export interface Touched {
  item?: Item;
  station?: StationKey;
}

const played: readonly (Kind | StationKey | undefined)[] = ['handdrum', 'duck', 'ball', 'plate', 'detergent', 'chimes', 'birdfeeder'];

/** The second of two quick taps is meant, too, where a tap makes music; elsewhere it would undo the first. */
export const isPlayed = ({ item, station }: Touched) => played.includes(item?.kind ?? station);

const targetOf = ({ item, station }: Touched): Target | undefined => item ?? (station && stationAt(station));

/** A thing that has vanished behind a door is no longer in hand. */
export function dropHidden(home: Home) {
  if (home.selected && isHidden(home, home.selected)) home.selected = undefined;
}

/** Sends the thing in hand to what was tapped; answers whether that was all the tap meant. */
function sendSelected(home: Home, item: Item, at: Point, touched: Touched, targets: readonly Target[]) {
  const origin = leave(home, item);
  if (deliver(home, item, { at, targets, origin, dropped: false })) return true;
  if (!targetOf(touched)) {
    putDown(home, item, at);
    home.selected = undefined;
    return true;
  }
  putBack(home, item, origin);
  return false;
}

function act(home: Home, { item, station }: Touched, at: Point) {
  if (item) return tapItem(home, item);
  if (station) return tapStation(home, station);
  home.selected = undefined;
  const animal = wildAnimalAt(at);
  if (!animal) return;
  home.greet(animal);
  // Wings, and paws in the earth.
  home.sound(animal.kind === 'pigeon' ? 'cloth' : 'dig', 0.45);
}

/** Picked up by one tap, a thing goes where the next one points. */
export function tap(home: Home, touched: Touched, at: Point, under: readonly Target[]) {
  dropHidden(home);
  const { selected } = home;
  const sent = selected && selected !== touched.item && sendSelected(home, selected, at, touched, targetsAt(home, selected, at, under));
  if (!sent) act(home, touched, at);
  dropHidden(home);
}

/** A key acts on exactly what has the focus. */
export function press(home: Home, touched: Touched) {
  dropHidden(home);
  const { selected } = home;
  const target = targetOf(touched)!;
  const sent = selected && selected !== touched.item && sendSelected(home, selected, { x: target.x, y: target.y }, touched, [target]);
  if (!sent && touched.item && isHeldTool(touched.item)) switchOn(home, touched.item);
  else if (!sent) act(home, touched, target);
  dropHidden(home);
}

export function drop(home: Home, item: Item, at: Point, under: readonly Target[], origin: ReturnType<typeof leave>) {
  deliver(home, item, { at, targets: targetsAt(home, item, at, under), origin, dropped: true });
  settle(home);
  dropHidden(home);
}
