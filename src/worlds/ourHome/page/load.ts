/*
 * Carries one thing from the moment it is picked up until it is dropped, lost or put back. Picking
 * up returns the deed whose calls move it, and all ways out pass through letGo, which clears the
 * shared state before the house rules place the thing. The sliding flag is kept apart, for the
 * sound of pushing.
 */
import { clamp } from '../../../lib/clamp';
import type { Deed } from '../../../lib/page/mapHands';
import type { Point } from '../../../lib/page/touch';
import { carryTo, type Home, type Item } from '../home';
import { isHeldTool } from '../kinds';
import { leave, putBack } from '../rules/carrying';
import { drop } from '../rules/hand';
import { aim } from '../rules/heldTools';
import type { HouseCamera } from './navigation';
import type { Scene } from './scene';
import type { Soundscape } from './soundscape';

interface Parts {
  home: Home;
  scene: Scene;
  camera: HouseCamera;
  soundscape: Soundscape;
  changed(): void;
}

/** A pushed thing is heard until it has rested this long. */
const slideRests = 105;

/** The one thing that hangs on a finger. */
export function createLoad({ home, scene, camera, soundscape, changed }: Parts) {
  let carried: { item: Item; offset: Point } | undefined;
  let sliding = false;

  function follow(to: Point) {
    if (!carried) return;
    const { item, offset } = carried;
    const at = camera.toWorld(to);
    // Keeps the thing inside the house even when the finger goes beyond: with an offset of 10, a
    // finger at x 3580 would give 3590 and is held at 3586.
    carryTo(home, item, clamp(at.x + offset.x, 14, 3586), clamp(at.y + offset.y, -482, 488));
    scene.follow(item);
    if (aim(home, item)) changed();
  }

  function slide() {
    sliding = true;
    home.clock.later('slide-rest', slideRests, () => {
      sliding = false;
      soundscape.refresh();
    });
    soundscape.refresh();
  }

  function letGo() {
    carried = undefined;
    sliding = false;
    // Without this, the timer of the last move could still fire after the thing is let go.
    home.clock.cancel('slide-rest');
    scene.carry(undefined);
  }

  return {
    item: () => carried?.item,
    isSliding: () => sliding,

    pickUp(item: Item, finger: Point): Deed {
      const at = camera.toWorld(finger);
      // Read before the selection is overwritten, so that undo can restore it.
      const inHand = home.selected;
      const origin = leave(home, item);
      // The distance between finger and foot is kept, so the thing does not jump to the fingertip.
      carried = { item, offset: { x: item.x - at.x, y: item.y - at.y } };
      home.selected = item;
      scene.carry(item);
      changed();

      function returnTo(selected: Item | undefined) {
        letGo();
        putBack(home, item, origin);
        home.selected = selected;
        changed();
      }
      return {
        move(to: Point) {
          follow(to);
          // Held tools move without the sound of sliding.
          if (!isHeldTool(item)) slide();
        },
        cling: follow,
        drop(to: Point) {
          letGo();
          drop(home, item, camera.toWorld(to), scene.under(to), origin);
          changed();
        },
        // Both put the thing back where it came from, but a lost one leaves nothing selected,
        // while undo brings back the earlier selection.
        lose: () => returnTo(undefined),
        undo: () => returnTo(inHand),
      };
    },
  };
}

export type Load = ReturnType<typeof createLoad>;
