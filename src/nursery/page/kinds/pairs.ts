/*
 * Lays out every picture twice and lets the child find the twins with two taps or by dragging one
 * card onto another. The first tap stores the card's place in chosen, the second compares the
 * keys. After the first drawing these functions change classes and attributes on the cards
 * themselves and do not redraw. A drag is turned into the same two taps, so tapCard alone decides
 * on a match.
 */
import './pairs.css';
import { element } from '../../../lib/page/element';
import { shuffled } from '../../../lib/shuffle';
import type { Kind, Scene } from '../kind';
import { scenery } from '../scenery';

interface Mat {
  /**
   * A card's index here is also its index among the drawn cards, and the functions below go from
   * one to the other by it.
   */
  cards: readonly string[];
  /**
   * Holds keys, one for each pair found, so its length is the number of pairs.
   */
  matched: string[];
  /** Where the card lies that waits for its twin. */
  chosen: number | null;
}

const view = '<svg viewBox="0 0 200 200"><rect x="14" y="14" width="172" height="172" rx="16" fill="#FFFDF6"/><path fill="#A9D9EE" d="M26 26H174V174H26Z"/><path fill="#9CCB86" d="M26 132Q100 96 174 128V174H26Z"/><path fill="#8A5A3C" d="M124 92h9v44h-9Z"/><path fill="#5B9A4B" d="M98 82a20 20 0 0 1 18-28 22 22 0 0 1 40 8 17 17 0 0 1-8 32H112a14 14 0 0 1-14-12Z"/><circle cx="56" cy="54" r="13" fill="#FFD765"/><path fill="#FFFDF6" d="M95 26h10V174H95Z"/><path fill="#F4A9BC" d="M6 10H64Q62 90 18 128Q10 60 6 10ZM194 10H136Q138 90 182 128Q190 60 194 10Z"/><path fill="#DC7088" d="M2 6H198V17H2Z"/></svg>';

const cardsOf = (scene: { element: HTMLElement }) => [...scene.element.querySelectorAll<HTMLButtonElement>('.card')];
/**
 * Each key lies there twice, so the only other place with it is the twin: for the keys a, b, a and
 * place 0 this is 2.
 */
const twinOf = (cards: readonly string[], first: number) => cards.findIndex((key, place) => key === cards[first] && place !== first);

/**
 * Null matches no place, so it clears the choice on every card. Any call also wipes the marks of
 * the last miss.
 */
function choose(scene: Scene<'pairs', Mat>, place: number | null) {
  scene.data.chosen = place;
  cardsOf(scene).forEach((card, other) => {
    card.classList.toggle('chosen', other === place);
    card.classList.remove('missed');
    card.setAttribute('aria-pressed', String(other === place));
  });
}

function tapCard(scene: Scene<'pairs', Mat>, place: number) {
  const { cards, matched, chosen } = scene.data;
  scene.attempted();
  if (chosen === null) {
    choose(scene, place);
    return scene.tell({ en: 'Tap its twin.', hinglish: 'Iski jodi dhoondho.' });
  }
  // Cleared before comparing, so that a match, a miss and a second tap on the same card all leave
  // nothing chosen. The old place is still held in the local chosen.
  choose(scene, null);
  if (chosen === place) return scene.tell('');

  const drawn = cardsOf(scene);
  const two = [drawn[chosen]!, drawn[place]!];
  const key = cards[place]!;
  if (key !== cards[chosen]) {
    // Has to come after the clearing above, which would remove these marks; they stay until the
    // next choice.
    two.forEach((card) => card.classList.add('missed'));
    return scene.wrong();
  }
  matched.push(key);
  for (const card of two) {
    card.classList.add('matched');
    card.disabled = true;
    card.setAttribute('aria-label', key.replaceAll('-', ' ') + scene.words({ en: ', matched', hinglish: ', jodi mil gayi' }));
  }
  const { pairs } = scene.config;
  scene.tell({ en: `${matched.length} of ${pairs.length} pairs found!`, hinglish: `${matched.length} / ${pairs.length} jodiyaan mil gayin!` });
  if (matched.length === pairs.length) scene.win(pairs);
  // The card just tapped is now disabled and cannot keep the focus. It goes to the next button if
  // there is one, otherwise to the first card still open.
  (document.querySelector<HTMLElement>('.next') ?? drawn.find((card) => !card.disabled))?.focus();
}

/** Every picture lies there twice: find the twins. */
export const pairs: Kind<'pairs', Mat> = {
  // Shuffled once and kept in the data, so the cards stay where they are if drawn again.
  begin: ({ config }) => ({ cards: shuffled([...config.pairs, ...config.pairs]), matched: [], chosen: null }),
  draw(scene) {
    const { cards } = scene.data;
    const drawn = cards.map((key, place) => {
      const card = scene.picture(key, () => tapCard(scene, place), { className: 'card', movable: true });
      scene.hand.target({
        element: card,
        margin: 0,
        put({ element: carried, key: other }) {
          if ([key, other].some((one) => scene.data.matched.includes(one))) return;
          // A card chosen earlier would make the first click below count as a second tap. A card
          // dropped on itself is chosen and then released again.
          choose(scene, null);
          carried.click();
          card.click();
          // Only keys need to see what is next.
          (document.activeElement as HTMLElement | null)?.blur();
        },
      });
      card.setAttribute('aria-pressed', 'false');
      // A slight tilt that looks random but is the same at each drawing: places 0 to 4 get -2, 0,
      // 2, -1 and 1 degrees.
      card.style.setProperty('--tilt', `${((place * 37) % 5) - 2}deg`);
      return card;
    });
    return [scenery('window', view), element('div', { class: 'mat', style: `--columns:${cards.length === 4 ? 2 : 3}` }, ...drawn)];
  },
  nextMove(scene) {
    const { cards, matched, chosen } = scene.data;
    // Without a chosen card the hint is the first one unmatched, otherwise the twin of the chosen
    // one.
    const place = chosen === null ? cards.findIndex((key) => !matched.includes(key)) : twinOf(cards, chosen);
    return { press: cardsOf(scene)[place]! };
  },
  shows(scene) {
    const { cards, matched, chosen } = scene.data;
    const first = chosen ?? cards.findIndex((key) => !matched.includes(key));
    const drawn = cardsOf(scene);
    return { carry: drawn[first]!, to: drawn[twinOf(cards, first)]! };
  },
  letGo: (scene) => choose(scene, null),
};
