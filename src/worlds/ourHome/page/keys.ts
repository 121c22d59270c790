/*
 * Lets the keyboard play the house through the same rules as a finger. Key presses act on whatever
 * the scene reports as focused, and releasing the key, or losing the focus, puts out the tools
 * that work only while held. Moving the focus can also move the view to another room.
 */
import type { Home } from '../home';
import { neighbour, roomAt } from '../rooms';
import { press } from '../rules/hand';
import { switchAllOff } from '../rules/heldTools';
import { stationAt } from '../stations';
import type { HouseCamera } from './navigation';
import type { Scene } from './scene';
import type { Soundscape } from './soundscape';

interface Parts {
  home: Home;
  scene: Scene;
  camera: HouseCamera;
  soundscape: Soundscape;
  isCarrying(): boolean;
  closeRooms(): void;
  visit(room: number): void;
  changed(): void;
}

const towards = { ArrowLeft: 'left', ArrowRight: 'right', ArrowUp: 'up', ArrowDown: 'down' } as const;

/** Everything that fingers do can be done with keys: what has the focus is touched, the arrows lead from room to room. */
export function answerKeys(house: HTMLElement, { home, scene, camera, soundscape, isCarrying, closeRooms, visit, changed }: Parts) {
  const isPress = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';

  function putOut() {
    switchAllOff(home);
    changed();
  }

  house.addEventListener('keydown', (event) => {
    const arrow = towards[event.key as keyof typeof towards] as 'left' | undefined;
    if (arrow) {
      event.preventDefault();
      visit(neighbour(camera.room(), arrow));
    } else if (event.key === 'Escape') {
      closeRooms();
      home.selected = undefined;
      changed();
    } else if (isPress(event)) {
      // Comes before the check for repeats, so a held space bar does not scroll the page either.
      event.preventDefault();
      const touched = scene.focused();
      // A held key fires again and again, but counts as one press.
      if (event.repeat || !(touched.item || touched.station)) return;
      soundscape.unlock();
      press(home, touched);
      changed();
    }
  });
  // The key may lead to another room.
  house.addEventListener('focusin', () => {
    const { item, station } = scene.focused();
    const target = item ?? (station && stationAt(station));
    // Only focus that the browser shows, as after Tab, moves the view, and only if the target is
    // out of sight.
    if (target && document.activeElement!.matches(':focus-visible') && !camera.sees(target)) visit(roomAt(target.x, target.y));
  });
  house.addEventListener('keyup', (event) => {
    if (isPress(event)) putOut();
  });
  // What is painted anew may lose the focus for a moment.
  house.addEventListener('focusout', () =>
    queueMicrotask(() => {
      // By the time the microtask runs, a repaint may have given the focus back. While a finger
      // carries something, its tool must stay on, wherever the focus is.
      if (!house.contains(document.activeElement) && !isCarrying()) putOut();
    }),
  );
}
