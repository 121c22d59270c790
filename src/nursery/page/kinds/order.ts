/*
 * Has the child carry pictures from the wings onto numbered stands, strictly from the first to the
 * last. The number placed is the whole state: stands below it are filled, their pictures in the
 * wings are marked as gone, and it is itself the index of the next stand. put raises it and the
 * undo button lowers it, each followed by a redraw.
 */
import './order.css';
import { element } from '../../../lib/page/element';
import type { Held } from '../hand';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';

interface Podium {
  placed: number;
}

/** What stands in the wings: the third, the first, then the second. */
const waiting = [2, 0, 1] as const;

const curtains = '<svg viewBox="0 0 360 440" preserveAspectRatio="none"><g fill="#C75670"><path d="M0 0H74C70 120 40 200 14 250C10 300 12 330 8 440H0ZM360 0H286C290 120 320 200 346 250C350 300 348 330 352 440H360Z"/></g><g fill="#E07A8F"><path d="M0 0H22C24 110 18 190 0 250ZM40 0H56C56 110 40 180 18 232C34 160 40 80 40 0ZM360 0H338C336 110 342 190 360 250ZM320 0H304C304 110 320 180 342 232C326 160 320 80 320 0Z"/></g><path fill="#A5435C" d="M0 0H360V26Q345 50 330 26Q315 50 300 26Q285 50 270 26Q255 50 240 26Q225 50 210 26Q195 50 180 26Q165 50 150 26Q135 50 120 26Q105 50 90 26Q75 50 60 26Q45 50 30 26Q15 50 0 26Z"/><path fill="none" stroke="#F4B93F" stroke-width="4" d="M0 27Q15 51 30 27Q45 51 60 27Q75 51 90 27Q105 51 120 27Q135 51 150 27Q165 51 180 27Q195 51 210 27Q225 51 240 27Q255 51 270 27Q285 51 300 27Q315 51 330 27Q345 51 360 27"/></svg>';

function put(scene: Scene<'order', Podium>, { key, element: carried }: Held, slot: number) {
  const { config, data } = scene;
  scene.attempted();
  // Both the stand and the picture must be next in turn. With one placed, the third picture is
  // wrong even on the third stand, since the second is still empty.
  if (slot !== data.placed || key !== config.items[slot]) {
    scene.wrong(carried);
    return;
  }
  // Raised before the redraw, so the picture already stands there when the last one wins.
  data.placed += 1;
  scene.redraw();
  if (data.placed === config.items.length) scene.win(config.items);
}

/** Three of a kind line up by size for a photo. */
export const order: Kind<'order', Podium> = {
  begin: () => ({ placed: 0 }),
  draw(scene) {
    const { items } = scene.config;
    const { placed } = scene.data;
    const slots = items.map((key, slot) => {
      // With two placed, stands 1 and 2 are filled and the second is also the latest.
      const filled = slot < placed;
      const made = scene.target(
        `Size place ${slot + 1}`,
        `stand${filled ? ' taken' : ''}${slot === placed - 1 ? ' latest' : ''}`,
        (held) => put(scene, held, slot),
        { margin: 0 },
        filled ? scene.art(key) : element('b', {}, `${slot + 1}`),
      );
      // The part of the key before its first dash is taken as the size.
      if (filled) made.dataset.size = key.split('-')[0];
      return made;
    });
    // The index points into the items and not along the row, so a picture counts as placed by its
    // rank in size. It keeps its spot in the wings either way.
    const row = waiting.map((index) => {
      const key = items[index];
      const made = scene.item(key, {
        className: `bare${index < placed ? ' placed' : ''}`,
      });
      made.dataset.size = key.split('-')[0];
      return made;
    });
    const undo = scene.button(
      { en: 'Undo', hinglish: 'Waapas' },
      () => {
        // Cannot fall below zero, because the button is disabled while nothing is placed.
        scene.data.placed -= 1;
        scene.redraw();
      },
      { quiet: true, disabled: !placed },
    );
    return [
      scenery('curtains', curtains),
      element('div', { class: 'stands' }, ...slots),
      element('div', { class: 'wings' }, ...row),
      element('div', { class: 'deeds' }, undo),
      element('i', { class: 'flash', 'aria-hidden': 'true' }),
    ];
  },
  // Needs a stand that is still free: once all are filled there is no item at this index.
  nextMove: ({ element: drawn, config, data }) => ({ carry: drawn.querySelector(`.wings [data-key="${config.items[data.placed]}"]`)!, to: drawn.querySelectorAll('.stand')[data.placed]! }),
};
