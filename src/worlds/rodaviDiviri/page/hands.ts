import { answerMapHands } from '../../../lib/page/mapHands';
import type { Touch } from '../../../lib/page/touch';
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

/** Squares overlap: whoever is seen under the finger is meant, and only where nobody is, the uppermost square. */
function thingUnder(x: number, y: number) {
  const under = document.elementsFromPoint(x, y).filter((element) => element.closest('[data-toy]'));
  const seen = under.find((element) => !element.matches('button, svg'));
  return (seen ?? under[0])?.closest<HTMLElement>('[data-toy]');
}

/** What fingers do on the sheet: drag it, stretch it, and touch things. */
export function answerHands(field: HTMLElement, { touch, view, isActive, glides, unlock, ahead, act, changed }: Parts) {
  // The focus is the keyboard's: a finger leaves it where it is.
  field.addEventListener('mousedown', (event) => event.preventDefault());

  answerMapHands(field, {
    touch,
    ground: view.camera,
    glides,
    holdsAfter: 7,
    changed,
    land(start) {
      if (!isActive()) return undefined;
      unlock();
      const thing = thingUnder(start.x, start.y);
      const id = thing?.dataset.toy;
      if (!id) return {};
      ahead(id);
      // Some things take a breath before they move: the paper gives way at once.
      thing.classList.add('held');
      const end = () => thing.classList.remove('held');
      return {
        slide: () => void end(),
        tap() {
          // The door would close again before the child has seen it open.
          if (!start.second || !interruptible.has(id)) act(id);
        },
        end,
      };
    },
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
