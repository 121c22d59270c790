/** What stands around the play: never touched, never read out. */
import { drawing, element } from '../../lib/page/element';

export const scenery = (name: string, svg: string) => element('div', { class: `scenery ${name}`, 'aria-hidden': 'true' }, drawing(svg));

/** A handful of marigold petals over a scene that was mastered. */
export function petals() {
  const shower = element('div', { class: 'petals', 'aria-hidden': 'true' });
  for (let petal = 0; petal < 22; petal += 1) {
    const random = Math.random();
    shower.append(
      element('i', {
        style: `left:${(petal * 4.6 + random * 4).toFixed(1)}%;--sway:${Math.round(random * 90 - 45)}px;--turn:${Math.round(random * 900 - 450)}deg;animation-delay:${((petal * 7) % 22) * 26}ms`,
      }),
    );
  }
  return shower;
}
