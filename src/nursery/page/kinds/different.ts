/*
 * Draws a pond where every key in the round's set becomes a lily pad, and the key that occurs once
 * is the right choice. The config doesn't name that key: draw and nextMove both work it out from
 * the same set, so the pads and the suggested move agree.
 */
import './different.css';
import { element } from '../../../lib/page/element';
import { choice, chosen } from '../choice';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

const pond = `<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMid slice">
<g fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="3" stroke-linecap="round"><path d="M150 26q18 8 36 0M296 250q16 8 32 0M28 212q14 7 28 0M262 420q18 8 36 0M44 418q14 7 28 0"/></g>
<g><path fill="#5FB26B" d="M322 30a20 20 0 1 1-13 10l13 8z"/><path fill="#F7A9C0" d="M318 26q4-14 8 0 12-6 6 6 8 8-4 9-6 10-12 2-12 0-6-9-4-10 8-8z"/><circle cx="323" cy="35" r="4.5" fill="#FBD262"/></g>
<g><path fill="#5FB26B" d="M30 250a16 16 0 1 1-4 20l10-6z"/></g></svg>`;

const pad = '<svg viewBox="0 0 100 100"><path fill="#7CC56F" d="M50 6A44 44 0 1 1 16 22L50 50Z"/><path fill="#69B362" d="M94 50A44 44 0 0 1 12 71C44 88 82 78 94 50Z"/><g fill="none" stroke="#A5DC8F" stroke-width="2.4" stroke-linecap="round"><path d="M50 50L50 13M50 50L81 27M50 50L88 57M50 50L70 84M50 50L38 88M50 50L13 62"/></g></svg>';

const petal = 'M50 50C36 34 38 12 50 0C62 12 64 34 50 50Z';
const ring = (turns: readonly number[], colour: string) => turns.map((turn) => `<path fill="${colour}" transform="rotate(${turn} 50 50)" d="${petal}"/>`).join('');
/**
 * The second ring is turned about half of the 45 degree spacing, so its petals show between those
 * of the first. The disc comes last and covers the middle.
 */
const lotus = `<svg viewBox="0 0 100 100">${ring([0, 45, 90, 135, 180, 225, 270, 315], '#F28FB0')}${ring([22, 67, 112, 157, 202, 247, 292, 337], '#FBC1D3')}<circle cx="50" cy="50" r="31" fill="#FFF3D6"/></svg>`;

/**
 * A key stands alone when its first and last places are the same: in duck, duck, frog the duck has
 * 0 and 1, the frog 2 and 2. If every key repeats the result is undefined; with several lone keys
 * the first is taken.
 */
const odd = (set: readonly string[]) => set.find((key) => set.indexOf(key) === set.lastIndexOf(key));

/** Three things on a pond; one is unlike the others. */
export const different: Kind<'different'> = {
  rounds: ({ sets }) => sets.length,
  draw(scene) {
    const set = scene.config.sets[scene.round]!;
    const pads = set.map((key) => {
      const made = choice(scene, key, odd(set), { className: 'lily-pad' });
      // Both go in front of what choice has already put there, the pad before the lotus.
      made.prepend(scenery('pad', pad), scenery('lotus', lotus));
      return made;
    });
    return [scenery('pond-edge', pond), element('div', { class: 'area' }, ...pads)];
  },
  nextMove: (scene) => chosen(scene, odd(scene.config.sets[scene.round]!)),
};
