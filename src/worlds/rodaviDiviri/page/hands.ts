import { createRoaming } from '../../../lib/page/roaming';
import { away, type Touch } from '../../../lib/page/touch';
import { interruptible } from '../tapping';
import type { SheetView } from './view';

interface Parts {
  touch: Touch;
  view: SheetView;
  isActive(): boolean;
  glides(): boolean;
  unlock(): void;
  ahead(id: string): void;
  act(id: string): void;
  changed(): void;
}

/** Small fingers slide a little while they tap. */
const tapWobbles = { pixels: 18, milliseconds: 300 };

/** Squares overlap: whoever is seen under the finger is meant, and only where nobody is, the uppermost square. */
function thingUnder(x: number, y: number) {
  const under = document.elementsFromPoint(x, y).filter((element) => element.closest('[data-toy]'));
  const seen = under.find((element) => !element.matches('button, svg'));
  return (seen ?? under[0])?.closest<HTMLElement>('[data-toy]');
}

/** What fingers do on the sheet: drag it, stretch it, and touch things. */
export function answerHands(field: HTMLElement, { touch, view, isActive, glides, unlock, ahead, act, changed }: Parts) {
  const roaming = createRoaming({ camera: view.camera, spans: view.spans, glides });

  // The focus is the keyboard's: a finger leaves it where it is.
  field.addEventListener('mousedown', (event) => event.preventDefault());

  touch.follow(field, (start) => {
    if (!isActive()) return undefined;
    unlock();
    const thing = thingUnder(start.x, start.y);
    const id = thing?.dataset.toy;
    if (id) ahead(id);
    // Some things take a breath before they move: the paper gives way at once.
    thing?.classList.add('held');
    const letGo = () => thing?.classList.remove('held');
    const hand = roaming.land(start);
    let roams = false;
    let farthest = 0;
    return {
      move(to) {
        farthest = Math.max(farthest, away(start, to));
        roams = hand.move(to, to.time) || roams;
        if (roams) {
          letGo();
          changed();
        }
      },
      lift(at) {
        letGo();
        hand.lift(at.time);
        const meant = !roams || (farthest <= tapWobbles.pixels && at.time - start.time <= tapWobbles.milliseconds);
        // The door would close again before the child has seen it open.
        const again = start.second && !!id && interruptible.has(id);
        if (id && meant && !again) act(id);
        changed();
      },
      lose() {
        letGo();
        hand.lose();
      },
    };
  });
  field.addEventListener(
    'click',
    (event) => {
      const id = (event.target as Element).closest<HTMLElement>('[data-toy]')?.dataset.toy;
      if (event.detail || !id || !isActive()) return;
      unlock();
      act(id);
    },
    true,
  );
}
