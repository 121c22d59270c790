/*
 * Shows a note with the wanted number of pictures and lets the child fill a basket to match it.
 * `gathering` keeps the pieces in the round's data and redraws after each change, which runs
 * `draw` again. The number is judged only when Ready is tapped, so too many pieces can still be
 * taken out before that. A wrong answer leaves the basket as it is.
 */
import '../gathering.css';
import './count.css';
import { element } from '../../../lib/page/element';
import { gathering, moves, type Gathered } from '../gathering';
import type { Kind } from '../kind';

/**
 * The pieces look alike but need separate keys, as `gathering` ignores a key that is already in
 * the basket. Three keys mean that no target may be above 3.
 */
const pieces = ['0', '1', '2'];

const behind = '<svg viewBox="0 0 200 140"><ellipse cx="100" cy="133" rx="78" ry="7" fill="#6F4C30" fill-opacity=".22"/><path fill="none" stroke="#B97F4A" stroke-width="9" stroke-linecap="round" d="M24 66C24 -14 176 -14 176 66"/><path fill="none" stroke="#DDAA6E" stroke-width="3.5" stroke-linecap="round" stroke-dasharray="7 7" d="M24 62C26 -10 174 -10 176 62"/><ellipse cx="100" cy="68" rx="88" ry="17" fill="#7A4F2E"/></svg>';
/**
 * Has the same view box as `behind`, so that the two halves meet at the rim, around y 68, when
 * laid over each other.
 */
const front = '<svg viewBox="0 0 200 140"><path fill="#D9A064" d="M12 68Q100 102 188 68L172 122Q169 134 156 134H44Q31 134 28 122Z"/><path fill="#BD824C" d="M188 68L172 122Q169 134 156 134H128Q152 122 160 78Q176 74 188 68Z"/><g fill="none" stroke="#A86E3D" stroke-width="4.5" stroke-linecap="round" stroke-dasharray="15 11"><path d="M26 92Q100 118 174 92"/><path stroke-dashoffset="13" d="M30 105Q100 129 170 105"/><path d="M34 118Q100 139 166 118"/></g><path fill="none" stroke="#EFC48D" stroke-width="10" stroke-linecap="round" d="M13 69Q100 102 187 69"/><path fill="none" stroke="#C98C52" stroke-width="3" stroke-linecap="round" stroke-dasharray="3 10" d="M13 69Q100 102 187 69"/></svg>';

/** Put exactly as many pieces into the basket as the note shows. */
export const count: Kind<'count', Gathered> = {
  rounds: ({ targets }) => targets.length,
  // A new array each time, because `gathering` changes it in place; a shared one would carry
  // pieces into the next round.
  begin: () => [],
  draw(scene) {
    const { item, targets, scene: guest } = scene.config;
    const wanted = targets[scene.round]!;
    const note = element('div', { class: 'wanted', role: 'img', 'aria-label': `${wanted}` }, ...Array.from({ length: wanted }, () => scene.art(item)));
    const order = element('div', { class: 'order' }, guest && scene.art(guest), note);
    const basket = gathering(scene, {
      label: 'Basket',
      className: 'wicker',
      behind,
      front,
      pieces,
      // Ignores the key, so all pieces share one picture and one name.
      keyOf: () => item,
      order,
      // No thing is passed to `wrong`, since no single piece is the mistake.
      ready: () => (scene.data.length === wanted ? scene.win(wanted) : scene.wrong()),
    });
    return [order, ...basket];
  },
  // With 2 wanted, an empty basket asks for piece "0", then "1", then Ready; with all three
  // inside, the last one put in comes out first. The search for a free piece finds one as long as
  // the target is at most 3.
  nextMove({ element: drawn, config, data, round }) {
    const wanted = config.targets[round]!;
    if (data.length === wanted) return moves.ready(drawn);
    if (data.length > wanted) return moves.takeOut(drawn, data.at(-1)!);
    return moves.putIn(drawn, pieces.find((piece) => !data.includes(piece))!);
  },
};
