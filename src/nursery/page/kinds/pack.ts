/*
 * Has the child fill a basket with exactly the things asked for. gathering supplies the basket and
 * the pieces; this kind chooses the setting, judges the contents when the child is done, and
 * orders the hints.
 */
import '../gathering.css';
import './pack.css';
import { element } from '../../../lib/page/element';
import { gathering, moves, type Gathered } from '../gathering';
import type { Kind } from '../kind';
import { packing } from '../packing';

/**
 * These weeks pack for the garden, all others for a picnic.
 */
const gardenWeeks = [2, 6];

/** Pack what the companion asks for, and nothing else. */
export const pack: Kind<'pack', Gathered> = {
  begin: () => [],
  draw(scene) {
    const { items, targets } = scene.config;
    const place = gardenWeeks.includes(scene.boot.activity.week) ? 'garden' : 'picnic';
    scene.element.classList.add(`packs-${place}`);
    return gathering(scene, {
      label: 'Packing basket',
      className: 'hamper',
      ...packing[place],
      pieces: items,
      keyOf: (piece) => piece,
      whileEmpty: element('span', { class: 'pack-here' }, scene.words({ en: 'Pack here', hinglish: 'Yahaan rakho' })),
      ready() {
        // Sorting both sides makes the order of packing irrelevant, and toSorted leaves the
        // child's own order in the data alone. One thing too many or too few makes the joined
        // texts differ.
        const packed = scene.data.toSorted();
        if (packed.join() === targets.toSorted().join()) scene.win(packed);
        else scene.wrong();
      },
    });
  },
  nextMove({ element: drawn, config, data }) {
    const targets: readonly string[] = config.targets;
    // Things that do not belong are taken out first, then missing ones are put in, and only then
    // does the hint point to ready.
    const stranger = data.find((key) => !targets.includes(key));
    if (stranger) return moves.takeOut(drawn, stranger);
    const missing = targets.find((key) => !data.includes(key));
    return missing ? moves.putIn(drawn, missing) : moves.ready(drawn);
  },
};
