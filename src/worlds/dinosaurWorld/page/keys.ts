/*
 * Turns key presses into actions on the world, so that it can be played without a pointer.
 * answerKeys gives the shared map key handler the camera, an arrow callback and a press callback;
 * press answers whether the key was used. Action keys look for a fitting target near the middle of
 * the view and pass it to the same rules that touches use. A dinosaur picked up here has no
 * finger, so the arrows move it instead of the view until it is placed or let go.
 */
import { answerMapKeys } from '../../../lib/page/mapKeys';
import type { Point } from '../../../lib/page/touch';
import { grown, holds, nearest } from '../land/bounds';
import { playPod } from '../landmarks/amber';
import { brushNursery } from '../landmarks/nurseryFern';
import { placeAnimal, startCarry } from '../rules/carrying';
import type { Landmark } from '../rules/landmark';
import { touchAnimal } from '../rules/meeting';
import { react } from '../rules/touching';
import type { World } from '../rules/world';
import type { Window } from './eye';

interface Parts {
  world: World;
  window: Window;
  mayPlay(): boolean;
  clearInput(): void;
  wake(): void;
}

/** The whole world for keyboards, mouse wheels and touchpads. */
export function answerKeys(field: HTMLCanvasElement, { world, window: view, mayPlay, clearInput, wake }: Parts) {
  const { eye } = world;
  const inView = (mark: { x: number; y: number }) => holds(eye.bounds(), mark);
  // The eye stands at the middle of the view and serves as the point to measure from. Landmarks
  // out of view are passed over, so a key doesn't set off something the child can't see.
  const closest = (suits: (mark: Landmark) => boolean) => nearest(world.near.landmarks, eye, (mark) => inView(mark) && suits(mark));
  // A selected animal wins over a nearer one, but just while it is in view.
  const animalMeant = () => (world.selected && inView(world.selected) ? world.selected : nearest(world.near.animals, eye, inView));

  function reactTo(suits: (mark: Landmark) => boolean) {
    const mark = closest(suits);
    if (mark) react(world, mark);
    else world.senses.hint('Explore another part of the habitat.');
  }

  function pickUpOrPlace() {
    if (world.carry) return placeAnimal(world);
    const animal = animalMeant();
    if (!animal) return;
    startCarry(world, animal);
    world.senses.hint('Arrow keys move. G places your dinosaur.');
  }

  // Without a carry, or with one that a finger holds, an arrow pans by a quarter of the view: 800
  // wide at scale 2 gives 800 / 4 / 2 = 100 units of land. A keyboard carry moves 36 screen
  // pixels, here 18 units. Dividing by the scale keeps steps equally long on screen at any zoom.
  function arrow({ x: across, y: down }: Point) {
    const { carry } = world;
    if (!carry || carry.finger) return eye.go({ x: eye.x + (across * eye.width) / 4 / eye.scale, y: eye.y + (down * eye.height) / 4 / eye.scale });
    carry.x += (36 * across) / eye.scale;
    carry.y += (36 * down) / eye.scale;
    if (!holds(grown(eye.bounds(), -55), carry)) eye.lookAt(carry);
  }

  /** True when the key means something here. */
  function press({ key, shiftKey, repeat }: KeyboardEvent) {
    // Lower case lets letters work with Shift held, which P needs to choose the large stone.
    switch (key.toLowerCase()) {
      case '1':
      case '2':
      case '3': {
        // A held key doesn't ring the pod again, yet it still counts as handled. Key 1 plays pod
        // 0.
        const plant = repeat ? undefined : closest(({ kind }) => kind === 'amber');
        if (plant) playPod(world, plant, Number(key) - 1);
        return true;
      }
      case 'g':
        if (!repeat) pickUpOrPlace();
        return true;
      case 'escape':
        // With nothing carried, Escape is reported as unused.
        if (!world.carry) return false;
        clearInput();
        return true;
      case 'enter':
      case ' ': {
        const animal = animalMeant();
        if (animal) touchAnimal(world, animal);
        return true;
      }
      case 'b': {
        const fern = closest(({ kind }) => kind === 'nurseryFern');
        if (fern) brushNursery(world, fern);
        return true;
      }
      case 'p': {
        // Stones under 12 count as small; the valley has one of 9 and one of 17. The small one
        // must be in view even with Shift, because the search for the large one doesn't check the
        // view itself.
        const small = closest(({ kind, size = 0 }) => kind === 'riverStone' && size < 12);
        const stone = small && (shiftKey ? world.near.landmarks.find(({ kind, size = 0 }) => kind === 'riverStone' && size >= 12) : small);
        if (stone) react(world, stone);
        return true;
      }
      case 'f':
        reactTo(({ kind }) => kind === 'food');
        return true;
      case 'r':
        reactTo(({ kind }) => kind === 'rain');
        return true;
      case 'l':
        reactTo(({ kind }) => kind !== 'food' && kind !== 'rain');
        return true;
      default:
        return false;
    }
  }

  answerMapKeys(field, field, { camera: view.camera, mayPlay, arrow, zooms: { '+': 1.2, '-': 1 / 1.2 }, wheelZooms: 0.008, press, changed: wake });
}
