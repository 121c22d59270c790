/*
 * Asks a child to put pictures into numbered steps in their right order. The whole state is one
 * count, done: slots before it are filled, the slot at it is the next to fill, and the drawing
 * derives pictures, classes and the sun's place from it. Both a slot's target and a drop on the
 * page go through put, which raises the count by one and redraws before it reports a win.
 */
import './sequence.css';
import { drawing, element, type Content } from '../../../lib/page/element';
import type { Point } from '../../../lib/page/touch';
import { hits, type Held } from '../hand';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';
import { friendlyFace } from '../stage';

interface Day {
  done: number;
}

const steps = [
  { en: 'First', hinglish: 'Pehle' },
  { en: 'Then', hinglish: 'Phir' },
  { en: 'Last', hinglish: 'Aakhir' },
] as const;

const hills = '<svg viewBox="0 0 360 440" preserveAspectRatio="xMidYMin slice"><path fill="#C4E3A8" d="M0 150C60 110 120 108 186 130S310 126 360 112V440H0Z"/><path fill="#A9D489" d="M0 196C80 168 150 172 220 182S320 176 360 168V440H0Z"/><path fill="#F3DDB3" d="M-10 268C60 228 120 300 190 262S300 224 370 262V296C300 262 250 270 194 300S60 268-10 308Z"/></svg>';

const sun = drawing(
  `<svg viewBox="-50 -50 100 100" aria-hidden="true"><g fill="none" stroke="#F6A93B" stroke-width="6" stroke-linecap="round">${Array.from({ length: 10 }, (_, ray) => `<path transform="rotate(${ray * 36})" d="M0-37V-45"/>`).join('')}</g><circle r="29" fill="#FFD25E"/>${friendlyFace(0, 0)}</svg>`,
);

function put(scene: Scene<'sequence', Day>, { key, element: carried }: Held, slot: number) {
  const { targets } = scene.config;
  const { data } = scene;
  // The right picture in a later slot is refused too, because done can only describe slots filled
  // from the front without gaps.
  if (slot !== data.done || key !== targets[slot]) {
    scene.wrong(carried);
    return false;
  }
  scene.attempted();
  data.done += 1;
  scene.redraw();
  if (data.done === targets.length) scene.win(targets);
  return true;
}

/** What comes first, what then? The sun wanders on with every step. */
export const sequence: Kind<'sequence', Day> = {
  begin: () => ({ done: 0 }),
  draw(scene) {
    const { items, targets } = scene.config;
    const { done } = scene.data;
    // After washing hands one eats a whole plate, not an apple alone.
    const art = (key: string) => scene.art(key === 'apple' && targets.includes('wash') ? 'snack' : key);

    const slots = targets.map((key, slot) => {
      // Slots beyond the third repeat the last word, so a fourth slot also reads "Last", while a
      // row of two shows "First" and "Then".
      const word = steps[Math.min(slot, steps.length - 1)]!;
      const filled = slot < done;
      return scene.target(word.en, `step${filled ? ' taken' : ''}${slot === done - 1 ? ' latest' : ''}`, (held) => put(scene, held, slot), {}, filled ? art(key) : element('b', {}, scene.words(word)));
    });
    // An arrow goes before each slot but the first, so three slots become five children.
    const path: Content[] = slots.flatMap((slot, index) => (index ? [element('i', { 'aria-hidden': 'true' }, '→'), slot] : [slot]));
    const onDrop = (held: Held, point: Point) => {
      // The margin of 12 can let a drop touch two slots. The search ends at the first one whose
      // put returns true, so a refused slot passes the drop on to the next that is hit.
      slots.some((slot, index) => hits(point, slot, 12) && put(scene, held, index));
    };
    // toReversed makes a copy, which leaves the order in the config untouched.
    const left = items.toReversed().map((key) => scene.item(key, { inside: art(key), className: targets.slice(0, done).includes(key) ? 'placed' : '', onDrop }));
    const again = scene.button(
      { en: '↺ Start again', hinglish: '↺ Phir se karo' },
      () => {
        scene.data.done = 0;
        scene.redraw();
      },
      { quiet: true },
    );
    // The sun gets its last place and its new one as shares of the day: after two of three steps
    // they are 1/3 and 2/3, and before the first step both are 0. It is cloned because one node
    // cannot stand in two places, and the original serves later draws.
    return [
      element('div', { class: 'wandering', style: `--from:${Math.max(0, done - 1) / targets.length};--day:${done / targets.length}`, 'aria-hidden': 'true' }, sun.cloneNode(true)),
      scenery('day-hills', hills),
      element('div', { class: 'steps', style: `--steps:${targets.length}` }, ...path),
      element('div', { class: 'moments' }, ...left),
      element('div', { class: 'deeds' }, again),
    ];
  },
  // Needs an open slot: once done equals the number of targets there is no picture left to look
  // up.
  nextMove: ({ element: drawn, config, data }) => ({ carry: drawn.querySelector(`.moments [data-key="${config.targets[data.done]}"]`)!, to: drawn.querySelectorAll('.step')[data.done]! }),
};
