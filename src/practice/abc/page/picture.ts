import { drawing } from '../../../lib/page/element';
import { replay } from '../../../lib/page/motion';
import { alphabetBox, alphabetDrawings } from '../../../pictures/alphabet/wordPictures';
import { groundShadow } from '../../../pictures/palette';
import type { Letter } from './letters';
import type { Moves } from './motions';

/** How high the shadow lies, where it isn't at 164: the van stands higher, and the sky's things hang over the ground. */
const grounds: Partial<Record<Letter, number>> = { K: 180, M: 178, S: 178, V: 149 };

const svg =
  `<svg viewBox="${alphabetBox}" aria-hidden="true" stroke-linecap="round" stroke-linejoin="round"><ellipse data-part="shadow" cx="100" rx="64" ry="7" fill="${groundShadow}"/>` +
  `${Object.entries(alphabetDrawings).map(([letter, art]) => `<g data-letter="${letter}" hidden>${art}</g>`).join('')}</svg>`;

/** The box with every letter's picture, of which one is shown. */
export function mountPicture(place: Element) {
  const box = drawing(svg);
  place.append(box);
  for (const tail of box.querySelectorAll<SVGGElement>('[data-root]')) tail.style.transformOrigin = tail.dataset.root!.replace(/(\d+)/g, '$1px');
  const shadow = box.querySelector('[data-part="shadow"]')!;
  let shown = box.querySelector('[data-letter]')!;
  let parts = new Map<string, Element>();
  /** What each part was given last: most of them rest most of the time. */
  let given = new Map<string, string>();

  function partOf(name: string) {
    let part = parts.get(name);
    if (!part) {
      part = shown.querySelector(name.split(' ').map((word) => `[data-part="${word}"]`).join(' '))!;
      parts.set(name, part);
    }
    return part;
  }

  return {
    show(letter: Letter) {
      shown.setAttribute('hidden', '');
      shown = box.querySelector(`[data-letter="${letter}"]`)!;
      shown.removeAttribute('hidden');
      shadow.setAttribute('cy', String(grounds[letter] ?? 164));
      parts = new Map([['shadow', shadow]]);
      given = new Map();
      replay(box, 'arrives');
    },
    move(moves: Moves) {
      for (const [name, attributes] of Object.entries(moves)) {
        for (const [attribute, value] of Object.entries(attributes)) {
          const key = `${name}.${attribute}`;
          const text = String(value);
          if (given.get(key) === text) continue;
          given.set(key, text);
          partOf(name).setAttribute(attribute, text);
        }
      }
    },
  };
}
