import { element } from '../../../lib/page/element';
import type { Kind, Scene } from '../kind';

/** Which of the three pieces lie in the basket, in the order they were put in. */
interface Basket {
  inside: number[];
}

const pieces = [0, 1, 2];

function putIn(scene: Scene<'count', Basket>, piece: number) {
  scene.attempted();
  if (scene.data.inside.includes(piece)) return;
  scene.data.inside.push(piece);
  scene.redraw();
}

function takeOut(scene: Scene<'count', Basket>, piece: number) {
  scene.data.inside = scene.data.inside.filter((other) => other !== piece);
  scene.redraw();
}

/** Put exactly as many pieces into the basket as the strip above it shows. */
export const count: Kind<'count', Basket> = {
  rounds: ({ targets }) => targets.length,
  begin: () => ({ inside: [] }),
  draw(scene) {
    const { item, targets, scene: guest } = scene.config;
    const { inside } = scene.data;
    const wanted = targets[scene.round]!;

    const strip = element('div', { class: 'wanted', role: 'img', 'aria-label': `${wanted}` });
    for (let piece = 0; piece < wanted; piece += 1) strip.append(element('span', { class: 'framed' }, scene.art(item)));

    const basket = scene.target(
      'Basket',
      'basket',
      ({ key }) => putIn(scene, Number(key)),
      {},
      element('span', { class: 'basket-art' }, scene.art('basket')),
      element(
        'span',
        { class: 'basket-inside' },
        ...inside.map((piece) => {
          const made = element('button', { type: 'button', class: 'picture', 'data-inside': piece, 'aria-label': item.replaceAll('-', ' ') }, scene.art(item));
          made.addEventListener('click', (event) => event.stopPropagation());
          scene.onTap(made, () => (scene.hand.held ? putIn(scene, Number(scene.hand.held.key)) : takeOut(scene, piece)));
          return made;
        }),
      ),
    );

    const tray = element(
      'div',
      { class: 'row tray' },
      ...pieces.map((piece) =>
        scene.item(String(piece), { label: item.replaceAll('-', ' '), inside: scene.art(item), className: inside.includes(piece) ? 'placed' : '' }),
      ),
    );
    const ready = scene.button({ en: 'Ready ✓', hinglish: 'Taiyaar ✓' }, () => (inside.length === wanted ? scene.win(wanted) : scene.wrong()));
    ready.dataset.ready = '';

    return [
      element('div', { class: 'row story' }, guest && element('span', { class: 'guest' }, scene.art(guest)), strip),
      basket,
      tray,
      ready,
    ];
  },
  nextMove({ element: drawn, config, data, round }) {
    const wanted = config.targets[round]!;
    const { inside } = data;
    if (inside.length === wanted) return { press: drawn.querySelector('[data-ready]')! };
    if (inside.length > wanted) return { press: drawn.querySelector(`[data-inside="${inside.at(-1)}"]`)! };
    return { carry: drawn.querySelector('.tray .picture:not(.placed)')!, to: drawn.querySelector('.basket')! };
  },
};
