import { away, type Landing, type Point, type Touch } from '../../../lib/page/touch';
import { isOpen, type Home } from '../home';
import { isHeldTool, isOf } from '../kinds';
import { isPlayed, tap, type Touched } from '../rules/hand';
import { switchOff, switchOn } from '../rules/heldTools';
import { stopFetching } from '../rules/pets';
import { turnJar } from '../rules/tapItem';
import { tapStation } from '../rules/tapStation';
import type { Load } from './load';
import type { HouseCamera } from './navigation';
import type { Scene } from './scene';
import type { Soundscape } from './soundscape';

interface Parts {
  touch: Touch;
  load: Load;
  home: Home;
  scene: Scene;
  camera: HouseCamera;
  soundscape: Soundscape;
  isActive(): boolean;
  /** Something has changed: show it, and go on with whatever takes time. */
  changed(): void;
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
const doorPull = 12;
/** Small fingers slide a little while they tap. */
const tapWobbles = { pixels: 18, milliseconds: 300 };
/** A finger that lay there this long while others played was a resting thumb. */
const thumbRests = 500;

/** What fingers do in the house: look around, tap, open doors and carry things. */
export function answerHands(house: HTMLElement, { touch, load, home, scene, camera, soundscape, isActive, changed }: Parts) {
  /** Counts what fingers have done. */
  let deeds = 0;

  function pan(start: Point): Deed {
    const { x, y } = camera.view;
    return {
      move: (to) => camera.lookAt(x - (to.x - start.x) * camera.unit(), y - (to.y - start.y) * camera.unit()),
      undo: () => camera.lookAt(x, y),
    };
  }

  function begin({ item, station }: Touched, start: Landing): Deed {
    deeds += 1;
    if (item) return load.pickUp(item, start);
    if (station !== 'curtain') return pan(start);
    // One swipe draws the curtains once, however far it goes.
    tapStation(home, 'curtain');
    changed();
    return {};
  }

  // The focus is the keyboard's: a finger leaves it where it is.
  house.addEventListener('mousedown', (event) => event.preventDefault());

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
    if (item && (item.kind === 'ball' || isOf('pets', item))) stopFetching(home);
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
        if (isLid || isDoor) pulled ||= away(start, to) >= doorPull;
        else if (!deed && away(start, to) >= slideBegins && start.take()) deed = begin(touched, start);
        deed?.move?.(to);
      },
      lift(at) {
        // Where a page must be touched before it sounds, only the end of a touch counts.
        soundscape.unlock();
        putOut();
        const lasted = performance.now() - landed;
        const wobbled = lasted < tapWobbles.milliseconds && away(start, at) < tapWobbles.pixels;
        if (deed && !(wobbled && deed.undo)) return deed.lift?.(at);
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
}
