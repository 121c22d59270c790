import { clamp } from '../../../lib/clamp';
import { away, type Landing, type Point, type Touch } from '../../../lib/page/touch';
import { carryTo, isOpen, type Home, type Item } from '../home';
import { isHeldTool } from '../kinds';
import { leave, putBack } from '../rules/carrying';
import { drop, isPlayed, tap, type Touched } from '../rules/hand';
import { aim, switchOff, switchOn } from '../rules/heldTools';
import { stopFetching } from '../rules/pets';
import { turnJar } from '../rules/tapItem';
import { tapStation } from '../rules/tapStation';
import type { HouseCamera } from './navigation';
import type { Scene } from './scene';
import type { Soundscape } from './soundscape';

interface Parts {
  touch: Touch;
  home: Home;
  scene: Scene;
  camera: HouseCamera;
  soundscape: Soundscape;
  isActive(): boolean;
  /** Something has changed: show it, and go on with whatever takes time. */
  changed(): void;
}

interface Carried {
  item: Item;
  finger: Point;
  move(to: Point): void;
}

/** What a finger does once it has gone too far for a tap. */
interface Deed {
  move?(to: Point): void;
  lift?(at: Point): void;
  lose?(): void;
  /** It was a tap after all. */
  undo?(): void;
}

const slideBegins = 5;
/** Small fingers slide a little while they tap. */
const tapWobbles = { pixels: 18, milliseconds: 300 };
const doorPull = 12;
/** A pushed thing is heard until it has rested this long. */
const slideRests = 105;
/** A finger that lay there this long while others played was a resting thumb. */
const thumbRests = 500;

/** How deep the finger is in the margin where the house moves along, from -1 to 1. */
function depth(at: number, length: number, margin: number) {
  if (at < margin) return at / margin - 1;
  return length - at < margin ? 1 - (length - at) / margin : 0;
}

/** What fingers do in the house: look around, tap, open doors and carry things. */
export function answerHands(house: HTMLElement, { touch, home, scene, camera, soundscape, isActive, changed }: Parts) {
  let carried: Carried | undefined;
  let sliding = false;
  let deeds = 0;

  function carry(item: Item, start: Landing): Deed {
    const held = camera.toWorld(start);
    const offset = { x: item.x - held.x, y: item.y - held.y };
    const origin = leave(home, item);
    const inHand = home.selected;
    home.selected = item;
    scene.carry(item);
    const own: Carried = {
      item,
      finger: start,
      move(to: Point) {
        own.finger = to;
        const at = camera.toWorld(to);
        carryTo(home, item, clamp(at.x + offset.x, 14, 3586), clamp(at.y + offset.y, -482, 488));
        scene.follow(item);
        if (aim(home, item)) changed();
      },
    };
    carried = own;
    changed();

    function end() {
      carried = undefined;
      sliding = false;
      home.clock.cancel('slide-rest');
      scene.carry(undefined);
    }
    return {
      move(to) {
        own.move(to);
        if (isHeldTool(item)) return;
        sliding = true;
        home.clock.later('slide-rest', slideRests, () => {
          sliding = false;
          soundscape.refresh();
        });
        soundscape.refresh();
      },
      lift(at) {
        end();
        drop(home, item, camera.toWorld(at), scene.under(at), origin);
        changed();
      },
      lose() {
        end();
        putBack(home, item, origin);
        home.selected = undefined;
        changed();
      },
      undo() {
        end();
        putBack(home, item, origin);
        home.selected = inHand;
        changed();
      },
    };
  }

  function pan(start: Landing): Deed {
    const { x, y } = camera.view;
    return {
      move: (to) => camera.lookAt(x - (to.x - start.x) * camera.unit(), y - (to.y - start.y) * camera.unit()),
      undo: () => camera.lookAt(x, y),
    };
  }

  /** A swipe draws the curtains once, however far it goes. */
  function drawCurtains(): Deed {
    tapStation(home, 'curtain');
    changed();
    return {};
  }

  function begin({ item, station }: Touched, start: Landing): Deed {
    if (item) return carry(item, start);
    return station === 'curtain' ? drawCurtains() : pan(start);
  }

  touch.follow(house, (start) => {
    if (!isActive()) return undefined;
    const touched = scene.touchedAt(start);
    const { item, station, part } = touched;
    const isLid = item?.kind === 'jar' && part === 'lid';
    const isDoor = !item && !!station && isOpen(home, station) !== undefined;
    const deedsBefore = deeds;
    const landed = performance.now();
    let deed: Deed | undefined;
    let pulled = false;

    soundscape.unlock();
    camera.stop();
    if (item?.kind === 'ball' || item?.kind === 'dog' || item?.kind === 'mouse') stopFetching(home);
    if (item && isHeldTool(item)) {
      switchOn(home, item);
      changed();
    }
    soundscape.refresh();

    function putOut() {
      if (!item?.on) return;
      switchOff(home, item);
      changed();
    }

    return {
      move(to) {
        if (isLid || isDoor) {
          pulled ||= away(start, to) >= doorPull;
          return;
        }
        if (!deed && away(start, to) >= slideBegins && start.take()) {
          deeds += 1;
          deed = begin(touched, start);
        }
        deed?.move?.(to);
      },
      lift(at) {
        const lasted = performance.now() - landed;
        const wobbled = deed?.undo && lasted < tapWobbles.milliseconds && away(start, at) < tapWobbles.pixels;
        putOut();
        if (deed && !wobbled) return deed.lift?.(at);
        deed?.undo?.();
        const isThumb = deeds !== deedsBefore && lasted > thumbRests;
        if (isThumb || (start.second && !pulled && !isPlayed(touched))) return;
        deeds += 1;
        if (isLid) turnJar(home, item);
        else if (isDoor && (pulled || part === 'handle')) tapStation(home, station);
        else tap(home, touched, camera.toWorld(at), scene.under(at));
        changed();
      },
      lose() {
        putOut();
        deed?.lose?.();
      },
    };
  });

  return {
    carried: () => carried?.item,
    isSliding: () => sliding,
    /** The house moves along while something is carried towards the edge of the window. */
    scrollEdges(milliseconds: number) {
      if (!carried) return;
      const { innerWidth: width, innerHeight: height } = window;
      const across = depth(carried.finger.x, width, Math.min(65, width * 0.1));
      const down = depth(carried.finger.y, height, Math.min(43, height * 0.105));
      if (!across && !down) return;
      const { x, y, span } = camera.view;
      camera.lookAt(x + across * span * 0.00085 * milliseconds, y + down * 500 * 0.00114 * milliseconds);
      carried.move(carried.finger);
    },
  };
}

export type Hands = ReturnType<typeof answerHands>;
