/*
 * Sorts a tray of things into baskets, with the right basket for each worked out from the config's
 * mapping. Things are known by their place in the tray and not by name, so two of the same kind
 * stay apart. Carrying to a basket and dropping near one both end in put, which records the item,
 * redraws and checks for a win. The hint is a copy that glides across the page outside the scene's
 * element, so it has to be cleared away separately.
 */
import './sort.css';
import { drawing, element } from '../../../lib/page/element';
import { reducedMotion, replay } from '../../../lib/page/motion';
import type { Point } from '../../../lib/page/touch';
import { sortBasketArt, sortBinFor, sortBinLabel } from '../../sortBins';
import { centre, hits } from '../hand';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';

interface Shelf {
  /** Which items lie in their baskets, by their place in the tray; the latest last. */
  sorted: number[];
}
type Sorting = Scene<'sort', Shelf>;

const binOf = ({ config }: Sorting, item: number) => sortBinFor(config.items[item]!, config.mapping);
const basketOf = (scene: Sorting, bin: string) => scene.element.querySelector<HTMLElement>(`[data-bin="${bin}"]`)!;
/**
 * Gives -1 when nothing is left, or nothing for the given basket. Callers that go on to use the
 * item need one to be there.
 */
const firstLeft = ({ config, data }: Sorting, bin?: string) =>
  config.items.findIndex((key, item) => !data.sorted.includes(item) && (!bin || sortBinFor(key, config.mapping) === bin));

function put(scene: Sorting, item: number, bin: string) {
  const { sorted } = scene.data;
  // An item already sorted must not be added twice, as the win compares the length of this list
  // with the number of items.
  if (sorted.includes(item) || scene.won) return;
  scene.attempted();
  const right = binOf(scene, item);
  if (bin !== right) {
    // The basket that would have been right draws attention to itself, while the carried thing is
    // marked as wrong.
    replay(basketOf(scene, right), 'calls');
    scene.wrong(scene.element.querySelector(`.sortable[data-key="${item}"]`)!);
    return;
  }
  sorted.push(item);
  // The first number follows the item's place in the tray, not the count so far: item 0 gives 350
  // and item 3 gives 458.
  if (!scene.boot.muted) scene.tone(350 + 36 * item, 0.13);
  scene.redraw();
  if (sorted.length === scene.config.items.length) scene.win(scene.config.items.map((_, each) => binOf(scene, each)));
}

const removeGuide = () => document.querySelector('.sort-guide')?.remove();

/** The basket under the finger, or the nearest of those that a small finger only just missed. */
function basketAt(baskets: readonly HTMLElement[], point: Point) {
  const distance = (basket: HTMLElement) => Math.hypot(centre(basket).x - point.x, centre(basket).y - point.y);
  // A basket that is hit exactly wins over any near miss. Otherwise the closest centre among those
  // within 12 is taken, and undefined comes back when there is none. The filter makes a new array,
  // so sorting does not disturb the baskets.
  return baskets.find((basket) => hits(point, basket, 0)) ?? baskets.filter((basket) => hits(point, basket, 12)).sort((one, other) => distance(one) - distance(other))[0];
}

/**
 * The heights follow the sagging string, and the turn runs evenly from 14 degrees on the first
 * flag to -14 on the eighth, so the flags lean with it.
 */
const flags = `<svg viewBox="0 0 360 64" preserveAspectRatio="none"><path fill="none" stroke="#A97C52" stroke-width="2.5" d="M-10 8Q180 58 370 8"/>${['#E2657A', '#F4B93F', '#46A093', '#8D70CB', '#EE8C66', '#458BC7', '#F4B93F', '#E2657A'].map((colour, flag) => `<path fill="${colour}" transform="translate(${18 + flag * 46} ${[14, 24, 30, 33, 33, 30, 24, 14][flag]}) rotate(${(3.5 - flag) * 4})" d="M-14 0H14L0 26Z"/>`).join('')}</svg>`;

/** Baskets on a shelf, and a tray full of things that belong in them. */
export const sort: Kind<'sort', Shelf> = {
  begin: () => ({ sorted: [] }),
  draw(scene) {
    removeGuide();
    const { items, bins } = scene.config;
    const { sorted } = scene.data;
    const baskets = bins.map((bin) => {
      const inside = sorted.filter((item) => binOf(scene, item) === bin);
      const label = sortBinLabel(bin, scene.boot.language === 'hinglish');
      // Passes the position of the latest item within this basket, or -1 if it went elsewhere.
      // With 4, 1, 6 sorted and 4 and 6 in here, that is 1; the basket holding 1 gets -1.
      const art = sortBasketArt(bin, inside.map((item) => items[item]!), inside.indexOf(sorted.at(-1) ?? -1));
      const made = scene.target(
        `${label} ${scene.words({ en: 'basket', hinglish: 'tokri' })}`,
        'sort-basket',
        ({ key }) => put(scene, Number(key), bin),
        {
          onTap() {
            // Tapping a basket makes the first loose thing that belongs in it hop. With none left
            // the selector asks for -1, finds nothing, and the tap passes quietly.
            const next = scene.element.querySelector<HTMLElement>(`.sortable[data-key="${firstLeft(scene, bin)}"]`);
            next?.animate([{ transform: 'none' }, { transform: 'translateY(-6px)' }, { transform: 'none' }], reducedMotion() ? 1 : 330);
          },
        },
        drawing(`<svg viewBox="0 -4 100 98" aria-hidden="true">${art}</svg>`),
        element('b', {}, label),
      );
      made.dataset.bin = bin;
      return made;
    });
    const tray = items.map((key, item) =>
      scene.item(`${item}`, {
        label: key.replaceAll('-', ' '),
        inside: scene.art(key),
        className: `bare sortable${sorted.includes(item) ? ' placed' : ''}`,
        onDrop(held, point) {
          const basket = basketAt(baskets, point);
          if (basket) put(scene, Number(held.key), basket.dataset.bin!);
        },
      }),
    );
    // Up to four things lie in one row, and more are split over two: 5 things give 3 across. The
    // cap of 4 means that 9 things need a third row.
    return [scenery('sort-flags', flags), element('div', { class: 'sort-shelf' }, ...baskets), element('div', { class: 'sort-tray', style: `--across:${Math.min(4, Math.ceil(items.length / (items.length > 4 ? 2 : 1)))}` }, ...tray)];
  },
  nextMove(scene) {
    const item = firstLeft(scene);
    return { carry: scene.element.querySelector(`.sortable[data-key="${item}"]`)!, to: basketOf(scene, binOf(scene, item)) };
  },
  /** Not a hand but the thing itself goes to its basket. */
  shows(scene) {
    const { held } = scene.hand;
    // A thing already in the hand is shown its own way, before any other that is still loose.
    const item = held ? Number(held.key) : firstLeft(scene);
    const from = centre(scene.element.querySelector(`.sortable[data-key="${item}"]`)!);
    const box = basketOf(scene, binOf(scene, item)).getBoundingClientRect();
    const guide = element('div', { class: 'sort-guide', 'aria-hidden': 'true' }, scene.art(scene.config.items[item]!));
    // The start is set before the guide enters the page and the goal follows 220 later, so the
    // guide has a first place to be seen in before it moves.
    guide.style.transform = `translate(${from.x}px, ${from.y}px)`;
    removeGuide();
    document.body.append(guide);
    scene.later(220, () => (guide.style.transform = `translate(${box.left + box.width / 2}px, ${box.top + box.height * 0.38}px)`));
    scene.later(1800, () => guide.remove());
    return undefined;
  },
  letGo: removeGuide,
};
