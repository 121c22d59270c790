import { answerMapHands, type Deed } from '../../../lib/page/mapHands';
import { away, type Point, type Touch } from '../../../lib/page/touch';
import { isOpen, type Home } from '../home';
import { isHeldTool, isOf } from '../kinds';
import { isPlayed, tap } from '../rules/hand';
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
  /** The house has only moved. */
  wake(): void;
}

const doorPull = 12;
/** Small fingers slide a little while they tap. */
const wobbles = { pixels: 18, milliseconds: 300 };

/** What fingers do in the house: look around, tap, open doors and carry things. */
export function answerHands(house: HTMLElement, { touch, load, home, scene, camera, soundscape, isActive, changed, wake }: Parts) {
  // The focus is the keyboard's: a finger leaves it where it is.
  house.addEventListener('mousedown', (event) => event.preventDefault());

  /** One swipe draws the curtains once, however far it goes. */
  function drawCurtain(): Deed {
    tapStation(home, 'curtain');
    changed();
    return {};
  }

  /** A door is pulled; whoever pulls too little has tapped it. */
  function pull(start: Point, open: () => void, tap: (at: Point) => void): Deed {
    let pulled = false;
    return {
      move: (to) => void (pulled ||= away(start, to) >= doorPull),
      drop: (at) => (pulled ? open() : tap(at)),
    };
  }

  return answerMapHands(house, {
    touch,
    ground: camera,
    glides: () => false,
    holdsAfter: 5,
    edge: (width, height) => ({
      margin: { x: Math.min(65, width * 0.1), y: Math.min(43, height * 0.105) },
      speed: { x: 0.85 * width, y: 570 / camera.unit() },
    }),
    changed: wake,
    land(start) {
      if (!isActive()) return undefined;
      const touched = scene.touchedAt(start);
      const { item, station, part } = touched;
      const isLid = item?.kind === 'jar' && part === 'lid';
      const isDoor = !item && !!station && isOpen(home, station) !== undefined;

      soundscape.unlock();
      if (item && (item.kind === 'ball' || isOf('pets', item))) stopFetching(home);
      if (item && isHeldTool(item)) {
        switchOn(home, item);
        changed();
      }
      soundscape.refresh();

      function open() {
        if (isLid) turnJar(home, item);
        else if (station) tapStation(home, station);
        changed();
      }
      function tapThere(at: Point) {
        if (start.second && !isPlayed(touched)) return;
        if (isLid || (isDoor && part === 'handle')) return open();
        tap(home, touched, camera.toWorld(at), scene.under(at));
        changed();
      }
      return {
        slide() {
          if (isLid || isDoor) return pull(start, open, tapThere);
          if (item) return start.take() ? load.pickUp(item, start) : {};
          return station === 'curtain' ? drawCurtain() : undefined;
        },
        tap: tapThere,
        wobbles,
        end() {
          // Where a page must be touched before it sounds, only the end of a touch counts.
          soundscape.unlock();
          if (!item?.on) return;
          switchOff(home, item);
          changed();
        },
      };
    },
  });
}
