/*
 * Fills the page's three buttons with their drawings and connects them to the actions it is given.
 * The sound button is redrawn from isMuted after each switch, so it keeps no state of its own.
 */
import { drawing } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';

const icon = (inside: string) => `<svg viewBox="0 0 24 24" aria-hidden="true">${inside}</svg>`;
const speaker = '<path d="M4 9.5v5h3.5L12 18.5v-13L7.5 9.5Z" fill="currentColor"/>';
const icons = {
  back: icon('<path d="M19 12H5m6-6-6 6 6 6"/>'),
  center: icon('<circle cx="12" cy="5.5" r="2.2"/><path d="M12 8v12M8 11h8M4.5 13c0 4.5 3.5 7 7.5 7s7.5-2.5 7.5-7"/>'),
  on: icon(`${speaker}<path d="M15.5 9a4 4 0 0 1 0 6M18 6.5a7.5 7.5 0 0 1 0 11"/>`),
  off: icon(`${speaker}<path d="m16 9.5 5 5m0-5-5 5"/>`),
};
const hinglish = { back: 'Duniyaan par waapas', center: 'Bandargaah par waapas', sound: 'Aawaaz' } as const;

interface Parts {
  touch: Touch;
  language: 'en' | 'hi';
  isMuted(): boolean;
  back(): void;
  center(): void;
  switchSound(): void;
}

export function prepareTools({ touch, language, isMuted, back, center, switchSound }: Parts) {
  const button = (id: keyof typeof hinglish) => document.getElementById(id)!;
  if (language === 'hi') {
    document.documentElement.lang = 'hi';
    // The icons carry no words, so the language changes just the labels for screen readers. For
    // English the labels stay as the page has them.
    for (const id of ['back', 'center', 'sound'] as const) button(id).setAttribute('aria-label', hinglish[id]);
  }
  function showSound() {
    // Pressed means that the sound is on, the opposite of isMuted.
    button('sound').setAttribute('aria-pressed', String(!isMuted()));
    button('sound').replaceChildren(drawing(isMuted() ? icons.off : icons.on));
  }
  button('back').append(drawing(icons.back));
  button('center').append(drawing(icons.center));
  showSound();
  touch.answer(button('back'), { tap: back });
  touch.answer(button('center'), { tap: center });
  touch.answer(button('sound'), {
    everyTap: true,
    tap() {
      // The switch has to come first: showSound reads the new state.
      switchSound();
      showSound();
    },
  });
}
