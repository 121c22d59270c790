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

const arrows: Readonly<Record<string, readonly [across: number, down: number]>> = { ArrowLeft: [-1, 0], ArrowRight: [1, 0], ArrowUp: [0, -1], ArrowDown: [0, 1] };

/** The whole world for keyboards, mouse wheels and touchpads. */
export function answerKeys(field: HTMLCanvasElement, { world, window: view, mayPlay, clearInput, wake }: Parts) {
  const { eye } = world;
  const inView = (mark: { x: number; y: number }) => holds(eye.bounds(), mark);
  const closest = (suits: (mark: Landmark) => boolean) => nearest(world.near.landmarks, eye, (mark) => inView(mark) && suits(mark));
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

  function arrow([across, down]: readonly [number, number]) {
    const { carry } = world;
    if (!carry || carry.finger) return eye.go({ x: eye.x + (across * eye.width) / 4 / eye.scale, y: eye.y + (down * eye.height) / 4 / eye.scale });
    carry.x += (36 * across) / eye.scale;
    carry.y += (36 * down) / eye.scale;
    if (!holds(grown(eye.bounds(), -55), carry)) eye.lookAt(carry);
  }

  /** True when the key means something here. */
  function press(key: string, shift: boolean, repeated: boolean) {
    const way = arrows[key];
    if (way) return arrow(way), true;
    switch (key.toLowerCase()) {
      case '1':
      case '2':
      case '3': {
        const plant = repeated ? undefined : closest(({ kind }) => kind === 'amber');
        if (plant) playPod(world, plant, Number(key) - 1);
        return true;
      }
      case 'g':
        if (!repeated) pickUpOrPlace();
        return true;
      case 'escape':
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
        const small = closest(({ kind, size = 0 }) => kind === 'riverStone' && size < 12);
        const stone = small && (shift ? world.near.landmarks.find(({ kind, size = 0 }) => kind === 'riverStone' && size >= 12) : small);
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
      case '+':
      case '=':
        view.zoomBy(1.2);
        return true;
      case '-':
        view.zoomBy(1 / 1.2);
        return true;
      default:
        return false;
    }
  }

  field.addEventListener('keydown', (event) => {
    if (!mayPlay() || event.ctrlKey || event.metaKey || event.altKey || !press(event.key, event.shiftKey, event.repeat)) return;
    event.preventDefault();
    wake();
  });

  field.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      if (!mayPlay()) return;
      const { deltaX, deltaY, deltaMode, ctrlKey, metaKey, clientX: x, clientY: y } = event;
      const unit = [1, 16, eye.height][deltaMode] ?? 1;
      if (ctrlKey || metaKey) view.zoomBy(Math.exp(-0.008 * deltaY), { x, y });
      else {
        eye.stop();
        eye.lookAt({ x: eye.x + (deltaX * unit) / eye.scale, y: eye.y + (deltaY * unit) / eye.scale });
      }
      wake();
    },
    { passive: false },
  );
}
