/*
 * Shows toys on a shelf, hides one behind a curtain and asks which it was. begin sets out the
 * toys, the hidden one and the answers; after that drawCurtain switches between the open and the
 * closed shelf and redraws. The answers are on the rug only while the curtain is closed, and
 * looking again is possible at any time before the answer.
 */
import './memory.css';
import { element } from '../../../lib/page/element';
import { shuffled } from '../../../lib/shuffle';
import { choice } from '../choice';
import type { Kind } from '../kind';
import { scenery } from '../scenery';

interface Shelf {
  toys: readonly string[];
  /** The toy that goes behind the curtain. It stays the same however often the child looks again, until a finger hides another. */
  hidden: string;
  answers: readonly string[];
  curtain: boolean;
}

const curtain = '<svg viewBox="0 0 100 100" preserveAspectRatio="none"><g class="left"><path fill="#DC7088" d="M0 0H52V100H0Z"/><path fill="#C45A74" d="M10 0h8v100h-8ZM28 0h8v100h-8ZM45 0h7v100h-7Z"/></g><g class="right"><path fill="#DC7088" d="M50 0H100V100H50Z"/><path fill="#C45A74" d="M50 0h5v100h-5ZM66 0h8v100h-8ZM84 0h8v100h-8Z"/></g><path fill="#F6C761" d="M0 0H100V9H0Z"/></svg>';

const roof =
  '<svg viewBox="0 0 300 76" preserveAspectRatio="none"><path fill="#9A5348" d="M222 4H246V50H222Z"/><path fill="#B5685B" d="M217 0H251V9H217Z"/><path fill="#E2705F" d="M52 8Q56 2 64 2H236Q244 2 248 8L298 66Q302 76 292 76H8Q-2 76 2 66Z"/><path fill="#C9574B" d="M248 8L298 66Q302 76 292 76H262Q270 70 264 60L226 2H236Q244 2 248 8Z"/><g fill="none" stroke="#F39A85" stroke-width="3.500" stroke-linecap="round"><path d="M40 30q12 9 24 0t24 0M196 30q12 9 24 0t24 0M24 54q12 9 24 0t24 0M212 54q12 9 24 0t24 0"/></g><circle cx="150" cy="40" r="24" fill="#FFF1DB"/><circle cx="150" cy="40" r="18" fill="#9FD8EE"/><path fill="#FFF1DB" d="M148 22H152V58H148ZM132 38H168V42H132Z"/></svg>';

const eye = (open: boolean) =>
  `<svg viewBox="0 0 24 24" aria-hidden="true"><path fill="none" stroke="currentColor" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round" d="${
    open ? 'M2 12C5.5 6.5 8.5 5 12 5s6.5 1.5 10 7c-3.5 5.5-6.5 7-10 7S5.5 17.5 2 12Z' : 'M2 10c3.5 4.5 6.5 6 10 6s6.5-1.5 10-6M5 14.5 3 17M12 16.500V20M19 14.5 21 17'
  }"/>${open ? '<circle cx="12" cy="12" r="3.4" fill="currentColor"/>' : ''}</svg>`;

/** Look at the toys, hide one, and say which it was. */
export const memory: Kind<'memory', Shelf> = {
  rounds: ({ sets }) => sets.length,
  begin({ config, round, freshPlace, answers }) {
    const set = config.sets[round]!;
    const toys = shuffled(set);
    const hidden = toys[freshPlace(toys.length)]!;
    // With fewer than three toys this joins the answers as one that was never on the shelf: for
    // ball and car it is flower. Such a short set can't hold all three candidates, so one is found
    // whenever it is needed.
    const extra = ['flower', 'block', 'ball'].find((key) => !(set as readonly string[]).includes(key))!;
    return { toys, hidden, answers: answers(toys.length < 3 ? [...toys, extra] : toys, hidden), curtain: false };
  },
  draw(scene) {
    const { toys, hidden, answers, curtain: closed } = scene.data;
    // Makes a handler that turns the curtain to the other state. Without a toy it keeps the hidden
    // one, so the buttons hide the same toy again, while tapping a toy on the open shelf passes a
    // new one.
    const drawCurtain = (toy = hidden) => () => {
      // Only closing the curtain counts as an attempt; looking behind it doesn't.
      if (!closed) scene.attempted();
      Object.assign(scene.data, { curtain: !closed, hidden: toy });
      scene.redraw();
    };
    const cubbies = toys.map((key) => {
      const isHidden = closed && key === hidden;
      // The hidden toy's label says just that it is missing, since its name would give the answer.
      const cubby = isHidden
        ? element('div', { class: 'cubby curtained', role: 'img', 'aria-label': scene.words({ en: 'Missing toy', hinglish: 'Chhupa toy' }) }, scenery('curtain', curtain), element('b', {}, '?'))
        : element('div', { class: 'cubby', role: 'img', 'aria-label': key.replaceAll('-', ' ') }, scene.art(key));
      // Whoever touches a toy hides that one, and whoever touches the curtain looks behind it.
      if (isHidden || !closed) scene.onTap(cubby, drawCurtain(key));
      return cubby;
    });
    const shelf = element('div', { class: 'toy-shelf' }, scenery('roof', roof), ...cubbies);
    if (!closed) return [shelf, scene.button({ en: 'Hide one', hinglish: 'Ek chhupao' }, drawCurtain(), { icon: eye(false) })];
    // A right answer puts the toy in place of the curtain and the question mark without a redraw.
    // The curtained cubby is sure to be there, as this part is reached only with the curtain
    // closed.
    const onRight = () => shelf.querySelector('.curtained')!.replaceChildren(scene.art(hidden));
    return [
      shelf,
      element(
        'div',
        { class: 'rug' },
        ...answers.map((key) => choice(scene, key, hidden, { className: 'on-rug', onRight })),
        scene.button({ en: 'Look once more', hinglish: 'Ek baar phir dekho' }, drawCurtain(), { quiet: true, icon: eye(true) }),
      ),
    ];
  },
  // With the curtain closed the move is the right answer on the rug; with it open, the button that
  // hides a toy.
  nextMove: ({ element: drawn, data }) => ({ press: drawn.querySelector(data.curtain ? `.on-rug[data-key="${data.hidden}"]` : '.action')! }),
  // The answer itself would spoil the game: the hand shows how to look again.
  shows: ({ element: drawn }) => ({ press: drawn.querySelector('.action')! }),
};
