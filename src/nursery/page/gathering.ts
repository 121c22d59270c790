/** Filling a basket as the child likes, taking things out again, and saying when it is ready. */
import type { NurseryKind } from '../../content/nursery/activity';
import { element, type Content } from '../../lib/page/element';
import { hits, type Held } from './hand';
import type { Move, Scene } from './kind';
import { scenery } from './scenery';

/** The pieces in the basket, in the order they were put in. */
export type Gathered = string[];

interface Basket {
  label: string;
  className: string;
  /** The basket's far side, and its near side that hides the feet of what lies inside. */
  behind: string;
  front: string;
  pieces: readonly string[];
  keyOf: (piece: string) => string;
  /** Who or what asks for the pieces: given there, they go into the basket as well. */
  order?: HTMLElement;
  whileEmpty?: Content;
  ready: () => void;
}

export function gathering<Kind extends NurseryKind>(scene: Scene<Kind, Gathered>, { label, className, behind, front, pieces, keyOf, order, whileEmpty, ready }: Basket) {
  const inside = scene.data;
  const nameOf = (piece: string) => keyOf(piece).replaceAll('-', ' ');

  function putIn(piece: string) {
    scene.attempted();
    if (inside.includes(piece)) return;
    inside.push(piece);
    scene.redraw();
    scene.element.querySelector(`[data-inside="${piece}"]`)?.classList.add('lands');
  }

  function takeOut(piece: string) {
    inside.splice(inside.indexOf(piece), 1);
    scene.redraw();
  }

  const contents = inside.map((piece) => {
    const made = element('button', { type: 'button', class: 'inside', 'data-inside': piece, 'aria-label': nameOf(piece) }, scene.art(keyOf(piece)));
    scene.hand.movable(made, piece, {
      answers: true,
      onTap: () => (scene.hand.held ? putIn(scene.hand.held.key) : takeOut(piece)),
      // Whoever pulls it out has taken it out.
      onDrop: (_held, point) => ![basket, order].some((place) => place && hits(point, place, 12)) && takeOut(piece),
    });
    return made;
  });

  const basket = scene.target(
    label,
    `gathering ${className}`,
    ({ key }) => putIn(key),
    {},
    scenery('behind-things', behind),
    element('div', { class: 'things', style: `--things:${Math.max(contents.length, 3)}` }, ...contents),
    scenery('before-things', front),
    inside.length === 0 && whileEmpty,
  );

  if (order) {
    const give = ({ key }: Held) => putIn(key);
    scene.hand.target({ element: order, margin: 12, put: give });
    scene.hand.takesTaps(order, give);
  }

  const tray = element(
    'div',
    { class: 'tray', style: `--pieces:${pieces.length}` },
    ...pieces.map((piece) => scene.item(piece, { label: nameOf(piece), inside: scene.art(keyOf(piece)), className: inside.includes(piece) ? 'bare placed' : 'bare' })),
  );

  const button = scene.button({ en: 'Ready ✓', hinglish: 'Taiyaar ✓' }, ready);
  button.dataset.ready = '';
  return [basket, element('div', { class: 'beside' }, tray, button)];
}

export const moves = {
  putIn: (drawn: HTMLElement, piece: string): Move => ({ carry: drawn.querySelector(`.tray [data-key="${piece}"]`)!, to: drawn.querySelector('.gathering')! }),
  takeOut: (drawn: HTMLElement, piece: string): Move => ({ press: drawn.querySelector(`[data-inside="${piece}"]`)! }),
  ready: (drawn: HTMLElement): Move => ({ press: drawn.querySelector('[data-ready]')! }),
};
