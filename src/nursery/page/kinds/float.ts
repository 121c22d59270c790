/*
 * Lets the child drop items into a water tank, where each floats or sinks, and wins once all have
 * been tried. The scene data is the list of tested keys in the order they went in: the drop
 * handler adds to it, and the redraw builds the tank and tray from it. nextMove offers the first
 * item not yet in that list.
 */
import './float.css';
import { element } from '../../../lib/page/element';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

const bed = '<svg viewBox="0 0 300 70" preserveAspectRatio="xMidYMax slice"><path fill="#2F86A8" d="M30 66C26 44 40 38 32 16M40 66C46 50 38 40 48 28" /><path fill="none" stroke="#4E9D6B" stroke-width="6" stroke-linecap="round" d="M20 62C14 44 28 36 20 14M32 62C38 48 30 40 38 28M282 62C288 46 274 38 284 20"/><path fill="#F0D8A8" d="M0 56Q75 44 150 54T300 52V70H0Z"/><path fill="#DDBE86" d="M0 64Q75 56 150 62T300 60V70H0Z"/><g fill="#C9A56B"><circle cx="70" cy="60" r="2.4"/><circle cx="126" cy="64" r="2"/><circle cx="204" cy="60" r="2.6"/><circle cx="252" cy="63" r="2"/></g></svg>';
const rising = '<svg viewBox="0 0 50 90"><g fill="#fff" fill-opacity=".35" stroke="#fff" stroke-width="2"><circle cx="14" cy="74" r="7"/><circle cx="32" cy="56" r="5"/><circle cx="18" cy="36" r="4"/><circle cx="34" cy="20" r="6"/></g></svg>';

/**
 * Just these two float; any other key sinks, so a new floating item has to be added here.
 */
const swims = (key: string) => key === 'wood' || key === 'leaf';

/** What swims and what sinks? Everything may be tried, nothing is wrong. */
export const float: Kind<'float', string[]> = {
  begin: () => [],
  draw(scene) {
    const { items } = scene.config;
    const tested = scene.data;
    // The place in the list becomes --place for the stylesheet, and the newest entry gets just-in.
    // Sinking things also get rising bubbles.
    const things = tested.map((key, place) =>
      element(
        'span',
        { class: `tested ${swims(key) ? 'floats' : 'sinks'} ${place === tested.length - 1 ? 'just-in' : ''}`, style: `--place:${place}` },
        scene.art(key),
        !swims(key) && scenery('bubbles', rising),
      ),
    );
    const tank = scene.target(
      'Water tank',
      'tank',
      ({ key }) => {
        // A second drop of the same key changes nothing. Each key counts once, so the items must
        // be distinct for the tested list to reach their number.
        if (tested.includes(key)) return;
        scene.attempted();
        // Has to come before the redraw, which draws the tank from this list.
        tested.push(key);
        scene.redraw();
        scene.tell(swims(key) ? { en: 'It floats on top!', hinglish: 'Yeh upar tairta hai!' } : { en: 'It sinks to the bottom.', hinglish: 'Yeh neeche doobta hai.' });
        // toSorted makes a copy, so the win gets the same list whatever order was tried, and the
        // things in the tank keep their places.
        if (tested.length === items.length) scene.win(tested.toSorted());
      },
      {},
      scenery('tank-water', bed),
      ...things,
    );
    const tray = items.map((key) => scene.item(key, { className: tested.includes(key) ? 'bare placed' : 'bare' }));
    return [tank, element('div', { class: 'tray' }, ...tray)];
  },
  nextMove: ({ element: drawn, config, data }) => {
    const next = config.items.find((key) => !data.includes(key));
    // The search is limited to the tray because the same key may also be found elsewhere in the
    // drawing. With nothing left to try, the result is undefined.
    return next && { carry: drawn.querySelector(`.tray [data-key="${next}"]`)!, to: drawn.querySelector('.tank')! };
  },
};
