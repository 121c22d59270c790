/** Things that a finger takes along. All else lets it look around. */
import { clamp } from '../../../lib/clamp';
import type { Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { dropItem, pickUp } from './carrying';
import { dragHook, grabHook, hookAt } from './crane';
import { setDiscovery, slideTo } from './discoveries';
import { puff } from './effects';
import { ferryAt, ferrySpan } from './ferry';
import { anim, edit, keepsOff, state, type Harbor, type Heading } from './harbor';
import { itemOf, keep, type HarborItem } from './items';
import { takeApple } from './market';
import type { Touchable } from './touchables';
import { moveBridge } from './touching';
import { passable } from './updateBlock';

/**
 * What a finger does with one thing while it holds it. Without a drop, letting go leaves things as
 * the last move made them.
 */
interface Held {
  move(to: Point): void;
  drop?(): void;
  /** What hangs on the finger comes along when the map moves under it. */
  item?: string;
  /** A short pull that has already meant something. */
  isMeant?(): boolean;
}

export interface Drag extends Held {
  /** It was a tap after all: everything is as it was before. False when it can't be taken back. */
  undo(): boolean;
}

function dragFerry(harbor: Harbor, district: HarborDistrict): Held {
  let lastRing = -Infinity;
  return {
    move(to) {
      const { boatX, dir } = state(harbor, district);
      const bridge = district.bridge.x - district.x;
      const closed = anim(harbor, district).bridge < passable;
      // Below a bridge that isn't open far enough the ferry stays on its own side, keepsOff away
      // from it. Otherwise a fast finger could carry it through in a single move.
      const least = closed && boatX > bridge ? bridge + keepsOff : ferrySpan.least;
      const most = closed && boatX <= bridge ? bridge - keepsOff : ferrySpan.most;
      const wanted = to.x - district.x;
      // An unmoved finger keeps the old direction, so the ferry doesn't turn round by itself.
      const heading: Heading = wanted === boatX ? dir : wanted > boatX ? 1 : -1;
      edit(harbor, district, { sailing: false, dir: heading, boatX: clamp(wanted, least, most) });
      // A ring at most every 0.14 seconds of harbour time, however many moves arrive. The first
      // move makes one, as lastRing starts at minus infinity.
      if (harbor.clock - lastRing < 0.14) return;
      lastRing = harbor.clock;
      puff(harbor, ferryAt(harbor, district), 1, 'ring');
    },
  };
}

function dragTram(harbor: Harbor, district: HarborDistrict): Held {
  return {
    move(to) {
      const { railX, tramDir } = state(harbor, district);
      const wanted = to.x - district.x;
      const heading: Heading = wanted === railX ? tramDir : wanted > railX ? 1 : -1;
      // Dragging also halts the tram, and keeps it between 41 and 798 of the district's width of
      // 840.
      edit(harbor, district, { tram: false, tramDir: heading, railX: clamp(wanted, 41, 798) });
    },
  };
}

function dragBridge(harbor: Harbor, district: HarborDistrict, from: Point): Held {
  return {
    move(to) {
      // Measured from where the finger landed, so the first 12 either way do nothing, and coming
      // back past that point asks for the other direction.
      if (Math.abs(to.y - from.y) > 12) moveBridge(harbor, district, to.y < from.y);
    },
  };
}

function turnMill(harbor: Harbor, district: HarborDistrict): Held {
  const motion = anim(harbor, district);
  return {
    move() {
      // Each move counts the same, however far the finger went. The wind gathers 0.12 at a time
      // and stops at 5.
      motion.sails += 0.11;
      motion.wind = Math.min(5, motion.wind + 0.12);
    },
  };
}

function carry(harbor: Harbor, item: HarborItem, from: Point): Held {
  // Lifted on starting, before the first move.
  const { id, x, y } = pickUp(harbor, item);
  // Keeps the item from jumping to the finger: seen at x 110 and gripped at 100, it is at 160 when
  // the finger is at 150.
  const grip = { x: x - from.x, y: y - from.y };
  return {
    item: id,
    move(to) {
      // Looked up by id again, as the item may be gone from the harbour by now.
      const held = itemOf(harbor, id);
      if (held) keep(harbor, held, { x: to.x + grip.x, y: to.y + grip.y });
    },
    drop() {
      const held = itemOf(harbor, id);
      if (held) dropItem(harbor, held);
    },
  };
}

function carryHook(harbor: Harbor, district: HarborDistrict, from: Point): Held {
  const load = grabHook(harbor, district);
  const hook = hookAt(harbor, district);
  return {
    item: load,
    // Follows the way from the landing point, so the hook keeps its distance to the finger until
    // it meets the end of its reach.
    move: (to) => dragHook(harbor, district, { x: hook.x + to.x - from.x, y: hook.y + to.y - from.y }, load),
    drop() {
      const crate = load && itemOf(harbor, load);
      // A crate let go from the hook finds its place as if dropped by hand, be it market, ferry or
      // water.
      if (crate) dropItem(harbor, crate);
    },
  };
}

function hold(harbor: Harbor, thing: Touchable, from: Point): Held | undefined {
  const { district } = thing;
  switch (thing.kind) {
    case 'boat':
      return dragFerry(harbor, district);
    case 'tram':
      return dragTram(harbor, district);
    case 'bridge':
      return dragBridge(harbor, district, from);
    case 'house':
      return thing.house.kind === 'mill' ? turnMill(harbor, district) : undefined;
    case 'crane':
    case 'hook':
      return carryHook(harbor, district, from);
    case 'item':
      return carry(harbor, thing.item, from);
    case 'marketTray': {
      const apple = takeApple(harbor, district);
      // The grip is measured from the apple's own place instead of the finger's, which brings the
      // apple under the finger at the first move. An empty answer from the market means no drag.
      return apple && carry(harbor, apple, apple);
    }
    case 'toy': {
      const { toy } = thing;
      // Steps are counted from the setting at the start and not from the latest one, so pulling
      // back returns through the same settings.
      const began = state(harbor, district)[`toy_${toy.id}`];
      return {
        move(to) {
          const setting = slideTo(toy, began, from, to);
          if (setting !== undefined) setDiscovery(harbor, district, toy, setting);
        },
        isMeant: () => state(harbor, district)[`toy_${toy.id}`] !== began,
      };
    }
    default:
      return undefined;
  }
}

/**
 * Starts a drag and remembers how to take it back. The copies have to be made before hold, which
 * may already lift an item, take an apple or end a hoist.
 */
export function startDrag(harbor: Harbor, thing: Touchable, from: Point): Drag | undefined {
  const { key } = thing.district;
  const before = harbor.states.get(key);
  const items = new Map(harbor.items);
  const motion = anim(harbor, thing.district);
  const { hoist } = motion;
  const held = hold(harbor, thing, from);
  return (
    held && {
      ...held,
      undo() {
        // A toy whose setting has changed stays changed, and the slide remains a drag.
        if (held.isMeant?.()) return false;
        // A district without a stored state goes back to having none, instead of keeping what the
        // drag wrote.
        if (before) harbor.states.set(key, before);
        else harbor.states.delete(key);
        harbor.items = items;
        motion.hoist = hoist;
        return true;
      },
    }
  );
}
