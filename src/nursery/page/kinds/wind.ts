/*
 * Asks the child to put a stone on each corner of a picnic cloth. The scene's data lists the
 * weighed corners; each new one is added, the cloth is redrawn, and the fourth wins.
 */
import './wind.css';
import { element } from '../../../lib/page/element';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

/**
 * The order also gives the spoken numbers: 'tr' is "Cloth corner 2".
 */
const corners = ['tl', 'tr', 'bl', 'br'] as const;
type Corner = (typeof corners)[number];

const gusts = '<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMid slice"><g fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-opacity=".7"><path d="M-40 52C60 30 120 74 210 46S320 40 420 60"/><path d="M-40 214C40 196 130 236 220 206S340 210 420 196"/><path d="M-40 330C70 310 150 352 240 322S340 318 420 334"/></g></svg>';

/** Four stones keep the picnic cloth from flying away. */
export const wind: Kind<'wind', Corner[]> = {
  begin: () => [],
  draw(scene) {
    const weighed = scene.data;
    const drawn = corners.map((corner, place) =>
      scene.target(
        `Cloth corner ${place + 1}`,
        `corner ${corner} ${weighed.includes(corner) ? 'weighed' : 'free'}`,
        () => {
          scene.attempted();
          // A second stone on the same corner still counts as an attempt but isn't listed. Without
          // this, four stones on one corner would reach the winning length.
          if (weighed.includes(corner)) return;
          weighed.push(corner);
          scene.redraw();
          if (weighed.length === corners.length) scene.win(corners);
        },
        { onTap: scene.attempted },
        element('i', { class: 'flap' }),
        element('span', { class: 'spot' }, weighed.includes(corner) && scene.art('stone')),
      ),
    );
    return [
      scenery('gusts', gusts),
      element('div', { class: 'picnic-cloth' }, element('div', { class: 'weave', 'aria-hidden': 'true' }, scene.art('snack')), ...drawn),
      scene.item('stone', { className: 'bare' }),
    ];
  },
  // Points to the first corner still free, in the order of the list above.
  nextMove: ({ element: drawn }) => ({ carry: drawn.querySelector('.picture')!, to: drawn.querySelector('.free')! }),
};
